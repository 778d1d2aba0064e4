using System.Collections;
using System.Text.Json;

namespace Vantor.Client;

/// <summary>
/// What the server says without being asked. News of one player or of all go the way of every answer; news of a version
/// bring new missions.
/// </summary>
public sealed class MqttManager : SingletonGameObject<MqttManager>
{
    /// <summary>The connection; none before the game has started.</summary>
    public MqttClient? Common { get; private set; }

    private bool _isUpdatingMissions;

    private static string VersionTopic => MqttTopics.GetVersion(BuildSetting.buildVersion, "aos");

    /// <summary>Connects, once. For another player than before only the topics change.</summary>
    public void CreateAndConnect()
    {
        if (ServerDefine.MqttInfo is not { } broker)
        {
            Log.Error("CreateAndConnect: versionInfo == null");
            return;
        }

        var env = BuildSetting.buildVersion;
        List<string> topics = [VersionTopic, MqttTopics.GetNotice(env)];
        if (Auth.Instance.IsAuthenticated) topics.Add(MqttTopics.GetUser(env, Auth.Instance.UserId));
        else if (BuildSetting.IsLocal && PlayerOrNone is { } player) topics.Add(MqttTopics.GetUser(env, player.UserId));

        if (Common.Alive() is { } open)
        {
            open.Subscribe([.. topics]);
            return;
        }

        Common = new SceneObject("MqttClient", Object).Add<MqttClient>();
        Common.Received = UserEvent;
        Common.Reconnected = ReconnectEvent;
        Common.Connect(broker, [.. topics]);
    }

    /// <summary>Listens no more.</summary>
    public void Clear()
    {
        if (Common.Alive() is { } open) open.Received = null;
    }

    public void UserEvent(string topic, string message)
    {
        // Of the text only its length is logged: it can hold addresses and passwords.
        var named = $"topic: {MqttTopics.ForLog(topic)}, {message.Length} characters";
        try
        {
            if (topic == VersionTopic)
            {
                var versions = JsonSerializer.Deserialize<VersionData>(message, MessageJson.Options);
                if (versions == null) throw new JsonException("no record");
                TakeVersions(versions);
                Run(Co_UpdateMissionTable());
                return;
            }

            var answer = MessageJson.ReadHeader(message);
            Log.Info($"Message received on {named}, {answer.Id}");
            ReceivePacketHandler.Receive_LocalPacket(answer);
        }
        catch (Exception e) { Log.Error($"DecodeMessage() {named}. Exception: {e.GetType().Name}"); }
    }

    /// <summary>After a gap in the connection, what was said meanwhile is fetched.</summary>
    public void ReconnectEvent()
    {
        if (!BuildSetting.IsLocal) Run(Co_UpdateVersion());
        NetworkRequestHelper.RequestMail();
    }

    /// <summary>Brings new tables at a moment when the player is in no run.</summary>
    public async Task Co_UpdateTable()
    {
        if (BuildSetting.IsLocal || ServerDefine.LoadedTableVersion == ServerDefine.TableVersion) return;

        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        int version = ServerDefine.TableVersion;
        if (!await TableUpdate.DownloadTable()) return;
        await World.Outside(Table.LoadAll());
        ServerDefine.LoadedTableVersion = version;
    }

    private IEnumerator Co_UpdateVersion()
    {
        var loader = new VersionLoader { IsGameRunning = true };
        var version = loader.GetVersion();
        yield return version;
        if (!version.Result) yield break;

        var maintenance = loader.GetMaintenance();
        yield return maintenance;
        if (maintenance.Result) yield return Co_UpdateMissionTable();
    }

    private IEnumerator Co_UpdateMissionTable()
    {
        if (_isUpdatingMissions) yield break;   // whoever does looks again at the end
        _isUpdatingMissions = true;
        try
        {
            while (ServerDefine.LoadedMissionVersion != ServerDefine.MissionVersion)
            {
                int version = ServerDefine.MissionVersion;
                var download = TableUpdate.DownloadMission(isGameRunning: true);
                yield return download;
                if (download.Result is not { } files) yield break;

                yield return World.Outside(Table.LoadAll(files));
                ServerDefine.LoadedMissionVersion = version;
            }
        }
        finally { _isUpdatingMissions = false; }
    }

    /// <summary>
    /// Everybody on the broker could have sent this record, so it may only say how new things are: the addresses,
    /// to which the player's token goes, stay as the version service gave them.
    /// </summary>
    private static void TakeVersions(VersionData pushed)
    {
        if (ServerDefine.VersionData is not { } held) return;
        Take(held.live, pushed.live);
        Take(held.review, pushed.review);

        static void Take(VersionInfo? held, VersionInfo? pushed)
        {
            if (held == null || pushed == null) return;
            held.clientVersion = pushed.clientVersion;
            held.bundleVersion = pushed.bundleVersion;
            held.tableVersion = pushed.tableVersion;
            held.tableMissionVersion = pushed.tableMissionVersion;
        }
    }
}

/// <summary>Under which names the server speaks to clients.</summary>
public static class MqttTopics
{
    public static string GetVersion(string env, string key) => $"vx/{env}/version/{key}";
    public static string GetNotice(string env) => $"vx/{env}/notice";
    public static string GetUser(string env, long userId) => $"vx/{env}/user/{userId}";

    internal static string ForLog(string topic)
    {
        int at = topic.IndexOf("/user/", StringComparison.Ordinal);
        return at < 0 ? topic : topic[..at] + "/user/{id}";
    }
}
