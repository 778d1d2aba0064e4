/*
 * Swaps a drop-down's frame and colours as its list opens and folds, and colours the options
 * within such a list. UIDropDownCustom hooks into the base's making and removing of the list, and
 * passes each change on to a DropDownColorController on the same object, if there is one.
 * DropDownItem works apart from both: its state comes from the toggle beside it, through
 * ToggleFollower.
 */
using SkiaSharp;

namespace Vantor.Client;

/// <summary>A drop-down whose frame looks different while its list is open.</summary>
public sealed class UIDropDownCustom : DropDown
{
    public Image? _targetImage { get; set; }
    public Sprite? _pressSprite { get; set; }
    public Sprite? _rleaseSprite { get; set; }

    protected override SceneObject CreateList(SceneObject template)
    {
        Show(_pressSprite);
        Object.Get<DropDownColorController>()?.Open();
        return base.CreateList(template);
    }

    protected override void DestroyList(SceneObject list)
    {
        base.DestroyList(list);
        Show(_rleaseSprite);
        Object.Get<DropDownColorController>()?.Fold();
    }

    private void Show(Sprite? frame)
    {
        // Without an image of its own, the base's Target carries the frame; a state without a
        // sprite keeps the frame shown last.
        var image = _targetImage ?? Target;
        if (image != null && frame != null) image.Sprite = frame;
    }
}

/// <summary>Lights the parts of a drop-down up while its list is open.</summary>
public sealed class DropDownColorController : Component
{
    public Image? _outline { get; set; }
    public Label? _text { get; set; }
    public Image? _arrow { get; set; }
    public SKColor foldOutLineColor { get; set; } = new(27, 113, 152);
    public SKColor foldTextColor { get; set; } = new(138, 210, 242);
    public SKColor openOutLineColor { get; set; } = new(19, 222, 235);

    /// <summary>
    /// The arrow shares the text's colour when folded but the outline's when open; -90 and 90 lie
    /// half a turn apart, so it flips.
    /// </summary>
    public void Fold() => Show(foldOutLineColor, foldTextColor, foldTextColor, -90);
    public void Open() => Show(openOutLineColor, SKColors.White, openOutLineColor, 90);

    private void Show(SKColor outline, SKColor text, SKColor arrow, float turn)
    {
        if (_outline != null) _outline.Color = outline;
        if (_text != null) _text.Color = text;
        if (_arrow == null) return;
        _arrow.Color = arrow;
        _arrow.Box.Angle = turn;
    }
}

/// <summary>Colours an option of a drop-down's list while it is the chosen one.</summary>
public sealed class DropDownItem : ToggleFollower
{
    private static readonly SKColor Night = new(0, 48, 76);

    public Label? _text { get; set; }
    public Image? _background { get; set; }
    public Image? _select { get; set; }
    public SKColor _selectTextColor { get; set; } = Night;
    public SKColor _unSelectTextColor { get; set; } = SKColors.White;
    public SKColor _selectBackgroundColor { get; set; } = new(19, 222, 235);
    public SKColor _unselectBackgroundColor { get; set; } = Night;

    protected override void Show(bool on)
    {
        if (_text != null) _text.Color = on ? _selectTextColor : _unSelectTextColor;

        // Only the plate of the new state is painted: turning on colours _select and leaves
        // _background as it was, so neither plate may count on the other's call.
        var plate = on ? _select : _background;
        if (plate != null) plate.Color = on ? _selectBackgroundColor : _unselectBackgroundColor;
    }
}
