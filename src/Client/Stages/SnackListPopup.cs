namespace Vantor.Client;

/// <summary>What a snack is picked for, and where a gained one comes from.</summary>
public enum SnackPopupType { EventGainCook, EventRemoveCook, EventUpgradeCook, EventChangeCook, RemoveCook }

/// <summary>The snacks among which the player picks one: to take, to give away, to improve or to exchange. A tap asks
/// once more; the answer shows what came of it, and sets the list up again as long as picks are left.</summary>
[UIResourceKey("Prefab/Chapter/Snack_List_Popup")]
public sealed class SnackListPopup : UIBasePopup
{
    private const float OneLine = 310, MoreLines = 580;

    private InfiniteScroll buffListScroll = null!;
    private Box _frame = null!;
    private Label _titleText = null!, SelectDescText = null!, SelectCountText = null!;
    private SceneObject _goClose = null!;

    [NotCloned] private List<UserInstanceBuffInfo> _instanceBuffList = [];
    private SnackPopupType _popupType;
    private int _price;

    private static UIManager UI => UIManager.Instance;

    /// <summary>Opens the list, or turns the open one to its new purpose.</summary>
    public static async Task Open(SnackPopupType purpose, List<UserInstanceBuffInfo> snacks, int picks, int price = 0) =>
        (await UI.FindOrPushPopupAsync<SnackListPopup>())?.Setup(purpose, snacks, picks, price);

    /// <param name="price">badges for each snack that is thrown away at a rest place</param>
    public void Setup(SnackPopupType popupType, List<UserInstanceBuffInfo> buffList, int selectCount, int price)
    {
        _popupType = popupType;
        _instanceBuffList = buffList;
        _price = price;
        if (selectCount == 0)
        {
            Object.SetActive(false);   // that was the last one: it need not come back into sight to go
            Leave();
            return;
        }

        bool isPaid = popupType == SnackPopupType.RemoveCook;
        var word = popupType switch
        {
            SnackPopupType.EventGainCook => "획득",
            SnackPopupType.EventUpgradeCook => "강화",
            SnackPopupType.EventChangeCook => "변경",
            _ => "제거",
        };
        _titleText.Text = StringHelper.GetString($"인게임팝업_스낵{word}_타이틀");
        SelectDescText.Text = isPaid
            ? StringHelper.GetStringFormat("인게임팝업_스낵제거_안내문구_골드", price)
            : StringHelper.GetString($"인게임팝업_스낵{word}_안내문구");
        SelectCountText.Text = StringHelper.GetStringFormat($"인게임팝업_스낵{word}_카운트", selectCount);

        // What an event has begun must be done.
        ExitOnBack = isPaid;
        _goClose.SetActive(isPaid);

        buffListScroll.OnFill = OnFillItem;
        buffListScroll.InitData(buffList.Count, firstSetting: true);
        _frame.Height = buffList.Count <= buffListScroll.GridItemCount ? OneLine : MoreLines;

        bool canBeEmpty = popupType == SnackPopupType.EventGainCook;
        if (buffList.Count == 0 && !canBeEmpty) MessageBoxConfirm.Notify($"인게임팝업_스낵{word}_체크", Leave);
    }

    private void Leave()
    {
        NetworkManager.Instance.isNext = true;
        if (_popupType == SnackPopupType.RemoveCook) UI.Find<RestPopup>()?.CloseRestPlace();
        else _ = Finish();
        Close();

        static async Task Finish() => (await EventPopup.FindOrOpen())?.FinishEvent();
    }

    public void OnFillItem(int index, ScrollItem item) =>
        ((SnackInfo)item).SetUp(index, Row(_instanceBuffList[index]), OnClickRow, isSilhoutte: false, isEffect: true);

    private static InstanceBuffData Row(UserInstanceBuffInfo snack) => snack.GetSnackData() ?? new();

    private void OnClickRow(int index)
    {
        bool isPaid = _popupType == SnackPopupType.RemoveCook;
        if (isPaid && !util.CheckIngameBadge(_price, showMessage: true)) return;
        _ = Ask(_instanceBuffList[index]);
    }

    private async Task Ask(UserInstanceBuffInfo snack)
    {
        switch (_popupType)
        {
            case SnackPopupType.EventUpgradeCook:
                (await UI.PushPopupAsync<SnackReinforcePopup>())?.Setup(Row(snack), Confirm);
                break;
            case SnackPopupType.EventChangeCook:
                (await UI.PushPopupAsync<SnackChangePopup>())?.Setup(Row(snack), Confirm);
                break;
            default:
                (await UI.PushPopupAsync<SnackAcquisitionRemovePopup>())?.Setup(_popupType, snack, Confirm);
                break;
        }

        void Confirm() => Send(snack.index);
    }

    private void Send(int index)
    {
        (string Path, RequestHeader Message) request = _popupType switch
        {
            SnackPopupType.EventGainCook => ("ingame/event-gain-cook", new EventGainCook { selectIndex = index }),
            SnackPopupType.EventRemoveCook => ("ingame/event-remove-cook", new EventRemoveCook { selectItemIndex = index }),
            SnackPopupType.EventUpgradeCook => ("ingame/event-upgrade-cook", new EventUpgradeCook { selectItemIndex = index }),
            SnackPopupType.EventChangeCook => ("ingame/event-change-cook", new EventChangeCook { selectItemIndex = index }),
            _ => ("ingame/remove-cook", new RemoveCook { selectItemIndex = index }),
        };
        NetworkManager.Instance.Request(request.Path, request.Message);
    }

    public void OnClickBack()
    {
        UI.Find<RestPopup>()?.CloseRestPlace();
        UI.Find<EventPopup>()?.FinishEvent();
        Close();
    }
}
