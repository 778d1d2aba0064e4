namespace Vantor.Model;

/// <summary>
/// What a piece of equipment is worth: its level by experience, its stat, the card that it brings, and what the workshop
/// can do with it. Who needs the owner's things is handed the owner.
/// </summary>
public static class EquipmentRules
{
    private const int MostGems = 3;

    public static EquipmentData? GetEquipmentData(this UserEquipment piece) => Table.Get<TableEquipment>().GetData(piece.EquipmentId);

    public static EquipmentType GetEquipmentType(this UserEquipment piece) => piece.GetEquipmentData()?.Type ?? EquipmentType.None;

    /// <summary>The kind of card whose frame the piece's card wears.</summary>
    public static SkillType GetEquipmentSkillType(this UserEquipment piece) => piece.GetEquipmentType() switch
    {
        EquipmentType.Armor => SkillType.Defense,
        EquipmentType.BookMark => SkillType.Util,
        EquipmentType.Accessory => SkillType.Bless,
        _ => SkillType.Attack,
    };

    // Levels. A row says at which total experience its level begins.

    /// <summary>The level that the piece has reached.</summary>
    public static int GetReinforceLevel(this UserEquipment piece) => piece.GetReinforceLevel(piece.ReinforceExp);

    /// <summary>The level that it would reach with such experience.</summary>
    public static int GetReinforceLevel(this UserEquipment piece, int exp) => ReachedLevel(piece, exp)?.EnchantLevel ?? 1;

    /// <summary>
    /// The level after the one reached, and the experience gathered towards it. At the highest level there is no next one,
    /// and all experience remains.
    /// </summary>
    public static int GetReinforceAfterLevel(this UserEquipment piece, int exp, out int remainExp)
    {
        remainExp = exp;
        if (Levels(piece).Find(level => level.NeedExp > exp) is not { } next) return piece.GetMaxReinforceLv();

        remainExp -= ReachedLevel(piece, exp)!.NeedExp;
        return next.EnchantLevel;
    }

    /// <summary>
    /// The level that such experience reaches, and how much of the way to the next one is gone. The highest level has all of
    /// its own way behind it.
    /// </summary>
    public static (int Level, int Gone, int Way) GetReinforceProgress(this UserEquipment piece, int exp)
    {
        int level = piece.GetReinforceLevel(exp);
        int next = piece.GetReinforceAfterLevel(exp, out var gone);
        if (level < next) return (level, gone, Begin(next) - Begin(level));

        int ownWay = Math.Max(1, Begin(level) - Begin(level - 1));
        return (level, ownWay, ownWay);

        int Begin(int at) => piece.GetReinforceLevelSetting(at)?.NeedExp ?? 0;
    }

    public static int GetMaxReinforceLv(this UserEquipment piece) => piece.GetMaxReinforceSetting()?.EnchantLevel ?? 1;

    public static int GetMaxReinforceLvExp(this UserEquipment piece) => piece.GetMaxReinforceSetting()?.NeedExp ?? 0;

    public static EquipmentReinforceLvSetData? GetMaxReinforceSetting(this UserEquipment piece) =>
        Levels(piece).MaxBy(level => level.EnchantLevel);

    public static EquipmentReinforceLvSetData? GetCurrentReinforceLevelSetting(this UserEquipment piece) =>
        ReachedLevel(piece, piece.ReinforceExp);

    public static EquipmentReinforceLvSetData? GetReinforceLevelSetting(this UserEquipment piece, int level) =>
        level > piece.GetMaxReinforceLv() ? piece.GetMaxReinforceSetting() : Levels(piece).Find(row => row.EnchantLevel == level);

    /// <summary>Not the level reached, but the one after it: what such experience works towards.</summary>
    public static int GetReinforceLevel(List<EquipmentReinforceLvSetData> settings, int exp)
    {
        var reached = settings.FindLastIndex(level => level.NeedExp <= exp);
        if (reached < 0) return settings.Max(level => level.EnchantLevel);
        return settings[Math.Min(reached + 1, settings.Count - 1)].EnchantLevel;
    }

    private static List<EquipmentReinforceLvSetData> Levels(UserEquipment piece)
    {
        if (piece.GetEquipmentData() is not { } row) return [];
        return Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(row.ReinforceSettingNumber) ?? [];
    }

    private static EquipmentReinforceLvSetData? ReachedLevel(UserEquipment piece, int exp)
    {
        var levels = Levels(piece);
        return levels.FindLast(level => level.NeedExp <= exp) ?? levels.FirstOrDefault();
    }

    // Transcendence: up to five steps, of which each can add to the stat and change the card.

    public static TranscendenceLevelSettingData? GetCurrentTranscendenceSetting(this UserEquipment piece) =>
        StepSettings(piece).Find(step => step.TranscendenceLevel == piece.TranscendenceValue);

    public static TranscendenceLevelSettingData? GetNextTranscendenceSetting(this UserEquipment piece) =>
        StepSettings(piece).Find(step => step.TranscendenceLevel == piece.TranscendenceValue + 1);

    public static int GetMaxTranscendenceCount(this UserEquipment piece) =>
        StepSettings(piece).Select(step => step.TranscendenceLevel).DefaultIfEmpty().Max();

    /// <summary>What the steps add, without those that add nothing.</summary>
    public static List<TranscendenceData> GetTranscendenceDatas(this UserEquipment piece) =>
        [.. Steps(piece).Where(cell => cell != "-1").Select(DslUtil.ParseTranscendenceValue)];

    public static TranscendenceData? GetNextTranscendenceData(this UserEquipment piece)
    {
        if (Steps(piece).ElementAtOrDefault(piece.TranscendenceValue) is { } cell) return DslUtil.ParseTranscendenceValue(cell);
        Log.Error("초월 단계는 5단계까지");
        return null;
    }

    /// <summary>What the steps reached add to the stat.</summary>
    public static int GetTranscendenceSettingStatValue(this UserEquipment piece) =>
        ReachedSteps(piece).Sum(step => step.Stat?.Value ?? 0);

    /// <summary>The card of the highest step reached that names one, else the piece's own; "-1" for none.</summary>
    public static string GetSkillCardId(this UserEquipment piece)
    {
        if (piece.TranscendenceValue < 0 || piece.GetEquipmentData() is not { } row) return "-1";
        var better = ReachedSteps(piece).LastOrDefault(step => !string.IsNullOrEmpty(step.SkillCard));
        return better?.SkillCard ?? row.SkillCardId;
    }

    /// <summary>Whether an elite can hand over a card of the piece while it is worn.</summary>
    public static bool BringsCard(this UserEquipment piece) => piece.GetSkillCardId() is not ("-1" or "");

    private static List<TranscendenceLevelSettingData> StepSettings(UserEquipment piece)
    {
        if (piece.GetEquipmentData() is not { } row) return [];
        return Table.Get<TableTranscendenceLevelSetting>().GetTranscendenceLevelSetting(row.TranscendenceSettingNumber) ?? [];
    }

    private static string[] Steps(UserEquipment piece)
    {
        if (piece.GetEquipmentData() is not { } row) return [];
        return [row.Transcendence_1, row.Transcendence_2, row.Transcendence_3, row.Transcendence_4, row.Transcendence_5];
    }

    private static IEnumerable<TranscendenceData> ReachedSteps(UserEquipment piece) =>
        Steps(piece).Take(piece.TranscendenceValue).Select(DslUtil.ParseTranscendenceValue);

    // The stat that it gives.

    /// <summary>The piece's stat, whoever wears it.</summary>
    public static int GetBasicStatusValue(this UserEquipment piece) => StatAt(piece, piece.GetCurrentReinforceLevelSetting());

    /// <summary>The stat that it would have at another level.</summary>
    public static int GetBasicStatusValue(this UserEquipment piece, int enchantLevel) =>
        StatAt(piece, piece.GetReinforceLevelSetting(enchantLevel));

    /// <summary>The stat that it gives that character: a piece that is too good for a young one gives only a part.</summary>
    public static int GetBasicStatusValue(this UserEquipment piece, UserCharacter? wearer)
    {
        var value = piece.GetBasicStatusValue();
        var limit = piece.GetLimitLvData();
        bool isTooGood = wearer?.Level < limit?.LimitCharacterLevel;
        return isTooGood ? (100 - limit!.StatPenalty) * value / 100 : value;
    }

    public static EquipmentSetLimitLevelSettingData? GetLimitLvData(this UserEquipment piece)
    {
        if (piece.GetEquipmentData() is not { } row) return null;
        return Table.Get<TableEquipmentSetLimitLevelSetting>().GetSetLimitData((int)row.Grade);
    }

    private static int StatAt(UserEquipment piece, EquipmentReinforceLvSetData? level)
    {
        if (level == null || piece.GetEquipmentData() is not { } row) return 0;

        var steps = piece.GetTranscendenceSettingStatValue();
        return row.StatType switch
        {
            EquipmentBasicStatusType.Attack or EquipmentBasicStatusType.ALL => level.AtkStat + steps,
            EquipmentBasicStatusType.Defence => level.DefStat + steps,
            EquipmentBasicStatusType.Health => level.HpStat + steps,
            EquipmentBasicStatusType.Luck => level.LckStat + steps,
            _ => 0,
        };
    }

    /// <summary>Equipment of a season can be worn in that season only.</summary>
    public static bool IsWearable(this EquipmentData row, int currentSeasonId) => row.Season < 0 || row.Season == currentSeasonId;

    // Gems, and what the workshop can do.

    public static EquipmentGemData? GetGemData(this UserItem gem) => Table.Get<TableEquipmentGem>().GetData(gem.ItemId);

    /// <summary>The gems on the piece, the oldest first.</summary>
    public static List<UserItem> GetGems(this UserEquipment piece, UserInfo owner) =>
        [.. owner.UserItemList.Where(item => item.EquipmentIndex == piece.Seq).OrderBy(item => item.Seq)];

    /// <summary>
    /// What the gems on worn pieces do in a battle: for each ability the things it names, such as a species, and its
    /// percentages.
    /// </summary>
    public static Dictionary<EquipmentOptionType, Dictionary<string, int>> GetBattleOptions(this UserInfo player, DateTime now)
    {
        var options = new Dictionary<EquipmentOptionType, Dictionary<string, int>>();
        var wornGems = player.UserItemList.Where(item =>
            item.EquipmentIndex != 0 && player.ContainSameEquipmentUserSlot(item.EquipmentIndex));
        foreach (var gem in wornGems)
        {
            var id = player.GetActiveOptionId(gem.Seq, now);
            if (id <= 0 || Table.Get<TableEquipmentOption>().GetData(id) is not { } row) continue;

            var type = (EquipmentOptionType)row.OptionType;
            options.TryAdd(type, []);
            var percentages = options[type];
            percentages[row.Target] = percentages.GetValueOrDefault(row.Target) + row.DefaultValue;
        }
        return options;
    }

    public static UserItem? GetGem(this UserEquipment piece, UserInfo owner, long seqId) =>
        owner.UserItemList.Find(item => item.Seq == seqId && item.EquipmentIndex == piece.Seq);

    /// <summary>The sequence ids of its gems, three places, 0 where none is.</summary>
    public static long[] GetGemPlaces(this UserEquipment piece, UserInfo owner)
    {
        var places = new long[MostGems];
        var gems = piece.GetGems(owner).Take(MostGems);
        foreach (var (place, gem) in gems.Index()) places[place] = gem.Seq;
        return places;
    }

    /// <summary>Whether that gem is on the piece; with 0, whether a place is free.</summary>
    public static bool ContainGem(this UserEquipment piece, UserInfo owner, long gemSeqId) =>
        gemSeqId != -1 && piece.GetGemPlaces(owner).Contains(gemSeqId);

    /// <summary>A step takes a second piece of the same kind, which nobody wears.</summary>
    public static bool EnableTranscendence(this UserEquipment piece, UserInfo owner) =>
        piece.TranscendenceValue < piece.GetMaxTranscendenceCount()
        && owner.UserEquipmentList.Exists(other =>
            other.EquipmentId == piece.EquipmentId
            && other.Seq != piece.Seq
            && !owner.ContainSameEquipmentUserSlot(other.Seq));

    public static bool EnableMountGem(this UserEquipment piece, UserInfo owner, UpgradeMaterialInfoData info) =>
        piece.GetGemPlaces(owner).Count(gem => gem != 0) < piece.Socket && owner.CanPay(info.GemSettingMaterial);

    public static bool EnableReleaseGem(this UserEquipment piece, UserInfo owner, UpgradeMaterialInfoData info) =>
        piece.GetGemPlaces(owner).Any(gem => gem > 0) && owner.CanPay(info.GemReleaseMaterial);

    public static bool EnableAddSocket(this UserEquipment piece, UserInfo owner, UpgradeMaterialInfoData info) =>
        piece.Socket < piece.GetEquipmentData()?.Socket && owner.CanPay(info.SocketAddMaterial);
}
