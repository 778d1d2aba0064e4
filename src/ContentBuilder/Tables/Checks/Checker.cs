using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Refuses content that the game could not read, do or show. What is merely unusual is its author's affair.</summary>
public static class Checker
{
    private static readonly Action<Content>[] Rules =
    [
        CellRules.ColumnsAndKeywords,
        CellRules.LeftOut,
        CellRules.Formats,
        CellRules.RepeatedIds,
        ValueRules.Numbers,
        ValueRules.Ladders,
        ValueRules.Times,
        ReferenceRules.Ids,
        ReferenceRules.Partners,
        ReferenceRules.Drawn,
        ReferenceRules.IdsInCells,
        ReferenceRules.Items,
        ReferenceRules.NeededRows,
        ServerFileRules.Names,
        ServerFileRules.Records,
        ServerFileRules.Ids,
        BattleRules.CardGrades,
        BattleRules.CardFamilies,
        BattleRules.CardWords,
        BattleRules.MonsterWords,
        BattleRules.MonsterTurns,
        BattleRules.Aims,
        BattleRules.SnackWords,
        BattleRules.StoryChoices,
        BattleRules.Effects,
        TextRules.Languages,
        TextRules.Placeholders,
        TextRules.Filled,
        TextRules.Tags,
        TextRules.Keys,
        TextRules.CardNumbers,
        TextRules.BuffStrengths,
        TextRules.Explained,
        NameRules.Words,
        PromiseRules.Rewards,
        PromiseRules.Offers,
        PromiseRules.Points,
        ReachRules.Monsters,
        ReachRules.Stories,
        ReachRules.Cards,
        ReachRules.Items,
        ReachRules.Circles,
    ];

    public static void Check(Workshop shop, List<Sheet> tables, List<Sheet> texts)
    {
        var content = new Content(shop, tables, texts);
        Exception? broken = null;
        Parallel.ForEach(Rules, Ask);
        Ask(ReaderRules.Load);   // tells only what the others have not found
        // A rule may stumble over what another one has found. When none has, the rule is at fault.
        if (broken is not null && shop.Problems.Count == 0) throw new InvalidOperationException("a rule of the builder fails", broken);

        void Ask(Action<Content> rule)
        {
            try { rule(content); }
            catch (Exception e) when (e is not OutOfMemoryException) { broken ??= e; }
        }
    }
}
