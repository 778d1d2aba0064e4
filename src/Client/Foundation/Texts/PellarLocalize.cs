namespace Vantor.Client;

/// <summary>Gives the text beside it the words of its key, anew each time it is shown: views are made before the texts are
/// loaded, and outlive another choice of language. What code has set through it stays.</summary>
public sealed class PellarLocalize : Component
{
    public string key { get; set; } = "";
    [NotCloned] private object?[]? values;
    private bool _setted;

    public Label? text => Object.Get<Label>();
    public bool IsSetted => _setted;

    protected override void OnEnabled()
    {
        if (_setted || key.Length == 0) return;
        Show(values == null ? StringHelper.GetString(key) : StringHelper.GetStringFormat(key, values));
    }

    public void Set(params object?[] args)
    {
        values = args;
        SetText(StringHelper.GetStringFormat(key, args));
    }

    public void SetTextKey(string other) => SetText(StringHelper.GetString(other));

    public void SetText(string str)
    {
        _setted = true;
        Show(str);
    }

    /// <summary>Shows the key itself.</summary>
    public void OnKey()
    {
        if (key.Length > 0) Show(key);
    }

    private void Show(string str)
    {
        if (text is { } label) label.Text = str;
        else Log.Error($"'{Object.Path}' has a text key but no text");
    }
}

/// <summary>Takes whatever code writes into the text beside it as a key.</summary>
public sealed class PellarLocalizeChangeText : Component
{
    public Label? _targetText { get; set; }
    [NotCloned] private string? originText;

    protected override void OnLateFrame()
    {
        var target = _targetText ?? Object.Get<Label>();
        if (target == null || target.Text == originText) return;

        originText = StringHelper.GetString(target.Text);
        target.Text = originText;
    }
}
