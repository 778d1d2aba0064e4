using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Cards and monsters say only what a battle understands.</summary>
public static partial class BattleRules
{
    private static readonly string[] Grades = [nameof(SkillData.SkillExprGrade_1), nameof(SkillData.SkillExprGrade_2), nameof(SkillData.SkillExprGrade_3)];

    /// <summary>Grades are counted over the cells that are filled, so a gap would move the next one down.</summary>
    public static void CardGrades(Content content)
    {
        var decks = content.Rows<CharacterDeckListData>().Select(r => (Card: r["CardId"], Changes: r["GradeChangeLevel"])).ToLookup(d => d.Card, d => d.Changes);
        foreach (var card in content.Rows<SkillData>())
        {
            int filled = Grades.Count(g => card[g].Length > 0);
            int last = Grades.Select((g, i) => card[g].Length > 0 ? i + 1 : 0).Max();
            if (last == 0 || filled < last) content.Report(card, $"{card["Id"]} lacks its grade {Enumerable.Range(1, 3).First(i => card[Grades[i - 1]].Length == 0)}");
            int reached = decks[card["Id"]].Select(changes => 1 + (changes.Length == 0 ? 0 : changes.Split(':').Length)).DefaultIfEmpty(1).Max();
            if (reached > last && last > 0) content.Report(card, $"{card["Id"]} reaches grade {reached} in a deck list and has only {last}");
        }
    }

    /// <summary>Buffs and snacks mean a card by its family, which only its enhanced form shares.</summary>
    public static void CardFamilies(Content content)
    {
        var cards = content.Rows<SkillData>().ToList();
        var enhanced = cards.Select(card => card["EnchantID"]).ToHashSet();
        foreach (var family in cards.Where(card => !enhanced.Contains(card["Id"])).GroupBy(card => (card["CharacterId"], card["Type"])))
            foreach (var card in family.Skip(1))
                content.Report(card, $"Type {card["Type"]} is that of {family.First()["Id"]}; {cards.Max(c => DslUtil.Number(c["Type"])) + 1} is free");
    }

    public static void CardWords(Content content)
    {
        var ids = Ids(content);
        foreach (var (card, cell, detail) in Cards(content))
        {
            foreach (var problem in detail.Effects.Select(e => BattleWords.Problem(e, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in detail.Conditions.Select(c => BattleWords.Problem(c.ConditionType, c.Conditions, BattleWords.CardConditions, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in Unseen(content, detail.Effects)) content.Report(cell, problem);
            if (DslUtil.Number(card["Cost"]) is var cost && (cost < 0 && card["skillType"] is not ("상태이상" or "저주") || cost > SkillData.TurnEnergy && cost != SkillData.AllEnergy)) content.Report(card.Cell("Cost")!, "nobody could play it");
            bool aimed = detail.Targets.Any(t => t.TargetType == TargetType.EnemySelect);
            if (aimed != (card["Command"] == "타겟선택")) content.Report(cell, "the target 선택적군 and the command 타겟선택 go together");
        }
    }

    public static void MonsterWords(Content content)
    {
        var ids = Ids(content);
        var names = content.Rows<MonsterData>().SelectMany(m => m.Cells.Select(c => (Name: m["Name"], Cell: c))).ToLookup(m => m.Name, m => m.Cell);
        foreach (var cell in HabitCells(content))
        {
            if (Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) is not { } habits) continue;
            foreach (var problem in habits.SelectMany(h => h.Effects).Select(e => BattleWords.MonsterProblem(e, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in habits.SelectMany(h => h.Conditions).Select(c => BattleWords.Problem(c.EnemyBehaviourConditionType, c.Conditions, BattleWords.MonsterConditions, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var intention in habits.SelectMany(h => IntentionData.Ids(h.Intention)).Where(i => !content.Ids<IntentionData>().Contains(i)))
                content.Report(cell, $"there is no intention \"{intention}\"");
            foreach (var problem in Unseen(content, habits.SelectMany(h => h.Effects))) content.Report(cell, problem);
            foreach (var announced in habits.Select(h => IntentionData.Ids(h.Intention)).Where(ids => ids.Length > 1))
                if (announced.Length > 2) content.Report(cell, $"there is room for two intentions, not for {string.Join('&', announced)}");
                else if ($"의도설명_{announced[0]}_COMPLEX" is var first && !content.Texts.ContainsKey(first)) content.Report(cell, $"there is no text \"{first}\", for what is announced first of two");
            foreach (var line in cell.Text.Split('\n').Select(DslUtil.ParseCustomEnemyBehaviour))
                if (line.TryGetValue("대사", out var key) && !content.Texts.ContainsKey(key)) content.Report(cell, $"there is no text \"{key}\"");
                else if (key is not null && names.Contains(key.Replace("대사", "")) && !names[key.Replace("대사", "")].Contains(cell)) content.Report(cell, $"{key} are the words of another monster");
        }
    }

    /// <summary>A buff works without its row, but nobody sees it and it never counts down.</summary>
    private static IEnumerable<string> Unseen(Content content, IEnumerable<SkillEffect> effects) =>
        from effect in effects.SelectMany(e => e.Alternatives.SelectMany(one => one).Prepend(e))
        where effect.EffectType is EffectType.Buff or EffectType.MyBuff && effect.Effects.Count > 0 && !content.Ids<BuffData>().Contains(effect.Effects[0])
        select $"the buff {effect.Effects[0]} has no row in Buff: nobody would see it";

    /// <summary>A monster has something to do in each turn, however the battle goes.</summary>
    public static void MonsterPlans(Content content)
    {
        var monsters = content.Rows<MonsterData>().GroupBy(m => m["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var (row, cell) in monsters.Values.SelectMany(m => m.Cells.Select(cell => (m, cell))))
            foreach (Match many in Company().Matches(cell.Text).Where(m => monsters.ContainsKey(m.Groups[1].Value) && DslUtil.Number(m.Groups[2].Value) is < 1 or > 3)) content.Report(cell, $"{many.Value}: a battle has room for 3");
        foreach (var row in monsters.Values)
            foreach (var (cell, called) in Called(row).Where(c => monsters.ContainsKey(c.Id)).Select(c => (c.Cell, monsters[c.Id])))
                if (called["Type"] == "보스" || DslUtil.Number(called["MinHp"]) > DslUtil.Number(row["MinHp"])) content.Report(cell, $"{row["Id"]} calls {called["Id"]}, who is stronger");

        foreach (var cell in content.Rows<MonsterData>().Select(m => m.Cell("Behavior")).OfType<SourceCell>().Where(c => c.Text.Length > 0))
        {
            if (Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) is not { } habits) continue;
            var conditions = habits.ConvertAll(h => h.Conditions.ConvertAll(c => (c.EnemyBehaviourConditionType, Number: DslUtil.Number(c.Conditions.FirstOrDefault() ?? ""))));
            // Small numbers are weights. Larger ones are read as shares of 100.
            int chances = conditions.Where(c => c is [(EnemyBehaviourConditionType.Rate, _)]).Sum(c => c[0].Number);
            if (chances is > 10 and not 100) content.Report(cell, $"the chances are {chances} together, not 100");
            if (conditions.SelectMany(c => c).FirstOrDefault(c => c.EnemyBehaviourConditionType == EnemyBehaviourConditionType.PreviousTurn && c.Number > habits.Count) is { Number: > 0 } line) content.Report(cell, $"there is no line {line.Number}");
        }
    }

    /// <summary>Each of a monster's lines has its turn, and each turn its line.</summary>
    public static void MonsterTurns(Content content)
    {
        foreach (var cell in content.Rows<MonsterData>().Select(m => m.Cell("Behavior")).OfType<SourceCell>().Where(c => c.Text.Length > 0))
            if (Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) is { } habits && Play(habits) is var (comes, idle))
                if (idle > 0) content.Report(cell, $"no line is for turn {idle}: it would stand there and do nothing");
                else if (comes.IndexOf(false) is >= 0 and var never) content.Report(cell, $"line {never + 1} never comes: the others leave it no turn");
    }

    /// <summary>Whom a monster calls to its side.</summary>
    internal static IEnumerable<(SourceCell Cell, string Id)> Called(SourceRow monster) =>
        from cell in HabitCells(monster)
        from habit in Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) ?? []
        from effect in habit.Effects
        where effect.EffectType == EffectType.Muster && effect.Effects.Count > 0
        select (cell, effect.Effects[0]);

    /// <summary>Which lines a monster ever acts by, however the battle goes, and the first turn without any, or 0.</summary>
    private static (List<bool> Comes, int Idle) Play(List<Enemy_Behaviour> habits)
    {
        var comes = habits.ConvertAll(_ => false);
        HashSet<int> before = [0];   // the lines that it may have acted by last, counted from 1
        for (int turn = 1; turn <= 60; turn++)
        {
            var now = new HashSet<int>();
            foreach (int last in before)
            {
                var open = Enumerable.Range(0, habits.Count).Where(i => habits[i].Conditions.TrueForAll(c => MayHold(c, turn, last))).ToLookup(i => habits[i].Conditions.Exists(c => c.EnemyBehaviourConditionType == EnemyBehaviourConditionType.Rate));
                // The first that nothing but the turn decides has the word, before all that are drawn.
                var musts = open[false].ToList();
                int sure = musts.FindIndex(i => habits[i].Conditions.TrueForAll(IsOfTurn));
                List<int> acts = sure >= 0 ? musts[..(sure + 1)] : [.. musts, .. open[true]];
                if (acts.Count == 0) return (comes, turn);
                foreach (int i in acts) comes[i] = true;
                now.UnionWith(acts.Select(i => i + 1));
            }
            before = now;
        }
        return (comes, 0);
    }

    private static bool IsOfTurn(EnemyBehaviourCondition condition) =>
        condition.EnemyBehaviourConditionType is EnemyBehaviourConditionType.Turn or EnemyBehaviourConditionType.EveryFewTurn or EnemyBehaviourConditionType.OddTurn or EnemyBehaviourConditionType.EvenTurn or EnemyBehaviourConditionType.PreviousTurn;

    /// <summary>Whether a condition can be true in that turn.</summary>
    /// <param name="last">the line of the turn before, if it is known</param>
    internal static bool MayHold(EnemyBehaviourCondition condition, int turn, int? last = null) => (condition.EnemyBehaviourConditionType, DslUtil.Number(condition.Conditions.FirstOrDefault() ?? "")) switch
    {
        (EnemyBehaviourConditionType.Turn, var at) => at == turn,
        (EnemyBehaviourConditionType.EveryFewTurn, var step) => turn % Math.Max(1, step) == 0,
        (EnemyBehaviourConditionType.OddTurn, _) => turn % 2 == 1,
        (EnemyBehaviourConditionType.EvenTurn, _) => turn % 2 == 0,
        (EnemyBehaviourConditionType.Rate, var weight) => weight > 0,
        (EnemyBehaviourConditionType.PreviousTurn, var line) => last is null || last == line,
        _ => true,
    };

    /// <summary>Without a target, whoever acts is the target.</summary>
    public static void Aims(Content content)
    {
        var harms = content.Rows<BuffData>().Where(buff => buff["BuffType"] == "디버프").Select(buff => buff["Id"]).ToHashSet();
        foreach (var (_, cell, detail) in Cards(content)) Check(cell, detail.Effects, detail.Targets, [TargetType.Self, TargetType.Player]);
        foreach (var (cell, habit) in Habits(content))
        {
            if (habit.Effects.Exists(e => e.EffectType is EffectType.Heal) && habit.Targets.Exists(t => t.TargetType == TargetType.Player)) content.Report(cell, "a monster would heal the player");
            foreach (var (i, effect) in habit.Effects.Index())
                if (effect.EffectType == EffectType.Buff && !IsHarm(effect) && CardAttacks.Aim(habit.Targets, i)?.TargetType == TargetType.Player) content.Report(cell, $"a monster would give {effect.Effects.FirstOrDefault()} to the player");
            if (habit.Targets.Count == 0) content.Report(cell, "대상 is missing: what a monster does would happen to itself");
            Check(cell, habit.Effects, habit.Targets, [TargetType.Self]);
        }

        bool IsHarm(SkillEffect effect) => effect.EffectType == EffectType.Buff && effect.Effects.Count > 0 && harms.Contains(effect.Effects[0]);

        void Check(SourceCell cell, List<SkillEffect> effects, List<SkillTarget> targets, TargetType[] own)
        {
            foreach (var (i, effect) in effects.Index())
                if ((Hits(effect) || IsHarm(effect)) && (CardAttacks.Aim(targets, i) is not { } aim || own.Contains(aim.TargetType))) content.Report(cell, $"{EnumUtil.GetDescription(effect.EffectType)} would hit whoever does it");
        }
    }

    /// <summary>Whether an effect is an attack, be it a card's or a monster's.</summary>
    internal static bool Hits(SkillEffect effect) => CardAttacks.Of(effect, default, Numbers) is not null || CardAttacks.OfMonster(effect, Nobody) is not null;

    private static readonly BattleNumbers Numbers = new();
    private static readonly Combatant Nobody = new(new Dictionary<BuffId, BuffInfo>(), []);

    public static void SnackWords(Content content)
    {
        foreach (var kind in content.Rows<InstanceBuffData>().GroupBy(s => s["InstanceBuffType"]))
        {
            var type = kind.First().Cell("InstanceBuffType") ?? kind.First().Cell("Id")!;
            if (!Enum.IsDefined((InstanceBuffType)DslUtil.Number(kind.Key))) content.Report(type, $"no snack does what {kind.Key} stands for");
            foreach (var other in kind.Where(s => s["Name"] != kind.First()["Name"])) content.Report(other, $"{kind.Key} is the kind of {kind.First()["Id"]}");
        }
        foreach (var snack in content.Rows<InstanceBuffData>())
            if (int.TryParse(snack["InstanceBuffType"], out var type) && BattleWords.Problem(new() { InstanceBuffType = type, Value = snack["Value"] }) is { } problem)
                content.Report(snack.Cell("Value") ?? snack.Cell("Id")!, problem);
    }

    /// <summary>What a choice on the way does and asks for.</summary>
    public static void StoryChoices(Content content)
    {
        var ids = Ids(content);
        foreach (var cell in content.Rows<EventCommonSettingsData>().SelectMany(e => Enumerable.Range(1, 3).Select(i => e.Cell($"DialogSettingButton{i}"))).OfType<SourceCell>())
            if (Quiet(() => DslUtil.ReadButtonEventSetting(cell.Text)) is { } button)
            {
                if (Array.Exists(button.EventConditions, c => c.Type == EventConditionType.CurrentHp) && content.Texts.GetValueOrDefault(button.TitleStringkey ?? "")?["KR"].Contains('{') == false)
                    content.Report(cell, $"the title \"{button.TitleStringkey}\" tells no {{0}}: how much HP the choice asks for");
                if (Array.Exists(button.EventConditions, c => c.Type == EventConditionType.CurrentHp && c.Options.Any(o => o.EndsWith('%') && DslUtil.Number(o.Trim('+', '-', '%')) is < 1 or > 99))) content.Report(cell, "the share of HP is from 1% to 99%");
                foreach (var problem in button.Actions.Select(a => BattleWords.Problem(a.Type, [.. a.Options], StoryWords.Actions, ids))
                    .Concat(button.EventConditions.Select(c => BattleWords.Problem(c.Type, [.. c.Options], StoryWords.Conditions, ids))).OfType<string>())
                    content.Report(cell, problem);
            }
    }

    /// <summary>What flashes in a battle has a view of that name.</summary>
    public static void Effects(Content content)
    {
        var views = content.Files("views", "fx_*.xml").Select(Path.GetFileNameWithoutExtension).ToHashSet();
        var columns = content.Rows<BuffData>().SelectMany(b => new[] { b.Cell("FxResource"), b.Cell("FxResource_Once") }).Concat(content.Rows<InstanceBuffData>().Select(s => s.Cell("StartEffect"))).OfType<SourceCell>();
        var lines = content.Rows<SkillData>().SelectMany(c => Grades.Select(c.Cell)).OfType<SourceCell>().Concat(HabitCells(content));
        foreach (var (cell, name) in columns.Select(c => (c, c.Text)).Concat(lines.SelectMany(c => EffectLine().Matches(c.Text).Select(m => (c, m.Groups[1].Value)))))
            if (name is not ("" or "-1") && !views.Contains(name)) content.Report(cell, $"there is no effect \"{name}\" among the views");
    }

    [GeneratedRegex(@"(\w+),(\d+)(?=\))")] private static partial Regex Company();
    [GeneratedRegex(@"이펙트\s*:\s*([^;\s]+)")] private static partial Regex EffectLine();

    /// <summary>Every grade of every card that can be read.</summary>
    public static IEnumerable<(SourceRow Card, SourceCell Cell, Skill_DetailInfo Detail)> Cards(Content content) =>
        from card in content.Rows<SkillData>()
        from cell in Grades.Select(card.Cell).OfType<SourceCell>()
        let detail = Quiet(() => DslUtil.ReadSkill(cell.Text))
        where detail is not null
        select (card, cell, detail);

    /// <summary>Every line of every monster that can be read.</summary>
    public static IEnumerable<(SourceCell Cell, Enemy_Behaviour Habit)> Habits(Content content) =>
        from cell in HabitCells(content)
        from habit in Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) ?? []
        select (cell, habit);

    /// <summary>The cells that say what monsters do.</summary>
    private static IEnumerable<SourceCell> HabitCells(Content content) => content.Rows<MonsterData>().SelectMany(HabitCells);
    private static IEnumerable<SourceCell> HabitCells(SourceRow monster) => new[] { monster.Cell("Prepare"), monster.Cell("Behavior"), monster.Cell("Special") }.OfType<SourceCell>();

    private static BattleWords.ContentIds Ids(Content content) => new(content.Ids<SkillData>().Contains, content.Ids<MonsterData>().Contains, content.Ids<InstanceBuffData>().Contains);

    /// <summary>What a monster does in this cell, each effect with its arguments.</summary>
    internal static IEnumerable<string> Terms(string habits) => Quiet(() => DslUtil.ReadEnemyBehaviour(habits))?.SelectMany(h => h.Effects).Where(e => e.Effects.Count > 0).Select(e => $"{e.Effects[0]}({string.Join(',', e.Effects.Skip(1))})") ?? [];

    // What cannot be read is reported by CellRules.Formats.
    private static T? Quiet<T>(Func<T> read) where T : class
    {
        try { return read(); }
        catch (DslUtil.DslException) { return null; }
    }
}
