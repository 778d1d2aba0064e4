using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A camp on the way. Of sleep, a better card and a card less the player takes one;
/// more sleep can be had for a film.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_RestingPlace")]
public sealed class RestPopup : StagePopup
{
    private const float FallSeconds = .35f;

    private Label _descText = null!, _recoveryHP = null!;
    private Button[] _buttons = [];
    private SceneObject _goEnd = null!, _goAdBtns = null!;
    /// <summary>One for each choice, with an "On" and an "Off" side.</summary>
    private SceneObject[] _goContents = [];
    private SceneObject _goRecoverySeasonMark = null!, _goReinforceSeasonMark = null!;
    private Button _adBtn = null!;
    private Label _adBtnText = null!, _removeSnackPrice = null!;
    private SceneObject _goRemoveSnack = null!, _rested = null!;

    [NotCloned] private UserStage _stage = new();
    [NotCloned] public List<Skill_UserInfo> _userDeckList = [];
    [NotCloned] private FilmOffer? _offer;
    [NotCloned] private Routine? _goingOn;
    /// <summary>The player is leaving; the fire is out, since a comfort was taken.</summary>
    private bool _isClickStageClear, _isOut;

    public void Setup(UserStage stage, List<Skill_UserInfo> userDeckList)
    {
        util.HideLockPacketPopup();
        _stage = stage;
        _userDeckList = userDeckList;
        _isClickStageClear = _isOut = false;
        _goingOn = null;
        _goRecoverySeasonMark.SetActive(DoesSleepHarm);
        _goReinforceSeasonMark.SetActive(DoesWorkHarm);
        _removeSnackPrice.Text = util.AsCost(SnackPrice);
        SetOffer();
        RefreshUI();
        if (!TheRun.UseRestingPlace) TutorialBase.Offer<Tutorial_18_Rest_Stage>(this);
    }

    private static int SnackPrice => TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestRemoveCookPrice);

    // In some seasons a comfort also takes something.
    private static bool DoesSleepHarm => Has(InstanceBuffType.SEASON_INSTANCE_BUFF_SHELTER_HEAL_DECREASE_MAXHP);
    private static bool DoesWorkHarm => Has(InstanceBuffType.SEASON_INSTANCE_BUFF_SHELTER_ENCHANT_ADD_CURSE);
    private static bool Has(InstanceBuffType effect) => TheRun.GetUserInstanceBuff(effect) != null;

    private void SetOffer()
    {
        _offer = FindOffer(AdConfirmState.Rest, rewards => rewards.RestAreaAd);
        _goAdBtns.SetActive(_offer is { IsOpen: true });
        _adBtn.SetButtonGrayScaleAndEnable(false);
    }

    /// <summary>Shows whether the comforts of this place are still to be had.</summary>
    public void RefreshUI()
    {
        if (_isClickStageClear) return;

        bool isUsed = TheRun.UseRestingPlace;
        foreach (var button in _buttons) button.Interactable = !isUsed;
        _descText.Object.SetActive(!isUsed);
        _descText.Text = StringHelper.GetString("쉼터_상단스트링_before");

        int lack = TheRun.MaxHP - TheRun.CurHP;
        ShowSleep(Math.Min(TheRun.GetRestHeal(Player), lack));
        ShowMore(lack);
        ShowChoices(isUsed);
        if (isUsed && !HasMore) _goingOn ??= Run(GoOn());
        // Where the road appears by itself, a button that leads there would only flash up. After a refusal it is needed.
        _goEnd.SetActive(isUsed && (HasMore || _goingOn is { IsDone: true }));
    }

    /// <summary>What can be had beside the three comforts: more sleep for who lacks HP,
    /// and a way to be rid of a bad snack. Nobody pays to be rid of a good one.</summary>
    private void ShowMore(int lack)
    {
        if (lack <= 0) _goAdBtns.SetActive(false);
        if (_offer != null && _adBtn.Interactable)
        {
            int heal = IngameAdConfirmPopup.GetHeal(_offer.Row);
            _adBtnText.Text = StringHelper.GetStringFormat("쉼터_광고_체력회복_버튼", heal);
        }
        _goRemoveSnack.SetActive(TheRun.RestAreaRemoveCookCount > 0 && TheRun.GetRemovableSnacks().Exists(IsBad));
    }

    /// <summary>The three comforts. When one was taken, they go out one after the other.</summary>
    private void ShowChoices(bool isUsed)
    {
        foreach (var (i, content) in _goContents.Index())
        {
            content.Find("On")!.SetActive(!isUsed);
            content.Find("Off")!.SetActive(isUsed);
            if (isUsed && !_isOut) Run(PutOut(content.Find("Off")!, i * .09f));
        }
        _isOut = isUsed;
    }

    private static bool IsBad(UserInstanceBuffInfo snack) => snack.GetSnackData()?.BuffType == BuffType.DeBuff;

    /// <summary>What sleep would really give; to the rested, nothing.</summary>
    private void ShowSleep(int heal)
    {
        bool isRested = heal <= 0 && !DoesSleepHarm;
        _recoveryHP.Text = isRested
            ? $"{TheRun.CurHP}/{TheRun.MaxHP}"
            : StringHelper.GetStringFormat("쉼터_체력회복_정보", $"+{heal}");
        _rested.SetActive(isRested);
        if (isRested) _buttons[0].Interactable = false;
    }

    /// <summary>Whether the player could still want something here: more sleep, or to be rid of a bad snack.</summary>
    private bool HasMore
    {
        get
        {
            bool hasSleep = _goAdBtns.ActiveSelf && _adBtn.Interactable;
            return hasSleep || _goRemoveSnack.ActiveSelf;
        }
    }

    /// <summary>The comfort was taken: the road appears by itself.</summary>
    private IEnumerator GoOn()
    {
        yield return Wait.Seconds(.9);
        while (UIManager.Instance.GetTop() != this) yield return null;
        OnClickStageClear();
    }

    /// <summary>The lid falls on a choice, and smoke rises.</summary>
    private static IEnumerator PutOut(SceneObject off, float delay)
    {
        var smoke = off.Find("eff_Smoke")!;
        smoke.SetActive(false);
        off.Box.Position = new(0, 60);

        yield return Wait.Seconds(delay);
        SoundManager.Instance.PlayFx("FX_Shelter_Out.wav");
        off.MoveTo(Vector2.Zero, FallSeconds, Eases.Find("easeOutBounce")).Then(() => smoke.SetActive(true));
    }

    // ---- the three comforts ----

    public void OnClickRecovery() =>
        NetworkManager.Instance.Request("ingame/shop-recovery", new ShopRecovery { Stage = _stage }, LookAgain);

    /// <summary>A comfort was refused. Perhaps it was given before, and only the answer was lost: the run knows.</summary>
    internal void LookAgain()
    {
        _ = Ask();

        async Task Ask()
        {
            var network = NetworkManager.Instance;
            try { await network.RequestPromise<LocalResponse.MoveChapter>("outgame/move-chapter", new MoveChapter()); }
            catch (RequestFailedException e) { Log.Error("the rest place: " + e.Message); }

            if (this.Alive() != null && !WillBeHide) CloseRestPlace();
        }
    }

    public void OnClickEnchantCard()
    {
        var cards = _userDeckList.FindAll(EventButton.CanReinforce);
        _ = EventCardListPopup.Open(EventCardPopupType.ReinforceCard, cards, picks: 1);
    }

    public void OnClickRemoveCard()
    {
        var cards = TheRun.GetRemovableCards();
        if (cards.Count > 0) _ = EventCardListPopup.Open(EventCardPopupType.RestRemoveCard, cards, picks: 1);
        else MessageBoxConfirm.Notify("쉼터_카드제거_제거불가");
    }

    /// <summary>Beside the three: who carries a snack that harms can be rid of it for badges.</summary>
    public void OnClickRemoveSnack()
    {
        var snacks = TheRun.GetRemovableSnacks();
        _ = SnackListPopup.Open(SnackPopupType.RemoveCook, snacks, TheRun.RestAreaRemoveCookCount, SnackPrice);
    }

    public void OnClickAd()
    {
        if (_offer != null) _ = ShowOffer(_offer.Ad, AdConfirmState.Rest, () => _adBtn.SetButtonGrayScaleAndEnable(true));
    }

    // ---- going on ----

    public void SetDeckList(List<Skill_UserInfo> userDeckList) => _userDeckList = userDeckList;

    /// <summary>A choice above this place was closed: shows the run as it is now.</summary>
    public void CloseRestPlace()
    {
        _userDeckList = TheRun.UserDeckList;
        RefreshUI();
    }

    public void OnClickStageClear()
    {
        if (_isClickStageClear) return;
        _isClickStageClear = true;
        NetworkManager.Instance.Request("outgame/clear-stage-out-game", new ClearStageOutgame(), Stay);

        void Stay()
        {
            _isClickStageClear = false;
            RefreshUI();
        }
    }
}
