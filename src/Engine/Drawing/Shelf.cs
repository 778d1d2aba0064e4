namespace Vantor.Engine;

/// <summary>All pixels of a world that are in memory. What is on the screen stays; of the rest, what was seen last stays
/// as long as there is room.</summary>
internal sealed class Shelf : IDisposable
{
    private readonly HashSet<PixelCopy> _copies = [];

    /// <summary>Counts the pictures of the screen.</summary>
    public int Frame { get; private set; }

    public long Bytes
    {
        get { lock (_copies) return _copies.Sum(copy => copy.Bytes); }
    }

    public void Add(PixelCopy copy)
    {
        lock (_copies) _copies.Add(copy);
    }

    /// <param name="room">Bytes for what is not on the screen.</param>
    public void Begin(long room)
    {
        const int framesBetween = 30;
        Frame++;
        if (Frame % framesBetween != 0) return;

        lock (_copies)
        {
            long unseen = 0;
            foreach (var copy in _copies)
                if (IsUnseen(copy)) unseen += copy.Bytes;
            if (unseen <= room) return;

            var lastSeenFirst = _copies.Where(IsUnseen).OrderByDescending(copy => copy.LastFrame).ToArray();
            foreach (var copy in lastSeenFirst)
            {
                room -= copy.Bytes;
                if (room >= 0) continue;
                copy.LetGo();
                _copies.Remove(copy);
            }
        }
    }

    private bool IsUnseen(PixelCopy copy) => Frame - copy.LastFrame > 2;

    public void Dispose()
    {
        lock (_copies)
            foreach (var copy in _copies) copy.LetGo();
    }
}
