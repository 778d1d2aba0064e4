/*
 * Registers cheat requests in four groups: what the player owns, the race season, the run and the
 * battle. Most handlers write straight to the Player and answer with the new state, while items
 * are given through a Ledger. A battle keeps its own badges and snacks, so cheats on those change
 * the run first and then the battle, if there is one. Changes to a fight are passed as an action
 * through Tamper to BattleEndpoints.Act. The Need helpers turn a missing season or run into a
 * Refusal.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.DevConsole;

/// <summary>What the developer console does to a player, to get anywhere quickly. A server that others can reach does without.</summary>
internal static class ConsoleEndpoints
{
    /// <summary>
    /// The encounter function is only needed to refill a changed stage, and the battle endpoints
    /// only to tamper with a fight.
    /// </summary>
    public static void Register(GameApi api, Func<ChapterCommonInfoData, Encounter> encounters, BattleEndpoints battles)
    {
        RegisterPlayer(api);
        RegisterRace(api);
        RegisterRun(api, encounters);
        RegisterBattle(api, battles);

        // Reads neither player nor request: the answer is fixed and shows two responses travelling
        // in one CommonResponse.
        api.On<TestA>("test/promise", (_, _) => new CommonResponse
        {
            responseList = [new LocalResponse.TestA { Value = 1 }, new LocalResponse.TestB { Value = 2 }],
        });
    }

    /// <summary>What the player owns and has reached.</summary>
    private static void RegisterPlayer(GameApi api)
    {
        api.On<CheatAddItem>("cheat/add-item", (player, request) => new LocalResponse.CheatAddItem
        {
            Reward = new Ledger(player).Give([request.ItemForm]).Result,
        });

        api.On<CheatAddAllGem>("cheat/add-all-gem", (player, request) =>
        {
            // One entry for each gem row, each with the requested count: 40 rows and a count of 2
            // make 40 entries of 2.
            var gems = Table.Get<TableEquipmentGem>().GetRows()
                .Select(gem => Item(Define.ITEM_TYPE.ITEM_TYPE_GEM, gem.Id, request.Count));
            return new LocalResponse.CheatAddAllGem { Reward = new Ledger(player).Give(gems).Result };
        });

        api.On<CheatAddAllScroll>("cheat/add-all-scroll", (player, request) =>
        {
            // What improves other pieces and can't be worn itself.
            var scrolls = Table.Get<TableEquipment>().GetRows()
                .Where(piece => piece.UnableEquip)
                .Select(piece => Item(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, piece.Id, request.Count));
            return new LocalResponse.CheatAddAllScroll { Reward = new Ledger(player).Give(scrolls).Result };
        });

        api.On<CheatMissionClear>("cheat/mission/clear/{id}", (player, _, id) =>
        {
            // The mission is named by the id in the route; the request body is not used.
            var mission = player.Missions.Find(mission => mission.Case == id)
                ?? throw new Refusal(ResultCode.NotFoundTableData);
            // Step is the last one done, so the goal to fill belongs to the next: at Step 2 the
            // row of step 3 is read. No such row means that nothing is left to clear.
            var step = Table.Get<TableMissionStep>().Get(mission.Case, mission.Step + 1)
                ?? throw new Refusal(ResultCode.CannotCompleteMission);
            // Only the progress is filled. Step stays as it is and no reward is given, so claiming
            // the mission remains a separate request.
            mission.Progress = step.GoalCount;
            mission.UpdateTime = player.Now;
            player.ChangedMissions.Add(mission);
            return new LocalResponse.CheatMissionClear();
        });

        api.On<CheatSetStamina>("cheat/set-stamina", (player, request) =>
        {
            player.Info.Stamina = Math.Max(0, request.StaminaValue);
            // Moves the last charge back in time, as if the player had already waited that long: a
            // Sec of 600 puts it ten minutes before now.
            player.Info.StaminaLastChargeTime = player.Now.AddSeconds(-request.Sec);
            // Nothing goes through this ledger; it only supplies the result object that the answer
            // carries.
            return new LocalResponse.CheatSetStamina { Reward = new Ledger(player).Result };
        });

        api.On<CheatAddCharacter>("cheat/add-character", AddCharacter);
        api.On<CheatCharacterLevelSet>("cheat/cheat-character-levelset", (player, request) =>
        {
            var character = player.Info.GetCharacter(request.characterId) ?? throw new Refusal(ResultCode.NotFoundCharacter);
            character.Level = request.levelValue;
            Refusal.Unless(character.GetLevelSetting() != null, ResultCode.NotFoundTableData);
            return new LocalResponse.CheatCharacterLevelSet { character = character };
        });

        api.On<CheatBattlePassLevelSet>("cheat/cheat-battlepass-levelset", (player, request) =>
        {
            var pass = player.Info.BattlePass ?? throw new Refusal(ResultCode.NotExistUserBattlePass);
            // Level has a floor of 1 and experience one of 0. The answer repeats the stored
            // values, not the requested ones, so asking for level 0 reports 1.
            pass.Level = Math.Max(1, request.levelValue);
            pass.Exp = Math.Max(0, request.expValue);
            return new LocalResponse.CheatBattlePassLevelSet { levelValue = pass.Level, expValue = (int)pass.Exp };
        });

        api.On<CheatClearTutorial>("cheat/cheat-clear-tutorial", (player, request) =>
        {
            // Spaces and empty parts are dropped: "a, ,b" finishes a and b.
            var ids = request.clearTutorial.Split(
                ',',
                StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            foreach (var id in ids) player.FinishTutorial(id);
            return new LocalResponse.CheatClearTutorial { TutorialList = player.Info.TutorialList };
        });

        api.On<CheatAllTutoReset>("cheat/cheat-tuto-reset", (player, _) =>
        {
            player.Info.TutorialList = [];
            return new LocalResponse.CheatAllTutoReset();
        });

        api.On<CheatResetSingleChapter>("cheat/cheat-reset-singlechapter", (player, request) =>
        {
            // A chapter without a record is no error. The answer holds a new record with nothing
            // but the Id set.
            player.Info.ClearChapterList.RemoveAll(record => record.Id == request.chapterID);
            return new LocalResponse.CheatResetSingleChapter { chapterClearInfo = new() { Id = request.chapterID } };
        });
    }

    private static void RegisterRace(GameApi api)
    {
        api.On<CheatMultiClear>("cheat/cheat-multi-clear", (player, _) =>
        {
            player.Races.Clear();
            return new LocalResponse.CheatMultiClear();
        });

        api.On<CheatMultiGrade>("cheat/cheat-multi-grade", (player, request) =>
        {
            var season = NeedSeason(player);
            // Checked before anything is written, so an unknown grade leaves both grade and points
            // as they were.
            Refusal.Unless(Table.Get<TableCommonRiftInfo>().Get(request.gradeValue) != null, ResultCode.NotFoundTableData);
            season.Grade = request.gradeValue;
            season.Point = Math.Max(0, request.pointValue);
            return new LocalResponse.CheatMultiGrade { gradeValue = season.Grade, pointValue = season.Point };
        });

        api.On<CheatRankingAddLP>("cheat/ranking-add-lp", (player, request) =>
        {
            // A negative AddValue lowers LP. NeedSeason has thrown if there is no season, which is
            // why the answer below can use Season without a check.
            NeedSeason(player).LP += request.AddValue;
            return new LocalResponse.CheatRankingAddLP { UserSeasonInfo = player.Season! };
        });

        api.On<CheatRankingMissionClear>("cheat/ranking-mission-clear", (player, _) =>
        {
            var rules = Table.Get<TableRankPromoteMission>();
            // Sets the progress to the goal of each mission's rule; a mission whose rule is not in
            // the table gets 0 and the loop goes on.
            foreach (var mission in player.RankMissions) mission.Progress = rules.GetData(mission.Case)?.GoalCount ?? 0;
            return new LocalResponse.CheatRankingMissionClear { Missions = player.RankMissions };
        });
    }

    private static void RegisterRun(GameApi api, Func<ChapterCommonInfoData, Encounter> encounters)
    {
        api.On<CheatAddBadge>("cheat/add-badge", (player, request) =>
        {
            var run = NeedAnyRun(player);
            // The total can't fall below zero: 30 badges and an AddValue of -50 leave 0.
            run.IngameBadge = Math.Max(0, run.IngameBadge + request.AddValue);
            // The battle's own count is overwritten with the run's total, not added to. Without
            // this the fight would go on with the old number.
            if (player.Battle != null) player.Battle.Badges = run.IngameBadge;
            return new LocalResponse.CheatAddBadge { totalValue = run.IngameBadge };
        });

        api.On<AddCook>("cheat/add-cook", (player, request) =>
        {
            Refusal.Unless(
                Table.Get<TableInstanceBuff>().GetData(request.instnaceBuffID) != null,
                ResultCode.NotFoundTableData);
            // The run makes the snack and the battle gets the same object, so both hold the same
            // index. The removal below relies on that.
            var snack = NeedAnyRun(player).AddSnack(request.instnaceBuffID);
            player.Battle?.Snacks.Add(snack);
            return new LocalResponse.AddCook { userInstanceBuff = snack };
        });

        api.On<RemoveCheatCook>("cheat/remove-cheat-cook", (player, request) =>
        {
            var run = NeedAnyRun(player);
            // Takes the first snack with this buff, even if the run holds several.
            var snack = run.UserInstanceBuffList.Find(snack => snack.InstanceBuffId == request.instnaceBuffID)
                ?? throw new Refusal(ResultCode.InvalidIngameInfo);
            run.UserInstanceBuffList.Remove(snack);
            // Matched by index and not by buff, so another snack with the same buff stays. With
            // indexes 3 and 5 on one buff, only 3 leaves the battle.
            player.Battle?.Snacks.RemoveAll(held => held.index == snack.index);
            return new LocalResponse.RemoveCheatCook { userInstanceBuff = snack };
        });

        api.On<CheatAddCardOutGame>("cheat/cheat-addcard-outgame", (player, request) =>
        {
            Refusal.Unless(Table.Get<TableSkill>().GetData(request.skillCardId) != null, ResultCode.NotFoundTableData);
            return new LocalResponse.CheatAddCardOutGame { AddCard = player.NeedRun().AddCard(request.skillCardId) };
        });

        api.On<ChangetStage>("cheat/change-stage", (player, request) => ChangeStage(player, request, encounters));
        api.On<CheatDirectBoss>("cheat/direct-boss", (player, _) =>
        {
            // Finishes one stage after another and asks for the current one anew each time, until
            // it is the boss. A player who already stands there finishes none.
            var run = player.NeedRun();
            while (run.CurrentStage().Type != StageType.EnemyBoss) player.FinishStage();
            return new LocalResponse.CheatDirectBoss { InGameInfo = run };
        });

        api.On<CheatClearStage>("cheat/clear-stage", (player, _) =>
        {
            player.NeedRun(Define.UserState.IsBattle);
            // Refuses a missing battle as well as one that is over, so a battle that was already
            // decided can't be won again here.
            Refusal.Unless(player.Battle is { IsOver: false }, ResultCode.InvalidUserState);

            // Counted before the list is emptied below; afterwards the number of kills would be 0.
            MissionRules.Count(player, StatisticType.Kill, player.Battle.Monsters.Count);
            player.Battle.Phase = BattlePhase.Won;
            player.Battle.Monsters = [];

            // The battle is marked as won and has no monsters left by now. Win has to put
            // ClearStageIngame first in its list, because the cast below throws on anything else.
            var answers = BattleEndpoints.Win(player);
            ((LocalResponse.ClearStageIngame)answers[0]).isCheat = true;
            return new CommonResponse { responseList = answers };
        });
    }

    private static void RegisterBattle(GameApi api, BattleEndpoints battles)
    {
        api.On<CheatAddCardDraw>("cheat/add-card-draw", (player, request) =>
            Tamper(player, fight => fight.Cards.AddToHand(request.skillcardID, count: 1)));
        api.On<CheatAddCardDeck>("cheat/add-card-deck", (player, request) =>
            Tamper(player, fight => fight.Cards.AddToDeck(request.skillcardID, count: 1, by: 0)));
        api.On<CheatBuff>("cheat/cheat-buff", (player, request) => Tamper(player, fight =>
        {
            var who = Fighter(fight, request.Index);
            fight.Give(who, request.buffId, request.turnCount, request.additionalValue, request.additionalValue2);
        }));

        api.On<CheatSetHp>("cheat/add-hp", (player, request) => Tamper(player, fight =>
        {
            var who = Fighter(fight, request.Index);
            // Hp is the value to reach, not an amount to add. At 80, a request for 100 heals 20
            // and a request for 30 hurts by 50, so the change passes through the fight's own Heal
            // and Hurt.
            if (request.Hp >= who.Hp) fight.Heal(who, request.Hp - who.Hp);
            else fight.Hurt(who, who.Hp - request.Hp, by: 0, Replay.HitFx);
        }));

        api.On<CheatSetMana>("cheat/add-mana", (player, request) =>
        {
            player.NeedRun(Define.UserState.IsBattle);
            // Mana, unlike Hp above, is an amount to add: an Energy of 2 and a Mana of -5 leave 0.
            // It is written to the battle directly, without Tamper.
            player.Battle!.Energy = Math.Max(0, player.Battle.Energy + request.Mana);
            return new LocalResponse.SetMana { Mana = player.Battle.Energy };
        });

        // The one way by which the cheats above change a fight; the answer is whatever Act makes
        // of the change.
        ResponseHeader Tamper(Player player, Action<Fight> change) => battles.Act(player, battle => battle.Tamper(change));

        // Searches by the fighter's Index and not by its position in the list; an index that
        // nobody has is refused.
        static Fighter Fighter(Fight fight, int index) =>
            fight.State.Everyone.FirstOrDefault(who => who.Index == index) ?? throw new Refusal(ResultCode.BadRequest);
    }

    private static UserSeasonInfo NeedSeason(Player player) =>
        player.Season ?? throw new Refusal(ResultCode.InvalidUserState);

    /// <summary>
    /// Asks only that a run exists, whatever state the player is in, so badges and snacks can be
    /// changed in and out of battle.
    /// </summary>
    private static InGameInfo NeedAnyRun(Player player) => player.Run ?? throw new Refusal(ResultCode.InvalidUserState);

    private static ItemForm Item(Define.ITEM_TYPE type, string id, long count) =>
        new() { itemType = type, itemId = id, itemValue = count };

    private static ResponseHeader AddCharacter(Player player, CheatAddCharacter request)
    {
        // The skin table also tells whether the character exists: an id without any skin there is
        // refused as an unknown character.
        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(request.CharacterId)?.FirstOrDefault()
            ?? throw new Refusal(ResultCode.NotFoundCharacter);
        // An owned character keeps its level and skin, so a second request adds nothing and just
        // returns the list.
        if (player.Info.GetCharacter(request.CharacterId) == null)
        {
            player.Info.CharacterList.Add(new() { Id = request.CharacterId, Level = 1, CurrentSkinId = skin.Id });
            player.Info.CharacterSkinList.Add(new() { SkinId = skin.Id });
        }
        return new LocalResponse.CheatAddCharacter { Characters = player.Info.CharacterList };
    }

    private static ResponseHeader ChangeStage(
        Player player,
        ChangetStage request,
        Func<ChapterCommonInfoData, Encounter> encounters)
    {
        var run = player.NeedRun();
        var stage = run.CurrentStage();
        stage.Type = request.StageType;
        // The type has to be set before this, as Fill gets the stage itself and works on it
        // together with the chapter's encounters and the dice.
        ChapterMap.Fill(stage, encounters(run.Chapter()), player.Dice, run.ChapterInfo!.StageList);

        // An event's value is its id. One that is not in the table is ignored, and the stage keeps
        // the event that Fill left it with.
        if (request.StageType == StageType.Event && Table.Get<TableEventSetting>().GetData(request.Value) != null)
            stage.EventId = request.Value;

        // A battle's value names who waits there.
        if (stage.Monsters.Count > 0 && request.Value.Length > 0)
            stage.Monsters = ChapterMap.Places(request.Value.Split(','));

        // Comes last, once type, event and monsters are settled.
        run.OpenStage();
        return new LocalResponse.ChangeStage { ChapterInfo = run.ChapterInfo! };
    }
}
