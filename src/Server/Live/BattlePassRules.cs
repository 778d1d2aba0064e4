using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>The season's pass: experience from playing, up to a limit a day, and a reward for each level, two for buyers.</summary>
internal static class BattlePassRules
{
    /// <summary>
    /// The pass of the season that runs; a new season begins with an empty one. What was not taken from the one before comes as
    /// a letter.
    /// </summary>
    public static UserBattlePass? Current(Player player)
    {
        var info = player.Info;
        var season = Table.Get<TableBattlePassSetting>().GetRows()
            .Find(row => row.PassStartTime <= player.Now && player.Now < row.PassEndTime);
        if (season == null || season.Id == info.BattlePass?.BattlePassId) return info.BattlePass;

        if (info.BattlePass != null) PutAway(player, info.BattlePass);
        info.BattlePass = OtherTimes.TakeUp(player.OtherTimes.Passes, pass => pass.BattlePassId == season.Id)
            ?? new() { BattlePassId = season.Id, Level = 1, DailyResetDate = player.Now.Date };
        info.BattlePass.IsPaid |= info.BattlePassForever;
        return info.BattlePass;
    }

    private static void PutAway(Player player, UserBattlePass pass)
    {
        var left = PassLevels.Of(pass) is { } levels ? TakeAll(pass, levels) : [];
        if (left.Count > 0) Mailbox.Deliver(player, "우편_지난패스", RewardRules.ClassificationUserItem(left));
        player.OtherTimes.Put(pass);
    }

    /// <summary>Experience for what the player has done.</summary>
    public static void Score(Player player, BattlePassScoreType what)
    {
        var exp = Table.Get<TableBattlePassScore>().GetBattlePassScoreData(what);
        AddExp(player, Math.Max(0, exp));
    }

    /// <returns>how much of it the day still took</returns>
    public static long AddExp(Player player, long exp)
    {
        if (Current(player) is not { } pass || PassLevels.Of(pass) is not { } levels) return 0;

        pass.RefreshDailyLimit(player.Now);
        exp = Math.Clamp(levels.Season.DailyLimit - pass.DailyAddExp, 0, exp);
        pass.DailyAddExp += exp;
        pass.Exp += exp;

        while (pass.Level < levels.Last.Level)
        {
            var level = levels.All.Find(row => row.Level == pass.Level);
            if (level == null || pass.Exp < level.Exp) break;
            pass.Exp -= level.Exp;
            pass.Level++;
        }
        if (pass.Level < levels.Last.Level) return exp;

        // After the last level, experience fills the gift that repeats, as often as the season gives it.
        var giftsLeft = levels.Season.RepeatMax - pass.TimesRepeated(levels);
        pass.Exp = Math.Min(pass.Exp, giftsLeft * levels.Repeat.Exp);
        return exp;
    }

    public static ResponseHeader Refresh(Player player, BattlePassRefresh request) =>
        new LocalResponse.BattlePassRefresh { BattlePass = Current(player) };

    public static ResponseHeader Reward(Player player, BattlePassReward request)
    {
        var (pass, levels) = Need(player);
        var ledger = new Ledger(player);
        if (request.isPaid && request.Level == levels.Repeat.Level)
        {
            Refusal.Unless(HasRepeated(pass, levels), ResultCode.InvalidBattlePassExpCondition);
            ledger.Give(TakeRepeated(pass, levels));
        }
        else
        {
            // The last level pays buyers only.
            bool isPayingLevel = request.isPaid || request.Level != levels.Last.Level;
            Refusal.Unless(request.Level <= pass.Level && isPayingLevel, ResultCode.InvalidBattlePassLevelCondition);
            Refusal.Unless(pass.IsPaid || !request.isPaid, ResultCode.InvalidBattlePassBuy);

            var level = levels.All.Find(row => row.Level == request.Level)
                ?? throw new Refusal(ResultCode.InvalidBattlePassLevelCondition);
            ledger.Give(Take(pass, level, request.isPaid) ?? throw new Refusal(ResultCode.AlreadyReward));
        }
        return new LocalResponse.BattlePassReward { BattlePass = pass, ItemResult = ledger.Result };
    }

    public static ResponseHeader RewardAll(Player player, BattlePassRewardAll request)
    {
        var (pass, levels) = Need(player);
        Refusal.Unless(pass.HasReward(), ResultCode.AlreadyReward);
        var ledger = new Ledger(player).Give(TakeAll(pass, levels));
        return new LocalResponse.BattlePassRewardAll { BattlePass = pass, ItemResult = ledger.Result };
    }

    /// <summary>The next level, for cash.</summary>
    public static ResponseHeader Skip(Player player, BattlePassSkip request)
    {
        var (pass, levels) = Need(player);
        bool isNext = request.Level == pass.Level + 1 && request.Level <= levels.Last.Level;
        Refusal.Unless(isNext, ResultCode.InvalidBattlePassLevelCondition);

        var price = levels.All.Find(row => row.Level == request.Level)!.Price;
        var ledger = new Ledger(player).Take(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", price);
        pass.Level++;
        return new LocalResponse.BattlePassSkip { BattlePass = pass, ItemResult = ledger.Result };
    }

    /// <summary>Opens the paid track of this season, or of all to come. Whoever comes late begins at the level of the day.</summary>
    public static void Buy(Player player, bool isForever)
    {
        var (pass, _) = Need(player);
        if (isForever)
        {
            Refusal.Unless(!player.Info.BattlePassForever, ResultCode.AlreadyBattlePassForeverBuy);
            player.Info.BattlePassForever = true;
        }
        else
        {
            Refusal.Unless(!pass.IsPaid, ResultCode.AlreadyBattlePassBuy);
        }

        if (!pass.IsPaid && pass.GetBoost(player.Now) is { } boost) (pass.Level, pass.Exp) = boost;
        pass.IsPaid = true;
    }

    private static (UserBattlePass Pass, PassLevels Levels) Need(Player player)
    {
        var pass = Current(player) ?? throw new Refusal(ResultCode.NotExistUserBattlePass);
        return (pass, PassLevels.Of(pass) ?? throw new Refusal(ResultCode.NotBattlePassScheduled));
    }

    /// <summary>All that waits in a pass, which then is taken.</summary>
    private static List<ItemForm> TakeAll(UserBattlePass pass, PassLevels levels)
    {
        List<string?> cells = [];
        foreach (var level in levels.All.Where(row => row.Level <= pass.Level))
        {
            if (level != levels.Last) cells.Add(Take(pass, level, isPaid: false));
            if (pass.IsPaid) cells.Add(Take(pass, level, isPaid: true));
        }
        while (HasRepeated(pass, levels)) cells.Add(TakeRepeated(pass, levels));
        return [.. cells.OfType<string>().SelectMany(DslUtil.ParseItemForm)];
    }

    /// <summary>The reward of a level; none when it was taken before.</summary>
    private static string? Take(UserBattlePass pass, BattlePassRewardData level, bool isPaid)
    {
        var taken = isPaid ? pass.PaidRewardedList : pass.FreeRewardedList;
        if (taken.Contains(level.Level)) return null;
        taken.Add(level.Level);
        return isPaid ? level.PaidReward : level.FreeReward;
    }

    /// <summary>Whether the gift that repeats after the last level is full.</summary>
    private static bool HasRepeated(UserBattlePass pass, PassLevels levels) =>
        pass.IsRepeating(levels) && pass.Exp >= levels.Repeat.Exp;

    private static string TakeRepeated(UserBattlePass pass, PassLevels levels)
    {
        pass.Exp -= levels.Repeat.Exp;
        pass.PaidRewardedList.Add(levels.Repeat.Level);
        return levels.Repeat.PaidReward;
    }
}
