namespace Vantor.Client;

/// <summary>The end of a run, won or lost: who came home, what it scored and what it brought. It is left by its buttons only.</summary>
public abstract class RunResultPopup : UIBasePopup
{
    protected Image _chapterImage = null!;
    protected Label _textChapterGrade = null!, _chapterName = null!;
    private Puppet _hero = null!;
    private RunScore _score = null!;
    private SceneObject _btnGroup = null!;

    [NotCloned] public ItemResult Reward = new();
    /// <summary>Opened when the lobby has come.</summary>
    [NotCloned] protected Action? nextAction;
    /// <summary>The player is on the way to the lobby.</summary>
    protected bool isMove;

    protected static ClientGlobalData Data => ClientGlobalData.Instance;
    protected static ChapterInfo? Map => Data.InGameInfo?.ChapterInfo;

    /// <param name="pose">how the hero took it</param>
    protected void Show(ItemResult reward, List<int> scores, bool isHighScore, string pose)
    {
        (isMove, nextAction) = (false, null);
        Reward = reward;
        Reward.RewardList = Reward.ClassificationUserItem();
        // Experience may bring a new level, which the lobby celebrates.
        util.UpdateReward(reward);
        if (Map is { } map && Table.Get<TableChapterCommon>().GetData(map.Id) is { } chapter)
        {
            _chapterImage.SetSprite("Atlas_ChapterTitle", chapter.Image);
            _chapterName.Text = StringHelper.GetString(chapter.Chapter_Name);
            _textChapterGrade.Text = chapter.ChapterState switch
            {
                ChapterType.Multi => StringHelper.GetStringFormat("공용스트링_대균열_인자", MultiPlayManager.Instance.MultiplayRiftGrade),
                ChapterType.Event => "",
                _ => LobbyChapterTitle.GradeName(chapter.NightmareGrade),
            };
        }
        _hero.Set(pose, false);
        _btnGroup.SetActive(false);
        _score.Show(scores, isHighScore, Reward.RewardList, () =>
        {
            _btnGroup.SetActive(true);
            Ready();
        });
    }

    /// <summary>Everything is shown.</summary>
    protected virtual void Ready() { }

    // ---- the way out ----

    /// <summary>To the lobby, once.</summary>
    public void ClickAction()
    {
        if (isMove) return;
        isMove = true;
        Leave();
        if (Data.InGameInfo?.GameType == Define.GameType.Multi) _ = ShowStars(); else MoveLobby();
    }

    private void MoveLobby() => _ = ReceivePacketHandler.MoveLobby(nextAction);

    /// <summary>A race has moved the stars of its rift.</summary>
    private async Task ShowStars()
    {
        if (await UIManager.Instance.PushPopupAsync<MultiModeRoomEscapeStepUpResultPopup>() is { } popup) popup.Run(popup.Setup(MoveLobby, this is DungeonClearPopup));
        else MoveLobby();
    }

    protected virtual void Leave() { }

    public override void OnTop()
    {
        base.OnTop();
        Run(BackgroundMusic.Instance.Stop());
    }

    public override bool OnPreBack() => false;
}
