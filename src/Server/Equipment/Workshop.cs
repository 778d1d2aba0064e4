/*
 * Improves equipment by using up other pieces, puts gems on and off, and turns pieces and gems
 * into rewards. The methods for a single piece begin with Target, which also refuses during a run;
 * Recycle has no target and asks that itself. Materials checks the pieces to be used up for
 * Reinforce, Transcend, AddSocket and Recycle. Each method charges and removes through a Ledger,
 * whose Result tells the client what changed. MountGem and RemoveGem share Move, which changes the
 * gem's link to a piece.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Equipment;

/// <summary>Makes equipment better out of other equipment, sets gems, and takes pieces apart.</summary>
internal static class Workshop
{
    private static UpgradeMaterialInfoData Prices => Table.Get<TableUpgradeMaterialInfo>().GetUpgradeMaterialInfo();

    // ---- better pieces ----

    public static ResponseHeader Reinforce(Player player, EquipmentReinforce request)
    {
        var piece = Target(player, request.EquipmentIndex);
        // A piece with full experience is refused, since materials spent on it would add nothing.
        Refusal.Unless(piece.ReinforceExp < piece.GetMaxReinforceLvExp(), ResultCode.ReinforceMax);
        var materials = Materials(player, piece, request.MaterialEquipments);

        var ledger = new Ledger(player);
        // A null price means that these materials cost nothing extra to use.
        if (WorkshopRules.GetReinforcePrice(materials) is { } price)
            ledger.Take(price.itemType, price.itemId, price.itemValue);

        var exp = piece.ReinforceExp + materials.Sum(material => material.GetMaterialExp());
        // Anything above the maximum is lost: 900 plus two materials of 150 makes 1200, which a
        // maximum of 1000 cuts to 1000.
        piece.ReinforceExp = Math.Min(exp, piece.GetMaxReinforceLvExp());
        foreach (var material in materials) ledger.Remove(material);
        ledger.Changed(piece);
        MissionRules.Count(player, StatisticType.EquipReinforce);
        return new LocalResponse.EquipmentReinforce { ReinforceEquipment = piece, ItemResult = ledger.Result };
    }

    public static ResponseHeader Transcend(Player player, EquipmentTranscendence request)
    {
        var piece = Target(player, request.TargetEquipmentIndex);
        // No next setting means the piece has reached its last step.
        var step = piece.GetNextTranscendenceSetting() ?? throw new Refusal(ResultCode.TranscendenceMax);
        // Put into a list of one so that the single material meets the same checks as many do. One
        // seq in gives one piece out, so the first entry exists.
        var material = Materials(player, piece, [request.MaterialEquipment])[0];
        // Only another piece of the same equipment will do as material here.
        Refusal.Unless(material.EquipmentId == piece.EquipmentId, ResultCode.NotMatchedEquipmentId);
        // The extra item is optional, so 0 is allowed. With a MaxCount of 5, 0 to 5 pass and 6 is
        // refused.
        bool isUsefulCount = request.MaterialItemCount >= 0 && request.MaterialItemCount <= step.MaxCount;
        Refusal.Unless(isUsefulCount, ResultCode.InvalidMaterialItemCount);

        var ledger = new Ledger(player).Take(step.Material, request.MaterialItemCount);
        // The roll has to be below the chance: with a chance of 30, a 29 succeeds and a 30 fails.
        // The number of extra items goes into that chance.
        if (player.Dice.Next(100) < step.GetChance(request.MaterialItemCount))
        {
            piece.TranscendenceValue++;
            // Queued only on success, so a failed attempt makes no news.
            player.News.Add(new LocalResponse.MegaphoneTranscendence
            {
                Nickname = player.Info.NickName,
                EquipmentId = piece.EquipmentId,
                TranscendenceValue = piece.TranscendenceValue,
            });
        }
        // The material is used up whether the roll succeeded or not.
        ledger.Remove(material);
        ledger.Changed(piece);
        MissionRules.Count(player, StatisticType.EquipTranscendence);
        return new LocalResponse.EquipmentTranscendence { ResultEquipment = piece, ItemResult = ledger.Result };
    }

    /// <summary>The gems on the pieces that are used up are lost with them: the request names them.</summary>
    public static ResponseHeader AddSocket(Player player, EquipmentSocketIncrease request)
    {
        var piece = Target(player, request.EquipmentIndex);
        var row = piece.GetEquipmentData() ?? throw new Refusal(ResultCode.NotFoundEquipmentData);
        // The table row sets the most sockets a piece can have; one that has them all is refused
        // before anything is spent.
        Refusal.Unless(piece.Socket < row.Socket, ResultCode.InvalidEquipmentSocketCount);

        var materials = Materials(player, piece, Pieces(request.MaterialEquipments));
        // A material without a table row has no grade to match, so it fails this test too.
        bool isSameGrade = materials.TrueForAll(material => material.GetEquipmentData()?.Grade == row.Grade);
        Refusal.Unless(isSameGrade, ResultCode.InvalidMaterialEquipment);

        var ledger = new Ledger(player).Take(Prices.SocketAddMaterial);
        // The number of materials decides the chance. A failed roll leaves the sockets as they
        // are, while price, materials and their gems are still gone.
        if (player.Dice.Next(100) < row.GetSocketChance(materials.Count)) piece.Socket++;

        // Made into a list before anything is removed; a lazy query would read the player's items
        // while the loop below takes them away.
        var gems = materials.SelectMany(material => material.GetGems(player.Info)).ToList();
        foreach (var gem in gems) ledger.Remove(gem);
        foreach (var material in materials) ledger.Remove(material);
        return new LocalResponse.EquipmentSocketIncrease { TargetEquipment = piece, ItemResult = ledger.Result };
    }

    // ---- gems ----

    public static ResponseHeader MountGem(Player player, EquipmentSetOnGem request)
    {
        var piece = Target(player, request.EquipmentSeqId);
        var gem = Gem(player, request.GemSeqId);
        // An EquipmentIndex of 0 means the gem sits on no piece. A gem with a Durability of 0 is
        // refused with the same code.
        Refusal.Unless(gem.EquipmentIndex == 0 && gem.Durability != 0, ResultCode.AlreadySetOnGem);
        // Needs a free socket: two gems on a piece with two sockets leave no place for a third.
        Refusal.Unless(piece.GetGems(player.Info).Count < piece.Socket, ResultCode.MaxSetGem);

        var ledger = Move(player, gem, piece.Seq, Prices.GemSettingMaterial);
        MissionRules.Count(player, StatisticType.EquipGemMount);
        return new LocalResponse.EquipmentSetOnGem { SetEquipment = piece, SetGemItem = gem, ItemResult = ledger.Result };
    }

    public static ResponseHeader RemoveGem(Player player, EquipmentSetOffGem request)
    {
        var piece = Target(player, request.EquipmentSeqId);
        var gem = Gem(player, request.GemSeqId);
        // The gem has to sit on the very piece named in the request, not just on any.
        Refusal.Unless(gem.EquipmentIndex == piece.Seq, ResultCode.NotFoundEquipmentContainGem);

        var ledger = Move(player, gem, piece: 0, Prices.GemReleaseMaterial);
        return new LocalResponse.EquipmentSetOffGem
        {
            ReleaseEquipment = piece,
            ReleaseGemItem = gem,
            ItemResult = ledger.Result,
        };
    }

    /// <summary>
    /// An item of another type is refused just like one that does not exist, so callers get nothing
    /// but gems.
    /// </summary>
    private static UserItem Gem(Player player, long seq) =>
        player.Info.GetItem(seq) is { ItemType: Define.ITEM_TYPE.ITEM_TYPE_GEM } gem
            ? gem
            : throw new Refusal(ResultCode.NotFoundGem);

    private static Ledger Move(Player player, UserItem gem, long piece, string price)
    {
        // The link is kept on the gem alone, as the Seq of its piece or 0 for none. The piece
        // itself is not changed.
        gem.EquipmentIndex = piece;
        return new Ledger(player).Take(price);
    }

    // ---- taking apart ----

    public static ResponseHeader Recycle(Player player, EquipmentRecycle request)
    {
        player.NeedNoRun();
        var gems = request.MaterialEquipments
            .FindAll(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_GEM)
            .ConvertAll(item => Gem(player, item.SeqId));
        // A gem named twice would otherwise give its remains twice.
        bool isEachOnce = gems.Distinct().Count() == gems.Count;
        bool isAnyMounted = gems.Exists(gem => gem.EquipmentIndex != 0);
        Refusal.Unless(request.MaterialEquipments.Count > 0 && isEachOnce && !isAnyMounted, ResultCode.InvalidMaterialItem);

        bool isAllGems = gems.Count == request.MaterialEquipments.Count;
        // Materials refuses an empty list, so it is skipped when only gems were sent. Without a
        // target the limit on places does not apply, and many pieces can go at once.
        var pieces = isAllGems ? [] : Materials(player, target: null, Pieces(request.MaterialEquipments));

        var ledger = new Ledger(player);
        foreach (var gem in gems)
        {
            // A gem that leaves no remains is still removed, with nothing given for it.
            if (RemainsOf(gem) is { } remains) ledger.Give(remains);
            ledger.Remove(gem);
        }
        foreach (var piece in pieces)
        {
            // The dice are thrown for each piece on its own, so two equal pieces can leave
            // different things.
            if (RemainsOf(piece, player.Dice) is { } remains) ledger.Give(remains);
            ledger.Remove(piece);
        }
        // Only pieces count towards this statistic; recycling nothing but gems adds nothing.
        if (pieces.Count > 0) MissionRules.Count(player, StatisticType.EquipRecycle, pieces.Count);
        return new LocalResponse.EquipmentRecycle { RewardItemResult = ledger.Result };
    }

    /// <summary>
    /// A gem's remains are fixed by its table row, without dice, and are null if either row is
    /// missing.
    /// </summary>
    private static string? RemainsOf(UserItem gem) => gem.GetGemData() is { } row
        ? Table.Get<TableGemDisassemble>().GetData(row.CommonDisassembleId)?.Reward
        : null;

    private static string? RemainsOf(UserEquipment piece, Dice dice)
    {
        if (piece.GetEquipmentData() is not { } row) return null;

        var chances = Table.Get<TableEquipmentDisassembleProb>().GetDisassembleData(row.DisassembleProb);
        // Missing or empty chances leave nothing, which keeps the dice from picking out of an
        // empty list.
        return chances is { Count: > 0 } ? dice.PickWeighted(chances, chance => chance.Prob).RewardStr : null;
    }

    // ---- what all of them ask ----

    private static UserEquipment Target(Player player, long seq)
    {
        player.NeedNoRun();
        return player.Info.GetEquipment(seq) ?? throw new Refusal(ResultCode.NotFoundEquipment);
    }

    /// <summary>
    /// Entries of other types drop out silently. If none is left, Materials refuses the empty list.
    /// </summary>
    private static List<long> Pieces(List<ItemForm> materials) => materials
        .FindAll(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT)
        .ConvertAll(item => item.SeqId);

    /// <summary>The pieces that are to be used up: at least one, each once, and none that is worn.</summary>
    /// <param name="target">the piece that is made better by them; there is only room for a few then</param>
    private static List<UserEquipment> Materials(Player player, UserEquipment? target, List<long> seqs)
    {
        // The number of places limits only improvements, where there is a target.
        bool isTooMany = target != null && seqs.Count > WorkshopRules.MaterialPlaces;
        // With 7, 7, 9 there are 2 distinct out of 3, so one piece can't be counted as two
        // materials.
        bool isEachOnce = seqs.Distinct().Count() == seqs.Count;
        Refusal.Unless(seqs.Count > 0 && !isTooMany && isEachOnce, ResultCode.InvalidMaterialEquipment);

        return seqs.ConvertAll(seq =>
        {
            var piece = player.Info.GetEquipment(seq) ?? throw new Refusal(ResultCode.NotFoundMaterialEquipment);
            // The target can't be used up to improve itself, and a worn piece has to be taken off
            // first.
            bool isFree = piece != target && !player.Info.ContainSameEquipmentUserSlot(seq);
            Refusal.Unless(isFree, ResultCode.InvalidMaterialEquipment);
            return piece;
        });
    }
}
