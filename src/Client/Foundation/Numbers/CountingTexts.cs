using System.Collections;
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>Counts the text beside it from one number to another, coloured and shaken on the way.
/// A new run replaces the old one.</summary>
public sealed class TextChangeEffect : Component
{
    private static readonly SKColor decreaseColor = new(0xfff57575), increaseColor = new(0xffa6db54);

    [NotCloned] private Tween? _count, _shake;
    [NotCloned] private SKColor? normalColor;

    public Label TargetText => Object.Get<Label>()!;

    public void SetNum(long curNumber, long setNumber, float duration, string? addFormat = null, bool isCurrency = false)
    {
        Rest();
        if (setNumber == curNumber || !Object.IsActive)
        {
            TargetText.Text = Written(setNumber);
            return;
        }

        normalColor ??= TargetText.Color.WithAlpha(255);
        TargetText.Color = setNumber < curNumber ? decreaseColor : increaseColor;
        _shake = Object.ShakeScale(duration, strength: .5f);
        _count = Object.Tween(duration, t => TargetText.Text = Written(At(t))).Then(Rest);

        long At(float t) => t >= 1 ? setNumber : curNumber + (long)((setNumber - curNumber) * (double)t);

        string Written(long n)
        {
            var text = n.ToString(CultureInfo.InvariantCulture);
            if (!string.IsNullOrEmpty(addFormat)) text = string.Format(CultureInfo.InvariantCulture, addFormat, text);
            return isCurrency ? util.ToCurrency(text) : text;
        }
    }

    protected override void OnDisabled()
    {
        _count?.Finish();
        Rest();
    }

    /// <summary>Ends what runs and gives the text its own size and colour back.</summary>
    private void Rest()
    {
        _count?.Stop();
        _count = null;
        if (_shake != null)
        {
            _shake.Stop();
            _shake = null;
            Box.Scale = Vector2.One;
        }
        if (normalColor is { } color) TargetText.Color = color;
    }
}

/// <summary>Counts the number of the text beside it to a new value, in real time.</summary>
public abstract class TextLerpValueBase<T> : Component
{
    [NotCloned] protected Action? onComplete;
    [NotCloned] protected Routine? _run;
    protected T valueTarget = default!;

    public T value { get; protected set; } = default!;
    protected Label text => Object.Get<Label>()!;

    protected abstract void UpdateTextValue();
    protected abstract T Lerp(T a, T b, float t);

    protected override void OnCreated() => UpdateTextValue();
    public void SetOnComplete(Action action) => onComplete = action;

    public void SetValue(T v)
    {
        _run?.Stop();
        value = valueTarget = v;
        UpdateTextValue();
    }

    public void Play(T to, float deltaTime)
    {
        if (!Object.IsActive)
        {
            SetValue(to);
            return;
        }
        _run?.Stop();
        valueTarget = to;
        _run = Run(Count(value, to, deltaTime));
    }

    private IEnumerator Count(T from, T to, float seconds)
    {
        float spent = World.Clock.RealDelta;
        while (spent < seconds)
        {
            value = Lerp(from, to, spent / seconds);
            UpdateTextValue();
            yield return null;
            spent += World.Clock.RealDelta;
        }
        value = to;
        UpdateTextValue();
        onComplete?.Invoke();
    }

    // Hidden in the middle of its way, it shows where it was going when it comes back.
    protected override void OnDisabled()
    {
        if (Equals(value, valueTarget)) return;
        value = valueTarget;
        UpdateTextValue();
    }
}

/// <summary>Counts an amount of money or experience.</summary>
public sealed class TextLerpValue : TextLerpValueBase<long>
{
    protected override void UpdateTextValue() => text.Text = util.ToCurrency(value);
    protected override long Lerp(long a, long b, float t) => a + (long)((b - a) * (double)t);
}

/// <summary>Lets the difference float up beside a number that changed: "+50".</summary>
public sealed class CurrencyAnimation : Component
{
    private ClipPlayer _animation = null!;
    private Label _plus = null!, _minus = null!;

    // The object may have been hidden while a number was in the air.
    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetActiveText(false);
    }

    public void PlayAni(long changeValue, long currentValue)
    {
        long difference = changeValue - currentValue;
        if (difference == 0) return;

        bool isMore = difference > 0;
        var text = isMore ? _plus : _minus;
        text.Text = difference.ToString("+0;-0", CultureInfo.InvariantCulture);
        _animation.Play(isMore ? "Hud_Offset_plus" : "Hud_Offset_minus");
    }

    public void SetActiveText(bool on)
    {
        _plus.Object.SetActive(on);
        _minus.Object.SetActive(on);
    }
}
