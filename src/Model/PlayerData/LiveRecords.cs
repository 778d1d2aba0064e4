namespace Vantor.Model;

public sealed class UserMission
{
    public long UserId { get; set; }
    /// <summary>The mission's id in the table.</summary>
    public string Case { get; set; } = "";
    public int Step { get; set; }
    public long Progress { get; set; }
    public DateTime? ClearTime { get; set; }
    public DateTime? UpdateTime { get; set; }
    /// <summary>End of the mission's current day, week or season.</summary>
    public DateTime ExpireTime { get; set; }
    public MissionStateType State { get; set; }
    public int GroupId { get; set; }
}

public sealed class UserMail
{
    public const int Read = 1;
    public const int Taken = 2;

    public long Seq { get; set; }
    public long UserId { get; set; }
    public long SystemMailId { get; set; }
    public Define.MailType MailType { get; set; }
    public List<MailMessage> Messages { get; set; } = [];
    public List<ItemForm> Rewards { get; set; } = [];
    /// <summary>0 for a new mail, then <see cref="Read"/>; from <see cref="Taken"/> on its gifts were taken.</summary>
    public int State { get; set; }
    public DateTime Expires { get; set; }
}

public sealed class MailMessage
{
    public string Lang { get; set; } = "";
    public string Subject { get; set; } = "";
    public string Content { get; set; } = "";
}

/// <summary>A mail to many players.</summary>
public sealed class SystemMail
{
    public int Id { get; set; }
    public Define.MailType MailType { get; set; }
    public Define.MailTargetType TargetType { get; set; }
    public string UserIds { get; set; } = "";
    public List<MailMessage> Messages { get; set; } = [];
    public List<ItemForm> Rewards { get; set; } = [];
    public DateTime BeginDate { get; set; }
    public DateTime ExpireDate { get; set; }
}

public sealed class UserAttendance
{
    public long UserId { get; set; }
    public int AttendanceId { get; set; }
    /// <summary>Days attended.</summary>
    public int Progress { get; set; }
    /// <summary>Days whose reward was taken.</summary>
    public int RewardCount { get; set; }
    public DateTime AttendanceDate { get; set; }
}

public sealed class UserBattlePass
{
    public int BattlePassId { get; set; }
    public int Level { get; set; }
    public long Exp { get; set; }
    public bool IsPaid { get; set; }
    /// <summary>Gained since <see cref="DailyResetDate"/>; the pass caps a day's gain.</summary>
    public long DailyAddExp { get; set; }
    public DateTime DailyResetDate { get; set; }
    /// <summary>Levels whose free reward was taken.</summary>
    public List<int> FreeRewardedList { get; set; } = [];
    public List<int> PaidRewardedList { get; set; } = [];
}

/// <summary>The player's state in one live event; what the values mean depends on the event's kind.</summary>
public sealed class UserGameEventInfo
{
    public long UserId { get; set; }
    public string GameEventId { get; set; } = "";
    public GameEventType EventType { get; set; }
    public int Value1 { get; set; }
    public int Value2 { get; set; }
    public string ValueString1 { get; set; } = "";
    public string ValueString2 { get; set; } = "";
    public DateTime CreateDate { get; set; }
}

public sealed class UserShareReward
{
    public long UserId { get; set; }
    public string Id { get; set; } = "";
}
