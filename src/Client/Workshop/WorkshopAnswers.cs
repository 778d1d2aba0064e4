/*
 * Applies the answers to workshop requests. Handlers that act leave at once on a bad result, and
 * otherwise write the paid or gained items and the changed pieces into Player before they refresh
 * the workshop, tell the equipment room or open a result. That order matters, because panels read
 * Player when they redraw. EquipmentSocketIncrease stays empty because its panel awaits the answer
 * and does this work itself.
 */
namespace Vantor.Client;

// What was worked on in the workshop.
public static partial class ReceivePacketHandler
{
    public static void EquipmentReinforce(LocalResponse.EquipmentReinforce answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        TakeReward(answer.ItemResult);
        var piece = answer.ReinforceEquipment;
        Player.UpdateEquipment(piece);

        // With the workshop closed there is nothing to animate, so only the equipment room hears
        // of the piece.
        if (UIManager.Instance.Find<WorkShopRoot>() is not { } page)
        {
            ShowWorkedOn(piece);
            return;
        }
        // Refresh and notice wait in the callback, so the page does not give the new level away
        // early; Player holds it already.
        page.PlayReinforced(piece, () =>
        {
            page.ShowAfterWork(piece);
            ShowWorkedOn(piece);
            bool isBest = piece.GetReinforceLevel() >= piece.GetMaxReinforceLv();
            // At the highest level the piece has no more to gain here, so the notice is given
            // ReleaseTarget to take it off the bench.
            if (isBest) MessageBoxConfirm.Notify("OK팝업_최대강화선택해제", page.ReleaseTarget);
        });
    }

    public static void EquipmentTranscendence(LocalResponse.EquipmentTranscendence answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        var after = answer.ResultEquipment;
        // Must be read before UpdateEquipment stores the new state under the same Seq, or there
        // would be nothing to compare with.
        var before = Player.GetEquipment(after.Seq);
        UIManager.Instance.FindPopup<WorkshopTranscendenceConfirmPopup>()?.Close();
        TakeReward(answer.ItemResult);
        Player.UpdateEquipment(after);
        if (before != null)
        {
            // A good result code only says that the request was carried out. Whether the step
            // worked shows in the count: 2 to 3 is a success, 2 to 2 a failure.
            bool hasRisen = before.TranscendenceValue < after.TranscendenceValue;
            UIManager.Instance.PushPopup<WorkShopDogResultPopup>()?.Setup(LeftTabState.Transcendence, hasRisen, after, before);
        }
        ShowWorkedOn(after);
    }

    /// <summary>The panel that asked shows what came of it.</summary>
    public static void EquipmentSocketIncrease(LocalResponse.EquipmentSocketIncrease answer, ProtocolEnum.ResultCode result) { }

    public static void EquipmentSetOnGem(LocalResponse.EquipmentSetOnGem answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) ShowGemMoved(answer.SetEquipment, answer.SetGemItem, answer.ItemResult, "토스트_잼장착");
    }

    public static void EquipmentSetOffGem(LocalResponse.EquipmentSetOffGem answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) ShowGemMoved(answer.ReleaseEquipment, answer.ReleaseGemItem, answer.ItemResult, "토스트_잼해제");
    }

    /// <summary>
    /// Shared by setting a gem and taking one off, which differ only in the fields of the answer
    /// and the toast. Piece and gem are both updated before the page redraws, so that it never
    /// shows one without the other.
    /// </summary>
    private static void ShowGemMoved(UserEquipment piece, UserItem gem, ItemResult paid, string toast)
    {
        TakeReward(paid);
        Player.UpdateEquipment(piece);
        Player.UpdateItem(gem);
        SoundManager.Instance.PlayFx("FX_Equipment_Mounting.wav");
        UIManager.Instance.Find<WorkShopRoot>()?.ShowAfterWork(piece);
        ShowWorkedOn(piece);
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup(toast, isPositive: true);
    }

    public static void EquipmentRecycle(LocalResponse.EquipmentRecycle answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeReward(answer.RewardItemResult);
        // No target, since the pieces taken apart no longer exist.
        UIManager.Instance.Find<WorkShopRoot>()?.ShowAfterWork(target: null);
        ShowWorkedOn(piece: null);
        UIManager.Instance.SetCommonReward(answer.RewardItemResult);
    }

    public static void MakeCraft(LocalResponse.MakeCraft answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeReward(answer.ItemResult);
        // The craft's id is the key by which the answer's crafts are matched with those already in
        // the list.
        Player.CraftList.Merge(answer.UserCraft, craft => craft.CraftId);
        UIManager.Instance.PushPopup<CraftResultWorkingPopup>()?.Setup(answer.UserCraft, answer.ItemResult.RewardList);
    }

    /// <summary>Tells an equipment room that lies below of the change.</summary>
    /// <param name="piece">none when pieces are gone</param>
    internal static void ShowWorkedOn(UserEquipment? piece) => UIManager.Instance.Find<EquipmentRoot>()?.ShowWorkedOn(piece);
}
