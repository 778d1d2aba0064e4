/*
 * Sends the requests that simulated players make between two runs: Care takes all five steps,
 * Settle only dressing and growing, each once it is unlocked. The steps read the player's state
 * from one.Self and change it through Try alone, whose false for a refusal skips one item or ends
 * a loop. The loops read that state again after each request, so they rely on the server changing
 * the same player.
 */
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>What simulated players do between two runs.</summary>
internal static class Home
{
    /// <summary>Takes what is due, wears the best, makes it better, lets the hero grow.</summary>
    public static void Care(Traveller one)
    {
        Claim(one);
        Grow(one);
        Shop(one);
        // Must come before Reinforce, which uses up pieces that nobody wears: a better new piece
        // could otherwise end as material.
        Dress(one);
        Reinforce(one);
    }

    /// <summary>Puts on what was given, and lets the hero grow once there is a door to him.</summary>
    public static void Settle(Traveller one)
    {
        if (one.Self.Info.HasOpened(Define.ContentsUnlockType.Inventory)) Dress(one);
        if (one.Self.Info.HasOpened(Define.ContentsUnlockType.Character)) Grow(one);
    }

    private static void Claim(Traveller one)
    {
        var letters = one.Self.Mail.ConvertAll(letter => letter.Seq);
        if (letters.Count > 0) one.Try("mail/reward", new MailIdList { MailIds = letters });
        one.Try("outgame/battle-pass-reward-all", new BattlePassRewardAll());

        // One mission may bring the next one to its end.
        bool isAnyDone;
        // Ends after a pass that completed nothing; a refused mission does not count, so it cannot
        // keep the loop going.
        do
        {
            isAnyDone = false;
            foreach (var mission in one.Self.Missions.FindAll(IsDue))
            {
                if (one.Try("mission/complete", new MissionComplete { MissionId = mission.Case })) isAnyDone = true;
            }
        }
        while (isAnyDone);

        // Missions of the hero are left to Grow. One without a current step still counts as due,
        // since null differs from Character.
        static bool IsDue(UserMission mission) => mission.GetState() == MissionStateType.Completeable
            && mission.GetCurrentStep()?.Category != MissionCategoryType.Character;
    }

    private static void Grow(Traveller one)
    {
        var info = one.Self.Info;
        var hero = info.GetCurrentCharacter()!;
        while (hero.GetLevelSetting(hero.Level + 1) != null && hero.GetLevelSetting() is { } level)
        {
            var mission = one.Self.Missions.Find(mission => mission.Case == level.LevelUpMissionId);
            var isFree = mission?.GetState() == MissionStateType.Completeable;
            // A finished mission skips the price check. An unfinished one is sent with
            // ForcedComplete, and a level without a mission takes the plain request, both only if
            // the price can be paid.
            if (!isFree && !CanPay(info, level.ClearPrice)) break;

            bool hasGrown = mission == null
                ? one.Try("character/character-levelup", new CharacterLevelUp { CharacterId = hero.Id })
                : one.Try("mission/character/complete",
                    new CharacterMissionComplete { CharacterId = hero.Id, MissionId = mission.Case, ForcedComplete = !isFree });
            if (!hasGrown) break;
        }
    }

    private static void Shop(Traveller one)
    {
        var info = one.Self.Info;
        while (info.Cash + info.PaidCash >= 100 && info.CheckUsingInventorySlot())
        {
            if (!one.Try("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_1" })) break;
        }

        foreach (var box in info.UserItemList.FindAll(item => item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX))
        {
            // A refusal leaves only this box; the next one is still tried.
            while (box.Count > 0)
            {
                if (!one.Try("outgame/use-item", new UseItem { Type = box.ItemType, ItemId = box.ItemId, Value = 1 })) break;
            }
        }
    }

    private static void Dress(Traveller one)
    {
        var info = one.Self.Info;
        foreach (var kind in info.UserEquipmentList.GroupBy(piece => piece.GetEquipmentData()?.Type ?? default).ToList())
        {
            var best = kind.OrderByDescending(Worth).ToList();
            // The three best of a kind belong in places 0 to 2, by rank.
            for (var place = 0; place < 3 && place < best.Count; place++)
            {
                var piece = best[place];
                if (info.EquipmentSlotList.Exists(slot => slot.EquipmentSeqId == piece.Seq)) continue;

                var worn = info.EquipmentSlotList.Find(slot => slot.Type == kind.Key && slot.Index == place)?.EquipmentSeqId ?? 0;
                // Only a strictly better piece replaces a worn one, so equals are not swapped back
                // and forth.
                if (worn != 0 && Worth(info.GetEquipment(worn)!) >= Worth(piece)) continue;

                one.Try("equipment/seton", new EquipmentSet { SlotType = kind.Key, Index = place, SeqId = piece.Seq });
            }
        }
    }

    /// <summary>What nobody wears makes the worn better, the weakest of them first.</summary>
    private static void Reinforce(Traveller one)
    {
        var info = one.Self.Info;
        var spare = info.UserEquipmentList.FindAll(piece => !info.ContainSameEquipmentUserSlot(piece.Seq)).OrderBy(Worth).ToList();
        // The two best spares are kept: of five, the three weakest are used up, of two, none.
        foreach (var material in spare.Take(Math.Max(0, spare.Count - 2)))
        {
            // Chosen anew for each material, because the last one may have changed who is weakest;
            // full pieces are left out.
            var worn = info.GetUserSlotEquipment()
                .OfType<UserEquipment>()
                .Where(piece => piece.ReinforceExp < piece.GetMaxReinforceLvExp())
                .MinBy(piece => piece.ReinforceExp);
            if (worn == null) break;

            var work = new EquipmentReinforce { EquipmentIndex = worn.Seq, MaterialEquipments = [material.Seq] };
            if (!one.Try("equipment/reinforce", work)) break;
        }
    }

    /// <summary>
    /// Grade 2 at level 3 gives 23 and loses to grade 3 at level 0 with 30; from level 10 on, a
    /// piece catches up with the next grade.
    /// </summary>
    private static int Worth(UserEquipment piece) => (int)(piece.GetEquipmentData()?.Grade ?? 0) * 10 + piece.GetReinforceLevel();

    /// <summary>
    /// A price that cannot be read counts as too high, which stops Grow unless the mission is
    /// finished; having exactly the price is enough.
    /// </summary>
    private static bool CanPay(UserInfo info, string price)
    {
        if (CharacterGrowth.GetPrice(price) is not { } cost) return false;

        var money = cost.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD ? info.Gold : info.Cash;
        return cost.itemValue <= money;
    }
}
