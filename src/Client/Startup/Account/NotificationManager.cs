namespace Vantor.Client;

/// <summary>Reminders for a player who is away: come back, and the daily gift is ready.</summary>
public sealed class NotificationManager : Component;
