/*
 * Declares the messages of multiplayer seasons, ranking and friendly games: requests in Vantor,
 * answers and room notices in Vantor.LocalResponse. Season and ranking messages mostly lock the
 * screen, while the friendly game messages bear no LockPacket on either side. The Ntf classes are
 * pushed to the players in a room, yet derive from ResponseHeader, so they are read by the same
 * path as answers: ReadHeader, FindClass by id, then Fill.
 */
using Vantor.Model;

namespace Vantor
{
    [LockPacket] public sealed class GetMultiplaySeasonInfo : RequestHeader;

    [LockPacket]
    public sealed class MultiplayStart : RequestHeader
    {
        public int SlotIndex { get; set; }
    }

    [LockPacket]
    public sealed class MultiplayCancel : RequestHeader
    {
        /// <summary>Left by the home button; else by the back button.</summary>
        public bool isHome { get; set; }
        /// <summary>
        /// Written even when it was never set, so the receiver cannot tell an unset slot from slot
        /// 0.
        /// </summary>
        public int SlotIndex { get; set; }
    }

    [LockPacket]
    public sealed class MultiplayRanking : RequestHeader
    {
        /// <summary>Draws the promotion missions when there are none.</summary>
        public bool InitRankMission { get; set; }
    }

    /// <summary>
    /// Fetches the missions alone and without the lock; MultiplayRanking brings them together with
    /// season and rankings, and locks.
    /// </summary>
    public sealed class GetRankMission : RequestHeader;
    [LockPacket] public sealed class MultiplayMoveNextTier : RequestHeader;
    [LockPacket] public sealed class MultiplayResetRankMission : RequestHeader;

    [LockPacket]
    public sealed class MultiplaySeasonResult : RequestHeader
    {
        public int SeasonId { get; set; }
    }

    [LockPacket]
    public sealed class SeasonEquipmentProvide : RequestHeader
    {
        public int SeasonId { get; set; }
    }

    public sealed class FriendlyGamePlay : RequestHeader
    {
        /// <summary>
        /// May be null, and is then written as "RoomId":null, since only RequestKey is left out
        /// when null. FriendlyGameJoin and FriendlyGameStart declare theirs as not nullable.
        /// </summary>
        public string? RoomId { get; set; }
    }

    public sealed class FriendlyGameCancel : RequestHeader
    {
        public string? RoomId { get; set; }
    }

    public sealed class GetMultiplayInfo : RequestHeader;
    public sealed class MultiplayPreviousSeasonResult : RequestHeader;

    public sealed class MultiplayResult : RequestHeader
    {
        public int SlotIndex { get; set; }
    }

    public sealed class FriendlyGameCreate : RequestHeader
    {
        public int Grade { get; set; }
    }

    public sealed class FriendlyGameJoin : RequestHeader
    {
        public string RoomId { get; set; } = "";
    }

    public sealed class FriendlyGameStart : RequestHeader
    {
        public string RoomId { get; set; } = "";
    }
}

namespace Vantor.LocalResponse
{
    /// <summary>
    /// Lacks the "Get" of the request GetMultiplaySeasonInfo, so an answer's class cannot be
    /// derived from the request's name. The id inside the answer decides.
    /// </summary>
    [LockPacket]
    public sealed class MultiplaySeasonInfo : ResponseHeader
    {
        /// <summary>
        /// Both seasons are nullable, so a null that is sent is stored; IgnoreUnwantedNulls guards
        /// only members declared as not nullable. Check them before use.
        /// </summary>
        public UserSeasonInfo? SeasonInfo { get; set; }
        public UserSeasonInfo? PrevSeasonInfo { get; set; }
        /// <summary>
        /// Matched by name with case ignored, but letter for letter. A member sent under another
        /// spelling lands among the unknown ones, which Fill discards, and this list stays empty
        /// without an error.
        /// </summary>
        public List<MultiplayGameInfo> MultplayGameInfoList { get; set; } = [];
    }

    public sealed class GetMultiplayInfo : ResponseHeader
    {
        public List<MultiplayGameInfo> MultplayGameInfoList { get; set; } = [];
    }

    [LockPacket]
    public sealed class MultiplayStart : ResponseHeader
    {
        public MultiplayGameInfo MultiplayGameInfo { get; set; } = new();
        public ItemResult Stamina { get; set; } = new();
    }

    [LockPacket]
    public sealed class MultiplayCancel : ResponseHeader
    {
        public bool isHome { get; set; }
    }

    [LockPacket]
    public sealed class MultiplayRanking : ResponseHeader
    {
        public UserSeasonInfo SeasonInfo { get; set; } = new();
        public List<RankingEntry> Rankings { get; set; } = [];
        public List<UserMission> Missions { get; set; } = [];
        public int BestTier { get; set; }
    }

    public sealed class GetRankMission : ResponseHeader
    {
        public List<UserMission> Missions { get; set; } = [];
    }

    /// <summary>
    /// Season and rankings have the same names and types as in MultiplayRanking, but there are no
    /// missions and no BestTier here, so missions have to come from another answer.
    /// </summary>
    [LockPacket]
    public sealed class MultiplayMoveNextTier : ResponseHeader
    {
        public UserSeasonInfo SeasonInfo { get; set; } = new();
        public List<RankingEntry> Rankings { get; set; } = [];
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class MultiplayResetRankMission : ResponseHeader
    {
        public List<UserMission> Missions { get; set; } = [];
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class MultiplaySeasonResult : ResponseHeader
    {
        /// <summary>The season before this one, with its final rank.</summary>
        public UserSeasonInfo SeasonInfo { get; set; } = new();
        public ItemResult Reward { get; set; } = new();
    }

    /// <summary>
    /// Carries a SeasonInfo like MultiplaySeasonResult, but no Reward, and does not lift the lock.
    /// </summary>
    public sealed class MultiplayPreviousSeasonResult : ResponseHeader
    {
        public UserSeasonInfo SeasonInfo { get; set; } = new();
    }

    public sealed class MultiplayResult : ResponseHeader
    {
        /// <summary>
        /// Says to which slot the scores and the reward belong. An answer that leaves it out reads
        /// as slot 0.
        /// </summary>
        public int SlotIndex { get; set; }
        public List<MultiplayScore> Scores { get; set; } = [];
        public ItemResult Reward { get; set; } = new();
        public int Grade { get; set; }
        public int Point { get; set; }
    }

    [LockPacket]
    public sealed class SeasonEquipmentProvide : ResponseHeader
    {
        public UserEquipment EquipmentInfo { get; set; } = new();
        public EquipmentType changeSlot { get; set; }
        public int Index { get; set; }
    }

    /// <summary>
    /// Four answers hold nothing but a FriendlyGameRoom: this one and those for create, join and
    /// play. They remain separate classes because the id is taken from the class and tells the
    /// receiver which of them has come.
    /// </summary>
    public sealed class FriendlyGame : ResponseHeader
    {
        /// <summary>
        /// Starts as a new room and ignores null, so it can be read without a check; but an answer
        /// without a room then looks like one with a room of initial values.
        /// </summary>
        public FriendlyGameRoom FriendlyGameRoom { get; set; } = new();
    }

    public sealed class FriendlyGameCreate : ResponseHeader
    {
        public FriendlyGameRoom FriendlyGameRoom { get; set; } = new();
    }

    public sealed class FriendlyGameJoin : ResponseHeader
    {
        public FriendlyGameRoom FriendlyGameRoom { get; set; } = new();
    }

    public sealed class FriendlyGamePlay : ResponseHeader
    {
        public FriendlyGameRoom FriendlyGameRoom { get; set; } = new();
    }

    /// <summary>
    /// Without members of its own. If the answer holds only header members, Fill has no content to
    /// deserialize and calls the constructor; whether the start succeeded is read from the header,
    /// not from this object.
    /// </summary>
    public sealed class FriendlyGameStart : ResponseHeader;
    public sealed class FriendlyGameCancel : ResponseHeader;

    /// <summary>Pushed, as all of these, to everybody in the room.</summary>
    public sealed class NtfGameStart : ResponseHeader
    {
        public string RoomId { get; set; } = "";
    }

    public sealed class NtfGameCancel : ResponseHeader
    {
        public string RoomId { get; set; } = "";
    }

    public sealed class NtfUserJoin : ResponseHeader
    {
        public string RoomId { get; set; } = "";
        public FriendlyGameUser User { get; set; } = new();
    }

    public sealed class NtfUserState : ResponseHeader
    {
        public string RoomId { get; set; } = "";
        public FriendlyGameUser User { get; set; } = new();
    }

    /// <summary>
    /// Carries the user's id only, whereas NtfUserJoin and NtfUserState carry the whole
    /// FriendlyGameUser.
    /// </summary>
    public sealed class NtfUserLeave : ResponseHeader
    {
        public string RoomId { get; set; } = "";
        public long UserId { get; set; }
    }
}
