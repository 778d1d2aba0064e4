using System.Collections;

namespace Vantor.Client;

/// <summary>The end of a run, won or lost: the place of its last fight, who was met there, what it scored and what it brought.
/// All of it comes with the answer, as the result may be told when the game was closed in between. It is left by its buttons only.</summary>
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

    /// <summary>A run can end at any moment: given up, or when a race's time is up. What it still shows, asks or has under way ends with it, and its result stands alone.</summary>
    public static Task<T?> Open<T>() where T : RunResultPopup
    {
        NetworkManager.Instance.ForgetResults();
        UIManager.Instance.ClearRun();
        return UIManager.Instance.PushPopupAsync<T>();
    }

    /// <param name="gaveUp">Nobody has beaten the hero: he stands there alone.</param>
    protected void Show(ItemResult reward, List<int> scores, bool isHighScore, GameHistoryInfo? history, bool gaveUp = false)
    {
        (isMove, nextAction, History) = (false, null, history ?? new());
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
        _score.Show(scores, isHighScore, Reward.RewardList, () =>
        {
            _btnGroup.SetActive(true);
            Object.Get<Canvas>()?.ComeUp();   // under a hand that may still want to end its turn
            Ready();
        });
    }

    /// <summary>The experience of a result that is told at the next start is the player's already: the level that it brought is still to be celebrated.</summary>
    private void CelebrateLevel()
    {
        int gain = (int)Reward.RewardList.Where(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_USER_EXP).Sum(item => item.itemValue);
        int before = Table.Get<TableUserLevel>().GetUserLevel(Player.Exp - gain);
        if (before < Player.GetUserLevel()) Data.LevelBefore ??= before;
    }

    /// <summary>The foe is beaten and stays there, dizzy, with his eyes shut; or he cheers over the hero.</summary>
    private void ShowScene(bool gaveUp)
    {
        var kind = History.StageType switch { StageType.EnemyBoss => "Boss", StageType.EnemyElite => "Elite", _ => "Normal" };
        foreach (var (half, side) in (ReadOnlySpan<(Image, char)>)[(_placeL, 'L'), (_placeR, 'R')])
            half.Sprite = World.Assets.Get<Sprite>($"Assets/Bundles/Sprite/BG/{Chapter?.Image}/{Chapter?.Image}_{kind}_{side}.png") ?? half.Sprite;
        _hero.Set(IsWon ? "win" : gaveUp ? "idle" : "dead", IsWon || gaveUp);
        var foe = gaveUp ? null : Foe;
        _foe.Object.SetActive(foe != null);
        if (foe?.Sprite.Split('/') is not [_, var name, ..]) return;
        _foe.Data = World.Assets.Get<PuppetData>(name);
        _foe.TimeScale = 1;
        _foe.Set(IsWon ? "dead" : "win", !IsWon);
        if (IsWon) Run(StayDown());
    }

    private IEnumerator StayDown() { yield return Wait.Seconds(.3); _foe.TimeScale = 0; }

    /// <summary>Who struck the last blow, or the strongest of the last stage.</summary>
    protected MonsterData? Foe => (History.BeatenBy.Length > 0 ? util.GetMonster(History.BeatenBy) : null) ?? History.Monsters.Select(util.GetMonster).OfType<MonsterData>().OrderBy(monster => monster.Type == MonsterType.Boss).LastOrDefault();

    /// <summary>Everything is shown.</summary>
    protected virtual void Ready() { }

    // ---- the way out ----

    /// <summary>The film that an ending offers; none when it was seen as often as it pays today.</summary>
    protected static AdData? FindFilm(string id) =>
        Table.Get<TableAd>().GetData(id, false) is { } film && Data.AdList.Find(watched => watched.AdId == id) is { } watched && Player.GetNextDailyView(film, watched, Now) == null ? film : null;

    /// <summary>The rewards were seen. A snack that can be met from now on has its page first, and what a film brought is new.</summary>
    public void GoHome(ItemResult? bonus = null) => UIManager.Instance.SetCommonReward(new() { SnackUnlockList = Reward.SnackUnlockList }, ClickAction, bonus);

    /// <summary>To the lobby, once.</summary>
    public void ClickAction()
    {
        if (isMove) return;
        isMove = true;
        Leave();
        if (MultiPlayManager.Instance.MultiplayGameInfo.Find(race => race.GameId == History.GameId) is { } race) _ = ShowStars(race); else MoveLobby();
    }

    private void MoveLobby() => _ = ReceivePacketHandler.MoveLobby(nextAction);

    /// <summary>A race has moved the stars of its rift.</summary>
    private async Task ShowStars(MultiplayGameInfo race)
    {
        if (await UIManager.Instance.PushPopupAsync<MultiModeRoomEscapeStepUpResultPopup>() is { } popup) popup.Run(popup.Setup(race, MoveLobby, IsWon));
        else MoveLobby();
    }

    protected virtual void Leave() { }

    public override void OnTop()
    {
        base.OnTop();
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
