namespace Vantor.Client;

/// <summary>The chapter is won.</summary>
[UIResourceKey("Prefab/Battle/Battle_LastClearReward_Popup")]
public sealed class DungeonClearPopup : RunResultPopup
{
    private SceneObject _adRewardBubble = null!;

    [NotCloned] private LocalResponse.ClearChapter _responseClearChapter = new();
    [NotCloned] private AdData? _adData;

    public void Setup(LocalResponse.ClearChapter response)
    {
        _responseClearChapter = response;
        var ad = Map is { } map ? Table.Get<TableChapterReward>().GetData(map.Id)?.AD_ID : null;
        _adData = string.IsNullOrEmpty(ad) ? null : Table.Get<TableAd>().GetData(ad, false);
        _adRewardBubble.SetActive(false);
        SoundManager.Instance.PlayFx("win.wav");
        Show(response.Reward, response.ScoreInfo, response.isHighScore, "win");
    }

    protected override void Ready() => _adRewardBubble.SetActive(_adData != null);

    public void OnClickExitDungeon()
    {
        if (_adData == null) UIManager.Instance.SetCommonReward(Reward, ClickAction);
        else _ = Offer(_adData);
    }

    private async Task Offer(AdData ad)
    {
        if (await UIManager.Instance.PushPopupAsync<BattleClearADBonusRewardPopup>() is { } popup) popup.Setup(ad, Reward, false);
        else ClickAction();
    }

    protected override void Leave() => (Data.UserInfo!.State, Data.UserInfo.UserItemList) = (_responseClearChapter.UserState, _responseClearChapter.ItemList);
}
