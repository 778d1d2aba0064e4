/*
 * Carries out the effects of cards and monsters as changes to one battle. RunCard goes through a
 * card's effects in order and wraps each in an Act; Run then looks up the effect's word in ByWord
 * and calls its function, or Attack if the word has no entry. The functions read their numbers and
 * targets from the Act and work through Fight's operations, though some change the piles, energy
 * or demands in fight.State directly. No battle state is kept here. Fight notes strikes and deaths
 * on the way, and the answers to them wait until its React is called.
 */
using System.Collections.Frozen;
using Vantor.LocalResponse;
using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>One effect about to happen: who does it, on whom, and with which card.</summary>
internal readonly record struct Act(Fighter By, SkillEffect Effect, SkillTarget? Aim, Fighter? Chosen, string Fx)
{
    /// <summary>
    /// Set Card and Rule together: Hit takes the card's path as soon as Card is present, and then
    /// reads Rule without a check.
    /// </summary>
    public Skill_UserInfo? Card { get; init; }
    public CardRule? Rule { get; init; }
    public int Energy { get; init; }

    public int Number(int position) => CardAttacks.Argument(Effect, position);
    /// <summary>
    /// A place past the end gives an empty text instead of failing, so GiveBuff can ask for a third
    /// and fourth word that many effects lack.
    /// </summary>
    public string Text(int position) => position < Effect.Effects.Count ? Effect.Effects[position] : "";
    /// <summary>
    /// Measured against the doer's MaxHp, not the target's, so Heal offers the same amount to all
    /// its targets.
    /// </summary>
    public int Hp(int position) => BattleAmounts.Hp(Text(position), By.MaxHp);
}

/// <summary>
/// What the effect words do, each a small function. Plain attacks have none: <see cref="CardAttacks"/> says how strong they are.
/// docs/battle-rules.md tells what a new word needs.
/// </summary>
internal static class Effects
{
    /// <summary>
    /// A word without an entry is run as an attack. That is why RuleCompliance has an empty
    /// function: it keeps the word away from Attack. PowerPlus multiplies by adding the difference:
    /// a count of 4 and a first number of 3 add 4 * (3 - 1) = 8, which makes 12.
    /// </summary>
    public static readonly FrozenDictionary<EffectType, Action<Fight, Act>> ByWord = new Dictionary<EffectType, Action<Fight, Act>>
    {
        [EffectType.StackAttack] = StackAttack,
        [EffectType.TenCountAttack] = TenCountAttack,
        [EffectType.SelfDestroy] = SelfDestroy,
        [EffectType.SelfDestruction] = SelfDestruction,
        [EffectType.TargetIntention] = TargetIntention,
        [EffectType.FixedDamage] = FixedDamage,
        [EffectType.FixedDamageCount] = FixedDamage,
        [EffectType.Buff] = Buff,
        [EffectType.MyBuff] = MyBuff,
        [EffectType.HPConsume] = HpConsume,
        [EffectType.HPConsumeCount] = HpConsume,
        [EffectType.Heal] = Heal,
        [EffectType.MyHeal] = (fight, act) => fight.Heal(act.By, act.Hp(0)),
        [EffectType.Regret] = (fight, act) => fight.Pay(act.By, act.Number(0) * fight.State.Hand.Count),
        [EffectType.DrawCard] = (fight, act) => fight.Cards.Draw(act.Number(0)),
        [EffectType.Energy] = Energy,
        [EffectType.ChargeEnergy] = (fight, act) => fight.Give(act.By, BuffId.GetEnergy, act.Number(0)),
        [EffectType.AddCardDeck] = (fight, act) => fight.Cards.AddToDeck(act.Text(0), Count(act), act.By.Index),
        [EffectType.AddCardGrave] = (fight, act) => fight.Cards.AddToGrave(act.Text(0), Count(act), act.By.Index),
        [EffectType.AddCardDraw] = (fight, act) => fight.Cards.AddToHand(act.Text(0), Count(act)),
        [EffectType.SelectCardDiscard] = SelectCards,
        [EffectType.SelectCardVanish] = SelectCards,
        [EffectType.SelectCardPermanent] = SelectCards,
        [EffectType.EnchantSelectCard] = EnchantSelectCard,
        [EffectType.EnchantCard] = EnchantCard,
        [EffectType.HandCardVanish] = HandCardVanish,
        [EffectType.DestroyAllCard] = DestroyAllCard,
        [EffectType.Transform] = Transform,
        [EffectType.Cleans] = Cleans,
        [EffectType.PowerPlus] = (fight, act) =>
            fight.Change(act.By, BuffId.Power, act.By.Count(BuffId.Power) * (act.Number(0) - 1)),
        [EffectType.Muscular] = (fight, act) => fight.Change(act.By, BuffId.Defence, act.By.HpLost),
        [EffectType.SeparateCollection] = SeparateCollection,
        [EffectType.GainBadge] = (fight, act) => ChangeBadges(fight, act.Number(0)),
        [EffectType.SpendBadge] = (fight, act) => ChangeBadges(fight, -act.Number(0)),
        [EffectType.Corruption] = Corruption,
        [EffectType.RuleCompliance] = (_, _) => { },   // asked for while the card is in the hand
        [EffectType.Muster] = Muster,
        [EffectType.MinionConsume] = MinionConsume,
    }.ToFrozenDictionary();

    /// <summary>Carries out all effects of a card in their order.</summary>
    public static void RunCard(Fight fight, Skill_UserInfo card, CardRule rule, Fighter? chosen, int energy)
    {
        // Asked again before each effect, because one that ends the battle must stop those after
        // it.
        for (var i = 0; i < rule.Detail.Effects.Count && !fight.State.IsOver; i++)
        {
            var held = fight.State.Hand.Count;
            // Targets are matched to effects by position. Without an aim, Targets falls back to
            // the doer.
            var aim = CardAttacks.Aim(rule.Detail.Targets, i);
            var act = new Act(fight.Player, rule.Detail.Effects[i], aim, chosen, rule.Fx)
            {
                Card = card,
                Rule = rule,
                Energy = energy,
            };
            Run(fight, act);
            // Cards come and go before the next effect; after the last one the hand is told anyway.
            bool isLast = i == rule.Detail.Effects.Count - 1;
            if (!isLast && fight.State.Hand.Count != held) fight.Show.Hand(fight.Cards);
            // Told after each effect, so that the client sees buffs and shields change in the
            // order of the effects.
            fight.ShowChanges(by: 0);
        }
    }

    public static void Run(Fight fight, Act act)
    {
        if (ByWord.TryGetValue(act.Effect.EffectType, out var effect)) effect(fight, act);
        else Attack(fight, act);
    }

    /// <summary>
    /// The lists are copies, because a strike or RunAway takes monsters out of State.Monsters while
    /// the caller is still looping. A chosen monster that an earlier effect has felled gives an
    /// empty list. EnemyRandom rolls the dice on each call, so calling twice may give two different
    /// monsters.
    /// </summary>
    private static IReadOnlyList<Fighter> Targets(Fight fight, in Act act) => act.Aim?.TargetType switch
    {
        null or TargetType.Self => [act.By],
        TargetType.Player => [fight.Player],
        TargetType.EnemySelect => act.Chosen is { IsAlive: true } chosen ? [chosen] : [],
        TargetType.EnemyRandom => fight.State.Monsters.Count == 0 ? [] : [fight.Dice.Pick(fight.State.Monsters)],
        TargetType.EnemyAll => [.. fight.State.Monsters],
        TargetType.EnemyTargeIndex => fight.State.Monsters.FindAll(Place(act.Aim)),
        _ => [.. fight.State.Everyone],
    };

    private static Predicate<Fighter> Place(SkillTarget aim)
    {
        var place = DslUtil.Number(aim.Targets.FirstOrDefault());
        return monster => monster.Index == place;
    }

    /// <summary>How often or how many, where an effect names that in its second place.</summary>
    private static int Count(in Act act) => act.Effect.Effects.Count > 1 ? act.Number(1) : 1;

    // Attacks

    private static void Attack(Fight fight, Act act)
    {
        // Only the number of hits is used here, and it is fixed before the first one lands. The
        // damage is worked out per target below.
        var hits = Hit(fight, act, fight.Player).Hits;
        for (var i = 0; i < hits; i++)
        {
            // Asked for each hit: some look for another target every time.
            foreach (var target in Targets(fight, act).Where(target => target.IsAlive))
            {
                // What breaks shields has nothing to do where there is none.
                if (act.Effect.EffectType == EffectType.ShieldBreaker && target.Shield == 0) continue;
                // Worked out anew for each hit, since the one before may have used up a shield or
                // changed a buff that counts.
                fight.Strike(act.By, target, Hit(fight, act, target).Damage, act.Fx);
            }
        }
    }

    /// <summary>The strength of one hit on a target as it stands now, and how many there are.</summary>
    private static (int Damage, int Hits) Hit(Fight fight, in Act act, Fighter target)
    {
        if (act.Card is { } card)
        {
            var hit = CardAttacks.Hit(
                act.Effect,
                Facts(fight, act),
                new(card.C_AtkValue, card.Stack, act.Rule!.Row.Type),
                fight.View(fight.Player),
                fight.View(target),
                target.HpPercent,
                fight.Ground,
                fight.Book.Numbers);
            // No result becomes zero hits, so Attack's loop does not run and the effect passes
            // without a trace.
            return hit ?? (0, 0);
        }

        var (damage, hits) = CardAttacks.OfMonster(act.Effect, fight.View(act.By)) ?? (0, 0);
        // The player's buffs and the ground count only when the player is hit. A monster that
        // strikes another monster or itself does the bare damage.
        return (target.IsPlayer ? fight.MonsterHit(damage, act.By) : damage, hits);
    }

    private static AttackFacts Facts(Fight fight, in Act act)
    {
        var state = fight.State;
        // HandSize includes the card being played, whether or not it has left the hand: with four
        // others it is 5 both times. The deck is searched for attack cards only for the one word
        // that needs it, because this runs for every hit.
        return new()
        {
            Attack = state.Setup.Attack,
            Defence = state.Setup.Defence,
            DeckSize = state.Setup.Deck.Count,
            AttackCardsInDeck = act.Effect.EffectType == EffectType.WholeBodyStrike ? CountAttackCards(fight) : 0,
            HandSize = state.Hand.Contains(act.Card!) ? state.Hand.Count : state.Hand.Count + 1,
            DefenceCardsPlayed = state.DefenceCardsPlayed,
            EnergySpent = act.Energy,
            Badges = state.Badges,
            OwnHp = fight.Player.Hp,
            OwnShield = fight.Player.Shield,
            HpLostInBattle = fight.Player.HpLost,
        };
    }

    /// <summary>
    /// Counts the deck the battle was set up with, not the present piles. Cards the book does not
    /// know are left out.
    /// </summary>
    private static int CountAttackCards(Fight fight) =>
        fight.State.Setup.Deck.Count(card => fight.Book.Card(card)?.Is(SkillType.Attack) == true);

    /// <summary>
    /// The stack grows after the attack, so this play still hits with the old one: at 2, with a
    /// second number of 3, it hits with 2 and leaves 5 for the next play.
    /// </summary>
    private static void StackAttack(Fight fight, Act act)
    {
        Attack(fight, act);
        if (act.Card != null) act.Card.Stack = Math.Min(act.Card.Stack + act.Number(1), BattleHits.Most);
    }

    /// <summary>
    /// The price is paid first, so the hit already sees the lower HP and the higher HpLost;
    /// SelfDestroy does it the other way round. A price of 0 is skipped, as Pay would still report
    /// it to the client.
    /// </summary>
    private static void TenCountAttack(Fight fight, Act act)
    {
        var price = Price(fight, act);
        if (price > 0) fight.Pay(act.By, price);
        Attack(fight, act);
    }

    /// <summary>The hit is worked out before its price is paid, so that both are the numbers on the card.</summary>
    private static void SelfDestroy(Fight fight, Act act)
    {
        var price = Price(fight, act);
        Attack(fight, act);
        if (price > 0) fight.Pay(act.By, price);
    }

    /// <summary>
    /// Reckoned from the player's HP and buffs, while HpConsume uses the doer's own.
    /// </summary>
    private static int Price(Fight fight, Act act) =>
        BattleAmounts.Price(act.Effect, fight.Player.Hp, fight.Player.MaxHp, fight.View(fight.Player), fight.Book.Numbers);

    /// <summary>
    /// The attack comes first, while the doer still stands. If it has ended the battle, nothing
    /// more may be shown, so the doer is not slain.
    /// </summary>
    private static void SelfDestruction(Fight fight, Act act)
    {
        Attack(fight, act);
        if (!fight.State.IsOver) fight.Slay(act.By, act.By.Index);
    }

    /// <summary>
    /// Each target gets the effects that fit its own plan. They go back through Run with the aim
    /// narrowed to that target, and keep the card, rule and energy, so a nested attack is as strong
    /// as the card makes it. A word that names no intention counts as not announced.
    /// </summary>
    private static void TargetIntention(Fight fight, Act act)
    {
        var kind = TypesUtil.FromDescription<IntentionType>(act.Text(0));
        foreach (var target in Targets(fight, act))
        {
            var intention = Monsters.Planned(target, fight.Book)?.Intention;
            bool isAnnounced = kind is { } type && fight.Book.Announces(intention, type);
            foreach (var effect in CardAttacks.Alternative(act.Effect, isAnnounced))
                Run(fight, act with { Effect = effect, Aim = OnlyThis, Chosen = target });
        }
    }

    /// <summary>
    /// One instance shared by all battles, so it must not be changed.
    /// </summary>
    private static readonly SkillTarget OnlyThis = new() { TargetType = TargetType.EnemySelect };

    /// <summary>
    /// Hurt passes the shield by and is not noted as a strike, so nobody answers it. Targets are
    /// chosen once: with two targets and a count of 3, the first takes all three before the second,
    /// and a random target stays the same throughout.
    /// </summary>
    private static void FixedDamage(Fight fight, Act act)
    {
        foreach (var target in Targets(fight, act))
        {
            for (var i = 0; i < Count(act) && target.IsAlive; i++)
                fight.Hurt(target, act.Hp(0), act.By.Index, act.Fx);
        }
    }

    // Buffs, HP, energy

    private static void Buff(Fight fight, Act act)
    {
        foreach (var target in Targets(fight, act)) GiveBuff(fight, act, target);
    }

    private static void MyBuff(Fight fight, Act act) => GiveBuff(fight, act, act.By);

    private static void GiveBuff(Fight fight, in Act act, Fighter target)
    {
        if (TypesUtil.FromDescription<BuffId>(act.Text(0)) is not { } id) return;
        // Defence is a shield and goes through Shield, where the gainer's buffs may lessen it.
        // Other buffs go through Give, where Immune may stop a bad one.
        if (id != BuffId.Defence)
        {
            fight.Give(target, id, act.Number(1), act.Text(2), act.Text(3));
            return;
        }
        // A monster's shield is the bare number. Only the player adds a bonus from the Defence
        // stat and passes on the card's kind.
        if (!act.By.IsPlayer)
        {
            fight.Shield(target, act.Number(1));
            return;
        }

        var bonus = BattleAmounts.StatBonus(fight.State.Setup.Defence, fight.Book.Numbers.DefenceDivisor);
        fight.Shield(target, act.Number(1) + bonus, act.Rule?.Row.Type);
    }

    private static void HpConsume(Fight fight, Act act)
    {
        // Set once before the loop, so the later payments cost the same as the first.
        var price = BattleAmounts.Price(act.Text(0), act.By.MaxHp, fight.View(act.By), fight.Book.Numbers);
        for (var i = 0; i < Count(act); i++) fight.Pay(act.By, price);
    }

    private static void Heal(Fight fight, Act act)
    {
        foreach (var target in Targets(fight, act)) fight.Heal(target, act.Hp(0));
    }

    private static void Energy(Fight fight, Act act)
    {
        // Energy stays within 0 to 99: 2 with a number of -3 gives 0.
        fight.State.Energy = Math.Clamp(fight.State.Energy + act.Number(0), 0, 99);
        fight.Show.Energy();
    }

    private static void Cleans(Fight fight, Act act)
    {
        // The list is complete before the first removal, so Buffs does not change while it is
        // being searched.
        var bad = act.By.Buffs.Values.Where(buff => fight.Book.Numbers.IsBad(buff.BuffId, buff.TurnCount)).ToArray();
        foreach (var buff in bad) fight.Remove(act.By, buff.BuffId);
    }

    // Cards

    /// <summary>A player's card asks for its choice before it is played. A monster's demand waits for the player's next turn.</summary>
    private static void SelectCards(Fight fight, Act act)
    {
        // Replaces a demand that is already waiting.
        if (!act.By.IsPlayer) fight.State.Discard = new(act.Number(0), act.Number(1));
    }

    /// <summary>
    /// The first number replaces the earlier one, while the second adds up: two cards that each
    /// allow 1 allow 2 together. If too few cards can be enchanted, the state stays as it is.
    /// </summary>
    private static void EnchantSelectCard(Fight fight, Act act)
    {
        // The client opens no choice that the hand cannot meet. Two such cards in a row ask once, for both.
        if (act.Number(0) >= 1 && fight.State.Hand.Count(fight.Cards.CanEnchant) >= act.Number(0))
            fight.State.Enchant = new(act.Number(0), fight.State.Enchant.Max + act.Number(1));
    }

    private static void EnchantCard(Fight fight, Act act)
    {
        var cards = fight.State.Hand.FindAll(fight.Cards.CanEnchant);
        fight.Dice.Shuffle(cards);
        // FindAll made a new list, so shuffling it leaves the hand's order alone, and taking from
        // its front gives different cards. ToArray makes Enchant run just once per card, although
        // the result is read twice.
        var better = cards.Take(act.Number(0)).Select(fight.Cards.Enchant).ToArray();
        if (better.Length > 0) fight.Show.Add(new HandCardChange { ChangeCards = Replay.Cards(better) });
    }

    private static void HandCardVanish(Fight fight, Act act)
    {
        // Stops early when the hand is empty, since Pick needs at least one card.
        for (var i = 0; i < act.Number(0) && fight.State.Hand.Count > 0; i++)
        {
            var card = fight.Dice.Pick(fight.State.Hand);
            fight.State.Hand.Remove(card);
            fight.State.Vanished.Add(card);
        }
    }

    private static void DestroyAllCard(Fight fight, Act act)
    {
        fight.State.Grave.AddRange(fight.State.Hand);
        fight.State.Hand.Clear();
    }

    /// <summary>
    /// Brings vanished cards back into the grave; Fight.Transform, which replaces monsters, is
    /// another matter. The cards must be copied before the list is cleared.
    /// </summary>
    private static void Transform(Fight fight, Act act)
    {
        fight.State.Grave.AddRange(fight.State.Vanished);
        fight.State.Vanished.Clear();
    }

    private static void SeparateCollection(Fight fight, Act act)
    {
        // The book must know all cards in the hand here.
        var harmful = fight.State.Hand.FindAll(card => fight.Book.Card(card)!.IsHarmful);
        fight.State.Hand.RemoveAll(harmful.Contains);
        fight.State.Vanished.AddRange(harmful);
        // One gain per card rather than one sum, so buffs that lessen a shield act on each gain.
        foreach (var _ in harmful) fight.Shield(act.By, act.Number(0), act.Rule?.Row.Type);
    }

    // Badges and company

    private static void ChangeBadges(Fight fight, int by)
    {
        // Spending more than there is just leaves 0: 2 badges less 5 give 0.
        fight.State.Badges = Math.Max(0, fight.State.Badges + by);
        fight.Show.Badges();
    }

    /// <summary>
    /// The badges are spent even if nobody leaves. The limit is plain HP, not a percentage, and a
    /// boss stays. Whoever goes has run away, so it is not counted as defeated.
    /// </summary>
    private static void Corruption(Fight fight, Act act)
    {
        ChangeBadges(fight, -act.Number(1));
        foreach (var target in Targets(fight, act))
        {
            bool canBeBribed = !target.IsPlayer && fight.Book.Monster(target.MonsterId)?.Row.Type != MonsterType.Boss;
            if (canBeBribed && target.Hp <= act.Number(0)) fight.RunAway(target);
        }
    }

    private static void Muster(Fight fight, Act act)
    {
        // Each call looks for a free place of its own, so with a count of 3 and one place left a
        // single monster arrives.
        for (var i = 0; i < Count(act); i++) fight.Muster(act.By, act.Text(0));
    }

    private static void MinionConsume(Fight fight, Act act)
    {
        // On equal HP the first in the list is taken. A monster that is alone finds no meal.
        var meal = fight.State.Monsters.Where(monster => monster != act.By).MinBy(monster => monster.Hp);
        if (meal == null) return;

        // Read before Slay, which takes the HP away. Heal stops at MaxHp: a meal of 12 gives only
        // 8 to an eater that lacks 8.
        var hp = meal.Hp;
        fight.Slay(meal, act.By.Index);
        fight.Heal(act.By, hp);
    }
}
