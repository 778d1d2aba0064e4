namespace Vantor.Client;

[UIResourceKey("Prefab/Lobby/Lobby_Option_Popup")]
public sealed class LobbyOptionPopup : UIBasePopup
{
    public void Setup() { }

    public void OnClickLogOut() => UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.OkCancel, "옵션팝업_로그아웃", () =>
    {
        Auth.Instance.Logout();
        _ = UISceneLoader.Restart();
    });
}
