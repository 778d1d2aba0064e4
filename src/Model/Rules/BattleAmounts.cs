namespace Vantor.Model;

/// <summary>Shields, healing, prices in HP and stat bonuses: everything of a battle that is counted and is no hit.</summary>
public static class BattleAmounts
{
    /// <summary>Plain defence cards, the kind that 가죽갑옷 strengthens.</summary>
    public const int DefenceCardKind = 26;

    /// <summary>The bonus that a stat gives; the divisor -1 turns it into a penalty, 0 switches it off.</summary>
    public static int StatBonus(int stat, int divisor) => divisor == 0 ? 0 : stat / divisor;

    /// <summary>The shield that a unit gains, its defence bonus already counted in.</summary>
    /// <param name="cardKind">of the card that gives it; none when something else does</param>
    public static int ShieldGain(int amount, in Combatant who, int? cardKind, BattleNumbers numbers)
    {
        if (cardKind == DefenceCardKind) amount += who.Count(BuffId.LeatherArmor);
        if (cardKind != null) amount += numbers.SnackSum(who, InstanceBuffType.INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE);
        return who.Has(BuffId.Corrosion) ? amount * (100 - numbers.Corrosion) / 100 : amount;
    }

    /// <summary>How a hit divides: the shield takes what it can.</summary>
    public static (int Shield, int Hp) Split(int hit, int shield)
    {
        var stopped = Math.Clamp(hit, 0, Math.Max(0, shield));
        return (stopped, Math.Max(0, hit) - stopped);
    }

    /// <summary>An amount of HP as a card writes it: a number, "p%" or "최대체력p%" of all HP. At least 1.</summary>
    public static int Hp(string text, int maxHp)
    {
        var amount = IsShare(text) ? (int)((long)maxHp * Share(text) / 100) : DslUtil.Number(text);
        return Math.Max(1, amount);
    }

    /// <summary>The HP that a card takes from whoever plays it.</summary>
    public static int Price(string text, int maxHp, in Combatant who, BattleNumbers numbers) =>
        Math.Max(1, Hp(text, maxHp) - numbers.SnackSum(who, InstanceBuffType.INSTANCE_BUFF_REDUCE_HP_CONSUME));

    /// <summary>The HP that one effect of a card takes from whoever plays it.</summary>
    public static int Price(SkillEffect effect, int hp, int maxHp, in Combatant who, BattleNumbers numbers) => effect.EffectType switch
    {
        EffectType.HPConsume => Price(effect.Effects[0], maxHp, who, numbers),
        EffectType.HPConsumeCount => Price(effect.Effects[0], maxHp, who, numbers) * CardAttacks.Argument(effect, 1),
        EffectType.TenCountAttack when effect.Effects.Count > 1 => Hp(effect.Effects[1], maxHp),
        EffectType.SelfDestroy => CardAttacks.SelfDestroyPrice(effect, hp),
        _ => 0,
    };

    /// <summary>All HP that playing a card takes. Who has no more than that cannot play it.</summary>
    public static int Price(Skill_DetailInfo card, int hp, int maxHp, in Combatant who, BattleNumbers numbers)
    {
        if (CardPaths.IsTriggered(card)) return 0;

        var price = 0;
        foreach (var effect in card.Effects) price += Price(effect, hp, maxHp, who, numbers);
        return price;
    }

    /// <summary>All badges that playing the card takes. A snack makes harmful cards playable for some.</summary>
    public static int BadgePrice(SkillData row, Skill_DetailInfo card, in Combatant who, BattleNumbers numbers)
    {
        var price = row.IsHarmful ? numbers.SnackSum(who, InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD) : 0;
        foreach (var effect in card.Effects)
        {
            if (effect.EffectType == EffectType.SpendBadge) price += CardAttacks.Argument(effect, 0);
            if (effect.EffectType == EffectType.Corruption) price += CardAttacks.Argument(effect, 1);
        }
        return price;
    }

    public static bool IsShare(string text) => text.Contains('%');

    /// <summary>The percentage of "p%" or "최대체력p%".</summary>
    public static int Share(string text) => DslUtil.Number(text.Replace("최대체력", "").Replace("%", ""));
}
