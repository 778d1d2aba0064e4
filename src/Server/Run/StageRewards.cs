/*
 * Draws the rewards of a won battle, shows them and hands them out. Offer writes the draw into the
 * run's Rew fields, Show turns those into the client's list, and the endpoints of Register each
 * give one reward and set its ReceiveRew flag. Offer has to run while CurrentStageID still points
 * at the won stage, since the kind of enemy decides what is drawn. The endpoints pass through
 * NeedOffer first, and RunState.FinishStage later clears the fields and flags for the next stage.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>What a won battle offers, and the taking of it. The run remembers both: a restarted client sees the same list.</summary>
internal static class StageRewards
{
    private const int CardsOffered = 3;

    /// <summary>Below this share of HP the hero may find a medical kit.</summary>
    private const int KitBelowPercent = 60;

    /// <summary>How often a hero in need finds one.</summary>
    private const int KitPercent = 30;

    /// <summary>Draws the rewards of the stage that was just won.</summary>
    public static void Offer(Player player)
    {
        var run = player.Run!;
        var stage = run.CurrentStage();
        var rewards = DslUtil.ParseYamlStageRewardInfo(run.Chapter().RewardInfo);
        // Whatever is not a normal enemy, a boss included, reads the elite rewards.
        var kind = stage.Type == StageType.EnemyNormal ? rewards?.Normal : rewards?.Elite;

        // Set before the return below, so a boss pays badges too.
        run.RewBadge = Badges(player, kind?.Badge ?? 0);
        if (stage.Type == StageType.EnemyBoss) return;   // a cleared chapter has rewards of its own

        // A missing reward sheet leaves kind null, and null > 0 is false: no cards are drawn then,
        // and no snack below.
        run.RewCardList = kind?.Card > 0 ? Offers.Cards(run, player.Info, kind.Card, CardsOffered, player.Dice) : [];
        run.RewInstanceBuffId = kind?.InstanceBuffProb > 0
            ? Offers.Snacks(run, player.Info, kind.InstanceBuffProb, count: 1, player.Dice).FirstOrDefault()
            : null;

        bool isElite = stage.Type == StageType.EnemyElite;
        run.RewEquipmentCard = isElite && EquipmentWithCards(player).Any();
        // Where no equipment has a card left to give, the deck may lose one instead.
        run.RewRemoveCard = isElite && !run.RewEquipmentCard && run.GetRemovableCards().Count > 0;

        var kits = Table.Get<TableMedicalKitSetting>().GetRows();
        // Multiplied out to stay in whole numbers. With a MaxHP of 50 the limit is 3000: 29 HP
        // gives 2900 and needs help, 30 HP gives 3000 and does not.
        bool needsHelp = run.CurHP * 100 < run.MaxHP * KitBelowPercent;
        // The dice are thrown only for a hero in need, because && stops at the first false.
        bool findsKit = needsHelp && player.Dice.Next(100) < KitPercent;
        if (findsKit && kits.Count > 0) run.RewMedicalKit = player.Dice.Pick(kits).Id;
    }

    /// <summary>The list as the client shows it.</summary>
    public static LocalResponse.ClearStageIngame Show(Player player)
    {
        var run = player.Run!;
        // Badges are listed even when they are 0; the other kinds appear only if they were
        // offered. A reward stays in the list after it is taken, and its ReceiveRew flag tells the
        // client so.
        var list = new Dictionary<RewardTypes, List<JsonElement>> { [RewardTypes.Badge] = [Json(run.RewBadge)] };
        if (run.RewCardList.Count > 0) list[RewardTypes.Card] = run.RewCardList.ConvertAll(Json);
        if (run.RewInstanceBuffId != null) list[RewardTypes.InstanceBuff] = [Json(run.RewInstanceBuffId)];
        if (run.RewEquipmentCard) list[RewardTypes.EquipmentCard] = [Json(1)];
        if (run.RewRemoveCard) list[RewardTypes.RemoveCard] = [Json(1)];
        if (run.RewMedicalKit > 0) list[RewardTypes.MedicalKit] = [Json(run.RewMedicalKit)];

        return new()
        {
            RewardList = list,
            State = Define.UserState.IsBattle,
            isChapterClear = run.CurrentStage().Type == StageType.EnemyBoss,
            NextStageId = run.ChapterInfo!.CurrentStageID + 1,
            ReceiveRewCard = run.ReceiveRewCard,
            ReceiveRewBadge = run.ReceiveRewBadge,
            ReceiveRewInstanceBuff = run.ReceiveRewInstanceBuff,
            ReceiveRewEquipmentCard = run.ReceiveRewEquipmentCard,
            ReceiveRewRemoveCard = run.ReceiveRewRemoveCard,
            ReceiveRewMedicalKit = run.ReceiveRewMedicalKit,
            instanceBuffList = run.UserInstanceBuffList,
            StageClearSecs = run.StageClearSecs,
        };
    }

    public static void Register(GameApi api)
    {
        api.On<RewardBadge>("ingame/reward-badge", (player, _) =>
        {
            // The flag is the whole condition here, as badges are part of every offer, if only as
            // 0.
            var run = NeedOffer(player, run => !run.ReceiveRewBadge);
            run.ReceiveRewBadge = true;
            // The battle knows them too: a restarted client is told of the badges and HP that the battle has.
            run.IngameBadge += run.RewBadge;
            player.Battle!.Badges = run.IngameBadge;
            return new LocalResponse.RewardBadge { TotalIngameBadge = run.IngameBadge };
        });

        api.On<RewardSkillCard>("ingame/reward-skill-card", (player, request) =>
        {
            var run = NeedOffer(player, run => !run.ReceiveRewCard);
            // An index outside the list, negative ones included, gives null and is refused. The
            // flag is set only after that, so a wrong index does not use up the reward.
            var chosen = run.RewCardList.ElementAtOrDefault(request.selectSkillCardIndex)
                ?? throw new Refusal(ResultCode.AlreadyReward);
            run.ReceiveRewCard = true;
            return new LocalResponse.RewardSkillCard { SkillUserInfo = player.GainCard(chosen) };
        });

        api.On<RewardInstanceBuff>("ingame/reward-instance-buff", (player, _) =>
        {
            // The check for null is what lets the handler use the id without another one below.
            var run = NeedOffer(player, run => !run.ReceiveRewInstanceBuff && run.RewInstanceBuffId != null);
            run.ReceiveRewInstanceBuff = true;
            return new LocalResponse.RewardInstanceBuff { UserInstanceBuffInfo = player.GainSnack(run.RewInstanceBuffId!) };
        });

        api.On<RewardMedicalKit>("ingame/reward-medical-kit", (player, _) =>
        {
            var run = NeedOffer(player, run => !run.ReceiveRewMedicalKit && run.RewMedicalKit > 0);
            run.ReceiveRewMedicalKit = true;
            var percent = Table.Get<TableMedicalKitSetting>().GetMedicalKitSetting(run.RewMedicalKit)?.Value ?? 0;
            // Whole-number division rounds down: 30 percent of 85 HP is 2550 / 100, so 25. Heal
            // keeps the sum within MaxHP, and a kit without a row in the table heals 0.
            run.Heal(percent * run.MaxHP / 100);
            // The battle holds its own HP, which has to follow the run's.
            player.Battle!.Player.Hp = run.CurHP;
            return new LocalResponse.RewardMedicalKit { TotalHp = run.CurHP };
        });

        api.On<RewardEquipmentCard>("ingame/reward-equipment-card", (player, request) =>
        {
            var run = NeedOffer(player, run => !run.ReceiveRewEquipmentCard && run.RewEquipmentCard);
            // Searched only among worn pieces that still have a card to give, so any other SeqId
            // is refused before the flag is set.
            var piece = EquipmentWithCards(player).FirstOrDefault(piece => piece.Seq == request.SeqId)
                ?? throw new Refusal(ResultCode.NotFoundEquipmentSkillCard);
            run.ReceiveRewEquipmentCard = true;
            // Taking the piece off this list keeps its card from being offered again after a later
            // elite. NeedOffer has made sure that the list is not null, since RewEquipmentCard is
            // set only when a piece was found in it.
            run.EquipmentCardGet = [.. run.EquipmentCardGet!.Where(seq => seq != piece.Seq)];
            return new LocalResponse.RewardEquipmentCard
            {
                EquipmentId = piece.Seq,
                equipmentCard = player.GainCard(piece.GetSkillCardId()),
                EquipmentCardGet = [.. run.EquipmentCardGet],
            };
        });

        api.On<RewardRemoveCard>("ingame/reward-remove-card", (player, request) =>
        {
            var run = NeedOffer(player, run => !run.ReceiveRewRemoveCard && run.RewRemoveCard);
            run.ReceiveRewRemoveCard = true;
            // The card is named by its instance and not by its SkillId, because a deck can hold
            // several copies of one card.
            return new LocalResponse.RewardRemoveCard
            {
                deleteCard = CardWork.Remove(run, request.selectSkillCardInstanceID),
            };
        });
    }

    /// <summary>Rewards are there from the victory until the player goes on, and each is taken once.</summary>
    private static InGameInfo NeedOffer(Player player, Func<InGameInfo, bool> isOffered)
    {
        // A wrong place or an unwon battle is InvalidUserState, a reward taken or never offered is
        // AlreadyReward. A missing battle fails the phase check as well, which is why the handlers
        // may use player.Battle without asking.
        var run = player.NeedRun(Define.UserState.IsBattle);
        Refusal.Unless(player.Battle?.Phase == Battles.BattlePhase.Won, ResultCode.InvalidUserState);
        Refusal.Unless(isOffered(run), ResultCode.AlreadyReward);
        return run;
    }

    /// <summary>The pieces worn at the start whose cards the run does not have yet: the client offers exactly these.</summary>
    private static IEnumerable<UserEquipment> EquipmentWithCards(Player player) =>
        player.Info.UserEquipmentList.Where(piece => player.Run!.EquipmentCardGet?.Contains(piece.Seq) == true);

    /// <summary>
    /// The sheet's number is a key into the table of weighted ranges: a row is picked by its
    /// weight, then an amount between its Min and Max. Without rows for it, the number is the
    /// amount itself. The run's extra badges come on top, so 20 without rows and 3 extra make 23.
    /// </summary>
    private static int Badges(Player player, int sheet)
    {
        var amount = sheet;
        if (Table.Get<TableGoldRewardProb>().GetGoldRewardProb(sheet) is { } rows)
        {
            var row = player.Dice.PickWeighted(rows, row => row.Prob);
            amount = player.Dice.Between(row.Min, row.Max);
        }
        return amount + player.Run!.GetMoreBadges(player.Info);
    }

    /// <summary>
    /// The lists hold numbers and strings side by side, so each value becomes a JsonElement,
    /// written with the options that messages use.
    /// </summary>
    private static JsonElement Json<T>(T value) => JsonSerializer.SerializeToElement(value, MessageJson.Options);
}
