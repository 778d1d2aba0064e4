/*
 * Two popups that offer a video: one plays it through AD.Show and presents the reward, the other
 * only reports which of its three answers was chosen and leaves the acting to its caller.
 */
namespace Vantor.Client;

/// <summary>A gift for one video.</summary>
[UIResourceKey("Prefab/Common/Common_DailyAD_Popup")]
public sealed class DailyAdPopup : UIBasePopup
{
    private ItemSlot _reward = null!;
    [NotCloned] private AdData? _data;

    public void Setup(AdData data)
    {
        _data = data;
        // Only the first parsed item is shown; if there is none, the slot stays as it was.
        if (DslUtil.ParseItemForm(data.RewardInfo) is [var reward, ..]) _reward.SetItem(reward);
    }

    public void OnClickAd()
    {
        Log.Info("showAd :" + _data?.Id);
        // Close is handed on with the reward, and no close or fail action is given, so a video
        // that is left early doesn't close this popup.
        AD.Show(_data, answer => UIManager.Instance.SetCommonReward(answer.Reward, Close), isIngame: false);
    }
}

/// <summary>A question that a video can answer better: take it as it is, or with what the video adds.</summary>
[UIResourceKey("Prefab/Common/Common_ADBonusConfirm_Popup")]
public sealed class AdMessageBoxConfirm : UIBasePopup
{
    private ItemSlot[] _rewards = [];
    [NotCloned] private Action? onClickOK, onClickAd, onClickClose;

    /// <summary>
    /// The caller's onClickAd has to start the video; nothing here does.
    /// </summary>
    public void Setup(AdData data, Action? onClickOK = null, Action? onClickAd = null, Action? onClickClose = null)
    {
        ItemSlot.Fill(_rewards, DslUtil.ParseItemForm(data.RewardInfo));
        this.onClickOK = onClickOK;
        this.onClickAd = onClickAd;
        this.onClickClose = onClickClose;
    }

    public void Click_OK() => Answer(onClickOK);
    public void Click_Ad() => Answer(onClickAd);
    public void Click_Close() => Answer(onClickClose);

    private void Answer(Action? chosen)
    {
        Tell(chosen);
        Close();
    }
}
