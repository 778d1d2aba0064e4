/*
 * Carries out the picks that an event choice has stored in the run's EventParams, one list for
 * each kind with the number left at place 0. Each handler first calls Pick, which lowers that
 * number and marks the event as finished once no kind has picks left, and then changes the deck or
 * the snacks. The list in the answer is the same object that the run holds, so the client sees the
 * lowered count and the emptied offers.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>
/// What an event lets the player pick. The run keeps, for each kind, how many picks are left and after it what is offered;
/// a place that was taken stays empty, so that the others keep their numbers.
/// </summary>
internal static class EventPicks
{
    public static ResponseHeader GainCard(Player player, EventGainCard request)
    {
        var (_, left) = Pick(player, StageEventType.GainCard);
        // The client counts offers from 0, but place 0 of the list holds the count, so index 0
        // means place 1.
        var card = player.GainCard(TakeOffer(left, request.selectIndex + 1));
        return new LocalResponse.EventGainCard { GainCardInfo = card, eventParam = left };
    }

    public static ResponseHeader ChangeCard(Player player, EventChangeCard request)
    {
        // Only the count is stored for this kind; the new card is drawn now, not when the choice
        // was made.
        var (run, left) = Pick(player, StageEventType.ChangeCard_Random);
        var card = CardWork.Find(run, request.selectInstanceID);
        // Cards tied to equipment cannot be changed. A card without a table row is refused too,
        // since null does not equal 0.
        Refusal.Unless(
            Table.Get<TableSkill>().GetData(card.SkillId)?.EquipmentID.Length == 0,
            ResultCode.InvalidUserSkillCard);

        // One of two is another card than the one that goes, which may be the enchanted form of the other.
        var other = Offers.Cards(run, player.Info, sheet: 0, count: 2, player.Dice)
            .Find(id => id != card.SkillId && Table.Get<TableSkill>().GetData(id)?.EnchantID != card.SkillId)
            ?? throw new Refusal(ResultCode.NotFoundTableData);
        // The old card's instance id is passed on and its position in the deck is used again, so
        // the deck keeps its length and order.
        var changed = RunState.NewCard(other, run.Character, card.InstanceId);
        run.UserDeckList[run.UserDeckList.IndexOf(card)] = changed;
        return new LocalResponse.EventCardChangeRandom { RandomChangeCardInfo = changed, eventParam = left };
    }

    public static ResponseHeader ReinforceCard(Player player, EventReinforceCard request)
    {
        var (run, left) = Pick(player, StageEventType.ReinforceCard);
        var card = CardWork.Enchant(run, request.selectInstanceID);
        return new LocalResponse.EventReinforceCard { ReinforceCardInfo = card, eventParam = left };
    }

    public static ResponseHeader RemoveCard(Player player, EventRemoveCard request)
    {
        var type = request.StageEventType;
        // Here the request names the kind, so it is held to the two removals; otherwise it could
        // use up a pick of some other kind.
        Refusal.Unless(type is StageEventType.RemoveCard or StageEventType.RemoveCard_SelectType, ResultCode.BadRequest);

        var (run, left) = Pick(player, type);
        if (type == StageEventType.RemoveCard_SelectType)
        {
            // Place 1 holds the card type that the choice asked for, written there as text by
            // EventStage.
            var kind = TypesUtil.FromDescription<SkillType>(left[1].GetString() ?? "");
            var chosen = CardWork.Find(run, request.selectInstanceID);
            Refusal.Unless(
                Table.Get<TableSkill>().GetData(chosen.SkillId)?.skillType == kind,
                ResultCode.InvalidUserSkillCard);
        }

        var card = CardWork.Remove(run, request.selectInstanceID);
        return new LocalResponse.EventRemoveCard
        {
            StageEventType = type,
            removeInstanceId = card.InstanceId,
            eventParam = left,
        };
    }

    public static ResponseHeader GainSnack(Player player, EventGainCook request)
    {
        var (_, left) = Pick(player, StageEventType.GainCook_Select);
        // Unlike the index for cards, this one is used as it is: 1 is the first offer, and 0 is
        // refused because the count is there.
        var snack = player.GainSnack(TakeOffer(left, request.selectIndex));
        return new LocalResponse.EventGainCook { GainBuffInfo = snack, eventParam = left };
    }

    public static ResponseHeader ChangeSnack(Player player, EventChangeCook request)
    {
        var (run, left) = Pick(player, StageEventType.ChangeCook_Random);
        var snack = SnackWork.Find(run, request.selectItemIndex);
        // The grade of the old snack limits the draw; a snack without data counts as grade 1.
        var grade = snack.GetSnackData()?.Grade ?? 1;
        var other = Offers.Snacks(run, player.Info, sheet: 0, count: 1, player.Dice, grade).FirstOrDefault();
        snack.Become(other ?? throw new Refusal(ResultCode.NotFoundTableData));
        return new LocalResponse.EventChangeCook { changeItemIndex = snack.index, changeBuff = snack, eventParam = left };
    }

    public static ResponseHeader UpgradeSnack(Player player, EventUpgradeCook request)
    {
        var (run, left) = Pick(player, StageEventType.UpgradeCook_Select);
        var snack = SnackWork.Find(run, request.selectItemIndex);
        // A snack that has no better form is refused. Otherwise the same object changes within the
        // run's list, so nothing is added or removed.
        snack.Become(snack.GetBetter()?.Id ?? throw new Refusal(ResultCode.InvalidInstanceBuffGrade));
        return new LocalResponse.EventUpgradeCook
        {
            upgradeItemIndex = snack.index,
            upgradeId = snack.InstanceBuffId,
            eventParam = left,
        };
    }

    public static ResponseHeader RemoveSnack(Player player, EventRemoveCook request)
    {
        var (run, left) = Pick(player, StageEventType.RemoveCook_Select);
        run.UserInstanceBuffList.Remove(SnackWork.Find(run, request.selectItemIndex));
        return new LocalResponse.EventRemoveCook { removeItemIndex = request.selectItemIndex, eventParam = left };
    }

    /// <summary>The event is over when nothing is left to pick.</summary>
    public static void FinishWhenDone(InGameInfo run)
    {
        // Other kinds keep plain values at place 0, such as the badge total after a gain. Without
        // IsPick, a total of 50 would look like 50 open picks and the event would not finish. With
        // no entries at all the event is finished at once.
        bool isAnyLeft = run.EventParams.Any(param => IsPick(param.Key) && Count(param.Value) > 0);
        if (!isAnyLeft) Array.Fill(run.finishEvent!, true);
    }

    /// <summary>Uses up one pick, and gives what the run keeps of its kind.</summary>
    private static (InGameInfo Run, List<JsonElement> Left) Pick(Player player, StageEventType type)
    {
        var run = player.NeedRun();
        var left = run.EventParams.GetValueOrDefault(type);
        // A kind that the event never offered and one that is used up are refused alike.
        Refusal.Unless(left != null && Count(left) > 0, ResultCode.AlreadyReward);
        left[0] = Json(Count(left) - 1);
        FinishWhenDone(run);
        return (run, left);
    }

    /// <summary>
    /// Takes the offer at a place and blanks it. From [1, "a", "b", "c"], place 2 gives "b" and
    /// leaves [1, "a", "", "c"], so "c" is still at place 3 and a second try at place 2 is refused.
    /// </summary>
    private static string TakeOffer(List<JsonElement> offers, int place)
    {
        Refusal.Unless(place > 0 && place < offers.Count, ResultCode.AlreadyReward);
        var offer = offers[place].GetString();
        Refusal.Unless(!string.IsNullOrEmpty(offer), ResultCode.AlreadyReward);
        offers[place] = Json("");
        return offer;
    }

    /// <summary>
    /// These are the kinds for which EventStage stores a count first. A kind added there must be
    /// added here as well, or its open picks will not keep the event from finishing.
    /// </summary>
    private static bool IsPick(StageEventType type) => type
        is StageEventType.GainCard
        or StageEventType.ChangeCard_Random
        or StageEventType.ReinforceCard
        or StageEventType.RemoveCard
        or StageEventType.RemoveCard_SelectType
        or StageEventType.GainCook_Select
        or StageEventType.ChangeCook_Random
        or StageEventType.UpgradeCook_Select
        or StageEventType.RemoveCook_Select;

    /// <summary>How many picks are left.</summary>
    private static int Count(List<JsonElement> param) => param[0].GetInt32();

    private static JsonElement Json<T>(T value) => JsonSerializer.SerializeToElement(value);
}
