/*
 * Answers the two nickname requests, a trial and a change. Both ask IsFree first. Change then
 * takes the price, claims the new name in the player store, gives the old one back, and last
 * writes the name into the player and counts the change.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Lobby;

/// <summary>Nobody shares a name, whatever its letter case. The first change is free.</summary>
internal sealed class Nicknames(PlayerStore players)
{
    public ResponseHeader Validate(Player player, NicknameValidation request) => IsFree(player, request.Nickname)
        ? new LocalResponse.NicknameValidation { isCheck = true }
        : new LocalResponse.NicknameValidation { ResultCode = ResultCode.InvalidNickname };

    public ResponseHeader Change(Player player, NicknameUpdate request)
    {
        Refusal.Unless(IsFree(player, request.Nickname), ResultCode.InvalidNickname);

        var ledger = new Ledger(player);
        if (player.Info.NicknameChangeCount > 0)
        {
            var price = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.NICKNAME_CHANGE_PRICE);
            ledger.Take(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", price);
        }

        // IsFree merely asks; TakeName claims the name and may still say no, which ends the change
        // before the player's own name is touched.
        Refusal.Unless(players.TakeName(request.Nickname, player.Info.UserId), ResultCode.InvalidNickname);
        bool isSameName = request.Nickname.Equals(player.Info.NickName, StringComparison.OrdinalIgnoreCase);
        // From "Tansy" to "TANSY" both are one name to the store, so giving up the old one would
        // give up the new one with it.
        if (!isSameName) players.LeaveName(player.Info.NickName, player.Info.UserId);
        player.Info.NickName = request.Nickname;
        player.Info.NicknameChangeCount++;
        MissionRules.Count(player, StatisticType.NickNameChange);

        return new LocalResponse.NicknameUpdate
        {
            Nickname = request.Nickname,
            NicknameChangeCount = player.Info.NicknameChangeCount,
            ItemResult = ledger.Result,
        };
    }

    private bool IsFree(Player player, string name) =>
        name.Length <= NicknameRules.MaxLength
        && NicknameRules.Check(name) == NicknameRules.Fault.None
        && players.IsNameFree(name, player.Info.UserId);
}
