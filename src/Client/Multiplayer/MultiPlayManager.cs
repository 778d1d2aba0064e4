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

    /// <summary>The player as one of the racers, wherever the run is or has ended.</summary>
    public static MultiplayUser GetPlayer(MultiplayGameInfo game)
    {
        if (RunOrNone is { } run && run.GameId == game.GameId) (game.InGameInfo!.StageClearSecs, game.InGameInfo.ChapterInfo) = (run.StageClearSecs, run.ChapterInfo);
        var own = game.OwnRecording();
        (own.Nickname, own.CharacterId, own.CharacterSkinId) = (Player.NickName, Player.CurrentCharacterId, Player.GetCurrentCharacter()?.CurrentSkinId ?? "");
        return own;
    }

    /// <summary>All racers as they stand now, the first one ahead.</summary>
    public static List<MultiplayUser> GetCurrentRankList(MultiplayGameInfo game) => game.RankAt(PlayTime(game), GetPlayer(game));

    /// <summary>The stage of a racer at this time of the race.</summary>
    public static int StageOf(MultiplayGameInfo game, MultiplayUser racer, double now) => racer.UserId == game.UserId ? game.InGameInfo!.OwnStage() : racer.StageAt(now);

    // ---- the season's lantern ----

    /// <summary>Who plays through the end of a season is in the next one without a new start, and has yet to get its lantern.</summary>
    public void GoOnTo(CommonMultiPlayInfoData season)
    {
        if (season.Id != MultiplaySeasonId) (MultiplaySeasonId, ProvideSeasonEquipment) = (season.Id, false);
    }

    /// <summary>Everybody who may race gets it, once a season.</summary>
    public void AskForLantern()
    {
        if (ProvideSeasonEquipment || MultiplaySeasonId <= 0 || !Player.HasOpened(Define.ContentsUnlockType.MultiMode)) return;
        NetworkManager.Instance.Request("outgame/provide-season-equipment", new SeasonEquipmentProvide { SeasonId = MultiplaySeasonId });
    }

    // ---- the way up ----

    /// <summary>Points are there, missions are still to be drawn.</summary>
    public bool CheckPromoteRankMission() => userSeasonInfo?.HasPromotionPoints() == true && rankMissions.Count == 0;
    /// <summary>The better of this season's league and the best one ever; the highest has the smallest number.</summary>
    public int GetMaxTier() => userSeasonInfo is { Tier: > 0 } season && (BestTier == 0 || season.Tier < BestTier) ? season.Tier : BestTier;
    public bool IsPossiblePromoteTier() => userSeasonInfo?.CanMoveUp(rankMissions) == true;
}
