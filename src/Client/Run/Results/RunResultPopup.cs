namespace Vantor.Client;

/// <summary>The end of a run, won or lost: who came home, what it scored and what it brought. It is left by its buttons only.</summary>
public abstract class RunResultPopup : UIBasePopup
{
    protected Label _textChapterGrade = null!, _chapterName = null!;
    private Puppet _hero = null!;
    private RunScore _score = null!;
    private SceneObject _btnGroup = null!;

    [NotCloned] public ItemResult Reward = new();
    /// <summary>Opened when the lobby has come.</summary>
    [NotCloned] protected Action? nextAction;
    /// <summary>The player is on the way to the lobby.</summary>
    protected bool isMove;
    protected static ChapterInfo? Map => RunOrNone?.ChapterInfo;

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
            _chapterName.Text = StringHelper.GetString(chapter.Chapter_Name);
            _textChapterGrade.Text = chapter.ChapterState switch
            {
                ChapterType.Multi => StringHelper.GetStringFormat("공용스트링_대균열_인자", MultiPlayManager.Instance.MultiplayRiftGrade),
                ChapterType.Event => "",
                _ => LobbyChapterTitle.GradeName(chapter.NightmareGrade),
            };
        }
        ShowScene(pose == "win");
        _hero.Set(pose, pose == "win");
        _btnGroup.SetActive(false);
        _score.Show(scores, isHighScore, Reward.RewardList, () =>
        {
            _btnGroup.SetActive(true);
            Ready();
        });
    }

    /// <summary>The place of the last fight, and who was met there.</summary>
    private void ShowScene(bool won)
    {
        if (Map is not { } map || Table.Get<TableChapterCommon>().GetData(map.Id) is not { } chapter) return;
        var stage = won ? map.StageList[^1] : map.GetCurrentStage() ?? map.StageList[^1];
        var kind = stage.Type switch { StageType.EnemyBoss => "Boss", StageType.EnemyElite => "Elite", _ => "Normal" };
        foreach (var side in "LR") Object.FindDeep("Place" + side)!.Get<Image>()!.Sprite = World.Assets.Get<Sprite>($"Assets/Bundles/Sprite/BG/{chapter.Image}/{chapter.Image}_{kind}_{side}.png");
        var foe = stage.Monsters.OrderBy(m => m.Key).Select(m => util.GetMonster(m.Value)).LastOrDefault(m => m != null);
        var figure = Object.FindDeep("Foe")!.Get<Puppet>()!;
        figure.Object.SetActive(foe != null);
        if (foe?.Sprite.Split('/') is [_, var name, ..]) { figure.Data = World.Assets.Get<PuppetData>(name); figure.Set(won ? "dead" : "win", !won); if (won) Run(Freeze(figure)); }
        if (won) return;
        Object.FindDeep("Who")!.Get<Label>()!.Text = foe == null ? "" : StringHelper.GetStringFormat("결과_패배_상대", StringHelper.GetString(foe.Name));
        if (_hero.Data is { } lit) _hero.Data = Proto.Unlit.Of(lit, Theme.Of(World));
    }

    /// <summary>Whoever was beaten stays there: dizzy, with his eyes shut.</summary>
    private static System.Collections.IEnumerator Freeze(Puppet figure) { yield return Wait.Seconds(.3); figure.TimeScale = 0; }

    /// <summary>Everything is shown.</summary>
    protected virtual void Ready() { }

    // ---- the way out ----

    /// <summary>To the lobby, once.</summary>
    public void ClickAction()
    {
        if (isMove) return;
        isMove = true;
        Leave();
        if (RunOrNone?.GameType == Define.GameType.Multi) _ = ShowStars(); else MoveLobby();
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
