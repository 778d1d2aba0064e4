namespace Vantor.Client;

/// <summary>Where the player stands in the season's race.</summary>
public sealed partial class MultiPlayManager : SingletonGameObject<MultiPlayManager>
{
    public int MultiplaySeasonId;
    public int MultiPlaySeasonExp;
    public int MultiplayRiftGrade;
    public bool ProvideSeasonEquipment;
    public List<UserMission> rankMissions = [];
    public FriendlyGameRoom? FriendlyGameRoom;
}
