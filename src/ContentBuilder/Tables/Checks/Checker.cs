using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Refuses content that the game would swallow, misread or show as a bare key.</summary>
public static class Checker
{
    private static readonly Action<Content>[] Rules =
    [
        CellRules.ColumnsAndKeywords,
        CellRules.LeftOut,
        CellRules.Formats,
        CellRules.RepeatedIds,
        ValueRules.Numbers,
        ValueRules.Times,
        RowRules.Own,
        RowRules.Shared,
        RowRules.Ladders,
        RowRules.Near,
        RowRules.Descriptions,
        RowRules.AfterIds,
        RowRules.Named,
        TwinRules.Levels,
        TwinRules.Messages,
        TwinRules.Doors,
        TwinRules.Halves,
        TwinRules.Ads,
        TwinRules.Draws,
        TwinRules.Ends,
        TwinRules.Sales,
        TwinRules.Cards,
        TwinRules.Buffs,
        TwinRules.Copies,
        MeasureRules.Growth,
        MeasureRules.Monsters,
        MeasureRules.Amounts,
        MeasureRules.Globals,
        MeasureRules.Prices,
        MeasureRules.Chances,
        MeasureRules.Days,
        ReferenceRules.Ids,
        ReferenceRules.Partners,
        ReferenceRules.IdsInCells,
        ReferenceRules.Items,
        ReferenceRules.Offers,
        KinRules.Words,
        KinRules.Enhanced,
        KinRules.Recipes,
        KinRules.Worth,
        KinRules.Choices,
        KinRules.Chances,
        KinRules.Stories,
        KinRules.Reach,
        ChainRules.Snacks,
        ChainRules.Tokens,
        ChainRules.Pieces,
        ChainRules.Shelves,
        ChainRules.Places,
        ChainRules.Draws,
        ServerFileRules.Names,
        ServerFileRules.Records,
        ServerFileRules.Roads,
        ServerFileRules.Start,
        ReferenceRules.ServerFiles,
        ReferenceRules.ServerPairs,
        ReferenceRules.NeededRows,
        BattleRules.CardGrades,
        BattleRules.CardFamilies,
        BattleRules.CardWords,
        BattleRules.MonsterWords,
        BattleRules.MonsterPlans,
        BattleRules.Aims,
        BattleRules.SnackWords,
        BattleRules.StoryChoices,
        BattleRules.Effects,
        PromiseRules.Rewards,
        PromiseRules.Words,
        PromiseRules.Ends,
        PromiseRules.Sets,
        PromiseRules.Points,
        TextRules.Languages,
        TextRules.Letters,
        TranslationRules.Lines,
        TranslationRules.Signs,
        TranslationRules.Order,
        TranslationRules.Sentences,
        TextRules.Placeholders,
        TextRules.Filled,
        TextRules.Tags,
        TextRules.Keys,
        TextRules.CardNumbers,
        TextRules.BuffStrengths,
        TextRules.Explained,
        NameRules.Words,
        NameRules.Translations,
        WordingRules.Words,
        WordingRules.Kinds,
        ReachRules.Monsters,
        ReachRules.Stories,
        ReachRules.Cards,
        ReachRules.Items,
        ReachRules.Goals,
        ReachRules.Pieces,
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
