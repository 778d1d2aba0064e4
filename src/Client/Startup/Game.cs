namespace Vantor.Client;

/// <summary>The way into the client: whoever has made a world with its assets and device puts the game into it here.</summary>
public static class Game
{
    /// <summary>The scenes by name. Each fills an empty top.</summary>
    public static readonly Dictionary<string, Action<SceneObject>> Scenes = new()
    {
        ["boot"] = top => top.Add<boot>(),
        ["Intro"] = top => top.Add<SceneIntro>(),
        ["Lobby"] = top => top.Add<StageLobby>(),
        ["Clear"] = top => top.Add<SceneClear>(),
        ["Gallery"] = top => top.Add<Gallery>(),
        ["BattleNormal"] = top => top.Add<SceneBattleNormal>(),
    };

    public static void Begin(World world, string scene = "boot")
    {
        Prepare(world);
        world.Scenes.Load(scene);
    }

    /// <summary>Makes the world ready for its first scene.</summary>
    public static void Prepare(World world)
    {
        _ = new Views(world, typeof(Game).Assembly) { Options = new() { Localize = ShowText } };
        UIManager.Create(world);
        ButtonSound.Begin(world);
        world.Scenes.Builder = (name, top) =>
        {
            if (!Scenes.TryGetValue(name, out var build)) return false;
            build(top);
            return true;
        };
    }

    /// <summary>How a view's text keys become words.</summary>
    public static void ShowText(Label label, string key) => label.Object.GetOrAdd<PellarLocalize>().key = key;
}
