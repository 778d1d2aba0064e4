namespace Vantor.Model;

/// <summary>How the cells of a column stand to those of other rows. The content builder refuses the cell that falls out of line: most often it was copied from the row above.</summary>
/// <param name="among">only rows that hold the same in this column are compared; without it all are</param>
[AttributeUsage(AttributeTargets.Property, AllowMultiple = true)]
public abstract class AmongRowsAttribute(string among) : Attribute
{
    /// <summary>The rows of one sheet, where a table has several.</summary>
    public const string Sheet = "sheet";

    public string Among => among;
}

/// <summary>No other row holds the same: a name, a picture, a mission of one's own. "-1" or nothing may repeat.</summary>
public sealed class OwnAttribute(string among = "") : AmongRowsAttribute(among)
{
    /// <summary>Rows that hold the same in this column are one thing, such as the grades of a snack, and may repeat it.</summary>
    public string Of { get; set; } = "";
}

/// <summary>All these rows hold the same: the grades of a thing its name, the missions of a kind their reset.</summary>
public sealed class SharedAttribute(string among) : AmongRowsAttribute(among);

/// <summary>The rows of a sheet are a ladder: the number, or the first amount of the items, rises or falls from row to row, and never by leaps.</summary>
public sealed class LadderAttribute(string among = "") : AmongRowsAttribute(among)
{
    /// <summary>Rows that follow each other may hold the same.</summary>
    public bool MayRest { get; set; }

    /// <summary>It never falls; without this, most of its steps say which way it goes.</summary>
    public bool Rises { get; set; }

    /// <summary>In a cell of several lines, the word before the number.</summary>
    public string Word { get; set; } = "";

    /// <summary>A sheet may also be no ladder at all: only where one single row is out of line, it is wrong.</summary>
    public bool Perhaps { get; set; }
}

/// <summary>No value stands alone, far above or below those of the other rows.</summary>
public sealed class NearAttribute(string among = "") : AmongRowsAttribute(among);

/// <summary>The text goes with that of the other column: its key ends like the other's, and it is the longer one.</summary>
public sealed class DescribesAttribute(string name) : AmongRowsAttribute("")
{
    public string Name => name;
}

/// <summary>What is named here has the row's own id in its name, such as the picture equip_rain_cape of the piece rain_cape.</summary>
public sealed class AfterIdAttribute() : AmongRowsAttribute("");

/// <summary>Each row is there for others to name, in cells that say so by <see cref="NamesAttribute"/>. One that nobody names was forgotten somewhere.</summary>
public sealed class NamedAttribute() : AmongRowsAttribute("");
