/*
 * Plays battles through the client against a server and checks what the player would see. A test
 * opens a BattleStage, waits with UntilReady, then taps, drags or lets FightOn play, and reads the
 * outcome from stage.Battle and from the popups that are open. Other tests go round the pointer:
 * they hand server events to Battle.Receive, or ask the server directly so that the client knows
 * nothing of it. Shown and IsAsTheServerHasIt turn a battle into text, so that two states can be
 * compared as a whole. UIManager.Instance, Battle2._Instance and the tables are shared by the
 * whole process.
 */
using System.Numerics;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client.Tests;

/// <summary>
/// xUnit does not run tests of one collection side by side. With two stages at once, IsWon or
/// Battle2._Instance could answer for the battle of another test.
/// </summary>
[Collection("Tables")]
public class BattleTests
{
    private static readonly string Content = BuiltContent.Folder("");

    /// <summary>
    /// Looked up anew at each reading, so it holds only while the popup can be found, and turns
    /// false again once the player has moved on.
    /// </summary>
    private static bool IsWon => UIManager.Instance.FindPopup<RewardListPopup>() != null;
    private static bool IsLost => UIManager.Instance.FindPopup<GameOverPopup>() != null;

    [Fact]
    public void A_battle_is_won_with_the_pointer_and_no_card_lies_about_its_damage()
    {
        using var stage = new BattleStage(Content, new(Floor: 2));
        Assert.True(stage.UntilReady());
        int hits = 0;
        // The callback notes the foretold damage and the target's state, and returns the check to
        // be made once the card has done its work; null means that this card is not checked.
        stage.FightOn(() => IsWon || IsLost, (card, target) =>
        {
            if (card._skillData.skillType != SkillType.Attack || !card.Drag.TargetCard) return null;
            int told = stage.Battle.Facts.Foretell(card.Facts, target.Facts).Total;
            // Shield counts along with HP, because a hit may be eaten by either: with 20 HP and 5
            // shield, a hit of 8 leaves 17 and 0, and 25 - 17 - 0 is again 8.
            int before = target._CurHP + target.Shield;
            return () =>
            {
                // A target that fell may have had less HP left than the foretold total, so the sum
                // would not come out.
                if (target._isDead) return;
                hits++;
                Assert.Equal(told, before - target._CurHP - target.Shield);
            };
        });
        Assert.True(IsWon);
        // The comparison sits in a callback; without this count the test would also pass if no
        // attack had ever been compared.
        Assert.True(hits > 0);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void The_first_picture_of_a_won_night_names_it()
    {
        var cards = Enumerable.Repeat("lantern_flare", 10);
        using var stage = new BattleStage(Content, new(Floor: 3, Type: StageType.EnemyBoss, Cards: [.. cards]));
        // Stops as soon as the battle is over, before the popup is looked for, so that the loop
        // below can catch the first frame in which it exists.
        stage.FightOn(() => Battle2._Instance is { IsOver: true });
        DungeonClearPopup? result = null;
        // Steps frame by frame, since a longer step could run past the first picture. The limit of
        // 6000 frames makes a missing popup a failure, not an endless loop.
        for (int frame = 0; frame < 6000 && result == null; frame++)
        {
            // Work outside the world needs real time; without the pause the frames could be used
            // up before it is done.
            if (stage.World.AwaitsOutside) Thread.Sleep(1);
            stage.World.Step();
            result = UIManager.Instance.FindPopup<DungeonClearPopup>();
        }
        // No further step is made here, so the name must already be there in the frame in which
        // the popup is found.
        Assert.Contains(result!.Object.GetAll<Label>(), label => label.Text == "The First Lamp");
    }

    [Fact]
    public void Who_reads_about_a_fighter_taps_the_next_one()
    {
        using var stage = new BattleStage(Content, new(Monsters: "wisp,capling"));
        Assert.True(stage.UntilReady());
        var (first, second) = (stage.Battle._enemyList[0], stage.Battle._enemyList[1]);

        stage.Tap(BattleStage.BodyOf(first));
        Assert.True(stage.Until(() => UIManager.Instance.FindPopup<Battle_Buff_Popup>()?._triggerPlayer == first));
        // Tapped while the first popup is still open: the one tap must lead straight to the second
        // fighter, without another to close the popup.
        stage.Tap(BattleStage.BodyOf(second));
        stage.Step(.5);
        Assert.Equal(second, UIManager.Instance.FindPopup<Battle_Buff_Popup>()?._triggerPlayer);

        // The hero has a popup of another type, so the monster's must be gone and not merely
        // changed.
        stage.Tap(BattleStage.BodyOf(stage.Battle._myInfo!));
        stage.Step(.5);
        Assert.Null(UIManager.Instance.FindPopup<Battle_Buff_Popup>());
        Assert.NotNull(UIManager.Instance.FindPopup<Battle_PlayerBuff_Popup>());
    }

    [Fact]
    public void Who_only_ends_turns_falls_and_the_game_goes_on()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false));
        bool hasLooked = false;
        // Until runs first and brings the battle either to a turn that can be ended or to its
        // loss; 60 turns are the limit if the hero never falls.
        for (int turn = 0; turn < 60 && stage.Until(IsLostOrReady) && !IsLost; turn++)
        {
            stage.Tap(BattleStage.EndTurn);
            // Gives the tap time to work, so that the next wait does not find the battle still
            // ready from the turn just ended.
            stage.Step(.2);
        }
        Assert.True(IsLost);
        Assert.Equal(Define.UserState.IsLobby, ClientGlobalData.Instance.UserInfo!.State);
        // Proves that the moment between the end of the battle and the GameOverPopup was met;
        // otherwise the check after this one would show nothing.
        Assert.True(hasLooked);
        Assert.Null(UIManager.Instance.FindPopup<Battle_Buff_Popup>());

        // Both a condition and an act: Until asks it again and again, which lets it open the
        // monster's popup once, in the short time when the battle is over but the loss is not yet
        // announced.
        bool IsLostOrReady()
        {
            // While the last blow is shown, he still reads about a monster.
            if (!hasLooked && Battle2._Instance is { IsOver: true } battle)
            {
                // The flag takes its value from inside the world's own call, so it is set only
                // when TellOfMonster has returned.
                hasLooked = stage.World.Do(() =>
                {
                    battle.TellOfMonster();
                    return true;
                });
            }
            return IsLost || stage.IsReady;
        }
    }

    [Fact]
    public void A_held_card_marks_whom_it_would_hit()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false, Cards: [.. Enumerable.Repeat("lamp_poke", 10)]));
        Assert.True(stage.UntilReady());
        var card = stage.Battle._handCardList.Find(held => held._skillData.Id == "lamp_poke")!;
        var monster = stage.Battle._enemyList[0];

        // The pointer stays down, so the card is still held while the marks are checked.
        stage.Drag(card.Box.WorldPoint, BattleStage.BodyOf(monster), letsGo: false);
        Marks(true);
        stage.Point(PointerKind.Move, BattleStage.OverField);
        Marks(false);
        stage.Point(PointerKind.Up, BattleStage.OverField);   // nobody is there: the card is back in the hand
        Assert.True(stage.UntilReady());
        Assert.Contains(card, stage.Battle._handCardList);

        // So it is when another window comes to the front in the middle of it.
        stage.Drag(card.Box.WorldPoint, BattleStage.BodyOf(monster), letsGo: false);
        // Ends the drag without a PointerKind.Up; the card must return to the hand just as if it
        // had been let go over the empty field.
        stage.World.Input.GiveUp();
        Assert.True(stage.UntilReady());
        Assert.Contains(card, stage.Battle._handCardList);

        // The mark is kept in two places, on the monster and as the battle's selected target, and
        // both must agree after the short step.
        void Marks(bool isMarked)
        {
            stage.Step(.2);
            Assert.Equal(isMarked, monster._isOnTarget);
            Assert.Equal(isMarked ? monster : null, stage.Battle._SelectPlayerInfo);
        }
    }

    /// <summary>In an untouched battle nothing changes the numbers that the player has read in the run.</summary>
    [Fact]
    public void A_card_says_in_battle_what_it_said_before()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false));
        // These requests go straight to the server. The level is set and the current stage cleared
        // first, then a new battle is entered, and Open makes the client load it.
        stage.Server.Ask("cheat/cheat-character-levelset", new CheatCharacterLevelSet { characterId = 1, levelValue = 12 });
        stage.Server.Ask("cheat/clear-stage", new CheatClearStage());
        stage.Server.Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        stage.Server.Enter(StageType.EnemyNormal);
        stage.Open();
        Assert.True(stage.UntilReady());
        // Makes sure that the level has reached the battle's facts, so that the texts below are
        // compared with numbers that depend on it.
        Assert.True(stage.Battle.Facts.Hero.Attack > 10);

        foreach (var row in Table.Get<TableSkill>().GetRows())
        {
            // The count of filled expressions is the highest grade: a row with two texts and one
            // empty one is tried at grades 1 and 2.
            for (int grade = 1; grade <= row.SkillExprList.Count(text => text.Length > 0); grade++)
            {
                var card = new CardFacts(new() { SkillId = row.Id, Grade = grade, Cost = row.Cost });
                var before = StringHelper.GetSkillDescOnly(row.Id, card.Detail, isStat: true);
                // The id stands on both sides only so that a failure names the card.
                Assert.Equal((row.Id, before), (row.Id, StringHelper.GetSkillDesc(card, stage.Battle.Facts)));
            }
        }
    }

    [Fact]
    public void Cards_ask_for_others_of_the_hand()
    {
        string[] cards = [.. Enumerable.Repeat("sort_the_wicks", 20), .. Enumerable.Repeat("grandmas_recipe", 20)];
        using var stage = new BattleStage(Content, new(HasSnack: false, Cards: cards));
        // For each card, how much the grave and the vanished pile must grow: sort_the_wicks adds
        // one to both, grandmas_recipe adds one to the vanished pile alone.
        foreach (var (id, used, vanished) in ((string, int, int)[])[("sort_the_wicks", 1, 1), ("grandmas_recipe", 0, 1)])
        {
            Assert.True(stage.UntilReady() && stage.DrawAnew(id));
            // Only the growth is compared, since DrawAnew and the round before may already have
            // filled the piles.
            int usedBefore = stage.Battle._graveVisibleCount, vanishedBefore = stage.Battle._vanishVisibleCount;
            var asks = stage.Battle._handCardList.Find(card => card._skillData.Id == id)!;
            stage.Play(asks);
            // The play is not finished yet: the card waits in Select mode until another one is
            // chosen.
            Assert.True(stage.Until(() => stage.Battle._skillCardScrollView._mode == CardDragMode.Select));
            stage.Step(.3);
            // The chosen card must have an EnchantID and must not be the one that asks, which may
            // still be in the list.
            var chosen = stage.Battle._handCardList.First(card => card._skillData.EnchantID.Length > 0 && card != asks);
            stage.Tap(chosen.Box.WorldPoint);
            stage.Step(.3);
            stage.Tap(BattleStage.Ok);
            stage.Step(1.5);
            Assert.True(stage.UntilReady());
            Assert.Equal(CardDragMode.Normal, stage.Battle._skillCardScrollView._mode);
            Assert.Equal(usedBefore + used, stage.Battle._graveVisibleCount);
            Assert.Equal(vanishedBefore + vanished, stage.Battle._vanishVisibleCount);
            // The same card object is looked at again, so it must have been changed where it lies:
            // its id now ends in _plus.
            if (id == "grandmas_recipe") Assert.EndsWith("_plus", chosen._skillData.Id);
        }
    }

    /// <summary>Cards that were played before are answered while the player chooses.</summary>
    [Fact]
    public void A_choice_lasts_until_it_is_made_or_the_card_that_asked_is_gone()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false, Cards: [.. Enumerable.Repeat("sort_the_wicks", 40)]));
        Assert.True(stage.UntilReady() && stage.DrawAnew("sort_the_wicks"));
        var hand = stage.Battle._skillCardScrollView;
        var asks = stage.Battle._handCardList.Find(card => card._skillData.Id == "sort_the_wicks")!;
        stage.Play(asks);
        Assert.True(stage.Until(() => hand._mode == CardDragMode.Select));

        // A second request comes while the first choice is still open; AskedBy must go on naming
        // the card that was played.
        stage.Battle.Receive(new Answer.EnchantSelectCardCount { SelectCardMinCount = 1, SelectCardMaxCount = 1 });
        stage.Step(1);
        Assert.Equal(asks.Facts, hand.AskedBy);
        // No card is ever tapped here: this answer, with nothing set in it, is what must bring the
        // hand back to Normal mode.
        stage.Battle.Receive(new Answer.GetSkillCondition());
        stage.Step(1);
        Assert.Equal(CardDragMode.Normal, hand._mode);
    }

    [Fact]
    public void Who_ends_the_turn_before_a_card_has_asked_can_play_in_the_next_one()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false, Cards: [.. Enumerable.Repeat("grandmas_recipe", 20)]));
        Assert.True(stage.UntilReady() && stage.DrawAnew("grandmas_recipe"));
        int turn = stage.Battle.Facts.Turn;
        stage.Play(stage.Battle._handCardList.Find(card => card._skillData.Id == "grandmas_recipe")!);
        // Tapped without waiting for Select mode, so the card's request and the end of the turn
        // overlap.
        stage.Tap(BattleStage.EndTurn);
        // Being ready is not enough, because it could still be the old turn; the turn number must
        // have grown too.
        Assert.True(stage.Until(() => stage.Battle.Facts.Turn > turn && stage.IsReady));
        Assert.Equal(CardDragMode.Normal, stage.Battle._skillCardScrollView._mode);
    }

    [Fact]
    public void The_next_battle_uses_what_the_last_one_gave_back()
    {
        using var stage = new BattleStage(Content);
        stage.FightOn(() => IsWon || IsLost);
        stage.GoOn();
        // The views can be counted only when the old battle is gone and before the next one
        // borrows them again.
        Assert.True(stage.Until(() => Battle2._Instance == null));
        string[] lent = ["Battle_PlayerInfo", "Battle_MonsterInfo", "Common_Battle_SkillCard", "Icon_Buff", "Battle_DamageText"];
        // A view that was not given back would keep its use count above 0 and be missing for the
        // next battle.
        Assert.All(lent, view => Assert.Equal(0, GlobalPoolManager.Get.GetUseCount(view)));
        Assert.True(stage.UntilReady());
        // The old reward popup must be closed, or the FightOn below would stop at once and the
        // second victory would be the first one seen again.
        Assert.False(IsWon);
        stage.FightOn(() => IsWon || IsLost);
        Assert.True(IsWon);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void The_last_boss_ends_the_chapter()
    {
        using var stage = new BattleStage(Content, new(Type: StageType.EnemyBoss));
        Assert.True(stage.UntilReady());
        stage.Server.Ask("cheat/add-mana", new CheatSetMana { Mana = 90 });
        // The server was asked behind the client's back, so the client is told by hand: the 3 mana
        // of the turn and the 90 added make 93.
        stage.Battle.Receive(new Answer.SetMana { Mana = 93 });
        static bool IsCleared() => UIManager.Instance.FindPopup<DungeonClearPopup>() != null;
        // The last boss leads to DungeonClearPopup, so that is what ends the fight here, and not
        // IsWon.
        stage.FightOn(() => IsCleared() || IsLost);
        Assert.True(IsCleared());
        Assert.Equal(Define.UserState.IsLobby, ClientGlobalData.Instance.UserInfo!.State);
    }

    /// <summary>What one can see of the fighters: HP, shield, other buffs, and what a monster announces.</summary>
    private static string Shown(Battle2 battle)
    {
        // Sorted by index with the hero in front, so that the text does not depend on the order of
        // the monster list.
        var fighters = battle._enemyList.OrderBy(monster => monster._index).Prepend(battle._myInfo!);
        return $"mana {battle.Facts.Mana}; " + string.Join("; ", fighters.Select(Tell));

        // Gives for example "1: 30/40 shield 7 Power <8x3>": index, HP of maximum, then only those
        // parts that the fighter has.
        static string Tell(PlayerInfo who)
        {
            var told = $"{who._index}: {who._CurHP}/{who._MaxHP}";
            if (who.Shield > 0) told += $" shield {who.Shield}";
            // Defence is left out because it is already told as the shield.
            foreach (var buff in who._BuffMap.Keys.Where(id => id != BuffId.Defence)) told += $" {buff}";
            // The number is read from the label itself, so a bubble that was not redrawn shows up
            // as a wrong text.
            if (who._intentionArr[0] != null) told += $" <{who._goIntention!.FindDeep("Number")!.Get<Label>()!.Text}>";
            return told;
        }
    }

    [Fact]
    public void Events_change_what_is_seen()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false));
        Assert.True(stage.UntilReady());
        var battle = stage.Battle;
        var rat = new IngamePlayer { _Index = 1, _Pivot = 1, _MonsterId = "capling", _CurHP = 30, _MaxHP = 40 };
        var nobody = new IngamePlayer { _MonsterId = "capling" };   // comes to no place
        // Has the index and pivot of the rat, because it takes the rat's place in the
        // ReplaceMonster event.
        var heir = new IngamePlayer { _Index = 1, _Pivot = 1, _MonsterId = "wisp", _CurHP = 12, _MaxHP = 12 };

        // The map is the fighter's whole set of buffs, not a change to it: Buffs(1) with none
        // takes away both the shield and Power.
        static Answer.RefreshBuff Buffs(int who, params (BuffId Id, int Count)[] buffs) => new()
        {
            targetPlayer = new() { _Index = who },
            triggerPlayerIndex = who,
            buffMap = buffs.ToDictionary(buff => buff.Id, buff => new BuffInfo { BuffId = buff.Id, TurnCount = buff.Count }),
        };
        // The numbers are damage and times. "6" and "3" with Power 2 show as 8x3; Weak on the hero
        // makes it 12x3, and once Power is gone it is 6 and a half more, 9x3.
        static Answer.NoticeEnemyBehaviour Plan(int who, EffectType effect, string intention, params string[] numbers) =>
            new() { targetIndex = who, Intention = intention, EffectList = [new() { EffectType = effect, Effects = [.. numbers] }] };
        // The HP after the hit is given outright and damage is negative. The striker is the other
        // side: monster 1 if the hero is hit, the hero if a monster is.
        static Answer.ChangeHP Hit(int who, int hp, int most, int damage, int shield = 0) => new()
        {
            targetIndex = who, curHP = hp, maxHP = most, damage = damage, defenceDamage = shield,
            triggerPlayerIndex = who == 0 ? 1 : 0, fxType = "fx_hit_c", isLast = true,
        };

        (string, ResponseHeader[])[] story =
        [
            ("mana 2; 0: 60/80",
            [
                new Answer.SetMana { Mana = 2 },
                Hit(0, 60, 80, -15),
                new Answer.RunAwayMonster { runAwayIndex = battle._enemyList[0]._index },
            ]),
            ("mana 2; 0: 60/80; 1: 30/40",
            [
                new Answer.MusterMonster { musterMonster = rat },
                new Answer.MusterMonster { musterMonster = nobody },
            ]),
            ("mana 2; 0: 60/80; 1: 30/40 shield 7 Power", [Buffs(1, (BuffId.Defence, 7), (BuffId.Power, 2))]),
            ("mana 2; 0: 60/80; 1: 30/40 shield 7 Power <8x3>", [Plan(1, EffectType.NormalAttackCount, "연속공격", "6", "3")]),
            // The bubble follows what happens to either side; 약점 adds half.
            ("mana 2; 0: 60/80 Weak; 1: 30/40 shield 7 Power <12x3>", [Buffs(0, (BuffId.Weak, 1))]),
            ("mana 2; 0: 60/80 Weak; 1: 26/40 <9x3>", [Hit(1, 26, 40, -4, shield: 7), Buffs(1)]),
            ("mana 2; 0: 60/80 Weak; 1: 12/12", [new Answer.ReplaceMonster { MonsterSetMap = { [1] = heir } }]),
            ("mana 2; 0: 60/80 Weak",
            [
                new Answer.ChangeHP { targetIndex = 1, curHP = 5, maxHP = 12, damage = -7, isInstanceKill = true, isLast = true },
            ]),
            // Whoever is not there is passed over.
            ("mana 2; 0: 60/80 Weak",
            [
                Hit(3, 0, 0, -7),
                Buffs(2, (BuffId.Power, 1)),
                Plan(3, EffectType.NormalAttack, "일반공격", "6"),
                new Answer.NormalAttack { triggerPlayerIndex = 2 },
            ]),
        ];
        // One continuous story: each entry starts from the state that the one before it has left,
        // so the entries cannot be reordered or run alone.
        foreach (var (expected, events) in story)
        {
            // The events of an entry are handed over without a step between them, so the battle
            // has to queue them itself.
            foreach (var e in events) battle.Receive(e);
            stage.Until(() => battle.IsQuiet, 5);
            stage.Step(1.2);
            Assert.Equal(expected, Shown(battle));
        }
        // Just one complaint, for the capling that has no place; events for fighters 2 and 3, who
        // are not there, must pass without any.
        Assert.Equal(["check monster id capling"], stage.Errors);
    }

    [Fact]
    public void A_refused_card_comes_back_to_the_hand()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false, Cards: [.. Enumerable.Repeat("hood_up", 40)]));
        Assert.True(stage.UntilReady());
        var hand = stage.Battle._handCardList.ToArray();
        var monster = stage.Battle._enemyList[0];
        // At least four cards of cost 1 are needed: three use up the mana on the server, and the
        // fourth is then refused for lack of it.
        var paid = Array.FindAll(hand, card => card._skillData.Cost == 1);
        foreach (var card in paid[..3])   // behind the client's back, and with all the mana
        {
            var played = new UseSkillCard { skillCardIndex = card._instanceId, targetPivot = monster._pivot };
            stage.Server.Ask("battle/use-skillcard", played);
        }

        static bool IsTold() => UIManager.Instance.FindOverlay<MessageBoxToast>() != null;
        stage.Play(paid[0], monster);   // the server's hand holds it no longer
        Assert.True(stage.UntilReady());
        // A card that the server no longer has disappears without a message; only the refusal of
        // paid[3] brings the toast.
        Assert.False(IsTold());
        stage.Play(paid[3], monster);
        Assert.True(stage.Until(IsTold, 5));
        Assert.True(stage.UntilReady());
        // Only paid[0] is gone. The client was never told that paid[1] and paid[2] were spent, so
        // it still shows them, and paid[3] has come back. Sets are compared because the order may
        // have changed.
        Assert.Equal(hand.Except([paid[0]]).ToHashSet(), stage.Battle._handCardList.ToHashSet());
        // Neither attempt may count as played or cost mana on the client, although the server has
        // spent all 3.
        Assert.Equal((0, 3), (stage.Battle.Facts.CardsThisTurn, stage.Battle.Facts.Mana));
    }

    /// <summary>Cards thrown about faster than anything can be shown; once all is at rest, it must be as the server has it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Fast_fingers_confuse_nothing(int seed)
    {
        // The seed fixes the sequence of random choices, so a failing case can be tried again with
        // the same ones.
        var random = new Random(seed);
        string[] tricky = ["soot", "quick_pack", "moth_dance", "relight", "stale_bread", "hundred_sparks", "compost", "doggy_bag"];
        using var stage = new BattleStage(Content, new(Floor: 2, Type: StageType.EnemyElite, Cards: [.. tricky, .. tricky]));
        // A battle that no longer exists counts as over too, since the pattern does not match
        // null.
        static bool IsOver() => IsWon || IsLost || Battle2._Instance is not { IsOver: false };
        Assert.True(stage.UntilReady());
        for (int round = 0; round < 4 && !IsOver(); round++)
        {
            for (int i = 0; i < 20 && !IsOver(); i++)
            {
                var hand = stage.Battle._handCardList;
                // About one move in six ends the turn, and so does an empty hand, from which no
                // card could be picked.
                if (random.Next(6) == 0 || hand.Count == 0) stage.Tap(BattleStage.EndTurn);
                else stage.Drag(hand[random.Next(hand.Count)].Box.WorldPoint, AnyPlace(stage.Battle._enemyList));
                stage.Step(random.NextDouble() * .5);
            }
            Assert.True(stage.Until(() => IsOver() || stage.IsReady));
            // Being ready does not mean that all is shown; the counts and bubbles get time to
            // settle before they are compared.
            stage.Step(2.5);
            if (!IsOver()) IsAsTheServerHasIt(stage);
        }
        Assert.Empty(stage.Errors);

        // Without monsters there is no index to pick, so the card is dropped over the field.
        Vector2 AnyPlace(List<PlayerInfo> monsters) =>
            monsters.Count > 0 ? BattleStage.BodyOf(monsters[random.Next(monsters.Count)]) : BattleStage.OverField;
    }

    private static void IsAsTheServerHasIt(BattleStage stage)
    {
        var battle = stage.Battle;
        // Asks for the server's own view of the battle, which serves as the truth for all the
        // comparisons below.
        var told = stage.Server.Ask<Answer.GetBattleData>("ingame/get-battle-data", new GetBattleData());

        var real = told.EnemyPlayerInfo.Prepend(told.MyPlayerInfo).Select(who => Fighter(who._Index, who._CurHP, who._BuffMap));
        var shown = battle._enemyList.Prepend(battle._myInfo!).Select(who => Fighter(who._index, who._CurHP, who._BuffMap));
        // Both sides become the same kind of text and are sorted, so only a real difference in
        // index, HP or buffs counts.
        Assert.Equal(real.Order(), shown.Order());

        Assert.Equal(told.DeckCardList.Count, battle._deckVisibleCount);
        Assert.Equal(told.GraveCardList.Count, battle._graveVisibleCount);
        Assert.Equal(told.VanishCardList.Count, battle._vanishVisibleCount);
        // A bubble is shown exactly when the monster has a plan: one left over is as wrong as one
        // missing.
        Assert.All(battle._enemyList, monster => Assert.Equal(monster._intentionArr[0] != null, monster._goIntention!.IsActive));

        // Buffs are sorted by key, because the two dictionaries may have been filled in a
        // different order.
        static string Fighter(int index, int hp, Dictionary<BuffId, BuffInfo> buffs) =>
            $"{index}: {hp} {string.Join(' ', buffs.OrderBy(buff => buff.Key).Select(buff => $"{buff.Key} {buff.Value.TurnCount}"))}";
    }

    [Fact]
    public void A_monster_that_is_hurt_before_it_makes_its_plan_shows_it_all_the_same()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false));
        Assert.True(stage.UntilReady());
        var monster = stage.Battle._enemyList[0];
        int who = monster._index, hp = monster._CurHP - 2;
        var strike = new SkillEffect { EffectType = EffectType.NormalAttack, Effects = ["5"] };
        // The order is the point: the monster's turn is over, then it is hurt, and only then its
        // plan arrives, all without a step between them.
        ResponseHeader[] events =
        [
            new Answer.GiveTurn { _index = who, turnCount = 1 },
            new Answer.TurnEnd { triggerPlayerIndex = who },
            new Answer.ChangeHP { targetIndex = who, curHP = hp, maxHP = monster._MaxHP, damage = -2, fxType = "fx_hit_c", isLast = true },
            new Answer.NoticeEnemyBehaviour { targetIndex = who, Intention = "일반공격", EffectList = [strike] },
        ];
        foreach (var e in events) stage.Battle.Receive(e);
        stage.Until(() => stage.Battle.IsQuiet);
        stage.Step(1);
        // The bubble must be fully opaque, not just present: the blow before it must not leave it
        // faded.
        Assert.Equal(1, monster._goIntention!.FindDeep("Bubble")!.Get<Group>()!.Alpha);
    }

    [Fact]
    public void A_monster_that_is_struck_while_it_comes_in_keeps_its_bar()
    {
        using var stage = new BattleStage(Content, new(HasSnack: false));
        Assert.True(stage.UntilReady());
        var guest = new IngamePlayer { _Index = 1, _Pivot = 1, _MonsterId = "capling", _CurHP = 30, _MaxHP = 40 };
        // The hit follows the arrival at once, so it meets a monster that is still on its way in.
        ResponseHeader[] events =
        [
            new Answer.MusterMonster { musterMonster = guest },
            new Answer.ChangeHP { targetIndex = 1, curHP = 28, maxHP = 40, damage = -2, fxType = "fx_hit_c", isLast = true },
        ];
        foreach (var e in events) stage.Battle.Receive(e);
        stage.Until(() => stage.Battle.IsQuiet);
        stage.Step(1);
        // The guest came last, so it is at the end of the list.
        Assert.Equal(1, stage.Battle._enemyList[^1].Object.FindDeep("gauge")!.Get<Group>()!.Alpha);
    }

    [Fact]
    public void A_server_that_is_gone_for_a_while_costs_no_battle()
    {
        using var stage = new BattleStage(Content, new(Floor: 2));
        Assert.True(stage.UntilReady());
        var settings = stage.World.Device.Preferences;
        int port = settings.Number("STRING_PORT");
        // With the wrong port the client's requests fail while the server itself keeps running
        // with the battle intact.
        settings.Set("STRING_PORT", 1);
        stage.Tap(BattleStage.EndTurn);
        static MessageBoxConfirm? Complaint() => UIManager.Instance.FindOverlay<MessageBoxConfirm>();
        Assert.True(stage.Until(() => Complaint() != null));
        Complaint()!.Click_OK();
        // The box must first close and then come again, as the port is still wrong. Without the
        // first wait, the old box would pass for the new one.
        Assert.True(stage.Until(() => Complaint() == null) && stage.Until(() => Complaint() != null));
        // Set back before OK is clicked, because the click tries again with the port that is set
        // by then.
        settings.Set("STRING_PORT", port);
        Complaint()!.Click_OK();
        // Seeing the enemy's turn proves that the end of the turn got through; being ready alone
        // could still mean the old turn.
        Assert.True(stage.Until(() => stage.Battle._isEnemyTurn) && stage.UntilReady());
        stage.Tap(BattleStage.EndTurn);
        Assert.True(stage.Until(() => stage.Battle._isEnemyTurn) && stage.UntilReady());
    }

    [Fact]
    public void A_run_that_ends_while_its_battle_is_awaited_shows_the_result()
    {
        using var stage = new BattleStage(Content);
        Assert.True(stage.UntilReady());
        // The run ends on the server, but the answer is kept back and given to the client later,
        // in the middle of loading.
        var lost = stage.Server.Ask<Answer.GameOver>("outgame/game-over", new GameOver { GiveUp = true });
        stage.World.Do(UISceneLoader.MoveToBattle);
        // The old battle must be gone first; otherwise the next wait would be met by it and not by
        // the new one.
        Assert.True(stage.Until(() => Battle2._Instance == null));
        Assert.True(stage.Until(() => Battle2._Instance != null));
        stage.World.Do(() => ReceivePacketHandler.GameOver(lost, ProtocolEnum.ResultCode.Success));
        // The loading popup must be gone as well, since it would otherwise stay on top of the
        // result.
        Assert.True(stage.Until(() => IsLost && UIManager.Instance.FindOverlay<CommonLoadingPopup>() == null));
    }

    [Fact]
    public void A_battle_goes_on_where_the_program_was_closed()
    {
        using var stage = new BattleStage(Content);
        Assert.True(stage.UntilReady());
        var card = stage.Battle._handCardList.First(card => stage.Battle.AvaliableUseSkill(card, false));
        stage.Play(card, stage.Battle._enemyList[0]);
        Assert.True(stage.UntilReady());
        stage.Step(.8);   // the card lands on its pile

        // Taken after a card was played, so that the hand, the piles and the cards played this
        // turn differ from those of a fresh battle.
        var before = Everything();
        stage.Open();
        Assert.True(stage.UntilReady());
        Assert.Equal(before, Everything());

        // Reads stage.Battle at each call, so that the second text describes the battle as it was
        // loaded again.
        string Everything()
        {
            var battle = stage.Battle;
            // Instance ids tell equal cards apart, and they are sorted because the hand may come
            // back in another order.
            var hand = string.Join(' ', battle._handCardList.Select(card => card._instanceId).Order());
            var piles = $"{battle._deckVisibleCount} {battle._graveVisibleCount} {battle._vanishVisibleCount}";
            return $"{Shown(battle)} hand {hand} piles {piles} played {battle.Facts.CardsThisTurn}";
        }
    }
}
