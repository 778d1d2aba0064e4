using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>The seasonal race against other players' recorded runs, and the leagues that it feeds.</summary>
internal sealed class RaceEndpoints(RunStart runs)
{
    private const int Doors = 3;
    private static readonly TimeSpan LastHour = TimeSpan.FromHours(1);

    public void Register(GameApi api)
    {
        api.On<GetMultiplaySeasonInfo>("multi/get-multiplay-season-info", (player, _) =>
        {
            var season = Season(player);
            return new LocalResponse.MultiplaySeasonInfo { SeasonInfo = season, PrevSeasonInfo = player.PreviousSeason, MultplayGameInfoList = player.Races };
        });
        api.On<MultiplayStart>("Multi/multiplay-start", Start);
        api.On<MultiplayCancel>("Multi/multiplay-cancel", Cancel);
        api.On<MultiplayRanking>("Multi/multiplay-ranking", Ranking);
        api.On<GetRankMission>("multi/get-rank-mission", (player, _) => new LocalResponse.GetRankMission { Missions = player.RankMissions });
        api.On<MultiplayMoveNextTier>("multi/multiplay-move-next-tier", MoveUp);
        api.On<MultiplayResetRankMission>("multi/multiplay-reset-rank-mission", ResetMissions);
        api.On<MultiplaySeasonResult>("multi/multiplay-season-result", SeasonResult);
        api.On<SeasonEquipmentProvide>("outgame/provide-season-equipment", GiveLantern);
        // Races among friends are not held here: nobody has a room to play in, and leaving one always works.
        api.On<FriendlyGamePlay>("friendly/play", (_, _) => throw new Refusal(ResultCode.NotFoundFriendlyGame));
        api.On<FriendlyGameCancel>("friendly/cancel", (_, _) => new LocalResponse.FriendlyGameCancel());
    }

    private static CommonMultiPlayInfoData? Current(Player player) => Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(player.Now);

    /// <summary>The player's record of the season that runs. With a new season the old record is put aside for its reward, and one begins a league lower.</summary>
    private static UserSeasonInfo Season(Player player)
    {
        var row = Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(player.Now);
        if (player.Season is { } held && (row == null || held.SeasonId == row.Id)) return held;
        if (player.Season is { Group: > 0 } old)
        {
            old.Rank = Racers.League(player.Info, old, null, player.Now).Find(entry => entry.UserId == player.Info.UserId)!.Rank;
            player.PreviousSeason = old;
        }
        var last = player.Season;
        player.Season = new()
        {
            SeasonId = row?.Id ?? 0, Grade = Math.Max(1, (last?.Grade ?? 1) / 2),
            Tier = last is { Tier: > 0 } ? Table.Get<TableRankLeagueSetting>().GetData(last.Tier)?.Reset_Tier ?? 0 : 0, Group = last is { Group: > 0 } ? 1 : 0,
        };
        // A race that is still run keeps its clock; it counts for no season any more.
        (player.Races, player.RankMissions) = ([.. player.Races.Where(race => race.GameId == player.Run?.GameId)], []);
        return player.Season;
    }

    /// <summary>Each season has a piece of equipment of its own. It is given once and worn at once.</summary>
    private static ResponseHeader GiveLantern(Player player, SeasonEquipmentProvide request)
    {
        var season = Season(player);
        Refusal.Unless(Current(player)?.Id == request.SeasonId && player.Run == null, ResultCode.InvalidUserState);
        Refusal.Unless(player.Info.GetUserLevel() >= Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.MultiMode), ResultCode.LowerThanUnlockLevel);
        Refusal.Unless(!season.ProvideSeasonEquipment, ResultCode.AleadyProvideSeasonEquipment);
        var lantern = Table.Get<TableEquipment>().GetSeasonEquipment(request.SeasonId) ?? throw new Refusal(ResultCode.NotFoundEquipmentData);
        var piece = new Ledger(player).Give([new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, itemId = lantern.Id, itemValue = 1 }]).Result.EquipmentList![0];
        player.Info.UpdateEquipmentSlotList(EquipmentType.Season, 0, piece.Seq);
        season.ProvideSeasonEquipment = true;
        return new LocalResponse.SeasonEquipmentProvide { EquipmentInfo = piece, changeSlot = EquipmentType.Season };
    }

    // ---- a race ----

    private ResponseHeader Start(Player player, MultiplayStart request)
    {
        Refusal.Unless(request.SlotIndex is >= 0 and < Doors, ResultCode.BadRequest);
        var row = Current(player);
        Refusal.Unless(row != null && row.SeasonEndTime - LastHour >= player.Now, ResultCode.InvalidUserState);
        var season = Season(player);
        Refusal.Unless(player.Races.Find(race => race.SlotIndex == request.SlotIndex)?.InGameInfo is not { } held || held.GameStateType == Define.GameStateType.Completed, ResultCode.InvalidUserState);

        var rift = Table.Get<TableCommonRiftInfo>().Get(season.Grade) ?? throw new Refusal(ResultCode.NotFoundTableData);
        runs.Begin(player, rift.GetDefaultChapterID(), ChapterType.Multi);
        var run = player.Run!;
        (run.GameType, run.MultiplaySlotIndex) = (Define.GameType.Multi, request.SlotIndex);
        var race = new MultiplayGameInfo
        {
            UserId = player.Info.UserId, SlotIndex = request.SlotIndex, GameId = run.GameId,
            Players = Racers.Match(row.MatchingCount, season.Grade, run.ChapterInfo!.StageList.Count, rift.PlayTime, player.Dice),
            InGameInfo = new()
            {
                UserId = player.Info.UserId, GameId = run.GameId, GameType = run.GameType, GameStateType = Define.GameStateType.Playing, Character = run.Character,
                // The time runs from the moment at which the matching is over.
                StartTime = player.Now.AddSeconds(row.MatchingTime), EndTime = player.Now.AddSeconds(row.MatchingTime + rift.PlayTime),
                StageClearSecs = run.StageClearSecs, ChapterInfo = run.ChapterInfo, SeasonId = season.SeasonId, SeasonGrade = season.Grade,
            },
        };
        player.Races.RemoveAll(old => old.SlotIndex == request.SlotIndex);
        player.Races.Add(race);
        return new LocalResponse.MultiplayStart { MultiplayGameInfo = race, Stamina = new Ledger(player).Result };
    }

    /// <summary>Whoever leaves the waiting room has paid the stamina all the same.</summary>
    private static ResponseHeader Cancel(Player player, MultiplayCancel request)
    {
        Refusal.Unless(player.Run is { GameType: Define.GameType.Multi, FinishSP: false }, ResultCode.InvalidUserState);
        player.Races.RemoveAll(race => race.GameId == player.Run!.GameId);
        (player.Run, player.Info.State) = (null, Define.UserState.IsLobby);
        return new LocalResponse.MultiplayCancel { isHome = request.isHome };
    }

    // ---- the league ----

    private static ResponseHeader Ranking(Player player, MultiplayRanking request)
    {
        var season = Season(player);
        if (request.InitRankMission && season.HasPromotionPoints() && player.RankMissions.Count == 0) DrawMissions(player, season);
        return new LocalResponse.MultiplayRanking { SeasonInfo = season, Rankings = Group(player, season), Missions = player.RankMissions, BestTier = player.BestTier };
    }

    private static List<RankingEntry> Group(Player player, UserSeasonInfo season)
    {
        if (season.Group == 0) return [];
        var entries = Racers.League(player.Info, season, Current(player), player.Now);
        season.Rank = entries.Find(entry => entry.UserId == player.Info.UserId)!.Rank;
        return entries;
    }

    private static void DrawMissions(Player player, UserSeasonInfo season)
    {
        var offered = Table.Get<TableRankPromoteMission>().GetRows().FindAll(row => row.Tier == season.Tier);
        player.RankMissions = [];
        for (int left = Table.Get<TableRankLeagueSetting>().GetData(season.Tier)?.Promote_Mission_Count ?? 0; left > 0 && offered.Count > 0; left--)
        {
            int i = player.Dice.Next(offered.Count);
            player.RankMissions.Add(new() { UserId = player.Info.UserId, Case = offered[i].Id, State = MissionStateType.InProgress, ExpireTime = Current(player)?.SeasonEndTime ?? player.Now });
            offered.RemoveAt(i);
        }
    }

    private static ResponseHeader MoveUp(Player player, MultiplayMoveNextTier request)
    {
        var season = Season(player);
        Refusal.Unless(season.CanMoveUp(player.RankMissions), ResultCode.InvalidUserState);
        var reward = new Ledger(player).Give(Table.Get<TableRankLeagueSetting>().GetData(season.Tier)!.Promote_Reward).Result;
        (season.Tier, season.LP, player.RankMissions) = (season.Tier - 1, 0, []);
        player.BestTier = Math.Min(player.BestTier, season.Tier);
        return new LocalResponse.MultiplayMoveNextTier { SeasonInfo = season, Rankings = Group(player, season), ItemResult = reward };
    }

    private static ResponseHeader ResetMissions(Player player, MultiplayResetRankMission request)
    {
        var season = Season(player);
        Refusal.Unless(season.HasPromotionPoints(), ResultCode.InvalidUserState);
        var ledger = new Ledger(player).Take(Table.Get<TableRankLeagueSetting>().GetData(season.Tier)!.Promote_Mission_Reset_Price);
        DrawMissions(player, season);
        return new LocalResponse.MultiplayResetRankMission { Missions = player.RankMissions, ItemResult = ledger.Result };
    }

    private static ResponseHeader SeasonResult(Player player, MultiplaySeasonResult request)
    {
        var season = player.PreviousSeason;
        Refusal.Unless(season is { Rewarded: false }, ResultCode.AlreadyReward);
        season.Rewarded = true;
        return new LocalResponse.MultiplaySeasonResult { SeasonInfo = season, Reward = new Ledger(player).Give(season.SeasonGifts()).Result };
    }
}
