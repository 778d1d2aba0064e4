using System.Collections;

namespace Vantor.Client;

/// <summary>After a race: who came where, and how the stars of the rift and the rank in the league have changed.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_RoomEscapeStepUpResult_Popup")]
public sealed class MultiModeRoomEscapeStepUpResultPopup : UIBasePopup
{
    /// <summary>How long a star and a change of grade are seen before the next one.</summary>
    private const double StarSeconds = .25, GradeSeconds = .9;
    /// <summary>A time at which every race is over.</summary>
    private const int AtTheEnd = int.MaxValue;

    private SceneObject[] _stars = [];
    private StageRacerItem[] _racers = [];
    private SceneObject _success = null!, _fail = null!, _goOkBtn = null!;
    private SceneObject _goRanking = null!, _rankUp = null!, _rankDown = null!;
    private Label _textResult = null!, _textReason = null!, _textOthers = null!, _textGrade = null!;
    private Label _beforeRank = null!, _afterRank = null!;
    private Image _tierIcon = null!, _imgSeasonMark = null!;
    private ClipPlayer _animation = null!;
    [NotCloned] private Action? _onClick;
    private int _chapter;

    public IEnumerator Setup(MultiplayGameInfo game, Action onClick, bool isWin)
    {
        _onClick = onClick;
        var (before, now) = MultiPlayManager.Instance.SeeStars();
        bool isLoss = now.CompareTo(before) < 0;
        _success.SetActive(isWin && !isLoss);
        _fail.SetActive(!isWin || isLoss);
        _goOkBtn.SetActive(false);
        _goRanking.SetActive(false);
        NetworkManager.Instance.Request("Multi/multiplay-ranking", new MultiplayRanking());
        ShowRace(game);

        var (grade, point) = before;
        Show(grade, point);
        yield return Wait.Seconds(.8);

        while ((grade, point) != now)
        {
            // A grade is seen full before the next one comes, and the lower one is full when it comes back.
            string sound = isLoss ? "FX_Badge_Lose.wav" : "FX_Badge_Get.wav";
            if (grade < now.Grade && point >= Points(grade))
            {
                grade++;
                point = 0;
                sound = "FX_Enhance_LevelUp.wav";
                _animation.Play("MultiMode_RoomEscape_StepUp_Result_Popup_up");
            }
            else if (grade > now.Grade && point == 0)
            {
                grade--;
                point = Points(grade);
                _animation.Play("MultiMode_RoomEscape_StepUp_Result_Popup_down");
            }
            else
            {
                point += isLoss ? -1 : 1;
            }
            if (point < 0 || point > Points(grade)) break;   // the tables have changed since

            SoundManager.Instance.PlayFx(sound);
            Show(grade, point);
            yield return Wait.Seconds(grade == now.Grade ? StarSeconds : GradeSeconds);
        }

        Show(now.Grade, now.Point);
        _goOkBtn.SetActive(true);
    }

    /// <summary>The others still run, but how far they will come is known, and so are the places.
    /// How the race of each one ends is told only when it has.</summary>
    private void ShowRace(MultiplayGameInfo race)
    {
        _chapter = race.InGameInfo!.ChapterInfo?.Id ?? 0;
        _imgSeasonMark.ShowSeason(race.InGameInfo.SeasonId);
        _textResult.Text = RacerLook.Sum(race);
        _textReason.Text = RacerLook.Reason(race, MultiPlayManager.Instance.MultiplayRiftGrade);

        var racers = race.RankAt(AtTheEnd, MultiPlayManager.GetPlayer(race));
        double now = MultiPlayManager.PlayTime(race);
        _textOthers.Object.SetActive(race.Players.Exists(racer => racer.PlayHistories[^1].ElapsedTime > now));
        foreach (var (i, row) in _racers.Index())
        {
            row.Object.SetActive(i < racers.Count);
            if (i >= racers.Count) continue;

            bool isPlayer = racers[i].UserId == race.UserId;
            row.Setup(race, racers[i], i + 1, isPlayer ? AtTheEnd : now);
        }
    }

    /// <summary>The league has counted the race.</summary>
    public void SetRankingInfo()
    {
        var manager = MultiPlayManager.Instance;
        var (rank, oldRank) = (manager.AfterRank, manager.BeforeRank);
        if (manager.userSeasonInfo is not { Group: > 0 } season || rank <= 0) return;
        if (Table.Get<TableRankLeagueSetting>().GetData(season.Tier) is not { } league) return;

        _goRanking.SetActive(true);
        _tierIcon.SetSprite("Atlas_Common", league.Tier_Image);

        bool hasMoved = oldRank > 0 && oldRank != rank;
        _beforeRank.Object.SetActive(hasMoved);
        _rankUp.SetActive(hasMoved && rank < oldRank);
        _rankDown.SetActive(hasMoved && rank > oldRank);
        _beforeRank.Text = $"{oldRank}";
        _afterRank.Text = $"{rank}";
    }

    /// <summary>The stars that lead from a grade to the next one.</summary>
    private static int Points(int grade) => Table.Get<TableCommonRiftInfo>().Get(grade)?.NextPoint ?? 0;

    private void Show(int grade, int point)
    {
        _textGrade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", grade);
        MultiModeRoot.ShowStars(_stars, all: Points(grade), won: point);
    }

    public void OnClickChapterDetailInfo() => _ = ChapterDetailInfoPopup.Open(_chapter);

    /// <summary>It stays until the curtain has fallen: the run's result, which lies below, was seen already.</summary>
    public void OnClickBtn()
    {
        _onClick?.Invoke();
        _onClick = null;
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
    public IEnumerator Play() => util.WaitAnimation(UIAnimation, "MultiMode_Timeover");

    public override bool OnPreBack() => false;
}
