using System.Collections;

namespace Vantor.Client;

/// <summary>An ordered pile of views, the uppermost last. It decides what lies above what, plays the open and close clips,
/// tells views when they are covered, and gives closed ones back to the pool.</summary>
public class StackUIViewController : Component
{
    private static readonly Dictionary<string, string> Layers = new()
    {
        ["StackNormal"] = "default",
        ["StackIngamePopup"] = "2",
        ["StackHud"] = "3",
        ["StackPopup"] = "4",
        ["StackTutorial"] = "5",
        ["StackOverlay"] = "6",
    };

    /// <summary>The parent of the views on this stack.</summary>
    public SceneObject root = null!;
    protected readonly List<UIViewController> stack = [];
    private readonly List<UIViewController> removedViews = [];

    public UIViewController? Top() => stack.Count > 0 ? stack[^1] : null;
    public int GetStackCount() => stack.Count;
    public int GetRemovedViewCount() => removedViews.Count;
    public IEnumerable<UIViewController> GetEnumerable() => stack;
    public T? Find<T>() where T : UIViewController => stack.OfType<T>().FirstOrDefault(v => !v.WillBeHide);
    public List<T> FindAll<T>() where T : UIViewController => [.. stack.OfType<T>().Where(v => !v.WillBeHide)];
    public void FindAndPop<T>() where T : UIViewController => Find<T>()?.Close();

    // ---- opening ----

    public virtual T? Push<T>(T? vc) where T : UIViewController
    {
        if (vc == null) return null;
        Store(Top(), vc);
        stack.Add(vc);
        vc.stack = this;

        var canvas = vc.Object.GetOrAdd<Canvas>();
        canvas.Override = true;
        if (Layers.TryGetValue(Object.Name, out var layer)) canvas.LayerName = layer;
        canvas.Order = GetOrderLayer();

        try
        {
            vc.OnPush();
            canvas.ComeUp();
            if (vc.UIAnimation == null) Log.Info("animation component 없음 - " + vc.Object.Name);
            if (vc.Clips.Open is { } open) vc.Opening = Run(Open(vc, open.Name), "Open");
            else Show(vc);
            vc.OnTop();
            UIManager.InstanceOrNone?.RefreshCovered();
        }
        catch (Exception e)
        {
            // A screen that can't open must not stand half-made in front of the player.
            Log.Error($"{vc.GetType().Name} failed while opening and is closed", e);
            if (!stack.Remove(vc)) return null;
            Unload(vc);
            Restore(Top(), vc);
            UIManager.InstanceOrNone?.RefreshCovered();
            return null;
        }
        return vc;
    }

    private IEnumerator Open(UIViewController vc, string clip)
    {
        yield return util.WaitAnimation(vc.UIAnimation, clip, null);
        Show(vc);
    }

    /// <summary>Each view lies 100 orders above the one below it, which leaves room for its inner canvases.</summary>
    public int GetOrderLayer() =>
        stack.Count < 2 ? stack.Count * 100 : stack[^2].Object.GetOrAdd<Canvas>().Order + 100;

    public virtual void Store(UIViewController? vc, UIViewController nextvc)
    {
        if (vc != null) Guarded(vc, "being covered", () => vc.OnStore(nextvc));
    }

    public virtual void Restore(UIViewController? vc, UIViewController nextvc)
    {
        if (vc != null) Guarded(vc, "being uncovered", () => vc.OnRestore(nextvc));
    }

    public virtual void Show(UIViewController? vc)
    {
        if (vc == null) return;
        vc.Object.SetActive(true);
        if (vc.Clips.Idle is { } idle) vc.UIAnimation!.Play(idle.Name);
    }

    public virtual void Hide(UIViewController? vc) => vc?.Object.SetActive(false);

    public virtual void Unload(UIViewController? vc)
    {
        if (vc == null) return;
        vc.Opening?.Stop();
        vc.Opening = null;
        Guarded(vc, "being cleared", vc.OnClear);
        GlobalPoolManager.Get.Release(vc.Object);
    }

    // ---- closing ----

    /// <summary>Takes the view off the stack at once;
    /// its clip, the pool and its last operations follow over the next frames.</summary>
    public virtual void Pop(UIViewController? vc)
    {
        if (vc == null || !stack.Remove(vc)) return;
        removedViews.Add(vc);
        vc.WillBeHide = true;
        UIManager.InstanceOrNone?.RefreshCovered();
        if (Object.IsActive) Run(CloseRoutine(vc), "Close");
        else FinishClose(vc); // on a hidden stack no clip can play, and nobody would see it
    }

    private IEnumerator CloseRoutine(UIViewController vc)
    {
        // The lock view itself closes without another lock.
        // A toast goes by itself, perhaps in the middle of a tap: nothing of it can be touched.
        bool needsLock = vc is not (CommonLockPopup or MessageBoxToast);
        var hold = needsLock ? ScreenLocks.Instance.Hold(ScreenLock.Touches, this) : null;
        try
        {
            vc.Opening?.Stop();
            if (vc.Object.IsActive && vc.Clips.Close is { } close) yield return util.WaitAnimation(vc.UIAnimation, close.Name, null);
        }
        finally
        {
            // Also when the routine was cut off: the view must reach the pool and the lock must go.
            try { if (!IsDestroyed) FinishClose(vc); }
            finally { hold?.Dispose(); }
        }
    }

    private void FinishClose(UIViewController vc)
    {
        Hide(vc);
        Unload(vc);
        removedViews.Remove(vc);
        Guarded(vc, "closing", vc.OnPop);
        Restore(Top(), vc);
        if (Top() is { } top) Guarded(top, "coming to the top", top.OnTop);
    }

    private static void Guarded(UIViewController vc, string when, Action call)
    {
        try { call(); }
        catch (Exception e) { Log.Error($"{vc.GetType().Name} failed while {when}", e); }
    }

    /// <summary>The back function: asks the uppermost view, closes it when it agrees, and says whether it did.</summary>
    public bool Pop()
    {
        var top = Top();
        Log.Info($"Top : {top?.Object.Name ?? "NULL"}, Back Function");
        if (top == null)
        {
            Log.Error("Stack is NULL");
            return false;
        }
        if (!top.OnPreBack()) return false;

        top.Close();
        return true;
    }

    /// <summary>Puts all views back at once, without clips.</summary>
    public void Clear()
    {
        var all = stack.ToArray();
        stack.Clear();
        foreach (var vc in all) Unload(vc);
        UIManager.InstanceOrNone?.RefreshCovered();
    }

    public void ClearRemainType(Type remainType)
    {
        foreach (var vc in stack.AsEnumerable().Reverse().ToArray())
        {
            if (vc.GetType() != remainType) Pop(vc);
        }
    }

    public void Refresh()
    {
        foreach (var vc in stack.ToArray()) Guarded(vc, "refreshing", vc.OnRefresh);
    }
}

/// <summary>Pages and the popups on them.</summary>
public sealed class StackPagePopup : StackUIViewController
{
    public int GetTopPopupCount() => stack.AsEnumerable().Reverse().TakeWhile(v => v is UIBasePopup).Count();
    public int GetTopPageCount() => stack.AsEnumerable().Reverse().TakeWhile(v => v is UIBasePage).Count();

    public void PopPopups()
    {
        while (Top() is UIBasePopup popup) Pop(popup);
    }
}

/// <summary>Only the uppermost page is active.</summary>
public sealed class StackPage : StackUIViewController
{
    public override void Store(UIViewController? vc, UIViewController nextvc)
    {
        base.Store(vc, nextvc);
        vc?.Object.SetActive(false);
    }

    public override void Restore(UIViewController? vc, UIViewController nextvc)
    {
        base.Restore(vc, nextvc);
        vc?.Object.SetActive(true);
    }
}

public sealed class StackPopup : StackUIViewController;
