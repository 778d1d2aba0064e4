using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>Opens a treasure box: the player pulls its doors apart, one thing after the other comes out,
/// and at the end all of them lie side by side.</summary>
[UIResourceKey("Prefab/Shop/Shop_Gacha_Popup")]
public sealed class ShopGachaPopup : UIBaseFullPopup
{
    private const float MostAjar = .35f, DoorSeconds = .14f;

    private Image _bgImage = null!, _boxImage = null!, _boxIcon = null!;
    private Image _boxDoor_bf1 = null!, _boxDoor_bf2 = null!, _boxDoor_ff1 = null!, _boxDoor_ff2 = null!;
    private SceneObject _mainPivot = null!, _nextButton = null!, _skipButton = null!;
    private Label _boxQuantityText = null!, _itemName = null!;
    private ItemSlot _directionIcon = null!;
    private ItemSlot[] _resultIcons = [];
    private ShopGachaSwipeDrag _swipeDrag = null!;
    private SceneObject[] _doors = [];

    [NotCloned] private List<ItemForm> _reward = [];
    [NotCloned] private ItemForm? _ceilReward;
    [NotCloned] private bool _isNext, _isEnd;

    public static async Task Open(string gachaId, ItemResult result) =>
        (await UIManager.Instance.PushPopupAsync<ShopGachaPopup>())?.Setup(gachaId, result);

    public void Setup(string gachaId, ItemResult result)
    {
        if (Table.Get<TableGachaShopData>().GetRows().Find(row => row.Id == gachaId) is not { } draw)
        {
            Log.Error("there is no box " + gachaId);
            Close();
            return;
        }

        SplitOffSureReward(draw, result);
        _isEnd = false;
        SetDoorsAjar(0);
        _mainPivot.SetActive(false);
        _swipeDrag.Object.SetActive(false);
        _nextButton.SetActive(false);
        _skipButton.SetActive(draw.Gacha_SpecialFX == 0);
        _boxQuantityText.Text = "";
        _ = SetBackground(draw.BgResource);
        SetBox(draw.BoxImage);

        ItemSlot.Fill(_resultIcons, _reward);
        // Empty places take no room, so that a few things stand in the middle of the board.
        foreach (var icon in _resultIcons) icon.Object.Parent!.SetActive(icon.Object.ActiveSelf);
        Run(Present(draw), nameof(Present));
    }

    private void SetBox(int number)
    {
        Show(_boxImage, "Box");
        Show(_boxIcon, "Box_Icon");
        Show(_boxDoor_bf1, "Box_Door_bf1");
        Show(_boxDoor_bf2, "Box_Door_bf2");
        Show(_boxDoor_ff1, "Box_Door_ff1");
        Show(_boxDoor_ff2, "Box_Door_ff2");

        void Show(Image part, string name) => part.SetSprite("Atlas_ShopItem", $"{name}_{number:D2}");
    }

    /// <summary>One thing more than the draw gives is the sure reward. It is announced at the very end.</summary>
    private void SplitOffSureReward(GachaShopData draw, ItemResult result)
    {
        _reward = [.. result.RewardList];
        _ceilReward = null;
        if (_reward.Count <= draw.Count) return;

        var ceiling = Table.Get<TableRewardCeilingData>().GetData(draw.CeilingId, isLog: false);
        if (ceiling == null || DslUtil.FirstItem(ceiling.Reward) is not { } sure) return;

        _ceilReward = _reward.FindLast(item =>
            item.itemType == sure.itemType && item.itemId == sure.itemId && item.itemValue == sure.itemValue);
        if (_ceilReward != null) _reward.Remove(_ceilReward);
    }

    private async Task SetBackground(string name)
    {
        if (await World.Assets.Load<Sprite>(name + ".png") is { } picture && !IsDestroyed) _bgImage.Sprite = picture;
    }

    // ---- the show ----

    private IEnumerator Present(GachaShopData draw)
    {
        bool swipes = draw.Gacha_SpecialFX == 1;
        if (swipes) yield return OpenByHand(draw);
        else yield return UIAnimation!.Played("Shop_Gacha_Popup_non_swipe_in");

        foreach (var (i, item) in _reward.Index())
        {
            _boxQuantityText.Text = StringHelper.GetStringFormat("아웃게임_상점뽑기_연출_확인버튼", i + 1, _reward.Count);
            _directionIcon.SetItem(item);
            _itemName.Text = item.GetName();
            _nextButton.SetActive(false);
            _isNext = false;

            var opening = swipes && i == 0 ? "swipe_" : "non_swipe_";   // the first one comes with the doors
            yield return UIAnimation!.Played("Shop_Gacha_Popup_" + opening + Grade(item));
            _nextButton.SetActive(true);
            while (!_isNext) yield return null;
        }
        ShowResult();
    }

    /// <summary>Waits until the player has pulled the doors apart.</summary>
    private IEnumerator OpenByHand(GachaShopData draw)
    {
        bool isRare = !draw.Season && draw.NeedGrade > 0 && _reward.Exists(item => item.GetGrade() >= draw.NeedGrade);
        yield return UIAnimation!.Played(isRare ? "Shop_Gacha_Popup_rare_in" : "Shop_Gacha_Popup_normal_in");

        _swipeDrag.Object.SetActive(true);
        while (!_swipeDrag.IsClear)
        {
            SetDoorsAjar(_swipeDrag.Share);
            yield return null;
        }

        // From where the hand has left them they fly open.
        foreach (var door in _doors) door.ScaleTo(Vector2.One, DoorSeconds);
        _swipeDrag.Object.SetActive(false);
        _skipButton.SetActive(true);
    }

    /// <summary>The doors follow the hand as far as the seal lets them.</summary>
    private void SetDoorsAjar(float share)
    {
        foreach (var door in _doors) door.Box.Scale = new(1 - MostAjar * share, 1);
    }

    /// <summary>The clips are named after grades: the better the thing, the more light.</summary>
    private static string Grade(ItemForm item) => item.GetGrade() switch
    {
        1 => "N",
        2 => "NR",
        3 => "R",
        4 => "SR",
        5 or 6 => "SSR",
        _ => "C",
    };

    private void ShowResult()
    {
        _isEnd = true;
        _skipButton.SetActive(false);
        _swipeDrag.Object.SetActive(false);
        _mainPivot.SetActive(true);
        _nextButton.SetActive(true);
        _boxQuantityText.Text = StringHelper.GetString("공용스트링_확인");
        UIAnimation!.Play("Shop_Gacha_Popup_all_result");
    }

    // ---- buttons ----

    public void OnClickNext()
    {
        if (!_isEnd)
        {
            _isNext = true;
            return;
        }
        if (_ceilReward is { } sure) UIManager.Instance.PushPopup<CommonGuaranteedRewardCompletedPopup>()?.Setup(sure);
        Close();
    }

    public void OnClickSkip()
    {
        if (_isEnd) return;
        Stop(nameof(Present));
        ShowResult();
    }

    /// <summary>The back key skips the show, then leaves as the button does.</summary>
    public override bool OnPreBack()
    {
        if (_isEnd) OnClickNext();
        else OnClickSkip();
        return false;
    }
}

/// <summary>Measures how far a finger has pulled at the box. The doors give way when it was far enough, and at a tap.</summary>
public sealed class ShopGachaSwipeDrag : Component, IDrag, IPointerClick
{
    public float _dragClearPower { get; set; } = 5;
    /// <summary>Shines the brighter, the further the pull.</summary>
    private Group _strain = null!;
    [NotCloned] private float curDragPower;

    public bool IsClear { get; private set; }

    /// <summary>How far the doors have given way. They stay so when the finger lets go: the next pull goes on from there.</summary>
    public float Share => Math.Min(1, curDragPower / _dragClearPower);

    public void OnDrag(PointerEvent e)
    {
        if (!Object.IsActive) return;   // the hand still moves while the doors fly open
        Pull(curDragPower + e.Delta.Length());
        if (Share >= 1) IsClear = true;
    }

    public void OnPointerClick(PointerEvent e) => IsClear = true;

    protected override void OnDisabled()
    {
        Pull(0);
        IsClear = false;
    }

    private void Pull(float power)
    {
        curDragPower = power;
        _strain.Alpha = Share;
    }
}

/// <summary>The reward that comes for sure after so many draws.</summary>
[UIResourceKey("Prefab/Common/Common_GuaranteedRewardCompleted_Popup")]
public sealed class CommonGuaranteedRewardCompletedPopup : UIBasePopup
{
    private ItemSlot _item = null!;
    private Label _name = null!;

    public void Setup(ItemForm item)
    {
        _item.SetItem(item);
        _name.Text = item.GetName();
    }
}
