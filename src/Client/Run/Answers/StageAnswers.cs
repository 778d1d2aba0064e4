/*
 * Applies what rest places, events, card shops and food trucks change at once. The handlers stop
 * on a bad result or without a run, write the answer's values into the run first and then redraw
 * the HUD and whichever screen is open, because those read the run. EventButtonSelect goes through
 * the actions of the chosen button and then hands over to EventPopup. A food truck draw takes two
 * answers: GachaCook records what was drawn, and GachaGetCook adds the snack.
 */
using System.Text.Json;
using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// Rest places, events and food trucks: what they change at once.
// Cards and snacks that come and go are shown one by one: see ResultQueue.cs.
public static partial class ReceivePacketHandler
{
    /// <summary>
    /// A JSON number is read as a double and cut towards zero, so 5.0 gives 5 and 12.9 gives 12;
    /// GetInt32 would throw on such a notation. Other values go through their text.
    /// </summary>
    private static int Number(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number ? (int)value.GetDouble() : DslUtil.Number(value.ToString());

    /// <summary>The player chose: HP and badges change here, the rest is told by the event itself.</summary>
    public static async Task EventButtonSelect(Answer.EventButtonSelect answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        if (run.ChapterInfo?.GetCurrentStage() is { } stage) stage.EventSelect = answer.SelectIndex;
        run.finishEvent = [.. answer.finishEvent];

        foreach (var action in answer.EventButtonSetting.Actions)
        {
            // Actions without parameters, or with an empty list, change nothing here.
            if (answer.eventParams.GetValueOrDefault(action.Type) is not [var first, ..]) continue;
            switch (action.Type)
            {
                // Gain and decrease make the same call because the number is the new total, not a
                // difference. The HP cases work alike.
                case StageEventType.GainBadge or StageEventType.DecreaseBadge: run.SetIngameBadge(Number(first)); break;
                case StageEventType.DecreaseHp:
                    SoundManager.Instance.PlayFx("hit.wav");
                    run.SetHp(Number(first));
                    break;
                case StageEventType.RecoveryHp:
                    // Awaited, so later actions and the HUD update below come only after this
                    // popup has been pushed.
                    await UIManager.Instance.PushPopupAsync<CommonHealEffPopup>();
                    RunHud?.SetOnEffHeal();
                    run.SetHp(Number(first));
                    break;
            }
        }
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        RunHud?.SetHP(run.CurHP, run.MaxHP, isPlayAni: true);

        var story = UIManager.Instance.Find<EventPopup>();
        // At zero HP or less the story closes instead of playing on.
        if (run.CurHP <= 0) story?.Close();
        else story?.StartEventSquence(answer);
    }

    public static async Task ShopRecovery(Answer.ShopRecovery answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        run.SetIngameBadge(answer.Badge);
        run.UseRestingPlace = true;
        // HP first: the maximum from before the rest still limits them.
        run.SetHp(answer.SetHp);
        run.SetMaxHp(answer.MaxHP);
        if (RunHud is { } hud)
        {
            hud.SetHP(run.CurHP, run.MaxHP, isPlayAni: true);
            hud.SetBadge(run.IngameBadge, isPlayAni: true);
            hud.RefreshInstanceBuff(isRemoveEffect: false);
            hud.SetOnEffHeal();
        }
        UIManager.Instance.Find<RestPopup>()?.RefreshUI();
        await UIManager.Instance.PushPopupAsync<CommonHealEffPopup>();
    }

    public static void UsingRestPlace(Answer.UsingRestPlace answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Takes the answer's value, whereas a recovery or a purchase sets it to true.
        run.UseRestingPlace = answer.UseRestingPlace;
        UIManager.Instance.Find<RestPopup>()?.RefreshUI();
    }

    public static void CardShopBuy(Answer.CardShopBuy answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Deck and shop offer are replaced whole, so the bought card is not added separately. This
        // must precede ShowDeckCount, which counts the new deck.
        run.UserDeckList = answer.SkillUserList;
        run.ShopCardList = answer.CardShopProbList;
        run.UseRestingPlace = true;
        run.SetIngameBadge(answer.IngameBadge);
        ClosePopup<DeckListPopup>();
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        ShowDeckCount();
        UIManager.Instance.Find<RestPopup>()?.RefreshUI();
    }

    // ---- snacks ----

    public static void AddCook(Answer.AddCook answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Joins the run without a popup; AddCookInstance is the answer that shows its snack
        // through the queue.
        run.UserInstanceBuffList.Add(answer.userInstanceBuff);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: false);
    }

    public static void GachaCook(Answer.GachaCook answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        run.FoodRetryCount = answer.RetryCount;
        // Only the drawn id is remembered; the snack is not yet in the run's list.
        run.FoodGachaId = answer.InstanceBuffId;
        run.SetIngameBadge(answer.TotalIngameBadge);
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        ClosePopup<SnackResultPopup>();
        // Run and badges are up to date by now, so without an open truck only its display is
        // skipped.
        if (UIManager.Instance.Find<CookPopup>() is not { } truck) return;
        truck.FinishGacha(answer.InstanceBuffId);
        if (run.ShowAd) truck.RefreshAd();
    }

    public static void GachaGetCook(Answer.GachaGetCook answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // The snack drawn earlier joins the run here, and the answer's total overwrites the run's
        // draw count.
        run.UserInstanceBuffList.Add(answer.UserInstanceBuffInfo);
        run.FoodGachaCount = answer.TotalGachaCount;
        run.FoodGachaId = "";
        UIManager.Instance.Find<CookPopup>()?.FinishGetGacha();
    }

    /// <summary>At the rest place: when the snack has gone from the bar, the next can be chosen.</summary>
    public static void RemoveCook(Answer.RemoveCook answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        run.UserInstanceBuffList.RemoveAll(snack => snack.index == answer.removeItemIndex);
        run.SetIngameBadge(answer.totalBadge);
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        // PickAgain is passed to the HUD as a callback. The snack has already left the run's list,
        // so it is not offered again.
        RunHud?.RefreshInstanceBuff(isRemoveEffect: true, PickAgain);
        ClosePopup<SnackAcquisitionRemovePopup>();

        void PickAgain()
        {
            // Lowered before both redraws, so they show what is left: from 3 removals the list
            // gets 2.
            run.RestAreaRemoveCookCount--;
            RefreshRest();
            // Without a price among the chapter options the snack list is not set up again, but
            // the count and the rest screen are already updated.
            if (!run.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.RestRemoveCookPrice, out int price)) return;

            var snacks = run.GetRemovableSnacks();
            var list = UIManager.Instance.FindPopup<SnackListPopup>();
            list?.Setup(SnackPopupType.RemoveCook, snacks, run.RestAreaRemoveCookCount, price);
        }
    }
}
