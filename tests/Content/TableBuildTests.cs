using System.Collections.Concurrent;
using System.IO.Compression;
using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;

namespace Vantor.Content.Tests;

/// <summary>The project's own tables and texts, built into folders of the test.</summary>
public sealed partial class TableBuildTests : IDisposable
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

        foreach (var day in new DateTime[] { new(2026, 1, 1), new(2026, 12, 31, 23, 59, 59), new(2046, 12, 31) })
        {
            Assert.NotNull(Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(day));
            Assert.NotNull(Table.Get<TableAttendance>().Get(day));
            Assert.Contains(Table.Get<TableBattlePassSetting>().GetRows(), pass => pass.PassStartTime <= day && day < pass.PassEndTime);
        }
    }

    [Theory]
    // file, what stands there, what is written instead, file and words of the finding
    [InlineData("tables/cards/Skill_1.pim.yaml", "효과:일반공격(", "효과:일반공겨(", "Skill_1.pim.yaml", "일반공겨")]
    [InlineData("tables/cards/Skill_1.pim.yaml", "skillType: 공격", "skillType: 공겨", "Skill_1.pim.yaml", "\"공겨\" is none of")]
    [InlineData("tables/cards/Skill_1.pim.yaml", "EnchantID: lamp_poke_plus", "EnchantID: lamp_poke_best", "Skill_1.pim.yaml", "no row \"lamp_poke_best\"")]
    [InlineData("tables/monsters/Monster_1.forest.yaml", "소집(capling)", "소집(caplong)", "Monster_1.forest.yaml", "caplong")]
    [InlineData("tables/monsters/Monster_1.forest.yaml", "MinHp: ", "MinHp: about ", "Monster_1.forest.yaml", "is no whole number")]
    [InlineData("tables/shop/Shop_Gacha_hero.yaml", "RewardProb: hero", "RewardProb: heroes", "Shop_Gacha_hero.yaml", "no sheet Reward_Prob_heroes")]
    [InlineData("tables/chapters/Chapter_CommonSetting_1.yaml", "광고(ad_truck)", "광고(ad_car)", "Chapter_CommonSetting_1.yaml", "no \"ad_car\"")]
    [InlineData("texts/cards.yaml", "스킬이름_hood_up | 스킬설명_hood_up:", "스킬이름_hat_up | 스킬설명_hat_up:", "Skill_1.pim.yaml", "no text \"스킬이름_hood_up\"")]
    [InlineData("texts/cards.yaml", "  DE: Lampenstups | {0} Schaden.\n", "", "cards.yaml", "lacks DE")]
    [InlineData("texts/cards.yaml", "Deal {0} damage. Draw {1}.", "Deal {0} damage. Draw {2}.", "cards.yaml", "uses {0} {2} here")]
    public void A_fault_is_found_with_its_place(string file, string old, string written, string foundIn, string finding)
    {
        var source = Path.Combine(_folder, "content");
        foreach (var path in new[] { "tables", "texts" }.SelectMany(f => Directory.GetFiles(Path.Combine(SourceFolder(), f), "*", SearchOption.AllDirectories)))
        {
            var copy = Path.Combine(source, Path.GetRelativePath(SourceFolder(), path));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(path, copy);
        }
        var text = File.ReadAllText(Path.Combine(source, file));
        int at = text.IndexOf(old, StringComparison.Ordinal);
        Assert.True(at >= 0, $"{file} no longer says {old}");
        File.WriteAllText(Path.Combine(source, file), text[..at] + written + text[(at + old.Length)..]);

        var shop = new Workshop(source, Path.Combine(_folder, "out"));
        new TableKind().Build(shop);

        Assert.Contains(shop.Problems, p => p.File.EndsWith(foundIn, StringComparison.Ordinal) && p.Text.Contains(finding) && p is { Line: > 0, Column: > 0 });
    }

    /// <summary>Korean words with "_" between them are text keys, but for the keywords of table cells and the ids of rows. Some get their "토스트_" where they are shown.</summary>
    [Fact]
    public void Every_text_that_the_code_names_is_there()
    {
        var texts = Texts.Read(new(SourceFolder(), _folder)).SelectMany(s => s.Rows).Select(r => r["Id"]).ToHashSet();
        string tables = string.Concat(Directory.GetFiles(Path.Combine(SourceFolder(), "tables"), "*", SearchOption.AllDirectories).Select(File.ReadAllText));
        var missing =
            from file in new[] { "Client", "Server", "Model" }.SelectMany(p => Directory.GetFiles(Path.Combine(SourceFolder(), "..", "src", p), "*.cs", SearchOption.AllDirectories))
            from line in File.ReadLines(file)
            where !line.Contains("Description(") && !line.Contains("Log.") && !line.TrimStart().StartsWith("//", StringComparison.Ordinal)
            from Match key in TextKey().Matches(line)
            where !texts.Contains(key.Groups[1].Value) && !texts.Contains("토스트_" + key.Groups[1].Value) && !tables.Contains("Id: " + key.Groups[1].Value)
            select $"{Path.GetFileName(file)}: {key.Groups[1].Value}";
        Assert.Empty(missing.Distinct());
    }

    [GeneratedRegex(@"""((?=[^""]*[가-힣])[^""\s{}\\]+_[^""\s{}\\]*[^""\s{}\\_])""")] private static partial Regex TextKey();

    internal static string SourceFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "tables"))) return Path.Combine(at.FullName, "content");
        throw new DirectoryNotFoundException("content/tables");
    }
}
