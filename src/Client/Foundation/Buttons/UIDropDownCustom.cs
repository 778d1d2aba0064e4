namespace Vantor.Client;

/// <summary>A drop-down whose frame looks different while its list is open.</summary>
public sealed class UIDropDownCustom : DropDown
{
    public Image? _targetImage { get; set; }
    public Sprite? _pressSprite { get; set; }
    public Sprite? _rleaseSprite { get; set; }

    protected override SceneObject CreateList(SceneObject template) { Show(_pressSprite); return base.CreateList(template); }
    protected override void DestroyList(SceneObject list) { base.DestroyList(list); Show(_rleaseSprite); }

    private void Show(Sprite? frame) { if ((_targetImage ?? Target) is { } image) image.Sprite = frame; }
}
