namespace Vantor.Model;

/// <summary>Stamina comes back by itself up to a limit. What is stored is its amount at the last charge.</summary>
public static class StaminaRules
{
    /// <summary>The player's stamina at that moment.</summary>
    public static long GetStamina(this UserInfo player, DateTime now)
    {
        if (player.Stamina >= Most) return Most;
        if (player.Stamina >= Limit) return player.Stamina;

        var recovered = (now - player.StaminaLastChargeTime).TotalSeconds / Seconds * Step;
        return player.Stamina + (long)Math.Clamp(recovered, 0, Limit - player.Stamina);
    }

    /// <summary>Whether more may be bought: up to what comes back by waiting.</summary>
    public static bool CanBuyStamina(this UserInfo player, DateTime now) => player.GetStamina(now) < Limit;

    /// <summary>When the next step of recovery lands; now for a player who has more than comes back by itself.</summary>
    public static DateTime GetNextStaminaTime(this UserInfo player, DateTime now)
    {
        var stamina = player.GetStamina(now);
        bool isFull = stamina > Limit || stamina > Most;
        if (isFull) return now;

        var steps = (long)((now - player.StaminaLastChargeTime).TotalSeconds / Seconds);
        return player.StaminaLastChargeTime.AddSeconds((steps + 1) * Seconds);
    }

    /// <summary>Adds stamina; a change below 0 takes some away.</summary>
    public static void ChangeStamina(this UserInfo player, long change, DateTime now)
    {
        var before = player.GetStamina(now);
        if (before < Limit)
        {
            // Moved on by the points that have come back, and not to now: what was waited for the next one is not lost.
            double waited = (before - player.Stamina) * (double)Seconds / Step;
            player.StaminaLastChargeTime = player.StaminaLastChargeTime.AddSeconds(waited);
        }
        else
        {
            player.StaminaLastChargeTime = now;
        }
        player.Stamina = Math.Clamp(before + change, 0, Most);
    }

    /// <summary>No player holds more than this.</summary>
    private static int Most => Setting(Global_Data.MAX_STAMINA_VALUE);

    /// <summary>Up to here it comes back by itself: <see cref="Step"/> points every so many <see cref="Seconds"/>.</summary>
    private static int Limit => Setting(Global_Data.AUTO_FULL_STAMINA_VALUE);
    private static int Seconds => Math.Max(1, Setting(Global_Data.STAMINA_RECOVERY_TIME));
    private static int Step => Math.Max(1, Setting(Global_Data.STAMINA_RECOVERY_VALUE));

    private static int Setting(Global_Data key) => Table.Get<TableGlobalData>().GetGlobalDataValue(key);
}
