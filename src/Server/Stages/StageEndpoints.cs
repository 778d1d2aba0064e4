/*
 * Ties the request paths of the stages without a battle to their handlers and holds the check on
 * the current stage's kind. FoodTruck and RestPlace call NeedRunOn before they change anything,
 * while the event handlers rely on the picks kept with the run.
 */
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>The stages of a run without a battle: events, the food truck and the rest place.</summary>
internal static class StageEndpoints
{
    public static void Register(GameApi api, Func<ChapterCommonInfoData, Encounter> encounters)
    {
        // Only this handler needs an object, because a choice can turn the event into a battle and
        // must then find its encounter. The same instance serves all players, so it must keep no
        // state of one player.
        api.On<EventButtonSelect>("ingame/event-button-select", new EventStage(encounters).Choose);
        api.On<EventGainCard>("ingame/event-gain-card", EventPicks.GainCard);
        api.On<EventChangeCard>("ingame/event-change-card", EventPicks.ChangeCard);
        api.On<EventReinforceCard>("ingame/event-reinforce-card", EventPicks.ReinforceCard);
        api.On<EventRemoveCard>("ingame/event-remove-card", EventPicks.RemoveCard);
        api.On<EventGainCook>("ingame/event-gain-cook", EventPicks.GainSnack);
        api.On<EventChangeCook>("ingame/event-change-cook", EventPicks.ChangeSnack);
        api.On<EventUpgradeCook>("ingame/event-upgrade-cook", EventPicks.UpgradeSnack);
        api.On<EventRemoveCook>("ingame/event-remove-cook", EventPicks.RemoveSnack);
        api.On<GachaCook>("ingame/gacha-cook", FoodTruck.Cook);
        api.On<GachaGetCook>("ingame/gacha-get-cook", FoodTruck.Take);
        api.On<ShopRecovery>("ingame/shop-recovery", RestPlace.Heal);
        api.On<ShopEnchantCard>("ingame/shop-enchant-card", RestPlace.EnchantCard);
        api.On<ShopRemoveCard>("ingame/shop-remove-card", RestPlace.RemoveCard);
        api.On<RemoveCook>("ingame/remove-cook", RestPlace.RemoveSnack);
    }

    /// <summary>The run, when it stands on a stage of that kind.</summary>
    public static InGameInfo NeedRunOn(Player player, StageType type)
    {
        // The type is read afresh on each call, so an event that has become a rest place or food
        // truck is accepted here as one.
        var run = player.NeedRun();
        Refusal.Unless(run.CurrentStage().Type == type, ResultCode.InvalidStageType);
        return run;
    }
}
