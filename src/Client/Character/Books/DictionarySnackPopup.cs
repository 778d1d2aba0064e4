/*
 * Lists the snacks marked for the book under one tab for each grade, and opens one large on a tap,
 * with arrows to its neighbours. ShowTab rebuilds _sortList, and the cells, the large view and the
 * arrows all take their index from that list. View records the index shown; Turn moves it and
 * refills the popup if one is found.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>The snacks that can be met on the way. Those that the player has not won yet are shadows.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_Snack")]
public sealed class DictionarySnackPopup : DictionaryBook
{
    /// <summary>Each is named after the grade that it shows; -1 is all.</summary>
    private Toggle[] _toggles = [];
    private InfiniteScroll _scroll = null!;

    [NotCloned] private List<InstanceBuffData> _snackDatas = [], _sortList = [];
    private int _tabValue = -1, selectIndex = -1;

    public override void Setup()
    {
        selectIndex = -1;
        _snackDatas = Table.Get<TableInstanceBuff>().GetRows().FindAll(row => row.Dictionary == 1);
        _scroll.OnFill = OnFillItem;
        foreach (var toggle in _toggles)
        {
            // The name of the toggle's object must be a whole number, or Parse throws.
            int grade = int.Parse(toggle.Object.Name, CultureInfo.InvariantCulture);
            toggle.Changed = on =>
            {
                // A toggle that goes off is ignored, or it would bring back its own grade.
                if (on) ShowTab(grade);
            };
        }
        // _tabValue outlives the call, so a second Setup shows the last tab again.
        ShowTab(_tabValue);
    }

    private void ShowTab(int grade)
    {
        _tabValue = grade;
        _sortList = _snackDatas
            .Where(row => grade == -1 || row.Grade == grade)
            .OrderByDescending(row => row.Grade)
            .ToList();
        _scroll.InitData(_sortList.Count, firstSetting: true);
    }

    private void OnFillItem(int index, ScrollItem item)
    {
        var cell = (SnackInfo)item;
        cell.SetUp(index, _sortList[index], i => _ = View(i), isSilhoutte: false, isEffect: false);
        cell.SetLock(!Player.CheckUnlockSnack(_sortList[index].Id));
    }

    private async Task View(int index)
    {
        var popup = await UIManager.Instance.PushPopupAsync<SnackViewPopup>();
        popup?.Setup(_sortList[index]);
        selectIndex = index;
    }

    // ---- the arrows of the snack that is shown large ----

    public void LeftSelect() => Turn(-1);
    public void RightSelect() => Turn(1);

    private void Turn(int by)
    {
        if (_sortList.Count == 0) return;
        // Adding Count keeps the remainder from going negative: of 5 snacks, left from 0 gives (0
        // - 1 + 5) % 5 = 4, and right from 4 gives 0.
        selectIndex = (selectIndex + by + _sortList.Count) % _sortList.Count;
        UIManager.Instance.FindPopup<SnackViewPopup>()?.Setup(_sortList[selectIndex]);
    }
}
