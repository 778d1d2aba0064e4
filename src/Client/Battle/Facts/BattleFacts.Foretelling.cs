namespace Vantor.Client;

/// <summary>What a card will do to a monster.</summary>
/// <param name="Text">as the player reads it: one number, or "6x3"</param>
/// <param name="IsUncertain">the target has a buff that nobody can reckon with</param>
public readonly record struct Foretold(string Text, int Total, int HpLeft, bool IsUncertain)
{
    public bool Kills => HpLeft == 0 && !IsUncertain;
}

// What will happen: worked out with the server's own functions, and told before it does.
public sealed partial class BattleFacts
{
    /// <summary>The first card of the battle works twice.</summary>
    public bool IsTwice => CardPaths.WorksTwice(Hero.AsCombatant, numbers);

    private AttackFacts Facts(int cost) => new()
    {
        Attack = Hero.Attack, Defence = Hero.Defence, DeckSize = run.UserDeckList.Count, AttackCardsInDeck = AttackCards(run), HandSize = Hand.Count, DefenceCardsPlayed = DefenceCardsPlayed,
        EnergySpent = Price(cost), Badges = run.IngameBadge, HpLostInBattle = Hero.HpLost,
    };

    public static int AttackCards(InGameInfo run) => run.UserDeckList.Count(card => util.GetSkill(card.SkillId)?.skillType == SkillType.Attack);

    /// <summary>The card's effects can be played through one by one, each with the numbers that it will have.</summary>
    public Rehearsal Rehearse(CardFacts card, FighterFacts? target) =>
        new(Facts(card.Info.Cost), new(card.Info.C_AtkValue, card.Info.Stack, card.Row.Type), Copy(Hero), target == null ? null : Copy(target), Ground, numbers);

    private static Stand Copy(FighterFacts who) => new(who.AsCombatant, who.Hp, who.MaxHp);

    public Foretold Foretell(CardFacts card, FighterFacts target)
    {
        var play = Rehearse(card, target);
        for (int times = IsTwice ? 2 : 1; times > 0; times--)
            foreach (var (i, effect) in (card.Detail?.Effects ?? []).Index())
                foreach (var meant in effect.EffectType != EffectType.TargetIntention ? [effect] : CardAttacks.Alternative(effect, target.Announces(effect.Effects.FirstOrDefault() ?? "")))
                    play.Do(meant, CardAttacks.Aim(card.Detail!.Targets, i)?.TargetType);
        int total = play.Hits.Sum();
        bool isEven = play.Hits.Count > 1 && play.Hits.TrueForAll(hit => hit == play.Hits[0]);
        return new(isEven ? $"{play.Hits[0]}x{play.Hits.Count}" : $"{total}", total, play.TargetHp, target.Buffs.Keys.Any(id => Table.Get<TableBuff>().GetData(id)?.QuestionMark == 1));
    }

    /// <summary>What a monster's announced attack will do to the hero, and how often; a single hit counts 0.</summary>
    public (int Hit, int Count) Announced(FighterFacts monster)
    {
        var then = BattleHits.AtItsTurn(monster.AsCombatant);
        foreach (var effect in monster.Plan)
            if (CardAttacks.OfMonster(effect, then) is var (damage, hits))
                return (BattleHits.Monster(damage, then, Hero.AsCombatant, Ground, numbers), hits == 1 ? 0 : hits);
        return (0, 0);
    }
}
