namespace Vantor.Model;

/// <summary>A card at its grade: its row, and what it does; nothing when its expression is broken.</summary>
public interface ICard
{
    SkillData Row { get; }
    Skill_DetailInfo? Detail { get; }
}

/// <summary>The player's turn as far as it decides what can be played. Client and server must both fill it in.</summary>
public readonly record struct TurnFacts
{
    public required IEnumerable<ICard> Hand { get; init; }
    public required Combatant Hero { get; init; }
    public required int Hp { get; init; }
    public required int MaxHp { get; init; }
    public required int Energy { get; init; }
    public required long Badges { get; init; }
    public required int CardsPlayed { get; init; }

    /// <summary>Those of them which the hero's buffs have not counted yet.</summary>
    public int Uncounted { get; init; }
}

public static class CardPlay
{
    private const int MostCardsInTurn = 20;
    private const string NotNow = "사용불가";

    /// <summary>Why a card of the hand can't be played: the last part of the refusal's text key; none when it can.</summary>
    /// <param name="target">over which monster it is held</param>
    /// <param name="isChosen">the choice that the card asks for has been made</param>
    public static string? WhyNot(ICard card, int cost, in TurnFacts turn, Combatant? target, bool isChosen, BattleNumbers numbers)
    {
        if (ForbiddenByHand(turn) is { } rule) return rule;
        if (ForbiddenByBuffs(card, turn) is { } ban) return ban;

        var hero = turn.Hero;
        if (cost < 0 || hero.Has(BuffId.Stun) || turn.CardsPlayed >= MostCardsInTurn) return NotNow;
        if (cost != SkillData.AllEnergy && cost > turn.Energy) return "마나부족";
        if (target?.Has(BuffId.DontTouch) == true) return Word(BuffId.DontTouch);
        if (card.Detail is not { } detail) return NotNow;

        foreach (var condition in detail.Conditions)
        {
            if (!IsMet(condition, turn.Hand)) return NotNow;
        }
        if (BattleAmounts.Price(detail, turn.Hp, turn.MaxHp, hero, numbers) >= turn.Hp) return "체력부족";
        if (BattleAmounts.BadgePrice(card.Row, detail, hero, numbers) > turn.Badges) return "뱃지부족";

        if (isChosen || CardPaths.Selection(detail) is not { } selection) return null;
        bool leavesChoice = turn.Hand.Count() > CardAttacks.Argument(selection, 0);
        return leavesChoice ? null : "선택불가";
    }

    /// <summary>A card with 규칙준수 allows only so many cards a turn while it is in the hand.</summary>
    private static string? ForbiddenByHand(in TurnFacts turn)
    {
        foreach (var held in turn.Hand)
        {
            var rule = held.Detail?.Effects.Find(effect => effect.EffectType == EffectType.RuleCompliance);
            if (rule != null && turn.CardsPlayed >= CardAttacks.Argument(rule, 0)) return Word(EffectType.RuleCompliance);
        }
        return null;
    }

    private static string? ForbiddenByBuffs(ICard card, in TurnFacts turn)
    {
        var hero = turn.Hero;
        if (hero.Has(BuffId.ParalysisShot) && card.Row.skillType == SkillType.Attack) return Word(BuffId.ParalysisShot);
        if (hero.Has(BuffId.NoDefence) && card.Row.skillType == SkillType.Defense) return Word(BuffId.NoDefence);
        if (hero.Has(BuffId.FocusTarget) && hero.Count(BuffId.FocusTarget) <= turn.Uncounted) return Word(BuffId.FocusTarget);
        return null;
    }

    private static bool IsMet(SkillCondition condition, IEnumerable<ICard> hand)
    {
        if (condition.ConditionType == ConditionType.Feeze) return hand.All(held => held.Row.skillType == SkillType.Attack);
        return hand.Count() >= DslUtil.Number(condition.Conditions.FirstOrDefault());
    }

    private static string? Word<T>(T value) where T : struct, Enum => EnumUtil.GetDescription(value);
}
