using SkiaSharp;

namespace Vantor.Client;

/// <summary>The face of one card in battle. Its numbers are those that it has now; how it moves is <see cref="SkillCardDrag"/>.</summary>
public sealed class SkillCardInfo : Component
{
    // ---- what it shows ----

    public int _instanceId { get; private set; }
    public SkillData _skillData { get; private set; } = new();
    public Skill_UserInfo _userInfo = new();
    /// <summary>What the card does at its grade; none when its row is broken.</summary>
    public Skill_DetailInfo? _detailInfo { get; private set; }
    private UserEquipment? _equipment;
    /// <summary>The server lets it be played.</summary>
    public bool _isAvailableUse;
    /// <summary>The cost that it shows; below 0 it can't be played.</summary>
    public int _Cost { get; private set; }

    // ---- in the view ----

    private Image _skillCardFrame = null!, _titleBand = null!, _gradeGem = null!, SkillIllust = null!, _equipmentIcon = null!;
    private Label _cardTitle = null!, _cost = null!, _skillDesc = null!, _durability = null!, _category = null!, _characterName = null!, _reinforceValue = null!;
    private SceneObject _goCost = null!, _goEffUse = null!, _goEffActivation = null!, _maxObj = null!;
    public SceneObject _goGray = null!;
    public Group _canvasGroup = null!;
    public ClipPlayer _animation = null!;
    private SceneObject[] _transcendenceStars = [];

    private SkillCardDrag? _drag;
    public SkillCardDrag Drag => _drag ??= Object.GetOrAdd<SkillCardDrag>();

    public void SetInfo(int instanceId, Skill_UserInfo userInfo)
    {
        (_instanceId, _userInfo) = (instanceId, userInfo);
        _skillData = util.GetSkill(userInfo.SkillId) ?? new() { Id = userInfo.SkillId };
        _detailInfo = util.GetDetailSkill(userInfo.SkillId, userInfo.Grade);
        var (common, pictures) = (World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")!, World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Skill.spriteatlas")!);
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
        if (_equipment != null) _equipmentIcon.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Equipment.spriteatlas")?[$"Icon_Tab_{_equipment.GetEquipmentType()}"];
        foreach (var (i, star) in _transcendenceStars.Index()) star.SetActive(i < (_equipment?.TranscendenceValue ?? 0));
    }

    /// <summary>Cost, durability and description as things stand now, against a target when the card lies over one.</summary>
    public void SetDesc(PlayerInfo? targetInfo)
    {
        SetCost(_userInfo.Cost);
        bool wears = _detailInfo?.Options.Exists(option => option.SkillOptionType == SkillOptionType.Durability) == true && _userInfo.Durability > 0;
        _durability.Object.SetActive(wears);
        if (wears) _durability.Text = StringHelper.GetStringFormat("ingame_Card_Option_Durability", _userInfo.Durability, _userInfo.MaxDurability);
        if (Battle2._Instance?._myInfo is { } player)
            _skillDesc.Text = StringHelper.GetSkillDesc("스킬설명_" + _skillData.Id, util.GetSkillEffect(_skillData.Id, _userInfo.Grade), player, targetInfo, _skillData.Id, _userInfo.Cost, _userInfo.C_AtkValue, _userInfo.Stack);
    }

    /// <summary>Green when the card is cheaper than usual, red when it is dearer.</summary>
    public void SetCost(int cost)
    {
        _Cost = cost;
        _goCost.SetActive(cost >= 0);
        _cost.Text = cost == Battle2.AllMana ? "X" : $"{cost}";
        _cost.Color = cost < _skillData.Cost ? new SKColor(0xff9dff8c) : cost > _skillData.Cost ? new SKColor(0xffff8a8a) : SKColors.White;
    }

    /// <summary>Whose card it is and of what kind is told only while it is large enough to read.</summary>
    public void ShowKind(bool isOn)
    {
        _tag.SetActive(isOn);
        _rank.SetActive(isOn && _equipment != null);
    }

    private SceneObject _tag = null!, _rank = null!;
    private Image _stamp = null!;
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
