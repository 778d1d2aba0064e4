namespace Vantor.Model;

// What the player owns, as it travels in messages: the member names are the protocol. In every list of the player a list
// or text that was not sent is empty; only where its absence says something can a member be null.

public sealed class UserItem
{
    public long Seq { get; set; }
    public Define.ITEM_TYPE ItemType { get; set; }
    public string ItemId { get; set; } = "";
    /// <summary>An empty stack takes no room in the inventory.</summary>
    public long Count { get; set; }
    /// <summary>In an answer: the stack is gone.</summary>
    public bool Removed { get; set; }
    /// <summary>Seconds since 1970; -1 for a stack that is only shown.</summary>
    public long CreateTime { get; set; }
    /// <summary>Of a gem: the <see cref="UserEquipment.Seq"/> that it is mounted on, 0 when loose.</summary>
    public long EquipmentIndex { get; set; }
    /// <summary>Of a gem: seconds since 1970 until which its special ability acts.</summary>
    public long SpecialAbilityTime { get; set; }
    /// <summary>Of a gem: a gem without a special ability stops acting at 0.</summary>
    public long Durability { get; set; }
}

public sealed class UserCurrency
{
    public long Gold { get; set; }
    public long Cash { get; set; }
    public long PaidCash { get; set; }
    public long Stamina { get; set; }
    public DateTime StaminaLastChargeTime { get; set; } = DateTime.UtcNow;
}

public sealed class UserCharacter
{
    public int Level { get; set; }
    public int Id { get; set; }
    public string CurrentSkinId { get; set; } = "";
}

public sealed class UserCharacterSkin
{
    public string SkinId { get; set; } = "";
}

public sealed class UserSnackUnlock
{
    public long UserId { get; set; }
    public int InstanceBuffType { get; set; }
}

public sealed class UserTutorial
{
    public string Id { get; set; } = "";
}

public sealed class UserEquipmentSlot
{
    public EquipmentType Type { get; set; }
    /// <summary>0 to 2; the season slot is alone.</summary>
    public int Index { get; set; }
    /// <summary>The piece worn here, 0 for none.</summary>
    public long EquipmentSeqId { get; set; }
}

public sealed class UserCraft
{
    public string CraftId { get; set; } = "";
    /// <summary>In the recipe's current day or week.</summary>
    public int Count { get; set; }
    public DateTime UpdateDate { get; set; }
}

public sealed class UserShopInfo
{
    public long UserId { get; set; }
    public string Id { get; set; } = "";
    /// <summary>Bought in the product's current period.</summary>
    public int Count { get; set; }
    public DateTime UpdateTime { get; set; }
}

/// <summary>How many draws of a gacha have passed without its best prize.</summary>
public sealed class UserShopCeilingInfo
{
    public long UserId { get; set; }
    public string Id { get; set; } = "";
    public int Count { get; set; }
}

public sealed class UserShopMontylyInfo
{
    public long UserId { get; set; }
    public string Id { get; set; } = "";
    /// <summary>Today's share was taken.</summary>
    public bool Rewarded { get; set; }
    public DateTime ExpireDate { get; set; }
}

public sealed class UserAdInfo
{
    public long UserId { get; set; }
    public string AdId { get; set; } = "";
    public int Count { get; set; }
    public DateTime? Begin { get; set; }
    public DateTime? RewardDate { get; set; }
}

/// <summary>An offer that the lobby has made by itself.</summary>
public sealed class UserSpotAdRewrad
{
    public long UserId { get; set; }
    public int Id { get; set; }
    /// <summary>The row of <see cref="TableSpotAdReward"/> that is offered.</summary>
    public int ProbId { get; set; }
    public bool IsReward { get; set; }
}
