namespace Vantor.Client;

/// <summary>A card of a battle: its row, and what the server last said of it.</summary>
public sealed class CardFacts(Skill_UserInfo info) : ICard
{
    private Skill_UserInfo _info = info;

    public int Id => _info.InstanceId;
    public SkillData Row { get; private set; } = util.GetSkill(info.SkillId) ?? new() { Id = info.SkillId };
    /// <summary>What the card does at its grade; none when its row is broken.</summary>
    public Skill_DetailInfo? Detail { get; private set; } = util.GetDetailSkill(info.SkillId, info.Grade);
    /// <summary>The server lets it be played.</summary>
    public bool IsAllowed { get; set; }
    /// <summary>The monster on which it was dropped.</summary>
    public FighterFacts? Target { get; set; }

    public Skill_UserInfo Info
    {
        get => _info;
        set
        {
            if (value.SkillId != _info.SkillId || value.Grade != _info.Grade)
            {
                Row = util.GetSkill(value.SkillId) ?? new() { Id = value.SkillId };
                Detail = util.GetDetailSkill(value.SkillId, value.Grade);
            }
            _info = value;
        }
    }

    public bool IsAttack => Row.skillType == SkillType.Attack;
    /// <summary>It must be dropped on a monster; others are played anywhere over the field.</summary>
    public bool NeedsTarget => Row.Command == CommandType.Targeting;
    public bool HitsAll => Detail?.Targets.Exists(target => target.TargetType == TargetType.EnemyAll) == true;
    /// <summary>Each of its hits looks for its own target.</summary>
    public bool Scatters => Detail?.Targets.Exists(target => target.TargetType == TargetType.EnemyRandom) == true;

    /// <summary>Playing it makes the player choose others of the hand first.</summary>
    public CardChoice? Choice
    {
        get
        {
            if (Detail == null || CardPaths.Selection(Detail) is not { } effect) return null;
            int min = CardAttacks.Argument(effect, 0);
            int max = CardAttacks.Argument(effect, 1);
            return new(CardPaths.AfterChoice(effect.EffectType), min, max);
        }
    }
}

/// <summary>A choice among the cards of the hand.</summary>
/// <param name="Pile">where the chosen ones go; none when they stay and become better</param>
public readonly record struct CardChoice(CardPile? Pile, int Min, int Max)
{
    public bool Improves => Pile == null;
}
