using Vantor.Engine;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>What no script can do: touch faster than things appear.</summary>
[Collection("Tables")]
public sealed class GalleryTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("gallery").FullName;
    private readonly World _world;

    public GalleryTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();
    }

    public void Dispose() { _world.Dispose(); Directory.Delete(_folder, true); }

    private void Tap(Button button)
    {
        var point = button.Box.PointAt(new(.5f));
        _world.Input.Push(PointerKind.Down, point);
        _world.Input.Push(PointerKind.Up, point);
        _world.Step();
    }

    private Button Named(string text) => _world.Root.GetAll<Button>().First(b => b.IsRunning && b.Object.GetAll<Label>().Exists(l => l.Text == text));

    [Theory, InlineData("Question", "MessageBoxConfirm"), InlineData("Other page", "GalleryCover")]
    public void However_fast_one_taps_one_screen_opens(string button, string screen)
    {
        Tap(Named("Dialogs"));
        var wanted = Named(button);
        for (int i = 0; i < 20; i++) Tap(wanted);
        Assert.Equal([screen], _world.Root.GetAll<UIViewController>().Where(v => v.stack != null && v.IsRunning).Select(v => v.GetType().Name));
    }
}
