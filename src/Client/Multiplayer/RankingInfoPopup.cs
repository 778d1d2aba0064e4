/*
 * Lets the player browse the leagues and see the rewards of the chosen one. Setup sorts the
 * leagues, selects the player's own and calls SetTierInfo, which a click on a league row calls
 * again through the action given to that row. Both lists are filled by callbacks: the league rows
 * read tierList and curSelectTierIndex, the reward rows a list fetched for the chosen league.
 */
namespace Vantor.Client;

/// <summary>All leagues, the highest first: what moving up from each brings, and what its best players get at the season's end.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_Info_Popup")]
public sealed class RankingInfoPopup : UIBasePopup
{
    private InfiniteScroll _tierScroll = null!, _rewardScroll = null!;
    private Image _tierIconImg = null!;
    private Label _tierText = null!;
    private SceneObject _topTierObj = null!, _upgradeRoot = null!;
    private ItemSlot[] _upgradeRewards = [];

    [NotCloned] private List<RankLeagueSettingData> tierList = [];
    private int curSelectTierIndex;

    public void Setup()
    {
        // A smaller Tier is a higher league, so ascending order puts the highest first. The sorted
        // copy leaves the table's own order alone.
        tierList = [.. Table.Get<TableRankLeagueSetting>().GetRows().OrderBy(league => league.Tier)];
        int own = tierList.FindIndex(league => league.Tier == MultiPlayManager.Instance.userSeasonInfo?.Tier);
        // A player without a season, or with an unknown tier, starts at the lowest league, the
        // last in the list.
        curSelectTierIndex = own < 0 ? tierList.Count - 1 : own;
        // The callback compares with the field when a row is filled, not with its value now. That
        // is how a later choice moves the mark.
        _tierScroll.OnFill = (i, row) => ((RankingTierListItem)row).Setup(tierList[i], i == curSelectTierIndex, () => SetTierInfo(i));
        _tierScroll.InitData(tierList.Count, firstSetting: true);
        _tierScroll.SetVerticalTargetPos(curSelectTierIndex);
        SetTierInfo(curSelectTierIndex);
    }

    /// <summary>
    /// Takes a position in tierList, not a Tier number.
    /// </summary>
    public void SetTierInfo(int index)
    {
        curSelectTierIndex = index;
        // Must follow the new index, or the visible rows would be drawn with the old selection.
        _tierScroll.UpdateVisible();

        var league = tierList[index];
        _tierIconImg.SetSprite("Atlas_Common", league.Tier_Image);
        _tierText.Text = StringHelper.GetString(league.Tier_Name);

        bool isTop = Table.Get<TableRankLeagueSetting>().CheckMaxTier(league.Tier);
        _topTierObj.SetActive(isTop);
        _upgradeRoot.SetActive(!isTop);
        ItemSlot.Fill(_upgradeRewards, DslUtil.ParseItemForm(league.Promote_Reward));

        // A league without reward rows gets an empty list, so the rows of the league chosen before
        // do not stay.
        var ranks = Table.Get<TableRankTierSetting>().GetRankTierRewardData(league.Tier) ?? [];
        _rewardScroll.OnFill = (i, row) => ((RankingTierRewardListItem)row).Setup(ranks[i]);
        _rewardScroll.InitData(ranks.Count, firstSetting: true);
    }

    public void OnClickSeasonInfo()
    {
        // Without a last season, or with a rank of 0 in it, there is no result to open and a
        // notice appears instead.
        if (MultiPlayManager.Instance.userPrevSeasonInfo is not { Rank: > 0 } last)
        {
            MessageBoxConfirm.Notify("OK팝업_랭킹정보팝업_이전시즌결과없음");
            return;
        }
        UIManager.Instance.PushPopup<RankingPreSeasonResultPopup>()?.Setup(last);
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
        // Reads the mark set just above, so the order matters. If the best league and last
        // season's are the same, only the mark for the best one shows.
        _preTierObj.SetActive(!_topTierObj.ActiveSelf && race.userPrevSeasonInfo?.Tier == league.Tier);
        OnClickSelect_Event = select;
    }

    public void OnClickItem() => OnClickSelect_Event?.Invoke();
}

/// <summary>What a place in the league is worth when the season ends.</summary>
public sealed class RankingTierRewardListItem : ScrollItem
{
    private Label _rankText = null!;
    private SceneObject[] _rankerObjs = [];
    private ItemSlot[] _rewards = [];

    public void Setup(RankTierSettingData row)
    {
        foreach (var (i, mark) in _rankerObjs.Index()) mark.SetActive(i + 1 == row.Rank);
        // Ranks that have a mark of their own leave the text empty.
        _rankText.Text = row.Rank > _rankerObjs.Length ? $"{row.Rank}" : "";
        ItemSlot.Fill(_rewards, DslUtil.ParseItemForm(row.Reward));
    }
}
