namespace Vantor.Client;

/// <summary>What every card shows, in the hand of a battle as anywhere else:
/// frame, picture, name, price, uses, words, and the piece of equipment that brings it.</summary>
public sealed class CardFace : Component
{
    private Image _frame = null!, _band = null!, _picture = null!, _gem = null!, _orb = null!, _gearKind = null!;
    private Label _name = null!, _cost = null!, _uses = null!, _words = null!;
    private Atlas _common = null!, _pictures = null!, _gear = null!;
    /// <summary>How far the piece of equipment has come. Each view has its own place for that.</summary>
    private Label _level = null!;
    /// <summary>Marks a piece that can't grow any further.</summary>
    private SceneObject _most = null!;
    private SceneObject[] _stars = [];

    public string Words { set => _words.Text = value; }
    /// <summary>The price of what can't be played now is dull.</summary>
    public bool IsDull { set => _orb.Look = value ? Looks.Grey : null; }

    public void Show(SkillData row, int grade, bool isNamed = true)
    {
        var kind = KindOf(row.skillType);
        _frame.Sprite = _common["card_" + kind];
        _band.Sprite = _common["card_name_" + kind];
        _picture.Sprite = _pictures[row.BG] ?? _pictures["Card_Default"];
        _name.Text = isNamed ? StringHelper.GetString("스킬이름_" + row.Id) : "";
        _gem.Sprite = _common["gem_" + GemOf(row, grade)];
        Words = "";
        _uses.Object.SetActive(false);
        ShowGear(null);
    }

    /// <param name="usual">the price to compare with: a lower one is green, a higher one red.
    /// Below 0 there is nothing to compare with</param>
    public void SetCost(int cost, int usual = -1)
    {
        _orb.Object.SetActive(cost >= 0);
        if (cost < 0) _cost.Text = "";
        else if (cost == SkillData.AllEnergy) _cost.Text = "X";
        else if (usual < 0) _cost.Text = $"{cost}";
        else _cost.Text = SkillTexts.Compared(cost, better: usual - cost);
    }

    /// <summary>How often the card can still be played.</summary>
    public void SetUses(object left, object most)
    {
        _uses.Object.SetActive(true);
        _uses.Text = StringHelper.GetStringFormat("ingame_Card_Option_Durability", left, most);
    }

    /// <summary>The kind, level and stars of the piece of equipment that brings the card, if one does.</summary>
    public void ShowGear(UserEquipment? piece)
    {
        _gearKind.Object.SetActive(piece != null);
        if (piece != null) _gearKind.Sprite = _gear["Icon_Tab_" + piece.GetEquipmentType()];

        int level = piece?.GetReinforceLevel() ?? 0;
        _level.Text = piece == null ? "" : $"Lv.{level}";
        _most.SetActive(piece != null && level == piece.GetMaxReinforceLv());

        int stars = piece?.TranscendenceValue ?? 0;
        for (int i = 0; i < _stars.Length; i++) _stars[i].SetActive(i < stars);
    }

    /// <summary>The piece of equipment that brings a card, if one does.</summary>
    internal static EquipmentData? PieceOf(SkillData row) =>
        row.EquipmentID.Length > 0 ? Table.Get<TableEquipment>().GetData(row.EquipmentID) : null;

    /// <summary>The card of a piece of equipment has the piece's gem, any other has that of its own grade.</summary>
    private static string GemOf(SkillData row, int grade)
    {
        if (PieceOf(row) is { } piece) return $"{piece.Grade}".ToLowerInvariant();
        return grade switch { 2 => "rare", >= 3 => "legend", _ => "normal" };
    }

    /// <summary>What the frames are called.</summary>
    private static string KindOf(SkillType type) => type switch
    {
        SkillType.Defense => "defence",
        SkillType.Util => "utility",
        SkillType.Bless => "blessing",
        SkillType.Abnormal => "ailment",
        SkillType.Curse => "curse",
        _ => "attack",
    };

    /// <summary>Attack, defence and so on.</summary>
    public static string TellKind(SkillData row) => StringHelper.GetString("카드타입_" + EnumUtil.GetDescription(row.skillType));

    /// <summary>The character or the equipment that brings the card; empty for troubles and the like.</summary>
    public static string TellOwner(SkillData row)
    {
        if (row.EquipmentID.Length > 0) return StringHelper.GetString("카드프레임_장비카드");
        var owner = row.CharacterId > 0 ? Table.Get<TableCharacterData>().GetData(row.CharacterId) : null;
        return owner == null ? "" : StringHelper.GetString(owner.NameKey);
    }
}
