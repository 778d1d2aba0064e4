namespace Vantor.Model;

/// <summary>Which cards a character knows, and how well.</summary>
public static class CharacterCards
{
    /// <summary>The levels at which a card's grade rises, from a cell such as 레벨(5):레벨(10).</summary>
    public static int[] GetGradeChangeLevel(string cell) =>
        [.. cell.Split(':', StringSplitOptions.RemoveEmptyEntries).Select(term => BattleAmounts.Number(term[(term.IndexOf('(') + 1)..].TrimEnd(')', ' ')))];

    /// <summary>The grade, from 1, at which that character has the card. Only cards of a character's own list rise.</summary>
    public static int GetSkillGrade(this UserCharacter character, string cardId) =>
        character.GetDeckList().Find(entry => entry.CardId == cardId) is { } entry
            ? 1 + GetGradeChangeLevel(entry.GradeChangeLevel).Count(level => character.Level >= level)
            : 1;

    public static List<CharacterDeckListData> GetDeckList(this UserCharacter character) =>
        Table.Get<TableCharacterData>().GetData(character.Id) is { } row ? Table.Get<TableCharacterDeckList>().GetCharacterDeckList(row.Group) ?? [] : [];

    /// <summary>Some cards come with a skin, some with a level.</summary>
    public static bool IsUnlocked(this CharacterDeckListData entry, UserCharacter character, UserInfo player) => entry.UnlockConditionType switch
    {
        UnlockCardCondition.Skin => player.CharacterSkinList.Exists(skin => skin.SkinId == entry.UnlockConditionTarget),
        UnlockCardCondition.Level => character.Level >= BattleAmounts.Number(entry.UnlockConditionTarget),
        _ => true,
    };
}
