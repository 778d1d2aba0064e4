using System.Collections;
using System.Text.Json;

namespace Vantor.Client;

/// <summary>What a won battle gives. Each row is taken or passed over; then the way goes on.
/// The server decides what is offered and keeps what was taken.</summary>
[UIResourceKey("Prefab/Battle/Battle_StageClear_Popup")]
public sealed class RewardListPopup : UIBasePopup
{
    public sealed record RewardListData(int index, RewardTypes rewardType, JsonElement parameters);

    /// <summary>The rows stand in this order.</summary>
    private static readonly RewardTypes[] Kinds =
    [
        RewardTypes.Badge, RewardTypes.InstanceBuff, RewardTypes.EquipmentCard,
        RewardTypes.Card, RewardTypes.RemoveCard, RewardTypes.MedicalKit,
    ];

    /// <summary>The height of a row with its gap, what the frame has around all rows, and how many it shows at the most.</summary>
    private const float RowPitch = 92, Around = 56, MostRows = 5;
    /// <summary>Until the badges have arrived above, and a chosen card in the deck.</summary>
    private const double Moment = .5;

    private InfiniteScroll infiniteScroll = null!;
    private Box _frame = null!;
    private Group _list = null!;
    private SceneObject _goNextButton = null!, _normalBtn = null!, _badgeBtn = null!;
    private Label _price = null!;

    [NotCloned] private List<RewardListData> _RewardListDatas = [];
    [NotCloned] private bool[] _RewardTypeCheckList = [];   // taken or passed over
    [NotCloned] private List<string> _cardList = [];
    /// <summary>The player goes on.</summary>
    private bool isMove;

    private static NetworkManager Network => NetworkManager.Instance;

    public void Setup(LocalResponse.ClearStageIngame response)
    {
        isMove = false;
        ShowPrice(false);

        _cardList = response.RewardList.GetValueOrDefault(RewardTypes.Card)?.ConvertAll(id => id.ToString()) ?? [];
        _RewardListDatas = [];
        foreach (var kind in Kinds)
        {
            if (response.RewardList.GetValueOrDefault(kind) is not [var about, ..]) continue;
            _RewardListDatas.Add(new(_RewardListDatas.Count, kind, about));
        }
        _RewardTypeCheckList = [.. _RewardListDatas.Select(row => IsReceived(row.rewardType))];

        _frame.Height = Around + RowPitch * Math.Clamp(_RewardListDatas.Count, 2, MostRows);
        infiniteScroll.OnFill = (i, item) => Show((RewardListItem)item, _RewardListDatas[i]);
        infiniteScroll.InitData(_RewardListDatas.Count, firstSetting: true);
        _goNextButton.SetActive(false);
        Tutorial_23_BattleClear.Offer(this, response);

        // What needs no choice comes by itself.
        if (IsUndecided(RewardTypes.InstanceBuff)) TakeSnack();
        if (IsUndecided(RewardTypes.MedicalKit)) TakeKit();

        bool isCardAlone = IsUndecided(RewardTypes.Card)
            && !IsUndecided(RewardTypes.EquipmentCard)
            && !IsUndecided(RewardTypes.RemoveCard);
        _list.Alpha = isCardAlone ? 0 : 1;
        if (isCardAlone) Run(After(OnClickCardReward));
        else GoOnWhenDone();
    }

    /// <summary>Goes on a moment later, if the player hasn't by then. What he has opened above is read first.</summary>
    private IEnumerator After(Action step)
    {
        yield return Wait.Seconds(Moment);
        while (IsOpen() && UIManager.Instance.TopPopup != this) yield return null;   // a toast goes by itself
        if (IsOpen()) step();
    }

    /// <summary>The player may have gone on while something was awaited.</summary>
    private bool IsOpen() => UIManager.Instance.FindPopup<RewardListPopup>() == this;

    /// <summary>Neither taken nor passed over.</summary>
    private bool IsUndecided(RewardTypes kind) =>
        _RewardListDatas.Exists(row => row.rewardType == kind && !_RewardTypeCheckList[row.index]);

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
        bool isReceived = IsReceived(row.rewardType);
        switch (row.rewardType)
        {
            case RewardTypes.EquipmentCard:
                item.SetUp(row, this, OnClickEquipmentCardReward, isReceived, OnClickEquipmentCardSkip);
                break;
            case RewardTypes.Card:
                item.SetUp(row, this, OnClickCardReward, isReceived, onSkip: null);
                break;
            case RewardTypes.RemoveCard:
                item.SetUp(row, this, OnClickCardRemoveReward, isReceived, OnClickRemoveCardSkip);
                break;
            default:
                item.SetUp(row, this, onClick: null, isReceived, onSkip: null);
                break;
        }
        if (_RewardTypeCheckList[row.index] && !isReceived) item.ShowPassed();
    }

    private RewardListItem? Row(RewardTypes kind) => infiniteScroll.GetScrollItems()
        .Cast<RewardListItem>()
        .FirstOrDefault(item => item.Object.ActiveSelf && item._rewardType == kind);

    // ---- what is done ----

    /// <summary>A reward was taken, or passed over.</summary>
    public void RefreshReward(RewardTypes type, bool isSkip)
    {
        int i = _RewardListDatas.FindIndex(row => row.rewardType == type);
        if (i < 0)
        {
            if (!Kinds.Contains(type)) Log.Info("로직 확인");
            return;
        }

        if (isSkip) Row(type)?.ShowPassed();
        else
        {
            SetReceived(type);
            Row(type)?.RefreshRewardItem();
            if (type == RewardTypes.Card) ShowPrice(false);
        }

        bool wasUndecided = !_RewardTypeCheckList[i];
        _RewardTypeCheckList[i] = true;
        if (wasUndecided || !isSkip) GoOnWhenDone();
    }

    /// <summary>When nothing is left to choose, the way goes on by itself.
    /// A player who passed over a row may still change his mind, so a button waits for him.</summary>
    private void GoOnWhenDone()
    {
        if (_RewardTypeCheckList.Contains(false)) return;

        if (IsLeft(RewardTypes.EquipmentCard) || IsLeft(RewardTypes.RemoveCard)) _goNextButton.SetActive(true);
        else Run(After(OnClickBack));
    }

    /// <summary>Passed over, and still to be had.</summary>
    private bool IsLeft(RewardTypes kind) => _RewardListDatas.Exists(row => row.rewardType == kind) && !IsReceived(kind);

    /// <summary>No card was taken.</summary>
    /// <param name="isPaid">going on costs badges now</param>
    public void PassCards(bool isPaid)
    {
        ShowPrice(isPaid);
        RefreshReward(RewardTypes.Card, isSkip: true);
    }

    /// <summary>Keeps with the run what was taken: a row that scrolls back into sight is filled from there.</summary>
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

    private void ShowPrice(bool on)
    {
        // A snack among the spoils may have lowered it.
        _price.Text = util.AsCost(TheRun.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice));
        _normalBtn.SetActive(!on);
        _badgeBtn.SetActive(on);
    }

    // ---- taking ----

    private void TakeSnack() =>
        Network.Request("ingame/reward-instance-buff", new RewardInstanceBuff(), () => Run(Again(TakeSnack)));

    private void TakeKit() =>
        Network.Request("ingame/reward-medical-kit", new RewardMedicalKit(), () => Run(Again(TakeKit)));

    /// <summary>What was refused, as by a full disk, is asked for again once the player has read why.</summary>
    private IEnumerator Again(Action take)
    {
        do yield return null;
        while (UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null);

        if (IsOpen()) take();
    }

    public void OnClickCardReward() => _ = ShowCards();

    private async Task ShowCards()
    {
        bool isAlone = _list.Alpha == 0;   // the list is hidden while there are only cards to choose
        var row = _RewardListDatas.Find(row => row.rewardType == RewardTypes.Badge);
        int badges = DslUtil.Number(row?.parameters.ToString());

        var cards = await UIManager.Instance.FindOrPushPopupAsync<RewardCardPopup>();
        if (IsOpen()) cards?.SetUp(_cardList, badges, isAlone);
        else cards?.Close();
    }

    public void OnClickEquipmentCardReward() => _ = ShowEquipment();

    private static async Task ShowEquipment()
    {
        var popup = await UIManager.Instance.PushPopupAsync<ChapterEquipmentCardSelectPopup>();
        popup?.Setup([.. TheRun.EquipmentCardGet ?? []]);
    }

    public void OnClickCardRemoveReward() =>
        _ = EventCardListPopup.Open(EventCardPopupType.RemoveCard, TheRun.GetRemovableCards(), picks: 1);

    public void OnClickEquipmentCardSkip() => RefreshReward(RewardTypes.EquipmentCard, isSkip: true);
    public void OnClickRemoveCardSkip() => RefreshReward(RewardTypes.RemoveCard, isSkip: true);

    public void CloseAllToolTip()
    {
        foreach (var item in infiniteScroll.GetScrollItems().Cast<RewardListItem>()) item.CloseToolTip();
    }

    // ---- going on ----

    public void OnClickBack()
    {
        if (isMove) return;
        isMove = true;
        Network.Request("ingame/clear-stage-ingame", new ClearStageIngame(), TryAgain);
        if (TheRun.ChapterInfo is { } map) AppTracker.SendEvent(APP_EVENT.Stage, $"{map.Id}-{map.CurrentStageID}");

        void TryAgain()
        {
            isMove = false;
            _list.Alpha = 1;
            _goNextButton.SetActive(true);
        }
    }

    public override bool OnPreBack() => false;
}

/// <summary>A reward: still to be taken, passed over, or received.</summary>
public sealed class RewardListItem : ScrollItem
{
    private Label _rewardText = null!;
    private Image _rewardIcon = null!, _tile = null!;
    private SceneObject _goReceived = null!, _goButton = null!, _goButtonSkip = null!;
    private Group _what = null!;
    private InstanceBuffToolTip _goToolTip = null!;

    [NotCloned] private RewardListPopup? _parent;
    [NotCloned] private Action? _onClick, _onSkip;

    public RewardTypes _rewardType { get; private set; } = RewardTypes.None;

    public void SetUp(RewardListPopup.RewardListData data, RewardListPopup parent, Action? onClick, bool isReceive, Action? onSkip)
    {
        _parent = parent;
        _onClick = onClick;
        _onSkip = onSkip;
        _rewardType = data.rewardType;
        ShowButtons(received: false);
        _goButton.SetActive(onClick != null);
        _goButtonSkip.SetActive(onSkip != null);
        CloseToolTip();
        Describe(data.parameters.ToString());
        if (isReceive) RefreshRewardItem();
    }

    /// <param name="about">how many badges, which snack, which kit</param>
    private void Describe(string about)
    {
        switch (_rewardType)
        {
            case RewardTypes.Badge:
                var key = WasElite ? "인게임팝업_스테이지보상_뱃지보상_LV2" : "인게임팝업_스테이지보상_뱃지보상";
                Show("Atlas_Icon_Item", "Common_Item_Icon_08", StringHelper.GetStringFormat(key, about));
                break;
            case RewardTypes.InstanceBuff when Table.Get<TableInstanceBuff>().GetData(about) is { } snack:
                var name = $"{StringHelper.GetInstanceBuffName(snack)} <color=#FFFD5B>{new string('★', snack.Grade)}</color>";
                Show("Atlas_InstanceBuff", snack.Resources, $"{name}\n{StringHelper.GetInstanceBuffDesc(snack)}");
                _goToolTip.Setup(snack);
                break;
            case RewardTypes.EquipmentCard:
                Show("Atlas_Common", "Card_Equipment", StringHelper.GetString("인게임팝업_스테이지보상_장비카드"), isTile: true);
                break;
            case RewardTypes.Card:
                Show("Atlas_Common", "Icon_CardDeck", StringHelper.GetString("인게임팝업_스테이지보상_카드보상"), isTile: true);
                break;
            case RewardTypes.RemoveCard:
                Show("Atlas_Common", "Delete-card", StringHelper.GetString("인게임팝업_스테이지보상_카드제거"), isTile: true);
                break;
            case RewardTypes.MedicalKit:
                Show("Atlas_Common", "Item_FirstAid", StringHelper.GetString("구급상자_" + about));
                break;
        }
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

    private void ShowButtons(bool received)
    {
        _what.Alpha = 1;
        _goButton.SetActive(!received);
        _goReceived.SetActive(received);
        if (received) _goButtonSkip.SetActive(false);
    }

    /// <summary>It can still be taken.</summary>
    public void ShowPassed()
    {
        _what.Alpha = .5f;
        _goButtonSkip.SetActive(false);
    }

    /// <summary>It was taken.</summary>
    public void RefreshRewardItem() => ShowButtons(received: true);

    public void OnclickItem()
    {
        _parent?.CloseAllToolTip();
        if (!_goReceived.ActiveSelf) _onClick?.Invoke();
    }

    public void OnClickSkip() => _onSkip?.Invoke();

    public void OnClickIcon()
    {
        if (_rewardType == RewardTypes.InstanceBuff) _goToolTip.Object.SetActive(!_goToolTip.Object.ActiveSelf);
    }

    public void CloseToolTip() => _goToolTip.Object.SetActive(false);
}
