namespace Vantor.Client;

/// <summary>A mark on something that waits for the player. What costs nothing may call in red, and of all that are shown only the most urgent one does; the others wait in gold.</summary>
public sealed class CallingMark : Component
{
    private sealed class Shown { public readonly List<CallingMark> Marks = []; }

    /// <summary>Which one calls first: 1 before 2. Without a rank it never calls.</summary>
    public int Rank { get; set; } = int.MaxValue;
    private bool _isFree = true;

    protected override void OnEnabled() { var marks = World.Service<Shown>().Marks; marks.Add(this); Refresh(marks); }
    protected override void OnDisabled() { var marks = World.Service<Shown>().Marks; marks.Remove(this); Refresh(marks); }

    /// <summary>Shows the mark. What asks for a video, or is only new, waits in gold.</summary>
    public void Show(bool on, bool isFree = true)
    {
        _isFree = isFree;
        Object.SetActive(on);
        Refresh(World.Service<Shown>().Marks);
    }

    private static void Refresh(List<CallingMark> marks)
    {
        if (UIManager.InstanceOrNone == null) return;
        var first = marks.Where(mark => mark._isFree && mark.Rank < int.MaxValue).MinBy(mark => mark.Rank);
        foreach (var mark in marks) mark.Object.Get<Image>()!.SetSprite("Atlas_Common", mark == first ? "mark" : "diamond");
    }
}
