/*
 * Answers the requests for the seasonal race and its league. Start begins a run and puts a race
 * with the same GameId into a slot; by that id Cancel removes it, and RaceEnd.Finish closes it and
 * adds its points to the season. The league's handlers share the season and player.RankMissions:
 * Ranking draws the promotion missions, MissionRules.Count moves them on, ResetMissions changes
 * them for a price, and MoveUp turns them into the next tier. SeasonResult pays for the season
 * before, which lies in player.PreviousSeason.
 */
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>The seasonal race against other players' recorded runs, and the leagues that it feeds.</summary>
internal sealed class RaceEndpoints(RunStart runs, PlayerStore players)
{
    private const int Doors = 3;

    public void Register(GameApi api)
    {
        // The season first: it may be a new one, which puts the last one aside.
        api.On<GetMultiplaySeasonInfo>("multi/get-multiplay-season-info", (player, _) => new LocalResponse.MultiplaySeasonInfo
        {
            SeasonInfo = Seasons.Of(player),
            PrevSeasonInfo = player.PreviousSeason,
            MultplayGameInfoList = player.Races,
        });
        api.On<MultiplayStart>("Multi/multiplay-start", Start);
        api.On<MultiplayCancel>("Multi/multiplay-cancel", Cancel);
        api.On<MultiplayRanking>("Multi/multiplay-ranking", Ranking);
        api.On<GetRankMission>("multi/get-rank-mission", (player, _) =>
            new LocalResponse.GetRankMission { Missions = player.RankMissions });
        api.On<MultiplayMoveNextTier>("multi/multiplay-move-next-tier", MoveUp);
        api.On<MultiplayResetRankMission>("multi/multiplay-reset-rank-mission", ResetMissions);
        api.On<MultiplaySeasonResult>("multi/multiplay-season-result", SeasonResult);
        api.On<SeasonEquipmentProvide>("outgame/provide-season-equipment", Seasons.GiveLantern);
        // Races among friends are not held here: nobody has a room to play in, and leaving one always works.
        api.On<FriendlyGamePlay>("friendly/play", (_, _) => throw new Refusal(ResultCode.NotFoundFriendlyGame));
        api.On<FriendlyGameCancel>("friendly/cancel", (_, _) => new LocalResponse.FriendlyGameCancel());
    }

    // ---- a race ----

    private ResponseHeader Start(Player player, MultiplayStart request)
    {
        Refusal.Unless(request.SlotIndex is >= 0 and < Doors, ResultCode.BadRequest);
        var row = Seasons.Running(player);
        Refusal.Unless(row != null && row.BeginsRaces(player.Now), ResultCode.InvalidUserState);
        Seasons.NeedLevel(player);

        var season = Seasons.Of(player);
        // A slot is taken until RaceEnd.Finish sets its race to Completed or Cancel removes it. A
        // completed race stays in the list, but does not block the slot.
        bool isTaken = player.Races.Exists(race =>
            race.SlotIndex == request.SlotIndex && race.InGameInfo is { GameStateType: not Define.GameStateType.Completed });
        Refusal.Unless(!isTaken, ResultCode.InvalidUserState);

        // The season's grade chooses the rift, and the rift gives both the chapter to run and the
        // playing time.
        var rift = Table.Get<TableCommonRiftInfo>().Get(season.Grade) ?? throw new Refusal(ResultCode.NotFoundTableData);
        // The checks above come first, so that a refusal by one of them leaves no run behind
        // without a race. Begin leaves the new run in player.Run, where the next line picks it up.
        runs.Begin(player, rift.GetDefaultChapterID(), ChapterType.Multi);
        var run = player.Run!;
        run.MultiplaySlotIndex = request.SlotIndex;

        // The time runs from the moment at which the matching is over.
        run.ChapterStartTime = player.Now.AddSeconds(row.MatchingTime);

        var known = players.Recordings(run.ChapterInfo!, player);
        int stages = run.ChapterInfo!.StageList.Count;
        var race = new MultiplayGameInfo
        {
            UserId = player.Info.UserId,
            SlotIndex = request.SlotIndex,
            GameId = run.GameId,
            Players = Racers.Match(known, row.MatchingCount, season.Grade, stages, rift.PlayTime, player.Dice),
            InGameInfo = Describe(run, player.Info.UserId, season, rift.PlayTime),
        };
        // The finished race of this slot makes room. Done after the Add, this would remove the new
        // race too, as it has the same slot.
        player.Races.RemoveAll(old => old.SlotIndex == request.SlotIndex);
        player.Races.Add(race);
        return new LocalResponse.MultiplayStart { MultiplayGameInfo = race, Stamina = new Ledger(player).Result };
    }

    /// <summary>What the race keeps of the player's run as it begins.</summary>
    private static InGameInfoSimple Describe(InGameInfo run, long userId, UserSeasonInfo season, int playTime) => new()
    {
        UserId = userId,
        GameId = run.GameId,
        GameType = run.GameType,
        GameStateType = Define.GameStateType.Playing,
        Character = run.Character,
        StartTime = run.ChapterStartTime,
        EndTime = run.ChapterStartTime.AddSeconds(playTime),
        StageClearSecs = run.StageClearSecs,
        ChapterInfo = run.ChapterInfo,
        SeasonId = season.SeasonId,
        SeasonGrade = season.Grade,
        SeasonExp = run.SeasonExp,
    };

    /// <summary>Whoever leaves the waiting room has paid the stamina all the same.</summary>
    private static ResponseHeader Cancel(Player player, MultiplayCancel request)
    {
        Refusal.Unless(player.Run is { GameType: Define.GameType.Multi, FinishSP: false }, ResultCode.InvalidUserState);
        // The race is found by the id of the run, so it has to go before the run is set to null.
        player.Races.RemoveAll(race => race.GameId == player.Run!.GameId);
        player.Run = null;
        player.Info.State = Define.UserState.IsLobby;
        return new LocalResponse.MultiplayCancel { isHome = request.isHome };
    }

    // ---- the league ----

    private static ResponseHeader Ranking(Player player, MultiplayRanking request)
    {
        var season = Seasons.Of(player);
        // Missions are drawn when there are none yet; asking for the ranking again therefore keeps
        // those at hand, with their progress.
        bool needsMissions = season.HasPromotionPoints() && player.RankMissions.Count == 0;
        if (request.InitRankMission && needsMissions) DrawMissions(player, season);
        return new LocalResponse.MultiplayRanking
        {
            SeasonInfo = season,
            Rankings = Standings(player, season),
            Missions = player.RankMissions,
            BestTier = player.BestTier,
        };
    }

    /// <summary>
    /// Besides building the list, this writes the player's place into the season. The answers carry
    /// that same season object, so they show the new rank as well.
    /// </summary>
    private static List<RankingEntry> Standings(Player player, UserSeasonInfo season)
    {
        // Group 0 means that no race of this season has been finished: RaceEnd sets it to 1 with
        // the first one. Until then the standings are empty and the rank stays as it was.
        if (season.Group == 0) return [];
        var entries = Racers.League(player, season);
        season.Rank = entries.Find(entry => entry.UserId == player.Info.UserId)!.Rank;
        return entries;
    }

    /// <summary>
    /// Replaces the promotion missions by a random choice from the season's tier. A tier without a
    /// row in the league table asks for 0 missions, which leaves the list empty.
    /// </summary>
    private static void DrawMissions(Player player, UserSeasonInfo season)
    {
        int count = Table.Get<TableRankLeagueSetting>().GetData(season.Tier)?.Promote_Mission_Count ?? 0;
        var all = Table.Get<TableRankPromoteMission>().GetRows().FindAll(row => row.Tier == season.Tier);
        // Whoever pays for other missions does not get the same ones again.
        var offered = all.FindAll(row => !player.RankMissions.Exists(had => had.Case == row.Id));
        // With 5 missions in the tier and 3 to draw, 3 old ones leave just 2 new ones. That is too
        // few, so all 5 are open again and old ones may return.
        if (offered.Count < count) offered = all;

        var end = Seasons.Running(player)?.SeasonEndTime ?? player.Now;
        player.RankMissions = [];
        // Ends early if the tier has fewer missions than asked for. Taking the drawn one out of
        // the list keeps it from being drawn twice; the list was made by FindAll, so the table
        // keeps its rows.
        while (player.RankMissions.Count < count && offered.Count > 0)
        {
            int i = player.Dice.Next(offered.Count);
            player.RankMissions.Add(new()
            {
                UserId = player.Info.UserId,
                Case = offered[i].Id,
                State = MissionStateType.InProgress,
                ExpireTime = end,
            });
            offered.RemoveAt(i);
        }
    }

    private static ResponseHeader MoveUp(Player player, MultiplayMoveNextTier request)
    {
        var season = Seasons.Of(player);
        Refusal.Unless(season.CanMoveUp(player.RankMissions), ResultCode.InvalidUserState);
        // Has to come before the tier changes: the reward belongs to the league that is left, not
        // to the one that is reached.
        var reward = new Ledger(player).Give(Table.Get<TableRankLeagueSetting>().GetData(season.Tier)!.Promote_Reward).Result;
        // A smaller number is a higher league: from tier 4 the way goes to 3. For the same reason
        // the best tier is the minimum.
        season.Tier--;
        season.LP = 0;
        // With the list empty, Ranking can draw missions of the new tier once the points, which
        // start from 0 again, suffice for it.
        player.RankMissions = [];
        player.BestTier = Math.Min(player.BestTier, season.Tier);
        return new LocalResponse.MultiplayMoveNextTier
        {
            SeasonInfo = season,
            Rankings = Standings(player, season),
            ItemResult = reward,
        };
    }

    private static ResponseHeader ResetMissions(Player player, MultiplayResetRankMission request)
    {
        var season = Seasons.Of(player);
        Refusal.Unless(season.HasPromotionPoints(), ResultCode.InvalidUserState);
        var price = Table.Get<TableRankLeagueSetting>().GetData(season.Tier)!.Promote_Mission_Reset_Price;
        var ledger = new Ledger(player).Take(price);
        // The old missions must still be in the player's list here, since DrawMissions looks there
        // for those to avoid.
        DrawMissions(player, season);
        return new LocalResponse.MultiplayResetRankMission { Missions = player.RankMissions, ItemResult = ledger.Result };
    }

    private static ResponseHeader SeasonResult(Player player, MultiplaySeasonResult request)
    {
        var season = player.PreviousSeason;
        // No previous season at all is refused with the same code as one already paid. The mark
        // set next makes a second request end here.
        Refusal.Unless(season is { Rewarded: false }, ResultCode.AlreadyReward);
        season.Rewarded = true;
        var ledger = new Ledger(player).Give(season.SeasonGifts());
        return new LocalResponse.MultiplaySeasonResult { SeasonInfo = season, Reward = ledger.Result };
    }
}
