namespace Vantor.Client;

/// <summary>
/// Reminds a player who went away: to come back, and that the daily gift is ready. While the player is here, none is
/// pending.
/// </summary>
public sealed class NotificationManager : SingletonGameObject<NotificationManager>
{
    private readonly Dictionary<LocalPushType, int> Handled_Ids = [];
    private bool isPause;

    /// <summary>The game runs, and the player looks at something else.</summary>
    public bool IsAway => isPause;

    private static IReminders Reminders => OutsideServices.Current.Reminders;
    /// <summary>In the device's own time: people live by it.</summary>
    private DateTime LocalNow => World.Clock.UtcNow.ToLocalTime();

    protected override void OnCreated() => Reminders.RemoveAll();
    protected override void OnFrame() => Reminders.ShowDue(LocalNow);

    /// <param name="fireTime">in the device's own time</param>
    public void AddPush(LocalPushType pushType, DateTime fireTime)
    {
        if (Table.Get<TableLocalPush>().GetData(pushType) is not { IsUsing: true } row) return;
        if (ClientGlobalData.InstanceOrNone is not { } data) return;

        bool isWanted = World.Device.Preferences.Number(KeyOf(data.UserInfo?.UserId ?? 0), 1) != 0;
        if (!isWanted) return;

        int id = Reminders.Send(new(StringHelper.GetString(row.Title), StringHelper.GetString(row.Desc), fireTime));
        if (!Handled_Ids.TryAdd(pushType, id)) Log.Error($"the reminder {pushType} is already on its way");
    }

    /// <summary>Also when it was not shown yet: who comes and goes all day must not be reminded once for each time.</summary>
    public void DeletePush(LocalPushType pushType)
    {
        if (Handled_Ids.Remove(pushType, out int id)) Reminders.Remove(id);
    }

    public void ClearNotification() => Reminders.RemoveAll();

    /// <summary>The player's own switch.</summary>
    public static string KeyOf(long userId) => "SetLocalPush" + userId;

    protected override void OnPaused(bool paused)
    {
        isPause = paused;
        if (paused) Leave();
        else TakeBack();
    }

    protected override void OnQuit()
    {
        if (!isPause) Leave();
    }

    private void TakeBack()
    {
        DeletePush(LocalPushType.ReconnectGuide);
        DeletePush(LocalPushType.DailyAd);
    }

    private void Leave()
    {
        TakeBack();
        var values = Table.Get<TableKeyValueData>();
        if (values.Count == 0) return;

        var now = LocalNow;
        AddPush(LocalPushType.ReconnectGuide, now.AddSeconds(values.GetIntValue("LocalPushGameQuit")));

        var target = now.Date.AddHours(values.GetIntValue("LocalPushDailyGiftTime"));
        if (now > target) target = target.AddDays(1);
        if (IsGiftReadyAt(target.ToUniversalTime())) AddPush(LocalPushType.DailyAd, target);
    }

    private static bool IsGiftReadyAt(DateTime utc)
    {
        if (ClientGlobalData.InstanceOrNone is not { UserInfo: { } player } data) return false;
        if (Table.Get<TableLobbyInfo>().GetData((int)Define.LobbyState.DailyAd) is not { } room) return false;
        if (player.GetUserLevel() < room.UnlockLevel) return false;

        var ads = Table.Get<TableAd>();
        var gift = data.AdList.Find(watched => ads.GetData(watched.AdId)?.RewardType == AdRewardType.SpecialSupriseGift);
        if (gift == null) return false;

        var ad = ads.GetData(gift.AdId)!;
        int limit = player.GetDailyViews(ad);
        bool isUsedUp = limit >= 0 && gift.Count >= limit;
        bool isNewDay = utc.Date > World.Current.Clock.UtcNow.Date;   // which brings new gifts
        bool isTooEarly = gift.RewardDate?.AddSeconds(ad.Delay) >= utc;
        return (isNewDay || !isUsedUp) && !isTooEarly;
    }
}
