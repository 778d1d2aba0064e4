namespace Vantor.Engine;

/// <summary>A button that is on or off, and shows its part "On" or "Off".
/// In a <see cref="ToggleGroup"/> one at most is on.</summary>
public class Toggle : Button
{
    private bool _isOn;

    /// <summary>The group in which only one is on; the nearest one above when none is named.</summary>
    public ToggleGroup? Group
    {
        get => field ?? (HasObject ? Object.GetInParents<ToggleGroup>() : null);
        set;
    }

    public Action<bool>? Changed { get; set; }
    public Action<bool>? ChangedInView { get; set; }

    public bool IsOn { get => _isOn; set => Set(value, tell: true); }

    /// <summary>Changes the state without telling anyone.</summary>
    public void SetSilently(bool on) => Set(on, tell: false);

    private void Set(bool on, bool tell)
    {
        if (_isOn == on)
        {
            ShowMarks();
            return;
        }
        bool mustStay = tell && !on && Group?.On == this;
        if (mustStay) return;

        _isOn = on;
        ShowMarks();
        // The one that was on reports first: screens close the old page before they open the new one.
        if (on) Group?.SwitchOffOthers(this, tell);
        if (tell) Tell();
    }

    protected override void OnCreated() => ShowMarks();
    protected override void OnClicked() => IsOn = !IsOn;

    internal void SwitchOff(bool tell)
    {
        _isOn = false;
        ShowMarks();
        if (tell) Tell();
    }

    private void Tell()
    {
        ChangedInView?.Invoke(_isOn);
        Changed?.Invoke(_isOn);
    }

    private void ShowMarks()
    {
        if (!HasObject) return;
        Object.Find("On")?.SetActive(_isOn);
        Object.Find("Off")?.SetActive(!_isOn);
    }
}

/// <summary>Toggles below its object exclude each other.</summary>
public sealed class ToggleGroup : Component
{
    public IEnumerable<Toggle> Toggles => Object.GetAll<Toggle>().Where(t => t.Group == this);
    public Toggle? On => Toggles.FirstOrDefault(t => t.IsOn);

    internal void SwitchOffOthers(Toggle chosen, bool tell)
    {
        foreach (var other in Toggles.ToArray())
            if (other != chosen && other.IsOn) other.SwitchOff(tell);
    }
}
