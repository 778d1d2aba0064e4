namespace Vantor.Client;

/// <summary>A mark on something that waits for the player. Of all that are shown, only the most urgent one calls in red; the others wait in gold.</summary>
public sealed class CallingMark : Component
{
    private sealed class Shown { public readonly List<CallingMark> Marks = []; }

    /// <summary>Which one calls first: 1 before 2. Without a rank it never calls.</summary>
    public int Rank { get; set; } = int.MaxValue;

    protected override void OnEnabled() { var marks = World.Service<Shown>().Marks; marks.Add(this); Refresh(marks); }
    protected override void OnDisabled() { var marks = World.Service<Shown>().Marks; marks.Remove(this); Refresh(marks); }

    private static void Refresh(List<CallingMark> marks)
    {
        if (UIManager.InstanceOrNone == null) return;
        var first = marks.MinBy(mark => mark.Rank);
        foreach (var mark in marks) mark.Object.Get<Image>()!.SetSprite("Atlas_Common", mark == first && mark.Rank < int.MaxValue ? "mark" : "diamond");
    }
}
