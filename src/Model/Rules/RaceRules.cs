namespace Vantor.Model;

/// <summary>
/// Who is where in a race. Nobody meets anybody: the others are recorded runs, played back against the time since the player's own start.
/// A recording has one entry for each stage, the moment at which it was left.
/// </summary>
public static class RaceRules
{
    /// <summary>In the last hour of a season no race begins.</summary>
    public static bool BeginsRaces(this CommonMultiPlayInfoData season, DateTime now) => season.SeasonEndTime.AddHours(-1) >= now;

    public static int LastStage(this MultiplayUser racer) => racer.PlayHistories.Select(entry => entry.Stage).DefaultIfEmpty(1).Max();

    private static PlayHistory? Next(MultiplayUser racer, double playTime) => playTime > racer.PlayTime ? null : racer.PlayHistories.Find(entry => entry.ElapsedTime > playTime);

    /// <summary>The stage on which a racer is after so many seconds.</summary>
    public static int StageAt(this MultiplayUser racer, double playTime) => Next(racer, playTime)?.Stage ?? racer.LastStage();

    /// <summary>What a racer has last done: an entry of exactly this moment counts.</summary>
    public static Define.HistoryStateType StateAt(this MultiplayUser racer, double playTime)
    {
        if (Next(racer, playTime) is not { } next) return racer.PlayHistories.Find(entry => entry.Stage == racer.LastStage())?.StateType ?? Define.HistoryStateType.None;
        int i = racer.PlayHistories.IndexOf(next);
        return i == 0 ? Define.HistoryStateType.None : racer.PlayHistories[i - 1].StateType;
    }

    /// <summary>When a racer came to a stage, or left the last one as a winner.</summary>
    private static double Arrival(MultiplayUser racer, int stage, bool hasWon) =>
        hasWon ? racer.PlayHistories[^1].ElapsedTime : stage <= 1 ? 0 : racer.PlayHistories.ElementAtOrDefault(stage - 2)?.ElapsedTime ?? double.MaxValue;

    /// <summary>The farthest is the first; on the same stage whoever has beaten the chapter, the earliest winner ahead, then whoever came there earlier. The order of equals stays.</summary>
    public static List<MultiplayUser> Rank(IEnumerable<(MultiplayUser Racer, int Stage)> racers, double playTime) =>
        [.. racers.Select(r => (r.Racer, r.Stage, HasWon: r.Stage > 1 && r.Racer.StateAt(playTime) == Define.HistoryStateType.ChapterClear))
            .OrderByDescending(r => r.Stage).ThenByDescending(r => r.HasWon).ThenBy(r => Arrival(r.Racer, r.Stage, r.HasWon))
            .Select(r => r.Racer)];

    // ---- the player's own race ----

    /// <summary>The player as one of the racers. When the race is over this is a recording like theirs.</summary>
    public static MultiplayUser OwnRecording(this MultiplayGameInfo race)
    {
        var game = race.InGameInfo!;
        var own = new MultiplayUser { UserId = race.UserId, PlayTime = int.MaxValue, CharacterId = game.Character.Id, CharacterSkinId = game.Character.CurrentSkinId };
        foreach (var (stage, second) in game.StageClearSecs.OrderBy(entry => entry.Key))
            own.PlayHistories.Add(new() { Stage = stage, ElapsedTime = second, StateType = Define.HistoryStateType.StageClear });
        own.IsClear = game.ClearType == Define.ChapterClearType.CHAPTER_CLEAR && own.PlayHistories.Count > 0;
        if (own.IsClear) own.PlayHistories[^1].StateType = Define.HistoryStateType.ChapterClear;
        else if (game.ClearType == Define.ChapterClearType.GAME_OVER) own.PlayHistories.Add(new() { Stage = game.OwnStage(), ElapsedTime = game.ClearTimeSec, StateType = Define.HistoryStateType.GameOver });
        return own;
    }

    /// <summary>The stage on which the player is, or at which the run ended. Behind the last one the map goes on by one, the race doesn't.</summary>
    public static int OwnStage(this InGameInfoSimple game) => game.ChapterInfo is not { } map ? 1 : map.StageList.Count == 0 ? map.CurrentStageID : Math.Min(map.CurrentStageID, map.StageList.Count);

    /// <summary>All racers as they stand after so many seconds, the first one ahead. Among equals, as all are at the start, the player leads.</summary>
    public static List<MultiplayUser> RankAt(this MultiplayGameInfo race, double playTime, MultiplayUser? own = null) =>
        Rank([(own ?? race.OwnRecording(), race.InGameInfo!.OwnStage()), .. race.Players.Select(racer => (racer, racer.StageAt(playTime)))], playTime);

    /// <summary>
    /// What a race that is over was worth. The others go on to the end of their recordings. Whoever wins among the better half gains
    /// a star, whoever falls among the worse half loses one; points and gold grow with the place, experience with the way.
    /// </summary>
    public static RaceResult GetResult(this MultiplayGameInfo race)
    {
        var game = race.InGameInfo!;
        int place = race.RankAt(int.MaxValue).FindIndex(racer => racer.UserId == race.UserId) + 1, racers = race.Players.Count + 1;
        int stages = Math.Max(1, game.ChapterInfo?.StageList.Count ?? 1), passed = Math.Min(stages, game.StageClearSecs.Count);
        bool hasWon = game.ClearType == Define.ChapterClearType.CHAPTER_CLEAR, hasTried = passed * 100 >= Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD) * stages;
        var rift = Table.Get<TableCommonRiftInfo>().Get(game.SeasonGrade) ?? new();
        int stars = hasWon && place <= BetterHalf(racers) ? 1 : !hasWon && place > LastSafe(racers) ? -1 : 0;
        int points = hasWon ? WinnerPoints + (racers - place) * PointsEachPlace : hasTried ? WinnerPoints / 2 : 0;
        int experience = DslUtil.Number(rift.Exp) * (hasWon ? stages : Math.Min(passed, stages - 1)) / stages;
        return new(place, racers, stars, points, experience, hasTried, hasWon ? rift.GetReward(place, racers) : []);
    }

    /// <summary>The last place that brings a winner a star.</summary>
    public static int BetterHalf(int racers) => (racers + 1) / 2;

    /// <summary>The last place that takes no star from whoever does not win.</summary>
    public static int LastSafe(int racers) => racers / 2;

    private const int WinnerPoints = 4, PointsEachPlace = 4;

    /// <summary>What a grade shows is what it pays: the most to the first, the least to the last.</summary>
    public static List<ItemForm> GetReward(this CommonRiftInfo rift, int place, int racers) => DslUtil.ParseViewForm(rift.RewardView).ConvertAll(shown => new ItemForm
    {
        itemType = shown.itemType, itemId = shown.itemId,
        itemValue = shown.itemMax == 0 ? shown.itemValue : shown.itemMax - (shown.itemMax - shown.itemMin) * (place - 1) / Math.Max(1, racers - 1),
    });

    /// <summary>A race of that grade as it would begin now, for what it does to the player's stats.</summary>
    public static InGameInfo ForetellRace(int grade, int seasonExp)
    {
        int chapter = Table.Get<TableCommonRiftInfo>().Get(grade)?.GetDefaultChapterID() ?? 0;
        return new() { GameType = Define.GameType.Multi, SeasonExp = seasonExp, ChapterOptionInfo = DslUtil.ParseYamlChapterOptionInfo(Table.Get<TableChapterCommon>().GetData(chapter)?.ChapterOptionInfo ?? "") };
    }

    /// <summary>Moves a star and tells whether one has really moved. A full grade leads to the next one, an empty one back; the highest holds no more than it shows.</summary>
    public static int MoveStar(this UserSeasonInfo season, int by)
    {
        var before = (season.Grade, season.Point);
        var rifts = Table.Get<TableCommonRiftInfo>();
        int full = rifts.Get(season.Grade)?.NextPoint ?? 0;
        season.Point += by;
        if (season.Point >= full) (season.Grade, season.Point) = rifts.Get(season.Grade + 1) != null ? (season.Grade + 1, 0) : (season.Grade, full);
        else if (season.Point < 0) (season.Grade, season.Point) = season.Grade > 1 ? (season.Grade - 1, (rifts.Get(season.Grade - 1)?.NextPoint ?? 1) - 1) : (1, 0);
        return (season.Grade, season.Point).CompareTo(before);
    }

    // ---- leagues ----

    /// <summary>Whether enough league points are gathered to leave a league for the next.</summary>
    public static bool HasPromotionPoints(this UserSeasonInfo season)
    {
        var leagues = Table.Get<TableRankLeagueSetting>();
        return !leagues.CheckMaxTier(season.Tier) && leagues.GetData(season.Tier, false) is { } league && season.LP >= league.Promote_LP;
    }

    /// <summary>The promotion missions, all done.</summary>
    public static bool CanMoveUp(this UserSeasonInfo season, IReadOnlyCollection<UserMission> missions) =>
        season.HasPromotionPoints() && missions.Count > 0 && missions.All(mission => mission.GetRankMissionState() != MissionStateType.InProgress);

    /// <summary>What the end of a season brings: the gift of the league for a rank, and that of the season.</summary>
    public static List<ItemForm> SeasonGifts(this UserSeasonInfo season)
    {
        var league = Table.Get<TableRankTierSetting>().GetRankTierRewardData(season.Tier)?.Find(row => row.Rank == season.Rank)?.Reward;
        int players = Table.Get<TableRankLeagueSetting>().GetData(season.Tier, false)?.User_Count ?? 0;
        var band = season.Rank > 0 && players > 0 ? Table.Get<TableMultiPlayRewardSeason>().GetRows().Find(row => row.Holds(season.Rank, players)) : null;
        return RewardRules.ClassificationUserItem([.. (band?.GetRewardList() ?? []).Append(league).OfType<string>().SelectMany(DslUtil.ParseItemForm)]);
    }
}

/// <param name="Stars">won or lost</param>
/// <param name="HasTried">far enough for the consolation of whoever does not win</param>
/// <param name="Reward">what the grade pays a winner</param>
public sealed record RaceResult(int Place, int Racers, int Stars, int LeaguePoints, int Experience, bool HasTried, List<ItemForm> Reward);
