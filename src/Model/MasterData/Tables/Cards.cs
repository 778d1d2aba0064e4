using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>A card that a deck can hold, with up to three grades.</summary>
public sealed class SkillData
{
    /// <summary>The cost that spends all energy.</summary>
    public const int AllEnergy = 9999;
    /// <summary>What a turn begins with; no card costs more.</summary>
    public const int TurnEnergy = 3;

    public string Id { get; set; } = "";
    /// <summary>The family: a card and its enchanted form share it.</summary>
    [Takes(1)] public int Type { get; set; }
    public string BG { get; set; } = "";
    [Names(typeof(CharacterData), OrNone = true)] public int CharacterId { get; set; }
    [Keyword] public CommandType Command { get; set; }
    [Keyword] public SkillType skillType { get; set; }
    /// <summary>The equipment that brings this card.</summary>
    [Names(typeof(EquipmentData), OrNone = true)] public string EquipmentID { get; set; } = "";
    public int Grade { get; set; }
    /// <summary>The card that this one becomes when it is enchanted; empty when it cannot be.</summary>
    [Names(typeof(SkillData), OrNone = true)] public string EnchantID { get; set; } = "";
    /// <summary><see cref="AllEnergy"/> spends whatever there is; below 0 the card cannot be played.</summary>
    [Takes(0, AllEnergy, OrNone = true)] public int Cost { get; set; }
    [Written(nameof(DslUtil.ReadSkill))] public string SkillExprGrade_1 { get; set; } = "";
    [Written(nameof(DslUtil.ReadSkill), OrNone = true)] public string SkillExprGrade_2 { get; set; } = "";
    [Written(nameof(DslUtil.ReadSkill), OrNone = true)] public string SkillExprGrade_3 { get; set; } = "";
    [Names(typeof(SymbolData), OrNone = true)] public string Symbol { get; set; } = "";
    /// <summary>1 lists the card in the book.</summary>
    [Takes(0, 1)] public int Dictionary { get; set; }

    [JsonIgnore] public List<string> SkillExprList => [SkillExprGrade_1, SkillExprGrade_2, SkillExprGrade_3];
    /// <summary>A trouble or a curse: nobody wants it in his deck.</summary>
    [JsonIgnore] public bool IsHarmful => skillType is SkillType.Abnormal or SkillType.Curse;
}

/// <summary>How a card is aimed.</summary>
public enum CommandType
{
    [Description("타겟선택")] Targeting,
    [Description("오토")] Auto,
}

public enum SkillType
{
    None = -1,
    [Description("공격")] Attack,
    [Description("방어")] Defense,
    [Description("유틸")] Util,
    [Description("축복")] Bless,
    [Description("상태이상")] Abnormal,
    [Description("저주")] Curse,
    Count,
}

[Table("Skill[_0-9]*.json")]
public sealed class TableSkill : BaseTableDic<string, SkillData>
{
    private readonly Dictionary<(string Id, int Grade), Skill_DetailInfo?> _details = [];

    /// <summary>
    /// What the card does at that grade, from 1; none when the card lacks the grade or its expression is broken.
    /// </summary>
    public Skill_DetailInfo? GetDetail(string skillId, int grade)
    {
        if (_details.TryGetValue((skillId, grade), out var detail)) return detail;
        LogMissing($"SkillId : {skillId}, Grade : {grade} is null");
        return null;
    }

    /// <summary>Every card as a deck would hold it, for the book.</summary>
    public List<Skill_UserInfo> GetAllCardList() =>
        data.ConvertAll(row => new Skill_UserInfo { SkillId = row.Id, InstanceId = -1, Cost = row.Cost });

    /// <summary>The first card of a family.</summary>
    public SkillData? GetSkill_byType(int type) => Found(data.Find(row => row.Type == type), type);

    /// <summary>The plain card, which names its enhanced form, or that form.</summary>
    public SkillData? GetSkill_byType(int type, bool enchant)
    {
        return Found(data.Find(row => row.Type == type && IsEnhanced(row) == enchant), type);

        static bool IsEnhanced(SkillData row) => row.EnchantID.Length == 0;
    }

    protected override void OnLoad(List<SkillData> rows, string fileKey)
    {
        base.OnLoad(rows, fileKey);
        foreach (var row in rows)
        {
            bool isDouble = dic.GetValueOrDefault(row.Id) != row;
            if (isDouble) continue;

            // Grades are counted over the expressions that are there, so a gap moves the next one down.
            var grade = 0;
            foreach (var expression in row.SkillExprList.Where(text => text.Length > 0))
            {
                grade++;
                _details[(row.Id, grade)] = Read(expression, row.Id, grade, fileKey);
            }
        }
    }

    private static Skill_DetailInfo? Read(string expression, string id, int grade, string fileKey)
    {
        try
        {
            var detail = DslUtil.ReadSkill(expression);
            detail.SkillId = id;
            return detail;
        }
        catch (DslUtil.DslException error)
        {
            Log.Error($"{fileKey} : {id}, SkillExprGrade {grade}: [스킬 세팅 실패] {error.Reason}");
            return null;
        }
    }
}
