using System.Text.Json.Serialization;
using Vantor.Model;

namespace Vantor.Server.Battles;

public enum BattlePhase
{
    /// <summary>Built; the first turn has not been given.</summary>
    Fresh,
    PlayerTurn,

    /// <summary>The monsters have acted; the client watches them and then asks for its turn.</summary>
    WaitGiveTurn,
    Won,
    Ended,
}

/// <summary>A battle as it is stored: all that its next step depends on, the dice included.</summary>
public sealed class BattleState
{
    public BattleSetup Setup { get; set; } = new();
    public BattlePhase Phase { get; set; }
    public int Turn { get; set; }
    public Dice Dice { get; set; } = new();

    public Fighter Player { get; set; } = new();

    /// <summary>The monsters that are still there, from left to right.</summary>
    public List<Fighter> Monsters { get; set; } = [];
    public List<UserInstanceBuffInfo> Snacks { get; set; } = [];
    public long Badges { get; set; }
    public int Energy { get; set; }

    /// <summary>The draw pile; the last card is on top.</summary>
    public List<Skill_UserInfo> Deck { get; set; } = [];
    public List<Skill_UserInfo> Hand { get; set; } = [];
    public List<Skill_UserInfo> Grave { get; set; } = [];
    public List<Skill_UserInfo> Vanished { get; set; } = [];
    public int LastCardId { get; set; }

    public int CardsThisTurn { get; set; }
    public int AttacksThisTurn { get; set; }
    public int CardsPlayed { get; set; }
    public int DefenceCardsPlayed { get; set; }

    /// <summary>Cards of the hand for which the player has already chosen what they discard.</summary>
    public List<int> Chosen { get; set; } = [];

    /// <summary>How many cards the player may still choose to enchant.</summary>
    public Choice Enchant { get; set; }

    /// <summary>How many cards a monster demands that the player discards.</summary>
    public Choice Discard { get; set; }

    /// <summary>How many monsters fell, also those that were called in. Who ran away was not defeated.</summary>
    public int Defeated { get; set; }

    /// <summary>For the score of the run.</summary>
    public int StrongestHit { get; set; }

    /// <summary>Turns without a lost HP, for the score of the run.</summary>
    public int UnhurtTurns { get; set; }
    public int HpLostBeforeTurn { get; set; }

    [JsonIgnore] public bool IsOver => Phase is BattlePhase.Won or BattlePhase.Ended;

    [JsonIgnore] public IEnumerable<Fighter> Everyone => [Player, .. Monsters];

    /// <summary>Leaves out the cards and monsters that an update of the tables took away.</summary>
    public void Forget(BattleBook book)
    {
        foreach (var pile in new[] { Deck, Hand, Grave, Vanished }) pile.RemoveAll(card => book.Card(card) == null);
        Monsters.RemoveAll(monster => book.Monster(monster.MonsterId) == null);
    }

    /// <summary>
    /// An independent battle that goes on from here, for simulated players who think ahead. Only cards of the hand ever change,
    /// so the other piles hold the same cards as before.
    /// </summary>
    public BattleState Copy()
    {
        var copy = (BattleState)MemberwiseClone();
        copy.Dice = new() { Seed = Dice.Seed };
        copy.Player = Player.Copy();
        copy.Monsters = Monsters.ConvertAll(monster => monster.Copy());
        copy.Snacks = Snacks.ConvertAll(Records.Copy);
        copy.Deck = [.. Deck];
        copy.Hand = Hand.ConvertAll(Records.Copy);
        copy.Grave = [.. Grave];
        copy.Vanished = [.. Vanished];
        copy.Chosen = [.. Chosen];
        return copy;
    }
}

/// <summary>How many cards the player may choose. With a Max of 0 there is nothing to choose.</summary>
public readonly record struct Choice(int Min, int Max)
{
    public bool Allows(int count) => count >= Min && count <= Max;
}

/// <summary>Copies of what a battle holds.</summary>
internal static class Records
{
    public static Skill_UserInfo Copy(Skill_UserInfo card) => new()
    {
        InstanceId = card.InstanceId,
        SkillId = card.SkillId,
        Grade = card.Grade,
        Cost = card.Cost,
        C_AtkValue = card.C_AtkValue,
        Stack = card.Stack,
        Durability = card.Durability,
        MaxDurability = card.MaxDurability,
    };

    public static BuffInfo Copy(BuffInfo buff) => new()
    {
        BuffId = buff.BuffId,
        TurnCount = buff.TurnCount,
        isFirstTurn = buff.isFirstTurn,
        AdditionalValue = buff.AdditionalValue,
        AdditionalValue2 = buff.AdditionalValue2,
    };

    public static UserInstanceBuffInfo Copy(UserInstanceBuffInfo snack) => new()
    {
        index = snack.index,
        InstanceBuffId = snack.InstanceBuffId,
        RemainTurnCount = snack.RemainTurnCount,
        Count = snack.Count,
    };
}
