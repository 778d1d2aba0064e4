/*
 * Checks what screens tell the player (level bar, time left, daily gifts, guide, chapter needs,
 * events, league and race places) against the game's built tables. The constructor starts a World
 * on that content, sets the clock to a fixed noon and puts in an empty player. Tests then change
 * the player or hand answers to the managers, and ask the helpers or open the popup itself.
 * Numbers that depend on content are read from the tables, so the tests hold when those are
 * rebalanced.
 */
using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>What many screens tell about the player, with the game's own content.</summary>
[Collection("Tables")]
public sealed class ShownTests : IDisposable
{
    /// <summary>
    /// Attendance sheets are looked up by the current date, so the clock must not follow the real
    /// day.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc);

    private readonly string _folder = Directory.CreateTempSubdirectory("shown").FullName;
    private readonly World _world;
    private readonly UserInfo _player = new();

    public ShownTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(Noon));
        ClientGlobalData.Instance.UserInfo = _player;
    }

    public void Dispose()
    {
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void The_bar_of_a_level_begins_where_the_level_does()
    {
        var levels = Table.Get<TableUserLevel>().GetRows();
        // Exp in the table is a running total. Were the first two rows 100 and 250, then 99 would
        // show as 99/100, and 100 as 0/150, because the bar counts from the start of its own
        // level.
        int first = levels[0].Exp, second = levels[1].Exp;
        Assert.Equal(("0", $"/{first}", 0f), At(0));
        Assert.Equal(($"{first - 1}", $"/{first}", (first - 1f) / first), At(first - 1));
        Assert.Equal(("0", $"/{second - first}", 0f), At(first));
        // At the last row's total there is no next level: the number is empty and the bar full.
        Assert.Equal(("", "MAX", 1f), At(levels[^1].Exp));

        (string, string, float) At(int exp)
        {
            _player.Exp = exp;
            return util.GetLevelProgress();
        }
    }

    [Theory]
    [InlineData(59, "59", "분")]
    [InlineData(60, "1", "시간")]
    [InlineData(24 * 60 - 1, "23", "시간")]
    [InlineData(24 * 60, "1", "일")]
    public void The_time_left_is_told_in_its_largest_unit(int minutes, string number, string unit)
    {
        // Units are rounded down, and the extra second keeps the time just above the border: 1439
        // minutes and a second are still 23 hours, 1440 are one day.
        var end = TimeManager.GetCurrentDateTime().AddMinutes(minutes).AddSeconds(1);
        Assert.Equal(number + StringHelper.GetString("공용스트링_남은시간_" + unit), util.GetRemainTimeExpress(end));
    }

    /// <summary>
    /// A day up to the number taken shows REWARD. The one after it shows CLEAR if it was attended
    /// and ADCLEAR if not, and later days show NONE. So with 3 attended and 1 taken, day 2 is CLEAR
    /// but day 3 still NONE: gifts are taken in order.
    /// </summary>
    [Theory]   // days attended, gifts taken, and how the second, third and fourth day look
    [InlineData(2, 2, "REWARD ADCLEAR NONE")]
    [InlineData(3, 2, "REWARD CLEAR NONE")]
    [InlineData(3, 1, "CLEAR NONE NONE")]
    [InlineData(3, 3, "REWARD REWARD ADCLEAR")]
    public void A_day_s_gift_is_taken_ready_or_early_for_an_ad(int attended, int taken, string days)
    {
        // The progress must name the sheet of the current date, so the id comes from the table.
        var sheet = Table.Get<TableAttendance>().Get(TimeManager.GetCurrentDateTime())!;
        ClientGlobalData.Instance.SetAttendance(new() { AttendanceId = sheet.Id, Progress = attended, RewardCount = taken });
        Assert.Equal(days, string.Join(' ', new[] { 2, 3, 4 }.Select(util.GetAttendanceState)));
    }

    [Fact]
    public void The_guide_goes_on_when_a_step_s_reward_is_taken()
    {
        var data = ClientGlobalData.Instance;
        data.CreateMission();
        foreach (var step in data.GeteMissions(MissionCategoryType.Guide))
        {
            Assert.Same(step, data.GetCurrentGuideMission());
            // A step that is done but whose reward still waits remains the current one; only
            // Completed moves the guide on.
            step.State = MissionStateType.Completeable;
            Assert.Same(step, data.GetCurrentGuideMission());
            step.State = MissionStateType.Completed;
        }
        // With all steps completed there is no current one, and callers get null.
        Assert.Null(data.GetCurrentGuideMission());
    }

    [Fact]
    public void What_a_chapter_waits_for_is_met_at_exactly_its_number()
    {
        // The first row's total leads to level 2, so the second row's leads to level 3.
        _player.Exp = Table.Get<TableUserLevel>().GetRows()[1].Exp;   // level 3
        _player.Gold = 50;
        Assert.Equal([("유저레벨", true), ("아이템보유", true)], Needs(3, 50));
        Assert.Equal([("유저레벨", false), ("아이템보유", false)], Needs(4, 51));

        static IEnumerable<(string, bool)> Needs(int level, int gold)
        {
            // NeedItems is text that gets parsed: type gold, id 0 and the amount, parted by
            // commas.
            var needs = OpenNeed.Of(new() { UserLevel = level, NeedItems = $"타입:골드,아이디:0,수량:{gold}" });
            return needs.Select(need => (need.Kind, need.IsMet));
        }
    }

    [Fact]
    public void An_event_calls_until_it_is_seen_and_while_a_turn_can_be_paid()
    {
        // A player without experience has no events at all; 10,000 is enough for the wheel and the
        // letter.
        Assert.Empty(LiveEvents.Running);
        _player.Exp = 10_000;
        var wheel = LiveEvents.Running.Find(row => row.Event_Type == GameEventType.Roulette)!;
        // Not seen yet, so it calls, but there is no ticket to pay a turn with.
        Assert.Equal((true, false), (LiveEvents.HasNews(wheel), LiveEvents.HasGift(wheel)));
        LiveEvents.MarkSeen(wheel);
        Assert.False(LiveEvents.HasNews(wheel));
        var ticket = new UserItem { Seq = 1, ItemType = Define.ITEM_TYPE.ITEM_TYPE_TOKEN, ItemId = "wheel_ticket", Count = 1 };
        _player.UserItemList.Add(ticket);
        // One ticket is enough to make the wheel call again although it was marked as seen.
        Assert.Equal((true, true), (LiveEvents.HasNews(wheel), LiveEvents.HasGift(wheel)));

        // Looks the letter up anew at each call, since Running changes with the player's data.
        GameEventData? Letter() => LiveEvents.Running.Find(row => row.Event_Type == GameEventType.Email);
        var letter = Letter()!;
        // Once confirmed, the letter leaves the running events altogether.
        ClientGlobalData.Instance.GameEventInfos.Add(new() { GameEventId = letter.Id, ValueString2 = "confirmed" });
        Assert.Null(Letter());
    }

    /// <summary>
    /// A tier of 0 stands for no league and is passed over. Taken as a number it would beat 1, and
    /// the rows (5, 0) and (0, 3) would both show 0.
    /// </summary>
    [Theory]   // this season's league and the best one ever; 1 is the highest
    [InlineData(5, 0, 5)]
    [InlineData(5, 3, 3)]
    [InlineData(2, 3, 2)]
    [InlineData(0, 3, 3)]
    public void The_best_league_is_the_highest_one(int now, int best, int shown)
    {
        MultiPlayManager.Instance.TakeRanking(new() { SeasonInfo = new() { Tier = now, Group = 1 }, BestTier = best });
        Assert.Equal(shown, MultiPlayManager.Instance.GetMaxTier());
    }

    [Theory]   // the first place is the best one
    [InlineData(5, 3, "better")]
    [InlineData(3, 5, "worse")]
    [InlineData(4, 4, "")]
    [InlineData(5, 3, "", 1)]   // the place of another season says nothing
    public void An_arrow_tells_where_a_race_has_led_in_the_league(int before, int after, string arrow, int seasons = 0)
    {
        // The manager gets two rankings in a row, and the arrow comes from comparing the second
        // with the first. In the last row the season differs, so going from 5 to 3 gives no arrow.
        foreach (var (rank, season) in new[] { (before, 0), (after, seasons) })
        {
            MultiPlayManager.Instance.TakeRanking(new()
            {
                SeasonInfo = new() { Tier = 5, Group = 1, SeasonId = season },
                Rankings = [new() { UserId = _player.UserId, Rank = rank }],
            });
        }
        var popup = _world.Do(() =>
        {
            var popup = UIManager.Instance.PushPopup<MultiModeRoomEscapeStepUpResultPopup>()!;
            popup.SetRankingInfo();
            return popup;
        });
        var shown = popup.Object.GetAll<Image>().Where(image => image.IsRunning).Select(image => image.Sprite?.Name);
        // Only images that are running count, so a hidden arrow reads as none and the joined text
        // is empty.
        Assert.Equal(arrow, string.Join(' ', shown.Where(name => name is "better" or "worse")));
    }

    [Fact]
    public void The_way_up_opens_with_its_points_and_asks_for_missions_once()
    {
        var league = Table.Get<TableRankLeagueSetting>().GetData(5)!;
        var race = MultiPlayManager.Instance;
        // The border itself counts: one point short is closed, exactly Promote_LP is open. The
        // open case must come last, because the check below relies on those points.
        foreach (var (points, isOpen) in new[] { (league.Promote_LP - 1, false), (league.Promote_LP, true) })
        {
            race.TakeRanking(new() { SeasonInfo = new() { Tier = 5, Group = 1, LP = points } });
            Assert.Equal(isOpen, race.CheckPromoteRankMission());
        }
        race.TakeMissions([new() { Case = Table.Get<TableRankPromoteMission>().GetRows()[0].Id }]);
        // The points are still high enough, but missions are now in hand, so they are not asked
        // for again, and points alone no longer open the next league.
        Assert.Equal((false, false), (race.CheckPromoteRankMission(), race.IsPossiblePromoteTier()));
    }

    [Fact]
    public void A_racer_keeps_a_colour_though_the_waiting_room_lines_them_up_anew()
    {
        // One id is negative, so colours must work for such racers too.
        var race = new MultiplayGameInfo { UserId = 9, Players = [new() { UserId = 1 }, new() { UserId = -2 }] };
        var before = race.Players.ToDictionary(racer => racer, racer => RacerLook.Colour(race, racer));
        // Turns the list round, so a colour picked by position would change hands.
        race.Players.Reverse();
        Assert.All(race.Players, racer => Assert.Equal(before[racer], RacerLook.Colour(race, racer)));
        Assert.Equal(2, before.Values.Distinct().Count());
    }

    [Fact]
    public void Who_watches_a_race_sees_each_racer_at_the_place_and_stage_of_this_moment()
    {
        // Builds a racer from the seconds since the start at which each stage ended. The last
        // entry ends the race, as a win or as a defeat, and also gives the play time; at least one
        // is needed.
        static MultiplayUser Racer(long id, string name, bool wins, params int[] seconds)
        {
            var histories = seconds.Select((second, i) => new PlayHistory
            {
                Stage = i + 1,
                ElapsedTime = second,
                StateType = Define.HistoryStateType.StageClear,
            }).ToList();
            histories[^1].StateType = wins ? Define.HistoryStateType.ChapterClear : Define.HistoryStateType.GameOver;
            return new() { UserId = id, Nickname = name, PlayTime = seconds[^1], IsClear = wins, PlayHistories = histories };
        }
        _player.UserId = 9;
        _player.NickName = "Pim";
        var stages = Enumerable.Range(1, 3).Select(id => new UserStage { Id = id });
        var race = new MultiplayGameInfo
        {
            UserId = 9,
            Players = [Racer(1, "Ann", false, 50, 300, 400), Racer(2, "Bob", true, 100, 150, 200)],
            InGameInfo = new()
            {
                StartTime = Noon,
                EndTime = Noon.AddSeconds(600),
                StageClearSecs = { [1] = 70 },
                ChapterInfo = new() { Id = 101, CurrentStageID = 2, StageList = [.. stages] },
            },
        };
        var popup = _world.Do(() => UIManager.Instance.PushPopupAsync<RaceWatchPopup>());
        // The popup loads across several steps, so the world is stepped until it is there. The
        // bound keeps a failed load from hanging the test.
        for (int i = 0; i < 60_000 && !popup.IsCompleted; i++, Thread.Sleep(1)) _world.Step();
        _world.Do(() =>
        {
            popup.Result!.Setup(race);
            return 0;
        });

        // At 80 Ann (50) and Pim (70) have cleared stage 1 in that order, while Bob needs until
        // 100. By 170 Bob has cleared stage 2 at 150 and leads.
        Assert.Equal("1 Ann Stage 2, 2 Pim Stage 2, 3 Bob Stage 1", At(80));
        Assert.Equal("1 Bob Stage 3, 2 Ann Stage 2, 3 Pim Stage 2", At(170));
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(Noon.AddSeconds(201)));
        _world.Do(() =>
        {
            // The rank list alone is set up again, and the popup around it must still bring the
            // news of Bob's win at 200.
            popup.Result!.Object.GetAll<MultiPlayRankList>().Single().Setup(race);   // as when a battle begins just then
            return 0;
        });
        Assert.Equal("1 Bob Finished, 2 Ann Stage 2, 3 Pim Stage 2", At(201));
        Assert.Equal("Bob has beaten the boss!", News());
        // Ann went out at 400 but stays ahead of Pim, as she had cleared stage 2 at 300 and he is
        // still on it.
        Assert.Equal("1 Bob Finished, 2 Ann Out, 3 Pim Stage 2", At(401));
        Assert.Equal("Ann is out on stage 3.", News());
        // The race ends at 600, and the popup then closes by itself.
        At(601);
        Assert.Null(UIManager.Instance.FindPopup<RaceWatchPopup>());

        static string Words(SceneObject o)
        {
            // Hidden labels are left out and markup is stripped, so the text is what a player
            // reads.
            var labels = o.GetAll<Label>().Where(label => label.IsRunning);
            return string.Join(' ', labels.Select(label => Markup.Strip(label.Text)));
        }

        string News() => Words(popup.Result!.Object.FindDeep("News")!);

        string At(int second)
        {
            TimeManager.SetUTCStandard(TimeManager.ToUTCTime(Noon.AddSeconds(second)));
            // The condition is never true, so the full 2.5 seconds pass and the rows can move to
            // their places. The seconds asked for leave room for this before the next event.
            _world.StepUntil(() => false, 2.5);
            var racers = popup.Result!.Object.GetAll<MultiplayRankItem>().Where(item => item.IsRunning);
            // Sorted by where each row stands on the screen, so the test checks the places shown
            // and not the order of the list.
            return string.Join(", ", racers.OrderBy(item => item.Box.X).Select(item => Words(item.Object)));
        }
    }
}
