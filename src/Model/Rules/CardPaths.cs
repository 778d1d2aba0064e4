namespace Vantor.Model;

/// <summary>Where a card goes that leaves the hand.</summary>
public enum CardPile { Grave, Vanish, Nowhere }

public static class CardPaths
{
    /// <summary>The effect for which the player chooses cards of the hand before the card is played.</summary>
    public static SkillEffect? Selection(Skill_DetailInfo detail) =>
        detail.Effects.Find(effect => AfterChoice(effect.EffectType) != null);

    /// <summary>Where the chosen cards go; none for an effect that asks for no choice.</summary>
    public static CardPile? AfterChoice(EffectType effect) => effect switch
    {
        EffectType.SelectCardDiscard => CardPile.Grave,
        EffectType.SelectCardVanish => CardPile.Vanish,
        EffectType.SelectCardPermanent => CardPile.Nowhere,
        _ => null,
    };

    /// <summary>
    /// Where a played card goes. The client lets it fly before the server has answered, so both must come to the same pile.
    /// </summary>
    public static CardPile AfterUse(
        Skill_UserInfo card,
        Skill_DetailInfo detail,
        SkillData row,
        in Combatant player,
        BattleNumbers numbers)
    {
        bool isPaidOff = row.IsHarmful && numbers.Snack(player, InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD) != null;
        // A worn card that was brought back has one more use.
        bool isWornOut = Has(detail, SkillOptionType.Durability) && card.Durability is 0 or 1;
        bool vanishes = isPaidOff || isWornOut || Has(detail, SkillOptionType.Vanish) || WorksTwice(player, numbers);
        if (vanishes) return CardPile.Vanish;

        return Has(detail, SkillOptionType.VanishForever) ? CardPile.Nowhere : CardPile.Grave;
    }

    /// <summary>A snack lets the first card of a battle work twice, and vanish.</summary>
    public static bool WorksTwice(in Combatant player, BattleNumbers numbers) =>
        numbers.WaitsForFirstCard(player, InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH);

    /// <summary>Whether a card's effects wait for their moment, so that playing it does no more than move it.</summary>
    public static bool IsTriggered(Skill_DetailInfo detail) =>
        Has(detail, SkillOptionType.DrawUse)
        || Has(detail, SkillOptionType.TurnEnd)
        || Has(detail, SkillOptionType.CardUse);

    public static bool Has(Skill_DetailInfo detail, SkillOptionType option)
    {
        foreach (var term in detail.Options)
        {
            if (term.SkillOptionType == option) return true;
        }
        return false;
    }

    /// <summary>The number that comes with an option; 0 without one.</summary>
    public static int Number(Skill_DetailInfo detail, SkillOptionType option)
    {
        var term = detail.Options.Find(term => term.SkillOptionType == option);
        return DslUtil.Number(term?.Options.FirstOrDefault());
    }
}
