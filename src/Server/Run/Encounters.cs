using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Run;

/// <summary>Who waits in a group of chapters, or in one of them: companies of monsters, from left to right, and the stories that are told there.</summary>
internal sealed record Encounter(int Group, int Chapter, int Stages, List<List<string>> Early, List<List<string>> Late, List<List<string>> Elite, List<string> Boss, List<string>? Stories = null)
{
    /// <summary>The content's list of encounters. A chapter without a line of its own has that of its group; a group that is missing there meets the company of the first one.</summary>
    public static Func<ChapterCommonInfoData, Encounter> Read(string contentFolder)
    {
        var path = Path.Combine(contentFolder, "tables", "encounters.json");
        var all = new Lazy<List<Encounter>>(() => JsonSerializer.Deserialize<List<Encounter>>(File.ReadAllBytes(path), MessageJson.Options)!);
        return chapter => all.Value.Find(encounter => encounter.Chapter == chapter.Id) ?? all.Value.Find(encounter => encounter.Group == chapter.ChapterGroup) ?? all.Value[0];
    }
}
