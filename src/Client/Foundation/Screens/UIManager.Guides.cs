namespace Vantor.Client;

// Two things that many screens share: what an answer gave, and the finger that shows a new player the next button.
public sealed partial class UIManager
{
    /// <summary>Shows what was given.
    /// The callback runs once, when the player has seen it, or at once when there is nothing to see.</summary>
    public void SetCommonReward(ItemResult? result, Action? closeCallback = null, ItemResult? bonusReward = null)
    {
        result ??= new();
        bonusReward ??= new();

        // A snack that can be met from now on has a page of its own, behind the other things.
        var snacks = new Queue<UserSnackUnlock>(result.SnackUnlockList ?? []);
        result.RewardList.RemoveAll(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK);
        // At the top level experience means nothing any more.
        if (Table.Get<TableUserLevel>().GetUserLevelData(Player.GetUserLevel() + 1) == null)
            result.RewardList.RemoveAll(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_USER_EXP);
        if (result.RewardList.Count + bonusReward.RewardList.Count == 0)
        {
            Next();
            return;
        }
        _ = Show();

        async Task Show()
        {
            if (await PushPopupAsync<CommonRewardPopup>() is { } popup) popup.Setup(result, Next, bonusReward);
            else Next();
        }

        void Next()
        {
            if (snacks.TryDequeue(out var snack) && PushPopup<SnackUnlockResultPopup>() is { } popup)
            {
                popup.Setup(snack.InstanceBuffType, Next);
                return;
            }
            closeCallback?.Invoke();
        }
    }

    private readonly Dictionary<FingerFocusType, TutorialFingerFocus> _fingers = [];

    /// <summary>Points at a button as long as the player is new.
    /// There is one finger of a kind: it moves to the new target.</summary>
    public void SetTutorialFingerFocus(FingerFocusType type, SceneObject target, UIViewController targetRoot)
    {
        if (Table.Get<TableFingerFocus>().GetData((int)type, isLog: false) is not { } row) return;
        if (Player.GetUserLevel() > row.LevelLimit || CheckTutorialOpen()) return;

        // The last one may have gone with the map that it pointed into.
        var finger = _fingers.GetValueOrDefault(type).Alive();
        if (finger == null)
        {
            const string view = "Prefab/Tutorial/Tutorial_FingerFocus";
            MakeReady(view);
            finger = GlobalPoolManager.Get.Acquire(view, target)?.Get<TutorialFingerFocus>();
            if (finger == null) return;
            _fingers[type] = finger;
        }

        finger.Object.SetParent(target);
        finger.Object.MoveToLast();
        finger.Object.SetActive(true);
        finger.Setup(row, targetRoot);
    }

    public void CloseTutorialFingerFocus(FingerFocusType type)
    {
        if (_fingers.Remove(type, out var finger) && finger.Alive() != null) GlobalPoolManager.Get.Release(finger.Object);
    }
}
