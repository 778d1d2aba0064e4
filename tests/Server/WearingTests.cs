/*
 * Checks that what the player is told about a piece before wearing it comes true, and that the
 * server keeps the rules of the places. The first test needs no server: Dressed builds a player,
 * Wear compares the forecast with every place and then with the stats after the piece is really
 * worn. The second sends requests for one player in a fixed order, each step resting on what the
 * earlier ones left worn.
 */
using Vantor.Model;
using static Vantor.Model.EquipmentType;

namespace Vantor.Server.Tests;

public class WearingTests(TestServer server)
{
    [Fact]
    public void WhatIsForetoldIsWhatWearingBrings()
    {
        var rows = Table.Get<TableEquipment>().GetRows().FindAll(row => !row.UnableEquip);
        // Guards against a table that is nearly empty, with which the loops below would pass
        // without checking much.
        Assert.True(rows.Count >= 20);
        foreach (var (hero, level) in new[] { (1, 1), (1, 5), (1, 15), (2, 1), (2, 9) })
        {
            foreach (int worn in new[] { 0, 1, 3 })
            {
                // Wear changes its player, so each row gets a freshly dressed one.
                foreach (var row in rows) Wear(Dressed(hero, level, worn, rows), row);
            }
        }
    }

    /// <summary>A player who wears so many pieces of each kind, as far as there are places.</summary>
    private static UserInfo Dressed(int hero, int level, int worn, List<EquipmentData> rows)
    {
        var player = new UserInfo
        {
            Exp = 1_000_000,
            CurrentCharacterId = hero,
            CharacterList = [new() { Id = hero, Level = level }],
        };
        foreach (var kind in rows.GroupBy(row => row.Type))
        {
            int places = Math.Min(worn, player.GetOpenPlaces(kind.Key));
            // Each place gets a different row, so no two worn pieces are of the same kind. Seq
            // counts up from 1 and must stay below the 99 that Wear uses.
            foreach (var (place, row) in kind.Take(places).Index())
            {
                int seq = player.UserEquipmentList.Count + 1;
                player.UserEquipmentList.Add(new() { Seq = seq, EquipmentId = row.Id, ReinforceExp = 90 });
                player.UpdateEquipmentSlotList(kind.Key, place, seq);
            }
        }
        return player;
    }

    private static void Wear(UserInfo player, EquipmentData row)
    {
        var piece = new UserEquipment { Seq = 99, EquipmentId = row.Id, TranscendenceValue = 1 };
        player.UserEquipmentList.Add(piece);
        // Stats reads the player at the moment of the call, so this has to come before the slot is
        // changed.
        var before = Stats();

        var wearing = player.Foretell(piece)!;
        var places = Enumerable.Range(0, player.GetOpenPlaces(row.Type))
            .Where(place => player.CanWearAt(piece, place))
            .Select(place => player.ForetellAt(piece, place))
            .ToList();
        Assert.Equal(places.Exists(place => place.Replaced == null), wearing.Replaced == null);   // a free place first
        // With no free place left, the forecast must pick the exchange that gains most, not just
        // the first one allowed.
        if (wearing.Replaced != null) Assert.Equal(places.Max(place => place.Gain), wearing.Gain);

        player.UpdateEquipmentSlotList(row.Type, wearing.Index, piece.Seq);
        // Each of the four stats is compared by its difference: one that goes from 120 to 135 must
        // have been foretold as 15.
        Assert.Equal(Stats().Zip(before, (now, then) => now - then), PlayerStats.Four.Select(wearing.Change));
        Assert.Single(player.GetSlotUserEquipments(row.Type), other => other.EquipmentId == row.Id);

        List<int> Stats() => [.. PlayerStats.Four.Select(stat => player.GetBasicStatusStat(stat))];
    }

    [Fact]
    public async Task OneOfAKindIsWornOnceAndWhereItBelongs()
    {
        var player = server.Player("dresser");
        EquipmentSet At(int index, UserEquipment? piece, EquipmentType type = Weapon) =>
            new() { SlotType = type, Index = index, SeqId = piece?.Seq ?? 0 };

        var poles = (await player.Give(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, "lamp_pole", 2)).EquipmentList!;
        // The second place for weapons is still locked for a new player; the experience given next
        // opens it.
        Assert.Equal(ResultCode.LowerThanUnlockLevel, await player.Refused("equipment/seton", At(1, poles[0])));
        await player.Give(Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 30_000);
        Assert.Equal(ResultCode.NotEquipableSlot, await player.Refused("equipment/seton", At(0, poles[0], Armor)));
        Assert.Equal(poles[0].Seq, (await player.Ask<LocalResponse.EquipmentSet>("equipment/seton", At(1, poles[0]))).SeqId);
        Assert.Equal(ResultCode.AlreadyEquippedAnotherSlot, await player.Refused("equipment/seton", At(0, poles[0])));
        // The other pole is refused too, as the rule goes by the kind of piece and not by its Seq.
        // It may only take the place where its twin is worn.
        Assert.Equal(ResultCode.AlreadyEquippedAnotherSlot, await player.Refused("equipment/seton", At(0, poles[1])));
        // In its place.
        Assert.Equal(poles[1].Seq, (await player.Ask<LocalResponse.EquipmentSet>("equipment/seton", At(1, poles[1]))).SeqId);
        Assert.Equal(ResultCode.NotEquipableSlot, await player.Refused("equipment/setoff", At(99, null, (EquipmentType)7)));
        Assert.Equal(0, (await player.Ask<LocalResponse.EquipmentSet>("equipment/setoff", At(1, null))).SeqId);
    }
}
