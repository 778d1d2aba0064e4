using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Can the game load each view, and does it hold what its screen's class and the lessons over it need?</summary>
public static class ViewRules
{
    /// <summary>Needs all that views show: atlases, puppets and sounds. The texts that they name are checked with the texts.</summary>
    public static void Check(Workshop shop)
    {
        string texts = Path.Combine(shop.Source, "texts");
        var sources = shop.All.Where(file => !file.StartsWith(texts, StringComparison.Ordinal));
        shop.Check("views", sources, () => CheckAll(shop, View.All(shop)));
    }

    public static void CheckAll(Workshop shop, List<View> views)
    {
        Names(shop, views);
        Fields(views);
        CloseButtons(views);
        Loading(shop, views);
        Played(shop, views);
        Lessons(views);
    }

    private static void Names(Workshop shop, List<View> views)
    {
        foreach (var twins in views.GroupBy(view => Path.GetFileName(view.Key)))
        {
            foreach (var twin in twins.Skip(1))
                twin.Report(twin.Root, $"'{twins.First().Key}' has the same name; views need names of their own");
        }

        foreach (var screen in typeof(UIManager).Assembly.GetTypes())
        {
            if (!screen.IsDefined(typeof(UIResourceKeyAttribute), inherit: false)) continue;
            var key = UIResourceKeyAttribute.Of(screen);
            if (key != null && !views.Exists(view => view.Key == key))
                shop.Report($"content/views/{key}.xml", 1, 1, $"{screen.Name} opens this view, which is missing");
        }
    }

    /// <summary>Of two elements for one field the first would be lost; a field for many says so by "[]".</summary>
    private static void Fields(List<View> views)
    {
        foreach (var view in views)
        {
            var taken = new HashSet<(string Name, XElement? Owner)>();
            foreach (var field in view.Root.Descendants().Attributes("field"))
            {
                var owner = field.Parent!.Ancestors().FirstOrDefault(e => e.Attribute("class") != null);
                foreach (var name in field.Value.Split(',', StringSplitOptions.TrimEntries))
                {
                    if (!name.Contains('[') && !taken.Add((name, owner))) view.Report(field, $"{name} has an element already");
                }
            }
        }
    }

    /// <summary>An X that does nothing. Views without a class, as in the gallery, only show how things look.</summary>
    private static void CloseButtons(List<View> views)
    {
        foreach (var view in views.Where(view => view.Root.Attribute("class") != null))
        {
            foreach (var button in view.Root.Descendants("Button").Where(e => (string?)e.Attribute("style") == "close"))
            {
                bool doesSomething = button.Attribute("click") != null || button.Attribute("field") != null;
                if (doesSomething) continue;
                view.Report(button, "this button closes nothing: it needs a click, or a field for the code that gives it one");
            }
        }
    }

    /// <summary>Each view is loaded as the game does it. What it can't read, the loader tells with its line.</summary>
    private static void Loading(Workshop shop, List<View> views)
    {
        using var world = new World { Assets = new AssetStore(shop.Output) };
        var loader = new Engine.Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true } };
        foreach (var view in views)
        {
            try
            {
                var root = loader.Read(new MemoryStream(Encoding.UTF8.GetBytes(view.Text)), view.Key);
                foreach (var component in root.GetAll<Component>()) Elements(view, component);
                root.Destroy();
            }
            catch (ViewException e)
            {
                foreach (var problem in e.Problems) shop.Report(problem.File, problem.Line, problem.Column, problem.Text);
            }
        }
    }

    /// <summary>
    /// A field such as "Label _title = null!" gets its element from the view; without one the screen fails as soon as it
    /// is used. [NotCloned] fields are the code's own, and what a view leaves out on purpose it names in a comment.
    /// </summary>
    private static void Elements(View view, Component component)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        bool isOfOtherView = !view.Text.Contains(component.GetType().Name);   // which this one uses as a part
        if (isOfOtherView) return;

        var nullability = new NullabilityInfoContext();
        for (var type = component.GetType(); type.Assembly == typeof(UIManager).Assembly; type = type.BaseType!)
        {
            foreach (var field in type.GetFields(Own))
            {
                bool isElement = field.FieldType == typeof(SceneObject) || field.FieldType.IsAssignableTo(typeof(Component));
                bool isOfCode = field.IsDefined(typeof(NotClonedAttribute)) || field.IsDefined(typeof(CompilerGeneratedAttribute));
                if (!isElement || isOfCode || field.GetValue(component) != null) continue;

                bool isNeeded = nullability.Create(field).WriteState == NullabilityState.NotNull;
                if (isNeeded && !view.Text.Contains(field.Name))
                    view.Report(view.Root, $"nothing here is the {field.Name} that {type.Name} needs");
            }
        }
    }

    /// <summary>Clips, effects and music that the code plays, and effects that clips play.</summary>
    private static void Played(Workshop shop, List<View> views)
    {
        var clips = views.SelectMany(view => view.Root.Descendants("Clip").Attributes("name")).Select(name => name.Value);
        var sounds = Directory.EnumerateFiles(Path.Combine(shop.Output, "sound"), "*.ogg", SearchOption.AllDirectories);
        var known = clips.Concat(sounds.Select(file => Path.GetFileNameWithoutExtension(file))).ToHashSet();

        foreach (var name in CodeNames.In(shop, "WaitAnimation|Play|PlayFx"))
        {
            if (MissingSound(name.Text) is { } problem) name.Report(problem);
        }

        foreach (var view in views)
        {
            var played = view.Root.Descendants("Event").Where(e => (string?)e.Attribute("call") is "PlayFX" or "PlayByCall");
            foreach (var sound in played.Attributes("text"))
            {
                if (MissingSound(sound.Value) is { } problem) view.Report(sound, problem);
                var owner = sound.Parent!.Parent!.Parent!;
                if (owner != view.Root && owner.Element("play_sound") == null)
                    view.Report(sound, "nobody would hear this: the clip's object needs a <play_sound/>");
            }
        }

        string? MissingSound(string name) =>
            known.Contains(name.Replace(".wav", "")) ? null : $"there is no clip or sound \"{name}\"{Spelling.Suggest(name, known)}";
    }

    /// <summary>A lesson lights up something that is there, and each of its steps can be left.</summary>
    private static void Lessons(List<View> views)
    {
        var names = views.SelectMany(view => view.Root.Descendants().Attributes("name")).Select(name => name.Value).ToHashSet();
        names.UnionWith(views.Select(view => Path.GetFileName(view.Key)));

        foreach (var view in views)
        {
            foreach (var step in view.Root.Descendants().Where(e => (string?)e.Attribute("class") == "TutorialShade"))
            {
                bool canBeLeft = step.DescendantsAndSelf().Attributes("click").Any();
                if (!canBeLeft) view.Report(step, "nobody could leave this step: it, or its spot, needs a click");
            }

            foreach (var light in view.Root.Descendants().Attributes("On"))
            {
                // "Hud_Lobby/Mission" is a class and the way to a thing on its screen.
                var lost = light.Value.Split('/').Skip(1).FirstOrDefault(name => !names.Contains(name));
                if (lost != null) view.Report(light, $"nothing in the views is called \"{lost}\"{Spelling.Suggest(lost, names)}");
            }
        }
    }
}
