/*
 * Fills the detail view of one piece of equipment and answers taps on its gems and its card. Setup
 * stores the piece, writes the texts from its table row, then calls ShowRecommendedLevel, ShowStat
 * and ShowGems. The order counts: ShowStat reads from _inUseObj whether the piece is worn, so
 * Setup switches that object first. OnClickGem and OnClickCard run later on the stored piece and
 * return while there is none. GemSlot only draws one place and passes its taps back through
 * _onClickBtn.
 */
using System.Globalization;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>All about one piece of equipment: what it is, what it would change, the card that it brings, and its gems.</summary>
public sealed class EquipmentInfo : Component
{
    private const string White = "<color='#ffffff'>{0}</color>";
    private const string Better = "<color='#15FF00'>{0}</color>";
    private const string Worse = "<color='#ff5555'>{0}</color>";

    private Atlas _equipmentAtlas = null!;
    private Label _name = null!, _desc = null!, _equipmentGrade = null!, _recommendLv = null!, _limitPercent = null!;
    private Label _textSocketTitle = null!, _textSocketDesc = null!, _replaced = null!;
    private Image _typeImg = null!;
    private SceneObject _inUseObj = null!, _itemStat = null!, _statLimitInfo = null!, _cardComes = null!;
    private SceneObject _gemActive = null!, _gemEmpty = null!;
    private CharacterStat _defaultStat = null!;
    /// <summary>In place of the plain line: the first for a piece that is better than what is worn, the second for a worse one.</summary>
    private List<StatText> _comparisons = [];
    private CommonNormalCard _equipmentCard = null!;
    private GemSlot[] _gemSlots = [];
    /// <summary>The recommended level, when the character has reached it and when not.</summary>
    private SKColor[] _limitTextColor = [SKColors.White, new(0xffff6b6b)];

    [NotCloned] private UserEquipment? _equipment;

    /// <param name="cardAction">what a tap on the card does, if not to show it large</param>
    public void Setup(UserEquipment equipment, Action<int>? cardAction = null)
    {
        _equipment = equipment;
        if (equipment.GetEquipmentData() is not { } row) return;

        _typeImg.Sprite = _equipmentAtlas["Icon_Tab_" + row.Type];
        _name.Text = StringHelper.GetString(row.Name);
        _desc.Text = StringHelper.GetString(row.Desc);
        _equipmentGrade.Text = StringHelper.GetString($"공용스트링_장비등급_{(int)row.Grade}");
        _inUseObj.SetActive(Player.ContainSameEquipmentUserSlot(equipment.Seq));
        _itemStat.SetActive(!row.UnableEquip);
        ShowRecommendedLevel(equipment);
        ShowStat(equipment, row);

        _equipmentCard.Object.SetActive(true);
        _cardComes.SetActive(equipment.BringsCard());
        _equipmentCard.SetEquipmentSkill(equipment, index: -1, SkillTexts.WhatCounts, onclickCard: cardAction ?? OnClickCard);
        ShowGems(equipment);
    }

    private void ShowRecommendedLevel(UserEquipment equipment)
    {
        var limit = equipment.GetLimitLvData();
        // A null on either side makes this comparison false, so a missing character or limit row
        // counts as not below. Inside the isBelow branch limit is therefore never null.
        bool isBelow = Player.GetCurrentCharacter()?.Level < limit?.LimitCharacterLevel;
        _recommendLv.Text = $"Lv.{limit?.LimitCharacterLevel ?? 1}";
        _recommendLv.Color = _limitTextColor[isBelow ? 1 : 0];
        _statLimitInfo.SetActive(isBelow);
        // The table holds what is lost, the text tells what is left: a StatPenalty of 30 shows as
        // 70.
        if (isBelow) _limitPercent.Text = StringHelper.GetStringFormat("아웃게임_상세정보팝업_권장레벨스탯효율", 100 - limit!.StatPenalty);
    }

    /// <summary>The stat. For a piece in the bag also what wearing it would change, and which piece has to go for it.</summary>
    private void ShowStat(UserEquipment equipment, EquipmentData row)
    {
        // A null, as for a worn piece, hides the line about the replaced piece and leaves gain at
        // 0, so the plain stat line shows.
        var wearing = _inUseObj.ActiveSelf ? null : Player.Foretell(equipment);
        _replaced.Object.SetActive(wearing?.Replaced != null);
        if (wearing?.Replaced?.GetEquipmentData() is { } worn)
        {
            // The wording differs when the swap also costs the player a card.
            var words = wearing.LostCard == null ? "장비정보_교체" : "장비정보_교체_카드";
            _replaced.Text = StringHelper.GetStringFormat(words, StringHelper.GetString(worn.Name));
        }

        int gain = wearing?.OwnChange ?? 0;
        StatText? comparison = null;
        // A gain of 12 picks entry 0, one of -5 picks entry 1, and 0 picks none. If the list is
        // too short the result is null as well, and the plain line stands in.
        if (gain > 0) comparison = _comparisons.ElementAtOrDefault(0);
        if (gain < 0) comparison = _comparisons.ElementAtOrDefault(1);
        foreach (var line in _comparisons) line._obj?.SetActive(line == comparison);
        _defaultStat.Object.SetActive(comparison == null);

        int value = equipment.GetBasicStatusValue(containRecommandLv: false);
        if (comparison == null)
        {
            _defaultStat.SetupSingleText(row.StatType, value, White);
            return;
        }
        comparison._stat?.SetupSingleText(row.StatType, value, gain > 0 ? Better : Worse);
        // The sign is dropped, so -5 reads 5: the chosen line and its colour already tell the
        // direction.
        if (comparison._changeStat != null) comparison._changeStat.Text = Math.Abs(gain).ToString(CultureInfo.InvariantCulture);
    }

    // ---- gems ----

    private void ShowGems(UserEquipment equipment)
    {
        _gemActive.SetActive(equipment.Socket > 0);
        _gemEmpty.SetActive(equipment.Socket == 0);

        // Runs over the slots of the view, not the sockets of the piece, so Gems needs an entry
        // for each slot, even for closed ones. With Socket at 2, slots 0 and 1 are open and the
        // rest closed.
        for (int i = 0; i < _gemSlots.Length; i++)
        {
            var gem = Gem(equipment.Gems[i]);
            _gemSlots[i].Show(isOpen: i < equipment.Socket, gem == null ? null : _equipmentAtlas[gem.Resource]);
            // Set anew on each fill, so a slot that lost its gem also loses its handler and a tap
            // there does nothing.
            _gemSlots[i]._onClickBtn = gem == null ? null : OnClickGem;
        }

        int opens = Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.Workshop_GemSocket);
        // The level comes first: below it the player reads which level opens sockets, whatever
        // this piece could take.
        if (Player.GetUserLevel() < opens)
        {
            _textSocketTitle.Text = StringHelper.GetString("팝업_장비상세정보_보석언락레벨미달_위");
            _textSocketDesc.Text = StringHelper.GetStringFormat("팝업_장비상세정보_보석언락레벨미달_아래", opens);
            return;
        }
        // Asks the table row, not the piece: with no open socket on the piece but a row Socket of
        // 3, the guiding text still shows. A missing row counts as taking no gems.
        bool takesGems = equipment.GetEquipmentData()?.Socket > 0;
        _textSocketTitle.Text = StringHelper.GetString("공용스트링_소켓");
        _textSocketDesc.Text = StringHelper.GetString(takesGems ? "팝업_장비상세정보_보석소켓안내" : "팝업_장비상세정보_소켓불가");
    }

    /// <summary>
    /// Null for a place without a gem, where seq is 0 or less, and for an item that the player
    /// doesn't have.
    /// </summary>
    private static EquipmentGemData? Gem(long seq) => seq > 0 && Player.GetItem(seq) is { } gem ? gem.GetGemData() : null;

    /// <summary>Tells what a gem does; a second tap hides it again.</summary>
    public void OnClickGem(int gemIndex)
    {
        if (_equipment == null) return;

        var slot = _gemSlots[gemIndex];
        // Read before the loop, because Hush hides the very view that IsDescribed looks at.
        // Without this the second tap would open the text again.
        bool wasDescribed = slot.IsDescribed;
        foreach (var other in _gemSlots) other.Hush();
        if (wasDescribed || Gem(_equipment.Gems[gemIndex]) is not { } gem) return;

        var option = Table.Get<TableEquipmentOption>().GetData(Player.GetActiveOptionId(_equipment.Gems[gemIndex]));
        slot.Describe(StringHelper.GetString(gem.NameString), FixedTermAbilityDesc.Words(option));
    }

    /// <summary>
    /// The index is ignored, as the view knows just one piece.
    /// </summary>
    public void OnClickCard(int _)
    {
        if (_equipment == null) return;
        UIManager.Instance.PushPopup<CommonCardPopup>()?.Setup(_equipment, SkillTexts.WhatCounts, isSymbol: true);
    }
}

/// <summary>A place for a gem: closed, empty or filled.</summary>
public sealed class GemSlot : Component
{
    private SceneObject _empty = null!, _active = null!, _gemDescView = null!;
    private Image _gemImg = null!;
    private Label _name = null!, _says = null!;
    [NotCloned] public Action<int>? _onClickBtn;

    /// <summary>
    /// The view itself is the state; there is no flag to keep in step with it.
    /// </summary>
    public bool IsDescribed => _gemDescView.ActiveSelf;
    public void Hush() => _gemDescView.SetActive(false);

    public void Describe(string name, string says)
    {
        _name.Text = name;
        _says.Text = says;
        _gemDescView.SetActive(true);
    }

    /// <summary>
    /// A closed place shows neither the empty nor the filled form, even if a gem is passed. Hush at
    /// the end keeps the text of an earlier gem from staying on a refilled slot.
    /// </summary>
    public void Show(bool isOpen, Sprite? gem)
    {
        _empty.SetActive(isOpen && gem == null);
        _active.SetActive(isOpen && gem != null);
        _gemImg.Sprite = gem;
        Hush();
    }

    /// <summary>
    /// The index goes on to OnClickGem, which uses it for both _gemSlots and Gems, so it must match
    /// the position of this slot.
    /// </summary>
    public void OnClickBtn(int index) => _onClickBtn?.Invoke(index);
}
