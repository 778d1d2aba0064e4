using System.Reflection;
using System.Text.Json;
using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>The component classes that views may name.</summary>
public sealed class ViewClasses
{
    private readonly Dictionary<string, Type> _types = [];

    public ViewClasses(IEnumerable<Assembly> code)
    {
        foreach (var type in code.Prepend(typeof(Component).Assembly).Distinct().SelectMany(a => a.GetTypes()))
            if (CanBeMade(type)) _types[type.Name] = type;
    }

    private static bool CanBeMade(Type type) =>
        type is { IsAbstract: false, IsGenericTypeDefinition: false }
        && typeof(Component).IsAssignableFrom(type)
        && type.GetConstructor(Type.EmptyTypes) != null;

    public IEnumerable<string> Names => _types.Keys;
    public Type? Find(string name) => _types.GetValueOrDefault(name);
}

public sealed record ViewOptions
{
    /// <summary>Shows the sample values that a view carries for pictures of it.
    /// The classes of screens are bound and then left out, since they would ask for a player.</summary>
    public bool Samples { get; init; }
    /// <summary>A missing picture is a problem like any other: for the check over all views.</summary>
    public bool Strict { get; init; }
    /// <summary>Gives a text the words of a key. The game looks them up in the player's language.</summary>
    public Action<Label, string> Localize { get; init; } = (label, key) => label.Text = key;
}

/// <summary>Serves views by their address: "Prefab/Lobby/Lamp_Popup.prefab" is made from
/// views/Prefab/Lobby/Lamp_Popup.xml.</summary>
public sealed class Views
{
    private readonly World _world;
    private readonly ViewClasses _classes;
    private Styles? _styles;

    /// <param name="code">Where the classes of the screens are.</param>
    public Views(World world, params Assembly[] code)
    {
        _world = world;
        _classes = new ViewClasses(code);
        world.Provide(this);
        var assets = world.Assets;
        assets.Serve<Atlas>(ReadAtlas);
        assets.Serve<Sprite>(ReadPicture);
        assets.Serve<PuppetData>(ReadPuppet);
        assets.Serve<SoundClip>(address => assets.Newest("sound", folder => SoundClip.Load(folder, address)));
        assets.Serve<SceneObject>(ReadPrefab, onWorker: false);
    }

    private Atlas? ReadAtlas(string address)
    {
        var name = Path.GetFileNameWithoutExtension(address);
        return _world.Assets.Newest("atlas", folder => Atlas.Load(folder, name));
    }

    private Sprite? ReadPicture(string address)
    {
        var name = Path.GetFileNameWithoutExtension(address);
        var picture = _world.Assets.Newest("pictures", folder => Sprite.Load(folder, name));
        if (picture != null && !IsAhead) _world.Expect(picture); // who asks for a large one is about to show it
        return picture;
    }

    private PuppetData? ReadPuppet(string name)
    {
        var assets = _world.Assets;
        var file = assets.PathOf($"puppets/{name}.json");
        if (!File.Exists(file)) return null;
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        return PuppetData.Read(name, json.RootElement, atlas => assets.Get<Atlas>(Atlas.Address(atlas)));
    }

    private SceneObject? ReadPrefab(string address)
    {
        const string ending = ".prefab";
        return address.EndsWith(ending, StringComparison.Ordinal) ? Read(address[..^ending.Length]) : null;
    }

    public ViewOptions Options { get; set; } = new();
    [ThreadStatic] private static int _depth; // a view may use others as its parts
    /// <summary>A worker makes a view that nobody has opened yet: its pictures are read when it is about to be shown.</summary>
    private bool IsAhead => _depth > 0 && World.CurrentOrNone != _world;

    public string PathOf(string key) => _world.Assets.PathOf($"views/{key}.xml");

    /// <summary>Makes views on a worker before they are asked for. Their templates sleep, so that no frame is disturbed:
    /// what is left to do when a page opens is short.</summary>
    public Task Expect(IEnumerable<string> keys) => Task.Run(() =>
    {
        foreach (var key in keys) _world.Assets.Get<SceneObject>(key + ".prefab");
    });

    /// <summary>The template of a view, or none when there is no such file.
    /// What is written wrongly is a <see cref="ViewException"/>.</summary>
    public SceneObject? Read(string key) => File.Exists(PathOf(key)) ? Build(Parse(key), key) : null;

    public SceneObject Read(Stream xml, string key) => Build(Parse(xml, key), key);

    private XElement Parse(string key)
    {
        using var file = File.OpenRead(PathOf(key));
        return Parse(file, key);
    }

    private static XElement Parse(Stream xml, string key)
    {
        try
        {
            var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit };
            using var reader = XmlReader.Create(xml, settings, $"file:///content/views/{key}.xml");
            return XDocument.Load(reader, LoadOptions.SetLineInfo | LoadOptions.SetBaseUri).Root!;
        }
        catch (XmlException e)
        {
            throw new ViewException([new($"content/views/{key}.xml", e.LineNumber, e.LinePosition, e.Message)]);
        }
    }

    private SceneObject Build(XElement root, string key)
    {
        _depth++;
        _styles ??= Styles.Read(_world.Assets.PathOf("look/styles.xml"));
        try
        {
            var view = new ViewBuilder(_world, _styles, _classes, Options).Build(root, key[(key.LastIndexOf('/') + 1)..]);
            if (Options.Samples && _depth == 1) ViewBuilder.RemoveScreens(view);
            // Who reads a page is about to show it: its pictures come from disk while it is set up.
            if (!Options.Strict && _depth == 1 && !IsAhead) _world.Expect(view);
            return view;
        }
        finally { _depth--; }
    }
}
