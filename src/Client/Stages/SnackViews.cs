/*
 * Puts snack data on screen, as pages of the book, notices and parts of other views.
 * SnackPagePopup.Show writes picture, texts and grade marks from one table row, and the two popups
 * derived from it add their own marks or closing callback around that call. SnackUnlockPopup and
 * SnackView fill their own widgets instead, after finding the row by id or through the run's
 * snack. Nothing is kept between calls but what the widgets show, so a new Setup is enough to turn
 * the page.
 */
namespace Vantor.Client;

/// <summary>A snack from the book: what it does, what its words mean, and whether the player has met it.</summary>
public abstract class SnackPagePopup : UIBasePopup
{
    protected Image _image = null!;
    protected Label _name = null!, _desc = null!, _info = null!;
    private SceneObject[] _imgStar = [];
    private SceneObject _debuff = null!, _season = null!;

    protected void Show(InstanceBuffData row)
    {
        _image.SetSprite("Atlas_InstanceBuff", row.Resources);
        _name.Text = StringHelper.GetInstanceBuffName(row);
        _desc.Text = StringHelper.GetInstanceBuffDesc(row);
        var explained = Table.Get<TableSymbol>().Listed(row.Symbol)
            .Select(word => $"{StringHelper.GetString(word.Name)} - {StringHelper.GetString(word.Desc)}");
        // With no explained words this becomes an empty text, which SnackViewPopup.Setup reads to
        // hide the symbol area.
        _info.Text = string.Join("\n", explained);

        // Stars fill from the first one: a Buff of grade 2 lights stars 0 and 1. Other types light
        // none, whatever their grade, and have the marks below.
        foreach (var (i, star) in _imgStar.Index()) star.SetActive(row.BuffType == BuffType.Buff && i < row.Grade);
        _debuff.SetActive(row.BuffType == BuffType.DeBuff);
        _season.SetActive(row.BuffType == BuffType.SeasonBuff);
    }
}

/// <summary>A page of the book, which can be turned while the book lies open.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_SnackView_Popup")]
public sealed class SnackViewPopup : SnackPagePopup
{
    private SceneObject[] _lockObjs = [], _arrows = [];
    private SceneObject _symbolRoot = null!;

    /// <summary>
    /// Looked up at each use, so it is null once the book is gone; the arrows are then hidden by
    /// Setup and their clicks do nothing.
    /// </summary>
    private static DictionarySnackPopup? Book => UIManager.Instance.Find<DictionarySnackPopup>();

    public void Setup(InstanceBuffData buff)
    {
        Show(buff);
        // Has to follow Show, which writes _info for the new row; before it, the previous page's
        // text would decide.
        _symbolRoot.SetActive(_info.Text.Length > 0);
        bool isKnown = Player.CheckUnlockSnack(buff.Id);
        foreach (var mark in _lockObjs) mark.SetActive(!isKnown);
        foreach (var arrow in _arrows) arrow.SetActive(Book != null);
    }

    public void OnClickLeft() => Book?.LeftSelect();
    public void OnClickRight() => Book?.RightSelect();
}

/// <summary>A kind of snack that can be met from now on.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_SnackUnlockResult_Popup")]
public sealed class SnackUnlockResultPopup : SnackPagePopup
{
    public void Setup(int instanceBuffType, Action? closeEvent)
    {
        // Set ahead of the lookup, because an unknown type closes the popup at once and the
        // callback must be in place by then.
        OnCloseEvent = closeEvent;
        if (Table.Get<TableInstanceBuff>().GetInstnaceBuffByType(instanceBuffType) is { } row) Show(row);
        else Close();
    }
}

/// <summary>How a snack that the player has not met can be won.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_SnackUnlock_Popup")]
public sealed class SnackUnlockPopup : UIBaseFullPopup
{
    private Image _snackIconImage = null!;
    private Label _snackNameText = null!, _unlockText = null!;
    private SceneObject[] _gradeIcons = [];
    private SceneObject _debuff = null!, _season = null!;

    public void Setup(string snackID)
    {
        if (Table.Get<TableInstanceBuff>().GetData(snackID) is not { } row)
        {
            Close();
            return;
        }
        _snackIconImage.SetSprite("Atlas_InstanceBuff", row.Resources);
        _snackNameText.Text = StringHelper.GetString(row.Name);
        _unlockText.Text = StringHelper.GetString(row.Dictionary_Unlock);
        // Counts by grade alone, without asking for the type as SnackPagePopup.Show does.
        foreach (var (i, icon) in _gradeIcons.Index()) icon.SetActive(i < row.Grade);
        _debuff.SetActive(row.BuffType == BuffType.DeBuff);
        _season.SetActive(row.BuffType == BuffType.SeasonBuff);
    }

    public void OnClickClose() => Close();
}

/// <summary>A snack of the run as a part of another view.</summary>
public sealed class SnackView : Component
{
    private Image _snackImage = null!;
    private SceneObject[] _goStar = [];
    private SceneObject _goFishBone = null!, _goSeason = null!;
    private Label _textSnackDesc = null!, _textSnackName = null!;

    public void Setup(UserInstanceBuffInfo? snack)
    {
        var row = snack?.GetSnackData();
        // A missing snack or row is logged, and the widgets keep what they showed before.
        if (row == null)
        {
            Log.Error("요리 정보 없음");
            return;
        }
        _snackImage.SetSprite("Atlas_InstanceBuff", row.Resources);
        // The grade alone picks the mark: 1 to 3 light that many stars, 0 shows the fish bone, and
        // anything else, such as 5, shows only the season mark.
        foreach (var (i, star) in _goStar.Index()) star.SetActive(row.Grade is >= 1 and <= 3 && i < row.Grade);
        _goFishBone.SetActive(row.Grade == 0);
        _goSeason.SetActive(row.Grade is < 0 or > 3);
        _textSnackDesc.Text = StringHelper.GetInstanceBuffDesc(row);
        _textSnackName.Text = StringHelper.GetInstanceBuffName(row);
    }
}
