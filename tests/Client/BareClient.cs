/*
 * Gives client tests a world that runs without real screens or assets. The constructor points the
 * world at a temporary folder, creates the interface and registers a template for each dialog and
 * lock. Templates builds these by reflection, filling the fields of a screen class with empty
 * parts. Tests then drive the world through Until and dispose of the client at the end.
 */
using System.Diagnostics;
using System.Reflection;
using Vantor.Engine;

namespace Vantor.Client.Tests;

/// <summary>A world with an interface, a device folder of its own and the dialogs and locks as bare templates.</summary>
public sealed class BareClient : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("client").FullName;
    public World World { get; } = new();
    public UIManager UI { get; }

    public BareClient()
    {
        World.Device = new Device(_folder);
        World.Assets = new AssetStore(_folder);
        UI = UIManager.Create(World);
        Type[] screens =
        [
            typeof(MessageBoxConfirm), typeof(MessageBoxToast),
            typeof(CommonLockPopup), typeof(CommonPopupLockPacket), typeof(CommonPopupLockUI),
        ];
        foreach (var screen in screens) Templates.Register(screen);
    }

    /// <summary>False when it does not come to pass; a slow machine gets much time for it.</summary>
    public bool Until(Func<bool> done)
    {
        // The limit is 120 seconds of real time, whatever the world's own clock says. The
        // condition is tested before the first step, so one that already holds returns true
        // without moving the world.
        long start = Stopwatch.GetTimestamp();
        while (!done())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > 120) return false;
            World.Step(0.001);
            Thread.Sleep(1);
        }
        return true;
    }

    public void Dispose()
    {
        // The device and the asset store were given this folder, so the world goes before the
        // folder is deleted.
        World.Dispose();
        Directory.Delete(_folder, true);
    }
}

public static class Templates
{
    /// <summary>Makes a template with an object for every part that the screen's class names.</summary>
    public static void Register(Type type)
    {
        var template = new SceneObject("template");
        var view = template.Add((Component)Activator.CreateInstance(type)!);
        template.Add<ClipPlayer>();
        // Reflection does not return a base class's private fields through a derived type, so each
        // class is visited by itself. The type must descend from one of the two classes named
        // here, or the walk runs past the last base into null.
        for (var t = type; t != typeof(UIBasePopup) && t != typeof(UIViewController); t = t.BaseType!)
        {
            foreach (var field in t.GetFields(Own))
            {
                if (Part(field, template) is { } part) field.SetValue(view, part);
            }
        }
        GlobalPoolManager.Get.RegisterGameObjectPool(UIResourceKeyAttribute.Of(type)!, template, 1);
    }

    private const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Makes the part for one field, or null for a type not handled here, which leaves the field as
    /// the constructor set it. Arrays get two entries.
    /// </summary>
    private static object? Part(FieldInfo field, SceneObject template)
    {
        SceneObject New(string name) => new(name, template);

        var type = field.FieldType;
        if (type == typeof(SceneObject)) return New(field.Name);
        if (type == typeof(SceneObject[])) return new[] { New("0"), New("1") };
        if (type == typeof(Label[])) return new[] { New("a").Add<Label>(), New("b").Add<Label>() };
        // An abstract component cannot be instantiated, so its field is left alone.
        bool isPart = type.IsSubclassOf(typeof(Component)) && !type.IsAbstract;
        return isPart ? New(field.Name).Add((Component)Activator.CreateInstance(type)!) : null;
    }
}
