using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Run;

/// <summary>Cards and snacks drawn for a run. A sheet of the tables may say what is likely; without one, all are alike.</summary>
internal static class Offers
{
    public static List<string> Cards(InGameInfo run, UserInfo player, int sheet, int count, Dice dice)
    {
        var known = run.Character.GetDeckList();
        // What another card becomes is not found, but made.
        var enchanted = known.Select(entry => Table.Get<TableSkill>().GetData(entry.CardId)?.EnchantID).ToHashSet();
        var open = known.Where(entry => entry.IsUnlocked(run.Character, player) && !enchanted.Contains(entry.CardId)).Select(entry => entry.CardId).ToList();
        var stages = run.ChapterInfo!.ClearList.Count;
        var weights = Table.Get<TableCardProb>().GetCharacterMission(run.Character.Id, sheet) is { } rows
            ? rows.Where(row => open.Contains(row.CardId)).Select(row => (row.CardId, Weight: Math.Min(row.Max_Prob, row.Default_Prob + row.stage_value * stages))).ToList()
            : open.ConvertAll(card => (CardId: card, Weight: 1));
        return Draw(weights, count, dice);
    }

    /// <param name="grade">of the snacks, where no sheet says more</param>
    public static List<string> Snacks(InGameInfo run, UserInfo player, int sheet, int count, Dice dice, int grade = 1)
    {
        var weights = Table.Get<TableInstanceBuffProb>().GetInstanceBuffProbList(sheet) is { } rows
            ? rows.ConvertAll(row => (row.Id, row.Prob))
            : Table.Get<TableInstanceBuff>().GetRows().Where(row => row.BuffType == BuffType.Buff && row.Grade == grade).Select(row => (row.Id, Weight: 1)).ToList();
        weights.RemoveAll(offer => Table.Get<TableInstanceBuff>().GetData(offer.Item1) is not { } row
            || !player.CheckUnlockSnack(row.Id)
            || run.GetUserInstanceBuff((InstanceBuffType)row.InstanceBuffType) != null);
        return Draw(weights, count, dice);
    }

    private static List<string> Draw(List<(string Id, int Weight)> offers, int count, Dice dice)
    {
        var drawn = new List<string>();
        for (; count > 0 && offers.Count > 0; count--)
        {
            var offer = dice.PickWeighted(offers, one => one.Weight);
            offers.Remove(offer);
            drawn.Add(offer.Id);
        }
        return drawn;
    }
}
