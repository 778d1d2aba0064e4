namespace Vantor.Client;

/// <summary>The seven languages of the game: what each calls itself, and the code by which the fonts know its signs.</summary>
public static class Languages
{
    private static readonly (Define.LangType Type, string Name, string Code)[] All =
    [
        (Define.LangType.KR, "한국어", "ko"), (Define.LangType.EN, "English", "en"), (Define.LangType.JP, "日本語", "ja"),
        (Define.LangType.CS, "简化", "zh-CN"), (Define.LangType.CT, "傳統的", "zh-TW"), (Define.LangType.DE, "Deutsch", "de"), (Define.LangType.FR, "français", "fr"),
    ];

    public static string NameOf(Define.LangType type) => All.First(l => l.Type == type).Name;
    public static string CodeOf(Define.LangType type) => All.First(l => l.Type == type).Code;

    /// <summary>The one that a device with this language gets. Chinese without a word about its script could be either, and gets English like all others.</summary>
    public static Define.LangType OfDevice(string code) => code.Split('-', '_') switch
    {
        ["ko", ..] => Define.LangType.KR,
        ["ja", ..] => Define.LangType.JP,
        ["de", ..] => Define.LangType.DE,
        ["fr", ..] => Define.LangType.FR,
        ["zh", .. var rest] when rest.Intersect(["Hant", "TW", "HK", "MO"]).Any() => Define.LangType.CT,
        ["zh", .. var rest] when rest.Intersect(["Hans", "CN", "SG"]).Any() => Define.LangType.CS,
        _ => Define.LangType.EN,
    };

    /// <summary>For what must be said before the texts are loaded.</summary>
    public static string Say(string korean, string english) => StringHelper.Language == Define.LangType.KR ? korean : english;
}
