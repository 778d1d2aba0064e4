using System.Collections.Concurrent;
using System.IO.Compression;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Tables.Checks;
using Vantor.ContentBuilder.Views;
using Vantor.Model;

namespace Vantor.Content.Tests;

/// <summary>The project's own tables and texts, built into folders of the test.</summary>
[Collection("Log")]   // one of them listens to it
public sealed class TableBuildTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tables").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task The_built_archive_loads_without_a_warning_and_never_runs_out()
    {
        var shop = new Workshop(SourceFolder(), Path.Combine(_folder, "out"));
        new TableKind().Build(shop);
        Assert.Empty(shop.Problems);

        Table.TABLE_PATH = Path.Combine(_folder, "BaseTable");
        ZipFile.ExtractToDirectory(Path.Combine(_folder, "out", "tables", "table_data.zip"), Table.TABLE_PATH);
        var lines = new ConcurrentBag<string>();
        Action<LogLevel, string> listen = (level, line) => { if (level != LogLevel.Info) lines.Add(line); };
        Log.Written += listen;
        await Table.LoadAll();
        Log.Written -= listen;
        Assert.Empty(lines);
        // The player reads a refusal in the words of its code.
        Assert.DoesNotContain(Enum.GetValues<ProtocolEnum.ResultCode>(), code => code != ProtocolEnum.ResultCode.Success && Table.Get<TableString>().GetData($"{code}", false) == null);

        foreach (var day in new DateTime[] { new(2026, 1, 1), new(2026, 12, 31, 23, 59, 59), new(2046, 12, 31) })
        {
            Assert.NotNull(Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(day));
            Assert.NotNull(Table.Get<TableAttendance>().Get(day));
            Assert.Contains(Table.Get<TableBattlePassSetting>().GetRows(), pass => pass.PassStartTime <= day && day < pass.PassEndTime);
        }
    }

    /// <summary>Slips that anybody makes, each a row in a file of its own beside the real ones, with words of what the build says at that line.</summary>
    private static readonly (string Sheet, (string Row, string Finding)[] Slips)[] Slips =
    [
        ("tables/zz/Skill_1",
        [
            ("{Id: a, like: lamp_poke, SkillExprGrade_1: '효과:일반공겨(6) | 대상:선택적군'}", "일반공겨"),
            ("{Id: b, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)내버프(파워,2) | 대상:선택적군'}", "\"&\" is missing before"),
            ("{Id: either, like: lamp_poke, SkillExprGrade_1: '효과:타겟의도(공격)?버푸(약점,1)|일반공격(4) | 대상:선택적군'}", "버푸"),
            ("{Id: c, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6&내버프(파워,2) | 대상:선택적군'}", "still open"),
            ("{Id: d, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6 | 대상:선택적군'}", "never closed"),
            ("{Id: e, like: lamp_poke, skillType: 공겨}", "\"공겨\" is none of"),
            ("{Id: f, like: lamp_poke, EnchantID: lamp_poke_best}", "no row \"lamp_poke_best\""),
            ("{Id: kin, like: lamp_poke}", "Type 1 is that of lamp_poke"),
            ("{Id: g, like: lamp_poke, Cost: 1.0}", "\"1.0\" can't be read here: the column takes a whole number"),
            ("{Id: h, like: lamp_poke, Cost: 99999999999}", "at most 2147483647"),
            ("{Id: i, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(-6) | 대상:선택적군'}", "\"-6\" is no whole number from 0 on"),
            ("{Id: j, like: lamp_poke, Cost: -2}", "-2 is not a number from 0 to 9999"),
            ("{Id: k, like: lamp_poke, CharacterId: 77}", "CharacterData has no row \"77\""),
            ("{Id: nameless, like: lamp_poke}", "no text \"스킬이름_nameless\""),
            ("{Id: lost, like: lamp_poke}", "is in no deck list"),
            ("{Id: free, CharacterId: 1, skillType: 공격}", "Cost is left out"),
            ("{Id: round, like: lamp_poke, EnchantID: round}", "is an enhanced form of itself"),
            ("{Id: unseen, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)&내버프(화났어,2) | 대상:선택적군'}", "the buff 화났어 has no row"),
            ("{Id: leap, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6) | 대상:선택적군', SkillExprGrade_2: '효과:일반공격(70) | 대상:선택적군'}", "a card grows, and not by leaps"),
            ("{Id: dazzle, like: dazzle, SkillExprGrade_1: '효과:버프(약점,1)&일반공격(4) | 대상:선택적군'}", "says \"{n} damage\" with the number of 버프(약점,1)"),
            ("{Id: aimless, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)'}", "일반공격 would hit whoever does it"),
            ("{Id: bright, like: lamp_poke, EnchantID: dull}\n- {Id: dull, like: lamp_poke, EnchantID: ''}", "dull does no more than bright"),
        ]),
        ("tables/zz/Monster_1",
        [
            ("{Id: a, like: wisp, Behavior: '효과:소집(caplong);의도:버프'}", "caplong"),
            ("{Id: b, like: wisp, Behavior: '조건:확률(abc);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "\"abc\" is no chance"),
            ("{Id: c, like: wisp, Behavior: '조건:확률(-65);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "\"-65\" is no chance from 0 to 100"),
            ("{Id: d, like: wisp, Behavior: '효괴:일반공격(5);대상:플레이어;의도:일반공격'}", "\"효괴\" is none of"),
            ("{Id: h, like: wisp, Behavior: '조건:확률(165);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "\"165\" is no chance from 0 to 100"),
            ("{Id: i, like: wisp, MinHp: 0}", "0 is not a number from 1 on"),
            ("{Id: e, like: wisp, Behavior: ''}", "has no Behavior"),
            ("{Id: f, like: wisp, MinHp: 30, MaxHp: 20}", "MaxHp 20 is less than MinHp 30"),
            ("{Id: g, like: wisp, MinHp: about 5}", "\"about 5\" can't be read"),
            ("{Id: loner, like: wisp}", "stands in no encounter"),
            ("{Id: j, like: wisp, Behavior: '효과:일반공격(5);의도:일반공격'}", "대상 is missing"),
            ("{Id: seldom, like: wisp, Behavior: '조건:확률(65);효과:일반공격(5);대상:플레이어;의도:일반공격 | 조건:확률(3);효과:일반공격(6);대상:플레이어;의도:일반공격'}", "the chances are 68 together"),
            ("{Id: k, like: wisp, Behavior: '조건:턴(1);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "no line is for turn 2"),
            ("{Id: waits, like: wisp, Behavior: '조건:이전턴()=1;효과:일반공격(7);대상:플레이어;의도:일반공격 | 조건:확률(100);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "line 1 never comes"),
            ("{Id: m, like: wisp, Behavior: '효과:일반공격(5);대상:플레이어;의도:방어'}", "\"방어\" has no word for 일반공격(5)"),
            ("{Id: brute, like: wisp, Behavior: '효과:일반공격(60);대상:플레이어;의도:일반공격'}", "has 16 HP and hits or heals for 60"),
            ("{Id: kind, like: wisp, Behavior: '효과:버프(파워,1);대상:플레이어;의도:응원'}", "would give 파워 to the player"),
            ("{Id: odd, like: wisp, Desc: 몬스터설명_dumpling}", "describes something else than"),
            ("{Id: far, like: wisp, Behavior: '효과:내버프(때리지마,1)&일반공격(5);대상:자신&플레이어;의도:버프&일반공격'}", "때리지마 would never run out"),
            ("{Id: l, like: wisp, Behavior: '효과:내버프(방어,4);대상:자신;의도:의도대기&방어'}", "no text \"의도설명_의도대기_COMPLEX\""),
        ]),
        ("tables/zz/Shop_Setting",
        [
            ("{Id: a, like: tab, Condition: '유저레밸:8'}", "유저레밸"),
            ("{Id: b, like: tab, Condition: '유저레벨 8'}", "no condition such as"),
            ("{Id: c, like: tab, EndTime: 31.12.2026}", "no time such as"),
            ("{Id: d, like: tab, EndTime: 2026-13-45}", "no time such as"),
            ("{Id: f, like: tab, Resource: Prefab/Shop/Shop_Gatcha}", "nobody has made \"Prefab/Shop/Shop_Gatcha\""),
            ("{Id: e, like: tab, StartTime: 2026-12-31, EndTime: 2026-12-01}", "begins at 2026-12-31 and ends at 2026-12-01"),
        ]),
        ("tables/zz/GameEvent", [("{Id: a, StartTime: 01.12.2026, EndTime: 2026-12-31}", "no time such as"), ("{Id: b, Prefab: EventPage_Rulette}", "nobody has made")]),
        ("tables/zz/Shop_Gacha_slips", [("{Id: a, RewardProb: heroes}", "no sheet Reward_Prob_heroes"), ("{Id: b, Season: yes}", "true or false")]),
        ("tables/zz/Reward_Prob_slips", [("{Id: 1, Reward: '타입:골드,아이디:0,수량:5', Prob: -3}", "-3 is not a number from 1 on"), ("{Id: 2, Reward: '타입:골드,아이디:0,수랑:5', Prob: 3}", "\"수량\" is missing")]),
        ("tables/zz/Shop_Normal_9", [("{Id: a, Group: gold, Currency: '타입:골드,아이디:0,수량:-5'}", "amount of -5"), ("{Id: b, Group: gold, Currency: ''}", "a price that is none says \"-1\""), ("{Id: d, Group: gold, Currency: '-1', AdId: '-1'}", "neither a price nor an ad")]),
        ("tables/zz/Reward_Ceiling", [("{Id: never, Reward: '타입:골드,아이디:0,수량:5'}", "RewardNeedCount is left out: it takes a number from 10 to 100")]),
        ("tables/zz/Shop_Normal_8", [("{Id: gift, Group: gold}", "Currency is left out")]),
        // What is shown, announced or sold is what comes.
        ("tables/zz/Chapter_Reward", [("{ChapterID: 901, firstclear_reward_view: '타입:골드,아이디:0,수량:500', firstclear_reward: '타입:골드,아이디:0,수량:50'}", "gives 50 of 골드 0, and not what is shown"), ("{ChapterID: 902, firstclear_reward: '타입:스낵언락,아이디:41,수량:1'}", "the snack 41 is unlocked by the chapters 3 and 902")]),
        ("tables/zz/Shop_Gacha_equipment", [("{Id: dozen, like: draw, Currency: '타입:캐시,아이디:0,수량:2400', Count: 12}", "12 cost more than one by one")]),
        ("tables/zz/CardProb_1_1", [("{Id: 900, CardId: ladle_knock}", "ladle_knock is a card of hero 2")]),
        ("tables/zz/Common_Rift_Info", [("{Grade: 11, ChapterID: '챕터아이디:3,레벨제한:1,확률:100'}", "chapter 3 is no road of the race")]),
        // What a column says of itself holds for each cell, and a cell that others have is missed.
        ("tables/zz/Species", [("{Id: a, Type: a}", "NameString is left out: each row needs it"), ("{Id: b, Type: b, NameString: '-1'}", "each row needs one"), ("{Id: c, NameString: 종족_불빛}", "Type is left out: the others have it"), ("{Id: b, Type: d, NameString: 종족_불}", "another row with the id \"b\"")]),
        ("tables/zz/ScoreInfo", [("{Id: 13, Value: many}", "many is not a number from 0 to 100")]),
        ("tables/zz/CharacterDeckList_slips", [("{CardId: hood_up, UnlockConditionType: 스킨구매, UnlockConditionTarget: pim_dawn}", "nobody can have \"pim_dawn\""), ("{CardId: lamp_poke, GradeChangeLevel: 레벨(two)}", "\"two\" is no whole number")]),
        ("tables/zz/Equipment", [("{Id: a, like: lamp_pole, Socket: 9}", "a number from 0 to 3"), ("{Id: b, like: comet_sabre, Transcendence_3: '카드:comet_cut'}", "the enhanced form of comet_cut")]),
        ("tables/zz/Shop_MonthlyPackage", [("{Id: a, like: monthly_soup, Day: 0}", "runs for none"), ("{Id: b, like: monthly_soup, DailyReward: '타입:골드,아이디:0,수량:0'}", "amount of 0")]),
        ("tables/zz/MissionStep_1", [("{Id: daily_login, Step: 2, GoalCount: 0}", "a number from 1 on"), ("{Id: daily_login, Step: 4}", "4 follows 2"), ("{Id: daily_point, Step: 4, Category: 일일미션포인트, GoalCount: 900}", "all missions together bring"), ("{Id: daily_login, Step: 5}", "Reward is left out"), ("{Id: weekly_point, Step: 3, Reward: '타입:골드,아이디:0,수량:60'}", "gives less than the one before it")]),
        ("tables/zz/EquipmentGem", [("{Id: lost, like: amber_1}", "is given by nothing")]),
        ("tables/zz/InstanceBuff", [("{Id: lost1, InstanceBuffType: 9999}", "is offered by no"), ("{Id: odd1, InstanceBuffType: 320}", "no snack does what 320 stands for")]),
        ("tables/zz/Craft_Item", [("{CraftId: a, Material: '타입:토큰,아이디:moonstone,수량:1'}", "nothing gives \"moonstone\""), ("{CraftId: b, Count: 0}", "-1 for none"), ("{CraftId: c, Material: '타입:토큰,아이디:scrap,수량:0'}", "amount of 0"), ("{CraftId: e, Material: '타입:골드,아이디:0,수량:5;타입:골드,아이디:0,수량:7'}", "stands there twice"), ("{CraftId: d, Reward: '타입:장비,아이디:lamp_pole,수량:1', Material: '타입:장비,아이디:quilted_coat,수량:2'}", "lamp_pole is for 무기, and quilted_coat")]),
        // What falls out of the line of its neighbours, or of what others tell of it, was copied from the wrong row.
        ("tables/zz/Mission_slips", [("{Id: idle, Category: 일일미션}", "MissionStepData has no row \"idle\""), ("{Id: daily_play, Category: 주간미션, Reset: 없음}", "where others with the Category 주간미션 have \"월요일\"")]),
        ("tables/zz/Symbol", [("{Id: unused, Name: 심볼이름_소멸}", "\"심볼이름_소멸\" is that of vanish, too"), ("{Id: nobodys}", "nobody names \"nobodys\"")]),
        ("tables/zz/Rank_League_Setting", [("{Tier: 7, Tier_Image: League_8}", "\"League_8\" is named after another row than 7")]),
        ("tables/zz/Buff", [("{Id: 창백, Icon: buff_moon, art: 'game-icons:sun'}", "all other pictures here are called after what they show"), ("{Id: 독, TurnType: 영구지속}", "it says \"Loses {0} HP at the start of its turn; then")]),
        ("tables/zz/ContentsUnlockLevel", [("{Id: 14, UnlockLevel: 9}", "Craft opens at level 9 here, and at 7 elsewhere")]),
        ("tables/zz/Stamina", [("{Id: a, Currency: '-1', AdId: ad_gacha}", "ad_gacha is for something else"), ("{Id: dear, Currency: '타입:캐시,아이디:0,수량:500', Reward: '타입:스태미너,아이디:0,수량:30'}", "costs 500 diamonds, and 50 in the shop")]),
        ("tables/zz/Shop_Package", [("{Id: a, like: smith_toolbox, Currency: '타입:캐시,아이디:0,수량:2800'}", "costs 2800 diamonds, and its content 420"), ("{Id: b, like: smith_toolbox, End: 2026-12-31}", "Start is left out"), ("{Id: c, like: smith_toolbox, Currency: '타입:캐시,아이디:0,수량:380'}", "\"50% more!\" it says, and it is 11%")]),
        ("tables/zz/CharacterSkin_1", [("{Id: a, CharacterId: 1, LimitLevel: 99}", "CharacterLevelSettingData has no row \"99\"")]),
        ("tables/zz/Ad", [("{Id: a, like: ad, AdvertisePickCount: -5}", "-5 is not a number from 1 to 20"), ("{Id: b, like: ad, Delay: -60}", "-60 is not a number from 0 to 3600")]),
        ("tables/zz/Reward_Prob_never", [("{Id: 1, Reward: '타입:골드,아이디:0,수량:5', Prob: 0}", "0 is not a number from 1 on")]),
        ("tables/zz/UserLevel", [("{Level: 1, Exp: 63}\n- {Level: 2, Exp: 5}", "rises, and never by leaps")]),
        ("tables/zz/Event", [("{Id: a, DialogSettingButton1: '액션: 뱃지획득(x40)'}", "x40"), ("{Id: b, DialogSettingButton1: '액숀: 뱃지획득(40)'}", "\"액숀\" is none of"), ("{Id: untold}", "is told in no place"), ("{Id: enhance, DialogSettingButton2: \"스트링키: 이벤트_우물_2\\n액션: 뱃지소모(40)&카드제거선택(1)\"}", "이벤트_우물_2 says \"Enhance\", and nothing here does that"), ("{Id: d, EventTitle: 이벤트_문, DialogSettingButton2: \"스트링키: 이벤트_문_1\\n액션: 카드획득(1)\"}", "이벤트_문_1 belongs to another choice"), ("{Id: c, DialogSettingButton1: \"타이틀: 이벤트_떠나기_제목\\n액션: 다음으로\\n조건: 현재체력(+30%)\"}", "how much HP the choice asks for"), ("{Id: grim, Positive: 긍정, DialogSettingButton1: '액션: 체력소모(5%)'}", "a good story has a choice that gives something")]),
        ("tables/zz/Chapter_CommonSetting_1", [("{Id: 900, RewardInfo: '쉼터: 광고(ad_car)'}", "no \"ad_car\""), ("{Id: 901, Open_Condition: '챕터클리어:902'}", "901 opens only after itself"), ("{Id: 902, Open_Condition: '챕터클리어:901'}", "902 opens only after itself"), ("{Id: 903, ChapterGroup: 77}", "has no group 77"), ("{Id: 905, Open_Condition: '시작:2026-12-20 | 종료:2026-01-06'}", "begins at 2026-12-20 and ends at 2026-01-06"), ("{Id: 904, RewardInfo: '시작지점: 버프(33)'}", "there is no \"33\""), ("{Id: 906, NightmareGrade: 7}", "there is no text \"싱글모드_난이도명칭_GRADE_7\"")]),
        ("texts/slips",
        [
            ("a: {KR: 등불, EN: Lamp, JP: 灯り, CS: 灯, CT: 燈, FR: Lampe}", "lacks DE"),
            ("b: {KR: '{0}', EN: {0}, JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "needs quotes"),
            ("c: {KR: '{0}', EN: '{1}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "uses {1} here and {0} in Korean"),
            ("d: {KR: '{0}', EN: '{0:lamp is;lamps are} left.}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "has no partner"),
            ("e: {KR: '{0}', EN: '{0:lamps}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "would not be seen"),
            ("g: {KR: 다이아 부족, EN: Not enough gems, JP: ダイヤ不足, CS: 钻石不足, CT: 鑽石不足, DE: Zu wenige Diamanten, FR: Pas assez de diamants}", "says \"gems\" for the paid currency"),
            ("h: {KR: 등불, EN: <color=#ffc94d>Lamp, JP: 灯り, CS: 灯, CT: 燈, DE: Lampe, FR: Lampe}", "needs its </color>"),
            ("i: {KR: 등불, EN: <color=#ffc94d>Lamp</colour>, JP: 灯り, CS: 灯, CT: 燈, DE: Lampe, FR: Lampe}", "players would see \"</colour>\""),
            ("스킬설명_kin: {KR: '{1}', EN: '{1}', JP: '{1}', CS: '{1}', CT: '{1}', DE: '{1}', FR: '{1}'}", "asks for {1}, but the effects of SkillExprGrade_1 give 1 numbers"),
            ("의도설명_쉼: {KR: '{0}', EN: '{0}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "is given 0 numbers where Id names it"),
            ("스킬설명_apart: {KR: '피해 {0}, 눈부심 {1}', EN: '{0} damage, {1} Dazzled', JP: '{0}ダメージ、目くらみ{1}', CS: '{0}点伤害，眩目{1}', CT: '{0}點傷害，眩目{1}', DE: '{1} Schaden, {0} Geblendet', FR: '{0} dégâts, {1} Ébloui'}", "has another number beside"),
            ("goal: {KR: '{1}', EN: '{1}', JP: '{1}', CS: '{1}', CT: '{1}', DE: '{1}', FR: '{1}'}", "asks for {1}, but is given 1 numbers where Desc names it"),
            ("f: {KR: '{0}(으)로', EN: '{0}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "players would see \"(으)로\""),
            // What the other texts tell of a line: in which language it is, and whose words they are.
            ("tongue: {KR: 카드가 없습니다., EN: There are no cards., JP: カードがありません。, CS: 没有牌。, CT: 沒有牌。, DE: \"Il n'y a plus de cartes dans ta pioche.\", FR: \"Il n'y a plus de cartes.\"}", "seems to be written in FR"),
            ("order: {KR: '체력 {0}, 뱃지 {1}', EN: '{0} HP, {1} badges', JP: 'HP{0}、バッジ{1}', CS: '{0}点生命，{1}枚徽章', CT: '{0}點生命，{1}枚徽章', DE: '{0} LP, {1} Abzeichen', FR: '{1} PV, {0} badges'}", "{0} and {1} seem to stand in each other's place"),
            ("half: {KR: 카드를 고르세요. 한 장만 됩니다., EN: Choose a card. Only one., JP: カードを選んでください。1枚だけです。, CS: 请选择一张牌。只能选一张。, CT: 請選擇一張牌。只能選一張。, DE: Wähle eine Karte. Nur eine einzige., FR: Une seule.}", "is cut off in FR"),
            ("대장간_깃발실패: 대장간_초월성공", "대장간_초월실패 ends alike"),
            ("enemy | heal: {KR: 모든 적에게 피해를 줍니다. | 전투가 끝나면 체력을 회복합니다., EN: Deals damage to every enemy. | Heals your HP after the battle., JP: 敵全体にダメージを与える。 | 戦闘のあとHPが回復する。, CS: 对所有敌人造成伤害。 | 战斗结束后回复生命。, CT: 對所有敵人造成傷害。 | 戰鬥結束後回復生命。, DE: Heilt deine LP nach dem Kampf. | Macht Schaden bei allen Gegnern., FR: Inflige des dégâts à tous les ennemis. | Soigne tes PV après le combat.}", "enemy and heal have each other's words in DE"),
            ("way: {KR: 카드를 위로 끌어 주세요., EN: Drag the card up., JP: カードを上へドラッグしましょう。, CS: 把牌往上拖。, CT: 把牌往上拖。, DE: Zieh die Karte nach oben., FR: Fais glisser la carte vers le bas.}", "says \"bas\" (down), where the other languages say \"up\""),
            ("who: {KR: 핌이 다이아를 찾았습니다., EN: Pim found diamonds., JP: ピムがダイヤを見つけました。, CS: 皮姆找到了钻石。, CT: 皮姆找到了鑽石。, DE: Marla hat Diamanten gefunden., FR: Pim a trouvé des diamants.}", "says \"Marla\" (Marla), where the other languages say \"Pim\""),
            ("not: {KR: 이 카드는 쓸 수 없습니다., EN: This card can't be played., JP: このカードは使えません。, CS: 无法使用这张牌。, CT: 可以使用這張牌。, DE: Diese Karte lässt sich nicht spielen., FR: Cette carte ne peut pas être jouée.}", "where the other languages say \"cannot\""),
            ("later: {KR: 별이 떨어집니다., EN: A star falls., JP: 星が落ちる。, CS: 星星落下。, CT: 星星落下。, DE: '...', FR: Une étoile tombe.}", "is still to be written"),
            ("above | below: {KR: 별이 떨어집니다. | 문이 열립니다. 바람이 붑니다., EN: A star falls. | The door opens. Wind blows., JP: 星が落ちる。 | 扉が開く。風が吹く。, CS: 星星落下。 | 门开了。刮风了。, CT: 星星落下。 | 門開了。颳風了。, DE: Ein Stern fällt leise vom Himmel. | Ein Stern fällt leise vom Himmel. Es weht ein Wind., FR: Une étoile tombe. | La porte s'ouvre. Le vent souffle.}", "both say \"Ein Stern fällt leise vom Himmel\", in DE alone"),
            ("j: {KR: 예, EN: 'Yes', JP: はい, CS: 是, CT: 對, DE: Ja, FR: Oui}\nk: {KR: 아니요, EN: 'No', JP: いいえ, CS: 否, CT: 不, DE: Ja, FR: Non}", "says the same as j in DE alone"),
        ]),
        ("tables/zz/Common_Item", [("{ID: polish, Resource: item_scrap}\n- {ID: scrap, Resource: item_polish}", "\"item_polish\" seems to belong to")]),
        ("tables/zz/Intention", [("{Id: 쉼, Type: 쉬기}", "\"쉬기\" is none of")]),
        ("tables/zz/MissionStep_2", [("{Id: talker, Step: 2, Desc: goal}", "2 comes first"), ("{Id: daily_login, Step: 2, Goal: 로그인, GoalCount: 12}", "nobody can do this 12 times in 1 days")]),
        ("tables/zz/new-player",
        [
            ("stamina: 6", "a day begins with 60"),
            ("glod: 500", "the server knows no \"glod\" here"),
            ("gold: five hundred", "\"five hundred\" can't be read here: it takes a whole number"),
            ("cash: -5", "-5 is not a number from 0 to 1000"),
            ("character: 2", "hero 2 would stand in the lobby"),
            ("items: [{type: 토콘, id: polish, count: 1}]", "\"토콘\" is none of"),
            ("equipment: [{id: brass_poker, slot: 방어구}]", "worn is missing"),
            ("mail: [{title: 우편_환영_제목, text: 우편_환영, days: 30, items: '타입:골드,아이디:0,수랑:5'}]", "\"수량\" is missing"),
        ]),
        ("tables/zz/encounters.more",
        [
            ("- {group: 1, stages: 5, eraly: [[wisp]], late: [[wisp]], elite: [[wisp]], boss: [wisp]}", "the server knows no \"eraly\" here"),
            ("- {group: 2, stages: 0, early: [[wisp]], late: [[wisp]], elite: [[wisp]], boss: [wisp]}", "0 is not a number from 1 to 20"),
            ("- {group: 3, stages: 5, early: [[wisp, wisp, wisp, wisp]], late: [[wisp]], elite: [[wisp]], boss: [wisp]}", "a battle has room for 1 to 3"),
        ]),
        ("texts/open", [("a:\n  KR: 등불\n  EN: {0", "not closed")]),
        ("tables/zz/encounters", [("forest: {early: [capling", "not closed")]),
    ];

    [Fact]
    public void Each_slip_fails_the_build_at_its_line()
    {
        var source = Path.Combine(_folder, "content");
        foreach (var path in new[] { "tables", "texts" }.SelectMany(f => Directory.GetFiles(Path.Combine(SourceFolder(), f), "*", SearchOption.AllDirectories)))
        {
            var copy = Path.Combine(source, Path.GetRelativePath(SourceFolder(), path));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(path, copy);
        }
        Directory.CreateDirectory(Path.Combine(source, "tables", "zz"));   // behind the others, whose rows these are like
        foreach (var (sheet, slips) in Slips)
            File.WriteAllLines(Path.Combine(source, sheet + ".slips.yaml"), slips.Select(s => sheet.StartsWith("texts", StringComparison.Ordinal) || Sheets.IsFree(sheet) ? s.Row : "- " + s.Row));

        var shop = new Workshop(source, Path.Combine(_folder, "out"));
        new TableKind().Build(shop);

        var missed =
            from file in Slips
            from slip in file.Slips.Select((s, i) => (s.Row, s.Finding, Line: i + 1 + s.Row.Count(c => c == '\n')))
            where !shop.Problems.Any(p => p.File.EndsWith(file.Sheet + ".slips.yaml", StringComparison.Ordinal) && p.Line == slip.Line && p.Column > 0 && p.Text.Contains(slip.Finding))
            select $"{slip.Row} should say \"{slip.Finding}\", not: {string.Join(" / ", shop.Problems.Where(p => p.File.EndsWith(file.Sheet + ".slips.yaml", StringComparison.Ordinal) && p.Line == slip.Line))}";
        Assert.True(!missed.Any(), string.Join('\n', missed));

        // What can't be read is told alone: the rest may follow from it.
        Assert.Equal(["open.slips.yaml", "encounters.slips.yaml"], shop.ToMend.Select(p => Path.GetFileName(p.File)).OrderDescending());
    }

    [Fact]
    public void Whoever_means_what_looks_like_a_slip_says_why()
    {
        var source = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        File.WriteAllText(Path.Combine(source, Meant.File), "Lamps red Price: a gift for the first evening\nLamps blue Price:\nLamps green Price: it was one once\n");
        var shop = new Workshop(source, Path.Combine(_folder, "out"));
        var lamps = new Sheet("Lamps", [.. new[] { "red", "blue" }.Select((id, i) => new SourceRow("Lamps.csv", i + 2, [new("Id", id, "Lamps.csv", i + 2, 1), new("Price", "0", "Lamps.csv", i + 2, 9)]))]);
        var meant = new Meant(shop, [lamps]);
        foreach (var lamp in lamps.Rows) new ContentBuilder.Tables.Checks.Content(shop, [lamps], [], meant).Report(lamp, "Price", "this costs nothing");
        meant.Report();
        Assert.Equal(
        [
            "Price: this costs nothing (if meant: \"Lamps blue Price: why\" in content/meant.txt)",
            "nothing doubts \"Lamps green Price\" any more: take this line out",
            "say why, for whoever reads this next year",
        ], shop.Problems.Select(p => p.Text).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_text_that_code_names_and_a_key_that_it_puts_together_are_held()
    {
        var shop = new Workshop(Path.Combine(_folder, "content"), _folder);
        var texts = new[] { "로비_등불_타이틀", "로비_등뿔_설명", "토스트_등불_꺼짐" }.Select((key, i) => new SourceRow("texts.yaml", i + 1, [new("Id", key, "texts.yaml", i + 1, 1)])).ToDictionary(row => row["Id"]);
        CodeTexts.Check(shop, texts, [("Lamp.cs", """
            Title(StringHelper.GetString("로비_등불_타이틀"), StringHelper.GetString("로비_등불_설명"));
            Toast("등불_꺼짐", StringHelper.GetString($"공용스트링_장비등급_{grade}"));
            Tell(StringHelper.GetString($"등불_{colour}_이름"));
            """)]);
        Assert.Equal(
        [
            "Lamp.cs(3,29): TextRules.BuiltKeys doesn't say what comes into \"등불_{0}_이름\": a missing text would show its bare key",
            "texts.yaml(2,1): Lamp.cs shows 로비_등불_설명, which is missing: is it 로비_등뿔_설명?",
        ], shop.Problems.Select(p => $"{p}").Order(StringComparer.Ordinal));
    }

    internal static string SourceFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "tables"))) return Path.Combine(at.FullName, "content");
        throw new DirectoryNotFoundException("content/tables");
    }
}
