using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>One view while it is made: the values that it writes, what is wrong with them, and what has to wait
/// until all objects are there.</summary>
internal sealed class ViewDraft(World world, ViewOptions options)
{
    private readonly List<ViewProblem> _problems = [];
    private readonly List<Action> _later = [];
    private readonly ViewValues _values = new(world);

    public World World => world;
    public ViewOptions Options => options;

    /// <summary>In a repeated element {n} is the number of the copy.</summary>
    public int Copy { get; set; }

    public string Value(XAttribute a) => a.Value.Contains("{n}") ? a.Value.Replace("{n}", Copy.ToString()) : a.Value;
    public object? Convert(string text, Type type) => _values.Convert(text, type);
    public T Convert<T>(string text) => (T)Convert(text, typeof(T))!;

    /// <summary>Does something with a value; one that can't be read becomes a problem.</summary>
    public void Try(XAttribute a, Action<string> set)
    {
        _values.Missing = text =>
        {
            if (options.Strict) Wrong(a, text);
            else Log.Warning(ViewProblem.At(a, text).ToString());
        };
        try { set(Value(a)); }
        catch (FormatException e) { Wrong(a, e.Message); }
    }

    public void Wrong(XObject at, string text) => Wrong(ViewProblem.At(at, text));
    public void Wrong(ViewProblem problem) => _problems.Add(problem);

    public void Later(Action work) => _later.Add(work);

    /// <exception cref="ViewException">Something was wrong.</exception>
    public void Finish()
    {
        foreach (var work in _later) work();
        if (_problems.Count > 0) throw new ViewException(_problems);
    }
}
