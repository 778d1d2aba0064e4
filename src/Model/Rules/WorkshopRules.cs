namespace Vantor.Model;

/// <summary>Why a player would miss a piece that is used up, from the weakest reason to the strongest.</summary>
public enum Regret { None, Rarity, Gain, Work }

/// <summary>What the workshop asks for its work and what comes of it. Its panels foretell what the server then does.</summary>
public static class WorkshopRules
{
    /// <summary>The most pieces that another one takes in at once.</summary>
    public const int MaterialPlaces = 10;

    /// <summary>From this grade on, a piece or a gem is too rare to go without a question.</summary>
    private const EquipmentGrade Rare = EquipmentGrade.Hero;

    /// <summary>The experience that a piece gives when it is used up.</summary>
    public static int GetMaterialExp(this UserEquipment piece)
    {
        var ofLevel = piece.GetCurrentReinforceLevelSetting()?.AddExp ?? 0;
        var ofStep = ReachedStep(piece)?.AddExp ?? 0;
        return ofLevel + ofStep;
    }

    /// <summary>
    /// What it costs to use up such pieces for another one's level; none for no pieces. All prices of one table are paid with
    /// the same thing.
    /// </summary>
    public static ItemForm? GetReinforcePrice(IEnumerable<UserEquipment> materials)
    {
        ItemForm? price = null;
        foreach (var piece in materials)
        {
            Add(DslUtil.FirstItem(ReachedStep(piece)?.AddMaterials));
            Add(DslUtil.FirstItem(piece.GetCurrentReinforceLevelSetting()?.Materials));
        }
        return price;

        void Add(ItemForm? more)
        {
            if (more == null) return;
            price ??= new() { itemType = more.itemType, itemId = more.itemId };
            price.itemValue += more.itemValue;
        }
    }

    /// <summary>
    /// The step that a piece has reached, with what it adds to the piece's worth as material; none before the first.
    /// </summary>
    private static TranscendenceLevelSettingData? ReachedStep(UserEquipment piece) =>
        piece.TranscendenceValue > 0 ? piece.GetCurrentTranscendenceSetting() : null;

    /// <summary>Whether nobody has worked on it yet, so that using it up loses nothing but the piece.</summary>
    public static bool IsPlain(this UserEquipment piece, UserInfo owner) =>
        piece.GetReinforceLevel() <= 1
        && piece.TranscendenceValue <= 0
        && piece.Socket <= 0
        && piece.GetGems(owner).Count == 0;

    /// <summary>
    /// What the player would regret if the piece were used up. Every kind of work asks before it takes such a piece.
    /// </summary>
    /// <param name="season">the season of the race, whose gear can be worn now</param>
    /// <param name="target">what it would be used up for: of one kind a single piece is worn, so that its twin is not missed</param>
    public static Regret GetRegret(this UserEquipment piece, UserInfo owner, int season, UserEquipment? target = null)
    {
        if (!piece.IsPlain(owner)) return Regret.Work;

        bool isTwin = piece.EquipmentId == target?.EquipmentId;
        if (!isTwin && owner.GainsBy(piece, season)) return Regret.Gain;

        bool isRare = piece.GetEquipmentData() is { UnableEquip: false, Grade: >= Rare };
        return isRare ? Regret.Rarity : Regret.None;
    }

    public static Regret GetRegret(this UserItem gem) => gem.GetGemData()?.Grade >= Rare ? Regret.Rarity : Regret.None;

    /// <summary>
    /// Whether it can go into another piece without the player having chosen it: nobody wears or would miss it, and it is
    /// plainer than that piece. What is common or can't be worn is good for nothing better.
    /// </summary>
    public static bool IsSpareFor(this UserEquipment piece, UserEquipment target, UserInfo owner, int season)
    {
        if (piece.ReinforceExp > 0 || owner.ContainSameEquipmentUserSlot(piece.Seq)) return false;
        if (piece.GetEquipmentData() is not { } row) return false;

        var better = target.GetEquipmentData()?.Grade;
        bool isPlainer = better != EquipmentGrade.Season && row.Grade < better;
        bool isGoodForNothing = row.UnableEquip || row.Grade == EquipmentGrade.Normal;
        return (isPlainer || isGoodForNothing) && piece.GetRegret(owner, season, target) == Regret.None;
    }

    /// <summary>The chance of a step, in percent, with so many units of its material.</summary>
    public static int GetChance(this TranscendenceLevelSettingData step, int units) =>
        Math.Min(100, step.BasicPercent + units * step.MaterialPerPercent);

    /// <summary>The chance of one more socket, in percent, for so many pieces.</summary>
    public static int GetSocketChance(this EquipmentData target, int materials) =>
        Table.Get<TableSocketPercentSettingData>().GetSettingData((int)target.Grade).ElementAtOrDefault(materials - 1);

    /// <summary>What a player has made of a recipe in its current day or week.</summary>
    public static int GetCraftedCount(this UserInfo player, string craftId) =>
        player.CraftList.Find(craft => craft.CraftId == craftId)?.Count ?? 0;

    /// <summary>Whether a piece serves as that material: the same kind, level and step, and nobody wears it.</summary>
    public static bool IsMaterial(this UserEquipment piece, ItemForm material, UserInfo owner) =>
        piece.EquipmentId == material.itemId
        && piece.GetReinforceLevel() == material.ReinforceValue
        && piece.TranscendenceValue == material.TranscendenceValue
        && !owner.ContainSameEquipmentUserSlot(piece.Seq);

    /// <summary>How much of a material a recipe can take: of what the player holds, all but what is worn.</summary>
    public static long GetSpare(this UserInfo player, ItemForm material) =>
        material.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT
            ? player.UserEquipmentList.Count(piece => piece.IsMaterial(material, player))
            : player.GetHeld(material);

    /// <summary>The pieces that a recipe takes: those that are missed least.</summary>
    public static List<UserEquipment> GetMaterials(this UserInfo player, ItemForm material, long count, int season) => player
        .UserEquipmentList
        .Where(piece => piece.IsMaterial(material, player))
        .OrderBy(piece => piece.GetRegret(player, season))
        .ThenBy(piece => piece.ReinforceExp)
        .Take((int)count)
        .ToList();

    /// <summary>
    /// How often a recipe can be followed before the bag is full. Each piece that it makes needs a place of its own, and each
    /// that it takes leaves one.
    /// </summary>
    public static int GetRoomFor(this UserInfo player, CraftItemData recipe)
    {
        var made = DslUtil.ParseItemForm(recipe.Reward);
        var taken = DslUtil.ParseItemForm(recipe.Material);
        if (!player.IsPossibleAddItem(made)) return 0;

        long grows = Pieces(made) - Pieces(taken);
        if (grows <= 0) return int.MaxValue;
        return (int)((player.GetRealMaxSlotCount() - player.GetUsingCurSlotCount()) / grows);

        static long Pieces(List<ItemForm> items) => items.Where(item => !item.CheckStackable()).Sum(item => item.itemValue);
    }
}
