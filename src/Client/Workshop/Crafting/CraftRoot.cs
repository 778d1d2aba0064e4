/*
 * Lets the player choose a group, a recipe and a count, and sends the order once materials, bag
 * and worn pieces have been checked. Open pushes the page and then calls Setup, which chooses the
 * first group; choosing a group chooses a recipe, and that leads through OnRefresh and
 * RefreshCraftItem to ShowCount. These steps share _recipe, _craftCount and _isCraft, so a new
 * count has to pass through RefreshCraftItem before OnClickCraft can rely on it. The result popup
 * comes back in through InitCraftItem.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>The crafting room: a kind of thing, a recipe of it, and how often to follow it.</summary>
[UIResourceKey("Prefab/Craft/Craft_Root")]
public sealed class CraftRoot : UIBasePage
{
    private InfiniteScroll _groupScroll = null!, _craftItemScroll = null!, _materialScroll = null!;
    private SceneObject _goContentsArea = null!, _textSelectItem = null!;
    private ItemSlot _craftItemSlot = null!;
    private Label _textCraftItemName = null!, _textCraftRemainCount = null!;
    private Label _textCraftResetType = null!, _textCraftCount = null!;
    private Image _imageButtonIncrease = null!, _imageButtonDecrease = null!;
    private Button _imageButtonMax = null!, _imageCraftButton = null!;

    [NotCloned] private List<CraftGroupData> _craftGroupDataList = [];
    [NotCloned] private List<CraftItemData> _craftItemDataList = [];
    [NotCloned] private List<ItemForm> _craftMetarialList = [];
    /// <summary>
    /// Null until a recipe is chosen; till then OnTop refreshes nothing, and the buttons for the
    /// most and for crafting do nothing.
    /// </summary>
    [NotCloned] private CraftItemData? _recipe;
    private string _selectGroupId = "";
    /// <summary>
    /// Stays at 1 or more, even when nothing can be made: InitCraftItem sets 1 and SetCount clamps.
    /// Whether this many can really be made is what _isCraft says.
    /// </summary>
    private int _craftCount = 1;
    private bool _isCraft;

    // ---- coming and going ----

    public static async Task<bool> Open()
    {
        if (await UIManager.Instance.PushAsync<CraftRoot>() is not { } page) return false;
        // Has to follow the push, because OnPush sets _recipe to null and would undo the choice
        // made here.
        page.Setup();
        return true;
    }

    public override void OnPush()
    {
        base.OnPush();
        _recipe = null;
        Data.ReqEnterUIGuideMission("제작");
        UIManager.Instance.Find<Lobby_Root>()?.RefreshCraftAlertData();
    }

    /// <summary>What has become possible by the work here is no news either.</summary>
    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.Find<Lobby_Root>()?.RefreshCraftAlertData();
    }

    public override Define.LobbyState? Feature => Define.LobbyState.Craft;

    public override void OnTop()
    {
        base.OnTop();
        if (_recipe != null) OnRefresh();   // back from the shop, the player may have what lacked
    }

    // ---- choosing ----

    public void Setup()
    {
        Player.ArrangeUserItemList();
        _craftGroupDataList = Table.Get<TableCraftGroup>().GetGroupList(Now);
        _groupScroll.OnFill = OnFillGroup;
        _craftItemScroll.OnFill = OnFillRecipe;
        // Reads _craftCount at the moment a row is filled, so the rows must be filled again
        // whenever the count changes.
        _materialScroll.OnFill = (i, row) => ((CraftMaterialSlot)row).Setup(_craftMetarialList[i], _craftCount);
        // Somebody who comes to craft wants to see recipes, not an empty shelf.
        RefreshCraftGroup(_craftGroupDataList.FirstOrDefault()?.GroupId ?? "");
        TutorialBase.OfferOnEntry<Tutorial_11_Craft>(this);
    }

    private void OnFillGroup(int index, ScrollItem row)
    {
        var group = _craftGroupDataList[index];
        ((CraftGroupSlot)row).Setup(group, group.GroupId == _selectGroupId, RefreshCraftGroup);
    }

    private void OnFillRecipe(int index, ScrollItem row)
    {
        var recipe = _craftItemDataList[index];
        ((CraftItemSlot)row).Setup(recipe, recipe == _recipe, InitCraftItem);
    }

    public void RefreshCraftGroup(string groupId)
    {
        _selectGroupId = groupId;
        _recipe = null;
        _craftItemDataList = Table.Get<TableCraftItem>().CraftItemList_byGroup(groupId);
        _groupScroll.InitData(_craftGroupDataList.Count, firstSetting: false);
        _craftItemScroll.InitData(_craftItemDataList.Count, firstSetting: false);
        // In a group without recipes this stays hidden and _textSelectItem stays in view;
        // otherwise InitCraftItem swaps the two back.
        _goContentsArea.SetActive(false);
        _textSelectItem.SetActive(true);

        // Prefers the first recipe that can be made at least once, and falls back to the first in
        // the list.
        var first = _craftItemDataList.Find(recipe => util.EnableCraft(recipe.CraftId, 1))
            ?? _craftItemDataList.FirstOrDefault();
        if (first != null) InitCraftItem(first.CraftId);
    }

    /// <summary>Opens a recipe anew, also after it was followed.</summary>
    public void InitCraftItem(string craftId)
    {
        // An id outside the group now shown changes nothing, so the current recipe and its count
        // stay.
        if (_craftItemDataList.Find(recipe => recipe.CraftId == craftId) is not { } recipe) return;
        _recipe = recipe;
        // After a craft the old count may be more than the materials or the limit still allow.
        _craftCount = 1;
        _goContentsArea.SetActive(true);
        _textSelectItem.SetActive(false);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        _groupScroll.UpdateVisible();
        _craftItemScroll.UpdateVisible();
        RefreshCraftItem();
    }

    // ---- the recipe ----

    /// <summary>How often the limit of the day or week still allows it; none without a limit.</summary>
    private static int? Remaining(CraftItemData recipe) =>
        recipe.Count == -1 ? null : Math.Max(0, recipe.Count - Player.GetCraftedCount(recipe.CraftId));

    /// <summary>How often the limit and the bag still allow it.</summary>
    private static int Allowed(CraftItemData recipe) => Math.Min(Remaining(recipe) ?? int.MaxValue, Player.GetRoomFor(recipe));

    /// <summary>How often the player's materials and the limit are enough.</summary>
    public static int GetMaxCount(CraftItemData recipe)
    {
        // The scarcest material decides. With 10 held of 3 needed and 4 held of 2 needed, the
        // quotients are 3 and 2, so 2 are possible; a limit with 1 left makes it 1. A recipe
        // without materials gives 0. Room in the bag is not counted here, only in Allowed.
        long possible = DslUtil.ParseItemForm(recipe.Material).Select(Times).DefaultIfEmpty().Min();
        return (int)Math.Min(Remaining(recipe) ?? int.MaxValue, possible);

        static long Times(ItemForm material) => material.itemValue > 0 ? Player.GetHeld(material) / material.itemValue : 0;
    }

    public void RefreshCraftItem()
    {
        if (_recipe is not { } recipe) return;

        // Shows the first reward only, and needs the recipe to name at least one.
        var product = DslUtil.ParseItemForm(recipe.Reward)[0];
        _craftItemSlot.SetItem(product);
        _textCraftItemName.Text = util.NameAndCount(product);
        _craftMetarialList = DslUtil.ParseItemForm(recipe.Material);
        _materialScroll.InitData(_craftMetarialList.Count, firstSetting: false);

        _textCraftRemainCount.Text = TellLimit(recipe);
        _textCraftResetType.Text = recipe.ResetType switch
        {
            EResetType.Daily => StringHelper.GetString("아웃게임_제작_일일초기화"),
            EResetType.Weekly => StringHelper.GetString("아웃게임_제작_주간초기화"),
            _ => "",
        };
        ShowCount(recipe);
    }

    private void ShowCount(CraftItemData recipe)
    {
        int possible = GetMaxCount(recipe);
        // If the bag and limit allow 5 but the materials only 2, the end is 2. With materials for
        // none it is 1, the lowest count there is.
        int most = Math.Min(Allowed(recipe), Math.Max(1, possible));
        _isCraft = _craftCount <= possible;
        _textCraftCount.Text = _craftCount.ToString(CultureInfo.InvariantCulture);
        _imageButtonDecrease.SetAtEnd(_craftCount == 1);
        _imageButtonIncrease.SetAtEnd(_craftCount >= most);
        _imageButtonMax.SetButtonGrayScale(Remaining(recipe) == 0);
        _imageCraftButton.SetButtonGrayScale(!_isCraft);
    }

    /// <summary>What keeps the player from more: the bag, or the limit.</summary>
    private static string TellLimit(CraftItemData recipe)
    {
        int room = Player.GetRoomFor(recipe);
        // The bag is named only when it is the tighter bound: room for 2 with materials and limit
        // for 5 tells of the bag, room for 5 or more tells of the limit.
        if (room > 0 && room < GetMaxCount(recipe)) return StringHelper.GetStringFormat("제작소_가방자리", room);
        if (Remaining(recipe) is not { } left) return "";
        return StringHelper.GetString("제작소_남은횟수") + (left > 0 ? $" {left}" : " <color='#ff5252'>0</color>");
    }

    public void OnClick_DecreaseCraftCount() => SetCount(_craftCount - 1);
    public void OnClick_IncreaseCraftCount() => SetCount(_craftCount + 1);

    public void OnClick_MaxCraftCount()
    {
        // May ask for 0 or for more than the bag holds; SetCount brings both back into range.
        if (_recipe != null) SetCount(GetMaxCount(_recipe));
    }

    private void SetCount(int count)
    {
        // Allowed can be 0, and Math.Clamp throws when its upper bound is below its lower one,
        // hence at least 1.
        int most = _recipe == null ? 1 : Math.Max(1, Allowed(_recipe));
        _craftCount = Math.Clamp(count, 1, most);
        // The whole recipe is drawn again, not just the number, because the material rows depend
        // on the count too.
        RefreshCraftItem();
    }

    public void OnClickCraft()
    {
        if (_recipe is not { } recipe) return;
        if (!_isCraft)
        {
            // A used-up limit is told first, even if materials are lacking as well.
            UIManager.Instance.SetToastMessage(Remaining(recipe) == 0 ? "토스트_제작횟수초과" : "토스트_제작재료부족");
            return;
        }
        // The count is 1 even where the bag allows 0, so _isCraft alone does not prove that there
        // is room.
        if (!Player.HasRoomFor(DslUtil.ParseItemForm(recipe.Reward))) return;

        var worn = WornMaterials();
        if (worn.Count > 0)
        {
            MessageBoxConfirm.Notify("OK팝업_제작_장착중장비재료", onClickOK: null, StringHelper.ListOf(worn));
            return;
        }

        // Asks once, about the piece that the player would miss most.
        var missed = _craftMetarialList
            .SelectMany(material => Player.GetMaterials(material, material.itemValue * _craftCount))
            .MaxBy(piece => piece.GetRegret());
        // No piece found, or none with regret, means no question: the order goes out at once.
        if (missed == null || missed.GetRegret() == Regret.None) Craft();
        else WorkShopRoot.AskToUseUp(missed.GetRegret(), missed.GetEquipmentData()!.Name, Craft);

        void Craft()
        {
            // Built only when Craft runs. After a question it takes the count of that moment, but
            // still the recipe that was chosen at the tap.
            var request = new MakeCraft { CraftId = recipe.CraftId, Count = _craftCount };
            NetworkManager.Instance.Request("craft/make-craft", request);
        }
    }

    /// <summary>The pieces of which there are enough only with those that the hero wears.</summary>
    private List<string> WornMaterials()
    {
        return _craftMetarialList.Where(NeedsWorn).Select(material => StringHelper.GetItemName(material) ?? "").ToList();

        // With 1 needed for each and a count of 2, a spare of 1 is too few and the material is
        // listed, which stops the craft.
        bool NeedsWorn(ItemForm material) => Player.GetSpare(material) < material.itemValue * _craftCount;
    }
}
