namespace Vantor.Client;

// The player's missions, and what is asked about the player and the run by several screens.
public sealed partial class ClientGlobalData
{
    /// <summary>Every mission of the table, as yet without the player's progress.</summary>
    public void CreateMission()
    {
        var all = Table.Get<TableMission>().GetDic().Values.Select(row => row.ToUserMission());
        Missions = MissionStates.ToMissionCategory([.. all], Now);
    }

    /// <summary>Puts the server's missions in the place of those held. What it does not know stays out.</summary>
    public void AddMissions(List<UserMission> missions)
    {
        if (Missions.Count == 0) return;   // at the start some come before there is a list, and all of them once more after it

        AddOpened();
        foreach (var (category, incoming) in MissionStates.ToMissionCategory(missions, Now))
        {
            if (incoming.Count == 0 || !Missions.TryGetValue(category, out var held)) continue;

            var places = held.Index().ToDictionary(old => old.Item.Case, old => old.Index);
            foreach (var mission in incoming)
            {
                if (!places.TryGetValue(mission.Case, out var at)) continue;
                mission.GroupId = held[at].GroupId;
                held[at] = mission;
            }
        }
    }

    /// <summary>Missions that opened since the start, or came with a new table.</summary>
    private void AddOpened()
    {
        var known = Missions.Values.SelectMany(list => list).Select(mission => mission.Case).ToHashSet();
        var opened = Table.Get<TableMission>().GetDic().Values
            .Where(row => !known.Contains(row.Id))
            .Select(row => row.ToUserMission());
        foreach (var (category, missions) in MissionStates.ToMissionCategory([.. opened], Now))
        {
            if (Missions.TryGetValue(category, out var held)) held.AddRange(missions);
        }
    }

    /// <summary>Merges changed missions and tells the lobby.</summary>
    internal void UpdateMissions(List<UserMission> missions)
    {
        AddMissions(missions);
        NeedMissionUpdate = false;
        MissionsChanged?.Invoke();
    }

    /// <summary>The missions whose reward can be taken. Of a character's missions only the first counts.</summary>
    public List<UserMission> GetUncompleteMissions(MissionCategoryType category, string? gameEventId = null)
    {
        var ready = GeteMissions(category).FindAll(mission => mission.State == MissionStateType.Completeable);
        int level = UserInfo?.GetUserLevel() ?? 0;

        if (category == MissionCategoryType.Character)
        {
            var hall = Table.Get<TableLobbyInfo>().GetData((int)Define.LobbyState.Character);
            return level >= hall?.UnlockLevel ? [.. ready.Take(1)] : [];
        }

        var now = Now;
        return ready.FindAll(mission =>
        {
            if (Table.Get<TableMission>().GetData(mission.Case) is not { } row || !IsOpen(row, now)) return false;
            bool isOfEvent = string.IsNullOrEmpty(gameEventId) || row.GameEventId == gameEventId;
            return isOfEvent && level >= row.UnlockUserLevel;
        });
    }

    public List<UserMission> GeteMissions(MissionCategoryType category) => [.. Missions.GetValueOrDefault(category, [])];

    public List<UserMission> GetMissions(StatisticType goal) => Missions.Values
        .SelectMany(list => list)
        .Where(mission => mission.GetCurrentStep()?.Goal == goal)
        .ToList();

    public bool CheckCompletableMission(MissionCategoryType category) =>
        GeteMissions(category).Exists(mission => mission.State == MissionStateType.Completeable);

    public UserMission? GetCurrentGuideMission() =>
        GeteMissions(MissionCategoryType.Guide).Find(mission => mission.State != MissionStateType.Completed);

    public int GetTodayClearMissionCount()
    {
        int Done(MissionCategoryType category) =>
            GeteMissions(category).Count(mission => mission.State == MissionStateType.Completed);

        return Done(MissionCategoryType.Daily) + Done(MissionCategoryType.Spot) + Done(MissionCategoryType.Weekly);
    }

    /// <summary>Tells the server that a screen was entered, when the guide waits for that.</summary>
    /// <param name="name">as the guide's steps name the screen</param>
    public void ReqEnterUIGuideMission(string name)
    {
        if (GetCurrentGuideMission()?.GetCurrentStep()?.Goal != StatisticType.EnterUI) return;
        var entered = new MissionProcess { StatisticType = StatisticType.EnterUI, Identity = { ["UI"] = name } };
        NetworkManager.Instance.Request("mission/process", entered);
    }

    // Asked each minute in the lobby: whether the server has something new.

    /// <summary>A mission that counts sign-ins waits for a new day.</summary>
    public bool IsMissionDailyChange()
    {
        var now = Now;
        return GetMissions(StatisticType.Login).Exists(mission =>
            mission.ExpireTime < now
            && Table.Get<TableMission>().GetData(mission.Case) is { } row
            && IsOpen(row, now));
    }

    /// <summary>An open mission is missing or over.</summary>
    public bool IsMissionExpire()
    {
        var now = Now;
        return Table.Get<TableMission>().GetRows().Exists(row =>
        {
            if (!IsOpen(row, now) || !Missions.TryGetValue(row.Category, out var held)) return false;
            var current = held.Find(mission => mission.Case == row.Id);
            return current == null || current.ExpireTime < now;
        });
    }

    public bool IsAttendanceDailyChange() => Attendance.IsNewDay(Now);

    /// <summary>Asks for the ads anew on another day than that of the game's start.</summary>
    public void CheckDailyReset()
    {
        if (GameStartDate.Date == Now.Date) return;
        GameStartDate = Now;
        NetworkManager.Instance.Request("ad/callback", new GetAdList());
    }

    private static bool IsOpen(MissionData row, DateTime now) => row.StartTime <= now && now < row.EndTime;

    // The run's snacks and cards that an event or a rest place may work on.

    public List<UserInstanceBuffInfo> GetChangableInstanceBuffList() => GetRemovableInstanceBuffList();
    public List<UserInstanceBuffInfo> GetRemovableInstanceBuffList() => InGameInfo!.GetRemovableSnacks();
    public List<UserInstanceBuffInfo> GetUpgradableInstanceBuffList() => InGameInfo!.GetUpgradableSnacks();

    /// <param name="skillType">a <see cref="SkillType"/>, or -1 for any</param>
    public List<Skill_UserInfo> GetRemoveCardList(int skillType) => InGameInfo!.GetRemovableCards((SkillType)skillType);

    public bool CheckAllCharMaxLevel() => UserInfo?.CheckAllCharMaxLevel() ?? false;
}
