namespace Vantor.Client;

/// <summary>Where the servers are, as the build and the version service say.</summary>
public static class ServerDefine
{
    private sealed class State
    {
        public VersionTimeInfo? Time;
        public VersionData? Version;
        public MaintenanceInfo? Maintenance;
        public int Tables;
        public int Missions;
    }

    private static State Known => World.Current.Service<State>();

    public static VersionTimeInfo? VersionTimeInfo { get => Known.Time; set => Known.Time = value; }
    public static VersionData? VersionData { get => Known.Version; set => Known.Version = value; }
    public static MaintenanceInfo? MaintenanceInfo { get => Known.Maintenance; set => Known.Maintenance = value; }
    public static int LoadedTableVersion { get => Known.Tables; set => Known.Tables = value; }
    public static int LoadedMissionVersion { get => Known.Missions; set => Known.Missions = value; }

    private static string Base => BuildSetting.Instance.VersionHost.TrimEnd('/');
    public static string VersionServerUrl => Base + "/version/version/aos";
    public static string MaintenanceUrl => Base + "/version/maintenance";
    public static string VersionServerTimeUrl => Base + "/version/time";

    /// <summary>Lists the pictures and sounds that came after this program, and serves them.</summary>
    public static string BundleUrl => Base + "/bundles";

    /// <summary>What holds for this build.</summary>
    public static VersionInfo? VersionInfo
    {
        get
        {
            var review = IsReview ? VersionData?.review : null;
            return review ?? VersionData?.live;
        }
    }

    /// <summary>The build that a store is looking at plays with tables of its own and gets ad rewards without a film.</summary>
    public static bool IsReview => BuildSetting.buildVersion switch
    {
        "Review" => true,
        "Live" => VersionData?.review is { } review && NumberOf(review.clientVersion) == BuildSetting.buildNumber,
        _ => false,
    };

    /// <summary>Whether the stores hold a newer build that players must have.</summary>
    public static bool IsOutdated =>
        BuildSetting.buildVersion == "Live"
        && !IsReview
        && BuildSetting.buildNumber < NumberOf(VersionInfo?.clientVersion);

    /// <summary>
    /// Whether the program was started during a maintenance. One that begins later lets players finish.
    /// </summary>
    public static bool IsClosed
    {
        get
        {
            if (BuildSetting.IsLocal || IsReview) return false;
            if (MaintenanceInfo is not { } window || VersionTimeInfo is not { } start) return false;
            return window.startTime <= start.serverTime && start.serverTime <= window.endTime;
        }
    }

    /// <summary>
    /// The game server. In "Local" the developer's login panel names it; what was left empty there means this machine.
    /// </summary>
    public static string WebUrl
    {
        get
        {
            if (!BuildSetting.IsLocal) return VersionInfo?.authUrl ?? "";

            var kept = World.Current.Device.Preferences;
            var host = kept.Text("STRING_IP");
            var port = kept.Text("STRING_PORT");
            if (host.Length == 0) host = "127.0.0.1";
            if (port.Length == 0) port = "5000";

            return port switch
            {
                "443" => $"https://{host}/",
                "80" => $"http://{host}/",
                _ => $"http://{host}:{port}/",
            };
        }
    }

    public static string TableUrl => VersionInfo is { } known
        ? StringUtil.UriCombine(known.tableUrl, known.tableVersion)
        : "";

    public static string MissionUrl => VersionInfo is { } known
        ? StringUtil.UriCombine(known.tableMissionUrl, known.tableMissionVersion)
        : "";

    public static int TableVersion => NumberOf(VersionInfo?.tableVersion);
    public static int MissionVersion => NumberOf(VersionInfo?.tableMissionVersion);
    public static string bundleVersion => VersionInfo?.bundleVersion ?? "";
    public static MqttInfo? MqttInfo => BuildSetting.IsLocal ? BuildSetting.Instance.LocalBroker : VersionInfo?.mqtt;

    private static int NumberOf(string? text) => DslUtil.Number(text?.Trim());
}
