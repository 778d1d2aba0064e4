using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// What a won battle gives. A row of the reward list is done when its result was seen.
public static partial class ReceivePacketHandler
{
    private static RewardListPopup? Rewards => UIManager.Instance.FindPopup<RewardListPopup>();
    private static void ClosePopup<T>() where T : UIViewController => UIManager.Instance.FindPopup<T>()?.Close();
    private static void ShowDeckCount() => RunHud?.SetDeckCount(TheRun!.UserDeckList.Count);

    public static void RewardBadge(Answer.RewardBadge answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.SetIngameBadge(answer.TotalIngameBadge);
        Rewards?.RefreshReward(RewardTypes.Badge, false);
        RunHud?.SetBadge(run.IngameBadge, true);
    }

    public static void RewardMedicalKit(Answer.RewardMedicalKit answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.CurHP = answer.TotalHp;
        RunHud?.SetHP(run.CurHP, run.MaxHP, true);
        RunHud?.SetOnEffHeal();
        Rewards?.RefreshReward(RewardTypes.MedicalKit, false);
    }

    public static void RewardInstanceBuff(Answer.RewardInstanceBuff answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.UserInstanceBuffList.Add(answer.UserInstanceBuffInfo);
        RunHud?.RefreshInstanceBuff(false, null);
        _ = Rewards?.ShowBuffResult(answer.UserInstanceBuffInfo.InstanceBuffId);
    }

    public static async Task RewardSkillCard(Answer.RewardSkillCard answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.UserDeckList.Add(answer.SkillUserInfo);
        ClosePopup<DeckListPopup>();
        ClosePopup<RewardCardPopup>();
        ShowDeckCount();
        Rewards?.RefreshReward(RewardTypes.Card, false);
        await Task.CompletedTask;
    }

    public static async Task RewardEquipmentCard(Answer.RewardEquipmentCard answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.UserDeckList.Add(answer.equipmentCard);
        run.EquipmentCardGet = [.. answer.EquipmentCardGet];
        ClosePopup<ChapterEquipmentCardSelectPopup>();
        await ShowGained(answer.equipmentCard, answer.EquipmentId, RewardTypes.EquipmentCard);
    }

    private static async Task ShowGained(Skill_UserInfo card, long equipment, RewardTypes row)
    {
        if (RunHud == null) return;
        (await UIManager.Instance.PushPopupAsync<EnchantCardResult>())?.Setup(Define.CardResultEnum.Gain, card, () =>
        {
            ShowDeckCount();
            Rewards?.RefreshReward(row, false);
        }, null, equipment);
    }

    public static async Task RewardRemoveCard(Answer.RewardRemoveCard answer, ResultCode result)
    {
        if (!IsGood(result) || TheRun is not { } run) return;
        run.UserDeckList.RemoveAll(card => card.InstanceId == answer.deleteCard.InstanceId);
        ClosePopup<EventCardListPopup>();
        ClosePopup<GainRemoveCardPopup>();
        ClosePopup<RewardCardPopup>();
        (await UIManager.Instance.PushPopupAsync<CardSnackRemovePopup>())?.Setup_Card(answer.deleteCard, () =>
        {
            Rewards?.RefreshReward(RewardTypes.RemoveCard, false);
            ShowDeckCount();
        });
    }
}
