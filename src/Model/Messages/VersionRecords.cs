namespace Vantor.Model;

// What the version service of an environment answers, before any sign-in.

public sealed class VersionData
{
    public VersionInfo? live { get; set; }
    /// <summary>For the build that a store is reviewing.</summary>
    public VersionInfo? review { get; set; }
}

/// <summary>
/// Where the services of an environment are, and which data it plays with. Versions are whole numbers in texts.
/// </summary>
public sealed class VersionInfo
{
    public string clientVersion { get; set; } = "0";
    public string tableUrl { get; set; } = "";
    public string authUrl { get; set; } = "";
    public string tableVersion { get; set; } = "0";
    public string bundleVersion { get; set; } = "0";
    public string tableMissionUrl { get; set; } = "";
    public string tableMissionVersion { get; set; } = "0";
    public MqttInfo? mqtt { get; set; }

    /// <summary>For the log, so without the broker's password.</summary>
    public override string ToString() =>
        $"clientVersion: {clientVersion}, tableUrl: {tableUrl}, tableMissionUrl: {tableMissionUrl}, authUrl: {authUrl}, " +
        $"tableVersion: {tableVersion}, tableMissionVersion: {tableMissionVersion}, bundleVersion: {bundleVersion}";
}

/// <summary>
/// A picture or sound that came after the program: its place in the content, and what tells whether a client has it.
/// </summary>
public sealed class BundleFile
{
    public string name { get; set; } = "";
    public long size { get; set; }
    public string sha256 { get; set; } = "";
}

public sealed class MqttInfo
{
    public string host { get; set; } = "";
    public int port { get; set; }
    public string username { get; set; } = "";
    public string password { get; set; } = "";
}

public sealed class VersionTimeInfo
{
    public DateTime serverTime { get; set; }
}

public sealed class MaintenanceInfo
{
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    /// <summary>Korean first, then the text for everybody else.</summary>
    public List<MaintenanceMessage> messages { get; set; } = [];
    /// <summary>This client plays on.</summary>
    public bool isBypass { get; set; }
}

public sealed class MaintenanceMessage
{
    public string lang { get; set; } = "";
    public string content { get; set; } = "";
}
