using System.Collections;

namespace Vantor.Client;

/// <summary>A wheel of eight rewards. The server has drawn before the wheel begins to turn.</summary>
public sealed class GameEventRoulettePage : GameEventPageBase
{
    private Image _titleImage = null!, _tokenIcon = null!, _usingTokenIcon = null!;
    private Label _tokenCount = null!, _needCount = null!;
    private SceneObject _randomRotationRoot = null!;
    private GameEventRouletteElement[] _element = [];
    private Button _usingBtn = null!;

    private const string Spinning = "Event_Popup_Roullette_ani";

    /// <summary>How far from the middle of its field the light may stop, in degrees.</summary>
    public float _randomValue { get; set; } = 18;

    [NotCloned] private List<RewardProbData> _rewards = [];
    [NotCloned] private ItemForm? _cost;
    [NotCloned] private long _tokens;
    private int pickNum;

    protected override void Setup()
    {
        _usingBtn.Interactable = true;
        _ = ShowTitle();
        var wheel = Table.Get<TableRouletteEvent>().GetData(Event.Id);
        _rewards = Table.Get<TableRewardProb>().GetRewardProbData(wheel?.RewardProb ?? "") ?? [];
        if (_rewards.Count != _element.Length)
        {
            Log.Error("TableRewardProb CountError");
            return;
        }

        if (LiveEvents.GetCost(Event) is { } cost) ShowCost(cost);
        ShowButton();
        Lay(first: 0);
        _randomRotationRoot.Box.Angle = 0;
        // Who left while it turned would find it pointing at something else than what was won.
        Object.Get<ClipPlayer>()!.Show(Spinning, time: 0);
    }

    private void ShowCost(ItemForm cost)
    {
        _cost = cost;
        _tokens = Player.GetItemCount(cost);
        _tokenCount.Text = util.ToCurrency(_tokens);
        _needCount.Text = util.ToCurrency(cost.itemValue);

        if (Table.Get<TableCommonItemInfo>().Get((int)cost.itemType, cost.itemId) is not { } item) return;
        _tokenIcon.SetSprite("Atlas_Icon_Item", item.Resource);
        _usingTokenIcon.SetSprite("Atlas_Icon_Item", item.Resource);
    }

    private async Task ShowTitle()
    {
        var atlas = await UIManager.Instance.GetLocalizeAtlas();
        _titleImage.Sprite = atlas?["Event_Roulette_Title"] ?? _titleImage.Sprite;
    }

    private void ShowButton() => _usingBtn.SetButtonGrayScale(_cost != null && !Player.CanPay(_cost));

    /// <summary>Lays the rewards around the wheel.</summary>
    /// <param name="first">the one in the field at which the wheel stops</param>
    private void Lay(int first)
    {
        for (int i = 0; i < _element.Length; i++)
        {
            int at = (first + i) % _element.Length;
            _element[i].Setup(at + 1, DslUtil.ParseItemForm(_rewards[at].Reward)[0]);
        }
    }

    public void SendReq()
    {
        if (_cost != null && !Player.CanPay(_cost))
        {
            UIManager.Instance.SetToastMessage("아웃게임_이벤트_아이템부족");
            return;
        }
        _usingBtn.Interactable = false;
        _ = Spin();
    }

    private async Task Spin()
    {
        try
        {
            var request = new RewardRoulette { GameEventId = Event.Id };
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.RewardRoulette>("game-event/reward-roulette", request);
            if (answer == null) return;

            pickNum = answer.PickNum;
            ShowAfterwards(answer.ItemResult);
            if (Object.IsActive) Run(CoPlay());
            else EndPresentation();
        }
        catch (RequestFailedException)
        {
            _usingBtn.Interactable = true;   // the player was told
        }
    }

    private IEnumerator CoPlay()
    {
        foreach (var field in _element) field.SetSelect(false);
        if (_cost != null)
        {
            long left = Player.GetItemCount(_cost);
            _tokenCount.Object.GetOrAdd<TextChangeEffect>().SetNum(_tokens, left, duration: 1, isCurrency: true);
            _tokens = left;
        }
        ShowButton();
        Window.RefreshTab();

        yield return util.WaitAnimation(Object.Get<ClipPlayer>(), Spinning);
        _usingBtn.Interactable = true;
        EndPresentation();
    }

    /// <summary>The clip tells when the wheel is too fast to be read, and when it stands.</summary>
    public void AnimNotify(string value)
    {
        switch (value)
        {
            case "Change":
                // Now what was won takes the place at which the wheel will stop.
                Lay(pickNum - 1);
                _randomRotationRoot.Box.Angle = (Random.Shared.NextSingle() * 2 - 1) * _randomValue;
                break;

            case "Result":
                _element[0].SetSelect(true);
                EndPresentation();
                break;
        }
    }

    public void OnClickTokenInfo()
    {
        if (_cost != null) ItemInfoPopup.TellAbout(_cost);
    }
}

/// <summary>A field of the wheel.</summary>
public sealed class GameEventRouletteElement : Component
{
    private SceneObject _on = null!;
    private SceneObject[] _offObjs = [];
    private ItemSlot _itemIcon = null!;

    public void Setup(int number, ItemForm reward)
    {
        _offObjs[0].SetActive(number % 2 == 1);
        _offObjs[1].SetActive(number % 2 == 0);
        SetSelect(false);
        _itemIcon.SetItem(reward);
    }

    public void SetSelect(bool value) => _on.SetActive(value);
}
