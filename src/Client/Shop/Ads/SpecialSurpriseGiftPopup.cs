namespace Vantor.Client;

/// <summary>The daily surprise: a row of gifts, one for each video, each better than the last.</summary>
[UIResourceKey("Prefab/Lobby/Event_SpecialGift_Popup")]
public sealed class SpecialSurpriseGiftPopup : UIBasePopup
{
    private SpecialSurpriseItem[] _slots = [];
    private TimeTracker _timeAlert = null!;

    /// <summary>The ad of the surprise, and how often it was watched today.</summary>
    public static (AdData Ad, UserAdInfo Watched)? Find()
    {
        foreach (var watched in Data.AdList)
        {
            var ad = Table.Get<TableAd>().GetData(watched.AdId, isLog: false);
            if (ad?.RewardType == AdRewardType.SpecialSupriseGift) return (ad, watched);
        }
        return null;
    }

    public void Setup()
    {
        _timeAlert.SetTargetTimeUtc(TimeManager.GetNextDayDateTime());
        SetItemList();
    }

    public override void OnRefresh() => Setup();

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.CheckTopPage();   // the lobby's door closes, and its mark may go
    }

    private void SetItemList()
    {
        if (Find() is not { } surprise)
        {
            Log.Error("광고 데이터를 찾을 수 없다");
            return;
        }

        var (ad, watched) = surprise;
        var next = ad.GetNextView(watched, Now);
        var gifts = Table.Get<TableSpecialAdRewardData>().GetRows();
        for (int i = 0; i < _slots.Length; i++)
        {
            _slots[i].Object.SetActive(i < gifts.Count);
            if (i >= gifts.Count || DslUtil.FirstItem(gifts[i].RewardInfo) is not { } gift) continue;
            _slots[i].Setup(gift, isTaken: i < watched.Count, isNext: i == watched.Count, next, ShowAd);
        }
    }

    private void ShowAd()
    {
        if (Find() is not { } surprise) return;

        var (ad, watched) = surprise;
        if (Player.GetNextDailyView(ad, watched, Now) is { } next)
        {
            AD.SayWhen(next);
            return;
        }

        AD.Show(ad, answer =>
        {
            UIManager.Instance.SetCommonReward(answer.Reward);
            SetItemList();
        }, isIngame: false);
    }
}

/// <summary>A gift of the row: taken, the next one, or still to come.</summary>
public sealed class SpecialSurpriseItem : Component
{
    private ItemSlot _item = null!;
    private SceneObject _cover = null!, _now = null!, _timeObj = null!;
    private Button _btn = null!;
    private TimeTracker _time = null!;

    /// <param name="wait">when the next video can be watched; null for now</param>
    public void Setup(ItemForm gift, bool isTaken, bool isNext, DateTime? wait, Action watch)
    {
        _item.SetItem(gift);
        _cover.SetActive(isTaken);
        _now.SetActive(isNext);
        _btn.Object.SetActive(isNext);
        _btn.Clicked = watch;
        _btn.SetButtonGrayScale(wait != null);
        _timeObj.SetActive(isNext && wait != null);
        if (_timeObj.ActiveSelf) _time.CountDown(wait!.Value, () => Setup(gift, isTaken, isNext, wait: null, watch));
    }
}
