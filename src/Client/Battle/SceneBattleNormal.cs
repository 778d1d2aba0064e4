namespace Vantor.Client;

/// <summary>Starts the battle's scene: opens the page, loads what a battle shows, and asks the server who fights.</summary>
public sealed class SceneBattleNormal : Component
{
    /// <summary>Views that must not be loaded in the middle of a blow.</summary>
    private static readonly string[] PreloadList =
    [
        BattleDefine.PlayerInfo, BattleDefine.MonsterInfo, BattleDefine.Card_Skill, BattleDefine.DamageText, BattleDefine.IconBuff, BattleDefine.IconBuffLarge,
        BattleDefine.DamageEffect, BattleDefine.ShieldHitEffect, BattleDefine.ShieldBreakEffect, BattleDefine.MonsterDeadSmall, BattleDefine.SelfInjuryEffect,
    ];

    protected override void OnFirstFrame() => _ = Begin();

    private static async Task Begin()
    {
        try
        {
            UIManager.Instance.Clear();
            await UIManager.Instance.PushAsync<Ingame_Root>();
            foreach (var key in PreloadList) await UIManager.LoadPrefabAsync(key);
            NetworkManager.Instance.Request("ingame/get-battle-data", new GetBattleData());
        }
        catch (Exception e) { Log.Error("battle scene", e); }
    }
}
