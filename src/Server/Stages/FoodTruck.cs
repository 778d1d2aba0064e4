using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>
/// The truck cooks one snack for nothing, and one more for who pays for the special. Each can be sent back once for badges.
/// </summary>
internal static class FoodTruck
{
    public static ResponseHeader Cook(Player player, GachaCook request)
    {
        var run = StageEndpoints.NeedRunOn(player, StageType.Cook);
        Refusal.Unless(run.CanOrderSnack(), ResultCode.InvalidIngameInfo);
        if (request.isRetry)
        {
            Refusal.Unless(run.FoodGachaId != null && run.FoodRetryCount > 0, ResultCode.InvalidIngameInfo);
            run.PayBadges(run.GetBadgePrice(ChapterOptionInfoType.VendingMachineGachaPrice));
            run.FoodRetryCount--;
        }
        else
        {
            Refusal.Unless(run.FoodGachaId == null, ResultCode.InvalidIngameInfo);
        }

        var sheet = DslUtil.ParseYamlStageRewardInfo(run.Chapter().RewardInfo)?.VendingMachine ?? 0;
        // One of two is another snack than the one that was sent back.
        var other = Offers.Snacks(run, player.Info, sheet, count: 2, player.Dice).Find(snack => snack != run.FoodGachaId);
        run.FoodGachaId = other ?? run.FoodGachaId ?? throw new Refusal(ResultCode.NotFoundTableData);
        return new LocalResponse.GachaCook
        {
            InstanceBuffId = run.FoodGachaId,
            TotalIngameBadge = run.IngameBadge,
            RetryCount = run.FoodRetryCount,
        };
    }

    public static ResponseHeader Take(Player player, GachaGetCook request)
    {
        var run = StageEndpoints.NeedRunOn(player, StageType.Cook);
        Refusal.Unless(run.FoodGachaId != null, ResultCode.InvalidIngameInfo);
        var snack = player.GainSnack(run.FoodGachaId!);
        run.FoodGachaId = null;
        run.FoodGachaCount++;
        run.isGetCookTruck = !run.CanOrderSnack();
        return new LocalResponse.GachaGetCook { UserInstanceBuffInfo = snack, TotalGachaCount = run.FoodGachaCount };
    }
}
