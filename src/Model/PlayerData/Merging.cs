namespace Vantor.Model;

/// <summary>How a record from an answer joins a list that is shown in its order.</summary>
public static class Merging
{
    /// <summary>
    /// Takes the place of the record with the same key, or comes last. One that is gone takes the old one away and is not
    /// kept itself.
    /// </summary>
    public static void Merge<T, TKey>(this List<T> list, T incoming, Func<T, TKey> key, bool isGone = false)
    {
        var wanted = key(incoming);
        var at = list.FindIndex(held => EqualityComparer<TKey>.Default.Equals(key(held), wanted));
        bool isKnown = at >= 0;

        if (isGone)
        {
            if (isKnown) list.RemoveAt(at);
            return;
        }

        if (isKnown) list[at] = incoming;
        else list.Add(incoming);
    }
}
