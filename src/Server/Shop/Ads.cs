using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

internal static class Ads
{
    /// <summary>A record for every ad: the client counts no view of an ad that it was not told of.</summary>
    public static List<UserAdInfo> Refresh(Player player)
    {
        var known = player.Ads.ToDictionary(ad => ad.AdId);
        player.Ads = Table.Get<TableAd>().GetRows().ConvertAll(row =>
            known.TryGetValue(row.Id, out var ad) && (ad.RewardDate ?? ad.Begin) is { } last && !IsNewPeriod(row, last, player.Now)
                ? ad
                : new UserAdInfo { UserId = player.Info.UserId, AdId = row.Id });
        return player.Ads;
    }

    private static bool IsNewPeriod(AdData row, DateTime last, DateTime now) => row.Reset.Length > 0 && ResetRules.GetNextReset(row.Reset, last) <= now;
}
