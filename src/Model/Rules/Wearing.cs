namespace Vantor.Model;

/// <summary>
/// What comes of wearing a piece, or of taking one off: the place, the piece that has to go, and what both do to stats and
/// cards. The panel of a piece foretells it, the equipment room marks it, and the server keeps to the same places.
/// </summary>
public sealed record Wearing(UserEquipment? Piece, int Index, UserEquipment? Replaced, UserCharacter? Wearer)
{
    /// <summary>How much better or worse that stat becomes.</summary>
    public int Change(EquipmentBasicStatusType stat) => Of(Piece, stat) - Of(Replaced, stat);

    /// <summary>The same for the stat that the piece is about. One that raises all of them raises each alike.</summary>
    public int OwnChange => Piece?.GetEquipmentData()?.StatType is { } stat and not EquipmentBasicStatusType.ALL
        ? Change(stat)
        : Change(EquipmentBasicStatusType.Attack);

    /// <summary>Whether one of the two pieces is about that stat, even if nothing changes.</summary>
    public bool Concerns(EquipmentBasicStatusType stat) => Of(Piece, stat) > 0 || Of(Replaced, stat) > 0;

    private int Of(UserEquipment? piece, EquipmentBasicStatusType stat) => piece?.GetStat(stat, Wearer) ?? 0;

    /// <summary>What all four stats gain together, to tell better pieces from worse ones.</summary>
    public int Gain => PlayerStats.Four.Sum(Change);

    /// <summary>The card of the piece that goes; none when it brings none, or when the new piece brings the same.</summary>
    public string? LostCard
    {
        get
        {
            var card = Replaced?.GetSkillCardId();
            return card == "-1" || card == Piece?.GetSkillCardId() ? null : card;
        }
    }
}

public static class WearingRules
{
    /// <summary>The places of a kind that the player can fill. Of a season one wears a single piece.</summary>
    public static int GetOpenPlaces(this UserInfo player, EquipmentType type) =>
        Math.Min(player.GetUnlockEquipmentSlotCount(type), type == EquipmentType.Season ? 1 : int.MaxValue);

    /// <summary>
    /// Whether a piece may take that place: it must be open, and no other place of the kind may hold a piece of the same group.
    /// </summary>
    public static bool CanWearAt(this UserInfo player, UserEquipment piece, int index)
    {
        bool isOpen = index >= 0 && index < player.GetOpenPlaces(piece.GetEquipmentType());
        if (!isOpen) return false;

        var group = piece.GetEquipmentData()?.Group ?? "";
        var same = player.GetSameGroupSlotUserEquipment(piece.GetEquipmentType(), group);
        return same == null || player.GetEquipmentSlotInfo(same.Seq)?.Index == index;
    }

    /// <summary>Wearing it at that place.</summary>
    public static Wearing ForetellAt(this UserInfo player, UserEquipment piece, int index) =>
        new(piece, index, player.GetSlotUserEquipment(piece.GetEquipmentType(), index), player.GetCurrentCharacter());

    /// <summary>
    /// Wearing it at its best place: a free one, else that of the piece which is missed least. None when every place is still
    /// closed.
    /// </summary>
    public static Wearing? Foretell(this UserInfo player, UserEquipment piece) => Enumerable
        .Range(0, player.GetOpenPlaces(piece.GetEquipmentType()))
        .Where(index => player.CanWearAt(piece, index))
        .Select(index => player.ForetellAt(piece, index))
        .OrderBy(wearing => wearing.Replaced != null)
        .ThenByDescending(wearing => wearing.Gain)
        .FirstOrDefault();

    /// <summary>Whether the hero would gain by wearing it now.</summary>
    /// <param name="season">the season of the race, whose gear can be worn now</param>
    public static bool GainsBy(this UserInfo player, UserEquipment piece, int season) =>
        piece.GetEquipmentData() is { UnableEquip: false } row
        && row.IsWearable(season)
        && player.Foretell(piece)?.Gain > 0;
}
