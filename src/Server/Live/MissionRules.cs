using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>Missions count what players do. What changed travels with the answer of the request that changed it.</summary>
internal static class MissionRules
{
    /// <summary>The player's missions, with those of a new day, week or season begun again.</summary>
    public static List<UserMission> Refresh(Player player)
    {
        var known = player.Missions.ToDictionary(mission => mission.Case);
        player.Missions = [];
        foreach (var row in Table.Get<TableMission>().GetDic().Values.Where(row => row.StartTime <= player.Now && player.Now < row.EndTime))
        {
            if (!known.TryGetValue(row.Id, out var mission) || mission.ExpireTime <= player.Now)
            {
                // One word that nobody knows must not keep everybody out of the game.
                var end = ResetRules.IsReset(row.Reset) ? ResetRules.GetNextReset(row.Reset, player.Now) : DateTime.MaxValue;
                mission = new() { UserId = player.Info.UserId, Case = row.Id, ExpireTime = end < row.EndTime ? end : row.EndTime };
            }
            player.Missions.Add(mission);
        }
        return player.Missions;
    }

    /// <param name="subject">what it was done with, as the steps name it: 카드, 스낵, 스킨 or UI, and its id</param>
    public static void Count(Player player, StatisticType what, long amount = 1, (string Kind, string Id)? subject = null)
    {
        var rule = Table.Get<TableStatistic>().Get(what);
        foreach (var mission in Refresh(player))
        {
            if (Table.Get<TableMissionStep>().Get(mission.Case, mission.Step + 1) is not { } step || step.Goal != what) continue;
            if (step.Identity.Length > 0 && !DslUtil.ParseMissionIdentity(step.Identity).All(wanted => (wanted.Key, wanted.Value) == subject)) continue;
            if (rule?.RecordType == StatisticRecordType.DailyOnce && mission.UpdateTime?.Date == player.Now.Date) continue;
            mission.Progress = rule?.UpdateType switch
            {
                StatisticUpdateType.Max => Math.Max(mission.Progress, amount),
                StatisticUpdateType.Min => mission.UpdateTime == null ? amount : Math.Min(mission.Progress, amount),
                _ => mission.Progress + amount,
            };
            mission.UpdateTime = player.Now;
            player.ChangedMissions.Add(mission);
        }
    }
}
