namespace Vantor.Client;

/// <summary>One card in battle. Its numbers are those that it has now; how it moves is <see cref="SkillCardDrag"/>.</summary>
public sealed class SkillCardInfo : Component
{
    // ---- what it shows ----

    public CardFacts Facts { get; private set; } = null!;   // from SetInfo on
    public int _instanceId => Facts.Id;
    public SkillData _skillData => Facts.Row;
    public Skill_UserInfo _userInfo => Facts.Info;
    public Skill_DetailInfo? _detailInfo => Facts.Detail;
    public bool _isAvailableUse => Facts.IsAllowed;
    /// <summary>It came with a piece of equipment.</summary>
    private bool _isGear;

    // ---- in the view ----

    private CardFace _face = null!;
    private Label _kind = null!;
    private SceneObject _goEffUse = null!, _goEffActivation = null!;
    public SceneObject _goGray = null!;
    public Group _canvasGroup = null!;
    public ClipPlayer _animation = null!;
    /// <summary>Below and above the open card: what it is, and how far the piece of equipment has come.</summary>
    private SceneObject _tag = null!, _rank = null!;
    /// <summary>It will work twice.</summary>
    private SceneObject _twice = null!;
    private Image _stamp = null!;

    private SkillCardDrag? _drag;
    public SkillCardDrag Drag => _drag ??= Object.GetOrAdd<SkillCardDrag>();

    public void SetInfo(CardFacts card)
    {
        Facts = card;
        _face.Show(card.Row, card.Info.Grade);

        var gear = GearOf(card.Row);
        _face.ShowGear(gear);
        _isGear = gear != null;

        var owner = CardFace.TellOwner(card.Row);
        var kind = CardFace.TellKind(card.Row);
        _kind.Text = owner.Length > 0 ? $"{owner} · {kind}" : kind;

        ShowKind(false);
        SetStamp(null);
        SetDesc();
        ClearGlow();
        _goGray.SetActive(false);
        Drag.SetInfo(this);
    }

    /// <summary>The piece of equipment that the card belongs to: the player's own, or one as it is found.</summary>
    private static UserEquipment? GearOf(SkillData card)
    {
        if (card.EquipmentID.Length == 0) return null;
        if (Table.Get<TableEquipment>().GetData(card.EquipmentID) is not { } piece) return null;

        // A card that was enhanced on the way still belongs to the piece that brought it.
        return PlayerOrNone?.GetSlotUserEquipments(piece.Type).Find(worn => worn.EquipmentId == piece.Id)
            ?? util.GetDicionaryCardUserEquipment(piece);
    }

    /// <summary>Cost, durability and description as things stand now, against a target when the card lies over one.</summary>
    public void SetDesc(FighterFacts? target = null)
    {
        _face.SetCost(_userInfo.Cost, _skillData.Cost);
        bool wears = _detailInfo is { } detail && CardPaths.Has(detail, SkillOptionType.Durability);
        if (wears && _userInfo.Durability > 0) _face.SetUses(_userInfo.Durability, _userInfo.MaxDurability);

        if (Battle2._Instance?.Facts is not { } battle) return;
        _face.Words = StringHelper.GetSkillDesc(Facts, battle, target);
        _twice.SetActive(battle.IsTwice);
    }

    /// <summary>Whose card it is and of what kind is told only while it is large enough to read.</summary>
    public void ShowKind(bool isOn)
    {
        _tag.SetActive(isOn);
        _rank.SetActive(isOn && _isGear);
    }

    /// <summary>What will become of the card that was picked.</summary>
    public void SetStamp(Sprite? sign)
    {
        _stamp.Object.SetActive(sign != null);
        if (sign != null) _stamp.Sprite = sign;
    }

    // ---- glows ----

    /// <summary>Lights the card exactly when it can be played now, and says whether it can.
    /// The price of any other is dull.</summary>
    public bool SetUseEffect()
    {
        bool playable = Battle2._Instance?.AvaliableUseSkill(this, isToast: false) == true;
        _goEffActivation.SetActive(playable);
        if (Drag._cardState == CardState.Hand) _goEffUse.SetActive(false);   // it was held, and put back
        _face.IsDull = !playable;
        return playable;
    }

    /// <summary>The stronger light of a card that is held over the field.</summary>
    public void SetActivateEffect(bool possibleUse)
    {
        bool playable = Battle2._Instance?.AvaliableUseSkill(this, isToast: false) == true;
        _goEffUse.SetActive(possibleUse && playable);
        _goEffActivation.SetActive(!possibleUse && playable);
    }

    public void ClearGlow()
    {
        _goEffUse.SetActive(false);
        _goEffActivation.SetActive(false);
        _face.IsDull = false;
    }
}
