namespace Vantor.Client;

public enum AdConfirmState { None = -1, Skip, Snack, Rest, Badge, Restart }

/// <summary>A help on the way, for a film or for gems:
/// past an event, another snack, a rest, badges, a battle from its beginning.</summary>
[UIResourceKey("Prefab/Common/Ingame_AdConfirm_Popup")]
public sealed class IngameAdConfirmPopup : UIBasePopup
{
    private ButtonController _useCurrencyBtn = null!, _showAdBtn = null!;
    private Label _title = null!, _desc = null!, _remainCount = null!, _textCurrencyBtn = null!;
    private Image _picture = null!;
    private SceneObject _film = null!;

    [NotCloned] private AdData? _adData;
    [NotCloned] private IngameAdSettingData? _ingameAdSetting;
    [NotCloned] private Action? _adCallback, _useCashCallback;
    private AdConfirmState _state = AdConfirmState.None;

    private static Hud_Battle? Hud => UIManager.Instance.FindHud<Hud_Battle>();
    private static NetworkManager Network => NetworkManager.Instance;

    /// <param name="adCallback">after badges were charged, and after a restart was paid for</param>
    /// <param name="useCashCallback">after any offer was granted while this is open</param>
    public void Setup(AdData adData, AdConfirmState state, Action? adCallback, Action? useCashCallback)
    {
        _adData = adData;
        _state = state;
        _adCallback = adCallback;
        _useCashCallback = useCashCallback;
        if (Table.Get<TableChapterCommon>().GetData(TheRun.ChapterInfo!.Id) is not { } chapter) return;
        _ingameAdSetting = FindOffer(chapter, state);
        if (_ingameAdSetting is not { } offer) return;

        Describe(offer);
        var (left, isOpen) = CountLeft(TheRun, LimitOf(offer, chapter), state);
        var count = left > 0 ? $"{left}" : "<color=#ff5252>0</color>";
        _remainCount.Text = $"{StringHelper.GetString("인게임_팝업_전투재시작_남은횟수")} {count}";

        var price = DslUtil.ParseItemForm(offer.NeedItem);
        _useCurrencyBtn.Object.SetActive(price.Count > 0);
        if (price.Count > 0) _useCurrencyBtn.Offer(price[0], isOpen: isOpen);
        _useCurrencyBtn._btnAction = OnClickUseCash;

        // What the player owns matters only where something is to be paid.
        var owned = StringHelper.GetStringThousandMarking(Player.GetTotalCash());
        _textCurrencyBtn.Object.SetActive(price.Count > 0);
        _textCurrencyBtn.Text = StringHelper.GetStringFormat("인게임_팝업_전투재시작보석보유수", owned);

        var filmState = isOpen ? ButtonState.Normal : ButtonState.InActive;
        _showAdBtn.Setup(containCurrencyIcon: false, filmState, itemData: null);
        _showAdBtn._btnAction = OnClickAd;
        _film.SetActive(true);

        if (IsPaid(state)) ShowPaid();
        AppTracker.SendEvent(APP_EVENT.AdClick, state.ToString());
    }

    private void Describe(IngameAdSettingData offer)
    {
        var (title, says, picture) = _state switch
        {
            AdConfirmState.Skip => ("인게임_이벤트스킵_팝업_제목", "인게임_이벤트스킵_팝업_내용", "icon_skip"),
            AdConfirmState.Snack => ("인게임_푸드트럭_주문_팝업_제목", "인게임_푸드트럭_주문팝업_내용", "Icon_Stage_SnackTruck"),
            AdConfirmState.Rest => ("인게임_쉼터회복_팝업_제목", "인게임_쉼터회복_팝업_내용", "prop_heart"),
            AdConfirmState.Badge => ("인게임_뱃지충전_팝업_제목", "인게임_뱃지충전_팝업_내용", "prop_badge"),
            _ => ("인게임_전투재시작_팝업_제목", "인게임_전투재시작_팝업_내용", "icon_refresh"),
        };
        int amount = _state == AdConfirmState.Rest ? GetHeal(offer) : offer.Value;
        _title.Text = StringHelper.GetString(title);
        _desc.Text = StringHelper.GetStringFormat(says, amount);
        _picture.SetSprite("Atlas_Common", picture);
    }

    private static IngameAdSettingData? FindOffer(ChapterCommonInfoData chapter, AdConfirmState state)
    {
        var rewards = DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo);
        var id = state switch
        {
            AdConfirmState.Skip => rewards?.EventSkipAd,
            AdConfirmState.Snack => rewards?.VendingMachineAd,
            AdConfirmState.Rest => rewards?.RestAreaAd,
            AdConfirmState.Badge => rewards?.StartPointAd,
            _ => rewards?.RestartAd,
        };
        return string.IsNullOrEmpty(id) ? null : Table.Get<TableIngameAdSetting>().GetData(id);
    }

    /// <summary>The HP that an offer at a camp would really give.</summary>
    public static int GetHeal(IngameAdSettingData offer)
    {
        int heal = (int)(offer.Value * .01f * TheRun.MaxHP);
        return Math.Min(heal, TheRun.MaxHP - TheRun.CurHP);
    }

    /// <summary>How often an offer can be taken in a run of this chapter.</summary>
    public static int LimitOf(IngameAdSettingData offer, ChapterCommonInfoData chapter) =>
        chapter.ChapterState == ChapterType.Multi ? offer.MultiCount : offer.SingleCount;

    /// <summary>A help at a stage, of which each stage allows one.</summary>
    private static bool IsOfStage(AdConfirmState state) => state is not (AdConfirmState.Restart or AdConfirmState.Badge);

    /// <summary>How often an offer can still be taken in this run, and whether it can be taken now.</summary>
    public static (int Left, bool IsOpen) CountLeft(InGameInfo run, int limit, AdConfirmState state)
    {
        int left = state switch
        {
            AdConfirmState.Restart => run.RestartCount,
            AdConfirmState.Badge => limit - run.StartPointAdBadge,
            AdConfirmState.Skip => limit - run.EventSkipCount,
            AdConfirmState.Snack => limit - run.VendingMachineFreeCookCount,
            _ => limit - run.RestAreaRecoveryHpCount,
        };
        bool isTaken = IsOfStage(state) && run.ShowAd;
        return (Math.Max(0, left), left > 0 && !isTaken);
    }

    // ---- what was paid for before the game was closed ----

    /// <summary>The offers that a second request carries out, after the payment.
    /// When the game was closed in between, the run still knows that they are paid.</summary>
    private static AdRewardType? LaterDeed(AdConfirmState state) => state switch
    {
        AdConfirmState.Skip => AdRewardType.InGame_EventSkip,
        AdConfirmState.Restart => AdRewardType.InGame_BattleRestart,
        _ => null,
    };

    public static bool IsPaid(AdConfirmState state) => TheRun.PaidOffer is { } paid && paid == LaterDeed(state);

    private void ShowPaid()
    {
        _useCurrencyBtn.Object.SetActive(false);
        _textCurrencyBtn.Object.SetActive(false);
        _film.SetActive(false);
        _remainCount.Text = StringHelper.GetString("인게임_팝업_지불완료");
        _showAdBtn.Setup(containCurrencyIcon: false, ButtonState.Normal, itemData: null);
        _showAdBtn._btnAction = TakePaid;

        void TakePaid()
        {
            if (RefusesRestart()) return;
            CarryOut(isPaid: true);
            Close();
        }
    }

    /// <summary>Skips the event or begins the battle anew. Refused, it stays paid for.</summary>
    /// <param name="isPaid">with gems, not with a film</param>
    private void CarryOut(bool isPaid)
    {
        var run = TheRun;
        var deed = LaterDeed(_state);
        run.PaidOffer = null;
        if (_state == AdConfirmState.Skip) Network.Request("outgame/clear-stage-out-game", new ClearStageOutgame(), KeepPaid);
        else Network.Request("ingame/retry-battle", new RetryBattle { type = isPaid ? 2 : 3 }, KeepPaid);

        void KeepPaid() => run.PaidOffer = deed;
    }

    // ---- the two ways to pay: neither is open while the server is asked, so that nobody pays twice ----

    public void OnClickAd()
    {
        if (_state == AdConfirmState.None || Network.IsBusy || RefusesRestart()) return;
        AD.Show(_adData, Seen, isIngame: true);

        void Seen(LocalResponse.AdReward answer)
        {
            Grant(answer, isPaid: false);
            AppTracker.SendEvent(APP_EVENT.AdView, _state.ToString());
        }
    }

    public void OnClickUseCash()
    {
        if (_adData == null || _ingameAdSetting is not { } offer) return;
        if (DslUtil.ParseItemForm(offer.NeedItem) is not [var price, ..]) return;

        // All that could be refused is asked before the gems are gone.
        if (Network.IsBusy || RefusesRestart()) return;
        if (util.EnoughItems([price], util.MessageType.Box)) _ = Pay(_adData.Id);
    }

    private async Task Pay(string id)
    {
        try
        {
            var payment = new UseCurrencyAdReward { AdId = id };
            var answer = await Network.RequestPromise<LocalResponse.AdReward>("ad/use-currency-adreward", payment);
            if (answer != null) Grant(answer, isPaid: true);
        }
        catch (RequestFailedException e) { Log.Error("offer: " + e.Message); }
    }

    /// <summary>Tells the player when no restart is left, or none is possible any more.</summary>
    private bool RefusesRestart()
    {
        if (_state != AdConfirmState.Restart) return false;
        if (TheRun.RestartCount > 0) return Hud_Battle.RefusesRestart();
        UIManager.Instance.SetToastMessage("토스트_전투재시작_횟수부족");
        return true;
    }

    /// <summary>The server granted an offer.</summary>
    internal void Rewarded() => _useCashCallback?.Invoke();

    /// <summary>Brings what was offered to the run.</summary>
    /// <param name="isPaid">with gems, not with a film</param>
    internal void Grant(LocalResponse.AdReward answer, bool isPaid)
    {
        var run = TheRun;
        if (IsOfStage(_state)) run.ShowAd = true;

        switch (_state)
        {
            case AdConfirmState.Skip:
                run.EventSkipCount++;
                CarryOut(isPaid);
                break;
            case AdConfirmState.Snack:
                Network.Request("ingame/gacha-cook", new GachaCook());
                break;
            case AdConfirmState.Rest:
                run.RestAreaRecoveryHpCount++;
                run.CurHP = Math.Clamp(run.CurHP + answer.AddValue, 0, run.MaxHP);
                Hud?.SetHP(run.CurHP, run.MaxHP, isPlayAni: true);
                Hud?.SetOnEffHeal();
                UIManager.Instance.Find<RestPopup>()?.RefreshUI();
                _ = UIManager.Instance.PushPopupAsync<CommonHealEffPopup>();
                break;
            case AdConfirmState.Badge:
                run.StartPointAdBadge++;
                run.AddIngameBadge(answer.AddValue);
                Hud?.SetBadge(run.IngameBadge, isPlayAni: true);
                _adCallback?.Invoke();
                break;
            case AdConfirmState.Restart:
                CarryOut(isPaid);
                if (isPaid) _adCallback?.Invoke();
                break;
        }
        Close();
    }
}
