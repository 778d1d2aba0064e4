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
    public StringData? GetStringInfo(string? id) => GetData(id ?? "");
}
