namespace Vantor.Model;

/// <summary>Whether a player may enter a chapter now. A chapter whose condition cannot be read stays closed.</summary>
public static class ChapterRules
{
    /// <summary>Whether the chapter's door is open for the player. A chapter without a condition always is.</summary>
    /// <param name="itemCount">How many of an item the player holds.</param>
    public static bool IsOpen(
        this ChapterCommonInfoData chapter,
        UserInfo player,
        int seasonExp,
        int riftGrade,
        Func<ItemForm, long> itemCount,
        DateTime now)
    {
        if (chapter.Open_Condition.Length == 0) return true;
        if (DslUtil.ParseOpenCondition(chapter.Open_Condition) is not { } condition) return false;

        bool isOver = condition.End != default && condition.End < now;
        if (now < condition.Start || isOver) return false;

        if (riftGrade < condition.MultiModeGrade) return false;
        if (player.GetUserLevel() < condition.UserLevel) return false;
        if (condition.SeasonLevel > 0)
        {
            var reached = Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(seasonExp)?.Level ?? 0;
            if (reached < condition.SeasonLevel) return false;
        }

        if (!DslUtil.ParseChapterIdList(condition.NeedClearChapters).TrueForAll(player.HasCleared)) return false;
        if (condition.NeedItems.Length == 0) return true;
        return DslUtil.ParseItemForm(condition.NeedItems).TrueForAll(item => itemCount(item) >= item.itemValue);
    }

    private static DateTime? GetEnd(ChapterCommonInfoData chapter) => DslUtil.ParseOpenCondition(chapter.Open_Condition)?.End;

    /// <summary>Whether this event chapter is open for the player. Its time has an end, and includes it.</summary>
    public static bool CheckUsingEventMode(
        this ChapterCommonInfoData chapter,
        UserInfo player,
        int seasonExp,
        int riftGrade,
        Func<ItemForm, long> itemCount,
        DateTime now)
    {
        bool isEvent = chapter.ChapterState == ChapterType.Event && GetEnd(chapter) > DateTime.MinValue;
        return isEvent && chapter.IsOpen(player, seasonExp, riftGrade, itemCount, now);
    }

    /// <summary>Whether any event chapter is still to end.</summary>
    public static bool CheckUsingEventMode(this TableChapterCommon chapters, bool isHideCheat, DateTime now) =>
        chapters.GetChapterListByType(ChapterType.Event, isHideCheat).Exists(chapter => now < GetEnd(chapter));

    /// <summary>Whether the player has plays left. Starts their count again when its period has passed.</summary>
    public static bool CheckPlayCount(this ChapterCommonInfoData chapter, UserInfo player, DateTime now)
    {
        if (chapter.PlayCount <= 0) return true;
        if (player.ClearChapterList.Find(played => played.Id == chapter.Id) is not { } played) return true;

        bool isNewPeriod = chapter.ResetType == ChapterResetType.Daily
            ? played.LastPlayDate.Date != now.Date
            : played.LastPlayDate < DslUtil.ParseOpenCondition(chapter.Open_Condition)?.Start;
        if (isNewPeriod) played.PlayCount = 0;
        return played.PlayCount < chapter.PlayCount;
    }
}
