/*
 * Checks the numbers in the content tables against each other and hands what is out of proportion
 * to content.Report, with the cells or rows at issue. Each public method is a pass of its own and
 * keeps nothing for the next, so none needs another to have run before. Amounts, Prices and
 * Chances leave the search for outliers to Far, which sees one group of comparable values at a
 * time. Prices and Chances first turn costs and rewards into diamonds through Worths, so that
 * unlike things can be compared. The patterns at the end decide which numbers and names are seen
 * in a cell at all.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Numbers that could stand there, were they not out of all proportion: most often a digit too many or too few.</summary>
public static partial class MeasureRules
{
    /// <summary>A higher grade and an enhanced form of a card do the same, and no less of it.</summary>
    public static void Growth(Content content)
    {
        // Where an Id stands in several rows, the first of them speaks for the card.
        var cards = content.Rows<SkillData>().GroupBy(card => card["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var card in cards.Values)
        {
            // Grades that are empty or "-1" are left out, or they would differ from the real ones
            // and be taken for the odd ones.
            var grades = Enumerable.Range(1, 3).Select(i => card.Cell($"SkillExprGrade_{i}")).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")).ToList();
            // What is compared is the sorted list of effect names, without their arguments, so
            // neither other numbers nor another order makes a grade odd.
            foreach (var other in RowRules.Odd(grades, cell => string.Join(' ', Effect().Matches(cell.Text).Select(m => m.Value).Order()))) content.Report(other, $"{card["Id"]} does something else at its other grades");
            Compare(card.Cell("SkillExprGrade_1"), card.Cell("SkillExprGrade_2"));
            Compare(card.Cell("SkillExprGrade_2"), card.Cell("SkillExprGrade_3"));
            // Without a row for its EnchantID a card is done here. With one, first grade is held
            // against first grade, as the enhanced card's own grades get their comparison when the
            // loop comes to it.
            if (!cards.TryGetValue(card["EnchantID"], out var enhanced)) continue;
            Compare(card.Cell("SkillExprGrade_1"), enhanced.Cell("SkillExprGrade_1"));
            // The enhanced form may cost the same or one less: from 2 to 1 passes, from 2 to 0 or
            // to 3 is reported.
            if (DslUtil.Number(card["Cost"]) - DslUtil.Number(enhanced["Cost"]) is var cheaper && cheaper is < 0 or > 1) content.Report(enhanced, "Cost", $"the enhanced form costs {enhanced["Cost"]}, the plain one {card["Cost"]}");
        }

        void Compare(SourceCell? less, SourceCell? more)
        {
            // The texts must be the same but for their digits, for only then does the n-th number
            // of one mean the same as the n-th of the other. This also passes over a grade that is
            // missing or worded differently.
            if (less is null || more is null || Number().Replace(less.Text, "") != Number().Replace(more.Text, "")) return;
            // What a card costs or asks for may well become less, and so may one number where another one rises.
            var steps = Number().Matches(less.Text).Zip(Number().Matches(more.Text)).Where(pair => !Asked().IsMatch(less.Text[..pair.First.Index])).Select(pair => (Low: long.Parse(pair.First.Value), High: long.Parse(pair.Second.Value))).ToList();
            // A number may fall if another one in the same text rises: (6, 2) to (5, 3) passes,
            // (6, 2) to (5, 2) doesn't. Growth ends at five times the lower number, with 0 taken
            // as 1: 3 to 15 passes and 3 to 16 is reported, 0 to 5 passes and 0 to 6 is reported.
            foreach (var (low, high) in steps)
                if (high < low && !steps.Exists(step => step.High > step.Low) || high > 5 * Math.Max(1, low))
                    content.Report([less, more], $"from {less.Column} ({low}) to {more.Column} ({high}) a card grows, and not by leaps");
        }
    }

    /// <summary>Who is small hits little, and one of a kind has about the HP of the next.</summary>
    public static void Monsters(Content content)
    {
        foreach (var monster in content.Rows<MonsterData>())
        {
            var (least, most) = (DslUtil.Number(monster["MinHp"]), DslUtil.Number(monster["MaxHp"]));
            // From 40 to 60 HP passes, from 40 to 61 is reported.
            if (most > 1.5 * least) content.Report(monster, "MaxHp", $"the one has {least} HP, and the next {most}");
            // One entry, with its repeats, may come to half of the least HP. With 40 HP, 20 once
            // is just allowed, and 7 three times is reported, since 2 * 7 * 3 = 42.
            foreach (Match hit in Hit().Matches(monster["Behavior"]))
                if (2 * long.Parse(hit.Groups[1].Value) * (hit.Groups[2].Success ? long.Parse(hit.Groups[2].Value) : 1) > least) content.Report(monster, "Behavior", $"{monster["Id"]} has {least} HP and hits or heals for {hit.Groups[1].Value}{(hit.Groups[2].Success ? $", {hit.Groups[2].Value} times" : "")}");
        }

        // The strongest single hit of each monster, without its repeats. A monster that has none
        // counts as 0, so that it still takes part, and Max has something to work on.
        var blows = content.Rows<MonsterData>().Select(m => (Monster: m, Blow: Hit().Matches(m["Behavior"]).Select(hit => int.Parse(hit.Groups[1].Value)).DefaultIfEmpty().Max())).OrderByDescending(b => b.Blow).Take(2).ToList();
        // The pattern needs two monsters, so a table with a single one is passed over. Two that
        // share the highest blow cover each other.
        if (blows is [var hardest, var next] && hardest.Blow > 1.5 * next.Blow) content.Report(hardest.Monster, "Behavior", $"{hardest.Monster["Id"]} hits for {hardest.Blow}, and nobody else for more than {next.Blow}");
    }

    /// <summary>Of all amounts of one thing in a column none stands alone, far away from the others.</summary>
    public static void Amounts(Content content)
    {
        // Amounts are grouped by the class of the sheet, the column without its closing number and
        // the name of the thing, so Reward_1 and Reward_2 of all sheets of a class are judged
        // together. A line that gave several rows is counted once, or its copies would hide an
        // outlier from Far.
        var amounts =
            from sheet in content.Tables
            where sheet.Class is not null
            from row in sheet.Rows.DistinctBy(r => (r.File, r.Line))
            from cell in row.Cells
            from Match amount in Amount().Matches(cell.Text)
            group (Cell: cell, Number: long.Parse(amount.Groups["n"].Value)) by (sheet.Class!.Type, Digits().Replace(cell.Column, ""), Piece().Replace(amount.Groups["of"].Value, ""));
        foreach (var same in amounts)
        {
            // Zeros stay out: as the smallest value, a 0 would be reported beside any positive
            // neighbour. Event settings are held to three times the next value, the others to
            // five.
            foreach (var (far, problem) in Far(same.Where(a => a.Number > 0), a => a.Number, same.Key.Item1 == typeof(EventCommonSettingsData) ? 3 : 5)) content.Report(far.Cell, $"{same.Key.Item3}: {problem}");
            // What nearly all chapters have from one template is two numbers, or three.
            if (same.Key.Item1 == typeof(ChapterCommonInfoData))
                foreach (var (far, problem) in Far(same.Where(a => a.Number > 0).DistinctBy(a => a.Number), a => a.Number, 5, 2)) content.Report(far.Cell, $"{same.Key.Item3}: {problem}");
        }
    }

    /// <summary>The largest and the smallest, where they are so many times as far away as the next.</summary>
    internal static IEnumerable<(T, string)> Far<T>(IEnumerable<T> all, Func<T, double> value, double times, int least = 3)
    {
        // Only the neighbour in sorted order counts, so two equal outliers hide each other. With
        // times = 5, the values 10, 12 and 70 give 70, since 70 > 5 * 12, but not 10, since 50 is
        // no less than 12. With two values each is the other's neighbour, and both may be
        // reported. The indexes need two values, so least must not be below 2.
        var rising = all.OrderBy(value).ToList();
        // With few values nobody can tell which is the usual one, so by default it takes three to
        // judge.
        if (rising.Count < least) yield break;
        if (value(rising[^1]) > times * value(rising[^2])) yield return (rising[^1], $"{value(rising[^1]):0.#} is far more than anywhere else, where it is {value(rising[^2]):0.#} at most");
        if (value(rising[0]) * times < value(rising[1])) yield return (rising[0], $"{value(rising[0]):0.#} is far less than anywhere else, where it is {value(rising[1]):0.#} at least");
    }

    /// <summary>Packages cost less than their content on the shelf, and not nearly nothing. Of all that a column gives or takes nothing is worth many times the others.</summary>
    public static void Prices(Content content)
    {
        // Worths.Of may give null. The rules below then skip the comparison or count the thing as
        // 0, so what has no known worth raises no report of its own.
        var worths = new Worths(content);
        // Packages here are rows with a daily reward or with more than one item. The daily reward
        // counts once for each Day and is added to what comes at once: 300 at once and 20 on each
        // of 30 days make 900.
        foreach (var package in content.Rows<ShopData>().Where(p => p["DailyReward"].Length > 0 || DslUtil.ParseItemForm(p["Reward"]).Count > 1))
            if (worths.Of(package["Currency"]) is { } price && worths.Of(package["Reward"]) is { } worth && worth + (worths.Of(package["DailyReward"]) ?? 0) * DslUtil.Number(package["Day"]) is var inside)
            {
                // For 100 diamonds there may be between 100 and 500 inside.
                if (price > inside || price * 5 < inside) content.Report(package, "Currency", $"this costs {price:0} diamonds, and its content {inside:0} on the shelf");
                // The first number of the English badge is taken as the percentage gained, and may
                // be off by five points. For a price of 100 and 250 inside it is 150%, so 145 to
                // 155 pass.
                if (content.Texts.GetValueOrDefault(package["Efficiency"])?["EN"] is { } badge && Number().Match(badge) is { Success: true } more && Math.Abs(100 * (inside / price - 1) - int.Parse(more.Value)) > 5) content.Report(package, "Currency", $"\"{badge}\" it says, and it is {100 * (inside / price - 1):0}%: {price:0} diamonds for what costs {inside:0} on the shelf");
                // The first number in the note must come within five diamonds of the reckoned
                // content.
                if (Number().Match(package["note"]) is { Success: true } note && Math.Abs(inside - int.Parse(note.Value)) > 5) content.Report(package, "Reward", $"on the shelf this costs {inside:0} diamonds, and not {note.Value}");
            }

        // Prices are compared within their Group, where eight times the next one is the limit.
        // Those without a worth or at 0 don't take part.
        foreach (var shelf in content.Rows<ShopData>().GroupBy(p => p["Group"]))
            foreach (var (far, problem) in Far(shelf.Where(p => worths.Of(p["Currency"]) > 0), p => worths.Of(p["Currency"])!.Value, 8)) content.Report(far, "Currency", $"in diamonds, {problem}");

        // Several draws at once cost several times as much: what they may cost is said by TwinRules.
        foreach (var (_, _, cell, items) in content.Cells<ItemsAttribute>())
            if (items.Most > 0 && worths.Of(cell.Text) > items.Most) content.Report(cell, $"worth {worths.Of(cell.Text):0} diamonds, where {items.Most} are the most");
            else if (items is not PriceAttribute && DslUtil.ParseItemForm(cell.Text).Exists(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT && item.itemValue > 1)) content.Report(cell, "equipment is given piece by piece");
        // Either side may be worth up to four times the other. If one of them has no known worth,
        // the recipe is skipped.
        foreach (var recipe in content.Rows<CraftItemData>())
            if (worths.Of(recipe["Material"]) is { } takes && worths.Of(recipe["Reward"]) is { } gives && (takes > 4 * gives || takes * 4 < gives)) content.Report(recipe, "Material", $"this takes {takes:0.#} diamonds to make, and is worth {gives:0.#}");
        // Items are compared by their id alone, whatever their type or amount, and an id of "0"
        // doesn't count as the same thing.
        foreach (var recipe in content.Rows<CraftItemData>())
            if (DslUtil.ParseItemForm(recipe["Material"]).Exists(part => DslUtil.ParseItemForm(recipe["Reward"]).Exists(made => made.itemId != "0" && made.itemId == part.itemId))) content.Report(recipe, "Material", "nobody makes a thing of itself");
        // A missing price or worth makes both comparisons false, so such an offer passes in
        // silence.
        foreach (var offer in content.Rows<StaminaData>().Select(o => (Cell: o.Cell("Currency"), Price: worths.Of(o["Currency"]), Worth: worths.Of(o["Reward"]))))
            if (offer.Price > 3 * offer.Worth || offer.Price * 3 < offer.Worth) content.Report(offer.Cell!, $"this costs {offer.Price:0} diamonds, and {offer.Worth:0} in the shop");

        // One place in a file counts once, even if several rows share it, or its copies would
        // cover for each other. Numbered columns of a class are judged as one, and already two
        // values are enough here.
        foreach (var same in content.Cells<ItemsAttribute>().Where(c => c.Type != typeof(GachaShopData)).DistinctBy(c => (c.Cell.File, c.Cell.Line, c.Cell.Position)).GroupBy(c => (c.Type, Digits().Replace(c.Cell.Column, ""))))
        {
            foreach (var (far, problem) in Far(same.Select(c => (c.Cell, Worth: worths.Of(c.Cell.Text) ?? 0)).Where(c => c.Worth > 0), c => c.Worth, 4, 2)) content.Report(far.Cell, $"in diamonds, {problem}");
        }
    }

    /// <summary>What is drawn: the better a thing, the rarer it is, and a better sheet gives more.</summary>
    public static void Chances(Content content)
    {
        // Maps the ids of equipment and buffs to their grades. If an id occurs twice the first row
        // wins, with equipment before buffs.
        var grades = content.Rows<EquipmentData>().Concat(content.Rows<InstanceBuffData>()).GroupBy(thing => thing["Id"]).ToDictionary(same => same.Key, same => same.First()["Grade"]);
        var worths = new Worths(content);
        foreach (var sheet in content.Tables.Where(t => t.Class?.Type == typeof(RewardProbData) || t.Class?.Type == typeof(EquipmentDisassembleProbData) || t.Class?.Type == typeof(InstanceBuffProbData)))
        {
            // Reward and RewardStr are joined so that one expression reads whichever of the two is
            // filled. Only the first item of a row is looked at.
            var drawn = sheet.Rows.ConvertAll(row => (Row: row, Item: DslUtil.FirstItem(row["Reward"] + row["RewardStr"]), Chance: DslUtil.Number(row["Prob"])));
            // Within one kind of item, a larger amount must not have the higher chance: 100 pieces
            // at 20 beside 50 pieces at 10 is reported, equal chances pass.
            foreach (var (one, other) in from one in drawn from other in drawn where one.Item is not null && one.Item.itemId == other.Item?.itemId && one.Item.itemType == other.Item.itemType && one.Item.itemValue > other.Item.itemValue && one.Chance > other.Chance select (one, other))
                content.Report(one.Row, "Prob", $"{one.Item!.itemValue} come more often than {other.Item!.itemValue}");
            // The grade comes from the first item drawn, or from the row's own Id where there is
            // no such item. Unknown ids give an empty grade, and those rows are left out of the
            // rules below.
            string Grade(SourceRow row) => grades.GetValueOrDefault(DslUtil.FirstItem(row["Reward"])?.itemId ?? row["Id"], "");
            var graded = sheet.Rows.Where(row => Grade(row).Length > 0).ToList();
            foreach (var same in graded.GroupBy(Grade))
                foreach (var (far, problem) in Far(same, row => DslUtil.Number(row["Prob"]), 3)) content.Report(far, "Prob", $"of grade {same.Key}, {problem}");
            // Grades are ranked by ordinal comparison, so the one that sorts later is the better.
            // It must be strictly rarer than each lower one: equal chances are reported, too.
            if (sheet.Class!.Type == typeof(RewardProbData))
                foreach (var (less, more) in from less in graded from more in graded where string.CompareOrdinal(Grade(less), Grade(more)) < 0 && DslUtil.Number(less["Prob"]) <= DslUtil.Number(more["Prob"]) select (less, more))
                    content.Report([less, more], "Prob", $"{more["Reward"]} is of a better grade than {less["Reward"]}, and no rarer");
            if (sheet.Class!.Type == typeof(RewardProbData))
                foreach (var same in graded.GroupBy(row => row["Prob"]))
                    foreach (var odd in RowRules.Odd([.. same], Grade)) content.Report(odd, "Reward", $"of grade {Grade(odd)}, and as rare as others of another grade");
        }

        // The average worth of a draw, weighted by Prob: 10 diamonds at 30 and 20 at 70 make (300
        // + 1400) / 100 = 17. Unknown worths count as 0, and Max keeps a sheet without chances
        // from dividing by zero.
        double Mean(Sheet sheet) => sheet.Rows.Sum(row => DslUtil.Number(row["Prob"]) * (worths.Of(row["RewardStr"]) ?? 0)) / Math.Max(1, sheet.Rows.Sum(row => DslUtil.Number(row["Prob"])));
        // The ordinal order of the names stands for the quality of the piece, so each sheet must
        // yield more on average than the one before it. A new sheet's name has to sort into its
        // place.
        var left = content.Tables.Where(t => t.Class?.Type == typeof(EquipmentDisassembleProbData)).OrderBy(t => t.Name, StringComparer.Ordinal).ToList();
        foreach (var (less, more) in left.Zip(left.Skip(1)).Where(pair => Mean(pair.First) >= Mean(pair.Second)))
            foreach (var sheet in new[] { less, more }) content.Report(sheet.Rows[0], "RewardStr", $"{less.Name} leaves {Mean(less):0.#} diamonds' worth, and {more.Name}, for a better piece, {Mean(more):0.#}");

        // Only single draws are weighed. A reward without a known worth counts as the price
        // itself, which pulls the average towards a fair draw. At a price of 100 the average may
        // lie between a third of it and 200. The report goes to the draw and to the row that adds
        // most to the average.
        foreach (var draw in content.Rows<GachaShopData>().Where(d => d["Count"] == "1"))
            if (worths.Of(draw["Currency"]) is { } price && content.Tables.Find(t => t.Name == "Reward_Prob_" + draw["RewardProb"]) is { } held && held.Rows.Sum(r => DslUtil.Number(r["Prob"]) * (worths.Of(r["Reward"]) ?? price)) / Math.Max(1, held.Rows.Sum(r => DslUtil.Number(r["Prob"]))) is var mean && (mean > 2 * price || mean * 3 < price))
                foreach (var row in held.Rows.OrderByDescending(r => DslUtil.Number(r["Prob"]) * (worths.Of(r["Reward"]) ?? 0)).Take(1).Append(draw)) content.Report(row, row == draw ? "Currency" : "Reward", $"a draw costs {price:0} diamonds, and brings {mean:0} on average");
        // What the ceiling guarantees must be of no lower grade than the best thing in the box.
        foreach (var draw in content.Rows<GachaShopData>())
            if (content.Rows<RewardCeilingData>().FirstOrDefault(c => c["Id"] == draw["CeilingId"]) is { } sure && content.Tables.Find(t => t.Name == "Reward_Prob_" + draw["RewardProb"]) is { } sheet
                && string.CompareOrdinal(Best(sure), sheet.Rows.Select(Best).Max(StringComparer.Ordinal)) < 0) content.Report(sure, "Reward", $"the box of {draw["Id"]} holds better things than this");

        // Unlike Grade above, this doesn't fall back on the row's Id. An empty grade sorts before
        // the others, so a guarantee without a known grade loses to a box that holds graded
        // things.
        string Best(SourceRow row) => grades.GetValueOrDefault(DslUtil.FirstItem(row["Reward"])?.itemId ?? "", "");
    }

    /// <summary>From day to day a present of the same kind grows.</summary>
    public static void Days(Content content)
    {
        // Each item is followed through the days that give it, and days without it are passed
        // over: 50 on day 1, none on day 2 and 40 on day 3 is reported. Equal amounts pass.
        foreach (var row in content.Rows<AttendanceData>().Concat(content.Rows<PurchaseEventRewardData>()))
            foreach (var same in Enumerable.Range(1, 7).Select(day => row.Cell($"Reward_{day}")).OfType<SourceCell>().SelectMany(cell => DslUtil.ParseItemForm(cell.Text).Select(item => (cell, item))).GroupBy(given => (given.item.itemType, given.item.itemId)))
                foreach (var (one, next) in same.Zip(same.Skip(1)).Where(pair => pair.First.item.itemValue > pair.Second.item.itemValue))
                    content.Report([one.cell, next.cell], $"{one.cell.Column} gives {one.item.itemValue}, and {next.cell.Column} only {next.item.itemValue}");
    }

    /// <summary>Numbers that the game's rules share say beside their names what they may be.</summary>
    public static void Globals(Content content)
    {
        // For these two ids the range stands here. A missing row is passed over, but a value that
        // is no whole number is reported.
        foreach (var (id, takes) in new[] { ("LocalPushDailyGiftTime", new TakesAttribute(0, 23)), ("LocalPushGameQuit", new TakesAttribute(3600, 2592000)) })
            if (content.Rows<KeyValueData>().FirstOrDefault(r => r["Id"] == id) is { } set && !(int.TryParse(set["Value"], out int number) && takes.Fits(number))) content.Report(set, "Value", $"{set["Value"]} is not {takes}");
        // The range is read from the attribute on the enum member that the Id names. An Id without
        // a member, or a member without the attribute, goes unchecked.
        foreach (var row in content.Rows<GlobalData>())
            if (typeof(Global_Data).GetField($"{(Global_Data)DslUtil.Number(row["Id"])}")?.GetCustomAttributes(typeof(TakesAttribute), false) is [TakesAttribute takes] && !takes.Fits(DslUtil.Number(row["Value"]))) content.Report(row, "Value", $"{row["Value"]} is not {takes}");
    }

    /// <summary>
    /// Takes no sign with it, so the numbers compared have none.
    /// </summary>
    [GeneratedRegex(@"\d+")] private static partial Regex Number();
    /// <summary>
    /// Is tried on the text before a number, hence the $: the number is a cost if "체력소모(" stands
    /// right before it, and part of a condition if "조건:" stands earlier in the same line.
    /// </summary>
    [GeneratedRegex(@"(체력소모\(|조건:[^\n]*)$")] private static partial Regex Asked();
    [GeneratedRegex(@"_?\d+$")] private static partial Regex Digits();
    /// <summary>
    /// Drops what follows the comma after these three words, so that their ids fall into one group:
    /// "장비,아이디:7" becomes "장비".
    /// </summary>
    [GeneratedRegex("(?<=장비|보석|박스),.*")] private static partial Regex Piece();
    [GeneratedRegex(@"[^\s:&|(),?]+(?=\()")] private static partial Regex Effect();
    /// <summary>
    /// Group 1 is the amount, group 2 how many times, if that is given. Nothing binds the start, so
    /// longer words that end in one of these match as well.
    /// </summary>
    [GeneratedRegex(@"(?:공격|회복)\((\d+)(?:,(\d+))?")] private static partial Regex Hit();
    /// <summary>
    /// Four ways to write an amount, all with the same groups: "of" names the thing, "n" its
    /// number. A buff is listed under its own name, not under the word 버프. A new notation must fill
    /// both groups, since Amounts reads them from every match.
    /// </summary>
    [GeneratedRegex(@"타입:(?<of>[^,;]+,아이디:[^,;]+),수량:(?<n>\d+)|(?<of>[^:,;()\n&|\s]+):(?<n>\d+)(?=\n|$)|(?<of>[^:,;()\n&|\s]+)\((?<n>\d+)%?\)|버프\((?<of>[^,()]+),(?<n>\d+)")] private static partial Regex Amount();
}
