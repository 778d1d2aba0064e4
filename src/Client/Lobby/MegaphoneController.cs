namespace Vantor.Client;

/// <summary>What other players achieved, waiting for its turn on the lobby's ticker.</summary>
public sealed class MegaphoneController
{
    public const int MaxText = 255;

    private readonly Queue<string> _textList = [];

    /// <summary>A line too many is dropped: nobody would wait for it.</summary>
    public void AddText(string text)
    {
        if (_textList.Count < MaxText) _textList.Enqueue(text);
    }

    /// <summary>The oldest line, which then is gone.</summary>
    public string? GetText() => _textList.TryDequeue(out var text) ? text : null;

    public static string GetNickNameColor(string nickname) => Coloured(Markup.Escape(nickname), "67f6ff");

    public static string GetEquipColorName(EquipmentData equipment)
    {
        var name = StringHelper.GetString(equipment.Name);
        return equipment.Grade switch
        {
            EquipmentGrade.Rare => Coloured(name, "4486ef"),
            EquipmentGrade.Hero => Coloured(name, "9c56df"),
            EquipmentGrade.Legend => Coloured(name, "f32c2c"),
            _ => name,
        };
    }

    private static string Coloured(string text, string colour) => $"<color=#{colour}>{text}</color>";
}

public sealed partial class UIManager
{
    public readonly MegaphoneController megaPhoneController = new();
}
