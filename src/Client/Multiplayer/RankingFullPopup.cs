/*
 * Shows the player's league standings and the missions for moving up. A refresh merely sends the
 * ranking request through Ask; Setup receives a season with its entries and fills the header, the
 * rows and the player's own row, then hands over to SetMissions for the promotion half.
 * SetMissions takes no arguments and reads the shared state in MultiPlayManager, so it can run
 * again alone when the missions change. The two row types at the end are filled by the scroll
 * callbacks, one index at a time.
 */
namespace Vantor.Client;

/// <summary>The player's league: everybody in the group, the points towards the next league, and what that one asks for.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup")]
public sealed class RankingFullPopup : UIBasePopup
{
    private Image _tierIconImg = null!, _progress = null!;
    private LeagueLight _tierLight = null!;
    private Label _tierText = null!, _sectionText = null!, _progressText = null!;
    private Label _hint = null!, _snsFirstRewardText = null!;
    private InfiniteScroll _rankScroll = null!, _upgradeScroll = null!;
    private RankingListItem _myRank = null!;
    private SceneObject _empty = null!, _content = null!, _promoteBtn = null!;
    private SceneObject _missionRefresh = null!, _snsFirstReward = null!, _upgradeRewardRoot = null!;
    private ItemSlot[] _upgradeRewards = [];
    private TimeTracker _timeText = null!;

    private const string ShareId = "ranking";

    private static MultiPlayManager Race => MultiPlayManager.Instance;

    /// <summary>
    /// Looked up again on each read, so it follows the season's tier without being reset. It is
    /// null without a season or without a table row for the tier, and callers have to allow for
    /// both.
    /// </summary>
    private static RankLeagueSettingData? League =>
        Race.userSeasonInfo is { } season ? Table.Get<TableRankLeagueSetting>().GetData(season.Tier, isLog: false) : null;

    /// <summary>A season ends at midnight, and its standings with it.</summary>
    public override void OnRefresh() => Ask();

    /// <summary>The answer shows the standings.</summary>
    public static void Ask() =>
        NetworkManager.Instance.Request("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true });

    /// <summary>
    /// Race.userSeasonInfo must already hold this season: League finds its row through that, while
    /// the group, points and rows come from the argument.
    /// </summary>
    public void Setup(UserSeasonInfo season, List<RankingEntry> rankings)
    {
        // Comes before the check for a league, so a player who has none now still gets last
        // season's result. The request is repeated on each Setup until that season is marked as
        // rewarded.
        if (Race.userPrevSeasonInfo is { Rewarded: false } last)
        {
            var request = new MultiplaySeasonResult { SeasonId = last.SeasonId };
            NetworkManager.Instance.Request("multi/multiplay-season-result", request);
        }

        _snsFirstReward.SetActive(!ShareController.IsRewarded(ShareId));
        _snsFirstRewardText.Text = ShareController.RewardText;

        var league = League;
        // An empty list counts as no league. The return below then skips the missions and the
        // welcome as well.
        bool hasLeague = league != null && rankings.Count > 0;
        _empty.SetActive(!hasLeague);
        _content.SetActive(hasLeague);
        if (!hasLeague) return;

        _tierIconImg.SetSprite("Atlas_Common", league!.Tier_Image);
        _ = _tierLight.Show(league);
        _tierText.Text = StringHelper.GetString(league.Tier_Name);
        _sectionText.Text = $"{season.Group + 100}";   // players know the groups as 101, 102 and so on
        (_progressText.Text, _progress.Fill) = Points(season, league);

        // The season's end, or the next one's beginning.
        var turns = Table.Get<TableCommonMultiPlayInfo>().GetRows().SelectMany(row => new[] { row.SeasonStartTime, row.SeasonEndTime });
        // The nearest turn still ahead wins. If a season ends on the 10th and the next starts on
        // the 12th, the 5th counts down to the 10th and the 11th to the 12th. With no turn ahead,
        // DefaultIfEmpty gives Min one default value to work on.
        _timeText.SetTargetTimeUtc(turns.Where(time => time > Now).DefaultIfEmpty().Min());

        // The callback holds on to this list and reads it by index whenever a row is filled, so
        // the list must not shrink or change order while it is shown.
        _rankScroll.OnFill = (i, item) => ((RankingListItem)item).Setup(rankings[i], season.Tier);
        _rankScroll.InitData(rankings.Count, firstSetting: true);
        if (rankings.Find(entry => entry.UserId == Player.UserId) is { } own) _myRank.Setup(own, season.Tier);

        SetMissions();
        // Not awaited: Setup ends while the welcome is still loading on top of the standings.
        if (Race.IsFirstChangeTier) _ = Welcome(season.Tier, isFirst: true);
    }

    /// <summary>The points towards the next league, and the share of a bar that they fill.</summary>
    public static (string, float) Points(UserSeasonInfo season, RankLeagueSettingData league)
    {
        // The highest league returns before the division, so its Promote_LP is not used. Elsewhere
        // the cast comes before the division, so 30 of 120 points fill 0.25 of the bar, and 150 of
        // 120 are cut from 1.25 to 1.
        if (Table.Get<TableRankLeagueSetting>().CheckMaxTier(season.Tier)) return ("Max", 1);
        return (util.Progress(season.LP, league.Promote_LP), Math.Min(1, (float)season.LP / league.Promote_LP));
    }

    /// <summary>Shows a new league, and then who else is in it. A first one is welcomed once:
    /// until that was read, or the standings were left.</summary>
    public static async Task Welcome(int tier, bool isFirst)
    {
        if (await UIManager.Instance.PushPopupAsync<RankingTierPromoteCompletePopup>() is not { } welcome) return;
        // Set before Setup, because Setup closes the popup at once when the tier has no table row.
        welcome.OnCloseEvent = () =>
        {
            Race.SeeLeague();
            // Filled behind the welcome, the rows came in unseen.
            var ranks = UIManager.Instance.FindPopup<RankingFullPopup>()?._rankScroll;
            // Uses the row count and the callback that the standings already have. Nothing happens
            // if they were closed in the meantime.
            ranks?.InitData(ranks.ItemCount, firstSetting: true);
        };
        welcome.Setup(tier, isFirst);
    }

    public override void OnPop()
    {
        base.OnPop();
        // Leaving counts as having seen the league, even if the welcome never opened. It comes
        // before UpdateAlerts so that the alerts are worked out afterwards.
        Race.SeeLeague();
        // The hall and the arena tell of the league, too.
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
        if (Race.userSeasonInfo is { } season) UIManager.Instance.Find<MultiModeRoot>()?.SetTierInfo(season);
    }

    /// <summary>
    /// With points and missions the list shows. With points but no missions only the hint is left,
    /// and without points the hint stands beside the promotion reward, except in the highest
    /// league, which has no reward to show.
    /// </summary>
    public void SetMissions()
    {
        var missions = Race.rankMissions;
        bool isTop = Race.userSeasonInfo is { } season && Table.Get<TableRankLeagueSetting>().CheckMaxTier(season.Tier);
        bool hasPoints = Race.userSeasonInfo?.HasPromotionPoints() == true;
        bool hasMissions = hasPoints && missions.Count > 0;

        _hint.Object.SetActive(!hasMissions);
        _hint.Text = StringHelper.GetString(isTop ? "랭킹_최고리그" : "랭킹_승급안내");
        _upgradeScroll.Object.SetActive(hasMissions);
        _upgradeRewardRoot.SetActive(!hasPoints && !isTop);
        ItemSlot.Fill(_upgradeRewards, DslUtil.ParseItemForm(League?.Promote_Reward ?? "-1"));

        bool canMoveUp = Race.IsPossiblePromoteTier();
        bool hasPrice = League?.Promote_Mission_Reset_Price is { Length: > 0 };
        _promoteBtn.SetActive(canMoveUp);
        // Refreshing and moving up exclude each other: once the player can move up, new missions
        // are no longer offered. A league without a reset price offers none either.
        _missionRefresh.SetActive(hasMissions && !canMoveUp && hasPrice);

        if (!hasMissions) return;
        _upgradeScroll.OnFill = (i, row) => ((RankingMissionListItem)row).Setup(missions[i]);
        _upgradeScroll.InitData(missions.Count, firstSetting: true);
    }

    public void OnClickPromote() =>
        NetworkManager.Instance.Request("multi/multiplay-move-next-tier", new MultiplayMoveNextTier());

    public void OnClickRefreshPromoteMission()
    {
        // Both checks come before the dialog, and the request leaves only from the dialog's
        // callback, so cancelling sends nothing.
        if (DslUtil.FirstItem(League?.Promote_Mission_Reset_Price) is not { } price) return;
        if (!util.EnoughItems([price], util.MessageType.Box)) return;

        UIManager.Instance.PushPopup<MessageBoxCurrency>()?.Setup(
            MessageBoxType.OkCancel,
            MessageBoxPurpose.Buy,
            price,
            StringHelper.GetString("랭킹_승급미션재설정_팝업내용"),
            () => NetworkManager.Instance.Request("multi/multiplay-reset-rank-mission", new MultiplayResetRankMission()));
    }

    public void OnClickMultiMode()
    {
        Close();
        _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Multi);
    }

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("랭킹");
    }

    /// <summary>
    /// The callback hides the first-share reward at once; the next Setup asks IsRewarded again.
    /// </summary>
    public void OnClickShare() =>
        UIManager.Instance.ShareController.Share(this, ShareId, () => _snsFirstReward.SetActive(false));

    public void OnClickInfo() => _ = ShowInfo();

    private static async Task ShowInfo() => (await UIManager.Instance.PushPopupAsync<RankingInfoPopup>())?.Setup();
}

/// <summary>One player of the group, and what the place is worth at the season's end.</summary>
public sealed class RankingListItem : ScrollItem
{
    private Image _face = null!;
    private Label _rank = null!, _name = null!, _grade = null!, _score = null!;
    private SceneObject _mine = null!;
    private SceneObject[] _topMarks = [];
    private ItemSlot[] _rewards = [];

    /// <summary>
    /// Fills the rows of the list and also the player's own row below the same popup.
    /// </summary>
    public void Setup(RankingEntry entry, int tier)
    {
        _face.SetSprite("Atlas_CharacterThumbnail", RacerLook.Face(entry.SkinId));
        // Mark i belongs to rank i + 1, and ranks beyond the marks show their number instead. With
        // three marks, rank 2 lights the second one and rank 4 shows "4".
        foreach (var (i, mark) in _topMarks.Index()) mark.SetActive(i + 1 == entry.Rank);
        _rank.Object.SetActive(entry.Rank > _topMarks.Length);
        _rank.Text = $"{entry.Rank}";
        // Nicknames are chosen by players, so they are escaped to be shown as text and not read as
        // markup.
        _name.Text = Markup.Escape(entry.Nickname);
        _score.Text = util.ToCurrency(entry.GameScore);
        _grade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", entry.Grade);
        _mine.SetActive(entry.UserId == Player.UserId);

        // The rank must match a reward row exactly. Without a match, "-1" goes to the parser in
        // place of a reward.
        var place = Table.Get<TableRankTierSetting>().GetRankTierRewardData(tier)?.Find(row => row.Rank == entry.Rank);
        ItemSlot.Fill(_rewards, DslUtil.ParseItemForm(place?.Reward ?? "-1"));
    }
}

/// <summary>A mission for the next league.</summary>
public sealed class RankingMissionListItem : ScrollItem
{
    private Label _desc = null!, _count = null!;
    private SceneObject _done = null!;

    public void Setup(UserMission mission)
    {
        if (Table.Get<TableRankPromoteMission>().GetData(mission.Case) is not { } row) return;
        bool isDone = util.GetRankMissionState(mission) != MissionStateType.InProgress;
        _desc.Text = util.GetMissionDesc(row);
        // A row with C_value counts as one step and shows 0 of 1 whatever the progress; this is
        // seen only until the mission is done, when the count is hidden. Others are capped at the
        // goal, so 7 of 5 shows as 5 of 5.
        _count.Text = row.C_value ? util.Progress(0, 1) : util.Progress(Math.Min(mission.Progress, row.GoalCount), row.GoalCount);
        _done.SetActive(isDone);
        _count.Object.SetActive(!isDone);
    }
}
