using Vantor.Model;

namespace Vantor.Server.Tests;

public class RunTests(TestServer server)
{
    [Fact]
    public async Task AChapterIsPlayedFromItsDoorToItsBoss()
    {
        var player = server.Player("runner");
        var before = (await player.Ask<LocalResponse.GameStart>("outgame/start", new GameStart())).UserInfo;
        Assert.Equal(ResultCode.NotAllowChapterId, await player.Refused("outgame/singleplay-start", new SingleplayStart { ChapterID = 3 }));
        await player.Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 });
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 }));

        var map = await player.Ask<LocalResponse.MoveChapter>("outgame/move-chapter", new MoveChapter());
        Assert.Equal((false, true, false), (map.GetSPBuff, map.GetSPEquipmentCard, map.FinishSP));
        Assert.Equal(map.ChapterInfo.StageList.Select(stage => stage.Id), map.ChapterInfo.StagePositionList.Select(place => place.Id));
        Assert.Equal(StageType.EnemyBoss, map.ChapterInfo.StageList[^1].Type);
        Assert.True((await player.Ask<LocalResponse.StartPointBuff>("ingame/start-point-buff", new StartPointBuff())).FinishSP);
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused("ingame/start-point-buff", new StartPointBuff()));

        while (true)
        {
            var stage = map.ChapterInfo.CurrentStageID;
            Assert.Equal(ResultCode.StageError, await player.Refused("ingame/battle-start", new BattleStart { StageID = stage + 1, ChapterID = 1 }));
            await player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = stage, ChapterID = 1 });
            var end = await Fight(player);
            var won = Assert.Single(end.OfType<LocalResponse.ClearStageIngame>());
            if (won.isChapterClear)
            {
                var clear = Assert.Single(end.OfType<LocalResponse.ClearChapter>());
                Assert.Equal((Define.UserState.IsLobby, Define.ChapterClearType.CHAPTER_CLEAR), (clear.UserState, clear.GameHistory!.ClearType));
                var after = (await player.Ask<LocalResponse.MoveLobby>("outgame/move-lobby", new MoveLobby())).UserInfo;
                Assert.True(after.Gold > before.Gold && after.Exp > before.Exp && after.ClearChapterList.Single().isClear);
                return;
            }

            await player.Ask<LocalResponse.RewardBadge>("ingame/reward-badge", new RewardBadge());
            await player.Ask<LocalResponse.RewardSkillCard>("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = 1 });
            Assert.Equal(ResultCode.AlreadyReward, await player.Refused("ingame/reward-skill-card", new RewardSkillCard()));
            await player.Ask<LocalResponse.ClearStageComplete>("ingame/clear-stage-ingame", new ClearStageIngame());
            var next = await player.Ask<LocalResponse.MoveChapter>("outgame/move-chapter", new MoveChapter());
            Assert.Equal((map.ChapterInfo.ClearList.Count + 1, map.UserDeckList.Count + 1, stage + 1), (next.ChapterInfo.ClearList.Count, next.UserDeckList.Count, next.ChapterInfo.CurrentStageID));
            map = next;
        }
    }

    /// <summary>Plays whatever can be played until the battle is over, and returns its last answers.</summary>
    private static async Task<List<ResponseHeader>> Fight(TestPlayer player)
    {
        var data = await player.Ask<LocalResponse.GetBattleData>("ingame/get-battle-data", new GetBattleData());
        var monsters = data.EnemyPlayerInfo.Select(monster => monster._Pivot).ToHashSet();
        var answers = (await player.Send("battle/give-turn", "{}")).Answers;
        for (var steps = 0; steps < 500; steps++)
        {
            foreach (var hit in answers.OfType<LocalResponse.ChangeHP>().Where(hit => hit.curHP == 0)) monsters.Remove(hit.targetIndex);
            if (answers.Exists(answer => answer is LocalResponse.ClearStageIngame or LocalResponse.GameOver)) return answers;
            if (answers.Exists(answer => answer is LocalResponse.EndEnemyTurn)) answers = (await player.Send("battle/give-turn", "{}")).Answers;
            else if (answers.OfType<LocalResponse.GetSkillCondition>().LastOrDefault()?.skillConditionMap.FirstOrDefault(card => card.Value) is { Value: true } card)
                answers = (await player.Send("battle/use-skillcard", MessageJson.Write(new UseSkillCard { skillCardIndex = card.Key, targetPivot = monsters.First() }))).Answers;
            else answers = (await player.Send("battle/turn-end", "{}")).Answers;
        }
        throw new InvalidOperationException("the battle does not end: " + string.Join("\n", answers.Select(MessageJson.Write)));
    }
}
