/*
 * Follows a rewarded video from the request to the reward, against a server that runs inside the
 * test. TrialVideos decides how the film ends, the server notes the paths it is asked for, and
 * three counters hold what the caller was told. The constructor must point the client at the
 * server's port and register the tables before a video is asked for.
 */
using Vantor.Model;

namespace Vantor.Client.Tests;

/// <summary>
/// Table.Register changes shared state. Classes of one xUnit collection do not run side by side, so
/// they cannot swap each other's tables.
/// </summary>
[Collection("Tables")]
public sealed class AdTests : IDisposable
{
    private readonly ServerStandIn _server = new()
    {
        Answer = path => (200, Say(path.Contains("start") ? "StartAd" : "AdReward", "Success")),
    };
    private readonly BareClient _client = new();
    private readonly AdData _offer = new() { Id = "gift" };
    private int _paid, _left, _failed;

    public AdTests()
    {
        _client.World.Device.Preferences.Set("STRING_IP", "127.0.0.1");
        _client.World.Device.Preferences.Set("STRING_PORT", _server.Port);
        ClientGlobalData.Instance.UserInfo = new();
        var units = new TableAdmobId();
        units.Add([new() { AdmobTestId = "trial", AdmobAndroidUnitId = "trial" }]);
        var numbers = new TableGlobalData();
        // Set to 1 for the Fail cases, in which the reward is asked for although no film came.
        numbers.Add([new() { Id = (int)Global_Data.LOAD_AD_FAIL_SKIP_ANDROID, Value = 1 }]);
        Table.Register(units, numbers);
    }

    public void Dispose()
    {
        _client.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// With $$ only double braces are filled in; the single ones belong to the JSON.
    /// </summary>
    private static string Say(string answer, string result) => $$"""{"Id":"Vantor.LocalResponse.{{answer}}","ResultCode":"{{result}}"}""";

    /// <summary>Asks for the video and waits until somebody was told how it ended.</summary>
    private string[] Watch(TrialOutcome outcome)
    {
        OutsideServices.Current.Videos = new TrialVideos(outcome);
        AD.Load();
        (_paid, _left, _failed) = (0, 0, 0);
        // The server fills Heard from its own threads, hence the lock. Clearing it before Show
        // leaves only the paths of this video.
        lock (_server.Heard) _server.Heard.Clear();
        _client.World.Do(() =>
        {
            AD.Show(_offer, _ => _paid++, false, () => _left++, () => _failed++);
            return true;
        });
        // A failure alone does not end the wait, since a failed film can still pay: the last case
        // ends with (1, 0, 1).
        Assert.True(_client.Until(() => _paid + _left > 0));
        lock (_server.Heard) return [.. _server.Heard.Select(heard => heard.Path)];
    }

    [Fact]
    public void A_video_pays_once_when_it_was_watched_and_never_when_it_was_left()
    {
        Assert.Equal(["ad/start/gift", "ad/reward/gift"], Watch(TrialOutcome.Accept));
        Assert.Equal((1, 0, 0), (_paid, _left, _failed));
        // A film that is left has been started but must not lead to a request for the reward.
        Assert.Equal(["ad/start/gift"], Watch(TrialOutcome.Cancel));
        Assert.Equal((0, 1, 0), (_paid, _left, _failed));
        // The same offer does not pay without a video right after one was left; another one does.
        Assert.Equal([], Watch(TrialOutcome.Fail));
        Assert.Equal((0, 1, 0), (_paid, _left, _failed));
        _offer.Id = "other";
        Assert.Equal(["ad/reward/other"], Watch(TrialOutcome.Fail));
        Assert.Equal((1, 0, 1), (_paid, _left, _failed));
    }

    /// <summary>On the way, a refused film leaves both ways to pay open,
    /// and one that is paid for although none came is paid for once.</summary>
    [Theory]
    [InlineData(TrialOutcome.Accept, "start"), InlineData(TrialOutcome.Accept, "reward"), InlineData(TrialOutcome.Fail, "reward")]
    public void A_refused_offer_can_be_asked_for_again(TrialOutcome film, string refused)
    {
        const string reason = "NotAllowedWatchAdAnymore";
        var answers = _server.Answer;
        _server.Answer = path =>
        {
            if (!path.Contains(refused)) return answers(path);
            // The two refusals differ: the start is refused with status 200 and a code in the
            // body, the reward with status 400.
            return refused == "start" ? (200, Say("StartAd", reason)) : (400, $$"""{"ResultCode":"{{reason}}"}""");
        };
        OutsideServices.Current.Videos = new TrialVideos(film);
        AD.Load();
        Templates.Register(typeof(IngameAdConfirmPopup));
        ClientGlobalData.Instance.InGameInfo = new() { ChapterInfo = new() };
        var offer = _client.World.Do(() => _client.UI.PushPopup<IngameAdConfirmPopup>()!);
        _client.World.Do(() =>
        {
            offer.Setup(_offer, AdConfirmState.Snack, null, null);
            return true;
        });
        for (int times = 1; times <= 2; times++)
        {
            _client.World.Do(() =>
            {
                // Two clicks at once must make one request. The refused path is therefore heard
                // once after the first round and twice after the second, which also shows that a
                // refusal does not block the next try.
                offer.OnClickAd();
                offer.OnClickAd();
                return true;
            });
            Assert.True(_client.Until(() => !NetworkManager.Instance.IsBusy));
            lock (_server.Heard) Assert.Equal(times, _server.Heard.Count(heard => heard.Path.Contains(refused)));
        }
    }
}
