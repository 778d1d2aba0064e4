/*
 * Keeps one record per lobby offer in the player's list, and every step here goes by it. Ask makes
 * the record when the offer is first shown and stores the drawn gift's id in it, so later calls
 * show the same gift without a new draw. Take closes the record and hands back the gift; Buy
 * builds on it to charge the price and give the reward, so it is refused unless Ask came before.
 */
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>Offers that the lobby makes by itself: each once, with a gift drawn when it is first shown.</summary>
internal static class SpotOffers
{
    public static ResponseHeader Ask(Player player, SpotAdSetting request)
    {
        var offer = Table.Get<TableSpotAd>().GetData(request.SpotAdId);
        var known = player.Info.UserSpotAdRewards.Find(spot => spot.Id == request.SpotAdId);
        var gifts = offer == null ? null : Table.Get<TableSpotAdReward>().GetGoldRewardProb(offer.Prob);
        // An offer that was already taken, is not in the table or has no gifts gets an answer with
        // only its id.
        if (known is { IsReward: true } || gifts is not { Count: > 0 })
            return new LocalResponse.SpotAdSetting { SpotAdId = request.SpotAdId };

        if (known == null)
        {
            var gift = player.Dice.PickWeighted(gifts, gift => gift.Prob);
            known = new() { UserId = player.Info.UserId, Id = request.SpotAdId, ProbId = gift.Id };
            player.Info.UserSpotAdRewards.Add(known);
        }
        return new LocalResponse.SpotAdSetting
        {
            ShowPopup = true,
            SpotAdId = known.Id,
            PickProbId = known.ProbId,
            SpotAdInfo = known,
        };
    }

    /// <summary>Sells the gift. Who watches the video instead gets it from <see cref="Ads"/>.</summary>
    public static ResponseHeader Buy(Player player, SpotAdReward request)
    {
        var (spot, gift) = Take(player, request.SpotAdId);
        var ledger = new Ledger(player).Take(gift.Price).Give(gift.Reward);
        return new LocalResponse.SpotAdReward { Reward = ledger.Result, SpotAdInfo = spot };
    }

    /// <summary>Ends an offer, and tells what its gift is.</summary>
    public static (UserSpotAdRewrad Spot, SpotAdRewardData Gift) Take(Player player, int id)
    {
        var spot = player.Info.UserSpotAdRewards.Find(spot => spot.Id == id && !spot.IsReward)
            ?? throw new Refusal(ResultCode.NotFoundAdSpot);
        // The record holds only the gift's id, so price and reward are read from the table again.
        var gifts = Table.Get<TableSpotAdReward>().GetGoldRewardProb(Table.Get<TableSpotAd>().GetData(id)?.Prob ?? "");
        var gift = gifts?.Find(gift => gift.Id == spot.ProbId) ?? throw new Refusal(ResultCode.NotFoundAdSpot);
        // Marked only after both lookups succeed, so a refusal above leaves the offer open.
        spot.IsReward = true;
        return (spot, gift);
    }
}
