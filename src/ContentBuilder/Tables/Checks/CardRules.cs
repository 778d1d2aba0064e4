/*
 * Checks the grades, words and targets of cards and reports what a battle could not play. All
 * supplies each grade that can be read together with its row and cell, and Words and Aims judge
 * the parsed card with BattleWords and CardAttacks. HasGrades works on the raw cells instead,
 * since it asks which of them are filled. Lookups and the test for buffs without a row are shared
 * with MonsterRules.
 */
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Can a battle play the card, at each of its grades?</summary>
public static class CardRules
{
    /// <summary>
    /// Kept in the order of the grades, as HasGrades turns a position into a grade number.
    /// </summary>
    public static readonly string[] Grades = ["SkillExprGrade_1", "SkillExprGrade_2", "SkillExprGrade_3"];

    /// <summary>Every grade of every card that can be read.</summary>
    public static IEnumerable<(SourceRow Row, SourceCell Cell, Skill_DetailInfo Card)> All(Content content) =>
        from row in content.Rows<SkillData>()
        from grade in Grades
        let card = Content.Read(row.Cell(grade), DslUtil.ReadSkill)
        where card != null
        select (row, row.Cell(grade)!, card);

    /// <summary>Grades are counted over the cells that are filled, so a gap would move the next one down.</summary>
    public static void HasGrades(Content content)
    {
        var grades = new Dictionary<string, int>();
        foreach (var card in content.Rows<SkillData>())
        {
            int filled = Grades.Count(grade => card[grade].Length > 0);
            // The first empty cell is a gap only if it lies before the filled ones end. With
            // grades 1 and 3 filled, gap is 1 and filled is 2, so grade 2 is lacking; with only
            // grade 1 filled, gap is 1 and filled is 1, and all is well.
            int gap = Array.FindIndex(Grades, grade => card[grade].Length == 0);
            if (gap >= 0 && gap < filled) content.Report(card, $"{card["Id"]} lacks its grade {gap + 1}");
            grades[card["Id"]] = filled;
        }

        foreach (var known in content.Rows<CharacterDeckListData>())
        {
            var rises = Content.Read(known.Cell("GradeChangeLevel"), DslUtil.ReadGradeLevels);
            // Each level listed is one rise above grade 1, so two levels reach grade 3; a null
            // result counts as no rise.
            int reached = 1 + (rises?.Length ?? 0);
            if (grades.TryGetValue(known["CardId"], out int last) && reached > last)
                content.Report(known, "GradeChangeLevel", $"{known["CardId"]} would rise to grade {reached}, and has {last}");
        }
    }

    /// <summary>Each effect and condition is one that battles know, with the arguments that it takes.</summary>
    public static void Words(Content content)
    {
        var ids = MonsterRules.IdsOf(content);
        foreach (var (_, cell, card) in All(content))
        {
            foreach (var effect in card.Effects)
            {
                // The buff's row is looked for only when the words are in order, so an effect
                // gives one report at most.
                var problem = BattleWords.Problem(effect, ids) ?? MonsterRules.UnseenBuff(content, effect);
                if (problem != null) content.Report(cell, problem);
            }
            foreach (var condition in card.Conditions)
            {
                var problem = BattleWords.Problem(condition.ConditionType, condition.Conditions, BattleWords.CardConditions, ids);
                if (problem != null) content.Report(cell, problem);
            }
        }
    }

    public static void Aims(Content content)
    {
        var numbers = new BattleNumbers();
        foreach (var (row, cell, card) in All(content))
        {
            bool isAimed = card.Targets.Any(target => target.TargetType == TargetType.EnemySelect);
            bool asksForTarget = row["Command"] == "타겟선택";
            if (isAimed != asksForTarget) content.Report(cell, "the target 선택적군 and the command 타겟선택 go together");

            foreach (var (i, effect) in card.Effects.Index())
            {
                bool isAttack = CardAttacks.Of(effect, default, numbers) != null;
                // Without a target Aim gives null, the pattern fails, and the attack is reported
                // like one aimed at Self or Player.
                bool hitsOthers = CardAttacks.Aim(card.Targets, i) is { TargetType: not (TargetType.Self or TargetType.Player) };
                if (!isAttack || hitsOthers) continue;
                var name = EnumUtil.GetDescription(effect.EffectType);
                content.Report(cell, $"{name} would hit whoever plays it: 대상 is missing, or wrong");
            }
        }
    }
}
