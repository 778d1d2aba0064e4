namespace Vantor.Model;

// Content that serves the server alone. The content builder refuses what does not fit these records.

/// <summary>
/// Who waits in a group of chapters: companies of monsters, from left to right, and the stories that are told there.
/// </summary>
/// <param name="Nights">
/// how many stages the first night has, the second and so on; nights beyond this list have <paramref name="Stages"/>
/// </param>
public sealed record Encounter(
    int Group,
    int Stages,
    List<List<string>> Early,
    List<List<string>> Late,
    List<List<string>> Elite,
    List<string> Boss,
    List<string>? Stories = null,
    List<int>? Nights = null);

/// <summary>How everybody begins.</summary>
/// <param name="Character">the one that stands in the lobby</param>
public sealed record PlayerStart(
    string Nickname = "Player",
    long Gold = 0,
    long Cash = 0,
    long Stamina = 0,
    int UserExp = 0,
    int Character = 1,
    List<PlayerStart.Hero>? Characters = null,
    List<string>? Skins = null,
    List<PlayerStart.Piece>? Equipment = null,
    List<PlayerStart.Stack>? Items = null,
    List<PlayerStart.Letter>? Mail = null)
{
    public sealed record Hero(int Id, int Level, string Skin);
    public sealed record Piece(string Id, [property: Keyword] EquipmentType Slot, bool Worn);
    public sealed record Stack([property: Keyword] Define.ITEM_TYPE Type, string Id, long Count);
    public sealed record Letter(string Title, string Text, int Days, string Items);
}
