using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>Rewarded videos: so many a day, with a pause between two. The client says that it was watched, the server what for.</summary>
internal static class Ads
{
    public static void Register(GameApi api)
    {
        api.On<GetAdList>("ad/callback", (player, _) => new LocalResponse.GetAdList { AdList = Refresh(player) });
        api.On<StartAd>("ad/start/{id}", Start);
        api.On<AdReward>("ad/reward/{id}", Reward);
        api.On<UseCurrencyAdReward>("ad/use-currency-adreward", PayInstead);
    }

    /// <summary>A record for every ad: the client counts no view of an ad that it was not told of.</summary>
    private static List<UserAdInfo> Refresh(Player player)
    {
        var known = player.Ads.ToDictionary(ad => ad.AdId);
        player.Ads = Table.Get<TableAd>().GetRows().ConvertAll(row =>
            known.TryGetValue(row.Id, out var ad) && ad.Begin?.Date == player.Now.Date ? ad : new UserAdInfo { UserId = player.Info.UserId, AdId = row.Id });
        return player.Ads;
    }

    private static (AdData Row, UserAdInfo Ad) Find(Player player, string id)
    {
        var row = Table.Get<TableAd>().GetData(id) ?? throw new Refusal(ResultCode.NotFoundAdData);
        var ad = Refresh(player).Find(ad => ad.AdId == id)!;
        Refusal.Unless(row.AdvertisePickCount < 0 || ad.Count < row.AdvertisePickCount + player.Info.GetExtraViews(row), ResultCode.NotAllowedWatchAdAnymore);
        Refusal.Unless(row.GetNextView(ad, player.Now) == null, ResultCode.NotAllowAdDelayTime);
        return (row, ad);
    }

    private static int CountLeft(AdData row, UserAdInfo ad) => row.AdvertisePickCount == -1 ? -1 : row.AdvertisePickCount - ad.Count;

    /// <summary>The tables can switch videos off, and can let a missing one pay. Clients then ask for the reward at once.</summary>
    private static bool PaysWithoutVideo => Table.Get<TableAdmobId>().GetRows() is [{ AdmobAndroidUnitId: "-1" }, ..]
        || Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.LOAD_AD_FAIL_SKIP_ANDROID) == 1;

    /// <summary>A refusal is part of the answer here: the client shows that there is no video, and goes on.</summary>
    private static ResponseHeader Start(Player player, StartAd request, string id)
    {
        try
        {
            var (row, ad) = Find(player, id);
            ad.Begin = player.Now;
            return new LocalResponse.StartAd { AdId = id, Remained = CountLeft(row, ad) };
        }
        catch (Refusal refusal)
        {
            return new LocalResponse.StartAd { AdId = id, ResultCode = refusal.Code };
        }
    }

    private static ResponseHeader Reward(Player player, AdReward request, string id)
    {
        var (row, ad) = Find(player, id);
        Refusal.Unless(PaysWithoutVideo || ad.Begin != null && (ad.RewardDate == null || ad.RewardDate < ad.Begin), ResultCode.CannotRewardWithoutAd);
        ad.Begin ??= player.Now;
        (ad.Count, ad.RewardDate) = (ad.Count + 1, player.Now);
        MissionRules.Count(player, StatisticType.Ad);
        var ledger = new Ledger(player);
        if (row.RewardType == AdRewardType.SpotAd) ledger.Give(SpotOffers.Take(player, DslUtil.Number(request.Value)).Gift.Reward);
        return Give(player, row, ad, ledger);
    }

    private static ResponseHeader PayInstead(Player player, UseCurrencyAdReward request)
    {
        var row = Table.Get<TableAd>().GetData(request.AdId) ?? throw new Refusal(ResultCode.NotFoundAdData);
        var price = Table.Get<TableIngameAdSetting>().GetRows().Find(offer => offer.AdId == row.Id && offer.NeedItem != "-1") ?? throw new Refusal(ResultCode.NotFoundAdData);
        return Give(player, row, Refresh(player).Find(ad => ad.AdId == row.Id)!, new Ledger(player).Take(price.NeedItem));
    }

    private static LocalResponse.AdReward Give(Player player, AdData row, UserAdInfo ad, Ledger ledger)
    {
        var added = 0;
        // What an offer of the shop shows is what it gives.
        if (row.RewardType == AdRewardType.Gacha) TreasureBoxes.Draw(player, Table.Get<TableGachaShopData>().GetRows().Find(draw => draw.AdId == row.Id) ?? throw new Refusal(ResultCode.NotFoundGachaAdId), ledger);
        else if (row.RewardType == AdRewardType.ShopBuy) ledger.Give(Table.Get<TableShopData>().GetRows().Find(product => product.AdId == row.Id)?.Reward ?? throw new Refusal(ResultCode.NotFoundShopProduct));
        else if (row.RewardType is AdRewardType.InGame_StartBadge or AdRewardType.InGame_VendingMachineCook or AdRewardType.InGame_RestRecoveryHp
            or AdRewardType.InGame_EventSkip or AdRewardType.InGame_BattleRestart) added = RunAds.Grant(player, row.RewardType);
        else if (row.RewardType == AdRewardType.Attendance) Attendance.MakeUpDay(player);
        else if (row.RewardType == AdRewardType.SpecialSupriseGift) ledger.Give(GiftOf(ad.Count));
        else if (row.RewardInfo != "-1") ledger.Give(row.RewardInfo);
        return new() { AdId = row.Id, Reward = ledger.Result, Remained = CountLeft(row, ad), ChangeAdInfo = ad, AddValue = added };
    }

    /// <summary>The daily surprise grows with each view.</summary>
    private static string GiftOf(int view) =>
        Table.Get<TableSpecialAdRewardData>().GetRows() is { Count: > 0 } gifts ? gifts[Math.Min(view, gifts.Count) - 1].RewardInfo : "-1";
}
