/*
 * Compares rows with their kin and reports what stands out, though each cell could be read well by
 * itself. The methods don't depend on each other and keep no state: each groups rows of the
 * Content, by id, column or grade, and reports at the odd row or at both rows of a pair. Where
 * rows are looked up by id, the first row of an id counts, so a repeated id doesn't throw here.
 * Several checks go by the order of rows in the table, so sorting a table anew can change what is
 * reported.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Things of one kind are made alike, and a better one is better. What a row lacks or has beyond its kin was forgotten or copied.</summary>
public static partial class KinRules
{
    /// <summary>Cells with lines of "word: value": a word that each other row has is missing in none.</summary>
    public static void Words(Content content)
    {
        // Cells of a single line stay out, as do columns marked OrNone. Grouping by class and
        // column keeps words from being compared across different columns.
        foreach (var same in content.Cells<WrittenAttribute>().Where(c => !c.Holds.OrNone && c.Cell.Text.Contains('\n')).GroupBy(c => (c.Type, c.Cell.Column)))
        {
            var rows = same.Select(c => (c.Row, c.Cell, Words: Word().Matches(c.Cell.Text).Select(w => w.Value).ToHashSet())).ToList();
            // Reports only when exactly one row lacks the word and there are at least six rows. A
            // word that two rows lack counts as optional.
            foreach (var word in rows.SelectMany(r => r.Words).Distinct().ToList())
                if (rows.Where(r => !r.Words.Contains(word)).ToList() is [var (row, cell, _)] && rows.Count > 5) content.Report(cell, $"{word} is missing here, and all other rows have it{(cell.Column + "+" is var more && row.Cell("like") is not null ? $"; \"{more}\" adds to the lines of the row that this one is like" : "")}");
        }
    }

    /// <summary>Enhancing a card is worth it.</summary>
    public static void Enhanced(Content content)
    {
        string[] columns = ["Cost", "SkillExprGrade_1", "SkillExprGrade_2", "SkillExprGrade_3"];
        var cards = content.Rows<SkillData>().GroupBy(c => c["Id"]).ToDictionary(same => same.Key, same => same.First());
        // Cards whose EnchantID names no card are passed over.
        foreach (var card in cards.Values.Where(c => cards.ContainsKey(c["EnchantID"])))
        {
            var enhanced = cards[card["EnchantID"]];
            // Cost and all three grades have to be equal for this. The check below goes grade by
            // grade and compares sums only where the texts are the same apart from their numbers:
            // 6 against 6 is reported, 6 against 9 is not. Cells with 체력소모 or "조건:" are left out
            // of it.
            if (columns.All(column => card[column] == enhanced[column])) content.Report(enhanced, $"{enhanced["Id"]} does no more than {card["Id"]}, and costs as much");
            // Where the price is the same, each grade does more than that of the plain card.
            foreach (var column in columns.Skip(1).Where(c => card[c].Length > 0 && card["Cost"] == enhanced["Cost"] && !card[c].Contains("체력소모") && !card[c].Contains("조건:") && Sum(card[c]) >= Sum(enhanced[c]) && Number().Replace(card[c], "") == Number().Replace(enhanced[c], "")))
                content.Report([card, enhanced], column, $"{enhanced["Id"]} does no more here than {card["Id"]}");
        }

        // Adds up all runs of digits in the cell, whatever they stand for: "a(6)&b(4)" is 10. A
        // minus sign isn't read.
        static long Sum(string cell) => Number().Matches(cell).Sum(n => long.Parse(n.Value));
    }

    /// <summary>Recipes of one group take the same kinds of things, and a piece is made of such pieces.</summary>
    public static void Recipes(Content content)
    {
        // Speaks up only if a group of four or more recipes falls into exactly two sets of
        // materials, one of them used by a single recipe. Sorting by size puts that one first.
        // With three different sets no one is the odd one out, and nothing is said.
        foreach (var group in content.Rows<CraftItemData>().GroupBy(r => r["GroupId"]).Where(g => g.Count() > 3))
            if (group.GroupBy(r => Kinds(r["Material"]), (kinds, same) => (Kinds: kinds, Rows: same.ToList())).OrderBy(same => same.Rows.Count).ToList() is [var (kinds, rows), var usual] && rows.Count == 1) content.Report(rows[0], "Material", $"this takes {kinds}, and each other recipe of {group.Key} {usual.Kinds}");

        var types = content.Rows<EquipmentData>().GroupBy(p => p["Id"]).ToDictionary(same => same.Key, same => same.First()["Type"]);
        // Only materials that are equipment themselves are compared, with the Type of the first
        // thing in the reward. Other materials, and rewards that are no equipment, pass.
        foreach (var recipe in content.Rows<CraftItemData>())
            foreach (var part in DslUtil.ParseItemForm(recipe["Material"]).Where(part => types.ContainsKey(part.itemId)))
                if (DslUtil.FirstItem(recipe["Reward"]) is { } made && types.GetValueOrDefault(made.itemId) is { } type && type != types[part.itemId]) content.Report(recipe, "Material", $"{made.itemId} is for {type}, and {part.itemId}, of which it is made, for {types[part.itemId]}");

        var grades = content.Rows<EquipmentData>().Concat(content.Rows<EquipmentGemData>()).GroupBy(p => p["Id"]).ToDictionary(same => same.Key, same => same.First()["Grade"]);
        // Empty when the recipe makes neither a piece of equipment nor a gem; such recipes are
        // dropped below.
        string Grade(SourceRow recipe) => grades.GetValueOrDefault(DslUtil.FirstItem(recipe["Reward"])?.itemId ?? "", "");
        var worths = new Worths(content);
        // Recipes whose materials come to no worth are left out, since they would look cheaper
        // than any other.
        var recipes = content.Rows<CraftItemData>().Where(r => Grade(r).Length > 0).Select(r => (Row: r, Grade: Grade(r), Worth: worths.Of(r["Material"]))).Where(r => r.Worth > 0).ToList();
        // Holds each recipe against all others of its group. Grades are compared as text,
        // character by character, so their spelling has to sort from worse to better: "10" would
        // come before "9". An equal worth is reported too.
        foreach (var (less, more) in from less in recipes from more in recipes where less.Row["GroupId"] == more.Row["GroupId"] && string.CompareOrdinal(less.Grade, more.Grade) < 0 && less.Worth >= more.Worth select (less, more))
            content.Report([less.Row, more.Row], "Material", $"{more.Row["CraftId"]} makes something of a better grade than {less.Row["CraftId"]}, and costs no more");

        // Things with the id "0" go by the description of their type, others by their id. The
        // order in the cell is kept, so the same materials in another order make another kind.
        static string Kinds(string items) => string.Join(", ", DslUtil.ParseItemForm(items).Select(item => item.itemId == "0" ? EnumUtil.GetDescription(item.itemType)! : item.itemId));
    }

    /// <summary>Of a better thing more is left, and who pays gets no less than who doesn't.</summary>
    public static void Worth(Content content)
    {
        var worths = new Worths(content);
        var left = content.Rows<GemDisassembleData>().ToList();
        // Each row is compared with the next one only, so the table has to run from the worst gem
        // to the best. Equal worth is a complaint here.
        foreach (var (less, more) in left.Zip(left.Skip(1)).Where(pair => worths.Of(pair.First["Reward"]) >= worths.Of(pair.Second["Reward"])))
            content.Report([less, more], "Reward", $"{more["Id"]}, a better gem, leaves no more than {less["Id"]}");
        // Equal worth passes; only a paid reward below the free one is reported, at both cells.
        foreach (var level in content.Rows<BattlePassRewardData>().Where(l => worths.Of(l["PaidReward"]) < worths.Of(l["FreeReward"])))
            foreach (var column in new[] { "PaidReward", "FreeReward" }) content.Report(level, column, $"who pays gets things for {worths.Of(level["PaidReward"]):0} diamonds at level {level["Level"]}, who doesn't for {worths.Of(level["FreeReward"]):0}");
        // Steps are taken in the order of their rows. A step may give as much as the one before
        // it, but not less.
        foreach (var mission in content.Rows<MissionStepData>().GroupBy(s => s["Id"]))
            foreach (var (step, next) in mission.Zip(mission.Skip(1)).Where(pair => worths.Of(pair.First["Reward"]) > worths.Of(pair.Second["Reward"])))
                content.Report([step, next], "Reward", $"step {next["Step"]} of {mission.Key} gives less than the one before it");
        // What a hero has to do for a higher level is more of it.
        foreach (var same in content.Rows<MissionStepData>().Where(s => s["Category"] == "캐릭터미션" && s["Id"].Contains('_')).GroupBy(s => (s["Id"][..s["Id"].LastIndexOf('_')], s["Goal"])))
            foreach (var (step, next) in same.Zip(same.Skip(1)).Where(pair => DslUtil.Number(pair.First["GoalCount"]) >= DslUtil.Number(pair.Second["GoalCount"])))
                content.Report([step, next], "GoalCount", $"{step["Id"]} asks for {step["GoalCount"]}, and {next["Id"]}, for a higher level, for {next["GoalCount"]}");
        var pieces = content.Rows<EquipmentData>().GroupBy(p => p["Id"]).ToDictionary(same => same.Key, same => same.First()["Grade"]);
        // Levels that don't give a piece of equipment first are dropped, so "next" below is the
        // next level with a piece, not the next number. This also makes sure that the lookups
        // there find a first item and its grade.
        var worn = content.Rows<BattlePassRewardData>().Where(l => pieces.ContainsKey(DslUtil.FirstItem(l["PaidReward"])?.itemId ?? "")).ToList();
        foreach (var (level, next) in worn.Zip(worn.Skip(1)).Where(pair => string.CompareOrdinal(pieces[DslUtil.FirstItem(pair.First["PaidReward"])!.itemId], pieces[DslUtil.FirstItem(pair.Second["PaidReward"])!.itemId]) > 0))
            content.Report([level, next], "PaidReward", $"level {next["Level"]} of the pass gives a worse piece than level {level["Level"]}");
        // The first row of a hero is the plain skin: its four stats have to add up to 0, and those
        // of each later skin must not. The level limit of the first is looked at only once its
        // stats are right.
        foreach (var skins in content.Rows<CharacterSkinData>().GroupBy(s => s["CharacterId"]))
            foreach (var (i, skin) in skins.Index())
                if (new[] { "Attack", "Defence", "Health", "Luck" }.Sum(stat => DslUtil.Number(skin[stat])) is var sum && i == 0 != (sum == 0)) content.Report(skin, "Attack", i == 0 ? "the skin that each hero has is plain" : "this is sold, and gives nothing");
                else if (i == 0 && skin["LimitLevel"] != "1") content.Report(skin, "LimitLevel", "a hero wears this from level 1 on");
    }

    /// <summary>One chooses among things of the same grade.</summary>
    public static void Choices(Content content)
    {
        var grades = content.Rows<EquipmentData>().Concat(content.Rows<EquipmentGemData>()).GroupBy(p => p["Id"]).ToDictionary(same => same.Key, same => same.First()["Grade"]);
        // A choice whose first item is neither equipment nor gem goes in with an empty grade, and
        // so is compared as a grade of its own.
        foreach (var box in content.Rows<SelectBoxProbData>().GroupBy(choice => choice["ID"]))
            foreach (var odd in RowRules.Odd([.. box], choice => grades.GetValueOrDefault(DslUtil.FirstItem(choice["Reward"])?.itemId ?? "", ""))) content.Report(odd, "Reward", $"the other choices of {box.Key} are of another grade");
    }

    /// <summary>Of snacks that come in the same grades none is rarer than the others.</summary>
    public static void Chances(Content content)
    {
        var snacks = content.Rows<InstanceBuffData>().GroupBy(s => s["Id"]).ToDictionary(same => same.Key, same => same.First());
        // How many rows each type has, which stands for the number of grades it comes in. Together
        // with the grade it forms the key below, so a snack with three grades isn't measured
        // against one that has a single grade.
        var grades = content.Rows<InstanceBuffData>().CountBy(s => s["InstanceBuffType"]).ToDictionary();
        // The usual chance has to be held by more than four fifths of the group: 5 of 6 is enough
        // (25 > 24), 4 of 5 is not (20 > 20). Chances are compared as text.
        foreach (var sheet in content.Tables.Where(t => t.Class?.Type == typeof(InstanceBuffProbData)))
            foreach (var same in sheet.Rows.Where(r => snacks.ContainsKey(r["Id"])).GroupBy(r => (snacks[r["Id"]]["Grade"], grades[snacks[r["Id"]]["InstanceBuffType"]])))
                if (same.CountBy(r => r["Prob"]).MaxBy(side => side.Value) is var usual && usual.Value * 5 > same.Count() * 4)
                    foreach (var odd in same.Where(r => r["Prob"] != usual.Key)) content.Report(odd, "Prob", $"{odd["Prob"]}, where others of its grade have {usual.Key}");
    }

    /// <summary>A good story has a choice that gives something and takes nothing; a bad one has none.</summary>
    public static void Stories(Content content)
    {
        foreach (var story in content.Rows<EventCommonSettingsData>())
        {
            // A button counts as free when it has an action and none of the words of Price occurs
            // in it. A button that is missing or has no action doesn't count.
            bool isFree = Enumerable.Range(1, 3).Select(i => Action().Match(story[$"DialogSettingButton{i}"]).Value).Any(deeds => deeds.Length > 0 && !Price().IsMatch(deeds));
            // Only the two values 긍정 and 부정 are judged; a row with anything else in Positive
            // passes.
            if (story["Positive"] == (isFree ? "부정" : "긍정")) content.Report(story, "Positive", isFree ? "a bad story has no choice that gives something and takes nothing" : "a good story has a choice that gives something and takes nothing");
        }
    }

    /// <summary>Whoever is called after another monster, such as capling_major, is of its species.</summary>
    public static void Species(Content content)
    {
        var monsters = content.Rows<MonsterData>().GroupBy(m => m["Id"]).ToDictionary(same => same.Key, same => same.First());
        // The name is what stands before the first underscore. An id without one finds the monster
        // itself and so passes, and a beginning that names no monster is skipped.
        foreach (var monster in monsters.Values)
            if (monsters.GetValueOrDefault(monster["Id"].Split('_')[0]) is { } named && named["Species"] != monster["Species"])
                content.Report([named, monster], "Species", $"{named["Id"]} is of the species {named["Species"]}, and {monster["Id"]} of {monster["Species"]}");
    }

    /// <summary>No monster is out of reach all the time, and none keeps the player from playing all the time.</summary>
    public static void Reach(Content content)
    {
        foreach (var cell in content.Rows<MonsterData>().Select(m => m.Cell("Behavior")).OfType<SourceCell>())
            if (CellRules.Try(content, cell, DslUtil.ReadEnemyBehaviour) is { } habits)
                foreach (var (buff, harm) in new[] { ("때리지마", "no card could ever be aimed at it"), ("무적", "nothing could ever hurt it"), ("기절", "the player could never play") })
                {
                    // At the start of each turn one is over, and then at least this much is added.
                    int left = 0;
                    // Plays 20 turns in order: one is taken off, then the smallest amount that any
                    // habit possible in that turn gives is added, or 0 if none is possible. With 1
                    // in each turn it stays at 1 and is reported; with 1 in odd turns only it is 0
                    // in turn 2, and the check stops there. The condition changes "left", so the
                    // turns have to run one after the other.
                    if (Enumerable.Range(1, 20).All(turn => (left = Math.Max(0, left - 1) + habits.Where(h => h.Conditions.TrueForAll(c => BattleRules.MayHold(c, turn))).Select(h => Given(h, buff)).DefaultIfEmpty().Min()) > 0)) content.Report(cell, $"{buff} would never run out: {harm}");
                }

        // Adds up the effects of one habit that give this buff. An effect without a number counts
        // as 1, and a habit without the buff gives 0, which pulls the minimum above down to 0.
        static int Given(Enemy_Behaviour habit, string buff) => habit.Effects.Where(e => e.Effects.FirstOrDefault() == buff).Sum(e => DslUtil.Number(e.Effects.ElementAtOrDefault(1) ?? "1"));
    }

    /// <summary>
    /// From the start of a line up to its first colon, with any spaces there: " a" and "a" would be
    /// two words.
    /// </summary>
    [GeneratedRegex(@"(?<=^|\n)[^:\n]+(?=:)")] private static partial Regex Word();
    [GeneratedRegex(@"\d+")] private static partial Regex Number();
    /// <summary>
    /// The rest of the line behind "액션:", without the mark itself. Match takes only the first such
    /// line of a button.
    /// </summary>
    [GeneratedRegex(@"(?<=액션:)[^\n]+")] private static partial Regex Action();
    /// <summary>
    /// Found anywhere in the action, also inside a longer word: 체력소모 counts through 소모.
    /// </summary>
    [GeneratedRegex("소모|저주|제거|전투|보스|엘리트|다음으로")] private static partial Regex Price();
}
