using static Vantor.Model.Define;

namespace Vantor.Client;

// What the player holds, can pay and has to do. The rules are the server's;
// here they speak of the signed-in player and tell what is missing.
public static partial class util
{
    /// <summary>How a player hears that something cannot be paid.</summary>
    public enum MessageType { None, Box, Toast }

    // ---- paying ----

    /// <summary>Whether the player can pay a price; tells the first thing that lacks.
    /// Who only wants to know asks Player.CanPay.</summary>
    public static bool EnoughItems(List<ItemForm>? items, MessageType messageType)
    {
        if (items == null)
        {
            Log.Warning("check item(item is null)");
            return false;
        }

        var lacking = Player.FindShortfall(items);
        if (lacking != null) TellLacking(lacking.itemType, lacking.itemId, messageType);
        return lacking == null;
    }

    private static void TellLacking(ITEM_TYPE type, string id, MessageType messageType)
    {
        if (messageType == MessageType.None) return;

        const string text = "아웃게임_상점_구매안내_재화부족";
        var name = StringHelper.GetItemName(type, id);
        if (messageType == MessageType.Toast) UIManager.Instance.SetToastMessage(text, name);
        else MessageBoxConfirm.Notify(text, onClickOK: null, name);
    }

    // The same question by other names.
    public static bool EnoughItems(ItemForm item) => Player.CanPay(item);

    public static bool CheckCurrency(ITEM_TYPE type, string id, long value, MessageType messageType = MessageType.None)
    {
        bool hasEnough = Player.Holds(type, id, value);
        if (!hasEnough) TellLacking(type, id, messageType);
        return hasEnough;
    }

    public static bool CheckTotalCash(long value, bool showMessage) =>
        CheckCurrency(ITEM_TYPE.ITEM_TYPE_CASH, "0", value, showMessage ? MessageType.Box : MessageType.None);

    public static bool CheckLobbyGold(int goldValue, bool showMessage) =>
        CheckCurrency(ITEM_TYPE.ITEM_TYPE_GOLD, "0", goldValue, showMessage ? MessageType.Box : MessageType.None);

    /// <summary>Badges are the money of a run.</summary>
    public static bool CheckIngameBadge(int badgeValue, bool showMessage)
    {
        bool hasEnough = TheRun.IngameBadge >= badgeValue;
        if (!hasEnough && showMessage) MessageBoxConfirm.Notify("토스트_뱃지부족");
        return hasEnough;
    }

    public static bool EnableCraft(string craftId, int craftCount) => Player.EnableCraft(craftId, craftCount);

    public static SaleCondition? GetSaleCondition(string text) => DslUtil.ParseSaleCondition(text);

    public static bool ConditionCheck(SaleCondition? condition)
    {
        var race = MultiPlayManager.Instance;
        return condition?.IsMet(Player, race.MultiPlaySeasonExp, race.MultiplayRiftGrade) ?? false;
    }

    /// <summary>How many of a piece's places hold a gem.</summary>
    public static int GemCount(long[] gems) => gems.Count(gem => gem > 0);

    /// <summary>Reads a list of five gems, such as ";;5;;". An empty place is -1.</summary>
    public static List<long> GetGem(string text)
    {
        var gems = text.Split(';');
        if (gems.Length != 5) Log.Error("check gem string");
        return [.. gems.Select(gem => gem.Length == 0 ? -1 : long.Parse(gem))];
    }

    public static long GetGemAt(string text, int index) => GetGem(text)[index];

    // ---- what answers change ----

    /// <summary>Brings the result of an operation to the player. Every answer that gives or takes something comes here.</summary>
    public static void UpdateReward(ItemResult? itemResult)
    {
        if (itemResult == null) return;

        int level = Player.GetUserLevel();
        bool hasRisen = itemResult.ApplyTo(Player);
        if (hasRisen) Data.LevelBefore ??= level;   // the lobby celebrates and takes it back

        if (itemResult is { Currency: not null, SeasonExp: not 0 })
            MultiPlayManager.Instance.TakeExperience(itemResult.SeasonExp);
        if (itemResult.missionList != null) UpdateMissionList(itemResult.missionList);
    }

    public static void UpdateMissionList(List<UserMission> missionList) => Data.UpdateMissions(missionList);

    public static List<ItemForm> ClassificationUserItem(List<ItemForm> RewardList) =>
        RewardRules.ClassificationUserItem(RewardList);

    public static void UpdateMailList(List<UserMail> mails)
    {
        foreach (var mail in mails) Data.MailList.Merge(mail, held => held.Seq);
    }

    public static void UpdateFriendlyGameUser(FriendlyGameUser user) =>
        MultiPlayManager.InstanceOrNone?.FriendlyGameRoom?.Players.Merge(user, held => held.UserId);

    /// <summary>How far the player is on the way to the next level: two texts and the filled share of a bar.</summary>
    public static (string Now, string Next, float Share) GetLevelProgress()
    {
        var levels = Table.Get<TableUserLevel>();
        int level = Player.GetUserLevel();
        int from = levels.GetUserLevelData(level - 1)?.Exp ?? 0;
        int to = levels.GetUserLevelData(level)?.Exp ?? 0;
        bool isTop = levels.GetUserLevelData(level + 1) == null;
        if (isTop || to == from) return ("", "MAX", 1);

        var done = Player.Exp - from;
        return (ToCurrency(done), $"/{ToCurrency(to - from)}", (float)done / (to - from));
    }

    // ---- stamina, time, missions, attendance ----

    public static long GetCurrentStamina() => Player.GetStamina(Now);
    public static DateTime GetStaminaTimeTrackerSettingTime() => Player.GetNextStaminaTime(Now);

    /// <summary>The time until then in its largest unit: "3시간".</summary>
    public static string GetRemainTimeExpress(DateTime time)
    {
        var left = time - Now;
        if (left.Days > 0) return Write(left.Days, "일");
        if (left.Hours > 0) return Write(left.Hours, "시간");
        return Write(left.Minutes, "분");

        static string Write(int number, string unit) => number + StringHelper.GetString("공용스트링_남은시간_" + unit);
    }

    /// <param name="reset">the word of a table, such as 매일 or 월요일</param>
    public static DateTime GetExpireTimeFromFormat(DateTime dateTime, string reset) => ResetRules.GetNextReset(reset, dateTime);
    public static TimeSpan NextResetTime(string reset) => GetExpireTimeFromFormat(Now, reset) - Now;

    public static MissionStateType GetState(UserMission mission) => mission.GetState();
    public static MissionStateType GetRankMissionState(UserMission mission) => mission.GetRankMissionState();
    public static int GetStateSortValue(MissionStateType state) => state.GetStateSortValue();

    public static Dictionary<MissionCategoryType, List<UserMission>> ToMissionCategory(List<UserMission> missions) =>
        MissionStates.ToMissionCategory(missions, Now);

    public static UserMission? GetCurrentCharacterMission(List<UserMission> characterMissions, int group, int level) =>
        MissionStates.GetCurrentCharacterMission(characterMissions, group, level);

    /// <summary>What a mission for the next league asks for.</summary>
    public static string GetMissionDesc(RankPromoteMissionData mission) =>
        GetMissionDesc(mission.Desc, mission.Identity, mission.GoalCount);

    public static string GetMissionDesc(MissionStepData step) =>
        GetMissionDesc(step.Desc, step.Identity, step.GoalCount);

    /// <param name="identity">the card, snack or skin that counts, when only one does</param>
    private static string GetMissionDesc(string text, string identity, int goal)
    {
        var about = identity.Length == 0 ? [] : DslUtil.ParseMissionIdentity(identity);
        string? name = null;   // stays so when anything counts, and is empty when no table knows the one that does
        if (about.TryGetValue("카드", out var id))
            name = GetSkill(id) is { } card ? "스킬이름_" + card.Id : "";
        else if (about.TryGetValue("스낵", out id))
            name = Table.Get<TableInstanceBuff>().GetData(id)?.Name ?? "";
        else if (about.TryGetValue("스킨", out id))
            name = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(id)?.Name ?? "";

        if (name == null) return StringHelper.GetStringFormat(text, goal);
        if (name.Length == 0) return "error identity";
        return StringHelper.GetStringFormat(text, StringHelper.GetString(name), goal);
    }

    public static bool isRewardBattlePass() => Player.BattlePass?.HasReward() ?? false;

    /// <summary>Whether a day's gift was taken, can be taken, or can be taken early for an ad.</summary>
    public static EWEEKLYATTENDACE_STATE GetAttendanceState(int checkDay)
    {
        if (Data.Attendance is not { } attendance) return EWEEKLYATTENDACE_STATE.NONE;
        if (attendance.RewardCount >= checkDay) return EWEEKLYATTENDACE_STATE.REWARD;

        if (attendance.IsRewardPossbile())
            return checkDay == attendance.RewardCount + 1 ? EWEEKLYATTENDACE_STATE.CLEAR : EWEEKLYATTENDACE_STATE.NONE;

        bool areFilmsOn = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.ATTENDANCE_AD_ACTIVE) == 1;
        bool isForFilm = areFilmsOn && checkDay == attendance.GetPossibleADDay();
        return isForFilm ? EWEEKLYATTENDACE_STATE.ADCLEAR : EWEEKLYATTENDACE_STATE.NONE;
    }
}
