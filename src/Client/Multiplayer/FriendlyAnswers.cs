/*
 * Handles the server's answers and notices about a friendly race. The current room is kept in
 * MultiPlayManager, and handlers act only when IsGood accepts the result. A start, whether it
 * comes as an answer or as a notice, sends "friendly/play", whose answer in turn asks for the
 * chapter. Leaving works in the same two steps: LeaveRoom sends "friendly/cancel", and the room is
 * cleared when FriendlyGameCancel gets a good answer.
 */
namespace Vantor.Client;

// A race among friends: the room, and who comes and goes in it. A player is in one room at most.
public static partial class ReceivePacketHandler
{
    private static FriendlyGameRoom? Room
    {
        get => MultiPlayManager.Instance.FriendlyGameRoom;
        set => MultiPlayManager.Instance.FriendlyGameRoom = value;
    }

    public static void FriendlyGame(LocalResponse.FriendlyGame answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Room = answer.FriendlyGameRoom;
        // With no room both comparisons are false, because a null state is not Completed and a
        // null time is not earlier than Now. So a player without a room sends no cancel.
        bool isOver = Room?.StateType == Define.GameStateType.Completed || Room?.EndTime < Now;
        // Room stays set for now, so notices for it are still taken until the cancel is answered.
        if (isOver) LeaveRoom();
    }

    public static void FriendlyGameCreate(LocalResponse.FriendlyGameCreate answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Room = answer.FriendlyGameRoom;
    }

    public static void FriendlyGameJoin(LocalResponse.FriendlyGameJoin answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Room = answer.FriendlyGameRoom;
    }

    public static void FriendlyGameCancel(LocalResponse.FriendlyGameCancel answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Room = null;
    }

    public static void FriendlyGameStart(LocalResponse.FriendlyGameStart answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) PlayInRoom();
    }

    /// <summary>The run is there, and its map follows.</summary>
    public static void FriendlyGamePlay(LocalResponse.FriendlyGamePlay answer, ProtocolEnum.ResultCode result)
    {
        // Sent only after the play answer has been accepted, since the map belongs to the run that
        // this answer confirms.
        if (IsGood(result)) NetworkManager.Instance.Request("outgame/move-chapter", new MoveChapter());
    }

    // News may still come from a room that the player has left.

    public static void NtfGameStart(LocalResponse.NtfGameStart answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result) && IsOurs(answer.RoomId)) PlayInRoom();
    }

    public static void NtfGameCancel(LocalResponse.NtfGameCancel answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result) && IsOurs(answer.RoomId)) LeaveRoom();
    }

    public static void NtfUserJoin(LocalResponse.NtfUserJoin answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result) && IsOurs(answer.RoomId)) util.UpdateFriendlyGameUser(answer.User);
    }

    public static void NtfUserState(LocalResponse.NtfUserState answer, ProtocolEnum.ResultCode result)
    {
        // Joining and a change of state go through the same update of one user.
        if (IsGood(result) && IsOurs(answer.RoomId)) util.UpdateFriendlyGameUser(answer.User);
    }

    public static void NtfUserLeave(LocalResponse.NtfUserLeave answer, ProtocolEnum.ResultCode result)
    {
        // IsOurs has just matched a real id, which is possible only with a room, hence the Room!.
        // If the user is no longer in the list, nothing is removed.
        if (IsGood(result) && IsOurs(answer.RoomId)) Room!.Players.RemoveAll(player => player.UserId == answer.UserId);
    }

    /// <summary>
    /// Without a room the left side is null and equals no real id, so late notices are dropped.
    /// </summary>
    private static bool IsOurs(string roomId) => Room?.RoomId == roomId;
    private static void PlayInRoom() => NetworkManager.Instance.Request("friendly/play", new FriendlyGamePlay());
    private static void LeaveRoom() => NetworkManager.Instance.Request("friendly/cancel", new FriendlyGameCancel());
}
