/*
 * Handles pushed notices: maintenance times, which go into ServerDefine, and megaphone lines about
 * players' deeds. The megaphone handlers share one path: IsAnnounced decides whether the kind is
 * to be shown, an id in the answer is turned into a name from the tables, and Announce formats the
 * line and adds it to the megaphone.
 */
namespace Vantor.Client;

// What the server tells without having been asked.
public static partial class ReceivePacketHandler
{
    public static void NoticeMaintenance(LocalResponse.NoticeMaintenance answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        var news = answer.Data;
        // The first notice is kept as the object itself, and the copies below then change nothing.
        // Later ones are copied into the object already held, whose other fields stay.
        ServerDefine.MaintenanceInfo ??= news;

        // All but "isBypass": whether this client may play on is said only by the version service.
        var held = ServerDefine.MaintenanceInfo;
        held.startTime = news.startTime;
        held.endTime = news.endTime;
        held.messages = news.messages;
    }

    public static void MegaphoneEquipment(LocalResponse.MegaphoneEquipment answer, ProtocolEnum.ResultCode result)
    {
        if (!IsAnnounced(MegaphoneType.Equipment_Get, result)) return;
        if (EquipmentName(answer.EquipmentId) is not { } name) return;
        Announce("메가폰_장비획득", answer.Nickname, name);
    }

    public static void MegaphoneTranscendence(LocalResponse.MegaphoneTranscendence answer, ProtocolEnum.ResultCode result)
    {
        if (!IsAnnounced(MegaphoneType.Equipment_Transcendence, result)) return;
        if (EquipmentName(answer.EquipmentId) is not { } name) return;
        Announce("메가폰_장비초월", answer.Nickname, name, answer.TranscendenceValue);
    }

    public static void MegaphoneSeasonGrade(LocalResponse.MegaphoneSeasonGrade answer, ProtocolEnum.ResultCode result)
    {
        if (!IsAnnounced(MegaphoneType.MultiplayGrade, result)) return;
        Announce("메가폰_시즌모드등급", answer.Nickname, answer.Grade);
    }

    public static void MegaphoneChpaterClear(LocalResponse.MegaphoneChpaterClear answer, ProtocolEnum.ResultCode result)
    {
        if (!IsAnnounced(MegaphoneType.EventMode_Clear, result)) return;
        if (Table.Get<TableChapterCommon>().GetData(answer.ChapterId) is not { } chapter) return;
        Announce("메가폰_이벤트모드클리어", answer.Nickname, StringHelper.GetString(chapter.Chapter_Name));
    }

    /// <summary>
    /// A failed result is logged and ends it there; the table is asked about the kind only after a
    /// good one.
    /// </summary>
    private static bool IsAnnounced(MegaphoneType kind, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) Log.Error("메가폰" + result);
        return IsGood(result) && Table.Get<TableMegaphone>().CheckUsing(kind);
    }

    /// <summary>
    /// Null when the table yields nothing for the id or the equipment has UnableEquip set; the
    /// callers then announce nothing.
    /// </summary>
    private static string? EquipmentName(string id)
    {
        var equipment = Table.Get<TableEquipment>().GetData(id);
        return equipment is { UnableEquip: false } ? MegaphoneController.GetEquipColorName(equipment) : null;
    }

    private static void Announce(string text, string nickname, params object[] about)
    {
        var name = MegaphoneController.GetNickNameColor(nickname);
        // The nickname is the first format argument and the rest follow in order: for a
        // transcendence nickname, equipment, value.
        UIManager.Instance.megaPhoneController.AddText(StringHelper.GetStringFormat(text, [name, .. about]));
    }
}
