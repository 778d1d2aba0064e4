/*
 * Fills one card from a held skill, a piece of equipment or a card id, and closes on the first
 * click; each Setup clears isClick, without which a popup set up again would ignore clicks.
 */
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
        _skillCardInfo.SetSkill(skillInfo, index: -1, option, isSymbol: isSymbol);
    }

    public void Setup(UserEquipment equipment, CardSettingOption option, bool isSymbol)
    {
        isClick = false;
        _skillCardInfo.SetEquipmentSkill(equipment, index: -1, option, isSymbol);
    }

    public void Setup(string skillcardId, CardSettingOption option, bool isSymbol)
    {
        isClick = false;
        // An id without a row leaves the card as it was, because SetSkill, which empties it first,
        // isn't reached.
        if (util.GetSkill(skillcardId) is { } row) _skillCardInfo.SetSkill(row, index: -1, option, isSymbol: isSymbol);
    }

    public void OnClickBack(int value)
    {
        if (isClick) return;
        isClick = true;
        Close();
    }
}
