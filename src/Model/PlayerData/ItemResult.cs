namespace Vantor.Model;

/// <summary>What an operation changed, as the server now holds it, and what it granted, for display.</summary>
public sealed class ItemResult
{
    /// <summary>To be shown only; the player changes by the members below.</summary>
    public List<ItemForm> RewardList { get; set; } = [];
    /// <summary>Without it the pass and both kinds of experience below are not applied either.</summary>
    public UserCurrency? Currency { get; set; }
    public List<UserItem>? ItemList { get; set; } = [];
    public List<UserEquipment>? EquipmentList { get; set; } = [];
    public UserBattlePass? BattlePass { get; set; }
    public List<UserSnackUnlock>? SnackUnlockList { get; set; } = [];
    /// <summary>The total, not the gain.</summary>
    public int UserExp { get; set; }
    /// <summary>The total, not the gain; 0 when none was sent.</summary>
    public int SeasonExp { get; set; }
    public List<UserMission>? missionList { get; set; } = [];
}
