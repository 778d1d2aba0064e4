/*
 * Hands answers as JSON text to NetworkManager.OnSuccess and checks which handlers run and what
 * they change. The first test recognises handlers by the log lines they leave, which Hear collects
 * in _calls. The others look at the effect: the lines waiting in the megaphone controller and the
 * players of the room that is held. Log.Written is shared, so Dispose must take Hear off again, or
 * lines of later tests would reach this object.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public sealed class AnswerTests : IDisposable
{
    private readonly BareClient _client = new();
    private readonly List<string> _calls = [];
    /// <summary>
    /// The tests call OnSuccess synchronously, so their log lines are written on the thread that
    /// built the class.
    /// </summary>
    private readonly int _thread = Environment.CurrentManagedThreadId;

    public AnswerTests() => Log.Written += Hear;

    public void Dispose()
    {
        Log.Written -= Hear;
        _client.Dispose();
    }

    // Each handler that is called leaves "class:code".
    private void Hear(LogLevel level, string line)
    {
        const string start = "Vantor.LocalResponse.";
        // Lines from other threads, such as those of tests running beside this one, do not belong
        // here.
        if (_thread != Environment.CurrentManagedThreadId) return;
        if (line.StartsWith(start, StringComparison.Ordinal)) _calls.Add(line[start.Length..]);
    }

    /// <summary>
    /// A missing ResultCode counts as Success, names are read in any case, numbers are accepted,
    /// and an unknown name becomes Fail. Unknown fields do no harm. A CommonResponse is replaced by
    /// its parts in their order: its own Fail does not stop them, and the part named None is
    /// dropped. An answer without an Id comes back as a plain ResponseHeader and calls no handler,
    /// while the Ids "Vantor.HeartBeat" and "Vantor.LocalResponse.MasterData" give nothing at all.
    /// </summary>
    [Theory]
    [InlineData("""{"Id":"Vantor.LocalResponse.HeartBeat"}""", "HeartBeat:Success", "HeartBeat")]
    [InlineData("""{"Id":"Vantor.LocalResponse.HeartBeat","ResultCode":"notenoughgold"}""", "HeartBeat:NotEnoughGold", "HeartBeat")]
    [InlineData(
        """{"Id":"Vantor.LocalResponse.NtfMission","ResultCode":1,"completeable":true,"Unknown":[{}]}""",
        "NtfMission:Success",
        "NtfMission")]
    [InlineData(
        """
        {"Id":"CommonResponse","ResultCode":"Fail","responseList":[
            {"Id":"Vantor.LocalResponse.LinkProvider","ResultCode":23},
            {"Id":"Vantor.LocalResponse.None"},
            {"Id":"Vantor.LocalResponse.HeartBeat"}
        ]}
        """,
        "LinkProvider:AlreadyProviderLinked HeartBeat:Success",
        "LinkProvider HeartBeat")]
    [InlineData("""{"Id":"CommonResponse","responseList":[]}""", "", "")]
    [InlineData("""{"ResultCode":"Success","Answer":42}""", "", "ResponseHeader")]
    [InlineData("""{"Id":"Vantor.HeartBeat"}""", "", "")]
    [InlineData("""{"Id":"Vantor.LocalResponse.MasterData"}""", "", "")]
    [InlineData("""{"Id":"Vantor.LocalResponse.HeartBeat","ResultCode":"NoSuchCode"}""", "HeartBeat:Fail", "HeartBeat")]
    public void An_answer_calls_its_handlers_in_order(string text, string calls, string answers)
    {
        // Puts the client in the state of waiting for an answer, so that the last check has a lock
        // to see released.
        util.PushLockPacketPopup();
        var given = NetworkManager.Instance.OnSuccess(text);
        Assert.Equal(calls, string.Join(' ', _calls));
        Assert.Equal(answers, string.Join(' ', given.Select(answer => answer.GetType().Name)));
        // Even an answer of which nothing can be used must free the screen. The empty responseList
        // is left out of this check.
        if (given.Count == 0 && !text.Contains("[]")) Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));
    }

    [Fact]
    public void What_others_achieve_is_announced_unless_it_is_switched_off()
    {
        var kinds = new TableMegaphone();
        kinds.Add([new() { Id = MegaphoneType.EventMode_Clear, IsUsing = false }]);
        var equipment = new TableEquipment();
        equipment.Add(
        [
            new() { Id = "lamp", Name = "Lamp", Grade = EquipmentGrade.Hero },
            new() { Id = "relic", UnableEquip = true },
        ]);
        Table.Register(kinds, equipment);

        // Only the lamp should be announced: the relic is marked UnableEquip, "none" has no row,
        // the chapter news must stay silent, and the last answer carries Fail.
        ResponseHeader[] news =
        [
            new LocalResponse.MegaphoneEquipment { Nickname = "Ann", EquipmentId = "lamp" },
            new LocalResponse.MegaphoneEquipment { Nickname = "Ann", EquipmentId = "relic" },
            new LocalResponse.MegaphoneEquipment { Nickname = "Ann", EquipmentId = "none" },
            new LocalResponse.MegaphoneChpaterClear { Nickname = "Ann", ChapterId = 1 },
            new LocalResponse.MegaphoneSeasonGrade { Nickname = "Ann", Grade = 4, ResultCode = ProtocolEnum.ResultCode.Fail },
        ];
        foreach (var answer in news) NetworkManager.Instance.OnSuccess(MessageJson.Write(answer));

        var lines = UIManager.Instance.megaPhoneController;
        // GetText takes the line out, so the null from the second call shows that there was just
        // one.
        Assert.NotNull(lines.GetText());
        Assert.Null(lines.GetText());
    }

    [Fact]
    public void News_of_a_room_of_friends_change_only_the_room_that_is_held()
    {
        // Hides the log handler of the same name within this test. Writing the answer to JSON
        // sends it through the same reading as text from a server.
        void Hear(ResponseHeader answer) => NetworkManager.Instance.OnSuccess(MessageJson.Write(answer));
        string Players() => string.Join(' ', MultiPlayManager.Instance.FriendlyGameRoom!.Players.Select(player => player.Name));

        // No room is held yet, so this must be ignored without an error.
        Hear(new LocalResponse.NtfUserJoin { RoomId = "a", User = new() { UserId = 1, Name = "Nobody" } });
        Hear(new LocalResponse.FriendlyGame
        {
            FriendlyGameRoom = new()
            {
                RoomId = "a",
                EndTime = TimeManager.GetCurrentDateTime().AddHours(1),
                Players = [new() { UserId = 1, Name = "Ann" }, new() { UserId = 1, Name = "Anne" }],
            },
        });
        Hear(new LocalResponse.NtfUserJoin { RoomId = "a", User = new() { UserId = 2, Name = "Ben" } });
        // Replaces the entry with the same UserId: Ben becomes Bea.
        Hear(new LocalResponse.NtfUserState { RoomId = "a", User = new() { UserId = 2, Name = "Bea" } });
        // Room ids are compared by case: "A" is not "a", so Cem stays out.
        Hear(new LocalResponse.NtfUserJoin { RoomId = "A", User = new() { UserId = 3, Name = "Cem" } });
        Assert.Equal("Ann Anne Bea", Players());
        // Two players were given UserId 1, and both must go.
        Hear(new LocalResponse.NtfUserLeave { RoomId = "a", UserId = 1 });
        Assert.Equal("Bea", Players());
        Hear(new LocalResponse.FriendlyGameCancel());
        Assert.Null(MultiPlayManager.Instance.FriendlyGameRoom);
    }
}
