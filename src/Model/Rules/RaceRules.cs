namespace Vantor.Model;

/// <summary>
/// Who is where in a race. Nobody meets anybody: the others are recorded runs, played back against the time since the
/// player's own start. A recording has one entry for each stage, the moment at which it was left.
/// </summary>
public static class RaceRules
{
    /// <summary>In the last hour of a season no race begins.</summary>
    public static bool BeginsRaces(this CommonMultiPlayInfoData season, DateTime now) => season.SeasonEndTime.AddHours(-1) >= now;

    public static int LastStage(this MultiplayUser racer) => racer.PlayHistories.Select(entry => entry.Stage).DefaultIfEmpty(1).Max();

    /// <summary>The stage that a racer is about to leave; none when the recording is over.</summary>
    private static PlayHistory? Next(MultiplayUser racer, double playTime)
    {
        bool isOver = playTime > racer.PlayTime;
        return isOver ? null : racer.PlayHistories.Find(entry => entry.ElapsedTime > playTime);
    }

    /// <summary>The stage on which a racer is after so many seconds.</summary>
    public static int StageAt(this MultiplayUser racer, double playTime) => Next(racer, playTime)?.Stage ?? racer.LastStage();

    /// <summary>What a racer has last done: an entry of exactly this moment counts.</summary>
    public static Define.HistoryStateType StateAt(this MultiplayUser racer, double playTime)
    {
        if (Next(racer, playTime) is { } next)
        {
            int done = racer.PlayHistories.IndexOf(next) - 1;
            return racer.PlayHistories.ElementAtOrDefault(done)?.StateType ?? Define.HistoryStateType.None;
        }

        int last = racer.LastStage();
        return racer.PlayHistories.Find(entry => entry.Stage == last)?.StateType ?? Define.HistoryStateType.None;
    }

    /// <summary>When a racer came to a stage, or left the last one as a winner.</summary>
    private static double Arrival(MultiplayUser racer, int stage, bool hasWon)
    {
        if (hasWon) return racer.PlayHistories[^1].ElapsedTime;
        if (stage <= 1) return 0;
        return racer.PlayHistories.ElementAtOrDefault(stage - 2)?.ElapsedTime ?? double.MaxValue;
    }

    /// <summary>
    /// The farthest is the first; on the same stage whoever has beaten the chapter, the earliest winner ahead, then whoever
    /// came there earlier. The order of equals stays.
    /// </summary>
    public static List<MultiplayUser> Rank(IEnumerable<(MultiplayUser Racer, int Stage)> racers, double playTime)
    {
        return racers
            .Select(one => (one.Racer, one.Stage, HasWon: HasWon(one.Racer, one.Stage)))
            .OrderByDescending(one => one.Stage)
            .ThenByDescending(one => one.HasWon)
            .ThenBy(one => Arrival(one.Racer, one.Stage, one.HasWon))
            .Select(one => one.Racer)
            .ToList();

        bool HasWon(MultiplayUser racer, int stage) =>
            stage > 1 && racer.StateAt(playTime) == Define.HistoryStateType.ChapterClear;
    }

    // ---- the player's own race ----

    /// <summary>The player as one of the racers. When the race is over this is a recording like theirs.</summary>
    public static MultiplayUser OwnRecording(this MultiplayGameInfo race)
    {
        var game = race.InGameInfo!;
        var own = new MultiplayUser
        {
            UserId = race.UserId,
            PlayTime = int.MaxValue,
            CharacterId = game.Character.Id,
            CharacterSkinId = game.Character.CurrentSkinId,
        };
        foreach (var (stage, second) in game.StageClearSecs.OrderBy(entry => entry.Key))
        {
            Record(stage, second, Define.HistoryStateType.StageClear);
        }

        own.IsClear = game.ClearType == Define.ChapterClearType.CHAPTER_CLEAR && own.PlayHistories.Count > 0;
        if (own.IsClear)
        {
            own.PlayHistories[^1].StateType = Define.HistoryStateType.ChapterClear;
        }
        else if (game.ClearType == Define.ChapterClearType.GAME_OVER)
        {
            Record(game.OwnStage(), game.ClearTimeSec, Define.HistoryStateType.GameOver);
        }
        return own;

        void Record(int stage, int second, Define.HistoryStateType state) =>
            own.PlayHistories.Add(new() { Stage = stage, ElapsedTime = second, StateType = state });
    }

    /// <summary>
    /// The stage on which the player is, or at which the run ended. Behind the last one the map goes on by one, the race
    /// doesn't.
    /// </summary>
    public static int OwnStage(this InGameInfoSimple game)
    {
        if (game.ChapterInfo is not { } map) return 1;
        return map.StageList.Count == 0 ? map.CurrentStageID : Math.Min(map.CurrentStageID, map.StageList.Count);
    }

    /// <summary>
    /// All racers as they stand after so many seconds, the first one ahead. Among equals, as all are at the start, the player
    /// leads.
    /// </summary>
    public static List<MultiplayUser> RankAt(this MultiplayGameInfo race, double playTime, MultiplayUser? own = null)
    {
        var player = (own ?? race.OwnRecording(), race.InGameInfo!.OwnStage());
        var others = race.Players.Select(racer => (racer, racer.StageAt(playTime)));
        return Rank([player, .. others], playTime);
    }

    /// <summary>
    /// What a race that is over was worth. The others go on to the end of their recordings. Whoever wins among the better
    /// half gains a star, whoever falls among the worse half loses one; points and gold grow with the place, experience with
    /// the way.
    /// </summary>
    public static RaceResult GetResult(this MultiplayGameInfo race)
    {
        var game = race.InGameInfo!;
        int racers = race.Players.Count + 1;
        int place = race.RankAt(playTime: int.MaxValue).FindIndex(racer => racer.UserId == race.UserId) + 1;
        int stages = Math.Max(1, game.ChapterInfo?.StageList.Count ?? 1);
        int passed = Math.Min(stages, game.StageClearSecs.Count);
        bool hasTried = RewardRules.HasTried(passed, stages);

        var rift = Table.Get<TableCommonRiftInfo>().Get(game.SeasonGrade) ?? new();
        int fullExperience = DslUtil.Number(rift.Exp);

        bool hasWon = game.ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
        if (hasWon)
        {
            int gained = place <= BetterHalf(racers) ? 1 : 0;
            int points = WinnerPoints + (racers - place) * PointsEachPlace;
            return new(place, racers, gained, points, fullExperience, hasTried, rift.GetReward(place, racers));
        }

        int lost = place > LastSafe(racers) ? -1 : 0;
        int consolation = hasTried ? WinnerPoints / 2 : 0;
        int experience = fullExperience * Math.Min(passed, stages - 1) / stages;
        return new(place, racers, lost, consolation, experience, hasTried, []);
    }

    /// <summary>The last place that brings a winner a star.</summary>
    public static int BetterHalf(int racers) => (racers + 1) / 2;

    /// <summary>The last place that takes no star from whoever does not win.</summary>
    public static int LastSafe(int racers) => racers / 2;

    private const int WinnerPoints = 4;
    private const int PointsEachPlace = 4;

    /// <summary>What a grade shows is what it pays: the most to the first, the least to the last.</summary>
    public static List<ItemForm> GetReward(this CommonRiftInfo rift, int place, int racers)
    {
        return DslUtil.ParseViewForm(rift.RewardView).ConvertAll(shown => new ItemForm
        {
            itemType = shown.itemType,
            itemId = shown.itemId,
            itemValue = shown.itemMax == 0 ? shown.itemValue : Share(shown),
        });

        long Share(ViewForm shown) => shown.itemMax - (shown.itemMax - shown.itemMin) * (place - 1) / Math.Max(1, racers - 1);
    }

    /// <summary>A race of that grade as it would begin now, for what it does to the player's stats.</summary>
    public static InGameInfo ForetellRace(int grade, int seasonExp)
    {
        int chapter = Table.Get<TableCommonRiftInfo>().Get(grade)?.GetDefaultChapterID() ?? 0;
        return new()
        {
            GameType = Define.GameType.Multi,
            SeasonExp = seasonExp,
            ChapterOptionInfo = PlayerStats.GetOptions(chapter),
        };
    }

    /// <summary>
    /// Gives a star (1) or takes one (-1). A full grade leads to the next one, an empty one back; the highest holds no more
    /// than it shows.
    /// </summary>
    /// <returns>what has really changed: 1 or -1, and 0 when there was none to lose or no room for more</returns>
    public static int MoveStar(this UserSeasonInfo season, int by)
    {
        var before = (season.Grade, season.Point);
        int full = StarsOf(season.Grade) ?? 0;
        season.Point += by;
        if (season.Point >= full)
        {
            bool isHighest = StarsOf(season.Grade + 1) == null;
            season.Point = isHighest ? full : 0;
            if (!isHighest) season.Grade++;
        }
        else if (season.Point < 0)
        {
            bool isLowest = season.Grade <= 1;
            season.Grade = isLowest ? 1 : season.Grade - 1;
            season.Point = isLowest ? 0 : (StarsOf(season.Grade) ?? 1) - 1;
        }
        return (season.Grade, season.Point).CompareTo(before);

        static int? StarsOf(int grade) => Table.Get<TableCommonRiftInfo>().Get(grade)?.NextPoint;
    }

    // ---- leagues ----

    /// <summary>Whether enough league points are gathered to leave a league for the next.</summary>
    public static bool HasPromotionPoints(this UserSeasonInfo season)
    {
        var leagues = Table.Get<TableRankLeagueSetting>();
        if (leagues.CheckMaxTier(season.Tier)) return false;
        return season.LP >= leagues.GetData(season.Tier, false)?.Promote_LP;
    }

    /// <summary>The promotion missions, all done.</summary>
    public static bool CanMoveUp(this UserSeasonInfo season, IReadOnlyCollection<UserMission> missions) =>
        season.HasPromotionPoints()
        && missions.Count > 0
        && missions.All(mission => mission.GetRankMissionState() != MissionStateType.InProgress);

    /// <summary>What the end of a season brings: the gift of the league for a rank, and that of the season.</summary>
    public static List<ItemForm> SeasonGifts(this UserSeasonInfo season)
    {
        var gifts = new List<string>();
        int players = Table.Get<TableRankLeagueSetting>().GetData(season.Tier, false)?.User_Count ?? 0;
        if (season.Rank > 0 && players > 0)
        {
            var band = Table.Get<TableMultiPlayRewardSeason>().GetRows().Find(row => row.Holds(season.Rank, players));
            if (band != null) gifts.AddRange(band.GetRewardList());
        }

        var ranks = Table.Get<TableRankTierSetting>().GetRankTierRewardData(season.Tier);
        if (ranks?.Find(row => row.Rank == season.Rank) is { } rank) gifts.Add(rank.Reward);

        return RewardRules.ClassificationUserItem([.. gifts.SelectMany(DslUtil.ParseItemForm)]);
    }
}

/// <param name="Stars">won or lost</param>
/// <param name="HasTried">far enough for the consolation of whoever does not win</param>
/// <param name="Reward">what the grade pays a winner</param>
public sealed record RaceResult(
    int Place,
    int Racers,
    int Stars,
    int LeaguePoints,
    int Experience,
    bool HasTried,
    List<ItemForm> Reward);
