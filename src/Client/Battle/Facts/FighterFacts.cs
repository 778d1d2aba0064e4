namespace Vantor.Client;

/// <summary>The hero (index 0) or a monster (1 to 3), as far as the player has been shown them.</summary>
public sealed class FighterFacts
{
    private const int MostIntentions = 2;

    public int Index { get; }
    /// <summary>The place on the field, from 1; cards name their target by it.</summary>
    public int Pivot { get; }
    public string MonsterId { get; } = "";
    /// <summary>The monster's row; none for the hero.</summary>
    public MonsterData? Row { get; }

    public int Hp { get; private set; }
    public int MaxHp { get; private set; }
    /// <summary>HP lost in this battle; some cards count them.</summary>
    public int HpLost { get; private set; }
    public bool IsDead { get; private set; }
    public int Attack { get; set; }
    public int Defence { get; }
    public Dictionary<BuffId, BuffInfo> Buffs { get; private set; } = [];
    /// <summary>A monster that startles easily has had enough: no further card can be aimed at it.</summary>
    public bool IsStartled { get; set; }
    public List<UserInstanceBuffInfo> Snacks { get; } = [];

    /// <summary>What the monster has announced: its effects, and the signs that stand for them.</summary>
    public List<SkillEffect> Plan { get; private set; } = [];
    public IntentionData?[] Intentions { get; private set; } = new IntentionData?[MostIntentions];
    /// <summary>What it will do as things stand now:
    /// a dizzy monster nothing, and one that has announced nothing waits.</summary>
    public List<IntentionData> Signs
    {
        get
        {
            if (Has(BuffId.Stun)) return Sign("기절");
            var announced = Intentions.OfType<IntentionData>().ToList();
            return announced.Count > 0 ? announced : Sign("의도대기");

            static List<IntentionData> Sign(string id) => Table.Get<TableIntention>().GetData(id) is { } sign ? [sign] : [];
        }
    }

    /// <summary>The text key of what it says when it acts.</summary>
    public string Script { get; private set; } = "";
    public bool IsPlanSpecial { get; private set; }

    public FighterFacts() { }

    public FighterFacts(IngamePlayer told)
    {
        Index = told._Index;
        Pivot = told._Pivot;
        MonsterId = told._MonsterId;
        Row = MonsterId.Length > 0 ? util.GetMonster(MonsterId) : null;

        Hp = told._CurHP;
        MaxHp = told._MaxHP;
        HpLost = told._TotalDamageinBattle;
        Attack = told._AtkValue;
        Defence = told._defenceValue;
        Buffs = told._BuffMap;
        Snacks = told._UserInstanceBuffList;
    }

    public bool IsMonster => Index != 0;
    public bool IsBoss => Row?.Type == MonsterType.Boss;
    public int Shield => Count(BuffId.Defence);
    public Combatant AsCombatant => new(Buffs, Snacks, Row?.Species ?? "");

    public bool Has(BuffId id) => Buffs.ContainsKey(id);
    public int Count(BuffId id) => Buffs.TryGetValue(id, out var buff) ? buff.TurnCount : 0;

    public void Take(LocalResponse.ChangeHP e)
    {
        IsDead = e.curHP < 1 || e.isInstanceKill;
        Hp = IsDead ? 0 : e.curHP;
        MaxHp = e.maxHP;
        if (!IsMonster) HpLost = e.targetTotalDamageinBattle;

        // The buffs follow after the last hit, but each hit is seen to wear the shield down.
        if (e.defenceDamage <= 0 || !Buffs.TryGetValue(BuffId.Defence, out var shield)) return;
        shield.TurnCount -= e.defenceDamage;
        if (shield.TurnCount <= 0) Buffs.Remove(BuffId.Defence);
    }

    public void Take(LocalResponse.RefreshBuff e)
    {
        Buffs = e.buffMap;
        IsStartled &= Has(BuffId.Suprise);
    }

    /// <summary>An announcement without intentions changes only what the signs stand for.</summary>
    public void Take(LocalResponse.NoticeEnemyBehaviour e)
    {
        if (e.EffectList == null) return;
        Plan = e.EffectList;
        IsPlanSpecial = e.isSpecial;
        Script = e.Script;
        if (e.Intention.Length == 0) return;

        HideIntentions();
        foreach (var (i, id) in IntentionData.Ids(e.Intention).Take(MostIntentions).Index())
        {
            Intentions[i] = Table.Get<TableIntention>().GetData(id);
        }
    }

    /// <summary>A monster that acts has nothing announced any more.</summary>
    public void HideIntentions() => Intentions = new IntentionData?[MostIntentions];

    public bool Announces(string kind) =>
        TypesUtil.FromDescription<IntentionType>(kind) is { } wanted
        && Intentions.Any(intention => intention?.Is(wanted) == true);
}
