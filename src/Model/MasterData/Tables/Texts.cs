namespace Vantor.Model;

/// <summary>One text in the seven languages.</summary>
public sealed class StringData
{
    public string Id { get; set; } = "";
    public string KR { get; set; } = "";
    public string EN { get; set; } = "";
    public string JP { get; set; } = "";
    public string CS { get; set; } = "";
    public string CT { get; set; } = "";
    public string DE { get; set; } = "";
    public string FR { get; set; } = "";
}

/// <summary>Every text of the game. The file is one object of sheets, whose names do not count.</summary>
[Table("String_All.json")]
public sealed class TableString : BaseTableDic<string, StringData>
{
    public StringData? GetStringInfo(string id) => GetData(id);

    /// <summary>The text of a key; the key itself when there is none. "//null" stands for an empty text.</summary>
    public string GetText(string key, Define.LangType language)
    {
        if (GetStringInfo(key) is not { } row) return key;
        var text = language switch
        {
            Define.LangType.KR => row.KR,
            Define.LangType.JP => row.JP,
            Define.LangType.CS => row.CS,
            Define.LangType.CT => row.CT,
            Define.LangType.DE => row.DE,
            Define.LangType.FR => row.FR,
            _ => row.EN,
        };
        if (text.Length > 0) return text == "//null" ? "" : text;
        LogMissing($"key - {key}의 value 값이 비어 있음 ({language})");
        return key;
    }
}
