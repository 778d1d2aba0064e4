namespace Vantor.Client;

/// <summary>Beside a card: the words on it that need explaining, one below the other.</summary>
public sealed class CommonSkillCardSymbol : Component
{
    /// <summary>The row that is copied.</summary>
    private SkillSymbol _row = null!;
    private readonly List<SkillSymbol> _rows = [];

    /// <summary>Shows itself exactly when the card has such words.</summary>
    public void Setup(SkillData? skillData) => Setup(skillData?.Symbol ?? "");

    /// <param name="words">their ids, as the tables of cards and snacks list them</param>
    public void Setup(string words)
    {
        var symbols = Table.Get<TableSymbol>().Listed(words);
        while (_rows.Count < symbols.Count)
        {
            var copy = _row.Object.Clone(_row.Object.Parent);
            _rows.Add(copy.Get<SkillSymbol>()!);
        }

        for (int i = 0; i < _rows.Count; i++)
        {
            _rows[i].Object.SetActive(i < symbols.Count);
            if (i < symbols.Count) _rows[i].Setup(symbols[i]);
        }
        Object.SetActive(symbols.Count > 0);
    }
}

/// <summary>One such word and its meaning.</summary>
public sealed class SkillSymbol : Component
{
    private Label _title = null!, _desc = null!;

    public void Setup(SymbolData word)
    {
        _title.Text = StringHelper.GetString(word.Name);
        _desc.Text = StringHelper.GetString(word.Desc);
    }
}
