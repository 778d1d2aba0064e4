/*
 * Plays a player who leaves the game and comes back, and checks which reminders wait meanwhile and
 * which are shown. Each row sets the hour, the level and the gifts taken; the test fills tables
 * and ad state from it, steps the world's clock to that hour, then pauses the world to leave and
 * resumes it to return. Expected reminders read "title day.hour", with days counted from local
 * midnight of 1 May, so "gift 1.20" is eight in the evening of 2 May.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public sealed class ReminderTests : IDisposable
{
    private readonly BareClient _client = new();

    public void Dispose() => _client.Dispose();

    /// <summary>Who leaves is asked back after a day, and told of the gift at eight in the evening if it is ready by then.</summary>
    [Theory]
    [InlineData(19, 5, 0, null, "back 1.19", "gift 0.20")]
    [InlineData(21, 5, 0, null, "back 1.21", "gift 1.20")]
    [InlineData(19, 4, 0, null, "back 1.19")]                // the room is closed
    [InlineData(19, 5, 5, null, "back 1.19")]                // all gifts of today are taken
    [InlineData(19, 5, 1, 18, "back 1.19", "gift 0.20")]
    [InlineData(19, 5, 1, 19, "back 1.19")]                  // the next one is ready too late
    public void Leaving_schedules_what_the_player_misses_and_coming_back_stops_it(
        int hour, int level, int taken, int? lastTaken, params string[] expected)
    {
        var midnight = new DateTime(2026, 5, 1, 0, 0, 0, DateTimeKind.Local);
        FillTables();
        var data = ClientGlobalData.Instance;
        // Halfway into a level: level 5 gives 450, between the 400 and 500 of the table, and level
        // 4 gives 350.
        data.UserInfo = new() { UserId = 7, Exp = level * 100 - 50 };
        DateTime? last = lastTaken == null ? null : midnight.AddHours(lastTaken.Value).ToUniversalTime();
        data.AdList.Add(new() { AdId = "gift", Count = taken, RewardDate = last });

        var kept = (DesktopReminders)OutsideServices.Current.Reminders;
        var shown = new List<string>();
        // Stands in for the desktop: showing adds the title, and the returned action takes it away
        // again.
        _client.World.Device.Notify = (title, _) =>
        {
            shown.Add(title);
            return () => shown.Remove(title);
        };
        // Reading Instance creates the manager, which has to exist before the world is paused.
        _ = NotificationManager.Instance;
        _client.World.Step(0.1);
        var now = midnight.AddHours(hour).ToUniversalTime();
        _client.World.Step((now - _client.World.Clock.UtcNow).TotalSeconds);
        // Somewhere the game's day turns just then, which brings new gifts.
        bool turns = now.Date < now.AddHours(1).Date;
        // Four hours behind UTC, for example, 19:00 is 23:00 UTC, so at eight the five gifts taken
        // count for the day before.
        if (taken == 5 && turns) expected = [.. expected, "gift 0.20"];
        string[] Scheduled() => [.. kept.Waiting.Select(r => $"{r.Title} {(r.FireTime.Date - midnight).Days}.{r.FireTime.Hour}")];

        _client.World.SetPaused(true);
        Assert.Equal(expected, Scheduled());
        _client.World.SetPaused(false);
        Assert.Empty(kept.Waiting);

        // Who stays away sees each one once, until he is back.
        _client.World.SetPaused(true);
        // Thirty hours go past the latest reminder, a day after leaving. A title shown twice would
        // make the lists differ.
        for (int hours = 0; hours < 30; hours++) _client.World.Step(3600);
        Assert.Equal(expected.Select(one => one.Split(' ')[0]).Order(), shown.Order());
        _client.World.SetPaused(false);
        Assert.Empty(shown);

        _client.World.Device.Preferences.Set(NotificationManager.KeyOf(7), 0);
        _client.World.SetPaused(true);
        Assert.Empty(kept.Waiting);
    }

    private static void FillTables()
    {
        var push = new TableLocalPush();
        push.Add(
        [
            new() { Id = LocalPushType.ReconnectGuide, Title = "back", IsUsing = true },
            new() { Id = LocalPushType.DailyAd, Title = "gift", IsUsing = true },
        ]);
        var values = new TableKeyValueData();
        values.Add(
        [
            new() { Id = "LocalPushGameQuit", Value = "86400" },
            new() { Id = "LocalPushDailyGiftTime", Value = "20" },
        ]);
        var rooms = new TableLobbyInfo();
        rooms.Add([new() { Id = (int)Define.LobbyState.DailyAd, UnlockLevel = 5 }]);
        var ads = new TableAd();
        // With a delay of 3600 seconds, a gift taken at 18:00 is followed by one at 19:00, in time
        // for eight. Taken at 19:00, the next comes at 20:00, which is already too late.
        ads.Add([new() { Id = "gift", RewardType = AdRewardType.SpecialSupriseGift, AdvertisePickCount = 5, Delay = 3600 }]);
        var levels = new TableUserLevel();
        levels.Add([.. Enumerable.Range(1, 6).Select(i => new UserLevelData { Level = i, Exp = i * 100 })]);
        Table.Register(push, values, rooms, ads, levels);
    }
}
