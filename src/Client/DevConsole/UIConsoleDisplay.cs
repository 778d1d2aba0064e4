namespace Vantor.Client;

/// <summary>The console's log, in coloured rows: what commands tell, and all that the game logs.
/// The commands of the game's own things are its operations.</summary>
public sealed partial class UIConsoleDisplay : Component, IDisplay
{
    private const string DebugColor = "9C8FCB", WarningColor = "FFC94D", ErrorColor = "FF6B6B";
    private const int LongestRow = 150;

    private InfiniteScroll Scroll = null!;
    private int _fontSize = 15;

    /// <summary>Since the last clear, the oldest first.</summary>
    [NotCloned] private readonly List<string> logList = [];
    /// <summary>How many of them the list has.</summary>
    private int _shown;
    private bool autoScroll;

    // Whoever logs may be on any thread; rows are added on the game's own.
    public void Write(string message)
    {
        if (message.Length > 0) World.Post(() => Append(message, color: null));
    }

    public void WriteDebug(string message) => World.Post(() => Append(message, DebugColor));
    public void WriteWarning(string message) => World.Post(() => Append("Warning : " + message, WarningColor));
    public void WriteError(string message) => World.Post(() => Append("Error : " + message, ErrorColor));

    private void Append(string message, string? color)
    {
        foreach (var line in message.Split('\n'))
        {
            if (line.Length == 0) logList.Add("");
            foreach (var part in line.Chunk(LongestRow))
            {
                var row = Markup.Escape(new string(part));
                logList.Add(color == null ? row : $"<color=#{color}>{row}</color>");
            }
        }
    }

    [Command("display.clear", "Clear console display"), CommandAlias("clear")]
    public void Clear() => World.Post(() =>
    {
        logList.Clear();
        _shown = 0;
        Scroll.RecycleAll();
    });

    [Command("font.size", "Console text size")]
    private void SetTextSize(string strSize)
    {
        if (!int.TryParse(strSize, out int size)) return;
        _fontSize = Math.Clamp(size, 8, 40);
        Scroll.ItemSpacing = _fontSize * 4 / 3 - 20;   // a row is 20 high
        _shown = 0;
        Scroll.RecycleAll();
    }

    /// <summary>What comes next is read, wherever the list stands.</summary>
    public void MoveToBottom() => autoScroll = true;

    protected override void OnEnabled() => MoveToBottom();

    protected override void OnFrame()
    {
        if (_shown == logList.Count && !autoScroll) return;

        Scroll.OnFill ??= (i, row) => ((GameLogItem)row).Setup(logList[i], _fontSize);
        // Who has scrolled up to read stays there; who is at the end sees what comes.
        Scroll.ApplyDataTo(logList.Count, logList.Count - _shown, InfiniteScroll.Direction.Bottom);
        _shown = logList.Count;
        if (autoScroll) Scroll.SetVerticalTargetPos(_shown - 1);
        autoScroll = false;
    }
}

/// <summary>A line of the console.</summary>
public sealed class GameLogItem : ScrollItem
{
    private Label textLog = null!;

    public void Setup(string msg, int fontSize)
    {
        textLog.FontSize = fontSize;
        textLog.Text = msg;
    }
}
