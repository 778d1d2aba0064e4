namespace Vantor.Client;

// What a player has just been given the level for is shown once. The order of the unlock table says what comes first.
public sealed partial class Lobby_Root
{
    /// <summary>Gives the lesson that is due. True while a lesson or a new level has the screen, and others should wait.</summary>
    /// <param name="isPushTutorial">false only asks</param>
    /// <param name="getCheckLevel">the level to ask for; below 1 the one that the rooms show</param>
    public bool CheckTutorial(bool isPushTutorial, int getCheckLevel)
    {
        if (Data.isLevelUp || UIManager.Instance.GetTutorialCount() > 0) return true;
        if (!TutorialBase.IsDone("1"))
        {
            if (isPushTutorial) TutorialBase.Open<Tutorial_01>();
            return true;
        }

        int level = getCheckLevel >= 1 ? getCheckLevel : userLevel;
        if (NextLesson(level) is not { } next) return false;
        if (isPushTutorial) next.Give();
        // The lessons about these two features don't keep anything else from coming up.
        return next.Content is not (Define.ContentsUnlockType.DailyWeeklyMission or Define.ContentsUnlockType.EventMission);
    }

    public static bool IsLessonDue(int level) => NextLesson(level) != null;

    private static (Define.ContentsUnlockType Content, Action Give)? NextLesson(int level)
    {
        foreach (var row in Table.Get<TableContentsUnlockLevel>().GetRows())
        {
            var content = (Define.ContentsUnlockType)row.Id;
            if (row.UnlockLevel <= level && LessonOf(content) is { } give) return (content, give);
        }
        return null;
    }

    private static Action? LessonOf(Define.ContentsUnlockType content) => content switch
    {
        Define.ContentsUnlockType.Character => Due<Tutorial_21_Character>(),
        Define.ContentsUnlockType.Inventory => Due<Tutorial_30_Inventory>(),
        Define.ContentsUnlockType.NickName => Due<Tutorial_06_NickName>(),
        Define.ContentsUnlockType.Workshop_Enchant => Due<Tutorial_13_Workshop_Reinforce>(),
        Define.ContentsUnlockType.BattlePass => Due<Tutorial_09_BattlePass>(),
        Define.ContentsUnlockType.DailyWeeklyMission => Due<Tutorial_07_DailyWeeklyMission>(),
        Define.ContentsUnlockType.MultiMode => Due<Tutorial_12_Multi_Guide>() ?? (HasRaced ? Due<Tutorial_32_Ranking>() : null),
        Define.ContentsUnlockType.Workshop_Transcendence => Due<Tutorial_14_Workshop_Transcendence>(),
        Define.ContentsUnlockType.Workshop_Recycle => Due<Tutorial_15_Workshop_Decomposition>(),
        Define.ContentsUnlockType.EventMission => HasSpotMission ? Due<Tutorial_08_EventMission>() : null,
        _ => null,
    };

    private static bool HasRaced => MultiPlayManager.Instance.userSeasonInfo is { Group: > 0 };
    private static bool HasSpotMission => Data.GetUncompleteMissions(MissionCategoryType.Spot).Count > 0;
    private static Action? Due<T>() where T : TutorialBase => TutorialBase.IsDue<T>() ? TutorialBase.Open<T> : null;
}
