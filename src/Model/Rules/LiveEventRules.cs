using System.Text.RegularExpressions;

namespace Vantor.Model;

/// <summary>What client and server must agree on about the live events.</summary>
public static partial class LiveEventRules
{
    /// <summary>What ends in the year 2100 has no end, and no period is told for it.</summary>
    public static bool IsEndless(this DateTime end) => end.Year >= 2100;

    /// <summary>How many days of a bought event have opened: one each midnight, the first with the purchase.</summary>
    public static int GetOpenDays(this UserGameEventInfo bought, DateTime now) => (now.Date - bought.CreateDate.Date).Days + 1;

    /// <summary>How many days a bought event pays. None for an event that isn't sold.</summary>
    public static int GetPaidDays(string eventId)
    {
        var table = Table.Get<TablePurchaseEventClearReward>();
        return table.GetData(eventId, false) is { } row ? table.GetRewardMaxDay(row) : 0;
    }

    /// <summary>Whether a day of a bought event waits to be taken.</summary>
    public static bool HasDayToTake(this UserGameEventInfo bought, DateTime now)
    {
        int taken = bought.Value1;
        return taken < Math.Min(bought.GetOpenDays(now), GetPaidDays(bought.GameEventId));
    }

    public static bool IsEmailAddress(string text) => text.Length <= 254 && EmailAddress().IsMatch(text);

    private const string NamePart = @"[a-zA-Z0-9!#$%&'*+/=?^_`{|}~-]+";
    private const string HostPart = @"[a-zA-Z0-9]([a-zA-Z0-9-]*[a-zA-Z0-9])?";

    [GeneratedRegex($@"^{NamePart}(\.{NamePart})*@({HostPart}\.)+{HostPart}\z", RegexOptions.CultureInvariant)]
    private static partial Regex EmailAddress();
}
