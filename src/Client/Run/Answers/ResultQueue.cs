/*
 * Holds back answers that bring or take cards and snacks, so that their popups come one at a time.
 * ShowInTurn puts a good answer into ResultQueue; the loop in InitResultPopup takes it out once
 * isNext is true, lowers isNext and hands it to ShowResult, which picks the Take overload for its
 * type. Take changes the run and returns true when a popup is to be waited for. An answer with
 * several items stays one queue entry: InitCardResultPopup or InitCookResultPopup walks its list,
 * and EndChain raises isNext after the last.
 */
using System.Collections;
using System.Text.Json;
using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// One choice can bring several things: a card, a curse, a snack. They wait here and are shown one after the other.
public static partial class ReceivePacketHandler
{
    /// <summary>
    /// A type listed here also needs an arm in the switch of ShowResult. Without one it would be
    /// queued, reach the default arm and be dropped with the run unchanged.
    /// </summary>
    [Takes(
        typeof(Answer.EventGainCard), typeof(Answer.EventGainCard_Random),
        typeof(Answer.EventReinforceCard), typeof(Answer.EventReinforceCard_Random),
        typeof(Answer.EventRemoveCard), typeof(Answer.EventRemoveCard_Random), typeof(Answer.EventCardChangeRandom),
        typeof(Answer.EventGainCook), typeof(Answer.EventGainCook_Random),
        typeof(Answer.EventRemoveCook), typeof(Answer.EventRemoveCook_Random),
        typeof(Answer.EventUpgradeCook), typeof(Answer.EventChangeCook),
        typeof(Answer.ShopEnchantCard), typeof(Answer.ShopRemoveCard),
        typeof(Answer.AddCurseCard), typeof(Answer.AddCookInstance), typeof(Answer.AddCardInstance))]
    public static void ShowInTurn(ResponseHeader answer, ResultCode result)
    {
        // The run is not touched yet: deck and snacks change only when the answer's turn comes, in
        // the same order as the popups.
        if (IsGood(result)) NetworkManager.Instance.ResultQueue.Enqueue(answer);
    }

    // ---- showing one of them ----

    /// <summary>Brings an answer to the run and shows it. False when there is nothing to wait for: the next may come at once.
    /// Whoever closes what is shown sets <see cref="NetworkManager.isNext"/>.</summary>
    internal static bool ShowResult(ResponseHeader answer)
    {
        // With no run there is nothing to change; false makes the loop drop the answer and go on.
        if (RunOrNone is not { } run) return false;

        // Gained snacks go straight to Chain, because InitCookResultPopup adds each to the run as
        // it is shown.
        return answer switch
        {
            Answer.EventGainCard e => Take(run, e),
            Answer.EventReinforceCard e => Take(run, e),
            Answer.EventCardChangeRandom e => Take(run, e),
            Answer.EventRemoveCard e => Take(run, e),
            Answer.EventGainCard_Random e => Take(run, e),
            Answer.EventReinforceCard_Random e => Take(run, e),
            Answer.EventRemoveCard_Random e => Take(run, e),
            Answer.ShopEnchantCard e => Take(run, e),
            Answer.ShopRemoveCard e => Take(run, e),
            Answer.AddCurseCard e => Take(run, e),
            Answer.AddCardInstance e => Take(run, e),
            Answer.EventGainCook e => Take(run, e),
            Answer.EventRemoveCook e => Take(run, e),
            Answer.EventUpgradeCook e => Take(run, e),
            Answer.EventChangeCook e => Take(run, e),
            Answer.EventGainCook_Random e => Chain(SnackPopupType.EventGainCook, e.buffList),
            Answer.AddCookInstance e => Chain(SnackPopupType.EventGainCook, [e.addBuffInfo]),
            Answer.EventRemoveCook_Random e => Take(run, e),
            _ => false,
        };
    }

    /// <summary>
    /// The chosen card is shown by its flight into the deck, not by a result popup, so this returns
    /// false and the queue does not wait.
    /// </summary>
    private static bool Take(InGameInfo run, Answer.EventGainCard e)
    {
        int left = Remember(run, StageEventType.GainCard, e.eventParam);
        // Must come before the popup closes: the flight starts from the card that lies in it.
        Keep(run, e.GainCardInfo, UIManager.Instance.FindPopup<GainRemoveCardPopup>()?.Card);
        ClosePopup<GainRemoveCardPopup>();

        // Places count from 1 but the skill is given an index from 0, so the first id gets 1 - 1 =
        // 0. The offered cards take the grade of the card just gained.
        var offered = Offered(e.eventParam, (id, at) => util.GetUserSkill(id, at - 1, e.GainCardInfo.Grade));
        PickCard(EventCardPopupType.EventGainCard, offered, left);
        return false;
    }

    private static bool Take(InGameInfo run, Answer.EventReinforceCard e)
    {
        int left = Remember(run, StageEventType.ReinforceCard, e.eventParam);
        Replace(run, e.ReinforceCardInfo);
        ShowCard(Define.CardResultEnum.Reinforce, e.ReinforceCardInfo, then: PickAgain);
        ClosePopup<EnchantCardPopup>();
        return true;

        void PickAgain()
        {
            // Gathered when the result is closed, so the card just reinforced is judged by its new
            // skill. Cards with an unknown skill or without an EnchantID are left out.
            var cards = run.UserDeckList.FindAll(card => util.GetSkill(card.SkillId)?.EnchantID is { Length: > 0 });
            PickCard(EventCardPopupType.EventReinforceCard, cards, left);
        }
    }

    private static bool Take(InGameInfo run, Answer.EventCardChangeRandom e)
    {
        int left = Remember(run, StageEventType.ChangeCard_Random, e.eventParam);
        // The old card goes to the popup along with the new one. It is null when the deck holds no
        // card with that InstanceId, and the deck then stays as it was.
        var before = Replace(run, e.RandomChangeCardInfo);
        ShowCard(Define.CardResultEnum.Change, e.RandomChangeCardInfo, before, PickAgain);
        ClosePopup<EnchantCardPopup>();
        return true;

        void PickAgain() => PickCard(EventCardPopupType.EventChangeCard, run.GetChangeableCards(), left);
    }

    private static bool Take(InGameInfo run, Answer.EventRemoveCard e)
    {
        int left = Remember(run, e.StageEventType, e.eventParam);
        ClosePopup<GainRemoveCardPopup>();
        // If the deck lacks the card, no popup opens, PickAgain does not run and the queue moves
        // on.
        return RemoveCard(run, e.removeInstanceId, PickAgain);

        void PickAgain()
        {
            if (e.StageEventType != StageEventType.RemoveCard_SelectType)
            {
                PickCard(EventCardPopupType.EventRemoveCard, run.GetRemovableCards(), left);
                return;
            }

            // Only cards of one kind, which stands after the number of choices.
            var kind = e.eventParam is [_, var name, ..] ? TypesUtil.FromDescription<SkillType>(name.ToString()) : null;
            // SkillType.None is passed when the second entry is missing or its name gives no type.
            PickCard(EventCardPopupType.EventRemoveCard_TypeSelect, run.GetRemovableCards(kind ?? SkillType.None), left);
        }
    }

    private static bool Take(InGameInfo run, Answer.EventGainCard_Random e)
    {
        // All the cards join the deck and its count at once; the chain afterwards only shows them.
        run.UserDeckList.AddRange(e.CardList);
        ShowDeckCount();
        return Chain(Define.CardResultEnum.Gain, e.CardList);
    }

    private static bool Take(InGameInfo run, Answer.EventReinforceCard_Random e)
    {
        if (e.reinforceCardList.Count == 0) return NothingFound("인게임팝업_이벤트_강화카드없음");
        foreach (var card in e.reinforceCardList) Replace(run, card);
        return Chain(Define.CardResultEnum.Reinforce, e.reinforceCardList);
    }

    private static bool Take(InGameInfo run, Answer.EventRemoveCard_Random e)
    {
        // Only looked up here; InitCardResultPopup removes each when its turn comes. FindAll makes
        // a list of its own, so those removals do not shift the indexes by which the chain walks.
        var gone = run.UserDeckList.FindAll(card => e.removeCardList.Contains(card.InstanceId));
        if (gone.Count == 0) return NothingFound("인게임팝업_이벤트_제거카드없음");
        return Chain(Define.CardResultEnum.Remove, gone);
    }

    private static bool Take(InGameInfo run, Answer.ShopEnchantCard e)
    {
        run.UserDeckList = e.UserDeckList;
        run.UseRestingPlace = true;
        run.SetIngameBadge(e.Badge);
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        ClosePopup<EventCardListPopup>();
        // Laid over the deck that came with the answer, matched by InstanceId. A card missing from
        // that deck is not added, though the chain still shows it.
        foreach (var card in e.enchantCardList) Replace(run, card);
        ClosePopup<EnchantCardPopup>();
        return Chain(Define.CardResultEnum.Reinforce, e.enchantCardList);
    }

    private static bool Take(InGameInfo run, Answer.ShopRemoveCard e)
    {
        ClosePopup<GainRemoveCardPopup>();
        ClosePopup<EventCardListPopup>();
        // RefreshRest runs when the popup is closed, by which time UseRestingPlace is true. If the
        // card is not found, the rest place does not count as used.
        if (!RemoveCard(run, e.RemoveCard.InstanceId, RefreshRest))
        {
            Log.Error("Wrong Card!");
            return false;
        }
        run.UseRestingPlace = true;
        return true;
    }

    private static bool Take(InGameInfo run, Answer.AddCurseCard e)
    {
        // Compared by InstanceId, so a curse that the deck already holds is not added twice, but
        // it is still shown.
        bool isKnown = run.UserDeckList.Exists(card => card.InstanceId == e.addCurseCard.InstanceId);
        if (!isKnown) run.UserDeckList.Add(e.addCurseCard);
        // Without a HUD the card is kept but not shown, and the queue need not wait.
        if (RunHud == null) return false;

        ShowCard(Define.CardResultEnum.Gain, e.addCurseCard);
        return true;
    }

    private static bool Take(InGameInfo run, Answer.AddCardInstance e)
    {
        run.UserDeckList.Add(e.addCardInfo);
        ShowCard(Define.CardResultEnum.Gain, e.addCardInfo);
        return true;
    }

    private static bool Take(InGameInfo run, Answer.EventGainCook e)
    {
        int left = Remember(run, StageEventType.GainCook_Select, e.eventParam);
        ClosePopup<SnackAcquisitionRemovePopup>();
        run.UserInstanceBuffList.Add(e.GainBuffInfo);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: false);
        util.PlaySnackSound(Row(e.GainBuffInfo));

        // The index is the place in the offer, so a snack already taken leaves a gap: with the
        // second one gone, 1 and 3 remain.
        var offered = Offered(e.eventParam, (id, at) => new UserInstanceBuffInfo { InstanceBuffId = id, index = at });
        PickSnack(SnackPopupType.EventGainCook, offered, left);
        return false;
    }

    private static bool Take(InGameInfo run, Answer.EventRemoveCook e)
    {
        int left = Remember(run, StageEventType.RemoveCook_Select, e.eventParam);
        ClosePopup<SnackAcquisitionRemovePopup>();
        // A snack is found by its own index, not by its position in the list. If none matches,
        // nothing is shown and no new choice is offered.
        if (run.UserInstanceBuffList.Find(snack => snack.index == e.removeItemIndex) is not { } gone) return false;

        run.UserInstanceBuffList.Remove(gone);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: true);
        Show<CardSnackRemovePopup>(popup => popup.Setup_Snack(gone, PickAgain));
        return true;

        void PickAgain() => PickSnack(SnackPopupType.EventRemoveCook, run.GetRemovableSnacks(), left);
    }

    private static bool Take(InGameInfo run, Answer.EventUpgradeCook e)
    {
        int left = Remember(run, StageEventType.UpgradeCook_Select, e.eventParam);
        ClosePopup<SnackAcquisitionRemovePopup>();
        if (run.UserInstanceBuffList.Find(snack => snack.index == e.upgradeItemIndex) is not { } better) return false;

        // Must be read before Become, which changes this same object; read afterwards, both rows
        // would be those of the new snack.
        var before = Row(better);
        better.Become(e.upgradeId);
        var after = Row(better);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: true);
        Show<SnackResultAniPopup>(popup => popup.Setup(before, after, SnackPopupType.EventUpgradeCook, PickAgain));
        return true;

        void PickAgain() => PickSnack(SnackPopupType.EventUpgradeCook, run.GetUpgradableSnacks(), left);
    }

    private static bool Take(InGameInfo run, Answer.EventChangeCook e)
    {
        int left = Remember(run, StageEventType.ChangeCook_Random, e.eventParam);
        ClosePopup<SnackAcquisitionRemovePopup>();
        // The position is kept so that the new snack stands where the old one stood.
        int place = run.UserInstanceBuffList.FindIndex(snack => snack.index == e.changeItemIndex);
        if (place < 0) return false;

        var before = Row(run.UserInstanceBuffList[place]);
        var after = Row(e.changeBuff);
        run.UserInstanceBuffList[place] = e.changeBuff;
        RunHud?.RefreshInstanceBuff(isRemoveEffect: true);
        Show<SnackResultAniPopup>(popup => popup.Setup(before, after, SnackPopupType.EventChangeCook, PickAgain));
        return true;

        void PickAgain() => PickSnack(SnackPopupType.EventChangeCook, run.GetRemovableSnacks(), left);
    }

    private static bool Take(InGameInfo run, Answer.EventRemoveCook_Random e)
    {
        // Only found here; InitCookResultPopup takes each out of the run as it is shown.
        var gone = run.UserInstanceBuffList.FindAll(snack => e.removeBuffIndexList.Contains(snack.index));
        if (gone.Count == 0) return NothingFound("삭제할 버프가 없습니다. 이벤트페이지로 돌아갑니다.");
        return Chain(SnackPopupType.EventRemoveCook, gone);
    }

    // ---- several of a kind, one after the other ----

    private static bool Chain(Define.CardResultEnum kind, List<Skill_UserInfo> cards)
    {
        // With an empty list no popup opens whose closing could end the event, so it is ended at
        // once.
        if (cards.Count > 0) InitCardResultPopup(kind, 0, cards);
        else FinishStory();
        return cards.Count > 0;
    }

    private static bool Chain(SnackPopupType kind, List<UserInstanceBuffInfo> snacks)
    {
        if (snacks.Count > 0) InitCookResultPopup(kind, 0, snacks);
        else FinishStory();
        return snacks.Count > 0;
    }

    /// <summary>
    /// Shows the card at selectIndex; closing it calls Next, which comes back here with the index
    /// one higher. Three cards run as 0, 1, 2, and then 2 + 1 &lt; 3 fails and the chain ends.
    /// </summary>
    public static void InitCardResultPopup(Define.CardResultEnum resultEnum, int selectIndex, List<Skill_UserInfo> skillList)
    {
        var card = skillList[selectIndex];
        // Gained and reinforced cards are in the deck before the chain starts and only need
        // showing. Any other kind is taken out of the deck here.
        bool stays = resultEnum is Define.CardResultEnum.Gain or Define.CardResultEnum.Reinforce;
        if (stays) Show<EnchantCardResult>(popup => popup.Setup(resultEnum, card, Next));
        else RemoveCard(TheRun, card.InstanceId, Next);

        void Next()
        {
            if (selectIndex + 1 < skillList.Count)
            {
                InitCardResultPopup(resultEnum, selectIndex + 1, skillList);
                return;
            }
            RefreshRest();
            EndChain();
        }
    }

    /// <summary>
    /// Unlike gained cards, snacks are added here one by one, so the list and the HUD change with
    /// each popup. Callers must not add or remove them beforehand.
    /// </summary>
    public static void InitCookResultPopup(SnackPopupType popupType, int selectIndex, List<UserInstanceBuffInfo> buffList)
    {
        var snack = buffList[selectIndex];
        if (popupType == SnackPopupType.EventGainCook)
        {
            TheRun.UserInstanceBuffList.Add(snack);
            RunHud?.RefreshInstanceBuff(snack, isRemoveEffect: false);
            Show<SnackResultPopup>(popup => popup.Setup(Row(snack), Next, isRetry: false));
        }
        else
        {
            TheRun.UserInstanceBuffList.RemoveAll(held => held.index == snack.index);
            RunHud?.RefreshInstanceBuff(isRemoveEffect: true);
            Show<CardSnackRemovePopup>(popup => popup.Setup_Snack(snack, Next));
        }

        void Next()
        {
            if (selectIndex + 1 < buffList.Count) InitCookResultPopup(popupType, selectIndex + 1, buffList);
            else EndChain();
        }
    }

    /// <summary>The last of them was seen.</summary>
    private static void EndChain()
    {
        // Low during the whole chain, so that no queued answer opens its popup between two items.
        NetworkManager.Instance.isNext = true;
        FinishStory();
    }

    // ---- the steps ----

    /// <summary>Opens the popup of a result. Its closing lets the next result come.</summary>
    private static void Show<T>(Action<T> setup) where T : UIViewController
    {
        // Not awaited: the caller goes on and may return before the popup is up. setup therefore
        // runs later and works with what its lambda captured.
        _ = Watch(Push(), typeof(T).Name);

        async Task Push()
        {
            if (await UIManager.Instance.PushPopupAsync<T>() is { } popup) setup(popup);
            else NetworkManager.Instance.isNext = true;   // nobody will ever close it
        }
    }

    /// <summary>A single card; the event may then offer another choice.</summary>
    private static void ShowCard(
        Define.CardResultEnum kind, Skill_UserInfo card, Skill_UserInfo? before = null, Action? then = null)
    {
        ShowDeckCount();
        // Seen raises isNext itself, so the queue also moves on for cards that have no further
        // choice behind them.
        Show<EnchantCardResult>(popup => popup.Setup(kind, card, Seen, before));

        void Seen()
        {
            NetworkManager.Instance.isNext = true;
            then?.Invoke();
        }
    }

    /// <summary>Takes a card out of the deck and shows it go. False when the deck has no such card.</summary>
    private static bool RemoveCard(InGameInfo run, int instanceId, Action then)
    {
        // The card leaves the deck before its popup opens; the lambda still holds it for showing.
        if (run.UserDeckList.Find(card => card.InstanceId == instanceId) is not { } gone) return false;
        run.UserDeckList.Remove(gone);
        ShowDeckCount();
        Show<CardSnackRemovePopup>(popup => popup.Setup_Card(gone, then));
        return true;
    }

    /// <summary>A card that the player has just chosen: it flies into the deck from where it lay.</summary>
    private static void Keep(InGameInfo run, Skill_UserInfo card, CommonNormalCard? chosen)
    {
        run.UserDeckList.Add(card);
        ShowDeckCount();
        CardFlight.Keep(face => face.SetSkill(card, index: -1, CardSettingOption.ContainCharacterStat), chosen);
    }

    /// <summary>A card of the deck has become another, or better.</summary>
    /// <returns>how it was</returns>
    private static Skill_UserInfo? Replace(InGameInfo run, Skill_UserInfo card)
    {
        // Matched by InstanceId, so another card with the same skill is left alone.
        int place = run.UserDeckList.FindIndex(held => held.InstanceId == card.InstanceId);
        if (place < 0) return null;

        var before = run.UserDeckList[place];
        run.UserDeckList[place] = card;
        return before;
    }

    /// <summary>Keeps what the event still offers, and gives the number of choices left.</summary>
    private static int Remember(InGameInfo run, StageEventType kind, List<JsonElement> offer)
    {
        // The list is stored whole, count included, in place of the former one for this kind. From
        // [2, "a", "b"] the result is 2; from an empty list it is 0.
        run.EventParams[kind] = offer;
        return offer is [var left, ..] ? Number(left) : 0;
    }

    /// <summary>After the number of choices come the ids among which to choose; one that was taken is empty.</summary>
    /// <param name="make">is handed an id and its place, from 1</param>
    private static List<T> Offered<T>(List<JsonElement> offer, Func<string, int, T> make)
    {
        List<T> offered = [];
        for (int i = 1; i < offer.Count; i++)
        {
            var id = offer[i].ToString();
            // From [2, "a", "", "c"] come make("a", 1) and make("c", 3): the gap is skipped, but
            // the places are not renumbered.
            if (id.Length > 0) offered.Add(make(id, i));
        }
        return offered;
    }

    /// <summary>The result was seen; the player chooses again where the choice is still open.</summary>
    private static void PickCard(EventCardPopupType kind, List<Skill_UserInfo> cards, int left)
    {
        // Raised whether or not the list popup is open, so the queue does not depend on it.
        NetworkManager.Instance.isNext = true;
        UIManager.Instance.FindPopup<EventCardListPopup>()?.Setup(kind, cards, left, args: null);
    }

    private static void PickSnack(SnackPopupType kind, List<UserInstanceBuffInfo> snacks, int left)
    {
        NetworkManager.Instance.isNext = true;
        UIManager.Instance.FindPopup<SnackListPopup>()?.Setup(kind, snacks, left, price: 0);
    }

    /// <summary>Nothing could be taken away: tells so, and the story ends.</summary>
    /// <returns>false, as there is no result to wait for</returns>
    private static bool NothingFound(string text)
    {
        // The queue does not wait for this message; the story ends only through the callback.
        MessageBoxConfirm.Notify(text, FinishStory);
        return false;
    }

    private static void FinishStory() => UIManager.Instance.Find<EventPopup>()?.FinishEvent();

    private static void RefreshRest()
    {
        if (UIManager.Instance.Find<RestPopup>() is not { } rest) return;
        // Handed over anew because ShopEnchantCard and CardShopBuy replace the run's list object,
        // and the popup could otherwise hold the old one.
        rest._userDeckList = TheRun.UserDeckList;
        rest.RefreshUI();
    }

    private static InstanceBuffData Row(UserInstanceBuffInfo snack) => snack.GetSnackData() ?? new();
}

public sealed partial class NetworkManager
{
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Run(InitResultPopup());
    }

    internal void ForgetResults()
    {
        // Both steps are needed: clearing drops the waiting answers, and isNext frees the loop if
        // it was waiting for a popup.
        ResultQueue.Clear();
        isNext = true;
    }

    /// <summary>Takes the results out of their queue, the next when the player has seen the last.</summary>
    private IEnumerator InitResultPopup()
    {
        // Answers that show nothing follow each other within one frame, since the loop yields only
        // while the queue is empty or isNext is low.
        while (true)
        {
            while (ResultQueue.Count == 0 || !isNext) yield return null;

            var answer = ResultQueue.Dequeue();
            // Lowered before ShowResult, because a Take may raise it again during the call;
            // lowered afterwards, that signal would be lost and the queue would stall.
            isNext = false;
            bool isShown = false;
            try { isShown = ReceivePacketHandler.ShowResult(answer); }
            catch (Exception e) { Log.Error(answer.Id, e); }
            // An exception also leaves isShown false, so a failed answer is logged and the next
            // one can come.
            if (!isShown) isNext = true;
        }
    }
}
