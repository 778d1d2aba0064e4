/*
 * Compares what the client tells of a battle with what the battle rules do to it. Tests start a
 * battle through Begin, let LookAt build the client's view from the battle's own messages, note
 * the told numbers, and only then play the card or end the turn and count the events. Expect
 * gathers mismatches in a list and NothingIsBroken fails with them at the end, so one run shows
 * many broken promises. The tables are static and Write changes them, so Write has to come before
 * Begin and replaces the book that battles are started with.
 */
using System.Text.RegularExpressions;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Tests;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client.Tests;

/// <summary>What is told is what happens: every card, monster, buff and snack of the game's own content,
/// alone and with others that change its numbers. New content is part of it by itself.</summary>
[Collection("Tables")]
public sealed partial class PromiseTests
{
    /// <summary>
    /// Index of the first monster, used both as the key in the stage's monster list and as the
    /// target of cards and events. The hero is index 0 in events.
    /// </summary>
    private const int Place = 2;
    /// <summary>
    /// Not readonly, because Write changes the tables and then needs a book built from them. A
    /// battle keeps the book it was started with.
    /// </summary>
    private BattleBook _book;
    /// <summary>
    /// Mismatches found so far. xUnit makes a new instance for each test case, so none carry over
    /// to the next.
    /// </summary>
    private readonly List<string> _broken = [];

    public PromiseTests()
    {
        // The path has to be set before LoadAll, and the tables have to be loaded before a book
        // can be built from them.
        Table.TABLE_PATH = Path.Combine(BuiltContent.Folder(""), "tables");
        Table.LoadAll().Wait();
        _book = BattleBook.FromTables();
    }

    // ---- a battle, and what the client knows of it ----

    /// <param name="hero">buffs such as "파워 2, 격분 1 공격"</param>
    private Battle Begin(
        string monsters = "capling", string hero = "", string monster = "", string snack = "", string card = "lamp_poke", int grade = 1)
    {
        // The card under test comes first and so gets InstanceId 1, and it alone gets the wanted
        // grade. With it the deck has 15 cards: five that will be the hand and ten to draw from.
        string[] deck = [card, "lamp_poke", "soot", "hood_up", "lamp_poke", .. Enumerable.Repeat("hood_up", 10)];
        var battle = Battle.Start(new()
        {
            Seed = 7,
            Hp = 600,
            MaxHp = 800,
            Attack = 12,
            Defence = 11,
            Badges = 50,
            Stage = new()
            {
                Type = StageType.EnemyNormal,
                Monsters = monsters.Split(' ').Index().ToDictionary(one => one.Index + Place, one => one.Item),
            },
            Deck = [.. deck.Select((id, i) => new Skill_UserInfo { InstanceId = i + 1, SkillId = id, Grade = i == 0 ? grade : 1 })],
            Snacks = snack.Length > 0 ? [new() { InstanceBuffId = snack }] : [],
        }, _book);

        var state = battle.State;
        // High enough that ordinary blows leave the monsters alive. A test that wants a kill
        // lowers Hp after Begin; MaxHp then stays 5000, so 30 HP is a share of 0.6%.
        foreach (var one in state.Monsters) one.Hp = one.MaxHp = 5000;
        battle.GiveTurn();

        // The first five are in the hand.
        var cards = state.Hand.Concat(state.Deck).OrderBy(held => held.InstanceId).ToList();
        // Sorting by InstanceId and cutting at five undoes whatever the draw chose, so Hand[0] is
        // the card under test in every test that reads it.
        state.Hand = cards[..5];
        state.Deck = cards[5..];

        // Buffs are given after the turn has begun, so its start cannot use them up or change them
        // before the test looks.
        Give(battle, state.Player, hero);
        Give(battle, state.Monsters[0], monster);
        return battle;
    }

    /// <summary>
    /// Reads a list such as "파워 2, 격분 1 공격": name, signed count and up to two further words, which
    /// are passed on as they are or as empty text. An empty list gives nothing. The name has to be
    /// a description of a BuffId and the count a whole number, or the test throws.
    /// </summary>
    private void Give(Battle battle, Fighter who, string buffs)
    {
        foreach (var text in buffs.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var buff = text.Split(' ');
            var id = TypesUtil.FromDescription<BuffId>(buff[0])!.Value;
            Now(battle).Give(who, id, int.Parse(buff[1]), buff.ElementAtOrDefault(2) ?? "", buff.ElementAtOrDefault(3) ?? "");
        }
    }

    /// <summary>
    /// Builds the client's knowledge the way a reconnecting client gets it, from the battle data
    /// and the replayed messages, not from the state's numbers directly. Tests arrange HP, energy,
    /// hand and plan before calling it.
    /// </summary>
    private BattleFacts LookAt(Battle battle)
    {
        var data = battle.GetBattleData();
        var run = new InGameInfo { UserDeckList = battle.State.Setup.Deck, IngameBadge = battle.State.Badges };
        var facts = new BattleFacts(data, run, _book.Numbers);
        // The monsters have to join before the messages are read, because a plan is handed to the
        // fighter looked up by its index.
        foreach (var monster in data.EnemyPlayerInfo) facts.Join(monster);
        foreach (var e in battle.ReconnectBattle())
        {
            switch (e)
            {
                case Answer.ReconnectBattle again: facts.Take(again); break;
                case Answer.GetSkillCondition hand: facts.Take(hand); break;
                case Answer.NoticeEnemyBehaviour plan: facts.Fighter(plan.targetIndex)!.Take(plan); break;
            }
        }
        return facts;
    }

    /// <summary>
    /// Notes a difference instead of throwing, so the remaining cards are still tried. Values are
    /// compared with Equals, which suits numbers, text, tuples and records; two lists with the same
    /// content would count as different.
    /// </summary>
    private void Expect<T>(string what, T told, T done)
    {
        if (!Equals(told, done)) _broken.Add($"{what}: told {told}, done {done}");
    }

    /// <summary>
    /// Has to be called at the end of each test that uses Expect, as nothing else turns the list
    /// into a failure. The message shows the first 40 entries.
    /// </summary>
    private void NothingIsBroken() => Assert.True(_broken.Count == 0, string.Join("\n", _broken.Take(40)));

    /// <summary>All that a card can do and tell a number of.</summary>
    private record struct Sum(int Taken, int Shield, int Lost, int Healed, int Drawn, int Mana, int Buffs);

    // ---- cards ----

    [Fact]
    public void Cards_do_what_they_say() => Assert.True(Play(Table.Get<TableSkill>().GetRows()) > 1000);

    /// <summary>The game's cards use some words rarely or not at all.</summary>
    [Fact]
    public void Each_word_does_what_a_card_would_say()
    {
        // Several words come in pairs around a limit. Begin gives 50 badges, so 쌍권총 with 49 takes
        // its higher branch (50 > 49) and with 50 its lower one. The monster has full HP, so 약자멸시
        // with 100% counts it as weak and with 50% does not. The hero has 600 of 800 HP, which is
        // 75%, so 체력소모 is tried at 74% and at 75%.
        string[] words =
        [
            "일반공격(6)", "연속공격(4,3)", "10연격(2)", "10연격(2,5%)", "에너지공격(3)", "혼신의타격(2)", "타격폭탄(2)",
            "약자멸시(5,50%,40%)", "약자멸시(5,100%,40%)", "스택공격(3,2)", "다다익선", "동귀어진(10%)",
            "쌍권총(2,49,9)", "쌍권총(2,50,9)", "방패부수기", "test3(50)", "test5(3)",
            "고정피해(7)", "고정피해(3%)", "연속고정피해(7,3)", "내버프(방어,6)", "내버프(파워,2)", "버프(약점,2)",
            "체력소모(9)", "체력소모(3%)", "체력소모(74%)", "체력소모(75%)", "연속체력소모(9,3)", "체력소모(9)&추진력", "체력소모(9)&근육질",
            "내회복(9)", "내회복(3%)", "카드드로우(2)", "에너지(2)", "기모으기(2)", "분리수거(4)",
        ];
        // 36 words in six moods make 216 tries. Refused cards are not counted, so the bound keeps
        // the test from passing when hardly anything was played.
        Assert.True(Play(Write(words)) > 150);
    }

    /// <summary>Cards that hit whom they are dropped on.</summary>
    private List<SkillData> Write(IEnumerable<string> effects)
    {
        // The effect text is also the id, so a mismatch names the very words that caused it, and
        // tests can find the card again by its text.
        List<SkillData> cards = [.. effects.Select(text => new SkillData
        {
            Id = text,
            skillType = SkillType.Attack,
            Command = CommandType.Targeting,
            Cost = text.Contains("에너지공격") ? SkillData.AllEnergy : 0,
            SkillExprGrade_1 = $"효과:{text}\n대상:선택적군",
        })];
        Table.Get<TableSkill>().Add(cards);

        // Each stat counts differently.
        foreach (var stat in Table.Get<TableStatBalance>().GetRows())
        {
            // With equal values, a number that used the wrong stat would still come out right.
            // Different ones make such a mix-up visible.
            stat.Value1 = 2 + (int)stat.StatType;
            stat.Value2 = 1;
        }
        // The book made in the constructor was built before these cards and stat values were in
        // the tables.
        _book = BattleBook.FromTables();
        return cards;
    }

    [Fact]
    public void What_a_card_does_first_counts_in_what_is_foretold_of_the_rest()
    {
        // Each entry changes something that a later effect may read: shield, power, HP, badges or
        // the target's buffs. Some end on both sides of a limit: gaining 5 badges makes 55, which
        // is more than the 50 that 쌍권총 asks for below, while gaining and spending 5 leaves 50,
        // which is not. Healing 50 stays under the hero's 800 HP, and 300 would pass it.
        string[] first =
        [
            "내버프(방어,5)", "내버프(부식,1)&내버프(방어,9)", "내버프(파워,2)", "내버프(파워,-3)", "내버프(파워,2)&파워플러스(3)",
            "내버프(탈진,1)", "내버프(탈진,1)&정화", "내버프(면역,1)&내버프(탈진,1)&내버프(탈진,1)", "근육질",
            "체력소모(9)", "체력소모(3%)", "연속체력소모(40,3)", "내회복(50)", "내회복(300)", "내회복(5%)",
            "뱃지획득(5)", "뱃지획득(5)&뱃지소모(5)",
            "10연격(1)", "10연격(1,5%)", "동귀어진(10%)", "스택공격(2,3)", "고정피해(3)",
            "버프(약점,1)", "버프(면역,1)&버프(약점,1)&버프(약점,1)", "버프(웅크리기,9,4)", "버프(무적,1)",
            "타겟의도(공격)?내버프(파워,1)|내버프(파워,2)",
        ];
        string[] then =
        [
            "일반공격(4)", "연속공격(2,3)", "추진력", "동귀어진(20%)", "test3(50)", "쌍권총(1,50,9)", "스택공격(2,3)",
            "방패부수기", "약자멸시(5,99%,50%)", "고정피해(2%)", "연속고정피해(2%,2)",
        ];
        // Pairs all 27 beginnings with all 11 endings, 297 cards, and each is then played against
        // four monsters.
        foreach (var card in Write(first.SelectMany(_ => then, (one, other) => $"{one}&{other}")))
        {
            foreach (var (monster, hp) in ((string, int)[])[("", 5000), ("방어 9", 5000), ("", 30), ("무적 1", 5000)])
            {
                var battle = Begin(monster: monster, card: card.Id);
                Monster(battle).Hp = hp;
                var facts = LookAt(battle);
                // The forecast has to be taken before the card is played, since playing changes
                // the state it speaks of.
                var told = facts.Foretell(facts.Hand[0], facts.Monsters[0]);

                var events = battle.UseSkillCard(battle.State.Hand[0].InstanceId, Place);
                var hits = events.OfType<Answer.ChangeHP>().Where(hit => hit.targetIndex == Place).ToList();
                // The damage of a blow is negative when HP are lost, and what the shield took
                // stands apart. A blow of 12 on a shield of 9 has 9 and -3, and 9 - (-3) gives 12
                // again.
                int total = hits.Sum(hit => hit.defenceDamage - hit.damage);
                // Without any hit on the monster, its HP are expected to be foretold just as they
                // were set.
                Expect($"{card.Id} [{monster}; {hp}]", (told.Total, told.HpLeft), (total, hits.Count > 0 ? hits[^1].curHP : hp));
            }
        }
        NothingIsBroken();
    }

    /// <summary>On a monster with so many HP.</summary>
    [Theory]
    [InlineData("고정피해(6)", 7, "6", false)]
    [InlineData("고정피해(6)", 6, "6", true)]
    [InlineData("고정피해(6)", 6, "6", false, "가시 1, 버티기 1 wisp")]
    [InlineData("연속고정피해(6,3)", 19, "6x3", false)]
    [InlineData("연속고정피해(6,3)", 12, "6x2", true)]
    [InlineData("고정피해(6)&고정피해(7)", 14, "13", false)]
    [InlineData("고정피해(6)&고정피해(7)", 13, "13", true)]
    [InlineData("내버프(파워,1)", 5, "0", false)]
    public void How_a_blow_is_foretold(string card, int hp, string text, bool kills, string monster = "")
    {
        // The cases sit on the edge of a kill. Three blows of 6 make 18, so a monster with 19 HP
        // lives and "6x3" is told; with 12 HP the second blow kills and only "6x2" is told. Two
        // effects of 6 and 7 are told as one 13, which kills at 13 HP but not at 14.
        Write([card]);
        Table.Get<TableBuff>().GetData(BuffId.Endure)!.QuestionMark = 1;   // now nobody can say what comes of it
        var battle = Begin(monster: monster, card: card);
        Monster(battle).Hp = hp;
        var facts = LookAt(battle);
        var told = facts.Foretell(facts.Hand[0], facts.Monsters[0]);
        Assert.Equal((text, kills), (told.Text, told.Kills));
    }

    /// <summary>Green when the card does more than it usually would, red when less.</summary>
    [Theory]
    [InlineData("", ""), InlineData("파워 2", "#33FF33"), InlineData("파워 -2", "#FF3333")]
    public void A_changed_number_has_its_colour(string hero, string colour)
    {
        var facts = LookAt(Begin(hero: hero));
        // Takes the first colour code in the card's first number. An unchanged number has none,
        // and a failed match gives empty text, which is what the first case expects.
        Assert.Equal(colour, Regex.Match($"{StringHelper.GetArgsList(facts.Hand[0], facts, null)[0]}", "#\\w+").Value);
    }

    /// <summary>
    /// Tries each card at each grade in every mood, fails if any promise was broken, and returns
    /// how many tries were really played. Callers demand a minimum of that count.
    /// </summary>
    private int Play(List<SkillData> cards)
    {
        (string Hero, string Monster, string Snack)[] moods =
        [
            ("", "", ""),
            ("탈진 1, 부식 1, 파워 2", "", ""),
            ("가죽갑옷 3", "약점 2, 방어 7", ""),
            ("", "방어 40", "lemon_drop1"),
            ("부식 1", "", "crusty_baguette2"),
            ("", "", "twin_cherries3"),
        ];
        int played = 0;
        foreach (var row in cards)
        {
            // The number of filled texts is taken as the highest grade, so grades have to be
            // filled from 1 upwards without a gap.
            for (int grade = 1; grade <= row.SkillExprList.Count(text => text.Length > 0); grade++)
            {
                // Count is what runs the tries here: TryCard does its comparing while it is asked,
                // and answers whether the card was played.
                played += moods.Count(mood => TryCard(row, grade, mood.Hero, mood.Monster, mood.Snack));
            }
        }
        NothingIsBroken();
        return played;
    }

    /// <summary>
    /// Plays one card once and compares three things: whether it can be played, the forecast at the
    /// target, and the sums of its text. Returns false only when the battle cancelled the card;
    /// whether it can be played has been compared by then.
    /// </summary>
    private bool TryCard(SkillData row, int grade, string hero, string monster, string snack)
    {
        const int mana = 4;
        var battle = Begin(hero: hero, monster: monster, snack: snack, card: row.Id, grade: grade);
        var state = battle.State;
        var card = state.Hand[0];
        var rule = _book.Card(row.Id, grade)!;
        bool Has(EffectType word) => rule.Detail.Effects.Exists(effect => effect.EffectType == word);
        bool needsAttacksOnly = rule.Detail.Conditions.Exists(condition => condition.ConditionType == ConditionType.Feeze);
        // Such a card is held back by other kinds of cards in the hand, so only attacks stay. The
        // card itself was picked out before, so removing cards does not change which one is tried.
        if (needsAttacksOnly) state.Hand.RemoveAll(held => !_book.Card(held)!.Is(SkillType.Attack));
        // A card that asks for a selection gets itself as the chosen one, and the client is told
        // below that something is chosen.
        if (rule.Selection != null) state.Chosen.Add(card.InstanceId);
        // Set after Begin, whose start of the turn would otherwise decide the energy. The sums
        // below reckon from this value.
        state.Energy = mana;

        // What is told.
        var facts = LookAt(battle);
        var known = facts.Hand[0];
        var target = facts.Monsters[0];
        Expect($"{row.Id} {grade} can be played", battle.CanPlay(card), facts.WhyNot(known, isChosen: rule.Selection != null) == null);
        var numbers = StringHelper.GetArgsList(known, facts, target).Select(Number);
        // Told reads energy, hand, badges and shield from the live state, so it has to run before
        // the card is played. A card that depends on the target's intention has branches, so its
        // numbers cannot be read in a row; only its forecast is compared.
        Sum? told = Has(EffectType.TargetIntention) ? null : Told(rule, new(numbers), battle);
        var foretold = facts.Foretell(known, target);

        // What happens.
        var before = state.Copy();
        // A triggered card is not played by the player, so it is run directly in this fight, which
        // collects the events. Any other card goes through the battle, and its own events replace
        // these.
        var fight = new Fight(state, _book, isSilent: false);
        var events = fight.Show.Events;
        if (rule.IsTriggered) Effects.RunCard(fight, card, rule, null, 0);
        else events = battle.UseSkillCard(card.InstanceId, row.Command == CommandType.Targeting ? Place : 0);
        if (events.OfType<Answer.CancelUseSkillCard>().Any()) return false;

        var hits = events.OfType<Answer.ChangeHP>().ToList();
        var onHero = hits.FindAll(hit => hit.targetIndex == 0);
        // A card that costs all energy is reckoned at the full 4, and a triggered one costs
        // nothing.
        int price = card.Cost == SkillData.AllEnergy ? mana : card.Cost;
        if (rule.IsTriggered) price = 0;
        var done = new Sum
        {
            Taken = hits.Where(hit => hit.targetIndex == Place).Sum(hit => hit.defenceDamage - hit.damage),
            Shield = state.Player.Shield - before.Player.Shield,
            Lost = onHero.Where(hit => hit.damage < 0).Sum(hit => -hit.damage),
            Healed = onHero.Where(hit => hit.damage > 0).Sum(hit => hit.damage),
            Drawn = before.Deck.Count(old => !state.Deck.Exists(held => held.InstanceId == old.InstanceId)),
            Mana = state.Energy - mana + price,
            Buffs = CountBuffs(state) - CountBuffs(before),
        };

        var what = $"{row.Id} {grade} [{hero}; {monster}; {snack}]";
        bool isAimed = !rule.IsTriggered && row.skillType == SkillType.Attack;
        if (isAimed) Expect(what + " at the target", (foretold.Total, foretold.HpLeft), (done.Taken, state.Monsters[0].Hp));
        // What happens twice wears a sign for it; its numbers are those of the first time.
        if (facts.IsTwice || told is not { } sum) return true;
        // These words change buffs by amounts that the text's numbers do not add up to. The told
        // count is put in for the real one, so that everything else in the sum is still compared.
        if (Has(EffectType.Cleans) || Has(EffectType.PowerPlus)) done.Buffs = sum.Buffs;
        Expect(what, sum, done);
        return true;
    }

    /// <summary>
    /// Adds up the buff counts of all fighters without their sign, so a power of -3 counts as 3.
    /// Defence is left out because it is compared as shield.
    /// </summary>
    private static int CountBuffs(BattleState state) => state.Everyone
        .SelectMany(who => who.Buffs.Values)
        .Where(buff => buff.BuffId != BuffId.Defence)
        .Sum(buff => Math.Abs(buff.TurnCount));

    /// <summary>
    /// Takes colour tags and percent signs away, so that "&lt;b&gt;8&lt;/b&gt;%" is read as 8.
    /// </summary>
    private static int Number(object told) => DslUtil.Number(Tags().Replace($"{told}", "").Replace("%", ""));
    [GeneratedRegex("<.*?>")] private static partial Regex Tags();

    /// <summary>Words about cards, badges and buffs that are there. What they do is tried by the server's WordTests.</summary>
    private static readonly HashSet<EffectType> _tellsNothing =
    [
        EffectType.AddCardDeck, EffectType.AddCardGrave, EffectType.AddCardDraw,
        EffectType.SelectCardDiscard, EffectType.SelectCardVanish, EffectType.SelectCardPermanent,
        EffectType.EnchantSelectCard, EffectType.EnchantCard, EffectType.HandCardVanish, EffectType.DestroyAllCard,
        EffectType.Transform, EffectType.Cleans, EffectType.PowerPlus,
        EffectType.GainBadge, EffectType.SpendBadge, EffectType.Corruption, EffectType.RuleCompliance,
    ];

    /// <summary>What the numbers of a card's text promise, read in the order of its effects.</summary>
    private Sum Told(CardRule rule, Queue<int> numbers, Battle battle)
    {
        var sum = new Sum();
        // Each effect has to take exactly as many numbers as its text shows, even those it does
        // not use. One too few and every later effect reads the wrong number; one too many and the
        // queue throws when it is empty.
        int Next() => numbers.Dequeue();
        var state = battle.State;
        var target = state.Monsters[0];
        foreach (var (i, effect) in rule.Detail.Effects.Index())
        {
            // An amount given in percent is told as two numbers, first the share and then what it
            // comes to. The cases below skip the first and count the second.
            bool hasShare = effect.Effects.Count > 0 && BattleAmounts.IsShare(effect.Effects[0]);
            switch (effect.EffectType)
            {
                // The energy is still unspent here, so a told 3 with 4 energy promises 12.
                case EffectType.EnergyAttack: sum.Taken += Next() * state.Energy; break;
                case EffectType.Propulsion: sum.Taken += Next(); Next(); break;
                case EffectType.NormalAttackCount or EffectType.WholeBodyStrike or EffectType.AttackBomb:
                    sum.Taken += Next() * Next();
                    break;
                case EffectType.TenCountAttack:
                    sum.Taken += Next() * 10;
                    int price = Next();
                    // The second number is told even by a card without a price, so it is always
                    // taken, but counts as lost HP only if the effect has a second value.
                    if (effect.Effects.Count > 1) sum.Lost += price;
                    break;
                case EffectType.ContemptWeak:
                    int sound = Next(), at = Next(), weak = Next();
                    // At or below the limit counts as weak, while the pistol below needs strictly
                    // more badges than its limit.
                    sum.Taken += target.HpPercent <= at ? weak : sound;
                    break;
                case EffectType.DoublePistol:
                    int few = Next(), than = Next(), many = Next();
                    sum.Taken += state.Badges > than ? many : few;
                    break;
                case EffectType.SelfDestroy: sum.Lost += Next(); sum.Taken += Next(); break;
                // Its text has no number to take; the promise is the shield the target has before
                // the card, 40 in the mood with "방어 40".
                case EffectType.ShieldBreaker: sum.Taken += target.Shield; break;
                case EffectType.FixedDamage: if (hasShare) Next(); sum.Taken += Next(); break;
                case EffectType.FixedDamageCount: sum.Taken += Next() * Next(); break;
                case EffectType.HPConsume: if (hasShare) Next(); sum.Lost += Next(); break;
                case EffectType.HPConsumeCount: sum.Lost += Next() * Next(); break;
                case EffectType.Heal or EffectType.MyHeal: if (hasShare) Next(); sum.Healed += Next(); break;
                case EffectType.Regret: sum.Lost += Next() * state.Hand.Count; break;
                case EffectType.Muscular: sum.Shield += Next(); break;
                case EffectType.SeparateCollection: sum.Shield += Next() * state.Hand.Count(held => _book.Card(held)!.IsHarmful); break;
                case EffectType.DrawCard: sum.Drawn += Next(); break;
                case EffectType.Energy: sum.Mana += Next(); break;
                case EffectType.ChargeEnergy: sum.Buffs += Next(); break;
                case EffectType.Buff or EffectType.MyBuff:
                    if (effect.Effects[0] == "방어") sum.Shield += Next();
                    else sum.Buffs += Next();
                    // A third value is told only if it is a number: 버프(웅크리기,9,4) shows 9 and 4,
                    // and the 4 adds no buff count. A word in that place takes nothing from the
                    // queue.
                    if (effect.Effects.Count > 2 && int.TryParse(effect.Effects[2], out _)) Next();
                    break;
                default:
                    bool isAttack = CardAttacks.Of(effect, default, _book.Numbers) != null;
                    // What a new word promises has to be said above: a card that does nothing keeps no promise, too.
                    bool isKnown = isAttack || _tellsNothing.Contains(effect.EffectType);
                    var word = EnumUtil.GetDescription(effect.EffectType);
                    if (!isKnown) _broken.Add($"{rule.Row.Id}: this test does not know what {word} promises");
                    if (isAttack) sum.Taken += Next();
                    // Of an attack only the first number is damage. The other values are taken and
                    // dropped, to keep the queue in step for the next effect.
                    foreach (var _ in effect.Effects.Skip(isAttack ? 1 : 0)) Next();
                    break;
            }
        }
        return sum;
    }

    // ---- monsters ----

    [Fact]
    public void Monsters_do_what_they_announce()
    {
        (string Hero, string Monster)[] moods =
        [
            ("", ""),
            ("약점 2, 방어 9", "파워 3"),
            ("상자화 1", "탈진 1, 잔혹성 2"),
            ("고행 3", ""),
            ("", "방어 12, 다음턴방어 5"),
            ("유연한장갑 10", "콘크리트 1, 방어 12"),
        ];
        foreach (var row in Table.Get<TableMonster>().GetRows())
        {
            // Habits and specials are two lists with their own numbering, so a plan is known only
            // by its index together with the special flag.
            var rule = _book.Monster(row.Id)!;
            foreach (var (hero, monster) in moods)
            {
                for (int plan = 0; plan < rule.Habits.Count; plan++) TryPlan(row.Id, rule.Habits, plan, isSpecial: false, hero, monster);
                for (int plan = 0; plan < rule.Specials.Count; plan++) TryPlan(row.Id, rule.Specials, plan, isSpecial: true, hero, monster);
            }
        }
        NothingIsBroken();
    }

    private void TryPlan(string id, List<Enemy_Behaviour> plans, int plan, bool isSpecial, string hero, string monster)
    {
        var battle = Begin(id, hero, monster);
        // Replaces whatever the start of the turn chose, and has to come before LookAt, which
        // passes the announced plan on to the client.
        Monster(battle).Plan = plan;
        Monster(battle).PlanIsSpecial = isSpecial;
        var facts = LookAt(battle);
        var (hit, count) = facts.Announced(facts.Monsters[0]);

        // Only blows on the hero that come from this monster count. What the hero loses by other
        // causes at the end of the turn is not part of the announcement.
        var felt = battle.TurnEnd().OfType<Answer.ChangeHP>()
            .Where(e => e is { targetIndex: 0, triggerPlayerIndex: Place })
            .Select(e => e.defenceDamage - e.damage)
            .ToList();
        if (felt.Count == 1) Expect($"{id} {plan} hits once, which needs no count", count, 0);

        // A fighter without buffs is enough, since the line below asks only whether an effect is
        // an attack, not how strong it is.
        var anybody = new Combatant(new Dictionary<BuffId, BuffInfo>(), []);
        bool isAttack = plans[plan].Effects.Exists(effect => CardAttacks.OfMonster(effect, anybody) != null);
        // A count of 0 stands for a single blow. A hit of 6 with count 0 becomes "6", with count 3
        // "6 6 6", and a plan without attack becomes empty text, which matches a turn in which
        // nothing was felt. Joined text also compares by content, as lists would not.
        var told = Enumerable.Repeat(hit, isAttack ? Math.Max(1, count) : 0);
        Expect($"{id} {plan} {isSpecial} [{hero}; {monster}]", string.Join(' ', told), string.Join(' ', felt));
    }

    /// <summary>A number that one language tells and another leaves out would be a promise to some players only.</summary>
    [Fact]
    public void All_languages_tell_the_same_numbers()
    {
        string[] kinds = ["스킬설명_", "버프설명_", "스낵설명_", "의도설명_"];
        foreach (var row in Table.Get<TableString>().GetRows().Where(row => kinds.Any(row.Id.StartsWith)))
        {
            string[] others = [row.KR, row.JP, row.CS, row.CT, row.DE, row.FR];
            foreach (var text in others) Expect(row.Id + " " + text, Places(row.EN), Places(text));
        }
        NothingIsBroken();

        // Gives the placeholders used in a text, each once and sorted. "{1} of {0}, then {1}"
        // becomes "0 1", so a language may order or repeat its numbers freely but not leave one
        // out.
        static string Places(string text) =>
            string.Join(' ', Regex.Matches(text, @"\{(\d)").Select(match => match.Groups[1].Value).Distinct().Order());
    }
}
