using System.Collections;

namespace Vantor.Client;

/// <summary>What a run scored, line by line, the sum of it, and what the player takes home.</summary>
public sealed class RunScore : Component
{
    private const double FirstDelay = .3, LineDelay = .18, RewardDelay = .12, LastDelay = .2;
    private const float CountSeconds = .5f;

    private SceneObject _scoreTextView = null!, _rewardView = null!, _rewardCell = null!, _goHighScore = null!, _goNothing = null!;
    private ScoreLine _scoreLine = null!;
    private TextLerpValue _totalScoreText = null!;
    private ScrollArea _lines = null!, _rewards = null!;

    [NotCloned] private readonly List<SceneObject> _shown = [];

    /// <param name="scores">by <see cref="Define.ScoreInfoEnum"/>; what brought no points has no line</param>
    public void Show(List<int> scores, bool isHighScore, List<ItemForm> rewards, Action done)
    {
        foreach (var old in _shown) old.Destroy();
        _shown.Clear();
        // The panel is as high as its lines.
        const float most = 228, line = 38;
        float spare = most - Math.Clamp(scores.Count(points => points != 0) * line, 2 * line, most);
        _lines.Box.Height = most - spare;
        Object.Find("Total")!.Box.Y = -282 + spare; Object.Find("Rewards")!.Box.Y = -356 + spare; Object.Find("Nothing")!.Box.Y = -372 + spare;
        Box.Height = 600 - spare; Object.Parent!.Box.Height = 600 - spare;
        _totalScoreText.SetValue(0);
        _goHighScore.SetActive(false);
        _goNothing.SetActive(false);
        Run(Count(scores, isHighScore, rewards, done));
    }

    private IEnumerator Count(List<int> scores, bool isHighScore, List<ItemForm> rewards, Action done)
    {
        yield return Wait.Seconds(FirstDelay);
        int total = 0;
        foreach (var (part, points) in scores.Index())
        {
            if (points == 0) continue;
            Add(_scoreLine.Object, _scoreTextView).Get<ScoreLine>()!.Setup(StringHelper.GetString(Table.Get<TableScoreInfo>().GetScoreInfoStringKey(part) ?? ""), points);
            _totalScoreText.Play(total += points, (float)LineDelay);
            yield return Wait.Seconds(LineDelay);
            _lines.NormalizedY = 0;
        }
        _totalScoreText.Play(total, CountSeconds);
        if (isHighScore)
        {
            yield return Wait.Seconds(CountSeconds);
            _goHighScore.SetActive(true);
            SoundManager.Instance.PlayFx("FX_get_snack_grade_3.wav");
        }
        _goNothing.SetActive(rewards.Count == 0);
        foreach (var item in rewards)
        {
            var cell = Add(_rewardCell, _rewardView);
            if (rewards.Count > 4) { cell.Box.Size = new(81, 81); cell.Children[0].Box.Scale = new(.77f); }
            cell.GetInChildren<ItemSlot>()!.SetItem(item);
            yield return Wait.Seconds(RewardDelay);
            _rewards.NormalizedX = 1;
        }
        yield return Wait.Seconds(LastDelay);
        done();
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

/// <summary>What one part of a score is for, and its points.</summary>
public sealed class ScoreLine : Component
{
    private Label Text_Entry = null!, Text_Score = null!;

    public void Setup(string entry, int score) => (Text_Entry.Text, Text_Score.Text) = (entry, "+" + StringHelper.GetStringThousandMarking(score));
}
