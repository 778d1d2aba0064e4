/*
 * Sends the player to the store page and closes, even without a table row; declining is confirmed
 * first.
 */
namespace Vantor.Client;

/// <summary>Asks for a word in the store.</summary>
[UIResourceKey("Prefab/Common/Common_Review_Popup")]
public sealed class ReviewPopup : UIBasePopup
{
    public void OnClickPopupBtn()
    {
        if (Table.Get<TableReviewPopupSettingData>().GetReviewPopupData() is { } row) WebPages.Visit(row.Android);
        Close();
    }

    public void OnClickClose() => MessageBoxConfirm.Ask("YN_리뷰팝업_닫기확인", Close);
}
