/*
 * Runs a list of content rules over one set of tables and texts. Check wraps both in a single
 * Content, which the rules share, and calls them on several threads at once. A rule returns
 * nothing: what it finds goes out through the Content's Report methods, so a call that ends
 * without an exception doesn't mean that nothing was found.
 */
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Refuses content that the game could not read, do or show. What is merely unusual is its author's affair.</summary>
public static class Checker
{
    /// <summary>
    /// The place in this list promises no order of running, so no rule may count on another having
    /// finished. Whatever a rule changes in shared state has to bear calls from several threads.
    /// </summary>
    private static readonly Action<Content>[] Rules =
    [
        CellRules.Columns,
        CellRules.LeftOut,
        CellRules.SmallLanguages,
        CellRules.RepeatedIds,
        CellRules.RepeatedTexts,
        ValueRules.StepsWithoutGap,
        ValueRules.RisingExperience,
        ValueRules.Ranges,
        ValueRules.BeginsAndEnds,
        ReferenceRules.Rows,
        ReferenceRules.OtherSheets,
        ReferenceRules.Items,
        ReferenceRules.InStageRewards,
        ReferenceRules.InOpenConditions,
        ReferenceRules.InRaces,
        ReferenceRules.InMissions,
        ReferenceRules.InEquipment,
        ReferenceRules.InConditions,
        NeededRules.ByChapters,
        NeededRules.ByShop,
        NeededRules.ByLiveEvents,
        NeededRules.BySeasons,
        NeededRules.ByMissions,
        NeededRules.ByLessons,
        NeededRules.ByCode,
        FileRules.ViewsAndPlaces,
        FileRules.Chapters,
        FileRules.Crests,
        FileRules.Flashes,
        ServerFileRules.Names,
        ServerFileRules.Records,
        ServerFileRules.Ids,
        CardRules.HasGrades,
        CardRules.Words,
        CardRules.Aims,
        MonsterRules.Words,
        MonsterRules.Turns,
        MonsterRules.Aims,
        MonsterRules.Announcements,
        StoryRules.Snacks,
        StoryRules.Words,
        StoryRules.WaysOn,
        TextRules.Languages,
        TextRules.Placeholders,
        TextRules.Tags,
        TextRules.NamedByRows,
        TextRules.NamedByStories,
        TextRules.BuiltFromRows,
        TextRules.OfCards,
        TextRules.NamedByViews,
        TextRules.NamedByCode,
        PromiseRules.Rewards,
        PromiseRules.Offers,
        PromiseRules.Points,
        PromiseRules.Chapters,
    ];

    public static void Check(Workshop shop, List<Sheet> tables, List<Sheet> texts)
    {
        var content = new Content(shop, tables, texts);
        // Comes back only when the rules have ended; what one of them throws arrives here inside
        // an AggregateException.
        Parallel.ForEach(Rules, rule => rule(content));
    }
}
