namespace Vantor.Client;

/// <summary>The guide's next step, in sight whenever the player is in the lobby.</summary>
public sealed class GuideMissionLobbyItem : Component
{
    [NotCloned] private string _shown = "";

    private MissionListItem Row => Object.Get<MissionListItem>()!;
    public SceneObject ClaimButton => Row.ClaimButton;

    public void Setup(UserMission mission)
    {
        Row.Setup(
            mission,
            answer => UIManager.Instance.SetCommonReward(answer.Rewards),
            () => UIManager.Instance.FindPopup<GuideMissionPopup>()?.Close());

        // The tile is small: the number on it is written larger.
        if (Object.FindDeep("Amount")?.GetInChildren<Label>() is { } amount) amount.FontSize = 30;

        if (_shown == mission.Case) return;
        Object.Get<ClipPlayer>()!.Play(_shown.Length == 0 ? "Lobby_Root_Quest_in" : "Lobby_Root_Quest_change");
        _shown = mission.Case;
    }
}
