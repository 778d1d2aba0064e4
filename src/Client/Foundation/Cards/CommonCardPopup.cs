namespace Vantor.Client;

/// <summary>Shows one card large, with its full text.</summary>
[UIResourceKey("Prefab/Common/Common_Card_Popup")]
public sealed class CommonCardPopup : UIBasePopup
{
    private CommonNormalCard _skillCardInfo = null!;
    private bool isClick;

    public void Setup(Skill_UserInfo skillInfo, CardSettingOption option, bool isSymbol)
    {
        isClick = false;
        _skillCardInfo.SetSkill(skillInfo, -1, option, isSymbol: isSymbol);
    }

    public void Setup(UserEquipment equipment, CardSettingOption option, bool isSymbol)
    {
        isClick = false;
        _skillCardInfo.SetEquipmentSkill(equipment, -1, option, isSymbol);
    }

    public void Setup(string skillcardId, CardSettingOption option, bool isSymbol)
    {
        isClick = false;
        if (util.GetSkill(skillcardId) is { } row) _skillCardInfo.SetSkill(row, -1, option, isSymbol: isSymbol);
    }

    public void OnClickBack(int value)
    {
        if (isClick) return;
        isClick = true;
        Close();
    }
}

/// <summary>Asks for a word in the store.</summary>
[UIResourceKey("Prefab/Common/Common_Review_Popup")]
public sealed class ReviewPopup : UIBasePopup
{
    public void OnClickPopupBtn()
    {
        if (Table.Get<TableReviewPopupSettingData>().GetReviewPopupData() is { } row) World.Device.OpenBrowser(row.Android);
        Close();
    }

    public void OnClickClose() => UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.OkCancel, "YN_리뷰팝업_닫기확인", Close);
}

/// <summary>A line of the developer console.</summary>
public sealed class GameLogItem : ScrollItem
{
    private Label textLog = null!;
    public void Setup(string msg, int fontSize) { textLog.FontSize = fontSize; textLog.Text = msg; }
}
