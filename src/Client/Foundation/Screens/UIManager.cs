using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A lobby view that rests while a full popup covers the lobby.</summary>
public interface IRestsWhenCovered;

/// <summary>The one root of the interface. Every screen is opened, found and closed through it, on one of six stacks.</summary>
public sealed partial class UIManager : Component
{
    private sealed class Slot { public UIManager? Instance; }

    public static UIManager Instance => InstanceOrNone ?? throw new InvalidOperationException("the interface has no root yet");
    public static UIManager? InstanceOrNone => World.CurrentOrNone?.Service<Slot>().Instance.Alive();

    private StackPagePopup stackNormal = null!, stackIngamePopup = null!, stackHud = null!;
    private StackPagePopup stackPopup = null!, stackTutorial = null!, stackOverlay = null!;

    /// <summary>Makes the root with its six stacks, kept over all scene changes.</summary>
    public static UIManager Create(World world)
    {
        var root = world.Scenes.New("UI Root_Back", keep: true);
        root.Box.Fill();
        return root.Add<UIManager>();
    }

    protected override void OnCreated()
    {
        World.Service<Slot>().Instance = this;
        stackNormal = Stack("StackNormal");
        stackIngamePopup = Stack("StackIngamePopup");
        stackHud = Stack("StackHud");
        stackPopup = Stack("StackPopup");
        stackTutorial = Stack("StackTutorial");
        stackOverlay = Stack("StackOverlay");
    }

    private StackPagePopup Stack(string name)
    {
        var o = Object.Find(name) ?? new SceneObject(name, Object);
        o.Box.Fill();
        var stack = o.GetOrAdd<StackPagePopup>();
        stack.root = o;
        return stack;
    }

    /// <summary>Popups of a run lie below the HUD, popups of the lobby and the title above it.</summary>
    private StackPagePopup PopupStack => Data.IsInRun ? stackIngamePopup : stackPopup;

    private StackPagePopup[] AllStacks => [stackNormal, stackIngamePopup, stackHud, stackPopup, stackTutorial, stackOverlay];

    // ---- opening what is loaded ----

    public T? Push<T>(string? resKey = null) where T : UIViewController => PushOnStack<T>(stackNormal, resKey);
    public T? PushPopup<T>(string? resKey = null) where T : UIViewController => PushOnStack<T>(PopupStack, resKey);
    public T? PushTutorial<T>(string? resKey = null) where T : UIViewController => PushOnStack<T>(stackTutorial, resKey);

    public T? PushOnStack<T>(StackUIViewController stack, string? resKey = null) where T : UIViewController =>
        stack.Push(CreatePrefab<T>(stack, resKey));

    public T? PushHud<T>(string? resKey = null) where T : UIViewController
    {
        if (stackHud.Find<T>() is not { } open) return PushOnStack<T>(stackHud, resKey);
        open.Object.MoveToLast();
        return open;
    }

    /// <summary>A new toast takes the place of the one that is shown.</summary>
    public T? PushOverlay<T>(string? resKey = null) where T : UIViewController
    {
        if (IsToast<T>()) stackOverlay.FindAndPop<T>();
        return PushOnStack<T>(stackOverlay, resKey);
    }

    private static bool IsToast<T>() => typeof(T).IsAssignableFrom(typeof(MessageBoxToast));

    /// <summary>The open popup of that kind, or a new one.</summary>
    public T? FindOrPushPopup<T>() where T : UIViewController => FindPopup<T>() ?? PushPopup<T>();

    public async Task<T?> FindOrPushPopupAsync<T>() where T : UIViewController =>
        FindPopup<T>() ?? await PushPopupAsync<T>();

    public T? FindOrPushOverlay<T>() where T : UIViewController => stackOverlay.Find<T>() ?? PushOverlay<T>();
    public void CloseHud<T>() where T : UIViewController => stackHud.Find<T>()?.Close();

    public T? CreatePrefab<T>(StackUIViewController stack, string? resKey = null) where T : UIViewController =>
        CreatePrefab<T>(resKey ?? UIResourceKeyAttribute.Of(typeof(T)), stack.root);

    /// <summary>A view from the pool, not pushed. Name its template in a preload list,
    /// so that nothing is read while the player waits.</summary>
    public T? CreatePrefab<T>(string? path, SceneObject root) where T : UIViewController
    {
        if (Acquire(path, root) is not { } go) return null;
        go.SetActive(true);
        return ViewOn<T>(go, path!);
    }

    private static SceneObject? Acquire(string? path, SceneObject root)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Error("Prefab path is null.");
            return null;
        }

        MakeReady(path);
        var pools = GlobalPoolManager.Get;
        if (!pools.ContainsPool(path) || pools.Acquire(path, root) is not { } go)
        {
            Log.Error("go is not exist. : " + path);
            return null;
        }
        go.Box.Position = Vector2.Zero;
        return go;
    }

    /// <summary>A dialog that no preload list names must still be able to speak; it costs the time of reading its view.</summary>
    private static void MakeReady(string path)
    {
        var pools = GlobalPoolManager.Get;
        if (pools.ContainsPool(path)) return;
        if (World.Current.AssetsOrNone?.Get<SceneObject>(path + ".prefab") is { } template)
            pools.RegisterGameObjectPool(path, template, 1);
    }

    private static T? ViewOn<T>(SceneObject go, string path) where T : UIViewController
    {
        if (go.Get<T>() is not { } view)
        {
            Log.Error($"Prefab has no Component inherit {typeof(T).Name}. : {path}");
            GlobalPoolManager.Get.Release(go);
            return null;
        }
        go.GetOrAdd<Canvas>().ComeUp();
        view.RootCanvasGroup = go.GetOrAdd<Group>();
        if (view.UIAnimation != null) go.GetOrAdd<play_sound>(); // for the events of its clips
        return view;
    }

    // ---- opening with a load ----

    public Task<T?> PushAsync<T>(SceneObject? root = null, bool forceAdd = false) where T : UIViewController =>
        ReplaceAsync<T>(stackNormal, root, forceAdd);

    public Task<T?> PushPopupAsync<T>(SceneObject? root = null, bool forceAdd = false) where T : UIViewController =>
        ReplaceAsync<T>(PopupStack, root, forceAdd);

    public Task<T?> PushHudAsync<T>(SceneObject? root = null, bool forceAdd = false) where T : UIViewController =>
        ReplaceAsync<T>(stackHud, root, forceAdd);

    public Task<T?> PushOverlayAsync<T>(SceneObject? root = null, bool forceAdd = false) where T : UIViewController =>
        ReplaceAsync<T>(stackOverlay, root, forceAdd);

    public Task<T?> PushTutorialAsync<T>(SceneObject? root = null, bool forceAdd = false) where T : UIViewController =>
        ReplaceAsync<T>(stackTutorial, root, forceAdd);

    private Task<T?> ReplaceAsync<T>(StackPagePopup stack, SceneObject? root, bool forceAdd) where T : UIViewController
    {
        bool replaces = !forceAdd || IsToast<T>();
        if (replaces) stack.Find<T>()?.Close();
        return PushOnStackAsync<T>(stack, root);
    }

    public async Task<T?> PushOnStackAsync<T>(
        StackUIViewController stack, SceneObject? root = null, Action? onLoadCompleted = null) where T : UIViewController
    {
        T? view;
        bool wasInRun = Data.IsInRun;
        using (ScreenLocks.Instance.Hold(ScreenLock.Packet, this))
            view = await CreatePrefabAsync<T>(stack, root, onLoadCompleted);

        // A run may end while its screen is being made: nobody could answer what that would ask.
        bool hasRunEnded = wasInRun && !Data.IsInRun;
        if (view != null && hasRunEnded && stack != stackOverlay)
        {
            GlobalPoolManager.Get.Release(view.Object);
            return null;
        }
        return stack.Push(view);
    }

    public Task<T?> CreatePrefabAsync<T>(
        StackUIViewController stack, SceneObject? root = null, Action? onLoadCompleted = null) where T : UIViewController =>
        CreatePrefabAsync<T>(UIResourceKeyAttribute.Of(typeof(T)), root ?? stack.root, onLoadCompleted);

    public async Task<T?> CreatePrefabAsync<T>(
        string? path, SceneObject root, Action? onLoadCompleted = null) where T : UIViewController
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Error("Prefab path is null.");
            return null;
        }
        await LoadPrefabAsync(path);
        if (Acquire(path, root) is not { } go) return null;

        go.Box.Scale = Vector2.Zero;
        await World.NextFrame();
        if (go.IsDestroyed) return null;

        go.SetActive(true);
        go.Box.Scale = Vector2.One;
        if (ViewOn<T>(go, path) is not { } view) return null;
        if (view.FirstLoad)
        {
            await view.PreLoadAsync();
            view.FirstLoad = false;
        }
        onLoadCompleted?.Invoke();
        return view;
    }

    /// <summary>Makes sure that the pool has a group for a template.</summary>
    public static async Task LoadPrefabAsync(string path)
    {
        try { await GlobalPoolManager.Get.ReserveAsync(path); }
        catch (Exception e) { Log.Error(path, e); }
    }

    // ---- finding ----

    public T? Find<T>() where T : UIViewController => stackNormal.Find<T>();
    public T? FindHud<T>() where T : UIViewController => stackHud.Find<T>();
    public T? FindOverlay<T>() where T : UIViewController => stackOverlay.Find<T>();
    public T? FindTutorial<T>() where T : UIViewController => stackTutorial.Find<T>();
    public T? FindPopup<T>() where T : UIViewController => PopupStack.Find<T>();
    public UIViewController? TopPopup => PopupStack.Top();
    public List<T> FindAllPopup<T>() where T : UIViewController => PopupStack.FindAll<T>();
    public List<T> FindAllTutorial<T>() where T : UIViewController => stackTutorial.FindAll<T>();

    /// <summary>An open view by the name of its class, on whatever stack.</summary>
    public UIViewController? FindScreen(string name) => AllStacks
        .SelectMany(stack => stack.GetEnumerable())
        .LastOrDefault(view => !view.WillBeHide && view.GetType().Name == name);

    public UIViewController? GetTop() => stackOverlay.Top() ?? stackPopup.Top() ?? stackIngamePopup.Top() ?? stackNormal.Top();
    public UIViewController? GetTop_StackNormal() => stackNormal.Top();

    /// <summary>The feature whose page is open above the lobby, or the lobby itself.</summary>
    public Define.LobbyState Feature => stackNormal.GetEnumerable()
        .OfType<UIBasePage>()
        .LastOrDefault(page => page.Feature != null)?.Feature ?? Define.LobbyState.Lobby;

    public int GetRemainStackCount() => stackOverlay.GetStackCount() + stackNormal.GetStackCount() + stackPopup.GetStackCount();
    public bool CheckTutorialOpen() => stackTutorial.GetStackCount() > 0;
    public int GetTutorialStackCount() => stackTutorial.GetStackCount();
    public int GetTutorialCount() => stackTutorial.GetStackCount();
    public int GetStackNormalCount() => stackNormal.GetTopPageCount();
    public int GetPopupCount() => stackPopup.GetTopPopupCount();

    // ---- all at once ----

    /// <summary>Lets all that is open show the new day.</summary>
    public void Refresh()
    {
        foreach (var stack in AllStacks) stack.Refresh();
    }

    public void CheckTopPage() => (stackPopup.Top() ?? stackNormal.Top())?.OnTop();
    public void SetStackVisible(bool visible) => stackNormal.Object.SetActive(visible);

    /// <summary>At a change of scene. Toasts, the curtain and locks on the overlay stack carry over.</summary>
    public void Clear()
    {
        foreach (var stack in AllStacks)
        {
            if (stack != stackOverlay) stack.Clear();
        }
    }

    public void ClearPopup()
    {
        stackIngamePopup.Clear();
        stackPopup.Clear();
    }

    /// <summary>Takes everything of a run that is over from the screen, but for the map or the battle itself,
    /// which the next scene replaces.</summary>
    public void ClearRun()
    {
        ClearPopup();   // what opened after the last blow, too
        stackTutorial.Clear();
        stackHud.Find<Hud_Battle>()?.Close();
        foreach (var stage in stackNormal.FindAll<StagePopup>()) stage.Close();
    }

    /// <summary>One after the other, so that each leaves in order:
    /// shop, letters and pass lie over every page that is to be seen.</summary>
    public void ClosePopups()
    {
        foreach (var popup in FindAllPopup<UIViewController>()) popup.Close();
    }

    public void ClearHud() => stackHud.Clear();
    public void ClearTutorial() => stackTutorial.Clear();
    public void ClearOverlay() => stackOverlay.Clear();

    /// <summary>What is in sight follows from what is open: nothing below a page, one dialog at a time,
    /// and the lobby rests behind a full popup. In the dark behind a dialog nothing goes on repeating itself.</summary>
    internal void RefreshCovered()
    {
        bool hasDialog = false;
        foreach (var stack in AllStacks.Reverse())
        {
            bool hasPage = false;
            foreach (var view in stack.GetEnumerable().Reverse())
            {
                // A run's result stays: behind it the battle would come into sight again.
                bool isCovered = hasPage || (hasDialog && view.HasShade && view is not RunResultPopup);
                view.StandBehind(hasDialog);
                view.Object.Rests = hasDialog;
                view.Cover(isCovered, fades: view.HasShade && !hasPage);

                hasPage |= view is UIBasePage;
                hasDialog |= view.HasShade || view is UIBaseFullPopup;
            }
        }

        foreach (var view in stackHud.GetEnumerable().ToArray()) view.StandBeside();
        bool isFull = AllStacks.Any(stack => stack.Find<UIBaseFullPopup>() != null);
        foreach (var view in stackNormal.GetEnumerable().Concat(stackHud.GetEnumerable()).ToArray())
        {
            if (view is IRestsWhenCovered) view.Object.SetActive(!isFull);
        }
    }

    // ---- the back key and the finger ----

    /// <summary>Gives the back key to the uppermost stack that listens; says whether it was used.</summary>
    public bool Back()
    {
        if (FindOverlay<CommonPopupLockUI>() != null) return true;
        if (MeantByBack(out var stack) is not { } meant)
        {
            Log.Error("Stack is NULL");
            return false;
        }
        // What no finger reaches while an answer or a page is awaited, the key doesn't reach either.
        if (stack != stackOverlay) return ScreenLocks.Instance.IsHeld(ScreenLock.Packet) || stack.Pop();

        if (!meant.OnPreBack()) return false;
        meant.Close();
        return true;
    }

    /// <summary>The view that the back key is for, and its stack.
    /// What covers the whole screen comes before what lies under it.</summary>
    private UIViewController? MeantByBack(out StackPagePopup stack)
    {
        stack = stackOverlay;
        UIViewController? cover = FindOverlay<MessageBoxConfirm>();
        cover ??= FindOverlay<IntroCheckPopup>();
        cover ??= FindOverlay<StaffRolePopup>();
        cover ??= FindOverlay<MainOpeningMoviePage>();
        cover ??= FindOverlay<OwnVideoPopup>();
        if (cover != null) return cover;

        StackPagePopup[] below = [stackTutorial, stackPopup, stackIngamePopup, stackNormal];
        foreach (var next in below)
        {
            stack = next;
            if (stack.Top() is { IsAside: false } top) return top;
        }
        return null;
    }

    protected override void OnFrame()
    {
        if (World.Input.BackPressed || World.Input.EnterPressed) TakeKey();
        if (World.Input.WasReleased && Data.IntroResourceLoadComplted) ShowTouch(World.Input.Point);
    }

    private void TakeKey()
    {
        // A key that was pressed before anybody could see what it would close or answer means nothing.
        var meant = MeantByBack(out _);
        if (meant?.Object.Get<Canvas>() is { IsNew: true }) return;

        if (World.Input.BackPressed)
        {
            bool hasClosedWords = CloseExplanations(meant);
            if (!hasClosedWords) Back();
            // As the cross of a popup.
            bool hasClosed = hasClosedWords || meant?.stack?.GetEnumerable().Contains(meant) == false;
            if (hasClosed) SoundManager.Instance.PlayFx("back.wav");
            return;
        }

        // Enter closes a notice; a question wants a look at its buttons.
        if (meant is MessageBoxConfirm { IsNotice: true } notice) notice.Click_OK();
    }

    /// <summary>Closes what a screen explains about itself; says whether there was anything.</summary>
    private static bool CloseExplanations(UIViewController? screen)
    {
        var open = screen?.Object.GetAll<IExplains>().FindAll(words => words.IsOpen) ?? [];
        foreach (var words in open) words.Close();
        return open.Count > 0;
    }

    private void ShowTouch(Vector2 point)
    {
        MakeReady("EFF_touch");
        if (GlobalPoolManager.Get.Acquire("EFF_touch", stackOverlay.root) is not { } effect) return;
        effect.GetOrAdd<AutoDestroyEffect>();
        effect.Box.WorldPoint = point;
        effect.SetActive(true);
    }

    /// <summary>Gives an object back to its pool after some real time.</summary>
    public IEnumerator CoDelayedDestroy(SceneObject go, float time)
    {
        yield return Wait.RealSeconds(time);
        GlobalPoolManager.Get.Release(go);
    }

    // ---- atlases ----

    /// <summary>The atlases that screens take pictures from by name.</summary>
    public List<string> atlasNames { get; } =
    [
        "Atlas_Common", "Atlas_Icon_Item", "Atlas_InstanceBuff", "Atlas_CharacterThumbnail", "Atlas_Character_Full",
        "Atlas_ChapterTitle", "Atlas_ShopItem",
    ];

    public Task LoadAtlas() => Task.WhenAll(atlasNames.Select(LoadAtlasData));
    public async Task LoadAtlasData(string path) => await World.Assets.Load<Atlas>(Atlas.Address(path));

    /// <summary>A loaded atlas, or none.</summary>
    public Atlas? GetAtlas(string name)
    {
        var address = Atlas.Address(name);
        return World.Assets.IsLoaded<Atlas>(address) ? World.Assets.Get<Atlas>(address) : null;
    }

    /// <summary>Pictures with words in them, in the language of the game.</summary>
    public Task<Atlas?> GetLocalizeAtlas() =>
        World.Assets.Load<Atlas>(Atlas.Address("Atlas_Localize_" + StringHelper.Language));

    // ---- toasts ----

    /// <summary>A refusal. Good news goes to the toast itself.</summary>
    public void SetToastMessage(string key, params object?[] args) =>
        PushOverlay<MessageBoxToast>()?.Setup(key, args, isPositive: false);
}

/// <summary>While it is active, neither the back key nor the touch effect works.</summary>
public sealed class UIManagerBlocker : Component
{
    protected override void OnEnabled() => Set(true);
    protected override void OnDisabled() => Set(false);

    private static void Set(bool isBlocked)
    {
        if (UIManager.InstanceOrNone is { } ui) ui.Enabled = !isBlocked;
    }
}
