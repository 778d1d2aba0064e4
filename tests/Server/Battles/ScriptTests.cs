/*
 * Plays one card, one monster's habit or one round with buffs, and compares the full list of
 * replies, in order, with an expected text. Each theory builds a battle, sets HP, buffs or
 * counters directly on its state, makes the calls under test and lets Tell word their replies,
 * joined by semicolons. Replies from the preparation are left out, so a script starts with the
 * first tested call. The preparation has to come before that call, since the numbers in the rows
 * rest on it. In the texts 0 is the player, and the monsters count from 1 by their place.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using static Vantor.Server.Tests.Battles.Stage;

namespace Vantor.Server.Tests.Battles;

/// <summary>All that each word changes, as the client is told it.</summary>
public class ScriptTests
{
    /// <summary>
    /// "it" is played at the second monster from a hand of five, after two defence cards and four lost HP.
    /// 12 attack give 3 or, to weak hits, 2; 30 defence 3.
    /// </summary>
    [Theory]
    [InlineData("효과:일반공격(6)\n대상:선택적군", "card energy 2; hp 2 -9 shield 0 left 51 by 0 last; hand 4")]
    [InlineData("효과:연속공격(4,2)\n대상:선택적군", "card energy 2; hp 2 -6 shield 0 left 54 by 0; hp 2 -6 shield 0 left 48 by 0 last; hand 4")]
    [InlineData(
        "효과:10연격(1,10%)\n대상:선택적군",
        "card energy 2; hp 0 -5 shield 0 left 25 by 0 last; hp 2 -3 shield 0 left 57 by 0; "
        + "hp 2 -3 shield 0 left 54 by 0; hp 2 -3 shield 0 left 51 by 0; hp 2 -3 shield 0 left 48 by 0; "
        + "hp 2 -3 shield 0 left 45 by 0; hp 2 -3 shield 0 left 42 by 0; hp 2 -3 shield 0 left 39 by 0; "
        + "hp 2 -3 shield 0 left 36 by 0; hp 2 -3 shield 0 left 33 by 0; hp 2 -3 shield 0 left 30 by 0 last; hand 4")]
    [InlineData("효과:혼신의타격(1)\n대상:선택적군", "card energy 2; hp 2 -3 shield 0 left 57 by 0; hp 2 -3 shield 0 left 54 by 0 last; hand 4")]
    [InlineData(
        "효과:타격폭탄(1)\n대상:선택적군",
        "card energy 2; hp 2 -3 shield 0 left 57 by 0; hp 2 -3 shield 0 left 54 by 0; "
        + "hp 2 -3 shield 0 left 51 by 0; hp 2 -3 shield 0 left 48 by 0; hp 2 -3 shield 0 left 45 by 0 last; hand 4")]
    [InlineData(
        "효과:약자멸시(5,50%,40%)\n대상:모든적군",
        "card energy 2; hp 1 -5 shield 3 left 15 by 0 last; hp 2 -8 shield 0 left 52 by 0 last; "
        + "hp 3 -11 shield 0 left 0 by 0 last; buffs 1 by 0:; hand 4")]
    [InlineData(
        "효과:스택공격(2,3)&스택공격(2,3)&스택공격(2,3)\n대상:선택적군",
        "card energy 2; hp 2 -5 shield 0 left 55 by 0; hp 2 -8 shield 0 left 47 by 0; hp 2 -11 shield 0 left 36 by 0 last; hand 4")]
    [InlineData(
        "효과:스택공격(2,3)&일반공격(2)\n대상:선택적군",
        "card energy 2; hp 2 -5 shield 0 left 55 by 0; hp 2 -5 shield 0 left 50 by 0 last; hand 4")]
    [InlineData("효과:다다익선&추진력\n대상:선택적군", "card energy 2; hp 2 -8 shield 0 left 52 by 0; hp 2 -7 shield 0 left 45 by 0 last; hand 4")]
    [InlineData("효과:동귀어진(10%)\n대상:선택적군", "card energy 2; hp 2 -6 shield 0 left 54 by 0 last; hp 0 -3 shield 0 left 27 by 0 last; hand 4")]
    [InlineData(
        "효과:쌍권총(1,9,5)&쌍권총(1,10,5)\n대상:선택적군",
        "card energy 2; hp 2 -9 shield 0 left 51 by 0; hp 2 -5 shield 0 left 46 by 0 last; hand 4")]
    [InlineData("효과:내버프(방어,7)&test3(50)\n대상:자신&선택적군", "card energy 2; buffs 0 by 0: 방어10; hp 2 -8 shield 0 left 52 by 0 last; hand 4")]
    [InlineData(
        "효과:test3(50)&test5(2)\n대상:선택적군",
        "card energy 2; hp 2 0 shield 0 left 60 by 0; hp 2 -7 shield 0 left 53 by 0 last; hand 4")]
    [InlineData("효과:방패부수기\n대상:모든적군", "card energy 2; hp 1 0 shield 3 left 20 by 0 last; buffs 1 by 0:; hand 4")]
    [InlineData(
        "효과:고정피해(3)&고정피해(10%)\n대상:특정적군(1)&특정적군(3)",
        "card energy 2; hp 1 -3 shield 0 left 17 by 0 last; hp 3 -5 shield 0 left 5 by 0 last; hand 4")]
    [InlineData(
        "효과:연속고정피해(6,2)\n대상:모든적군",
        "card energy 2; hp 1 -6 shield 0 left 14 by 0; hp 1 -6 shield 0 left 8 by 0 last; "
        + "hp 2 -6 shield 0 left 54 by 0; hp 2 -6 shield 0 left 48 by 0 last; hp 3 -6 shield 0 left 4 by 0; "
        + "hp 3 -6 shield 0 left 0 by 0 last; hand 4")]
    [InlineData("효과:타겟의도(공격)?에너지(1)|일반공격(1)\n대상:선택적군", "card energy 2; hp 2 -4 shield 0 left 56 by 0 last; hand 4")]
    [InlineData(
        "효과:타겟의도(공격)?에너지(1)|연속공격(1,4)\n대상:선택적군",
        "card energy 2; hp 2 -3 shield 0 left 57 by 0; hp 2 -3 shield 0 left 54 by 0; "
        + "hp 2 -3 shield 0 left 51 by 0; hp 2 -3 shield 0 left 48 by 0 last; hand 4")]
    [InlineData("효과:타겟의도(방어)?에너지(1)|일반공격(1)\n대상:선택적군", "card energy 2; energy 3; hand 4")]
    [InlineData(
        "효과:버프(약점,2)&버프(방어,5)\n대상:모든적군&플레이어",
        "card energy 2; buffs 1 by 0: 약점2 방어3; buffs 2 by 0: 약점2; buffs 3 by 0: 약점2; buffs 0 by 0: 방어8; hand 4")]
    [InlineData(
        "효과:회복(9)&내회복(10%)\n대상:선택적군",
        "card energy 2; hp 2 9 shield 0 left 69 by 2 last; hp 0 5 shield 0 left 35 by 0 last; hand 4")]
    [InlineData(
        "효과:회복(10%)\n대상:모든캐릭터",
        "card energy 2; hp 0 5 shield 0 left 35 by 0 last; hp 2 5 shield 0 left 65 by 2 last; hp 3 5 shield 0 left 15 by 3 last; hand 4")]
    [InlineData(
        "효과:체력소모(10%)&연속체력소모(2,2)&추진력\n대상:선택적군",
        "card energy 2; hp 0 -5 shield 0 left 25 by 0; hp 0 -2 shield 0 left 23 by 0; "
        + "hp 0 -2 shield 0 left 21 by 0 last; hp 2 -16 shield 0 left 44 by 0 last; hand 4")]
    [InlineData("효과:에너지(2)&기모으기(2)", "card energy 2; energy 4; buffs 0 by 0: 에너지획득2; hand 4")]
    [InlineData("효과:뽑을카드추가(soot,2)&버릴카드추가(soot)&손패추가(soot,3)", "card energy 2; deck +2; grave +1 by 0; hand 7")]
    [InlineData("효과:카드강화(1)", "card energy 2; better poke_plus; hand 4")]
    [InlineData("효과:손패카드소멸(1)", "card energy 2; hand 3")]
    [InlineData("효과:내버프(파워,3)&파워플러스(3)", "card energy 2; buffs 0 by 0: 파워3; buffs 0 by 0: 파워9; hand 4")]
    [InlineData("효과:근육질&분리수거(2)", "card energy 2; buffs 0 by 0: 방어4; buffs 0 by 0: 방어6; hand 3")]
    [InlineData("효과:뱃지획득(3)&뱃지소모(5)", "card energy 2; badges 13; badges 8; hand 4")]
    [InlineData("효과:매수(20,4)\n대상:모든적군", "card energy 2; badges 6; leaves 3; hand 4")]
    [InlineData("효과:매수(10,4)\n대상:모든적군", "card energy 2; badges 6; leaves 3; hand 4")]
    [InlineData("효과:매수(9,4)\n대상:모든적군", "card energy 2; badges 6; hand 4")]
    [InlineData("효과:후회(2)", "card energy 2; hp 0 -8 shield 0 left 22 by 0 last; hand 4")]
    [InlineData(
        "효과:에너지공격(2)\n대상:선택적군",
        "card energy 0; hp 2 -5 shield 0 left 55 by 0; hp 2 -5 shield 0 left 50 by 0; hp 2 -5 shield 0 left 45 by 0 last; hand 4")]
    [InlineData(
        "효과:일반공격(40)&일반공격(40)\n대상:모든적군",
        "card energy 2 wins; hp 1 -40 shield 3 left 0 by 0 last; hp 2 -43 shield 0 left 17 by 0; "
        + "hp 3 -43 shield 0 left 0 by 0 last; hp 2 -43 shield 0 left 0 by 0 last")]
    [InlineData(
        "효과:내버프(면역,1)&내버프(약점,1)&내버프(독,3)&정화",
        "card energy 2; buffs 0 by 0: 면역1; notice 0 면역1; buffs 0 by 0:; buffs 0 by 0: 독3; buffs 0 by 0:; hand 4")]
    public void A_cards_script(string expression, string script)
    {
        // Attack and Defence are set so that their bonuses show in the rows: 일반공격(6) deals 6 + 3 =
        // 9 and takes 60 to 51, each hit of 연속공격(4,2) deals 4 + 2 = 6, and 방어 7 becomes 10. A card
        // costs 1 and leaves 2 of 3 energy, except for 에너지공격, which takes all of it: the row shows
        // energy 0 and three hits of 2 + 3 = 5, one for each point, down to 45.
        var battle = Battle.Start(
            Setup("it poke guard soot poke", "king it wall", hp: 30) with { Attack = 12, Defence = 30 },
            With(expression, cost: expression.Contains("에너지공격") ? SkillData.AllEnergy : 1));
        // The deck has just five cards and the hand takes five, so "it" is in the hand whatever
        // the order of drawing, and playing it leaves "hand 4". The counters on the next line feed
        // scripts that look back: with 4 HP lost, 후회(2) costs 4 * 2 = 8 HP and 추진력 deals 4 + 3 =
        // 7. HP spent earlier in the same script counts too: after 5 + 2 + 2 more, 추진력 deals 13 +
        // 3 = 16.
        battle.GiveTurn();
        (battle.State.Player.HpLost, battle.State.DefenceCardsPlayed) = (4, 2);
        // The king's 3 defence shows how blocked damage is told: 8 against it reads "-5 shield 3",
        // and the emptied buff list follows as "buffs 1 by 0:". The HP set on the next line puts
        // the monsters on either side of the limits in the rows. The wall's 10 of 20 is exactly
        // half, so 약자멸시(5,50%,40%) hits it for 11 instead of 8, and 매수 wins it over with 10 but
        // not with 9, though the badges are spent either way.
        battle.State.Monsters[0].Buffs.Add(BuffId.Defence, new() { BuffId = BuffId.Defence, TurnCount = 3 });
        (battle.State.Monsters[1].Hp, battle.State.Monsters[2].Hp) = (60, 10);
        // The whole text has to match, so an extra reply or a changed order fails as much as a
        // wrong number. Damage is told in full even when it exceeds the HP left: in the row with
        // two hits of 40, the second hit reads -43 on a monster that has 17. That second hit goes
        // only to the monster still standing, and after "wins" no "hand" reply follows.
        Assert.Equal(script, string.Join("; ", Tell(battle.Play("it", 2))));
    }

    /// <summary>"it" has 60 of 100 HP, the wall 12 of 20, and the others only wait.</summary>
    [Theory]
    [InlineData(
        "효과:연속공격(4,3);대상:플레이어;의도:공격",
        "hand 0; end 0; monster 1; end 1; monster 2; attack 2; hp 0 -4 shield 0 left 46 by 2; "
        + "hp 0 -4 shield 0 left 42 by 2; hp 0 -4 shield 0 left 38 by 2 last; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:내버프(방어,6)&방패공격;대상:자신&플레이어;의도:공격",
        "hand 0; end 0; monster 1; end 1; monster 2; attack 2; buffs 2 by 2: 방어6; "
        + "hp 0 -6 shield 0 left 44 by 2 last; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:내버프(일격필살,2,7)&일격필살공격;대상:자신&플레이어;의도:공격",
        "hand 0; end 0; monster 1; end 1; monster 2; attack 2; buffs 2 by 2: 일격필살2; "
        + "hp 0 -14 shield 0 left 36 by 2 last; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:자폭(5)&내버프(파워,1);대상:플레이어;의도:공격",
        "hand 0; end 0; monster 1; end 1; monster 2; attack 2; hp 0 -5 shield 0 left 45 by 2 last; "
        + "hp 2 -60 shield 0 left 0 by 2 last slain; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:고정피해(3)&고정피해(10%)&연속고정피해(3,2);대상:플레이어;의도:공격",
        "hand 0; end 0; monster 1; end 1; monster 2; hp 0 -3 shield 0 left 47 by 2; hp 0 -10 shield 0 left 37 by 2; "
        + "hp 0 -3 shield 0 left 34 by 2; hp 0 -3 shield 0 left 31 by 2 last; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:버프(약점,2)&버프(방어,5)&내버프(파워,1);대상:플레이어&모든적군;의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; buffs 0 by 2: 약점2; buffs 1 by 2: 방어5; buffs 2 by 2: 방어5; "
        + "buffs 3 by 2: 방어5; buffs 2 by 2: 파워1 방어5; end 2; monster 3; buffs 3 by 3:; end 3; monsters done")]
    [InlineData(
        "효과:체력소모(10%)&회복(5)&내회복(10%);대상:자신&모든적군;의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; hp 2 -10 shield 0 left 50 by 2; hp 2 5 shield 0 left 55 by 2; "
        + "hp 3 5 shield 0 left 17 by 3 last; hp 2 10 shield 0 left 65 by 2 last; end 2; monster 3; end 3; "
        + "monsters done")]
    [InlineData(
        "효과:내버프(파워,2)&파워플러스(3)&내버프(약점,2)&정화;대상:자신;의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; buffs 2 by 2: 파워2; buffs 2 by 2: 파워6; buffs 2 by 2: 파워6 약점2; "
        + "buffs 2 by 2: 파워6; end 2; monster 3; end 3; monsters done")]
    [InlineData(
        "효과:뽑을카드추가(soot,2)&버릴카드추가(soot);의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; deck +2; grave +1 by 2; end 2; monster 3; end 3; monsters done")]
    [InlineData("효과:소집(mole);의도:버프", "hand 0; end 0; monster 1; end 1; monster 2; end 2; monster 3; end 3; monsters done")]
    [InlineData("효과:소집(mole,2);의도:버프", "hand 0; end 0; monster 1; joins 2 mole; joins 3 mole; end 1; monsters done", "it")]
    [InlineData(
        "효과:컨슘;의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; hp 3 -12 shield 0 left 0 by 2 last slain; "
        + "hp 2 12 shield 0 left 72 by 2 last; end 2; monsters done")]
    [InlineData(
        "효과:일반공격(60)&내버프(파워,1);대상:플레이어&자신;의도:버프",
        "hand 0; end 0; monster 1; end 1; monster 2; attack 2; hp 0 -60 shield 0 left 0 by 2 last")]
    public void A_monsters_script(string habit, string script, string monsters = "mole it wall")
    {
        // The player plays no card and starts from 50 HP, so the first hit of 4 leaves 46. The
        // monsters are a parameter because calling for help depends on how many are there: with
        // the default three, 소집(mole) brings nobody, while "it" on its own gets two moles, which
        // join as 2 and 3.
        var battle = Open("guard", monsters, book: With(habits: habit));
        // The changes are made once the battle is open and before the turn ends, because the
        // monsters act on their plans and HP during TurnEnd.
        foreach (var monster in battle.State.Monsters)
        {
            // Only "it" keeps its plan; the others get none, so their turns show as "monster 1;
            // end 1" with no attack between. 60 of 100 HP leaves room to heal and makes
            // percentages easy to read: 내회복(10%) gives 10, and 자폭 costs the full 60.
            if (monster.MonsterId == "it") monster.Hp = 60;
            else monster.Plan = null;
            // The wall passes through both tests: its plan is already gone and its HP is set here
            // as well. 12 of 20 lets a heal of 5 take it to 17, and with 컨슘 it loses all 12 while
            // "it" gains them, from 60 to 72.
            if (monster.MonsterId == "wall") monster.Hp = 12;
        }
        // One call covers the end of the player's turn and the turns of all the monsters. The
        // script breaks off where the battle does: once 60 damage has brought the player to 0,
        // neither the 파워 that the habit still lists nor "end 2" follows.
        Assert.Equal(script, string.Join("; ", Tell(battle.TurnEnd())));
    }

    /// <summary>A round of poke against a monster that hits for 4; the player (0) or the monster (1) holds these buffs.</summary>
    [Theory]
    [InlineData(
        0,
        "중독 2, 체력감소 3, 재생 4, 영구재생 5, 금속화 6, 힘이빠진다 7, 파워복구 8",
        "card energy 2; hp 1 -6 shield 0 left 54 by 0 last; hand 2; notice 0 금속화6; "
        + "buffs 0 by 0: 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; notice 0 영구재생5; hp 0 5 shield 0 left 35 by 0 last; "
        + "notice 0 재생4; hp 0 4 shield 0 left 39 by 0 last; notice 0 체력감소3; hp 0 -3 shield 0 left 36 by 0 last; notice 0 중독2; "
        + "hp 0 -2 shield 0 left 34 by 0 last; notice 0 힘이빠진다7; buffs 0 by 0: 파워-7 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; "
        + "notice 0 파워복구8; buffs 0 by 0: 파워1 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; hand 0; end 0; monster 1; attack 1; "
        + "hp 0 0 shield 4 left 34 by 1 last; buffs 0 by 1: 파워1 방어2 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; end 1; monsters done; "
        + "turn 2 energy 3; buffs 0 by 0: 파워1 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; plan 1 공격; hand 3")]
    [InlineData(
        1,
        "중독 2, 체력감소 3, 재생 4, 영구재생 5, 금속화 6, 힘이빠진다 7, 파워복구 8",
        "card energy 2; hp 1 -6 shield 0 left 54 by 0 last; hand 2; hand 0; end 0; monster 1; attack 1; "
        + "hp 0 -4 shield 0 left 26 by 1 last; notice 1 금속화6; buffs 1 by 1: 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; "
        + "notice 1 영구재생5; hp 1 5 shield 0 left 59 by 1 last; notice 1 재생4; hp 1 4 shield 0 left 63 by 1 last; notice 1 체력감소3; "
        + "hp 1 -3 shield 0 left 60 by 1 last; notice 1 중독2; hp 1 -2 shield 0 left 58 by 1 last; notice 1 힘이빠진다7; "
        + "buffs 1 by 1: 파워-7 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; notice 1 파워복구8; "
        + "buffs 1 by 1: 파워1 방어6 금속화6 영구재생5 재생4 체력감소3 중독2 힘이빠진다7 파워복구8; end 1; monsters done; turn 2 energy 3; plan 1 공격; hand 3")]
    [InlineData(
        0,
        "독 2, 핏빛축복 50 10, 다음턴방어 4, 잔혹성 5, 가시강화 6, 에너지획득 1, 드로우감소 1",
        "card energy 2; hp 1 -9 shield 0 left 51 by 0 last; hand 2; hand 0; end 0; monster 1; attack 1; "
        + "hp 0 -4 shield 0 left 26 by 1 last; end 1; monsters done; turn 2 energy 4; notice 0 잔혹성5; "
        + "buffs 0 by 0: 파워5 잔혹성5 핏빛축복50 에너지획득1 가시강화6 독2 드로우감소1 다음턴방어4; notice 0 핏빛축복50; hp 0 -5 shield 0 left 21 by 0 last; "
        + "notice 0 가시강화6; buffs 0 by 0: 파워5 잔혹성5 가시6 핏빛축복50 에너지획득1 가시강화6 독2 드로우감소1 다음턴방어4; notice 0 독2; "
        + "hp 0 -2 shield 0 left 19 by 0 last; buffs 0 by 0: 파워5 잔혹성5 가시6 핏빛축복50 에너지획득1 가시강화6 독1 다음턴방어4; notice 0 다음턴방어4; "
        + "buffs 0 by 0: 파워5 방어4 잔혹성5 가시6 핏빛축복50 에너지획득1 가시강화6 독1 다음턴방어4; plan 1 공격; hand 3")]
    [InlineData(
        1,
        "독 2, 핏빛축복 50 10, 다음턴방어 4, 잔혹성 5, 가시강화 6",
        "card energy 2; hp 1 -6 shield 0 left 54 by 0 last; hand 2; hand 0; end 0; monster 1; notice 1 잔혹성5; "
        + "buffs 1 by 1: 파워5 잔혹성5 핏빛축복50 가시강화6 독2 다음턴방어4; notice 1 핏빛축복50; hp 1 -10 shield 0 left 44 by 1 last; notice 1 가시강화6; "
        + "buffs 1 by 1: 파워5 잔혹성5 가시6 핏빛축복50 가시강화6 독2 다음턴방어4; notice 1 독2; hp 1 -2 shield 0 left 42 by 1 last; "
        + "buffs 1 by 1: 파워5 잔혹성5 가시6 핏빛축복50 가시강화6 독1 다음턴방어4; notice 1 다음턴방어4; "
        + "buffs 1 by 1: 파워5 방어4 잔혹성5 가시6 핏빛축복50 가시강화6 독1 다음턴방어4; attack 1; hp 0 -11 shield 0 left 19 by 1 last; end 1; "
        + "monsters done; turn 2 energy 3; plan 1 공격; hand 3")]
    [InlineData(
        0,
        "콘크리트 1, 방어 9, 약점 3, 탈진 3",
        "card energy 2; hp 1 -5 shield 0 left 55 by 0 last; hand 2; buffs 0 by 0: 탈진2 약점3 방어9 콘크리트1; hand 0; end 0; "
        + "monster 1; attack 1; hp 0 0 shield 6 left 30 by 1 last; buffs 0 by 1: 탈진2 약점3 방어3 콘크리트1; end 1; "
        + "monsters done; turn 2 energy 3; buffs 0 by 0: 탈진2 약점2 방어3 콘크리트1; plan 1 공격; hand 3")]
    [InlineData(
        0,
        "가시 2, 굳은살 3, 격노 4, 흡혈 50",
        "card energy 2; hp 1 -6 shield 0 left 54 by 0 last; notice 0 흡혈50; hp 0 3 shield 0 left 33 by 0 last; hand 2; hand 0; "
        + "end 0; monster 1; attack 1; hp 0 -4 shield 0 left 29 by 1 last; notice 0 가시2; hp 1 -2 shield 0 left 52 by 0 last; "
        + "notice 0 굳은살3; buffs 0 by 0: 방어3 가시2 격노4 흡혈50 굳은살3; notice 0 격노4; buffs 0 by 0: 파워4 방어3 가시2 격노4 흡혈50 굳은살3; end 1; "
        + "monsters done; turn 2 energy 3; buffs 0 by 0: 파워4 가시2 격노4 흡혈50 굳은살3; plan 1 공격; hand 3")]
    [InlineData(
        1,
        "가시 2, 굳은살 3, 격노 4, 흡혈 50, 격분 5 공격, 크로스카운터 6 공격",
        "card energy 2; hp 1 -6 shield 0 left 54 by 0 last; notice 1 가시2; hp 0 -2 shield 0 left 28 by 1 last; notice 1 굳은살3; "
        + "buffs 1 by 0: 방어3 가시2 격노4 격분5 흡혈50 굳은살3 크로스카운터6; notice 1 격노4; buffs 1 by 0: 파워4 방어3 가시2 격노4 격분5 흡혈50 굳은살3 크로스카운터6; "
        + "notice 1 격분5; buffs 1 by 0: 파워9 방어3 가시2 격노4 격분5 흡혈50 굳은살3 크로스카운터6; notice 1 크로스카운터6; "
        + "hp 0 -6 shield 0 left 22 by 1 last; hand 2; hand 0; end 0; monster 1; "
        + "buffs 1 by 1: 파워9 가시2 격노4 격분5 흡혈50 굳은살3 크로스카운터6; attack 1; hp 0 -13 shield 0 left 9 by 1 last; notice 1 흡혈50; "
        + "hp 1 6 shield 0 left 60 by 1 last; end 1; monsters done; turn 2 energy 3; plan 1 공격; hand 3")]
    public void A_round_with_buffs(int holder, string buffs, string script)
    {
        // Three pokes make the hand easy to follow: 2 after the one played, 0 at the end of the
        // turn, and 3 again on turn 2.
        var battle = Open("poke poke poke", "it", hp: 30, book: With(habits: "효과:일반공격(4);대상:플레이어;의도:공격"));
        // With 60 HP the monster survives the poke and the losses from its own buffs, and has room
        // for the heals, so each effect shows in full. With the first list of buffs it goes from
        // 54 through 59, 63 and 60 to 58.
        battle.State.Monsters[0].Hp = 60;
        // This fight only serves to hand out the buffs. It is silent and its replies are not
        // collected, so the expected scripts open with the card.
        var fight = new Fight(battle.State, battle.Book, isSilent: true);
        // A buff is written as name, count and, for some, a third word, parted by spaces, so names
        // must not contain any: "핏빛축복 50 10" has the count 50 and the extra 10. The order written
        // here is not the order of effect. In the first row 금속화 stands fifth but acts first, and
        // its 6 defence then blocks the hit of 4, leaving 2.
        foreach (var buff in buffs.Split(", ").Select(text => text.Split(' ')))
        {
            // The name is looked up by its description, and an unknown one throws here instead of
            // silently testing without the buff. A missing third word becomes an empty text. Where
            // it is given it can matter to the result: the 10 after 핏빛축복 50 costs the player 5 of
            // 50 HP and the monster 10 of 100.
            fight.Give(
                battle.State.Everyone.ElementAt(holder),
                TypesUtil.FromDescription<BuffId>(buff[0])!.Value,
                int.Parse(buff[1]),
                buff.ElementAtOrDefault(2) ?? "");
        }
        // Comes after all the buffs are given and before the first tested call, so that the
        // handing out is finished when the round begins.
        fight.ShowChanges(0);
        // The three calls run from left to right and each goes on from the state the last one
        // left, so their order is the round itself: card, monster's turn, next turn. The start of
        // turn 2 is included because some buffs act or wear off only then, as 약점 does when it
        // falls from 3 to 2.
        List<ResponseHeader> told = [.. battle.Play("poke", 1), .. battle.TurnEnd(), .. battle.GiveTurn()];
        // The script texts do not carry the effect name, so it is checked on the replies
        // themselves.
        Assert.All(told.OfType<LocalResponse.ChangeHP>(), hit => Assert.StartsWith("fx_", hit.fxType));   // something flashes on each
        // Both the order of effects and the lists after each are compared. With 가시, 굳은살 and 격노 on
        // the player, a hit of 4 first costs 4 HP, then returns 2, then adds 방어3 and last 파워4.
        Assert.Equal(script, string.Join("; ", Tell(told)));
    }
}
