/*
 * Fills a ready-made scene with one chapter out of a list: its backdrop, boss, texts, row of
 * places and rewards. Show may be called again for another choice, since it sets each place anew
 * and Fill empties a reward list before refilling it.
 */
namespace Vantor.Client;

public sealed class SetOutScene : Component
{
    /// <summary>
    /// The chapter group is asked before the image, so group 1000 gives the porter even with a
    /// marsh behind it. The name also serves, with "_Thumbnail" added, to find the face in the
    /// atlas.
    /// </summary>
    private static string Boss(ChapterCommonInfoData row) => row.ChapterGroup is 1000 or 1001 ? "Porter_Lv03" : row.Image.Contains("Marsh") ? "LadyBrine_Lv03" : row.Image.Contains("Hill") ? "NightWarden_Lv03" : "GrandUsher_Lv03";

    /// <summary>
    /// rows and open share their index, and at must lie within both.
    /// </summary>
    public void Show(List<ChapterCommonInfoData> rows, List<bool> open, int at)
    {
        Object.SetActive(true);
        var row = rows[at];
        foreach (var side in "LR") Object.Find($"{side}")!.Get<Image>()!.Sprite = World.Assets.Get<Sprite>($"Assets/Bundles/Sprite/BG/{row.Image}/{row.Image}_Normal_{side}.png");
        Object.Find("Boss")!.Get<Puppet>()!.Data = World.Assets.Get<PuppetData>(Boss(row));
        void Text(string name, string text) => Object.FindDeep(name)!.Get<Label>()!.Text = text;
        Text("Name", StringHelper.GetString(row.Chapter_Name));
        Text("Told", StringHelper.GetString(row.NightmareInfoString));
        Text("GradeName", LobbyChapterTitle.GradeName(row.NightmareGrade));
        Text("Stamina", $"{row.Stamina}");
        Object.FindDeep("Less")!.SetActive(row.NightmareGrade > 0);
        var faces = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Monster"));
        for (int i = 0; i < 4; i++)
        {
            var place = Object.Find($"Places/Place{i + 1}") ?? Object.Find($"Places/Place{i}")!;
            // With two rows the last two places are hidden and skipped; rows beyond the fourth get
            // no place.
            place.SetActive(i < rows.Count);
            if (i >= rows.Count) continue;
            var face = place.Find("Face")!.Get<Image>()!;
            face.Sprite = faces?[Boss(rows[i]) + "_Thumbnail"];
            face.Look = open[i] ? null : Looks.Silhouette;
            foreach (var name in (string[])["Glow", "Gold"]) place.Find(name)!.SetActive(i == at);
            place.Find("Rim")!.SetActive(i != at);
            place.Find("Lock")!.SetActive(!open[i]);
            place.Find("Done")!.SetActive(Player.ClearChapterList.Exists(c => c.Id == rows[i].Id && c.isClear));
        }
        var reward = Table.Get<TableChapterReward>().GetData(row.Id);
        Fill("First", reward?.firstclear_reward_view);
        Fill("Every", reward?.clear_reward_view);
    }

    private void Fill(string name, string? cell)
    {
        var list = Object.FindDeep(name)!;
        // Walks a copy, as destroying may change the list. It comes before the check for an empty
        // cell, so that no rewards of the last chapter stay behind.
        foreach (var old in list.Children.ToArray()) old.Destroy();
        if (string.IsNullOrEmpty(cell)) return;
        foreach (var item in DslUtil.ParseViewForm(cell))
        {
            var made = Object.Find("Cell")!.Clone(list);
            made.SetActive(true);
            made.GetInChildren<ItemSlot>()!.SetItem(item);
        }
    }
}
