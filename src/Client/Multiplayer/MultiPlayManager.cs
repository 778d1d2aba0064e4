namespace Vantor.Client;

/// <summary>Where the player stands in the season's race: the record, the doors and their races, the league.</summary>
public sealed class MultiPlayManager : SingletonGameObject<MultiPlayManager>
{
    /// <summary>The player's record of this season and of the one before.</summary>
    public UserSeasonInfo? userSeasonInfo, userPrevSeasonInfo;
    public int MultiplaySeasonId;
    public int MultiPlaySeasonExp;
    public int MultiplayRiftGrade, MultiplayRiftPoint;
    /// <summary>What the player has last seen of them.</summary>
    public int beforeGrade, beforePoint, beforeExp;
    /// <summary>At most one for each door.</summary>
    public List<MultiplayGameInfo> MultiplayGameInfo = [];
    /// <summary>The door whose matching is on the screen; -1 for none.</summary>
    public int MatchingMultiModeSlotIndex = -1;
    public bool ProvideSeasonEquipment;
    public List<UserMission> rankMissions = [];
    public int BestTier, BeforeRank, AfterRank;
    /// <summary>The player has just been given a league, and has not seen it yet.</summary>
    public bool IsFirstChangeTier;
    public FriendlyGameRoom? FriendlyGameRoom;

    /// <summary>The race that is run or prepared, if any.</summary>
    public MultiplayGameInfo? CurrentMultiGameInfo =>
        MultiplayGameInfo.Find(game => RunOrNone is { GameType: Define.GameType.Multi } run ? game.GameId == run.GameId : game.SlotIndex == MatchingMultiModeSlotIndex);

    public void ResetMultiMode() => MatchingMultiModeSlotIndex = -1;

    /// <summary>Seconds since the start of a race, on the server's clock.</summary>
    public static double PlayTime(MultiplayGameInfo game) => (Now - game.InGameInfo!.StartTime).TotalSeconds;

    /// <summary>The player as one of the racers: never beaten, always where the run is.</summary>
    public static MultiplayUser GetPlayer(MultiplayGameInfo game)
    {
        var player = Player;
        var seconds = RunOrNone?.StageClearSecs ?? game.InGameInfo!.StageClearSecs;
        return new()
        {
            UserId = player.UserId, Nickname = player.NickName, CharacterId = player.CurrentCharacterId, CharacterSkinId = player.GetCurrentCharacter()?.CurrentSkinId ?? "", PlayTime = int.MaxValue,
            PlayHistories = [.. seconds.OrderBy(stage => stage.Key).Select(stage => new PlayHistory { Stage = stage.Key, ElapsedTime = stage.Value, StateType = Define.HistoryStateType.StageClear })],
        };
    }

    /// <summary>All racers as they stand now, the first one ahead.</summary>
    public List<MultiplayUser> GetCurrentRankList(MultiplayGameInfo game)
    {
        double now = PlayTime(game);
        return RaceRules.Rank([.. game.Players.Select(racer => (racer, racer.StageAt(now))), (GetPlayer(game), OwnStage(game))], now);
    }

    /// <summary>The stage of the player's own run, or the one at which it ended.</summary>
    public static int OwnStage(MultiplayGameInfo game) => (RunOrNone?.ChapterInfo ?? game.InGameInfo!.ChapterInfo)?.CurrentStageID ?? 1;

    // ---- the way up ----

    /// <summary>Points are there, missions are still to be drawn.</summary>
    public bool CheckPromoteRankMission() => userSeasonInfo?.HasPromotionPoints() == true && rankMissions.Count == 0;
    /// <summary>The better of this season's league and the best one ever; the highest has the smallest number.</summary>
    public int GetMaxTier() => userSeasonInfo is { Tier: > 0 } season && (BestTier == 0 || season.Tier < BestTier) ? season.Tier : BestTier;
    public bool IsPossiblePromoteTier() => userSeasonInfo?.CanMoveUp(rankMissions) == true;
}
