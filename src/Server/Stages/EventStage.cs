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
            Refusal.Unless(stage.Type == StageType.Event && button.EventConditions.All(condition => run.Meets(player.Info, condition)), ResultCode.StageError);
            run.selectEventButtonIndex = stage.EventSelect = request.selectIndex;
            foreach (var action in button.Actions) Carry(player, run, stage, action, answers);
            EventPicks.FinishWhenDone(run);
        }
        else
        {
            // A restarted client asks again for the choice that it remembers, and goes on where it was.
            Refusal.Unless(run.selectEventButtonIndex == request.selectIndex, ResultCode.StageError);
        }
        answers.Insert(0, new LocalResponse.EventButtonSelect { EventButtonSetting = button, eventParams = run.EventParams, SelectIndex = request.selectIndex, finishEvent = [.. run.finishEvent!] });
        return new CommonResponse { responseList = answers };
    }

    private static EventButtonSettingParseData? Button(string eventId, int index)
    {
        var row = Table.Get<TableEventSetting>().GetData(eventId);
        var cell = index switch { 0 => row?.DialogSettingButton1, 1 => row?.DialogSettingButton2, 2 => row?.DialogSettingButton3, _ => null };
        return string.IsNullOrEmpty(cell) ? null : DslUtil.ParseButtonEventSetting(cell);
    }

    private void Carry(Player player, InGameInfo run, UserStage stage, EventButtonAction action, List<ResponseHeader> answers)
    {
        var option = action.Options.FirstOrDefault() ?? "";
        var number = Math.Max(1, DslUtil.Number(option));
        var dice = player.Dice;
        switch (action.Type)
        {
            case StageEventType.GainBadge: run.IngameBadge += RunChoices.GetAmount(option, run.IngameBadge); Set(run.IngameBadge); break;
            case StageEventType.DecreaseBadge: run.PayBadges(RunChoices.GetAmount(option, run.IngameBadge)); Set(run.IngameBadge); break;
            case StageEventType.RecoveryHp: run.Heal((int)RunChoices.GetAmount(option, run.MaxHP)); Set(run.CurHP); break;
            case StageEventType.DecreaseHp: run.Heal(-(int)RunChoices.GetAmount(option, run.MaxHP)); Set(run.CurHP); break;   // never the last one

            case StageEventType.ReinforceCard or StageEventType.ChangeCard_Random or StageEventType.RemoveCard
                or StageEventType.ChangeCook_Random or StageEventType.RemoveCook_Select or StageEventType.UpgradeCook_Select:
                Set(number);
                break;
            case StageEventType.RemoveCard_SelectType: Set(number, action.Options.ElementAtOrDefault(1) ?? ""); break;
            case StageEventType.GainCard: Set([number, .. Offers.Cards(run, player.Info, 0, 3, dice)]); break;
            case StageEventType.GainCook_Select: Set([number, .. Offers.Snacks(run, player.Info, 0, 3, dice)]); break;

            case StageEventType.GainCardRandom:
                answers.Add(new LocalResponse.EventGainCard_Random { CardList = Offers.Cards(run, player.Info, 0, number, dice).ConvertAll(player.GainCard) });
                break;
            case StageEventType.GainAbnormalCardRandom:
                answers.Add(new LocalResponse.EventGainCard_Random { CardList = Trouble(SkillType.Abnormal, number).ConvertAll(run.AddCard) });
                break;
            case StageEventType.GainCurseCardRandom:
                answers.AddRange(Trouble(SkillType.Curse, number).Select(card => new LocalResponse.AddCurseCard { addCurseCard = run.AddCard(card) }));
                break;
            case StageEventType.ReinforceCard_Random:
                answers.Add(new LocalResponse.EventReinforceCard_Random { reinforceCardList = Some(run.UserDeckList.FindAll(CardWork.CanEnchant), number).ConvertAll(card => CardWork.Enchant(run, card.InstanceId)) });
                break;
            case StageEventType.RemoveCard_Random or StageEventType.RemoveCard_SelectType_Random:
                var kind = action.Type == StageEventType.RemoveCard_SelectType_Random ? TypesUtil.FromDescription<SkillType>(action.Options.ElementAtOrDefault(1) ?? "") : null;
                var cards = run.UserDeckList.FindAll(card => card.CanBeRemoved() && (kind == null || Table.Get<TableSkill>().GetData(card.SkillId)!.skillType == kind));
                answers.Add(new LocalResponse.EventRemoveCard_Random { removeCardList = Some(cards, number).ConvertAll(card => CardWork.Remove(run, card.InstanceId).InstanceId) });
                break;
            case StageEventType.GainCook_Random:
                answers.Add(new LocalResponse.EventGainCook_Random { buffList = Offers.Snacks(run, player.Info, 0, number, dice).ConvertAll(player.GainSnack) });
                break;
            case StageEventType.RemoveCook_Random:
                var eaten = Some([.. run.UserInstanceBuffList], number).ConvertAll(snack => snack.index);
                run.UserInstanceBuffList.RemoveAll(snack => eaten.Contains(snack.index));
                answers.Add(new LocalResponse.EventRemoveCook_Random { removeBuffIndexList = eaten });
                break;

            case StageEventType.BattleNormal: Become(StageType.EnemyNormal); break;
            case StageEventType.BattleElite: Become(StageType.EnemyElite); break;
            case StageEventType.BattleBoss: Become(StageType.EnemyElite, StageType.EnemyBoss); break;   // a boss on the way does not end the chapter
            case StageEventType.RestPlace: Become(StageType.Shelter); break;
            case StageEventType.FoodTruck: Become(StageType.Cook); break;
        }

        void Set(params object[] values) => run.EventParams[action.Type] = [.. values.Select(value => JsonSerializer.SerializeToElement(value))];

        // The stage turns into what the choice leads to, and ends as such a stage ends.
        void Become(StageType type, StageType? company = null)
        {
            stage.Type = company ?? type;
            ChapterMap.Fill(stage, encounters(run.Chapter()), dice, run.ChapterInfo!.StageList);
            stage.Type = type;
        }

        List<T> Some<T>(List<T> list, int count)
        {
            dice.Shuffle(list);
            return [.. list.Take(count)];
        }

        List<string> Trouble(SkillType type, int count) =>
            Some(Table.Get<TableSkill>().GetRows().FindAll(card => card.skillType == type && card.EquipmentID.Length == 0).ConvertAll(card => card.Id), count);
    }
}
