namespace Vantor.Client;

// What the player is to do next, and the missions that are open for a while only.
public sealed partial class Lobby_Root
{
    private GuideMissionLobbyItem _currentGuideMissionItem = null!;
    private SceneObject _spotMissionBtnObj = null!, _spotMissionAlert = null!;

    private void UpdateMission()
    {
        var guide = Shows(Define.ContentsUnlockType.GuideMission) ? Data.GetCurrentGuideMission() : null;
        _currentGuideMissionItem.Object.SetActive(guide != null);
        if (guide != null) _currentGuideMissionItem.Setup(guide);

        // The finger shows a new player where the reward is taken.
        const FingerFocusType finger = FingerFocusType.GuideMission_Select;
        if (guide is { State: MissionStateType.Completeable })
            UIManager.Instance.SetTutorialFingerFocus(finger, _currentGuideMissionItem.ClaimButton, this);
        else
            UIManager.Instance.CloseTutorialFingerFocus(finger);

        _spotMissionBtnObj.SetActive(Shows(Define.ContentsUnlockType.EventMission));
        _spotMissionAlert.SetActive(HasSpotMission);
    }

    public void OnClickSpotMission() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_SpecialMission);
}
