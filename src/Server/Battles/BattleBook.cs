using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>One grade of a card, read and ready to play.</summary>
public sealed record CardRule(SkillData Row, Skill_DetailInfo Detail, string Fx, string Typography) : ICard
{
    /// <summary>The effect that is shown on whoever is hit; every attack has one.</summary>
    public string Fx { get; } = Fx.Length == 0 && Row.skillType == SkillType.Attack ? Replay.HitFx : Fx;

    public bool Is(SkillType type) => Row.skillType == type;
    public bool IsHarmful => Row.IsHarmful;
    public bool Has(SkillOptionType option) => CardPaths.Has(Detail, option);
    public int Number(SkillOptionType option) => CardPaths.Number(Detail, option);

    /// <summary>Its effects wait for their moment; playing the card does nothing more than move it.</summary>
    public bool IsTriggered { get; } = CardPaths.IsTriggered(Detail);

    /// <summary>The effect for which the player first chooses cards of the hand.</summary>
    public SkillEffect? Selection { get; } = CardPaths.Selection(Detail);
}

/// <summary>A monster with its habits.</summary>
public sealed record MonsterRule(
    MonsterData Row, List<Enemy_Behaviour> Prepare, List<Enemy_Behaviour> Habits, List<Enemy_Behaviour> Specials);

/// <summary>What is the same in every battle.</summary>
public sealed record BattleSettings
{
    public int Energy { get; init; } = SkillData.TurnEnergy;
    public int CardsDrawn { get; init; } = 5;
    public int HandSize { get; init; } = 10;

    /// <summary>The last turn that costs nothing.</summary>
    public int DuskAfter { get; init; } = 20;

    /// <summary>Percent of the HP that each later turn takes more than the one before.</summary>
    public int DuskPercent { get; init; } = 10;
}

/// <summary>The tables as a battle reads them. Build it anew after the tables were loaded again.</summary>
public sealed class BattleBook
{
    private static readonly BuffData Unlisted = new();

    private readonly Dictionary<(string Id, int Grade), CardRule> _cards = [];
    private readonly Dictionary<string, MonsterRule> _monsters = [];
    private readonly Dictionary<BuffId, BuffData> _buffs;
    private readonly Dictionary<string, IntentionData> _intentions;

    public BattleSettings Settings { get; init; } = new();
    public BattleNumbers Numbers { get; }

    public BattleBook(
        TableSkill cards,
        TableMonster monsters,
        TableBuff buffs,
        TableIntention intentions,
        BattleNumbers numbers)
    {
        Numbers = numbers;
        _buffs = buffs.GetDic();
        _intentions = intentions.GetDic();
        foreach (var row in cards.GetRows()) AddCard(cards, row);
        foreach (var row in monsters.GetRows())
            _monsters.TryAdd(row.Id, new(row, Behaviours(row.Prepare), Behaviours(row.Behavior), Behaviours(row.Special)));
    }

    private void AddCard(TableSkill cards, SkillData row)
    {
        var grade = 0;
        foreach (var expression in row.SkillExprList.Where(text => text.Length > 0))
        {
            grade++;
            if (cards.GetDetail(row.Id, grade) is not { } detail) continue;

            var fx = DslUtil.GetSkillExprLine(expression, "이펙트") ?? "";
            var typography = DslUtil.GetSkillExprLine(expression, "타이포") ?? "";
            _cards.TryAdd((row.Id, grade), new(row, detail, fx, typography));
        }
    }

    /// <summary>The book of the tables that are loaded now.</summary>
    public static BattleBook FromTables() => new(
        Table.Get<TableSkill>(),
        Table.Get<TableMonster>(),
        Table.Get<TableBuff>(),
        Table.Get<TableIntention>(),
        BattleNumbers.FromTables());

    /// <summary>The card at that grade, or at the highest that it has below; none when no table knows the card.</summary>
    public CardRule? Card(string id, int grade)
    {
        for (var lower = grade; lower > 1; lower--)
        {
            if (_cards.TryGetValue((id, lower), out var card)) return card;
        }
        return _cards.GetValueOrDefault((id, 1));
    }

    public CardRule? Card(Skill_UserInfo card) => Card(card.SkillId, card.Grade);

    public MonsterRule? Monster(string id) => _monsters.GetValueOrDefault(id);

    /// <summary>A buff that no table lists stays until the end, and counts as a good one.</summary>
    public BuffData Buff(BuffId id) => _buffs.TryGetValue(id, out var row) ? row : Unlisted;

    /// <summary>Whether a monster that shows these intentions is about to do that kind of thing.</summary>
    public bool Announces(string? intention, IntentionType kind)
    {
        foreach (var id in IntentionData.Ids(intention))
        {
            if (_intentions.TryGetValue(id, out var row) && row.Is(kind)) return true;
        }
        return false;
    }

    private static List<Enemy_Behaviour> Behaviours(string cell)
    {
        if (cell.Length == 0 || DslUtil.ParseYamlEnemyBehaviour(cell) is not { } list) return [];

        foreach (var (behaviour, line) in list.Zip(cell.Split('\n')))
        {
            behaviour.index = list.IndexOf(behaviour) + 1;
            behaviour.Script = DslUtil.ParseCustomEnemyBehaviour(line).GetValueOrDefault("대사");
        }
        return list;
    }
}
