using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>The seasons of the race: a new one each month, for those who race in it.</summary>
internal static class Seasons
{
    /// <summary>The season that runs now; none between two.</summary>
    public static CommonMultiPlayInfoData? Running(Player player) =>
        Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(player.Now);

    /// <summary>
    /// The player's record of the season. With a new season the old record is put aside for its reward, and one begins a league
    /// lower. A season that was left because a clock was wrong goes on.
    /// </summary>
    public static UserSeasonInfo Of(Player player)
    {
        var row = Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(player.Now);
        if (player.Season is { } held && (row == null || held.SeasonId == row.Id)) return held;

        int id = row?.Id ?? 0;
        if (player.Season is { } last) Leave(player, last, next: id);
        player.Season = Enter(player, id);

        // A race that is still run keeps its clock; it counts for no season any more.
        player.Races = [.. player.Races.Where(race => race.GameId == player.Run?.GameId)];

        ChangeRankMissions(player, row?.SeasonEndTime);
        return player.Season;
    }

    private static UserSeasonInfo Enter(Player player, int id)
    {
        var begun = Begin(player, id);
        var left = TakeUp(player, id);
        // One that was left before anything was done in it begins anew, from where the player stands by now.
        bool goesOn = left != null && (left.Group > 0 || left.Grade > begun.Grade);
        var season = goesOn ? left! : begun;

        // A lantern that went out in between is given again.
        season.ProvideSeasonEquipment = player.Info.UserEquipmentList.Exists(piece => piece.GetEquipmentData()?.Season == id);
        return season;
    }

    /// <summary>Puts the missions of the last season away, and goes on with those of this one if it was left before.</summary>
    private static void ChangeRankMissions(Player player, DateTime? seasonEnd)
    {
        player.RankMissions.ForEach(player.OtherTimes.Put);
        player.RankMissions = [];
        while (OtherTimes.TakeUp(player.OtherTimes.Missions, IsOfThisSeason) is { } mission)
            player.RankMissions.Insert(0, mission);

        bool IsOfThisSeason(UserMission mission) => mission.ExpireTime == seasonEnd && IsOfLeague(mission);
    }

    private static bool IsOfLeague(UserMission mission) =>
        Table.Get<TableRankPromoteMission>().GetData(mission.Case, isLog: false) != null;

    /// <summary>A new record: half the grade of the last season, and the league to which that one led.</summary>
    private static UserSeasonInfo Begin(Player player, int id)
    {
        var last = player.OtherTimes.Seasons
            .Append(player.PreviousSeason)
            .Where(season => season?.SeasonId < id)
            .MaxBy(season => season!.SeasonId);
        if (last == null) return new() { SeasonId = id, Grade = 1 };

        bool hasRaced = last.Group > 0;
        int tier = hasRaced ? Table.Get<TableRankLeagueSetting>().GetData(last.Tier)?.Reset_Tier ?? 0 : last.Tier;
        return new() { SeasonId = id, Grade = Math.Max(1, last.Grade / 2), Tier = tier };
    }

    private static UserSeasonInfo? TakeUp(Player player, int id)
    {
        if (player.PreviousSeason is not { } waiting || waiting.SeasonId != id)
            return OtherTimes.TakeUp(player.OtherTimes.Seasons, season => season.SeasonId == id);

        player.PreviousSeason = null;
        return waiting;
    }

    /// <summary>
    /// The result of a season waits in the standings for its reward. One that waits there already is sent by letter, so that none
    /// takes the other's place.
    /// </summary>
    private static void Leave(Player player, UserSeasonInfo season, int next)
    {
        if (season.Group == 0 || season.SeasonId > next)
        {
            player.OtherTimes.Put(season);
            return;
        }

        if (player.PreviousSeason is { } waiting)
        {
            if (!waiting.Rewarded) Mailbox.Deliver(player, "우편_지난시즌", waiting.SeasonGifts());
            waiting.Rewarded = true;
            player.OtherTimes.Put(waiting);
        }

        // The way up was open to the end: its prize is earned.
        if (season.CanMoveUp(player.RankMissions))
        {
            var prize = Table.Get<TableRankLeagueSetting>().GetData(season.Tier)!.Promote_Reward;
            Mailbox.Deliver(player, "우편_지난시즌", DslUtil.ParseItemForm(prize));
            player.RankMissions = [];
        }

        season.Rank = Racers.League(player, season).Find(entry => entry.UserId == player.Info.UserId)!.Rank;
        player.PreviousSeason = season;
    }

    /// <summary>A lantern goes out with its season. Nobody's goes out on the way.</summary>
    public static void PutOutOldLanterns(Player player)
    {
        if (player.Run != null) return;
        int season = Of(player).SeasonId;
        var old = player.Info.UserEquipmentList
            .FindAll(piece => piece.GetEquipmentData() is { Season: > 0 } row && row.Season != season);
        foreach (var piece in old)
        {
            var slots = player.Info.EquipmentSlotList.Where(slot => slot.EquipmentSeqId == piece.Seq);
            foreach (var slot in slots) slot.EquipmentSeqId = 0;
            new Ledger(player).Remove(piece);
        }
    }

    /// <summary>Each season has a piece of equipment of its own. It is given once and worn at once.</summary>
    public static ResponseHeader GiveLantern(Player player, SeasonEquipmentProvide request)
    {
        var season = Of(player);
        Refusal.Unless(Running(player)?.Id == request.SeasonId && player.Run == null, ResultCode.InvalidUserState);
        NeedLevel(player);
        Refusal.Unless(!season.ProvideSeasonEquipment, ResultCode.AleadyProvideSeasonEquipment);
        PutOutOldLanterns(player);

        var lantern = Table.Get<TableEquipment>().GetSeasonEquipment(request.SeasonId)
            ?? throw new Refusal(ResultCode.NotFoundEquipmentData);
        var gift = new ItemForm { itemType = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, itemId = lantern.Id, itemValue = 1 };
        var piece = new Ledger(player).Give([gift]).Result.EquipmentList![0];
        player.Info.UpdateEquipmentSlotList(EquipmentType.Season, 0, piece.Seq);
        season.ProvideSeasonEquipment = true;
        return new LocalResponse.SeasonEquipmentProvide { EquipmentInfo = piece, changeSlot = EquipmentType.Season };
    }

    /// <summary>The race opens with a player level.</summary>
    public static void NeedLevel(Player player) =>
        Refusal.Unless(player.Info.HasOpened(Define.ContentsUnlockType.MultiMode), ResultCode.LowerThanUnlockLevel);
}
