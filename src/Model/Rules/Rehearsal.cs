namespace Vantor.Model;

/// <summary>A fighter in a rehearsal: a copy that the card may change.</summary>
public sealed class StandIn(in Combatant who, int hp, int maxHp)
{
    private readonly Dictionary<BuffId, BuffInfo> _buffs = new(who.Buffs);
    private readonly IReadOnlyList<UserInstanceBuffInfo> _snacks = who.Snacks;
    private readonly string _species = who.Species;

    /// <summary>Somebody of whom nothing is known.</summary>
    public static StandIn Anybody()
    {
        var unknown = new Combatant(Buffs: new Dictionary<BuffId, BuffInfo>(), Snacks: []);
        return new(unknown, hp: int.MaxValue, maxHp: int.MaxValue);
    }

    public int Hp { get; set; } = hp;
    public int MaxHp { get; } = maxHp;
    public int HpPercent => MaxHp == 0 ? 0 : (int)(Hp * 100L / MaxHp);
    public Combatant AsCombatant => new(_buffs, _snacks, _species);

    public int Count(BuffId id) => AsCombatant.Count(id);

    public void Change(BuffId id, int by, string extra = "")
    {
        var old = _buffs.GetValueOrDefault(id);
        var count = (old?.TurnCount ?? 0) + by;

        bool canBeNegative = id == BuffId.Power;
        bool isGone = canBeNegative ? count == 0 : count <= 0;
        if (isGone)
        {
            _buffs.Remove(id);
            return;
        }

        if (extra.Length == 0) extra = old?.AdditionalValue ?? "";
        _buffs[id] = new() { BuffId = id, TurnCount = count, AdditionalValue = extra };
    }

    /// <summary>Washes away what harms.</summary>
    public void Clean(BattleNumbers numbers)
    {
        var bad = _buffs.Values.Where(buff => numbers.IsBad(buff.BuffId, buff.TurnCount)).ToList();
        foreach (var buff in bad) _buffs.Remove(buff.BuffId);
    }
}

/// <summary>
/// A card played in the head, one effect after the other. What it does first counts for what it does next, so that every
/// number that is told is the one that will happen. Only what may change later numbers of the same card is played here.
/// </summary>
/// <param name="facts">before the card is played; HP and shield are those of <paramref name="hero"/></param>
public sealed class Rehearsal(
    AttackFacts facts,
    CardBonus card,
    StandIn hero,
    StandIn? target,
    BattleGround ground,
    BattleNumbers numbers)
{
    private readonly StandIn _target = target ?? StandIn.Anybody();
    private AttackFacts _facts = facts;
    private CardBonus _card = card;
    private int _hpLost = facts.HpLostInBattle;

    /// <summary>What each hit on the target took, from shield and HP.</summary>
    public List<int> Hits { get; } = [];

    public int TargetHp => _target.Hp;
    public int HeroMaxHp => hero.MaxHp;
    public BattleNumbers Numbers => numbers;

    public AttackFacts Facts => _facts with
    {
        OwnHp = hero.Hp,
        OwnShield = hero.Count(BuffId.Defence),
        HpLostInBattle = _hpLost,
    };

    /// <summary>The next hit of an effect, and how many there are; none for an effect that is no attack.</summary>
    /// <param name="targetHp">in percent, when it is not the target's own</param>
    public (int Damage, int Hits)? Next(SkillEffect effect, int? targetHp = null)
    {
        targetHp ??= _target.HpPercent;
        var hit = CardAttacks.Hit(effect, Facts, _card, hero.AsCombatant, _target.AsCombatant, targetHp.Value, ground, numbers);
        return hit == null ? null : (Math.Max(0, hit.Value.Damage), hit.Value.Hits);
    }

    /// <summary>A hit of that strength, after all that changes it.</summary>
    public int Hit(int damage)
    {
        // What has stacked up strengthens only attacks that say so.
        var hit = BattleHits.Card(damage, _card with { Stack = 0 }, hero.AsCombatant, _target.AsCombatant, ground, numbers);
        return Math.Max(0, hit);
    }

    public int Shield(int amount) => BattleAmounts.ShieldGain(amount, hero.AsCombatant, _card.Kind, numbers);
    public int Price(string hp) => BattleAmounts.Price(hp, hero.MaxHp, hero.AsCombatant, numbers);

    /// <summary>Lets an effect happen.</summary>
    /// <param name="aim">without one, what harms goes to the target and what helps to the hero</param>
    public void Do(SkillEffect effect, TargetType? aim = null)
    {
        string Word(int i) => i < effect.Effects.Count ? effect.Effects[i] : "";
        int Number(int i) => CardAttacks.Argument(effect, i);

        switch (effect.EffectType)
        {
            case EffectType.Buff or EffectType.MyBuff when TypesUtil.FromDescription<BuffId>(Word(0)) is { } id:
                Give(IsForHero(id) ? hero : _target, id, Number(1), Word(2));
                break;
            case EffectType.HPConsume:
                Pay(Price(Word(0)));
                break;
            case EffectType.HPConsumeCount:
                Pay(Price(Word(0)) * Number(1));
                break;
            case EffectType.MyHeal:
            case EffectType.Heal when aim is null or TargetType.Self or TargetType.Player:
                hero.Hp = Math.Min(hero.MaxHp, hero.Hp + BattleAmounts.Hp(Word(0), hero.MaxHp));
                break;
            case EffectType.Cleans:
                hero.Clean(numbers);
                break;
            case EffectType.PowerPlus:
                hero.Change(BuffId.Power, hero.Count(BuffId.Power) * (Number(0) - 1));
                break;
            case EffectType.Muscular:
                hero.Change(BuffId.Defence, _hpLost);
                break;
            case EffectType.GainBadge:
                _facts = _facts with { Badges = _facts.Badges + Number(0) };
                break;
            case EffectType.SpendBadge:
                _facts = _facts with { Badges = _facts.Badges - Number(0) };
                break;
            case EffectType.FixedDamage:
                Hurt(BattleAmounts.Hp(Word(0), hero.MaxHp));
                break;
            case EffectType.FixedDamageCount:
                for (var i = Number(1); i > 0; i--) Hurt(BattleAmounts.Hp(Word(0), hero.MaxHp));
                break;
            default:
                Attack(effect);
                break;
        }

        bool IsForHero(BuffId buff)
        {
            if (effect.EffectType == EffectType.MyBuff) return true;
            if (aim == null) return !numbers.IsBad(buff, Number(1));
            return aim is TargetType.Self or TargetType.Player;
        }
    }

    private void Give(StandIn who, BuffId id, int count, string extra)
    {
        if (id == BuffId.Defence)
        {
            var bonus = BattleAmounts.StatBonus(_facts.Defence, numbers.DefenceDivisor);
            who.Change(id, Shield(count + bonus));
            return;
        }

        bool isKeptOff = numbers.IsBad(id, count) && who.Count(BuffId.Immune) > 0;
        if (isKeptOff) who.Change(BuffId.Immune, -1);
        else who.Change(id, count, extra);
    }

    private void Pay(int hp)
    {
        hero.Hp -= hp;
        _hpLost += hp;
    }

    private void Attack(SkillEffect effect)
    {
        if (Next(effect) is not { } attack) return;
        if (effect.EffectType == EffectType.ShieldBreaker && _target.Count(BuffId.Defence) == 0) return;

        if (effect.EffectType == EffectType.TenCountAttack && effect.Effects.Count > 1)
        {
            Pay(BattleAmounts.Hp(effect.Effects[1], hero.MaxHp));
        }

        // Counted before the hits, which are as strong as it, and paid after them.
        var price = effect.EffectType == EffectType.SelfDestroy ? CardAttacks.SelfDestroyPrice(effect, hero.Hp) : 0;

        for (var hit = 0; hit < attack.Hits && _target.Hp > 0; hit++)
        {
            var damage = Math.Min(Next(effect)!.Value.Damage, BattleHits.Most);
            if (_target.AsCombatant.Has(BuffId.Immortal)) damage = 0;

            var (shield, hp) = BattleAmounts.Split(damage, _target.Count(BuffId.Defence));
            if (shield > 0) _target.Change(BuffId.Defence, -shield);
            _target.Hp = Math.Max(0, _target.Hp - hp);
            Hits.Add(damage);
        }

        if (price > 0) Pay(price);
        if (effect.EffectType == EffectType.StackAttack)
        {
            _card = _card with { Stack = _card.Stack + CardAttacks.Argument(effect, 1) };
        }
    }

    private void Hurt(int hp)
    {
        if (_target.Hp <= 0) return;
        if (_target.AsCombatant.Has(BuffId.Immortal)) hp = 0;
        _target.Hp = Math.Max(0, _target.Hp - hp);
        Hits.Add(hp);
    }
}
