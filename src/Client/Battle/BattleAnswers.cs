using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// The events of a battle wait until they can be shown; outside of one they are dropped.
public static partial class ReceivePacketHandler
{
    private static void Enqueue(ResponseHeader answer, ResultCode result) { if (IsGood(result)) Battle2._Instance?.Receive(answer); }

    public static void GiveTurn(Answer.GiveTurn answer, ResultCode result) => Enqueue(answer, result);
    public static void TurnEnd(Answer.TurnEnd answer, ResultCode result) => Enqueue(answer, result);
    public static void EndEnemyTurn(Answer.EndEnemyTurn answer, ResultCode result) => Enqueue(answer, result);
    public static void ReconnectBattle(Answer.ReconnectBattle answer, ResultCode result) => Enqueue(answer, result);
    public static void SetMana(Answer.SetMana answer, ResultCode result) => Enqueue(answer, result);
    public static void GetSkillCondition(Answer.GetSkillCondition answer, ResultCode result) => Enqueue(answer, result);
    public static void UseSkillCard(Answer.UseSkillCard answer, ResultCode result) => Enqueue(answer, result);
    public static void DrawCard(Answer.DrawCard answer, ResultCode result) => Enqueue(answer, result);
    public static void AddCardDeck(Answer.AddCardDeck answer, ResultCode result) => Enqueue(answer, result);
    public static void AddCardGrave(Answer.AddCardGrave answer, ResultCode result) => Enqueue(answer, result);
    public static void HandCardChange(Answer.HandCardChange answer, ResultCode result) => Enqueue(answer, result);
    public static void DiscardSelectCard(Answer.DiscardSelectCard answer, ResultCode result) => Enqueue(answer, result);
    public static void EnchantSelectCardCount(Answer.EnchantSelectCardCount answer, ResultCode result) => Enqueue(answer, result);
    public static void EnchantSelectCard(Answer.EnchantSelectCard answer, ResultCode result) => Enqueue(answer, result);
    public static void ChangeHP(Answer.ChangeHP answer, ResultCode result) => Enqueue(answer, result);
    public static void NormalAttack(Answer.NormalAttack answer, ResultCode result) => Enqueue(answer, result);
    public static void RefreshBuff(Answer.RefreshBuff answer, ResultCode result) => Enqueue(answer, result);
    public static void NoticeBuffEffect(Answer.NoticeBuffEffect answer, ResultCode result) => Enqueue(answer, result);
    public static void NoticeEnemyBehaviour(Answer.NoticeEnemyBehaviour answer, ResultCode result) => Enqueue(answer, result);
    public static void ChangeGold(Answer.ChangeBadge answer, ResultCode result) => Enqueue(answer, result);
    public static void MusterMonster(Answer.MusterMonster answer, ResultCode result) => Enqueue(answer, result);
    public static void ReplaceMonster(Answer.ReplaceMonster answer, ResultCode result) => Enqueue(answer, result);
    public static void RunAwayMonster(Answer.RunAwayMonster answer, ResultCode result) => Enqueue(answer, result);
    public static void ClearStageIngame(Answer.ClearStageIngame answer, ResultCode result) => Enqueue(answer, result);

    /// <summary>Snacks act outside battles too.</summary>
    public static void NoticeInstanceBuffActive(Answer.NoticeInstanceBuffActive answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        if (PlayerOrNone?.State == Define.UserState.IsBattle) Battle2._Instance?.Receive(answer);
        else UIManager.Instance.FindHud<Hud_Battle>()?.NoticeInstanceBuffActive(answer.InstanceBuffInfo);
    }

    // ---- at once ----

    public static void GetBattleData(Answer.GetBattleData answer, ResultCode result)
    {
        if (IsGood(result) && Battle2._Instance is { } battle) battle.Run(battle.StartBattle(answer));
    }

    public static void CancelUseSkillCard(Answer.CancelUseSkillCard answer, ResultCode result) { if (IsGood(result)) Battle2._Instance?.AddCancelUseSkillCard(answer); }
    public static void SetUnitHP(Answer.SetUnitHP answer, ResultCode result) { if (IsGood(result)) Battle2._Instance?.SetUnitHP(answer); }
    public static void SetUserAttackValue(Answer.SetUserAttackValue answer, ResultCode result) { if (IsGood(result)) Battle2._Instance?.SetUserAttackValue(answer); }

    // ---- what these tell comes with other events ----

    public static void AddCardDraw(Answer.AddCardDraw answer, ResultCode result) { }
    public static void MonsterDead(Answer.MonsterDead answer, ResultCode result) { }
    public static void RefreshDeckList(Answer.RefreshDeckList answer, ResultCode result) { }
    public static void RefreshGraveList(Answer.RefreshGraveList answer, ResultCode result) { }
    public static void RefreshVanishList(Answer.RefreshVanishList answer, ResultCode result) { }
}
