using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Stages;

/// <summary>
/// A story with up to three choices. What a choice does at once is done here; what it lets the player pick is remembered with
/// the run and carried out by <see cref="EventPicks"/>.
/// </summary>
internal sealed class EventStage(Func<ChapterCommonInfoData, Encounter> encounters)
{
    public ResponseHeader Choose(Player player, EventButtonSelect request)
    {
        var run = player.NeedRun();
        var stage = run.CurrentStage();
        Refusal.Unless(stage.Id == request.stageId && stage.EventId.Length > 0, ResultCode.StageError);
        var button = Button(stage.EventId, request.selectIndex) ?? throw new Refusal(ResultCode.StageError);

        var answers = new List<ResponseHeader>();
        if (run.selectEventButtonIndex == -1)
        {
            bool isOpen = stage.Type == StageType.Event
                && button.EventConditions.All(condition => run.Meets(player.Info, condition));
            Refusal.Unless(isOpen, ResultCode.StageError);
            run.selectEventButtonIndex = request.selectIndex;
            stage.EventSelect = request.selectIndex;
            foreach (var action in button.Actions) CarryOut(player, run, stage, action, answers);
            EventPicks.FinishWhenDone(run);
        }
        else
        {
            // A restarted client asks again for the choice that it remembers, and goes on where it was.
            Refusal.Unless(run.selectEventButtonIndex == request.selectIndex, ResultCode.StageError);
        }

        answers.Insert(0, new LocalResponse.EventButtonSelect
        {
            EventButtonSetting = button,
            eventParams = run.EventParams,
            SelectIndex = request.selectIndex,
            finishEvent = [.. run.finishEvent!],
        });
        return new CommonResponse { responseList = answers };
    }

    private static EventButtonSettingParseData? Button(string eventId, int index)
    {
        var row = Table.Get<TableEventSetting>().GetData(eventId);
        var cell = index switch
        {
            0 => row?.DialogSettingButton1,
            1 => row?.DialogSettingButton2,
            2 => row?.DialogSettingButton3,
            _ => null,
        };
        return string.IsNullOrEmpty(cell) ? null : DslUtil.ParseButtonEventSetting(cell);
    }

    /// <summary>
    /// What an action does: it settles something at once or leaves a choice to the player, leaves it to the dice, or leads to
    /// another kind of stage.
    /// </summary>
    private void CarryOut(Player player, InGameInfo run, UserStage stage, EventButtonAction action, List<ResponseHeader> answers)
    {
        if (Settle(player, run, action) is { } values)
            run.EventParams[action.Type] = [.. values.Select(value => JsonSerializer.SerializeToElement(value))];
        else if (Draw(player, run, action) is { } drawn)
            answers.AddRange(drawn);
        else
            Become(player, run, stage, action.Type);
    }

    private static string Option(EventButtonAction action, int place) => action.Options.ElementAtOrDefault(place) ?? "";

    private static int Count(EventButtonAction action) => Math.Max(1, DslUtil.Number(Option(action, 0)));

    /// <summary>
    /// Changes badges or HP, and returns what the run then has; or returns how often the player may pick, and among what. None for
    /// an action of another sort.
    /// </summary>
    private static object[]? Settle(Player player, InGameInfo run, EventButtonAction action)
    {
        var amount = Option(action, 0);
        switch (action.Type)
        {
            case StageEventType.GainBadge:
                run.IngameBadge += RunChoices.GetAmount(amount, run.IngameBadge);
                return [run.IngameBadge];
            case StageEventType.DecreaseBadge:
                run.PayBadges(RunChoices.GetAmount(amount, run.IngameBadge));
                return [run.IngameBadge];
            case StageEventType.RecoveryHp:
                run.Heal((int)RunChoices.GetAmount(amount, run.MaxHP));
                return [run.CurHP];
            case StageEventType.DecreaseHp:
                run.Heal(-(int)RunChoices.GetAmount(amount, run.MaxHP));   // never the last one
                return [run.CurHP];

            case StageEventType.ReinforceCard:
            case StageEventType.ChangeCard_Random:
            case StageEventType.RemoveCard:
            case StageEventType.ChangeCook_Random:
            case StageEventType.RemoveCook_Select:
            case StageEventType.UpgradeCook_Select:
                return [Count(action)];
            case StageEventType.RemoveCard_SelectType:
                return [Count(action), Option(action, 1)];
            case StageEventType.GainCard:
                return [Count(action), .. Offers.Cards(run, player.Info, sheet: 0, count: 3, player.Dice)];
            case StageEventType.GainCook_Select:
                return [Count(action), .. Offers.Snacks(run, player.Info, sheet: 0, count: 3, player.Dice)];
            default: return null;
        }
    }

    /// <summary>Cards and snacks that come, go or change by chance. None for an action of another sort.</summary>
    private static IEnumerable<ResponseHeader>? Draw(Player player, InGameInfo run, EventButtonAction action)
    {
        var count = Count(action);
        var dice = player.Dice;
        return action.Type switch
        {
            StageEventType.GainCardRandom => [GainCards()],
            StageEventType.GainAbnormalCardRandom => [AddAbnormalCards()],
            StageEventType.GainCurseCardRandom => BadCards(SkillType.Curse).ConvertAll(AddCurse),
            StageEventType.ReinforceCard_Random => [EnchantCards()],
            StageEventType.RemoveCard_Random => [RemoveCards(kind: null)],
            StageEventType.RemoveCard_SelectType_Random =>
                [RemoveCards(TypesUtil.FromDescription<SkillType>(Option(action, 1)))],
            StageEventType.GainCook_Random => [GainSnacks()],
            StageEventType.RemoveCook_Random => [RemoveSnacks()],
            _ => null,
        };

        // As many of them as the action says.
        List<T> Some<T>(List<T> list)
        {
            dice.Shuffle(list);
            return [.. list.Take(count)];
        }

        List<string> BadCards(SkillType type)
        {
            var cards = Table.Get<TableSkill>()
                .GetRows()
                .FindAll(card => card.skillType == type && card.EquipmentID.Length == 0);
            return Some(cards).ConvertAll(card => card.Id);
        }

        LocalResponse.EventGainCard_Random GainCards()
        {
            var cards = Offers.Cards(run, player.Info, sheet: 0, count, dice);
            return new() { CardList = cards.ConvertAll(player.GainCard) };
        }

        LocalResponse.EventGainCard_Random AddAbnormalCards() =>
            new() { CardList = BadCards(SkillType.Abnormal).ConvertAll(run.AddCard) };

        LocalResponse.AddCurseCard AddCurse(string card) => new() { addCurseCard = run.AddCard(card) };

        LocalResponse.EventReinforceCard_Random EnchantCards()
        {
            var cards = Some(run.UserDeckList.FindAll(CardWork.CanEnchant));
            return new() { reinforceCardList = cards.ConvertAll(card => CardWork.Enchant(run, card.InstanceId)) };
        }

        LocalResponse.EventRemoveCard_Random RemoveCards(SkillType? kind)
        {
            var cards = run.UserDeckList.FindAll(card => card.CanBeRemoved());
            if (kind != null) cards.RemoveAll(card => Table.Get<TableSkill>().GetData(card.SkillId)!.skillType != kind);
            return new()
            {
                removeCardList = Some(cards).ConvertAll(card => CardWork.Remove(run, card.InstanceId).InstanceId),
            };
        }

        LocalResponse.EventGainCook_Random GainSnacks()
        {
            var snacks = Offers.Snacks(run, player.Info, sheet: 0, count, dice);
            return new() { buffList = snacks.ConvertAll(player.GainSnack) };
        }

        LocalResponse.EventRemoveCook_Random RemoveSnacks()
        {
            var eaten = Some([.. run.UserInstanceBuffList]).ConvertAll(snack => snack.index);
            run.UserInstanceBuffList.RemoveAll(snack => eaten.Contains(snack.index));
            return new() { removeBuffIndexList = eaten };
        }
    }

    /// <summary>The stage turns into what the choice leads to, and ends as such a stage ends.</summary>
    private void Become(Player player, InGameInfo run, UserStage stage, StageEventType choice)
    {
        StageType? next = choice switch
        {
            StageEventType.BattleNormal => StageType.EnemyNormal,
            // A boss on the way does not end the chapter.
            StageEventType.BattleElite or StageEventType.BattleBoss => StageType.EnemyElite,
            StageEventType.RestPlace => StageType.Shelter,
            StageEventType.FoodTruck => StageType.Cook,
            _ => null,
        };
        if (next is not { } type) return;

        // The boss himself waits there all the same: who does is decided by the type that the stage has while it is filled.
        stage.Type = choice == StageEventType.BattleBoss ? StageType.EnemyBoss : type;
        ChapterMap.Fill(stage, encounters(run.Chapter()), player.Dice, run.ChapterInfo!.StageList);
        stage.Type = type;
    }
}
