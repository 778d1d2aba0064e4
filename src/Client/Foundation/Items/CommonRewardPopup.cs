using System.Collections;

namespace Vantor.Client;

/// <summary>What the player has just been given, one thing after the other.</summary>
[UIResourceKey("Prefab/Common/Common_RewardCompleted_Popup")]
public sealed class CommonRewardPopup : UIBasePopup
{
    private const int InLine = 5;
    private const float LineHeight = 132, Rim = 188;

    private Box _panel = null!;
    private SceneObject _parent = null!;
    private ItemSlot _itemSlot = null!;
    private Label _name = null!;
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
        _name.Text = "";

        foreach (var item in result.RewardList) Add(item, isBonus: false);
        foreach (var item in bonusReward?.RewardList ?? []) Add(item, isBonus: true);

        // The panel is as high as one line of things, or two; more of them scroll.
        _panel.Height = Rim + LineHeight * (_itemSlots.Count > InLine ? 2 : 1);
        Run(CoRewardItem());
    }

    private void Add(ItemForm item, bool isBonus)
    {
        // An unlocked snack is shown by the screen that unlocks it.
        if (!isBonus && item.itemType == Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK) return;

        var slot = _itemSlot.Object.Clone(_parent).Get<ItemSlot>()!;
        slot.SetItem(item);
        slot._bonus.SetActive(isBonus);
        // In its place from the start, so that the others don't move when it appears.
        slot.Object.GetOrAdd<Group>().Alpha = 0;
        slot.Object.SetActive(true);
        _itemSlots.Add(slot);

        // One thing alone has room for its name.
        _name.Text = _itemSlots.Count == 1 ? StringHelper.GetItemName(item) ?? "" : "";
    }

    private IEnumerator CoRewardItem()
    {
        yield return Wait.Seconds(_startDelayTimeSec);
        foreach (var slot in _itemSlots)
        {
            bool plays = slot.Object.Get<ClipPlayer>()?.Play("common_scale_item_in") == true;
            if (!plays) slot.Object.Get<Group>()!.Alpha = 1;
            yield return Wait.Seconds(_delayItemSec);
        }
    }

    public void OnClickClose()
    {
        Tell(_closeCallback);
        Close();
    }

    /// <summary>What waits for the reward goes on, however it was put away.</summary>
    public override bool OnPreBack()
    {
        OnClickClose();
        return false;
    }
}
