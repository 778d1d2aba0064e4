/*
 * Looks for rows whose counterpart in another table or sheet is absent, too small or comes too
 * early, and reports them on the content. The public methods are independent: each reads the
 * tables it needs from the Content it is given and hands no result to another. Most go from a row
 * to what that row needs. ByCode instead starts from the fixed list AskedFor, and ByLessons from
 * the pairs in Rooms, so those two lists have to keep pace with the game's code.
 */
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Are there the rows without which another row, or the game's code, could do nothing?</summary>
public static class NeededRules
{
    public static void ByChapters(Content content)
    {
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
        {
            // One reward row with this ChapterID is enough; what it gives is not looked at.
            if (!content.Ids<ChapterRewardData>("ChapterID").Contains(chapter["Id"]))
                content.Report(chapter, $"Chapter_Reward has no row for chapter {chapter["Id"]}");
        }
    }

    public static void ByShop(Content content)
    {
        foreach (var tab in content.Rows<ShopSettingData>())
        {
            // Tabs of these two categories are filled by a sheet of their own, named after the
            // group: group "A" needs Shop_Gacha_A. The others take their goods from the rows of
            // ShopData with the same Group. For a box tab it is enough that the sheet exists, even
            // if it has no rows.
            bool isOfBoxes = tab["Category"] is "장비가챠" or "소모품가챠";
            bool isFilled = isOfBoxes
                ? content.Sheet("Shop_Gacha_" + tab["Group"]) != null
                : content.Ids<ShopData>("Group").Contains(tab["Group"]);
            if (!isFilled) content.Report(tab, "Group", $"nothing is sold under \"{tab["Group"]}\"");
        }

        foreach (var box in content.Rows<CommonSelectBoxSettingData>())
        {
            // Choices belong to a box by sharing its ID, so the rows are counted, not the
            // different rewards. With 3 choices a SelectCount of 3 passes and 4 is reported; with
            // no choices, 1 is already too many.
            int choices = content.Rows<SelectBoxProbData>().Count(choice => choice["ID"] == box["ID"]);
            if (choices < DslUtil.Number(box["SelectCount"]))
                content.Report(box, "SelectCount", $"one has to take more than the {choices} that there are");
        }
    }

    public static void ByLiveEvents(Content content)
    {
        foreach (var live in content.Rows<GameEventData>())
        {
            // The type of an event decides which table has to continue it, and in which column the
            // event's Id stands there: a mission has an Id of its own and names its event in
            // GameEventId. Types not listed give null and are passed over, so a new type that
            // needs rows must be added here.
            var (more, column) = live["Event_Type"] switch
            {
                "룰렛" => (typeof(RouletteData), "Id"),
                "결제" => (typeof(PurchaseEventRewardData), "Id"),
                "이메일" => (typeof(EventMailRewardData), "Id"),
                "미션" => (typeof(MissionData), "GameEventId"),
                _ => (null, ""),
            };
            if (more != null && !content.Ids(more, column).Contains(live["Id"]))
                content.Report(live, $"{more.Name} has no row for the event {live["Id"]}");
        }

        foreach (var wheel in content.Rows<RouletteData>())
        {
            // A sheet that does not exist gives null and is no finding here; only one that exists
            // with another number of rows than 8 is reported, be it 7, 9 or 0.
            var rewards = content.Sheet("Reward_Prob_" + wheel["RewardProb"])?.Rows;
            if (rewards != null && rewards.Count != 8)
                content.Report(wheel, "RewardProb", $"a wheel has 8 fields, and this sheet {rewards.Count} rewards");
        }
    }

    /// <summary>Everybody who may race is given the season's lantern.</summary>
    public static void BySeasons(Content content)
    {
        // The Season column is compared with the season's Id as text, and one piece of equipment
        // with that value is enough.
        var lanterns = content.Ids<EquipmentData>("Season");
        foreach (var season in content.Rows<CommonMultiPlayInfoData>())
        {
            if (!lanterns.Contains(season["Id"])) content.Report(season, $"Equipment has no lantern with Season {season["Id"]}");
        }
    }

    /// <summary>Its row in Mission says when a mission begins anew. Without one it is done once and for all.</summary>
    public static void ByMissions(Content content)
    {
        var missions = content.Ids<MissionData>();
        foreach (var step in content.Rows<MissionStepData>())
        {
            // Only these four categories, the daily and weekly missions and their point presents,
            // start over. Steps of other categories may lack a row in Mission, since being done
            // once is right for them.
            bool comesAgain = step["Category"] is "일일미션" or "주간미션" or "일일미션포인트" or "주간미션포인트";
            if (comesAgain && !missions.Contains(step["Id"]))
                content.Report(step, $"Mission has no row for {step["Id"]}, so it would never begin anew");
        }
    }

    /// <summary>Rooms of the lobby, and what opens with them. A lesson that comes earlier would stand before a closed door.</summary>
    private static readonly (Define.LobbyState Room, Define.ContentsUnlockType Lesson)[] Rooms =
    [
        (Define.LobbyState.Inventory, Define.ContentsUnlockType.Inventory),
        (Define.LobbyState.Character, Define.ContentsUnlockType.Character),
        (Define.LobbyState.Shop, Define.ContentsUnlockType.Shop),
        (Define.LobbyState.WorkShop, Define.ContentsUnlockType.Workshop_Enchant),
        (Define.LobbyState.DailyAd, Define.ContentsUnlockType.TimeReward),
        (Define.LobbyState.Craft, Define.ContentsUnlockType.Craft),
        (Define.LobbyState.Ranking, Define.ContentsUnlockType.MultiMode),
    ];

    /// <summary>
    /// Compares the two levels for each pair in Rooms and reports on the lesson's row, as its level
    /// is the one that is too low.
    /// </summary>
    public static void ByLessons(Content content)
    {
        foreach (var (room, lesson) in Rooms)
        {
            // The tables hold the enum's number as their Id, so the cast to int is needed: without
            // it the member's name would be compared and no row found.
            var door = content.Rows<LobbyInfoData>().FirstOrDefault(row => row["Id"] == $"{(int)room}");
            var opens = content.Rows<ContentsUnlockData>().FirstOrDefault(row => row["Id"] == $"{(int)lesson}");
            // Without both rows there are no levels to compare. A missing row is left to ByCode,
            // as far as AskedFor lists it.
            if (door == null || opens == null) continue;
            // Equal levels pass. A lesson at level 5 for a room that opens at 7 is reported, one
            // at 7 or 8 is not.
            if (DslUtil.Number(opens["UnlockLevel"]) < DslUtil.Number(door["UnlockLevel"]))
                content.Report(opens, "UnlockLevel", $"the room {room} opens only at level {door["UnlockLevel"]} (Lobby_Info)");
        }
    }

    /// <summary>Rows that the game's code asks for, whatever else a table holds. Without a column, the table needs any row.</summary>
    internal static readonly (Type Type, string Column, string[] Ids)[] AskedFor =
    [
        (typeof(GlobalData), "Id", ["3", "4", "5", "6", "7", "9", "10", "12", "13", "14", "15", "16", "17", "18"]),
        (typeof(KeyValueData), "Id", ["LocalPushGameQuit", "LocalPushDailyGiftTime"]),
        (typeof(KeyValueData), "Id", [.. Numbers(1, 6).Select(i => "PromoteMark_" + i)]),
        (typeof(ContentsUnlockData), "Id", Numbers(1, 19)),
        (typeof(LobbyInfoData), "Id", ["4", "5", "7", "9", "10", "11", "12", "13", "14"]),
        (typeof(ChapterCommonInfoData), "Id", ["1", "2"]),
        (typeof(ScoreInfoData), "Id", Numbers(1, 12)),
        (typeof(UserLevelData), "Level", ["1"]),
        (typeof(TranscendenceLevelSettingData), "TranscendenceLevel", ["0"]),
        (typeof(SocketPercentSettingData), "Id", [.. Enum.GetValues<EquipmentGrade>().Select(grade => $"{(int)grade}")]),
        (typeof(EquipmentSlotUnlockLvSettingData), "Id", Numbers(0, 4)),
        (typeof(InventoryOptionsData), "", []),
        (typeof(UpgradeMaterialInfoData), "", []),
        (typeof(CommonItemData), "Type", ["0", "1", "2", "5", "11", "12", "13", "14", "17"]),
        (typeof(StaminaData), "Id", ["스태미너_01", "스태미너_02"]),
        (typeof(ShopData), "Id", ["배틀패스", "영구배틀패스", "배틀패스리뷰", "영구배틀패스리뷰"]),
        (typeof(StatBalanceData), "StatType", ["공격력", "방어력", "체력"]),
        (typeof(DefaultBuffData), "Id", ["탈진", "약점", "부식"]),
        (typeof(BuffData), "Id", ["방어", "파워", "약점", "가시", "재생", "면역", "공격력증가", "에너지획득", "황혼"]),
        (typeof(IntentionData), "Id", ["의도대기", "기절"]),
    ];

    /// <summary>
    /// Both ends are included, hence the + 1: Numbers(0, 4) gives the five texts "0" to "4". They
    /// are texts because ids are compared as such.
    /// </summary>
    private static string[] Numbers(int first, int last) => [.. Enumerable.Range(first, last - first + 1).Select(i => $"{i}")];

    /// <summary>
    /// Goes through AskedFor entry by entry. A type may stand there more than once, as KeyValueData
    /// does, and then gets a finding for each entry that is not met.
    /// </summary>
    public static void ByCode(Content content)
    {
        foreach (var (type, column, ids) in AskedFor)
        {
            // What remains are the ids asked for that the column lacks. An entry without ids
            // leaves nothing here, so only the test for a first row below can report it.
            var missing = ids.Except(content.Ids(type, column)).ToList();
            var first = content.Rows(type).FirstOrDefault();
            // This case has to come first: an empty table has no row to carry the finding, which
            // therefore goes to the tables' folder. Otherwise all missing ids of the entry are
            // told together at the first row, since no row is to blame.
            if (first == null)
                content.Shop.Report("content/tables", 1, 1, $"no sheet gives rows for {type.Name}, which the game asks for");
            else if (missing.Count > 0)
                content.Report(first, $"the game asks for rows with {column} {string.Join(", ", missing)}, and there are none");
        }
    }
}
