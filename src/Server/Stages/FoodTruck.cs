using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>The truck cooks one snack for nothing, another for badges, and the player takes the last one.</summary>
internal static class FoodTruck
{
    public static ResponseHeader Cook(Player player, GachaCook request)
    {
        var run = StageEndpoints.On(player, StageType.Cook);
        Refusal.Unless(run.FoodGachaCount == 0, ResultCode.InvalidIngameInfo);
        if (request.isRetry)
        {
            Refusal.Unless(run.FoodGachaId != null && run.FoodRetryCount > 0, ResultCode.InvalidIngameInfo);
            run.PayBadges(run.GetBadgePrice(ChapterOptionInfoType.VendingMachineGachaPrice));
            run.FoodRetryCount--;
        }
        else if (!RunAds.Use(player, AdRewardType.InGame_VendingMachineCook))
            Refusal.Unless(run.FoodGachaId == null, ResultCode.InvalidIngameInfo);

        var sheet = DslUtil.ParseYamlStageRewardInfo(run.Chapter().RewardInfo)?.VendingMachine ?? 0;
        run.FoodGachaId = Offers.Snacks(run, player.Info, sheet, 2, player.Dice).Find(snack => snack != run.FoodGachaId) ?? run.FoodGachaId ?? throw new Refusal(ResultCode.DataError);
        return new LocalResponse.GachaCook { InstanceBuffId = run.FoodGachaId, TotalIngameBadge = run.IngameBadge, RetryCount = run.FoodRetryCount };
    }

    public static ResponseHeader Take(Player player, GachaGetCook request)
    {
        var run = StageEndpoints.On(player, StageType.Cook);
        Refusal.Unless(run.FoodGachaId != null, ResultCode.InvalidIngameInfo);
        var snack = player.GainSnack(run.FoodGachaId!);
        (run.FoodGachaId, run.isGetCookTruck) = (null, true);
        return new LocalResponse.GachaGetCook { UserInstanceBuffInfo = snack, TotalGachaCount = ++run.FoodGachaCount };
    }
}
