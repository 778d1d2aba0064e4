namespace Vantor.Model;

/// <summary>Whether a player may enter a chapter now. A chapter whose condition cannot be read stays closed.</summary>
public static class ChapterRules
{
    /// <summary>Whether the chapter's door is open for the player. A chapter without a condition always is.</summary>
    /// <param name="itemCount">How many of an item the player holds.</param>
    public static bool IsOpen(this ChapterCommonInfoData chapter, UserInfo player, int seasonExp, int riftGrade, Func<ItemForm, long> itemCount, DateTime now) =>
        chapter.Open_Condition.Length == 0
        || DslUtil.ParseOpenCondition(chapter.Open_Condition) is { } condition
        && condition.Start <= now && (condition.End == default || now <= condition.End)
        && (condition.SeasonLevel <= 0 || Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(seasonExp)?.Level >= condition.SeasonLevel)
        && riftGrade >= condition.MultiModeGrade
        && Table.Get<TableUserLevel>().GetUserLevel(player.Exp) >= condition.UserLevel
        && DslUtil.ParseChapterIdList(condition.NeedClearChapters).TrueForAll(player.HasCleared)
        && (condition.NeedItems.Length == 0 || DslUtil.ParseItemForm(condition.NeedItems).TrueForAll(item => itemCount(item) >= item.itemValue));

    /// <summary>Whether this event chapter is open for the player. Its time has an end, and includes it.</summary>
    public static bool CheckUsingEventMode(this ChapterCommonInfoData chapter, UserInfo player, int seasonExp, int riftGrade, Func<ItemForm, long> itemCount, DateTime now) =>
        chapter.ChapterState == ChapterType.Event && DslUtil.ParseOpenCondition(chapter.Open_Condition)?.End > DateTime.MinValue && chapter.IsOpen(player, seasonExp, riftGrade, itemCount, now);

    /// <summary>Whether any event chapter is still to end.</summary>
    public static bool CheckUsingEventMode(this TableChapterCommon chapters, bool isHideCheat, DateTime now) =>
        chapters.GetChapterListByType(ChapterType.Event, isHideCheat).Exists(chapter => now < DslUtil.ParseOpenCondition(chapter.Open_Condition)?.End);

    /// <summary>Whether the player has plays left. Starts their count again when its period has passed.</summary>
    public static bool CheckPlayCount(this ChapterCommonInfoData chapter, UserInfo player, DateTime now)
    {
        if (chapter.PlayCount <= 0 || player.ClearChapterList.Find(played => played.Id == chapter.Id) is not { } played) return true;
        var isOver = chapter.ResetType == ChapterResetType.Daily ? played.LastPlayDate.Date != now.Date : played.LastPlayDate < DslUtil.ParseOpenCondition(chapter.Open_Condition)?.Start;
        if (isOver) played.PlayCount = 0;
        return played.PlayCount < chapter.PlayCount;
    }
}
