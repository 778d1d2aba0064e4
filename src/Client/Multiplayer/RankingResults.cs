/*
 * Fills two popups about a league's outcome: the welcome to a first or next league, and the result
 * of the last season. Both look the leagues up by tier in the same table, where a smaller number
 * is a higher league. Each Setup copes with a missing row, the welcome by closing and the result
 * by leaving out the league's details.
 */
namespace Vantor.Client;

/// <summary>A league of one's own: the first, or the next.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_UpgradeComplete_Popup")]
public sealed class RankingTierPromoteCompletePopup : UIBasePopup
{
    private Image _icon = null!, _former = null!;
    private Label _tier = null!, _desc = null!;

    public void Setup(int tier, bool isFirst)
    {
        if (Table.Get<TableRankLeagueSetting>().GetData(tier) is not { } league)
        {
            Close();
            return;
        }
        _icon.SetSprite("Atlas_Common", league.Tier_Image);
        _tier.Text = StringHelper.GetString(league.Tier_Name);
        _desc.Text = StringHelper.GetString(isFirst ? "아웃게임_랭킹_배정_공용" : "아웃게임_랭킹_승급_공용");

        // The highest league is the first one.
        var former = isFirst ? null : Table.Get<TableRankLeagueSetting>().GetData(tier + 1, isLog: false);
        // Moving up to tier 3 shows tier 4 as the league left behind. A first league has no former
        // one, so the picture is hidden and the return below skips the animation of the change.
        _former.Object.SetActive(former != null);
        if (former == null) return;
        _former.SetSprite("Atlas_Common", former.Tier_Image);
        UIAnimation!.Play("Ranking_Popup_UpgradeComplete_Popup_change");
    }
}

/// <summary>How the last season ended.</summary>
[UIResourceKey("Prefab/Lobby/Ranking/Ranking_Popup_PreSeason_Result_Popup")]
public sealed class RankingPreSeasonResultPopup : UIBasePopup
{
    private Image _tierIconImg = null!;
    private Label _tierText = null!, _rankText = null!, _scoreText = null!, _seasonGradeText = null!, _nextSeasonTierText = null!;
    private Image _nextTierIconImg = null!, _seasonMark = null!;
    private ItemSlot[] _rewardSlots = [];

    public void Setup(UserSeasonInfo season)
    {
        ItemSlot.Fill(_rewardSlots, season.SeasonGifts());
        if (Table.Get<TableRankLeagueSetting>().GetData(season.Tier) is { } league)
        {
            _tierIconImg.SetSprite("Atlas_Common", league.Tier_Image);
            _tierText.Text = StringHelper.GetString(league.Tier_Name);
            // Reset_Tier leads from the league just finished to the one the next season starts in.
            if (Table.Get<TableRankLeagueSetting>().GetData(league.Reset_Tier) is { } next)
            {
                _nextTierIconImg.SetSprite("Atlas_Common", next.Tier_Image);
                _nextSeasonTierText.Text = StringHelper.GetString(next.Tier_Name);
            }
        }
        // Rank, score and grade come from the season itself and need no league row.
        _rankText.Text = $"{season.Rank}";
        _scoreText.Text = util.ToCurrency(season.GameScore);
        _seasonGradeText.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", season.Grade);
        _seasonMark.ShowSeason(season.SeasonId);
    }
}
