/*
 * Builds the project's tables and texts twice over: once as they are, to be loaded the way the
 * game does, and once as a copy with the rows of Slips beside them. The first build must give no
 * problem, and its archive must load without a warning. In the second, each slip must be told at
 * its own line with the expected words. A smaller test holds how an absent value is written and
 * read. SourceFolder finds the project's content for these tests and for others in the project.
 */
using System.Collections.Concurrent;
using System.IO.Compression;
using System.Text.Json;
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
        // Sources come from the project, but the output goes into the test's folder, so a run
        // leaves the project's own output alone.
        var shop = new Workshop(SourceFolder(), Path.Combine(_folder, "out"));
        new TableKind().Build(shop);
        Assert.Empty(shop.Problems);

        // The path is static and LoadAll reads from it, so it is set, and the archive unpacked
        // there, before loading begins.
        Table.TABLE_PATH = Path.Combine(_folder, "BaseTable");
        ZipFile.ExtractToDirectory(Path.Combine(_folder, "out", "tables", "table_data.zip"), Table.TABLE_PATH);
        // A bag that several threads may fill at once, as loading is asynchronous and a line can
        // come from any of them.
        var lines = new ConcurrentBag<string>();
        Action<LogLevel, string> listen = (level, line) =>
        {
            if (level != LogLevel.Info) lines.Add(line);
        };
        // The listener is on before the first table loads and off again afterwards, because the
        // event is static and would keep it beyond this test. Anything above Info or below it
        // counts as a warning here.
        Log.Written += listen;
        await Table.LoadAll();
        Log.Written -= listen;
        Assert.Empty(lines);

        // The player reads a refusal in the words of its code.
        var refusals = Enum.GetValues<ProtocolEnum.ResultCode>().Where(code => code != ProtocolEnum.ResultCode.Success);
        // The name of the code is itself the key of the text, so a new ResultCode needs a text of
        // that name before this passes. Success is left out, as it refuses nothing.
        Assert.All(refusals, code => Assert.NotNull(Table.Get<TableString>().GetData($"{code}", isLog: false)));

        // The first moment of a year, the last second of it, and a day twenty years on: whatever
        // goes by the calendar must have a row for each.
        foreach (var day in new DateTime[] { new(2026, 1, 1), new(2026, 12, 31, 23, 59, 59), new(2046, 12, 31) })
        {
            Assert.NotNull(Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(day));
            Assert.NotNull(Table.Get<TableAttendance>().Get(day));
            var passes = Table.Get<TableBattlePassSetting>().GetRows();
            // The start belongs to a pass and the end does not. One that ends at midnight still
            // holds at 23:59:59, and at midnight the next has to have begun.
            Assert.Contains(passes, pass => pass.PassStartTime <= day && day < pass.PassEndTime);
        }
    }

    [Fact]
    public void Minus_one_and_no_cell_both_say_none()
    {
        // The first row says "-1" in both cells, and the second row has no cells at all. Both must
        // read alike, yet each field has its own word for none: AdId gives "-1" and Efficiency
        // gives "".
        SourceCell[] none = [new("AdId", "-1", "", 1, 1), new("Efficiency", "-1", "", 1, 1)];
        using var stream = new MemoryStream();
        // The writer has to be disposed before the stream is read, since it holds back what it has
        // written until then.
        using (var json = new Utf8JsonWriter(stream)) new Sheet("Shop_Normal_1", [new("", 1, none), new("", 2, [])]).Write(json);

        Assert.All(TableJson.ReadRows<ShopData>(stream.ToArray()), row => Assert.Equal(("-1", ""), (row.AdId, row.Efficiency)));
    }

    /// <summary>Mistakes that would harm a game, each a row in a file of its own beside the real ones,
    /// with words of what the build says at that line.</summary>
    private static readonly (string Sheet, (string Row, string Finding)[] Slips)[] Slips =
    [
        ("tables/zz/Skill_1",
        [
            ("{Id: a, like: lamp_poke, SkillExprGrade_1: '효과:일반공겨(6) | 대상:선택적군'}", "일반공겨"),
            ("{Id: b, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)내버프(파워,2) | 대상:선택적군'}", "\"&\" is missing before"),
            ("{Id: c, like: lamp_poke, SkillExprGrade_1: '효과:타겟의도(공격)?버푸(약점,1)|일반공격(4) | 대상:선택적군'}", "버푸"),
            ("{Id: d, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6&내버프(파워,2) | 대상:선택적군'}", "still open"),
            ("{Id: e, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6 | 대상:선택적군'}", "never closed"),
            ("{Id: f, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(-6) | 대상:선택적군'}", "\"-6\" is no whole number from 0 on"),
            ("{Id: g, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)&내버프(화났어,2) | 대상:선택적군'}", "the buff 화났어 has no row"),
            ("{Id: h, like: lamp_poke, SkillExprGrade_1: '효과:일반공격(6)'}", "일반공격 would hit whoever plays it"),
            ("{Id: i, like: lamp_poke, skillType: 공겨}", "there is no \"공겨\" here"),
            ("{Id: j, like: lamp_poke, EnchantID: lamp_poke_best}", "there is no \"lamp_poke_best\""),
            ("{Id: k, like: lamp_poke, CharacterId: 77}", "there is no \"77\""),
            ("{Id: l, like: lamp_poke, Cost: 1.0}", "\"1.0\" is no whole number"),
            ("{Id: m, like: lamp_poke, Cost: 99999999999}", "at most 2147483647"),
            ("{Id: n, like: lamp_poke, Cost: -2}", "-2 is not a number from 0 to 9999"),
            ("{Id: nameless, like: lamp_poke}", "there is no text \"스킬이름_nameless\""),
        ]),
        ("tables/zz/Monster_1",
        [
            ("{Id: a, like: wisp, Behavior: '효과:소집(caplong);의도:버프'}", "caplong"),
            ("{Id: b, like: wisp, Behavior: '조건:확률(165);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "\"165\" is no chance from 0 to 100"),
            ("{Id: c, like: wisp, Behavior: '효괴:일반공격(5);대상:플레이어;의도:일반공격'}", "\"효괴\" is none of"),
            ("{Id: d, like: wisp, Behavior: ''}", "Behavior is left out"),
            ("{Id: lost, like: wisp, Behavior: '조건:턴(1);효과:일반공격(5);대상:플레이어;의도:일반공격 | 조건:이전턴()=3;효과:일반공격(5);대상:플레이어;의도:일반공격'}", "no line is for turn 2"),
            ("{Id: e, like: wisp, Behavior: '효과:일반공격(5);의도:일반공격'}", "대상 is missing"),
            ("{Id: f, like: wisp, Behavior: '조건:턴(1);효과:일반공격(5);대상:플레이어;의도:일반공격'}", "no line is for turn 2"),
            ("{Id: g, like: wisp, Behavior: '효과:일반공격(5);대상:플레이어;의도:방어'}", "\"방어\" is announced, and it hits"),
            ("{Id: h, like: wisp, Behavior: '효과:내버프(방어,4);대상:자신;의도:의도대기&방어'}", "there is no text \"의도설명_의도대기_COMPLEX\""),
            ("{Id: i, like: wisp, MinHp: 0}", "0 is not a number from 1 on"),
            ("{Id: j, like: wisp, MinHp: 30, MaxHp: 20}", "20 is less than MinHp 30"),
        ]),
        ("tables/zz/Shop_Setting",
        [
            ("{Id: a, like: tab, Condition: '유저레밸:8'}", "유저레밸"),
            ("{Id: b, like: tab, Condition: '유저레벨 8'}", "no condition such as"),
            ("{Id: c, like: tab, EndTime: 31.12.2026}", "no time such as"),
            ("{Id: d, like: tab, StartTime: 2026-12-31, EndTime: 2026-12-01}", "begins at 2026-12-31 and ends at 2026-12-01"),
            (
                "{Id: e, like: tab, Resource: Prefab/Shop/Shop_Gatcha}",
                "needs content/views/Prefab/Shop/Shop_Gatcha.xml, which nobody has made"),
        ]),
        ("tables/zz/Shop_Normal_9",
        [
            ("{Id: a, Group: gold, Currency: '타입:골드,아이디:0,수량:-5'}", "amount of -5"),
            ("{Id: b, Group: gold}", "Currency is left out: a price that is none says \"-1\""),
            ("{Id: c, Group: gold, Currency: '-1', AdId: '-1'}", "AdId names none"),
            ("{Id: d, Group: gold, Currency: '-1', DailyReward: '타입:골드,아이디:0,수량:5', Day: 0}", "runs for none"),
        ]),
        ("tables/zz/Shop_Gacha_slips",
        [
            ("{Id: a, RewardProb: heroes}", "no sheet Reward_Prob_heroes"),
            ("{Id: b, Season: yes}", "neither true nor false"),
        ]),
        ("tables/zz/Reward_Prob_slips",
        [
            ("{Id: 1, Reward: '타입:골드,아이디:0,수랑:5', Prob: 3}", "\"수량\" is missing"),
            ("{Id: 2, Reward: '타입:토큰,아이디:moon,수량:5', Prob: 3}", "no table holds the item 토큰 \"moon\""),
        ]),
        ("tables/zz/Chapter_Reward",
        [
            (
                "{ChapterID: 901, firstclear_reward_view: '타입:골드,아이디:0,수량:500', firstclear_reward: '타입:골드,아이디:0,수량:50'}",
                "gives 50 of 골드 0, and not what is shown"),
        ]),
        ("tables/zz/Common_Rift_Info",
        [
            ("{Grade: 11, ChapterID: '챕터아이디:3,레벨제한:1,확률:100'}", "chapter 3 is no road of the race"),
        ]),
        ("tables/zz/Common_MultiPlay_Info",
        [
            ("{Id: 9, MatchingCount: 4}", "no lantern with Season 9"),
            ("{Id: 10, MatchingCount: 4}", "SeasonMark_0010 is missing"),
        ]),
        ("tables/zz/Species",
        [
            ("{Id: a, Type: a}", "NameString is left out: each row needs it"),
            ("{Id: b, Type: b, NameString: '-1'}", "each row needs one"),
            ("{Id: b, Type: d, NameString: 종족_불}", "another row with the id \"b\""),
        ]),
        ("tables/zz/CharacterDeckList_slips",
        [
            ("{CardId: hood_up, UnlockConditionType: 스킨구매, UnlockConditionTarget: pim_dawn}", "there is no \"pim_dawn\""),
            ("{CardId: lamp_poke, GradeChangeLevel: '레벨(1):레벨(2):레벨(3)'}", "would rise to grade 4"),
        ]),
        ("tables/zz/MissionStep_1",
        [
            ("{Id: daily_login, Step: 2, GoalCount: 0}", "a number from 1 on"),
            ("{Id: daily_login, Step: 4}", "4 follows 2"),
            ("{Id: daily_song, Step: 1, Category: 일일미션}", "Mission has no row for daily_song"),
            ("{Id: daily_point, Step: 4, Category: 일일미션포인트, GoalCount: 900}", "all missions together bring"),
        ]),
        ("tables/zz/InstanceBuff",
        [
            ("{Id: odd1, InstanceBuffType: 320}", "no snack does what 320 stands for"),
            ("{Id: twin1, like: rice_ball1}", "rice_ball1 has the same"),
        ]),
        ("tables/zz/ContentsUnlockLevel", [("{Id: 20, UnlockLevel: 99}", "there is no \"99\"")]),
        ("tables/zz/Stamina", [("{Id: a, Currency: '-1', AdId: ad_gacha}", "ad_gacha is for something else")]),
        ("tables/zz/UserLevel", [("{Level: 1, Exp: 63}\n- {Level: 2, Exp: 5}", "it has to rise from row to row")]),
        ("tables/zz/Event",
        [
            ("{Id: a, DialogSettingButton1: '액션: 뱃지획득(x40)'}", "x40"),
            ("{Id: b, DialogSettingButton1: '액숀: 뱃지획득(40)'}", "\"액숀\" is none of"),
            ("{Id: c, DialogSettingButton1: '액션: 뱃지소모(40)'}", "who has no badges"),
            ("{Id: d, DialogSettingButton1: '액션: 카드획득(two)'}", "\"two\" is no whole number"),
        ]),
        ("tables/zz/Chapter_CommonSetting_1",
        [
            ("{Id: 900, RewardInfo: '쉼터: 광고(ad_car)'}", "no \"ad_car\""),
            ("{Id: 901, ChapterGroup: 77}", "has no group 77"),
            ("{Id: 902, RewardInfo: '시작지점: 버프(33)'}", "no sheet InstanceBuff_Prob_33"),
            ("{Id: 905, ChapterGroup: 1000, Boss: night_warden}", "night_warden is shown"),
            ("{Id: 903, NightmareGrade: 7}", "there is no text \"싱글모드_난이도명칭_GRADE_7\""),
            ("{Id: 904, Open_Condition: '챕터클리어:904'}", "never open"),
        ]),
        ("texts/slips",
        [
            ("a: {KR: 등불, EN: Lamp, JP: 灯り, CS: 灯, CT: 燈, FR: Lampe}", "DE is missing"),
            ("b: {KR: '{0}', EN: {0}, JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "needs quotes"),
            ("공용스트링_확인: {KR: 네, EN: Yes, JP: はい, CS: 是, CT: 是, DE: Ja, FR: Oui}", "another text, in common.yaml"),
            ("d: {KR: '{0}', EN: '{0:lamp is;lamps are} left.}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "has no partner"),
            ("e: {KR: '{0}', EN: '{0:lamps}', JP: '{0}', CS: '{0}', CT: '{0}', DE: '{0}', FR: '{0}'}", "would not be seen"),
            (
                "f: {KR: 등불, EN: <color=#ffc94d>Lamp</colour>, JP: 灯り, CS: 灯, CT: 燈, DE: Lampe, FR: Lampe}",
                "players would see \"</colour>\""),
            (
                "스킬설명_a: {KR: '{1}', EN: '{1}', JP: '{1}', CS: '{1}', CT: '{1}', DE: '{1}', FR: '{1}'}",
                "asks for {1}, and the effects of SkillExprGrade_2 give 1 numbers"),
            ("의도설명_쉼: {KR: 쉼, EN: 'Rests {0}', JP: 休, CS: 休, CT: 休, DE: Ruht, FR: Repos}", "is given 0 numbers where Id names it"),
        ]),
        ("tables/zz/Intention", [("{Id: 쉼, Type: 쉬기}", "there is no \"쉬기\" here")]),
        ("tables/zz/new-player",
        [
            ("items: [{type: 토콘, id: polish, count: 1}]", "there is no \"토콘\""),
            ("glod: 500", "can't read this glod: 500"),
        ]),
        ("tables/zz/encounters.more",
        [
            (
                "- {group: 3, stages: 5, early: [[wisp, wisp, wisp, wisp]], late: [[wisp]], elite: [[wisp]], boss: [wisp]}",
                "a battle has room for 1 to 3"),
        ]),
        ("texts/open", [("a:\n  KR: 등불\n  EN: {0", "not closed")]),
        ("tables/zz/encounters", [("forest: {early: [capling", "not closed")]),
    ];

    /// <summary>
    /// Slips stand in files of their own beside copies of the real sources, so they can refer to
    /// real rows by "like" and clash with real ids. One build tells of them all, and each is then
    /// looked up by file, line and words. To add a slip, add its row and a part of the expected
    /// message to Slips.
    /// </summary>
    [Fact]
    public void Each_slip_fails_the_build_at_its_line()
    {
        var source = Path.Combine(_folder, "content");
        // This workshop serves only to list the project's sources; the build further down uses
        // another, which reads the copies.
        var own = new Workshop(SourceFolder(), _folder);
        foreach (var path in own.Sources("tables", "*").Concat(own.Sources("texts", "*")))
        {
            // The path below the content folder is kept, so that a copy counts as the same sheet
            // or text as its source.
            var copy = Path.Combine(source, Path.GetRelativePath(SourceFolder(), path));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(path, copy);
        }
        Directory.CreateDirectory(Path.Combine(source, "tables", "zz"));   // behind the others, whose rows these are like
        // The order of slips within a sheet matters, as some findings compare a row with the one
        // before: "4 follows 2" needs the slip with Step 2 ahead of it, and the second Species row
        // "b" needs the first.
        foreach (var (sheet, slips) in Slips)
        {
            // Rows of a table are items of a list and get their dash here. Texts and free sheets
            // are written as they stand, so those that are lists, such as encounters.more, bring
            // the dash in the row itself.
            bool isList = sheet.StartsWith("tables", StringComparison.Ordinal) && !Sheets.IsFree(sheet);
            File.WriteAllLines(Path.Combine(source, sheet + ".slips.yaml"), slips.Select(slip => isList ? "- " + slip.Row : slip.Row));
        }

        // The code lies in src beside the content folder, where the build looks for texts that are
        // asked for by name.
        var code = Directory.CreateDirectory(Path.Combine(_folder, "src", "Client"));
        File.WriteAllText(Path.Combine(code.FullName, "Slip.cs"), """Ask(isSure ? "질문_아무도_모름" : "질문_" + word);""");

        var shop = new Workshop(source, Path.Combine(_folder, "out"));
        new TableKind().Build(shop);

        // Of the two names in that line only the whole one may be reported. The other is a
        // beginning, completed by a word while the game runs, and no second problem may come from
        // it.
        var inCode = Assert.Single(shop.Problems, problem => problem.File == "src/Client/Slip.cs");
        Assert.Contains("no text \"질문_아무도_모름\"", inCode.Text);

        // Gathered and not asserted one by one, so that a changed message shows all the slips it
        // touches in one run.
        var missed = new List<string>();
        foreach (var (sheet, slips) in Slips)
        {
            var file = sheet + ".slips.yaml";
            // Compared by the end, since a problem's file may carry folders in front. The sheet's
            // own folder is part of the comparison, so encounters and encounters.more don't mix.
            var said = shop.Problems.Where(problem => problem.File.EndsWith(file, StringComparison.Ordinal)).ToList();
            foreach (var (i, (row, finding)) in slips.Index())
            {
                // Lines count from 1 and each slip fills one, so the index plus 1 is its line.
                // Breaks inside a row move the expected line to its last: the UserLevel slip has
                // one, giving 0 + 1 + 1 = 2, and the open text has two, giving 3. Breaks of
                // earlier rows aren't added, so a slip of several lines has to be the last in its
                // sheet.
                int line = i + 1 + row.Count(c => c == '\n');
                // A column is asked for as well: a finding that names only the line, and no place
                // in it, doesn't count.
                var here = said.FindAll(problem => problem.Line == line && problem.Column > 0);
                // One fitting problem is enough. A slip may bring others at the same line, and
                // these go into the message only when the expected one isn't there.
                if (here.Exists(problem => problem.Text.Contains(finding))) continue;
                missed.Add($"{row} should say \"{finding}\", not: {string.Join(" / ", here)}");
            }
        }
        Assert.True(missed.Count == 0, string.Join('\n', missed));

        // What can't be read is told alone: the rest may follow from it.
        Assert.Equal(["open.slips.yaml", "encounters.slips.yaml"], shop.ToMend.Select(p => Path.GetFileName(p.File)).OrderDescending());
    }

    /// <summary>
    /// Climbs from the folder the tests run in to the first one above that holds content/tables, so
    /// it works from any depth of build output. The other test classes find the theme, the icons
    /// and the built content by it.
    /// </summary>
    internal static string SourceFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            var content = Path.Combine(at.FullName, "content");
            // A folder named content is not enough: without tables inside, the climb goes on.
            if (Directory.Exists(Path.Combine(content, "tables"))) return content;
        }
        // Reached when the root of the drive has no parent left: the tests then run outside the
        // project and have nothing to build from.
        throw new DirectoryNotFoundException("content/tables");
    }
}
