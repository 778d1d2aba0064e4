/*
 * Opens the client's dialogs, notices, reward pages and curtain one at a time, with fixed sample
 * values. A sample asks UIManager for its popup and, where that needs data, calls Setup only if a
 * popup came back. Buttons get callbacks made by Answer, which write into one shared label, so the
 * label holds the last answer. The samples that take time are coroutines handed to Run.
 * GalleryCover is a full page with a question of its own.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A page of the gallery: every dialog and notice, and what was answered last.</summary>
public sealed class GalleryDialogs : Component
{
    private Label _answer = null!;

    private static UIManager UI => UIManager.Instance;

    /// <summary>What a button of a dialog does here: it tells that it was clicked.</summary>
    private Action Answer(string text) => () => _answer.Text = text;

    private static ItemForm Item(Define.ITEM_TYPE type, string id, long count) =>
        new() { itemType = type, itemId = id, itemValue = count };

    public void Ask() => UI.PushPopup<MessageBoxConfirm>()?
        .Setup(MessageBoxType.OkCancel, "YN_리뷰팝업_닫기확인", Answer("yes"), Answer("no"));

    public void Notify() => MessageBoxConfirm.Notify("리뷰팝업_내용", Answer("read"));

    public void NotifyEarly() => UI.PushPopup<MessageBoxConfirm_NoSound>()?
        .Setup(MessageBoxType.Ok, "리뷰팝업_내용", Answer("read early"));

    /// <summary>
    /// The number is cast to MessageBoxPurpose unchecked, so a value that the enum doesn't name is
    /// passed on as it is.
    /// </summary>
    public void AskPrice(int purpose)
    {
        var price = Item(Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", 1200);
        // This box is given the finished text, while MessageBoxConfirm above is given the key of
        // it.
        var question = StringHelper.GetString("리뷰팝업_내용");
        UI.PushPopup<MessageBoxCurrency>()?.Setup(
            MessageBoxType.OkCancel, (MessageBoxPurpose)purpose, price, question,
            Answer("paid"), Answer("kept"), Answer("shop"));
    }

    public void Toast(bool good) => UI.PushOverlay<MessageBoxToast>()?.Setup("토스트_옵션팝업_유저ID_복사", good);
    public void AskReview() => UI.PushPopup<ReviewPopup>();

    public void ShowCard()
    {
        // First throws when no row has a semicolon in its Symbol, so the table must keep at least
        // one such card.
        var card = Table.Get<TableSkill>().GetRows().First(row => row.Symbol.Contains(';'));
        UI.PushPopup<CommonCardPopup>()?.Setup(card.Id, CardSettingOption.None, isSymbol: true);
    }

    public void LightLamp() => UI.PushPopup<LampPopup>()?.Setup(lamps: 3);
    public void Cover() => UI.Push<GalleryCover>();

    public void Reward()
    {
        // The first and the last row are used below, so the table may not be empty.
        var gear = Table.Get<TableEquipment>().GetRows();
        var gem = Table.Get<TableEquipmentGem>().GetRowByIndex(0);
        var result = new ItemResult
        {
            RewardList =
            [
                Item(Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", 1200),
                Item(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 50),
                Item(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, gear[0].Id, 1),
                Item(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, gear[^1].Id, 1),
                Item(Define.ITEM_TYPE.ITEM_TYPE_GEM, gem.Id, 1),
            ],
        };
        var bonus = new ItemResult { RewardList = [Item(Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", 300)] };
        UI.PushPopup<CommonRewardPopup>()?.Setup(result, Answer("taken"), bonus);
    }

    /// <summary>Something of each grade, the best first, and the sure reward at the end.</summary>
    public void OpenBox()
    {
        // DistinctBy keeps one row for each grade, and only then are they sorted from high to low.
        // Nothing runs until the list is built for Open.
        var best = Table.Get<TableEquipment>().GetRows()
            .Where(row => row.Grade <= EquipmentGrade.Ultimate)
            .DistinctBy(row => row.Grade)
            .OrderByDescending(row => row.Grade)
            .Select(row => row.Id);
        // Appended after the sorting, so the spear stays last whatever its grade is.
        var things = best.Append("sun_spear").Select(id => Item(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, id, 1));
        _ = ShopGachaPopup.Open("treasure_1", new() { RewardList = [.. things] });
    }

    /// <summary>An answer of the server that takes its time.</summary>
    public void AwaitAnswer() => Run(Answered());

    private IEnumerator Answered()
    {
        // The using covers only this wait: the lock is released after two seconds, before the
        // label changes.
        using (ScreenLocks.Instance.Hold(ScreenLock.Packet, this)) yield return Wait.Seconds(2);
        _answer.Text = "answered";
    }

    /// <summary>The curtain between scenes.</summary>
    public void Curtain() => Run(UpAndDown());

    private static IEnumerator UpAndDown()
    {
        // Without a curtain there is nothing to fade, so the coroutine ends here.
        if (UI.PushOverlay<CommonLoadingPopup>() is not { } curtain) yield break;
        yield return curtain.PlayFadeIn();
        yield return Wait.Seconds(1);
        yield return curtain.PlayFadeOut();
    }
}

/// <summary>A page that covers whatever was open before.</summary>
[UIResourceKey("Prefab/Gallery/Cover")]
public sealed class GalleryCover : UIBasePage
{
    /// <summary>
    /// Close is handed over as the callback, not called, so the page stays open while the question
    /// is shown.
    /// </summary>
    public void Ask() => MessageBoxConfirm.Ask("YN_리뷰팝업_닫기확인", Close);
}
