using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Service;
using static Vantor.Model.Define.ScoreInfoEnum;

namespace Vantor.Server.Run;

/// <summary>The end of a run: its score, what it earned, its line in the history. The player is in the lobby afterwards.</summary>
internal static class RunEnd
{
    public static LocalResponse.ClearChapter Clear(Player player)
    {
        var run = player.Run!;
        var record = Record(player);
        var reward = Table.Get<TableChapterReward>().GetData(record.Id);
        var score = Score(player, isClear: true);
        var race = RaceEnd.Finish(player, run, Define.ChapterClearType.CHAPTER_CLEAR, score.Sum());
        var items = race?.Reward ?? Items(record.isClear ? reward?.clear_reward : reward?.firstclear_reward);
        var answer = new LocalResponse.ClearChapter
        {
            Reward = Earn(player, items, Experience(reward)?.ClearExp ?? 0, run.GameType == Define.GameType.Multi ? BattlePassScoreType.MultiChapterClear : BattlePassScoreType.SIngleChapterClear),
            ScoreInfo = [.. score], isHighScore = score.Sum() > record.Score,
            UserState = Define.UserState.IsLobby, ItemList = player.Info.UserItemList,
            GameHistory = Leave(player, record, score, Define.ChapterClearType.CHAPTER_CLEAR),
        };
        (answer.MultiplayEndSec, answer.MultiplayGrade, answer.MultiplayPoint) = EndOfRace(player, run);
        Tell(race, answer.Reward, answer.GameHistory!);
        player.Result = new() { Won = answer };
        record.isClear = true;
        if (run.Chapter().ChapterState == ChapterType.Event) player.News.Add(new LocalResponse.MegaphoneChpaterClear { Nickname = player.Info.NickName, ChapterId = record.Id });
        MissionRules.Count(player, StatisticType.ChapterClear);
        return answer;
    }

    /// <param name="blow">that the hero did not survive; none when the player gave up</param>
    /// <param name="buff">that dealt it, when nobody struck</param>
    public static LocalResponse.GameOver Lose(Player player, LocalResponse.ChangeHP? blow, BuffId buff = BuffId.None)
    {
        var record = Record(player);
        var reward = Table.Get<TableChapterReward>().GetData(record.Id);
        var score = Score(player, isClear: false);
        var run = player.Run!;
        // Who falls far along the way has earned something; who turns back early has not. As in a race.
        var race = RaceEnd.Finish(player, run, Define.ChapterClearType.GAME_OVER, score.Sum());
        bool hasTried = race?.HasTried ?? run.ChapterInfo!.ClearList.Count * 100 >= Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD) * run.ChapterInfo.StageList.Count;
        var (seconds, grade, point) = EndOfRace(player, run);
        var beatenBy = player.Battle?.Monsters.Find(monster => monster.Index == blow?.triggerPlayerIndex)?.MonsterId ?? "";
        var answer = new LocalResponse.GameOver
        {
            MultiplayEndSec = seconds, MultiplayGrade = grade, MultiplayPoint = point,
            Reward = Earn(player, hasTried ? Items(reward?.gameover_reward) : [], hasTried ? Experience(reward)?.LoseExp ?? 0 : 0, null),
            ScoreInfo = [.. score], isHighScore = score.Sum() > record.Score, GiveUp = blow == null,
            GameHistory = Leave(player, record, score, Define.ChapterClearType.GAME_OVER),
        };
        (answer.GameHistory.BeatenBy, answer.GameHistory.BeatenByBuff) = (beatenBy, buff);
        answer.GameHistory.LastBlow = beatenBy.Length > 0 || buff != BuffId.None ? -blow!.damage : 0;
        Tell(race, answer.Reward, answer.GameHistory);
        player.Result = new() { Lost = answer };
        return answer;
    }

    /// <summary>The place among the racers, and the season's experience beside the other rewards: it was counted with the race.</summary>
    private static void Tell(RaceResult? race, ItemResult reward, GameHistoryInfo history)
    {
        if (race == null) return;
        (history.Place, history.Racers) = (race.Place, race.Racers);
        if (race.Experience > 0) reward.RewardList.Add(new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_SEASON_EXP, itemId = "0", itemValue = race.Experience });
    }

    private static ChapterClearInfo Record(Player player) => player.Info.ClearChapterList.Find(record => record.Id == player.Run!.ChapterInfo!.Id)!;

    /// <summary>How long the race took, and the stars after it; nothing for another run.</summary>
    private static (int Seconds, int Grade, int Point) EndOfRace(Player player, InGameInfo run) =>
        run.GameType == Define.GameType.Multi && player.Season is { } season ? (player.SecondsSince(run.ChapterStartTime), season.Grade, season.Point) : default;

    private static List<ItemForm> Items(string? cell) => string.IsNullOrEmpty(cell) ? [] : DslUtil.ParseItemForm(cell);

    private static ChapterExpParseData? Experience(ChapterRewardData? reward) => reward == null ? null : DslUtil.ParseChapterExp(reward.Exp);

    private static ItemResult Earn(Player player, List<ItemForm> items, int experience, BattlePassScoreType? pass)
    {
        // A first victory may bring experience too; the player is told one sum.
        var ledger = new Ledger(player).Give(items.Where(item => item.itemType != Define.ITEM_TYPE.ITEM_TYPE_USER_EXP));
        experience += (int)items.Where(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_USER_EXP).Sum(item => item.itemValue);
        if (experience > 0) ledger.Give([new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, itemId = "0", itemValue = experience }]);
        if (pass is { } kind) BattlePassRules.Score(player, kind);
        return ledger.Result;
    }

    /// <summary>What was counted on the way, each with the points that the table gives for it.</summary>
    private static int[] Score(Player player, bool isClear)
    {
        var run = player.Run!;
        var counts = (int[])run.ScoreInfo.Clone();
        counts[(int)CHAPTER_CLEAR_FLOOR] = run.ChapterInfo!.ClearList.Count;
        counts[(int)CHAPTER_DIFFICULTY] = isClear ? run.Chapter().NightmareGrade : 0;
        counts[(int)CHAPTER_CLEAR_TIME] = isClear ? Math.Max(0, 60 - player.SecondsSince(run.ChapterStartTime) / 60) : 0;   // minutes under an hour
        counts[(int)SNACK_COUNT] = run.UserInstanceBuffList.Count;
        counts[(int)CURSE_CARD_COUNT] = run.UserDeckList.Count(card => Table.Get<TableSkill>().GetData(card.SkillId)?.skillType == SkillType.Curse);
        counts[(int)REMAIN_HP] = isClear ? run.CurHP : 0;
        counts[(int)REMAIN_BADGE] = isClear ? (int)Math.Min(run.IngameBadge, int.MaxValue / 100) : 0;
        for (var part = 0; part < counts.Length; part++)
            counts[part] *= DslUtil.Number(Table.Get<TableScoreInfo>().GetData(part, isLog: false)?.Value);
        return counts;
    }

    private static GameHistoryInfo Leave(Player player, ChapterClearInfo record, int[] score, Define.ChapterClearType outcome)
    {
        var run = player.Run!;
        var worn = player.Info.GetUserSlotEquipment().OfType<UserEquipment>().ToArray();
        var stage = run.ChapterInfo!.StageList.Find(stage => stage.Id == run.ChapterInfo.CurrentStageID) ?? run.ChapterInfo.StageList[^1];
        var history = new GameHistoryInfo
        {
            GameId = run.GameId, Character = run.Character, TotalScore = score.Sum(), EndTime = player.Now, PlayTime = player.SecondsSince(run.ChapterStartTime), ClearType = outcome,
            MaxHP = run.MaxHP,
            HPStatValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Health), AtkValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack),
            DefValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence), LuckValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Luck),
            ChapterId = run.ChapterInfo.Id, StageId = stage.Id, StageType = stage.Type, StageCount = run.ChapterInfo.StageList.Count, Monsters = [.. stage.Monsters.OrderBy(monster => monster.Key).Select(monster => monster.Value)],
            Equipment = worn, GemList = player.Info.UserItemList.FindAll(item => item.EquipmentIndex != 0 && Array.Exists(worn, piece => piece.Seq == item.EquipmentIndex)),
            DeckList = run.UserDeckList.ConvertAll(card => card.SkillId), InstanceBuffList = run.UserInstanceBuffList.ConvertAll(snack => snack.InstanceBuffId),
        };
        player.History.Add(history);
        if (player.History.Count > 50) player.History.RemoveAt(0);

        var told = run.ChapterInfo.StageList.FindAll(passed => passed.EventId.Length > 0 && passed.Id <= run.ChapterInfo.CurrentStageID).ConvertAll(passed => passed.EventId);
        player.StoriesTold = [.. player.StoriesTold.Except(told), .. told.Distinct()];

        record.Score = Math.Max(record.Score, history.TotalScore);
        MissionRules.Count(player, StatisticType.MaximumScore, history.TotalScore);
        MissionRules.Count(player, StatisticType.StackedScore, history.TotalScore);
        player.Run = null;
        player.Battle = null;
        player.Info.State = Define.UserState.IsLobby;
        return history;
    }
}
