using System.Collections;

namespace Vantor.Client;

/// <summary>After a race: who came where, and how the stars of the rift and the rank in the league have changed.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_RoomEscapeStepUpResult_Popup")]
public sealed class MultiModeRoomEscapeStepUpResultPopup : UIBasePopup
{
    private const double Step = .25, GradeStep = .9;

    private SceneObject[] _stars = [];
    private StageRacerItem[] _racers = [];
    private SceneObject _success = null!, _fail = null!, _goOkBtn = null!;
    private SceneObject _goRanking = null!, _rankUp = null!, _rankDown = null!;
    private Label _textResult = null!, _textReason = null!, _textOthers = null!, _textGrade = null!;
    private Label _beforeRank = null!, _afterRank = null!;
    private Image _tierIcon = null!;
    private ClipPlayer _animation = null!;
    [NotCloned] private Action? _onClick;

    public IEnumerator Setup(MultiplayGameInfo game, Action onClick, bool isWin)
    {
        var ((grade, point), (toGrade, toPoint)) = MultiPlayManager.Instance.SeeStars();
        _onClick = onClick;

        bool isLoss = (toGrade, toPoint).CompareTo((grade, point)) < 0;
        _success.SetActive(isWin && !isLoss);
        _fail.SetActive(!isWin || isLoss);
        _goOkBtn.SetActive(false);
        _goRanking.SetActive(false);
        NetworkManager.Instance.Request("Multi/multiplay-ranking", new MultiplayRanking());
        ShowRace(game);
        Show(grade, point);
        yield return Wait.Seconds(.8);

        while ((grade, point) != (toGrade, toPoint))
        {
            // A grade is seen full before the next one comes, and the lower one is full when it comes back.
            bool moves = isLoss ? grade > toGrade && point == 0 : grade < toGrade && point >= Points(grade);
            if (moves)
            {
                (grade, point) = isLoss ? (grade - 1, Points(grade - 1)) : (grade + 1, 0);
                _animation.Play(isLoss ? "MultiMode_RoomEscape_StepUp_Result_Popup_down" : "MultiMode_RoomEscape_StepUp_Result_Popup_up");
            }
            else point += isLoss ? -1 : 1;
            if (point < 0 || point > Points(grade)) break;   // the tables have changed since
            SoundManager.Instance.PlayFx(isLoss ? "FX_Badge_Lose.wav" : moves ? "FX_Enhance_LevelUp.wav" : "FX_Badge_Get.wav");
            Show(grade, point);
            yield return Wait.Seconds(grade == toGrade ? Step : GradeStep);
        }

        Show(toGrade, toPoint);
        _goOkBtn.SetActive(true);
    }

    /// <summary>The others go on. How far they will come is known, and so are the places; it is told only when they are there.</summary>
    private void ShowRace(MultiplayGameInfo race)
    {
        _textResult.Text = RacerLook.Sum(race);
        _textReason.Text = RacerLook.Reason(race, MultiPlayManager.Instance.MultiplayRiftGrade);

        var racers = race.RankAt(int.MaxValue, MultiPlayManager.GetPlayer(race));
        double now = MultiPlayManager.PlayTime(race);
        _textOthers.Object.SetActive(race.Players.Exists(racer => racer.PlayHistories[^1].ElapsedTime > now));
        foreach (var (i, row) in _racers.Index())
        {
            row.Object.SetActive(i < racers.Count);
            if (i >= racers.Count) continue;
            bool isPlayer = racers[i].UserId == race.UserId;
            row.Setup(race, racers[i], i + 1, isPlayer ? int.MaxValue : now);
        }
    }

    /// <summary>The league has counted the race.</summary>
    public void SetRankingInfo()
    {
        var race = MultiPlayManager.Instance;
        if (race.userSeasonInfo is not { Group: > 0 } season || race.AfterRank <= 0) return;
        if (Table.Get<TableRankLeagueSetting>().GetData(season.Tier) is not { } league) return;

        _goRanking.SetActive(true);
        _tierIcon.SetSprite("Atlas_Common", league.Tier_Image);

        bool hasMoved = race.BeforeRank > 0 && race.BeforeRank != race.AfterRank;
        _beforeRank.Object.SetActive(hasMoved);
        _rankUp.SetActive(hasMoved && race.AfterRank < race.BeforeRank);
        _rankDown.SetActive(hasMoved && race.AfterRank > race.BeforeRank);
        _beforeRank.Text = $"{race.BeforeRank}";
        _afterRank.Text = $"{race.AfterRank}";
    }

    private static int Points(int grade) => Table.Get<TableCommonRiftInfo>().Get(grade)?.NextPoint ?? 0;

    private void Show(int grade, int point)
    {
        _textGrade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", grade);
        MultiModeRoot.ShowStars(_stars, Points(grade), point);
    }

    public void OnClickBtn()
    {
        var leave = _onClick;
        Close();
        leave?.Invoke();
    }

    public override bool OnPreBack()
    {
        if (_goOkBtn.ActiveSelf) OnClickBtn();
        return false;
    }
}

/// <summary>The time of a race is up.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Timeover")]
public sealed class MultiModeTimeOverEffectPopup : UIBasePopup
{
    public IEnumerator Play() => util.WaitAnimation(UIAnimation, "MultiMode_Timeover", null);
    public override bool OnPreBack() => false;
}
