/*
 * Turns the text cells of chapter rows into typed objects: rewards, experience, stage chances and
 * conditions of entry. Each kind has a Read method that does the work and, in most cases, a Parse
 * method that passes it to OrLog together with a message for the log. Several Read methods throw a
 * DslException on a keyword they don't know, while others pass over it. The Korean words in the
 * switches and lookups are the cell format itself, so a change to one must go along with the
 * cells.
 */
namespace Vantor.Model;

/// <summary>
/// What the stages of a chapter give, and the ad offers on its way (rows of <see cref="TableIngameAdSetting"/>).
/// </summary>
public sealed class StageRewardInfoParseData
{
    /// <summary>
    /// Null when the cell has no line for this kind of battle, unlike a reward whose numbers are
    /// all 0.
    /// </summary>
    public StageTypeRewardProbParseData? Normal { get; set; }
    public StageTypeRewardProbParseData? Elite { get; set; }
    /// <summary>
    /// Here and in the next two, 0 also stands for a place that the cell doesn't mention.
    /// </summary>
    public int Card { get; set; }
    public int StartPointBuff { get; set; }
    public int VendingMachine { get; set; }
    /// <summary>
    /// The ad names are kept as written in the cell and are null where none is offered.
    /// </summary>
    public string? StartPointAd { get; set; }
    public string? VendingMachineAd { get; set; }
    public string? EventSkipAd { get; set; }
    public string? RestAreaAd { get; set; }
    public string? RestartAd { get; set; }
}

/// <summary>The reward sheets of a won battle.</summary>
public sealed class StageTypeRewardProbParseData
{
    public int Badge { get; set; }
    public int Card { get; set; }
    /// <summary>
    /// Filled from the term of kind InstanceBuff.
    /// </summary>
    public int InstanceBuffProb { get; set; }
}

/// <summary>What a chapter gives, by the way in which a run ends.</summary>
public sealed class ChapterRewardParseData
{
    /// <summary>
    /// Kept as the cell's text without being read further; null for an ending that the cell leaves
    /// out.
    /// </summary>
    public string? FirstClear { get; set; }
    public string? NormalClear { get; set; }
    public string? GameOver { get; set; }
}

/// <summary>What a run gives to the player's level.</summary>
public sealed class ChapterExpParseData
{
    public int ClearExp { get; set; }
    public int LoseExp { get; set; }
}

/// <summary>The badges of a stage's reward. The game itself does without it.</summary>
public sealed class ChapterTypeRewardProbData
{
    /// <summary>
    /// Read by the same rules as a full stage reward, of which this number alone is kept.
    /// </summary>
    public int Badge { get; set; }
}

/// <summary>How the stages of a chapter are drawn: chances that grow until their kind of stage comes up.</summary>
public sealed class StageSettingOptionsParseData
{
    /// <summary>
    /// A number whose line is missing from the cell stays 0. Normal stages have a starting number
    /// but none that is added.
    /// </summary>
    public int EliteProbInitNumber { get; set; }
    public int EliteProbAddNumber { get; set; }
    public int EventProbInitNumber { get; set; }
    public int EventProbAddNumber { get; set; }
    public int NormalProbInitNumber { get; set; }
    public int CookProbInitNumber { get; set; }
    public int CookProbAddNumber { get; set; }
    public int RandomBlockCount { get; set; }
}

/// <summary>What a chapter's column StageSet_Prob says. The game itself does without it.</summary>
public sealed class StageSetProbParseData
{
    public int Stage { get; set; }
    public int Event { get; set; }
}

/// <summary>Who may enter, and when. What is 0 or empty is not asked for.</summary>
public sealed class ChapterOpenCondition
{
    public int SeasonLevel { get; set; }
    public int UserLevel { get; set; }
    /// <summary>
    /// Without its line a time stays at the default, the year 1. Whoever checks End must test for
    /// that first, or an open end looks long past.
    /// </summary>
    public DateTime Start { get; set; }
    public DateTime End { get; set; }
    /// <summary>Read by <see cref="DslUtil.ParseItemForm"/>.</summary>
    public string NeedItems { get; set; } = "";
    /// <summary>Read by <see cref="DslUtil.ParseChapterIdList"/>.</summary>
    public string NeedClearChapters { get; set; } = "";
    /// <summary>
    /// Set by the line 경쟁모드등급.
    /// </summary>
    public int MultiModeGrade { get; set; }
}

public static partial class DslUtil
{
    /// <summary>Reads lines such as "일반전투: 뱃지(20);카드(1)" and "쉼터: 광고(ad_rest)".</summary>
    public static StageRewardInfoParseData ReadStageRewardInfo(string cell)
    {
        // The example "일반전투: 뱃지(20);카드(1)" gives Normal with Badge 20 and Card 1, and "쉼터:
        // 광고(ad_rest)" sets RestAreaAd to "ad_rest". Places not named keep null or 0.
        var info = new StageRewardInfoParseData();
        foreach (var (place, value) in ReadYaml(cell))
        {
            // The two kinds of battle have a whole reward of their own; at other places each term
            // fills one property.
            switch (place)
            {
                case "일반전투":
                    info.Normal = ReadStageTypeReward(value);
                    break;
                case "엘리트전투":
                    info.Elite = ReadStageTypeReward(value);
                    break;
                default:
                    foreach (var (kind, arguments, _) in ReadTerms<RewardTypes>(value, "[챕터보상입력오류] <효과", ';'))
                    {
                        // One place may hold several terms, split at ';', such as a buff and an ad
                        // at 시작지점. Each is stored by itself, by its first argument.
                        Take(place, kind, First(arguments, value));
                    }
                    break;
            }
        }
        return info;

        void Take(string place, RewardTypes kind, string argument)
        {
            // Place and kind decide together, since the same kind means something else elsewhere:
            // an ad at 쉼터 goes to RestAreaAd, one at 재시작 to RestartAd.
            switch (place, kind)
            {
                case ("카드구매", RewardTypes.Card): info.Card = ReadNumber<int>(argument, place); break;
                case ("시작지점", RewardTypes.InstanceBuff): info.StartPointBuff = ReadNumber<int>(argument, place); break;
                case ("자판기", RewardTypes.InstanceBuff): info.VendingMachine = ReadNumber<int>(argument, place); break;
                // An argument of an ad is a name and stays text, while those of the other kinds
                // are read as numbers.
                case ("시작지점", RewardTypes.Ad): info.StartPointAd = argument; break;
                case ("자판기", RewardTypes.Ad): info.VendingMachineAd = argument; break;
                case ("이벤트", RewardTypes.Ad): info.EventSkipAd = argument; break;
                case ("쉼터", RewardTypes.Ad): info.RestAreaAd = argument; break;
                case ("재시작", RewardTypes.Ad): info.RestartAd = argument; break;
                // A known kind at the wrong place also ends here, such as a card at 쉼터, so it
                // can't vanish unnoticed.
                default: throw new DslException($"RewardType 세팅오류: {place}, {EnumUtil.GetDescription(kind)}");
            }
        }
    }

    public static StageTypeRewardProbParseData ReadStageTypeReward(string cell)
    {
        var reward = new StageTypeRewardProbParseData();
        foreach (var (kind, arguments, _) in ReadTerms<RewardTypes>(cell, "[챕터보상입력오류] <효과", ';'))
        {
            // Read before the kind is looked at, so terms of kinds that are not kept need a number
            // too.
            var number = ReadNumber<int>(First(arguments, cell), cell);
            // Other kinds are passed over without an error, unlike in ReadStageRewardInfo. If a
            // kind stands there twice, the later number holds.
            if (kind == RewardTypes.Badge) reward.Badge = number;
            else if (kind == RewardTypes.InstanceBuff) reward.InstanceBuffProb = number;
            else if (kind == RewardTypes.Card) reward.Card = number;
        }
        return reward;
    }

    /// <summary>
    /// Goes through the full reader, so the cell has to meet the same rules even for the parts that
    /// are dropped here.
    /// </summary>
    public static ChapterTypeRewardProbData ReadChapterTypeReward(string cell) =>
        new() { Badge = ReadStageTypeReward(cell).Badge };

    /// <summary>Reads the lines 클리어:60 and 패배:20</summary>
    public static ChapterExpParseData ReadChapterExp(string cell)
    {
        // ToDictionary throws when a key stands there twice, so each of the two lines may come
        // once. Both are asked for by Required, and other keys are not looked at.
        var map = ReadLines(cell).ToDictionary();
        return new()
        {
            ClearExp = ReadNumber<int>(Required(map, "클리어"), cell),
            LoseExp = ReadNumber<int>(Required(map, "패배"), cell),
        };
    }

    public static ChapterRewardParseData ReadChapterRewardInfo(string cell)
    {
        // All three endings are optional: a missing one becomes null, and an unknown key is
        // ignored.
        var map = ReadYaml(cell);
        return new()
        {
            FirstClear = map.GetValueOrDefault("최초클리어"),
            NormalClear = map.GetValueOrDefault("일반클리어"),
            GameOver = map.GetValueOrDefault("게임오버"),
        };
    }

    /// <summary>Reads lines such as 엘리트확률상수:10</summary>
    public static StageSettingOptionsParseData ReadStageSettingOptions(string cell)
    {
        var options = new StageSettingOptionsParseData();
        foreach (var (key, value) in ReadLines(cell))
        {
            // Read before the key is matched, so a line with an unknown key and a bad number fails
            // on the number.
            var number = ReadNumber<int>(value, key);
            switch (key)
            {
                case "엘리트확률상수": options.EliteProbInitNumber = number; break;
                case "엘리트확률추가상수": options.EliteProbAddNumber = number; break;
                case "이벤트확률상수": options.EventProbInitNumber = number; break;
                case "이벤트확률추가상수": options.EventProbAddNumber = number; break;
                case "노말상수": options.NormalProbInitNumber = number; break;
                case "요리확률상수": options.CookProbInitNumber = number; break;
                case "요리확률추가상수": options.CookProbAddNumber = number; break;
                case "물음표블록개수": options.RandomBlockCount = number; break;
                // A misspelled key is refused here; otherwise its setting would quietly stay 0.
                default: throw new DslException($"\"{key}\" is no stage setting");
            }
        }
        return options;
    }

    public static StageSetProbParseData ReadStageSet(string cell)
    {
        // Both keys are asked for by Required, so 0 has to be written out. Further keys are
        // ignored.
        var map = ReadYaml(cell);
        return new()
        {
            Stage = ReadNumber<int>(Required(map, "스테이지"), cell),
            Event = ReadNumber<int>(Required(map, "이벤트"), cell),
        };
    }

    /// <summary>Reads lines such as 쉼터회복수치:30</summary>
    public static Dictionary<ChapterOptionInfoType, int> ReadChapterOptionInfo(string cell) =>
        ReadKeywordNumbers<ChapterOptionInfoType>(cell);

    /// <summary>
    /// Reads lines such as 유저레벨:5 and 시작:2026-01-01T00:00:00 (in UTC). 챕터클리어 and 아이템보유 may stand there several
    /// times.
    /// </summary>
    public static ChapterOpenCondition ReadOpenCondition(string cell)
    {
        var condition = new ChapterOpenCondition();
        // Goes through the lines one by one instead of making a dictionary, because two of the
        // keys may repeat. For the other keys the last line holds.
        foreach (var (key, value) in ReadLines(cell))
        {
            switch (key)
            {
                case "시즌레벨": condition.SeasonLevel = ReadNumber<int>(value, key); break;
                case "유저레벨": condition.UserLevel = ReadNumber<int>(value, key); break;
                case "경쟁모드등급": condition.MultiModeGrade = ReadNumber<int>(value, key); break;
                case "시작": condition.Start = ReadTime(value); break;
                case "종료": condition.End = ReadTime(value); break;
                // Repeated lines are gathered one below the other: 챕터클리어:3 and 챕터클리어:5 become
                // "3\n5", which ReadChapterIdList splits into 3 and 5.
                case "챕터클리어": condition.NeedClearChapters = Append(condition.NeedClearChapters, value); break;
                case "아이템보유": condition.NeedItems = Append(condition.NeedItems, value); break;
                default: throw new DslException($"\"{key}\" is no condition");
            }
        }

        // These two stay texts, which are read when they are asked for. Here they are only tried, so that a bad one is refused.
        if (condition.NeedClearChapters.Length > 0) ReadChapterIdList(condition.NeedClearChapters);
        // The result is thrown away; what counts is that a bad text raises its error now.
        if (condition.NeedItems.Length > 0) ReadItemForm(condition.NeedItems);
        return condition;

        // A time that can't be read fails the whole condition. Left at its default it would pass
        // for a limit that nobody set.
        static DateTime ReadTime(string value) => ParseTime(value) ?? throw new DslException($"\"{value}\" is no time");
        // The line break goes between values only, so a single value stays as it was.
        static string Append(string before, string value) => before.Length > 0 ? $"{before}\n{value}" : value;
    }

    /// <summary>Reads chapter ids, one a line.</summary>
    public static List<int> ReadChapterIdList(string cell) =>
        [.. cell.Split('\n', Tidy).Select(line => ReadNumber<int>(line, cell)).Distinct()];

    /// <summary>
    /// Callers get null for a cell that can't be read and have to handle it; the text given to
    /// OrLog says which kind of cell it was.
    /// </summary>
    public static StageRewardInfoParseData? ParseYamlStageRewardInfo(string cell) =>
        OrLog(ReadStageRewardInfo, cell, "[챕터 보상 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    public static ChapterExpParseData? ParseChapterExp(string cell) =>
        OrLog(ReadChapterExp, cell, "[챕터 경험치 세팅 실패] 테이블에 입력된 원본 데이터");

    public static StageTypeRewardProbParseData? ParseStageTypeRewardType(string cell) =>
        OrLog(ReadStageTypeReward, cell, "[챕터 보상 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    /// <summary>
    /// Null here means that the whole cell failed, while a null property inside the result means
    /// that one ending was left out.
    /// </summary>
    public static ChapterRewardParseData? ParseYamlChapterRewardInfo(string cell) =>
        OrLog(ReadChapterRewardInfo, cell, "[챕터 보상 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    public static ChapterTypeRewardProbData? ParseChapterTypeRewardType(string cell) =>
        OrLog(ReadChapterTypeReward, cell, "[챕터 보상 세팅 실패] 테이블에 입력된 스킬 원본 데이터");

    public static StageSettingOptionsParseData? ParseYamlStageSettingOptions(string cell) =>
        OrLog(ReadStageSettingOptions, cell, "[스테이지 셋팅실패] 테이블에 입력된 원본 데이터");

    public static StageSetProbParseData? ParseYamlStageSet(string cell) =>
        OrLog(ReadStageSet, cell, "[스테이지 셋팅실패] 테이블에 입력된 원본 데이터");

    /// <summary>
    /// An unreadable cell gives an empty dictionary, so callers can look up options without testing
    /// for null, but can't tell it from a cell without options.
    /// </summary>
    public static Dictionary<ChapterOptionInfoType, int> ParseYamlChapterOptionInfo(string cell) =>
        OrLog(ReadChapterOptionInfo, cell, "[챕터 옵션정보 세팅 실패] 테이블에 입력된 스킬 원본 데이터") ?? [];

    /// <summary>
    /// An unreadable list comes back empty, just like one that asks for no chapters. For conditions
    /// of entry, ReadOpenCondition has tried the text beforehand, so there a bad list fails the
    /// condition instead of opening the chapter.
    /// </summary>
    public static List<int> ParseChapterIdList(string cell) =>
        OrLog(ReadChapterIdList, cell, "[챕터 클리어정보 파싱 실패] 테이블에 입력된 스킬 원본 데이터") ?? [];

    /// <summary>None for a condition that cannot be read: whatever it guards stays closed.</summary>
    public static ChapterOpenCondition? ParseOpenCondition(string cell) =>
        OrLog(ReadOpenCondition, cell, "[챕터 해금조건 세팅 실패] 테이블에 입력된 원본 데이터");
}
