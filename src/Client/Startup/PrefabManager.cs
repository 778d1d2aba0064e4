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
        long begun = Stopwatch.GetTimestamp();
        for (int i = 0; i < views.Count; i++)
        {
            yield return GlobalPoolManager.Get.ReserveAsync(UIResourceKeyAttribute.Of(views[i])!);
            if (Stopwatch.GetElapsedTime(begun).TotalSeconds < FrameShare) continue;
            title()?.ShowProgress(words, (float)(i + 1) / views.Count);
            yield return null;
            begun = Stopwatch.GetTimestamp();
        }
        title()?.HideProgress();
    }
}
