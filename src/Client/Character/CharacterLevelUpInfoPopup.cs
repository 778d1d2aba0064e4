namespace Vantor.Client;

/// <summary>All levels of a character, and which cards each of them brings or makes better.</summary>
[UIResourceKey("Prefab/Character/Character_LevelUpInfo_Popup")]
public sealed class CharacterLevelUpInfoPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    /// <summary>A new card, and a better one.</summary>
    private SceneObject[] _pageRoot = [];
    private CommonNormalCard _unLockCard = null!;
    private CommonNormalCard[] _upgradeCard = [];

    [NotCloned] private List<CharacterLevelSettingData> _charLevelSettingDatas = [];
    [NotCloned] private UserCharacter userChar = null!;
    private int curSelectIndex;

    public void Setup(CharacterData row, UserCharacter character)
    {
        userChar = character;
        _charLevelSettingDatas = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(row.Group) ?? [];
        curSelectIndex = Math.Max(0, _charLevelSettingDatas.FindIndex(level => level.Level == character.Level));
        _scroll.OnFill = OnFillItem;
        _scroll.InitData(_charLevelSettingDatas.Count, false);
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
        if (cell._index == curSelectIndex) return;
        curSelectIndex = cell._index;
        _scroll.UpdateVisible();
        SetLevelInfo(_charLevelSettingDatas[curSelectIndex]);
    }

    private void SetLevelInfo(CharacterLevelSettingData setting)
    {
        var deck = userChar.GetDeckList();
        var (opened, better) = (util.GetUnLockSkills(setting.Level, deck).FirstOrDefault(), util.GetUpgradeSkills(setting.Level, deck).FirstOrDefault());
        _pageRoot[0].SetActive(opened != null);
        _pageRoot[1].SetActive(opened == null && better != null);
        if (opened != null && util.GetSkill(opened) is { } row) _unLockCard.SetSkill(row, -1, CardSettingOption.OnlyCardStat, util.GetSkillGrade(opened, userChar, setting.Level));
        else if (better != null) CharacterLevelUpResult.ShowUpgrade(_upgradeCard, better, userChar, setting.Level);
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
        (_index, OnClickSelect_Event) = (index, onClick);
        foreach (var (i, box) in _boxObj.Index()) box.SetActive(i == index % 2);
        _descText.Text = StringHelper.GetStringFormat("캐릭터씬_레벨업혜택_레벨표시", row.Level);
    }

    public void SetSelect(bool on) => _selectObj.SetActive(on);
    public void OnClickItem() => OnClickSelect_Event?.Invoke(this);
}
