namespace Vantor.Model;

/// <summary>Which numbers a column takes. One that says nothing takes those from 0 on. The content builder refuses the others.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TakesAttribute(int from, int to = int.MaxValue) : Attribute
{
    /// <summary>-1 stands for none, or for no limit.</summary>
    public bool OrNone { get; set; }

    public bool Fits(double number) => number >= from && number <= to || OrNone && number == -1;

    public override string ToString()
    {
        string numbers = to == int.MaxValue ? $"a number from {from} on" : $"a number from {from} to {to}";
        return OrNone ? numbers + ", or -1 for none" : numbers;
    }
}
