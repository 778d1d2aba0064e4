/*
 * Builds small battles for the tests and turns their answers into short phrases. With makes a
 * BattleBook from a handful of cards, monsters, buffs and snacks, and its arguments shape the
 * card, monster and snack called "it". Open passes word lists through Setup, starts a battle on
 * such a book and gives the player the first turn. Play then finds a card in the hand by its id
 * and uses it, and Tell writes the answers as text that a test can compare. State lives in the
 * Battle that Open returns, apart from Book, which callers share.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Answer = Vantor.LocalResponse;

namespace Vantor.Server.Tests.Battles;

/// <summary>A small theatre: few cards and monsters with plain numbers, and a way to read what happened.</summary>
internal static class Stage
{
    /// <summary>
    /// Made once and used by Open when a test names no book. Its rows can be changed in place, so a
    /// test that alters one has to build its own book through With, or the change would reach the
    /// other tests.
    /// </summary>
    public static readonly BattleBook Book = With();

    /// <summary>The same theatre with a card, a monster and a snack more, all called "it".</summary>
    public static BattleBook With(
        string card = "효과:내버프(방어,1)",
        int cost = 0,
        string habits = "효과:내버프(방어,1);의도:방어",
        InstanceBuffType snack = 0,
        string value = "",
        SkillType kind = SkillType.Util,
        string special = "",
        string better = "")
    {
        // The enchant id of poke names the row after it, which is how strengthening turns a poke
        // into a poke_plus. Costs are counted against the three energy of a first turn: two guards
        // and a poke use it up. soot has cost -1 and the option 사용불가, so it stays in the hand
        // unless a snack makes it playable.
        var cards = new TableSkill();
        cards.Add(
        [
            Card("poke", SkillType.Attack, 1, "효과:일반공격(6)\n대상:선택적군", enchant: "poke_plus"),
            Card("poke_plus", SkillType.Attack, 1, "효과:일반공격(9)\n대상:선택적군"),
            Card("guard", SkillType.Defense, 1, "효과:내버프(방어,5)"),
            Card("medley", SkillType.Attack, 2, "효과:연속공격(2,2)&버프(약점,1)&내버프(방어,3)&에너지(1)&뱃지획득(2)&뽑을카드추가(soot,1)\n대상:선택적군\n옵션:소멸"),
            Card("sweep", SkillType.Attack, 1, "효과:일반공격(30)\n대상:모든적군"),
            Card("price", SkillType.Util, 0, "효과:체력소모(5)&카드드로우(1)"),
            Card("sort", SkillType.Util, 1, "효과:카드선택버리기(1,2)&카드드로우(1)"),
            Card("polish", SkillType.Util, 0, "효과:카드선택강화(1,1)"),
            Card("venom", SkillType.Util, 1, "효과:버프(독,4)\n대상:선택적군"),
            Card("nap", SkillType.Util, 0, "효과:버프(기절,1)\n대상:선택적군"),
            Card("soot", SkillType.Abnormal, -1, "옵션:사용불가&휘발성"),
            Card("first", SkillType.Util, 0, "효과:에너지(1)\n옵션:선천성"),
            Card("it", kind, cost, card, better: better),
        ]);
        // wall and king do nothing but take 방어, so the player stays unhurt beside them, while a
        // mole strikes for 4 and a giant's 500 ends a player of 50 HP. king is the one row of type
        // Boss, which bribes and the knife snack pass over.
        var monsters = new TableMonster();
        monsters.Add(
        [
            Monster("mole", 20, "효과:일반공격(4)&버프(탈진,1);대상:플레이어;의도:일반공격&디버프;대사:hello"),
            Monster("wall", 20, "효과:내버프(방어,6);대상:자신;의도:방어"),
            Monster("thorny", 20, "효과:연속공격(2,2);대상:플레이어;의도:연속공격", prepare: "효과:내버프(가시,3)"),
            Monster("cook", 20, "효과:버릴카드추가(soot,2);대상:플레이어;의도:카드"),
            Monster("caller", 20, "효과:소집(mole);의도:소집"),
            Monster("giant", 200, "효과:일반공격(500);대상:플레이어;의도:일반공격", special: "조건:자신체력(90);효과:내버프(파워,2);의도:버프"),
            Monster("egg", 10, "효과:내버프(방어,1);의도:방어", prepare: "효과:내버프(버티기,1,mole)"),
            Monster("king", 20, "효과:내버프(방어,1);의도:방어", type: MonsterType.Boss),
            Monster("it", 100, habits, special: special),
            Monster("jelly", 40, "효과:일반공격(1);대상:플레이어;의도:일반공격", prepare: "효과:내버프(분열1,50,mole,2)"),
        ]);
        // TurnType says when a buff shrinks or goes. Power has no row, and tests rely on it still
        // being there after the turn has ended. A row marked DeBuff also enters the Debuffs set
        // below.
        var buffs = new TableBuff();
        buffs.Add(
        [
            new() { Id = BuffId.Defence, TurnType = BuffTurnType.TurnStartRemove },
            new() { Id = BuffId.Weak, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnStartDecrease },
            new() { Id = BuffId.Corrosion, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnStartDecrease },
            new() { Id = BuffId.Exhaust, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnEndDecrease },
            new() { Id = BuffId.Poison, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnStartDecrease },
            new() { Id = BuffId.Stun, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnEndDecrease },
            new() { Id = BuffId.EnergyDown, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnStartRemove },
            new() { Id = BuffId.DrawDown, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnStartRemove },
            new() { Id = BuffId.FocusTarget, BuffType = BuffType.DeBuff, TurnType = BuffTurnType.TurnEndRemove },
        ]);
        // Just two words have a row, while the habits above also name 버프, 디버프, 연속공격, 카드 and 소집.
        // The battles built here therefore also run with intentions that the table lacks.
        var intentions = new TableIntention();
        intentions.Add([new() { Id = "일반공격", Type = IntentionType.Attack }, new() { Id = "방어", Type = IntentionType.Defence }]);
        // Debuffs is read from the buff rows, so the two cannot drift apart. The snack "it" sets
        // no Reset, unlike lemon1, which has TurnStart: with the same type and value, "it" helps
        // the first card of the battle and lemon1 the first card of each turn. Dictionary keys
        // repeat the Id, and Setup refers to snacks by that id.
        return new(cards, monsters, buffs, intentions, new()
        {
            Weak = 50, Exhaust = 25, Corrosion = 40, AttackDivisor = 4, SmallAttackDivisor = 6, DefenceDivisor = 10,
            Debuffs = buffs.GetRows().Where(row => row.BuffType == BuffType.DeBuff).Select(row => row.Id).ToHashSet(),
            Snacks = new Dictionary<string, InstanceBuffData>
            {
                ["it"] = new() { Id = "it", InstanceBuffType = (int)snack, Value = value },
                ["bun1"] = new() { Id = "bun1", InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_BATTLE_START_DEFENCE, Value = "4" },
                ["elite1"] = new()
                {
                    Id = "elite1",
                    InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_ELITE_HP_DECREASE_RATE,
                    Value = "50",
                    Reset = IBResetType.BattleEndDecrease_Elite,
                },
                ["elite2"] = new()
                {
                    Id = "elite2",
                    InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_ELITE_HP_INCREASE_RATE,
                    Value = "20",
                },
                ["normal1"] = new() { Id = "normal1", Reset = IBResetType.BattleEndDecrease_Normal },
                ["any1"] = new() { Id = "any1", Reset = IBResetType.BattleEndDecrease },
                ["boss1"] = new() { Id = "boss1", Reset = IBResetType.BattleEndDecrease_Boss },
                ["lemon1"] = new()
                {
                    Id = "lemon1",
                    InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK,
                    Value = "4",
                    Reset = IBResetType.TurnStart,
                },
                ["knife1"] = new()
                {
                    Id = "knife1",
                    InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_LOWHP_INSTANT_KILL,
                    Value = "70",
                },
                ["oil1"] = new() { Id = "oil1", InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA, Value = "4" },
                ["wedge1"] = new()
                {
                    Id = "wedge1",
                    InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_ENEMY_KILL_AND_HEAL,
                    Value = "2",
                },
                ["pie1"] = new() { Id = "pie1", InstanceBuffType = (int)InstanceBuffType.INSTANCE_BUFF_BATTLE_WIN_HEAL, Value = "3" },
            },
        });
    }

    /// <summary>
    /// A card asks for a target when its first expression contains 선택적군. So poke is Targeting,
    /// while sweep with 모든적군 and a card for 특정적군(1) are Auto. The second expression is not looked
    /// at, so a better one with other targets leaves Command as it was.
    /// </summary>
    private static SkillData Card(string id, SkillType type, int cost, string expression, string enchant = "", string better = "") => new()
    {
        Id = id, skillType = type, Cost = cost, EnchantID = enchant, SkillExprGrade_1 = expression, SkillExprGrade_2 = better,
        Command = expression.Contains("선택적군") ? CommandType.Targeting : CommandType.Auto,
    };

    /// <summary>
    /// MinHp and MaxHp get the same number, so HP does not depend on the seed: a mole starts with
    /// 20. A test that wants a spread changes the row afterwards, before it starts a battle.
    /// </summary>
    private static MonsterData Monster(
        string id, int hp, string habits, string prepare = "", string special = "", MonsterType type = MonsterType.Normal) =>
        new() { Id = id, Type = type, MinHp = hp, MaxHp = hp, Behavior = habits, Prepare = prepare, Special = special };

    /// <summary>A battle in its first turn, with exactly these cards in the hand and no others below them.</summary>
    public static Battle Open(string hand, string monsters, int hp = 50, string snacks = "", BattleBook? book = null)
    {
        // Start alone leaves the battle before its first turn; GiveTurn draws the hand and lets
        // the monsters plan. The whole list lands in the hand as long as it is no longer than the
        // first draw.
        var battle = Battle.Start(Setup(hand, monsters, hp, snacks), book ?? Book);
        battle.GiveTurn();
        return battle;
    }

    /// <summary>
    /// Cards get the instance ids 1, 2, 3 in the order of the words, so two cards of one kind stay
    /// distinct. Monsters are keyed by place from 1, since 0 stands for the player in the answers.
    /// MaxHp stays 50 whatever hp is, so hp 45 means a player who has lost five. The fixed seed
    /// repeats the same dice unless a test passes another.
    /// </summary>
    public static BattleSetup Setup(string deck, string monsters, int hp = 50, string snacks = "", ulong seed = 1) => new()
    {
        Seed = seed, Hp = hp, MaxHp = 50, Badges = 10,
        Stage = new() { Type = StageType.EnemyNormal, Monsters = Words(monsters).Select((id, i) => (i + 1, id)).ToDictionary() },
        Deck = [.. Words(deck).Select((id, i) => new Skill_UserInfo { InstanceId = i + 1, SkillId = id, Grade = 1 })],
        Snacks = [.. Words(snacks).Select(id => new UserInstanceBuffInfo { InstanceBuffId = id, RemainTurnCount = 1 })],
    };

    /// <summary>
    /// Dropping empty entries makes "" an empty list instead of one empty id, which the default for
    /// snacks needs.
    /// </summary>
    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// With several cards of one kind the first in the hand is taken. If none is there, First
    /// throws, so a test that plays a card also proves that it was drawn.
    /// </summary>
    public static int Find(this Battle battle, string card) => battle.State.Hand.First(held => held.SkillId == card).InstanceId;

    /// <summary>
    /// Target is a monster's place, counted from 1. The default 0 suits cards that choose no
    /// target.
    /// </summary>
    public static List<ResponseHeader> Play(this Battle battle, string card, int target = 0) =>
        battle.UseSkillCard(battle.Find(card), target);

    /// <summary>The answers as one reads them in a script: what, who, how much.</summary>
    public static string[] Tell(IEnumerable<ResponseHeader> answers) => [.. answers.Select(Tell)];

    /// <summary>
    /// Word and count stand together without a space, so 방어 with 5 reads "방어5" and a joined list
    /// splits cleanly at its spaces.
    /// </summary>
    private static string Tell(BuffInfo buff) => EnumUtil.GetDescription(buff.BuffId) + buff.TurnCount;

    /// <summary>
    /// Flags add a word when they are set, so plain answers stay short. A ChangeHP with target 1,
    /// damage 6, shield damage 0, HP 14 and trigger 0 reads "hp 1 6 shield 0 left 14 by 0". TrimEnd
    /// removes the space that an empty buff map leaves after the colon. An answer without an arm
    /// gives its type name, so it still shows up in a comparison. Tests look for the openings
    /// "card" and "refused", so those words must stay.
    /// </summary>
    private static string Tell(ResponseHeader answer) => answer switch
    {
        Answer.GiveTurn a => a._index == 0 ? $"turn {a.turnCount} energy {a.mana}" : $"monster {a._index}",
        Answer.TurnEnd a => $"end {a.triggerPlayerIndex}",
        Answer.EndEnemyTurn => "monsters done",
        Answer.UseSkillCard a => $"card energy {a.mana}{(a.isVanish ? " vanishes" : "")}{(a.isClear ? " wins" : "")}",
        Answer.ChangeHP a =>
            $"hp {a.targetIndex} {a.damage} shield {a.defenceDamage} left {a.curHP} by {a.triggerPlayerIndex}"
            + $"{(a.isLast ? " last" : "")}{(a.isInstanceKill ? " slain" : "")}",
        Answer.RefreshBuff a =>
            $"buffs {a.targetPlayer._Index} by {a.triggerPlayerIndex}: {string.Join(' ', a.buffMap.Values.Select(Tell))}".TrimEnd(),
        Answer.NoticeBuffEffect a => $"notice {a.triggerPlayerIndex} {EnumUtil.GetDescription(a.BuffInfo.BuffId)}{a.BuffInfo.TurnCount}",
        Answer.NoticeInstanceBuffActive a => $"snack {a.InstanceBuffInfo.InstanceBuffId}",
        Answer.NoticeEnemyBehaviour a => $"plan {a.targetIndex} {a.Intention}{(a.isSpecial ? " special" : "")}",
        Answer.NormalAttack a => $"attack {a.triggerPlayerIndex}",
        Answer.SetMana a => $"energy {a.Mana}",
        Answer.ChangeBadge a => $"badges {a.TotalIngameBadge}",
        Answer.RunAwayMonster a => $"leaves {a.runAwayIndex}",
        Answer.HandCardChange a => $"better {string.Join(' ', a.ChangeCards.Select(card => card.skillUserInfo.SkillId))}",
        Answer.AddCardDeck a => $"deck +{a.addCardList.Count}",
        Answer.AddCardGrave a => $"grave +{a.addGraveCardList.Count} by {a.triggerPlayerIndex}",
        Answer.GetSkillCondition a =>
            $"hand {a.HandCardList.Count}{(a.DiscardMaxCount > 0 ? $" throws {a.DiscardMinCount} to {a.DiscardMaxCount}" : "")}",
        Answer.MusterMonster a => $"joins {a.musterMonster._Index} {a.musterMonster._MonsterId}",
        Answer.ReplaceMonster a =>
            $"replaced {string.Join(' ', a.MonsterSetMap.Select(entry => $"{entry.Key} {entry.Value._MonsterId} {entry.Value._CurHP}"))}",
        Answer.DiscardSelectCard a => $"discarded {a.SelectDiscardIndex.Count}",
        Answer.EnchantSelectCardCount a => $"choose {a.SelectCardMinCount} to {a.SelectCardMaxCount}",
        Answer.EnchantSelectCard a => $"enchanted {string.Join(' ', a.EnchantResultCardIds.Select(card => card.SkillId))}",
        Answer.CancelUseSkillCard a => $"refused, hand {a.HandCardList.Count}",
        Answer.ReconnectBattle a => $"again turn {a.turnCount} energy {a.mana}{(a.isClear ? " won" : "")}",
        _ => answer.GetType().Name,
    };
}
