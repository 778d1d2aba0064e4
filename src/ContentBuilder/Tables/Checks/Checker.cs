using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;
using Vantor.ContentBuilder.Views;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Refuses content that the game would swallow, misread or show as a bare key.</summary>
public static class Checker
{
    /// <summary>What the game could not read, do or show.</summary>
    private static readonly Action<Content>[] Rules =
    [
        CellRules.ColumnsAndKeywords,
        CellRules.LeftOut,
        CellRules.Formats,
        CellRules.RepeatedIds,
        ValueRules.Numbers,
        ValueRules.Times,
        RowRules.Named,
        ReferenceRules.Ids,
        ReferenceRules.Partners,
        ReferenceRules.IdsInCells,
        ReferenceRules.Items,
        ReferenceRules.Offers,
        ServerFileRules.Names,
        ServerFileRules.Records,
        ServerFileRules.Start,
        ReferenceRules.ServerFiles,
        ReferenceRules.ServerPairs,
        ReferenceRules.NeededRows,
        BattleRules.CardGrades,
        BattleRules.CardFamilies,
        BattleRules.CardWords,
        BattleRules.MonsterWords,
        BattleRules.MonsterPlans,
        BattleRules.SnackWords,
        BattleRules.StoryChoices,
        BattleRules.Effects,
        TextRules.Languages,
        TextRules.Placeholders,
        TextRules.Filled,
        TextRules.Tags,
        TextRules.Keys,
        TextRules.Explained,
        ReachRules.Circles,
    ];

    /// <summary>What only looks like a slip, beside all that it is compared with. Whoever means it says so (<see cref="Meant"/>).</summary>
    private static readonly Action<Content>[] Doubts =
    [
        RowRules.Own,
        RowRules.Shared,
        RowRules.Ladders,
        RowRules.Near,
        RowRules.Descriptions,
        RowRules.AfterIds,
        TwinRules.Levels,
        TwinRules.Called,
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
        PlaceRules.Exchanged,
        PlaceRules.Numbered,
        KinRules.Words,
        KinRules.Enhanced,
        KinRules.Recipes,
        KinRules.Worth,
        KinRules.Choices,
        KinRules.Chances,
        KinRules.Stories,
        KinRules.Species,
        KinRules.Reach,
        ChainRules.Snacks,
        ChainRules.Tokens,
        ChainRules.Pieces,
        ChainRules.Shelves,
        ChainRules.Places,
        ChainRules.Draws,
        ServerFileRules.Roads,
        BattleRules.MonsterTurns,
        BattleRules.Aims,
        PromiseRules.Rewards,
        PromiseRules.Words,
        PromiseRules.Ends,
        PromiseRules.Sets,
        PromiseRules.Points,
        TextRules.Letters,
        TranslationRules.Lines,
        TranslationRules.Signs,
        TranslationRules.Order,
        TranslationRules.Sentences,
        TranslationRules.Leftovers,
        TextRules.CardNumbers,
        TextRules.BuffStrengths,
        NameRules.Words,
        NameRules.Translations,
        OppositeRules.Exchanged,
        WordingRules.Words,
        WordingRules.Kinds,
        ReachRules.Monsters,
        ReachRules.Stories,
        ReachRules.Cards,
        ReachRules.Items,
        ReachRules.Goals,
        ReachRules.Pieces,
        RecipeRules.Check,
        SoundRules.Heard,
        Habits.Check,
    ];

    public static void Check(Workshop shop, List<Sheet> tables, List<Sheet> texts)
    {
        var content = new Content(shop, tables, texts);
        var meant = new Meant(shop, [.. tables, .. texts]);
        var doubted = new Content(shop, tables, texts, meant);
        Exception? broken = null;
        Parallel.ForEach(Rules.Select(rule => (Rule: rule, On: content)).Concat(Doubts.Select(rule => (Rule: rule, On: doubted))), ask => Ask(ask.Rule, ask.On));
        Ask(ReaderRules.Load, content);   // tells only what the others have not found
        if (shop.Problems.Count == 0) meant.Report();
        // A rule may stumble over what another one has found. When none has, the rule is at fault.
        if (broken is not null && shop.Problems.Count == 0) throw new InvalidOperationException("a rule of the builder fails", broken);

        void Ask(Action<Content> rule, Content content)
        {
            try { rule(content); }
            catch (Exception e) when (e is not OutOfMemoryException) { broken ??= e; }
        }
    }
}
