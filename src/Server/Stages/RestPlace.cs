/*
 * Serves the rest stage of a run. Healing, enchanting a card and removing a card each go through
 * Use, which checks the stage and sets the one flag they share, so the first of them shuts out the
 * other two. Throwing away a snack leaves that flag alone and is bounded by its own counter and a
 * price in badges.
 */
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>One of three comforts a visit: sleep, a better card, a card less. Snacks can be thrown away besides.</summary>
internal static class RestPlace
{
    public static ResponseHeader Heal(Player player, ShopRecovery request)
    {
        // Use comes first, so a second comfort is refused before any HP is changed.
        var run = Use(player);
        run.Heal(run.GetRestHeal(player.Info));
        return new LocalResponse.ShopRecovery { SetHp = run.CurHP, MaxHP = run.MaxHP, Badge = run.IngameBadge };
    }

    public static ResponseHeader EnchantCard(Player player, ShopEnchantCard request)
    {
        var run = Use(player);
        var card = CardWork.Enchant(run, request.instanceId);
        return new LocalResponse.ShopEnchantCard
        {
            enchantCardList = [card],
            UserDeckList = run.UserDeckList,
            Badge = run.IngameBadge,
        };
    }

    public static ResponseHeader RemoveCard(Player player, ShopRemoveCard request) =>
        new LocalResponse.ShopRemoveCard { RemoveCard = CardWork.Remove(Use(player), request.instanceID) };

    public static ResponseHeader RemoveSnack(Player player, RemoveCook request)
    {
        var run = StageEndpoints.NeedRunOn(player, StageType.Shelter);
        Refusal.Unless(run.RestAreaRemoveCookCount > 0, ResultCode.InvalidIngameInfo);
        // GetValueOrDefault lets a chapter without this option pass with the default value instead
        // of an exception.
        run.PayBadges(run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestRemoveCookPrice));
        // With a counter of 1, one snack can go; the next request finds 0 and is refused above.
        run.RestAreaRemoveCookCount--;
        run.UserInstanceBuffList.Remove(SnackWork.Find(run, request.selectItemIndex));
        return new LocalResponse.RemoveCook { removeItemIndex = request.selectItemIndex, totalBadge = run.IngameBadge };
    }

    /// <summary>The run, whose one comfort of this visit is used up by it.</summary>
    private static InGameInfo Use(Player player)
    {
        var run = StageEndpoints.NeedRunOn(player, StageType.Shelter);
        Refusal.Unless(!run.UseRestingPlace, ResultCode.AlreadyReward);
        run.UseRestingPlace = true;
        return run;
    }
}
