namespace Vantor.Client;

/// <summary>Holds the views that tabs name for their own art. Each is read when its tab is first seen, and then kept.</summary>
public sealed class ShopArt : Component
{
    [NotCloned] private readonly Dictionary<string, SceneObject> _views = [];
    [NotCloned] private string _wanted = "";

    /// <summary>Shows the art of one tab, and hides that of the others.
    /// Null when the tab has none, or when the player has turned to another tab meanwhile.</summary>
    public async Task<SceneObject?> Show(ShopSettingData tab)
    {
        _wanted = tab.Id;
        foreach (var (id, held) in _views) held.SetActive(id == tab.Id);
        if (_views.TryGetValue(tab.Id, out var known)) return known;
        if (tab.Resource is "" or "-1") return null;

        await UIManager.LoadPrefabAsync(tab.Resource);
        bool isLate = IsDestroyed || _wanted != tab.Id || _views.ContainsKey(tab.Id);
        if (isLate || GlobalPoolManager.Get.Acquire(tab.Resource, Object) is not { } made) return null;

        made.Box.Fill();
        made.SetActive(true);
        _views[tab.Id] = made;
        return made;
    }
}
