/*
 * Fills one scroll list either with plain items or with rewards, each parsed from its text and
 * shown with its share of the total.
 */
namespace Vantor.Client;

/// <summary>What a box holds: all of it, or each thing with its chance.</summary>
[UIResourceKey("Prefab/Equipment/Equipment_ItemComponents_Popup")]
public sealed class EquipmentItemComponentsPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;

    public void Setup(List<ItemForm> items)
    {
        _scroll.OnFill = (i, row) => ((ItemSlot)row).SetItem(items[i]);
        _scroll.InitData(items.Count, firstSetting: true);
    }

    public void Setup(List<RandomProbData> chances)
    {
        // Prob is a weight: 1, 1 and 2 show as 25, 25 and 50 percent.
        float total = chances.Sum(chance => chance.Prob);
        _scroll.OnFill = (i, row) =>
        {
            // Only the first item of a reward is shown; one that yields none is logged and its row
            // left unfilled.
            if (DslUtil.ParseItemForm(chances[i].Reward) is not [var item, ..])
            {
                Log.Error(chances[i].Reward + " is Null");
                return;
            }
            var slot = (ItemSlot)row;
            slot.SetItem(item);
            slot.SetProbText(total > 0 ? chances[i].Prob / total * 100 : 0);
        };
        _scroll.InitData(chances.Count, firstSetting: true);
    }
}
