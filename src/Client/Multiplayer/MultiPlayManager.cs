namespace Vantor.Client;

/// <summary>Where the player stands in the season's race.</summary>
public sealed partial class MultiPlayManager : SingletonGameObject<MultiPlayManager>
{
    /// <summary>The player's record of this season and of the one before.</summary>
    public UserSeasonInfo? userSeasonInfo, userPrevSeasonInfo;
    public int MultiplaySeasonId;
    public int MultiPlaySeasonExp;
    public int MultiplayRiftGrade, MultiplayRiftPoint;
    /// <summary>What the player has last seen of them.</summary>
    public int beforeGrade, beforePoint;
    /// <summary>At most one for each door.</summary>
    public List<MultiplayGameInfo> MultiplayGameInfo = [];
    public bool ProvideSeasonEquipment;
    public List<UserMission> rankMissions = [];
    public FriendlyGameRoom? FriendlyGameRoom;
}
