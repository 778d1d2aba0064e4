/*
 * Finds a card of the deck by its instance id and refuses before anything is changed, so that deck
 * and score counters stay as they were when a card is missing or doesn't allow the change.
 */
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>Changes to single cards of the run's deck. How often each happened counts for the score.</summary>
internal static class CardWork
{
    public static Skill_UserInfo Remove(InGameInfo run, int instanceId)
    {
        var card = Find(run, instanceId);
        Refusal.Unless(card.CanBeRemoved(), ResultCode.InvalidUserSkillCard);
        run.UserDeckList.Remove(card);
        run.ScoreInfo[(int)Define.ScoreInfoEnum.CARD_REMOVE_COUNT]++;
        return card;
    }

    public static Skill_UserInfo Enchant(InGameInfo run, int instanceId)
    {
        var card = Find(run, instanceId);
        Refusal.Unless(CanEnchant(card), ResultCode.InvalidUserSkillCard);
        card.SkillId = Table.Get<TableSkill>().GetData(card.SkillId)!.EnchantID;
        // Read after SkillId has changed, so this is the cost of the enchanted skill; the old cost
        // stays if the table has no row for it.
        card.Cost = Table.Get<TableSkill>().GetData(card.SkillId)?.Cost ?? card.Cost;
        run.ScoreInfo[(int)Define.ScoreInfoEnum.CARD_ENCHANT_COUNT]++;
        return card;
    }

    public static bool CanEnchant(Skill_UserInfo card) =>
        Table.Get<TableSkill>().GetData(card.SkillId)?.EnchantID is { Length: > 0 };

    public static Skill_UserInfo Find(InGameInfo run, int instanceId) =>
        run.UserDeckList.Find(card => card.InstanceId == instanceId) ?? throw new Refusal(ResultCode.InvalidUserSkillCard);
}
