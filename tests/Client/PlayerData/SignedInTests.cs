/*
 * Checks what the client keeps for a signed-in player and when it lets go of it: daily numbers,
 * missions, the pass, alerts from a run, and what a logout or a failed sign-in ends. xUnit builds
 * a new instance for each test, with its own BareClient and the clock on the last second of a UTC
 * day, so that one added second crosses midnight. The tests write to shared singletons and tables,
 * and the "Tables" collection keeps them from running beside one another.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public sealed class SignedInTests : IDisposable
{
    private static readonly DateTime LastSecond = new(2026, 5, 31, 23, 59, 59, DateTimeKind.Utc);

    private readonly BareClient _client = new();
    /// <summary>
    /// Fields are set in this order and before the constructor's body, so the client exists by the
    /// time its data is fetched and the clock is set.
    /// </summary>
    private readonly ClientGlobalData _data = ClientGlobalData.Instance;

    public SignedInTests() => TimeManager.SetUTCStandard(TimeManager.ToUTCTime(LastSecond));
    public void Dispose() => _client.Dispose();

    [Fact]
    public void A_daily_number_lasts_until_midnight_of_the_server()
    {
        Cookie.UsePrivateData("7");
        DailyResetData.SetValue("seen", 3);
        Assert.Equal((3, 1), (DailyResetData.GetValue("seen"), DailyResetData.GetValue("never", 1)));
        // 23:59:59 becomes 00:00:00. The 3 now reads as 0, and since a tuple is evaluated from the
        // left, HasKey is asked after that read and has to find the old record gone.
        TimeManager.AddTestAddTime(1);
        Assert.Equal((0, false), (DailyResetData.GetValue("seen"), Cookie.HasKey("DailyResetData.seen")));

        // A text that can't be read as a record counts as no number, so the caller's default of 4
        // comes back instead of an exception.
        Cookie.SetString("DailyResetData.seen", "not a record");
        Assert.Equal(4, DailyResetData.GetValue("seen", 4));
    }

    [Fact]
    public void Missions_merge_by_id_and_one_that_opens_later_is_found()
    {
        var table = new TableMission();
        table.Add(
        [
            new() { Id = "walk", Category = MissionCategoryType.Daily, UnlockUserLevel = 1 },
            new() { Id = "storm", Category = MissionCategoryType.Spot, StartTime = LastSecond, EndTime = LastSecond.AddMinutes(1) },
        ]);
        var steps = new TableMissionStep();
        steps.Add(
        [
            new() { Id = "walk", Goal = StatisticType.Login, GoalCount = 1 },
            new() { Id = "storm", Goal = StatisticType.Login, GoalCount = 1 },
        ]);
        var counting = new TableStatistic();
        counting.Add([new() { Type = StatisticType.Login }]);
        var levels = new TableUserLevel();
        levels.Add([new() { Level = 1, Exp = 100 }]);
        Table.Register(table, steps, counting, levels);

        _data.UserInfo = new();
        _data.CreateMission();
        // Set only on the client. The missions from Server() carry no group, so a 5 after the
        // update shows that what was there has been kept.
        _data.Missions[MissionCategoryType.Daily][0].GroupId = 5;
        Assert.Empty(_data.GeteMissions(MissionCategoryType.Spot));   // opens after this second

        TimeManager.AddTestAddTime(1);
        Assert.True(_data.IsMissionExpire());
        var heard = 0;
        _data.MissionsChanged += () => heard++;
        // The last of the three has no row in the table and is dropped, which leaves the two
        // counted below. MissionsChanged fires once for the whole reply.
        util.UpdateReward(new() { missionList = [Server("walk"), Server("storm"), Server("of another season")] });
        Assert.Equal(1, heard);
        // A mission that has reached its goal of 1 is still listed as uncomplete.
        var daily = Assert.Single(_data.GetUncompleteMissions(MissionCategoryType.Daily));
        Assert.Equal(("walk", 5), (daily.Case, daily.GroupId));
        Assert.True(_data.CheckCompletableMission(MissionCategoryType.Spot));
        Assert.False(_data.IsMissionExpire());
        Assert.Equal(2, _data.Missions.Values.Sum(list => list.Count));

        Assert.Single(_data.GetUncompleteMissions(MissionCategoryType.Spot));
        // From 00:00:00 to 00:01:00, one second past the end at 00:00:59.
        TimeManager.AddTestAddTime(60);
        Assert.Empty(_data.GetUncompleteMissions(MissionCategoryType.Spot));   // its minute is over

        static UserMission Server(string id) => new() { Case = id, Progress = 1, ExpireTime = LastSecond.AddDays(1) };
    }

    [Fact]
    public void Nothing_of_a_player_is_left_after_a_logout()
    {
        _data.UserInfo = new() { UserId = 7 };
        _data.InGameInfo = new();
        _data.JWT = "token";
        _data.SetAttendance(new());
        _data.MailList.Add(new() { Seq = 3 });
        _data.RefreshShopInfo([new() { Id = "lamp" }]);
        _data.RefreshShopCeilingInfo([new() { Id = "box" }]);
        _data.UpdateAdList([new() { AdId = "a" }]);
        _data.UpdateGameEventInfo(new() { GameEventId = "wheel" });
        _data.HistoryController.AddData(new());
        Cookie.UsePrivateData("7");
        Cookie.SetInt("seen", 1);
        _data.AddDailyResetTime("shopinfo");
        TimeManager.AddTestAddTime(31 * TimeManager.DAY_SEC);
        // The reset is due here, so the False after Clear can't mean that its day has yet to pass.
        Assert.True(_data.CheckDailyResetTime("shopinfo"));

        _data.Clear();
        Assert.Equal((null, null, null, null), (_data.UserInfo, _data.InGameInfo, _data.JWT, _data.Attendance));
        Assert.Equal(0, _data.GetLastMailSeq());
        Assert.Empty(_data.ShopBuyCountList);
        Assert.Empty(_data.ShopGachaCeilingCount);
        Assert.Empty(_data.AdList);
        Assert.Empty(_data.GameEventInfos);
        Assert.Empty(_data.HistoryController.dataList);
        Assert.Empty(_data.Missions);
        Assert.False(_data.CheckDailyResetTime("shopinfo"));
        // Logout leaves the private cookies but no longer reads them: 0 without a player, 1 again
        // once player 7 is chosen.
        Assert.Equal(0, Cookie.GetInt("seen"));
        Cookie.UsePrivateData("7");
        Assert.Equal(1, Cookie.GetInt("seen"));
    }

    [Fact]
    public void The_pass_begins_a_new_day_while_the_game_is_open()
    {
        _data.UserInfo = new() { BattlePass = new() { DailyAddExp = 9, DailyResetDate = LastSecond.AddHours(-1) } };
        // Nothing here calls for the reset; it has to come from the world itself while 62 seconds
        // go by.
        for (var second = 0; second < 62; second++) _client.World.Step(1);
        Assert.Equal(0, _data.UserInfo.BattlePass.DailyAddExp);
    }

    [Fact]
    public void What_a_run_has_brought_is_still_new_at_home()
    {
        _data.isFirstConnect = true;   // asks the server for nothing more
        _data.UserInfo = new() { EquipmentItemAlert = { ["ember"] = true }, EquipmentUnlockPopup = true };
        // The reply brings only the UserId. It goes through JSON as a real one would, and the
        // alerts and the popup flag have to be carried over from the old UserInfo.
        NetworkManager.Instance.OnSuccess(MessageJson.Write(new LocalResponse.MoveLobby { UserInfo = new() { UserId = 7 } }));
        Assert.Equal((7, true), (_data.UserInfo.UserId, _data.UserInfo.EquipmentUnlockPopup));
        Assert.Equal(["ember"], _data.UserInfo.EquipmentItemAlert.Keys);
    }

    /// <summary>The account's story tells the rest.</summary>
    [Fact]
    public void Who_is_not_let_in_reads_why_and_only_a_lost_account_signs_out()
    {
        var ban = new LogInException(LoginInStatusCode.BlockedAccount, "", new() { Block = new() { EndDate = LastSecond.AddDays(2) } });
        foreach (var (failure, told, isOut) in ((Exception, string, bool)[])
        [
            (ban, "계정블록_안내", true),
            (new LogInException(LoginInStatusCode.AlreadyProviderLinked), "플랫폼_링크_이미다른계정에연결", false),
            (new LogInException(LoginInStatusCode.LinkFailed), "플랫폼_링크_실패", false),
            (new FirebaseException(AuthError.EmailAlreadyInUse), "플랫폼_링크_이메일사용중", false),
            (new FirebaseException(AuthError.MissingPassword), "플랫폼_링크_비밀번호누락", false),
            (new LogInException(LoginInStatusCode.AuthFailed, "the server knows nobody"), "the server knows nobody", true),
        ])
        {
            var left = false;
            Auth.Instance.AuthUser = new() { Id = 7 };
            SignInFailure.Tell(failure, () => left = true);
            var dialog = UIManager.Instance.FindPopup<MessageBoxConfirm>()!;
            // Only the words before the first placeholder are compared, since what fills it isn't
            // part of the stored text.
            var begin = StringHelper.GetString(told).Split('{')[0];
            Assert.Contains(dialog.Object.GetAll<Label>(), label => label.Text.StartsWith(begin, StringComparison.Ordinal));
            // Signing out and calling back belong together: either both happen or neither.
            Assert.Equal((isOut, !isOut), (left, Auth.Instance.IsAuthenticated));
            dialog.Close();
        }
    }
}
