/*
 * Draws the season's race page from the state that MultiPlayManager holds and from the static
 * tables. Open asks the server for the season first, then finds or pushes the page and calls
 * Setup, which fills everything and starts the countdown. Experience is counted up from what the
 * player last saw, and each change of level redraws the stat slots, which work out their numbers
 * through RaceRules. When the page comes back on top, OnTop compares the season it drew with the
 * manager's and either runs Setup again or refreshes only the stats.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The arena: three doors, each with a race of its own behind it,
/// and where the player stands in this season.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Root")]
public sealed class MultiModeRoot : UIBasePage
{
    private MultiModeDoor[] _multiModeDoorSlot = [];
    private Label _seasonNameText = null!, _seasonTime = null!, _textRiftGrade = null!, _chapterName = null!, _tierName = null!;
    private Label _textSeasonLevel = null!, _textSeasonExp = null!, _snackName = null!, _textLeaguePoints = null!;
    private SceneObject[] _goRiftStarObj = [];
    private Image _chapterImage = null!, _tierIcon = null!;
    private LeagueLight _tierLight = null!;
    private Image _scrollBarSeasonLevel = null!, _snackImage = null!, _leaguePoints = null!;
    private SceneObject _emptyTier = null!, _rankingAlert = null!, _goLeaguePoints = null!, _levelEff = null!;
    private SeasonLevelStatSlot[] _seasonLevelStatSlot = [];
    private InfiniteScroll _rewardScroll = null!;

    /// <summary>The season that the page shows; 0 before it shows any.</summary>
    private int _season;

    /// <summary>
    /// The count takes this long however much experience was won.
    /// </summary>
    private const float LevelSeconds = 1.2f;

    private static MultiPlayManager Race => MultiPlayManager.Instance;
    /// <summary>
    /// Looked up anew at each use, because the manager's season id can change while the page
    /// exists. Null when the table has no row for that id, and then Snack is null too.
    /// </summary>
    private static CommonMultiPlayInfoData? Season => Table.Get<TableCommonMultiPlayInfo>().GetData(Race.MultiplaySeasonId);
    private static InstanceBuffData? Snack => Season is { } season ? Table.Get<TableInstanceBuff>().GetData(season.SeasonCook) : null;

    /// <summary>The season may be another one than at the last visit.</summary>
    public static async Task<bool> Open()
    {
        try
        {
            var request = new GetMultiplaySeasonInfo();
            await NetworkManager.Instance.RequestPromise<LocalResponse.MultiplaySeasonInfo>("multi/get-multiplay-season-info", request);
        }
        catch (RequestFailedException e)
        {
            Log.Error("no arena: " + e.Message);
            // A failed request ends here before any page is looked for or pushed, so whatever is
            // on the screen stays.
            return false;
        }

        var arena = UIManager.Instance.Find<MultiModeRoot>() ?? await UIManager.Instance.PushAsync<MultiModeRoot>();
        arena?.Setup();
        return arena != null;
    }

    public void Setup()
    {
        var rift = Table.Get<TableCommonRiftInfo>().Get(Race.MultiplayRiftGrade);
        var chapter = rift == null ? null : Table.Get<TableChapterCommon>().GetData(rift.GetDefaultChapterID());
        // The rift's row, its default chapter and the player's season record are all needed below.
        // If one is missing, the page closes before anything is drawn and _season keeps its value.
        if (rift == null || chapter == null || Race.userSeasonInfo is not { } season)
        {
            Log.Error($"no rift of grade {Race.MultiplayRiftGrade}");
            Close();
            return;
        }

        _season = Race.MultiplaySeasonId;
        _seasonNameText.Text = StringHelper.GetString(Season?.Season_Name ?? "");
        _textRiftGrade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", Race.MultiplayRiftGrade);
        _chapterImage.SetSprite("Atlas_ChapterTitle", chapter.Image);
        _chapterName.Text = StringHelper.GetString(chapter.Chapter_Name);
        ShowStars(_goRiftStarObj, rift.NextPoint, Race.MultiplayRiftPoint);

        var rewards = DslUtil.ParseViewForm(rift.RewardView);
        // Set before InitData, so that rows filled from there on read this list and not the one of
        // an earlier Setup.
        _rewardScroll.OnFill = (i, row) => ((ItemSlot)row).SetItem(rewards[i]);
        _rewardScroll.InitData(rewards.Count, firstSetting: true);

        foreach (var (i, door) in _multiModeDoorSlot.Index()) door.Init(i, chapter);
        if (Snack is { } snack)
        {
            _snackImage.SetSprite("Atlas_InstanceBuff", snack.Resources);
            _snackName.Text = StringHelper.GetInstanceBuffName(snack);
        }

        SetTierInfo(season);
        ShowLevel();
        // Setup can run more than once on the same page. Without the stop, two countdowns would
        // write to the same label.
        Stop(nameof(RemainSeason));
        Run(RemainSeason());
        if (!UIManager.Instance.CheckTutorialOpen()) Race.AskForLantern();   // nobody races without it
    }

    /// <summary>The stars of a rift's grade: as many as lead to the next one, and of them those that are won.</summary>
    internal static void ShowStars(SceneObject[] stars, int all, int won)
    {
        // With five star objects, all = 3 and won = 1, the last two are hidden, three are seen and
        // the first is lit. Each object needs a child named StarB.
        foreach (var (i, star) in stars.Index())
        {
            star.SetActive(i < all);
            star.Find("StarB")!.SetActive(i < won);
        }
    }

    internal void SetTierInfo(UserSeasonInfo season)
    {
        // Group 0 means that the player has no league yet. A tier without a row in the table is
        // shown the same way, as the empty tier.
        var league = season.Group == 0 ? null : Table.Get<TableRankLeagueSetting>().GetData(season.Tier);
        _emptyTier.SetActive(league == null);
        _tierIcon.Object.SetActive(league != null);
        _ = _tierLight.Show(league);
        _tierName.Text = league == null ? "" : StringHelper.GetString(league.Tier_Name);
        _goLeaguePoints.SetActive(league != null);
        if (league != null)
        {
            _tierIcon.SetSprite("Atlas_Common", league.Tier_Image);
            (_textLeaguePoints.Text, _leaguePoints.Fill) = RankingFullPopup.Points(season, league);
        }
        // Lit for a reward of the previous season that is still unclaimed, or when the next league
        // can be entered. Without a previous record the first part is false.
        _rankingAlert.SetActive(Race.userPrevSeasonInfo is { Rewarded: false } || Race.IsPossiblePromoteTier());
    }

    /// <summary>What races have brought since the player was last here is counted up, level by level.</summary>
    private void ShowLevel()
    {
        // Reading also marks the experience as seen, so a second call gets equal values and counts
        // nothing.
        var (before, now) = Race.SeeExperience();
        _levelEff.SetActive(false);
        _textSeasonLevel.Text = "";   // at the same level too: the player may wear something else by now
        // Starts at the old value and counts up, say from 120 to 180. If the total is now lower
        // than the one last seen, the lower one is shown at once.
        SetLevel(Math.Min(before, now));
        if (before < now) Object.TweenValue(before, now, LevelSeconds, CountTo, Eases.InOutSine);

        void CountTo(float exp)
        {
            // The tween gives fractions, which are cut to whole points. Most steps stay within a
            // level and end here; switching the effect off and on restarts it for each new level.
            if (!SetLevel((int)exp)) return;
            _levelEff.SetActive(false);
            _levelEff.SetActive(true);
            SoundManager.Instance.PlayFx("FX_Enhance_LevelUp.wav");
        }
    }

    /// <summary>Shows so much experience. True when that is another level than before.</summary>
    private bool SetLevel(int exp)
    {
        var levels = Table.Get<TableMultiPlaySeasonLevel>();
        if (levels.GetFromExp(exp) is not { } level) return false;

        var next = levels.GetFromLevel(level.Level + 1);
        int done = exp - level.Exp;
        // If the level starts at 100 and the next at 250, 160 experience gives 60 of 150 and a bar
        // at 0.4. At the last level there is no next row, so this number goes unused and the bar
        // is full.
        int need = (next?.Exp ?? 0) - level.Exp;
        _textSeasonExp.Text = next == null ? "MAX" : util.Progress(done, need);
        _scrollBarSeasonLevel.Fill = next == null ? 1 : (float)done / need;

        // The label itself remembers which level was last shown. That is why ShowLevel empties it
        // to force the stats to be drawn again.
        if (_textSeasonLevel.Text == $"LV {level.Level}") return false;
        _textSeasonLevel.Text = $"LV {level.Level}";
        ShowStats(level);
        return true;
    }

    private void ShowStats(MultiplaySeasonLevelData level)
    {
        // A slot's position in the array is used as the number of its stat, so the slots must
        // stand in the order of EquipmentBasicStatusType.
        foreach (var (i, slot) in _seasonLevelStatSlot.Index()) slot.Setup(i, level);
    }

    /// <summary>The player wears something else by now.</summary>
    internal void ShowStats()
    {
        if (Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(Race.MultiPlaySeasonExp) is { } level) ShowStats(level);
    }

    private IEnumerator RemainSeason()
    {
        // The running season is looked up by the clock every second, not by the manager's id. Once
        // none is running, the closing text stays and the loop ends until Setup starts it again.
        while (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now) is { } season)
        {
            var left = season.SeasonEndTime - Now;
            _seasonTime.Text = StringHelper.FormattedTimeSpanDayPart((long)left.TotalSeconds);
            yield return Wait.Seconds(1);
        }
        _seasonTime.Text = StringHelper.GetString("OK팝업_시즌초기화_정산시간");
    }

    public void OnClickCheckCook()
    {
        if (Snack is { } snack) UIManager.Instance.PushPopup<SnackViewPopup>()?.Setup(snack);
    }

    public void OnClickChapterInfo() => UIManager.Instance.PushPopup<MultiModeChapterInfoPopup>()?.Setup(selectIndex: 0);
    public void OnClickSeasonReward() => UIManager.Instance.PushPopup<MultiModeRankingRewardPopup>()?.Setup();
    public void OnClickInventory() => _ = InventoryPopup.Open();

    public void OnClickRanking() => RankingFullPopup.Ask();

    public override void OnPush()
    {
        base.OnPush();
        // Zero keeps OnTop from comparing with the season of an earlier visit before Setup has
        // drawn this one.
        _season = 0;
        Data.ReqEnterUIGuideMission("시즌모드");
    }

    /// <summary>Back from the equipment room, too, and perhaps in another season.</summary>
    public override void OnTop()
    {
        base.OnTop();
        if (_season > 0 && _season != Race.MultiplaySeasonId) Setup();
        else ShowStats();
    }

    public override Define.LobbyState? Feature => Define.LobbyState.MultiModeMain;
}

/// <summary>One stat as the season changes it: what the level adds, what the chapter takes.</summary>
public sealed class SeasonLevelStatSlot : Component
{
    private Label _textName = null!, _textStat = null!, _textDiffer = null!, _textStatRate = null!;
    private Image _icon = null!;

    public void Setup(int type, MultiplaySeasonLevelData level)
    {
        var stat = (EquipmentBasicStatusType)type;
        // As a race that begins now would have it.
        var race = RaceRules.ForetellRace(MultiPlayManager.Instance.MultiplayRiftGrade, level.Exp);
        int own = Player.GetBasicStatusStat(stat);
        var (taken, season, cut) = race.GetStatChanges(stat, own);
        // The three parts carry their own signs. With 200 of one's own and parts of -30, 20 and 0,
        // the change is -10 and the slot shows 190.
        int change = taken + season + cut;

        _icon.ShowStat(stat);
        _textName.Text = StringHelper.GetString($"스탯표기_{EnumUtil.GetDescription(stat)}_일반");
        _textStat.Text = $"{own + change}";
        _textDiffer.Text = Coloured(change);

        // The level's value is a percentage where 100 changes nothing, so 115 gives 15. The
        // chapter's value is stored as a positive reduction and negated here; a stat it doesn't
        // list counts as 0.
        int byLevel = level.GetStat(stat) - 100;
        int byChapter = -race.ChapterOptionInfo.GetValueOrDefault(PlayerStats.Decreased(stat));
        var percent = StringHelper.PercentSign;
        // A zero part is an empty string, and Trim removes the space left beside it.
        _textStatRate.Text = $"{Coloured(byLevel, percent)} {Coloured(byChapter, percent)}".Trim();
    }

    /// <summary>
    /// A gain has no plus sign, so only its colour sets it apart; a loss keeps its minus.
    /// </summary>
    private static string Coloured(int change, string unit = "") => change switch
    {
        > 0 => $"<color=#15ff00>{change}{unit}</color>",
        < 0 => $"<color=#fd6363>{change}{unit}</color>",
        _ => "",
    };
}
