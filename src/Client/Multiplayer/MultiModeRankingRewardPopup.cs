/*
 * Lists the season rewards by rank. The popup hands the table's rows to a scroll list, which calls
 * back for each row it shows, and SeasonRewardListItem turns that row into a mark or text and its
 * gifts.
 */
namespace Vantor.Client;

/// <summary>What the places in a season are worth, apart from the gifts of each league.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_RankingReward_Popup")]
public sealed class MultiModeRankingRewardPopup : UIBasePopup
{
    private InfiniteScroll infiniteScroll = null!;

    public void Setup()
    {
        var rewardList = Table.Get<TableMultiPlayRewardSeason>().GetRows();
        // Set before InitData, so that the list has its callback when it starts to fill rows.
        infiniteScroll.OnFill = (i, row) => ((SeasonRewardListItem)row).Setup(rewardList[i]);
        infiniteScroll.InitData(rewardList.Count, firstSetting: true);
    }
}

/// <summary>A rank or a band of ranks, and its gifts.</summary>
public sealed class SeasonRewardListItem : ScrollItem
{
    private SceneObject[] _goTopRanking = [];
    private Label _textNormalRanking = null!;
    private ItemSlot[] _itemSlotList = [];

    public void Setup(MultiPlayRewardSeason row)
    {
        var (min, max, isShare) = row.GetBand();
        var unit = isShare ? StringHelper.PercentSign : "";
        // A share is never one place, even when both ends are equal: the top 1 percent may hold
        // many players.
        bool isOnePlace = min == max && !isShare;
        // Marks count from 0 and ranks from 1, so rank 1 lights mark 0. For a band all marks go
        // dark, which also clears a reused row.
        foreach (var (i, mark) in _goTopRanking.Index()) mark.SetActive(isOnePlace && i + 1 == min);

        // With 3 marks, rank 3 is shown by its mark alone, while rank 4 has none and gets its
        // number as text.
        bool isMarked = isOnePlace && min <= _goTopRanking.Length;
        if (isMarked) _textNormalRanking.Text = "";
        else _textNormalRanking.Text = min == max ? $"{min}{unit}" : StringHelper.Range($"{min}", $"{max}", unit);
        ItemSlot.Fill(_itemSlotList, row.GetRewardList().ConvertAll(cell => DslUtil.FirstItem(cell)!));
    }
}
