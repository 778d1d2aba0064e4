/*
 * Defines the requests and answers for purchases, draws, monthly packages and ads. Requests sit in
 * Vantor and answers in Vantor.LocalResponse under the same class name, so a file importing both
 * must qualify them. A name found in both namespaces has LockPacket on both classes or on neither;
 * keep the two in step when changing one. Lists and results start as empty objects, while the
 * nullable members start as null and need a check before use.
 */
using Vantor.Model;

namespace Vantor
{
    [LockPacket] public sealed class ShopInfoList : RequestHeader;
    [LockPacket] public sealed class ShopMonthlyInfo : RequestHeader;

    [LockPacket]
    public sealed class ShopBuy : RequestHeader
    {
        /// <summary>The slot, package or monthly package; none for stamina.</summary>
        public string? TableId { get; set; }
        /// <summary>The product.</summary>
        public string ShopId { get; set; } = "";
    }

    [LockPacket]
    public sealed class ShopGacha : RequestHeader
    {
        public string TableId { get; set; } = "";
        /// <summary>One draw or several.</summary>
        public string GachaId { get; set; } = "";
    }

    [LockPacket]
    public sealed class ShopMonthlyReward : RequestHeader
    {
        public string GroupId { get; set; } = "";
    }

    public sealed class GetAdList : RequestHeader;
    /// <summary>
    /// Has no field for an ad id: the caller learns it from AdId in the answer.
    /// </summary>
    [LockPacket] public sealed class StartAd : RequestHeader;

    [LockPacket]
    public sealed class AdReward : RequestHeader
    {
        /// <summary>The spot offer that the video is for.</summary>
        public string? Value { get; set; }
    }

    [LockPacket]
    public sealed class UseCurrencyAdReward : RequestHeader
    {
        public string AdId { get; set; } = "";
    }

    [LockPacket]
    public sealed class SpotAdSetting : RequestHeader
    {
        /// <summary>
        /// A number, unlike the text AdId of the other ads, so the two kinds of id can't stand in
        /// for each other. Left unset it is 0.
        /// </summary>
        public int SpotAdId { get; set; }
    }

    [LockPacket]
    public sealed class SpotAdReward : RequestHeader
    {
        public bool UseAd { get; set; }
        public int SpotAdId { get; set; }
    }
}

namespace Vantor.LocalResponse
{
    [LockPacket]
    public sealed class ShopInfoList : ResponseHeader
    {
        public List<UserShopInfo> ShopList { get; set; } = [];
        public List<UserShopCeilingInfo> ShopCeilingList { get; set; } = [];
    }

    [LockPacket]
    public sealed class ShopMonthlyInfo : ResponseHeader
    {
        public List<UserShopMontylyInfo> ShopMonthlyInfos { get; set; } = [];
    }

    [LockPacket]
    public sealed class ShopBuy : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserShopInfo? ShopInfo { get; set; }
    }

    [LockPacket]
    public sealed class ShopGacha : ResponseHeader
    {
        public string GachaId { get; set; } = "";
        public ItemResult ItemResult { get; set; } = new();
        /// <summary>
        /// Same property name as in ShopBuy but another record: this is the type that ShopInfoList
        /// returns in ShopCeilingList, so it updates that list and not ShopList.
        /// </summary>
        public UserShopCeilingInfo? ShopInfo { get; set; }
    }

    [LockPacket]
    public sealed class ShopMonthlyReward : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserShopMontylyInfo? ShopMonthlyInfo { get; set; }
    }

    public sealed class ShopRefreshMonthly : ResponseHeader
    {
        /// <summary>
        /// The record type that ShopMonthlyReward also answers with, but with no ItemResult beside
        /// it, so this message reports a state and no gain.
        /// </summary>
        public UserShopMontylyInfo? ShopMonthlyInfo { get; set; }
    }

    public sealed class GetAdList : ResponseHeader
    {
        public List<UserAdInfo> AdList { get; set; } = [];
    }

    [LockPacket]
    public sealed class StartAd : ResponseHeader
    {
        public string AdId { get; set; } = "";
        public int Remained { get; set; }
    }

    [LockPacket]
    public sealed class AdReward : ResponseHeader
    {
        public string AdId { get; set; } = "";
        public ItemResult Reward { get; set; } = new();
        public int Remained { get; set; }
        /// <summary>
        /// One record of the type that GetAdList returns in bulk, so a receiver can replace a
        /// single entry of its list without asking for the whole again.
        /// </summary>
        public UserAdInfo ChangeAdInfo { get; set; } = new();
        /// <summary>Badges, for a run.</summary>
        public int AddValue { get; set; }
        public List<UserMission> Missions { get; set; } = [];
    }

    [LockPacket]
    public sealed class SpotAdSetting : ResponseHeader
    {
        public bool ShowPopup { get; set; }
        public int SpotAdId { get; set; }
        /// <summary>The row whose offer is shown.</summary>
        public int PickProbId { get; set; }
        public UserSpotAdRewrad SpotAdInfo { get; set; } = new();
    }

    [LockPacket]
    public sealed class SpotAdReward : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
        /// <summary>
        /// The same type as in SpotAdSetting's answer, so both answers can refresh one stored
        /// state.
        /// </summary>
        public UserSpotAdRewrad SpotAdInfo { get; set; } = new();
    }
}
