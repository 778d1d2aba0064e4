namespace Vantor.Client;

/// <summary>
/// A mark on something that waits for the player. Of all marks in the hall only the most urgent one is red, the next
/// two are gold, and the others stay hidden until these are seen to: where everything calls, nothing does.
/// </summary>
public sealed class CallingMark : Component
{
    private sealed class InSight : List<CallingMark>;

    /// <summary>How many marks of the hall are gold at once.</summary>
    private const int GoldMarks = 2;

    /// <summary>Which mark of the hall comes first: 1 before 2. Inside what the player has opened it is 0, and each one shows.</summary>
    public int Rank { get; set; }

    /// <summary>What asks for a video, or is only new, is never marked in red.</summary>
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
        var red = marks.Where(mark => mark.IsFree).MinBy(mark => mark.Rank);
        var gold = marks
            .Where(mark => mark != red && mark.Rank > 0)
            .OrderByDescending(mark => mark.IsFree)
            .ThenBy(mark => mark.Rank)
            .Take(GoldMarks)
            .ToList();

        foreach (var mark in marks)
        {
            var image = mark.Object.Get<Image>()!;
            image.SetSprite("Atlas_Common", mark == red ? "mark" : "diamond");
            image.Enabled = mark == red || mark.Rank == 0 || gold.Contains(mark);
        }
    }
}
