using System.Collections;

namespace Vantor.Client;

/// <summary>The end of a run, won or lost: what it scored, line by line, and what it brought. It is left by its buttons only.</summary>
public abstract class RunResultPopup : UIBasePopup
{
    private const double LineDelay = .12, RewardDelay = .07;
    private const float CountSeconds = .5f;

    protected Image _chapterImage = null!;
    protected Label _textChapterGrade = null!, _chapterName = null!;
    private SceneObject _scoreTextView = null!, _rewardView = null!, _btnGroup = null!;
    private ScoreLine _scoreLine = null!;
    private ItemSlot _goItemIcon = null!;
    private TextLerpValue _totalScoreText = null!;
    protected SceneObject? _goHighScore;

    [NotCloned] private readonly List<SceneObject> _shown = [];
    [NotCloned] public ItemResult Reward = new();
    /// <summary>The player is on the way to the lobby.</summary>
    protected bool isMove;

    protected static ClientGlobalData Data => ClientGlobalData.Instance;
    protected static ChapterInfo? Map => Data.InGameInfo?.ChapterInfo;

    protected void Show(ItemResult reward, List<int> scores, bool isHighScore)
    {
        isMove = false;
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
                ChapterType.Multi => StringHelper.GetStringFormat("공용스트링_대균열_인자", chapter.NightmareGrade),
                ChapterType.Event => "",
                _ => LobbyChapterTitle.GradeName(chapter.NightmareGrade),
            };
        }
        foreach (var old in _shown) old.Destroy();
        _shown.Clear();
        _totalScoreText.SetValue(0);
        _btnGroup.SetActive(false);
        _goHighScore?.SetActive(false);
        Run(ShowScore(scores, isHighScore));
    }

    private IEnumerator ShowScore(List<int> scores, bool isHighScore)
    {
        yield return Wait.Seconds(.3);
        foreach (var (part, points) in scores.Index())
        {
            if (points == 0) continue;
            var line = Add(_scoreLine.Object, _scoreTextView);
            line.Get<ScoreLine>()!.Setup(StringHelper.GetString(Table.Get<TableScoreInfo>().GetScoreInfoStringKey(part) ?? ""), points);
            yield return Wait.Seconds(LineDelay);
        }
        _totalScoreText.Play(scores.Sum(), CountSeconds);
        _goHighScore?.SetActive(isHighScore);
        foreach (var item in Reward.RewardList)
        {
            Add(_goItemIcon.Object, _rewardView).Get<ItemSlot>()!.SetItem(item);
            yield return Wait.Seconds(RewardDelay);
        }
        yield return Wait.Seconds(.2);
        _btnGroup.SetActive(true);
        Ready();
    }

    /// <summary>Everything is shown.</summary>
    protected virtual void Ready() { }

    private SceneObject Add(SceneObject template, SceneObject list)
    {
        var made = template.Clone(list);
        _shown.Add(made);
        made.SetActive(true);
        made.Get<ClipPlayer>()?.Play("common_scale_item_in");
        return made;
    }

    // ---- the way out ----

    /// <summary>To the lobby, once.</summary>
    public void ClickAction()
    {
        if (isMove) return;
        isMove = true;
        Leave();
        _ = ReceivePacketHandler.MoveLobby();
    }

    protected virtual void Leave() { }

    public override void OnTop()
    {
        base.OnTop();
        Run(BackgroundMusic.Instance.Stop());
    }

    public override bool OnPreBack() => false;
}

/// <summary>What one part of a score is for, and its points.</summary>
public sealed class ScoreLine : Component
{
    private Label Text_Entry = null!, Text_Score = null!;

    public void Setup(string entry, int score) => (Text_Entry.Text, Text_Score.Text) = (entry, StringHelper.GetStringThousandMarking(score));
}
