namespace Vantor.Model;

/// <summary>Stamina comes back by itself up to a limit. What is stored is its amount at the last charge.</summary>
public static class StaminaRules
{
    /// <summary>The player's stamina at that moment.</summary>
    public static long GetStamina(this UserInfo player, DateTime now)
    {
        var (most, limit, seconds, step) = Settings;
        if (player.Stamina >= most) return most;
        if (player.Stamina >= limit) return player.Stamina;
        var recovered = (now - player.StaminaLastChargeTime).TotalSeconds / seconds * step;
        return player.Stamina + (long)Math.Clamp(recovered, 0, limit - player.Stamina);
    }

    /// <summary>Whether more may be bought: up to what comes back by waiting.</summary>
    public static bool CanBuyStamina(this UserInfo player, DateTime now) => player.GetStamina(now) < Settings.Limit;

    /// <summary>When the next step of recovery lands; now for a player who has more than comes back by itself.</summary>
    public static DateTime GetNextStaminaTime(this UserInfo player, DateTime now)
    {
        var (most, limit, seconds, _) = Settings;
        var stamina = player.GetStamina(now);
        if (stamina > limit || stamina > most) return now;
        var steps = (long)((now - player.StaminaLastChargeTime).TotalSeconds / seconds);
        return player.StaminaLastChargeTime.AddSeconds((steps + 1) * seconds);
    }

    /// <summary>Adds stamina, or takes it below 0. What has come back of the next point is not lost.</summary>
    public static void ChangeStamina(this UserInfo player, long change, DateTime now)
    {
        var (most, limit, seconds, step) = Settings;
        var before = player.GetStamina(now);
        player.StaminaLastChargeTime = before < limit
            ? player.StaminaLastChargeTime.AddSeconds((before - player.Stamina) * (double)seconds / step)
            : now;
        player.Stamina = Math.Clamp(before + change, 0, most);
    }

    private static (int Most, int Limit, int Seconds, int Step) Settings
    {
        get
        {
            var table = Table.Get<TableGlobalData>();
            return (table.GetGlobalDataValue(Global_Data.MAX_STAMINA_VALUE), table.GetGlobalDataValue(Global_Data.AUTO_FULL_STAMINA_VALUE),
                Math.Max(1, table.GetGlobalDataValue(Global_Data.STAMINA_RECOVERY_TIME)), Math.Max(1, table.GetGlobalDataValue(Global_Data.STAMINA_RECOVERY_VALUE)));
        }
    }
}
