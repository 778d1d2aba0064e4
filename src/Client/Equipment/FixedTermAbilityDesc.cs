/*
 * Fills one row of option text: Setup switches the row on, writes the option's raw Target as its
 * type and takes the sentence from Words, which can also be called without a row.
 */
namespace Vantor.Client;

/// <summary>Says in words what an option of a gem does.</summary>
public sealed class FixedTermAbilityDesc : Component
{
    private SceneObject _active = null!;
    private Label _type = null!, _abilityDesc = null!;

    public void Setup(EquipmentOptionData optionData)
    {
        _active.SetActive(true);
        _type.Text = optionData.Target;
        _abilityDesc.Text = Words(optionData);
    }

    public static string Words(EquipmentOptionData? option)
    {
        if (option == null) return "";
        var target = StringHelper.GetString("STRING_KEY_" + option.Target);
        // DescString picks the sentence; the localized target and DefaultValue are its two
        // arguments, in that order.
        return StringHelper.GetStringFormat(option.DescString + "_Basic", target, option.DefaultValue);
    }
}
