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
        {
            bool isOfToday = known.TryGetValue(row.Id, out var ad) && ad.Begin?.Date == player.Now.Date;
            // A video that began before midnight is still paid.
            var begun = ad?.RewardDate >= ad?.Begin ? null : ad?.Begin;
            return isOfToday ? ad! : new UserAdInfo { UserId = player.Info.UserId, AdId = row.Id, Begin = begun };
        });
        return player.Ads;
    }

    private static (AdData Row, UserAdInfo Ad) Find(Player player, string id)
    {
        var row = Table.Get<TableAd>().GetData(id) ?? throw new Refusal(ResultCode.NotFoundAdData);
        var ad = Refresh(player).Find(ad => ad.AdId == id)!;
        int limit = player.Info.GetDailyViews(row);
        Refusal.Unless(limit < 0 || ad.Count < limit, ResultCode.NotAllowedWatchAdAnymore);
        Refusal.Unless(row.GetNextView(ad, player.Now) == null, ResultCode.NotAllowAdDelayTime);
        return (row, ad);
    }

    /// <summary>-1 for an ad without a daily limit.</summary>
    private static int CountLeft(AdData row, UserAdInfo ad) =>
        row.AdvertisePickCount < 0 ? -1 : row.AdvertisePickCount - ad.Count;

    /// <summary>The tables can switch videos off, and can let a missing one pay. Clients then ask for the reward at once.</summary>
    private static bool PaysWithoutVideo =>
        Table.Get<TableAdmobId>().GetRows() is [{ AdmobAndroidUnitId: "-1" }, ..]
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
        bool isBegun = ad.Begin != null && (ad.RewardDate == null || ad.RewardDate < ad.Begin);
        Refusal.Unless(isBegun || PaysWithoutVideo, ResultCode.CannotRewardWithoutAd);

        ad.Begin = player.Now;
        ad.Count++;
        ad.RewardDate = player.Now;
        MissionRules.Count(player, StatisticType.Ad);

        var ledger = new Ledger(player);
        if (row.RewardType == AdRewardType.SpotAd)
        {
            var (_, gift) = SpotOffers.Take(player, DslUtil.Number(request.Value));
            ledger.Give(gift.Reward);
        }
        return Give(player, row, ad, ledger);
    }

    /// <summary>The reward without the video, for a price.</summary>
    private static ResponseHeader PayInstead(Player player, UseCurrencyAdReward request)
    {
        var row = Table.Get<TableAd>().GetData(request.AdId) ?? throw new Refusal(ResultCode.NotFoundAdData);
        var price = Table.Get<TableIngameAdSetting>().GetRows().Find(offer => offer.AdId == row.Id && offer.NeedItem != "-1")
            ?? throw new Refusal(ResultCode.NotFoundAdData);
        var ad = Refresh(player).Find(ad => ad.AdId == row.Id)!;
        return Give(player, row, ad, new Ledger(player).Take(price.NeedItem));
    }

    private static LocalResponse.AdReward Give(Player player, AdData row, UserAdInfo ad, Ledger ledger)
    {
        var added = 0;
        switch (row.RewardType)
        {
            // What an offer of the shop shows is what it gives.
            case AdRewardType.Gacha:
                var draw = Table.Get<TableGachaShopData>().GetRows().Find(draw => draw.AdId == row.Id);
                TreasureBoxes.Draw(player, draw ?? throw new Refusal(ResultCode.NotFoundGachaAdId), ledger);
                break;
            case AdRewardType.ShopBuy:
                var product = Table.Get<TableShopData>().GetRows().Find(product => product.AdId == row.Id);
                ledger.Give(product?.Reward ?? throw new Refusal(ResultCode.NotFoundShopProduct));
                break;
            case AdRewardType.InGame_StartBadge:
            case AdRewardType.InGame_VendingMachineCook:
            case AdRewardType.InGame_RestRecoveryHp:
            case AdRewardType.InGame_EventSkip:
            case AdRewardType.InGame_BattleRestart:
                added = RunAds.Grant(player, row.RewardType);
                break;
            case AdRewardType.Attendance:
                Attendance.MakeUpDay(player);
                break;
            case AdRewardType.SpecialSupriseGift:
                ledger.Give(GiftOf(ad.Count));
                break;
            default:
                if (row.RewardInfo != "-1") ledger.Give(row.RewardInfo);
                break;
        }
        return new()
        {
            AdId = row.Id,
            Reward = ledger.Result,
            Remained = CountLeft(row, ad),
            ChangeAdInfo = ad,
            AddValue = added,
        };
    }

    /// <summary>The daily surprise grows with each view.</summary>
    private static string GiftOf(int view) =>
        Table.Get<TableSpecialAdRewardData>().GetRows() is { Count: > 0 } gifts
            ? gifts[Math.Min(view, gifts.Count) - 1].RewardInfo
            : "-1";
}
