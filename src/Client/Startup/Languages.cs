namespace Vantor.Client;

/// <summary>The seven languages of the game: what each calls itself, and the code by which the fonts know its signs.</summary>
public static class Languages
{
    private static readonly (Define.LangType Type, string Name, string Code)[] All =
    [
        (Define.LangType.KR, "한국어", "ko"),
        (Define.LangType.EN, "English", "en"),
        (Define.LangType.JP, "日本語", "ja"),
        (Define.LangType.CS, "简化", "zh-CN"),
        (Define.LangType.CT, "傳統的", "zh-TW"),
        (Define.LangType.DE, "Deutsch", "de"),
        (Define.LangType.FR, "français", "fr"),
    ];

    public static string NameOf(Define.LangType type) => All.First(l => l.Type == type).Name;
    public static string CodeOf(Define.LangType type) => All.First(l => l.Type == type).Code;

    /// <summary>
    /// The one that a device with this language gets. Chinese without a word about its script could be either, and gets
    /// English like all others.
    /// </summary>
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

    public static string DownloadFailed => StringHelper.Language switch
    {
        Define.LangType.KR => "다운로드하지 못했습니다. 다시 시도합니다.",
        Define.LangType.JP => "ダウンロードできませんでした。もう一度試します。",
        Define.LangType.CS => "下载失败，将再试一次。",
        Define.LangType.CT => "下載失敗，將再試一次。",
        Define.LangType.DE => "Das Herunterladen hat nicht geklappt. Wir versuchen es noch einmal.",
        Define.LangType.FR => "Le téléchargement a échoué. On réessaie.",
        _ => "The download failed. Let's try again.",
    };

    public static string AlreadyRunning => StringHelper.Language switch
    {
        Define.LangType.KR => "게임이 이미 실행 중입니다.",
        Define.LangType.JP => "ゲームはすでに起動しています。",
        Define.LangType.CS => "游戏已经在运行了。",
        Define.LangType.CT => "遊戲已經在執行了。",
        Define.LangType.DE => "Das Spiel läuft schon.",
        Define.LangType.FR => "Le jeu est déjà lancé.",
        _ => "The game is already running.",
    };

    /// <summary>For what must be said before the texts are loaded.</summary>
    public static string Say(string korean, string english) => StringHelper.Language == Define.LangType.KR ? korean : english;
}
