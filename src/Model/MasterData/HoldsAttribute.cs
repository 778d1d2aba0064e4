namespace Vantor.Model;

/// <summary>What the cells of a column hold, beyond their type. The content builder checks each cell by it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public abstract class HoldsAttribute : Attribute
{
    /// <summary>A row may do without: "-1", or no cell at all, says so. The game then reads the member's default.</summary>
    public bool OrNone { get; set; }
}

/// <summary>The key of a text.</summary>
public sealed class TextKeyAttribute : HoldsAttribute;

/// <summary>A time in a column of text.</summary>
public sealed class TimeAttribute : HoldsAttribute;

/// <summary>One of the small languages of cells.</summary>
/// <param name="reader">the method of <see cref="DslUtil"/> that reads it</param>
public class WrittenAttribute(string reader) : HoldsAttribute
{
    public string Reader => reader;
}

/// <summary>What is given, such as 타입:골드,아이디:0,수량:500</summary>
public class ItemsAttribute() : WrittenAttribute(nameof(DslUtil.ReadItemForm));

/// <summary>What is taken. A price that is none says "-1": one left out was forgotten, and the thing would be free.</summary>
public sealed class PriceAttribute : ItemsAttribute;

/// <summary>What is shown of a reward beforehand, such as 타입:골드,아이디:0,최소:100,최대:300</summary>
/// <param name="reward">the column that holds the reward itself</param>
public sealed class ItemsShownAttribute(string reward = "") : WrittenAttribute(nameof(DslUtil.ReadViewForm))
{
    public string Reward => reward;
}

/// <summary>A row of another table, or several with ";" or "," between them.</summary>
[AttributeUsage(AttributeTargets.Property, AllowMultiple = true)]
public sealed class NamesAttribute(Type row, string column = "Id") : HoldsAttribute
{
    public Type Row => row;
    public string Column => column;

    /// <summary>A keyword that the named row has to have: an ad pays for one kind of thing.</summary>
    public string Kind { get; set; } = "";
}

/// <summary>The end of a sheet's name.</summary>
[AttributeUsage(AttributeTargets.Property, AllowMultiple = true)]
public sealed class NamesSheetAttribute(string start) : HoldsAttribute
{
    public string Start => start;
}

/// <summary>A view or a large picture.</summary>
/// <param name="source">the file below content/ that makes it; {0} stands for the cell</param>
public sealed class NamesFileAttribute(string source) : HoldsAttribute
{
    public string Source => source;
}
