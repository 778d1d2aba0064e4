/*
 * Fills three kinds of list rows for crafting: a group of recipes, a recipe, and a material with
 * its held and needed amounts. Setup does the work in each and can run again on the same row for
 * other data. Group and recipe rows keep that data and a callback, and a tap hands the id of the
 * latest data to the callback. What the player can afford decides the alerts, highlights and red
 * numbers, which are worked out during Setup and stay as they are until it runs again.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A kind of things that can be crafted. Some are there for a time only.</summary>
public sealed class CraftGroupSlot : ScrollItem
{
    private SceneObject _goEvent = null!, _goOn = null!, _goOff = null!, _goTime = null!, _alertObj = null!;
    private Label _textName = null!, _textTime = null!;
    [NotCloned] private CraftGroupData _craftGroupData = null!;
    [NotCloned] private Action<string>? _chosen;

    public void Setup(CraftGroupData group, bool isChosen, Action<string> chosen)
    {
        _craftGroupData = group;
        _chosen = chosen;
        Object.Name = "Group " + group.GroupId;   // scripts name what they tap
        _textName.Text = StringHelper.GetString(group.Name);
        _goEvent.SetActive(group.IsEvent == 1);
        _goOn.SetActive(isChosen);
        _goOff.SetActive(!isChosen);

        var recipes = Table.Get<TableCraftItem>().CraftItemList_byGroup(group.GroupId);
        // Lights up when at least one recipe of the group can be crafted once; a group without
        // recipes stays dark.
        _alertObj.SetActive(recipes.Exists(recipe => util.EnableCraft(recipe.CraftId, 1)));

        _goTime.SetActive(group.EndTime != null);
        // Stops the countdown of the group shown before, even if this one has no end. Otherwise
        // two coroutines would write to the same label in turn.
        Stop(nameof(CountDown));
        if (group.EndTime is { } end) Run(CountDown(end));
    }

    private IEnumerator CountDown(DateTime end)
    {
        // The rest is taken from the clock on each pass, so late wake-ups don't add up. With 2.5
        // seconds left it writes at 2.5 and 1.5, then ends at 0.5.
        while (end - Now >= TimeSpan.FromSeconds(1))
        {
            _textTime.Text = StringHelper.FormattedTimeSpanDayPart(end - Now);
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>
    /// Before Setup the callback is null, and then the group isn't read either.
    /// </summary>
    public void OnClickGroup() => _chosen?.Invoke(_craftGroupData.GroupId);
}

/// <summary>A recipe in the list: bright when it can be followed.</summary>
public sealed class CraftItemSlot : ScrollItem
{
    private ItemSlot _itemSlot = null!;
    private Label _textName = null!;
    private SceneObject _goSelect = null!, _alertObj = null!;
    /// <summary>
    /// These three arrays share one index: place i has its object, icon and count label at i, so
    /// their lengths must match.
    /// </summary>
    private SceneObject[] _takes = [];
    private ItemSlot[] _takeIcons = [];
    private Label[] _takeCounts = [];
    [NotCloned] private CraftItemData _craftItemData = null!;
    [NotCloned] private Action<string>? _chosen;

    public void Setup(CraftItemData recipe, bool isChosen, Action<string> chosen)
    {
        _craftItemData = recipe;
        _chosen = chosen;
        Object.Name = recipe.CraftId;   // scripts name what they tap

        // Reward must parse to at least one item; the first one stands for the recipe.
        var product = DslUtil.ParseItemForm(recipe.Reward)[0];
        bool enableCraft = util.EnableCraft(recipe.CraftId, 1);
        _itemSlot.SetItem(product);
        _itemSlot.SetHighlight(enableCraft);
        LeadToRecipe(_itemSlot);
        _textName.Text = util.NameAndCount(product);
        _textName.Object.GetOrAdd<Group>().Alpha = enableCraft ? 1 : .6f;
        _goSelect.SetActive(isChosen);
        _alertObj.SetActive(enableCraft);

        var materials = DslUtil.ParseItemForm(recipe.Material);
        // Runs over the places, not the materials, so that places left from a longer recipe get
        // hidden. With four places and two materials, 0 and 1 are filled and 2 and 3 go dark.
        for (int i = 0; i < _takes.Length; i++)
        {
            _takes[i].SetActive(i < materials.Count);
            if (i < materials.Count) ShowMaterial(i, materials[i]);
        }
    }

    private void ShowMaterial(int place, ItemForm material)
    {
        _takeIcons[place].SetItem(material, countView: false);
        LeadToRecipe(_takeIcons[place]);

        var need = util.ToCurrency(material.itemValue);
        bool isEnough = Player.GetHeld(material) >= material.itemValue;
        _takeCounts[place].Text = isEnough ? need : $"<color='#ff8080'>{need}</color>";
    }

    /// <summary>A tap on a picture opens the recipe too.</summary>
    private void LeadToRecipe(ItemSlot picture)
    {
        picture._clickLock = true;
        // Assigned rather than added, so a row that is filled again still answers a tap once.
        picture.OnClickItemEvent = OnClickRecipe;
    }

    public void OnClickRecipe() => _chosen?.Invoke(_craftItemData.CraftId);
}

/// <summary>A material with how much of it there is and how much it takes.</summary>
public sealed class CraftMaterialSlot : ScrollItem
{
    private ItemSlot _itemSlot = null!;
    private Label _textName = null!, _textCount = null!;

    public void Setup(ItemForm material, int craftCount)
    {
        long have = Player.GetHeld(material);
        // For example, 5 a piece for 3 crafts needs 15; with 12 held, the 12 turns red and the 15
        // stays plain.
        long need = material.itemValue * craftCount;
        _itemSlot.SetItem(material, countView: false);
        // Pieces of another level don't count.
        var level = material.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT ? $" Lv.{material.ReinforceValue}" : "";
        _textName.Text = StringHelper.GetItemName(material) + level;

        var held = util.ToCurrency(have);
        if (have < need) held = $"<color='#ff8080'>{held}</color>";
        _textCount.Text = $"{held} / {util.ToCurrency(need)}";
    }
}
