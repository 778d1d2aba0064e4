/*
 * Plays single-player chapters through the server's requests and checks answers, refusals and
 * rewards. Each test takes a player under a name of its own, so their runs do not meet. Ask
 * expects one kind of answer, Refused expects a result code, and Send returns whatever answers
 * came. A run is started, its stage fought or visited, its rewards taken and the stage completed
 * before the map moves on. OnStage uses cheats to reach a kind of stage at once, while Fight plays
 * a battle card by card.
 */
using Vantor.Model;

namespace Vantor.Server.Tests;

public class RunTests(TestServer server)
{
    [Fact]
    public async Task AChapterIsPlayedFromItsDoorToItsBoss()
    {
        var player = server.Player("runner");
        var before = await player.Info();
        // A new player may not enter chapter 3 yet; the test of stamina and pay enters it after
        // winning chapters 1 and 2.
        Assert.Equal(ResultCode.NotAllowChapterId, await player.Refused(new SingleplayStart { ChapterID = 3 }));
        await player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
        // A run is already under way, so even the same chapter cannot be started a second time.
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused(new SingleplayStart { ChapterID = 1 }));

        var map = await player.Ask<LocalResponse.MoveChapter>(new MoveChapter());
        // The last flag stays false until StartPointBuff has been asked for, which the test does
        // next and which works only once.
        Assert.Equal((false, true, false), (map.GetSPBuff, map.GetSPEquipmentCard, map.FinishSP));
        Assert.Equal(map.ChapterInfo.StageList.Select(stage => stage.Id), map.ChapterInfo.StagePositionList.Select(place => place.Id));
        Assert.Equal(StageType.EnemyBoss, map.ChapterInfo.StageList[^1].Type);
        Assert.True((await player.Ask<LocalResponse.StartPointBuff>(new StartPointBuff())).FinishSP);
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new StartPointBuff()));

        // Left only by clearing the chapter. Each other round must move the run one stage on,
        // which the comparison at its end checks.
        while (true)
        {
            var stage = map.ChapterInfo.CurrentStageID;
            // The stage after the current one cannot be fought yet, and the refusal must leave the
            // current one open for the battle that follows.
            Assert.Equal(
                ResultCode.StageError,
                await player.Refused("ingame/battle-start", new BattleStart { StageID = stage + 1, ChapterID = 1 }));
            await player.BeginBattle(stage, 1);
            var end = await Fight(player);
            // A lost battle ends with GameOver and no ClearStageIngame, so the test fails here
            // instead of going on with a dead run.
            var won = Assert.Single(end.OfType<LocalResponse.ClearStageIngame>());
            if (won.isChapterClear)
            {
                // The last stage brings a second answer that closes the run and puts the player
                // back into the lobby state; there are no badges or cards to collect after it.
                var clear = Assert.Single(end.OfType<LocalResponse.ClearChapter>());
                Assert.Equal(
                    (Define.UserState.IsLobby, Define.ChapterClearType.CHAPTER_CLEAR),
                    (clear.UserState, clear.GameHistory!.ClearType));
                var after = (await player.Ask<LocalResponse.MoveLobby>(new MoveLobby())).UserInfo;
                Assert.True(after.Gold > before.Gold && after.Exp > before.Exp && after.ClearChapterList.Single().isClear);
                return;
            }

            // The order is that of a client: badges, card, completion, then the new map. The card
            // can be taken once, and the stage counts as finished only after the completion.
            await player.Ask<LocalResponse.RewardBadge>(new RewardBadge());
            await player.Ask<LocalResponse.RewardSkillCard>(new RewardSkillCard { selectSkillCardIndex = 1 });
            Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new RewardSkillCard()));
            await player.Ask<LocalResponse.ClearStageComplete>(new ClearStageIngame());
            var next = await player.Ask<LocalResponse.MoveChapter>(new MoveChapter());
            // One more stage cleared, one more card in the deck (the one just picked) and the next
            // stage number. Without the card the deck would not grow.
            Assert.Equal(
                (map.ChapterInfo.ClearList.Count + 1, map.UserDeckList.Count + 1, stage + 1),
                (next.ChapterInfo.ClearList.Count, next.UserDeckList.Count, next.ChapterInfo.CurrentStageID));
            map = next;
        }
    }

    [Fact]
    public async Task AChapterTakesItsStaminaAndPaysTheFirstVictoryMost()
    {
        var player = server.Player("payer");
        // The first victory in chapter 1 pays 300 gold and 70 experience, the second only 35 and
        // 15; chapter 2 pays its own first victory in full again. The elements are awaited from
        // left to right, so the order of the wins is the order written.
        Assert.Equal([(300, 70), (35, 15), (500, 90)], [await Win(1), await Win(1), await Win(2)]);
        // Stamina is read, chapter 3 is entered, and stamina is read again: 60 becomes 55, so
        // entering costs 5. The pattern matches whatever comes back and only serves to put the
        // entry between the two readings.
        Assert.Equal((60, 55), (await Stamina(), await Enter(3) is var _ ? await Stamina() : 0));
        await player.BeginBattle(1, 3);
        await player.Send("cheat/clear-stage", "{}");
        await player.Ask<LocalResponse.ClearStageComplete>(new ClearStageIngame());
        // One cleared stage is not enough to earn any gold or experience on giving up.
        Assert.Equal((0, 0), await GiveUp());
        await Enter(3);
        await player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss());
        // Six of seven stages lie behind: as much of 18 gold and 7 experience.
        Assert.Equal((23, 11), await GiveUp());

        async Task<(long Gold, long Exp)> GiveUp() =>
            Earned((await player.Ask<LocalResponse.GameOver>(new GameOver { GiveUp = true })).Reward);

        Task<LocalResponse.SingleplayStart> Enter(int chapter) =>
            player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = chapter });
        async Task<long> Stamina() => (await player.Info()).GetStamina(TestServer.Now);
        async Task<(long Gold, long Exp)> Win(int chapter)
        {
            await Enter(chapter);
            // The stage number is taken from the answer to the jump, because the battle is refused
            // for a stage other than the current one.
            var boss = (await player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss())).InGameInfo.ChapterInfo!.CurrentStageID;
            await player.BeginBattle(boss, chapter);
            // Clearing the boss also ends the run, which is why the next Win can enter a chapter
            // at once.
            return Earned((await player.Send("cheat/clear-stage", "{}")).Answers.OfType<LocalResponse.ClearChapter>().Single().Reward);
        }
        static (long Gold, long Exp) Earned(ItemResult reward) =>
            (Sum(reward, Define.ITEM_TYPE.ITEM_TYPE_GOLD), Sum(reward, Define.ITEM_TYPE.ITEM_TYPE_USER_EXP));
        // Adds up the rows of one type, as there may be several, and gives 0 when there are none.
        // That is how a run without pay becomes (0, 0).
        static long Sum(ItemResult reward, Define.ITEM_TYPE type) =>
            reward.RewardList.Where(item => item.itemType == type).Sum(item => item.itemValue);
    }

    /// <summary>A run that stands on a stage of that kind.</summary>
    private async Task<TestPlayer> OnStage(string name, StageType type, string content = "")
    {
        // Starts chapter 1, adds 100 badges to pay with, and then turns the current stage into the
        // wanted kind. The stage keeps its number, so tests go on with stage 1. The content names
        // a particular event and is left empty for the rest.
        var player = server.Player(name);
        await player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
        await player.Ask<LocalResponse.CheatAddBadge>(new CheatAddBadge { AddValue = 100 });
        await player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = type, Value = content });
        return player;
    }

    private static Task<LocalResponse.MoveChapter> Map(TestPlayer player) => player.Ask<LocalResponse.MoveChapter>(new MoveChapter());

    [Fact]
    public async Task AnEventOffersItsPicksUntilTheyAreTakenAndARestartedClientGoesOn()
    {
        var player = await OnStage("event", StageType.Event, "door");
        Assert.Equal([false, false, false], (await Map(player)).finishEvent);   // an empty list would mean that it is over
        // The stage cannot be left while its picks are still open; the same request succeeds at
        // the end of the test.
        Assert.Equal(ResultCode.InvalidStageType, await player.Refused(new ClearStageOutgame()));

        var choice = new EventButtonSelect { stageId = 1, selectIndex = 0 };
        var offer = (await player.Ask<LocalResponse.EventButtonSelect>(choice)).eventParams[StageEventType.GainCard];
        // Choosing the same button again, as a restarted client would, must repeat the offer and
        // not draw a new one. The values come from two separately parsed answers, so their text is
        // compared.
        Assert.Equal(
            offer.Select(value => value.ToString()),
            (await player.Ask<LocalResponse.EventButtonSelect>(choice)).eventParams[StageEventType.GainCard].Select(
                value => value.ToString()));
        // Once a button has been chosen, the other one is closed.
        Assert.Equal(ResultCode.StageError, await player.Refused(new EventButtonSelect { stageId = 1, selectIndex = 1 }));

        var gained = await player.Ask<LocalResponse.EventGainCard>(new EventGainCard { selectIndex = 1 });
        // The cards in the offer begin at position 1, so selectIndex 1 is offer[2].
        Assert.Equal((offer[2].GetString(), 0), (gained.GainCardInfo.SkillId, gained.eventParam[0].GetInt32()));
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new EventGainCard { selectIndex = 0 }));
        var map = await Map(player);
        Assert.Equal([true, true, true], map.finishEvent);
        Assert.Contains(map.UserDeckList, card => card.InstanceId == gained.GainCardInfo.InstanceId);
        Assert.Equal(2, (await player.Ask<LocalResponse.ClearStageOutgame>(new ClearStageOutgame())).nextStageID);
    }

    [Fact]
    public async Task TheRestPlaceGivesOneComfort()
    {
        var player = await OnStage("rest", StageType.Shelter);
        var card = (await Map(player)).UserDeckList[0];
        var better = await player.Ask<LocalResponse.ShopEnchantCard>(new ShopEnchantCard { instanceId = card.InstanceId });
        // The card keeps its instance id and changes its skill id to the EnchantID that the skill
        // table gives, so it is the same card in the deck, only better.
        Assert.Equal(
            (card.InstanceId, Table.Get<TableSkill>().GetData(card.SkillId)!.EnchantID),
            (better.enchantCardList[0].InstanceId, better.enchantCardList[0].SkillId));
        // Recovery is the other comfort, and it is refused because the enchantment has used the
        // visit up.
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new ShopRecovery()));
    }

    [Fact]
    public async Task TheFoodTruckCooksAgainForBadgesAndSellsOneSnack()
    {
        var player = await OnStage("truck", StageType.Cook);
        var first = await player.Ask<LocalResponse.GachaCook>(new GachaCook());
        // A second dish must be asked for as a retry; the plain request is refused while one is
        // waiting.
        Assert.Equal(ResultCode.InvalidIngameInfo, await player.Refused(new GachaCook()));
        var second = await player.Ask<LocalResponse.GachaCook>(new GachaCook { isRetry = true });
        // A retry brings a different dish, costs badges and uses up one of the retries.
        Assert.True(
            second.InstanceBuffId != first.InstanceBuffId
                && second.TotalIngameBadge < first.TotalIngameBadge
                && second.RetryCount == first.RetryCount - 1);
        // What is handed over is the dish of the retry, not the first one, and it can be fetched
        // only once.
        Assert.Equal(
            second.InstanceBuffId,
            (await player.Ask<LocalResponse.GachaGetCook>(new GachaGetCook())).UserInstanceBuffInfo.InstanceBuffId);
        Assert.Equal(ResultCode.InvalidIngameInfo, await player.Refused(new GachaGetCook()));
    }

    [Fact]
    public async Task TheSpecialOfTheFoodTruckIsOneSnackMore()
    {
        var player = await OnStage("special", StageType.Cook);
        await player.Give(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 500);
        // Bought with the diamonds given just before, this raises the number of snacks at this
        // truck from one to two.
        await player.Ask<LocalResponse.AdReward>(new UseCurrencyAdReward { AdId = "ad_run_truck" });
        for (var snacks = 1; snacks <= 2; snacks++)
        {
            // The plain request works a second time because the first snack has been fetched.
            // After the second the truck is closed.
            await player.Ask<LocalResponse.GachaCook>(new GachaCook());
            Assert.Equal(snacks, (await player.Ask<LocalResponse.GachaGetCook>(new GachaGetCook())).TotalGachaCount);
        }
        Assert.Equal(ResultCode.InvalidIngameInfo, await player.Refused(new GachaCook()));
    }

    [Fact]
    public async Task CardsArePassedOverForBadgesOnly()
    {
        var player = await OnStage("picky", StageType.EnemyNormal);
        for (var stage = 1; stage <= 2; stage++)
        {
            await player.BeginBattle(stage, 1);
            await player.Send("cheat/clear-stage", "{}");
            var badges = (await player.Ask<LocalResponse.RewardBadge>(new RewardBadge())).TotalIngameBadge;
            if (stage == 2)
            {
                // Brings the badges to 9, one fewer than the 10 that passing over costs; with 95
                // badges the value added is -86. Clearing without a card must then be refused.
                await player.Ask<LocalResponse.CheatAddBadge>(new CheatAddBadge { AddValue = (int)(9 - badges) });
                Assert.Equal(ResultCode.NotEnoughBadge, await player.Refused(new ClearStageIngame()));
                return;
            }
            // Completing the stage without having chosen a card is what passes it over, and 10
            // badges are taken for it.
            await player.Ask<LocalResponse.ClearStageComplete>(new ClearStageIngame());
            var map = await Map(player);
            Assert.Equal((badges - 10, 2), (map.IngameBadge, map.CardRewardSkipCount));
        }
    }

    [Fact]
    public async Task AMedicalKitHealsItsShareOnce()
    {
        // Each round takes a new player, since a kit is not found after each battle. The loop has
        // no limit and ends when one turns up.
        for (var patient = 1; ; patient++)   // kits are found after some of the battles that leave one hurt
        {
            var player = await OnStage($"patient{patient}", StageType.EnemyNormal);
            var mostHp = (await Map(player)).MaxHP;
            await player.BeginBattle(1, 1);
            var monsters = (await player.Ask<LocalResponse.GetBattleData>(new GetBattleData())).EnemyPlayerInfo;
            await player.Send("battle/give-turn", "{}");
            // No Index is given here, so the default one is meant, which is the player; with 1 HP
            // left the healing can be read off exactly.
            await player.Send("cheat/add-hp", MessageJson.Write(new CheatSetHp { Hp = 1 }));
            List<ResponseHeader> answers = [];
            // Hp is left at its default, which kills the monster. Only the answers to the last one
            // are kept, because that death ends the battle and brings the rewards.
            foreach (var monster in monsters)
                answers = (await player.Send("cheat/add-hp", MessageJson.Write(new CheatSetHp { Index = monster._Index }))).Answers;
            var won = answers.OfType<LocalResponse.ClearStageIngame>().Single();
            if (!won.RewardList.TryGetValue(RewardTypes.MedicalKit, out var kit)) continue;

            var share = Table.Get<TableMedicalKitSetting>().GetMedicalKitSetting(kit[0].GetInt32())!.Value;
            // The share is a percentage of the highest HP, added to the 1 that was left: with 80
            // HP and a share of 25 the total is 1 + 20 = 21.
            Assert.Equal(1 + mostHp * share / 100, (await player.Ask<LocalResponse.RewardMedicalKit>(new RewardMedicalKit())).TotalHp);
            Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new RewardMedicalKit()));
            return;
        }
    }

    [Fact]
    public async Task AResultThatNobodySawIsShownAtTheNextStart()
    {
        var player = await OnStage("sleepy", StageType.EnemyBoss);
        var lost = await player.Ask<LocalResponse.GameOver>(new GameOver { GiveUp = true });
        // The answer to a question that was still open when the run ended, and what the run itself was about to ask for.
        Assert.Empty((await player.Send("outgame/game-over", "{}")).Answers);
        // Late requests get an empty answer and not a refusal. They also must not count as having
        // shown the result, which is still expected further down.
        Assert.Empty((await player.Send("ingame/reward-badge", "{}")).Answers);
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        // After the new start, the first move to the lobby brings the stored result along, with
        // the same score and as many rewards. The second move, at the end, must not bring it
        // again.
        var (_, answers, _) = await player.Send("outgame/move-lobby", "{}");
        var told = Assert.Single(answers.OfType<LocalResponse.GameOver>());
        Assert.Equal(
            (lost.GameHistory!.TotalScore, lost.Reward.RewardList.Count),
            (told.GameHistory!.TotalScore, told.Reward.RewardList.Count));
        Assert.NotEmpty(told.GameHistory.Monsters);
        Assert.Empty((await player.Send("outgame/move-lobby", "{}")).Answers.OfType<LocalResponse.GameOver>());
    }

    [Fact]
    public async Task WhoDiesOfPoisonWasNotBeatenByTheMonster()
    {
        var player = await OnStage("poisoned", StageType.EnemyNormal);
        await player.BeginBattle(1, 1);
        await player.Send("battle/give-turn", "{}");
        // 500 turns of poison are meant to be deadly at once. The blow equals the number of turns,
        // which is why 500 is also the expected LastBlow.
        await player.Send("cheat/cheat-buff", MessageJson.Write(new CheatBuff { buffId = BuffId.Poison, turnCount = 500 }));
        await player.Send("battle/turn-end", "{}");
        var end = (await player.Send("battle/give-turn", "{}")).Answers.OfType<LocalResponse.GameOver>().Single().GameHistory!;
        // With poison as the cause, the monster's name stays empty although a battle with it was
        // going on.
        Assert.Equal(("", BuffId.Poison, 500), (end.BeatenBy, end.BeatenByBuff, end.LastBlow));
    }

    /// <summary>Plays whatever can be played until the battle is over, and returns its last answers.</summary>
    private static async Task<List<ResponseHeader>> Fight(TestPlayer player)
    {
        var data = await player.Ask<LocalResponse.GetBattleData>(new GetBattleData());
        // Keeps the places of the living monsters, so that cards are aimed at one that is still
        // there. The targetIndex of an HP change is compared with these places.
        var monsters = data.EnemyPlayerInfo.Select(monster => monster._Pivot).ToHashSet();
        var answers = (await player.Send("battle/give-turn", "{}")).Answers;
        for (var steps = 0; steps < 500; steps++)
        {
            foreach (var hit in answers.OfType<LocalResponse.ChangeHP>().Where(hit => hit.curHP == 0)) monsters.Remove(hit.targetIndex);
            // Checked before anything else is sent, and after the dead have been removed. Once the
            // last monster is gone the set is empty, and picking a target from it would throw.
            if (answers.Exists(answer => answer is LocalResponse.ClearStageIngame or LocalResponse.GameOver)) return answers;
            // One reply can hold several of these lists, and the last is the current one. With no
            // list nothing counts as playable, and the turn is ended.
            var cards = answers.OfType<LocalResponse.GetSkillCondition>().LastOrDefault()?.skillConditionMap ?? [];
            var playable = cards.Where(card => card.Value).Select(card => card.Key).ToList();
            // Comes before the cards: when the enemy has finished, the turn has to be taken back
            // before a card can be played.
            if (answers.Exists(answer => answer is LocalResponse.EndEnemyTurn))
            {
                answers = (await player.Send("battle/give-turn", "{}")).Answers;
            }
            else if (playable.Count > 0)
            {
                var use = new UseSkillCard { skillCardIndex = playable[0], targetPivot = monsters.First() };
                answers = (await player.Send("battle/use-skillcard", MessageJson.Write(use))).Answers;
            }
            else
            {
                answers = (await player.Send("battle/turn-end", "{}")).Answers;
            }
        }
        // After 500 steps the battle counts as stuck, and the last answers go into the message to
        // show where.
        throw new InvalidOperationException("the battle does not end: " + string.Join("\n", answers.Select(MessageJson.Write)));
    }
}
