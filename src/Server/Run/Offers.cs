using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Run;

/// <summary>Cards and snacks drawn for a run. A sheet of the tables may say what is likely; without one, all are alike.</summary>
internal static class Offers
{
    /// <param name="sheet">of the tables; 0 for none</param>
    public static List<string> Cards(InGameInfo run, UserInfo player, int sheet, int count, Dice dice)
    {
        var known = run.Character.GetDeckList();
        // An enchanted card is not found: the player makes it from the plain one.
        var enchanted = known.Select(entry => Table.Get<TableSkill>().GetData(entry.CardId)?.EnchantID).ToHashSet();
        var open = known
            .Where(entry => entry.IsUnlocked(run.Character, player) && !enchanted.Contains(entry.CardId))
            .Select(entry => entry.CardId)
            .ToList();

        if (Table.Get<TableCardProb>().GetCharacterMission(run.Character.Id, sheet) is not { } rows)
            return Draw(open.ConvertAll(card => (card, 1)), count, dice);

        // Some cards grow likelier along the way.
        var stages = run.ChapterInfo!.ClearList.Count;
        List<(string Id, int Weight)> offers = [];
        foreach (var row in rows.Where(row => open.Contains(row.CardId)))
        {
            var weight = row.Default_Prob + row.stage_value * stages;
            offers.Add((row.CardId, Math.Min(row.Max_Prob, weight)));
        }
        return Draw(offers, count, dice);
    }

    /// <param name="sheet">of the tables; 0 for none</param>
    /// <param name="grade">of the snacks, where no sheet says more</param>
    public static List<string> Snacks(InGameInfo run, UserInfo player, int sheet, int count, Dice dice, int grade = 1)
    {
        var offers = Table.Get<TableInstanceBuffProb>().GetInstanceBuffProbList(sheet)?.ConvertAll(row => (row.Id, row.Prob));
        offers ??= Table.Get<TableInstanceBuff>().GetRows()
            .FindAll(row => row.BuffType == BuffType.Buff && row.Grade == grade)
            .ConvertAll(row => (row.Id, 1));
        offers.RemoveAll(offer => !IsOpen(offer.Id));
        return Draw(offers, count, dice);

        bool IsOpen(string id) =>
            Table.Get<TableInstanceBuff>().GetData(id) is { } row
            && player.CheckUnlockSnack(id)
            && run.GetUserInstanceBuff((InstanceBuffType)row.InstanceBuffType) == null;
    }

    private static List<string> Draw(List<(string Id, int Weight)> offers, int count, Dice dice)
    {
        var drawn = new List<string>();
        while (drawn.Count < count && offers.Count > 0)
        {
            var offer = dice.PickWeighted(offers, one => one.Weight);
            offers.Remove(offer);
            drawn.Add(offer.Id);
        }
        return drawn;
    }
}
