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
    /// <summary>A card that is played now works twice: a snack does that for the first one of a battle.</summary>
    public bool IsTwice => CardPaths.WorksTwice(Hero.AsCombatant, numbers);

    private AttackFacts Facts(int cost) => new()
    {
        Attack = Hero.Attack,
        Defence = Hero.Defence,
        DeckSize = run.UserDeckList.Count,
        AttackCardsInDeck = AttackCards(run),
        HandSize = Hand.Count,
        DefenceCardsPlayed = DefenceCardsPlayed,
        EnergySpent = Price(cost),
        Badges = run.IngameBadge,
        HpLostInBattle = Hero.HpLost,
    };

    public static int AttackCards(InGameInfo run) =>
        run.UserDeckList.Count(card => util.GetSkill(card.SkillId)?.skillType == SkillType.Attack);

    /// <summary>The card's effects can be played through one by one, each with the numbers that it will have.</summary>
    public Rehearsal Rehearse(CardFacts card, FighterFacts? target)
    {
        var bonus = new CardBonus(card.Info.C_AtkValue, card.Info.Stack, card.Row.Type);
        var aimed = target == null ? null : Copy(target);
        return new(Facts(card.Info.Cost), bonus, Copy(Hero), aimed, Ground, numbers);
    }

    private static StandIn Copy(FighterFacts who) => new(who.AsCombatant, who.Hp, who.MaxHp);

    public Foretold Foretell(CardFacts card, FighterFacts target)
    {
        var play = Rehearse(card, target);
        int times = IsTwice ? 2 : 1;
        for (int time = 0; time < times; time++) PlayThrough(card, target, play);

        var hits = play.Hits;
        int total = hits.Sum();
        bool isEven = hits.Count > 1 && hits.TrueForAll(hit => hit == hits[0]);
        var text = isEven ? $"{hits[0]}x{hits.Count}" : $"{total}";
        bool isUncertain = target.Buffs.Keys.Any(id => Table.Get<TableBuff>().GetData(id)?.QuestionMark == 1);
        return new(text, total, play.TargetHp, isUncertain);
    }

    private static void PlayThrough(CardFacts card, FighterFacts target, Rehearsal play)
    {
        if (card.Detail is not { } detail) return;
        foreach (var (i, effect) in detail.Effects.Index())
        {
            var aim = CardAttacks.Aim(detail.Targets, i)?.TargetType;
            foreach (var meant in Meant(effect, target)) play.Do(meant, aim);
        }
    }

    /// <summary>Some effects are others, depending on what the target has announced.</summary>
    private static IReadOnlyList<SkillEffect> Meant(SkillEffect effect, FighterFacts target)
    {
        if (effect.EffectType != EffectType.TargetIntention) return [effect];
        var asked = effect.Effects.FirstOrDefault() ?? "";
        return CardAttacks.Alternative(effect, target.Announces(asked));
    }

    /// <summary>What a monster's announced attack will do to the hero, and how often; a single hit counts 0.</summary>
    public (int Hit, int Count) Announced(FighterFacts monster)
    {
        var then = BattleHits.AtItsTurn(monster.AsCombatant);
        foreach (var effect in monster.Plan)
        {
            if (CardAttacks.OfMonster(effect, then) is not var (damage, hits)) continue;
            int hit = BattleHits.Monster(damage, then, Hero.AsCombatant, Ground, numbers);
            return (hit, hits == 1 ? 0 : hits);
        }
        return (0, 0);
    }
}
