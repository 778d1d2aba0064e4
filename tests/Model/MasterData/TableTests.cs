/*
 * Checks how JSON files become tables in the shared registry: which files are taken, what a bad
 * one costs, and how reloads, separate table sets and missing rows behave. The constructor points
 * the registry at a temporary folder of the test; the loading tests write files there, call
 * LoadAll and read the result through Table.Get. Listen gathers warnings from the static log event
 * for the tests that compare them.
 */
namespace Vantor.Model.Tests.MasterData;

/// <summary>
/// The registry is one for the whole process: tests that load tables belong to this collection and run one after another.
/// </summary>
[Collection("Tables")]
public sealed class TableTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tables").FullName;
    private readonly List<string> _log = [];

    public TableTests()
    {
        Table.TABLE_PATH = _folder;
        Log.Written += Listen;
    }

    public void Dispose()
    {
        // The event is static and would go on calling this instance if the handler stayed
        // attached.
        Log.Written -= Listen;
        Directory.Delete(_folder, true);
    }

    private void Listen(LogLevel level, string line)
    {
        if (level == LogLevel.Info || !(line.StartsWith("Skill") || line.Contains("ghost"))) return;   // other tests log too
        // Lines can come from several threads, and a List does not bear concurrent adds.
        lock (_log) _log.Add(line);
    }

    private void Write(string file, string json) => File.WriteAllText(Path.Combine(_folder, file), json);

    [Fact]
    public async Task Files_are_found_by_their_pattern_and_one_bad_file_spoils_no_other()
    {
        // Unusual input that must still load: ID in capitals, a Korean keyword as the type, an
        // unknown member, and a gap at grade 2.
        Write("Skill_1.json", """
            [{
                "ID": "a", "skillType": "방어", "unknown": { "x": 1 },
                "SkillExprGrade_1": "효과:일반공격(6)",
                "SkillExprGrade_3": "효과:카드드로우(1)"
            }]
            """);
        // The expression of b ends in an & with nothing after it, and a repeats an Id from
        // Skill_1.
        Write("Skill_2.json", """
            [
                { "Id": "b", "SkillExprGrade_1": "효과:에너지(1)&" },
                { "Id": "a", "Cost": 9 },
                { "Id": "c", "SkillExprGrade_1": "효과:에너지(1)" }
            ]
            """);
        // One unreadable Cost in e drops the whole file, so the sound row d is missing from the
        // keys below too.
        Write("Skill_3.json", """[{"Id":"d"},{"Id":"e","Cost":"many"}]""");
        Write("SkillX.json", """[{"Id":"x"}]""");
        // A TurnType that cannot be understood does not cost the row, and the Korean Id is found
        // as BuffId.Weak.
        Write("Buff.json", """[{"Id":"약점","BuffType":"디버프","TurnType":"nonsense"}]""");
        await Table.LoadAll();

        var skills = Table.Get<TableSkill>();
        Assert.Equal(["a", "b", "c"], skills.GetDic().Keys.Order());
        // The first row a wins: its Cost stays 0 and does not become the 9 from Skill_2.
        Assert.Equal((SkillType.Defense, 0), (skills.GetData("a")!.skillType, skills.GetData("a")!.Cost));
        // Grade 2 has no expression of its own, so the second one given, SkillExprGrade_3, answers
        // for it.
        Assert.Equal(EffectType.DrawCard, skills.GetDetail("a", 2)!.Effects[0].Type);
        // A broken expression costs b its detail, though its row is kept.
        Assert.Null(skills.GetDetail("b", 1));
        Assert.NotNull(skills.GetDetail("c", 1));
        Assert.Equal(BuffType.DeBuff, Table.Get<TableBuff>().GetData(BuffId.Weak)!.BuffType);
        // Exactly three lines in the order of the files: the repeated Id, the empty term, the
        // unreadable number. The path counts from zero, so $[1] is row e.
        Assert.Collection(_log,
            line => Assert.Contains("\"a\"", line),
            line => Assert.Matches("Skill_2 : b, SkillExprGrade 1.*empty term", line),
            line => Assert.Matches(@"Skill_3 : .*\$\[1\]\.Cost", line));
    }

    [Fact]
    public async Task A_reload_takes_only_the_named_files_and_keeps_what_it_cannot_replace()
    {
        Write("Monster.json", """[{"Id":"old"}]""");
        Write("Intention.json", """[{"Id":"old"}]""");
        await Table.LoadAll();
        var intentions = Table.Get<TableIntention>();

        Write("Monster.json", """[{"Id":"new"}]""");
        await Table.LoadAll(["Monster.json"]);
        Assert.NotNull(Table.Get<TableMonster>().GetData("new"));
        // The same instance proves that the unnamed file was not loaded again.
        Assert.Same(intentions, Table.Get<TableIntention>());

        Write("Monster.json", "[{");
        // LoadAll returns the names of the files it could not read, and the table of the last good
        // load stays.
        Assert.Equal(["Monster.json"], await Table.LoadAll());
        Assert.NotNull(Table.Get<TableMonster>().GetData("new"));
        Table.TABLE_PATH = Path.Combine(_folder, "missing");
        await Table.LoadAll();
        Assert.NotNull(Table.Get<TableIntention>().GetData("old"));
    }

    [Fact]
    public async Task A_server_in_the_same_process_keeps_its_tables_when_the_client_loads_newer_ones()
    {
        Write("Monster.json", """[{"Id":"old"}]""");
        var server = new TableSet { Folder = _folder };
        await server.LoadAll();
        Write("Monster.json", """[{"Id":"new"}]""");
        await Table.LoadAll();

        Assert.NotNull(Table.Get<TableMonster>().GetData("new"));
        // Use holds within the task that calls it: inside, the server's old row is found, and
        // after the await the test sees the newer tables again.
        Assert.NotNull(await Task.Run(() => { Table.Use(server); return Table.Get<TableMonster>().GetData("old"); }));
        Assert.NotNull(Table.Get<TableMonster>().GetData("new"));
    }

    [Fact]
    public async Task Every_step_has_its_mission_after_any_reload()
    {
        Write("Mission_1.json", """[{"Id":"daily","Category":"일일미션"}]""");
        Write("MissionStep_1.json", """[{"Id":"daily","Step":2},{"Id":"daily","Continuous":"Always","Goal":"처치"}]""");
        Write("CharacterMission_1.json", """[{"Id":"growth","Category":"캐릭터미션"}]""");
        await Table.LoadAll();
        // This file has no step for growth, so loading it alone must not lose the step that growth
        // was given.
        await Table.LoadAll(["MissionStep_1.json"]);

        var growth = Table.Get<TableMission>().GetData("growth")!;
        Assert.Equal((MissionCategoryType.Character, DateTime.MaxValue), (growth.Category, growth.EndTime));
        Assert.Single(Table.Get<TableMission>().GetRows());
        Assert.Single(Table.Get<TableMissionStep>().GetMissionSteps("growth"));
        // The row without a Step counts as step 1 and comes first, although the file lists step 2
        // before it.
        Assert.Equal([1, 2], Table.Get<TableMissionStep>().GetMissionSteps("daily").Select(step => step.Step));
    }

    [Fact]
    public void Every_table_class_can_be_made_and_keyed()
    {
        // Without this, an empty registry would let the loop pass unchecked.
        Assert.NotEmpty(Table.GetTables());
        foreach (var type in Table.GetTables().Keys)
        {
            var table = (IBaseTable)Activator.CreateInstance(type)!;
            // The row has no members, so a table must be able to form its key from default values;
            // the check is that nothing throws.
            table.Load("Sheet", "[{}]"u8);
        }
    }

    [Fact]
    public void A_missing_row_is_none_and_one_line()
    {
        var table = new TableMonster();
        Assert.Null(table.GetData("ghost"));
        Assert.Null(table.GetData("ghost"));
        Assert.Null(table.GetData("other", isLog: false));
        // Asking twice for the same missing id leaves a single line.
        Assert.Equal(["데이터 없음: ghost"], _log);
    }
}
