using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>The player or a monster in a battle.</summary>
public sealed class IngamePlayer
{
    /// <summary>Answers name a combatant by it.</summary>
    public int _Index { get; set; }
    /// <summary>Empty for the player.</summary>
    public string _MonsterId { get; set; } = "";
    public int _CurHP { get; set; }
    public int _MaxHP { get; set; }
    /// <summary>The place of a monster, 1 to 3.</summary>
    public int _Pivot { get; set; }
    public double _Damage { get; set; }
    public List<IngamePlayer> _TargetPlayers { get; set; } = [];
    public Dictionary<BuffId, BuffInfo> _BuffMap { get; set; } = [];
    public List<Enemy_Behaviour> _BehaviourList { get; set; } = [];
    public List<Enemy_Behaviour> _SpecialBehaviourList { get; set; } = [];
    public Enemy_Behaviour? _CurrentBehaviour { get; set; }
    public Enemy_Behaviour? _PreviousBehaviour { get; set; }
    public List<Enemy_Behaviour> _PrepareList { get; set; } = [];
    public List<Enemy_Behaviour> _AlreadyActiveList { get; set; } = [];
    public bool _isLive { get; set; } = true;
    public int _AtkValue { get; set; }
    public int _defenceValue { get; set; }
    public int _LuckValue { get; set; }
    public UserEquipment?[] _EquipemtSlotList { get; set; } = new UserEquipment?[(int)EquipmentType.Max];
    public List<UserInstanceBuffInfo> _UserInstanceBuffList { get; set; } = [];
    public long _IngameBadge { get; set; }
    public int _TotalDamageinBattle { get; set; }

    public int GetInstanceBuffValue(InstanceBuffType type) => _UserInstanceBuffList.SumOf(type);

    public List<UserInstanceBuffInfo> GetUserInstanceBuffList(InstanceBuffType type) =>
        _UserInstanceBuffList.FindAll(snack => snack.Is(type));
}

public sealed class BuffInfo
{
    [JsonConverter(typeof(JsonEnumNameConverter<BuffId>))] public BuffId BuffId { get; set; }
    /// <summary>Turns left, or the amount of a buff that has one (a shield's points).</summary>
    public int TurnCount { get; set; }
    public bool isFirstTurn { get; set; }
    public string AdditionalValue { get; set; } = "";
    public string AdditionalValue2 { get; set; } = "";
}

/// <summary>A card in a battle's answer, and whether it may be played.</summary>
public sealed class InGame_SkillcardInfo
{
    public Skill_UserInfo skillUserInfo { get; set; } = new();
    public bool available_Skill { get; set; }
}

/// <summary>What equipment changes in a battle.</summary>
public enum EquipmentOptionType
{
    EOT_ATTACK_INCREASE_SPECIES = 1,
    EOT_ATTACK_INCREASE_STAGE_TYPE = 2,
    EOT_ATTACK_INCREASE_ENEMY_BUFF_TYPE = 3,
    EOT_ATTACK_DECREASE_SPECIES = 4,
    EOT_ATTACK_DECREASE_STAGE_TYPE = 5,
    EOT_HP_INCREASE_SPECIES = 6,
    EOT_HP_INCREASE_STAGE_TYPE = 7,
}
