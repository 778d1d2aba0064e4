/*
 * Closes a run that was won (Clear), lost or given up (Lose). Both look up the player's record of
 * the chapter, work out the score, let RaceEnd settle a race, pay what is due, and call Leave,
 * which writes the history and takes run and battle from the player. Whatever needs player.Run or
 * player.Battle must therefore come before Leave; afterwards only a local variable still holds the
 * run. The answer is returned and also stays in player.Result.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Service;
using static Vantor.Model.Define.ScoreInfoEnum;

namespace Vantor.Server.Run;

/// <summary>The end of a run: its score, what it earned, its line in the history. The player is in the lobby afterwards.</summary>
internal static class RunEnd
{
    /// <summary>
    /// Leave adds one line at a time and drops the oldest once the count passes this: the 51st line
    /// pushes out the first.
    /// </summary>
    private const int MostHistory = 50;

    public static LocalResponse.ClearChapter Clear(Player player)
    {
        var run = player.Run!;
        var record = Record(player);
        var reward = Table.Get<TableChapterReward>().GetData(record.Id);
        var score = Score(player, isClear: true);
        // Must be asked before Leave, which raises record.Score to this total; after it the answer
        // would be false for every run. An equal score is no high score.
        bool isHighScore = score.Sum() > record.Score;
        var race = RaceEnd.Finish(player, run, Define.ChapterClearType.CHAPTER_CLEAR, score.Sum());

        bool isRace = run.GameType == Define.GameType.Multi;
        // A race's own reward goes before the table's. Otherwise record.isClear, still as it was
        // before this victory, picks between the first and the repeated reward; a chapter without
        // a row gives an empty list.
        var items = race?.Reward ?? Items(record.isClear ? reward?.clear_reward : reward?.firstclear_reward);
        BattlePassRules.Score(
            player,
            isRace ? BattlePassScoreType.MultiChapterClear : BattlePassScoreType.SIngleChapterClear);

        var earned = Earn(player, items, Experience(reward)?.ClearExp ?? 0);
        var history = Leave(player, record, score, Define.ChapterClearType.CHAPTER_CLEAR);
        // The history line exists only since Leave, and it is the same object that stands in
        // player.History, so the place is kept there too.
        AddRace(race, earned, history);

        var (seconds, grade, point) = EndOfRace(player, run);
        var answer = new LocalResponse.ClearChapter
        {
            Reward = earned,
            ItemList = player.Info.UserItemList,
            ScoreInfo = [.. score],
            isHighScore = isHighScore,
            UserState = Define.UserState.IsLobby,
            GameHistory = history,
            MultiplayEndSec = seconds,
            MultiplayGrade = grade,
            MultiplayPoint = point,
        };
        player.Result = new() { Won = answer };

        // Set only now, because the choice of reward above reads it: set earlier, a first victory
        // would be paid as a repeated one.
        record.isClear = true;
        if (run.Chapter().ChapterState == ChapterType.Event)
        {
            player.News.Add(
                new LocalResponse.MegaphoneChpaterClear { Nickname = player.Info.NickName, ChapterId = record.Id });
        }
        MissionRules.Count(player, StatisticType.ChapterClear);
        return answer;
    }

    /// <param name="blow">that the hero did not survive; none when the player gave up</param>
    /// <param name="buff">that dealt it, when nobody struck</param>
    public static LocalResponse.GameOver Lose(Player player, LocalResponse.ChangeHP? blow, BuffId buff = BuffId.None)
    {
        var run = player.Run!;
        var record = Record(player);
        var reward = Table.Get<TableChapterReward>().GetData(record.Id);
        var score = Score(player, isClear: false);
        bool isHighScore = score.Sum() > record.Score;
        var race = RaceEnd.Finish(player, run, Define.ChapterClearType.GAME_OVER, score.Sum());
        // Looked up while the battle is still there, since Leave removes it. Without a battle, a
        // blow, or a monster with the index of the blow, the name is empty.
        var beatenBy = player.Battle?.Monsters.Find(monster => monster.Index == blow?.triggerPlayerIndex)?.MonsterId ?? "";

        var map = run.ChapterInfo!;
        // A race brings its own verdict; else the number of cleared stages and the length of the
        // map decide. A try that does not count gets the result of a ledger that was given
        // nothing.
        bool isPaid = race?.HasTried ?? RewardRules.HasTried(map.ClearList.Count, map.StageList.Count);
        var earned = isPaid ? Consolation(player, map, reward) : new Ledger(player).Result;

        var history = Leave(player, record, score, Define.ChapterClearType.GAME_OVER);
        history.BeatenBy = beatenBy;
        history.BeatenByBuff = buff;
        // The sign is turned: a damage of -12 becomes a last blow of 12. Whoever passes a buff
        // must pass the blow as well, since it is read here without a check.
        if (beatenBy.Length > 0 || buff != BuffId.None) history.LastBlow = -blow!.damage;
        AddRace(race, earned, history);

        var (seconds, grade, point) = EndOfRace(player, run);
        var answer = new LocalResponse.GameOver
        {
            Reward = earned,
            ScoreInfo = [.. score],
            isHighScore = isHighScore,
            GiveUp = blow == null,
            GameHistory = history,
            MultiplayEndSec = seconds,
            MultiplayGrade = grade,
            MultiplayPoint = point,
        };
        player.Result = new() { Lost = answer };
        return answer;
    }

    /// <summary>Pays for the part of the road that was walked: else it would pay best to turn back where the pay begins.</summary>
    private static ItemResult Consolation(Player player, ChapterInfo map, ChapterRewardData? reward)
    {
        var items = Items(reward?.gameover_reward);
        foreach (var item in items) item.itemValue = Share(item.itemValue);
        items.RemoveAll(item => item.itemValue == 0);   // part of a single thing
        return Earn(player, items, (int)Share(Experience(reward)?.LoseExp ?? 0));

        // Multiplies before it divides, because whole numbers round down: 10 things after 7 of 30
        // stages give 70 / 30 = 2, while 7 / 30 first would give 0. The map must have at least one
        // stage.
        long Share(long whole) => whole * map.ClearList.Count / map.StageList.Count;
    }

    /// <summary>
    /// Adds what a race has brought: the place to the history, and the season's experience, which the player has by now, to the
    /// rewards that are shown.
    /// </summary>
    private static void AddRace(RaceResult? race, ItemResult reward, GameHistoryInfo history)
    {
        if (race == null) return;

        history.Place = race.Place;
        history.Racers = race.Racers;

        if (race.Experience == 0) return;
        // Goes straight into the list and not through a Ledger, which would grant it a second
        // time.
        reward.RewardList.Add(new()
        {
            itemType = Define.ITEM_TYPE.ITEM_TYPE_SEASON_EXP,
            itemId = "0",
            itemValue = race.Experience,
        });
    }

    /// <summary>
    /// Gives the entry of the player's own list, so what Clear and Leave write to it lasts. The
    /// entry must exist, and the run must still be there.
    /// </summary>
    private static ChapterClearInfo Record(Player player) =>
        player.Info.ClearChapterList.Find(record => record.Id == player.Run!.ChapterInfo!.Id)!;

    /// <summary>How long the race took, and the stars after it; nothing for another run.</summary>
    private static (int Seconds, int Grade, int Point) EndOfRace(Player player, InGameInfo run)
    {
        // The default is three zeros. The run comes as a parameter because player.Run is already
        // null here, and the stars are right only after RaceEnd.Finish.
        if (run.GameType != Define.GameType.Multi || player.Season is not { } season) return default;
        return (player.SecondsSince(run.ChapterStartTime), season.Grade, season.Point);
    }

    private static List<ItemForm> Items(string? cell) => string.IsNullOrEmpty(cell) ? [] : DslUtil.ParseItemForm(cell);

    private static ChapterExpParseData? Experience(ChapterRewardData? reward) =>
        reward == null ? null : DslUtil.ParseChapterExp(reward.Exp);

    private static ItemResult Earn(Player player, List<ItemForm> items, int experience)
    {
        // A first victory may bring experience among its items; the player is told one sum.
        var more = items.FindAll(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_USER_EXP);
        var others = items.FindAll(item => item.itemType != Define.ITEM_TYPE.ITEM_TYPE_USER_EXP);
        // 100 for the chapter and an item of 30 become one entry of 130; a sum of 0 makes no
        // entry.
        var sum = experience + more.Sum(item => item.itemValue);

        var ledger = new Ledger(player).Give(others);
        if (sum > 0) ledger.Give([new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, itemId = "0", itemValue = sum }]);
        return ledger.Result;
    }

    /// <summary>What was counted on the way, each with the points that the table gives for it.</summary>
    private static int[] Score(Player player, bool isClear)
    {
        var run = player.Run!;
        // Whole minutes left of an hour: 760 seconds are 12 minutes, which leaves 48; from an hour
        // on it stays 0.
        var minutesUnderAnHour = Math.Max(0, 60 - player.SecondsSince(run.ChapterStartTime) / 60);

        // Counts on a copy: the lines below overwrite and multiply, and the run's own counters
        // must not turn into points.
        var counts = (int[])run.ScoreInfo.Clone();
        counts[(int)CHAPTER_CLEAR_FLOOR] = run.ChapterInfo!.ClearList.Count;
        // Difficulty, time, health and badges count for a victory only; stages, snacks and curses
        // count after a defeat too.
        counts[(int)CHAPTER_DIFFICULTY] = isClear ? run.Chapter().NightmareGrade : 0;
        counts[(int)CHAPTER_CLEAR_TIME] = isClear ? minutesUnderAnHour : 0;
        counts[(int)SNACK_COUNT] = run.UserInstanceBuffList.Count;
        counts[(int)CURSE_CARD_COUNT] = run.UserDeckList.Count(IsCurse);
        counts[(int)REMAIN_HP] = isClear ? run.CurHP : 0;
        // Capped at int.MaxValue / 100 = 21474836, so that the product still fits an int at 100
        // points each: 2147483600.
        counts[(int)REMAIN_BADGE] = isClear ? (int)Math.Min(run.IngameBadge, int.MaxValue / 100) : 0;

        // The place in the array is also the key of the table's row, so ScoreInfoEnum and the
        // table must agree.
        for (var part = 0; part < counts.Length; part++)
            counts[part] *= DslUtil.Number(Table.Get<TableScoreInfo>().GetData(part, isLog: false)?.Value);
        return counts;
    }

    private static bool IsCurse(Skill_UserInfo card) =>
        Table.Get<TableSkill>().GetData(card.SkillId)?.skillType == SkillType.Curse;

    /// <summary>Ends the run. What is left of it is a line in the history, the best score and the stories that were told.</summary>
    private static GameHistoryInfo Leave(Player player, ChapterClearInfo record, int[] score, Define.ChapterClearType outcome)
    {
        var history = Kept(Describe(player, score.Sum(), outcome));
        player.History.Add(history);
        if (player.History.Count > MostHistory) player.History.RemoveAt(0);
        RememberStories(player, player.Run!.ChapterInfo!);

        record.Score = Math.Max(record.Score, history.TotalScore);
        MissionRules.Count(player, StatisticType.MaximumScore, history.TotalScore);
        MissionRules.Count(player, StatisticType.StackedScore, history.TotalScore);

        // Cleared last: Describe and RememberStories above still read player.Run.
        player.Run = null;
        player.Battle = null;
        player.Info.State = Define.UserState.IsLobby;
        return history;
    }

    /// <summary>A copy: hero, gear and gems go on changing.</summary>
    private static GameHistoryInfo Kept(GameHistoryInfo run) =>
        JsonSerializer.Deserialize<GameHistoryInfo>(MessageJson.Write(run), MessageJson.Options)!;

    private static GameHistoryInfo Describe(Player player, int score, Define.ChapterClearType outcome)
    {
        var run = player.Run!;
        var map = run.ChapterInfo!;
        // If no stage has the current id, the last one of the map stands in; the map must not be
        // empty.
        var stage = map.StageList.Find(stage => stage.Id == map.CurrentStageID) ?? map.StageList[^1];
        var worn = player.Info.GetUserSlotEquipment().OfType<UserEquipment>().ToArray();
        // A gem names by EquipmentIndex the Seq of the piece it sits in; 0 means none, so such
        // items are left out before the search.
        var gems = player.Info.UserItemList.FindAll(item =>
            item.EquipmentIndex != 0 && Array.Exists(worn, piece => piece.Seq == item.EquipmentIndex));
        return new()
        {
            GameId = run.GameId,
            ClearType = outcome,
            TotalScore = score,
            EndTime = player.Now,
            PlayTime = player.SecondsSince(run.ChapterStartTime),

            Character = run.Character,
            MaxHP = run.MaxHP,
            HPStatValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Health),
            AtkValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack),
            DefValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence),
            LuckValue = run.GetStatValue(player.Info, EquipmentBasicStatusType.Luck),
            Equipment = worn,
            GemList = gems,
            DeckList = run.UserDeckList.ConvertAll(card => card.SkillId),
            InstanceBuffList = run.UserInstanceBuffList.ConvertAll(snack => snack.InstanceBuffId),

            ChapterId = map.Id,
            StageId = stage.Id,
            StageType = stage.Type,
            StageCount = map.StageList.Count,
            Monsters = [.. stage.Monsters.OrderBy(monster => monster.Key).Select(monster => monster.Value)],
        };
    }

    /// <summary>Those told last stand at the end, each once.</summary>
    private static void RememberStories(Player player, ChapterInfo map)
    {
        var told = map.StageList
            .FindAll(passed => passed.EventId.Length > 0 && passed.Id <= map.CurrentStageID)
            .ConvertAll(passed => passed.EventId);
        // Those told again move to the end: A, B, C before and B, D now give A, C, B, D.
        player.StoriesTold = [.. player.StoriesTold.Except(told), .. told.Distinct()];
    }
}
