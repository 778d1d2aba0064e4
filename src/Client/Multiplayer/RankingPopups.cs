/*
 * Shows the league screens of the multiplayer mode: the standings with their missions, the table
 * of leagues, the welcome to a league, last season's result and the season's rewards. Each popup
 * is filled by its Setup. Those with lists give InfiniteScroll a callback that casts the row to
 * its item type and passes it the data at that index. From the standings a click opens the table
 * of leagues, and from there last season's result. Season, missions and the question whether a
 * league is new are shared through MultiPlayManager, so they must be up to date there before a
 * popup is filled.
 */
namespace Vantor.Client;

/// <summary>The player's league: everybody in the group, the points towards the next league, and what that one asks for.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup")]
public sealed class RankingFullPopup : UIBasePopup
{
    private Image _tierIconImg = null!, _progress = null!;
    private Label _tierText = null!, _sectionText = null!, _progressText = null!, _hint = null!, _snsFirstRewardText = null!;
    private InfiniteScroll _rankScroll = null!, _upgradeScroll = null!;
    private RankingListItem _myRank = null!;
    private SceneObject _empty = null!, _content = null!, _promoteBtn = null!, _missionRefresh = null!, _snsFirstReward = null!, _upgradeRewardRoot = null!;
    private ItemSlot _upgradeReward = null!;
    private TimeTracker _timeText = null!;

    private const string ShareId = "ranking";

    private static MultiPlayManager Race => MultiPlayManager.Instance;
    /// <summary>
    /// Null without a season or without a row for its tier. Each read looks it up again, so nothing
    /// here goes stale after a promotion.
    /// </summary>
    private static RankLeagueSettingData? League => Race.userSeasonInfo is { } season ? Table.Get<TableRankLeagueSetting>().GetData(season.Tier, false) : null;

    /// <summary>
    /// The league comes from Race.userSeasonInfo, but group, points and rows from the arguments, so
    /// both must describe the same season.
    /// </summary>
    public void Setup(UserSeasonInfo season, List<RankingEntry> rankings)
    {
        // Sent ahead of the league check, since last season's result is due even to a player who
        // has no league now.
        if (Race.userPrevSeasonInfo is { Rewarded: false } last) NetworkManager.Instance.Request("multi/multiplay-season-result", new MultiplaySeasonResult { SeasonId = last.SeasonId });
        _snsFirstReward.SetActive(!ShareController.IsRewarded(ShareId));
        _snsFirstRewardText.Text = $"{Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SNS_SHARE_REWARD)}";
        var league = League;
        // Needs both a table row and at least one entry. Otherwise the empty view is shown and the
        // rest of the method, missions and welcome included, is skipped.
        bool hasLeague = league != null && rankings.Count > 0;
        _empty.SetActive(!hasLeague);
        _content.SetActive(hasLeague);
        if (!hasLeague) return;

        _tierIconImg.SetSprite("Atlas_Common", league!.Tier_Image);
        _tierText.Text = StringHelper.GetString(league.Tier_Name);
        // Group 1 is shown as 101.
        _sectionText.Text = $"{season.Group + 100}";
        (_progressText.Text, _progress.Fill) = Points(season, league);

        // Counts down to the end of the season passed in. If the table has no row for it, the
        // timer is left untouched.
        if (Table.Get<TableCommonMultiPlayInfo>().GetData(season.SeasonId) is { } row) _timeText.SetTargetTimeUtc(row.SeasonEndTime);

        // Each row gets the season's tier besides its entry, because the reward for a rank differs
        // from league to league.
        _rankScroll.OnFill = (i, item) => ((RankingListItem)item).Setup(rankings[i], season.Tier);
        _rankScroll.InitData(rankings.Count, true);
        // Found by user id and shown apart from the list. A player missing from the entries leaves
        // this row as it was.
        if (rankings.Find(entry => entry.UserId == Player.UserId) is { } own) _myRank.Setup(own, season.Tier);
        SetMissions();
        // Started without waiting, so the standings are complete before the welcome is read.
        if (Race.IsFirstChangeTier) _ = Welcome(season.Tier);
    }

    /// <summary>The points towards the next league, and the share of a bar that they fill.</summary>
    public static (string, float) Points(UserSeasonInfo season, RankLeagueSettingData league) =>
        Table.Get<TableRankLeagueSetting>().CheckMaxTier(season.Tier) ? ("Max", 1) : ($"{season.LP}/{league.Promote_LP}", Math.Min(1, (float)season.LP / league.Promote_LP));

    /// <summary>The league is new until its welcome is read, or the standings are left.</summary>
    private static async Task Welcome(int tier)
    {
        // If the popup does not open, the league stays new here, and OnPop marks it as seen later.
        if (await UIManager.Instance.PushPopupAsync<RankingTierPromoteCompletePopup>() is not { } welcome) return;
        // Attached before Setup, which may close the popup straight away when the tier is unknown.
        welcome.OnCloseEvent = Race.SeeLeague;
        welcome.Setup(tier, true);
    }

    /// <summary>
    /// Covers the case where the player leaves without having read a welcome.
    /// </summary>
    public override void OnPop() { base.OnPop(); Race.SeeLeague(); }

    /// <summary>
    /// Works from the shared state alone, so it can be repeated without a new Setup. The mission
    /// list needs both promotion points and missions; the hint takes its place whenever one of them
    /// is missing.
    /// </summary>
    public void SetMissions()
    {
        var missions = Race.rankMissions;
        // Without a season both values are false, which leads to the hint about moving up and to
        // the reward, not to the text for the highest league.
        bool isTop = Race.userSeasonInfo is { } season && Table.Get<TableRankLeagueSetting>().CheckMaxTier(season.Tier), hasPoints = Race.userSeasonInfo?.HasPromotionPoints() == true;
        _hint.Object.SetActive(!hasPoints || missions.Count == 0);
        _hint.Text = StringHelper.GetString(isTop ? "랭킹_최고리그" : "랭킹_승급안내");
        _upgradeScroll.Object.SetActive(hasPoints && missions.Count > 0);
        // The reward is shown while points are still missing. The highest league has nowhere to
        // move up to and hides it.
        _upgradeRewardRoot.SetActive(!hasPoints && !isTop);
        if (DslUtil.FirstItem(League?.Promote_Reward) is { } promotion) _upgradeReward.SetItem(promotion);
        _promoteBtn.SetActive(Race.IsPossiblePromoteTier());
        // Reads the promote button's state, so it has to come after the line that sets it. New
        // missions are offered only while the list is shown, the player cannot move up yet and the
        // league names a price.
        _missionRefresh.SetActive(hasPoints && missions.Count > 0 && !_promoteBtn.ActiveSelf && League?.Promote_Mission_Reset_Price is { Length: > 0 });
        // The list's own visibility, set above, decides: a hidden list is not filled.
        if (!_upgradeScroll.Object.ActiveSelf) return;
        _upgradeScroll.OnFill = (i, row) => ((RankingMissionListItem)row).Setup(missions[i]);
        _upgradeScroll.InitData(missions.Count, true);
    }

    public void OnClickPromote() => NetworkManager.Instance.Request("multi/multiplay-move-next-tier", new MultiplayMoveNextTier());

    public void OnClickRefreshPromoteMission()
    {
        // The price is parsed first, as the check for enough items needs it. With no price or too
        // few items no dialog opens.
        if (DslUtil.FirstItem(League?.Promote_Mission_Reset_Price) is not { } price || !util.EnoughItems([price], util.MessageType.Box)) return;
        // The reset is requested only by the dialog's callback, after the player has agreed to the
        // price.
        UIManager.Instance.PushPopup<MessageBoxCurrency>()?.Setup(MessageBoxType.OkCancel, MessageBoxPurpose.Buy, price, StringHelper.GetString("랭킹_승급미션재설정_팝업내용"),
            () => NetworkManager.Instance.Request("multi/multiplay-reset-rank-mission", new MultiplayResetRankMission()));
    }

    public void OnClickMultiMode()
    {
        Close();
        _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Multi);
    }

    public override void OnPush() { base.OnPush(); Data.ReqEnterUIGuideMission("랭킹"); }

    /// <summary>
    /// The reward mark goes as soon as the share calls back, without filling the popup again.
    /// </summary>
    public void OnClickShare() => UIManager.Instance.ShareController.Share(this, ShareId, () => _snsFirstReward.SetActive(false));
    public void OnClickInfo() => _ = Open();
    /// <summary>
    /// Setup runs only once the popup has loaded, and not at all if none was opened.
    /// </summary>
    private static async Task Open() => (await UIManager.Instance.PushPopupAsync<RankingInfoPopup>())?.Setup();
}

/// <summary>One player of the group, and what the place is worth at the season's end.</summary>
public sealed class RankingListItem : ScrollItem
{
    private Image _face = null!;
    private Label _rank = null!, _name = null!, _grade = null!, _score = null!;
    private SceneObject _mine = null!;
    private SceneObject[] _topMarks = [];
    private ItemSlot _reward = null!;

    /// <summary>
    /// Serves the rows of the list as well as the player's own row, so it must not rely on a
    /// position in the list.
    /// </summary>
    public void Setup(RankingEntry entry, int tier)
    {
        _face.SetSprite("Atlas_CharacterThumbnail", RacerLook.Face(entry.SkinId));
        // Marks count from 0 and ranks from 1. With three marks, rank 1 lights the first, and rank
        // 5 lights none and shows its number.
        foreach (var (i, mark) in _topMarks.Index()) mark.SetActive(i + 1 == entry.Rank);
        _rank.Object.SetActive(entry.Rank > _topMarks.Length);
        (_rank.Text, _name.Text, _score.Text) = ($"{entry.Rank}", Markup.Escape(entry.Nickname), util.ToCurrency(entry.GameScore));
        _grade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", entry.Grade);
        _mine.SetActive(entry.UserId == Player.UserId);
        // Goes from tier to reward rows, then to the row with exactly this rank, then to its first
        // item. Any step that finds nothing yields null, and the slot is hidden.
        var reward = DslUtil.FirstItem(Table.Get<TableRankTierSetting>().GetRankTierRewardData(tier)?.Find(row => row.Rank == entry.Rank)?.Reward);
        _reward.Object.SetActive(reward != null);
        if (reward != null) _reward.SetItem(reward);
    }
}

/// <summary>A mission for the next league.</summary>
public sealed class RankingMissionListItem : ScrollItem
{
    private Label _desc = null!, _count = null!;
    private SceneObject _done = null!;

    public void Setup(UserMission mission)
    {
        // A mission is tied to its table row by Case. Without a row there is neither text nor
        // goal, so the item is left as it is.
        if (Table.Get<TableRankPromoteMission>().GetData(mission.Case) is not { } row) return;
        // Any state other than in progress counts as done, whether or not a reward was taken.
        bool isDone = util.GetRankMissionState(mission) != MissionStateType.InProgress;
        _desc.Text = util.GetMissionDesc(row);
        // Progress may pass the goal, so it is capped: 12 of 10 reads "10/10".
        _count.Text = $"{Math.Min(mission.Progress, row.GoalCount)}/{row.GoalCount}";
        _done.SetActive(isDone);
        _count.Object.SetActive(!isDone);
    }
}

/// <summary>All leagues, the highest first: what moving up from each brings, and what its best players get at the season's end.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_Info_Popup")]
public sealed class RankingInfoPopup : UIBasePopup
{
    private InfiniteScroll _tierScroll = null!, _rewardScroll = null!;
    private Image _tierIconImg = null!;
    private Label _tierText = null!;
    private SceneObject _topTierObj = null!, _upgradeRoot = null!;
    private ItemSlot _upgradeReward = null!;

    [NotCloned] private List<RankLeagueSettingData> tierList = [];
    private int curSelectTierIndex;

    public void Setup()
    {
        // The smallest Tier is the highest league and comes first. This order fixes what an index
        // means in the methods below.
        tierList = [.. Table.Get<TableRankLeagueSetting>().GetRows().OrderBy(league => league.Tier)];
        int own = tierList.FindIndex(league => league.Tier == MultiPlayManager.Instance.userSeasonInfo?.Tier);
        // FindIndex gives -1 when the player has no league, and the last entry, the lowest league,
        // is chosen instead.
        curSelectTierIndex = own < 0 ? tierList.Count - 1 : own;
        // The comparison runs when a row is filled, so it sees the current selection. The click
        // action keeps the index of its own row.
        _tierScroll.OnFill = (i, row) => ((RankingTierListItem)row).Setup(tierList[i], i == curSelectTierIndex, () => SetTierInfo(i));
        _tierScroll.InitData(tierList.Count, true);
        SetTierInfo(curSelectTierIndex);
    }

    /// <summary>
    /// Runs for the first selection and for each click on a league. The index refers to the sorted
    /// tierList.
    /// </summary>
    public void SetTierInfo(int index)
    {
        curSelectTierIndex = index;
        // Redraws the league rows so that the selection mark moves; the index has to be stored
        // before this.
        _tierScroll.UpdateVisible();
        var league = tierList[index];
        _tierIconImg.SetSprite("Atlas_Common", league.Tier_Image);
        _tierText.Text = StringHelper.GetString(league.Tier_Name);
        bool isTop = Table.Get<TableRankLeagueSetting>().CheckMaxTier(league.Tier);
        _topTierObj.SetActive(isTop);
        _upgradeRoot.SetActive(!isTop);
        if (DslUtil.FirstItem(league.Promote_Reward) is { } promotion) _upgradeReward.SetItem(promotion);
        // An empty list stands in for missing rewards, so the count is 0 and the former league's
        // rows do not remain.
        var ranks = Table.Get<TableRankTierSetting>().GetRankTierRewardData(league.Tier) ?? [];
        _rewardScroll.OnFill = (i, row) => ((RankingTierRewardListItem)row).Setup(ranks[i]);
        _rewardScroll.InitData(ranks.Count, true);
    }

    public void OnClickSeasonInfo()
    {
        // A rank above 0 is needed: a season without a place has no result to show.
        if (MultiPlayManager.Instance.userPrevSeasonInfo is { Rank: > 0 } last) UIManager.Instance.PushPopup<RankingPreSeasonResultPopup>()?.Setup(last);
        else MessageBoxConfirm.Notify("OK팝업_랭킹정보팝업_이전시즌결과없음");
    }
}

/// <summary>A league to choose. The best one reached is marked, and that of the last season.</summary>
public sealed class RankingTierListItem : ScrollItem
{
    private Image _iconImg = null!;
    private Label _tierText = null!;
    private SceneObject _selectObj = null!, _topTierObj = null!, _preTierObj = null!;
    [NotCloned] private Action? OnClickSelect_Event;

    public void Setup(RankLeagueSettingData league, bool isSelected, Action select)
    {
        var race = MultiPlayManager.Instance;
        _iconImg.SetSprite("Atlas_Common", league.Tier_Image);
        _tierText.Text = StringHelper.GetString(league.Tier_Name);
        _selectObj.SetActive(isSelected);
        _topTierObj.SetActive(race.GetMaxTier() == league.Tier);
        // Depends on the line above. The mark for the best league wins when last season's league
        // is the same one.
        _preTierObj.SetActive(!_topTierObj.ActiveSelf && race.userPrevSeasonInfo?.Tier == league.Tier);
        // Replaced on each Setup, so a row used again for another league calls the action of that
        // league.
        OnClickSelect_Event = select;
    }

    public void OnClickItem() => OnClickSelect_Event?.Invoke();
}

/// <summary>What a place in the league is worth when the season ends.</summary>
public sealed class RankingTierRewardListItem : ScrollItem
{
    private Label _rankText = null!;
    private SceneObject[] _rankerObjs = [];
    private ItemSlot _reward = null!;

    /// <summary>
    /// The first places show a mark and no text. With three marks, rank 3 lights the third and rank
    /// 4 writes "4".
    /// </summary>
    public void Setup(RankTierSettingData row)
    {
        foreach (var (i, mark) in _rankerObjs.Index()) mark.SetActive(i + 1 == row.Rank);
        _rankText.Text = row.Rank > _rankerObjs.Length ? $"{row.Rank}" : "";
        if (DslUtil.FirstItem(row.Reward) is { } reward) _reward.SetItem(reward);
    }
}

/// <summary>A league of one's own: the first, or the next.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_UpgradeComplete_Popup")]
public sealed class RankingTierPromoteCompletePopup : UIBasePopup
{
    private Image _icon = null!;
    private Label _tier = null!, _desc = null!;

    public void Setup(int tier, bool isFirst)
    {
        // There is nothing to welcome to without a league row, so the popup closes before any text
        // is set or sound played.
        if (Table.Get<TableRankLeagueSetting>().GetData(tier) is not { } league) { Close(); return; }
        _icon.SetSprite("Atlas_Common", league.Tier_Image);
        _tier.Text = StringHelper.GetString(league.Tier_Name);
        _desc.Text = StringHelper.GetString(isFirst ? "아웃게임_랭킹_배정_공용" : "아웃게임_랭킹_승급_공용");
        SoundManager.Instance.PlayFx("FX_Badge_Get.wav");
    }
}

/// <summary>How the last season ended.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_PreSeason_Result_Popup")]
public sealed class RankingPreSeasonResultPopup : UIBasePopup
{
    private Image _tierIconImg = null!;
    private Label _tierText = null!, _rankText = null!, _scoreText = null!, _nextSeasonTierText = null!;
    private Image _nextTierIconImg = null!;
    private ItemSlot[] _rewardSlots = [];

    public void Setup(UserSeasonInfo season)
    {
        ItemSlot.Fill(_rewardSlots, season.SeasonGifts());
        if (Table.Get<TableRankLeagueSetting>().GetData(season.Tier) is { } league)
        {
            _tierIconImg.SetSprite("Atlas_Common", league.Tier_Image);
            _tierText.Text = StringHelper.GetString(league.Tier_Name);
            // The league row itself names the tier in which the next season starts. Rank and score
            // are set outside these checks, so they appear even if a league is missing.
            if (Table.Get<TableRankLeagueSetting>().GetData(league.Reset_Tier) is { } next)
            {
                _nextTierIconImg.SetSprite("Atlas_Common", next.Tier_Image);
                _nextSeasonTierText.Text = StringHelper.GetString(next.Tier_Name);
            }
        }
        (_rankText.Text, _scoreText.Text) = ($"{season.Rank}", util.ToCurrency(season.GameScore));
    }
}

/// <summary>What the places in a season are worth, apart from the gifts of each league.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_RankingReward_Popup")]
public sealed class MultiModeRankingRewardPopup : UIBasePopup
{
    private InfiniteScroll infiniteScroll = null!;

    public void Setup()
    {
        var rewardList = Table.Get<TableMultiPlayRewardSeason>().GetRows();
        // The callback keeps the table's rows and their order, one row for each rank or band.
        infiniteScroll.OnFill = (i, row) => ((SeasonRewardListItem)row).Setup(rewardList[i]);
        infiniteScroll.InitData(rewardList.Count, true);
    }
}

/// <summary>A rank or a band of ranks, and its gifts.</summary>
public sealed class SeasonRewardListItem : ScrollItem
{
    private SceneObject[] _goTopRanking = [];
    private Label _textNormalRanking = null!;
    private ItemSlot[] _itemSlotList = [];

    /// <summary>
    /// Takes a band with its lower and upper end and a flag for shares, in which case the percent
    /// sign follows the numbers.
    /// </summary>
    public void Setup(MultiPlayRewardSeason row)
    {
        var (min, max, isShare) = row.GetBand();
        var unit = isShare ? StringHelper.PercentSign : "";
        // Only a single rank can have a mark: a band lights none, and neither does a share,
        // although a share of 1 would match the first mark by number.
        foreach (var (i, mark) in _goTopRanking.Index()) mark.SetActive(min == max && !isShare && i + 1 == min);
        // With three marks, 4 to 10 reads "4~10", a lone 5 reads "5" and a lone 2 stays empty
        // because its mark shows. As shares, 10 to 20 carries the sign on both numbers, and a lone
        // 10 is written out with it.
        _textNormalRanking.Text = min != max ? $"{min}{unit}~{max}{unit}" : isShare || min > _goTopRanking.Length ? $"{min}{unit}" : "";
        // One entry for each cell, in the order of the cells, with just the first item of each.
        ItemSlot.Fill(_itemSlotList, row.GetRewardList().ConvertAll(cell => DslUtil.FirstItem(cell)!));
    }
}
