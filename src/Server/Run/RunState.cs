using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;
using Vantor.Server.Stages;

namespace Vantor.Server.Run;

/// <summary>What can happen to a run, whichever stage or reward does it.</summary>
internal static class RunState
{
    /// <summary>The player's run, for endpoints that make no sense without one.</summary>
    public static InGameInfo NeedRun(this Player player, Define.UserState place = Define.UserState.IsChapter)
    {
        Refusal.Unless(player.Run != null && player.Info.State == place, ResultCode.InvalidUserState);
        return player.Run;
    }

    /// <summary>Who plays, and what is owned and worn, stays as it is until a run has ended.</summary>
    public static void NeedNoRun(this Player player) => Refusal.Unless(player.Run == null, ResultCode.InvalidUserState);

    public static ChapterCommonInfoData Chapter(this InGameInfo run) =>
        Table.Get<TableChapterCommon>().GetData(run.ChapterInfo!.Id) ?? new();

    public static UserStage CurrentStage(this InGameInfo run) =>
        run.ChapterInfo!.StageList.Find(stage => stage.Id == run.ChapterInfo.CurrentStageID)
            ?? throw new Refusal(ResultCode.StageError);

    /// <summary>Whole seconds; none before the start, which a race has after its matching.</summary>
    public static int SecondsSince(this Player player, DateTime start) => Math.Max(0, (int)(player.Now - start).TotalSeconds);

    public static Skill_UserInfo AddCard(this InGameInfo run, string cardId)
    {
        run.LastDeckIndex++;
        var card = NewCard(cardId, run.Character, run.LastDeckIndex);
        run.UserDeckList.Add(card);
        return card;
    }

    public static Skill_UserInfo NewCard(string cardId, UserCharacter character, int instanceId) => new()
    {
        InstanceId = instanceId,
        SkillId = cardId,
        Grade = character.GetSkillGrade(cardId),
        Cost = Table.Get<TableSkill>().GetData(cardId)?.Cost ?? 0,
    };

    public static UserInstanceBuffInfo AddSnack(this InGameInfo run, string snackId)
    {
        run.LastInstanceBuffIndex++;
        var snack = new UserInstanceBuffInfo { index = run.LastInstanceBuffIndex };
        snack.Become(snackId);
        run.UserInstanceBuffList.Add(snack);
        return snack;
    }

    /// <summary>A card that the player won or found, which some missions count.</summary>
    public static Skill_UserInfo GainCard(this Player player, string cardId)
    {
        MissionRules.Count(player, StatisticType.CardGain, 1, ("카드", cardId));
        return player.Run!.AddCard(cardId);
    }

    public static UserInstanceBuffInfo GainSnack(this Player player, string snackId)
    {
        MissionRules.Count(player, StatisticType.SnackGain, 1, ("스낵", snackId));
        return player.Run!.AddSnack(snackId);
    }

    public static void PayBadges(this InGameInfo run, long price)
    {
        Refusal.Unless(run.IngameBadge >= price, ResultCode.NotEnoughBadge);
        run.IngameBadge -= price;
    }

    /// <summary>Below 0 it hurts, but never to death.</summary>
    public static void Heal(this InGameInfo run, int hp) => run.CurHP = Math.Clamp(run.CurHP + hp, 1, run.MaxHP);

    /// <summary>The stage is over; the next one opens.</summary>
    public static void FinishStage(this Player player)
    {
        var run = player.Run!;
        var map = run.ChapterInfo!;
        map.ClearList.Add(map.CurrentStageID);
        run.StageClearSecs.TryAdd(map.CurrentStageID, player.SecondsSince(run.ChapterStartTime));
        map.CurrentStageID++;
        player.Info.State = Define.UserState.IsChapter;
        player.Battle = null;

        run.RewCardList = [];
        run.ShopCardList = [];
        run.EventParams = [];
        run.RewBadge = 0;
        run.RewMedicalKit = 0;
        run.RewInstanceBuffId = null;
        run.RewRemoveCard = false;
        run.RewEquipmentCard = false;

        run.ReceiveRewCard = false;
        run.ReceiveRewBadge = false;
        run.ReceiveRewInstanceBuff = false;
        run.ReceiveRewRemoveCard = false;
        run.ReceiveRewEquipmentCard = false;
        run.ReceiveRewMedicalKit = false;
        run.OpenStage();
    }
}
