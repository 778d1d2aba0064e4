namespace Vantor.Model;

/// <summary>One card of a weighted offer.</summary>
public sealed class CardProbData
{
    public int Id { get; set; }
    public string CardId { get; set; } = "";
    /// <summary>In badges.</summary>
    public int Price { get; set; }
    public int Default_Prob { get; set; }
    public int Max_Prob { get; set; }
    public int stage_value { get; set; }
}
