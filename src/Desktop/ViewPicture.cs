using System.Numerics;

namespace Vantor.Desktop;

/// <summary>A picture of one view with its sample values: the quick look of whoever writes it.</summary>
internal static class ViewPicture
{
    public static void Draw(StartOptions options, string content)
    {
        Table.TABLE_PATH = Path.Combine(content, "tables");
        Table.LoadAll(["String_All.json"]).Wait();
        StringHelper.Language = options.Language ?? Define.LangType.KR;

        using var world = new World { Assets = new AssetStore(content) };
        world.Resize(options.Size.Width, options.Size.Height);
        var view = Read(world, options.View!);
        view.SetParent(world.Root);
        ShowPart(view.Box, world.Root.Box.Size);
        world.Step();
        world.Step(.5); // so that figures and idle clips are seen in the middle of a move
        using var picture = world.Picture();
        Pictures.Save(picture, options.Shot!);
    }

    private static SceneObject Read(World world, string name)
    {
        var views = new Views(world, typeof(Game).Assembly)
        {
            Options = new() { Samples = true, Localize = (label, key) => label.Text = StringHelper.GetString(key) },
        };
        try
        {
            return views.Read(name) ?? throw new StartException($"there is no view '{name}': content/views/{name}.xml");
        }
        catch (ViewException e)
        {
            throw new StartException(e.Message);
        }
    }

    /// <summary>What does not fill the screen by itself, such as a monster, stands in its middle,
    /// twice as large if there is room.</summary>
    private static void ShowPart(Box part, Vector2 screen)
    {
        if (part.AnchorMin != part.AnchorMax) return;
        part.Anchor(new(.5f));
        part.Pivot = new(.5f);
        part.Position = default;
        var room = screen * .9f / Vector2.Max(part.Size, Vector2.One);
        part.Scale *= Math.Clamp(Math.Min(room.X, room.Y), 1, 2);
    }
}
