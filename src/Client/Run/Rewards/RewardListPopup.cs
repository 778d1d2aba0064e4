using System.Text.Json;

namespace Vantor.Client;

/// <summary>What a won battle gives. Each row is taken or passed over; then the way goes on. The server decides what is offered and keeps what was taken.</summary>
[UIResourceKey("Prefab/Battle/Battle_StageClear_Popup")]
public sealed class RewardListPopup : UIBasePopup
{
    public sealed record RewardListData(int index, RewardTypes rewardType, JsonElement parameters);

    /// <summary>The rows stand in this order.</summary>
    private static readonly RewardTypes[] Kinds = [RewardTypes.Badge, RewardTypes.InstanceBuff, RewardTypes.EquipmentCard, RewardTypes.Card, RewardTypes.RemoveCard, RewardTypes.MedicalKit];

    private const float RowPitch = 92, Around = 156, MostRows = 4.6f;

    private InfiniteScroll infiniteScroll = null!;
    private Box _frame = null!;
    private SceneObject _goNextButton = null!, _normalBtn = null!, _badgeBtn = null!;
    private Label _price = null!;

    [NotCloned] private List<RewardListData> _RewardListDatas = [];
    [NotCloned] private bool[] _RewardTypeCheckList = [];   // taken, passed over or opened
    [NotCloned] private List<string> _cardList = [];
    /// <summary>The player goes on.</summary>
    private bool isMove;
    private static NetworkManager Network => NetworkManager.Instance;

    public void Setup(LocalResponse.ClearStageIngame response)
    {
        isMove = false;
        ShowPrice(false);
        _price.Text = $"{TheRun.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice)}";
        _cardList = response.RewardList.GetValueOrDefault(RewardTypes.Card)?.ConvertAll(id => id.ToString()) ?? [];
        _RewardListDatas = [.. Kinds.Where(kind => response.RewardList.GetValueOrDefault(kind) is { Count: > 0 }).Select((kind, i) => new RewardListData(i, kind, response.RewardList[kind][0]))];
        _RewardTypeCheckList = [.. _RewardListDatas.Select(row => IsReceived(row.rewardType))];
        _frame.Height = Around + RowPitch * Math.Clamp(_RewardListDatas.Count, 2, MostRows);
        infiniteScroll.OnFill = (i, item) => Show((RewardListItem)item, _RewardListDatas[i]);
        infiniteScroll.InitData(_RewardListDatas.Count, true);
        RefreshNext();
        Tutorial_23_BattleClear.Offer(response);
        // Where a card is all that is left to choose, the cards come at once.
        if (_RewardListDatas.Where(row => !IsReceived(row.rewardType)).ToList() is [{ rewardType: RewardTypes.Card }]) { Object.GetOrAdd<Group>().Alpha = 0; Run(CardsAtOnce()); }
    }

    private System.Collections.IEnumerator CardsAtOnce() { yield return Wait.Seconds(.4); OnClickCardReward(); }

    private static bool IsReceived(RewardTypes kind) => kind switch
    {
        RewardTypes.Badge => true,   // the battle has claimed them already
        RewardTypes.InstanceBuff => TheRun.ReceiveRewInstanceBuff,
        RewardTypes.EquipmentCard => TheRun.ReceiveRewEquipmentCard,
        RewardTypes.Card => TheRun.ReceiveRewCard,
        RewardTypes.RemoveCard => TheRun.ReceiveRewRemoveCard,
        _ => TheRun.ReceiveRewMedicalKit,
    };

    private void Show(RewardListItem item, RewardListData row)
    {
        (Action? take, Action? skip) = row.rewardType switch
        {
            RewardTypes.InstanceBuff => (OnClickInstanceBuffReward, null),
            RewardTypes.EquipmentCard => (OnClickEquipmentCardReward, OnClickEquipmentCardSkip),
            RewardTypes.Card => (OnClickCardReward, null),
            RewardTypes.RemoveCard => (OnClickCardRemoveReward, OnClickRemoveCardSkip),
            RewardTypes.MedicalKit => (OnClickMedicalKitReward, null),
            _ => ((Action?)null, (Action?)null),
        };
        item.SetUp(row, this, take, IsReceived(row.rewardType), skip);
    }

    private RewardListItem? Row(RewardTypes kind) => infiniteScroll.GetScrollItems().Cast<RewardListItem>().FirstOrDefault(item => item.Object.ActiveSelf && item._rewardType == kind);

    // ---- what is done ----

    public bool IsActiveNextBtn => _RewardTypeCheckList.Length > 0 && _RewardTypeCheckList.All(done => done);
    private void RefreshNext() => _goNextButton.SetActive(IsActiveNextBtn || _RewardListDatas.Count == 0);   // nobody is kept before an empty list

    private void Done(RewardTypes kind)
    {
        int i = _RewardListDatas.FindIndex(row => row.rewardType == kind);
        if (i >= 0) _RewardTypeCheckList[i] = true;
        RefreshNext();
    }

    /// <summary>The row was opened: it can be looked at again, and no longer keeps the player here.</summary>
    private void Open(RewardTypes kind) { Row(kind)?.ShowOpened(); Done(kind); }

    /// <summary>A reward was taken, or passed over.</summary>
    public void RefreshReward(RewardTypes type, bool isSkip)
    {
        if (!Kinds.Contains(type)) { Log.Info("로직 확인"); return; }
        if (!isSkip)
        {
            SetReceived(type);
            Row(type)?.RefreshRewardItem();
            if (type == RewardTypes.Card) ShowPrice(false);
        }
        Done(type);
        if (IsActiveNextBtn && type == RewardTypes.Card) OnClickBack();   // nothing is left to choose: the road appears
    }

    // Rows that scroll out of sight come back as they were.
    private static void SetReceived(RewardTypes type)
    {
        switch (type)
        {
            case RewardTypes.InstanceBuff: TheRun.ReceiveRewInstanceBuff = true; break;
            case RewardTypes.EquipmentCard: TheRun.ReceiveRewEquipmentCard = true; break;
            case RewardTypes.Card: TheRun.ReceiveRewCard = true; break;
            case RewardTypes.RemoveCard: TheRun.ReceiveRewRemoveCard = true; break;
            case RewardTypes.MedicalKit: TheRun.ReceiveRewMedicalKit = true; break;
        }
    }

    /// <summary>Whether going on costs badges, because no card was taken.</summary>
    public void ShowPrice(bool on) { _normalBtn.SetActive(!on); _badgeBtn.SetActive(on); }

    // ---- taking ----

    public void OnClickInstanceBuffReward() => Network.Request("ingame/reward-instance-buff", new RewardInstanceBuff());

    public void OnClickCardReward() => _ = ShowCards();

    private async Task ShowCards()
    {
        var popup = UIManager.Instance.FindPopup<RewardCardPopup>() ?? await UIManager.Instance.PushPopupAsync<RewardCardPopup>();
        Open(RewardTypes.Card);
        ShowPrice(TheRun.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice) > 0 && TheRun.CardRewardSkipCount > 0);
        popup?.SetUp(_cardList);
        popup?.ShowSpoils(_RewardListDatas.Find(row => row.rewardType == RewardTypes.Badge) is { } badge ? BattleAmounts.Number(badge.parameters.ToString()) : 0);
    }

    public void OnClickEquipmentCardReward() => _ = ShowEquipment();

    private async Task ShowEquipment()
    {
        (await UIManager.Instance.PushPopupAsync<ChapterEquipmentCardSelectPopup>())?.Setup([.. TheRun.EquipmentCardGet ?? []]);
        Open(RewardTypes.EquipmentCard);
    }

    public void OnClickCardRemoveReward() => _ = ShowDeck();

    private async Task ShowDeck()
    {
        Open(RewardTypes.RemoveCard);
        (UIManager.Instance.FindPopup<EventCardListPopup>() ?? await UIManager.Instance.PushPopupAsync<EventCardListPopup>())?.Setup(EventCardPopupType.RemoveCard, TheRun.GetRemovableCards(), 1, null);
    }

    public void OnClickEquipmentCardSkip() => Open(RewardTypes.EquipmentCard);
    public void OnClickRemoveCardSkip() => Open(RewardTypes.RemoveCard);

    public void OnClickMedicalKitReward()
    {
        Open(RewardTypes.MedicalKit);
        if (_RewardListDatas.Find(row => row.rewardType == RewardTypes.MedicalKit) is not { } kit) { Log.Error("Wrong Data!!"); return; }
        int heal = (Table.Get<TableMedicalKitSetting>().GetMedicalKitSetting(BattleAmounts.Number(kit.parameters.ToString()))?.Value ?? 0) * TheRun.MaxHP / 100;
        UIManager.Instance.PushPopup<MessageBoxConfirm>()?.SetupParamMsg(MessageBoxType.OkCancel, "인게임_스테이지클리어_구급상자회복안내",
            () => Network.Request("ingame/reward-medical-kit", new RewardMedicalKit()), () => RefreshReward(RewardTypes.MedicalKit, true), null, heal);
    }

    /// <summary>Shows the snack that was won.</summary>
    public async Task ShowBuffResult(string buffId)
    {
        void Done() => RefreshReward(RewardTypes.InstanceBuff, false);
        if (Table.Get<TableInstanceBuff>().GetData(buffId) is not { } snack) UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, "버프 당첨 안됨", Done);
        else if (await UIManager.Instance.PushPopupAsync<SnackResultPopup>() is { } popup) popup.Setup(SnackPopupType.GainCook, snack, Done, false, false);
        else Done();
    }

    public void CloseAllToolTip() { foreach (var item in infiniteScroll.GetScrollItems()) ((RewardListItem)item).CloseToolTip(); }

    // ---- going on ----

    public void OnClickBack()
    {
        if (isMove) return;
        isMove = true;
        Network.Request("ingame/clear-stage-ingame", new ClearStageIngame(), () => isMove = false);
        if (TheRun.ChapterInfo is { } map) AppTracker.SendEvent(APP_EVENT.Stage, $"{map.Id}-{map.CurrentStageID}");
    }

    public override bool OnPreBack() => false;
}

/// <summary>A reward: still to be taken, opened, or received.</summary>
public sealed class RewardListItem : ScrollItem
{
    private Label _rewardText = null!;
    private Image _rewardIcon = null!, _tile = null!;
    private SceneObject _goReceived = null!, _goButton = null!, _goView = null!, _goButtonSkip = null!;
    private InstanceBuffToolTip _goToolTip = null!;

    [NotCloned] private RewardListPopup? _parent;
    [NotCloned] private Action? _onClick, _onSkip;
    public RewardTypes _rewardType { get; private set; } = RewardTypes.None;

    public void SetUp(RewardListPopup.RewardListData data, RewardListPopup parent, Action? onClick, bool isReceive, Action? onSkip)
    {
        (_parent, _onClick, _onSkip, _rewardType) = (parent, onClick, onSkip, data.rewardType);
        Look(take: true);
        _goButtonSkip.SetActive(data.rewardType == RewardTypes.RemoveCard);
        CloseToolTip();
        var about = data.parameters.ToString();
        switch (data.rewardType)
        {
            case RewardTypes.Badge:
                Show("Atlas_Icon_Item", "Common_Item_Icon_08", StringHelper.GetStringFormat(WasElite ? "인게임팝업_스테이지보상_뱃지보상_LV2" : "인게임팝업_스테이지보상_뱃지보상", about));
                break;
            case RewardTypes.InstanceBuff when Table.Get<TableInstanceBuff>().GetData(about) is { } snack:
                Show("Atlas_InstanceBuff", snack.Resources, $"{StringHelper.GetInstanceBuffName(snack)} <color=#FFFD5B>{new string('★', snack.Grade)}</color>");
                _goToolTip.Setup(snack);
                break;
            case RewardTypes.EquipmentCard: Show("Atlas_Common", "Card_Equipment", StringHelper.GetString("인게임팝업_스테이지보상_장비카드"), isTile: true); break;
            case RewardTypes.Card: Show("Atlas_Common", "Icon_CardDeck", StringHelper.GetString("인게임팝업_스테이지보상_카드보상"), isTile: true); break;
            case RewardTypes.RemoveCard: Show("Atlas_Common", "Delete-card", StringHelper.GetString("인게임팝업_스테이지보상_카드제거"), isTile: true); break;
            case RewardTypes.MedicalKit: Show("Atlas_Common", "Item_FirstAid", StringHelper.GetString("구급상자_" + about)); break;
        }
        if (isReceive) RefreshRewardItem();
    }

    /// <param name="isTile">the picture has a frame of its own</param>
    private void Show(string atlas, string picture, string text, bool isTile = false)
    {
        _rewardIcon.SetSprite(atlas, picture);
        _rewardIcon.Box.Size = new(isTile ? 68 : 50);
        _tile.Enabled = !isTile;
        _rewardText.Text = text;
    }

    /// <summary>Whether the stage that was just won was an elite's.</summary>
    private static bool WasElite => RunOrNone?.ChapterInfo is { StageList.Count: >= 2 } map
        && map.StageList.Find(stage => stage.Id == map.CurrentStageID - 1)?.Type == StageType.EnemyElite;

    private void Look(bool take = false, bool opened = false, bool received = false)
    {
        _goButton.SetActive(take);
        _goView.SetActive(opened);
        _goReceived.SetActive(received);
        if (!take) _goButtonSkip.SetActive(false);
    }

    public void ShowOpened() => Look(opened: true);
    public void RefreshRewardItem() => Look(received: true);

    public void OnclickItem()
    {
        _parent?.CloseAllToolTip();
        _onClick?.Invoke();
    }

    public void OnClickSkip() => _onSkip?.Invoke();
    public void OnClickIcon() { if (_rewardType == RewardTypes.InstanceBuff) _goToolTip.Object.SetActive(!_goToolTip.Object.ActiveSelf); }
    public void CloseToolTip() => _goToolTip.Object.SetActive(false);
}
