namespace Vantor.Model;

/// <summary>One owned piece of equipment.</summary>
public sealed class UserEquipment
{
    /// <summary>Unique among the player's equipment; a gem points to the piece that it is mounted on by it.</summary>
    public long Seq { get; set; }
    public string EquipmentId { get; set; } = "";
    /// <summary>The piece's level follows from it.</summary>
    public int ReinforceExp { get; set; }
    /// <summary>Steps reached, 0 to 5. Below 0 the piece grants no card.</summary>
    public int TranscendenceValue { get; set; }
    /// <summary>Gem sockets opened.</summary>
    public int Socket { get; set; }
    public bool Lock { get; set; }
    public int SpecialEffectCount { get; set; }
    /// <summary>A mark of the client's own, until the piece was shown.</summary>
    public bool IsNew { get; set; }
    /// <summary>In an answer: the piece is gone.</summary>
    public bool Removed { get; set; }
}
