using System.Globalization;

namespace Vantor.Client;

/// <summary>The bar over the lobby and its features: who plays, and what the player has.</summary>
[UIResourceKey("Prefab/Lobby/Hud_Lobby")]
public sealed partial class Hud_Lobby : UIBasePage, IRestsWhenCovered
{
    private Label _GoldText = null!, _CashText = null!, _StaminaText = null!, _StaminaFullText = null!;
    private Label _textUserLevel = null!, _textUserNickName = null!;
    private Image _sliderUserLevel = null!;

    private static ClientGlobalData Data => ClientGlobalData.Instance;
    private static UserInfo Player => Data.UserInfo!;

    public void Setup()
    {
        _StaminaFullText.Text = "/" + Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.AUTO_FULL_STAMINA_VALUE);
        RefreshUserLevel();
    }

    public void ShowCurrencies()
    {
        _GoldText.Text = Player.Gold.ToString("N0", CultureInfo.InvariantCulture);
        _CashText.Text = Player.GetTotalCash().ToString("N0", CultureInfo.InvariantCulture);
        _StaminaText.Text = util.GetCurrentStamina().ToString(CultureInfo.InvariantCulture);
    }

    public void OnRefreshLobbyState() { }

    public void RefreshUserLevel()
    {
        int level = Player.GetUserLevel();
        var levels = Table.Get<TableUserLevel>();
        int from = levels.GetUserLevelData(level - 1)?.Exp ?? 0, to = levels.GetUserLevelData(level)!.Exp;
        _sliderUserLevel.Fill = levels.GetUserLevelData(level + 1) == null ? 1 : (float)(Player.Exp - from) / (to - from);
        (_textUserNickName.Text, _textUserLevel.Text) = (Player.NickName, level.ToString(CultureInfo.InvariantCulture));
    }

    public void OnClickOption() => UIManager.Instance.PushPopup<LobbyOptionPopup>()?.Setup();
}
