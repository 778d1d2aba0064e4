using System.Diagnostics;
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
        foreach (var type in (Type[])[typeof(MessageBoxConfirm), typeof(MessageBoxToast), typeof(CommonLockPopup), typeof(CommonPopupLockPacket), typeof(CommonPopupLockUI)]) Templates.Register(type);
    }

    /// <summary>False when it does not come to pass; a slow machine gets much time for it.</summary>
    public bool Until(Func<bool> done)
    {
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < 120; Thread.Sleep(1)) { if (done()) return true; World.Step(0.001); }
        return done();
    }

    public void Dispose() { World.Dispose(); Directory.Delete(_folder, true); }
}

public static class Templates
{
    /// <summary>Makes a template with an object for every part that the screen's class names.</summary>
    public static void Register(Type type)
    {
        var template = new SceneObject("template");
        var view = template.Add((Component)Activator.CreateInstance(type)!);
        template.Add<ClipPlayer>();
        for (var t = type; t != typeof(UIBasePopup) && t != typeof(UIViewController); t = t.BaseType!)
            foreach (var f in t.GetFields(System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.DeclaredOnly))
            {
                object? part = f.FieldType == typeof(SceneObject) ? new SceneObject(f.Name, template)
                    : f.FieldType.IsSubclassOf(typeof(Component)) && !f.FieldType.IsAbstract ? new SceneObject(f.Name, template).Add((Component)Activator.CreateInstance(f.FieldType)!)
                    : f.FieldType == typeof(SceneObject[]) ? new[] { new SceneObject("0", template), new SceneObject("1", template) }
                    : f.FieldType == typeof(Label[]) ? new[] { new SceneObject("a", template).Add<Label>(), new SceneObject("b", template).Add<Label>() } : null;
                if (part != null) f.SetValue(view, part);
            }
        GlobalPoolManager.Get.RegisterGameObjectPool(UIResourceKeyAttribute.Of(type)!, template, 1);
    }
}
