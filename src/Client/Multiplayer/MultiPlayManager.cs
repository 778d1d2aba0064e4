namespace Vantor.Client;

/// <summary>Where the player stands in the season's race: the record, the doors and their races, the league.
/// Answers hand it what they bring; screens read it, and say what the player has seen.</summary>
public sealed class MultiPlayManager : SingletonGameObject<MultiPlayManager>
{
    /// <summary>The player's record of this season and of the one before.</summary>
    public UserSeasonInfo? userSeasonInfo { get; private set; }
    public UserSeasonInfo? userPrevSeasonInfo { get; private set; }
    public int MultiplaySeasonId { get; private set; }
    public int MultiPlaySeasonExp { get; private set; }
    public int MultiplayRiftGrade { get; private set; }
    public int MultiplayRiftPoint { get; private set; }
    /// <summary>The grade, the stars and the experience that the player has last seen.</summary>
    private int beforeGrade, beforePoint, beforeExp;
    /// <summary>At most one for each door.</summary>
    public List<MultiplayGameInfo> MultiplayGameInfo { get; private set; } = [];
    /// <summary>The door whose matching is on the screen; -1 for none.</summary>
    public int MatchingMultiModeSlotIndex { get; private set; } = -1;
    /// <summary>The player has this season's lantern.</summary>
    public bool ProvideSeasonEquipment { get; private set; }
    public List<UserMission> rankMissions { get; private set; } = [];
    /// <summary>Another season has begun than that of the record.</summary>
    public bool HasSeasonTurned =>
        Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(Now) is { } season && season.Id != userSeasonInfo?.SeasonId;
    public int BestTier { get; private set; }
    /// <summary>The place in the league before the last race, and after it.</summary>
    public int BeforeRank { get; private set; }
    public int AfterRank { get; private set; }
    /// <summary>The player has just been given a league, and has not seen it yet.</summary>
    public bool IsFirstChangeTier { get; private set; }
    public FriendlyGameRoom? FriendlyGameRoom;

    // ---- what answers bring ----

    /// <param name="isStart">the game has just begun: nothing has been seen yet</param>
    internal void TakeSeason(LocalResponse.MultiplaySeasonInfo answer, bool isStart)
    {
        userPrevSeasonInfo = answer.PrevSeasonInfo;
        if (answer.SeasonInfo is not { } season)
        {
            userSeasonInfo = null;
            return;
        }

        TakeRecord(season);
        MultiplaySeasonId = season.SeasonId;
        MultiplayRiftGrade = season.Grade;
        MultiplayRiftPoint = season.Point;
        MultiPlaySeasonExp = season.Exp;
        beforeGrade = season.Grade;
        beforePoint = season.Point;
        if (isStart || beforeExp > season.Exp) beforeExp = season.Exp;
        ProvideSeasonEquipment = season.ProvideSeasonEquipment;
        MultiplayGameInfo = answer.MultplayGameInfoList;
    }

    internal void TakeRecord(UserSeasonInfo season)
    {
        if (userSeasonInfo is { Group: 0 } && season.Group != 0) IsFirstChangeTier = true;
        if (userSeasonInfo is { } last && last.SeasonId != season.SeasonId)
        {
            // Its missions are over, and its places say nothing about the new one.
            rankMissions = [];
            AfterRank = 0;
        }
        userSeasonInfo = season;
    }

    internal void TakeLastSeason(UserSeasonInfo season) => userPrevSeasonInfo = season;

    internal void TakeRaces(List<MultiplayGameInfo> races) => MultiplayGameInfo = races;

    internal void TakeRanking(LocalResponse.MultiplayRanking answer)
    {
        TakeRecord(answer.SeasonInfo);
        if (answer.Rankings.Find(entry => entry.UserId == Player.UserId) is { } own)
        {
            BeforeRank = AfterRank;
            AfterRank = own.Rank;
        }
        BestTier = answer.BestTier;
        TakeMissions(answer.Missions);
    }

    /// <summary>What the next league asks for. No missions in an answer leave those that are known.</summary>
    internal void TakeMissions(List<UserMission>? missions)
    {
        if (missions is not { Count: > 0 }) return;
        foreach (var mission in missions) mission.State = mission.GetRankMissionState();
        rankMissions = missions;
    }

    /// <summary>The next league is the player's.</summary>
    internal void MoveUp(UserSeasonInfo season)
    {
        userSeasonInfo = season;
        rankMissions = [];
    }

    /// <param name="exp">the total, which every reward tells</param>
    internal void TakeExperience(int exp)
    {
        if (Table.Get<TableCommonMultiPlayInfo>().GetData(MultiplaySeasonId) != null) MultiPlaySeasonExp = exp;
    }

    // ---- a race ----

    /// <summary>The race that is run or prepared, if any.</summary>
    public MultiplayGameInfo? CurrentMultiGameInfo => RunOrNone is { GameType: Define.GameType.Multi } run
        ? MultiplayGameInfo.Find(game => game.GameId == run.GameId)
        : MultiplayGameInfo.Find(game => game.SlotIndex == MatchingMultiModeSlotIndex);

    /// <summary>A door has opened, and the others are looked for.</summary>
    internal void BeginMatching(MultiplayGameInfo race)
    {
        MultiplayGameInfo.RemoveAll(game => game.SlotIndex == race.SlotIndex);
        MultiplayGameInfo.Add(race);
        MatchingMultiModeSlotIndex = race.SlotIndex;
    }

    internal void CallOff()
    {
        MultiplayGameInfo.RemoveAll(game => game.SlotIndex == MatchingMultiModeSlotIndex);
        ResetMultiMode();
    }

    public void ResetMultiMode() => MatchingMultiModeSlotIndex = -1;

    /// <summary>The race is over for the player. The others go on.</summary>
    internal void End(Define.ChapterClearType outcome, int grade, int point, int seconds)
    {
        // One star won, one lost, or none: 1, -1 or 0.
        int stars = (grade, point).CompareTo((MultiplayRiftGrade, MultiplayRiftPoint));
        MultiplayRiftGrade = grade;
        MultiplayRiftPoint = point;

        if (CurrentMultiGameInfo is not { InGameInfo: { } game } current) return;

        game.GameStateType = Define.GameStateType.Completed;
        game.ClearType = outcome;
        game.ClearTimeSec = seconds;
        game.Stars = stars;
        FollowRun(current);
    }

    /// <summary>Brings the record of a race up to the player's run in it, as long as there is one.</summary>
    private static void FollowRun(MultiplayGameInfo game)
    {
        if (RunOrNone is not { } run || run.GameId != game.GameId) return;

        game.InGameInfo!.StageClearSecs = run.StageClearSecs;
        game.InGameInfo.ChapterInfo = run.ChapterInfo;
    }

    /// <summary>Seconds since the start of a race, on the server's clock.</summary>
    public static double PlayTime(MultiplayGameInfo game) => (Now - game.InGameInfo!.StartTime).TotalSeconds;

    /// <summary>The player as one of the racers, wherever the run is or has ended.</summary>
    public static MultiplayUser GetPlayer(MultiplayGameInfo game)
    {
        FollowRun(game);
        var own = game.OwnRecording();
        own.Nickname = Player.NickName;
        own.CharacterId = Player.CurrentCharacterId;
        own.CharacterSkinId = Player.GetCurrentCharacter()?.CurrentSkinId ?? "";
        return own;
    }

    /// <summary>Whether giving up now takes a star: the others will come farther, and there is one to lose.</summary>
    public bool LosesStarByLeaving
    {
        get
        {
            bool hasStar = MultiplayRiftGrade > 1 || MultiplayRiftPoint > 0;
            if (RunOrNone?.GameType != Define.GameType.Multi || !hasStar) return false;
            if (CurrentMultiGameInfo is not { } race || race.InGameInfo?.SeasonId != MultiplaySeasonId) return false;

            FollowRun(race);
            return race.GetResult().Stars < 0;
        }
    }

    /// <summary>All racers as they stand now, the first one ahead.</summary>
    public static List<MultiplayUser> GetCurrentRankList(MultiplayGameInfo game) => game.RankAt(PlayTime(game), GetPlayer(game));

    /// <summary>The stage of a racer at this time of the race.</summary>
    public static int StageOf(MultiplayGameInfo game, MultiplayUser racer, double now) =>
        racer.UserId == game.UserId ? game.InGameInfo!.OwnStage() : racer.StageAt(now);

    // ---- what the player sees ----

    /// <summary>The stars as they were last seen, and as they are now. From here on these are seen.</summary>
    internal ((int Grade, int Point) Before, (int Grade, int Point) Now) SeeStars()
    {
        var before = (Math.Max(1, beforeGrade), beforePoint);
        beforeGrade = MultiplayRiftGrade;
        beforePoint = MultiplayRiftPoint;
        return (before, (beforeGrade, beforePoint));
    }

    /// <summary>The same for the season's experience.</summary>
    internal (int Before, int Now) SeeExperience()
    {
        int before = beforeExp;
        beforeExp = MultiPlaySeasonExp;
        return (before, beforeExp);
    }

    internal void SeeLeague() => IsFirstChangeTier = false;

    // ---- the season's lantern ----

    /// <summary>Who plays through the end of a season is in the next one without a new start, and has yet to get its lantern.</summary>
    public void GoOnTo(CommonMultiPlayInfoData season)
    {
        if (season.Id == MultiplaySeasonId) return;

        MultiplaySeasonId = season.Id;
        ProvideSeasonEquipment = false;
    }

    /// <summary>Everybody who may race gets it, once a season. Between two seasons there is none.</summary>
    public void AskForLantern()
    {
        bool isRunning = Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now)?.Id == MultiplaySeasonId;
        if (ProvideSeasonEquipment || !isRunning || !Player.HasOpened(Define.ContentsUnlockType.MultiMode)) return;
        var request = new SeasonEquipmentProvide { SeasonId = MultiplaySeasonId };
        NetworkManager.Instance.Request("outgame/provide-season-equipment", request);
    }

    internal void TakeLantern() => ProvideSeasonEquipment = true;

    // ---- the way up ----

    /// <summary>The player has the points for the next league, and still has to ask for its missions.</summary>
    public bool CheckPromoteRankMission() => userSeasonInfo?.HasPromotionPoints() == true && rankMissions.Count == 0;

    /// <summary>The better of this season's league and the best one ever; the highest has the smallest number.</summary>
    public int GetMaxTier()
    {
        int now = userSeasonInfo?.Tier ?? 0;
        if (now == 0 || BestTier == 0) return Math.Max(now, BestTier);
        return Math.Min(now, BestTier);
    }

    public bool IsPossiblePromoteTier() => userSeasonInfo?.CanMoveUp(rankMissions) == true;
}
