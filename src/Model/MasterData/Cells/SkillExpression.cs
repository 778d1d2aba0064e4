namespace Vantor.Model;

/// <summary>What one grade of a card does, as its expression says.</summary>
public sealed class Skill_DetailInfo
{
    public string SkillId { get; set; } = "";
    public List<SkillEffect> Effects { get; set; } = [];
    public List<SkillTarget> Targets { get; set; } = [];
    public List<SkillCondition> Conditions { get; set; } = [];
    public List<SkillOption> Options { get; set; } = [];
    public string? FXResource { get; set; }
    public string? Typography { get; set; }
}

public static partial class DslUtil
{
    /// <summary>Reads a skill expression, lines such as 효과:일반공격(6)&amp;카드드로우(1).</summary>
    public static Skill_DetailInfo ReadSkill(string cell)
    {
        if (string.IsNullOrWhiteSpace(cell)) throw new DslException("the expression is empty");

        var detail = new Skill_DetailInfo();
        foreach (var (key, value) in ReadLines(cell))
        {
            switch (WithoutBlanks(key))
            {
                case "효과":
                    detail.Effects.AddRange(ReadEffects(value));
                    break;
                case "조건":
                    detail.Conditions.AddRange(ReadTerms<ConditionType>(value, "[스킬조건입력오류] <조건")
                        .Select(term => new SkillCondition { ConditionType = term.Kind, Conditions = term.Arguments }));
                    break;
                case "대상":
                    detail.Targets.AddRange(ReadTargets(value));
                    break;
                case "옵션":
                    detail.Options.AddRange(ReadTerms<SkillOptionType>(value, "[스킬옵션입력오류] <옵션")
                        .Select(term => new SkillOption { SkillOptionType = term.Kind, Options = term.Arguments }));
                    break;
                case "코스트": break;              // a note of the authors
                case "이펙트" or "타이포": break;   // only shown: who plays the card asks for the line
                default: throw new DslException($"\"{key}\" is no part of an expression");
            }
        }
        return detail;
    }

    public static Skill_DetailInfo? ParseYamlSkill(string cell) =>
        OrLog(ReadSkill, cell, "[스킬 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    /// <summary>
    /// Reads effects joined by "&amp;", such as 일반공격(6)&amp;카드드로우(1). An effect may have more arguments behind a "?",
    /// with "|" between them. Those of 타겟의도 are effects themselves, joined by "&amp;&amp;": the first happen when the target
    /// has that intention, the second when it has not, as in 타겟의도(공격)?일반공격(9)&amp;&amp;버프(탈진,1)|일반공격(15).
    /// </summary>
    public static List<SkillEffect> ReadEffects(string text) => ReadJoinedEffects(text.Replace("&&", ";"), '&');

    private static List<SkillEffect> ReadJoinedEffects(string text, char joiner)
    {
        var effects = new List<SkillEffect>();
        foreach (var (kind, arguments, term) in ReadTerms<EffectType>(text, "[스킬효과입력오류] <효과", joiner))
        {
            string[] more = term.Split('?') is [_, var rest, ..] ? rest.Split('|', StringSplitOptions.TrimEntries) : [];
            bool areEffects = kind == EffectType.TargetIntention;
            effects.Add(new()
            {
                EffectType = kind,
                Effects = [.. arguments, .. more],
                Alternatives = areEffects ? [.. more.Select(one => ReadJoinedEffects(one, ';'))] : [],
            });
        }
        return effects;
    }

    /// <summary>What stands behind a key of an expression; none when it has no such line.</summary>
    public static string? GetSkillExprLine(string cell, string key) =>
        ReadLines(cell).FirstOrDefault(line => line.Key == key).Value;
}
