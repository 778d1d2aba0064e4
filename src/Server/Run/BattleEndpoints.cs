/*
 * Answers the requests of a battle and carries its outcome back into the run. Start puts a
 * battle's state on the player, and the later requests wrap that stored state in a Battle again
 * through Resume, so nothing of a battle is held here between requests. Moves go through Act,
 * which runs them, adds up the damage dealt and, at the moment the battle is decided, calls
 * TakeHome and then Win or Lose. Retry replaces the stored state with a new one from the same
 * setup.
 */
using System.Runtime.CompilerServices;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>Leads a run into its battles and takes home what comes of them.</summary>
internal sealed class BattleEndpoints
{
    /// <summary>
    /// Keyed by the identity of the TableSkill object: another instance gets a book of its own, and
    /// an entry here doesn't keep an old table in memory.
    /// </summary>
    private readonly ConditionalWeakTable<TableSkill, BattleBook> _books = [];

    public void Register(GameApi api)
    {
        // Only get-battle-data bypasses Act among the requests that need a running battle, apart
        // from a retry and a reconnect after a win: it reads the state and settles nothing.
        api.On<BattleStart>("ingame/battle-start", Start);
        api.On<GetBattleData>("ingame/get-battle-data", (player, _) => Resume(player).GetBattleData());
        api.On<ReconnectBattle>("battle/reconnect-battle", Reconnect);
        api.On<GiveTurn>("battle/give-turn", (player, _) => Act(player, battle => battle.GiveTurn()));
        api.On<UseSkillCard>("battle/use-skillcard", (player, request) =>
            Act(player, battle => battle.UseSkillCard(request.skillCardIndex, request.targetPivot)));
        api.On<TurnEnd>("battle/turn-end", (player, _) => Act(player, battle => battle.TurnEnd()));
        api.On<DiscardSelectCard>("battle/discard-select-card", (player, request) =>
            Act(player, battle => battle.DiscardSelectCard(request.SelectIndex, request.UseSkillInstanceId)));
        api.On<EnchantSelectCard>("battle/enchant-select-card", (player, request) =>
            Act(player, battle => battle.EnchantSelectCard(request.CardIds)));
        api.On<RetryBattle>("ingame/retry-battle", Retry);
    }

    /// <summary>The tables as battles read them, made anew when the tables were loaded again.</summary>
    private BattleBook Book => _books.GetValue(Table.Get<TableSkill>(), _ => BattleBook.FromTables());

    private ResponseHeader Start(Player player, BattleStart request)
    {
        var run = player.NeedRun();
        var stage = run.CurrentStage();
        Refusal.Unless(request.StageID == stage.Id && request.ChapterID == run.ChapterInfo!.Id, ResultCode.StageError);
        Refusal.Unless(stage.Monsters.Count > 0, ResultCode.InvalidStageType);

        // The setup is all that a battle takes from run and player, seed included, and Retry
        // starts from it again. RaceGrade is 0 outside a race, and a chapter option that isn't set
        // leaves its percentage at 0.
        var setup = new BattleSetup
        {
            ChapterId = run.ChapterInfo!.Id,
            Stage = stage,
            Seed = (ulong)player.Dice.Next(int.MaxValue),
            ShowsEachCard = run.Chapter().ChapterState == ChapterType.Tutorial && run.ChapterInfo.ClearList.Count == 0,
            Hp = run.CurHP,
            MaxHp = run.MaxHP,
            Badges = run.IngameBadge,
            Deck = run.UserDeckList,
            Snacks = run.UserInstanceBuffList,
            Attack = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack),
            Defence = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence),
            Luck = run.GetStatValue(player.Info, EquipmentBasicStatusType.Luck),
            Equipment = Worn(player.Info),
            EquipmentOptions = player.Info.GetBattleOptions(player.Now),
            RaceGrade = player.Races.Find(race => race.GameId == run.GameId)?.InGameInfo?.SeasonGrade ?? 0,
            MonsterHpPercent = run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
            MonsterAttackPercent = run.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        };
        player.Battle = Battle.Start(setup, Book).State;
        player.DamageDealt = 0;
        // This state opens the other requests: without it Act answers with nothing.
        player.Info.State = Define.UserState.IsBattle;
        return new LocalResponse.BattleStart { State = player.Info.State };
    }

    /// <summary>The first piece of each kind, as the battle's record has room for one of each.</summary>
    private static UserEquipment?[] Worn(UserInfo player)
    {
        var pieces = new UserEquipment?[(int)EquipmentType.Max];
        for (var type = 0; type < pieces.Length; type++)
        {
            // Slots with EquipmentSeqId 0 are empty and passed over, so if the first slot of a
            // kind is empty and the second holds piece 7, piece 7 is taken. A kind without a piece
            // stays null, as the index has to remain the EquipmentType.
            var slot = player.EquipmentSlotList.Find(slot => (int)slot.Type == type && slot.EquipmentSeqId != 0);
            if (slot != null) pieces[type] = player.UserEquipmentList.Find(piece => piece.Seq == slot.EquipmentSeqId);
        }
        return pieces;
    }

    /// <summary>
    /// Refuses when the player is in no battle or has no stored state. The Battle returned works on
    /// that state, so what it changes there lasts beyond the request.
    /// </summary>
    private Battle Resume(Player player)
    {
        player.NeedRun(Define.UserState.IsBattle);
        var battle = player.Battle ?? throw new Refusal(ResultCode.InvalidUserState);
        battle.Forget(Book);
        return new(battle, Book);
    }

    private ResponseHeader Reconnect(Player player, ReconnectBattle request)
    {
        var battle = Resume(player);
        // Win has already run for this battle and Act won't run it twice, so the rewards on offer
        // are shown again here; otherwise a client that reconnects wouldn't see them.
        if (battle.State.Phase == BattlePhase.Won)
            return new CommonResponse { responseList = [.. battle.ReconnectBattle(), StageRewards.Show(player)] };
        return Act(player, resumed => resumed.ReconnectBattle());
    }

    /// <summary>Lets the battle go on by one request, and ends it when that decides it.</summary>
    internal ResponseHeader Act(Player player, Func<Battle, List<ResponseHeader>> action)
    {
        // The player may tap something before the client hears of the end: that changes nothing, and is no fault.
        if (player.Info.State != Define.UserState.IsBattle) return new CommonResponse();

        var battle = Resume(player);
        // Read before the phase may be set to Won below, so that a battle ended for want of
        // monsters still counts as newly decided and gets its rewards.
        var wasOver = battle.State.IsOver;
        // An update of the tables may have taken the last monster away: nobody is left to fight against.
        if (battle.State is { IsOver: false, Monsters: [] }) battle.State.Phase = BattlePhase.Won;

        var answers = action(battle);
        // Index 0 is the hero, so only hits on others count. Losses of HP are negative: damage of
        // -30, 5 and -12 adds 42.
        var hits = answers.OfType<LocalResponse.ChangeHP>().Where(hit => hit.targetIndex > 0);
        player.DamageDealt += hits.Sum(hit => Math.Max(0, -hit.damage));

        if (battle.State.IsOver && !wasOver)
        {
            // Must come before Win, which may add badges to run.IngameBadge; TakeHome overwrites
            // that value with the battle's.
            TakeHome(player, battle.State);
            if (battle.State.Phase == BattlePhase.Won) answers.AddRange(Win(player));
            else answers.Add(Lose(player, answers));
        }
        return new CommonResponse { responseList = answers };
    }

    private static LocalResponse.GameOver Lose(Player player, List<ResponseHeader> answers)
    {
        // The last loss of HP on the hero is taken for the deadly blow, so the answers must hold
        // at least one ChangeHP with target 0.
        var last = answers.FindLastIndex(answer => answer is LocalResponse.ChangeHP { targetIndex: 0 });
        var blow = (LocalResponse.ChangeHP)answers[last];

        // A buff that hurts the hero is announced right before the loss of HP.
        var before = answers.ElementAtOrDefault(last - 1) as LocalResponse.NoticeBuffEffect;
        bool isByBuff = blow.triggerPlayerIndex == 0 && before?.triggerPlayerIndex == 0;
        return RunEnd.Lose(player, blow, isByBuff ? before!.BuffInfo.BuffId : BuffId.None);
    }

    private static void TakeHome(Player player, BattleState battle)
    {
        var run = player.Run!;
        run.CurHP = battle.Player.Hp;
        run.MaxHP = battle.Player.MaxHp;
        run.IngameBadge = battle.Badges;
        run.UserInstanceBuffList = battle.Snacks;

        // The strongest hit is a maximum over the run, the unhurt turns are a sum: after 120, a
        // battle with 90 leaves 120.
        var strongest = run.ScoreInfo[(int)Define.ScoreInfoEnum.MAX_DAMAGE];
        run.ScoreInfo[(int)Define.ScoreInfoEnum.MAX_DAMAGE] = Math.Max(strongest, battle.StrongestHit);
        run.ScoreInfo[(int)Define.ScoreInfoEnum.NODAMAGE_TURN] += battle.UnhurtTurns;

        if (battle.Defeated > 0) MissionRules.Count(player, StatisticType.Kill, battle.Defeated);
        MissionRules.Count(player, StatisticType.MaximumDamage, battle.StrongestHit);
        MissionRules.Count(player, StatisticType.StackedDamage, player.DamageDealt);
        player.DamageDealt = 0;
    }

    /// <summary>The rewards of a won battle, and the end of the run when it was the last.</summary>
    public static List<ResponseHeader> Win(Player player)
    {
        var run = player.Run!;
        // Counted from the start of the chapter, not of the stage: stages won after 90 and 150
        // seconds are stored as 90 and 150.
        run.StageClearSecs[run.ChapterInfo!.CurrentStageID] = player.SecondsSince(run.ChapterStartTime);
        bool isRace = run.GameType == Define.GameType.Multi;
        BattlePassRules.Score(player, isRace ? BattlePassScoreType.MultiStageClear : BattlePassScoreType.SIngleStageClear);
        MissionRules.Count(player, StatisticType.StageClear);

        StageRewards.Offer(player);
        var won = StageRewards.Show(player);
        if (!won.isChapterClear) return [won];

        // The last stage and its badges are entered before RunEnd.Clear closes the run.
        run.ChapterInfo.ClearList.Add(run.ChapterInfo.CurrentStageID);
        run.IngameBadge += run.RewBadge;
        return [won, RunEnd.Clear(player)];
    }

    /// <summary>The battle begins again as it first did. It was paid for before, with a video or a price.</summary>
    private ResponseHeader Retry(Player player, RetryBattle request)
    {
        var battle = Resume(player).State;
        var run = player.Run!;
        Refusal.Unless(!battle.IsOver && run.RestartCount > 0, ResultCode.BattleRestartCountError);
        // Asked only once the battle is known to be open and a restart is left. The run needs no
        // undoing, since TakeHome copies nothing into it before a battle ends.
        Refusal.Unless(RunAds.TryUse(run, AdRewardType.InGame_BattleRestart), ResultCode.CannotRewardWithoutAd);
        run.RestartCount--;
        player.Battle = Battle.Start(battle.Setup, Book).State;
        player.DamageDealt = 0;
        return new LocalResponse.RetryBattle { RestartCount = run.RestartCount };
    }
}
