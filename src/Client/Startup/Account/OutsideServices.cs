using System.Globalization;

namespace Vantor.Client;

/// <summary>
/// What other companies do for the game: vouch for players, count milestones, send messages to a device that sleeps, show
/// videos. This machine has none of them, so this is the one place that says what stands in.
/// </summary>
public sealed class OutsideServices
{
    public static OutsideServices Current => World.Current.Service<OutsideServices>();

    public OutsideServices()
    {
        if (BuildSetting.Instance.TrialProviders is { } outcome) UseTrialProviders(outcome);

        // Films of our own, unless a trial wants another outcome.
        var videos = BuildSetting.Instance.TrialVideos;
        Videos = videos == TrialOutcome.Accept ? new OwnVideos() : new TrialVideos(videos);
    }

    /// <summary>The ways to sign in that this machine has, beside playing as a guest.</summary>
    public Dictionary<LoginType, ISignInProvider> Providers { get; } = [];
    /// <summary>Null where there is no provider: then nobody has to be vouched for.</summary>
    public IFirebaseAuth? Firebase { get; set; }
    public IAnalytics Analytics { get; set; } = new AnalyticsFile();
    public IReminders Reminders { get; set; } = new DesktopReminders();
    public IVideoAds Videos { get; set; }

    /// <summary>
    /// Gives every way to sign in a stand-in that does as it is told, for trials of the title page and the options.
    /// </summary>
    public void UseTrialProviders(TrialOutcome outcome)
    {
        Firebase = new TrialFirebase();
        LoginType[] ways = [LoginType.GOOGLE, LoginType.GPGS, LoginType.FACEBOOK, LoginType.APPLE];
        foreach (var way in ways) Providers[way] = new TrialProvider(way, outcome);
    }
}

// ---- vouching for a player ----

/// <summary>Asks somebody else who the player is.</summary>
public interface ISignInProvider
{
    /// <summary>
    /// Gives the provider's proof; a <see cref="LogInException"/> when the player turned back or it went wrong.
    /// </summary>
    Task<string> SignIn();
    void SignOut();
}

/// <summary>A provider's proof, or an address with its password.</summary>
public sealed record Credential(string Provider, string Proof, string Password = "");

/// <summary>A player as the vouching service knows them: one id, however many providers lead to it.</summary>
public sealed record FirebaseUser(string UserId, IReadOnlyList<(string Provider, string UserId)> Providers);

public enum AuthError
{
    None = 0,
    EmailAlreadyInUse = 8,
    CredentialAlreadyInUse = 10,
    InvalidEmail = 11,
    WrongPassword = 12,
    UserNotFound = 14,
    ProviderAlreadyLinked = 15,
    MissingPassword = 38,
}

public sealed class FirebaseException(AuthError code) : Exception(code.ToString())
{
    public AuthError ErrorCode => code;
}

/// <summary>Turns the proofs of all providers into one kind of user, whom the game server believes.</summary>
public interface IFirebaseAuth
{
    /// <summary>Kept between starts, until somebody signs out.</summary>
    FirebaseUser? CurrentUser { get; }

    Task<FirebaseUser> SignIn(Credential credential);
    Task<FirebaseUser> CreateUser(string email, string password);
    /// <summary>Ties one more provider to the current user.</summary>
    Task<FirebaseUser> Link(Credential credential);
    Task<string> GetIdToken();
    void SignOut();
}

// ---- counting ----

public interface IAnalytics
{
    void Send(string service, string name, IReadOnlyDictionary<string, object?> values);
}

/// <summary>Writes every event as a line into a file of the player's own data folder. Nothing leaves the machine.</summary>
public sealed class AnalyticsFile : IAnalytics
{
    public void Send(string service, string name, IReadOnlyDictionary<string, object?> values)
    {
        var time = DateTime.UtcNow.ToString("s", CultureInfo.InvariantCulture);
        var details = string.Concat(values.Select(value => $" {value.Key}={value.Value}"));
        var file = Path.Combine(World.Current.Device.DataFolder, "analytics.log");
        try { File.AppendAllText(file, $"{time}Z {service} {name}{details}\n"); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning("analytics: " + e.Message); }
    }
}

// ---- reminding ----

/// <param name="FireTime">in the device's own time</param>
public sealed record Reminder(string Title, string Text, DateTime FireTime);

/// <summary>Notices that come at their time, while the player does something else.</summary>
public interface IReminders
{
    /// <summary>Gives the number by which it can be taken back.</summary>
    int Send(Reminder reminder);
    /// <summary>Takes one back, whether it was shown or not.</summary>
    void Remove(int id);
    void RemoveAll();
    /// <summary>Called while the program runs, for a device that does not wait by itself.</summary>
    /// <param name="now">in the device's own time</param>
    void ShowDue(DateTime now);
}

/// <summary>
/// Shows each reminder on the desktop when it is due. A desktop waits for no program that is closed, so they come only
/// while the game runs.
/// </summary>
public sealed class DesktopReminders : IReminders
{
    private readonly Dictionary<int, Reminder> _waiting = [];
    private readonly Dictionary<int, Action> _shown = [];
    private int _sent;

    public IEnumerable<Reminder> Waiting => _waiting.Values;

    public int Send(Reminder reminder)
    {
        _sent++;
        _waiting[_sent] = reminder;
        return _sent;
    }

    public void Remove(int id)
    {
        _waiting.Remove(id);
        if (_shown.Remove(id, out var takeBack)) takeBack();
    }

    public void RemoveAll()
    {
        foreach (int id in _waiting.Keys.Concat(_shown.Keys).ToList()) Remove(id);
    }

    public void ShowDue(DateTime now)
    {
        if (_waiting.Count == 0) return;

        var due = _waiting.Where(one => one.Value.FireTime <= now).ToList();
        foreach (var (id, reminder) in due)
        {
            _waiting.Remove(id);
            _shown[id] = World.Current.Device.Notify(reminder.Title, reminder.Text);
        }
    }
}
