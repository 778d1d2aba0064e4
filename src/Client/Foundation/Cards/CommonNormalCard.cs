using System.Numerics;

namespace Vantor.Client;

public enum CardSettingOption { None = 0, OnlyCardStat = 1, ContainCharacterStat = 2, ContainIngameStat = 3 }

/// <summary>The face of a card wherever it is not in a battle's hand: from its row at a grade, from the run's deck with live values,
/// or the card of a piece of equipment. Equipment without a card has a face of its own.</summary>
public sealed class CommonNormalCard : ScrollItem
{
    private SceneObject _normalCardObj = null!, _noEquipmentCardObj = null!, _transcendenceGradeObj = null!, _maxAlertObj = null!, _receiveObj = null!, _symbolUI = null!;
    private SceneObject[] _transcendenceGradeStarObjs = [], _gradeEffect = [];
    private Image _frame = null!, _nameBand = null!, _skillIllust = null!, _equipmentImg = null!, _equipmentIcon = null!, _gradeGem = null!;
    private Image _noEquipIllust = null!, _noEquipmentImg = null!, _noEquipmentIcon = null!;
    private Label _textCost = null!, _textSkillName = null!, _textDurability = null!, _textDesc = null!, _textCategory = null!, _textCharacterName = null!, _textReinforceLv = null!;
    private Label _noCharacterName = null!, _noReinforceLv = null!, _noDesc = null!, _noTitle = null!;
    public Group _canvasGroup = null!;
    public ClipPlayer? _cardRotateAni;
    /// <summary>Explains the card's words beside it, where a view has room for that.</summary>
    private CommonSkillCardSymbol? _symbolRight;
    private Atlas _commonAtlas = null!, _equipmentAtlas = null!, _cardAtlas = null!;

    // What is shown, and how.
    [NotCloned] private SkillData? _skillData;
    [NotCloned] private Skill_UserInfo? _skillInfo;
    [NotCloned] private Skill_DetailInfo? _detailInfo;
    [NotCloned] private UserEquipment? _equipment;
    private CardSettingOption _settingOption;
    private string _compareSkillId = "";
    private int _compareGrade = -1, _setGrade = -1, _cardIndex = -1;
    private bool _isSymbol, _isDictionary, _isClick;
    [NotCloned] private Action<int>? _onClickCard;
    [NotCloned] private Action<long>? _onClickReceive;
    [NotCloned] private Action<bool>? _onClickSymbol;

    public SkillData? Data => _skillData;

    // ---- set-up ----

    /// <param name="setGrade">-1: the grade at which the card's character has it</param>
    /// <param name="isDictionary">a card of equipment shows that piece as it is at its best</param>
    public void SetSkill(SkillData skillData, int index, CardSettingOption option, int setGrade = -1, bool isSymbol = false, string? compareSkillId = null, int compareGrade = -1, bool isDictionary = false,
        Action<int>? onclickCard = null, Action<long>? onReceive = null, Action<bool>? onclickSymbol = null)
    {
        Init();
        (_skillData, _isDictionary) = (skillData, isDictionary);
        Draw(index, option, setGrade, isSymbol, compareSkillId, compareGrade, onclickCard, onReceive, onclickSymbol);
    }

    public void SetSkill(Skill_UserInfo skillUserInfo, int index, CardSettingOption option, int setGrade = -1, bool isSymbol = false, string? compareSkillId = null, int compareGrade = -1,
        Action<int>? onclickCard = null, Action<long>? onReceive = null, Action<bool>? onclickSymbol = null)
    {
        Init();
        (_skillInfo, _skillData) = (skillUserInfo, util.GetSkill(skillUserInfo.SkillId));
        Draw(index, option, setGrade, isSymbol, compareSkillId, compareGrade, onclickCard, onReceive, onclickSymbol);
    }

    public void SetEquipmentSkill(UserEquipment equip, int index, CardSettingOption option, bool isSymbol = false, string? compareSkillId = null,
        Action<int>? onclickCard = null, Action<long>? onReceive = null, Action<bool>? onclickSymbol = null)
    {
        Init();
        _equipment = equip;
        var id = equip.GetSkillCardId();
        _skillData = id is "-1" or "" or null ? null : util.GetSkill(id);
        Draw(index, option, 1, isSymbol, compareSkillId, -1, onclickCard, onReceive, onclickSymbol);
    }

    /// <summary>Picture and cost alone, for small cards.</summary>
    public void SetupNoneText(string skillcardID)
    {
        Init();
        if ((_skillData = util.GetSkill(skillcardID)) is not { } row) return;
        _normalCardObj.SetActive(true);
        SetPicture(row);
        SetCost(row.Cost);
        foreach (var text in (Label[])[_textCategory, _textSkillName, _textDurability, _textDesc, _textCharacterName]) text.Text = "";
        if ((_equipment = AtItsBest(row)) != null) SetEquipmentUI(_equipment);
    }

    private static UserEquipment? AtItsBest(SkillData card) =>
        !string.IsNullOrEmpty(card.EquipmentID) && Table.Get<TableEquipment>().GetData(card.EquipmentID) is { } piece ? util.GetDicionaryCardUserEquipment(piece) : null;

    private void Draw(int index, CardSettingOption option, int setGrade, bool isSymbol, string? compareSkillId, int compareGrade, Action<int>? card, Action<long>? receive, Action<bool>? symbol)
    {
        (_cardIndex, _settingOption, _isSymbol, _compareSkillId, _compareGrade) = (index, option, isSymbol, compareSkillId ?? "", compareGrade);
        (_onClickCard, _onClickReceive, _onClickSymbol) = (card, receive, symbol);
        _setGrade = setGrade != -1 || _skillData == null ? setGrade
            : PlayerOrNone?.GetCharacter(_skillData.CharacterId) is { } owner ? util.GetSkillGrade(_skillData.Id, owner) : 1;
        SetUI();
    }

    /// <summary>Empties the card, so that nothing of its last use shows.</summary>
    public void Init()
    {
        foreach (var o in (SceneObject[])[_normalCardObj, _noEquipmentCardObj, _receiveObj, _symbolUI, _transcendenceGradeObj, _textDurability.Object, _equipmentImg.Object, _maxAlertObj, _equipmentIcon.Object, .. _gradeEffect]) o.SetActive(false);
        _textReinforceLv.Text = _textCharacterName.Text = "";
        (_skillData, _skillInfo, _detailInfo, _equipment) = (null, null, null, null);
        (_settingOption, _compareGrade, _compareSkillId, _setGrade, _isClick, _isDictionary) = (CardSettingOption.None, -1, "", -1, false, false);
        _symbolRight?.Object.SetActive(false);
    }

    // ---- drawing ----

    public void SetUI()
    {
        if (_equipment != null)
        {
            if (_equipment.GetSkillCardId() == "-1") { SetOnlyEquipmentCard(_equipment); return; }
            int grade = (int)(_equipment.GetEquipmentData()?.Grade ?? 0);
            if (grade >= 2 && _gradeEffect.Length > 0) _gradeEffect[Math.Min(grade - 2, _gradeEffect.Length - 1)].SetActive(true);
        }
        if (_skillData is not { } row)
        {
            Log.Error(_equipment == null ? "not found skill data check setting" : $"not found skill data equipId: {_equipment.EquipmentId}\nequip skill id: {_equipment.GetSkillCardId()}");
            return;
        }
        _normalCardObj.SetActive(true);
        SetPicture(row);
        var kind = StringHelper.GetString("카드타입_" + EnumUtil.GetDescription(row.skillType));
        _textCategory.Text = kind;
        _textCharacterName.Text = row.IsHarmful ? kind
            : !string.IsNullOrEmpty(row.EquipmentID) ? StringHelper.GetString("카드프레임_장비카드")
            : row.CharacterId > 0 && Table.Get<TableCharacterData>().GetData(row.CharacterId) is { } owner ? StringHelper.GetString(owner.NameKey) : "";
        _textSkillName.Text = StringHelper.GetString("스킬이름_" + row.Id);
        _detailInfo = util.GetDetailSkill(row.Id, _setGrade);
        SetDurability(Uses(_detailInfo));
        SetCostAndWords(row);
        if ((_equipment ?? (_isDictionary ? AtItsBest(row) : null)) is { } piece) SetEquipmentUI(piece);
        if (_isSymbol) SetSymbol(row);
    }

    private void SetSymbol(SkillData row)
    {
        _symbolUI.SetActive(true);
        _symbolRight?.Setup(row);
    }

    private void SetPicture(SkillData row)
    {
        var kind = CardLook.Of(row.skillType);
        _frame.Sprite = _commonAtlas["card_" + kind];
        _nameBand.Sprite = _commonAtlas["card_name_" + kind];
        _gradeGem.Sprite = _commonAtlas[CardLook.Gem(_setGrade)];
        _skillIllust.Sprite = _cardAtlas[row.BG] ?? _cardAtlas["Card_Default"];
        var piece = string.IsNullOrEmpty(row.EquipmentID) ? null : Table.Get<TableEquipment>().GetData(row.EquipmentID);
        _equipmentImg.Object.SetActive(piece != null);
        if (piece != null) _equipmentImg.Sprite = _equipmentAtlas[piece.Sprite];
    }

    private static int Uses(Skill_DetailInfo? detail) => detail == null ? 0 : CardPaths.Number(detail, SkillOptionType.Durability);

    private void SetDurability(int uses)
    {
        _textDurability.Object.SetActive(uses >= 1);
        if (uses < 1) return;
        int than = _compareSkillId.Length > 0 ? Uses(util.GetDetailSkill(_compareSkillId, _compareGrade == -1 ? 1 : _compareGrade)) : uses;
        var shown = SkillTexts.Compared(uses, uses.CompareTo(than));
        _textDurability.Text = StringHelper.GetStringFormat("ingame_Card_Option_Durability", shown, shown);
    }

    public void SetCost(int cost)
    {
        if (cost == SkillData.AllEnergy) { _textCost.Text = "X"; return; }
        if (cost < 0) { _textCost.Text = ""; return; }
        int than = _compareSkillId.Length > 0 ? util.GetSkill(_compareSkillId)?.Cost ?? -1 : -1;
        _textCost.Text = than == -1 ? cost.ToString() : SkillTexts.Compared(cost, than.CompareTo(cost));
    }

    private void SetCostAndWords(SkillData row)
    {
        if (_settingOption != CardSettingOption.ContainIngameStat)
        {
            SetCost(row.Cost);
            _textDesc.Text = StringHelper.GetSkillDescOnly(row.Id, _detailInfo, _compareSkillId, _compareGrade, _settingOption == CardSettingOption.ContainCharacterStat,
                hero: RunOrNone == null ? row.CharacterId : 0);   // in the lobby a card speaks of its own hero
            return;
        }
        var entry = _skillInfo ??= util.GetUserSkill(row.Id, -1, _setGrade);
        SetCost(entry.Cost);
        _textDesc.Text = Battle2._Instance is { } battle
            ? StringHelper.GetSkillDesc(new(entry), battle.Facts)
            : StringHelper.GetSkillDescOnly(row.Id, _detailInfo, isStat: true);
        _textDurability.Text = Uses(_detailInfo) >= 1 ? StringHelper.GetStringFormat("ingame_Card_Option_Durability", entry.Durability, entry.MaxDurability) : "";
    }

    private void SetEquipmentUI(UserEquipment piece)
    {
        _transcendenceGradeObj.SetActive(true);
        for (int i = 0; i < _transcendenceGradeStarObjs.Length; i++) _transcendenceGradeStarObjs[i].SetActive(i < piece.TranscendenceValue);
        _textReinforceLv.Text = $"Lv.{piece.GetReinforceLevel()}";
        _maxAlertObj.SetActive(piece.GetReinforceLevel() == piece.GetMaxReinforceLv());
        _equipmentIcon.Object.SetActive(true);
        _equipmentIcon.Sprite = _equipmentAtlas["Icon_Tab_" + piece.GetEquipmentType()];
    }

    private void SetOnlyEquipmentCard(UserEquipment piece)
    {
        _noEquipmentCardObj.SetActive(true);
        var row = piece.GetEquipmentData();
        _noEquipIllust.Sprite = _cardAtlas[$"Equipment_{row?.Grade ?? EquipmentGrade.Normal}_None"];
        _noEquipmentImg.Sprite = row == null ? null : _equipmentAtlas[row.Sprite];
        _noEquipmentIcon.Sprite = _equipmentAtlas["Icon_Tab_" + piece.GetEquipmentType()];
        _noCharacterName.Text = StringHelper.GetString("카드프레임_장비카드");
        _noReinforceLv.Text = $"Lv.{piece.GetReinforceLevel()}";
        _noDesc.Text = StringHelper.GetString("장비카드_장비카드없음_기본문구");
        _noTitle.Text = StringHelper.GetString(row?.Name ?? "");
    }

    // ---- taps ----

    /// <summary>One choice for each set-up.</summary>
    public void OnClickReceiveBtn()
    {
        if (_isClick) return;
        _isClick = true;
        _onClickReceive?.Invoke(_equipment?.Seq ?? _cardIndex);
    }

    public void OnClickSymbolBtn() => _onClickSymbol?.Invoke(true);
    public void OnClickSkillCard() => _onClickCard?.Invoke(_cardIndex);
    public void ShowReceive(bool on) => _receiveObj.SetActive(on);

    // ---- movement ----

    /// <summary>Flies along a curve over three points of the screen.</summary>
    public Tween MoveCard(Vector2 p0, Vector2 p1, Vector2 p2, Ease? curve, float duration, Action? callback = null) =>
        Object.Tween(duration, t => Box.WorldPoint = util.CalculateQuadraticBezierPoint(t, p0, p1, p2), curve).Then(() => callback?.Invoke());

    /// <summary>The same, with the card's head leading the way; at the end it turns to a point.</summary>
    public Tween MoveCard(Vector2 p0, Vector2 p1, Vector2 p2, Ease? curve, float duration, Vector2 completeCenterPos, Action? callback, bool reverseDirection, float rotateSec)
    {
        Vector2 At(float t) => util.CalculateQuadraticBezierPoint(t, p0, p1, p2);
        return Object.Tween(duration, t =>
        {
            Box.WorldPoint = At(t);
            Box.Angle = SkillCardScrollView.GetAngle(At(t), At(t + .01f)) + (reverseDirection ? 180 : 0);
        }, curve).Then(() => { SetRotate(Box.WorldPoint, completeCenterPos, rotateSec); callback?.Invoke(); });
    }

    /// <summary>Turns to the direction from one point to another.</summary>
    public Tween SetRotate(Vector2 pos1, Vector2 pos2, float duration) => Object.TurnTo(SkillCardScrollView.GetAngle(pos1, pos2), duration);

    public Tween SetScale(float endValue, float duration, Ease? curve = null) => Object.ScaleTo(new(endValue), duration, curve ?? Eases.Linear);
}

/// <summary>What the frames of all cards are called.</summary>
public static class CardLook
{
    public static string Of(SkillType type) => type switch
    {
        SkillType.Defense => "defence",
        SkillType.Util => "utility",
        SkillType.Bless => "blessing",
        SkillType.Abnormal => "ailment",
        SkillType.Curse => "curse",
        _ => "attack",
    };

    /// <summary>The stone at the foot of a card tells its grade.</summary>
    public static string Gem(int grade) => grade switch { 2 => "gem_rare", >= 3 => "gem_legend", _ => "gem_normal" };
}
