namespace Vantor.Client;

/// <summary>One of the things that a mission or a chapter waits for.</summary>
/// <param name="Kind">the end of its texts' keys</param>
/// <param name="Item">what has to be owned, if it is that</param>
/// <param name="Args">for the texts: what is needed, and how much of it there is</param>
public sealed record OpenNeed(string Kind, bool IsMet, ItemForm? Item, params object[] Args)
{
    /// <summary>What a table's condition asks for, met or not.</summary>
    public static List<OpenNeed> Of(ChapterOpenCondition condition)
    {
        var needs = new List<OpenNeed>();
        var season = Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(MultiPlayManager.Instance.MultiPlaySeasonExp);
        Reach("시즌레벨", condition.SeasonLevel, season?.Level ?? 0);
        Reach("경쟁모드", condition.MultiModeGrade, MultiPlayManager.Instance.MultiplayRiftGrade);
        Reach("유저레벨", condition.UserLevel, Player.GetUserLevel());

        foreach (int id in DslUtil.ParseChapterIdList(condition.NeedClearChapters))
        {
            var name = Table.Get<TableChapterCommon>().GetData(id)?.Chapter_Name ?? "";
            needs.Add(new("챕터클리어", Player.HasCleared(id), Item: null, StringHelper.GetString(name)));
        }

        List<ItemForm> items = condition.NeedItems.Length == 0 ? [] : DslUtil.ParseItemForm(condition.NeedItems);
        foreach (var item in items)
        {
            long owned = Player.GetItemCount(item);
            needs.Add(new("아이템보유", owned >= item.itemValue, item, item.GetName(), item.itemValue, owned));
        }
        return needs;

        void Reach(string kind, int need, int has)
        {
            if (need > 0) needs.Add(new(kind, has >= need, Item: null, need, has));
        }
    }

    /// <param name="prefix">the beginning of the texts' keys</param>
    public string Tell(string prefix) => StringHelper.GetStringFormat(prefix + Kind, Args);
}
