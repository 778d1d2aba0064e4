using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Run;

/// <summary>Who waits in a group of chapters: companies of monsters, from left to right, and the stories that are told there.</summary>
/// <param name="Nights">the number of stages from the first night on; later nights than these have as many as <paramref name="Stages"/> says</param>
internal sealed record Encounter(int Group, int Stages, List<List<string>> Early, List<List<string>> Late, List<List<string>> Elite, List<string> Boss, List<string>? Stories = null, List<int>? Nights = null)
{
    /// <summary>The content's list of encounters; a group that is missing there meets the company of the first one.</summary>
    public static Func<ChapterCommonInfoData, Encounter> Read(string contentFolder)
    {
        var path = Path.Combine(contentFolder, "tables", "encounters.json");
        var all = new Lazy<List<Encounter>>(() => JsonSerializer.Deserialize<List<Encounter>>(File.ReadAllBytes(path), MessageJson.Options)!);
        return chapter =>
        {
            var encounter = all.Value.Find(encounter => encounter.Group == chapter.ChapterGroup) ?? all.Value[0];
            return encounter.Nights?.ElementAtOrDefault(chapter.NightmareGrade) is > 0 and var stages ? encounter with { Stages = stages } : encounter;
        };
    }
}
