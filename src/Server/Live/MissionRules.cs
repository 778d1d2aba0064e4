using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>Missions count what players do. What changed travels with the answer of the request that changed it.</summary>
internal static class MissionRules
{
    /// <summary>The player's missions, with those of another day, week or season begun again.</summary>
    public static List<UserMission> Refresh(Player player)
    {
        var known = player.Missions.ToDictionary(mission => mission.Case);
        var over = new List<UserMission>();
        player.Missions = [];

        var running = Table.Get<TableMission>().GetDic().Values
            .Where(row => row.StartTime <= player.Now && player.Now < row.EndTime);
        foreach (var row in running)
        {
            // A mistyped word in the table must not keep everybody out of the game.
            var end = ResetRules.IsReset(row.Reset) ? ResetRules.GetNextReset(row.Reset, player.Now) : DateTime.MaxValue;
            known.Remove(row.Id, out var mission);
            if (mission != null && !IsRunning(mission))
            {
                over.Add(mission);
                mission = null;
            }

            mission ??= OtherTimes.TakeUp(player.OtherTimes.Missions, held => held.Case == row.Id && IsRunning(held));
            mission ??= new()
            {
                UserId = player.Info.UserId,
                Case = row.Id,
                ExpireTime = end < row.EndTime ? end : row.EndTime,
            };
            player.Missions.Add(mission);

            // One that lasts longer than this day or week was begun by a clock that was ahead.
            bool IsRunning(UserMission held) => player.Now < held.ExpireTime && held.ExpireTime <= end;
        }

        over.AddRange(known.Values);
        SendLeft(player, over);
        foreach (var mission in over.Where(IsWorthKeeping)) player.OtherTimes.Put(mission);
        return player.Missions;
    }

    /// <summary>Those of a day are soon done again.</summary>
    private static bool IsWorthKeeping(UserMission mission)
    {
        var reset = Table.Get<TableMission>().GetData(mission.Case, isLog: false)?.Reset;
        return mission.UpdateTime != null && reset is not (null or ResetRules.Daily);
    }

    /// <summary>A mission ends with its day, its week or its event. What was done for it and not taken comes by letter.</summary>
    private static void SendLeft(Player player, IEnumerable<UserMission> over)
    {
        int level = player.Info.GetUserLevel();
        var open = over.Where(mission => Table.Get<TableMission>().GetData(mission.Case, isLog: false)?.UnlockUserLevel <= level);
        var left = open.SelectMany(TakeAll).ToList();
        if (left.Count > 0) Mailbox.DeliverLeft(player, left);
    }

    private static IEnumerable<ItemForm> TakeAll(UserMission mission)
    {
        while (IsDone(mission))
        {
            foreach (var item in DslUtil.ParseItemForm(mission.GetCurrentStep()!.Reward)) yield return item;
            mission.Step++;
        }
    }

    /// <summary>Whether the reward of a step waits.</summary>
    private static bool IsDone(UserMission mission) => mission.GetState() == MissionStateType.Completeable;

    /// <summary>
    /// Takes the reward of a step that is done. Daily and weekly missions also give points to the missions that collect them.
    /// </summary>
    public static ResponseHeader Complete(Player player, MissionComplete request)
    {
        var mission = Refresh(player).Find(mission => mission.Case == request.MissionId)
            ?? throw new Refusal(ResultCode.NotFoundMission);
        var step = Table.Get<TableMissionStep>().Get(mission.Case, mission.Step + 1)
            ?? throw new Refusal(ResultCode.CannotCompleteMission);

        // It would pay without raising the character.
        Refusal.Unless(step.Category != MissionCategoryType.Character, ResultCode.InvalidMissionCategory);
        var level = Table.Get<TableMission>().GetData(mission.Case)!.UnlockUserLevel;
        Refusal.Unless(player.Info.GetUserLevel() >= level, ResultCode.LowerThanUnlockLevel);
        Refusal.Unless(IsDone(mission), ResultCode.CannotCompleteMission);

        mission.Step++;
        mission.ClearTime = player.Now;
        player.ChangedMissions.Add(mission);
        if (CollectorOf(step.Category) is { } collector)
            Count(player, StatisticType.MissionComplete, step.CompletePoint, category: collector);
        Count(player, StatisticType.MissionCompleteCount);

        var answer = new LocalResponse.MissionComplete
        {
            Rewards = new Ledger(player).Give(step.Reward).Result,
            Data = [.. player.ChangedMissions],
        };
        player.ChangedMissions.Clear();
        return answer;
    }

    /// <summary>The missions that collect the points of a finished one.</summary>
    private static MissionCategoryType? CollectorOf(MissionCategoryType category) => category switch
    {
        MissionCategoryType.Daily => MissionCategoryType.DailyPoint,
        MissionCategoryType.Weekly => MissionCategoryType.WeeklyPoint,
        _ => null,
    };

    /// <summary>Lets the missions go on that ask for what the player has just done.</summary>
    /// <param name="subject">what it was done with, as the steps name it: 카드, 스낵, 스킨 or UI, and its id</param>
    /// <param name="category">counts for missions of this kind only</param>
    public static void Count(
        Player player,
        StatisticType what,
        long amount = 1,
        (string Kind, string Id)? subject = null,
        MissionCategoryType? category = null)
    {
        var rule = Table.Get<TableStatistic>().Get(what);
        foreach (var mission in player.RankMissions)
        {
            var row = Table.Get<TableRankPromoteMission>().GetData(mission.Case);
            if (row?.Goal != what || !IsAbout(row.Identity, subject)) continue;
            mission.Progress = Progress(mission);
            mission.UpdateTime = player.Now;
        }

        // Of the missions of characters only one goes on: that of the level that the playing character has now.
        var ownMission = player.Info.GetCurrentCharacterLevelSetting()?.LevelUpMissionId;
        foreach (var mission in Refresh(player))
        {
            var step = Table.Get<TableMissionStep>().Get(mission.Case, mission.Step + 1);
            if (step?.Goal != what) continue;
            if (category != null && step.Category != category) continue;
            if (step.Category == MissionCategoryType.Character && mission.Case != ownMission) continue;
            if (!IsAbout(step.Identity, subject)) continue;

            bool isCountedToday = mission.UpdateTime?.Date == player.Now.Date;
            if (rule?.RecordType == StatisticRecordType.DailyOnce && isCountedToday) continue;

            mission.Progress = Progress(mission);
            mission.UpdateTime = player.Now;
            player.ChangedMissions.Add(mission);
        }

        long Progress(UserMission mission) => rule?.UpdateType switch
        {
            StatisticUpdateType.Max => Math.Max(mission.Progress, amount),
            StatisticUpdateType.Min => mission.UpdateTime == null ? amount : Math.Min(mission.Progress, amount),
            _ => mission.Progress + amount,
        };
    }

    private static bool IsAbout(string identity, (string Kind, string Id)? subject)
    {
        if (identity.Length == 0) return true;
        return DslUtil.ParseMissionIdentity(identity).All(wanted => (wanted.Key, wanted.Value) == subject);
    }
}
