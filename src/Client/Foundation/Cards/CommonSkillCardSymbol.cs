namespace Vantor.Client;

/// <summary>Beside a card: the words on it that need explaining, one below the other.</summary>
public sealed class CommonSkillCardSymbol : Component
{
    private SkillSymbol _row = null!;
    private readonly List<SkillSymbol> _rows = [];

    /// <summary>Shows itself exactly when the card has such words.</summary>
    public void Setup(SkillData? skillData) => Setup(skillData?.Symbol ?? "");

    /// <param name="words">their ids, as the tables of cards and snacks list them</param>
    public void Setup(string words)
    {
        var symbols = words.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        while (_rows.Count < symbols.Length) _rows.Add(_row.Object.Clone(_row.Object.Parent).Get<SkillSymbol>()!);
        foreach (var (i, row) in _rows.Index())
        {
            row.Object.SetActive(i < symbols.Length);
            if (i < symbols.Length) row.Setup(symbols[i]);
        }
        Object.SetActive(symbols.Length > 0);
    }
}

public sealed class SkillSymbol : Component
{
    private Label _title = null!, _desc = null!;

    public void Setup(string symbolId)
    {
        if (Table.Get<TableSymbol>().GetData(symbolId, false) is not { } row) { Log.Error("check symbol id : " + symbolId); return; }
        _title.Text = StringHelper.GetString(row.Name);
        _desc.Text = StringHelper.GetString(row.Desc);
    }
}
