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
        void Reach(string kind, int need, int has) { if (need > 0) needs.Add(new(kind, has >= need, null, need, has)); }
        Reach("시즌레벨", condition.SeasonLevel, Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(MultiPlayManager.Instance.MultiPlaySeasonExp)?.Level ?? 0);
        Reach("경쟁모드", condition.MultiModeGrade, MultiPlayManager.Instance.MultiplayRiftGrade);
        Reach("유저레벨", condition.UserLevel, Player.GetUserLevel());
        foreach (int id in DslUtil.ParseChapterIdList(condition.NeedClearChapters))
            needs.Add(new("챕터클리어", Player.HasCleared(id), null, StringHelper.GetString(Table.Get<TableChapterCommon>().GetData(id)?.Chapter_Name ?? "")));
        foreach (var item in condition.NeedItems.Length == 0 ? [] : DslUtil.ParseItemForm(condition.NeedItems))
            needs.Add(new("아이템보유", Player.GetItemCount(item) >= item.itemValue, item, item.GetName(), item.itemValue, Player.GetItemCount(item)));
        return needs;
    }

    /// <param name="prefix">the beginning of the texts' keys</param>
    public string Tell(string prefix) => StringHelper.GetStringFormat(prefix + Kind, Args);
}
