namespace Vantor.Client;

/// <summary>The run is lost or given up. What it brought helps the next one: the ways to workshop, shop and kitchen start here.</summary>
[UIResourceKey("Prefab/Common/Common_GameOverReward_Popup")]
public sealed class GameOverPopup : RunResultPopup
{
    private Puppet _characterImg = null!;
    [NotCloned] private AdData? _adData;

    public void Setup(LocalResponse.GameOver response)
    {
        _adData = FindAd();
        if (Data.UserInfo!.GetCurrentSkinData() is { } skin)
        {
            _characterImg.Data = World.Assets.Get<PuppetData>(skin.Resources);
            _characterImg.Set("dead", false);
        }
        Show(response.Reward, response.ScoreInfo, response.isHighScore);
    }

    /// <summary>A film that pays a little extra, for those who came far and have not seen it too often today.</summary>
    private static AdData? FindAd()
    {
        if (Map is not { } map || !HasComeFar(map, Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD))) return null;
        var id = Data.InGameInfo!.GameType == Define.GameType.Multi ? "MultiGameover1" : "SingleGameover1";
        return Table.Get<TableAd>().GetData(id, false) is { RewardType: AdRewardType.GameOver } ad && Data.AdList.Find(watched => watched.AdId == id) is { } watched && watched.Count < ad.AdvertisePickCount ? ad : null;
    }

    /// <param name="percent">of the way that must lie behind</param>
    public static bool HasComeFar(ChapterInfo map, int percent) => (float)map.CurrentStageID / map.StageList.Count > percent / 100f;

    public void OnClickBack()
    {
        if (_adData == null) UIManager.Instance.SetCommonReward(Reward, ClickAction);
        else _ = Offer(_adData);
    }

    private async Task Offer(AdData ad)
    {
        if (await UIManager.Instance.PushPopupAsync<BattleClearADBonusRewardPopup>() is { } popup) popup.Setup(ad, Reward, true);
        else ClickAction();
    }
}
