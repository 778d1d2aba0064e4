namespace Vantor.Client;

/// <summary>All cards that a character can own, a tab for each character, and in the last tab the harmful ones.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_Card")]
public sealed class DictionaryCardPopup : DictionaryBook
{
    /// <summary>The harmful cards reach higher by this: their tab has no choices above them.</summary>
    private const float CurseRoom = 56;

    private SceneObject _box = null!, _viewport = null!;
    private DictionaryCardLeftTabObject _leftTab = null!;
    private Toggle _showReinforce = null!, _showStat = null!;
    private DropDown _dropdown = null!, _dropdownCategory = null!;
    private InfiniteScroll _cardScroll = null!;

    [NotCloned] private readonly List<DictionaryCardLeftTabObject> _leftTabList = [];
    [NotCloned] private List<CharacterData> _characterDatas = [];
    [NotCloned] private List<SkillData> _curseSkills = [], _characterSkills = [];
    [NotCloned] private List<CharacterDeckListData> _currentDeckList = [];
    private int _selectLeftTab;
    /// <summary>Where the cards end at the top, below what one can choose by.</summary>
    private float? _usualTop;

    private bool IsCurse => _selectLeftTab == _characterDatas.Count;
    private CharacterData Selected => _characterDatas[_selectLeftTab];
    private List<SkillData> Shown => IsCurse ? _curseSkills : _characterSkills;

    /// <summary>A character that the player lacks counts as one below its first level.</summary>
    private static UserCharacter CharacterOf(CharacterData row) =>
        Player.GetCharacter(row.Id) ?? new UserCharacter { Id = row.Id };

    public override void Setup()
    {
        _characterDatas = Table.Get<TableCharacterData>().GetRows().FindAll(row => row.IsReleased());
        _curseSkills = Table.Get<TableSkill>().GetRows().FindAll(card => card.IsHarmful);

        _showReinforce.SetSilently(false);
        _showStat.SetSilently(false);
        SetChoices(_dropdown, "도감_전체카드", "도감_해금카드", "도감_잠금카드");
        SetChoices(_dropdownCategory, "도감_전체카드", "카드타입_공격", "카드타입_방어", "카드타입_유틸", "카드타입_축복");
        _showReinforce.Changed = _ => Fill();
        _showStat.Changed = _ => Fill();
        _cardScroll.OnFill = OnFilledItem;

        SetLeftToggleObject();
        SelectTab(0);
    }

    /// <summary>Turns to the cards of a character.</summary>
    public void OpenAt(int characterId) => SelectTab(Math.Max(0, _characterDatas.FindIndex(row => row.Id == characterId)));

    private void SetChoices(DropDown list, params string[] keys)
    {
        list.Options = keys.Select(StringHelper.GetString).ToList();
        list.SetSilently(0);
        list.Changed = _ => Fill();
    }

    // ---- the tabs ----

    private void SetLeftToggleObject()
    {
        while (_leftTabList.Count <= _characterDatas.Count)
        {
            var tab = _leftTab.Object.Clone(_leftTab.Object.Parent);
            _leftTabList.Add(tab.Get<DictionaryCardLeftTabObject>()!);
        }

        foreach (var (i, row) in _characterDatas.Index())
        {
            // A card and its enhanced form count as one.
            var all = GetBook(row).FindAll(card => !IsFinal(card));
            int open = util.GetConditionCard(CharacterOf(row), row.Group, all, unlock: true).Count;
            _leftTabList[i].Setup(StringHelper.GetString(row.NameKey), open, all.Count, i, SelectTab);
        }

        var harmful = StringHelper.GetString("도감_상태이상저주");
        _leftTabList[^1].Setup(harmful, _curseSkills.Count, suffixValue: -1, _characterDatas.Count, SelectTab);
    }

    /// <summary>An enhanced form, or a card that has none.</summary>
    private static bool IsFinal(SkillData card) => string.IsNullOrEmpty(card.EnchantID);

    private static List<SkillData> GetBook(CharacterData row) =>
        util.GetCharacterSkillCard(row.Group, containHarmful: false, isDictionary: true);

    private void SelectTab(int index)
    {
        _selectLeftTab = index;
        _leftTabList[index].Select();
        if (!IsCurse) _currentDeckList = Table.Get<TableCharacterDeckList>().GetCharacterDeckList(Selected.Group) ?? [];
        SetViewportTransform(IsCurse);
        Fill();
    }

    private void SetViewportTransform(bool isCurse)
    {
        _box.SetActive(!isCurse);
        _usualTop ??= _viewport.Box.OffsetMax.Y;
        float top = isCurse ? _usualTop.Value + CurseRoom : _usualTop.Value;
        _viewport.Box.OffsetMax = _viewport.Box.OffsetMax with { Y = top };
    }

    // ---- the cards ----

    private void Fill()
    {
        int type = _dropdownCategory.Value - 1;
        if (!IsCurse) _characterSkills = GetCharacterCardList(_showReinforce.IsOn, type, _dropdown.Value);
        _cardScroll.InitData(Shown.Count, firstSetting: true);
    }

    /// <param name="isEnchant">the enhanced forms, and cards that have none, in place of the others</param>
    /// <param name="type">a <see cref="SkillType"/>, or -1 for all</param>
    /// <param name="unlock">0 for all cards, 1 for those that the character has earned, 2 for those that it has not</param>
    private List<SkillData> GetCharacterCardList(bool isEnchant, int type, int unlock)
    {
        var cards = GetBook(Selected).FindAll(card => IsFinal(card) == isEnchant);
        if (type != -1) cards = cards.FindAll(card => (int)card.skillType == type);
        if (unlock == 0) return cards;
        return util.GetConditionCard(CharacterOf(Selected), Selected.Group, cards, unlock: unlock == 1);
    }

    private void OnFilledItem(int index, ScrollItem item)
    {
        var cell = (CommonNormalCard)item;
        var card = Shown[index];
        var option = _showStat.IsOn ? CardSettingOption.ContainCharacterStat : CardSettingOption.OnlyCardStat;
        cell.SetSkill(card, index, option, onclickCard: OnClickCard);

        var entry = IsCurse ? null : _currentDeckList.Find(held => held.CardId == card.Id);
        bool isKnown = entry == null || entry.IsUnlocked(CharacterOf(Selected), Player);
        cell.Object.FindDeep("Unknown")!.SetActive(!isKnown);
    }

    private void OnClickCard(int index) => _ = View(index);

    private async Task View(int index)
    {
        var popup = await UIManager.Instance.PushPopupAsync<DictionaryCardViewPopup>();
        popup?.Setup(index, Shown, IsCurse ? null : CharacterOf(Selected), _showStat.IsOn);
    }
}

/// <summary>A character's tab: its name, and how much of its book is open.</summary>
public sealed class DictionaryCardLeftTabObject : Component
{
    private Label[] _title = [];
    private Label _progress = null!;
    private Toggle _toggle = null!;
    private int _index;

    /// <param name="suffixValue">how many there are in all, or -1 where only one number counts</param>
    public void Setup(string title, int prefixValue, int suffixValue, int index, Action<int> selected)
    {
        Object.SetActive(true);
        _index = index;
        foreach (var text in _title) text.Text = title;
        _progress.Text = suffixValue == -1 ? $"{prefixValue}" : $"<color=#ff5555>{prefixValue}</color>/{suffixValue}";
        _toggle.Changed = on =>
        {
            if (on) selected(_index);
        };
    }

    public void Select() => _toggle.SetSilently(true);
}
