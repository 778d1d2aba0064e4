using System.Collections;

namespace Vantor.Client;

/// <summary>Starts the battle's scene: opens the page, loads what a battle shows, and asks the server who fights.</summary>
public sealed class SceneBattleNormal : Component
{
    /// <summary>Views that must not be loaded in the middle of a blow.</summary>
    private static readonly string[] PreloadList =
    [
        BattleDefine.PlayerInfo, BattleDefine.MonsterInfo, BattleDefine.Card_Skill,
        BattleDefine.DamageText, BattleDefine.IconBuff, BattleDefine.IconBuffLarge,
        BattleDefine.DamageEffect, BattleDefine.ShieldHitEffect, BattleDefine.ShieldBreakEffect,
        BattleDefine.MonsterDeadSmall, BattleDefine.SelfInjuryEffect,
    ];

    protected override void OnFirstFrame() => _ = Begin();

    private static async Task Begin()
    {
        try
        {
            UIManager.Instance.Clear();
            await UIManager.Instance.PushAsync<Ingame_Root>();
            foreach (var key in PreloadList) await UIManager.LoadPrefabAsync(key);
            World.Current.Heart.Run(Ask(), "battle data");
        }
        catch (Exception e) { Log.Error("battle scene", e); }
    }

    /// <summary>Without an answer there is nothing to see:
    /// after each failure that the player has read of, it asks again.</summary>
    private static IEnumerator Ask()
    {
        const int mostInVain = 3;
        int inVain = 0;
        var network = NetworkManager.Instance;
        while (true)
        {
            var asked = network.RequestPromise<LocalResponse.GetBattleData>("ingame/get-battle-data", new GetBattleData());
            while (!asked.IsCompleted) yield return null;
            if (asked is { IsCompletedSuccessfully: true, Result: null })
            {
                // Something came that was no answer, or the run is over: then its result is shown,
                // or the curtain leads to the title.
                if (++inVain == mostInVain) yield break;
                yield return Wait.Seconds(1);
                continue;
            }

            // The answer's own handler begins the battle.
            if (asked.Exception?.InnerException is not RequestFailedException failure) yield break;

            while (UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null) yield return null;
            bool wasRefused = Enum.TryParse<ProtocolEnum.ResultCode>(failure.Message, out _);
            if (!wasRefused) continue;

            // The battle is over: the answer that got lost was the one that ended it.
            network.Request("outgame/move-lobby", new MoveLobby());
            yield break;
        }
    }
}
