using System.Numerics;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>Shows one of two objects.</summary>
public sealed class ToggleButton : Component
{
    private SceneObject _OnObj = null!, _OffObj = null!;

    public void SetUp(SceneObject onObj, SceneObject offObj) => (_OnObj, _OffObj) = (onObj, offObj);

    public void SetOnOff(bool isOn)
    {
        _OnObj.SetActive(isOn);
        _OffObj.SetActive(!isOn);
        _OnObj.Box.Scale = _OffObj.Box.Scale = Vector2.One;
    }

    public bool GetCheckOn() => _OnObj.ActiveSelf;
}

/// <summary>The base of what follows the toggle beside it.</summary>
public abstract class ToggleFollower : Component
{
    protected abstract void Show(bool on);

    protected override void OnCreated()
    {
        if (Object.Get<Toggle>() is not { } toggle) return;
        toggle.ChangedInView += Show;
        Show(toggle.IsOn);
    }
}

/// <summary>Shows some objects while the toggle is on, and others while it is off.</summary>
public sealed class ToggleGameObject : ToggleFollower
{
    public List<SceneObject> on { get; set; } = [];
    public List<SceneObject> off { get; set; } = [];

    protected override void Show(bool isOn)
    {
        foreach (var o in on) o.SetActive(isOn);
        foreach (var o in off) o.SetActive(!isOn);
    }
}

/// <summary>Gives a picture or a text one colour while the toggle is on, and another while it is off.</summary>
public sealed class ToggleGraphicColor : ToggleFollower
{
    public Graphic? graphic { get; set; }
    public SKColor colorOn { get; set; } = SKColors.White;
    public SKColor colorOff { get; set; } = SKColors.White;

    protected override void Show(bool on)
    {
        if (graphic != null) graphic.Color = on ? colorOn : colorOff;
    }
}

/// <summary>Switches objects with a toggle, and calls the action of the side that is on now.
/// Views call it when the toggle changes.</summary>
public sealed class ToggleObjectController : Component
{
    public List<SceneObject> _on { get; set; } = [];
    public List<SceneObject> _off { get; set; } = [];
    public Toggle _toggle { get; set; } = null!;
    [NotCloned] public Action? _onAction, _offAction;

    protected override void OnFirstFrame() => ControlObj();

    public void ControlObj()
    {
        OnlyControlObj(_toggle.IsOn);
        var action = _toggle.IsOn ? _onAction : _offAction;
        action?.Invoke();
    }

    public void OnlyControlObj(bool active)
    {
        foreach (var o in _on) o.SetActive(active);
        foreach (var o in _off) o.SetActive(!active);
    }
}
