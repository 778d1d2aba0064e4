/*
 * Shows the result of a won chapter and leads home, past a bonus film if one is open. Setup keeps
 * the answer and starts the base's Show, which calls Ready after the scores. Both ways out end in
 * ClickAction, which has Leave write the kept answer into Player before the lobby comes.
 */
namespace Vantor.Client;

/// <summary>The chapter is won.</summary>
[UIResourceKey("Prefab/Battle/Battle_LastClearReward_Popup")]
public sealed class DungeonClearPopup : RunResultPopup
{
    private SceneObject _adRewardBubble = null!, _shareRewardObj = null!;
    private Label _shareRewardText = null!;

    [NotCloned] private LocalResponse.ClearChapter _responseClearChapter = new();
    private string _film = "";

    public void Setup(LocalResponse.ClearChapter response)
    {
        _responseClearChapter = response;
        int chapter = response.GameHistory?.ChapterId ?? 0;
        var rift = Table.Get<TableCommonRiftInfo>().GetByChpaterID(chapter);
        // A rift's own film goes before the one in the chapter's reward row.
        _film = rift?.AD_ID ?? Table.Get<TableChapterReward>().GetData(chapter)?.AD_ID ?? "";

        _adRewardBubble.SetActive(false);
        _shareRewardText.Text = ShareController.RewardText;
        SoundManager.Instance.PlayFx("win.wav");
        Show(response.Reward, response.ScoreInfo, response.isHighScore, response.GameHistory);
        // Must follow Show, which sets the History that ShareId reads.
        _shareRewardObj.SetActive(!ShareController.IsRewarded(ShareId));
    }

    /// <summary>Sharing is rewarded once for each chapter. Known as soon as the result is shown.</summary>
    private string ShareId => $"{History.ChapterId}";

    public void OnClickShare() => UIManager.Instance.ShareController.Share(this, ShareId, () => _shareRewardObj.SetActive(false));

    protected override void Ready() => _adRewardBubble.SetActive(FindFilm(_film) != null);

    public void OnClickExitDungeon()
    {
        // Looked up anew, as the day's views may have changed since Ready.
        if (FindFilm(_film) is { } film) _ = Offer(film, isGameOver: false);
        else GoHome();
    }

    protected override void Leave()
    {
        Player.State = _responseClearChapter.UserState;
        Player.UserItemList = _responseClearChapter.ItemList;
    }
}
