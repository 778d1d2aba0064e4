namespace Vantor.Client;

/// <summary>The light behind a league's sign. Each league names a view of its own.</summary>
public sealed class LeagueLight : Component
{
    [NotCloned] private string _name = "";
    [NotCloned] private SceneObject? _light;

    /// <summary>Shows the light of this league in place of the one before; none without a league.</summary>
    public async Task Show(RankLeagueSettingData? league)
    {
        string name = league?.Fx ?? "";
        if (name == _name) return;

        _name = name;
        GlobalPoolManager.Get.Release(_light);
        _light = null;
        if (name == "") return;

        string path = "Effect2/Prefab/" + name;
        await UIManager.LoadPrefabAsync(path);
        bool isLate = IsDestroyed || _name != name || _light != null;
        if (isLate || GlobalPoolManager.Get.Acquire(path, Object) is not { } light) return;

        light.SetActive(true);
        _light = light;
    }
}
