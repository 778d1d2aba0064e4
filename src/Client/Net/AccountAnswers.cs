/*
 * Handles the heart-beat and tutorial answers of the server by noting their outcome in the
 * client's global data.
 */
namespace Vantor.Client;

public static partial class ReceivePacketHandler
{
    // A failing heart-beat counts too: the server is there.
    public static void HeartBeat(LocalResponse.HeartBeat answer, ProtocolEnum.ResultCode result) => ClientGlobalData.Instance.LastHeartBeatTime = TimeManager.GetCurrentDateTime();

    public static void TutorialClear(LocalResponse.TutorialClear answer, ProtocolEnum.ResultCode result)
    {
        // A failed answer must not record the tutorial as cleared.
        if (result != ProtocolEnum.ResultCode.Success) return;
        ClientGlobalData.Instance.UserInfo!.TutorialList.Add(new UserTutorial { Id = answer.TutorialId });
    }
}
