using System.Numerics;

namespace Vantor.Engine;

/// <summary>Shows one of several options and opens a list of them. Parts by name: a text for the chosen one,
/// an inactive "List" that is copied when it opens, and in it an "Item" with a toggle, copied for each option.</summary>
public class DropDown : Button, ITextTarget
{
    private List<string> _options = [];
    private int _value;
    [NotCloned] private SceneObject? _list, _cover;

    public List<string> Options
    {
        get => _options;
        set
        {
            _options = value;
            Value = Math.Clamp(_value, 0, Math.Max(0, value.Count - 1));
            ShowChosen();
        }
    }

    public Action<int>? Changed { get; set; }
    public Action<int>? ChangedInView { get; set; }
    public bool IsOpen => _list.Alive() != null;

    public int Value
    {
        get => _value;
        set
        {
            if (_value == value || value < 0 || value >= _options.Count) return;
            SetSilently(value);
            ChangedInView?.Invoke(value);
            Changed?.Invoke(value);
        }
    }

    public void SetSilently(int value)
    {
        _value = value;
        ShowChosen();
    }

    protected override void OnCreated() => ShowChosen();

    protected override void OnClicked()
    {
        if (IsOpen) Hide();
        else Show();
    }

    protected override void OnDisabled()
    {
        Hide();
        base.OnDisabled();
    }

    private void ShowChosen()
    {
        if (!HasObject) return;
        var label = Object.Children.Select(child => child.Get<Label>()).FirstOrDefault(label => label != null);
        label?.Text = _options.ElementAtOrDefault(_value) ?? "";
    }

    public void Show()
    {
        if (IsOpen || Object.Find("List") is not { } template) return;

        // A tap beside the list only closes it.
        _cover = new SceneObject("Cover", Object);
        _cover.Add<TouchArea>();
        _cover.Box.Size = World.Root.Box.Size * 2;
        _list = CreateList(template);

        var canvas = Object.GetInParents<Canvas>();
        Lift(_cover, canvas, above: 1);
        Lift(_list, canvas, above: 2);
        _list.SetActive(true);

        // A long list moves up until it ends a little above the edge of the screen.
        Arrangement.Now(_list);
        float lowest = World.Root.Box.PointAt(default).Y + 8;
        float missing = lowest - _list.Box.Bounds().Min.Y;
        if (missing > 0) _list.Box.WorldPoint += new Vector2(0, missing);
        World.Input.Focus = this;
    }

    /// <summary>Above everything of its layer.</summary>
    private static void Lift(SceneObject o, Canvas? around, int above)
    {
        const int highest = 5000;
        var canvas = o.Add<Canvas>();
        canvas.Layer = around?.Layer ?? 0;
        canvas.Order = (around?.Order ?? 0) + highest + above;
    }

    public void Hide()
    {
        if (_list is not { } list) return;
        _list = null;
        _cover?.Destroy();
        DestroyList(list);
        if (World.Input.Focus == this) World.Input.Focus = null;
    }

    /// <summary>Copies the list and fills it. Classes made from this one may change their look before or after.</summary>
    protected virtual SceneObject CreateList(SceneObject template)
    {
        var list = template.Clone(Object);
        var item = list.FindDeep("Item") ?? throw new InvalidOperationException($"the list of '{Object.Path}' has no 'Item'");
        for (int i = 0; i < _options.Count; i++)
        {
            int index = i;
            var row = item.Clone(item.Parent);
            row.Name = "Item " + i;
            if (row.GetInChildren<Label>() is { } label) label.Text = _options[i];
            if (row.Get<Toggle>() is { } toggle)
            {
                toggle.SetSilently(i == _value);
                toggle.Changed = _ => Choose(index);
            }
            row.SetActive(true);
        }
        item.SetActive(false);
        return list;
    }

    private void Choose(int index)
    {
        Value = index;
        Hide();
    }

    protected virtual void DestroyList(SceneObject list) => list.Destroy();

    // Escape closes the list and not the screen behind it, so the list takes the keys while it is open.
    void ITextTarget.OnText(string text) { }
    void ITextTarget.OnTextEditing(string composed, int caret) { }
    void ITextTarget.OnKey(KeyPress key)
    {
        if (key.Key == Key.Escape) Hide();
    }

    void ITextTarget.OnFocus(bool focused)
    {
        if (!focused) Hide();
    }
}
