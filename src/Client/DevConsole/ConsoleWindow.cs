/*
 * Shows the developer console and handles its input. UIInitGameObject creates it, starts and stops
 * DevConsole, and switches the window on and off. While the window is enabled, UIConsole turns
 * keys and text into history steps, suggestions or a command for DevConsole, and
 * UICommandSuggestion keeps the list and the selection. UISnapWindow listens to the same keys but
 * acts only with Control held, so the two share the arrows. The frame counter and the time
 * commands stand apart and are reached by their command names.
 */
using System.Numerics;

namespace Vantor.Client;

/// <summary>The developer console over the whole game, kept through all changes of scene. F1 opens it, and so does a
/// finger that is drawn through the four corners, clockwise from the upper left. Players' builds have none.</summary>
public sealed class UIInitGameObject : Component
{
    private const string View = "Prefab/Console/Dev_Console";
    /// <summary>How much of the screen's width and height counts as a corner.</summary>
    private const float Corner = .2f;

    private UIConsoleDisplay display = null!;
    private SceneObject[] debugObjects = [];
    /// <summary>How many corners the finger has been through.</summary>
    private int _corner;

    /// <summary>Makes the console once, in builds that have one.</summary>
    public static void Begin(World world)
    {
        // The canvas outlives its scene, so finding it by name is enough to keep a second call
        // from making another.
        if (!BuildSetting.IsTalkative || world.Root.FindDeep("ConsoleCanvas") != null) return;
        var root = world.Scenes.New("ConsoleCanvas", keep: true);
        root.Box.Fill();
        world.Assets.Get<SceneObject>(View + ".prefab")?.Clone(root).SetActive(true);
    }

    protected override void OnFirstFrame()
    {
        DevConsole.Instance.Initialize(display, World);
        World.Input.KeyPressed += OnKey;
    }

    protected override void OnDestroyed()
    {
        World.Input.KeyPressed -= OnKey;
        DevConsole.Instance.Shutdown();
    }

    private void OnKey(KeyPress key)
    {
        // Repeats are ignored, or holding the key would make the window flicker.
        if (key is { Key: Key.F1, Repeated: false }) Toggle();
    }

    private void Toggle()
    {
        // The first part decides for all, which brings them back in step if they differ. The array
        // must hold at least one.
        bool on = !debugObjects[0].ActiveSelf;
        foreach (var part in debugObjects) part.SetActive(on);
    }

    /// <summary>
    /// Follows the corner gesture. _corner is also the number of the next corner: 0 upper left, 1
    /// upper right, 2 lower right, 3 lower left. Lifting the finger starts it over.
    /// </summary>
    protected override void OnFrame()
    {
        if (!World.Input.IsDown)
        {
            _corner = 0;
            return;
        }

        // Where the next corner lies, and whether the finger is there.
        bool isLeft = _corner is 0 or 3;
        bool isUpper = _corner is 0 or 1;
        // Points count from the middle of the box, so this maps them to 0 to 1 with Y going up. In
        // a box 1000 wide, X = -450 becomes .05, which is within the left corner's .2.
        var at = World.Input.Point / Box.Size + new Vector2(.5f);
        bool isAtSide = isLeft ? at.X <= Corner : at.X >= 1 - Corner;
        bool isAtHeight = isUpper ? at.Y >= 1 - Corner : at.Y <= Corner;
        // Between corners the count just waits, so the finger may take its time and any path.
        if (!isAtSide || !isAtHeight) return;

        _corner++;
        if (_corner < 4) return;
        // Back to the first corner, so that another round without lifting the finger toggles
        // again.
        _corner = 0;
        Toggle();
    }
}

/// <summary>The console's window: one line to type in, with the lines before and the commands that it may become.</summary>
public sealed class UIConsole : Component
{
    private UIConsoleDisplay display = null!;
    private TextField inputField = null!;
    private UICommandSuggestion suggestion = null!;
    private Image image = null!;

    [Command("bg.a", "Background image alpha value(0-1).")]
    private float BackgroundAlpha
    {
        get => image.Color.Alpha / 255f;
        // Clamped first, as a larger number would not fit the byte. The fraction is cut off: .5 is
        // stored as 127 and reads back as about .498.
        set => image.Color = image.Color.WithAlpha((byte)(Math.Clamp(value, 0, 1) * 255));
    }

    protected override void OnEnabled()
    {
        World.Input.KeyPressed += OnKey;
        inputField.Focus();
        Suggest([]);
    }

    protected override void OnDisabled()
    {
        World.Input.KeyPressed -= OnKey;
        // Focus is given up only if it is this field's, so that another field keeps its own.
        if (inputField.IsFocused) World.Input.Focus = null;
    }

    private void OnKey(KeyPress key)
    {
        // Arrows with Control belong to UISnapWindow.
        if (key.Control) return;
        switch (key.Key)
        {
            // With suggestions in sight the arrows move the selection, otherwise they walk the
            // history. The guarded cases must stand before the plain ones, which would catch every
            // press.
            case Key.Up when suggestion.IsActive:
                suggestion.Move(-1);
                break;
            case Key.Down when suggestion.IsActive:
                suggestion.Move(1);
                break;
            case Key.Up:
                Put(DevConsole.Instance.GetHistoryPrevious());
                break;
            case Key.Down:
                Put(DevConsole.Instance.GetHistoryNext());
                break;
            case Key.Tab when suggestion.IsActive:
                // The space readies the line for arguments, and OnValueChanged offers no names
                // once there is one.
                Put(suggestion.GetSelectedCommand() + " ");
                break;
            case Key.Escape:
                // First the suggestions go, then the line.
                if (suggestion.IsActive) Suggest([]);
                else Put("");
                World.Post(inputField.Focus);
                break;
            case Key.Enter:
                OnEnterCommand();
                break;
        }
    }

    private void Put(string line)
    {
        inputField.Text = line;
        inputField.Caret = line.Length;
        Suggest([]);
    }

    /// <summary>With suggestions in sight the chosen one is run.</summary>
    public void OnEnterCommand()
    {
        // Read before Put, which empties both the line and the suggestions. With "fps.s" typed and
        // fps.show selected, fps.show is run. A line with arguments contains a space, so it has no
        // suggestions and is run as typed.
        var line = suggestion.IsActive ? suggestion.GetSelectedCommand() : inputField.Text;
        Put("");
        DevConsole.Instance.ProcessCommand(line);
        display.MoveToBottom();
    }

    public void OnValueChanged(string text)
    {
        // Only the name is completed: "fps" brings suggestions, "fps.show true" and an empty line
        // bring none.
        bool isName = text.Length > 0 && !text.Contains(' ');
        Suggest(isName ? DevConsole.Instance.GetCommandList(text) : []);
    }

    private void Suggest(List<CommandInfo> commands) => suggestion.Set(commands, OnClickSuggestion);

    /// <summary>
    /// A click only fills in the name and does not run it, so arguments can still be typed.
    /// </summary>
    public void OnClickSuggestion(string name)
    {
        Put(name);
        inputField.Focus();
    }
}

/// <summary>The commands that a half-typed name may mean.</summary>
public sealed class UICommandSuggestion : Component
{
    private InfiniteScroll _list = null!;
    [NotCloned] private List<CommandInfo> _commands = [];
    private int selectedIndex;

    public bool IsActive => _commands.Count > 0;
    public string GetSelectedCommand() => _commands.ElementAtOrDefault(selectedIndex)?.Command ?? "";

    /// <summary>
    /// Commands and selection are set before InitData, because OnFill reads both. OnFill looks at
    /// the fields anew each time, so a row filled after Move shows the new selection.
    /// </summary>
    public void Set(List<CommandInfo> commands, Action<string> action)
    {
        _commands = commands;
        selectedIndex = 0;
        Object.SetActive(IsActive);
        if (!IsActive) return;

        _list.OnFill = (i, row) => ((UICommandSuggestionItem)row).Set(_commands[i], i == selectedIndex);
        _list.OnClick = row => action(((UICommandSuggestionItem)row).GetCommand());
        _list.InitData(commands.Count, firstSetting: false);
    }

    /// <summary>Past the last comes the first.</summary>
    public void Move(int by)
    {
        // The count is added because % keeps the sign in C#. Of 3 commands, going up from 0 gives
        // (0 - 1 + 3) % 3 = 2, and going down from 2 gives 0. An empty list would divide by zero,
        // so callers check IsActive first.
        selectedIndex = (selectedIndex + by + _commands.Count) % _commands.Count;
        _list.MoveToData(selectedIndex - 1);   // with the one before it in sight
        _list.UpdateVisible();
    }
}

/// <summary>One of them: its name, what it takes and what it does.</summary>
public sealed class UICommandSuggestionItem : ScrollItem
{
    private Label textCommand = null!, textDesc = null!;
    private SceneObject _on = null!;
    [NotCloned] private CommandInfo _command = null!;

    public void Set(CommandInfo entry, bool isSelected)
    {
        _command = entry;
        textCommand.Text = $"{entry.Command} <color=#C9BFEE>{entry.Parameters}</color>";
        textDesc.Text = entry.Title;
        _on.SetActive(isSelected);
    }

    public string GetCommand() => _command.Command;
    public void OnClickSuggestion() => OnClick?.Invoke(this);
}

/// <summary>
/// Center has to stay first in both enums: it is their default, which Stored falls back on. The
/// names are what is saved, so a renamed member is no longer recognised in old settings.
/// </summary>
public enum eAlignHorizontal { Center, Left, Right }
public enum eAlignVertical { Center, Top, Bottom }

/// <summary>Control with an arrow snaps the window to a half or a quarter of the screen, or back to the whole;
/// the next start finds it there.</summary>
public sealed class UISnapWindow : Component
{
    private const string KeptHorizontal = "UISnapWindow.alignHorizontal", KeptVertical = "UISnapWindow.alignVertical";

    /// <summary>
    /// The share of the width left free beside a snapped window. At .3, Right covers .3 to 1 and
    /// Left covers 0 to .7; only .5 gives halves.
    /// </summary>
    public float alignWeightHotizontal { get; set; } = .5f;
    public float alignWeightVertical { get; set; } = .5f;

    private static Preferences Kept => World.Current.Device.Preferences;
    private static eAlignHorizontal Horizontal => Stored<eAlignHorizontal>(KeptHorizontal);
    private static eAlignVertical Vertical => Stored<eAlignVertical>(KeptVertical);

    /// <summary>
    /// TryParse also accepts a number such as "7", so IsDefined turns away those that no member
    /// has.
    /// </summary>
    private static T Stored<T>(string key) where T : struct, Enum =>
        Enum.TryParse(Kept.Text(key), out T align) && Enum.IsDefined(align) ? align : default;

    protected override void OnEnabled()
    {
        World.Input.KeyPressed += OnKey;
        SetAlign(Horizontal, Vertical);
    }

    protected override void OnDisabled() => World.Input.KeyPressed -= OnKey;

    private void OnKey(KeyPress key)
    {
        if (!key.Control) return;
        // The saved settings are the only record of the alignment, so each press starts from what
        // SetAlign last wrote.
        var (h, v) = (Horizontal, Vertical);
        switch (key.Key)
        {
            case Key.Left:
                // An arrow against the current side goes back to the full width first, so it takes
                // two presses from right to left. The other axis is kept, and Left followed by Up
                // gives the upper left quarter.
                SetAlign(h == eAlignHorizontal.Right ? eAlignHorizontal.Center : eAlignHorizontal.Left, v);
                break;
            case Key.Right:
                SetAlign(h == eAlignHorizontal.Left ? eAlignHorizontal.Center : eAlignHorizontal.Right, v);
                break;
            case Key.Up:
                SetAlign(h, v == eAlignVertical.Bottom ? eAlignVertical.Center : eAlignVertical.Top);
                break;
            case Key.Down:
                SetAlign(h, v == eAlignVertical.Top ? eAlignVertical.Center : eAlignVertical.Bottom);
                break;
        }
    }

    public void SetAlign(eAlignHorizontal horizontal, eAlignVertical vertical)
    {
        Kept.Set(KeptHorizontal, $"{horizontal}");
        Kept.Set(KeptVertical, $"{vertical}");
        Kept.Save();

        float left = horizontal == eAlignHorizontal.Right ? alignWeightHotizontal : 0;
        float right = horizontal == eAlignHorizontal.Left ? 1 - alignWeightHotizontal : 1;
        float lower = vertical == eAlignVertical.Top ? alignWeightVertical : 0;
        float upper = vertical == eAlignVertical.Bottom ? 1 - alignWeightVertical : 1;
        Box.AnchorMin = new(left, lower);
        Box.AnchorMax = new(right, upper);
        // With no offset and no extra size the box fills exactly the span between its anchors.
        Box.Position = Box.SizeDelta = Vector2.Zero;
    }
}

/// <summary>How many pictures a second are drawn.</summary>
public sealed class ShowFPS : Component
{
    private Label text = null!;
    private double _lastInterval;
    private int _frames;

    /// <summary>
    /// Seconds over which frames are counted before the text changes; a longer span gives a
    /// steadier figure.
    /// </summary>
    [Command("fps.refreshTime", "update interval time")]
    private float m_refreshTime = .5f;

    [Command("fps.show", "Show FPS on topleft of screen")]
    private bool show
    {
        get => text.Object.ActiveSelf;
        set => text.Object.SetActive(value);
    }

    [Command("fps.targetFrameRate")]
    private int targetFrameRate
    {
        get => World.TargetFrameRate;
        // Kept within 1 to 1000, so an entry of 0 becomes 1.
        set => World.TargetFrameRate = Math.Clamp(value, 1, 1000);
    }

    protected override void OnFrame()
    {
        _frames++;
        // The figure is an average over the time that really passed, not over the set interval: 31
        // frames in .51 seconds show as 60.8.
        double passed = World.Clock.RealTime - _lastInterval;
        if (passed <= m_refreshTime) return;
        if (show) text.Text = $"FPS: {_frames / passed:0.#}";
        // Restarted even while the text is hidden, so the first figure after showing it does not
        // cover the whole hidden time.
        _lastInterval = World.Clock.RealTime;
        _frames = 0;
    }
}

/// <summary>Commands that tell what time it is.</summary>
public static class SampleCommand
{
    /// <summary>
    /// Takes the game's clock, not the system's; the two commands below build on it and so follow
    /// the same clock.
    /// </summary>
    [Command("time.utcnow", "Current date and time as the Coordinated Universal Time(UTC).")]
    private static DateTime utcnow() => World.Current.Clock.UtcNow;

    [Command("time.now", "Current date and time as the local time.")]
    private static DateTime now() => utcnow().ToLocalTime();

    /// <summary>
    /// The local date, which can differ from the UTC one: 23:30 UTC is already the next day two
    /// hours further east.
    /// </summary>
    [Command("time.today", "Current date.")]
    private static DateTime today() => now().Date;
}
