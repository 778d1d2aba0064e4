using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantor.Model;

/// <summary>The texts of the game in the player's language. What has no text shows its key.</summary>
public static partial class StringHelper
{
    /// <summary>The one place that holds the language; the next lookup follows it.</summary>
    public static Define.LangType Language { get; set; } = Define.LangType.EN;

    public static string GetString(string key) => Table.Get<TableString>().GetText(key, Language);

    /// <summary>
    /// Fills a text's placeholders. A Korean one may name a postposition, {0:을/를}, in other languages the two forms of
    /// a counted word, {0:day;days}.
    /// </summary>
    public static string GetStringFormat(string key, params object?[] args)
    {
        var text = GetString(key);
        if (text == key) return key;
        try
        {
            return Fill(text, Language, args);
        }
        catch (FormatException error)
        {
            Log.Error($"check str:{text} args:{string.Join(',', args)} ({key}: {error.Message})");
            return key;
        }
    }

    /// <exception cref="FormatException">the text has a stray brace, or asks for a value that it is not given</exception>
    public static string Fill(string text, Define.LangType language, params object?[] args)
    {
        if (language == Define.LangType.KR) return string.Format(KoreanFormatInfo.CurrentInfo, text, args);

        var forms = new PluralFormatProvider(Numbers(language), isZeroSingular: language == Define.LangType.FR);
        return string.Format(forms, text, args);
    }

    /// <summary>How a language writes numbers. The region that the system is set to has no say in it.</summary>
    public static CultureInfo Numbers(Define.LangType language) => language switch
    {
        Define.LangType.DE => German,
        Define.LangType.FR => French,
        _ => CultureInfo.InvariantCulture,
    };

    private static readonly CultureInfo German = CultureWith(".", ",");
    private static readonly CultureInfo French = CultureWith("\u00a0", ",");

    private static CultureInfo CultureWith(string thousands, string point)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberGroupSeparator = thousands;
        culture.NumberFormat.NumberDecimalSeparator = point;
        return culture;
    }

    /// <summary>Names one after the other, as the game's language lists them.</summary>
    public static string ListOf(IEnumerable<string> names)
    {
        bool isEastAsian = Language is Define.LangType.JP or Define.LangType.CS or Define.LangType.CT;
        return string.Join(isEastAsian ? "、" : ", ", names);
    }

    /// <summary>Hours, minutes and seconds; the hours go on beyond a day.</summary>
    public static string TimeToStrHMS(long time, string colorCode = "")
    {
        time = Math.Max(0, time);
        var text = $"{time / 3600:00}:{time / 60 % 60:00}:{time % 60:00}";
        return colorCode.Length > 0 ? $"<color={colorCode}>{text}</color>" : text;
    }

    public static string FormattedTimeSpanDayPart(long second) => FormattedTimeSpanDayPart(TimeSpan.FromSeconds(second));

    /// <summary>Hours, minutes and seconds below a day; days, hours and minutes from then on.</summary>
    public static string FormattedTimeSpanDayPart(TimeSpan span)
    {
        if (span.Days <= 0) return span.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
        return GetStringFormat("공용_시간출력_2", span.Days, span.Hours, span.Minutes);
    }

    /// <summary>
    /// A whole number as the game's language writes it: prices, scores and counts. Only amounts above 0 have their thousands
    /// marked.
    /// </summary>
    public static string GetStringThousandMarking(long longValue) =>
        longValue.ToString(longValue > 0 ? "N0" : "D", Numbers(Language));

    /// <summary>A percentage as the game's language writes it, such as 2.5% or 2,5 %.</summary>
    /// <param name="digits">how many, as a number format tells it</param>
    public static string GetPercent(double percent, string digits = "0") =>
        percent.ToString(digits, Numbers(Language)) + PercentSign;

    public static string PercentSign => IsGermanOrFrench ? "\u00a0%" : "%";

    private static bool IsGermanOrFrench => Language is Define.LangType.DE or Define.LangType.FR;

    /// <summary>From one amount to another, as the game's language writes it: 1%~10%, but 1–10 %.</summary>
    /// <param name="to">what stands between them</param>
    public static string Range(string min, string max, string unit = "", string to = "~")
    {
        if (IsGermanOrFrench) return $"{min}{to.Replace('~', '–')}{max}{unit}";
        return $"{min}{unit}{to}{max}{unit}";
    }

    /// <summary>The item's name; none when its table lacks it.</summary>
    public static string? GetItemName(Define.ITEM_TYPE itemType, string itemId)
    {
        var key = itemType switch
        {
            Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT => Table.Get<TableEquipment>().GetData(itemId)?.Name,
            Define.ITEM_TYPE.ITEM_TYPE_GEM => Table.Get<TableEquipmentGem>().GetData(itemId)?.NameString,
            Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => Table.Get<TableRandomboxSetting>().GetData(itemId)?.NameString,
            Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX => Table.Get<TableSelectBoxSetting>().GetData(itemId)?.NameString,
            _ => Table.Get<TableCommonItemInfo>().Get((int)itemType, itemId)?.NameKey,
        };
        return key == null ? null : GetString(key);
    }

    public static string? GetItemName(ItemForm item) => GetItemName(item.itemType, item.itemId);
    public static string? GetItemName(UserItem item) => GetItemName(item.ItemType, item.ItemId);

    public static string GetChapterName(ChapterType chapterType) => chapterType switch
    {
        ChapterType.Single or ChapterType.Tutorial => GetString("공용스트링_싱글모드"),
        ChapterType.Multi => GetString("공용스트링_경쟁모드"),
        ChapterType.Event => GetString("공용스트링_이벤트모드"),
        _ => "",
    };
}

public static partial class StringUtil
{
    /// <summary>Joins an address and a path with exactly one "/".</summary>
    public static string UriCombine(string uri1, string uri2) => $"{uri1.TrimEnd('/')}/{uri2.TrimStart('/')}";

    public static string ToSnakeCase(string input) => WordStart().Replace(input, "$1_$2").ToLowerInvariant();

    public static string ToPascalCase(string input)
    {
        var words = input.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return string.Concat(words.Select(word => char.ToUpperInvariant(word[0]) + word[1..]));
    }

    [GeneratedRegex("([a-z0-9])([A-Z])")]
    private static partial Regex WordStart();
}
