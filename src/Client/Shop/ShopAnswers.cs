/*
 * Applies the answers about shop, crafting and videos to the player's data, then redraws the views
 * that are open. Handlers that grant something update their counters first and then call
 * ApplyPurchase, whose redraw of the shop reads those counters. The shop list and the monthly list
 * are taken in whatever the result code; the other answers change data only when IsGood accepts
 * it. Views are looked up when the answer comes, and skipped when they are not open.
 */
namespace Vantor.Client;

// What is bought, crafted and watched, and how often it was today.
public static partial class ReceivePacketHandler
{
    /// <summary>A failing answer counts as today's too: the shop would ask each minute otherwise.</summary>
    public static void ShopInfoList(LocalResponse.ShopInfoList answer, ProtocolEnum.ResultCode result)
    {
        Data.AddDailyResetTime("shopinfo");
        Data.RefreshShopInfo(answer.ShopList);
        Data.RefreshShopCeilingInfo(answer.ShopCeilingList);
        Shop?.RefreshContent();
    }

    /// <summary>
    /// The result code is not asked here: the list is handed on and the shop redrawn also after a
    /// failure.
    /// </summary>
    public static void ShopMonthlyInfo(LocalResponse.ShopMonthlyInfo answer, ProtocolEnum.ResultCode result)
    {
        Player.RefreshMonthlyInfo(answer.ShopMonthlyInfos);
        Shop?.RefreshContent();
    }

    public static void ShopRefreshMonthly(LocalResponse.ShopRefreshMonthly answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result) && answer.ShopMonthlyInfo != null) Player.RefreshMonthlyInfo([answer.ShopMonthlyInfo]);
    }

    public static void GetCraftList(LocalResponse.GetCraftList answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The day's mark is set only after a good answer, unlike that of the shop list, which is
        // set in either case.
        Data.AddDailyResetTime("GetCraftList");
        Player.CraftList = answer.CraftList;
    }

    public static void GetAdList(LocalResponse.GetAdList answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Data.RefreshAdList(answer.AdList);
        Data.AddDailyResetTime("GetAdList");
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    public static void StartAd(LocalResponse.StartAd answer, ProtocolEnum.ResultCode result)
    {
        // Only a refusal needs a word to the player; a good start changes nothing here.
        if (!IsGood(result)) MessageBoxConfirm.Notify("EMERGENCY_AD");
    }

    public static void AdReward(LocalResponse.AdReward answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result))
        {
            Log.Error("AdReward: " + result);
            return;
        }
        util.UpdateMissionList(answer.Missions);
        // Comes before ApplyPurchase, because the shop it redraws reads the watch counts from
        // Data.AdList. In the other order the slot would still show the old count.
        Data.UpdateAdList([answer.ChangeAdInfo]);
        ApplyPurchase(answer.Reward);
        UIManager.Instance.FindPopup<IngameAdConfirmPopup>()?.Rewarded();
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    public static void ShopBuy(LocalResponse.ShopBuy answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The answer may come without a shop record. When there is one, it goes in before
        // ApplyPurchase redraws the shelves.
        if (answer.ShopInfo != null) Data.RefreshShopInfo([answer.ShopInfo]);
        ApplyPurchase(answer.ItemResult);
        UIManager.Instance.FindPopup<StaminaPopup>()?.Setup();
        UIManager.Instance.SetCommonReward(answer.ItemResult);
    }

    public static void ShopMonthlyReward(LocalResponse.ShopMonthlyReward answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        if (answer.ShopMonthlyInfo != null) Player.RefreshMonthlyInfo([answer.ShopMonthlyInfo]);
        ApplyPurchase(answer.ItemResult);
        UIManager.Instance.SetCommonReward(answer.ItemResult);
    }

    /// <summary>
    /// Hands back the task of the opening popup, so that a caller can wait for it; after a failure
    /// it is a finished one. The popup shows the things itself, so SetCommonReward is not called.
    /// </summary>
    public static Task ShopGacha(LocalResponse.ShopGacha answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return Task.CompletedTask;
        if (answer.ShopInfo != null) Data.RefreshShopCeilingInfo([answer.ShopInfo]);
        ApplyPurchase(answer.ItemResult);
        return ShopGachaPopup.Open(answer.GachaId, answer.ItemResult);
    }

    public static void SpotAdSetting(LocalResponse.SpotAdSetting answer, ProtocolEnum.ResultCode result)
    {
        // An offer that is not to be shown leaves the held list alone. The others are merged into
        // it, matched by Id.
        if (IsGood(result) && answer.ShowPopup) Player.UserSpotAdRewards.Merge(answer.SpotAdInfo, held => held.Id);
    }

    public static void SpotAdReward(LocalResponse.SpotAdReward answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Player.UserSpotAdRewards.Merge(answer.SpotAdInfo, held => held.Id);
        ApplyPurchase(answer.Reward);
        if (UIManager.Instance.FindPopup<SpotAdPopup>() is { } offer)
        {
            SpotAdPopup.MayComeAgain(answer.SpotAdInfo.Id);
            offer.Close();
        }
        UIManager.Instance.SetCommonReward(answer.Reward);
    }

    private static ShopRoot? Shop => UIManager.Instance.FindPopup<ShopRoot>();

    /// <summary>
    /// The reward is taken first, so that the amounts and goods drawn afterwards already count it.
    /// Without an open shop, taking it is all that happens.
    /// </summary>
    private static void ApplyPurchase(ItemResult result)
    {
        TakeReward(result);
        Shop?.SetupHud();
        Shop?.RefreshContent();
    }
}
