using System.Collections;

namespace Vantor.Client;

/// <summary>The player's home between runs: the hero before the gate, and the rooms that lead to everything else.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_Root")]
public sealed partial class Lobby_Root : UIBasePage, IRestsWhenCovered
{
    private SceneObject _goLobbyRoom = null!, _goBtnPlay = null!, _goBtnHelp = null!, _weeklyAttendanceBtnObj = null!;
    private Puppet _character = null!;

    /// <summary>The level that the rooms were last set up for; 0 before that.</summary>
    private int userLevel;
    /// <summary>The player is back in the lobby and was not yet told what is new.</summary>
    private bool _hasArrived;
    /// <summary>The same for the first time since the sign-in.</summary>
    private bool _hasSignedIn;

    public SceneObject Rooms => _goLobbyRoom;

    /// <summary>By the level that the rooms show: a new one opens nothing before it was celebrated.</summary>
    private bool Shows(Define.ContentsUnlockType feature) =>
        userLevel >= Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(feature);

    /// <summary>Fills the page after a sign-in, a run or a level-up, and lifts the curtain.</summary>
    public void Setup(int currentLevel)
    {
        if (UIManager.Instance.FindOverlay<CommonLoadingPopup>() is { } curtain) curtain.Run(curtain.PlayFadeOut());

        // The rooms keep their old locks behind the celebration; after it they are set up for the new level.
        int before = userLevel > 0 ? userLevel : currentLevel;
        userLevel = currentLevel;
        if (Data.isLevelUp) UIManager.Instance.PushPopup<LobbyPlayerLevelUpPopup>()?.Setup(Player.GetUserLevel());

        _hasArrived = true;
        if (Data.isFirstConnect) _hasSignedIn = true;
        Data.isFirstConnect = false;

        _goBtnPlay.SetActive(Player.TutorialList.Exists(seen => seen.Id == "1"));
        // The help button makes room for the pass, which opens later and stands in the same corner.
        _goBtnHelp.Box.X = Shows(Define.ContentsUnlockType.BattlePass) ? 372 : 20;
        ShowCharacter();
        SetupRooms(before);
        UpdateAlerts();
    }

    /// <summary>
    /// What comes up with the lobby is seen first, such as the result of a run that ended while nobody looked.
    /// Once nothing lies over the rooms any more, a lesson is given; if none is due, the season, a review and events may come up.
    /// </summary>
    private IEnumerator WelcomeBack()
    {
        while (true)
        {
            while (!_hasArrived || userLevel == 0 || !IsInSight || IsRoomOpening) yield return null;
            yield return null;   // an answer may bring more than the lobby
            if (!IsInSight || userLevel != Player.GetUserLevel()) continue;

            bool hasSignedIn = _hasSignedIn;
            _hasArrived = false;
            _hasSignedIn = false;
            if (CheckTutorial(isPushTutorial: true, userLevel)) continue;

            CheckMultiplaySeason();
            AskForReview();
            bool showsEvents = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.FORCE_POPUP_OPEN) == 1;
            if (hasSignedIn && showsEvents) Run(ShowEvents());
        }
    }

    /// <summary>Nothing lies over the hall, not even for a moment.</summary>
    private bool IsInSight => UIManager.Instance.GetTop() == this;

    /// <summary>Who has just signed in is shown what goes on these days, unless something else has come up.</summary>
    private IEnumerator ShowEvents()
    {
        yield return Wait.Seconds(1.6);
        if (IsInSight) OnClickEvent();
    }

    public override Define.LobbyState? Feature => Define.LobbyState.Lobby;

    public override void OnTop()
    {
        base.OnTop();
        FreeRooms();
        _hasArrived = true;
        BackgroundMusic.Instance.Play("BGM_OUTGAME_LOBBY");
        ShowCharacter();
        UpdateAlerts();
        SpotMissionProcess();

        if (Data.AdList.Count == 0) NetworkManager.Instance.Request("ad/callback", new GetAdList());
        NetworkManager.Instance.Request("multi/get-rank-mission", new GetRankMission());
        if (!BuildSetting.IsLocal) _ = MqttManager.Instance.Co_UpdateTable();
    }

    /// <summary>
    /// A reward can lift the level here too. As soon as the lobby is in sight, the new level is celebrated,
    /// and after that the curtains rise before the player's eyes.
    /// </summary>
    private IEnumerator FollowLevel()
    {
        while (true)
        {
            yield return Wait.Until(() => userLevel > 0 && HasNewLevel() && IsInSight);
            Setup(Data.LevelBefore ?? Player.GetUserLevel());
        }

        bool HasNewLevel() => Data.isLevelUp || userLevel < Player.GetUserLevel();
    }

    public override void OnClear()
    {
        base.OnClear();
        _selectLobbyInfoID = -1;
        userLevel = 0;
        _hasArrived = false;
        _hasSignedIn = false;
    }

    /// <summary>The lobby never closes: the back key asks whether to end the game, once the menu is away.</summary>
    public override bool OnPreBack()
    {
        if (UIManager.Instance.FindHud<Hud_Lobby>()?.CloseMenu() == true) return false;
        MessageBoxConfirm.Ask("YN_게임종료", util.ApplicationQuit);
        return false;
    }

    private void ShowCharacter()
    {
        if (Player.GetCurrentSkinData() is { } skin) _character.Data = World.Assets.Get<PuppetData>(skin.Resources);
    }

    /// <summary>Who has come far enough is asked once for a word in the store, at a later visit than the one that earned it.</summary>
    private void AskForReview()
    {
        const string earned = "REVIEWPOPUP_RELEASE_KEY";
        if (Table.Get<TableReviewPopupSettingData>().GetReviewPopupData() is not { } row) return;

        if (Cookie.GetInt(earned) != 1)
        {
            var needs = DslUtil.ParseReviewPopupConditions(row.Condition);
            int level = needs.GetValueOrDefault(ReviewPopupConditionType.UserLevel);
            int grade = needs.GetValueOrDefault(ReviewPopupConditionType.MultimodeGrade);
            if (userLevel < level || MultiPlayManager.Instance.MultiplayRiftGrade < grade) return;
            Cookie.SetInt(earned, 1);
        }
        else
        {
            if (!row.ReviewActive || Cookie.GetInt(row.LocalSaveKey) == 1) return;
            Cookie.SetInt(row.LocalSaveKey, 1);
            UIManager.Instance.FindOrPushPopup<ReviewPopup>();
        }
        Cookie.Save();
    }
}
