namespace Vantor.Model;

/// <summary>The numbers that a card's text tells, in the order of its placeholders: read effect by effect, while the card is played in the head.</summary>
/// <param name="mark">shows a number that may differ from the card's usual one, which comes second</param>
public sealed class CardNumbers(Rehearsal play, Func<int, int, object>? mark = null)
{
    public List<object> Read(IEnumerable<SkillEffect> effects)
    {
        List<object> numbers = [];
        foreach (var effect in effects.SelectMany(effect => effect.EffectType == EffectType.TargetIntention ? effect.Alternatives.SelectMany(one => one) : [effect]))
        {
            numbers.AddRange(Numbers(effect));
            play.Do(effect);
        }
        return numbers;
    }

    private IEnumerable<object> Numbers(SkillEffect effect)
    {
        var (words, facts) = (effect.Effects, play.Facts);
        string Word(int i) => i < words.Count ? words[i] : "";
        int Number(int i) => CardAttacks.Argument(effect, i);
        switch (effect.EffectType)
        {
            case EffectType.TenCountAttack: return [Hit(effect), words.Count > 1 ? BattleAmounts.Hp(words[1], play.HeroMaxHp) : 10];
            case EffectType.WholeBodyStrike: return [Hit(effect), facts.AttackCardsInDeck];
            case EffectType.AttackBomb: return [Hit(effect), facts.HandSize];
            // A sound target and a weak one.
            case EffectType.ContemptWeak: return [Hit(effect), Percent(Word(1)), Hit(effect, targetHp: 0)];
            case EffectType.test5: return [Hit(effect), Number(0)];
            case EffectType.Propulsion: return [Hit(effect), facts.HpLostInBattle];
            case EffectType.Muscular: return [facts.HpLostInBattle];
            case EffectType.SelfDestroy: return [CardAttacks.SelfDestroyPrice(effect, facts.OwnHp), Hit(effect)];
            case EffectType.DoublePistol: return [Hit(Number(0) + facts.Attack / 3), Number(1), Hit(Number(2) + facts.Attack / 3)];
            case EffectType.ShotGun: return [Hit(Number(0) + facts.Attack / 3), Number(1)];
            case EffectType.HPConsume: return BattleAmounts.IsShare(Word(0)) ? [Percent(Word(0)), play.Price(Word(0))] : [play.Price(Word(0))];
            case EffectType.FixedDamage or EffectType.Heal or EffectType.MyHeal:
                return BattleAmounts.IsShare(Word(0)) ? [Percent(Word(0)), BattleAmounts.Hp(Word(0), play.HeroMaxHp)] : [BattleAmounts.Hp(Word(0), play.HeroMaxHp)];
            case EffectType.HPConsumeCount: return [play.Price(Word(0)), Word(1)];
            case EffectType.FixedDamageCount: return [BattleAmounts.Hp(Word(0), play.HeroMaxHp), Word(1)];
            case EffectType.SeparateCollection: return [Shield(Number(0))];
            case EffectType.Buff or EffectType.MyBuff: return Buff(Word(0), Number(1), words.Count > 2 && int.TryParse(words[2], out int more) ? more : null);
            case EffectType.ShieldBreaker: return [];
            // An attack begins with its hit, whatever that counts.
            default: return play.Next(effect) == null ? words : [Hit(effect), .. words.Skip(1)];
        }
    }

    private static string Percent(string share) => StringHelper.GetPercent(BattleAmounts.Share(share));

    private IEnumerable<object> Buff(string keyword, int count, int? more) => TypesUtil.FromDescription<BuffId>(keyword) switch
    {
        BuffId.Defence => [Shield(count + BattleAmounts.StatBonus(play.Facts.Defence, play.Numbers.DefenceDivisor))],
        BuffId.Asceticism => [play.HeroMaxHp * (more ?? 0) / 100, more ?? 0],
        BuffId.BloodyBless => [count, more ?? 0, play.HeroMaxHp * (more ?? 0) / 100],
        BuffId.Doping => [play.HeroMaxHp * (more ?? 0) / 100, more ?? 0],
        BuffId.HolyNeckklaces => [count, play.HeroMaxHp * count / 100],
        _ => more is { } extra ? [count, extra] : [count],
    };

    private object Shield(int amount) => Marked(play.Shield(amount), amount);
    private object Hit(int damage) => Marked(play.Hit(damage), damage);
    private object Hit(SkillEffect effect, int targetHp = 100) =>
        Marked(play.Next(effect, targetHp)?.Damage ?? 0, CardAttacks.Of(effect, play.Facts, play.Numbers, targetHp)?.Damage ?? 0);

    private object Marked(int value, int usual) => mark?.Invoke(value, usual) ?? value;
}
