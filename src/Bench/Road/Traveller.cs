using System.Text.Json;
using Vantor.Bench.Battles;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Service;
using Player = Vantor.Server.Service.Player;

namespace Vantor.Bench.Road;

/// <summary>One battle of a run: whom it was against, the HP that it took and left in percent, and how long it was.</summary>
public sealed record Clash(IReadOnlyList<string> Company, int Cost, int Left, int Turns);

/// <summary>What a run pays: gold, experience, points of the season's pass.</summary>
public readonly record struct Earnings(double Gold, double Experience, double Pass);

/// <summary>How one run went.</summary>
public sealed class Journey(int chapter)
{
    public int Chapter { get; } = chapter;
    public bool IsWon { get; set; }
    public string LostTo { get; set; } = "";
    public int Stages { get; set; }
    public int Cards { get; set; }
    public int MostCardsInTurn { get; set; }
    public List<string> Taken { get; } = [];
    public List<Clash> Battles { get; } = [];
    public int Turns => Battles.Sum(battle => battle.Turns);

    /// <summary>What it brought home.</summary>
    public Earnings Earned { get; set; }

    /// <summary>Badges that the player had when the last battle was over.</summary>
    public long BadgesLeft { get; set; }

    /// <summary>What a person would need: for a card, a turn and a stage, as watched on the screen.</summary>
    public double Minutes => (3 * Cards + 7 * Turns + 12 * Stages) / 60.0;
}

/// <summary>A simulated player. Whatever it does is a request to the server, as a client sends it.</summary>
public sealed class Traveller(InnerServer server, Manner manner, CardWorth worth, ulong seed)
{
    private readonly Dice _dice = new() { Seed = seed * 104729 };

    public Player Self { get; } = server.Create(seed);

    /// <summary>Somebody who has come that far:
    /// the hero has this level, and the first pieces were made better about as often.</summary>
    public static Traveller Grown(InnerServer server, Manner manner, int hero, int level, CardWorth worth, ulong seed)
    {
        var one = new Traveller(server, manner, worth, seed);
        var info = one.Self.Info;
        info.CurrentCharacterId = hero;
        info.CharacterList.RemoveAll(character => character.Id == hero);
        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(hero)![0];
        info.CharacterList.Add(new() { Id = hero, Level = level, CurrentSkinId = skin.Id });
        info.Exp = 5000;

        var chapters = Table.Get<TableChapterCommon>().GetRows();
        info.ClearChapterList.AddRange(chapters.Select(chapter => new ChapterClearInfo { Id = chapter.Id, isClear = true }));
        foreach (var piece in info.UserEquipmentList)
            piece.ReinforceExp = piece.GetReinforceLevelSetting(Math.Min(level, piece.GetMaxReinforceLv()))?.NeedExp ?? 0;
        return one;
    }

    public void Ask(string path, RequestHeader request) => server.Ask(Self, path, request);

    /// <summary>Asks for something that the rules may refuse; false when they do.</summary>
    public bool Try(string path, RequestHeader request)
    {
        try
        {
            Ask(path, request);
            return true;
        }
        catch (Refusal) { return false; }
    }

    /// <summary>Plays a chapter from its door to its end.</summary>
    /// <param name="turnsBack">the player gives up as soon as that pays</param>
    public Journey Walk(int chapter, bool turnsBack = false)
    {
        var journey = new Journey(chapter);
        var before = Wealth;
        Ask("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter });
        Try("ingame/start-point-buff", new StartPointBuff());

        while (Self.Run is { } run)
        {
            if (turnsBack && RewardRules.HasTried(run.ChapterInfo!.ClearList.Count, run.ChapterInfo.StageList.Count))
            {
                Ask("outgame/game-over", new GameOver());
                break;
            }

            var stage = run.CurrentStage();
            journey.Stages++;
            switch (stage.Type)
            {
                case StageType.Shelter:
                    Rest(run);
                    break;
                case StageType.Cook:
                    Cook(run);
                    break;
                case StageType.Event:
                    Listen(run, stage);
                    if (stage.Type != StageType.Event) continue;   // the story led somewhere else
                    break;
                default:
                    Fight(run, stage, journey);
                    continue;
            }

            if (!Try("outgame/clear-stage-out-game", new ClearStageOutgame())) Ask("outgame/game-over", new GameOver());
        }

        journey.IsWon = Self.History[^1].ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
        journey.Earned = new(Wealth.Gold - before.Gold, Wealth.Experience - before.Experience, Wealth.Pass - before.Pass);
        return journey;
    }

    /// <summary>What a run adds to; of the pass, the points of this day.</summary>
    private Earnings Wealth => new(Self.Info.Gold, Self.Info.Exp, Self.Info.BattlePass?.DailyAddExp ?? 0);

    /// <summary>The first battle of a chapter, nothing played yet.</summary>
    public Battle Open(int chapter)
    {
        Ask("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter });
        Ask("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = chapter });
        return new(Self.Battle!, server.Book);
    }

    private void Fight(InGameInfo run, UserStage stage, Journey journey)
    {
        Ask("ingame/battle-start", new BattleStart { StageID = stage.Id, ChapterID = run.ChapterInfo!.Id });
        var state = Self.Battle!;
        var hp = state.Player.Hp;
        var battle = new Battle(state, server.Book, isSilent: true);
        manner.Tactic.Play(battle, _dice, Watch, Send);

        var company = stage.Monsters.Values;
        int cost = (hp - state.Player.Hp) * 100 / state.Player.MaxHp;
        int left = state.Player.Hp * 100 / state.Player.MaxHp;
        journey.Battles.Add(new([.. company], cost, left, state.Turn));
        journey.Cards += state.CardsPlayed;
        journey.BadgesLeft = run.IngameBadge;
        if (state.Phase == BattlePhase.Ended) journey.LostTo = string.Join('+', company);
        if (Self.Run != null) TakeRewards(run, journey);

        void Watch() => journey.MostCardsInTurn = Math.Max(journey.MostCardsInTurn, state.CardsThisTurn);

        void Send(RequestHeader request)
        {
            var path = request switch
            {
                GiveTurn => "battle/give-turn",
                TurnEnd => "battle/turn-end",
                UseSkillCard => "battle/use-skillcard",
                DiscardSelectCard => "battle/discard-select-card",
                _ => "battle/enchant-select-card",
            };
            Ask(path, request);
        }
    }

    private void TakeRewards(InGameInfo run, Journey journey)
    {
        Try("ingame/reward-badge", new RewardBadge());
        Take(manner.Choose(run.RewCardList, run.UserDeckList, worth, _dice));
        if (run.RewInstanceBuffId != null) Try("ingame/reward-instance-buff", new RewardInstanceBuff());
        if (run.RewMedicalKit > 0) Try("ingame/reward-medical-kit", new RewardMedicalKit());
        if (run.RewEquipmentCard && manner.Eye != null && run.EquipmentCardGet is { Length: > 0 } pieces)
            Try("ingame/reward-equipment-card", new RewardEquipmentCard { SeqId = pieces[0] });
        if (run.RewRemoveCard && Weakest(run) is { } weak)
            Try("ingame/reward-remove-card", new RewardRemoveCard { selectSkillCardInstanceID = weak.InstanceId });

        // Who takes no card may pass over all of them, as nobody else may.
        if (manner.Eye == null)
        {
            run.CardRewardSkipCount = 1;
            run.IngameBadge += 10;
        }
        if (Try("ingame/clear-stage-ingame", new ClearStageIngame())) return;

        Take(manner.Choose(run.RewCardList, run.UserDeckList, worth, _dice, isForced: true));
        Ask("ingame/clear-stage-ingame", new ClearStageIngame());

        void Take(int place)
        {
            if (place < 0) return;
            journey.Taken.Add(run.RewCardList[place]);
            Ask("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = place });
        }
    }

    /// <summary>Who is hurt sleeps, who is well practises: one better card is worth no more than a few HP.</summary>
    private void Rest(InGameInfo run)
    {
        bool isWell = run.CurHP * 100 / run.MaxHP >= 85;
        if (isWell && Strongest(run) is { } card) Try("ingame/shop-enchant-card", new ShopEnchantCard { instanceId = card.InstanceId });
        else Try("ingame/shop-recovery", new ShopRecovery());
    }

    /// <summary>Another pot is put on as long as the snack is a plain one.</summary>
    private void Cook(InGameInfo run)
    {
        Try("ingame/gacha-cook", new GachaCook());
        while (IsPlain(run.FoodGachaId))
        {
            if (!Try("ingame/gacha-cook", new GachaCook { isRetry = true })) break;
        }
        Try("ingame/gacha-get-cook", new GachaGetCook());

        static bool IsPlain(string? snack) => Table.Get<TableInstanceBuff>().GetData(snack ?? "", isLog: false)?.Grade == 1;
    }

    private void Listen(InGameInfo run, UserStage stage)
    {
        List<int> buttons = [0, 1, 2];
        _dice.Shuffle(buttons);
        buttons = [.. buttons.OrderByDescending(button => IsPaid(stage, button))];   // badges are there to be spent

        // Presses one after the other, until one of them is open.
        bool hasChosen = buttons.Exists(TryPress);
        if (!hasChosen) return;

        foreach (var (type, left) in run.EventParams.ToList())
        {
            while (PicksLeft(left) > 0)
            {
                if (!Pick(run, type, left)) break;
            }
        }

        bool TryPress(int button) =>
            Try("ingame/event-button-select", new EventButtonSelect { stageId = stage.Id, selectIndex = button });
    }

    /// <summary>What can be picked comes after the number of picks.</summary>
    private static int PicksLeft(List<JsonElement> offer) => offer[0].ValueKind == JsonValueKind.Number ? offer[0].GetInt32() : 0;

    private static bool IsPaid(UserStage stage, int button)
    {
        var row = Table.Get<TableEventSetting>().GetData(stage.EventId);
        var cell = button switch
        {
            0 => row?.DialogSettingButton1,
            1 => row?.DialogSettingButton2,
            _ => row?.DialogSettingButton3,
        };
        if (string.IsNullOrEmpty(cell)) return false;
        return DslUtil.ParseButtonEventSetting(cell)?.Actions.Any(action => action.Type == StageEventType.DecreaseBadge) == true;
    }

    /// <summary>Takes one pick of what a story offers; false when there is nothing that the player wants.</summary>
    private bool Pick(InGameInfo run, StageEventType type, List<JsonElement> left)
    {
        switch (type)
        {
            case StageEventType.GainCard:
                string[] offer = [.. left.Skip(1).Select(card => card.GetString() ?? "")];
                var place = manner.Choose(offer, run.UserDeckList, worth, _dice);
                return place >= 0 && Try("ingame/event-gain-card", new EventGainCard { selectIndex = place });
            case StageEventType.ReinforceCard:
                return Strongest(run) is { } best
                    && Try("ingame/event-reinforce-card", new EventReinforceCard { selectInstanceID = best.InstanceId });
            case StageEventType.ChangeCard_Random:
                return manner.Eye != null
                    && Weakest(run) is { } old
                    && Try("ingame/event-change-card", new EventChangeCard { selectInstanceID = old.InstanceId });
            case StageEventType.RemoveCard or StageEventType.RemoveCard_SelectType:
                return Weakest(run) is { } weak
                    && Try("ingame/event-remove-card", new EventRemoveCard { StageEventType = type, selectInstanceID = weak.InstanceId });
            case StageEventType.GainCook_Select:
                var snack = left.FindIndex(1, offer => offer.GetString() is { Length: > 0 });
                return snack > 0 && Try("ingame/event-gain-cook", new EventGainCook { selectIndex = snack });
            case StageEventType.UpgradeCook_Select:
                // The first one that can be made better.
                return run.UserInstanceBuffList.Exists(held =>
                    Try("ingame/event-upgrade-cook", new EventUpgradeCook { selectItemIndex = held.index }));
            default:
                return false;
        }
    }

    /// <summary>What only harms is the first to go, then the plain cards of which everybody has several.</summary>
    private Skill_UserInfo? Weakest(InGameInfo run) => run.GetRemovableCards()
        .OrderByDescending(IsTrouble)
        .ThenByDescending(IsPlain)
        .ThenBy(card => worth.Of(card.SkillId))
        .FirstOrDefault();

    private static bool IsTrouble(Skill_UserInfo card) => Table.Get<TableSkill>().GetData(card.SkillId)?.IsHarmful == true;

    private static bool IsPlain(Skill_UserInfo card) => Table.Get<TableSkill>().GetData(card.SkillId)?.Type is 1 or 26;

    private Skill_UserInfo? Strongest(InGameInfo run) =>
        run.UserDeckList.FindAll(CardWork.CanEnchant).MaxBy(card => worth.Of(card.SkillId));
}
