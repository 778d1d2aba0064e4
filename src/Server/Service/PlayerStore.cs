using System.Collections.Concurrent;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>The players' files. A file is read for every request, so an edited one counts at once.</summary>
public sealed class PlayerStore
{
    private static readonly JsonSerializerOptions Json = new(MessageJson.Options) { WriteIndented = true };

    private readonly string _folder;
    private readonly NewPlayer _newPlayer;
    private readonly ServerClock _clock;
    private readonly ConcurrentDictionary<long, SemaphoreSlim> _locks = [];
    private readonly Dictionary<(string Provider, string Uid), long> _ids = [];
    private readonly ConcurrentDictionary<string, long> _names = new(StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<string, long> _addresses = new(StringComparer.OrdinalIgnoreCase);
    private long _lastId = 1000;

    public PlayerStore(string folder, NewPlayer newPlayer, ServerClock clock)
    {
        (_folder, _newPlayer, _clock) = (folder, newPlayer, clock);
        Directory.CreateDirectory(folder);
        foreach (var path in Directory.EnumerateFiles(folder, "*.json"))
        {
            if (!long.TryParse(Path.GetFileNameWithoutExtension(path), out var id)) continue;
            _lastId = Math.Max(_lastId, id);
            try
            {
                var player = JsonSerializer.Deserialize<Player>(File.ReadAllBytes(path), Json)!;
                foreach (var provider in player.Account.Providers) _ids[(provider.ProviderId, provider.ProviderUid)] = id;
                _names.TryAdd(player.Info.NickName, id);
                foreach (var letter in player.Events.Where(held => held.EventType == GameEventType.Email)) _addresses.TryAdd(letter.ValueString1, id);
            }
            catch (JsonException error) { Log.Error($"{Path.GetFileName(path)} cannot be read: {error.Message}"); }
        }
    }

    public IReadOnlyCollection<long> All { get { lock (_ids) return [.. _ids.Values.Distinct()]; } }

    /// <summary>The player who signs in there by that name; a new one at the first time.</summary>
    public long FindOrCreate(string provider, string uid, out bool isNew)
    {
        lock (_ids)
        {
            isNew = !_ids.TryGetValue((provider, uid), out var id);
            if (!isNew) return id;
            var player = _newPlayer.Create(++_lastId, _clock.Now);
            player.Account.Providers.Add(new() { ProviderId = provider, ProviderUid = uid });
            Write(player.Account.Id, JsonSerializer.SerializeToUtf8Bytes(player, Json));
            return _ids[(provider, uid)] = player.Account.Id;
        }
    }

    /// <summary>Forgets a player for good: the ways to sign in and the name are free again.</summary>
    public void Delete(long id)
    {
        lock (_ids)
        {
            File.Delete(PathOf(id));
            foreach (var way in _ids.Where(known => known.Value == id).Select(known => known.Key).ToList()) _ids.Remove(way);
            foreach (var name in _names.Where(known => known.Value == id).ToList()) _names.TryRemove(name);
        }
    }

    /// <summary>Lets one more sign-in lead to a player; false when it leads to somebody already.</summary>
    public bool TryLink(string provider, string uid, long id) { lock (_ids) return _ids.TryAdd((provider, uid), id); }

    public bool IsNameFree(string nickname, long forWhom) => !_names.TryGetValue(nickname, out var owner) || owner == forWhom;

    /// <summary>Reserves a name; false when somebody else has it.</summary>
    public bool TakeName(string nickname, long forWhom) => _names.GetOrAdd(nickname, forWhom) == forWhom;

    /// <summary>The same for an e-mail address.</summary>
    public bool TakeAddress(string address, long forWhom) => _addresses.GetOrAdd(address, forWhom) == forWhom;
    public void LeaveAddress(string address) => _addresses.TryRemove(address, out _);

    public bool Exists(long id) => File.Exists(PathOf(id));

    /// <summary>Lets an action read and change a player. Nothing is stored when it throws.</summary>
    public async Task<T> Use<T>(long id, Func<Player, T> action)
    {
        var one = _locks.GetOrAdd(id, _ => new(1));
        await one.WaitAsync();
        try
        {
            var before = await File.ReadAllBytesAsync(PathOf(id));
            var player = JsonSerializer.Deserialize<Player>(before, Json)!;
            player.Now = _clock.Now;
            var result = action(player);
            var after = JsonSerializer.SerializeToUtf8Bytes(player, Json);
            if (!after.AsSpan().SequenceEqual(before)) Write(id, after);
            return result;
        }
        finally
        {
            one.Release();
        }
    }

    /// <summary>Some players as they are now, to look at. What is changed in them is lost.</summary>
    public IEnumerable<Player> Some(int count, long except, Func<int, int> random)
    {
        var others = All.Where(id => id != except).ToList();
        for (; count > 0 && others.Count > 0; count--)
        {
            int i = random(others.Count);
            // Files are swapped whole, so a reader needs no turn.
            if (File.Exists(PathOf(others[i]))) yield return JsonSerializer.Deserialize<Player>(File.ReadAllBytes(PathOf(others[i])), Json)!;
            others.RemoveAt(i);
        }
    }

    /// <summary>The first reading and writing of a player takes long; better now than when somebody waits.</summary>
    public void WarmUp() => JsonSerializer.Deserialize<Player>(JsonSerializer.SerializeToUtf8Bytes(_newPlayer.Create(0, _clock.Now), Json), Json);

    private string PathOf(long id) => Path.Combine(_folder, $"{id}.json");

    /// <summary>Beside the old file and then in its place, so that a kill at any moment leaves one of the two whole.</summary>
    private void Write(long id, byte[] content)
    {
        var path = PathOf(id);
        File.WriteAllBytes(path + ".new", content);
        File.Move(path + ".new", path, overwrite: true);
    }
}
