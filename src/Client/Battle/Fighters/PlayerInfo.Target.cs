namespace Vantor.Client;

// The fighter under a dragged card, and what the card would do.
public sealed partial class PlayerInfo
{
    /// <summary>The frame of the aim;
    /// in it the marks for a hit and for the last one, and the plate that tells the damage.</summary>
    private SceneObject? _AttackTargetIcon, _MonsterTargetCheck, _MonsterTargetKillCheck, _foretold;
    private Image? _foretoldPlate, _foretoldSign;
    private Label? _foretoldText;
    /// <summary>While a card looks for its target: this could be it.</summary>
    private SceneObject? _AttackTargetCheck;

    public bool IsPointedAt { get; private set; }
    public bool _isOnTarget { get; private set; }

    /// <summary>The arrow comes from the card's side, -1 for the left; the plate stands on the other.</summary>
    public int ArrowSide
    {
        get
        {
            if (Battle._skillCardScrollView.SelectCard is not { TargetCard: true } card) return -1;
            return card.Place.Position.X > Object.Parent!.Box.LocalPosition.X ? 1 : -1;
        }
    }

    public void OnPointerEnter(PointerEvent e)
    {
        IsPointedAt = true;
        ShowTip(true);
        Battle2._Instance?.ShowAim();
    }

    public void OnPointerExit(PointerEvent e)
    {
        IsPointedAt = false;
        ShowTip(false);
        Battle2._Instance?.ShowAim();
    }

    /// <summary>Marks the fighter as the card's target. The plate turns red with a skull when it would fall,
    /// and the part of its bar that would go pales.</summary>
    /// <param name="told">none for a card that does no damage</param>
    public void OnTargetObj(bool isOn, Foretold? told = null)
    {
        _isOnTarget = isOn;
        if (_AttackTargetIcon == null) return;
        bool kills = told is { Kills: true };
        _AttackTargetIcon.SetActive(isOn);
        _MonsterTargetKillCheck!.SetActive(kills);
        _MonsterTargetCheck!.SetActive(!kills);
        _foretold!.SetActive(told != null);
        if (!_isDead) ShowShare(told?.HpLeft ?? _CurHP);
        if (told is not { } blow) return;

        var common = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"));
        _foretoldPlate!.Sprite = common?[kills ? "tile_attack" : "tile_legend"];
        _foretoldSign!.Sprite = common?[kills ? "icon_kill" : "icon_blade"];
        _foretoldText!.Text = blow.Text + (blow.IsUncertain ? "?" : "");
        _foretold.Box.SizeDelta = new(60 + 18 * _foretoldText.Text.Length, 42);
        _foretold.Box.Position = new(-44 * ArrowSide, _foretold.Box.Position.Y);
    }

    /// <summary>While a card looks for its target, the others show that they could be it.</summary>
    public void ShowAsChoice(bool isOn) => _AttackTargetCheck?.SetActive(isOn && !_isOnTarget && !_isDead);
}
