/*
 * Finds objects and components below a given scene object and answers null where something is
 * missing, so callers must check the result. The component lookups first let Target resolve the
 * object and its path; Found then logs a miss, unless told to be quiet, and passes the value on.
 */
namespace Vantor.Client;

// Scene objects and their parts by path. What is missing costs a log line, unless the caller expects it.
public static partial class util
{
    public static SceneObject? Find(SceneObject? target, string path, bool isIgnoreNullLog = false) =>
        Found(target?.Find(path), "Find fail: " + path, isIgnoreNullLog);

    public static T? GetComponent<T>(SceneObject? val) where T : Component => GetComponent<T>(val, "");

    public static T? GetComponent<T>(SceneObject? val, string path, bool isIgnoreLog = false) where T : Component
    {
        // The quiet flag covers all three misses: no object, no such path, no such component.
        if (Target(val, path, isIgnoreLog) is not { } target) return null;
        return Found(target.Get<T>(), "GetComponent return null.", isIgnoreLog);
    }

    public static List<T>? GetComponents<T>(SceneObject? val, string path) where T : Component
    {
        if (Target(val, path, isQuiet: false) is not { } target) return null;
        // An empty list becomes null, so that nothing found has a single form.
        var all = target.Components.OfType<T>().ToList();
        return Found(all.Count > 0 ? all : null, "GetComponents return null.");
    }

    /// <summary>
    /// Adds only the component, not a missing object on the path; that gives null without a log
    /// line.
    /// </summary>
    public static T? GetOrAddComponent<T>(SceneObject? go, string path = "") where T : Component, new() =>
        Target(go, path, isQuiet: true)?.GetOrAdd<T>();

    public static void SetActiveFast(SceneObject? target, bool active)
    {
        if (target != null && target.ActiveSelf != active) target.SetActive(active);
    }

    public static Sprite? GetSpriteFast(Atlas? atlas, string name) => atlas?[name];

    private static SceneObject? Target(SceneObject? val, string path, bool isQuiet)
    {
        if (Found(val, "val is Null", isQuiet) is not { } root) return null;
        // An empty path means the object itself.
        return path.Length == 0 ? root : Found(root.Find(path), "trTarget is Null", isQuiet);
    }

    /// <summary>Logs the error when nothing was found.</summary>
    private static T? Found<T>(T? found, string error, bool isQuiet = false) where T : class
    {
        if (found == null && !isQuiet) Log.Error(error);
        return found;
    }
}
