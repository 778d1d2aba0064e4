using Vantor.LocalResponse;
using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>An attack as its target felt it, all hits together.</summary>
internal record struct Struck(Fighter By, Fighter Who, int Hits, int HpLost);

/// <summary>
/// The battlefield while one request is carried out: what can happen to the player and the monsters.
/// Effects, buffs and snacks are made of these operations; each tells the client what it changed.
/// </summary>
internal sealed class Fight
{
    /// <summary>Attacks and deaths to which nobody has reacted yet.</summary>
    private readonly List<Struck> _struck = [];
    private readonly List<Fighter> _fallen = [];

    /// <summary>The places from which a monster has gone in this request.</summary>
    private readonly HashSet<int> _emptied = [];

    /// <summary>Monsters that should have died, and will stand up again as another one.</summary>
    private readonly HashSet<Fighter> _enduring = [];

    public Fight(BattleState state, BattleBook book, bool isSilent)
    {
        State = state;
        Book = book;
        Show = new(state, book, isSilent);
        Cards = new(this);
        Ground = new(state.Setup.Stage.Type, state.Setup.MonsterAttackPercent, state.Setup.EquipmentOptions);
    }

    public BattleState State { get; }
    public BattleBook Book { get; }
    public Replay Show { get; }
    public Piles Cards { get; }
    public BattleGround Ground { get; }
    public Dice Dice => State.Dice;
    public Fighter Player => State.Player;

    /// <summary>The card that is being played, for whoever minds its kind.</summary>
    public CardRule? CardInPlay { get; set; }

    /// <summary>The monsters are acting. What they put on the player now has to outlast its next turn start.</summary>
    public bool IsMonstersTurn { get; set; }

    public Combatant View(Fighter who) => who.IsPlayer
        ? new(who.Buffs, State.Snacks)
        : new(who.Buffs, [], Book.Monster(who.MonsterId)?.Row.Species ?? "");

    public int MonsterHit(int damage, Fighter monster) =>
        BattleHits.Monster(damage, View(monster), View(Player), Ground, Book.Numbers);

    /// <summary>A hit of an attack: the shield takes what it can, and the target may answer when the attack is over.</summary>
    public void Strike(Fighter by, Fighter who, int damage, string fx)
    {
        damage = who.Has(BuffId.Immortal) ? 0 : Math.Clamp(damage, 0, BattleHits.Most);
        if (by.IsPlayer) State.StrongestHit = Math.Max(State.StrongestHit, damage);

        var (shield, hp) = BattleAmounts.Split(damage, who.Shield);
        if (shield > 0) Change(who, BuffId.Defence, -shield);
        var lost = Wound(who, hp, shield, by.Index, fx);

        var known = _struck.FindIndex(struck => struck.Who == who);
        if (known < 0)
        {
            _struck.Add(new(by, who, 1, lost));
            return;
        }
        var before = _struck[known];
        _struck[known] = before with { Hits = before.Hits + 1, HpLost = before.HpLost + lost };
    }

    /// <summary>Damage that no shield stops.</summary>
    public void Hurt(Fighter who, int amount, int by, string fx)
    {
        if (!who.IsAlive) return;

        var hp = who.Has(BuffId.Immortal) ? 0 : Math.Min(amount, BattleHits.Most);
        Wound(who, hp, shieldLost: 0, by, fx);
    }

    /// <summary>A price in HP, which nothing softens.</summary>
    public void Pay(Fighter who, int amount, string fx = Replay.HitFx)
    {
        if (who.IsAlive) Wound(who, Math.Min(amount, BattleHits.Most), shieldLost: 0, who.Index, fx);
    }

    public void Slay(Fighter who, int by) =>
        Wound(who, who.Hp, shieldLost: 0, by, Replay.HitFx, isInstantKill: true);

    /// <returns>the HP that it has cost</returns>
    private int Wound(Fighter who, int hp, int shieldLost, int by, string fx, bool isInstantKill = false)
    {
        var left = Math.Max(0, who.Hp - hp);

        // The client lets whoever shows 0 HP die, so the one that will stand up again keeps a last point until then.
        if (left == 0 && who.Buffs.TryGetValue(BuffId.Endure, out var endure) && Book.Monster(endure.AdditionalValue) != null)
        {
            left = 1;
            _enduring.Add(who);
        }

        var lost = who.Hp - left;
        who.Hp = left;
        who.HpLost += lost;
        Show.Hp(who, -hp, shieldLost, by, fx, isInstantKill && left == 0);
        if (left == 0) Fall(who);
        return lost;
    }

    private void Fall(Fighter who)
    {
        if (who.IsPlayer)
        {
            State.Phase = BattlePhase.Ended;
            Show.Close();
            return;
        }
        Leave(who);
        State.Defeated++;
        _fallen.Add(who);
    }

    private void Leave(Fighter monster)
    {
        State.Monsters.Remove(monster);
        _emptied.Add(monster.Index);
    }

    public void Heal(Fighter who, int amount, string fx = Replay.HealFx)
    {
        amount = Math.Min(amount, who.MaxHp - who.Hp);
        if (!who.IsAlive || amount <= 0) return;

        who.Hp += amount;
        Show.Hp(who, amount, shieldLost: 0, who.Index, fx);
    }

    /// <summary>A shield, of which the gainer's own buffs may take some off.</summary>
    /// <param name="cardKind">of the card that gives it</param>
    public void Shield(Fighter who, int amount, int? cardKind = null) =>
        Change(who, BuffId.Defence, BattleAmounts.ShieldGain(amount, View(who), cardKind, Book.Numbers));

    /// <summary>Gives a buff, unless the one it is meant for stops it.</summary>
    public void Give(Fighter who, BuffId id, int count, string extra = "", string extra2 = "")
    {
        if (!who.IsAlive || count == 0) return;
        if (Book.Numbers.IsBad(id, count) && who.Buffs.TryGetValue(BuffId.Immune, out var immune))
        {
            Show.Notice(who, immune);
            Change(who, BuffId.Immune, -1);
            return;
        }

        Change(who, id, count);
        if (!who.Buffs.TryGetValue(id, out var buff)) return;
        if (extra.Length > 0) buff.AdditionalValue = extra;
        if (extra2.Length > 0) buff.AdditionalValue2 = extra2;
    }

    /// <summary>
    /// Counts a buff up or down, also for a holder who is immune to it. One that has run out is gone; only strength may be
    /// below 0, and a limit of cards stays when it is used up.
    /// </summary>
    public void Change(Fighter who, BuffId id, int by)
    {
        if (by == 0) return;

        who.IsChanged = true;
        if (!who.Buffs.TryGetValue(id, out var buff))
        {
            bool isFirstTurn = IsMonstersTurn && who.IsPlayer && Buffs.NeedsFirstTurn(Book.Buff(id));
            buff = new() { BuffId = id, isFirstTurn = isFirstTurn };
            who.Buffs.Add(id, buff);
        }
        buff.TurnCount = Math.Clamp(buff.TurnCount + by, -BattleHits.Most, BattleHits.Most);

        bool isUsedUp = buff.TurnCount == 0 && id != BuffId.FocusTarget;
        bool isTooLow = buff.TurnCount < 0 && id != BuffId.Power;
        if (isUsedUp || isTooLow) who.Buffs.Remove(id);
    }

    public void Remove(Fighter who, BuffId id) => who.IsChanged |= who.Buffs.Remove(id);

    /// <summary>Tells the client whose buffs and shields have changed since it last heard of them.</summary>
    public void ShowChanges(int by)
    {
        ShowChange(Player);
        foreach (var monster in State.Monsters) ShowChange(monster);

        void ShowChange(Fighter who)
        {
            if (who.IsChanged) Show.Buffs(who, by);
            who.IsChanged = false;
        }
    }

    /// <summary>After an action: those who were hit answer, the fallen leave something behind, and others change their minds.</summary>
    public void React()
    {
        Show.EndAction();
        while (!State.IsOver && _struck.Count + _fallen.Count > 0)
        {
            Struck[] struck = [.. _struck];
            Fighter[] fallen = [.. _fallen];
            _struck.Clear();
            _fallen.Clear();

            foreach (var hit in struck)
            {
                Buffs.WhenStruck(this, hit);
                Snacks.AfterAttack(this, hit);
            }
            foreach (var monster in fallen)
            {
                Buffs.WhenFallen(this, monster);
                Snacks.AfterKill(this);
            }
            Show.EndAction();
        }
        if (State.IsOver || WinIfAlone()) return;

        foreach (var monster in State.Monsters.ToArray()) Transform(monster);
        foreach (var monster in State.Monsters.ToArray())
        {
            if (HasLostLeader(monster)) RunAway(monster);
        }
        if (WinIfAlone()) return;

        ShowChanges(by: 0);
        if (IsMonstersTurn) return;
        foreach (var monster in State.Monsters) Monsters.ChangeMind(this, monster);
    }

    private bool HasLostLeader(Fighter monster) =>
        monster.Buffs.TryGetValue(BuffId.Minion, out var minion)
        && !State.Monsters.Exists(other => other.MonsterId == minion.AdditionalValue);

    /// <summary>Ends the battle when the last monster is gone. What is left to do is done at once, since nothing may follow.</summary>
    /// <returns>whether the battle is over, however it ended</returns>
    public bool WinIfAlone()
    {
        if (State.IsOver) return true;
        if (State.Monsters.Count > 0) return false;

        foreach (var hit in _struck) Buffs.WhenStruck(this, hit);
        foreach (var _ in _fallen) Snacks.AfterKill(this);
        Snacks.AfterVictory(this);
        State.Phase = BattlePhase.Won;
        Show.EndAction();
        Show.Close();
        return true;
    }

    /// <summary>Some monsters turn into others, when they have fallen or have little HP left.</summary>
    private void Transform(Fighter monster)
    {
        if (_enduring.Remove(monster))
        {
            var endure = monster.Buffs[BuffId.Endure];
            Show.Notice(monster, endure);
            Replace(monster, endure.AdditionalValue, [monster.Index]);
        }
        else if (monster.Buffs.TryGetValue(BuffId.RideOff, out var ride) && monster.HpPercent <= ride.TurnCount)
        {
            Show.Notice(monster, ride);
            Replace(monster, ride.AdditionalValue, [monster.Index]);
        }
        else if (monster.Buffs.TryGetValue(BuffId.Split1, out var split) && monster.HpPercent <= split.TurnCount)
        {
            Show.Notice(monster, split);
            var places = FreePlaces().Prepend(monster.Index).Take(DslUtil.Number(split.AdditionalValue2)).ToArray();
            Replace(monster, split.AdditionalValue, places, monster.Hp);
        }
    }

    /// <param name="sharedHp">HP that the new ones share; without it they come with their own</param>
    private void Replace(Fighter old, string monsterId, int[] places, int? sharedHp = null)
    {
        if (places.Length == 0 || Book.Monster(monsterId) is not { } rule) return;

        State.Monsters.Remove(old);
        var arrivals = places.Select(place => Monsters.Create(this, rule, place)).ToArray();
        foreach (var monster in arrivals)
        {
            if (sharedHp is { } hp) monster.Hp = Math.Clamp(hp / places.Length, 1, monster.MaxHp);
            Join(monster);
        }
        Show.Add(new ReplaceMonster
        {
            MonsterSetMap = arrivals.ToDictionary(monster => monster.Index, Show.Player),
            triggerPlayerIndex = old.Index,
        });

        if (IsMonstersTurn) return;
        foreach (var monster in arrivals) Monsters.MakePlan(this, monster);
    }

    /// <summary>Calls a monster into a free place; without one it stays away.</summary>
    public void Muster(Fighter by, string monsterId)
    {
        var place = FreePlaces().FirstOrDefault();
        if (place == 0 || Book.Monster(monsterId) is not { } rule) return;

        var monster = Monsters.Create(this, rule, place);
        Join(monster);
        Show.Add(new MusterMonster { musterMonster = Show.Player(monster), triggerPlayerIndex = by.Index });
    }

    public void RunAway(Fighter monster)
    {
        Leave(monster);
        Show.Add(new RunAwayMonster { runAwayIndex = monster.Index, triggerPlayerIndex = monster.Index });
    }

    private void Join(Fighter monster)
    {
        monster.IsChanged = false;
        State.Monsters.Add(monster);
        State.Monsters.Sort((a, b) => a.Index - b.Index);
    }

    /// <summary>Not where somebody has just fallen: the client still shows that one die.</summary>
    private IEnumerable<int> FreePlaces() => Enumerable.Range(1, 3)
        .Where(place => !_emptied.Contains(place))
        .Where(place => !State.Monsters.Exists(monster => monster.Index == place));
}
