namespace Vantor.Client;

/// <summary>Which environment this build plays in, and where that is. The start options set it; nothing else does.</summary>
public sealed class BuildSetting
{
    public static BuildSetting Instance => World.Current.Service<BuildSetting>();

    /// <summary>"Local", "Dev", "QA", "Live", "LiveQA" or "Review".</summary>
    public string Version { get; init; } = "Local";
    public int Number { get; init; } = 1;
    /// <summary>The version service of the environment, without a slash at its end.</summary>
    public string VersionHost { get; init; } = "http://127.0.0.1:30070";
    /// <summary>The broker of "Local"; the other environments name theirs in the version record.</summary>
    public MqttInfo? LocalBroker { get; init; }
    public string StorePage { get; init; } = "";
    /// <summary>The customer-support portal and the keys it asks for; unset, there is none.</summary>
    public string SupportPortal { get; init; } = "";
    public string SupportAccessKey { get; init; } = "";
    public string SupportSecretKey { get; init; } = "";
    /// <summary>The development server that the developer's login panel offers.</summary>
    public string DevHost { get; init; } = "dev.vantor.example";
    /// <summary>The server on this machine that it offers beside that.</summary>
    public string LocalPort { get; init; } = "5000";
    /// <summary>Shows the sign-in buttons of providers that this machine lacks, with stand-ins that end as it says.</summary>
    public TrialOutcome? TrialProviders { get; init; }
    /// <summary>How the stand-in for rewarded videos ends.</summary>
    public TrialOutcome TrialVideos { get; init; }
    /// <summary>Where the pages of terms are.</summary>
    public string WebHost { get; init; } = "https://www.vantor.example";

    public static string buildVersion => Instance.Version;
    public static int buildNumber => Instance.Number;
    public static bool IsLocal => Instance.Version == "Local";

    /// <summary>
    /// As title, options and credits show it. Players are not told which variant theirs is: there is only one for them.
    /// </summary>
    public static string VersionLine
    {
        get
        {
            var content = IsLocal ? "0.0" : $"{ServerDefine.bundleVersion}.{ServerDefine.VersionInfo?.tableVersion}";
            var variant = IsTalkative ? "." + buildVersion : "";
            return $"0.{buildNumber}.{content}{variant}";
        }
    }

    /// <summary>Whether packets and other inner matters may be written to the log.</summary>
    public static bool IsTalkative => Instance.Version is not ("Live" or "Review");
}
