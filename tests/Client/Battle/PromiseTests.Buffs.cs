using Vantor.Model;
using Vantor.Server.Battles;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client.Tests;

// Buffs and snacks: each is held, and what its words say is looked for in this turn and in those after it.
public sealed partial class PromiseTests
{
    private Fight Now(Battle battle) => new(battle.State, _book, isSilent: true);
    private static Fighter Monster(Battle battle) => battle.State.Monsters[0];

    /// <summary>The monsters give a buff to the player, whose next turn begins.</summary>
    private Battle Cursed(string buff, int count)
    {
        var battle = Begin();
        Rest(battle, Curse);
        return battle;

        void Curse()
        {
            var fight = new Fight(battle.State, _book, isSilent: true) { IsMonstersTurn = true };
            fight.Give(battle.State.Player, TypesUtil.FromDescription<BuffId>(buff)!.Value, count);
        }
    }

    /// <summary>A round in which the monsters only wait.</summary>
    private static List<ResponseHeader> Rest(Battle battle, Action? meanwhile = null)
    {
        foreach (var monster in battle.State.Monsters)
        {
            monster.Plan = null;
            monster.PlanIsSpecial = false;
        }
        var told = battle.TurnEnd();
        meanwhile?.Invoke();
        return [.. told, .. battle.GiveTurn()];
    }

    /// <summary>Something looked at now and in the next turns.</summary>
    private static string Turns(Battle battle, int turns, Func<Battle, int> look)
    {
        var seen = new List<int> { look(battle) };
        while (seen.Count < turns)
        {
            Rest(battle);
            seen.Add(look(battle));
        }
        return string.Join(' ', seen);
    }

    /// <summary>HP that one loses in each of the next rounds.</summary>
    private static string Rounds(Battle battle, int rounds, Func<Battle, Fighter> who)
    {
        var lost = new List<int>();
        while (lost.Count < rounds)
        {
            int before = who(battle).Hp;
            Rest(battle);
            lost.Add(before - who(battle).Hp);
        }
        return string.Join(' ', lost);
    }

    private int HeroHit(Battle battle)
    {
        var fight = Now(battle);
        return BattleHits.Card(100, default, fight.View(fight.Player), fight.View(Monster(battle)), fight.Ground, _book.Numbers);
    }

    private int ShieldGain(Battle battle) => BattleAmounts.ShieldGain(100, Now(battle).View(battle.State.Player), 1, _book.Numbers);
    private int MonsterHit(Battle battle) => Now(battle).MonsterHit(100, Monster(battle));

    private int CanPlay(Battle battle, string card)
    {
        Now(battle).Cards.AddToHand(card, 1);
        return battle.UseSkillCard(battle.State.Hand[^1].InstanceId, Place)[0] is Answer.UseSkillCard ? 1 : 0;
    }

    /// <summary>What a strike of 10 takes from the one who holds the buff, and what came of it.</summary>
    private T Struck<T>(Battle battle, Func<Battle, T> look, bool byHero = true)
    {
        var fight = Now(battle);
        if (byHero) fight.Strike(battle.State.Player, Monster(battle), 10, "");
        else fight.Strike(Monster(battle), battle.State.Player, 10, "");
        fight.React();
        return look(battle);
    }

    private T Felled<T>(string buff, Func<Battle, T> look)
    {
        var battle = Begin("capling capling", monster: buff);
        var fight = Now(battle);
        fight.Slay(Monster(battle), 0);
        fight.React();
        return look(battle);
    }

    private string Played(string buff, Func<Battle, int> look)
    {
        var battle = Begin(monster: buff);
        battle.UseSkillCard(battle.State.Hand[0].InstanceId, Place);
        return $"{look(battle)}";
    }

    /// <summary>What the buff's words say with a count of 2, and what happens; none for a buff that nobody has thought of here.</summary>
    private (string Told, string Done)? Prove(BuffId id)
    {
        Battle On(string buff) => Begin(monster: buff);
        int Power(Battle battle) => Monster(battle).Count(BuffId.Power);
        int HeroLost(Battle battle) => 600 - battle.State.Player.Hp;
        return id switch
        {
            BuffId.Defence => ("2 0", Turns(Begin(hero: "방어 2"), 2, battle => battle.State.Player.Shield)),
            BuffId.Power => ("102 102", Turns(Begin(hero: "파워 2"), 2, HeroHit)),
            BuffId.Exhaust => ("75 75 100", Turns(Cursed("탈진", 2), 3, HeroHit)),
            BuffId.Weak => ("150 150 100", Turns(Cursed("약점", 2), 3, MonsterHit)),
            BuffId.Corrosion => ("75 75 100", Turns(Cursed("부식", 2), 3, ShieldGain)),
            BuffId.Poison => ("2 1 0", Rounds(Begin(hero: "독 2"), 3, battle => battle.State.Player)),
            BuffId.Recovery => ("-2 -1 0", Rounds(Begin(hero: "재생 2"), 3, battle => battle.State.Player)),
            BuffId.Thorn => ("2", $"{Struck(On("가시 2"), HeroLost)}"),
            BuffId.EnhanceThorn => ("0 2 4", Turns(On("가시강화 2"), 3, battle => Monster(battle).Count(BuffId.Thorn))),
            BuffId.Stun => ("0 0 1", string.Join(' ', Acts(On("기절 2"), 3))),
            BuffId.Concrete => ("9 9", Turns(On("콘크리트 2, 방어 9"), 2, battle => Monster(battle).Shield)),
            BuffId.NextTurnDefence => ("0 2 0", Turns(Begin(hero: "다음턴방어 2"), 3, battle => battle.State.Player.Shield)),
            BuffId.Focus => ("152", $"{HeroHit(Begin(hero: "집중 2", monster: "약점 1"))}"),
            BuffId.Callus => ("2", $"{Struck(On("굳은살 2"), battle => Monster(battle).Shield)}"),
            BuffId.Metallization => ("0 2 2", Turns(On("금속화 2"), 3, battle => Monster(battle).Shield)),
            BuffId.GetEnergy => ("3 5 3", Turns(Begin(hero: "에너지획득 2"), 3, battle => battle.State.Energy)),
            BuffId.EnergyDown => ("1 3 3", Turns(Cursed("에너지감소", 2), 3, battle => battle.State.Energy)),
            BuffId.DrawDown => ("3 5 5", Turns(Cursed("드로우감소", 2), 3, battle => battle.State.Hand.Count)),
            BuffId.Cruelty => ("0 2 4", Turns(On("잔혹성 2"), 3, Power)),
            BuffId.Rage => ("2", $"{Struck(On("격노 2"), Power)}"),
            BuffId.Revenge => ("2", $"{FellsAnother("복수 2")}"),
            BuffId.Frenzy => ("2", Played("격분 2 공격", Power)),
            BuffId.CrossCounter => ("2", Played("크로스카운터 2 공격", HeroLost)),
            BuffId.Vampire => ("-5", $"{Drinks()}"),
            BuffId.Immune => ("0 0 1", Weakened(On("면역 2"), 3)),
            BuffId.Immortal => ("5000", $"{Struck(On("무적 2"), battle => Monster(battle).Hp)}"),
            BuffId.Crouch => ("7", $"{HeroHit(On("웅크리기 2 7"))}"),
            BuffId.Spore => ("2", $"{Felled("포자 2", battle => battle.State.Player.Count(BuffId.Weak))}"),
            BuffId.BodyExplosion => ("4998", $"{Felled("시체폭발 2", battle => Monster(battle).Hp)}"),
            BuffId.Endure => ("wisp", Felled("버티기 1 wisp", battle => Monster(battle).MonsterId)),
            BuffId.RideOff => ("wisp", Halved("탑승해제 50 wisp")),
            BuffId.Split1 => ("wisp wisp", Halved("분열1 50 wisp 2")),
            BuffId.Minion => ("", Halved("부하 1 wisp")),
            BuffId.ParalysisShot => ("0 0 1", Turns(Cursed("마비침", 2), 3, battle => CanPlay(battle, "lamp_poke"))),
            BuffId.NoDefence => ("0 0 1", Turns(Cursed("수비불가", 2), 3, battle => CanPlay(battle, "hood_up"))),
            BuffId.FocusTarget => ("2 3", Turns(Cursed("주시", 2), 2, Plays)),
            BuffId.DontTouch => ("0 0 1", Turns(On("때리지마 2"), 3, battle => CanPlay(battle, "lamp_poke"))),
            BuffId.LoseStrength => ("9 7 7", Turns(Begin(hero: "힘이빠진다 2, 파워 9"), 3, battle => battle.State.Player.Count(BuffId.Power))),
            BuffId.AttackIncrease => ("102 102", Turns(Begin(hero: "공격력증가 2"), 2, HeroHit)),
            BuffId.SpecialStrike => ("14", $"{Swings(On("일격필살 2 7"))}"),
            BuffId.Dusk => Dusk(),
            _ => null,
        };
    }

    private static IEnumerable<int> Acts(Battle battle, int rounds) => Enumerable.Range(0, rounds).Select(_ =>
    {
        (Monster(battle).Plan, Monster(battle).PlanIsSpecial) = (1, false);
        int acts = battle.TurnEnd().OfType<Answer.NormalAttack>().Count();
        battle.GiveTurn();
        return acts;
    }).ToArray();

    private int FellsAnother(string buff)
    {
        var battle = Begin("capling capling", monster: buff);
        var fight = Now(battle);
        fight.Slay(battle.State.Monsters[1], 0);
        fight.React();
        return Monster(battle).Count(BuffId.Power);
    }

    private int Drinks()
    {
        var battle = Begin(monster: "흡혈 50");
        Monster(battle).Hp = 100;
        return Struck(battle, b => 100 - Monster(b).Hp, byHero: false);
    }

    private string Halved(string buff)
    {
        var battle = Begin(monster: buff);
        Monster(battle).Hp = 2505;
        return Struck(battle, b => string.Join(' ', b.State.Monsters.Select(monster => monster.MonsterId)));
    }

    private int Plays(Battle battle) => Enumerable.Range(0, 3).Sum(_ => CanPlay(battle, "hood_up"));

    private string Weakened(Battle battle, int times) => string.Join(' ', Enumerable.Range(0, times).Select(_ =>
    {
        Now(battle).Give(Monster(battle), BuffId.Weak, 1);
        return Monster(battle).Count(BuffId.Weak);
    }));

    private int Swings(Battle battle)
    {
        var strike = new SkillEffect { EffectType = EffectType.SpecialStrikeAttack };
        return CardAttacks.OfMonster(strike, Now(battle).View(Monster(battle)))!.Value.Damage;
    }

    private (string, string) Dusk()
    {
        var battle = Begin();
        battle.State.Turn = _book.Settings.DuskAfter - 1;
        Rest(battle);
        var told = new List<int>();
        var done = new List<int>();
        for (int turn = 0; turn < 3; turn++)
        {
            told.Add(battle.State.Player.Count(BuffId.Dusk));
            done.Add(battle.State.Player.Hp);
            Rest(battle);
            done[^1] -= battle.State.Player.Hp;
        }
        return (string.Join(' ', told), string.Join(' ', done));
    }

    [Fact]
    public void Buffs_do_what_they_say()
    {
        foreach (var row in Table.Get<TableBuff>().GetRows()) Check(EnumUtil.GetDescription(row.Id)!, Prove(row.Id));

        // Their strength stands in the words themselves.
        TellsPercent(BuffId.Weak, _book.Numbers.Weak);
        TellsPercent(BuffId.Exhaust, _book.Numbers.Exhaust);
        TellsPercent(BuffId.Corrosion, _book.Numbers.Corrosion);
        NothingIsBroken();

        void TellsPercent(BuffId id, int percent)
        {
            var words = Table.Get<TableString>().GetText("버프설명_" + EnumUtil.GetDescription(id), Define.LangType.EN);
            Expect($"{id}", true, words.Contains($"{percent}%"));
        }
    }

    private void Check(string name, (string Told, string Done)? proof)
    {
        if (proof is var (told, done)) Expect(name, told, done);
        else _broken.Add($"{name}: what does it say, and does it do so? {nameof(Prove)} lacks a line for it");
    }

    // ---- snacks ----

    /// <summary>What a snack's words say with the numbers of its row, and what happens.
    /// None for one that nobody has thought of here.</summary>
    private (string Told, string Done)? Prove(InstanceBuffData snack)
    {
        Battle With(string monsters = "capling") => Begin(monsters, snack: snack.Id);
        int Hero(Battle battle, BuffId id) => battle.State.Player.Count(id);
        int n = DslUtil.Number(snack.Value, 0), m = DslUtil.Number(snack.Value, 1);
        return (InstanceBuffType)snack.InstanceBuffType switch
        {
            InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_DECREASE
                or InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_DECREASE => ($"{100 - n}", $"{MonsterHit(With())}"),
            InstanceBuffType.INSTANCE_BUFF_BATTLE_WIN_HEAL => ($"{n}", $"{Fells(With())}"),
            InstanceBuffType.INSTANCE_BUFF_ENEMY_KILL_AND_HEAL => ($"{n}", $"{Fells(With("capling capling"))}"),
            InstanceBuffType.INSTANCE_BUFF_BOSS_HP_DECREASE_RATE => ($"{244 - 244 * n / 100}", $"{BossHp(snack)}"),
            InstanceBuffType.INSTANCE_BUFF_STRENGTH_INCREASE => ($"{n}", $"{Hero(With(), BuffId.Power)}"),
            InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK => ($"{100 + n}", $"{HeroHit(With())}"),
            InstanceBuffType.INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE => ($"{100 + n}", $"{ShieldGain(With())}"),
            InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH => ("True", $"{LookAt(With()).IsTwice}"),
            InstanceBuffType.INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF => ($"{n}", $"{Ended(With()).State.Player.Shield}"),
            InstanceBuffType.INSTANCE_BUFF_RANDOM_ENEMY_WEAK => ($"{n}", $"{Monster(With()).Count(BuffId.Weak)}"),
            InstanceBuffType.INSTANCE_BUFF_INCREASE_ENERGY => ($"{3 + n} {3 + n}", Turns(With(), 2, battle => battle.State.Energy)),
            InstanceBuffType.INSTANCE_BUFF_INCREASE_GIVETURN_DRAW_COUNT => ($"{5 + n}", $"{Rested(With()).State.Hand.Count}"),
            InstanceBuffType.INSTANCE_BUFF_THIRD_TURN_ATTACK => ($"0 {n} 0 0 {n}", Rounds(With(), 5, Monster)),
            InstanceBuffType.INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE => ($"0 0 {n} 0", Turns(With(), 4, battle => battle.State.Player.Shield)),
            InstanceBuffType.INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK => ($"{n} {n}", Rounds(With(), 2, Monster)),
            InstanceBuffType.INSTANCE_BUFF_BATTLE_START_DEFENCE => ($"{n}", $"{With().State.Player.Shield}"),
            InstanceBuffType.INSTANCE_BUFF_BATTLE_START_GET_THORN => ($"{n}", $"{Hero(With(), BuffId.Thorn)}"),
            InstanceBuffType.INSTANCE_BUFF_ADD_BUFF_RECOVERY => ($"{n}", $"{Hero(With(), BuffId.Recovery)}"),
            InstanceBuffType.INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE => (
                $"0 {n} {n}",
                Turns(With(), 3, battle => Hero(battle, BuffId.Immune))),
            InstanceBuffType.INSTANCE_BUFF_DECK_SHUFFLE_ADD_DRAW => ($"{5 + n}", $"{Shuffled(With())}"),
            InstanceBuffType.INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA => ($"{n}", $"{PlaysFree(With(), "lamp_poke", 3).State.Energy - 3}"),
            InstanceBuffType.INSTANCE_BUFF_CARD_USE_GET_POWER => ($"{m}", $"{Hero(PlaysFree(With(), "hood_up", n), BuffId.Power)}"),
            InstanceBuffType.INSTANCE_BUFF_NOT_VANISH_MANA => ("3 6", Turns(With(), 2, battle => battle.State.Energy)),
            InstanceBuffType.SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK => ($"{100 + n}", $"{HeroHit(With())}"),
            _ => null,
        };
    }

    private int BossHp(InstanceBuffData snack) => Monster(Battle.Start(new()
    {
        Hp = 9,
        MaxHp = 9,
        Stage = new() { Type = StageType.EnemyBoss, Monsters = new() { [Place] = "grand_usher" } },
        Snacks = [new() { InstanceBuffId = snack.Id }],
        MonsterHpPercent = 100,
    }, _book)).Hp;

    private int Fells(Battle battle)
    {
        var fight = Now(battle);
        fight.Slay(Monster(battle), 0);
        fight.React();
        return battle.State.Player.Hp - 600;
    }

    private static Battle Ended(Battle battle)
    {
        Monster(battle).Plan = null;
        battle.TurnEnd();
        return battle;
    }

    private static Battle Rested(Battle battle)
    {
        Rest(battle);
        return battle;
    }

    private static int Shuffled(Battle battle)
    {
        battle.State.Grave = battle.State.Deck;
        battle.State.Deck = [];
        return Rested(battle).State.Hand.Count;
    }

    private Battle PlaysFree(Battle battle, string card, int times)
    {
        for (int time = 0; time < times; time++)
        {
            Now(battle).Cards.AddToHand(card, 1);
            battle.State.Hand[^1].Cost = 0;
            battle.UseSkillCard(battle.State.Hand[^1].InstanceId, Place);
        }
        return battle;
    }

    [Fact]
    public void Snacks_do_what_they_say()
    {
        foreach (var row in Table.Get<TableInstanceBuff>().GetRows())
        {
            bool actsInBattle = BattleWords.Snacks.ContainsKey((InstanceBuffType)row.InstanceBuffType);
            if (actsInBattle) Check(row.Id, Prove(row));
        }
        NothingIsBroken();
    }
}
