/*
 * Holds a table of rules about a run, each a sentence paired with a delegate that receives one
 * Somebody and plays the rule through. An entry usually opens a run with Enter, begins a battle if
 * the stage has one, sends requests with Ask, which names the answer type it expects, or with Try,
 * which gives back the result code, and then checks the answer and the state under player.Self and
 * player.Info. The state carries over between the steps of an entry, so their order matters, and
 * an entry that plays several runs mostly ends one before it enters the next. Several entries
 * change rows got from Table.Get in place and put the old values back afterwards, since the rows
 * are shared and not the player's own.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>What happens on the road.</summary>
public sealed partial class RuleTests
{
    /// <summary>
    /// The key is the rule in words and the value plays it. The initializer sets entries through
    /// the indexer, so a second entry with the same sentence would silently replace the first
    /// instead of throwing; a new rule needs wording of its own.
    /// </summary>
    private static readonly Dictionary<string, Action<Somebody>> Runs = new()
    {
        ["a day's gifts begin with their first purchase"] = player =>
        {
            var product = Table.Get<TablePurchaseEventClearReward>().GetRows()[0].Id;
            // Three purchases in a row: the first begins the event and gives true, the same
            // product again gives false, and so does a different one. The single event left at the
            // end shows that the refused tries added nothing.
            Assert.Equal([true, false, false], new[] { product, product, "another" }.Select(bought =>
            {
                // Marks what is already held before each try, so the second and third purchases
                // meet an event whose Value1 is 1 and still may not begin another.
                player.Self.Events.ForEach(held => held.Value1 = 1);
                return LiveEvents.TryBegin(player.Self, bought);
            }));
            Assert.Single(player.Self.Events);
        },
        ["who gives up before the first victory has earned nothing"] = player =>
        {
            player.Enter(StageType.Shelter);
            var end = player.Ask<LocalResponse.GameOver>(new GameOver());
            // The run ends on its first stage with nothing cleared. No battle has touched the
            // hero's health, yet what remains of it scores 0, so the score for health depends on a
            // victory and not on the health alone.
            Assert.Equal((0, 0), (end.Reward.RewardList.Count, end.ScoreInfo[(int)Define.ScoreInfoEnum.REMAIN_HP]));
        },
        ["a festival is entered so many times a day"] = player =>
        {
            // The experience and the cleared chapters are set before the search below, because
            // IsOpen is given player.Info and the festival is chosen by its answer.
            player.Info.Exp = 10_000;
            player.Info.ClearChapterList =
            [
                .. Table.Get<TableChapterCommon>()
                .GetRows()
                .Where(row => row.ChapterState == ChapterType.Single)
                .Select(row => new ChapterClearInfo { Id = row.Id, isClear = true }),
            ];
            // A PlayCount above zero is asked for because the loop below runs that many times;
            // with zero it would never show an entry that succeeds before the limit is reached.
            var festival = Table.Get<TableChapterCommon>()
                .GetRows()
                .Find(row => row is { ChapterState: ChapterType.Event, PlayCount: > 0 }
                    && row.IsOpen(player.Info, 0, 0, _ => 0, player.Self.Now))!;
            ResultCode Enter()
            {
                // Filled up before each entry, so that a refusal comes from the day's count and
                // not from stamina spent by the entries before.
                player.Info.Stamina = 60;
                var entered = player.Try(new EventModeStart { ChapterID = festival.Id });
                // A run that was begun is ended at once, or the next start would meet a run still
                // going on. A refused entry has begun none, so there is nothing to end.
                if (entered == ResultCode.Success) player.Ask<LocalResponse.GameOver>(new GameOver());
                return entered;
            }
            for (int i = 0; i < festival.PlayCount; i++) Assert.Equal(ResultCode.Success, Enter());
            // With a PlayCount of 2, for example, the loop uses up two entries, the try at day
            // offset 0 is then refused, and the one at offset 1 succeeds because the count has
            // begun anew.
            Assert.Equal([ResultCode.NotAllowChapterId, ResultCode.Success], Days(player, [0, 1], Enter));
        },
        ["a worse run leaves the best score"] = player =>
        {
            player.Enter(StageType.Shelter);
            // Written after Enter and before the run ends, so the ending has to compare its own
            // small score with 99,999 and keep the larger one.
            player.Info.ClearChapterList[^1].Score = 99_999;
            player.Ask<LocalResponse.GameOver>(new GameOver());
            Assert.Equal(99_999, player.Info.ClearChapterList[^1].Score);
        },
        ["each kind of chapter has its own door"] = player =>
        {
            // The two refusals come first and the success last, since a successful start leaves a
            // run open that would itself cause a refusal. Chapter 1 is refused by the event door
            // and accepted by the other, so the door is the reason and not the chapter.
            Assert.Equal(ResultCode.NotAllowChapterId, player.Try(new SingleplayStart { ChapterID = 101 }));
            Assert.Equal(ResultCode.NotAllowChapterId, player.Try(new EventModeStart { ChapterID = 1 }));
            Assert.Equal(ResultCode.Success, player.Try(new SingleplayStart { ChapterID = 1 }));
        },
        ["a result that was missed is shown, and not given again"] = player =>
        {
            // Goes through both endings with the same player: true is a victory over the boss,
            // false is a run given up. The second pass can enter a run only because the first has
            // closed its own.
            Assert.All(new[] { true, false }, isWon =>
            {
                player.Enter(StageType.EnemyBoss);
                player.BeginBattle();
                if (isWon) player.Ask<LocalResponse.ClearChapter>(new CheatClearStage());
                else player.Ask<LocalResponse.GameOver>(new GameOver());
                // Starting the game anew right after the ending stands for a player who never saw
                // the result. The next MoveLobby is then answered with that result instead of its
                // usual answer.
                player.Ask<LocalResponse.GameStart>(new GameStart());
                var told = isWon
                    ? player.Ask<LocalResponse.ClearChapter>(new MoveLobby()).Reward
                    : player.Ask<LocalResponse.GameOver>(new MoveLobby()).Reward;
                // The rewards were given when the run ended, so the repeated answer carries no
                // currency and an empty item list. Anything in here would mean it was paid out a
                // second time.
                Assert.Equal((null, 0), (told.Currency, told.ItemList!.Count));
                player.Ask<LocalResponse.MoveLobby>(new MoveLobby());
                player.Ask<LocalResponse.GameStart>(new GameStart());
                // The code alone would not tell the two answers apart, since a repeated result
                // also comes with success. That is why the type of the answer is checked on the
                // next line.
                Assert.Equal(ResultCode.Success, player.Try(new MoveLobby()));
                Assert.IsType<LocalResponse.MoveLobby>(player.Answer);   // it was shown once
            });
        },
        ["a run begins with what its chapter gives"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            var options = chapter.ChapterOptionInfo;
            // One option to a line, as a name, a colon and a number. The first five set the
            // starting badges, card skips, stage rerolls, food retries and snack removals; their
            // values 5 to 1 all differ, so two options read into each other's fields would show up
            // below.
            chapter.ChapterOptionInfo = "시작뱃지:5\n카드보상스킵횟수:4\n물음표블록총굴림횟수:3\n자판기다시뽑기횟수:2\n쉼터요리제거횟수:1\n공격력스탯감소:100";
            player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
            // Put back as soon as the run has begun. The run has taken over its options by then,
            // and the checks below read from the run and not from the row.
            chapter.ChapterOptionInfo = options;
            var run = player.Self.Run!;
            Assert.Equal(
                (5, 4, 3, 2, 1),
                (run.IngameBadge, run.CardRewardSkipCount, run.RandomBlockChangeCount, run.FoodRetryCount, run.RestAreaRemoveCookCount));
            // A new run starts at full health, its deck index stands at the number of cards dealt,
            // and its clock starts at the player's present time.
            Assert.Equal((run.MaxHP, run.UserDeckList.Count, player.Self.Now), (run.CurHP, run.LastDeckIndex, run.ChapterStartTime));
            var level = run.Character.GetLevelSetting()!;
            Assert.Equal(level.GetFullHp(run.GetStatValue(player.Info, EquipmentBasicStatusType.Health)), run.MaxHP);
            // The health must exceed the bare value of the hero's level, which shows that the
            // health stat went into GetFullHp and was not zero.
            Assert.True(run.RestartCount > 0 && run.MaxHP > level.Hp);
        },
        ["a battle takes the run along and brings it home"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            var options = chapter.ChapterOptionInfo;
            // Added to the chapter's own options rather than put in their place. The last three
            // are upper limits for attack, defence and luck, and the first two raise the monsters'
            // health and attack by a percentage.
            chapter.ChapterOptionInfo += "\n몬스터체력증가:5\n몬스터공격력증가:6\n공격력제한:3\n방어력제한:2\n운제한:1";
            // The raised level, the gem and the snack give the hero something of everything, so
            // that the search for empty properties below finds none that is empty merely because
            // the player had nothing to bring.
            player.Info.GetCurrentCharacter()!.Level = 10;
            var worn = player.Info.EquipmentSlotList.Find(slot => slot.EquipmentSeqId != 0)!;
            // A gem belongs to a piece through EquipmentIndex, which holds the sequence number of
            // that piece. Tied to a worn piece, it has to come along into the battle.
            player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].EquipmentIndex = worn.EquipmentSeqId;
            var run = player.Enter(StageType.EnemyNormal);
            chapter.ChapterOptionInfo = options;
            (run.CurHP, run.IngameBadge) = (11, 33);
            run.AddSnack("rice_ball1");
            player.BeginBattle();
            var battle = player.Self.Battle!;
            // It is no race.
            Assert.Equal(
                ["RaceGrade"],
                typeof(BattleSetup)
                    .GetProperties()
                    .Where(
                        member => member.GetValue(battle.Setup) is 0 or 0L or 0UL or false or System.Collections.ICollection { Count: 0 })
                    .Select(member => member.Name));
            // Health and badges were set to 11 and 33 after the run began, so these numbers can
            // only come from the run as it stood when the battle started. The one snack is the one
            // added above.
            Assert.Equal((11, run.MaxHP, 33, 1), (battle.Player.Hp, battle.Player.MaxHp, battle.Badges, battle.Snacks.Count));
            Assert.Equal(
                player.Info.GetSlotUserEquipments(EquipmentType.Weapon)[0].Seq,
                battle.Setup.Equipment[(int)EquipmentType.Weapon]!.Seq);
            // Attack, defence and luck arrive as exactly 3, 2 and 1, the limits of the chapter,
            // because the hero's own values lie above them. The percentages 5 and 6 are handed on
            // as they were written.
            Assert.Equal(
                (1, 3, 2, 1, 5, 6),
                (
                    battle.Setup.ChapterId,
                    battle.Setup.Attack,
                    battle.Setup.Defence,
                    battle.Setup.Luck,
                    battle.Setup.MonsterHpPercent,
                    battle.Setup.MonsterAttackPercent));

            (battle.Player.Hp, battle.Player.MaxHp, battle.Badges, battle.Snacks, battle.Monsters) = (7, 70, 44, [], []);
            // With no monsters left the reconnect is answered as a victory, and that closes the
            // battle and writes its state back to the run. The values 7, 70 and 44 were set on the
            // battle alone, and the emptied snack list empties the run's list too.
            player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle());
            Assert.Equal((7, 70, 44, 0), (run.CurHP, run.MaxHP, run.IngameBadge, run.UserInstanceBuffList.Count));
        },
        ["what the hero deals counts, and not what he suffers"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            var hero = player.Self.Battle!.Player;
            // Passes turns without playing a card until the hero is hurt for the first time, for
            // nine turns at most. If no blow lands by then, the check after the loop fails instead
            // of the loop running on.
            for (var turn = 1; hero.Hp == hero.MaxHp && turn < 10; turn++)
            {
                player.Try(new GiveTurn());
                player.Try(new TurnEnd());
            }
            // The hero has lost health while no card was played, so a total above 0 would mean
            // that the monsters' blows were added to it.
            Assert.Equal((true, 0), (hero.Hp < hero.MaxHp, player.Self.DamageDealt));
            player.Try(new GiveTurn());
            // Reads the monsters from the current battle each time it is called, so the same
            // function gives the sum before and after the blow.
            int Left() => player.Self.Battle!.Monsters.Sum(monster => monster.Hp);
            int before = Left();
            // The hand is copied first, since playing a card may change the list that is being
            // walked. Only one attack card is played; if the hand held none, the health of the
            // monsters would not fall and the check below would fail.
            foreach (
                var card in player.Self.Battle!.Hand.ToList()
                    .Where(card => Table.Get<TableSkill>().GetData(card.SkillId)!.skillType == SkillType.Attack)
                    .Take(1))
                player.Try(new UseSkillCard { skillCardIndex = card.InstanceId, targetPivot = player.Self.Battle.Monsters[0].Index });
            // The damage counted has to equal the health the monsters lost. With 60 before and 52
            // after, for example, DamageDealt must be 8.
            Assert.Equal((true, before - Left()), (Left() < before, player.Self.DamageDealt));
        },
        ["who struck the last blow is remembered"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            // The names are gathered now because the battle is gone from player.Self once the hero
            // has fallen, which is also what ends the loop below.
            var monsters = player.Self.Battle!.Monsters.ConvertAll(monster => monster.MonsterId);
            for (var turn = 1; player.Self.Battle is { } battle && turn < 10; turn++)
            {
                player.Try(new GiveTurn());
                // Set again in each turn, after the turn has begun and before the monsters act, so
                // that the first blow to get through is the last one.
                battle.Player.Hp = 1;
                player.Try(new TurnEnd());
            }
            var past = player.Self.History[^1];
            Assert.Contains(past.BeatenBy, monsters);
            // A fall has either a blow or a buff behind it. Here a monster struck, so the damage
            // of the last blow is kept and the buff stays at None.
            Assert.True(past.LastBlow > 0 && past.BeatenByBuff == BuffId.None);
        },
        ["each hero finds his own cards"] = player => Assert.All(new[] { 1, 2 }, hero =>
        {
            (player.Info.CharacterList, player.Info.CurrentCharacterId) = ([new() { Id = hero, Level = 3 - hero }], hero);
            // The player owns just this one hero, at level 3 - hero, which is 2 for the first and
            // 1 for the second. The cards offered can therefore not come from another hero in the
            // list.
            var run = player.Enter(StageType.EnemyNormal);
            var own = run.Character.GetDeckList().ConvertAll(entry => entry.CardId);
            // Intersect also drops repeated cards, so a count of 3 says two things for each sheet:
            // the three cards offered differ from one another, and all of them stand in this
            // hero's own deck list.
            for (int sheet = 1; sheet <= 3; sheet++)
                Assert.Equal(3, Offers.Cards(run, player.Info, sheet, 3, player.Self.Dice).Intersect(own).Count());
            player.Ask<LocalResponse.GameOver>(new GameOver());
        }),
        ["no card is offered that the hero has not learned"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            var closed = run.Character.GetDeckList()
                .FindAll(entry => !entry.IsUnlocked(run.Character, player.Info))
                .ConvertAll(entry => entry.CardId);
            // Guards the check below: if the hero had learned every card there would be nothing
            // closed to look for, and the empty intersection would prove nothing. It has to stand
            // before the enchanted cards are added, as they would fill the list anyway.
            Assert.NotEmpty(closed);
            closed.AddRange(Table.Get<TableSkill>().GetRows().ConvertAll(card => card.EnchantID));   // those are made, not found
            // Asking for int.MaxValue cards brings up as many as a sheet can offer, so the result
            // does not hang on which few the dice would have picked.
            for (int sheet = 0; sheet < 5; sheet++)
                Assert.Empty(Offers.Cards(run, player.Info, sheet, int.MaxValue, player.Self.Dice).Intersect(closed));
        },
        ["the badges of a victory come along, once, and who took a card pays nothing"] = player =>
            Assert.Equal([(17, 3), (10, 3), (8, 2)], new[] { (false, true), (true, true), (true, false) }.Select(taken =>
        {
            // Ends the run of the pass before. Try is used because the result does not matter: on
            // the first pass there may be no run to end.
            player.Try(new GameOver());
            var run = player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
            (run.IngameBadge, run.RewBadge, run.CardRewardSkipCount, run.ChapterOptionInfo[ChapterOptionInfoType.CardRewardSkipPrice]) = (
                10,
                7,
                3,
                2);
            (run.ReceiveRewBadge, run.ReceiveRewCard) = taken;
            // Each pass starts with 10 badges, 7 waiting, 3 skips and a skip price of 2. Badges
            // not yet taken are added on leaving: 10 + 7 = 17. With both taken, nothing changes.
            // With the card left behind, the skip is paid and counted: 10 - 2 = 8 badges and 2
            // skips.
            player.Ask<LocalResponse.ClearStageComplete>(new ClearStageIngame());
            return ((int)run.IngameBadge, run.CardRewardSkipCount);
        })),
        ["a story is left when it is chosen or paid for"] = player =>
        {
            player.Enter(StageType.Event);
            player.Info.Cash = 1000;
            var leave = new ClearStageOutgame();
            // The array is filled from left to right, so the same request is sent before the
            // payment, after it and once more. The payment opens the way for one leaving, and the
            // last try is refused again.
            Assert.Equal([ResultCode.InvalidStageType, ResultCode.Success, ResultCode.Success, ResultCode.InvalidStageType],
                new[] { player.Try(leave), player.Pay("ad_run_skip"), player.Try(leave), player.Try(leave) });
        },
        ["nothing is taken before the victory, nor is the battle left"] = player =>
        {
            // Badges are put up as a reward beforehand, so the refusal below cannot come from
            // there being nothing to take.
            player.Enter(StageType.EnemyNormal).RewBadge = 5;
            player.BeginBattle();
            Assert.Equal(
                [ResultCode.InvalidUserState, ResultCode.InvalidUserState],
                new[] { player.Try(new RewardBadge()), player.Try(new ClearStageIngame()) });
        },
        ["each chapter has its own boss, and is as long as its night"] = player =>
        {
            player.Info.Exp = 10_000;
            var chapters = Table.Get<TableChapterCommon>()
                .GetRows()
                .FindAll(row => row.ChapterState is ChapterType.Single or ChapterType.Tutorial);
            // Marks all the chapters as cleared, so that one which asks for an earlier chapter can
            // be started too, in whatever order the table lists them.
            player.Info.ClearChapterList = [.. chapters.Select(row => new ChapterClearInfo { Id = row.Id, isClear = true })];
            Dictionary<int, int> lengths = [];
            foreach (var chapter in chapters)
            {
                player.Info.Stamina = 60;
                player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = chapter.Id });
                var road = player.Self.Run!.ChapterInfo!.StageList;
                // The chapter's id stands on both sides only so that a failure tells which chapter
                // it was. The boss is expected at index 2 among the monsters of the last stage.
                Assert.Equal((chapter.Id, chapter.Boss), (chapter.Id, road[^1].Monsters[2]));
                // Just the first group is measured, with one entry for each NightmareGrade. The
                // check at the end sorts by that grade and takes the three lowest, which must have
                // 7, 10 and 12 stages.
                if (chapter.ChapterGroup == 1) lengths[chapter.NightmareGrade] = road.Count;
                player.Ask<LocalResponse.GameOver>(new GameOver());
            }
            Assert.Equal([7, 10, 12], lengths.OrderBy(night => night.Key).Take(3).Select(night => night.Value));
        },
        ["a victory is left for nothing when no card stays behind"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
            (run.IngameBadge, run.RewBadge, run.CardRewardSkipCount, run.RewCardList) = (0, 0, 0, []);
            // The run has neither a skip left nor a badge to pay with. Leaving works all the same
            // because the list of offered cards is empty, so no card is skipped and no price is
            // due.
            Assert.Equal(ResultCode.Success, player.Try(new ClearStageIngame()));
        },
        ["only a better run is a new record"] = player =>
        {
            // The strongest hit is written straight into the score. The first run with 1 is a
            // record, the second with 1 only equals it and is none, and 2 beats it: a record has
            // to be higher and not merely as high.
            Assert.Equal([true, false, true], new[] { 1, 1, 2 }.Select(hit =>
            {
                player.Enter(StageType.Shelter).ScoreInfo[(int)Define.ScoreInfoEnum.MAX_DAMAGE] = hit;
                return player.Ask<LocalResponse.GameOver>(new GameOver()).isHighScore;
            }));
            Assert.Equal([true, false], new[] { 0, 99_999 }.Select(best =>
            {
                player.Enter(StageType.EnemyBoss);
                // Set between Enter and the victory, so the run that is about to be won meets this
                // score as the one to beat: any gain tops 0, while 99,999 stays out of reach.
                player.Info.ClearChapterList[^1].Score = best;
                player.BeginBattle();
                return player.Ask<LocalResponse.ClearChapter>(new CheatClearStage()).isHighScore;
            }));
        },
        ["a story's card is taken once, though two may be"] = player =>
        {
            var run = player.Enter(StageType.Event);
            // The first value is how many cards may be taken, here two, and the others are the
            // cards on offer. They are wrapped as JSON elements because the parameters of a story
            // mix numbers and texts in one list.
            run.EventParams[StageEventType.GainCard] =
            [
                .. new object[] { 2, run.UserDeckList[0].SkillId, run.UserDeckList[^1].SkillId }.Select(
                    value => JsonSerializer.SerializeToElement(value)),
            ];
            // Two cards are on offer, at index 0 and 1. The tries -1 and 2 lie outside and are
            // refused without using up a choice, 0 is taken, 0 again is refused, and 1 still
            // succeeds because two may be taken.
            Assert.Equal(
            [
                ResultCode.AlreadyReward,
                ResultCode.AlreadyReward,
                ResultCode.Success,
                ResultCode.AlreadyReward,
                ResultCode.Success,
            ],
                new[] { -1, 2, 0, 0, 1 }.Select(card => player.Try(new EventGainCard { selectIndex = card })));
        },
        ["no story comes twice on a road, and those heard last come last"] = player =>
        {
            var place = new Encounter(0, 1, [], [], [], [], ["well", "door", "scales", "queue"]);
            List<UserStage> road = [];
            // Five stages are filled from four stories. Fill runs before Add, so it sees only the
            // stages before its own on the road. The last argument lists the stories heard in
            // earlier runs, the oldest first.
            for (int id = 1; id <= 5; id++)
                road.Add(ChapterMap.Fill(new() { Id = id, Type = StageType.Event }, place, player.Self.Dice, road, ["door", "queue"]));
            // The two stories not heard before must come first, but in either order, so they are
            // sorted before they are compared. The other two follow on the next line in the order
            // they were heard, and what the fifth stage gets is left open.
            Assert.Equal(["well", "scales"], road.Take(2).Select(stage => stage.EventId).OrderDescending());
            Assert.Equal(["door", "queue"], road.Skip(2).Take(2).Select(stage => stage.EventId));
            player.Enter(StageType.Event).CurrentStage().EventId = "queue";
            player.Self.StoriesTold = ["queue", "door"];
            player.Ask<LocalResponse.GameOver>(new GameOver());
            // The story of the stage where the run ended moves to the end of the list and is not
            // entered twice, so "queue" goes from first to last.
            Assert.Equal(["door", "queue"], player.Self.StoriesTold);
        },
        ["a choice that asks for health needs it"] = player =>
        {
            var run = player.Enter(StageType.Event);
            (run.CurrentStage().EventId, run.CurHP) = ("scales", run.MaxHP / 10);
            var choice = new EventButtonSelect { stageId = run.CurrentStage().Id, selectIndex = 0 };
            // Another stage's.
            Assert.Equal(ResultCode.StageError, player.Try(new EventButtonSelect { stageId = choice.stageId + 1, selectIndex = 1 }));
            // Taken anew from player.Self after the refused request, so the steps that follow work
            // on the run the player holds now and not on one held from before.
            run = player.Self.Run!;
            Assert.Equal(ResultCode.StageError, player.Try(choice));
            player.Self.Run!.CurHP = run.MaxHP;
            // It is the same request object as the one refused just before. Only the health has
            // changed in between, so the lack of it was what stood in the way.
            Assert.Equal(ResultCode.Success, player.Try(choice));
        },
        ["a first-aid kit heals for good"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
            var kit = Table.Get<TableMedicalKitSetting>().GetRows()[^1];
            (run.RewMedicalKit, run.CurHP, player.Self.Battle!.Player.Hp) = (kit.Id, 1, 1);
            var healed = player.Ask<LocalResponse.RewardMedicalKit>(new RewardMedicalKit()).TotalHp;
            // The kit gives a percentage of the full health on top of what is left. With a MaxHP
            // of 200 and a Value of 30, for example, it is 1 + 200 * 30 / 100 = 61.
            Assert.Equal(1 + run.MaxHP * kit.Value / 100, healed);
            Assert.Equal((healed, healed), (run.CurHP, player.Self.Battle.Player.Hp));   // who starts the game again is told the battle's
        },
        ["the badges of a victory are the run's and the battle's"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
            (run.IngameBadge, run.RewBadge) = (10, 7);
            player.Ask<LocalResponse.RewardBadge>(new RewardBadge());
            // After a victory the battle is still held until the stage is left, and it keeps a
            // badge count of its own. The 10 + 7 must arrive in both, or the two would tell
            // different totals.
            Assert.Equal((17, 17), (run.IngameBadge, player.Self.Battle!.Badges));
        },
        ["a run counts for missions and gives points"] = player =>
        {
            // Count runs the deed and gives back, as text, the missions it moved and by how much.
            // Entering the run is the deed here, so it must stand inside the call.
            Assert.Equal("Play 1", player.Count(() => player.Enter(StageType.EnemyNormal)));
            var run = player.Self.Run!;
            player.BeginBattle();
            player.Self.Now = run.ChapterStartTime.AddSeconds(40);
            (player.Self.DamageDealt, player.Self.Battle!.StrongestHit, player.Self.Battle.UnhurtTurns, player.Self.Battle.Defeated) = (
                50,
                20,
                2,
                3);
            // With the monsters gone, the ReconnectBattle below is taken as a victory, and the
            // numbers set by hand above are settled as they stand.
            player.Self.Battle.Monsters.Clear();
            Assert.Equal("StageClear 1, Kill 3, StackedDamage 50, MaximumDamage 20", player.Count(() =>
                player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle())));
            // The damage has been handed on to the missions and starts again from 0, so the next
            // stage cannot count it twice. The time is kept under the number of the stage, in
            // seconds since the run began.
            Assert.Equal((0, 40), (player.Self.DamageDealt, run.StageClearSecs[1]));

            // 20 and two turns of 5.
            Assert.Equal("MaximumScore 30, StackedScore 30", player.Count(() => player.Ask<LocalResponse.GameOver>(new GameOver())));
        },
        ["of a run's battles the strongest hit counts, and the unhurt turns of all"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            foreach (var (hit, turns) in new[] { (20, 2), (5, 3) })
            {
                // Turns the stage the run now stands on into a normal battle, so that both passes
                // fight, whatever the road holds at that place.
                player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.EnemyNormal });
                player.BeginBattle();
                (player.Self.Battle!.StrongestHit, player.Self.Battle.UnhurtTurns, player.Self.Battle.Monsters) = (hit, turns, []);
                player.Self.Now += TimeSpan.FromSeconds(40);
                player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle());
                // With no card on offer the stage can be left without a skip, which keeps the
                // price and the count of skips out of this rule.
                run.RewCardList = [];
                // The time goes on while the rewards are open. Clear times run from the start of
                // the run to the moment of victory: 40 for the first stage, and 40 + 30 + 40 = 110
                // for the second. The wait after the last victory appears in neither.
                player.Self.Now += TimeSpan.FromSeconds(30);
                player.Ask<LocalResponse.ClearStageComplete>(new ClearStageIngame());
            }
            // The strongest hit is the larger of 20 and 5, while the unhurt turns add up: 2 + 3 =
            // 5.
            Assert.Equal(
                (20, 5),
                (run.ScoreInfo[(int)Define.ScoreInfoEnum.MAX_DAMAGE], run.ScoreInfo[(int)Define.ScoreInfoEnum.NODAMAGE_TURN]));
            Assert.Equal([40, 110], run.StageClearSecs.Values);   // who looks at the rewards for long was not slower
        },
        ["what is tapped when the battle is over is no fault"] = player =>
        {
            player.Enter(StageType.Shelter);
            Assert.Equal([ResultCode.Success, ResultCode.Success], [player.Try(new TurnEnd()), player.Try(new UseSkillCard())]);
        },
        ["a stage without a battle is passed, too"] = player =>
        {
            player.Enter(StageType.Shelter);
            player.Self.Now += TimeSpan.FromSeconds(50);
            Assert.Equal("StageClear 1", player.Count(() => player.Ask<LocalResponse.ClearStageOutgame>(new ClearStageOutgame())));
            // The 50 seconds are kept for stage 1, and the run has moved on to stage 2, although
            // no victory was ever reported for it.
            Assert.Equal((50, 2), (player.Self.Run!.StageClearSecs[1], player.Self.Run.ChapterInfo!.CurrentStageID));
        },
        ["what is found, worn and improved counts for missions"] = player =>
        {
            // Each piece has one part to play: the first is worn and improved, the second is used
            // up as its material, and the third is recycled. A piece that has been used up could
            // not serve again.
            var pieces = new[] { "lamp_pole", "whetstone", "comet_sabre" }.Select(id => player.GetPiece(id)).ToList();
            player.Info.Gold = 10_000;
            // Clears the weapon place first, so that putting on the piece below is a real change
            // and not a repetition of what was worn.
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, 0);
            Assert.Equal(
                "EquipSet 1",
                player.Count(
                    () =>
                        player.Ask<LocalResponse.EquipmentSet>(
                            "equipment/seton",
                            new EquipmentSet { SlotType = EquipmentType.Weapon, SeqId = pieces[0].Seq })));
            Assert.Equal(
                "EquipReinforce 1",
                player.Count(
                    () =>
                        player.Ask<LocalResponse.EquipmentReinforce>(
                            new EquipmentReinforce { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [pieces[1].Seq] })));
            Assert.Equal(
                "EquipRecycle 1",
                player.Count(
                    () =>
                        player.Ask<LocalResponse.EquipmentRecycle>(
                            new EquipmentRecycle
                            {
                                MaterialEquipments =
                                [
                                    new()
                                    {
                                        itemType = ITEM_TYPE_EQUIPMENT,
                                        itemId = pieces[2].EquipmentId,
                                        itemValue = 1,
                                        SeqId = pieces[2].Seq,
                                    },
                                ],
                            })));
            player.Info.Cash = 10_000;
            Assert.Equal(
                "ShopBuy 1",
                player.Count(() => player.Ask<LocalResponse.ShopGacha>(new ShopGacha { TableId = "100", GachaId = "treasure_1" })));
            Assert.Equal("ShopBuy 1", player.Count(() => player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { ShopId = "배틀패스" })));
            Assert.Equal("NickNameChange 1", player.Count(() => player.Try(new NicknameUpdate { Nickname = "counted" })));
            player.Enter(StageType.EnemyBoss);
            // The card is gained first, yet the snack is named first: the text does not follow the
            // order of the deeds, and neither should an expected text that is written by hand.
            Assert.Equal(
                "SnackGain 1, CardGain 1",
                player.Count(() => _ = (player.Self.GainCard("soot"), player.Self.GainSnack("rice_ball1"))));
            player.BeginBattle();
            // Contains is used here because a victory may move other missions in the same step;
            // only the one for the chapter matters to this rule.
            Assert.Contains("ChapterClear 1", player.Count(() => player.Ask<LocalResponse.ClearChapter>(new CheatClearStage())));
        },
        ["a battle reckons with the numbers of the tables"] = _ =>
        {
            var balance = Table.Get<TableStatBalance>().GetRows();
            // Copies the values and not the rows, since the rows themselves are about to be
            // changed. Zip pairs them up again by position.
            var before = balance.ConvertAll(row => row.Value1);
            // Gives each row a number made from its own stat, so a divisor read from the wrong row
            // would come out different from the one expected below.
            foreach (var row in balance) row.Value1 = 10 + (int)row.StatType;
            var (numbers, none) = (BattleNumbers.FromTables(), new BattleNumbers());
            // Put back before the first assertion, so that a failure below does not leave the
            // changed numbers in the tables for others.
            foreach (var (row, value) in balance.Zip(before)) row.Value1 = value;
            Assert.Equal(
                (10 + (int)EquipmentBasicStatusType.Attack, 10 + (int)EquipmentBasicStatusType.Defence),
                (numbers.AttackDivisor, numbers.DefenceDivisor));
            // Compares each property with that of a BattleNumbers which has read no table. A
            // property that FromTables leaves out would keep its default and be found here, also
            // one that is added later.
            Assert.All(typeof(BattleNumbers).GetProperties(), number => Assert.NotEqual(number.GetValue(none), number.GetValue(numbers)));
            Assert.Equal([true, false], new[] { BuffId.Weak, BuffId.Defence }.Select(buff => numbers.IsBad(buff, 1)));
        },
        ["a night's rest heals as much as is said before"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            run.CurHP = 1;
            // The heal is worked out before the request is sent, as arguments are evaluated from
            // left to right. The low health set above leaves room, so full health does not cut the
            // amount short.
            Assert.Equal(1 + run.GetRestHeal(player.Info), player.Ask<LocalResponse.ShopRecovery>(new ShopRecovery()).SetHp);
        },
        ["who was left alone in a battle has won it"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.GiveTurn>(new GiveTurn());
            // Takes the monsters away without any blow being struck. The victory has to be noticed
            // on the next reconnect, and it must be a full one: its rewards are listed and can be
            // taken.
            player.Self.Battle!.Monsters.Clear();
            Assert.NotEmpty(player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle()).RewardList);
            Assert.Equal(ResultCode.Success, player.Try(new RewardBadge()));
        },
        ["only the last fifty runs are remembered"] = player =>
        {
            // The list is already full, with the runs 0 to 49. One more makes 51, so the oldest
            // falls out: the first is now 1 and the count is 50 again.
            player.Self.History = [.. Enumerable.Range(0, 50).Select(id => new GameHistoryInfo { GameId = id })];
            player.Enter(StageType.Shelter);
            player.Ask<LocalResponse.GameOver>(new GameOver());
            Assert.Equal((1L, 50), (player.Self.History[0].GameId, player.Self.History.Count));
        },
        ["only the strong leave room in the deck, and never for a piece's card"] = player =>
        {
            Assert.Equal([false, true], new[] { StageType.EnemyNormal, StageType.EnemyElite }.Select(kind =>
            {
                player.Enter(kind);
                player.BeginBattle();
                player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
                var isOffered = player.Self.Run!.RewRemoveCard;
                // Only the run with the normal battle is ended. The one with the elite stays open,
                // because its offer to remove a card is needed for the refusal below.
                if (kind == StageType.EnemyNormal) player.Ask<LocalResponse.GameOver>(new GameOver());
                return isOffered;
            }));
            var card = player.Self.Run!.UserDeckList[0];
            // The card becomes one that belongs to a piece of equipment. Removing a card is
            // allowed in this run, so the refusal is due to the card itself.
            card.SkillId = Table.Get<TableSkill>().GetRows().Find(row => row.EquipmentID == "lamp_pole")!.Id;
            Assert.Equal(ResultCode.InvalidUserSkillCard, player.Try(new RewardRemoveCard { selectSkillCardInstanceID = card.InstanceId }));
        },
        ["a past run shows the gems that were worn"] = player =>
        {
            var pieces = new[] { "lamp_pole", "lamp_pole" }.Select(id => player.GetPiece(id).Seq).ToArray();
            // Three gems numbered 900 to 902: the first sits in no piece, the second in a piece
            // that is owned but not worn, and the third in the one that is worn. Both pieces are
            // of the same kind, so they can be told apart only by their sequence number.
            player.Info.UserItemList.AddRange(
                new[] { 0, pieces[0], pieces[1] }.Select((piece, i) =>
                    new UserItem { Seq = 900 + i, ItemType = ITEM_TYPE_GEM, ItemId = "amber_1", Count = 1, EquipmentIndex = piece }));
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, pieces[1]);
            player.Enter(StageType.Shelter);
            player.Ask<LocalResponse.GameOver>(new GameOver());
            Assert.Equal([902L], player.Self.History[^1].GemList.Select(gem => gem.Seq));
        },
        ["a past run tells all that it was"] = player =>
        {
            var piece = player.GetPiece("lamp_pole").Seq;
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, piece);
            player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].EquipmentIndex = piece;
            player.Enter(StageType.EnemyBoss).AddSnack("rice_ball1");
            player.Self.Now += TimeSpan.FromMinutes(1);
            var run = player.Self.Run!;
            (run.ChapterInfo!.CurrentStageID, run.CurHP) = (2, 5);
            player.Ask<LocalResponse.GameOver>(new GameOver());
            var past = player.Self.History[^1];
            Assert.Equal((run.MaxHP, Define.ChapterClearType.GAME_OVER), (past.MaxHP, past.ClearType));
            // The run was entered on a boss stage but ended on stage 2, so the type recorded is
            // that of the last stage and not of the first. The minute added above is kept as 60
            // seconds.
            Assert.Equal(
                (1, 2, StageType.EnemyNormal, run.ChapterInfo.StageList.Count, 60),
                (past.ChapterId, past.StageId, past.StageType, past.StageCount, past.PlayTime));
            // Lists the properties left at zero, empty or None, and allows just these five. A
            // property added to the history but not filled when a run ends would appear here as
            // well.
            Assert.Equal(["BeatenBy", "BeatenByBuff", "LastBlow", "Place", "Racers"],   // nobody struck, and it was no race
                typeof(GameHistoryInfo)
                    .GetProperties()
                    .Where(member => member.GetValue(past) is 0 or 0L or "" or BuffId.None or System.Collections.ICollection { Count: 0 })
                    .Select(member => member.Name));
            Assert.Equal(
                PlayerStats.Four.Select(stat => run.GetStatValue(player.Info, stat)),
                [past.AtkValue, past.DefValue, past.HPStatValue, past.LuckValue]);

            // Hero and gear go on growing; what the run was does not.
            player.Info.GetCurrentCharacter()!.Level = 9;
            player.Info.GetEquipment(piece)!.ReinforceExp = 900;
            // The history holds copies from the time of the run. If it held on to the player's own
            // hero or piece, the level would now read 9 and the experience 900.
            Assert.Equal((1, 0), (past.Character.Level, past.Equipment[0]!.ReinforceExp));
        },
        ["feats are told to all"] = player =>
        {
            // Gives back only the news the deed itself has caused, as older news is cleared first.
            // The nickname is replaced by a fixed word, and the text is cut off where the Id
            // begins, so that an Id which differs from time to time is not compared. News without
            // an Id would make the cut fail.
            string Told(Action deed)
            {
                player.Self.News.Clear();
                deed();
                return string.Join(
                    ", ",
                    player.Self.News.Select(feat => MessageJson.Write(feat).Replace(player.Info.NickName, "me")).Select(
                        text => text[1..text.IndexOf(",\"Id\"", StringComparison.Ordinal)]));
            }
            (player.Info.Exp, player.Info.Stamina) = (10_000, 60);
            // Gaining a plain piece is no feat and tells nothing, while the piece on the next line
            // is announced. Which one is told depends on the piece and not on the way it was
            // gained.
            Assert.Equal("", Told(() => player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole")));
            Assert.Equal("\"Nickname\":\"me\",\"EquipmentId\":\"sun_spear\"", Told(() => player.Get(ITEM_TYPE_EQUIPMENT, "sun_spear")));
            var (piece, second) = (
                player.GetPiece("lamp_pole"),
                player.GetPiece("lamp_pole"));
            player.Get(ITEM_TYPE_TOKEN, "polish");
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:9");
            var step = new EquipmentTranscendence
            {
                TargetEquipmentIndex = piece.Seq,
                MaterialEquipment = second.Seq,
                MaterialItemCount = 5,
            };
            Assert.Equal(
                "\"Nickname\":\"me\",\"EquipmentId\":\"lamp_pole\",\"TranscendenceValue\":1",
                Told(() => player.Ask<LocalResponse.EquipmentTranscendence>(step)));
            (Seasons.Of(player.Self).Grade, player.Self.Season!.Point) = (4, 2);
            // The season stands at grade 4 with 2 points, so that one victory is enough to rise.
            // The news names the new grade 5 and not the 4 that was left.
            Assert.Equal(
                "\"Nickname\":\"me\",\"Grade\":5",
                Told(() => Win(() => player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart()))));
            player.Info.ClearChapterList =
            [
                .. Table.Get<TableChapterCommon>()
                .GetRows()
                .Where(row => row.ChapterState == ChapterType.Single)
                .Select(row => new ChapterClearInfo { Id = row.Id, isClear = true }),
            ];
            var festival = Table.Get<TableChapterCommon>()
                .GetRows()
                .Find(row => row.ChapterState == ChapterType.Event && row.IsOpen(player.Info, 0, 0, _ => 0, player.Self.Now))!;
            Assert.Equal(
                $"\"Nickname\":\"me\",\"ChapterId\":{festival.Id}",
                Told(() => Win(() => player.Ask<LocalResponse.EventModeStart>(new EventModeStart { ChapterID = festival.Id }))));

            // Plays a run from its start to its victory: it begins by the door it is given, jumps
            // to the boss, and clears that battle. The caller chooses the kind of run, and nothing
            // else differs.
            void Win(Action begin)
            {
                begin();
                var map = player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss()).InGameInfo.ChapterInfo!;
                player.BeginBattle();
                player.Ask<LocalResponse.ClearChapter>(new CheatClearStage());
            }
        },
        ["only the first battle of all shows each card"] = player =>
        {
            player.Info.ClearChapterList = [new() { Id = 1, isClear = true }];
            // Each pair is a chapter and whether a stage was finished before the battle. Chapter 1
            // on its first stage shows each card; its second stage does not, and neither does the
            // first stage of chapter 2.
            Assert.Equal([true, false, false], new[] { (1, 0), (1, 1), (2, 0) }.Select(where =>
            {
                player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = where.Item1 });
                if (where.Item2 > 0) player.Self.FinishStage();
                player.BeginBattle();
                // Read before the run is given up, since the battle is no longer there afterwards.
                bool shows = player.Self.Battle!.Setup.ShowsEachCard;
                player.Ask<LocalResponse.GameOver>(new GameOver());
                return shows;
            }));
        },
        ["another stage costs badges"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            run.ChapterInfo!.CurrentStageID = 2;
            run.ChapterInfo.RandomBlockList = [2];
            (run.RandomBlockChangeCount, run.IngameBadge) = (1, 7);
            run.ChapterOptionInfo[ChapterOptionInfoType.RandomStageRerollPrice] = 7;
            // Marks the current stage, so that the others can be picked out on the next lines and
            // compared with the road after the reroll.
            run.CurrentStage().EventId = "here";
            var before = run.CurrentStage().Type;
            var others = run.ChapterInfo.StageList.Where(stage => stage.EventId != "here").ToList();
            var drawn = player.Ask<LocalResponse.StageReroll>(new StageReroll { StageId = 2 });
            // The price of 7 takes the last of the 7 badges. The new stage keeps the number 2 but
            // must be of another type than before, as a reroll that gave the same type would be
            // badges paid for nothing.
            Assert.Equal((0, 2, false), (drawn.RemainBadge, drawn.userStage.Id, drawn.userStage.Type == before));
            // The new stage has to stand where the old one stood, second on the road, with the
            // others untouched and in their old order.
            Assert.Equal([others[0], drawn.userStage, .. others.Skip(1)], run.ChapterInfo.StageList);
        },
        ["a road goes on without what an update took away"] = player =>
        {
            var run = player.Enter(StageType.Event);
            var (here, next) = (run.ChapterInfo!.StageList[0], run.ChapterInfo.StageList[1]);
            (here.EventId, next.Monsters[2], run.UserDeckList[0].SkillId, run.FoodGachaId) = ("gone", "gone", "gone", "gone");
            run.AddSnack("gone");
            player.Ask<LocalResponse.MoveChapter>(new MoveChapter());
            // The whole run is written out as text and searched, so an unknown id is found
            // wherever it hides, also in parts this rule does not name.
            Assert.DoesNotContain("\"gone\"", JsonSerializer.Serialize(run, MessageJson.Options));
            // It is not enough to strike the unknown ids out. The stages still have to be played,
            // so a story and monsters must have taken their place.
            Assert.True(here.EventId.Length > 0 && next.Monsters.Count > 0);
            (run.FoodGachaId, run.RewInstanceBuffId, run.RewCardList) = ("gone", "gone", ["gone"]);
            player.Ask<LocalResponse.MoveChapter>(new MoveChapter());
            // What was merely on offer is treated differently from what the road needs: it is
            // taken away without a substitute, as null or as an empty list.
            Assert.Equal((null, null, 0), (run.FoodGachaId, run.RewInstanceBuffId, run.RewCardList.Count));
        },
        ["a battle goes on without what an update took away"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.BeginBattle();
            player.Ask<LocalResponse.GiveTurn>(new GiveTurn());
            player.Self.Battle!.Hand[0].SkillId = "gone";
            // A single unknown card in the hand does not end the battle: the answer is still that
            // of a battle going on. Below, when all the monsters are unknown, the answer is that
            // of a victory.
            player.Ask<LocalResponse.ReconnectBattle>(new ReconnectBattle());
            player.Self.Battle.Monsters.ForEach(monster => monster.MonsterId = "gone");
            player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle());
            player.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle());   // its rewards wait
        },
        ["a battle begins again for a price"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Info.Cash = 1000;
            player.BeginBattle();
            Assert.Equal(ResultCode.CannotRewardWithoutAd, player.Try(new RetryBattle()));
            // Paying and beginning again are two steps. The payment is remembered with the run,
            // which the next check reads back, and is used up by the retry.
            Assert.Equal(
                "ad_run_retry",
                player.Ask<LocalResponse.AdReward>(new UseCurrencyAdReward { AdId = "ad_run_retry" }).ChangeAdInfo.AdId);
            // Also after a new start.
            Assert.Equal(
                AdRewardType.InGame_BattleRestart,
                player.Ask<LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo", new BattleStart()).ingameInfo!.PaidOffer);
            (player.Self.Battle!.Player.Hp, player.Self.Battle.Badges) = (1, 999);
            Assert.Equal(ResultCode.Success, player.Try(new RetryBattle()));
            // The battle had been changed to 1 health and 999 badges. After the retry both agree
            // with the run again, so it was built anew from the run and not from the battle that
            // was lost.
            Assert.Equal((player.Self.Run!.CurHP, player.Self.Run.IngameBadge), (player.Self.Battle!.Player.Hp, player.Self.Battle.Badges));
            // Leaves one restart to be had, so that the refusal below comes from the payment being
            // used up and not from the count.
            player.Self.Run.RestartCount = 1;
            Assert.Equal(ResultCode.CannotRewardWithoutAd, player.Try(new RetryBattle()));   // each time for its own
        },
        ["an equipment card is lent once"] = player =>
        {
            // Looks for a piece that brings a card: a SkillCardId of "" or "-1" counts as none.
            // The place it is worn at is then taken from the row, since the type is not known
            // beforehand.
            var row = Table.Get<TableEquipment>().GetRows().Find(row => row.SkillCardId is not ("" or "-1") && row.Season < 0)!;
            long piece = player.GetPiece(row.Id).Seq;
            player.Info.UpdateEquipmentSlotList(row.Type, 0, piece);
            var run = player.Enter(StageType.EnemyElite);
            // Checked before the card is taken, because its absence at the end would mean nothing
            // if it had never been there.
            Assert.Contains(piece, run.EquipmentCardGet!);
            player.BeginBattle();
            player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
            player.Ask<LocalResponse.RewardEquipmentCard>(new RewardEquipmentCard { SeqId = piece });
            Assert.DoesNotContain(piece, run.EquipmentCardGet!);
        },
        ["an offer of a run takes its own price"] = player =>
        {
            var offer = Table.Get<TableIngameAdSetting>().GetRows().Find(row => row.AdId == "ad_run_rest")!;
            (string price, offer.NeedItem, player.Info.Cash, player.Info.PaidCash) = (offer.NeedItem, "타입:캐시,아이디:0,수량:7", 10, 0);
            player.Enter(StageType.Shelter);
            // The badges are not for sale.
            Assert.Equal([ResultCode.NotFoundAdData, ResultCode.Success], new[] { "ad_run_badges", "ad_run_rest" }.Select(player.Pay));
            offer.NeedItem = price;
            Assert.Equal(3, player.Info.Cash);
        },
        ["who plays, and what is worn, stays until the run has ended"] = player =>
        {
            player.Enter(StageType.Shelter);
            // The requests are sent empty on purpose. They are all refused for the state of the
            // player, so the open run is noticed before anything is said about what they leave
            // out.
            RequestHeader[] requests =
            [
                new EquipmentRecycle(),
                new EquipmentReinforce(),
                new EquipmentTranscendence(),
                new EquipmentSocketIncrease(),
                new EquipmentSetOnGem(),
                new EquipmentSetOffGem(),
                new ChangeCharacter(),
                new CharacterLevelUp(),
                new CharacterMissionComplete(),
                new SingleplayStart(),
            ];
            // Putting on and taking off share one request type, so these two need their path named
            // and cannot stand in the list above.
            Assert.Equal(ResultCode.InvalidUserState, player.Try("equipment/seton", new EquipmentSet()));
            Assert.Equal(ResultCode.InvalidUserState, player.Try("equipment/setoff", new EquipmentSet()));
            Assert.All(requests, request => Assert.Equal(ResultCode.InvalidUserState, player.Try(request)));
        },
        ["a piece is worn at a place of its kind"] = player =>
        {
            ResultCode Wear(string id, EquipmentType type) =>
                player.Try(
                    "equipment/seton",
                    new EquipmentSet { SlotType = type, SeqId = player.GetPiece(id).Seq });
            Assert.Equal(
                [ResultCode.NotEquipableSlot, ResultCode.NotEquipableSlot, ResultCode.Success],
                [Wear("lamp_pole", EquipmentType.Armor), Wear("whetstone", EquipmentType.Weapon), Wear("lamp_pole", EquipmentType.Weapon)]);
        },
        ["a stage makes one offer"] = player =>
        {
            // The second argument names the row of the offer, and the third is the id under which
            // it is paid for.
            Check(StageType.Shelter, "ad_rest", "ad_run_rest");
            Check(StageType.Cook, "ad_truck", "ad_run_truck");
            Check(StageType.Event, "ad_skip", "ad_run_skip");

            void Check(StageType stage, string offer, string ad)
            {
                var row = Table.Get<TableIngameAdSetting>().GetData(offer)!;
                player.Try(new GameOver());
                player.Enter(stage);
                (int before, row.SingleCount, player.Info.Cash) = (row.SingleCount, 5, 1000);
                // The row was set to allow five uses, and there is cash enough for both. The
                // second payment is refused nevertheless, so the limit of one belongs to the stage
                // and not to the row.
                var paid = new[] { player.Pay(ad), player.Pay(ad) };
                row.SingleCount = before;
                Assert.Equal([ResultCode.Success, ResultCode.NotAllowedWatchIngameAdAnymore], paid);
            }
        },
        ["a victory gives what it shows, and shows what its chapter says"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            (string rewards, chapter.RewardInfo) = (chapter.RewardInfo, "일반전투: 뱃지(500);카드(3)\n엘리트전투: 뱃지(700);카드(2);버프(2)");
            player.Info.GetCurrentCharacter()!.Level = 15;   // with some luck
            long lamp = player.GetPiece("lamp_pole").Seq;
            // A normal battle gives what its line in the table says. An elite offers the card of
            // the worn piece or, when nothing is worn, the removal of a card. The boss has no line
            // of its own here and shows 700 badges and nothing more.
            Assert.Equal(
            [
                "500 Badge Card",
                "700 Badge Card EquipmentCard InstanceBuff",
                "700 Badge Card InstanceBuff RemoveCard",
                "700 Badge",
            ],
                new (StageType, long)[]
                {
                    (StageType.EnemyNormal, lamp),
                    (StageType.EnemyElite, lamp),
                    (StageType.EnemyElite, 0),
                    (StageType.EnemyBoss, lamp),
                }.Select(where =>
            {
                var (kind, worn) = where;
                player.Info.EquipmentSlotList = [new() { Type = EquipmentType.Weapon, EquipmentSeqId = worn }];
                var run = player.Enter(kind);
                player.BeginBattle();
                var shown = player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage()).RewardList;
                long badges = shown[RewardTypes.Badge][0].GetInt64();
                // A victory over the boss ends the run, so there is nothing left to take one by
                // one and no run to give up.
                if (kind != StageType.EnemyBoss)
                {
                    Assert.Equal(run.IngameBadge + badges, player.Ask<LocalResponse.RewardBadge>(new RewardBadge()).TotalIngameBadge);
                    // Three cards are shown for the elite too, although its line has a 2 after the
                    // card. That number is therefore not how many are offered.
                    Assert.Equal(3, shown[RewardTypes.Card].Count);
                    Assert.Equal(
                        shown[RewardTypes.Card][2].GetString(),
                        player.Ask<LocalResponse.RewardSkillCard>(new RewardSkillCard { selectSkillCardIndex = 2 }).SkillUserInfo.SkillId);
                    if (shown.TryGetValue(RewardTypes.InstanceBuff, out var snack))
                    {
                        Assert.Equal(
                            snack[0].GetString(),
                            player.Ask<LocalResponse.RewardInstanceBuff>(new RewardInstanceBuff()).UserInstanceBuffInfo.InstanceBuffId);
                    }
                    player.Ask<LocalResponse.GameOver>(new GameOver());
                }
                Assert.True(run.GetMoreBadges(player.Info) > 0);
                // The badges shown include what luck adds. That part is taken off again, so the
                // text can be compared with the 500 or 700 of the table, and the names are sorted
                // because their order does not matter.
                return $"{badges - run.GetMoreBadges(player.Info)} {string.Join(' ', shown.Keys.Select(key => $"{key}").Order())}";
            }));
            chapter.RewardInfo = rewards;
        },
        ["a card grows likelier on the way, up to its limit"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            var rows = Table.Get<TableCardProb>().GetCharacterMission(1, 3)!;
            var hero = run.Character;
            var open = rows.FindAll(
                row => hero.GetDeckList().Exists(entry => entry.CardId == row.CardId && entry.IsUnlocked(hero, player.Info)));
            // No card has any chance at first, so only the three rows set by hand below can be
            // drawn and the outcome does not depend on the dice.
            foreach (var row in rows) (row.Default_Prob, row.stage_value, row.Max_Prob) = (0, 0, 9);
            (open[0].Default_Prob, open[0].stage_value) = (3, -1);
            open[2].stage_value = 2;
            (open[1].stage_value, open[1].Max_Prob) = (50, 0);
            // With no stage passed, only the first card has a chance, 3. After three stages it has
            // sunk to 3 - 3 = 0, the third has grown to 3 * 2 = 6, within its limit of 9, and the
            // second would have 150 but its limit is 0.
            Assert.Equal([open[0].CardId, open[2].CardId], new List<int>[] { [], [1, 2, 3] }.Select(passed =>
            {
                run.ChapterInfo!.ClearList = passed;
                return Offers.Cards(run, player.Info, 3, 1, player.Self.Dice)[0];
            }));
        },
        ["a run's offers give what they say"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            (run.IngameBadge, run.CurHP, run.MaxHP, player.Info.Cash) = (5, 3, 200, 1000);
            foreach (var (id, value) in new[] { ("ad_start", 40), ("ad_rest", 25) })
                Table.Get<TableIngameAdSetting>().GetData(id)!.Value = value;
            // A refused offer gives -1, a number that none of the expected amounts has, so it
            // cannot pass for a gain.
            int Added(ResultCode taken) => taken == ResultCode.Success ? ((LocalResponse.AdReward)player.Answer!).AddValue : -1;
            Assert.Equal(40, Added(player.Watch("ad_run_badges")));
            // The 25 of this offer is a percentage of the full health: 25 % of 200 is 50. The 40
            // of the other is taken as it is, which gives 5 + 40 = 45 badges and 3 + 50 = 53
            // health.
            Assert.Equal(50, Added(player.Pay("ad_run_rest")));
            Assert.Equal((45, 53), (run.IngameBadge, run.CurHP));
        },
        ["a first-aid kit is found by who needs it, but not always"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            (run.MaxHP, player.Self.Dice.Seed) = (200, 1);
            // With a full health of 200, 120 is just 60 % and brings no kit, while 119 is below it
            // and brings one in about three of ten tries. The count of 1000 tries is divided by
            // 100 and rounded, so 251 to 349 finds give 3; the fixed seed keeps it the same each
            // time.
            Assert.Equal([0, 3], new[] { 120, 119 }.Select(hp => (int)Math.Round(Enumerable.Range(0, 1000).Count(_ =>
            {
                (run.CurHP, run.RewMedicalKit) = (hp, 0);
                StageRewards.Offer(player.Self);
                return run.RewMedicalKit > 0;
            }) / 100.0)));
        },
        ["the food truck cooks again for its own price"] = player =>
        {
            var run = player.Enter(StageType.Cook);
            (run.IngameBadge, run.ChapterOptionInfo[ChapterOptionInfoType.VendingMachineGachaPrice]) = (10, 3);
            player.Ask<LocalResponse.GachaCook>(new GachaCook());
            // The first dish has cost nothing, as the run still holds 10 badges; this is read
            // before the retry is sent. The retry then costs 3 and leaves 7.
            Assert.Equal(
                (10, 7),
                (run.IngameBadge, player.Ask<LocalResponse.GachaCook>(new GachaCook { isRetry = true }).TotalIngameBadge));
        },
        ["no snack is offered to who has its kind"] = player =>
        {
            var run = player.Enter(StageType.Cook);
            // Asks anew on each call and for as many as there are, so the list after the snack was
            // gained can be compared as a whole and not by a lucky draw.
            List<string> Offered() => Offers.Snacks(run, player.Info, 0, int.MaxValue, player.Self.Dice);
            var snack = run.AddSnack(Offered()[0]).InstanceBuffId;
            Assert.DoesNotContain(snack, Offered());
            Assert.All(
                Offered(),
                id => Assert.Equal(
                    (BuffType.Buff, 1),
                    Table.Get<TableInstanceBuff>().GetData(id) is var row ? (row!.BuffType, row.Grade) : default));
        },
        ["a snack is thrown away for badges"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            var snack = run.AddSnack(Table.Get<TableInstanceBuff>().GetRows().Find(row => row.BuffType == BuffType.Buff)!.Id);
            (run.RestAreaRemoveCookCount, run.IngameBadge, run.ChapterOptionInfo[ChapterOptionInfoType.RestRemoveCookPrice]) = (1, 10, 4);
            // The price of 4 is taken from 10 badges. The removal also uses up the one that was
            // allowed, which is why the count is set to 1 again before the next try.
            Assert.Equal(6, player.Ask<LocalResponse.RemoveCook>(new RemoveCook { selectItemIndex = snack.index }).totalBadge);
            Assert.Empty(run.UserInstanceBuffList);
            (run.RestAreaRemoveCookCount, snack) = (1, run.AddSnack("season_broth1"));
            // The season's stays.
            Assert.Equal(ResultCode.InvalidIngameInfo, player.Try(new RemoveCook { selectItemIndex = snack.index }));
        },
        ["a snack lasts as long as its row says"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            var row = Table.Get<TableInstanceBuff>().GetData("rice_ball1")!;
            var before = (row.Reset, row.Count);
            // AddSnack reads the row at the moment it is called, so ToList is needed: it makes the
            // three snacks while the row is changed, and not after it has been put back.
            var snacks = new[] { IBResetType.None, IBResetType.TurnStart, IBResetType.BattleEndDecrease }.Select(reset =>
            {
                (row.Reset, row.Count) = (reset, 3);
                return run.AddSnack(row.Id);
            }).ToList();
            (row.Reset, row.Count) = before;
            // Only the snack that lessens at the end of a battle takes the 3 of its row as its
            // remaining turns. The other two get -1.
            Assert.Equal([-1, -1, 3], snacks.Select(snack => snack.RemainTurnCount));
            Assert.All(snacks, snack => Assert.Equal(0, snack.Count));   // each waits for its first card
        },
        ["each comfort has its place"] = player =>
        {
            Assert.Equal("ShopRecovery RemoveCook", Comforts(StageType.Shelter));
            Assert.Equal("GachaCook", Comforts(StageType.Cook));

            string Comforts(StageType stage)
            {
                player.Try(new GameOver());
                var run = player.Enter(stage);
                (run.IngameBadge, run.RestAreaRemoveCookCount) = (1000, 1);
                int snack = run.AddSnack("rice_ball1").index;
                RequestHeader[] all = [new ShopRecovery(), new RemoveCook { selectItemIndex = snack }, new GachaCook()];
                // Nothing is sent yet on this line. The requests go out one after another when the
                // names are joined below, in the order of the array, which is also the order of
                // the words expected.
                var open = all.Where(comfort => player.Try(comfort) == ResultCode.Success);
                return string.Join(' ', open.Select(comfort => comfort.GetType().Name));
            }
        },
        ["what a story takes by chance is not always the first"] = player =>
        {
            var well = Table.Get<TableEventSetting>().GetData("well")!;
            (string button, well.DialogSettingButton1) = (well.DialogSettingButton1, "액션: 카드제거무작위(1)");
            // The ten runs are played before the button is put back, because of the ToList at the
            // end. Were they put off, they would play with the story as it was.
            var taken = Enumerable.Range(0, 10).Select(_ =>
            {
                player.Try(new GameOver());
                var run = player.Enter(StageType.Event);
                run.CurrentStage().EventId = "well";
                var choice = new EventButtonSelect { stageId = 1, selectIndex = 0 };
                return player.Ask<LocalResponse.EventRemoveCard_Random>(choice).removeCardList[0];
            }).ToList();
            well.DialogSettingButton1 = button;
            Assert.True(taken.Distinct().Count() > 1);
        },
        ["a piece's card is not exchanged in a story"] = player =>
        {
            var run = player.Enter(StageType.Event);
            // The story does allow one exchange at random, so the refusal below can only be due to
            // the card that was chosen.
            run.EventParams[StageEventType.ChangeCard_Random] = [JsonSerializer.SerializeToElement(1)];
            var card = run.AddCard("hook_and_pull");
            Assert.Equal(ResultCode.InvalidUserSkillCard, player.Try(new EventChangeCard { selectInstanceID = card.InstanceId }));
        },
        ["an enchanted card is never exchanged for its plain form"] = player =>
        {
            var run = player.Enter(StageType.Event);
            int card = run.AddCard("dazzle_plus").InstanceId;
            // The new card is drawn by chance, so one exchange would prove little. Each round
            // makes the card the enchanted one again and allows a further exchange, since the
            // round before has changed the card.
            for (int i = 0; i < 50; i++)
            {
                run.UserDeckList[^1].SkillId = "dazzle_plus";
                run.EventParams[StageEventType.ChangeCard_Random] = [JsonSerializer.SerializeToElement(1)];
                var answer = player.Ask<LocalResponse.EventCardChangeRandom>(new EventChangeCard { selectInstanceID = card });
                Assert.NotEqual("dazzle", answer.RandomChangeCardInfo.SkillId);
            }
        },
    };
}
