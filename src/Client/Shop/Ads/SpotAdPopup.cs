/*
 * Shows one offer, to be had for a video or for a price, and keeps the marks that decide when the
 * lobby may make the next. Setup starts the general pause, looks up the offer and its reward,
 * marks it as made today and fills the popup. A video goes through AD.Show, whose callbacks show
 * the reward or free the offer again. Buying only sends a request;
 * ReceivePacketHandler.SpotAdReward closes the popup on a good answer.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>A one-time offer that the lobby makes to who has done enough today: for a video or for a price.</summary>
[UIResourceKey("Prefab/Lobby/Spot_Ad_Popup")]
public sealed class SpotAdPopup : UIBasePopup
{
    private ItemSlot[] _items = [];
    private ButtonController _buyBtn = null!;
    [NotCloned] private SpotAdData? _spotAdData;
    [NotCloned] private SpotAdRewardData? _rewardData;

    // ---- when the lobby may make another one ----

    private const int Fresh = 1, WasMade = -1;
    private const string AfterLeaving = "SPOT_MISSION_POPUP_DELAY_KEY", AfterAny = "SPOT_MISSION_COMMON_POPUP_DELAY_KEY";

    private static string DayKey(int offer) => "SPOT_MISSION_POPUP_ACTIVE_KEY_" + offer.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Stores the moment the pause ends, not its length: at time 1000 with a value of 60 it keeps
    /// 1060, and IsOver has only to compare. A new call for the same key replaces the old end.
    /// </summary>
    private static void WaitFor(string key, Global_Data seconds)
    {
        Cookie.SetDouble(key, TimeManager.GetCurrntUTCTime() + Table.Get<TableGlobalData>().GetGlobalDataValue(seconds));
        Cookie.Save();
    }

    /// <summary>Whether the player has rested from offers for long enough.</summary>
    public static bool IsAllowed => IsOver(AfterLeaving) && IsOver(AfterAny);

    private static bool IsOver(string key) => Cookie.GetDouble(key) <= TimeManager.GetCurrntUTCTime();

    /// <summary>An offer is made once a day. One whose video was left early may come again.</summary>
    public static bool IsFresh(int offer) => DailyResetData.GetValue(DayKey(offer), Fresh) != WasMade;

    public static void MayComeAgain(int offer) => DailyResetData.SetValue(DayKey(offer), Fresh);

    // ---- the offer ----

    public void Setup(LocalResponse.SpotAdSetting spotAdSetting)
    {
        // Starts before the lookups, so an offer that cannot be shown holds off the next one too.
        WaitFor(AfterAny, Global_Data.SPOT_AD_POPUP_COOLTIME);
        _spotAdData = Table.Get<TableSpotAd>().GetData(spotAdSetting.SpotAdId);
        var rewards = _spotAdData == null ? null : Table.Get<TableSpotAdReward>().GetGoldRewardProb(_spotAdData.Prob);
        // An unknown offer leaves the rewards null, so the one check below catches a missing offer
        // and a missing reward alike.
        _rewardData = rewards?.Find(row => row.Id == spotAdSetting.PickProbId);
        if (_spotAdData == null || _rewardData == null)
        {
            Log.Error($"there is no offer {spotAdSetting.SpotAdId} with {spotAdSetting.PickProbId}");
            Close();
            return;
        }

        // Marked only once both rows are found, so a broken offer is not used up for the day.
        DailyResetData.SetValue(DayKey(_spotAdData.Id), WasMade);
        ItemSlot.Fill(_items, DslUtil.ParseItemForm(_rewardData.Reward));
        if (DslUtil.ParseItemForm(_rewardData.Price) is [var price, ..]) _buyBtn.Offer(price);
        _buyBtn._btnAction = OnClickBuyItem;
    }

    public void OnClickAdShow()
    {
        if (_spotAdData is not { } offer) return;
        var ad = Table.Get<TableAd>().GetData(offer.AdId);
        AD.Show(ad, Reward, isIngame: true, LeaveEarly, value: offer.Id.ToString(CultureInfo.InvariantCulture));

        void Reward(LocalResponse.AdReward answer)
        {
            UIManager.Instance.SetCommonReward(answer.Reward);
            Close();
        }

        void LeaveEarly()
        {
            MayComeAgain(offer.Id);
            // A second pause beside the one from Setup. IsAllowed wants both to be over, so the
            // later end decides.
            WaitFor(AfterLeaving, Global_Data.SPOT_AD_POPUP_DELAY);
            Close();
        }
    }

    public void OnClickBuyItem()
    {
        var price = DslUtil.ParseItemForm(_rewardData?.Price ?? "");
        if (_spotAdData == null || !util.EnoughItems(price, util.MessageType.Toast)) return;
        NetworkManager.Instance.Request("outgame/spotad-reward", new SpotAdReward { SpotAdId = _spotAdData.Id });
    }

    /// <summary>It does not come again today: leaving it asks first.</summary>
    public void OnClickClose() => MessageBoxConfirm.Ask("OK팝업_스팟광고_닫기확인", Close);

    public override bool OnPreBack()
    {
        OnClickClose();
        return false;
    }
}
