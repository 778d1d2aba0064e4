namespace Vantor.Model;

/// <summary>
/// The numbers that a card's text tells, in the order of its placeholders: read effect by effect, while the card is played
/// in the head.
/// </summary>
/// <param name="mark">
/// writes a number that may have changed: it is given the number as it is now, and the card's usual one
/// </param>
public sealed class CardNumbers(Rehearsal play, Func<int, int, object>? mark = null)
{
    public List<object> Read(IEnumerable<SkillEffect> effects)
    {
        List<object> numbers = [];
        foreach (var effect in effects.SelectMany(Spread))
        {
            numbers.AddRange(Numbers(effect));
            play.Do(effect);
        }
        return numbers;
    }

    /// <summary>What depends on the target's intention tells the numbers of both cases.</summary>
    private static IEnumerable<SkillEffect> Spread(SkillEffect effect) =>
        effect.EffectType == EffectType.TargetIntention ? effect.Alternatives.SelectMany(one => one) : [effect];

    private IEnumerable<object> Numbers(SkillEffect effect)
    {
        var words = effect.Effects;
        var facts = play.Facts;

        string Word(int i) => i < words.Count ? words[i] : "";
        int Number(int i) => CardAttacks.Argument(effect, i);
        int Hp(int i) => BattleAmounts.Hp(Word(i), play.HeroMaxHp);
        object Shot(int i) => Hit(CardAttacks.ShotDamage(effect, i, facts));

        return effect.EffectType switch
        {
            EffectType.TenCountAttack => [Hit(effect), words.Count > 1 ? Hp(1) : 10],
            EffectType.WholeBodyStrike => [Hit(effect), facts.AttackCardsInDeck],
            EffectType.AttackBomb => [Hit(effect), facts.HandSize],
            // A sound target and a weak one.
            EffectType.ContemptWeak => [Hit(effect), Percent(Word(1)), Hit(effect, targetHp: 0)],
            EffectType.test5 => [Hit(effect), Number(0)],
            EffectType.Propulsion => [Hit(effect), facts.HpLostInBattle],
            EffectType.Muscular => [facts.HpLostInBattle],
            EffectType.SelfDestroy => [CardAttacks.SelfDestroyPrice(effect, facts.OwnHp), Hit(effect)],
            EffectType.DoublePistol => [Shot(0), Number(1), Shot(2)],
            EffectType.ShotGun => [Shot(0), Number(1)],
            EffectType.HPConsume => WithShare(Word(0), play.Price(Word(0))),
            EffectType.FixedDamage or EffectType.Heal or EffectType.MyHeal => WithShare(Word(0), Hp(0)),
            EffectType.HPConsumeCount => [play.Price(Word(0)), Word(1)],
            EffectType.FixedDamageCount => [Hp(0), Word(1)],
            EffectType.SeparateCollection => [Shield(Number(0))],
            EffectType.Buff or EffectType.MyBuff => Buff(Word(0), Number(1), int.TryParse(Word(2), out int more) ? more : null),
            EffectType.ShieldBreaker => [],
            // An attack begins with its hit, whatever that counts.
            _ => play.Next(effect) == null ? words : [Hit(effect), .. words.Skip(1)],
        };
    }

    /// <summary>Where a card names a share of all HP, its text tells both.</summary>
    private static IEnumerable<object> WithShare(string text, int hp) => BattleAmounts.IsShare(text) ? [Percent(text), hp] : [hp];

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

    private object Shield(int amount) => Marked(now: play.Shield(amount), usual: amount);
    private object Hit(int damage) => Marked(now: play.Hit(damage), usual: damage);

    private object Hit(SkillEffect effect, int targetHp = 100)
    {
        var now = play.Next(effect, targetHp)?.Damage ?? 0;
        var usual = CardAttacks.Of(effect, play.Facts, play.Numbers, targetHp)?.Damage ?? 0;
        return Marked(now, usual);
    }

    private object Marked(int now, int usual) => mark?.Invoke(now, usual) ?? now;
}
