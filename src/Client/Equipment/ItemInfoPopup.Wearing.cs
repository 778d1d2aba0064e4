namespace Vantor.Client;

// What the buttons of an owned thing do: wear it, take it off, work on it, look it up.
public sealed partial class ItemInfoPopup
{
    public void OnClickSetEquipment()
    {
        if (_targetEquipment is not { } piece || piece.GetEquipmentData() is not { } row) return;
        if (row.Season >= 0 && !Player.HasOpened(Define.ContentsUnlockType.MultiMode))
        {
            MessageBoxConfirm.Notify("토스트_장비장착실패");
            return;
        }
        if (!piece.EquipmentSetOnCheck()) return;

        int recommended = piece.GetLimitLvData()?.LimitCharacterLevel ?? 0;
        if (Player.GetCurrentCharacter()?.Level >= recommended) EquipmentRoot.WearOrAsk(piece);
        else MessageBoxConfirm.Ask("팝업문구_장비레벨제한", () => EquipmentRoot.WearOrAsk(piece));
    }

    public void OnClickReleaseEquipment()
    {
        if (_targetEquipment is { } piece) EquipmentRoot.TakeOff(piece);
    }

    public void OnClickOpenWorkShop()
    {
        UIManager.Instance.Find<EquipmentRoot>()?.SetAddPopupMode();
        _ = WorkShopRoot.Open();
    }

    public void OnClickEquipmentDictionary()
    {
        UIManager.Instance.Find<EquipmentRoot>()?.SetAddPopupMode();
        _ = DictionaryRoot.Open<DictionaryEquipmentPopup>();
    }

    public void OnClilckWorkshopBtn()
    {
        UIManager.Instance.Find<EquipmentRoot>()?.SetAddPopupMode();
        Tell(_workshopCallback);
        Object.SetActive(false);
    }

    /// <summary>Shows a gem of the piece: on the equipment page beside it, elsewhere in its place.</summary>
    public void OnClickGem(int gemIndex)
    {
        if (_targetEquipment == null || Player.GetItem(_targetEquipment.Gems[gemIndex]) is not { } gem) return;
        var popup = _parent?.ShowOther(_isRight) ?? this;
        popup.TargetItem = gem;
        popup.Setup(ItemInfoState.Gem, _isClose);
    }
}
