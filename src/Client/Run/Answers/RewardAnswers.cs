/*
 * Applies the rewards of a won battle to the run as soon as each answer arrives, without the
 * result queue. Each handler stops on a bad result or when there is no run, then changes the run,
 * updates the HUD or closes the choice popups where needed, and refreshes its row in
 * RewardListPopup. Only RewardRemoveCard delays that row until its popup was seen. ClosePopup and
 * ShowDeckCount also serve the other answer handlers of this class.
 */
using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// What a won battle gives. A row of the reward list is done when its result was seen.
public static partial class ReceivePacketHandler
{
    private static RewardListPopup? Rewards => UIManager.Instance.FindPopup<RewardListPopup>();
    private static void ClosePopup<T>() where T : UIViewController => UIManager.Instance.FindPopup<T>()?.Close();
    /// <summary>
    /// Counts the deck of TheRun, so the deck must be changed before the call.
    /// </summary>
    private static void ShowDeckCount() => RunHud?.SetDeckCount(TheRun.UserDeckList.Count);

    public static void RewardBadge(Answer.RewardBadge answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // The answer carries the total, which is set rather than added.
        run.SetIngameBadge(answer.TotalIngameBadge);
        Rewards?.RefreshReward(RewardTypes.Badge, isSkip: false);
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        UIManager.Instance.FindPopup<RewardCardPopup>()?.ShowSkip();
    }

    public static void RewardMedicalKit(Answer.RewardMedicalKit answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Comes before CurHP is overwritten, since the toast tells the difference: from 30 to a
        // total of 50 it says 20.
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("구급상자_회복", [answer.TotalHp - run.CurHP]);
        run.CurHP = answer.TotalHp;
        // The hero still stands on the field.
        Battle2._Instance?.SetUnitHP(new() { UnitInfo = new() { _CurHP = run.CurHP, _MaxHP = run.MaxHP } });
        Rewards?.RefreshReward(RewardTypes.MedicalKit, isSkip: false);
    }

    public static void RewardInstanceBuff(Answer.RewardInstanceBuff answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        run.UserInstanceBuffList.Add(answer.UserInstanceBuffInfo);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: false);
        util.PlaySnackSound(Row(answer.UserInstanceBuffInfo));
        Rewards?.RefreshReward(RewardTypes.InstanceBuff, isSkip: false);
    }

    public static void RewardSkillCard(Answer.RewardSkillCard answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // The chosen card must be fetched while RewardCardPopup is still open; it is where the
        // flight begins.
        Keep(run, answer.SkillUserInfo, UIManager.Instance.FindPopup<RewardCardPopup>()?.Chosen);
        ClosePopup<DeckListPopup>();
        ClosePopup<RewardCardPopup>();
        Rewards?.RefreshReward(RewardTypes.Card, isSkip: false);
    }

    public static void RewardEquipmentCard(Answer.RewardEquipmentCard answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // No card face is handed over here, so the flight has no starting card.
        Keep(run, answer.equipmentCard, chosen: null);
        // Copied, so the run's list is separate from the answer's.
        run.EquipmentCardGet = [.. answer.EquipmentCardGet];
        ClosePopup<ChapterEquipmentCardSelectPopup>();
        Rewards?.RefreshReward(RewardTypes.EquipmentCard, isSkip: false);
    }

    public static async Task RewardRemoveCard(Answer.RewardRemoveCard answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // The card leaves the deck at once, but the deck count on the HUD changes only in Seen,
        // together with the reward row.
        run.UserDeckList.RemoveAll(card => card.InstanceId == answer.deleteCard.InstanceId);
        ClosePopup<EventCardListPopup>();
        ClosePopup<GainRemoveCardPopup>();
        ClosePopup<RewardCardPopup>();
        (await UIManager.Instance.PushPopupAsync<CardSnackRemovePopup>())?.Setup_Card(answer.deleteCard, Seen);

        void Seen()
        {
            Rewards?.RefreshReward(RewardTypes.RemoveCard, isSkip: false);
            ShowDeckCount();
        }
    }
}
