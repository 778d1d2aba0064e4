using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>Changes to single cards of the run's deck. How often each happened counts for the score.</summary>
internal static class CardWork
{
    public static Skill_UserInfo Remove(InGameInfo run, int instanceId)
    {
        var card = Find(run, instanceId);
        Refusal.Unless(CanRemove(card), ResultCode.InvalidUserSkillCard);
        run.UserDeckList.Remove(card);
        run.ScoreInfo[(int)Define.ScoreInfoEnum.CARD_REMOVE_COUNT]++;
        return card;
    }

    public static Skill_UserInfo Enchant(InGameInfo run, int instanceId)
    {
        var card = Find(run, instanceId);
        Refusal.Unless(CanEnchant(card), ResultCode.InvalidUserSkillCard);
        card.SkillId = Table.Get<TableSkill>().GetData(card.SkillId)!.EnchantID;
        card.Cost = Table.Get<TableSkill>().GetData(card.SkillId)?.Cost ?? card.Cost;
        run.ScoreInfo[(int)Define.ScoreInfoEnum.CARD_ENCHANT_COUNT]++;
        return card;
    }

    public static bool CanEnchant(Skill_UserInfo card) => Table.Get<TableSkill>().GetData(card.SkillId)?.EnchantID is { Length: > 0 };

    /// <summary>Cards of equipment stay, and so do those that say it.</summary>
    public static bool CanRemove(Skill_UserInfo card) =>
        Table.Get<TableSkill>().GetData(card.SkillId) is { EquipmentID.Length: 0 }
        && Table.Get<TableSkill>().GetDetail(card.SkillId, card.Grade) is var detail && detail?.Options.Exists(option => option.SkillOptionType == SkillOptionType.ImpossibleRemove) != true;

    public static Skill_UserInfo Find(InGameInfo run, int instanceId) =>
        run.UserDeckList.Find(card => card.InstanceId == instanceId) ?? throw new Refusal(ResultCode.InvalidUserSkillCard);
}
