namespace Vantor.Model;

/// <summary>Where a player stands with a mission, and how missions are grouped.</summary>
public static class MissionStates
{
    /// <summary>A step without a row, or a goal that nothing counts, stays in progress.</summary>
    public static MissionStateType GetState(this UserMission mission)
    {
        var steps = Table.Get<TableMissionStep>();
        if (steps.GetLast(mission.Case) is not { } last) return MissionStateType.InProgress;
        if (mission.Step >= last.Step) return MissionStateType.Completed;
        if (steps.Get(mission.Case, mission.Step + 1) is not { } step) return MissionStateType.InProgress;
        return Reached(mission, step.Goal, step.GoalCount);
    }

    /// <summary>The step that the mission works on; the last one when all are done.</summary>
    public static MissionStepData? GetCurrentStep(this UserMission mission) =>
        Table.Get<TableMissionStep>().Get(mission.Case, mission.Step + 1) ?? Table.Get<TableMissionStep>().GetLast(mission.Case);

    /// <summary>The state of a mission that leads to a higher league.</summary>
    public static MissionStateType GetRankMissionState(this UserMission mission)
    {
        if (mission.ClearTime != null) return MissionStateType.Completed;
        if (Table.Get<TableRankPromoteMission>().GetData(mission.Case) is not { } row) return MissionStateType.InProgress;
        return Reached(mission, row.Goal, row.GoalCount);
    }

    private static MissionStateType Reached(UserMission mission, StatisticType goal, int count)
    {
        bool isReached = Table.Get<TableStatistic>().Get(goal)?.UpdateType switch
        {
            StatisticUpdateType.Stack or StatisticUpdateType.Max => mission.Progress >= count,
            // As few as possible, but not before anything was counted.
            StatisticUpdateType.Min => mission.UpdateTime != null && mission.Progress <= count,
            _ => false,
        };
        return isReached ? MissionStateType.Completeable : MissionStateType.InProgress;
    }

    /// <summary>What can be collected comes first, what is done last.</summary>
    public static int GetStateSortValue(this MissionStateType state) => state switch
    {
        MissionStateType.InProgress => 1,
        MissionStateType.Completed => 2,
        _ => 0,
    };

    /// <summary>The missions by category, with their states as they are now; a spot mission only while it is open.</summary>
    public static Dictionary<MissionCategoryType, List<UserMission>> ToMissionCategory(List<UserMission> missions, DateTime now)
    {
        var map = Enum.GetValues<MissionCategoryType>().ToDictionary(category => category, _ => new List<UserMission>());
        foreach (var mission in missions)
        {
            if (Table.Get<TableMission>().GetData(mission.Case) is not { } row) continue;

            mission.State = mission.GetState();
            bool isOpen = row.Category != MissionCategoryType.Spot || row.StartTime < now && now < row.EndTime;
            if (isOpen) map[row.Category].Add(mission);
        }
        return map;
    }

    /// <summary>The mission that leads a character from that level to the next.</summary>
    public static UserMission? GetCurrentCharacterMission(List<UserMission> characterMissions, int group, int level)
    {
        var levels = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(group);
        if (levels?.Find(row => row.Level == level) is not { } row) return null;
        return characterMissions.Find(mission => mission.Case == row.LevelUpMissionId);
    }
}
