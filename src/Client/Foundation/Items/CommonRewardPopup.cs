using System.Collections;

namespace Vantor.Client;

/// <summary>What the player has just been given, one thing after the other.</summary>
[UIResourceKey("Prefab/Common/Common_RewardCompleted_Popup")]
public sealed class CommonRewardPopup : UIBasePopup
{
    private SceneObject _parent = null!;
    private ItemSlot _itemSlot = null!;
    private readonly List<ItemSlot> _itemSlots = [];
    [NotCloned] private Action? _closeCallback;

    public float _startDelayTimeSec { get; set; } = .2f;
    public float _delayItemSec { get; set; } = .07f;

    /// <param name="bonusReward">comes after the others, marked as extra</param>
    public void Setup(ItemResult result, Action? closeCallback = null, ItemResult? bonusReward = null)
    {
        _closeCallback = closeCallback;
        result.RewardList = result.ClassificationUserItem();
        foreach (var slot in _itemSlots) slot.Object.Destroy();
        _itemSlots.Clear();
        foreach (var item in result.RewardList) Add(item, false);
        foreach (var item in bonusReward?.RewardList ?? []) Add(item, true);
        Run(CoRewardItem());
    }

    private void Add(ItemForm item, bool isBonus)
    {
        // An unlocked snack is shown by the screen that unlocks it.
        if (!isBonus && item.itemType == Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK) return;
        var slot = _itemSlot.Object.Clone(_parent).Get<ItemSlot>()!;
        slot.SetItem(item);
        slot._bonus.SetActive(isBonus);
        _itemSlots.Add(slot);
    }

    private IEnumerator CoRewardItem()
    {
        yield return Wait.Seconds(_startDelayTimeSec);
        foreach (var slot in _itemSlots)
        {
            slot.Object.SetActive(true);
            slot.Object.Get<ClipPlayer>()?.Play("common_scale_item_in");
            yield return Wait.Seconds(_delayItemSec);
        }
    }

    public void OnClickClose()
    {
        Tell(_closeCallback);
        Close();
    }
}
