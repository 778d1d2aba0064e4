/*
 * Checks how texts, numbers and names are written in the language of the game. The format
 * providers are tried directly through string.Format, the rest through StringHelper and
 * StringUtil. StringHelper reads its language from a static property and its texts from tables
 * registered in the static Table, so tests set these first and ask afterwards. A test that relies
 * on the language sets it itself, as another may have left a different one.
 */
using static Vantor.Model.Define;

namespace Vantor.Model.Tests.Texts;

/// <summary>
/// The language and the tables are static, so these tests must not run beside others that use them.
/// xUnit runs classes of one collection one after another.
/// </summary>
[Collection("Tables")]
public class TextTests
{
    /// <summary>
    /// The first form of a pair follows a final consonant, the second a vowel: 수박 takes 을, 사과 takes
    /// 를. With (으)로 a final ㄹ counts like a vowel, hence 서울로. Digits, Latin letters and the percent
    /// sign go by how they are read aloud, and colour tags are passed over. Where there is nothing
    /// to read, as in "-" or null, both forms stay.
    /// </summary>
    [Theory]
    [InlineData("{0:을/를}", "사과", "사과를")]
    [InlineData("{0:을/를}", "수박", "수박을")]
    [InlineData("{0:(으)로}", "집", "집으로")]
    [InlineData("{0:(으)로}", "학교", "학교로")]
    [InlineData("{0:(으)로}", "서울", "서울로")]
    [InlineData("{0:이/가}", 3, "3이")]
    [InlineData("{0:이/가}", 2, "2가")]
    [InlineData("{0:N0-을/를}", 1500, "1,500을")]
    [InlineData("{0:을/를}", "HP", "HP를")]
    [InlineData("{0:을/를}", "gem", "gem을")]
    [InlineData("{0:을/를}", "50%", "50%를")]
    [InlineData("{0:을/를}", "<color=#33FF33>수박</color>", "<color=#33FF33>수박</color>을")]
    [InlineData("{0:을/를}", "-", "-을/를")]
    [InlineData("{0:을/를}", null, "을/를")]
    [InlineData("{0:N0}", 12345, "12,345")]
    public void Korean_particles_fit_the_value(string format, object? value, string expected) =>
        Assert.Equal(expected, string.Format(KoreanFormatInfo.CurrentInfo, format, value));

    /// <summary>
    /// The word before the semicolon is for one, the other for the rest, zero included. A number
    /// inside a colour tag is still counted, and ordinary number formats such as 00 and N0 keep
    /// their meaning.
    /// </summary>
    [Theory]
    [InlineData("{0:day;days}", 1, "1 day")]
    [InlineData("{0:day;days}", 0, "0 days")]
    [InlineData("{0:day;days}", 5L, "5 days")]
    [InlineData("{0:day;days}", "<color=#33FF33>1</color>", "<color=#33FF33>1</color> day")]
    [InlineData("{0:00}:{0:N0}", 7, "07:7")]
    [InlineData("{0}", null, "")]
    public void Other_languages_count_with_words(string format, object? value, string expected) =>
        Assert.Equal(expected, string.Format(new PluralFormatProvider(System.Globalization.CultureInfo.InvariantCulture), format, value));

    [Fact]
    public void In_French_nothing_counts_like_one()
    {
        // The counts are 0, 1 and 2: French uses the singular for the first two, where the test
        // above expects "0 days".
        var counted = Enumerable.Range(0, 3).Select(count => StringHelper.Fill("{0:dégât;dégâts}", LangType.FR, count));
        Assert.Equal(["0 dégât", "1 dégât", "2 dégâts"], counted);
    }

    [Fact]
    public void A_text_follows_the_language_and_falls_back_to_its_key()
    {
        var texts = new TableString();
        // The first row has no French text, the second holds the marker //null, and the third is
        // the pattern for times of a day or more.
        texts.Add([
            new() { Id = "인사", KR = "{0:이/가} 왔다", EN = "{0} came" },
            new() { Id = "빈칸", EN = "//null" },
            new() { Id = "공용_시간출력_2", EN = "{0}d {1}h {2}m" },
        ]);
        Table.Register(texts);

        StringHelper.Language = LangType.KR;
        Assert.Equal("여우가 왔다", StringHelper.GetStringFormat("인사", "여우"));
        StringHelper.Language = LangType.FR;
        // The row exists but has nothing in French, so its key is shown and the argument is
        // dropped.
        Assert.Equal("인사", StringHelper.GetStringFormat("인사", "여우"));
        StringHelper.Language = LangType.EN;
        Assert.Equal("Fox came", StringHelper.GetStringFormat("인사", "Fox"));
        // The English text needs an argument and gets none, so the key comes back instead of an
        // exception.
        Assert.Equal("인사", StringHelper.GetStringFormat("인사"));
        // The marker //null means a text that is empty on purpose, unlike a missing one, which
        // gives its key.
        Assert.Equal("", StringHelper.GetString("빈칸"));
        Assert.Equal("없음", StringHelper.GetString("없음"));
        // A day has 86400 seconds. One less is still written as a clock; from there on the table's
        // pattern with days is used.
        Assert.Equal("23:59:59", StringHelper.FormattedTimeSpanDayPart(86399));
        Assert.Equal("1d 0h 0m", StringHelper.FormattedTimeSpanDayPart(86400));
    }

    [Theory]
    [InlineData(LangType.EN, "1,234,567", "1,200 of 2.5", "1.20%")]
    [InlineData(LangType.KR, "1,234,567", "1,200 of 2.5", "1.20%")]
    [InlineData(LangType.DE, "1.234.567", "1.200 of 2,5", "1,20\u00a0%")]
    [InlineData(LangType.FR, "1\u00a0234\u00a0567", "1\u00a0200 of 2,5", "1,20\u00a0%")]
    public void Numbers_are_written_as_the_games_language_writes_them(LangType language, string score, string text, string chance)
    {
        StringHelper.Language = language;
        Assert.Equal(score, StringHelper.GetStringThousandMarking(1234567));
        // Fill is handed the language, while the calls around it read the static one.
        Assert.Equal(text, StringHelper.Fill("{0} of {1}", language, 1200, 2.5));
        // The value is already in percent, not a share of one: 1.2 gives 1.20%, not 120%.
        Assert.Equal(chance, StringHelper.GetPercent(1.2, "0.00"));
    }

    /// <summary>
    /// English and Japanese repeat the sign on both ends; German writes it once, after an en dash.
    /// </summary>
    [Theory]
    [InlineData(LangType.EN, "a, b", "1%~10%")]
    [InlineData(LangType.JP, "a、b", "1%~10%")]
    [InlineData(LangType.DE, "a, b", "1–10\u00a0%")]
    public void Lists_and_spans_are_written_as_the_language_does(LangType language, string list, string span)
    {
        StringHelper.Language = language;
        Assert.Equal((list, span), (StringHelper.ListOf(["a", "b"]), StringHelper.Range("1", "10", StringHelper.PercentSign)));
    }

    [Fact]
    public void A_thing_has_the_name_of_its_own_table()
    {
        var pieces = new TableEquipment();
        var gems = new TableEquipmentGem();
        var boxes = new TableRandomboxSetting();
        var choices = new TableSelectBoxSetting();
        var items = new TableCommonItemInfo();
        // All five rows share one id, so only the item type can decide which name comes back.
        pieces.Add([new() { Id = "it", Name = "piece" }]);
        gems.Add([new() { Id = "it", NameString = "gem" }]);
        boxes.Add([new() { ID = "it", NameString = "box" }]);
        choices.Add([new() { ID = "it", NameString = "choice" }]);
        items.Add([new() { Type = (int)ITEM_TYPE.ITEM_TYPE_TOKEN, ID = "it", NameKey = "token" }]);
        Table.Register(pieces, gems, boxes, choices, items);

        Assert.Equal("piece", StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_EQUIPMENT, "it"));
        Assert.Equal("gem", StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_GEM, "it"));
        Assert.Equal("box", StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_RANDOMBOX, "it"));
        Assert.Equal("choice", StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_SELECTBOX, "it"));
        Assert.Equal("token", StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_TOKEN, "it"));
        // The common table does hold "it", but as a token. Type and id must both match, else the
        // name is null.
        Assert.Null(StringHelper.GetItemName(ITEM_TYPE.ITEM_TYPE_GOLD, "it"));

        // Empty tables take the place of the filled ones, so that no later test finds these rows.
        Table.Register(
            new TableEquipment(),
            new TableEquipmentGem(),
            new TableRandomboxSetting(),
            new TableSelectBoxSetting(),
            new TableCommonItemInfo());
    }

    [Fact]
    public void Plain_helpers()
    {
        StringHelper.Language = LangType.EN;
        // A negative time is shown as zero.
        Assert.Equal("00:00:00", StringHelper.TimeToStrHMS(-5));
        // 3723 seconds are 1 × 3600 + 2 × 60 + 3.
        Assert.Equal("<color=#FF0000>01:02:03</color>", StringHelper.TimeToStrHMS(3723, "#FF0000"));
        // Hours run on past a day instead of starting again at 24.
        Assert.Equal("100:00:00", StringHelper.TimeToStrHMS(360000));
        Assert.Equal("1,234,567", StringHelper.GetStringThousandMarking(1234567));
        // A negative number gets no separators.
        Assert.Equal("-1500", StringHelper.GetStringThousandMarking(-1500));
        Assert.Equal("a/b", StringUtil.UriCombine("a/", "/b"));
        // A capital begins a new word, a digit does not: the 2 stays with "snack".
        Assert.Equal("big_snack2_go", StringUtil.ToSnakeCase("bigSnack2Go"));
        Assert.Equal("BigSnack", StringUtil.ToPascalCase("big snack"));
    }
}
