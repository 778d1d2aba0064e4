using SkiaSharp;

namespace Vantor.Client;

/// <summary>What is held back: touches while something closes or is claimed; touches and the back key while a request
/// runs, but for questions over all; or both without exception. Patience only shows that an answer takes its time.</summary>
public enum ScreenLock { Touches, Packet, Interface, Patience }

/// <summary>The covers that take every touch. Each kind shows one view however many hold it,
/// and goes when the last holder lets go: a toast that closes can't free a screen whose purchase still runs.</summary>
public sealed class ScreenLocks : Singleton<ScreenLocks>
{
    private readonly List<Holder> _holders = [];
    private Routine? _wayOut;

    private sealed class Holder(ScreenLocks locks, ScreenLock kind, Component? owner, bool black) : IDisposable
    {
        public string Name => $"{kind} of {owner?.GetType().Name ?? "nobody"}";
        public ScreenLock Kind => kind;
        public bool Black => black;
        public CancellationTokenRegistration OwnersEnd;

        public void Dispose()
        {
            OwnersEnd.Dispose();
            if (!locks._holders.Remove(this)) return;
            if (locks._holders.Count == 0) locks._wayOut?.Stop();
            locks.Refresh(kind);
        }
    }

    /// <summary>Holds the lock until disposed, or until the owner is destroyed.</summary>
    public IDisposable Hold(ScreenLock kind, Component? owner = null, bool black = false)
    {
        var holder = new Holder(this, kind, owner, black);
        _holders.Add(holder);
        if (_holders.Count == 1) _wayOut = World.Current.Heart.Run(WayOut.After(patience: 12, ReleaseForgotten));
        if (owner != null) holder.OwnersEnd = owner.Lifetime.Register(holder.Dispose);
        Refresh(kind);
        return holder;
    }

    private void ReleaseForgotten()
    {
        Log.Error($"locks that nobody lifted: {string.Join(", ", _holders.Select(h => h.Name))}");
        ReleaseAll();
    }

    public void ReleaseAll()
    {
        foreach (var holder in _holders.ToArray()) holder.Dispose();
    }

    public bool IsHeld(ScreenLock kind) => _holders.Exists(h => h.Kind == kind);

    private void Refresh(ScreenLock kind)
    {
        if (UIManager.InstanceOrNone is not { } ui) return;
        switch (kind)
        {
            case ScreenLock.Touches:
                bool isBlack = _holders.Exists(h => h.Kind == kind && h.Black);
                Show<CommonLockPopup>(ui, IsHeld(kind))?.Setup(isBlack);
                break;
            case ScreenLock.Interface:
                Show<CommonPopupLockUI>(ui, IsHeld(kind));
                break;
            default:
                bool takesTouches = IsHeld(ScreenLock.Packet);
                Show<CommonPopupLockPacket>(ui, takesTouches || IsHeld(ScreenLock.Patience))?.Setup(takesTouches);
                break;
        }
    }

    private static T? Show<T>(UIManager ui, bool isHeld) where T : UIViewController
    {
        var open = ui.FindOverlay<T>();
        if (isHeld) return open ?? ui.PushOverlay<T>();
        open?.Close();
        return null;
    }
}

/// <summary>Takes touches, unseen or as a black screen.</summary>
[UIResourceKey("Common_Lock_Popup")]
public sealed class CommonLockPopup : UIBasePopup
{
    private Image _bg = null!;

    public override bool OnPreBack() => false;
    public void Setup(bool isBlack) => _bg.Color = isBlack ? SKColors.Black : SKColors.Black.WithAlpha(0);
}

/// <summary>The sign that an answer takes its time, with or without a cover that takes touches.</summary>
[UIResourceKey("WaitingLockPacket")]
public sealed class CommonPopupLockPacket : UIBasePopup
{
    private Image _cover = null!;

    public override bool OnPreBack() => false;
    public void Setup(bool takesTouches) => _cover.TakesTouches = takesTouches;
}

/// <summary>While it stands, the back key does nothing either.</summary>
[UIResourceKey("WaitingLockUI")]
public sealed class CommonPopupLockUI : UIBasePopup
{
    public override bool OnPreBack() => false;
}
