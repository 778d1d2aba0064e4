namespace Vantor.Client;

// What the server tells without having been asked.
public static partial class ReceivePacketHandler
{
    public static void NoticeMaintenance(LocalResponse.NoticeMaintenance answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var (held, news) = (ServerDefine.MaintenanceInfo, answer.Data);
        if (held == null) ServerDefine.MaintenanceInfo = news;
        else (held.startTime, held.endTime, held.messages) = (news.startTime, news.endTime, news.messages);   // who may play on does not change
    }

    public static void MegaphoneEquipment(LocalResponse.MegaphoneEquipment answer, ProtocolEnum.ResultCode result)
    {
        if (IsAnnounced(MegaphoneType.Equipment_Get, result) && EquipmentName(answer.EquipmentId) is { } name) Announce("메가폰_장비획득", answer.Nickname, name);
    }

    public static void MegaphoneTranscendence(LocalResponse.MegaphoneTranscendence answer, ProtocolEnum.ResultCode result)
    {
        if (IsAnnounced(MegaphoneType.Equipment_Transcendence, result) && EquipmentName(answer.EquipmentId) is { } name) Announce("메가폰_장비초월", answer.Nickname, name, answer.TranscendenceValue);
    }

    public static void MegaphoneSeasonGrade(LocalResponse.MegaphoneSeasonGrade answer, ProtocolEnum.ResultCode result)
    {
        if (IsAnnounced(MegaphoneType.MultiplayGrade, result)) Announce("메가폰_시즌모드등급", answer.Nickname, answer.Grade);
    }

    public static void MegaphoneChpaterClear(LocalResponse.MegaphoneChpaterClear answer, ProtocolEnum.ResultCode result)
    {
        if (IsAnnounced(MegaphoneType.EventMode_Clear, result) && Table.Get<TableChapterCommon>().GetData(answer.ChapterId) is { } chapter)
            Announce("메가폰_이벤트모드클리어", answer.Nickname, StringHelper.GetString(chapter.Chapter_Name));
    }

    private static bool IsAnnounced(MegaphoneType kind, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) Log.Error("메가폰" + result);
        return IsGood(result) && Table.Get<TableMegaphone>().CheckUsing(kind);
    }

    private static string? EquipmentName(string id) =>
        Table.Get<TableEquipment>().GetData(id) is { UnableEquip: false } equipment ? MegaphoneController.GetEquipColorName(equipment) : null;

    private static void Announce(string text, string nickname, params object[] about) =>
        UIManager.Instance.megaPhoneController.AddText(StringHelper.GetStringFormat(text, [MegaphoneController.GetNickNameColor(nickname), .. about]));
}
