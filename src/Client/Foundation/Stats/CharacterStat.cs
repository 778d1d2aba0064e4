using System.Globalization;

namespace Vantor.Client;

/// <summary>A line with a stat's name and value, and what changed since before.</summary>
public sealed class CharacterStat : Component
{
    private Label _stat = null!;
    private Label? _value;
    private SceneObject? _arrow;

    /// <summary>The value, and by how much it changed.</summary>
    public string format { get; set; } = "{0}(+{1})";
    /// <summary>The text key of a stat's name.</summary>
    public string statFormat { get; set; } = "스탯표기_{0}_일반";

    private static string Word(EquipmentBasicStatusType stat) => EnumUtil.GetDescription(stat) ?? "";

    private string NameOf(string stat) =>
        StringHelper.GetString(string.Format(CultureInfo.InvariantCulture, statFormat, stat));

    public void SetupInit(EquipmentBasicStatusType stat, int value) => SetupInit(Word(stat), value);

    public void SetupInit(string stat, int value)
    {
        _stat.Text = NameOf(stat);
        _value!.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A stat of somebody who is not there.</summary>
    public void SetupNone(EquipmentBasicStatusType stat) => SetupNone(Word(stat));

    public void SetupNone(string stat)
    {
        Setup(stat, value: 0, beforeValue: 0);
        _value!.Text = "-";
    }

    /// <param name="beforeValue">-1 when there is nothing to compare with</param>
    public void Setup(EquipmentBasicStatusType stat, int value, int beforeValue = -1) => Setup(Word(stat), value, beforeValue);

    public void Setup(string stat, int value, int beforeValue = -1)
    {
        SetupInit(stat, value);
        bool hasChanged = beforeValue != -1 && beforeValue != value;
        if (hasChanged) _value!.Text = string.Format(CultureInfo.InvariantCulture, format, value, value - beforeValue);
        _arrow?.SetActive(beforeValue < value);
    }

    /// <summary>Name and value in one text.</summary>
    public void SetupSingleText(EquipmentBasicStatusType stat, int value, string colorFormat) =>
        SetupSingleText(Word(stat), value, colorFormat);

    public void SetupSingleText(string stat, int value, string colorFormat) =>
        _stat.Text = NameOf(stat) + " " + string.Format(CultureInfo.InvariantCulture, colorFormat, value);

    public void Setup_UpgradeStat(int value)
    {
        if (value > 0) _value!.Text += $"<color='#15ff00'> +{value}</color>";
    }

    public void Setup_UpgradeStatUsingKey(int value)
    {
        if (value > 0) _value!.Text = StringHelper.GetStringFormat("캐릭터스킨_증가스탯", value);
    }
}

/// <summary>One line of a comparison: the stat, what changed, and the object that shows or hides both.</summary>
public sealed class StatText : IOwnedData
{
    public Label? _changeStat { get; set; }
    public SceneObject? _obj { get; set; }
    public CharacterStat? _stat { get; set; }
}
