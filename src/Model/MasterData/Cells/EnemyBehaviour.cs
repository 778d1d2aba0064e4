namespace Vantor.Model;

/// <summary>One thing that a monster may do in its turn.</summary>
public sealed class Enemy_Behaviour
{
    public int index { get; set; }
    public List<EnemyBehaviourCondition> Conditions { get; set; } = [];
    public List<SkillEffect> Effects { get; set; } = [];
    public List<SkillTarget> Targets { get; set; } = [];
    /// <summary>What the player sees beforehand: one or two ids of the intention table, joined by "&amp;".</summary>
    public string? Intention { get; set; }
    public string? FXResource { get; set; }
    public bool Special { get; set; }
    public string? Script { get; set; }
}

public static partial class DslUtil
{
    /// <summary>Reads a cell with one behaviour a line: 조건:턴(2);효과:일반공격(5);대상:플레이어;의도:일반공격</summary>
    public static List<Enemy_Behaviour> ReadEnemyBehaviour(string cell) => [.. cell.Trim().Split('\n').Select(ReadBehaviourLine)];

    public static List<Enemy_Behaviour>? ParseYamlEnemyBehaviour(string cell) =>
        OrLog(ReadEnemyBehaviour, cell, "[적행동 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    /// <summary>The entries of one behaviour by their keys.</summary>
    public static Dictionary<string, string> ParseCustomEnemyBehaviour(string line) => ReadPairs(line, ';');

    private static Enemy_Behaviour ReadBehaviourLine(string line)
    {
        var map = ParseCustomEnemyBehaviour(line);
        return new()
        {
            Conditions = map.TryGetValue("조건", out var conditions) ? ReadBehaviourConditions(conditions) : [],
            Effects = map.TryGetValue("효과", out var effects) ? ReadJoinedEffects(effects, '&') : [],
            Targets = map.TryGetValue("대상", out var targets) ? ReadTargets(targets) : [],
            Intention = Filled("의도"),
            FXResource = Filled("이펙트"),
        };

        // An entry may be missing, but not stand there without a value.
        string? Filled(string key)
        {
            var value = map.GetValueOrDefault(key);
            return value != "" ? value : throw new DslException($"[행동의도입력오류] <{key}:>");
        }
    }

    private static List<EnemyBehaviourCondition> ReadBehaviourConditions(string text)
    {
        var conditions = new List<EnemyBehaviourCondition>();
        foreach (var (kind, arguments, term) in ReadTerms<EnemyBehaviourConditionType>(text, "[스킬조건입력오류] <조건"))
        {
            // The previous turn is asked for as 이전턴()=3.
            bool isAfterEquals = kind == EnemyBehaviourConditionType.PreviousTurn;
            conditions.Add(new()
            {
                EnemyBehaviourConditionType = kind,
                Conditions = isAfterEquals ? [AfterEquals(term)] : arguments,
            });
        }
        return conditions;
    }

    private static string AfterEquals(string term) =>
        term.Split('=') is [_, var value, ..] ? value : throw new DslException($"\"{term}\" lacks \"=\" and a value");

    private static List<SkillTarget> ReadTargets(string text) =>
    [
        .. ReadTerms<TargetType>(text, "[스킬타겟입력오류] <타겟")
            .Select(term => new SkillTarget { TargetType = term.Kind, Targets = term.Arguments }),
    ];
}
