namespace Vantor.Client;

/// <summary>Names the view that belongs to a screen's class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UIResourceKeyAttribute(string key) : Attribute
{
    public string Key => key;

    public static string? Of(Type screen)
    {
        var attribute = (UIResourceKeyAttribute?)GetCustomAttribute(screen, typeof(UIResourceKeyAttribute), true);
        return attribute?.Key;
    }
}

/// <summary>A canvas inside a view that lies some orders above it, so that it stays between its own view and the next.</summary>
public sealed class CanvasVX : Component
{
    public int DefaultLayer { get; set; }
}

/// <summary>The clips that a stack plays for a view when it opens, rests and closes.</summary>
public readonly record struct UIAnimationClip(MotionClip? Open, MotionClip? Idle, MotionClip? Close);

/// <summary>The base of every screen. A view is cloned from its template, pushed on a stack, covered and uncovered,
/// closed, and used again. Override what the screen needs; the stack and the pool call these operations.</summary>
public class UIViewController : Component, IPooled
{
    /// <summary>Fades the whole view; set when the view is made.</summary>
    [NotCloned] public Group? RootCanvasGroup;
    /// <summary>The stack the view was last pushed on.</summary>
    [NotCloned] public StackUIViewController? stack;
    /// <summary>True from the moment the view is closed until it is back in the pool: searches pass it over.</summary>
    public bool WillBeHide { get; internal set; }
    public bool FirstLoad { get; internal set; } = true;
    /// <summary>Run once by <see cref="Close"/>. Set it after pushing: opening empties it.</summary>
    [NotCloned] public Action? OnCloseEvent;

    [NotCloned] internal Routine? Opening;
    [NotCloned] private Tween? _fading;
    private bool _isCovered;

    public ClipPlayer? UIAnimation => Object.Get<ClipPlayer>();
    public UIAnimationClip Clips => UIAnimation is { } player
        ? new(player[ClipRole.Open], player[ClipRole.Idle], player[ClipRole.Close])
        : default;

    /// <summary>Pushed, its place in the order fixed, not shown yet: the moment to fill it.</summary>
    public virtual void OnPush() => OnCloseEvent = null;
    /// <summary>Closed, and its object is back in the pool.</summary>
    public virtual void OnPop() { }
    /// <summary>Another view is about to lie above this one.</summary>
    public virtual void OnStore(UIViewController nextvc) { }
    /// <summary>The view above was closed.</summary>
    public virtual void OnRestore(UIViewController nextvc) { }
    /// <summary>A new day has begun while the view is open: missions, limits and offers start anew.</summary>
    public virtual void OnRefresh() { }
    /// <summary>The back key: true lets the view close.</summary>
    public virtual bool OnPreBack() => true;
    public virtual void Push(UIViewController vc) => stack?.Push(vc);

    public virtual void Close()
    {
        stack?.Pop(this);
        var callback = OnCloseEvent;
        OnCloseEvent = null;
        Tell(callback);
    }

    /// <summary>Runs what a caller left to be run. Its fault must not keep the view open:
    /// the player would be caught in it.</summary>
    protected static void Tell(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception e)
        {
            var method = callback!.Method;
            Log.Error($"'{method.Name}' of {method.DeclaringType?.Name}, called by a view", e);
        }
    }

    /// <summary>Awaited once for each object, before it is shown for the first time.</summary>
    public virtual Task PreLoadAsync() => Task.CompletedTask;

    public virtual void AcquireFromPool()
    {
        _fading?.Stop();
        _isCovered = false;
        if (RootCanvasGroup != null) RootCanvasGroup.Alpha = 1;
    }

    public virtual void ReleaseToPool() => WillBeHide = false;
    /// <summary>The view is now the uppermost of its stack.</summary>
    public virtual void OnTop() { }
    /// <summary>The object is about to go back to the pool: the view was closed, or its whole stack cleared.</summary>
    public virtual void OnClear() { }
    /// <summary>The pool has taken the object back.</summary>
    public virtual void OnRelease() { }

    /// <summary>A dialog before a darkened screen. Views name that darkness "Shade".</summary>
    internal bool HasShade => Object.Find("Shade") != null;

    /// <summary>Takes the view out of sight while something else stands before it, and brings it back.</summary>
    internal void Cover(bool on, bool fades)
    {
        if (on == _isCovered) return;
        _isCovered = on;
        MoveFocus(on);

        _fading?.Stop();
        if (fades) _fading = Object.FadeTo(on ? 0 : 1, .12f);
        else if (RootCanvasGroup != null) RootCanvasGroup.Alpha = on ? 0 : 1;
    }

    /// <summary>What is typed goes to what is in sight.</summary>
    private void MoveFocus(bool isCovered)
    {
        if (!isCovered)
        {
            var awaited = Object.GetAll<TextField>().Find(field => field is { IsRunning: true, IsAwaited: true });
            awaited?.Focus();
            return;
        }

        var focused = World.Input.Focus as Component;
        bool isInside = focused?.Object.GetInParents<UIViewController>() == this;
        if (isInside) World.Input.Focus = null;
    }

    /// <summary>A dialog or another page stands before the view.</summary>
    internal bool IsBehind => _isCovered || Object.Rests;

    /// <summary>It only shows something, and the player goes on below: the back key is for what lies there.</summary>
    internal virtual bool IsAside => false;

    /// <summary>For a view that always stays in sight: something has opened or closed beside it.</summary>
    internal virtual void StandBeside() { }

    /// <summary>For a scene that stays in sight behind a dialog: one is open, or none is any more.</summary>
    internal virtual void StandBehind(bool dialog) { }

    /// <summary>Lifts the canvases inside the view just above the view itself.
    /// Call it again after adding content that has some.</summary>
    public virtual void RefreshCanvasVX()
    {
        if (Object.Get<Canvas>() is { } own) LiftAbove(own);
    }

    /// <summary>Puts them that many orders above this canvas as each of them says.</summary>
    protected void LiftAbove(Canvas own)
    {
        foreach (var inner in Object.GetAll<CanvasVX>())
        {
            var canvas = inner.Object.GetOrAdd<Canvas>();
            canvas.Override = true;
            canvas.Layer = own.Layer;
            canvas.Order = own.Order + inner.DefaultLayer;
        }
    }
}

/// <summary>A full page.</summary>
public class UIBasePage : UIViewController
{
    /// <summary>Whether the back key closes it.</summary>
    public bool ExitOnBack = true;
    /// <summary>The feature that the page belongs to, outside of a run.
    /// The bar above fits itself to the uppermost page that has one.</summary>
    public virtual Define.LobbyState? Feature => null;

    public override void OnPush()
    {
        RefreshCanvasVX();
        base.OnPush();
    }

    public override void OnTop()
    {
        base.OnTop();
        if (Feature != null) Hud_Lobby.Follow();
    }

    public override bool OnPreBack() => ExitOnBack;
}

/// <summary>A popup, dialog, toast or overlay.</summary>
public class UIBasePopup : UIViewController
{
    public enum MessageBoxResult { Ok = 0, Cancel = 1 }

    /// <summary>Set while somebody awaits the answer.</summary>
    [NotCloned] public TaskCompletionSource<MessageBoxResult>? TokenTaskCompletion;
    public bool ExitOnBack = true;

    public override void OnPush()
    {
        RefreshCanvasVX();
        base.OnPush();
    }

    public override bool OnPreBack() => ExitOnBack;
}

/// <summary>A popup that covers the whole lobby: the pages and HUD views below rest while it is open.</summary>
public class UIBaseFullPopup : UIViewController
{
    public bool ExitOnBack = true;

    public override bool OnPreBack() => ExitOnBack;
}
