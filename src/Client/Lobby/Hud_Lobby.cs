using System.Collections;

namespace Vantor.Client;

/// <summary>
/// The bar over the lobby and its features: who plays, what the player has, what waits to be claimed, and the way back.
/// This file: how it is laid out. Its numbers and its buttons have files of their own.
/// </summary>
[UIResourceKey("Prefab/Lobby/Hud_Lobby")]
public sealed partial class Hud_Lobby : UIBasePage, IRestsWhenCovered
{
    private const string ShareId = "inventory";

    private SceneObject _goTopLeft = null!, _goTopRight = null!, _ButtonGroup = null!, _ButtonGroup2 = null!;
    private SceneObject _goHomeBtn = null!, _goBtnMenu = null!, _goBtnMail = null!, _goBtnMission = null!;
    private SceneObject _goPlayerInfo = null!, _goBattlePass = null!, _goCurrencies = null!;
    private Label _TitleText = null!;

    private Label _textUserLevel = null!, _textUserNickName = null!, _textUserNowExp = null!, _textUserTotalExp = null!;
    private Image _sliderUserLevel = null!;
    private CharacterThumbnail _thumbnail = null!;

    /// <summary>Where the ticker runs: in the hall, between the guide's task and the gate.</summary>
    private SceneObject _news = null!;
    private ClipPlayer _megaphoneAnim = null!;
    private Label _megaphoneText = null!;

    public SceneObject _shareObject = null!, _shareReward = null!;
    private Label _shareRewardText = null!;
    private List<AlertObject> _alertObjects = [];

    private static bool InLobby => Data.LobbyState == Define.LobbyState.Lobby;

    /// <summary>Fills the bar: when it has just been brought, and whenever the whole player was loaded anew.</summary>
    public void Setup()
    {
        _StaminaFullText.Text = "/" + StaminaCap;
        RefreshBattlePass();
        RefreshUserLevel();
        SetThumbnail();
        UpdateAlert();
    }

    public override void OnPush()
    {
        base.OnPush();
        SetOnOff(true);   // a full popup may have been open when the last scene ended
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Data.OnChangeDailyLimitEvent += RefreshBattlePass;
        Data.MissionsChanged += UpdateAlert;
        _shareObject.SetActive(false);
        _shareRewardText.Text = ShareController.RewardText;
        // They end whenever a full popup covers the bar.
        Run(CoMegaphneTextUpdate());
        FollowSeason();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _gold.SetActiveText(false);
        _cash.SetActiveText(false);
        _stamina.SetActiveText(false);

        if (ClientGlobalData.InstanceOrNone is not { } data) return;
        data.MissionsChanged -= UpdateAlert;
        data.OnChangeDailyLimitEvent -= RefreshBattlePass;
    }

    // ---- layouts ----

    /// <summary>Another page has come to the top: brings the bar, if it is gone, and fits it to that page.</summary>
    public static void Follow()
    {
        var bar = UIManager.Instance.FindHud<Hud_Lobby>();
        if (bar == null)
        {
            bar = UIManager.Instance.PushHud<Hud_Lobby>();
            if (bar == null) return;
            bar.Setup();
        }

        bar.OnRefreshLobbyState();
        // In the hall the numbers stand at once; elsewhere they count up.
        if (InLobby) bar.ShowCurrencies();
        else bar.UpdateCurrency();
    }

    /// <summary>Fits the bar to the page that has come to the top.</summary>
    public void OnRefreshLobbyState()
    {
        UIManager.Instance.Find<Lobby_Root>()?.Rooms.SetActive(InLobby);
        if (InLobby) SetBattlePass();
        else SetTitle(GetTitleString(Data.LobbyState));
        SetAlert(LobbyAlertType.Mission, MissionAlert);
        SetAlert(LobbyAlertType.Mail, MailAlert);
        _ButtonGroup2.SetActive(false);

        // From the waiting room nothing leads to the shop: the race begins by itself.
        _goCurrencies.SetActive(Data.LobbyState != Define.LobbyState.MultiModeWaitingRoom);
        // What the hero wears is worth a picture.
        _shareObject.SetActive(Data.LobbyState == Define.LobbyState.Inventory);
        _shareReward.SetActive(!ShareController.IsRewarded(ShareId));
        FollowSeason();
    }

    private void FollowSeason()
    {
        Stop(nameof(Co_WaitEndTime));
        bool isInArena = Data.LobbyState is Define.LobbyState.MultiModeMain or Define.LobbyState.MultiModeWaitingRoom;
        if (isInArena) Run(Co_WaitEndTime(), nameof(Co_WaitEndTime));
    }

    /// <summary>The arena closes with its season: whoever is in it then is led home.</summary>
    private static IEnumerator Co_WaitEndTime()
    {
        if (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now) is not { } season) yield break;
        while (Now < season.SeasonEndTime) yield return Wait.Seconds(1);
        MessageBoxConfirm.Notify("OK팝업_시즌종료_로비이동", UIManager.Instance.MoveDirectLobby);
    }

    /// <summary>Over a feature: its title with the way back.</summary>
    public void SetTitle(string titleText)
    {
        Show(title: true);
        _TitleText.Text = titleText;
        RefreshUserLevel();
    }

    /// <summary>In the hall: the player and the pass.</summary>
    public void SetBattlePass()
    {
        Show(title: false);
        RefreshUserLevel();
    }

    private void Show(bool title)
    {
        _ButtonGroup.SetActive(title);
        _goHomeBtn.SetActive(title);
        _goPlayerInfo.SetActive(!title);
        _goBtnMenu.SetActive(!title);
        _news.SetActive(!title);
    }

    public static string GetTitleString(Define.LobbyState state) => StringHelper.GetString("타이틀네임_" + state);

    /// <summary>Full-screen popups hide the bars while they are open.</summary>
    public void SetOnOff(bool isOn)
    {
        _goTopLeft.SetActive(isOn);
        _goTopRight.SetActive(isOn);
        if (!isOn) _ButtonGroup2.SetActive(false);
    }

    // ---- the player ----

    public void RefreshUserLevel()
    {
        _textUserNickName.Text = Markup.Escape(Player.NickName);
        _textUserLevel.Text = Player.GetUserLevel().ToString();
        (_textUserNowExp.Text, _textUserTotalExp.Text, _sliderUserLevel.Fill) = util.GetLevelProgress();
        TutorialHudSet();
    }

    /// <summary>Buttons appear with the level that opens their feature.</summary>
    public void TutorialHudSet()
    {
        _goBtnMail.SetActive(InLobby && Player.HasOpened(Define.ContentsUnlockType.Mail));
        _goBtnMission.SetActive(InLobby && Player.HasOpened(Define.ContentsUnlockType.DailyWeeklyMission));
        _goBattlePass.SetActive(InLobby && Player.HasOpened(Define.ContentsUnlockType.BattlePass));
    }

    public void SetThumbnail() =>
        _thumbnail.Setup(Player.GetCurrentCharacter()?.Id ?? -1, Player.GetCurrentSkinData(), islock: false, onClick: null);

    // ---- marks ----

    public bool MailAlert => Data.MailList.Exists(mail => mail.State == 0 && mail.Expires > Now);

    public bool MissionAlert => MissionMain.IsWaiting(
        MissionCategoryType.Daily, MissionCategoryType.DailyPoint, MissionCategoryType.Weekly, MissionCategoryType.WeeklyPoint);

    public void UpdateAlert()
    {
        SetAlert(LobbyAlertType.Mission, MissionAlert);
        SetAlert(LobbyAlertType.Mail, MailAlert);
        SetAlert(LobbyAlertType.Guide, Data.GetCurrentGuideMission()?.State == MissionStateType.Completeable);
        SetAlert(LobbyAlertType.Achievement, Data.CheckCompletableMission(MissionCategoryType.Achieve));
    }

    public void SetAlert(LobbyAlertType type, bool value)
    {
        Mark(type)?.SetActive(value);

        // The menu's mark sums up what lies inside it.
        Mark(LobbyAlertType.Total)?.SetActive(IsOn(LobbyAlertType.Guide) || IsOn(LobbyAlertType.Achievement));

        SceneObject? Mark(LobbyAlertType of) => _alertObjects.Find(alert => alert._type == of)?._obj;
        bool IsOn(LobbyAlertType of) => Mark(of)?.ActiveSelf == true;
    }

    /// <summary>Runs what other players achieved through the ticker, line by line. Nobody talks while a lesson is given.</summary>
    private IEnumerator CoMegaphneTextUpdate()
    {
        while (true)
        {
            bool isQuiet = !_news.IsActive || UIManager.Instance.CheckTutorialOpen();
            var text = isQuiet ? null : UIManager.Instance.megaPhoneController.GetText();

            _megaphoneText.Text = text ?? "";
            _megaphoneAnim.Object.SetActive(text != null);
            if (text == null) yield return Wait.Seconds(1);
            else yield return util.WaitAnimation(_megaphoneAnim, "Hud_Lobby_MegaPhone");
        }
    }
}
