using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Run;

internal static class EncounterFile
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
