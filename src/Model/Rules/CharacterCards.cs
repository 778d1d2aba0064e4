namespace Vantor.Model;

/// <summary>Which cards a character knows, and how well.</summary>
public static class CharacterCards
{
    /// <summary>The mark of cards that belong to no character.</summary>
    private const int SpecialGrade = 1000;

    /// <summary>The levels at which a card's grade rises, from a cell such as 레벨(5):레벨(10).</summary>
    public static int[] GetGradeChangeLevel(string cell) => DslUtil.ParseGradeLevels(cell);

    /// <summary>The grade, from 1, at which that character has the card. Only cards of a character's own list rise.</summary>
    /// <param name="settingLevel">another level than the character's own, to look ahead</param>
    public static int GetSkillGrade(this UserCharacter character, string cardId, int settingLevel = -1)
    {
        if (Table.Get<TableSkill>().GetData(cardId) is not { } card)
        {
            Log.Error("check skillcard id : " + cardId);
            return 1;
        }
        if (character.GetDeckList().Find(entry => entry.CardId == cardId) is not { } entry)
        {
            bool isSomebodys = card.Grade != SpecialGrade && card.EquipmentID.Length == 0;
            if (isSomebodys) Log.Error("not found character decklist : " + cardId);
            return 1;
        }
        if (card.CharacterId <= 0) return 1;

        var level = settingLevel == -1 ? character.Level : settingLevel;
        return 1 + GetGradeChangeLevel(entry.GradeChangeLevel).Count(change => level >= change);
    }

    public static List<CharacterDeckListData> GetDeckList(this UserCharacter character) =>
        Table.Get<TableCharacterData>().GetData(character.Id) is { } row ? Deck(row.Group) : [];

    public static List<CharacterDeckListData> GetCurCharacterDeckList(this UserInfo player) =>
        player.GetCurrentCharacter()?.GetDeckList() ?? [];

    public static CharacterDeckListData? GetCurCharacterDeckListSkill(this UserInfo player, string skillId)
    {
        var entry = player.GetCurCharacterDeckList().Find(entry => entry.CardId == skillId);
        if (entry == null) Log.Error("해당 카드가 유저 카드풀에 존재하지 않음 - " + skillId);
        return entry;
    }

    /// <summary>Some cards come with a skin, some with a level.</summary>
    public static bool IsUnlocked(this CharacterDeckListData entry, UserCharacter character, UserInfo player)
    {
        var target = entry.UnlockConditionTarget;
        return entry.UnlockConditionType switch
        {
            UnlockCardCondition.Skin => player.HasSkin(target),
            UnlockCardCondition.Level => character.Level >= DslUtil.Number(target),
            _ => true,
        };
    }

    /// <summary>The cards of a group of characters.</summary>
    /// <param name="isDictionary">only those that the book lists</param>
    public static List<SkillData> GetCharacterSkillCard(int groupId, bool containHarmful, bool isDictionary)
    {
        var ids = Deck(groupId)
            .Where(entry => !isDictionary || entry.Dictionary == 1)
            .Select(entry => entry.CardId)
            .ToHashSet();
        return Table.Get<TableSkill>().GetRows().FindAll(card => ids.Contains(card.Id) && (containHarmful || !card.IsHarmful));
    }

    /// <summary>Of these cards those that have to be earned, and are (or are not yet).</summary>
    public static List<SkillData> GetConditionCard(
        this UserInfo player,
        UserCharacter character,
        int groupId,
        List<SkillData> skillDatas,
        bool unlock)
    {
        var earned = Deck(groupId).FindAll(entry => entry.UnlockConditionType != UnlockCardCondition.None);
        return skillDatas.FindAll(card =>
            earned.Find(entry => entry.CardId == card.Id) is { } entry
            && entry.IsUnlocked(character, player) == unlock);
    }

    /// <summary>The cards that open at exactly that level.</summary>
    public static List<string> GetUnLockSkills(int level, List<CharacterDeckListData> deck)
    {
        var byLevel = deck.Where(entry => entry.UnlockConditionType == UnlockCardCondition.Level);
        return OnceEach(byLevel.Where(entry => DslUtil.Number(entry.UnlockConditionTarget) == level), "언락");
    }

    /// <summary>The cards whose grade rises at exactly that level. With three grades, a card rises twice.</summary>
    public static List<string> GetUpgradeSkills(int level, List<CharacterDeckListData> deck) =>
        OnceEach(deck.Where(entry => GetGradeChangeLevel(entry.GradeChangeLevel).Take(2).Contains(level)), "업그레이드");

    private static List<CharacterDeckListData> Deck(int groupId) =>
        Table.Get<TableCharacterDeckList>().GetCharacterDeckList(groupId) ?? [];

    /// <summary>A card and its enchanted form count as one. The screen has room for three.</summary>
    private static List<string> OnceEach(IEnumerable<CharacterDeckListData> entries, string what)
    {
        var ids = entries.Select(entry => entry.CardId).ToList();
        var enchanted = ids.Select(id => Table.Get<TableSkill>().GetData(id)?.EnchantID).ToHashSet();
        ids.RemoveAll(enchanted.Contains);
        if (ids.Count > 3) Log.Error(what + " 카드가 3장 이상임");
        return ids;
    }
}
