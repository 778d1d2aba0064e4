using System.Globalization;

namespace Vantor.Client;

public enum TextFormat { Default = 0, HH_mm_SS = 1, mm_SS = 2, mm_SS_FF = 3, DD_HH_mm = 4 }

/// <summary>Counts down to a moment of the server's clock and tells when it is reached.</summary>
public sealed class TimeTracker : Component
{
    public Label? labelTimer { get; set; }
    public string initialTimeText { get; set; } = "--:--:--";
    public string completeTimeText { get; set; } = "00:00:00";
    public TextFormat textFormat { get; set; } = TextFormat.HH_mm_SS;
    /// <summary>Wraps the text, for example in a colour: one placeholder.</summary>
    public string colorFormat { get; set; } = "";

    [NotCloned] private Action? _onComplete;
    [NotCloned] private DateTime? _target;
    /// <summary>Nobody has been told yet that the target is reached.</summary>
    [NotCloned] private bool _armed;

    private const long Nothing = -1, EndText = -2;
    /// <summary>The number in sight, so that a text is only made for a new one.</summary>
    [NotCloned] private long _written = Nothing;

    public event Action OnComplete { add => _onComplete += value; remove => _onComplete -= value; }

    private Label? Text => labelTimer ?? Object.Get<Label>();

    /// <summary>From the target and the clock each time, so that no rounding adds up over days.</summary>
    public float RemainSeconds => _target is { } t ? (float)Math.Max(0, (t - Now).TotalSeconds) : 0;
    public bool IsComplete => RemainSeconds <= 0;
    public bool IsSetTargetTime => _armed;
    public DateTime GetTargetTimeUtc() => _target ?? DateTime.MaxValue;

    public void SetTextFormat(TextFormat format)
    {
        textFormat = format;
        _written = Nothing;
    }

    public void SetLabelTimerToInitialText()
    {
        if (Text is { } text) text.Text = initialTimeText;
    }

    /// <summary>A moment that has passed changes nothing: an earlier target stays in force.</summary>
    public void SetTargetTimeUtc(DateTime target)
    {
        if (target <= Now) return;
        _target = target;
        _armed = true;
        _written = Nothing;
        if (Object.IsActive) Write();
    }

    /// <summary>The same for a row that is used again: only this happens then, nothing of what was set before.</summary>
    public void CountDown(DateTime target, Action then)
    {
        _onComplete = then;
        SetTargetTimeUtc(target);
    }

    protected override void OnCreated()
    {
        if (_target == null) SetLabelTimerToInitialText();
    }

    protected override void OnFixedStep()
    {
        if (_target == null) return;

        if (!IsComplete)
        {
            Write();
        }
        else if (_armed)
        {
            Write();
            _armed = false;
            _onComplete?.Invoke();
        }
        else if (_written != EndText)
        {
            _written = EndText;
            if (Text is { } text) text.Text = completeTimeText;
        }
    }

    private void Write()
    {
        float left = RemainSeconds;
        long shown = textFormat == TextFormat.mm_SS_FF ? (long)(left * 1000) : (long)left;
        if (shown == _written || Text is not { } text) return;
        _written = shown;

        var span = TimeSpan.FromSeconds(left);
        bool inDays = span.Days >= 1 || textFormat == TextFormat.DD_HH_mm;
        var words = inDays
            ? StringHelper.GetStringFormat("공용_시간출력_2", span.Days, span.Hours, span.Minutes)
            : StringHelper.GetStringFormat("공용_시간출력", Clock(span, textFormat));
        text.Text = colorFormat.Length > 0 ? string.Format(CultureInfo.InvariantCulture, colorFormat, words) : words;
    }

    internal static string Clock(TimeSpan span, TextFormat format) => format switch
    {
        TextFormat.mm_SS => $"{span.Minutes:00}:{span.Seconds:00}",
        TextFormat.mm_SS_FF => $"{span.Minutes:00}:{span.Seconds:00}.{span.Milliseconds:000}".TrimEnd('0'),
        _ => $"{(int)span.TotalHours:00}:{span.Minutes:00}:{span.Seconds:00}",
    };
}

/// <summary>Counts up from a moment of the server's clock, or from when it was shown.</summary>
public sealed class Timer : Component
{
    public Label? labelTimer { get; set; }
    public string initialTimeText { get; set; } = "--:--:--";
    public TextFormat textFormat { get; set; } = TextFormat.HH_mm_SS;

    [NotCloned] private DateTime? _start;
    [NotCloned] private double _shownAt;
    [NotCloned] private long _written = -1;

    private Label? Text => labelTimer ?? Object.Get<Label>();

    public float SpentSeconds => _start is { } start
        ? (float)Math.Max(0, (Now - start).TotalSeconds)
        : (float)(World.Clock.RealTime - _shownAt);

    public bool IsSetStartTime => _start != null;
    public DateTime GetStartTimeUtc() => _start ?? DateTime.MaxValue;

    public void SetStartTimeUtc(DateTime start)
    {
        _start = start;
        _written = -1;
    }

    public void SetTextFormat(TextFormat format)
    {
        textFormat = format;
        _written = -1;
    }

    public void SetLabelTimerToInitialText()
    {
        if (Text is { } text) text.Text = initialTimeText;
    }

    protected override void OnCreated() => SetLabelTimerToInitialText();
    protected override void OnEnabled() => _shownAt = World.Clock.RealTime;

    protected override void OnFixedStep()
    {
        float spent = SpentSeconds;
        long shown = textFormat == TextFormat.mm_SS_FF ? (long)(spent * 1000) : (long)spent;
        if (shown == _written || Text is not { } text) return;
        _written = shown;

        var span = TimeSpan.FromSeconds(spent);
        text.Text = span.TotalHours >= 999 ? "999:00:00+" : TimeTracker.Clock(span, textFormat);
    }
}
