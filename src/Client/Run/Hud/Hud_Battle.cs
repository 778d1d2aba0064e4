using System.Collections;

namespace Vantor.Client;

/// <summary>The bar over a run, on its map and in its battles:
/// the hero, HP, badges, snacks and cards, and what the run offers on the way.
/// It decides nothing: every number is handed to it.</summary>
[UIResourceKey("Prefab/Battle/Hud_Battle")]
public sealed partial class Hud_Battle : UIBasePage
{
    private const float LowHp = .2f;
    /// <summary>Where the stage's plate begins in a race. The racers have the rest of the bar.</summary>
    private const float PlateAside = 248;

    private Label _HPText = null!, _FloorText = null!, _placeText = null!, _textTime = null!;
    private TextChangeEffect _BadgeText = null!;
    private Image _hpIcon = null!, _tile = null!, _portrait = null!, _plate = null!;
    private CurrencyAnimation _hpNumerator = null!, _hpDenominator = null!, _badge = null!;
    private MultiPlayRankList _rankList = null!;
    private ClipPlayer _hpPulse = null!, _timePulse = null!, _timeWarning = null!;
    private SceneObject _goEffHeal = null!, _goRestart = null!, _goAd = null!, _goTime = null!;

    private long _BadgeValue;
    private int _shownHp, _shownMaxHp;
    private bool _isBattle;
    [NotCloned] private AdData? _badgeAdData, _restartAdData;
    [NotCloned] private Routine? _countdown;

    public void Setup(bool isBattle)
    {
        if (Data is not { UserInfo: { } player, InGameInfo: { ChapterInfo: { } map } run }) return;
        _isBattle = isBattle;
        _goRestart.SetActive(isBattle);
        bool isRace = run.GameType == Define.GameType.Multi;
        ShowRace(isRace ? MultiPlayManager.Instance.CurrentMultiGameInfo : null);

        AdSetting();
        SetBadge(run.IngameBadge, isPlayAni: false);
        SetHP(run.CurHP, run.MaxHP, isPlayAni: false);
        SetFloor(map.ClearList.Count + 1);
        SetDeckCount(run.UserDeckList.Count);
        RefreshInstanceBuff(isRemoveEffect: false);

        var chapter = Table.Get<TableChapterCommon>().GetData(map.Id);
        _placeText.Text = StringHelper.GetString(chapter?.Chapter_Name ?? "");
        var skin = player.GetCurrentSkinData();
        if (skin != null) _portrait.SetSprite("Atlas_CharacterThumbnail", $"C_{skin.Resources}_Thumbnail");
    }

    /// <summary>In a race the racers stand in the bar, and the hero's face is among them.</summary>
    private void ShowRace(MultiplayGameInfo? race)
    {
        _goTime.SetActive(race != null);
        _timeWarning.Object.SetActive(false);
        _tile.Object.SetActive(race == null);
        _rankList.Object.SetActive(race != null);

        var plate = _plate.Box;
        if (race == null)
        {
            plate.Place(new(.5f, 1), default, plate.SizeDelta);
            return;
        }

        plate.Place(new(0, 1), new(PlateAside, 0), plate.SizeDelta);
        var times = race.InGameInfo!;
        SetMultiModeRemainTime(TimeManager.ToUTCTime(times.StartTime), TimeManager.ToUTCTime(times.EndTime));
        _rankList.Setup(race);
    }

    /// <summary>The words of a snack make room for whatever opens below the bar.</summary>
    internal override void StandBeside() => OnClickToolTipClose();

    // ---- numbers ----

    public void SetBadge(long badge, bool isPlayAni)
    {
        if (badge != _BadgeValue && isPlayAni)
        {
            SoundManager.Instance.PlayFx(badge > _BadgeValue ? "FX_Badge_Get.wav" : "FX_Badge_Lose.wav");
            _badge.PlayAni(badge, _BadgeValue);
        }

        long from = isPlayAni ? _BadgeValue : badge;
        _BadgeText.SetNum(from, badge, duration: 1, isCurrency: true);
        _BadgeValue = badge;
    }

    public void SetHP(int curHp, int maxHp, bool isPlayAni)
    {
        bool isLow = maxHp > 0 && (float)curHp / maxHp <= LowHp;
        _hpIcon.SetSprite("Atlas_Common", isLow ? "prop_heart_low" : "prop_heart");
        if (!isLow)
        {
            _hpPulse.Stop();
            _hpIcon.Box.Scale = System.Numerics.Vector2.One;
        }
        else if (!_hpPulse.IsPlaying()) _hpPulse.Play("beat");

        if (isPlayAni)
        {
            _hpNumerator.PlayAni(curHp, _shownHp);
            _hpDenominator.PlayAni(maxHp, _shownMaxHp);
        }
        _shownHp = curHp;
        _shownMaxHp = maxHp;
        _HPText.Text = $"{curHp}/{maxHp}";
    }

    public void SetFloor(int floor) => _FloorText.Text = StringHelper.GetStringFormat("인게임_챕터맵_간이스테이지", floor);

    /// <summary>Shows that the hero was healed. The effect puts itself away.</summary>
    public void SetOnEffHeal()
    {
        _goEffHeal.SetActive(false);
        _goEffHeal.SetActive(true);
    }

    // ---- what the run offers ----

    /// <summary>Shows the offers that are open; asks for the player's records of them when there are none yet.</summary>
    public void AdSetting()
    {
        if (Data.AdList.Count > 0) ShowOffers();
        else _ = Ask();

        async Task Ask()
        {
            try
            {
                await NetworkManager.Instance.RequestPromise<LocalResponse.GetAdList>("ad/callback", new GetAdList());
                if (this.Alive() != null && Object.IsActive) ShowOffers();
            }
            catch (RequestFailedException e) { Log.Error("ad/callback: " + e.Message); }
        }
    }

    private void ShowOffers()
    {
        if (RunOrNone is not { ChapterInfo: { } map } run) return;
        if (Table.Get<TableChapterCommon>().GetData(map.Id) is not { } chapter) return;
        var rewards = DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo);

        // Badges on the map.
        var badges = FindOffer(rewards?.StartPointAd);
        _badgeAdData = FindAd(badges);
        int limit = badges != null ? IngameAdConfirmPopup.LimitOf(badges, chapter) : 0;
        bool canBePaid = _badgeAdData != null || badges is { NeedItem: not "-1" };
        bool isOnMap = !_isBattle && UIManager.Instance.GetTop_StackNormal() is Chapter_Root;
        _goAd.SetActive(isOnMap && canBePaid && run.StartPointAdBadge < limit);
        if (!_isBattle) return;

        // Another try in battle.
        _restartAdData = FindAd(FindOffer(rewards?.RestartAd));
        if (string.IsNullOrEmpty(rewards?.RestartAd)) _goRestart.SetActive(false);

        static IngameAdSettingData? FindOffer(string? id) =>
            string.IsNullOrEmpty(id) ? null : Table.Get<TableIngameAdSetting>().GetData(id, isLog: false);

        static AdData? FindAd(IngameAdSettingData? offer) =>
            offer is { AdId.Length: > 0 } ? Table.Get<TableAd>().GetData(offer.AdId, isLog: false) : null;
    }

    /// <summary>The player goes into a stage.</summary>
    public void HideAd() => _goAd.SetActive(false);

    public void OnClickAd()
    {
        if (_badgeAdData != null) _ = Offer(_badgeAdData, AdConfirmState.Badge);
    }

    public void OnClickAdRestart()
    {
        if (!RefusesRestart() && _restartAdData != null) _ = Offer(_restartAdData, AdConfirmState.Restart);
    }

    /// <summary>Tells the player when the battle can't begin anew now. It may end while he still thinks about the offer.</summary>
    internal static bool RefusesRestart()
    {
        var battle = Battle2._Instance;
        bool isPlayersTurn = battle?._battleState == Battle2.BattleState.PLAYER_TURN;
        if (isPlayersTurn && !battle!.IsOver) return false;
        UIManager.Instance.SetToastMessage(isPlayersTurn ? "토스트_전투재시작불가" : "토스트_전투재시작_플레이어턴");
        return true;
    }

    private async Task Offer(AdData ad, AdConfirmState state)
    {
        var popup = await UIManager.Instance.PushPopupAsync<IngameAdConfirmPopup>();
        popup?.Setup(ad, state, adCallback: AdSetting, useCashCallback: AdSetting);
    }

    // ---- its buttons: a second tap closes what the first opened, and brings up what lies below another popup ----

    public void OnClickViewDeckList() => _ = Toggle<DeckListPopup>(popup =>
    {
        var title = StringHelper.GetString("인게임팝업_덱리스트_타이틀");
        popup.Setup(TheRun.UserDeckList, title, DeckListPopup.DeckListType.Entire, isCloseButton: true, isToolTipBtn: true);
    });

    public void OnClickOption()
    {
        UIManager.Instance.FindPopup<IngameAdConfirmPopup>()?.Close();
        _ = Toggle<CommonOptionPopup>(popup => popup.Setup());
    }

    public void OnClickChapterView() => _ = ShowMap();

    private static async Task ShowMap()
    {
        var ui = UIManager.Instance;
        var popup = ui.TopPopup as ChapterInfoPopup ?? await ui.PushPopupAsync<ChapterInfoPopup>();
        popup?.Setup(TheRun.ChapterInfo!);
    }

    private async Task Toggle<T>(Action<T> setup) where T : UIViewController
    {
        if (UIManager.Instance.TopPopup is T open) open.Close();
        else if (await UIManager.Instance.PushPopupAsync<T>() is { } popup) setup(popup);
    }

    // ---- the time of a race ----

    private const string Yellow = "#FFF833", Red = "#FF3B3B";
    /// <summary>The warning that time runs out has been given.</summary>
    private bool _isWarned;

    /// <summary>Counts down to the end of a race. Both times are in seconds since 1970.</summary>
    public void SetMultiModeRemainTime(long startTime, long endTime)
    {
        _countdown?.Stop();
        _countdown = Run(CountDown(startTime, endTime));
    }

    private IEnumerator CountDown(long startTime, long endTime)
    {
        _isWarned = false;
        long left = endTime - TimeManager.GetCurrntUTCTime();
        while (left > 0)
        {
            ShowTimeLeft(left, share: (float)left / (endTime - startTime));
            yield return Wait.Seconds(1);
            left = endTime - TimeManager.GetCurrntUTCTime();
        }

        _textTime.Text = StringHelper.TimeToStrHMS(0, Red);
        if (UIManager.Instance.PushPopup<MultiModeTimeOverEffectPopup>() is { } over)
        {
            yield return over.Play();
            over.Close();
        }
        NetworkManager.Instance.Request("outgame/game-over", new GameOver { GiveUp = true });
    }

    /// <summary>Yellow and beating when little is left, red and with a warning when it is very little.</summary>
    private void ShowTimeLeft(long left, float share)
    {
        const float little = .3f, veryLittle = .1f;
        var color = "";
        if (share <= little)
        {
            color = Yellow;
            if (!_timePulse.IsPlaying()) _timePulse.Play("beat");
        }
        if (share <= veryLittle)
        {
            color = Red;
            WarnOnce();
        }
        _textTime.Text = StringHelper.TimeToStrHMS(left, color);
    }

    private void WarnOnce()
    {
        if (_isWarned) return;
        _isWarned = true;
        _timeWarning.Object.SetActive(true);
        _timeWarning.Play("MultiMode_Warning");
    }

    public void StopTimer(int endSec)
    {
        _countdown?.Stop();
        _countdown = null;
    }

    // ---- the page ----

    public override void OnClear()
    {
        base.OnClear();
        StopTimer(0);
        Release();
    }
}
