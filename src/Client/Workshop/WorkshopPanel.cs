namespace Vantor.Client;

/// <summary>The middle of the workshop for one kind of work.</summary>
public abstract class WorkshopPanel : Component
{
    protected WorkBench _bench = null!;

    protected WorkShopRoot Page => Object.GetInParents<WorkShopRoot>()!;
    protected UserEquipment? Target => Page._selectEquipment;
    protected List<UserEquipment> Materials => Page._materialEquipmentInfo;

    /// <summary>Shows what is picked, and what would come of it.</summary>
    public abstract void Setup();

    /// <summary>The piece on the bench; without one the bench asks for it, or says why the player has none for this work.</summary>
    protected void ShowBench(string whyNone, Predicate<UserEquipment> isForIt)
    {
        bool hasAny = Player.UserEquipmentList.Exists(isForIt);
        _bench.Setup(Target, hasAny ? null : whyNone);
    }

    /// <summary>The word for a piece's stat.</summary>
    protected static string StatName(UserEquipment piece)
    {
        var stat = piece.GetEquipmentData()?.StatType ?? EquipmentBasicStatusType.Attack;
        return StringHelper.GetString($"스탯표기_{EnumUtil.GetDescription(stat)}_일반");
    }

    /// <summary>The first thing of a price: panels show and check that one.</summary>
    protected static ItemForm Price(string cell) => DslUtil.ParseItemForm(cell)[0];

    protected static void AskPrice(ItemForm price, string work, string question, Action pay) =>
        UIManager.Instance.PushPopup<MessageBoxCurrency>()?.Setup(
            MessageBoxType.OkCancel, MessageBoxPurpose.Buy, price, StringHelper.GetString(question), pay,
            title: StringHelper.GetString(work));
}

/// <summary>Where the piece lies that is worked on; without one it asks for it.</summary>
public sealed class WorkBench : Component
{
    private ItemSlot _slot = null!;
    private Label _name = null!, _ask = null!;
    private SceneObject _light = null!, _removeBtn = null!, _hint = null!, _toBag = null!;

    /// <param name="whyNone">why no piece can lie here yet; without it an empty bench asks for one</param>
    public void Setup(UserEquipment? piece, string? whyNone = null)
    {
        if (piece == null) _slot.SetEmpty(index: -1, action: null);
        else _slot.SetEquipment(piece, isInit: false, action: null);

        var row = piece?.GetEquipmentData();
        _name.Text = row == null ? "" : StringHelper.GetString(row.Name);
        _name.Object.Parent!.SetActive(piece != null);
        _light.SetActive(piece != null);
        _removeBtn.SetActive(piece != null);
        _hint.SetActive(piece == null);
        _ask.Text = StringHelper.GetString(whyNone ?? "작업실_장비선택");
        _toBag.SetActive(whyNone == null);
    }

    public void OnClickRemove() => Object.GetInParents<WorkShopRoot>()?.ReleaseTarget();
}

/// <summary>The places of what is used up, in the order in which it was picked. A tap takes a piece back.</summary>
public sealed class MaterialPlaces : Component
{
    private ItemSlot[] _materials = [];

    public void Setup(List<UserEquipment> pieces)
    {
        foreach (var (i, slot) in _materials.Index())
        {
            if (i < pieces.Count) slot.SetEquipment(pieces[i], isInit: false, (piece, _, _) => TakeBack(piece));
            else slot.SetEmpty(index: -1, action: null);

            // Of a material only the level counts: it is written larger.
            if (slot.Object.FindDeep("Level")?.Get<Label>() is { } level) level.FontSize = 22;
        }
    }

    private void TakeBack(UserEquipment piece) => Object.GetInParents<WorkShopRoot>()?.Unpick(piece);
}
