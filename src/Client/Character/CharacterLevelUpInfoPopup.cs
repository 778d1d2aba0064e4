/*
 * Lists a character's levels and shows what the chosen one brings: new cards, better cards, or the
 * stats if it brings no card. Setup chooses the character's own level, and a tap on another goes
 * through OnClickLevelListItem. Both end in SetLevelInfo, which fills _brings, and in ShowCard,
 * which picks the screen for one entry. They share curSelectIndex: the cells take their mark from
 * it, and the screens their level.
 */
namespace Vantor.Client;

/// <summary>All levels of a character, and which cards each of them brings or makes better.</summary>
[UIResourceKey("Prefab/Character/Character_LevelUpInfo_Popup")]
public sealed class CharacterLevelUpInfoPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    /// <summary>The part of the page for a new card, and the one for a better card.</summary>
    private SceneObject[] _pageRoot = [];
    private CommonNormalCard _unLockCard = null!;
    private CommonNormalCard[] _upgradeCard = [];
    /// <summary>The button to the next card, at a level that brings several.</summary>
    private SceneObject _more = null!;
    /// <summary>The four stats and the maximum HP, for a level that brings no card.</summary>
    private CharacterStat[] _values = [];
    private SceneObject _valuesRoot = null!;
    private Label _moreText = null!;

    /// <summary>What the chosen level brings: first the new cards, then those that get better.</summary>
    [NotCloned] private readonly List<(string Card, bool IsNew)> _brings = [];
    /// <summary>
    /// The place in _brings of the card on screen; it stays 0 at a level that brings none.
    /// </summary>
    [NotCloned] private int _shown;
    [NotCloned] private List<CharacterLevelSettingData> _charLevelSettingDatas = [];
    [NotCloned] private UserCharacter userChar = null!;
    private int curSelectIndex;

    public void Setup(CharacterData row, UserCharacter character)
    {
        userChar = character;
        _charLevelSettingDatas = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(row.Group) ?? [];
        // FindIndex gives -1 if the character's level is not in the table, and Max turns that into
        // the first row. The index must be set before the scroll is filled, because OnFillItem
        // marks the chosen cell by it.
        curSelectIndex = Math.Max(0, _charLevelSettingDatas.FindIndex(level => level.Level == character.Level));
        _scroll.OnFill = OnFillItem;
        _scroll.InitData(_charLevelSettingDatas.Count, firstSetting: false);
        _scroll.SetVerticalTargetPos(curSelectIndex);
        SetLevelInfo(_charLevelSettingDatas[curSelectIndex]);
    }

    private void OnFillItem(int index, ScrollItem item)
    {
        var cell = (CharacterLevelUpInfoListItem)item;
        cell.Setup(index, _charLevelSettingDatas[index], OnClickLevelListItem);
        cell.SetSelect(index == curSelectIndex);
    }

    private void OnClickLevelListItem(CharacterLevelUpInfoListItem cell)
    {
        // A tap on the level already chosen changes nothing, so the card reached with the button
        // for more stays on screen.
        if (cell._index == curSelectIndex) return;
        curSelectIndex = cell._index;
        // The mark is set in OnFillItem, so the visible cells must be filled again for it to move
        // from the old level to the new one.
        _scroll.UpdateVisible();
        SetLevelInfo(_charLevelSettingDatas[curSelectIndex]);
    }

    private void SetLevelInfo(CharacterLevelSettingData setting)
    {
        var deck = userChar.GetDeckList();
        _brings.Clear();
        foreach (var card in util.GetUnLockSkills(setting.Level, deck)) _brings.Add((card, IsNew: true));
        foreach (var card in util.GetUpgradeSkills(setting.Level, deck)) _brings.Add((card, IsNew: false));
        ShowCard(0);
    }

    /// <summary>
    /// Goes round: of 3 cards, index 2 is followed by (2 + 1) % 3 = 0. The remainder needs a list
    /// that is not empty, which holds while the button shows, as that takes two entries or more.
    /// </summary>
    public void OnClickMore() => ShowCard((_shown + 1) % _brings.Count);

    private void ShowCard(int index)
    {
        _shown = index;
        _more.SetActive(_brings.Count > 1);
        _moreText.Text = $"{index + 1}/{_brings.Count}";

        // At a level without cards this gives the default pair, whose Card is null. That null is
        // what leads to the stats instead of a card.
        var (card, isNew) = _brings.ElementAtOrDefault(index);
        _pageRoot[0].SetActive(card != null && isNew);
        _pageRoot[1].SetActive(card != null && !isNew);
        _valuesRoot.SetActive(card == null);

        int level = _charLevelSettingDatas[curSelectIndex].Level;
        if (card == null) ShowValues();
        else if (isNew) ShowNewCard(card, level);
        else CharacterLevelUpResult.ShowUpgrade(_upgradeCard, card, userChar, level);
    }

    private void ShowNewCard(string card, int level)
    {
        if (util.GetSkill(card) is not { } row) return;
        // The grade is that at the level looked at, not at the level the character has now.
        int grade = util.GetSkillGrade(card, userChar, level);
        _unLockCard.SetSkill(row, index: -1, CardSettingOption.ContainCharacterStat, grade);
    }

    private void ShowValues()
    {
        var now = _charLevelSettingDatas[curSelectIndex];
        // The first row has none before it and is compared with itself, so its values show no
        // change.
        var before = curSelectIndex > 0 ? _charLevelSettingDatas[curSelectIndex - 1] : now;
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            _values[i].Setup(EnumUtil.GetDescription(stat)!, now.GetStat(stat), before.GetStat(stat));
        }
        // The maximum HP has the place after the four stats, so _values needs five lines in that
        // order.
        _values[4].Setup("최대체력", now.Hp, before.Hp);
    }
}

/// <summary>A level in the list.</summary>
public sealed class CharacterLevelUpInfoListItem : ScrollItem
{
    private SceneObject[] _boxObj = [];
    private Label _descText = null!;
    private SceneObject _selectObj = null!;
    [NotCloned] private Action<CharacterLevelUpInfoListItem>? OnClickSelect_Event;

    public void Setup(int index, CharacterLevelSettingData row, Action<CharacterLevelUpInfoListItem> onClick)
    {
        // OnClickLevelListItem reads this place off the tapped cell to find the level, so each
        // fill must set it.
        _index = index;
        OnClickSelect_Event = onClick;
        // The two boxes take turns down the list: even places show box 0, odd ones box 1.
        foreach (var (i, box) in _boxObj.Index()) box.SetActive(i == index % 2);
        _descText.Text = StringHelper.GetStringFormat("캐릭터씬_레벨업혜택_레벨표시", row.Level);
    }

    public void SetSelect(bool on) => _selectObj.SetActive(on);
    public void OnClickItem() => OnClickSelect_Event?.Invoke(this);
}
