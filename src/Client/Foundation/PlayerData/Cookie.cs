using System.Text;
using System.Text.Json;
using Vantor.Cipher;
using Vantor.Engine;

namespace Vantor.Client;

/// <summary>
/// What this device remembers for itself: seen marks, daily counters, the next time of an offer. One encrypted file with a
/// public section and one for each player. The player holds the key, so nothing secret or decisive belongs here.
/// </summary>
public static class Cookie
{
    /// <summary>Smart: the signed-in player's section, and the public one where that has no answer.</summary>
    public enum Site { Smart, Public }

    public sealed class CookieData
    {
        public Dictionary<string, string> StrDB { get; set; } = [];
        public Dictionary<string, int> I32DB { get; set; } = [];
        public Dictionary<string, double> F64DB { get; set; } = [];

        internal bool Has(string key) => StrDB.ContainsKey(key) || I32DB.ContainsKey(key) || F64DB.ContainsKey(key);

        internal void Remove(string key)
        {
            StrDB.Remove(key);
            I32DB.Remove(key);
            F64DB.Remove(key);
        }
    }

    private sealed class State
    {
        public Dictionary<string, CookieData>? Data;
        public string? PrivateKey;
    }

    private const string PublicKey = "Public";

    private static State Current => World.Current.Service<State>();
    private static string FilePath => Path.Combine(World.Current.Device.CacheFolder, "cookiedata_v2.xyz");

    /// <summary>The sections by name, read from the file on first use.</summary>
    public static Dictionary<string, CookieData> Data => Current.Data ??= Load();

    /// <summary>Selects a player's own section.</summary>
    public static void UsePrivateData(string playerId)
    {
        Data.TryAdd(playerId, new());
        Current.PrivateKey = playerId;
    }

    public static void UsePublicData() => Current.PrivateKey = null;

    public static void DeletePublic() => Data[PublicKey] = new();

    public static void DeleteAll()
    {
        File.Delete(FilePath);
        Current.Data = new() { [PublicKey] = new() };
    }

    public static void DeleteKey(string key, Site site = Site.Smart)
    {
        foreach (var section in Sections(site)) section.Remove(key);
    }

    public static int GetInt(string key, int defaultValue = 0, Site site = Site.Smart) =>
        Get(section => section.I32DB, key, defaultValue, site);

    public static double GetDouble(string key, double defaultValue = 0, Site site = Site.Smart) =>
        Get(section => section.F64DB, key, defaultValue, site);

    public static float GetFloat(string key, float defaultValue = 0, Site site = Site.Smart) =>
        (float)GetDouble(key, defaultValue, site);

    public static string GetString(string key, string defaultValue = "", Site site = Site.Smart) =>
        Get(section => section.StrDB, key, defaultValue, site);

    public static bool HasKey(string key, Site site = Site.Smart) => Sections(site).Any(section => section.Has(key));

    // In memory only, until the next Save.
    public static void SetInt(string key, int value, Site site = Site.Smart) => Sections(site).First().I32DB[key] = value;
    public static void SetDouble(string key, double value, Site site = Site.Smart) => Sections(site).First().F64DB[key] = value;
    public static void SetFloat(string key, float value, Site site = Site.Smart) => SetDouble(key, value, site);
    public static void SetString(string key, string value, Site site = Site.Smart) => Sections(site).First().StrDB[key] = value;

    /// <summary>A save that fails costs a log line: whoever remembers a seen mark goes on with what matters.</summary>
    public static void Save()
    {
        var sealedData = AES.Encrypt(JsonSerializer.Serialize(Data), PassPhrase());
        _ = WholeFile.HandOver(FilePath, "local store", Encoding.ASCII.GetBytes(sealedData));
    }

    private static T Get<T>(Func<CookieData, Dictionary<string, T>> kind, string key, T defaultValue, Site site)
    {
        foreach (var section in Sections(site))
        {
            if (kind(section).TryGetValue(key, out var value)) return value;
        }
        return defaultValue;
    }

    /// <summary>Where a value is looked for, in order; it is written to the first.</summary>
    private static IEnumerable<CookieData> Sections(Site site)
    {
        if (site == Site.Smart && PlayersSection is { } own) yield return own;
        yield return Data[PublicKey];
    }

    private static CookieData? PlayersSection =>
        Current.PrivateKey is { } player ? Data.GetValueOrDefault(player) : null;

    private static Dictionary<string, CookieData> Load()
    {
        var data = WholeFile.ReadOrForget(FilePath, "local store", Read) ?? [];
        data.TryAdd(PublicKey, new());
        return data;

        static Dictionary<string, CookieData>? Read(byte[] content)
        {
            var plain = AES.Decrypt(Encoding.ASCII.GetString(content), PassPhrase());
            return JsonSerializer.Deserialize<Dictionary<string, CookieData>>(plain);
        }
    }

    /// <summary>The file's key: a setting of this device, made when it is first asked for.</summary>
    private static string PassPhrase()
    {
        const string setting = "LOCAL_STORE_KEY";
        var preferences = World.Current.Device.Preferences;
        if (preferences.Text(setting) is { Length: > 0 } known) return known;
        var made = Guid.NewGuid().ToString().ToUpperInvariant();
        preferences.Set(setting, made);
        preferences.Save();
        return made;
    }
}
