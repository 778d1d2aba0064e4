/*
 * Declares the messages for missions, mail, attendance, battle pass, events and sharing as plain
 * data: requests in Vantor, answers in Vantor.LocalResponse. The base constructors set Id to the
 * full class name, so "Vantor.GetAttendance" and "Vantor.LocalResponse.GetAttendance" are two ids
 * for one simple name. MessageJson finds an answer's class by that id and fills its members from
 * what the header left over, which makes class and member names part of the format. LockPacket is
 * not inherited, so request and answer are marked separately.
 */
using Vantor.Model;

namespace Vantor
{
    [LockPacket] public sealed class GetMission : RequestHeader;

    /// <summary>
    /// LocalResponse has a MissionComplete too, the one with the rewards, so code that uses both
    /// namespaces has to qualify the name.
    /// </summary>
    [LockPacket]
    public sealed class MissionComplete : RequestHeader
    {
        /// <summary>The mission's id in the table.</summary>
        public string MissionId { get; set; } = "";
    }

    /// <summary>Progress that only the client sees: a screen entered, a picture shared.</summary>
    [LockPacket]
    public sealed class MissionProcess : RequestHeader
    {
        public StatisticType StatisticType { get; set; }
        /// <summary>For a screen: "UI" and its name.</summary>
        public Dictionary<string, string> Identity { get; set; } = [];
    }

    /// <summary>
    /// Bears no LockPacket, so IsOn gives false and the screen is not locked while mail is fetched.
    /// </summary>
    public sealed class GetMail : RequestHeader
    {
        /// <summary>Mail after this one; 0 for all.</summary>
        public long LastSeq { get; set; }
    }

    /// <summary>Mail to mark as read, or whose items to take.</summary>
    public sealed class MailIdList : RequestHeader
    {
        /// <summary>
        /// An empty list is still written, as [], because Options leaves out no member for being
        /// empty.
        /// </summary>
        public List<long> MailIds { get; set; } = [];
    }

    [LockPacket] public sealed class GetAttendance : RequestHeader;
    [LockPacket] public sealed class RewardAttendance : RequestHeader;
    [LockPacket] public sealed class BattlePassRefresh : RequestHeader;

    [LockPacket]
    public sealed class BattlePassReward : RequestHeader
    {
        public int Level { get; set; }
        /// <summary>
        /// Goes out as "isPaid", since Options has no naming policy. Reading ignores case, but
        /// writing keeps the name as declared.
        /// </summary>
        public bool isPaid { get; set; }
    }

    /// <summary>
    /// Sends nothing beyond the header, neither a level nor isPaid, so the receiver has to know by
    /// itself which rewards are due.
    /// </summary>
    [LockPacket] public sealed class BattlePassRewardAll : RequestHeader;

    [LockPacket]
    public sealed class BattlePassSkip : RequestHeader
    {
        public int Level { get; set; }
    }

    [LockPacket] public sealed class GetGameEvent : RequestHeader;

    [LockPacket]
    public sealed class RewardPurchaseGameEvent : RequestHeader
    {
        public string GameEventId { get; set; } = "";
    }

    [LockPacket]
    public sealed class RewardRoulette : RequestHeader
    {
        public string GameEventId { get; set; } = "";
    }

    /// <summary>
    /// Neither this request nor its answer bears LockPacket, so the pair leaves the lock alone.
    /// </summary>
    public sealed class UsingBoardDice : RequestHeader
    {
        public string GameEventId { get; set; } = "";
    }

    [LockPacket]
    public sealed class EmailSubscribe : RequestHeader
    {
        public Define.LangType langType { get; set; }
        public string email { get; set; } = "";
    }

    [LockPacket]
    public sealed class ShareReward : RequestHeader
    {
        /// <summary>"inventory", "ranking", or the id of the cleared chapter.</summary>
        public string RewardId { get; set; } = "";
    }

    /// <summary>
    /// Sent without the lock although its answer bears LockPacket; IsOn looks only at the class of
    /// the message it is given.
    /// </summary>
    public sealed class GetGameHistory : RequestHeader;
}

namespace Vantor.LocalResponse
{
    [LockPacket]
    public sealed class Missions : ResponseHeader
    {
        public List<UserMission> Data { get; set; } = [];
    }

    /// <summary>
    /// When only header members are sent, ExtensionData is null and MessageJson.Fill creates this
    /// object by its constructor. Mission lists travel in Missions and MissionComplete instead.
    /// </summary>
    public sealed class GetMission : ResponseHeader;

    [LockPacket]
    public sealed class MissionComplete : ResponseHeader
    {
        /// <summary>
        /// A null sent for this list is dropped by the setter that MessageJson installs, so readers
        /// find the empty list. A list that is sent replaces the initial one and is not added to
        /// it.
        /// </summary>
        public List<UserMission> Data { get; set; } = [];
        public ItemResult Rewards { get; set; } = new();
    }

    public sealed class UserMailList : ResponseHeader
    {
        public List<UserMail> MailList { get; set; } = [];
    }

    public sealed class MailReward : ResponseHeader
    {
        public List<UserMail> MailList { get; set; } = [];
        public ItemResult Reward { get; set; } = new();
    }

    [LockPacket]
    public sealed class GetAttendance : ResponseHeader
    {
        /// <summary>None when no sheet is open.</summary>
        public UserAttendance? Attendance { get; set; }
    }

    [LockPacket]
    public sealed class RewardAttendance : ResponseHeader
    {
        /// <summary>
        /// Not nullable, unlike in the GetAttendance answer: a null sent for it leaves the initial
        /// object in place.
        /// </summary>
        public UserAttendance Attendance { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class BattlePassRefresh : ResponseHeader
    {
        /// <summary>None between two seasons.</summary>
        public UserBattlePass? BattlePass { get; set; }
    }

    [LockPacket]
    public sealed class BattlePassReward : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserBattlePass BattlePass { get; set; } = new();
    }

    [LockPacket]
    public sealed class BattlePassRewardAll : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserBattlePass BattlePass { get; set; } = new();
    }

    [LockPacket]
    public sealed class BattlePassSkip : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserBattlePass BattlePass { get; set; } = new();
    }

    [LockPacket]
    public sealed class GetGameEvent : ResponseHeader
    {
        public List<UserGameEventInfo> GameEventInfos { get; set; } = [];
    }

    [LockPacket]
    public sealed class RewardPurchaseGameEvent : ResponseHeader
    {
        public string GameEventId { get; set; } = "";
        /// <summary>
        /// The null handling in MessageJson passes over value types: left out, this stays 0, but a
        /// null sent for it makes reading fail with a JsonException.
        /// </summary>
        public int ClearCount { get; set; }
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class RewardRoulette : ResponseHeader
    {
        /// <summary>The slot on which the wheel stops.</summary>
        public int PickNum { get; set; }
        public ItemResult ItemResult { get; set; } = new();
    }

    public sealed class UsingBoardDice : ResponseHeader
    {
        /// <summary>
        /// 0 when the answer leaves it out, which cannot be told from a position 0 that was sent.
        /// </summary>
        public int Position { get; set; }
        public int ClearCount { get; set; }
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EmailSubscribe : ResponseHeader
    {
        public UserGameEventInfo UserGameEventInfo { get; set; } = new();
    }

    [LockPacket]
    public sealed class ShareReward : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public string RewardId { get; set; } = "";
    }

    [LockPacket]
    public sealed class GetGameHistory : ResponseHeader
    {
        public List<GameHistoryInfo> GameHistoryList { get; set; } = [];
    }
}
