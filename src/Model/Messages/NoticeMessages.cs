/*
 * Declares notices to the client, such as other players' achievements, a maintenance window or
 * waiting mail. They derive from ResponseHeader, so MessageJson finds and fills them by id just as
 * it does answers; NtfMail alone is a request. None bears LockPacket, so IsOn is false for them.
 */
using Vantor.Model;

namespace Vantor
{
    public sealed class NtfMail : RequestHeader;
}

namespace Vantor.LocalResponse
{
    /// <summary>What other players achieved runs through the lobby.</summary>
    public sealed class MegaphoneEquipment : ResponseHeader
    {
        public string Nickname { get; set; } = "";
        public string EquipmentId { get; set; } = "";
    }

    public sealed class MegaphoneTranscendence : ResponseHeader
    {
        public string Nickname { get; set; } = "";
        public string EquipmentId { get; set; } = "";
        public int TranscendenceValue { get; set; }
    }

    public sealed class MegaphoneSeasonGrade : ResponseHeader
    {
        public string Nickname { get; set; } = "";
        public int Grade { get; set; }
    }

    /// <summary>
    /// The spelling is part of the id, "Vantor.LocalResponse.MegaphoneChpaterClear". If the class
    /// had another name, FindClass would return null for that id.
    /// </summary>
    public sealed class MegaphoneChpaterClear : ResponseHeader
    {
        public string Nickname { get; set; } = "";
        public int ChapterId { get; set; }
    }

    /// <summary>A new maintenance window.</summary>
    public sealed class NoticeMaintenance : ResponseHeader
    {
        public MaintenanceInfo Data { get; set; } = new();
    }

    /// <summary>Mail is waiting to be fetched.</summary>
    public sealed class NoticeMail : ResponseHeader;

    public sealed class NtfMission : ResponseHeader
    {
        /// <summary>
        /// Stays false when the notice leaves it out.
        /// </summary>
        public bool Completeable { get; set; }
    }

    public sealed class EmailConfirmed : ResponseHeader
    {
        public UserGameEventInfo UserGameEventInfo { get; set; } = new();
    }
}
