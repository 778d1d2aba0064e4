using System.Text.RegularExpressions;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Every text that the game asks for is there, in all languages, with placeholders that will be filled.</summary>
public static partial class TextRules
{
    /// <summary>How many numbers the texts of a column are given; the others get none.</summary>
    private static readonly Dictionary<(Type, string), Func<SourceRow, int>> Given = new()
    {
        [(typeof(InstanceBuffData), nameof(InstanceBuffData.Desc))] = snack => snack["Value"].Split(',', StringSplitOptions.RemoveEmptyEntries).Length,
        [(typeof(MissionStepData), nameof(MissionStepData.Desc))] = Goal,
        [(typeof(RankPromoteMissionData), nameof(RankPromoteMissionData.Desc))] = Goal,
        [(typeof(LobbyInfoData), nameof(LobbyInfoData.UnlockString))] = _ => 1,
    };

    /// <summary>Keys that the game puts together with a cell, and how many numbers their texts are given.</summary>
    private static readonly (Type Type, string Column, string Key, Func<SourceRow, int>? Given)[] BuiltKeys =
    [
        (typeof(SkillData), "Id", "스킬이름_{0}", null),
        (typeof(SkillData), "Id", "스킬설명_{0}", _ => int.MaxValue),   // CardNumbers knows how many
        (typeof(SkillData), "skillType", "카드타입_{0}", null),
        (typeof(BuffData), "Id", "버프이름_{0}", null),
        (typeof(BuffData), "Id", "버프설명_{0}", Strengths),
        (typeof(IntentionData), "Id", "의도설명_{0}", Hits),
        (typeof(EquipmentData), "Grade", "공용스트링_장비등급_{0}", null),
        (typeof(EquipmentOptionData), "Target", "STRING_KEY_{0}", null),
        (typeof(EquipmentOptionData), "DescString", "{0}_Basic", _ => 2),
        (typeof(ChapterCommonInfoData), "NightmareGrade", "싱글모드_난이도명칭_GRADE_{0}", null),
        (typeof(GameEventData), "Event_Category", "아웃게임_{0}", null),
        (typeof(MedicalKitSettingData), "Id", "구급상자_{0}", null),
        (typeof(StatBalanceData), "StatType", "스탯표기_{0}_설명", _ => 2),
        (typeof(StatBalanceData), "StatType", "싱글_스탯표기_{0}_일반", _ => 1),
    ];

    /// <summary>What a mission is about, if it is about one thing, and how much of it.</summary>
    private static int Goal(SourceRow mission) => mission["Identity"] is "" or "-1" ? 1 : 2;

    /// <summary>How strong a buff is, and what else its effect says.</summary>
    private static int Strengths(SourceRow buff) => TypesUtil.FromDescription<BuffId>(buff["Id"]) is { } id && BattleWords.Buffs.TryGetValue(id, out var more)
        ? 1 + more.Split([' ', '?'], StringSplitOptions.RemoveEmptyEntries).Length + (id == BuffId.SpecialStrike ? 1 : 0) : 1;

    private static int Hits(SourceRow intention) => TypesUtil.FromDescription<IntentionType>(intention["Type"]) switch { IntentionType.Attack => 1, IntentionType.AttackCount => 2, _ => 0 };

    public static void Languages(Content content)
    {
        foreach (var text in content.TextRows)
        {
            foreach (var language in Texts.Languages.Where(l => text[l].Length == 0)) content.Report(text.Cell("Id")!, $"{text["Id"]} lacks {language}");
            foreach (var cell in text.Cells.Where(c => c.Column != "Id" && !Texts.Languages.Contains(c.Column))) content.Report(cell, $"the languages are {string.Join(' ', Texts.Languages)}");
            foreach (var cell in text.Cells.Where(c => c.Column is not ("Id" or "KR") && Hangul().IsMatch(c.Text))) content.Report(cell, $"{text["Id"]} is still in Korean here");
        }
    }

    /// <summary>A text that asks for another number than its Korean original would show its bare key.</summary>
    public static void Placeholders(Content content)
    {
        foreach (var text in content.TextRows)
        {
            var original = Numbers(text["KR"]);
            foreach (var cell in text.Cells.Where(c => c.Column != "Id" && c.Text.Length > 0))
                if (!Numbers(cell.Text).SetEquals(original)) content.Report(cell, $"{text["Id"]} uses {Show(Numbers(cell.Text))} here and {Show(original)} in Korean");
        }

        static string Show(HashSet<int> numbers) => numbers.Count == 0 ? "no number" : string.Join(' ', numbers.Order().Select(n => $"{{{n}}}"));
    }

    /// <summary>Fills each text once as the game does, and looks whether all values are seen. A text that can't be filled shows its bare key.</summary>
    public static void Filled(Content content)
    {
        // A number in words, such as {0:card;cards}, is chosen by the value; the others stand for all that a text may be given.
        object[] values = [.. Enumerable.Range(0, 10).Select(i => (object)(701 + i))];
        foreach (var text in content.TextRows)
            foreach (var cell in text.Cells.Where(c => Texts.Languages.Contains(c.Column) && c.Text.AsSpan().ContainsAny('{', '}')))
                try
                {
                    string shown = StringHelper.Fill(cell.Text, Enum.Parse<Define.LangType>(cell.Column), values);
                    foreach (var number in Numbers(cell.Text).Where(n => !shown.Contains($"{values[n]}")))
                        content.Report(cell, $"{text["Id"]}: {{{number}}} would not be seen; behind its colon stand \"one;many\", in Korean a particle such as 을/를");
                }
                catch (FormatException)
                {
                    content.Report(cell, $"{text["Id"]} can't be filled: a \"{{\" or \"}}\" has no partner, or does not hold a number such as {{0}}");
                }

        foreach (var cell in content.TextRows.Select(t => t.Cell("KR")).OfType<SourceCell>())
            if (BareParticle().Match(cell.Text) is { Success: true } particle)
                content.Report(cell, $"players would see \"{particle.Value}\": write it into the placeholder, as in {{0:을/를}} or {{0:(으)로}}");
    }

    /// <summary>A tag that the game doesn't know is shown as it stands; one that stays open colours all that follows.</summary>
    public static void Tags(Content content)
    {
        foreach (var text in content.TextRows)
            foreach (var cell in text.Cells.Where(c => c.Text.Contains('<')))
            {
                if (Markup.Strip(cell.Text) is var shown && shown.IndexOf('<') is >= 0 and var at) content.Report(cell, $"{text["Id"]}: players would see \"{shown[at..]}\"; the tags are <color=#ffc94d> and </color>");
                int open = 0;
                foreach (Match tag in Tag().Matches(cell.Text))
                    if ((open += tag.Value[1] == '/' ? -1 : 1) < 0) break;
                if (open != 0) content.Report(cell, $"{text["Id"]}: each <color> needs its </color>");
            }
    }

    /// <summary>Each text that a row asks for is there, and uses no more numbers than it is given.</summary>
    public static void Keys(Content content)
    {
        foreach (var (type, row, cell, _) in content.Cells<TextKeyAttribute>()) Check(cell, cell.Text, Given.GetValueOrDefault((type, cell.Column))?.Invoke(row) ?? 0);

        foreach (var (type, column, key, given) in BuiltKeys)
            foreach (var row in content.Rows(type).Where(row => row.Cell(column) is not null)) Check(row.Cell(column)!, string.Format(key, row[column]), given?.Invoke(row) ?? 0);

        foreach (var mark in content.Rows<KeyValueData>().Where(row => row.Cell("Value") is not null && row["Id"].StartsWith("PromoteMark_", StringComparison.Ordinal))) Check(mark.Cell("Value")!, "아레나_" + mark["Value"], 0);

        foreach (var cell in content.Rows<EventCommonSettingsData>().SelectMany(e => Enumerable.Range(1, 3).Select(i => e.Cell($"DialogSettingButton{i}"))).OfType<SourceCell>())
            if (CellRules.Try(content, cell, DslUtil.ReadButtonEventSetting) is { } button)
            {
                Check(cell, button.TitleStringkey, button.EventConditions.Count(c => c.Type == EventConditionType.CurrentHp));
                Check(cell, button.Stringkey, button.Actions.Count(a => a.GivesNumber));
                foreach (var key in new[] { button.ChangeDescStringKey, button.ChangeBtnTitleStringKey, button.ChangeBtnStringKey }) Check(cell, key, 0);
            }

        void Check(SourceCell cell, string? key, int given)
        {
            if (string.IsNullOrEmpty(key)) return;
            if (!content.Texts.TryGetValue(key, out var text)) content.Report(cell, $"there is no text \"{key}\"{Spelling.Suggest(key, content.Texts.Keys)}");
            else if (Numbers(text["KR"]).DefaultIfEmpty(-1).Max() is var last && last >= given) content.Report(text.Cell("KR")!, $"{key} asks for {{{last}}}, but is given {given} numbers where {cell.Column} names it");
        }
    }

    /// <summary>A card's description may use as many numbers as its effects hand over, at every grade.</summary>
    public static void CardNumbers(Content content)
    {
        foreach (var (card, cell, detail) in BattleRules.Cards(content))
        {
            int given = new CardNumbers(new(default, default, Stand.Anybody(), null, new(StageType.None), new())).Read(detail.Effects).Count;
            if (content.Texts.TryGetValue($"스킬설명_{card["Id"]}", out var text) && Numbers(text["KR"]).DefaultIfEmpty(-1).Max() >= given)
                content.Report(text.Cell("KR")!, $"{text["Id"]} asks for {{{Numbers(text["KR"]).Max()}}}, but the effects of {cell.Column} give {given} numbers");
        }
    }

    /// <summary>The descriptions of these buffs tell a number that stands in another table.</summary>
    public static void BuffStrengths(Content content)
    {
        foreach (var buff in content.Rows<DefaultBuffData>())
            if (content.Texts.TryGetValue($"버프설명_{buff["Id"]}", out var text))
                foreach (var cell in text.Cells.Where(c => c.Column != "Id" && !c.Text.Contains(buff["Value"])))
                    content.Report(cell, $"{text["Id"]} does not tell the {buff["Value"]} % of DefaultBuff");
    }

    /// <summary>Whoever chooses a card or a snack may not know its words yet: those that name a buff, or a card that comes up in battle, are explained beside it.</summary>
    public static void Explained(Content content)
    {
        var words = content.Rows<SymbolData>().GroupBy(word => Told(word["Name"])).ToDictionary(g => g.Key, g => g.First()["Id"]);
        var things = content.Rows<BuffData>().Select(buff => Told($"버프이름_{buff["Id"]}")).Concat(content.Rows<SkillData>().Where(card => card["Grade"] == "1000").Select(card => Told($"스킬이름_{card["Id"]}")))
            .Concat(words.Keys).Where(name => name.Length > 0).ToHashSet();

        foreach (var (row, text) in content.Rows<SkillData>().Select(card => (card, Told($"스킬설명_{card["Id"]}"))).Concat(content.Rows<InstanceBuffData>().Select(snack => (snack, Told(snack["Desc"])))))
            foreach (var name in things.Where(name => Regex.IsMatch(text, $@"\b{Regex.Escape(name)}\b")))
                if (!words.TryGetValue(name, out var id)) content.Report(row, $"\"{name}\" is explained nowhere: it needs a row in Symbol");
                else if (!row["Symbol"].Split(';').Contains(id)) content.Report(row.Cell("Symbol") ?? row.Cell("Id")!, $"speaks of \"{name}\": Symbol lacks {id}");

        string Told(string key) => content.Texts.GetValueOrDefault(key)?["EN"] ?? "";
    }

    private static HashSet<int> Numbers(string text) => [.. Placeholder().Matches(text).Select(m => int.Parse(m.Groups[1].Value))];

    [GeneratedRegex(@"(?<!:)(\(으\)로|[은을이과]\([는를가와]\)|[는를가와]\([은을이과]\))")] private static partial Regex BareParticle();
    [GeneratedRegex("[\uac00-\ud7a3]")] private static partial Regex Hangul();
    [GeneratedRegex("</?color", RegexOptions.IgnoreCase)] private static partial Regex Tag();
    [GeneratedRegex(@"\{(\d+)[^{}]*\}")] private static partial Regex Placeholder();
}
