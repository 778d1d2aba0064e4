/*
 * Holds the asset keys by which battle code asks for its prefabs, and completes the short names of
 * effects. The constants with a path are whole keys, ready for GlobalPoolManager as BattleDropItem
 * and BattleCardPool use them. Effect leaves a name with a slash as it is and puts the ingame
 * folder before any other, so PlainHit becomes "Effect2/Prefab/ingame/fx_hit_c".
 */
namespace Vantor.Client;

/// <summary>The views and effects of a battle by their keys.</summary>
public static class BattleDefine
{
    public const string Card_Skill = "Prefab/Common/Common_Battle_SkillCard";
    public const string IconBuff = "Prefab/Battle/Icon_Buff";
    public const string IconBuffLarge = "Prefab/Battle/Icon_Buff_large";
    public const string PlayerInfo = "Prefab/Battle/Battle_PlayerInfo";
    public const string MonsterInfo = "Prefab/Battle/Battle_MonsterInfo";
    public const string DamageText = "Prefab/Common/Battle_DamageText";
    /// <summary>
    /// The Hit folder has to be written out: Effect("eff_sequence_damage_C") would give a key
    /// directly under ingame, which is not this one.
    /// </summary>
    public const string DamageEffect = "Effect2/Prefab/ingame/Hit/eff_sequence_damage_C";
    /// <summary>
    /// Lies directly under ingame, so Effect("shield_hit_C") leads to the same key.
    /// </summary>
    public const string ShieldHitEffect = "Effect2/Prefab/ingame/shield_hit_C";
    public const string ShieldBreakEffect = "Effect2/Prefab/ingame/shield_break_C";
    public const string MonsterDeadSmall = "Effect2/Prefab/ingame/Hit/eff_sequence_destroy_Lv01_B";
    public const string MonsterDeadMiddle = "Effect2/Prefab/ingame/Hit/eff_sequence_destroy_Lv02_B";
    public const string MonsterDeadLarge = "Effect2/Prefab/ingame/Hit/eff_sequence_destroy_Lv03_B";
    public const string MonsterDeadBoss = "Effect2/Prefab/ingame/Hit/eff_sequence_destroy_boss_C";
    public const string SelfInjuryEffect = "Effect2/Prefab/ingame/Hit/eff_sequence_hit_selfinjury_B";
    public const string BattleDropItem = "Prefab/Battle/Battle_Drop_Item";
    public const string BattleTypography = "Effect2/Prefab/ingame/Hit/eff_typography";
    public const string IntentionChangeEff = "Effect2/Prefab/ingame/eff_ready_change_B";

    /// <summary>The effect of whatever has none of its own.</summary>
    public const string PlainHit = "fx_hit_c";

    /// <summary>Tables and events name an effect by its last piece only.</summary>
    public static string Effect(string name) => name.Contains('/') ? name : "Effect2/Prefab/ingame/" + name;
}
