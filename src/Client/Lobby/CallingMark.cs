namespace Vantor.Client;

/// <summary>
/// A mark on something that waits for the player. What costs nothing may call in red, and of all that are shown
/// only the most urgent one does. The next ones wait in gold, and the rest until these are seen to:
/// where everything calls, nothing does.
/// </summary>
public sealed class CallingMark : Component
{
    private sealed class InSight : List<CallingMark>;

    /// <summary>How many marks of the hall wait in gold at once.</summary>
    private const int Waiting = 2;

    /// <summary>Which mark of the hall comes first: 1 before 2. Inside what the player has opened it is 0, and each one shows.</summary>
    public int Rank { get; set; }
    /// <summary>What asks for a video, or is only new, never calls in red.</summary>
    public bool IsFree { get; set; } = true;

    protected override void OnEnabled()
    {
        World.Service<InSight>().Add(this);
        Refresh();
    }

    protected override void OnDisabled()
    {
        World.Service<InSight>().Remove(this);
        Refresh();
    }

    public void Show(bool on, bool isFree = true)
    {
        IsFree = isFree;
        Object.SetActive(on);
        Refresh();
    }

    private void Refresh()
    {
        if (UIManager.InstanceOrNone == null) return;

        var marks = World.Service<InSight>();
        var first = marks.Where(mark => mark.IsFree).MinBy(mark => mark.Rank);
        var next = marks
            .Where(mark => mark != first && mark.Rank > 0)
            .OrderByDescending(mark => mark.IsFree)
            .ThenBy(mark => mark.Rank)
            .Take(Waiting)
            .ToList();

        foreach (var mark in marks)
        {
            var image = mark.Object.Get<Image>()!;
            image.SetSprite("Atlas_Common", mark == first ? "mark" : "diamond");
            image.Enabled = mark == first || mark.Rank == 0 || next.Contains(mark);
        }
    }
}
