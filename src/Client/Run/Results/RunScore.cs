using System.Collections;

namespace Vantor.Client;

/// <summary>What a run scored, line by line, the sum of it, and what the player takes home.</summary>
public sealed class RunScore : Component
{
    private const double FirstDelay = .3, LineDelay = .18, RewardDelay = .12, LastDelay = .2;
    private const float CountSeconds = .5f;
    /// <summary>The height of a line while there is room, and at the least; the gap after each.</summary>
    private const float LineHeight = 38, LowestLine = 24, LineGap = 4;
    /// <summary>The height of all lines at the most; where the list begins, and how high the rest of the panel is.</summary>
    private const float MostLines = 264, ListTop = -54, Around = 372;
    private const int RewardsAtFullSize = 4;

    private SceneObject _scoreTextView = null!, _rewardView = null!, _rewardCell = null!;
    private SceneObject _goHighScore = null!, _goNothing = null!, _below = null!;
    private ScoreLine _scoreLine = null!;
    private TextLerpValue _totalScoreText = null!;
    private ScrollArea _lines = null!, _rewards = null!;

    [NotCloned] private readonly List<SceneObject> _shown = [];
    private float _lineHeight;

    /// <param name="scores">by <see cref="Define.ScoreInfoEnum"/>; what brought no points has no line</param>
    public void Show(List<int> scores, bool isHighScore, List<ItemForm> rewards, Action done)
    {
        foreach (var old in _shown) old.Destroy();
        _shown.Clear();
        Fit(scores.Count(points => points != 0));
        _totalScoreText.SetValue(0);
        _goHighScore.SetActive(false);
        _goNothing.SetActive(false);
        Run(Tell());

        IEnumerator Tell()
        {
            yield return Wait.Seconds(FirstDelay);
            yield return CountScores(scores);
            if (isHighScore && rewards.Count > 0)   // nobody celebrates empty hands
            {
                yield return Wait.Seconds(CountSeconds);
                _goHighScore.SetActive(true);
                SoundManager.Instance.PlayFx("FX_get_snack_grade_3.wav");
            }
            yield return ShowRewards(rewards);
            yield return Wait.Seconds(LastDelay);
            done();
        }
    }

    /// <summary>The panel is as high as its lines.</summary>
    private void Fit(int lines)
    {
        _lineHeight = Math.Clamp(MostLines / Math.Max(1, lines), LowestLine, LineHeight);
        float height = Math.Clamp(lines * LineHeight, LineHeight, MostLines);
        _lines.Box.Height = height;
        _below.Box.Y = ListTop - height;
        Box.Height = Object.Parent!.Box.Height = Around + height;
    }

    private IEnumerator CountScores(List<int> scores)
    {
        int total = 0;
        foreach (var (part, points) in scores.Index())
        {
            if (points == 0) continue;

            total += points;
            var line = Add(_scoreLine.Object, _scoreTextView);
            line.Box.Height = _lineHeight - LineGap;
            line.Get<ScoreLine>()!.Setup(Table.Get<TableScoreInfo>().GetData(part), points);
            _totalScoreText.Play(total, (float)LineDelay);
            yield return Wait.Seconds(LineDelay);
            _lines.NormalizedY = 0;
        }
        _totalScoreText.Play(total, CountSeconds);
    }

    private IEnumerator ShowRewards(List<ItemForm> rewards)
    {
        _goNothing.SetActive(rewards.Count == 0);
        foreach (var item in rewards)
        {
            var cell = Add(_rewardCell, _rewardView);
            if (rewards.Count > RewardsAtFullSize)
            {
                cell.Box.Size = new(81);
                cell.Children[0].Box.Scale = new(.77f);
            }
            cell.GetInChildren<ItemSlot>()!.SetItem(item);
            yield return Wait.Seconds(RewardDelay);
            _rewards.NormalizedX = 1;
        }
    }

    private SceneObject Add(SceneObject template, SceneObject list)
    {
        var made = template.Clone(list);
        _shown.Add(made);
        made.SetActive(true);
        made.GetInChildren<ClipPlayer>()?.Play("common_scale_item_in");
        return made;
    }
}

/// <summary>What was counted for a score, how much of it, and the points that it brought.</summary>
public sealed class ScoreLine : Component
{
    private Label Text_Entry = null!, Text_Count = null!, Text_Score = null!;

    /// <summary>How many of a thing brought these points.</summary>
    /// <param name="part">the row that tells what one of them is worth</param>
    public static int Count(ScoreInfoData? part, int points) => points / Math.Max(1, DslUtil.Number(part?.Value));

    public void Setup(ScoreInfoData? part, int points)
    {
        Text_Entry.Text = StringHelper.GetString(part?.StringKey ?? "");
        Text_Count.Text = StringHelper.GetStringThousandMarking(Count(part, points));
        Text_Score.Text = "+" + StringHelper.GetStringThousandMarking(points);
    }
}
