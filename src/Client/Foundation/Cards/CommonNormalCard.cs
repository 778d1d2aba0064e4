using System.Numerics;

namespace Vantor.Client;

public enum CardSettingOption { None = 0, OnlyCardStat = 1, ContainCharacterStat = 2, ContainIngameStat = 3 }

/// <summary>A card wherever it is not in a battle's hand: from its row at a grade, from the run's deck with live values,
/// or the card of a piece of equipment. Equipment without a card has a face of its own.</summary>
public sealed class CommonNormalCard : ScrollItem
{
    private CardFace _face = null!;
    private SceneObject _noEquipmentCardObj = null!, _receiveObj = null!;
    private SceneObject[] _gradeEffect = [];
    private Image _equipmentImg = null!, _noEquipIllust = null!, _noEquipmentImg = null!, _noEquipmentIcon = null!;
    private Label _textCategory = null!, _textCharacterName = null!;
    private Label _noCharacterName = null!, _noReinforceLv = null!, _noDesc = null!, _noTitle = null!;
    /// <summary>Explains the card's words beside it, where a view has room for that.</summary>
    private CommonSkillCardSymbol? _symbolRight;
    private Atlas _equipmentAtlas = null!, _cardAtlas = null!;

    private int _cardIndex = -1;
    private bool _isClick;
    [NotCloned] private UserEquipment? _equipment;
    [NotCloned] private Action<int>? _onClickCard;
    [NotCloned] private Action<long>? _onClickReceive;

    [field: NotCloned] public SkillData? Data { get; private set; }

    // ---- set-up ----

    /// <param name="index">the card's place in its list, which the callbacks are told; -1 outside of a list</param>
    /// <param name="setGrade">-1: the grade at which the card's character has it</param>
    /// <param name="compareSkillId">what is better than on this card is green</param>
    public void SetSkill(
        SkillData skillData, int index, CardSettingOption option, int setGrade = -1, bool isSymbol = false,
        string? compareSkillId = null, int compareGrade = -1,
        Action<int>? onclickCard = null, Action<long>? onReceive = null)
    {
        Init(index, onclickCard, onReceive);
        Show(skillData, held: null, option, setGrade, isSymbol, compareSkillId, compareGrade);
    }

    public void SetSkill(
        Skill_UserInfo skillUserInfo, int index, CardSettingOption option, int setGrade = -1, bool isSymbol = false,
        string? compareSkillId = null, int compareGrade = -1,
        Action<int>? onclickCard = null, Action<long>? onReceive = null)
    {
        Init(index, onclickCard, onReceive);
        if (util.GetSkill(skillUserInfo.SkillId) is not { } row) return;
        Show(row, skillUserInfo, option, setGrade, isSymbol, compareSkillId, compareGrade);
    }

    public void SetEquipmentSkill(
        UserEquipment equip, int index, CardSettingOption option, bool isSymbol = false, string? compareSkillId = null,
        Action<int>? onclickCard = null, Action<long>? onReceive = null)
    {
        Init(index, onclickCard, onReceive);
        _equipment = equip;
        var id = equip.GetSkillCardId();
        if (id == "-1")
        {
            SetOnlyEquipmentCard(equip);
            return;
        }
        if (string.IsNullOrEmpty(id) || util.GetSkill(id) is not { } row)
        {
            Log.Error($"not found skill data equipId: {equip.EquipmentId}\nequip skill id: {id}");
            return;
        }

        var grade = equip.GetEquipmentData()?.Grade ?? EquipmentGrade.Normal;
        int shine = grade - EquipmentGrade.Rare;
        if (shine >= 0 && _gradeEffect.Length > 0) _gradeEffect[Math.Min(shine, _gradeEffect.Length - 1)].SetActive(true);
        Show(row, held: null, option, grade: 1, isSymbol, compareSkillId, compareGrade: -1);
    }

    /// <summary>Picture and cost alone, for small cards.</summary>
    /// <param name="worn">among them is the piece that brought the card, if one did</param>
    public void SetupNoneText(string skillcardID, Action<int>? onclickCard = null, List<UserEquipment>? worn = null)
    {
        Init(index: -1, onclickCard, onReceive: null);
        if (util.GetSkill(skillcardID) is not { } row) return;

        ShowFace(row, grade: 1, isNamed: false);
        _face.SetCost(row.Cost);
        if (CardFace.PieceOf(row) is not { } piece) return;
        _face.ShowGear(worn?.Find(own => own.EquipmentId == piece.Id) ?? util.GetDicionaryCardUserEquipment(piece));
    }

    /// <summary>Empties the card, so that nothing of its last use shows.</summary>
    private void Init(int index, Action<int>? onclickCard, Action<long>? onReceive)
    {
        _face.Object.SetActive(false);
        _noEquipmentCardObj.SetActive(false);
        _receiveObj.SetActive(false);
        _equipmentImg.Object.SetActive(false);
        foreach (var effect in _gradeEffect) effect.SetActive(false);
        _symbolRight?.Object.SetActive(false);
        _textCategory.Text = _textCharacterName.Text = "";

        Data = null;
        _equipment = null;
        _isClick = false;
        _cardIndex = index;
        _onClickCard = onclickCard;
        _onClickReceive = onReceive;
    }

    // ---- drawing ----

    private void Show(
        SkillData row, Skill_UserInfo? held, CardSettingOption option, int grade, bool isSymbol,
        string? compareSkillId, int compareGrade)
    {
        var owner = PlayerOrNone?.GetCharacter(row.CharacterId);
        if (grade == -1) grade = owner == null ? 1 : util.GetSkillGrade(row.Id, owner);
        var detail = util.GetDetailSkill(row.Id, grade);
        var other = string.IsNullOrEmpty(compareSkillId) ? null : util.GetSkill(compareSkillId);

        ShowFace(row, grade);
        _face.ShowGear(_equipment);

        // What harms has no owner: its kind stands there, once.
        _textCharacterName.Text = row.IsHarmful ? CardFace.TellKind(row) : CardFace.TellOwner(row);
        _textCategory.Text = row.IsHarmful ? "" : CardFace.TellKind(row);
        if (isSymbol) _symbolRight?.Setup(row);

        int uses = Uses(detail);
        if (option == CardSettingOption.ContainIngameStat)
        {
            held ??= util.GetUserSkill(row.Id, -1, grade);
            _face.SetCost(held.Cost, other?.Cost ?? -1);
            if (uses >= 1) _face.SetUses(held.Durability, held.MaxDurability);
            _face.Words = SkillTexts.Now(new(held));
            return;
        }

        _face.SetCost(row.Cost, other?.Cost ?? -1);
        if (uses >= 1) ShowUses(uses, other, compareGrade);

        // In the lobby a card speaks of its own hero.
        int hero = RunOrNone == null ? row.CharacterId : 0;
        bool hasStats = option == CardSettingOption.ContainCharacterStat;
        _face.Words = StringHelper.GetSkillDescOnly(row.Id, detail, compareSkillId, compareGrade, hasStats, hero: hero);
    }

    /// <summary>How often a card can be played; 0 when there is no limit.</summary>
    private static int Uses(Skill_DetailInfo? detail) =>
        detail == null ? 0 : CardPaths.Number(detail, SkillOptionType.Durability);

    /// <summary>More than the other card has are green, fewer are red.</summary>
    private void ShowUses(int uses, SkillData? other, int otherGrade)
    {
        if (otherGrade == -1) otherGrade = 1;
        int usual = other == null ? uses : Uses(util.GetDetailSkill(other.Id, otherGrade));
        var shown = SkillTexts.Compared(uses, better: uses - usual);
        _face.SetUses(left: shown, most: shown);
    }

    private void ShowFace(SkillData row, int grade, bool isNamed = true)
    {
        Data = row;
        _face.Object.SetActive(true);
        _face.Show(row, grade, isNamed);

        if (CardFace.PieceOf(row) is not { } piece) return;
        _equipmentImg.Object.SetActive(true);
        _equipmentImg.Sprite = _equipmentAtlas[piece.Sprite];
    }

    /// <summary>The face of a piece that brings no card.</summary>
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

    public void OnClickSkillCard() => _onClickCard?.Invoke(_cardIndex);
    public void ShowReceive(bool on) => _receiveObj.SetActive(on);

    // ---- movement ----

    /// <summary>Flies along a curve over three points of the screen.</summary>
    public Tween MoveCard(Vector2 p0, Vector2 p1, Vector2 p2, Ease? curve, float duration, Action? callback = null)
    {
        void Place(float t) => Box.WorldPoint = util.CalculateQuadraticBezierPoint(t, p0, p1, p2);
        return Object.Tween(duration, Place, curve).Then(() => callback?.Invoke());
    }

    public Tween SetScale(float endValue, float duration, Ease? curve = null) =>
        Object.ScaleTo(new(endValue), duration, curve ?? Eases.Linear);
}
