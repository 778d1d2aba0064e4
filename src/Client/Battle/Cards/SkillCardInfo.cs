using SkiaSharp;

namespace Vantor.Client;

/// <summary>The face of one card in battle. Its numbers are those that it has now; how it moves is <see cref="SkillCardDrag"/>.</summary>
public sealed class SkillCardInfo : Component
{
    // ---- what it shows ----

    public CardFacts Facts { get; private set; } = null!;   // from SetInfo on
    public int _instanceId => Facts.Id;
    public SkillData _skillData => Facts.Row;
    public Skill_UserInfo _userInfo => Facts.Info;
    public Skill_DetailInfo? _detailInfo => Facts.Detail;
    public bool _isAvailableUse => Facts.IsAllowed;
    private UserEquipment? _equipment;

    // ---- in the view ----

    private Image _skillCardFrame = null!, _titleBand = null!, _gradeGem = null!, SkillIllust = null!, _equipmentIcon = null!;
    private Label _cardTitle = null!, _cost = null!, _skillDesc = null!, _durability = null!, _category = null!, _characterName = null!, _reinforceValue = null!;
    private SceneObject _goCost = null!, _goEffUse = null!, _goEffActivation = null!, _maxObj = null!;
    public SceneObject _goGray = null!;
    public Group _canvasGroup = null!;
    public ClipPlayer _animation = null!;
    private SceneObject[] _transcendenceStars = [];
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
        var (common, pictures) = (World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))!, World.Assets.Get<Atlas>(Atlas.Address("Atlas_Skill"))!);
        var kind = CardLook.Of(_skillData.skillType);
        _skillCardFrame.Sprite = common["card_" + kind];
        _titleBand.Sprite = common["card_name_" + kind];
        SkillIllust.Sprite = pictures[_skillData.BG] ?? pictures["Card_Default"];
        _cardTitle.Text = StringHelper.GetString("스킬이름_" + _skillData.Id);
        _category.Text = StringHelper.GetString("카드타입_" + EnumUtil.GetDescription(_skillData.skillType));
        _characterName.Text = _skillData.CharacterId > 0 ? StringHelper.GetString(Table.Get<TableCharacterData>().GetData(_skillData.CharacterId)?.NameKey ?? "")
            : _skillData.EquipmentID.Length > 0 ? StringHelper.GetString("카드프레임_장비카드") : "";
        if (_characterName.Text.Length > 0) (_category.Text, _characterName.Text) = (_characterName.Text + " · " + _category.Text, "");
        SetEquipmentUI(common);
        ShowKind(false);
        SetStamp(null);
        SetDesc(null);
        ClearGlow();
        _goGray.SetActive(false);
        Drag.SetInfo(this);
    }

    private void SetEquipmentUI(Atlas common)
    {
        _equipment = _skillData.EquipmentID.Length == 0 || Table.Get<TableEquipment>().GetData(_skillData.EquipmentID) is not { } row ? null
            : PlayerOrNone?.GetSlotEquipment(_skillData.Id) ?? util.GetDicionaryCardUserEquipment(row);
        var grade = _equipment?.GetEquipmentData()?.Grade ?? EquipmentGrade.Normal;
        _gradeGem.Sprite = common["gem_" + $"{grade}".ToLowerInvariant()];
        int level = _equipment?.GetReinforceLevel() ?? 0;
        _reinforceValue.Text = _equipment == null ? "" : $"Lv.{level}";
        _maxObj.SetActive(_equipment != null && level == _equipment.GetMaxReinforceLv());
        _equipmentIcon.Object.SetActive(_equipment != null);
        if (_equipment != null) _equipmentIcon.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Equipment"))?[$"Icon_Tab_{_equipment.GetEquipmentType()}"];
        foreach (var (i, star) in _transcendenceStars.Index()) star.SetActive(i < (_equipment?.TranscendenceValue ?? 0));
    }

    /// <summary>Cost, durability and description as things stand now, against a target when the card lies over one.</summary>
    public void SetDesc(FighterFacts? target)
    {
        SetCost(_userInfo.Cost);
        bool wears = _detailInfo is { } detail && CardPaths.Has(detail, SkillOptionType.Durability) && _userInfo.Durability > 0;
        _durability.Object.SetActive(wears);
        if (wears) _durability.Text = StringHelper.GetStringFormat("ingame_Card_Option_Durability", _userInfo.Durability, _userInfo.MaxDurability);
        if (Battle2._Instance?.Facts is not { } battle) return;
        _skillDesc.Text = StringHelper.GetSkillDesc(Facts, battle, target);
        _twice.SetActive(battle.IsTwice);
    }

    /// <summary>Green when the card is cheaper than usual, red when it is dearer.</summary>
    public void SetCost(int cost)
    {
        _goCost.SetActive(cost >= 0);
        _cost.Text = cost == SkillData.AllEnergy ? "X" : $"{cost}";
        _cost.Color = cost < _skillData.Cost ? new SKColor(0xff9dff8c) : cost > _skillData.Cost ? new SKColor(0xffff8a8a) : SKColors.White;
    }

    /// <summary>Whose card it is and of what kind is told only while it is large enough to read.</summary>
    public void ShowKind(bool isOn)
    {
        _tag.SetActive(isOn);
        _rank.SetActive(isOn && _equipment != null);
    }

    /// <summary>What will become of the card that was picked.</summary>
    public void SetStamp(Sprite? sign) { _stamp.Object.SetActive(sign != null); if (sign != null) _stamp.Sprite = sign; }

    // ---- glows ----

    /// <summary>Lights the card exactly when it can be played now, and says whether it can. The price of any other is dull.</summary>
    public bool SetUseEffect()
    {
        bool playable = Battle2._Instance?.AvaliableUseSkill(this, false) == true;
        _goEffActivation.SetActive(playable);
        _goCost.Get<Image>()!.Look = playable ? null : Looks.Grey;
        return playable;
    }

    /// <summary>The stronger light of a card that is held over the field.</summary>
    public void SetActivateEffect(bool possibleUse)
    {
        bool playable = Battle2._Instance?.AvaliableUseSkill(this, false) == true;
        _goEffUse.SetActive(possibleUse && playable);
        _goEffActivation.SetActive(!possibleUse && playable);
    }

    public void ClearGlow()
    {
        _goEffUse.SetActive(false);
        _goEffActivation.SetActive(false);
        _goCost.Get<Image>()!.Look = null;
    }
}
