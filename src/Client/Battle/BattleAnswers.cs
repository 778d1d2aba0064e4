/*
 * Hands the answers of a battle to the one running in Battle2._Instance. The bulk goes through
 * ShowInBattle into Receive, while the starting data, unit HP and attack values go straight to
 * methods of their own. The types listed at Skip are taken and nothing is done with them. The
 * handlers that act ask IsGood first, so a result that isn't good changes nothing in the battle.
 */
using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// The events of a battle wait until they can be shown; outside of one they are dropped.
public static partial class ReceivePacketHandler
{
    /// <summary>
    /// One method stands for all of these types, so it takes the base ResponseHeader and passes it
    /// on unopened. Telling them apart is left to Receive.
    /// </summary>
    [Takes(
        typeof(Answer.GiveTurn), typeof(Answer.TurnEnd), typeof(Answer.EndEnemyTurn), typeof(Answer.ReconnectBattle),
        typeof(Answer.SetMana), typeof(Answer.GetSkillCondition), typeof(Answer.UseSkillCard), typeof(Answer.DrawCard),
        typeof(Answer.AddCardDeck), typeof(Answer.AddCardGrave), typeof(Answer.HandCardChange), typeof(Answer.DiscardSelectCard),
        typeof(Answer.EnchantSelectCardCount), typeof(Answer.EnchantSelectCard), typeof(Answer.ChangeHP), typeof(Answer.NormalAttack),
        typeof(Answer.RefreshBuff), typeof(Answer.NoticeBuffEffect), typeof(Answer.NoticeEnemyBehaviour), typeof(Answer.ChangeBadge),
        typeof(Answer.MusterMonster), typeof(Answer.ReplaceMonster), typeof(Answer.RunAwayMonster), typeof(Answer.ClearStageIngame))]
    public static void ShowInBattle(ResponseHeader answer, ResultCode result)
    {
        if (IsGood(result)) Battle2._Instance?.Receive(answer);
    }

    /// <summary>Snacks act outside battles too.</summary>
    public static void NoticeInstanceBuffActive(Answer.NoticeInstanceBuffActive answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        // Without a player the comparison is false, so the answer goes to the HUD, if one is
        // found. In the battle state it never falls back to the HUD, even when there is no battle
        // instance.
        if (PlayerOrNone?.State == Define.UserState.IsBattle) Battle2._Instance?.Receive(answer);
        else UIManager.Instance.FindHud<Hud_Battle>()?.NoticeInstanceBuffActive(answer.InstanceBuffInfo);
    }

    // ---- at once ----

    public static void GetBattleData(Answer.GetBattleData answer, ResultCode result)
    {
        // StartBattle gives the routine, and the same battle instance runs it.
        if (IsGood(result) && Battle2._Instance is { } battle) battle.Run(battle.StartBattle(answer));
    }

    public static void SetUnitHP(Answer.SetUnitHP answer, ResultCode result)
    {
        // Goes past Receive, so it doesn't line up with the events there.
        if (IsGood(result)) Battle2._Instance?.SetUnitHP(answer);
    }

    public static void SetUserAttackValue(Answer.SetUserAttackValue answer, ResultCode result)
    {
        if (IsGood(result)) Battle2._Instance?.SetUserAttackValue(answer);
    }

    /// <summary>What these tell comes with other events, or is for whoever asked.</summary>
    [Takes(
        typeof(Answer.CancelUseSkillCard), typeof(Answer.AddCardDraw), typeof(Answer.MonsterDead),
        typeof(Answer.RefreshDeckList), typeof(Answer.RefreshGraveList), typeof(Answer.RefreshVanishList))]
    public static void Skip(ResponseHeader answer, ResultCode result) { }
}
