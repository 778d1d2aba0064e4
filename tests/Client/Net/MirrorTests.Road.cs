/*
 * Plays whole runs and multiplayer races against a server in the same process. Come brings the run
 * to a stage of a chosen type, the test makes its requests there, and Leave clears the stage and
 * moves on. Requests that may be refused go through Try, which then puts the player back as it
 * was; a refusal in a plain Ask fails the test. Differences gather in _different, which each test
 * expects to be empty at its end.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.StageType;

namespace Vantor.Client.Tests;

// The same on the road: all that stages ask and offer, whatever the player chooses there.
public sealed partial class MirrorTests
{
    /// <summary>
    /// Read afresh at each use, because Try replaces _player after a refusal and a run kept from
    /// before would belong to the discarded player. Null when there is no run, so that the first
    /// member read from it throws.
    /// </summary>
    private InGameInfo Road => _player.Run!;

    /// <summary>Asks for what may be forbidden just now. What the server refuses changes nothing.</summary>
    private bool Try(string path, RequestHeader request, string id = "")
    {
        // The server works on _player itself and may have changed part of it before it refuses, so
        // a deep copy is taken first.
        var before = Copy(_player);
        // Set by hand, so that the copy stands at the same moment whether or not JSON carries it.
        before.Now = _player.Now;
        try
        {
            Ask(path, request, id);
            return true;
        }
        catch (Refusal)
        {
            // Only the server's side is put back. Ask calls the server before it hands anything to
            // the client, so a refusal leaves the client untouched.
            _player = before;
            return false;
        }
    }

    /// <summary>
    /// Stamina is set to 60 before each start, so what earlier runs left of it does not matter. The
    /// buff goes through Try but is asserted: here a refusal is a failure.
    /// </summary>
    private void SetOut(int chapter)
    {
        Ask("cheat/set-stamina", new CheatSetStamina { StaminaValue = 60 });
        Ask("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter });
        Ask("outgame/move-chapter", new MoveChapter());
        Assert.True(Try("ingame/start-point-buff", new StartPointBuff()));
    }

    /// <summary>The next stage, as one of that kind. At the end of the road it begins anew.</summary>
    private void Come(StageType type, string value = "")
    {
        // A boss stage is not replaced like the others: it is won, and the lobby closes the run.
        // With no run left, SetOut begins chapter 4 before the stage is changed.
        if (_player.Run is { } run && run.CurrentStage().Type == EnemyBoss)
        {
            Win();
            Ask("outgame/move-lobby", new MoveLobby());
            // If the client kept the old run, Ask would see a run on its side and none on the
            // server's, take the next requests for the end of a run and skip their comparison.
            ClientGlobalData.Instance.InGameInfo = null;
        }
        if (_player.Run == null) SetOut(4);
        Ask("cheat/change-stage", new ChangetStage { StageType = type, Value = value });
    }

    /// <summary>
    /// Begins the battle with the ids of the stage where the run now stands, then has the server
    /// clear it by cheat, so no turns are played.
    /// </summary>
    private void Win()
    {
        Ask("ingame/battle-start", new BattleStart { StageID = Road.ChapterInfo!.CurrentStageID, ChapterID = Road.ChapterInfo.Id });
        Ask("cheat/clear-stage", new CheatClearStage());
    }

    /// <summary>The game is closed in the middle of it, and opened again.</summary>
    private void ComeBack()
    {
        // Without its own run the client has to build it again from the answer alone, and Ask then
        // compares the result with the server's whole run.
        ClientGlobalData.Instance.InGameInfo = null;
        Ask("outgame/move-chapter", new MoveChapter());
    }

    private void Leave()
    {
        ComeBack();
        // The monsters of the stage as it now stands decide, not the type that was given to Come.
        // Without monsters there is no battle and there are no spoils, and one request clears the
        // stage.
        if (_player.Run!.CurrentStage().Monsters.Count == 0)
        {
            Ask("outgame/clear-stage-out-game", new ClearStageOutgame());
            return;
        }

        Win();
        // Not every battle brings each kind of spoil, so these are tried and a refusal is no
        // failure.
        Try("ingame/reward-badge", new RewardBadge());
        BandageWounds();
        Try("ingame/reward-instance-buff", new RewardInstanceBuff());
        Try("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = 1 });
        // The ids are copied out first, since taking a card may change the list and a refusal puts
        // another player in its place.
        foreach (var seq in Road.EquipmentCardGet!.ToArray()) Try("ingame/reward-equipment-card", new RewardEquipmentCard { SeqId = seq });
        OneCard(card => Try("ingame/reward-remove-card", new RewardRemoveCard { selectSkillCardInstanceID = card }));
        Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        // Ask compares nothing after ingame/clear-stage-ingame; this request is where the cleared
        // stage is checked.
        Ask("outgame/move-chapter", new MoveChapter());
    }

    /// <summary>A kit helps only who needs it, and says how much.</summary>
    private void BandageWounds()
    {
        const int hp = 20;
        // Both sides are set alike, or the next comparison would report the health. The kit is
        // given to the server only, which goes unreported because members beginning with "Rew" are
        // not compared.
        Road.CurHP = ClientGlobalData.Instance.InGameInfo!.CurHP = hp;
        Road.RewMedicalKit = Table.Get<TableMedicalKitSetting>().GetRows()[0].Id;
        if (!Try("ingame/reward-medical-kit", new RewardMedicalKit())) return;
        // The amount is what the server really added: if the run now has 35, the text must be made
        // with 35 - 20 = 15 and stand somewhere on the screen.
        var healed = StringHelper.GetStringFormat("구급상자_회복", Road.CurHP - hp);
        if (!TextOf(_world.Root).Contains(healed)) _different.Add($"nothing says \"{healed}\"");
    }

    /// <summary>
    /// Offers the cards one by one and stops at the first that is taken; false if none is, or if
    /// the deck is empty. The ids are copied because a refused Try replaces the player while the
    /// loop still runs.
    /// </summary>
    private bool OneCard(Func<int, bool> isTaken) => Road.UserDeckList.Select(card => card.InstanceId).ToArray().Any(isTaken);
    private bool OneSnack(Func<int, bool> isTaken) => Road.UserInstanceBuffList.Select(snack => snack.index).ToArray().Any(isTaken);

    /// <summary>Help that is paid for, through the dialog that offers it.</summary>
    private void Buy(AdConfirmState state, string offer)
    {
        var ad = Table.Get<TableAd>().GetData(Table.Get<TableIngameAdSetting>().GetData(offer)!.AdId)!;
        var dialog = UIManager.Instance.PushPopup<IngameAdConfirmPopup>()!;
        dialog.Setup(ad, state, null, null);
        _player.Now = _player.Now.AddMinutes(10);
        // Asked of the server directly, so the client neither hears the answer nor is compared
        // here. Only the reward goes through Ask.
        _api.Ask(_player, "ad/start/{id}", new StartAd(), ad.Id);
        // The dialog grants the reward before Ask steps the world and compares. Single throws
        // unless exactly one reward is among the answers.
        Ask("ad/reward/{id}", new AdReward(), ad.Id, answers =>
        {
            var reward = answers.OfType<LocalResponse.AdReward>().Single();
            dialog.Grant(reward, isPaid: false);
        });
    }

    /// <summary>
    /// Goes through the stories with their choices first, then the shelter, the cook, the paid
    /// offers, a reroll and some fights, and gives up at the end. Runs follow one another within
    /// the test, since Come starts a new one when needed.
    /// </summary>
    [Fact]
    public void So_it_does_at_each_stage_and_with_each_choice()
    {
        Ask("ad/callback", new GetAdList());
        Ask("equipment/seton", new EquipmentSet { SlotType = EquipmentType.Weapon, Index = 0, SeqId = Piece("sun_spear").Seq });

        int choices = 0;
        foreach (var story in Table.Get<TableEventSetting>().GetRows())
        {
            for (int choice = 0; choice < 3; choice++)
            {
                Come(Event, story.Id);
                var wish = new EventButtonSelect { stageId = Road.ChapterInfo!.CurrentStageID, selectIndex = choice };
                // After a refusal the run still stands on this stage, and the next Come simply
                // changes it.
                if (!Try("ingame/event-button-select", wish)) continue;
                choices++;
                foreach (var kind in Road.EventParams.Keys.ToArray()) Pick(kind);
                Leave();
            }
        }
        // Refused choices are passed over in silence, so this makes sure that enough of them were
        // really played.
        Assert.True(choices > 20);

        // Kept as functions, so that each looks at the deck only when its own shelter has been
        // reached.
        Func<bool>[] comforts =
        [
            () => Try("ingame/shop-recovery", new ShopRecovery()),
            () => OneCard(card => Try("ingame/shop-enchant-card", new ShopEnchantCard { instanceId = card })),
            () => OneCard(card => Try("ingame/shop-remove-card", new ShopRemoveCard { instanceID = card })),
        ];
        foreach (var comfort in comforts)
        {
            Come(Shelter);
            Assert.True(comfort());
            OneSnack(snack => Try("ingame/remove-cook", new RemoveCook { selectItemIndex = snack }));
            Leave();
        }

        Come(Cook);
        Buy(AdConfirmState.Badge, "ad_start");
        Ask("ingame/gacha-cook", new GachaCook());
        Ask("ingame/gacha-cook", new GachaCook { isRetry = true });
        Ask("ingame/gacha-get-cook", new GachaGetCook());
        Leave();

        Come(Shelter);
        Buy(AdConfirmState.Rest, "ad_rest");
        Leave();

        Come(Event);
        Buy(AdConfirmState.Skip, "ad_skip");
        Ask("outgame/clear-stage-out-game", new ClearStageOutgame());

        // Changed on the server alone. ComeBack then lets the client fetch the run, so both sides
        // agree before the reroll.
        Road.ChapterInfo!.RandomBlockList = [Road.ChapterInfo.CurrentStageID];
        Road.IngameBadge = 100;
        ComeBack();
        Ask("ingame/stage-reroll", new StageReroll { StageId = Road.ChapterInfo.CurrentStageID });

        Come(EnemyNormal);
        Ask("ingame/battle-start", new BattleStart { StageID = Road.ChapterInfo.CurrentStageID, ChapterID = Road.ChapterInfo.Id });
        Buy(AdConfirmState.Restart, "ad_retry");
        Ask("ingame/retry-battle", new RetryBattle());
        Ask("cheat/clear-stage", new CheatClearStage());
        Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        ComeBack();

        foreach (var type in (StageType[])[EnemyElite, EnemyNormal, EnemyElite])
        {
            Come(type);
            Leave();
        }
        // Giving up ends the run, but the player is compared only after the lobby has been asked
        // for.
        Ask("outgame/game-over", new GameOver { GiveUp = true });
        Ask("outgame/move-lobby", new MoveLobby());
        Assert.True(_different.Count == 0, string.Join('\n', _different.Take(30)));
    }

    /// <summary>What a choice lets the player pick, until nothing is left.</summary>
    private void Pick(StageEventType kind)
    {
        // Each round must use up something, or this would not end. A kind without a case below
        // gives false at once and is left alone.
        while (Once()) { }

        // Any stops at the first index the server accepts. Cards are tried at 0, 1 and 2, but
        // cooks at 1, 2 and 3, since the second argument of Range is a count.
        bool Once() => kind switch
        {
            StageEventType.GainCard =>
                Enumerable.Range(0, 3).Any(i => Try("ingame/event-gain-card", new EventGainCard { selectIndex = i })),
            StageEventType.GainCook_Select =>
                Enumerable.Range(1, 3).Any(i => Try("ingame/event-gain-cook", new EventGainCook { selectIndex = i })),
            StageEventType.ChangeCard_Random =>
                OneCard(card => Try("ingame/event-change-card", new EventChangeCard { selectInstanceID = card })),
            StageEventType.ReinforceCard =>
                OneCard(card => Try("ingame/event-reinforce-card", new EventReinforceCard { selectInstanceID = card })),
            StageEventType.RemoveCard or StageEventType.RemoveCard_SelectType =>
                OneCard(card => Try("ingame/event-remove-card", new EventRemoveCard { StageEventType = kind, selectInstanceID = card })),
            StageEventType.ChangeCook_Random =>
                OneSnack(snack => Try("ingame/event-change-cook", new EventChangeCook { selectItemIndex = snack })),
            StageEventType.UpgradeCook_Select =>
                OneSnack(snack => Try("ingame/event-upgrade-cook", new EventUpgradeCook { selectItemIndex = snack })),
            StageEventType.RemoveCook_Select =>
                OneSnack(snack => Try("ingame/event-remove-cook", new EventRemoveCook { selectItemIndex = snack })),
            _ => false,
        };
    }

    /// <summary>
    /// Runs three races, two won and one given up, and then the requests of the league. The
    /// client's league data lives in MultiPlayManager, outside what Ask compares, so CompareRaces
    /// and Compare are called for it here.
    /// </summary>
    [Fact]
    public void So_it_does_in_a_race_and_in_the_league()
    {
        Ask("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo());
        for (int door = 0; door < 3; door++)
        {
            Ask("cheat/set-stamina", new CheatSetStamina { StaminaValue = 60 });
            // The asker does with the answer what the screen would: it takes the stamina and
            // begins the matching, before Ask compares the two runs.
            Ask("Multi/multiplay-start", new MultiplayStart { SlotIndex = door }, asker: answers =>
            {
                var started = answers.OfType<LocalResponse.MultiplayStart>().Single();
                ReceivePacketHandler.TakeReward(started.Stamina);
                MultiPlayManager.Instance.BeginMatching(started.MultiplayGameInfo);
            });
            Ask("outgame/move-chapter", new MoveChapter());
            _player.Now = _player.Now.AddMinutes(7);
            Leave();
            // The first two are won.
            if (door < 2)
            {
                Ask("cheat/direct-boss", new CheatDirectBoss());
                Win();
            }
            else Ask("outgame/game-over", new GameOver { GiveUp = true });
            Ask("outgame/move-lobby", new MoveLobby());
            CompareRaces($"the end of race {door}");
            ClientGlobalData.Instance.InGameInfo = null;
        }
        // With no points at all the comparison of the league would prove little.
        Assert.NotEqual(0, _player.Season!.Point);

        Ask("Multi/multiplay-ranking", new MultiplayRanking());
        Ask("cheat/ranking-add-lp", new CheatRankingAddLP { AddValue = 200 });
        (string, RequestHeader)[] requests =
        [
            ("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true }),
            ("multi/multiplay-reset-rank-mission", new MultiplayResetRankMission()),
            ("cheat/ranking-mission-clear", new CheatRankingMissionClear()),
            ("multi/multiplay-move-next-tier", new MultiplayMoveNextTier()),
            ("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo()),
        ];
        // Each request works on what the one before it has left, so their order matters.
        foreach (var (path, request) in requests)
        {
            Ask(path, request);
            CompareRaces(path);
            Compare(path, MultiPlayManager.Instance.userSeasonInfo!, _player.Season);
        }
        Assert.Equal(_player.Season.Exp, MultiPlayManager.Instance.MultiPlaySeasonExp);
        Assert.True(_different.Count == 0, string.Join('\n', _different.Take(30)));
    }

    /// <summary>
    /// Compares short texts instead of whole objects and only notes what differs, such as "the end
    /// of race 0: the league: 2.40, not 2.60" for grade 2 with 40 points known and 60 stored.
    /// </summary>
    private void CompareRaces(string when)
    {
        var client = MultiPlayManager.Instance;
        var season = _player.Season!;
        Same("the league", $"{client.MultiplayRiftGrade}.{client.MultiplayRiftPoint}", $"{season.Grade}.{season.Point}");
        Same("the tasks", Tasks(client.rankMissions), Tasks(_player.RankMissions));
        Same("the races", Ends(client.MultiplayGameInfo), Ends(_player.Races));

        void Same(string what, string known, string stored)
        {
            if (known != stored) _different.Add($"{when}: {what}: {known}, not {stored}");
        }

        // The missions are not sorted, so a different order counts as a difference too. Their
        // progress is not looked at here.
        static string Tasks(IEnumerable<UserMission> missions) => string.Join(' ', missions.Select(mission => mission.Case));

        static string Ends(List<MultiplayGameInfo> races) => string.Join("; ", races
            .Select(race => race.InGameInfo!)
            .Select(own => $"{own.GameStateType} {own.ClearType} after {own.ClearTimeSec} s, {own.Stars} stars"));
    }
}
