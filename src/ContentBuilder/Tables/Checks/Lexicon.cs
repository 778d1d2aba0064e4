using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Knows from all texts together which words of two languages stand for the same, and so how well a line of one language fits to the others.</summary>
public sealed partial class Lexicon
{
    /// <summary>In which of the texts a word stands, a bit for each.</summary>
    private sealed record Word(string Name, ulong[] In)
    {
        public int Count;
        public double Weight;
        public int IsIn(int text) => (int)(In[text >> 6] >> text & 1);
    }

    private readonly string[] _columns;
    private readonly Dictionary<string, Word>[] _known;   // by column
    private readonly Word[][][] _words;      // by column and text
    private readonly double[][] _lengths;    // against what is usual in that column, as logarithms

    public Lexicon(IReadOnlyList<SourceRow> texts, string[] columns)
    {
        _columns = columns;
        _known = [.. columns.Select(_ => new Dictionary<string, Word>())];
        _words = [.. columns.Select((column, c) => texts.Select((text, i) => Words(text[column]).Distinct().Select(w =>
        {
            if (!_known[c].TryGetValue(w, out var word)) _known[c][w] = word = new(w, new ulong[(texts.Count + 63) / 64]);
            word.In[i >> 6] |= 1UL << i;
            word.Weight = 1 / Math.Log(2 + ++word.Count);
            return word;
        }).ToArray()).ToArray())];
        _lengths = [.. columns.Select(column =>
        {
            var lengths = texts.Select(t => Math.Log(1 + t[column].Length)).ToArray();
            return lengths.Select(length => length - lengths.Average()).ToArray();
        })];
    }

    /// <summary>The words of a text that no other one of its column has, and of another column some do: mostly for all that it says, it was written in that.</summary>
    public (int Column, string[] Words) Foreign(int column, int text)
    {
        var own = _words[column][text];
        return Enumerable.Range(0, _columns.Length).Where(other => other != column).Select(other =>
        {
            bool Has(Word word) => _known[other].TryGetValue(word.Name, out var there) && there.Count > there.IsIn(text);
            var foreign = own.Where(w => w.Count == 1 && char.IsLetter(w.Name[0]) && Has(w)).Select(w => w.Name).ToArray();
            return (other, foreign.Length > 2 * own.Count(w => w.Count > 1 && !Has(w)) ? foreign : []);
        }).MaxBy(found => found.Item2.Length);
    }

    /// <summary>Texts no further apart than this that would fit far better to the rest of each other's rows.</summary>
    public IEnumerable<(int One, int Other)> Exchanged(int column, int apart, Func<int, int, bool> canBe)
    {
        // Only what hardly fits where it stands can have come from elsewhere.
        var strange = Enumerable.Range(0, _words[column].Length).Where(i => Fit(column, i, i, i, i) < .2).ToList();
        for (int i = 0; i < strange.Count; i++)
            for (int j = i + 1; j < strange.Count && strange[j] - strange[i] <= apart; j++)
                if (canBe(strange[i], strange[j]) && Gain(column, strange[i], strange[j]) > .21) yield return (strange[i], strange[j]);
    }

    /// <summary>How much better two texts of a column would fit if they changed places.</summary>
    public double Gain(int column, int one, int other) =>
        Fit(column, one, other, one, other) + Fit(column, other, one, one, other) - Fit(column, one, one, one, other) - Fit(column, other, other, one, other);

    /// <summary>How well the text of a column fits to the other columns of a row: from about 0, nothing in common, to 1.</summary>
    /// <param name="not">these rows don't count as witnesses</param>
    private double Fit(int column, int text, int row, int not, int norThis)
    {
        double fit = 0, length = 0;
        for (int other = 0; other < _columns.Length; other++)
            if (other != column)
            {
                fit += Common(_words[column][text], _words[other][row], not, norThis);
                length += _lengths[other][row];
            }
        return fit / (_columns.Length - 1) - .2 * Math.Min(1.5, Math.Abs(_lengths[column][text] - length / (_columns.Length - 1)));
    }

    /// <summary>How much of what these words tell the others tell, too, and the other way round. Rare ones say more.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]   // asked millions of times within the second that a build takes
    private static double Common(Word[] words, Word[] others, int not, int norThis)
    {
        double told = 0, all = .01, otherTold = 0, otherAll = .01;
        Span<double> best = stackalloc double[others.Length];
        foreach (var word in words)
        {
            double most = 0;
            for (int i = 0; i < others.Length; i++)
                if (Kinship(word, others[i], not, norThis) is > 0 and var kinship) (most, best[i]) = (Math.Max(most, kinship), Math.Max(best[i], kinship));
            told += word.Weight * most;
            all += word.Weight;
        }
        for (int i = 0; i < others.Length; i++) (otherTold, otherAll) = (otherTold + others[i].Weight * best[i], otherAll + others[i].Weight);
        return (told / all + otherTold / otherAll) / 2;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double Kinship(Word one, Word other, int not, int norThis)
    {
        if (one.Count == 1 || other.Count == 1) return 0;   // what is said once has no witness
        int ones = one.Count, others = other.Count, both = 0;
        Leave(not);
        if (not != norThis) Leave(norThis);
        if (ones == 0 || others == 0) return 0;
        for (int i = 0; i < one.In.Length; i++) both += BitOperations.PopCount(one.In[i] & other.In[i]);
        return both == 0 ? 0 : both / Math.Sqrt((double)ones * others) * both / (both + .5);

        void Leave(int text)
        {
            int hasOne = one.IsIn(text), hasOther = other.IsIn(text);
            (ones, others, both) = (ones - hasOne, others - hasOther, both - (hasOne & hasOther));
        }
    }

    /// <summary>The beginnings of words, numbers and signs. Where no blanks part the words, each two letters.</summary>
    private static IEnumerable<string> Words(string text)
    {
        foreach (Match sign in Sign().Matches(text)) yield return sign.Value;
        foreach (Match match in Letters().Matches(Tag().Replace(text, " ").ToLowerInvariant()))
            if (match.Value is var word && word[0] < 'ʰ') yield return word.Length > 6 ? word[..6] : word;
            else if (word.Length == 1) yield return word;
            else for (int i = 1; i < word.Length; i++) yield return word[(i - 1)..(i + 1)];
    }

    [GeneratedRegex(@"\{\d|\d+|<color[^>]*>|[!?！？:：]|\.\.\.|…|\n")] private static partial Regex Sign();
    [GeneratedRegex("<[^>]*>")] private static partial Regex Tag();
    [GeneratedRegex(@"\p{L}+")] private static partial Regex Letters();
}
