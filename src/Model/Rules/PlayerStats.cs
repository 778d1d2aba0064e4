/*
 * Works out a player's level and stats on demand from the tables and the player's data, and keeps
 * no results. GetBasicStatusStat adds up three sources: the level row of the current character,
 * the skins owned for it, and the pieces in the slots. The shortfall methods compare that sum with
 * the options of a chapter, which GetOptions reads and Recommended and Decreased name the keys
 * for; the race first corrects the sum for season and grade. A missing level row or skin list adds
 * 0, and a missing chapter asks for nothing.
 */
using static Vantor.Model.EquipmentBasicStatusType;

namespace Vantor.Model;

/// <summary>The player's level and the four stats: the character's own, its skins and what is worn.</summary>
public static class PlayerStats
{
    /// <summary>
    /// The order here is the order in which both shortfall methods report their stats.
    /// </summary>
    public static readonly EquipmentBasicStatusType[] Four = [Attack, Defence, Health, Luck];

    public static int GetUserLevel(this UserInfo player) => Table.Get<TableUserLevel>().GetUserLevel(player.Exp);

    /// <summary>Whether the player's level opens a feature.</summary>
    public static bool HasOpened(this UserInfo player, Define.ContentsUnlockType feature) =>
        player.GetUserLevel() >= Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(feature);

    /// <summary>The same for a room of the lobby.</summary>
    public static bool HasOpened(this UserInfo player, Define.LobbyState room) =>
        player.GetUserLevel() >= Table.Get<TableLobbyInfo>().GetData((int)room)?.UnlockLevel;

    public static CharacterLevelSettingData? GetLevelSetting(this UserCharacter character) =>
        character.GetLevelSetting(character.Level);

    /// <summary>
    /// Null when the character has no row, its group has no levels, or no row of the group has this
    /// level.
    /// </summary>
    public static CharacterLevelSettingData? GetLevelSetting(this UserCharacter character, int level)
    {
        if (Table.Get<TableCharacterData>().GetData(character.Id) is not { } row) return null;
        // Level rows belong to a group, not to a character, so the group has to be looked up
        // first.
        var levels = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(row.Group);
        return levels?.Find(setting => setting.Level == level);
    }

    public static CharacterLevelSettingData? GetCurrentCharacterLevelSetting(this UserInfo player) =>
        player.GetCurrentCharacter()?.GetLevelSetting();

    public static CharacterLevelSettingData? GetCharacterLevelSetting(this UserInfo player, int level)
    {
        var setting = player.GetCurrentCharacter()?.GetLevelSetting(level);
        // Only logs; the caller still gets null and has to deal with it.
        if (setting == null) Log.Error("캐릭터 레벨 셋팅 데이터 확인 요망 : " + player.CurrentCharacterId);
        return setting;
    }

    /// <summary>Whether all characters have reached their highest level.</summary>
    public static bool CheckAllCharMaxLevel(this UserInfo player)
    {
        return player.CharacterList.TrueForAll(character => character.Level >= MostOf(character));

        // A character without a row has 0 as its highest level and so doesn't keep the others from
        // counting as complete.
        static int MostOf(UserCharacter character) => Table.Get<TableCharacterData>().GetData(character.Id)?.GetMaxLevel() ?? 0;
    }

    public static int GetCharacterBasicStatusStat(this UserInfo player, EquipmentBasicStatusType type) =>
        player.GetCurrentCharacterLevelSetting()?.GetStat(type) ?? 0;

    public static int GetSkinBasicStatusStat(this UserInfo player, EquipmentBasicStatusType type) =>
        player.GetSkinBasicStatusStat(type, player.CurrentCharacterId);

    /// <summary>All skins of the character count, worn or not.</summary>
    public static int GetSkinBasicStatusStat(this UserInfo player, EquipmentBasicStatusType type, int characterId)
    {
        var skins = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(characterId) ?? [];
        return skins.Where(skin => player.HasSkin(skin.Id)).Sum(skin => skin.GetStat(type));
    }

    /// <param name="containLimitLv">whether a piece that is too good for the character gives only a part</param>
    public static int GetEquipmentBasicStatusStat(this UserInfo player, EquipmentBasicStatusType type, bool containLimitLv)
    {
        // The wearer is what the limit is measured by, so passing null leaves it out.
        var wearer = containLimitLv ? player.GetCurrentCharacter() : null;
        // OfType also skips slots that hold null.
        return player.GetUserSlotEquipment().OfType<UserEquipment>().Sum(piece => piece.GetStat(type, wearer));
    }

    /// <summary>What a piece adds to that stat of its wearer. A piece of a season adds to all four.</summary>
    public static int GetStat(this UserEquipment piece, EquipmentBasicStatusType type, UserCharacter? wearer)
    {
        if (piece.GetEquipmentData() is not { } row) return 0;
        // A piece with Season 0 or higher passes for whatever type is asked, so a value of 50
        // counts as 50 in each of the four stats, not as 50 shared among them.
        bool adds = row.StatType == type || row.Season >= 0;
        return adds ? piece.GetBasicStatusValue(wearer) : 0;
    }

    public static int GetBasicStatusStat(this UserInfo player, EquipmentBasicStatusType type) =>
        player.GetCharacterBasicStatusStat(type)
        + player.GetSkinBasicStatusStat(type)
        + player.GetEquipmentBasicStatusStat(type, containLimitLv: true);

    /// <summary>
    /// What the player lacks of the stats that a chapter recommends, in their order. A chapter without a row asks for nothing.
    /// </summary>
    public static List<(EquipmentBasicStatusType Stat, int Missing)> GetStatShortfalls(this UserInfo player, int chapterId)
    {
        var options = GetOptions(chapterId);
        var shortfalls = new List<(EquipmentBasicStatusType, int)>();
        foreach (var stat in Four.Where(stat => Asks(options, stat)))
        {
            // The key exists, because Asks lets only options of 1 or more through. With 120
            // recommended and 100 held, 20 are missing; a stat that just meets its number gives 0
            // and is not listed.
            var missing = options[Recommended(stat)] - player.GetBasicStatusStat(stat);
            if (missing > 0) shortfalls.Add((stat, missing));
        }
        return shortfalls;
    }

    /// <summary>The same for the race, whose grade weakens players and whose season strengthens them.</summary>
    public static List<EquipmentBasicStatusType> GetRaceStatShortfalls(this UserInfo player, int riftGrade, int seasonExp)
    {
        var options = GetOptions(Table.Get<TableCommonRiftInfo>().Get(riftGrade)?.GetDefaultChapterID() ?? 0);
        var season = Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(seasonExp);
        return [.. Four.Where(stat => Asks(options, stat) && Effective(stat) < options[Recommended(stat)])];

        int Effective(EquipmentBasicStatusType stat)
        {
            var value = player.GetBasicStatusStat(stat);
            // 100 percent leaves the stat as it is, which also holds when no season level is
            // found.
            var seasonPercent = season?.GetStat(stat) ?? 100;
            // Negative when the season strengthens. A value of 200 at 120 percent loses -40, and a
            // grade that takes 30 percent costs 60: 200 + 40 - 60 = 180. Both shares are taken
            // from the same starting value, not one from the result of the other.
            var lostToSeason = Share(100 - seasonPercent, value);
            var lostToGrade = Share(options.GetValueOrDefault(Decreased(stat)), value);
            return value - lostToSeason - lostToGrade;
        }

        // The cast cuts toward zero, for gains and losses alike: 15 percent of 33 is 4.95 and
        // counts as 4.
        static int Share(int percent, int value) => (int)((float)(percent * value) * 0.01f);
    }

    /// <summary>Which of four columns speaks of that stat; 0 for what is no single stat.</summary>
    internal static int Pick(EquipmentBasicStatusType type, int attack, int defence, int health, int luck) => type switch
    {
        Attack => attack,
        Defence => defence,
        Health => health,
        Luck => luck,
        _ => 0,
    };

    public static int GetStat(this CharacterLevelSettingData level, EquipmentBasicStatusType type) =>
        Pick(type, level.Attack, level.Defence, level.Health, level.Luck);

    public static int GetStat(this CharacterSkinData skin, EquipmentBasicStatusType type) =>
        Pick(type, skin.Attack, skin.Defence, skin.Health, skin.Luck);

    /// <summary>In percent.</summary>
    public static int GetStat(this MultiplaySeasonLevelData season, EquipmentBasicStatusType type) =>
        Pick(type, season.Attack, season.Defence, season.Health, season.Luck);

    /// <summary>
    /// Unlike Pick, whatever is not one of the first three falls to luck, so pass only members of
    /// Four.
    /// </summary>
    public static ChapterOptionInfoType Decreased(EquipmentBasicStatusType stat) => stat switch
    {
        Attack => ChapterOptionInfoType.DecreasePlayerAttack,
        Defence => ChapterOptionInfoType.DecreasePlayerDefence,
        Health => ChapterOptionInfoType.DecreasePlayerHP,
        _ => ChapterOptionInfoType.DecreasePlayerLuck,
    };

    private static ChapterOptionInfoType Recommended(EquipmentBasicStatusType stat) => stat switch
    {
        Attack => ChapterOptionInfoType.RecommendAttack,
        Defence => ChapterOptionInfoType.RecommendDefence,
        Health => ChapterOptionInfoType.RecommendHp,
        _ => ChapterOptionInfoType.RecommendLuk,
    };

    /// <summary>
    /// A missing option reads as 0 and asks for nothing. The shortfall methods rely on this test
    /// before they index the dictionary by the same key.
    /// </summary>
    private static bool Asks(Dictionary<ChapterOptionInfoType, int> options, EquipmentBasicStatusType stat) =>
        options.GetValueOrDefault(Recommended(stat)) >= 1;

    internal static Dictionary<ChapterOptionInfoType, int> GetOptions(int chapterId)
    {
        // An unknown chapter gives an empty dictionary, not null, so lookups with
        // GetValueOrDefault find 0: nothing recommended, nothing decreased.
        if (Table.Get<TableChapterCommon>().GetData(chapterId) is not { } chapter) return [];
        return DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
    }
}
