/*
 * Holds what cards, monsters, snacks and story choices say against what a battle can carry out,
 * and reports each mismatch through Content.Report on the cell or row at fault. Most checks walk
 * the same path: rows come from Content, DslUtil turns a cell's text into effects, conditions and
 * targets, and BattleWords or CardAttacks judges those. Cards, Habits and HabitCells supply the
 * cells, and Quiet turns an unreadable one into null, so that it is passed over here. No check
 * leaves anything in the class for another, so they need no order among themselves.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Cards and monsters say only what a battle understands.</summary>
public static partial class BattleRules
{
    /// <summary>
    /// The order counts: the position in this array plus one is the grade, and CardGrades reckons
    /// with it.
    /// </summary>
    private static readonly string[] Grades = [nameof(SkillData.SkillExprGrade_1), nameof(SkillData.SkillExprGrade_2), nameof(SkillData.SkillExprGrade_3)];

    /// <summary>Grades are counted over the cells that are filled, so a gap would move the next one down.</summary>
    public static void CardGrades(Content content)
    {
        // A lookup gives an empty sequence for a card that stands in no deck list, so the question
        // further down needs no test for a missing key.
        var decks = content.Rows<CharacterDeckListData>().Select(r => (Card: r["CardId"], Changes: r["GradeChangeLevel"])).ToLookup(d => d.Card, d => d.Changes);
        foreach (var card in content.Rows<SkillData>())
        {
            // Filled cells are counted here and the highest filled grade is sought next; the two
            // differ just when there is a gap. With grades 1 and 3 written, filled is 2 and last
            // is 3, and grade 2 is reported.
            int filled = Grades.Count(g => card[g].Length > 0);
            int last = Grades.Select((g, i) => card[g].Length > 0 ? i + 1 : 0).Max();
            // First cannot come up empty here: either no grade is filled, or fewer are than the
            // highest one needs, so at least one cell is bare.
            if (last == 0 || filled < last) content.Report(card, $"{card["Id"]} lacks its grade {Enumerable.Range(1, 3).First(i => card[Grades[i - 1]].Length == 0)}");
            // Each number between the colons is one rise above grade 1: "3:6" reaches grade 3, an
            // empty cell stays at 1. DefaultIfEmpty is for cards in no deck list, as Max throws on
            // an empty sequence of numbers.
            int reached = decks[card["Id"]].Select(changes => 1 + (changes.Length == 0 ? 0 : changes.Split(':').Length)).DefaultIfEmpty(1).Max();
            // A card without any grade was reported above, and last > 0 keeps it from a second
            // report.
            if (reached > last && last > 0) content.Report(card, $"{card["Id"]} reaches grade {reached} in a deck list and has only {last}");
        }
    }

    /// <summary>Buffs and snacks mean a card by its family, which only its enhanced form shares.</summary>
    public static void CardFamilies(Content content)
    {
        var cards = content.Rows<SkillData>().ToList();
        // Ids that some card names as its enhanced form. These share the Type of their base card
        // rightly, so they are left out before the families are formed.
        var enhanced = cards.Select(card => card["EnchantID"]).ToHashSet();
        // The first card of a hero's Type keeps it, and the later ones are reported. The number
        // offered is one above the highest Type of all cards, so every report of one run offers
        // the same: if 41 is the highest, each says 42.
        foreach (var family in cards.Where(card => !enhanced.Contains(card["Id"])).GroupBy(card => (card["CharacterId"], card["Type"])))
            foreach (var card in family.Skip(1))
                content.Report(card, $"Type {card["Type"]} is that of {family.First()["Id"]}; {cards.Max(c => DslUtil.Number(c["Type"])) + 1} is free");
    }

    /// <summary>
    /// Judges each readable grade by itself: its words, its buffs, and whether its targets agree
    /// with the card's cost and command columns.
    /// </summary>
    public static void CardWords(Content content)
    {
        var ids = Ids(content);
        foreach (var (card, cell, detail) in Cards(content))
        {
            // Problem gives null for an effect that is in order, and OfType drops the nulls, so
            // only real messages are reported. The lines below rely on the same.
            foreach (var problem in detail.Effects.Select(e => BattleWords.Problem(e, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in detail.Conditions.Select(c => BattleWords.Problem(c.ConditionType, c.Conditions, BattleWords.CardConditions, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in Unseen(content, detail.Effects)) content.Report(cell, problem);
            // "is var" always matches and only gives the cost a name. && binds before ||, so there
            // are two separate refusals: a negative cost, unless the card is a 상태이상 or 저주, and a
            // cost above TurnEnergy, unless it is exactly AllEnergy.
            if (DslUtil.Number(card["Cost"]) is var cost && (cost < 0 && card["skillType"] is not ("상태이상" or "저주") || cost > SkillData.TurnEnergy && cost != SkillData.AllEnergy)) content.Report(card.Cell("Cost")!, "nobody could play it");
            bool aimed = detail.Targets.Any(t => t.TargetType == TargetType.EnemySelect);
            // Reported in both directions: a target to choose without the command, and the command
            // without such a target.
            if (aimed != (card["Command"] == "타겟선택")) content.Report(cell, "the target 선택적군 and the command 타겟선택 go together");
        }
    }

    /// <summary>
    /// Works through a cell as a whole, with the effects and conditions of all its lines together,
    /// so a message names the cell and not the line.
    /// </summary>
    public static void MonsterWords(Content content)
    {
        var ids = Ids(content);
        foreach (var cell in HabitCells(content))
        {
            if (Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) is not { } habits) continue;
            foreach (var problem in habits.SelectMany(h => h.Effects).Select(e => BattleWords.MonsterProblem(e, ids)).OfType<string>()) content.Report(cell, problem);
            foreach (var problem in habits.SelectMany(h => h.Conditions).Select(c => BattleWords.Problem(c.EnemyBehaviourConditionType, c.Conditions, BattleWords.MonsterConditions, ids)).OfType<string>()) content.Report(cell, problem);
            // One line can announce several intentions, so each id is looked up by itself.
            foreach (var intention in habits.SelectMany(h => IntentionData.Ids(h.Intention)).Where(i => !content.Ids<IntentionData>().Contains(i)))
                content.Report(cell, $"there is no intention \"{intention}\"");
            foreach (var problem in Unseen(content, habits.SelectMany(h => h.Effects))) content.Report(cell, problem);
            // Two announced intentions need a text of their own for the first: for A and B the key
            // is 의도설명_A_COMPLEX. Three or more are refused at once, without asking for the text.
            foreach (var announced in habits.Select(h => IntentionData.Ids(h.Intention)).Where(ids => ids.Length > 1))
                if (announced.Length > 2) content.Report(cell, $"there is room for two intentions, not for {string.Join('&', announced)}");
                else if ($"의도설명_{announced[0]}_COMPLEX" is var first && !content.Texts.ContainsKey(first)) content.Report(cell, $"there is no text \"{first}\", for what is announced first of two");
            // The spoken text is taken from the raw lines, under the key 대사. This parsing stands
            // outside Quiet, and is reached only once the whole cell has been read without a
            // DslException.
            foreach (var line in cell.Text.Split('\n').Select(DslUtil.ParseCustomEnemyBehaviour))
                if (line.TryGetValue("대사", out var key) && !content.Texts.ContainsKey(key)) content.Report(cell, $"there is no text \"{key}\"");
        }
    }

    /// <summary>A buff works without its row, but nobody sees it and it never counts down.</summary>
    private static IEnumerable<string> Unseen(Content content, IEnumerable<SkillEffect> effects) =>
        from effect in effects.SelectMany(e => e.Alternatives.SelectMany(one => one).Prepend(e))
        where effect.EffectType is EffectType.Buff or EffectType.MyBuff && effect.Effects.Count > 0 && !content.Ids<BuffData>().Contains(effect.Effects[0])
        select $"the buff {effect.Effects[0]} has no row in Buff: nobody would see it";

    /// <summary>A monster has something to do in each turn, and leaves the player something, too.</summary>
    public static void MonsterTurns(Content content)
    {
        // Only Behavior has to fill the turns; Prepare and Special are not asked. An empty cell is
        // skipped, or it would be reported as idle from turn 1.
        foreach (var cell in content.Rows<MonsterData>().Select(m => m.Cell("Behavior")).OfType<SourceCell>().Where(c => c.Text.Length > 0))
        {
            if (Quiet(() => DslUtil.ReadEnemyBehaviour(cell.Text)) is not { } habits) continue;
            // PreviousTurn names a line by its number, so with four lines a 5 points at nothing.
            // Only the first such condition is reported.
            if (habits.SelectMany(h => h.Conditions).FirstOrDefault(c => c.EnemyBehaviourConditionType == EnemyBehaviourConditionType.PreviousTurn && Number(c) > habits.Count) is { } lost) content.Report(cell, $"there is no line {Number(lost)}");
            // The lines that could be chosen in a turn. A line without conditions is in each turn,
            // as TrueForAll holds for an empty list.
            List<Enemy_Behaviour> In(int turn) => habits.FindAll(h => h.Conditions.TrueForAll(c => MayHold(c, turn)));
            // FirstOrDefault gives 0 when none of the turns 1 to 60 is idle, and 0 is no turn,
            // hence the "> 0". If every line asks for an odd turn, turn 2 is reported. The search
            // for endless buffs must stay in the else: in a turn without lines TrueForAll is true,
            // and that turn would seem to give every buff.
            if (Enumerable.Range(1, 60).FirstOrDefault(turn => In(turn).Count == 0) is > 0 and var idle) content.Report(cell, $"no line is for turn {idle}: it would stand there and do nothing");
            else
                foreach (var (buff, harm) in Endless)
                    if (Enumerable.Range(1, 60).All(turn => In(turn).TrueForAll(h => h.Effects.Exists(e => e.Effects.FirstOrDefault() == buff)))) content.Report(cell, $"{buff} would never run out: {harm}");
        }
    }

    /// <summary>Buffs with which a battle has no end when they are given in each turn.</summary>
    private static readonly (string Buff, string Harm)[] Endless = [("때리지마", "no card could ever be aimed at it"), ("무적", "nothing could ever hurt it"), ("기절", "the player could never play")];

    /// <summary>Whether a condition can be true in that turn. What was done in the turn before, and how the battle stands, is open.</summary>
    private static bool MayHold(EnemyBehaviourCondition condition, int turn) => condition.EnemyBehaviourConditionType switch
    {
        EnemyBehaviourConditionType.Turn => Number(condition) == turn,
        EnemyBehaviourConditionType.EveryFewTurn => turn % Math.Max(1, Number(condition)) == 0,
        EnemyBehaviourConditionType.OddTurn => turn % 2 == 1,
        EnemyBehaviourConditionType.EvenTurn => turn % 2 == 0,
        EnemyBehaviourConditionType.Rate => Number(condition) > 0,
        _ => true,
    };

    /// <summary>
    /// Reads the first argument only; a condition without arguments is read as empty text instead
    /// of throwing.
    /// </summary>
    private static int Number(EnemyBehaviourCondition condition) => DslUtil.Number(condition.Conditions.FirstOrDefault() ?? "");

    /// <summary>Without a target, whoever acts is the target; and who announces an attack hits.</summary>
    public static void Aims(Content content)
    {
        // Ids of the intentions that tell the player of an attack, to be compared below with what
        // the line really does.
        var attacks = content.Rows<IntentionData>().Where(i => TypesUtil.FromDescription<IntentionType>(i["Type"]) is IntentionType.Attack or IntentionType.AttackCount).Select(i => i["Id"]).ToHashSet();
        // Who counts as "oneself" differs: a card is played by the player, so both Self and Player
        // are wrong for its attacks, while for a monster Player is the very one to hit.
        foreach (var (_, cell, detail) in Cards(content)) Check(cell, detail.Effects, detail.Targets, [TargetType.Self, TargetType.Player]);
        foreach (var (cell, habit) in Habits(content))
        {
            if (habit.Targets.Count == 0) content.Report(cell, "대상 is missing: what a monster does would happen to itself");
            Check(cell, habit.Effects, habit.Targets, [TargetType.Self]);
            bool hits = habit.Effects.Exists(Hits);
            // One attack among the announced intentions is enough to promise a hit. The promise
            // and the effects must agree both ways: an attack announced over a line that only
            // gives a buff is reported, and so is a hit that nobody announced. A line that
            // announces nothing is left alone.
            if (habit.Intention is { Length: > 0 } told && IntentionData.Ids(told).Any(attacks.Contains) != hits) content.Report(cell, $"\"{told}\" is announced, and it {(hits ? "hits" : "doesn't hit")}");
        }

        // The place of an effect in its list decides which target Aim gives it, so the effects
        // must be passed whole and in their order. No target at all counts as hitting oneself.
        void Check(SourceCell cell, List<SkillEffect> effects, List<SkillTarget> targets, TargetType[] own)
        {
            foreach (var (i, effect) in effects.Index())
                if (Hits(effect) && (CardAttacks.Aim(targets, i) is not { } aim || own.Contains(aim.TargetType))) content.Report(cell, $"{EnumUtil.GetDescription(effect.EffectType)} would hit whoever does it");
        }
    }

    /// <summary>Whether an effect is an attack, be it a card's or a monster's.</summary>
    private static bool Hits(SkillEffect effect) => CardAttacks.Of(effect, default, Numbers) is not null || CardAttacks.OfMonster(effect, Nobody) is not null;

    /// <summary>
    /// Hits asks only whether an attack comes back, never how strong it is, so default numbers and
    /// a combatant without buffs are enough for both questions.
    /// </summary>
    private static readonly BattleNumbers Numbers = new();
    private static readonly Combatant Nobody = new(new Dictionary<BuffId, BuffInfo>(), []);

    /// <summary>
    /// The type must be a number that InstanceBuffType defines before Value can be judged, as the
    /// type decides what Value may hold. So a row gets one report at most.
    /// </summary>
    public static void SnackWords(Content content)
    {
        foreach (var snack in content.Rows<InstanceBuffData>())
            if (!int.TryParse(snack["InstanceBuffType"], out var type) || !Enum.IsDefined((InstanceBuffType)type)) content.Report(snack, "InstanceBuffType", $"no snack does what {snack["InstanceBuffType"]} stands for");
            else if (BattleWords.Problem(new() { InstanceBuffType = type, Value = snack["Value"] }) is { } problem) content.Report(snack, "Value", problem);
    }

    /// <summary>What a choice on the way does and asks for.</summary>
    public static void StoryChoices(Content content)
    {
        var ids = Ids(content);
        // An event has up to three buttons, and those left out fall away with OfType. Actions and
        // conditions are judged by separate word lists and reported on the same cell.
        foreach (var cell in content.Rows<EventCommonSettingsData>().SelectMany(e => Enumerable.Range(1, 3).Select(i => e.Cell($"DialogSettingButton{i}"))).OfType<SourceCell>())
            if (Quiet(() => DslUtil.ReadButtonEventSetting(cell.Text)) is { } button)
                foreach (var problem in button.Actions.Select(a => BattleWords.Problem(a.Type, [.. a.Options], StoryWords.Actions, ids))
                    .Concat(button.EventConditions.Select(c => BattleWords.Problem(c.Type, [.. c.Options], StoryWords.Conditions, ids))).OfType<string>())
                    content.Report(cell, problem);
    }

    /// <summary>What flashes in a battle has a view of that name.</summary>
    public static void Effects(Content content)
    {
        // Names without folder and extension: fx_hit.xml is known as "fx_hit", so a table must
        // write the prefix, too.
        var views = content.Files("views", "fx_*.xml").Select(Path.GetFileNameWithoutExtension).ToHashSet();
        // In these columns the whole cell is the name, while in the lines gathered next it has to
        // be found within the text. Both end as pairs of cell and name for one loop.
        var columns = content.Rows<BuffData>().SelectMany(b => new[] { b.Cell("FxResource"), b.Cell("FxResource_Once") }).Concat(content.Rows<InstanceBuffData>().Select(s => s.Cell("StartEffect"))).OfType<SourceCell>();
        var lines = content.Rows<SkillData>().SelectMany(c => Grades.Select(c.Cell)).OfType<SourceCell>().Concat(HabitCells(content));
        foreach (var (cell, name) in columns.Select(c => (c, c.Text)).Concat(lines.SelectMany(c => EffectLine().Matches(c.Text).Select(m => (c, m.Groups[1].Value)))))
            if (name is not ("" or "-1") && !views.Contains(name)) content.Report(cell, $"there is no effect \"{name}\" among the views");
    }

    /// <summary>
    /// The name ends at a semicolon or a space: "이펙트 : fx_hit; ..." gives "fx_hit".
    /// </summary>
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
    /// <summary>
    /// A column added here is checked by MonsterWords, Aims and Effects at once, but not by
    /// MonsterTurns, which picks Behavior itself.
    /// </summary>
    private static IEnumerable<SourceCell> HabitCells(SourceRow monster) => new[] { monster.Cell("Prepare"), monster.Cell("Behavior"), monster.Cell("Special") }.OfType<SourceCell>();

    /// <summary>
    /// Hands over the three lookups by position: cards, monsters, snacks. They are alike in shape,
    /// so a swap would still compile and ask the wrong table.
    /// </summary>
    private static BattleWords.ContentIds Ids(Content content) => new(content.Ids<SkillData>().Contains, content.Ids<MonsterData>().Contains, content.Ids<InstanceBuffData>().Contains);

    // What cannot be read is reported by CellRules.Formats.
    private static T? Quiet<T>(Func<T> read) where T : class
    {
        // Only a DslException means "unreadable"; whatever else the reader throws goes on to the
        // caller and ends the check.
        try { return read(); }
        catch (DslUtil.DslException) { return null; }
    }
}
