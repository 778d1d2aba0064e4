using System.Collections;

namespace Vantor.Client;

/// <summary>The end of a run, won or lost: the place of its last fight, who was met there, what it scored and what it brought.
/// All of it comes with the answer, as the result may be told when the game was closed in between.
/// It is left by its buttons only.</summary>
public abstract class RunResultPopup : UIBasePopup
{
    private Label _textChapterGrade = null!, _chapterName = null!, _place = null!;
    private SceneObject _race = null!;
    private Image _placeL = null!, _placeR = null!;
    private Puppet _hero = null!, _foe = null!;
    private RunScore _score = null!;
    private SceneObject _btnGroup = null!;

    [NotCloned] public ItemResult Reward = new();
    [NotCloned] protected GameHistoryInfo History = new();
    /// <summary>Opened when the lobby has come.</summary>
    [NotCloned] protected Action? nextAction;
    /// <summary>The player is on the way to the lobby.</summary>
    protected bool isMove;

    private ChapterCommonInfoData? Chapter => Table.Get<TableChapterCommon>().GetData(History.ChapterId);
    private bool IsWon => History.ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
    protected bool IsRace => Chapter?.ChapterState == ChapterType.Multi;

    /// <summary>A run can end at any moment: given up, or when a race's time is up.
    /// What it still shows, asks or has under way ends with it, and its result stands alone.</summary>
    public static Task<T?> Open<T>() where T : RunResultPopup
    {
        NetworkManager.Instance.ForgetResults();
        UIManager.Instance.ClearRun();
        return UIManager.Instance.PushPopupAsync<T>();
    }

    /// <param name="gaveUp">Nobody has beaten the hero: he stands there alone.</param>
    protected void Show(ItemResult reward, List<int> scores, bool isHighScore, GameHistoryInfo? history, bool gaveUp = false)
    {
        isMove = false;
        nextAction = null;
        History = history ?? new();
        Reward = reward;
        Reward.RewardList = Reward.ClassificationUserItem();
        // Experience may bring a new level, which the lobby celebrates.
        util.UpdateReward(reward);
        CelebrateLevel();

        _chapterName.Text = StringHelper.GetString(Chapter?.Chapter_Name ?? "");
        _textChapterGrade.Text = Chapter?.ChapterState switch
        {
            ChapterType.Multi => RacerLook.Grade(History.ChapterId),
            ChapterType.Event or null => "",
            _ => LobbyChapterTitle.GradeName(Chapter.NightmareGrade),
        };
        _race.SetActive(History.Racers > 0);
        _place.Text = StringHelper.GetStringFormat("경주_등수", History.Place, History.Racers);
        ShowScene(gaveUp);

        _btnGroup.SetActive(false);
        _score.Show(scores, isHighScore, Reward.RewardList, ShowButtons);

        void ShowButtons()
        {
            _btnGroup.SetActive(true);
            Object.Get<Canvas>()?.ComeUp();   // a hand may still be tapping to end its turn
            Ready();
        }
    }

    /// <summary>The experience of a result that is told at the next start is the player's already:
    /// the level that it brought is still to be celebrated.</summary>
    private void CelebrateLevel()
    {
        var experience = Reward.RewardList.Where(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_USER_EXP);
        int gain = (int)experience.Sum(item => item.itemValue);
        int before = Table.Get<TableUserLevel>().GetUserLevel(Player.Exp - gain);
        if (before < Player.GetUserLevel()) Data.LevelBefore ??= before;
    }

    /// <summary>The foe is beaten and stays there, dizzy, with his eyes shut; or he cheers over the hero.</summary>
    private void ShowScene(bool gaveUp)
    {
        var kind = History.StageType switch
        {
            StageType.EnemyBoss => "Boss",
            StageType.EnemyElite => "Elite",
            _ => "Normal",
        };
        var picture = $"Assets/Bundles/Sprite/BG/{Chapter?.Image}/{Chapter?.Image}_{kind}";
        _placeL.Sprite = World.Assets.Get<Sprite>(picture + "_L.png") ?? _placeL.Sprite;
        _placeR.Sprite = World.Assets.Get<Sprite>(picture + "_R.png") ?? _placeR.Sprite;

        if (IsWon) _hero.Set("win", loop: true);
        else if (gaveUp) _hero.Set("idle", loop: true);
        else _hero.Set("fallen");

        var foe = gaveUp ? null : FindFoe();
        _foe.Object.SetActive(foe != null);
        if (foe == null) return;

        _foe.Data = World.Assets.Get<PuppetData>(foe.Figure);
        _foe.TimeScale = 1;
        _foe.Set(IsWon ? "dead" : "win", loop: !IsWon);
        if (IsWon) Run(StayDown());
    }

    /// <summary>Stops the clip of the foe's fall early: he stays in sight.</summary>
    private IEnumerator StayDown()
    {
        yield return Wait.Seconds(.3);
        _foe.TimeScale = 0;
    }

    /// <summary>Who struck the last blow, or the strongest of the last stage.</summary>
    private MonsterData? FindFoe()
    {
        if (History.BeatenBy.Length > 0 && util.GetMonster(History.BeatenBy) is { } winner) return winner;

        var foes = History.Monsters.Select(util.GetMonster).OfType<MonsterData>().ToList();
        return foes.FindLast(foe => foe.Type == MonsterType.Boss) ?? foes.LastOrDefault();
    }

    /// <summary>Everything is shown.</summary>
    protected virtual void Ready() { }

    // ---- the way out ----

    /// <summary>The film that an ending offers; none when it was seen as often as it pays today.</summary>
    protected static AdData? FindFilm(string id)
    {
        var film = Table.Get<TableAd>().GetData(id, isLog: false);
        var watched = Data.AdList.Find(ad => ad.AdId == id);
        if (film == null || watched == null) return null;

        bool isOpen = Player.GetNextDailyView(film, watched, Now) == null;
        return isOpen ? film : null;
    }

    /// <summary>A closed box that a film opens; from it the way goes home.</summary>
    protected async Task Offer(AdData film, bool isGameOver)
    {
        if (await UIManager.Instance.PushPopupAsync<BattleClearADBonusRewardPopup>() is { } box) box.Setup(film, isGameOver);
        else ClickAction();
    }

    /// <summary>Shows what the player hasn't seen yet, and goes home:
    /// snacks that can be met from now on, and what a film brought.</summary>
    public void GoHome(ItemResult? bonus = null)
    {
        var unseen = new ItemResult { SnackUnlockList = Reward.SnackUnlockList };
        UIManager.Instance.SetCommonReward(unseen, ClickAction, bonus);
    }

    /// <summary>To the lobby, once.</summary>
    public void ClickAction()
    {
        if (isMove) return;
        isMove = true;
        Leave();

        var race = MultiPlayManager.Instance.MultiplayGameInfo.Find(race => race.GameId == History.GameId);
        if (race != null) _ = ShowStars(race);
        else MoveLobby();
    }

    private void MoveLobby() => _ = ReceivePacketHandler.MoveLobby(nextAction);

    /// <summary>A race has moved the stars of its rift.</summary>
    private async Task ShowStars(MultiplayGameInfo race)
    {
        var popup = await UIManager.Instance.PushPopupAsync<MultiModeRoomEscapeStepUpResultPopup>();
        if (popup != null) popup.Run(popup.Setup(race, MoveLobby, IsWon));
        else MoveLobby();
    }

    /// <summary>What the answer still has to change before the lobby comes.</summary>
    protected virtual void Leave() { }

    public override void OnPush()
    {
        base.OnPush();
        Run(ComeHome());
    }

    /// <summary>After the last notes of the run the hall is heard from far away.</summary>
    private static IEnumerator ComeHome()
    {
        yield return BackgroundMusic.Instance.Stop();
        BackgroundMusic.Instance.Play("BGM_OUTGAME_LOBBY");
        yield return BackgroundMusic.Instance.FadeOutBGM();
    }

    public override bool OnPreBack() => false;
}
