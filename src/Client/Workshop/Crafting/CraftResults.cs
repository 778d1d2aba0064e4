/*
 * Plays the making of an item and then shows what came of it. The working popup runs its opening
 * clip, pushes the result popup with the same craft and rewards, runs its closing clip and closes
 * itself. When the result popup is popped, it has the crafting room open the same recipe anew, so
 * that materials and limit are read again.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The kettle boils; then comes what was made.</summary>
[UIResourceKey("Prefab/Craft/Craft_Result_Working_Popup")]
public sealed class CraftResultWorkingPopup : UIBasePopup
{
    private ClipPlayer _animation = null!;

    public override bool OnPreBack() => false;

    public void Setup(UserCraft craft, List<ItemForm> rewards) => Run(Work(craft, rewards));

    private IEnumerator Work(UserCraft craft, List<ItemForm> rewards)
    {
        yield return util.WaitAnimation(_animation, "Craft_Result_Working_Popup_in");
        UIManager.Instance.PushPopup<CraftResultPopup>()?.Setup(craft, rewards);
        yield return util.WaitAnimation(_animation, "Craft_Result_Working_Popup_out");
        Close();
    }
}

/// <summary>What was made.</summary>
[UIResourceKey("Prefab/Craft/Craft_Result_Popup")]
public sealed class CraftResultPopup : UIBasePopup
{
    private ItemSlot _itemSlot = null!;
    private Label _textCount = null!, _textComplete = null!;
    private string _craftId = "";

    public void Setup(UserCraft craft, List<ItemForm> rewards)
    {
        // Kept before the early return below, since OnPop needs it even when the list of rewards
        // is empty.
        _craftId = craft.CraftId;
        if (rewards.Count > 1) Log.Error("아이템이 1개 이상 만들어짐");
        if (rewards.FirstOrDefault() is not { } made) return;
        _itemSlot.SetItem(made, countView: false);
        _textCount.Text = $"x {util.ToCurrency(made.itemValue)}";
        _textComplete.Text = StringHelper.GetStringFormat("제작소_제작성공_제작아이템안내", StringHelper.GetItemName(made));
    }

    public void OnclickBack() => Close();

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.Find<CraftRoot>()?.InitCraftItem(_craftId);
    }
}
