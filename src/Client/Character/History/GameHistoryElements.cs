/*
 * Provides the cells of the run history: runs on one side, and the cards, snacks and worn pieces
 * of the selected run on the other. The popup's fill callbacks hand each cell its data, and the
 * cell keeps only what a later tap needs. A tap on a run goes back to the popup with the row's
 * index, while a card or a snack opens a popup of its own.
 */
namespace Vantor.Client;

/// <summary>A run in the list.</summary>
public sealed class GameHistoryListElement : ScrollItem
{
    /// <summary>Every second row is a little lighter.</summary>
    private SceneObject[] _backgrounds = [];
    private Image _boxImage = null!;
    private Label _nameText = null!, _timeText = null!;
    private SceneObject _clearObj = null!, _retireObj = null!, _selectObj = null!;
    [NotCloned] private Action<int>? OnClickSelect_Event;

    public void Setup(GameHistoryInfo run, ChapterCommonInfoData? chapter, int index, Action<int> onClick)
    {
        // Kept for OnClickSelect, which reports the place in the list and not the run itself.
        _index = index;
        OnClickSelect_Event = onClick;
        // Even rows show background 0 and odd rows background 1, so row 3 gets the second one.
        foreach (var (i, background) in _backgrounds.Index()) background.SetActive(i == index % 2);

        // Any other ending, a game over included, is shown as retired and in grey.
        bool isClear = run.ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
        _clearObj.SetActive(isClear);
        _retireObj.SetActive(!isClear);
        _boxImage.SetSpriteGrayScale(!isClear);

        if (chapter != null) _boxImage.SetSprite("Atlas_ChapterTitle", chapter.Image + "_00");
        _nameText.Text = StringHelper.GetString(chapter?.Chapter_Name ?? "");
        _timeText.Text = GameHistoryFullPopup.DateText(run.EndTime);
    }

    public void SetSelect(bool on) => _selectObj.SetActive(on);
    public void OnClickSelect() => OnClickSelect_Event?.Invoke(_index);
}

/// <summary>A card of the run's deck, and how many of it there were.</summary>
public sealed class GameHistoryCardElement : ScrollItem
{
    private CommonNormalCard _cardinfo = null!;
    private Label _numberText = null!;
    /// <summary>
    /// Remembered for OnClickOpenCardView, which takes no argument.
    /// </summary>
    private string skillID = "";

    public void Setup(string id, int count, List<UserEquipment> worn)
    {
        skillID = id;
        _numberText.Text = $"x{count}";
        _cardinfo.SetupNoneText(id, _ => OnClickOpenCardView(), worn);   // it lies over the cell and takes its taps
    }

    public void OnClickOpenCardView() => _ = View(skillID);

    /// <summary>
    /// The id is passed in rather than read from the field, so a cell refilled during the await
    /// still opens the card that was tapped.
    /// </summary>
    private static async Task View(string id)
    {
        var popup = await UIManager.Instance.PushPopupAsync<CommonCardPopup>();
        popup?.Setup(id, CardSettingOption.OnlyCardStat, isSymbol: true);
    }
}

/// <summary>A snack of the run.</summary>
public sealed class GameHistorySnackElement : ScrollItem
{
    private Image _snackIcon = null!;
    private Label _numberText = null!;
    /// <summary>
    /// Null when the table has no row for the id; a tap then opens nothing.
    /// </summary>
    [NotCloned] private InstanceBuffData? _row;

    public void Setup(string id, int count)
    {
        _numberText.Text = $"{count}";
        _row = Table.Get<TableInstanceBuff>().GetData(id);
        if (_row != null) _snackIcon.SetSprite("Atlas_InstanceBuff", _row.Resources);
    }

    public void OnClickOpenSnackView()
    {
        if (_row != null) _ = View(_row);
    }

    /// <summary>
    /// Takes the row as an argument for the same reason as the card: the field may change before
    /// the popup is there. If no popup comes, nothing is set up.
    /// </summary>
    private static async Task View(InstanceBuffData row)
    {
        var popup = await UIManager.Instance.PushPopupAsync<SnackViewPopup>();
        popup?.Setup(row);
    }
}

/// <summary>A piece that was worn.</summary>
public sealed class GameHistoryEquipElement : ScrollItem
{
    private CommonNormalCard _card = null!;

    public void Setup(UserEquipment equipment) => _card.SetEquipmentSkill(equipment, index: -1, CardSettingOption.OnlyCardStat);
}
