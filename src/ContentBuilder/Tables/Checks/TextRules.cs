using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.ContentBuilder.Views;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Is each text that the game asks for there, in all languages, and can its numbers be filled in?</summary>
public static partial class TextRules
{
    // ---- each text by itself ----

    public static void Languages(Content content)
    {
        foreach (var text in content.TextRows)
        {
            foreach (var language in Texts.Languages)
            {
                if (text[language].Length == 0) content.Report(text, $"{language} is missing");
            }
            foreach (var cell in text.Cells)
            {
                bool isKnown = cell.Column == "Id" || Texts.Languages.Contains(cell.Column);
                if (!isKnown) content.Report(cell, $"the languages are {string.Join(' ', Texts.Languages)}");
            }
        }
    }

    /// <summary>Fills each text as the game does. One that can't be filled would show its bare key.</summary>
    public static void Placeholders(Content content)
    {
        foreach (var text in content.TextRows)
        {
            foreach (var language in Texts.Languages)
            {
                if (text.Cell(language) is not { } cell || !cell.Text.AsSpan().ContainsAny('{', '}')) continue;
                if (FillProblem(cell.Text, language) is { } problem) content.Report(cell, problem);
            }
        }
    }

    private static string? FillProblem(string text, string language)
    {
        object[] values = [701, 702, 703, 704, 705, 706, 707, 708, 709, 710];
        string shown;
        try { shown = StringHelper.Fill(text, Enum.Parse<Define.LangType>(language), values); }
        catch (FormatException) { return "it can't be filled: a \"{\" or \"}\" has no partner, or holds no number such as {0}"; }

        for (int i = 0; i < values.Length; i++)
        {
            if (text.Contains($"{{{i}") && !shown.Contains($"{values[i]}"))
                return $"{{{i}}} would not be seen; behind its colon stand \"one;many\", in Korean a particle such as 을/를";
        }
        return null;
    }

    /// <summary>A tag that the game doesn't know is shown as it stands. Before a blank or a number, "&lt;" is just a sign.</summary>
    public static void Tags(Content content)
    {
        foreach (var cell in content.TextRows.SelectMany(text => text.Cells))
        {
            string shown = Markup.Strip(cell.Text);
            var tag = UnknownTag().Match(shown);
            if (tag.Success) content.Report(cell, $"players would see \"{tag.Value}\"; the tags are <color=#ffc94d> and </color>");
        }
    }

    // ---- texts that rows ask for ----

    public static void NamedByRows(Content content)
    {
        foreach (var (type, row, cell, _) in content.CellsThat<TextKeyAttribute>())
            Expect(content, cell, cell.Text, GivenTo(type, row, cell.Column));

        foreach (var cell in content.Cells<MonsterData>(MonsterRules.Habits))
        {
            foreach (var line in cell.Text.Split('\n').Select(DslUtil.ParseCustomEnemyBehaviour))
                Expect(content, cell, line.GetValueOrDefault("대사"));
        }
    }

    /// <summary>How many numbers the text of a column is given.</summary>
    private static int GivenTo(Type type, SourceRow row, string column) => (type.Name, column) switch
    {
        (nameof(InstanceBuffData), "Desc") => row["Value"].Split(',', StringSplitOptions.RemoveEmptyEntries).Length,
        (nameof(MissionStepData) or nameof(RankPromoteMissionData), "Desc") => row["Identity"] is "" or "-1" ? 1 : 2,
        (nameof(LobbyInfoData), "UnlockString") => 1,
        _ => 0,
    };

    public static void NamedByStories(Content content)
    {
        foreach (var cell in content.Cells<EventCommonSettingsData>(StoryRules.Choices))
        {
            if (Content.Read(cell, DslUtil.ReadButtonEventSetting) is not { } choice) continue;
            int bounds = choice.EventConditions.Count(condition => condition.Type == EventConditionType.CurrentHp);
            int amounts = choice.Actions.Count(action => action.GivesNumber);
            Expect(content, cell, choice.TitleStringkey, bounds);
            Expect(content, cell, choice.Stringkey, amounts);
            Expect(content, cell, choice.ChangeDescStringKey);
            Expect(content, cell, choice.ChangeBtnTitleStringKey);
            Expect(content, cell, choice.ChangeBtnStringKey);
        }
    }

    /// <summary>Keys that the game puts together with a cell, and how many numbers their texts are given.</summary>
    private static readonly (Type Type, string Column, string Key, Func<SourceRow, int> Given)[] BuiltKeys =
    [
        (typeof(SkillData), "Id", "스킬이름_{0}", _ => 0),
        (typeof(SkillData), "Id", "스킬설명_{0}", _ => int.MaxValue),   // OfCards knows how many
        (typeof(SkillData), "skillType", "카드타입_{0}", _ => 0),
        (typeof(BuffData), "Id", "버프이름_{0}", _ => 0),
        (typeof(BuffData), "Id", "버프설명_{0}", NumbersOfBuff),
        (typeof(IntentionData), "Id", "의도설명_{0}", NumbersOfIntention),
        (typeof(EquipmentData), "Grade", "공용스트링_장비등급_{0}", _ => 0),
        (typeof(EquipmentOptionData), "Target", "STRING_KEY_{0}", _ => 0),
        (typeof(EquipmentOptionData), "DescString", "{0}_Basic", _ => 2),
        (typeof(ChapterCommonInfoData), "NightmareGrade", "싱글모드_난이도명칭_GRADE_{0}", _ => 0),
        (typeof(GameEventData), "Event_Category", "아웃게임_{0}", _ => 0),
        (typeof(MedicalKitSettingData), "Id", "구급상자_{0}", _ => 0),
        (typeof(StatBalanceData), "StatType", "스탯표기_{0}_설명", _ => 2),
        (typeof(StatBalanceData), "StatType", "싱글_스탯표기_{0}_일반", _ => 1),
    ];

    public static void BuiltFromRows(Content content)
    {
        foreach (var (type, column, key, given) in BuiltKeys)
        {
            foreach (var row in content.Rows(type))
            {
                if (row.Cell(column) is { } cell) Expect(content, cell, string.Format(key, cell.Text), given(row));
            }
        }

        foreach (var row in content.Rows<KeyValueData>())
        {
            bool isMark = row["Id"].StartsWith("PromoteMark_", StringComparison.Ordinal);
            if (isMark && row.Cell("Value") is { } cell) Expect(content, cell, "아레나_" + cell.Text);
        }
    }

    /// <summary>How strong a buff is, and what else its effect says.</summary>
    private static int NumbersOfBuff(SourceRow buff)
    {
        if (TypesUtil.FromDescription<BuffId>(buff["Id"]) is not { } id) return 1;
        if (!BattleWords.Buffs.TryGetValue(id, out var more)) return 1;

        int others = more.Split([' ', '?'], StringSplitOptions.RemoveEmptyEntries).Length;
        int product = id == BuffId.SpecialStrike ? 1 : 0;   // its text also tells what its numbers make together
        return 1 + others + product;
    }

    /// <summary>How strong the blow is, and how many there are.</summary>
    private static int NumbersOfIntention(SourceRow intention) => intention["Type"] switch
    {
        "공격" => 1,
        "연속공격" => 2,
        _ => 0,
    };

    /// <summary>A card's description may use as many numbers as its effects hand over, at every grade.</summary>
    public static void OfCards(Content content)
    {
        var play = new Rehearsal(default, default, hero: StandIn.Anybody(), target: null, new(StageType.None), new());
        foreach (var (row, cell, card) in CardRules.All(content))
        {
            if (!content.Texts.TryGetValue($"스킬설명_{row["Id"]}", out var text)) continue;
            int given = new CardNumbers(play).Read(card.Effects).Count;
            var (asking, asked) = MostAsked(text);
            if (asked > given)
                content.Report(asking, $"it asks for {{{asked - 1}}}, and the effects of {cell.Column} give {given} numbers");
        }
    }

    /// <summary>The cell names a text, which is given so many numbers there.</summary>
    internal static void Expect(Content content, SourceCell cell, string? key, int given = 0)
    {
        content.Expect(cell, key, content.Texts.Keys, "text ");
        if (key == null || !content.Texts.TryGetValue(key, out var text)) return;
        var (asking, asked) = MostAsked(text);
        if (asked > given)
            content.Report(asking, $"{key} asks for {{{asked - 1}}}, but is given {given} numbers where {cell.Column} names it");
    }

    // ---- texts that views and code ask for ----

    public static void NamedByViews(Content content)
    {
        foreach (var view in View.All(content.Shop))
        {
            foreach (var key in view.Root.Descendants().Attributes("key"))
            {
                bool isBuilt = key.Value.Contains("{n}");
                if (isBuilt) continue;
                if (MissingText(content, key.Value) is { } problem) view.Report(key, problem);

                // What code fills with numbers, it has as a field.
                bool isShownAsItStands = key.Parent!.Attribute("field") == null;
                if (isShownAsItStands && content.Texts.TryGetValue(key.Value, out var text) && MostAsked(text).Count > 0)
                    view.Report(key, $"players would see the {{0}} of \"{key.Value}\": without a field, nobody fills it");
            }
        }
    }

    public static void NamedByCode(Content content)
    {
        var rows = NeededRules.AskedFor.SelectMany(asked => asked.Ids).ToHashSet();
        var keys = CodeNames.LikeKeys(content.Shop).Where(name => !rows.Contains(name.Text));
        foreach (var name in keys.Concat(CodeNames.In(content.Shop, "GetString|GetStringFormat")))
        {
            bool isToast = content.Texts.ContainsKey("토스트_" + name.Text);   // which a button puts before its reason
            if (!isToast && MissingText(content, name.Text) is { } problem) name.Report(problem);
        }
    }

    private static string? MissingText(Content content, string key) =>
        content.Texts.ContainsKey(key) ? null : $"there is no text \"{key}\"{Spelling.Suggest(key, content.Texts.Keys)}";

    /// <summary>The language that asks for most numbers, and how many.</summary>
    private static (SourceCell Cell, int Count) MostAsked(SourceRow text)
    {
        var cell = text.Cells.MaxBy(cell => CountNumbers(cell.Text))!;
        return (cell, CountNumbers(cell.Text));
    }

    /// <summary>How many numbers a text needs: one more than its highest.</summary>
    private static int CountNumbers(string text) =>
        Placeholder().Matches(text).Select(match => int.Parse(match.Groups[1].Value) + 1).DefaultIfEmpty().Max();

    [GeneratedRegex(@"\{(\d+)")] private static partial Regex Placeholder();
    [GeneratedRegex("</?[a-zA-Z].*", RegexOptions.Singleline)] private static partial Regex UnknownTag();
}
