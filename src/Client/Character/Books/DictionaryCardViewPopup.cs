/*
 * Shows one card out of a list and lets the player page through the list and through the card's
 * grades. Setup takes the list, the place in it and the owner, sets the buttons and toggles, and
 * ends in ShowGrade, which sets the grade text and arrows and redraws the card through
 * SetSkillCard. Turn goes back into Setup for another card, Step changes only the grade, and the
 * two toggles redraw only the card. The derived properties read the stored list, index and
 * character, so Setup must store these before it uses them.
 */
namespace Vantor.Client;

/// <summary>One card of the book, large: at each grade, enhanced, with the character's stats, and why it is still locked.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_CardView_Popup")]
public sealed class DictionaryCardViewPopup : UIBasePopup
{
    private const int HighestGrade = 3;

    private CommonNormalCard _skillCard = null!;
    private CommonSkillCardSymbol _commonSkillCardSymbol = null!;
    private SceneObject _lock = null!, _upgradeInfoObj = null!;
    private Label _lockDesc = null!, _gradeText = null!;
    /// <summary>To the grade below, and to the one above.</summary>
    private SceneObject[] _reinforceButtons = [];
    /// <summary>To the card before, and to the next one.</summary>
    private SceneObject[] _buttons = [];
    private Toggle _showReinforce = null!, _showStat = null!;

    [NotCloned] private List<SkillData> _skillList = [];
    [NotCloned] private UserCharacter? _character;
    private int _currentIndex, _currentGrade;

    private SkillData _currentSkill => _skillList[_currentIndex];
    /// <summary>
    /// Null without a character, and also when the character's deck list has no entry for the card.
    /// It is looked up anew on each read, so it follows _currentIndex.
    /// </summary>
    private CharacterDeckListData? Entry => _character?.GetDeckList().Find(entry => entry.CardId == _currentSkill.Id);
    /// <summary>The character's levels at which the card reaches its second and third grade.</summary>
    private int[] GradeLevels => util.GetGradeChangeLevel(Entry?.GradeChangeLevel);

    /// <summary>The card as the book shows it: at the character's grade, with stats or without.</summary>
    /// <param name="character">whose card it is; none for cards that nobody owns</param>
    public void Setup(int index, List<SkillData> skills, UserCharacter? character, bool withStats)
    {
        _skillList = skills;
        _character = character;
        _currentIndex = index;
        _currentGrade = character == null ? 1 : util.GetSkillGrade(_currentSkill.Id, character);

        _buttons[0].SetActive(index > 0);
        _buttons[1].SetActive(index < skills.Count - 1);
        _commonSkillCardSymbol.Setup(_currentSkill);

        // Turn hands the stat choice on from card to card, while the enhanced view starts switched
        // off for each one.
        _showStat.SetSilently(withStats);
        _showStat.Changed = _ => SetSkillCard();
        _showReinforce.SetSilently(false);
        _showReinforce.Changed = _ => SetSkillCard();
        _showReinforce.Object.SetActive(!string.IsNullOrEmpty(_currentSkill.EnchantID));
        _upgradeInfoObj.SetActive(GradeLevels.Length > 0);
        ShowLock();
        ShowGrade();
    }

    /// <summary>
    /// Grades count from 1 and the list from 0, so grade 2 is at index 1. A place past the end and
    /// an entry of length zero both count as a missing grade.
    /// </summary>
    private bool HasGrade(int grade) => _currentSkill.SkillExprList.ElementAtOrDefault(grade - 1) is { Length: > 0 };

    private void ShowGrade()
    {
        var key = $"도감_카드업그레이드_{_currentGrade}";
        // Grade 1 needs no level, so its text takes no number. The others read GradeLevels at
        // grade - 2: grade 2 takes element 0 and grade 3 element 1.
        _gradeText.Text = _currentGrade == 1
            ? StringHelper.GetString(key)
            : StringHelper.GetStringFormat(key, GradeLevels[_currentGrade - 2]);

        // The next grade needs a level that brings it and an expression of its own. With one entry
        // in GradeLevels, grade 1 can rise (1 <= 1) but grade 2 cannot (2 <= 1 fails), which also
        // keeps the index above in range.
        bool canRise = _currentGrade < HighestGrade && _currentGrade <= GradeLevels.Length && HasGrade(_currentGrade + 1);
        _reinforceButtons[0].SetActive(_currentGrade > 1);
        _reinforceButtons[1].SetActive(canRise);
        SetSkillCard();
    }

    private void SetSkillCard()
    {
        var enhanced = _showReinforce.IsOn ? util.GetSkill(_currentSkill.EnchantID) : null;
        var option = _showStat.IsOn ? CardSettingOption.ContainCharacterStat : CardSettingOption.OnlyCardStat;
        _skillCard.SetSkill(enhanced ?? _currentSkill, index: -1, option, _currentGrade);
    }

    private void ShowLock()
    {
        var entry = Entry;
        // A missing entry gives null, and null == false does not hold, so a card without an entry
        // is not shown as locked. Past the return below, both entry and _character are therefore
        // set.
        bool isLocked = _character != null && entry?.IsUnlocked(_character, Player) == false;
        _lock.SetActive(isLocked);
        if (!isLocked) return;

        var how = "도감_카드해금조건_레벨달성";
        var what = entry!.UnlockConditionTarget;
        if (entry.UnlockConditionType == UnlockCardCondition.Skin)
        {
            how = "도감_카드해금조건_스킨구매";
            // For a skin the target is an id, which is turned into the skin's name; without a row
            // the id itself goes to GetString.
            var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(_character!.Id, what);
            what = StringHelper.GetString(skin?.Name ?? what);
        }
        _lockDesc.Text = StringHelper.GetStringFormat("도감_카드해금조건_파라미터", StringHelper.GetString(how), what);
    }

    // ---- buttons ----

    public void OnClickPrevCard() => Turn(-1);
    public void OnClickNextCard() => Turn(1);
    public void OnClickReinforceLeft() => Step(-1);
    public void OnClickReinforceRight() => Step(1);

    private void Turn(int by)
    {
        // A step past either end does nothing, so the index that Setup gets from here is within
        // the list.
        int to = _currentIndex + by;
        if (to >= 0 && to < _skillList.Count) Setup(to, _skillList, _character, _showStat.IsOn);
    }

    private void Step(int by)
    {
        // This holds the grade within 1 to 3 only. ShowGrade keeps out grades that the card lacks
        // by hiding the upper arrow.
        _currentGrade = Math.Clamp(_currentGrade + by, 1, HighestGrade);
        ShowGrade();
    }
}
