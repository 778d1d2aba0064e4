/*
 * Runs each action of a story event on a fresh run and compares what changed with a short text.
 * The test writes the action into the event's first button, presses it over the server, and lets
 * Pick make three attempts at whatever choice the action opens. Facts counts the run before and
 * after; the differences, in the order of its keys, make up the text, followed by the new stage
 * and its monsters if the run moved on, and "goes on" if the event is still open.
 */
using Vantor.Model;
using Vantor.Server.Run;

namespace Vantor.Server.Tests;

/// <summary>What each word of a story does to a run. Where the player picks, he tries three times.</summary>
public sealed class StoryTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <summary>
    /// The run starts with 100 badges, 50 of 100 health and two snacks of grade 2. Healing 90%
    /// would give 90 but stops at the maximum, hence hp+50, and losing 90% leaves 1, hence hp-49.
    /// Removing nine cards of a type takes only as many as the deck has, 5 or 4. Where three are to
    /// be picked and only two picks are accepted, the event goes on.
    /// </summary>
    [Theory]
    [InlineData("뱃지획득(40)", "badges+40")]
    [InlineData("뱃지획득(50%)", "badges+50")]
    [InlineData("뱃지소모(30)", "badges-30")]
    [InlineData("체력회복(10%)", "hp+10")]
    [InlineData("체력회복(90%)", "hp+50")]
    [InlineData("체력소모(10%)", "hp-10")]
    [InlineData("체력소모(90%)", "hp-49")]
    [InlineData("카드획득(2)", "cards+2")]
    [InlineData("카드획득무작위(2)", "cards+2")]
    [InlineData("카드강화선택(2)", "enhanced+2")]
    [InlineData("카드강화무작위(2)", "enhanced+2")]
    [InlineData("카드선택무작위변경(2)", "own cards-2")]
    [InlineData("카드제거선택(2)", "cards-2 own cards-2")]
    [InlineData("카드제거무작위(2)", "cards-2 own cards-2")]
    [InlineData("카드제거특정타입카드선택(3,방어)", "cards-2 own cards-2 goes on")]
    [InlineData("카드제거특정타입무작위(9,공격)", "cards-5 own cards-5")]
    [InlineData("무작위상태이상획득(2)", "cards+2 troubles+2")]
    [InlineData("무작위저주획득(2)", "cards+2 curses+2")]
    [InlineData("요리획득선택(2)", "snacks+2 grades+2")]
    [InlineData("요리획득무작위(2)", "snacks+2 grades+2")]
    [InlineData("요리변경무작위(1)", "own snacks-1")]
    [InlineData("요리강화선택(1)", "grades+1")]
    [InlineData("요리제거선택(1)", "snacks-1 own snacks-1 grades-2")]
    [InlineData("요리제거무작위(1)", "snacks-1 own snacks-1 grades-2")]
    [InlineData("카드제거특정타입무작위(9,방어)", "cards-4 own cards-4")]
    [InlineData("전투일반", "EnemyNormal capling_greeter")]
    [InlineData("전투엘리트", "EnemyElite capling_major")]
    [InlineData("전투보스", "EnemyElite porter")]
    [InlineData("쉼터", "Shelter")]
    [InlineData("푸드트럭", "Cook")]
    [InlineData("다음으로", "")]
    public async Task A_choice_does_what_it_says(string action, string change)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        // Changes the loaded table itself, so the event offers this action when the button is
        // pressed below.
        Table.Get<TableEventSetting>().GetData("well")!.DialogSettingButton1 = $"액션: {action}";
        var run = player.Enter(StageType.Event);
        // Whichever event the stage came with is replaced by the one whose button was just
        // rewritten.
        run.CurrentStage().EventId = "well";
        (run.IngameBadge, run.CurHP, run.MaxHP) = (100, 50, 100);
        foreach (var snack in new[] { "rice_ball2", "chili_skewer2" }) run.AddSnack(snack);

        var cards = run.UserDeckList.ToDictionary(card => card.InstanceId, card => card.SkillId);
        // The last character of a snack's id is its level: "rice_ball2" is kept as "rice_ball", so
        // that an upgraded snack still counts as the same one.
        var snacks = run.UserInstanceBuffList.ToDictionary(snack => snack.index, snack => snack.InstanceBuffId[..^1]);
        // Facts looks into cards and snacks, so both must be filled before this call, and the
        // count must be taken before the button is pressed.
        var before = Facts(run);
        var choice = new EventButtonSelect { stageId = run.CurrentStage().Id, selectIndex = 0 };
        var told = player.Ask<LocalResponse.EventButtonSelect>(choice).eventParams;
        // The word before the bracket names the kind: "뱃지획득(40)" gives "뱃지획득". An action without a
        // bracket is taken whole.
        var kind = TypesUtil.FromDescription<StageEventType>(action.Split('(')[0])!.Value;
        // The answer tells the new total and not the change, so 140 after gaining 40.
        if (kind is StageEventType.GainBadge or StageEventType.DecreaseBadge)
            Assert.Equal(player.Self.Run!.IngameBadge, told[kind][0].GetInt64());
        if (kind is StageEventType.RecoveryHp or StageEventType.DecreaseHp)
            Assert.Equal(player.Self.Run!.CurHP, told[kind][0].GetInt64());

        for (int i = 0; i < 3; i++)
        {
            // Read before the pick, because the last allowed pick may itself end the event. Only a
            // pick accepted after the end is wrong.
            bool isOver = player.Self.Run!.finishEvent![0];
            Assert.False(Pick(player, kind, i) && isOver);
        }
        run = player.Self.Run!;
        var after = Facts(run);
        // Facts that stayed the same are left out, and the rest carry their sign, as in "cards-2".
        var changes = after
            .Where(fact => fact.Value != before[fact.Key])
            .Select(fact => $"{fact.Key}{fact.Value - before[fact.Key]:+0;-0}")
            .ToList();
        var stage = run.CurrentStage();
        if (stage.Type != StageType.Event) changes.AddRange([$"{stage.Type}", .. stage.Monsters.Values]);
        if (!run.finishEvent![0]) changes.Add("goes on");
        Assert.Equal(change, string.Join(' ', changes));

        // "wrong cards" and "used up" appear in no expected text. They are there to fail the test
        // if an action leaves a card whose cost or grade doesn't fit its skill, or changes how
        // many snacks have a turn count of zero or more.
        Dictionary<string, long> Facts(InGameInfo run) => new()
        {
            ["badges"] = run.IngameBadge,
            ["hp"] = run.CurHP,
            ["cards"] = run.UserDeckList.Count,
            ["own cards"] = run.UserDeckList.Count(IsOwn),
            ["enhanced"] = run.UserDeckList.Count(card => IsOwn(card) && card.SkillId != cards[card.InstanceId]),
            ["troubles"] = run.UserDeckList.Count(card => Row(card).skillType == SkillType.Abnormal),
            ["curses"] = run.UserDeckList.Count(card => Row(card).skillType == SkillType.Curse),
            ["snacks"] = run.UserInstanceBuffList.Count,
            ["own snacks"] = run.UserInstanceBuffList.Count(snack => snack.InstanceBuffId[..^1] == snacks.GetValueOrDefault(snack.index)),
            ["wrong cards"] = run.UserDeckList.Count(card =>
                card.Cost != Row(card).Cost || card.Grade != run.Character.GetSkillGrade(card.SkillId)),
            ["used up"] = run.UserInstanceBuffList.Count(snack => snack.RemainTurnCount >= 0),
            ["grades"] = run.UserInstanceBuffList.Sum(snack => Table.Get<TableInstanceBuff>().GetData(snack.InstanceBuffId)!.Grade),
        };

        // A card is the player's own if its instance was there before and its skill id still
        // begins with the old one. An enhanced card therefore stays own, while one changed into
        // another skill doesn't, though it keeps its place in the count.
        bool IsOwn(Skill_UserInfo card) =>
            cards.GetValueOrDefault(card.InstanceId) is { } own && card.SkillId.StartsWith(own);

        static SkillData Row(Skill_UserInfo card) => Table.Get<TableSkill>().GetData(card.SkillId)!;
    }

    /// <summary>
    /// Makes one attempt at the choice that this kind of action opens, and returns whether the
    /// server accepted it. Kinds that leave nothing to choose fall to the last case and return
    /// false without a request.
    /// </summary>
    private static bool Pick(Somebody player, StageEventType what, int time)
    {
        var run = player.Self.Run!;
        // Counts from the end of the deck as it is now, so the first attempt takes the last card.
        var card = run.UserDeckList[^(time + 1)].InstanceId;
        int snack = run.UserInstanceBuffList.FirstOrDefault()?.index ?? 0;
        var code = what switch
        {
            StageEventType.GainCard => player.Try(new EventGainCard { selectIndex = time }),
            StageEventType.ChangeCard_Random => player.Try(new EventChangeCard { selectInstanceID = card }),
            StageEventType.ReinforceCard => player.Try(new EventReinforceCard { selectInstanceID = card }),
            StageEventType.RemoveCard or StageEventType.RemoveCard_SelectType =>
                player.Try(new EventRemoveCard { StageEventType = what, selectInstanceID = card }),
            StageEventType.GainCook_Select => player.Try(new EventGainCook { selectIndex = time + 1 }),
            StageEventType.ChangeCook_Random => player.Try(new EventChangeCook { selectItemIndex = snack }),
            StageEventType.UpgradeCook_Select => player.Try(new EventUpgradeCook { selectItemIndex = snack }),
            StageEventType.RemoveCook_Select => player.Try(new EventRemoveCook { selectItemIndex = snack }),
            _ => ResultCode.AlreadyReward,
        };
        if (code != ResultCode.Success) return false;
        // The client changes what the answer names.
        var (picked, told) = player.Answer switch
        {
            LocalResponse.EventCardChangeRandom changed => (card, changed.RandomChangeCardInfo.InstanceId),
            LocalResponse.EventReinforceCard better => (card, better.ReinforceCardInfo.InstanceId),
            LocalResponse.EventRemoveCard gone => (card, gone.removeInstanceId),
            LocalResponse.EventChangeCook changed => (snack, changed.changeItemIndex),
            LocalResponse.EventUpgradeCook better => (snack, better.upgradeItemIndex),
            LocalResponse.EventRemoveCook gone => (snack, gone.removeItemIndex),
            _ => default,
        };
        // For answers that name no card or snack, such as a gained card, both sides are the
        // default and agree.
        Assert.Equal(picked, told);
        return true;
    }
}
