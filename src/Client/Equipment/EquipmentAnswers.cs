namespace Vantor.Client;

// What is worn, opened and bought in the equipment room.
public static partial class ReceivePacketHandler
{
    public static void EquipmentSet(LocalResponse.EquipmentSet answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        var before = Player.GetSlotUserEquipment(answer.SlotType, answer.Index);
        var after = Player.GetEquipment(answer.SeqId);
        Player.UpdateEquipmentSlotList(answer.SlotType, answer.Index, answer.SeqId);

        if (UIManager.Instance.Find<EquipmentRoot>() is not { } page)
        {
            // The lobby takes off the lantern of a season that is over.
            bool isLanternGone = answer is { SlotType: EquipmentType.Season, SeqId: 0 };
            if (isLanternGone && UIManager.Instance.Find<Lobby_Root>() != null) MessageBoxConfirm.Notify("OK팝업_시즌장비해제");
            return;
        }

        SoundManager.Instance.PlayFx("FX_Equipment_Mounting.wav");
        page.ActiveStatChangeEffect(before, after);
        page.SelectType(answer.SlotType);
        page.Setup(equipmentChange: true);
        page.PlaySetEffect(answer.Index, after != null);
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("토스트_장비변경", isPositive: true);
    }

    /// <summary>The lantern of a new season, which is worn at once.</summary>
    public static async Task SeasonEquipmentProvide(LocalResponse.SeasonEquipmentProvide answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var race = MultiPlayManager.Instance;
        // Those of other seasons have gone out.
        Player.UserEquipmentList.RemoveAll(piece => piece.GetEquipmentData()?.IsWearable(race.MultiplaySeasonId) == false);
        Player.UpdateEquipment(answer.EquipmentInfo);
        Player.UpdateEquipmentSlotList(answer.changeSlot, answer.Index, answer.EquipmentInfo.Seq);

        race.TakeLantern();
        UIManager.Instance.Find<MultiModeRoot>()?.ShowStats();
        var popup = await UIManager.Instance.PushPopupAsync<MultiModeNewSeasonPopup>();
        popup?.Setup(race.MultiplaySeasonId);
    }

    /// <summary>Whoever left the page has cleared the marks already.</summary>
    public static void EquipmentCheckIsNew(LocalResponse.EquipmentCheckIsNew answer, ProtocolEnum.ResultCode result) { }

    /// <summary>Whoever opened the box shows what was in it.</summary>
    public static void UseItem(LocalResponse.UseItem answer, ProtocolEnum.ResultCode result) { }

    public static void InventorySlotBuy(LocalResponse.InventorySlotBuy answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result))
        {
            UIManager.Instance.SetToastMessage("토스트_인벤토리_확장실패");
            return;
        }
        TakeReward(answer.itemResult);
        Player.InventoryUpgadeCount = answer.InventoryUpgadeCount;
        Hud?.UpdateAlert();
        UIManager.Instance.Find<EquipmentRoot>()?.Setup(equipmentChange: false);
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("토스트_인벤토리_확장성공", isPositive: true);
    }
}
