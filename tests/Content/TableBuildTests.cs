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
            ("{Id: round, like: lamp_poke, EnchantID: round}", "is an enhanced form of itself"),
            ("{Id: unseen, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)&내버프(화났어,2) | 대상:선택적군'}", "the buff 화났어 has no row"),
            ("{Id: aimless, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)'}", "일반공격 would hit whoever does it"),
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
            ("{Id: k, like: wisp, Behavior: '조건:턴(1);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "no line is for turn 2"),
            ("{Id: m, like: wisp, Behavior: '효과:일반공격(5);대상:플레이어;의도:방어'}", "\"방어\" is announced, and it hits"),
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
        ("tables/zz/Chapter_Reward", [("{ChapterID: 901, firstclear_reward_view: '타입:골드,아이디:0,수량:500', firstclear_reward: '타입:골드,아이디:0,수량:50'}", "gives 50 of 골드 0, and not what is shown")]),
        ("tables/zz/Shop_Gacha_equipment", [("{Id: dozen, like: draw, Currency: '타입:캐시,아이디:0,수량:2400', Count: 12}", "12 cost more than one by one")]),
        ("tables/zz/Common_Rift_Info", [("{Grade: 11, ChapterID: '챕터아이디:3,레벨제한:1,확률:100'}", "chapter 3 is no road of the race")]),
        // What a column says of itself holds for each cell, and a cell that others have is missed.
        ("tables/zz/Species", [("{Id: a, Type: a}", "NameString is left out: each row needs it"), ("{Id: b, Type: b, NameString: '-1'}", "each row needs one"), ("{Id: b, Type: d, NameString: 종족_불}", "another row with the id \"b\"")]),
        ("tables/zz/ScoreInfo", [("{Id: 13, Value: many}", "many is not a number from 0 to 100")]),
        ("tables/zz/CharacterDeckList_slips", [("{CardId: hood_up, UnlockConditionType: 스킨구매, UnlockConditionTarget: pim_dawn}", "nobody can have \"pim_dawn\""), ("{CardId: lamp_poke, GradeChangeLevel: 레벨(two)}", "\"two\" is no whole number")]),
        ("tables/zz/Equipment", [("{Id: a, like: lamp_pole, Socket: 9}", "a number from 0 to 3")]),
        ("tables/zz/Shop_MonthlyPackage", [("{Id: a, like: monthly_soup, Day: 0}", "runs for none"), ("{Id: b, like: monthly_soup, DailyReward: '타입:골드,아이디:0,수량:0'}", "amount of 0")]),
        ("tables/zz/MissionStep_1", [("{Id: daily_login, Step: 2, GoalCount: 0}", "a number from 1 on"), ("{Id: daily_login, Step: 4}", "4 follows 2"), ("{Id: daily_point, Step: 4, Category: 일일미션포인트, GoalCount: 900}", "all missions together bring"), ("{Id: daily_login, Step: 5}", "Reward is left out")]),
        ("tables/zz/EquipmentGem", [("{Id: lost, like: amber_1}", "is given by nothing")]),
        ("tables/zz/InstanceBuff", [("{Id: lost1, InstanceBuffType: 9999}", "is offered by no"), ("{Id: odd1, InstanceBuffType: 320}", "no snack does what 320 stands for")]),
        ("tables/zz/Craft_Item", [("{CraftId: a, Material: '타입:토큰,아이디:moonstone,수량:1'}", "nothing gives \"moonstone\""), ("{CraftId: b, Count: 0}", "-1 for none"), ("{CraftId: c, Material: '타입:토큰,아이디:scrap,수량:0'}", "amount of 0")]),
        ("tables/zz/Mission_slips", [("{Id: idle, Category: 일일미션}", "MissionStepData has no row \"idle\"")]),
        ("tables/zz/ContentsUnlockLevel", [("{Id: 14, UnlockLevel: 9}", "the room Craft opens at level 7")]),
        ("tables/zz/Stamina", [("{Id: a, Currency: '-1', AdId: ad_gacha}", "ad_gacha is for something else")]),
        ("tables/zz/CharacterSkin_1", [("{Id: a, CharacterId: 1, LimitLevel: 99}", "CharacterLevelSettingData has no row \"99\"")]),
        ("tables/zz/Ad", [("{Id: a, like: ad, AdvertisePickCount: -5}", "-5 is not a number from 1 to 20"), ("{Id: b, like: ad, Delay: -60}", "-60 is not a number from 0 to 3600")]),
        ("tables/zz/Reward_Prob_never", [("{Id: 1, Reward: '타입:골드,아이디:0,수량:5', Prob: 0}", "0 is not a number from 1 on")]),
        ("tables/zz/UserLevel", [("{Level: 1, Exp: 63}\n- {Level: 2, Exp: 5}", "it has to rise from row to row")]),
        ("tables/zz/Event", [("{Id: a, DialogSettingButton1: '액션: 뱃지획득(x40)'}", "x40"), ("{Id: b, DialogSettingButton1: '액숀: 뱃지획득(40)'}", "\"액숀\" is none of"), ("{Id: untold}", "is told in no place")]),
        ("tables/zz/Chapter_CommonSetting_1", [("{Id: 900, RewardInfo: '쉼터: 광고(ad_car)'}", "no \"ad_car\""), ("{Id: 901, Open_Condition: '챕터클리어:902'}", "901 opens only after itself"), ("{Id: 902, Open_Condition: '챕터클리어:901'}", "902 opens only after itself"), ("{Id: 903, ChapterGroup: 77}", "has no group 77"), ("{Id: 904, RewardInfo: '시작지점: 버프(33)'}", "there is no \"33\""), ("{Id: 906, NightmareGrade: 7}", "there is no text \"싱글모드_난이도명칭_GRADE_7\"")]),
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
            ("goal: {KR: '{1}', EN: '{1}', JP: '{1}', CS: '{1}', CT: '{1}', DE: '{1}', FR: '{1}'}", "asks for {1}, but is given 1 numbers where Desc names it"),
            ("korean: {KR: 등불, EN: Lamp, JP: 灯り, CS: 灯, CT: 燈, DE: 등불, FR: Lampe}", "is still in Korean here"),
            ("f: {KR: '{0}(으)로', EN: '{0}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "players would see \"(으)로\""),
        ]),
        ("tables/zz/Intention", [("{Id: 쉼, Type: 쉬기}", "\"쉬기\" is none of")]),
        ("tables/zz/MissionStep_2", [("{Id: talker, Step: 2, Desc: goal}", "2 comes first")]),
        ("tables/zz/new-player",
        [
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

    internal static string SourceFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "tables"))) return Path.Combine(at.FullName, "content");
        throw new DirectoryNotFoundException("content/tables");
    }
}
