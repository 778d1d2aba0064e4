using System.Collections.Concurrent;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>The players' files. A file is read for every request, so an edited one counts at once.</summary>
public sealed class PlayerStore
{
    // Requests come one after the other, with a few beside them.
    private const int AnswersKept = 4;
    private static readonly JsonSerializerOptions Json = new(MessageJson.Options) { WriteIndented = true };

    private readonly string _folder;
    private readonly NewPlayer _newPlayer;
    private readonly ServerClock _clock;
    private readonly ConcurrentDictionary<long, SemaphoreSlim> _locks = [];
    private readonly Dictionary<(string Provider, string Uid), long> _ids = [];
    private readonly List<long> _all = [];
    private readonly HashSet<long> _unreadable = [];
    private readonly ConcurrentDictionary<string, long> _names = new(StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<string, long> _addresses = new(StringComparer.OrdinalIgnoreCase);
    private long _lastId = 1000;

    public PlayerStore(string folder, NewPlayer newPlayer, ServerClock clock)
    {
        _folder = folder;
        _newPlayer = newPlayer;
        _clock = clock;
        Directory.CreateDirectory(folder);

        // Also those of whom only the copy is left.
        var found = Directory.EnumerateFiles(folder, "*.json*").Select(IdOf).Where(id => id > 0);
        foreach (var id in found.Distinct().Order())
        {
            _lastId = Math.Max(_lastId, id);
            Meet(id);
        }
    }

    /// <summary>0 for a file that is no player's.</summary>
    private static long IdOf(string path) => long.TryParse(Path.GetFileName(path).Split('.')[0], out var id) ? id : 0;

    public IReadOnlyCollection<long> All
    {
        get { lock (_ids) return [.. _all]; }
    }

    /// <summary>The player who signs in there by that name; a new one at the first time.</summary>
    public long FindOrCreate(string provider, string uid, out bool isNew)
    {
        lock (_ids)
        {
            isNew = false;
            if (_ids.TryGetValue((provider, uid), out var id)) return id;

            // A file that can't be read may be theirs: whoever begins anew now would not come back to it.
            // It may have been mended since.
            foreach (var lost in _unreadable.ToList()) Meet(lost);
            if (_ids.TryGetValue((provider, uid), out id)) return id;
            Refusal.Unless(_unreadable.Count == 0, ResultCode.DataError);

            var player = _newPlayer.Create(_lastId + 1, _clock.Now);
            player.Account.Providers.Add(new() { ProviderId = provider, ProviderUid = uid });
            // Somebody may have chosen the name that was meant for this one.
            while (!TakeName(player.Info.NickName, player.Account.Id)) player.Info.NickName += "0";
            WholeFile.Write(PathOf(player.Account.Id), JsonSerializer.SerializeToUtf8Bytes(player, Json));

            // Only now: had the file not been written, the next try would take the same number.
            _lastId = player.Account.Id;
            _all.Add(_lastId);
            _ids[(provider, uid)] = _lastId;
            isNew = true;
            return _lastId;
        }
    }

    /// <summary>Learns who that is: the ways to sign in, the name, the address.</summary>
    private void Meet(long id)
    {
        _unreadable.Remove(id);
        Player? player;
        try { player = Read(id)?.Player; }
        catch (UnreadableFileException error)
        {
            Log.Error(
                $"{error.Message} Nobody new is let in, as it may be theirs: mend the file, or take it out of the folder.");
            _unreadable.Add(id);
            return;
        }
        if (player == null) return;

        foreach (var way in player.Account.Providers)
        {
            var key = (way.ProviderId, way.ProviderUid);
            if (!_ids.TryAdd(key, id) && _ids[key] != id)
                Log.Warning($"{_ids[key]}.json and {id}.json belong to the same player. The older one is played.");
        }
        if (_ids.ContainsValue(id) && !_all.Contains(id)) _all.Add(id);
        _names.TryAdd(player.Info.NickName, id);

        var letters = player.Events.Where(held => held.EventType == GameEventType.Email);
        foreach (var letter in letters) _addresses.TryAdd(letter.ValueString1, id);
    }

    /// <summary>Forgets a player for good: the ways to sign in, the name and the address are free again.</summary>
    public void Delete(long id)
    {
        lock (_ids)
        {
            WholeFile.Delete(PathOf(id));
            Forget(id);
        }
    }

    /// <summary>The opposite of <see cref="Meet"/>.</summary>
    private void Forget(long id)
    {
        _all.Remove(id);
        foreach (var way in _ids.Where(known => known.Value == id).Select(known => known.Key).ToList()) _ids.Remove(way);
        foreach (var name in _names.Where(known => known.Value == id).ToList()) _names.TryRemove(name);
        foreach (var address in _addresses.Where(known => known.Value == id).ToList()) _addresses.TryRemove(address);
    }

    /// <summary>Lets one more sign-in lead to a player; false when it leads to somebody already.</summary>
    public bool TryLink(string provider, string uid, long id)
    {
        lock (_ids) return _ids.TryAdd((provider, uid), id);
    }

    public bool IsNameFree(string nickname, long forWhom) => !_names.TryGetValue(nickname, out var owner) || owner == forWhom;

    /// <summary>Reserves a name; false when somebody else has it.</summary>
    public bool TakeName(string nickname, long forWhom) => _names.GetOrAdd(nickname, forWhom) == forWhom;

    public void LeaveName(string nickname, long whose) => _names.TryRemove(new(nickname, whose));

    /// <summary>The same for an e-mail address.</summary>
    public bool TakeAddress(string address, long forWhom) => _addresses.GetOrAdd(address, forWhom) == forWhom;
    public void LeaveAddress(string address) => _addresses.TryRemove(address, out _);

    public bool Exists(long id) => WholeFile.Exists(PathOf(id));

    /// <summary>Lets an action read and change a player. Nothing is stored when it throws.</summary>
    public Task<T> Use<T>(long id, Func<Player, T> action) => Use(id, action, remember: null);

    /// <summary>The same for a request, which is carried out once: asked again with its key, it gets the answer that was lost.</summary>
    /// <param name="check">refuses whoever may not have either</param>
    public Task<ResponseHeader> Answer(long id, string? key, Action<Player> check, Func<Player, ResponseHeader> action)
    {
        return Use(id, CarryOutOnce, key == null ? null : Remember);

        ResponseHeader CarryOutOnce(Player player)
        {
            check(player);
            var lost = key == null ? null : player.GivenAnswers.Find(given => given.Key == key);
            return lost == null ? action(player) : new AnswerAgain(lost.Text);
        }

        void Remember(Player player, ResponseHeader answer)
        {
            var given = player.GivenAnswers;
            if (given.Count >= AnswersKept) given.RemoveAt(0);

            // Heart-beats go on while a player is asked whether to try again: they push out no answer that he still lacks.
            bool isHeartBeat = answer is CommonResponse { responseList: [LocalResponse.HeartBeat, ..] };
            given.Insert(isHeartBeat ? 0 : given.Count, new(key, MessageJson.Write(answer)));
        }
    }

    private async Task<T> Use<T>(long id, Func<Player, T> action, Action<Player, T>? remember)
    {
        var turn = _locks.GetOrAdd(id, _ => new(1));
        await turn.WaitAsync();
        try
        {
            var (before, player) = Read(id) ?? throw new Refusal(ResultCode.NotFoundUser);
            player.Now = _clock.Now;
            player.Others = count => Some(count, except: id, choose: all => all - 1);
            var result = action(player);

            var after = JsonSerializer.SerializeToUtf8Bytes(player, Json);
            if (after.AsSpan().SequenceEqual(before)) return result;

            if (remember != null)
            {
                remember(player, result);
                after = JsonSerializer.SerializeToUtf8Bytes(player, Json);
            }

            Save(id, after);
            return result;
        }
        finally
        {
            turn.Release();
        }
    }

    private void Save(long id, byte[] text)
    {
        try { WholeFile.Write(PathOf(id), text); }
        catch (IOException)
        {
            // A name or an address that was not saved with its owner is not taken, nor is the old one given up.
            lock (_ids)
            {
                Forget(id);
                Meet(id);
            }
            throw;
        }
    }

    /// <summary>Some players as they are now, to look at. What is changed in them is lost.</summary>
    /// <param name="choose">is asked for each: given how many players there are, it says which of them to take</param>
    public IEnumerable<Player> Some(int count, long except, Func<int, int> choose)
    {
        var met = new HashSet<long> { except };
        for (var n = 0; n < count; n++)
        {
            if (FindAnother(met, choose) is not { } id) yield break;
            if (Look(id) is { } player) yield return player;
        }
    }

    private long? FindAnother(HashSet<long> met, Func<int, int> choose)
    {
        lock (_ids)
        {
            if (_all.Count == 0) return null;

            // Who has been met already is passed over for whoever came before; before the first comes the last.
            var index = choose(_all.Count);
            for (var tries = 0; tries < _all.Count; tries++)
            {
                if (met.Add(_all[index])) return _all[index];
                index = index > 0 ? index - 1 : _all.Count - 1;
            }
            return null;
        }
    }

    /// <summary>Files are swapped whole, so a reader needs no turn. One that is damaged is its owner's concern.</summary>
    private Player? Look(long id)
    {
        try { return JsonSerializer.Deserialize<Player>(File.ReadAllBytes(PathOf(id)), Json); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException) { return null; }
    }

    /// <summary>The first reading and writing of a player takes long; better now than when somebody waits.</summary>
    public void WarmUp()
    {
        var text = JsonSerializer.SerializeToUtf8Bytes(_newPlayer.Create(0, _clock.Now), Json);
        JsonSerializer.Deserialize<Player>(text, Json);
    }

    private string PathOf(long id) => Path.Combine(_folder, $"{id}.json");

    private sealed record Stored(byte[] Text, Player Player);

    private Stored? Read(long id) => WholeFile.Read(PathOf(id), "a player", text =>
    {
        var player = JsonSerializer.Deserialize<Player>(text, Json);
        return player?.Account.Id == id ? new Stored(text, player) : null;
    });
}
