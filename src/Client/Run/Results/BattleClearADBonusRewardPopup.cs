using System.Collections;

namespace Vantor.Client;

/// <summary>A closed box between the result and the rewards: a film opens it. Whoever does not want it goes on.</summary>
[UIResourceKey("Prefab/Battle/Battle_LastClearADBonusReward_Popup")]
public sealed class BattleClearADBonusRewardPopup : UIBasePopup
{
    private Group _box = null!;
    private SceneObject _bubble = null!, _offer = null!, _lastRewardRoot = null!, _remainObj = null!;
    private Label _remainCount = null!;
    private ItemSlot[] _slots = [];
    private ItemSlot _resultItem = null!;

    /// <summary>Seconds after which the way goes on by itself.</summary>
    public float _delay { get; set; } = 45;

    [NotCloned] private AdData? curAdData;
    [NotCloned] private ItemResult? bonusResult;
    private bool _isLeaving;

    public void Setup(AdData adData, bool isGameOver)
    {
        curAdData = adData;
        bonusResult = null;
        _isLeaving = false;
        _lastRewardRoot.SetActive(false);
        AllowTouch(true);

        int limit = Player.GetDailyViews(adData);
        int watched = Data.AdList.Find(ad => ad.AdId == adData.Id)?.Count ?? 0;
        _remainObj.SetActive(isGameOver && limit != -1);
        _remainCount.Text = StringHelper.GetStringFormat("인게임_남은횟수_공용", limit - watched);

        var preview = adData.ClearAdRewardView.Length > 0 ? DslUtil.ParseViewForm(adData.ClearAdRewardView) : [];
        _bubble.SetActive(preview.Count > 0);
        for (int i = 0; i < _slots.Length; i++)
        {
            _slots[i].Object.SetActive(i < preview.Count);
            if (i < preview.Count) _slots[i].SetItem(preview[i]);
        }
        Run(GoOnByItself());
    }

    private IEnumerator GoOnByItself()
    {
        yield return Wait.Seconds(_delay);
        OnClickClose();
    }

    private void AllowTouch(bool on)
    {
        _box.TakesTouches = on;
        _offer.SetActive(on);
    }

    public void OnClickBox()
    {
        // The box and the button below it both lead here.
        if (!_box.TakesTouches || _isLeaving) return;
        AllowTouch(false);
        // The time begins anew: the film, and what it brings, are seen to their end.
        Stop(nameof(GoOnByItself));
        Run(GoOnByItself());
        Run(Open());
    }

    private IEnumerator Open()
    {
        yield return util.WaitAnimation(UIAnimation, "Battle_LastClearADBonusReward_Popup_open");
        AD.Show(curAdData, answer => Run(ShowResult(answer.Reward)), isIngame: false, CloseBox, CloseBox);
    }

    /// <summary>No film, no bonus: the player tries again, or goes on without.</summary>
    private void CloseBox()
    {
        UIAnimation?.Play("Battle_LastClearADBonusReward_Popup_Idle");
        AllowTouch(true);
    }

    /// <summary>What was in the box, one thing after the other.</summary>
    private IEnumerator ShowResult(ItemResult won)
    {
        bonusResult = won;
        if (RunOrNone is { } run) run.ShowAd = true;
        AllowTouch(false);   // paid without a film, it had just been offered again
        _bubble.SetActive(false);
        _lastRewardRoot.SetActive(true);
        foreach (var item in won.RewardList)
        {
            _resultItem.SetItem(item);
            yield return util.WaitAnimation(UIAnimation, "Battle_LastClearADBonusReward_Popup_result_item");
        }
        yield return Wait.Seconds(.5);
        OnClickClose();
    }

    public void OnClickClose()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        // Its dark stays until the curtain has fallen: the result, one of the two that lie below, was seen already.
        UIAnimation?.Play("Battle_LastClearADBonusReward_Popup_done");
        UIManager.Instance.FindPopup<GameOverPopup>()?.GoHome(bonusResult);
        UIManager.Instance.FindPopup<DungeonClearPopup>()?.GoHome(bonusResult);
    }

    public override bool OnPreBack()
    {
        // The film, and what it brings, are seen to their end.
        if (_box.TakesTouches) OnClickClose();
        return false;
    }
}
