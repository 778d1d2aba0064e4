using System.Globalization;

namespace Vantor.Model;

/// <summary>What the shop has for a player now: times, limits and chances. The client shows it, the server keeps to it.</summary>
public static class ShopRules
{
    // ---- times ----

    /// <summary>A moment of a sale; none for "-1" and for an empty cell.</summary>
    public static DateTime? ReadTime(string cell) =>
        cell is "" or "-1" ? null : DateTime.Parse(cell, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);

    public static bool IsOpen(this ShopSettingData tab, DateTime now) => IsWithin(tab.StartTime, tab.EndTime, now, default);

    /// <param name="closing">how long before its end a product is offered no more</param>
    public static bool IsOnSale(this ShopData product, DateTime now, TimeSpan closing = default) =>
        IsWithin(product.Start, product.End, now, closing);

    private static bool IsWithin(string start, string end, DateTime now, TimeSpan closing)
    {
        bool isTooEarly = ReadTime(start) > now;
        bool isOver = ReadTime(end) < now + closing;
        return !isTooEarly && !isOver;
    }

    /// <summary>A monthly package ends, and can be bought again, at a midnight.</summary>
    public static DateTime GetEnd(this ShopData package, UserShopInfo bought) => bought.UpdateTime.Date.AddDays(package.Day);

    // ---- videos ----

    /// <summary>How often an ad can be watched a day, -1 for any number: once more by who has a monthly package that names it.</summary>
    public static int GetDailyViews(this UserInfo player, AdData ad)
    {
        if (ad.AdvertisePickCount < 0) return -1;
        var packages = Table.Get<TableMonthlyPackageShopData>();
        bool isNamed = player.UserMonthlyInfo.Exists(held =>
            packages.GetPackageShopData_ByGroup(held.Id).Exists(row => row.AdId == ad.Id));
        return ad.AdvertisePickCount + (isNamed ? 1 : 0);
    }

    /// <summary>When the next view is allowed, if that is still to come.</summary>
    public static DateTime? GetNextView(this AdData ad, UserAdInfo watched, DateTime now)
    {
        // Without a pause nobody waits, even when this clock runs a little behind the server's.
        if (ad.Delay <= 0) return null;
        var next = watched.RewardDate?.AddSeconds(ad.Delay);
        return next > now ? next : null;
    }

    /// <summary>The same for an offer that speaks of days: when today's views are used up, the next one comes tomorrow.</summary>
    public static DateTime? GetNextDailyView(this UserInfo player, AdData ad, UserAdInfo watched, DateTime now)
    {
        int limit = player.GetDailyViews(ad);
        bool isUsedUp = limit >= 0 && watched.Count >= limit;
        return isUsedUp ? now.Date.AddDays(1) : ad.GetNextView(watched, now);
    }

    /// <summary>Whether an offer calls for attention: never watched, or to be watched again.
    /// An unlimited one calls only until its first view.</summary>
    public static bool IsViewReady(this UserInfo player, AdData ad, UserAdInfo watched, DateTime now)
    {
        if (watched.RewardDate == null) return true;
        return ad.GetNextView(watched, now) == null && watched.Count < player.GetDailyViews(ad);
    }

    // ---- chances ----

    /// <summary>
    /// All that a sheet of chances can give. Boxes are drawn from this list, and the player reads the same one: each row's
    /// chance is its share of all weights.
    /// </summary>
    public static List<RewardProbData> GetContent(string sheet)
    {
        var rows = Table.Get<TableRewardProb>().GetRewardProbData(sheet) ?? [];
        return rows.FindAll(row => row.Prob > 0 && row.Reward is not ("" or "-1"));
    }
}
