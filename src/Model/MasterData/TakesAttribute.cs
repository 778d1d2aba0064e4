namespace Vantor.Model;

/// <summary>
/// Which numbers a column takes; the content builder refuses all others. A column without this attribute takes those from 0 on.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TakesAttribute(int from, int to = int.MaxValue) : Attribute
{
    /// <summary>-1 stands for none, or for no limit.</summary>
    public bool OrNone { get; set; }

    public bool Fits(double number)
    {
        bool isNone = OrNone && number == -1;
        return isNone || (number >= from && number <= to);
    }

    public override string ToString()
    {
        string numbers = to == int.MaxValue ? $"a number from {from} on" : $"a number from {from} to {to}";
        return OrNone ? numbers + ", or -1 for none" : numbers;
    }
}
