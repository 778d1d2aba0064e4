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

    /// <summary>The same with words that stand in no table. Several keys have "|" between them.</summary>
    private static readonly (string Keys, IEnumerable<string> Words, int Given)[] WordKeys =
    [
        ("{0}", Enum.GetNames<ProtocolEnum.ResultCode>().Except([nameof(ProtocolEnum.ResultCode.Success)]), 0),
        ("타이틀네임_{0}", Enum.GetNames<Define.LobbyState>(), 0),
        ("스탯표기_{0}_일반", RowClass.Keywords(typeof(EquipmentBasicStatusType)), 0),
        ("스탯표기_{0}_증가", RowClass.Keywords(typeof(EquipmentBasicStatusType)), 1),
        ("스테이지이름_{0}", ["일반전투", "엘리트전투", "보스전투", "쉼터", "이벤트", "요리"], 0),
        ("스테이지설명_{0}", ["쉼터", "이벤트", "요리"], 0),
        ("스테이지명칭_{0}", ["일반전투", "엘리트전투", "보스전투", "쉼터", "이벤트", "물음표", "푸드트럭"], 0),
        ("공용스트링_남은시간_{0}", ["일", "시간", "분"], 0),
        ("도감_카드업그레이드_{0}", ["1", "2", "3"], 1),
        ("인게임_선택_{0}|인게임_선택_{0}_까지", ["소멸", "버리기", "개선"], 1),
        ("인게임_선택확인_{0}", ["소멸", "버리기", "개선", "없이"], 0),
        ("인게임팝업_카드{0}_타이틀|인게임팝업_카드{0}_안내문구", ["받기", "강화", "변경", "제거"], 0),
        ("인게임팝업_카드{0}_카운트", ["받기", "강화", "변경", "제거"], 1),
        ("인게임팝업_스낵{0}_타이틀|인게임팝업_스낵{0}_안내문구", ["획득", "강화", "변경", "제거"], 0),
        ("인게임팝업_스낵{0}_카운트", ["획득", "강화", "변경", "제거"], 1),
        ("인게임팝업_스낵{0}_체크", ["강화", "변경", "제거"], 0),
        ("인게임_{0}_팝업_제목", ["이벤트스킵", "푸드트럭_주문", "쉼터회복", "뱃지충전", "전투재시작"], 0),
        ("인게임_{0}_팝업_내용", ["이벤트스킵", "쉼터회복", "뱃지충전", "전투재시작"], 1),
        ("이벤트모드_조건_{0}|가이드미션_조건_{0}", ["유저레벨", "시즌레벨", "챕터클리어", "아이템보유", "경쟁모드"], 3),
        ("약관_{0}_제목|약관_{0}_본문", ["agreement", "provision"], 0),
        ("토스트_{0}", ["규칙준수", "마비침", "수비불가", "주시", "때리지마", "사용불가", "마나부족", "체력부족", "뱃지부족", "선택불가"], 0),
    ];

    /// <summary>Whether somebody says here what comes into a key that begins and ends so.</summary>
    public static bool Knows(string begin, string end) =>
        BuiltKeys.Select(b => b.Key).Concat(WordKeys.SelectMany(b => b.Keys.Split('|'))).Append("아레나_{0}").Any(key => key.StartsWith(begin + "{0}", StringComparison.Ordinal) && key.EndsWith(end, StringComparison.Ordinal));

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
        }
    }

    /// <summary>Each language is written in its own letters, and a longer text never reads the same in two of them.</summary>
    public static void Letters(Content content)
    {
        foreach (var text in content.TextRows)
        {
            bool isWords = Hangul().IsMatch(text["KR"]);
            foreach (var cell in text.Cells.Where(c => c.Column != "Id"))
                if (cell.Column switch
                {
                    "KR" => Asian().IsMatch(cell.Text) && !Hangul().IsMatch(cell.Text),
                    "EN" or "DE" or "FR" => Asian().IsMatch(cell.Text),
                    "JP" => Hangul().IsMatch(cell.Text),
                    _ => Hangul().IsMatch(cell.Text) || Kana().IsMatch(cell.Text),
                } || isWords && cell.Column is "JP" or "CS" or "CT" && !Asian().IsMatch(cell.Text) && cell.Text.Any(char.IsAsciiLetterLower)) content.Report(cell, $"{text["Id"]}: this is not written in {cell.Column}");
            foreach (var cell in text.Cells.Where(c => c.Column is "EN" or "DE" && Twice().IsMatch(c.Text))) content.Report(cell, $"{text["Id"]} says \"{Twice().Match(cell.Text).Value}\"");
            foreach (var cell in text.Cells.Where(c => c.Column != "Id" && (ToCome().IsMatch(c.Text) || isWords && c.Text.Length > 0 && !c.Text.Any(char.IsLetterOrDigit)))) content.Report(cell, $"{text["Id"]} is still to be written: it says \"{cell.Text}\"");
            foreach (var (one, other) in new[] { ("EN", "DE"), ("EN", "FR"), ("DE", "FR") })
                if (text[one] == text[other] && Placeholder().Replace(text[one], "").Count(char.IsLetter) > 12) content.Report(text.Cell(other)!, $"{text["Id"]} says the same in {one} and {other}");
        }
    }

    /// <summary>A text that asks for another number than its Korean original would show its bare key.</summary>
    public static void Placeholders(Content content)
    {
        foreach (var text in content.TextRows)
        {
            var original = Numbers(text["KR"]);
            foreach (var cell in text.Cells.Where(c => c.Column != "Id" && c.Text.Length > 0))
                if (Counts(cell.Text) is var counts && Counts(text["KR"]) is var meant && counts.Except(meant).FirstOrDefault() is { } count && meant.Except(counts).FirstOrDefault() is { } other) content.Report(cell, $"{text["Id"]} says {count} here and {other} in Korean");
                else if (!Numbers(cell.Text).SetEquals(original)) content.Report(cell, $"{text["Id"]} uses {Show(Numbers(cell.Text))} here and {Show(original)} in Korean");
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

        foreach (var cell in content.TextRows.SelectMany(t => t.Cells))
            if (OneAndMany().Matches(cell.Text).FirstOrDefault(m => m.Groups[1].Length > m.Groups[2].Length) is { } turned) content.Report(cell, $"\"{turned.Value}\": the word for one comes first");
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

        var built = BuiltKeys.SelectMany(b => content.Rows(b.Type).Where(row => row.Cell(b.Column) is not null).Select(row => (b.Key, Word: row[b.Column], Cell: row.Cell(b.Column), Given: b.Given?.Invoke(row) ?? 0)))
            .Concat(WordKeys.SelectMany(b => b.Keys.Split('|').SelectMany(key => b.Words.Select(word => (Key: key, Word: word, Cell: (SourceCell?)null, b.Given))))).Select(b => (b.Key, b.Cell, b.Given, Text: string.Format(b.Key, b.Word))).ToList();
        var asked = built.Select(b => b.Text).ToHashSet();
        foreach (var (key, cell, given, text) in built)
        {
            if ((cell ?? content.Texts.GetValueOrDefault(text)?.Cell("Id")) is { } at) Check(at, text, given);
            if (content.Texts.ContainsKey(text)) continue;
            // One that nothing asks for may be this, under a misspelt key.
            if (Nearest(text, content.TextRows.Where(t => !asked.Contains(t["Id"]))) is { } lost) content.Report(lost, $"the game asks for {text}, which is missing: is it this one?");
            else if (cell is null && built.Find(b => b.Key == key && content.Texts.ContainsKey(b.Text)).Text is { } sister) content.Report(content.Texts[sister], $"there is no text \"{text}\", and the game asks for it as it does for this one");
            else if (cell is null) content.Missing($"there is no text \"{text}\"");
        }

        foreach (var mark in content.Rows<KeyValueData>().Where(row => row.Cell("Value") is not null && row["Id"].StartsWith("PromoteMark_", StringComparison.Ordinal))) Check(mark.Cell("Value")!, "아레나_" + mark["Value"], 0);

        var stories = content.Ids<EventCommonSettingsData>("EventTitle").Select(title => title + "_").ToList();
        foreach (var (row, cell) in content.Rows<EventCommonSettingsData>().SelectMany(e => Enumerable.Range(1, 3).Select(i => (e, e.Cell($"DialogSettingButton{i}")!))).Where(choice => choice.Item2 is not null))
            if (CellRules.Try(content, cell, DslUtil.ReadButtonEventSetting) is { } button)
                foreach (var (key, given) in new[]
                {
                    (button.TitleStringkey, button.EventConditions.Count(c => c.Type == EventConditionType.CurrentHp)), (button.Stringkey, button.Actions.Count(a => a.GivesNumber)),
                    (button.ChangeDescStringKey, 0), (button.ChangeBtnTitleStringKey, 0), (button.ChangeBtnStringKey, 0),
                })
                    if (!string.IsNullOrEmpty(key))
                    {
                        Check(cell, key, given);
                        if (stories.Exists(title => key.StartsWith(title, StringComparison.Ordinal) && char.IsAsciiDigit(key[title.Length])) && !key.StartsWith($"{row["EventTitle"]}_{cell.Column[^1]}", StringComparison.Ordinal)) content.Report(cell, $"{key} belongs to another choice");
                    }

        void Check(SourceCell cell, string key, int given)
        {
            if (!content.Texts.TryGetValue(key, out var text)) content.Report(cell, $"there is no text \"{key}\"");
            else if (Numbers(text["KR"]).DefaultIfEmpty(-1).Max() is var last && last >= given) content.Report(text.Cell("KR")!, $"{key} asks for {{{last}}}, but is given {given} numbers where {cell.Column} names it");
        }
    }

    /// <summary>The text whose key has most of its letters in common with another one, from the beginning and from the end.</summary>
    public static SourceRow? Nearest(string key, IEnumerable<SourceRow> texts)
    {
        return texts.Select(text => (Text: text, Alike: Same(text["Id"], key) + Same(text["Id"].Reverse(), key.Reverse()))).Where(near => near.Alike > key.Length / 2).OrderByDescending(near => near.Alike).FirstOrDefault().Text;

        static int Same(IEnumerable<char> one, IEnumerable<char> other) => one.Zip(other).TakeWhile(pair => pair.First == pair.Second).Count();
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
                foreach (var cell in text.Cells.Where(c => c.Column != "Id" && !c.Text.Contains(buff["Value"])).SelectMany(c => new[] { c, buff.Cell("Value")! }))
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

    /// <summary>The numbers that a text tells by itself; small ones may be words.</summary>
    private static HashSet<string> Counts(string text) => [.. Count().Matches(Markup.Strip(Placeholder().Replace(text, ""))).Select(m => m.Value)];

    private static HashSet<int> Numbers(string text) => [.. Placeholder().Matches(text).Select(m => int.Parse(m.Groups[1].Value))];

    [GeneratedRegex(@"(?<!:)(\(으\)로|[은을이과]\([는를가와]\)|[는를가와]\([은을이과]\))")] private static partial Regex BareParticle();
    [GeneratedRegex(@"(?<=\{\d:)([^{};]*);([^{}]*)")] private static partial Regex OneAndMany();
    [GeneratedRegex(@"\d+")] private static partial Regex Count();
    [GeneratedRegex("[\uac00-\ud7a3]")] private static partial Regex Hangul();
    [GeneratedRegex("[\u3040-\u30fa\u30fd-\u30ff]")] private static partial Regex Kana();
    [GeneratedRegex("[\u3040-\u30ff\u4e00-\u9fff\uac00-\ud7a3]")] private static partial Regex Asian();
    [GeneratedRegex(@"\b(\w{3,}) \1\b")] private static partial Regex Twice();
    [GeneratedRegex(@"\b(TODO|TBD|FIXME|XXX)\b|(?i:lorem ipsum)")] private static partial Regex ToCome();
    [GeneratedRegex("</?color", RegexOptions.IgnoreCase)] private static partial Regex Tag();
    [GeneratedRegex(@"\{(\d+)[^{}]*\}")] private static partial Regex Placeholder();
}
