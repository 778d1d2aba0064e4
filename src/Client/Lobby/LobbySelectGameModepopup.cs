/*
 * Offers the ways to play and sends the player to the chosen one. Setup shows the buttons by what
 * the player has opened and by what is running now, while the title pictures arrive later from the
 * localized atlas. ShowSeason hands itself to the countdown it starts, so the popup moves from
 * season to pause and back while it stays open. The buttons check season and festival again when
 * tapped, since either may have ended since Setup.
 */
namespace Vantor.Client;

/// <summary>
/// How to play: alone, in the season's race, or at a festival. It tells how long the season still runs, or when the next one begins.
/// </summary>
[UIResourceKey("Prefab/Lobby/Lobby_SelectGameMode_Popup")]
public sealed class LobbySelectGameModepopup : UIBasePopup
{
    private SceneObject _goMultimodeBtn = null!, _goEventModeBtn = null!, _eventMoveLockObj = null!;
    private SceneObject _goTape = null!, _goNextSeason = null!, _goSeason = null!;
    private Label _seasonName = null!;
    private TimeTracker _textRemainTime = null!, _textNextRemainTime = null!;
    private Image _singleTitleImage = null!, _multiTitleImage = null!, _eventTitleImage = null!;

    private static CommonMultiPlayInfoData? Season => Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now);
    private static bool IsEventOn => Table.Get<TableChapterCommon>().CheckUsingEventMode(isHideCheat: false, Now);

    /// <summary>There is a choice as soon as a second way to play is open.</summary>
    public static bool HasChoice =>
        Player.HasOpened(Define.ContentsUnlockType.MultiMode) || Player.HasOpened(Define.ContentsUnlockType.EventMode);

    public void Setup()
    {
        _ = ShowTitles();
        _goEventModeBtn.SetActive(Player.HasOpened(Define.ContentsUnlockType.EventMode));
        // An opened festival button stays visible while no festival runs; the lock lies over it
        // and a tap gives only a toast.
        _eventMoveLockObj.SetActive(!IsEventOn);
        ShowSeason();
    }

    private async Task ShowTitles()
    {
        // The wait may outlast the popup, so its images are touched only if it still exists and
        // the atlas was found.
        if (await UIManager.Instance.GetLocalizeAtlas() is not { } words || IsDestroyed) return;
        _singleTitleImage.Sprite = words["Title_Image_Classic2"];
        _multiTitleImage.Sprite = words["Title_Image_Season2"];
        _eventTitleImage.Sprite = words["Title_Image_Event2"];
    }

    /// <summary>Shows the running season, or when the next one begins; and again whenever that changes.</summary>
    private void ShowSeason()
    {
        var season = Season;
        // Searched only between seasons. Find takes the first row in table order that starts later
        // than now, so the rows have to stand in order of their start.
        var next = season == null ? Table.Get<TableCommonMultiPlayInfo>().GetRows().Find(row => row.SeasonStartTime > Now) : null;

        bool hasRace = season != null || next != null;
        // With no season running or to come there is nothing to race in, so the button goes even
        // for a player who has opened the mode.
        _goMultimodeBtn.SetActive(hasRace && Player.HasOpened(Define.ContentsUnlockType.MultiMode));
        _goSeason.SetActive(season != null);
        _goTape.SetActive(season == null);
        _goNextSeason.SetActive(next != null);

        if (season != null)
        {
            MultiPlayManager.Instance.GoOnTo(season);
            _seasonName.Text = StringHelper.GetString(season.Season_Name);
            // At the end this method runs again, finds no current season and counts down to the
            // next start instead.
            _textRemainTime.CountDown(season.SeasonEndTime, ShowSeason);
        }
        else if (next != null)
        {
            _textNextRemainTime.CountDown(next.SeasonStartTime, ShowSeason);
        }
    }

    // ---- buttons ----

    public void OnClickSinglePlay() => GoTo(MissionMoveType.Scene_Single);

    public void OnClickMultiPlay()
    {
        // Between seasons the button can still be visible, with the countdown to the next start; a
        // tap then only brings a notice.
        if (Season != null) GoTo(MissionMoveType.Scene_Multi);
        else MessageBoxConfirm.Notify("OK팝업_시즌초기화_정산시간");
    }

    public void OnClickEventMode()
    {
        if (IsEventOn) GoTo(MissionMoveType.Scene_Event);
        else UIManager.Instance.SetToastMessage("토스트_이벤트모드_준비중");
    }

    /// <summary>
    /// Close is handed over as a callback, so the popup is not closed here before the move has
    /// begun.
    /// </summary>
    private void GoTo(MissionMoveType place) => _ = UIManager.Instance.ContentsMove(place, Close);
}
