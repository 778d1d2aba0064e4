namespace Vantor.Model;

/// <summary>What a character or a skin asks for before it can be won, and how far a character grows.</summary>
public static class CharacterGrowth
{
    /// <summary>Some characters are shown before they can be had.</summary>
    public static bool IsReleased(this CharacterData character) => character.UnlockCondition != "-99";

    /// <summary>Whether the player has cleared the chapters that a character asks for.</summary>
    public static bool HasOpened(this UserInfo player, CharacterData character)
    {
        if (!character.IsReleased()) return false;

        var chapters = character.UnlockCondition.Split(';', StringSplitOptions.RemoveEmptyEntries).Where(id => id != "-1");
        return chapters.All(id => player.HasCleared(DslUtil.Number(id)));
    }

    public static bool HasSkin(this UserInfo player, string skinId) => player.CharacterSkinList.Exists(skin => skin.SkinId == skinId);

    /// <summary>The price of a character or a skin; none for what is free or comes by itself.</summary>
    public static ItemForm? GetPrice(string cell) => cell is "" or "-1" ? null : DslUtil.FirstItem(cell);

    /// <summary>The highest level that a character can reach.</summary>
    public static int GetMaxLevel(this CharacterData character) =>
        Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(character.Group)?.Max(setting => setting.Level) ?? 0;
}
