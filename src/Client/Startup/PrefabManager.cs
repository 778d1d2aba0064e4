using System.Collections;
using System.Diagnostics;

namespace Vantor.Client;

/// <summary>Puts the views of a list into their pools, a few each frame, so that the picture keeps moving.</summary>
public static class PrefabManager
{
    private const double FrameShare = .008;

    /// <param name="title">shows how far it is; none while it has something else to tell</param>
    public static IEnumerator PreLoading(IReadOnlyList<Type> views, Func<Intro_Root?> title)
    {
        var words = Languages.Say("오브젝트 로드중...", "Object Loading...");
        title()?.ShowProgress(words, 0);

        var keys = views.Select(view => UIResourceKeyAttribute.Of(view)!).ToList();
        var world = World.Current;
        if (world.ServiceOrNone<Views>() is { } made) yield return world.Outside(made.Expect(keys));

        long begun = Stopwatch.GetTimestamp();
        for (int i = 0; i < keys.Count; i++)
        {
            yield return GlobalPoolManager.Get.ReserveAsync(keys[i]);
            if (Stopwatch.GetElapsedTime(begun).TotalSeconds < FrameShare) continue;
            title()?.ShowProgress(words, (float)(i + 1) / keys.Count);
            yield return null;
            begun = Stopwatch.GetTimestamp();
        }
        title()?.HideProgress();
    }
}
