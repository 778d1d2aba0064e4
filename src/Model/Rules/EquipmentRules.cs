namespace Vantor.Model;

/// <summary>What a piece of equipment is worth: its level by experience, its stat and the card that it brings.</summary>
public static class EquipmentRules
{
    public static EquipmentData? GetEquipmentData(this UserEquipment piece) => Table.Get<TableEquipment>().GetData(piece.EquipmentId);

    public static int GetReinforceLevel(this UserEquipment piece) => LevelRow(piece)?.EnchantLevel ?? 1;

    /// <summary>The card of the highest step reached that names one, else the piece's own; "-1" for none.</summary>
    public static string GetSkillCardId(this UserEquipment piece)
    {
        if (piece.TranscendenceValue < 0 || piece.GetEquipmentData() is not { } row) return "-1";
        return Steps(piece, row).Select(step => step.SkillCard).LastOrDefault(card => !string.IsNullOrEmpty(card)) ?? row.SkillCardId;
    }

    /// <summary>The piece's stat, whoever wears it.</summary>
    public static int GetBasicStatusValue(this UserEquipment piece)
    {
        if (piece.GetEquipmentData() is not { } row || LevelRow(piece) is not { } level) return 0;
        var steps = Steps(piece, row).Sum(step => step.Stat?.Value ?? 0);
        return row.StatType switch
        {
            EquipmentBasicStatusType.Attack or EquipmentBasicStatusType.ALL => level.AtkStat + steps,
            EquipmentBasicStatusType.Defence => level.DefStat + steps,
            EquipmentBasicStatusType.Health => level.HpStat + steps,
            EquipmentBasicStatusType.Luck => level.LckStat + steps,
            _ => 0,
        };
    }

    private static EquipmentReinforceLvSetData? LevelRow(UserEquipment piece)
    {
        var rows = piece.GetEquipmentData() is { } row ? Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(row.ReinforceSettingNumber) : null;
        return rows?.FindLast(level => level.NeedExp <= piece.ReinforceExp) ?? rows?.FirstOrDefault();
    }

    private static IEnumerable<TranscendenceData> Steps(UserEquipment piece, EquipmentData row) =>
        new[] { row.Transcendence_1, row.Transcendence_2, row.Transcendence_3, row.Transcendence_4, row.Transcendence_5 }
            .Take(piece.TranscendenceValue).Select(DslUtil.ParseTranscendenceValue);
}
