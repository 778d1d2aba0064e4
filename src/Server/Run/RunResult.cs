using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>
/// How the last run ended, kept until the player has come back from it to the lobby. Whoever closed the game between the last
/// blow and the result sees it at the next start.
/// </summary>
public sealed class RunResult
{
    public LocalResponse.ClearChapter? Won { get; set; }
    public LocalResponse.GameOver? Lost { get; set; }

    /// <summary>The game was started again before the player came back.</summary>
    public bool IsMissed { get; set; }

    /// <summary>The lobby's answer, and after it a result that was missed.</summary>
    internal static ResponseHeader Tell(Player player, ResponseHeader lobby)
    {
        if (player.Result is not { IsMissed: true } missed)
        {
            player.Result = null;
            return lobby;
        }

        missed.IsMissed = false;
        // The rewards are the player's by now: they are shown, and not given again.
        if (missed.Won != null)
        {
            missed.Won.Reward = Shown(missed.Won.Reward);
            missed.Won.ItemList = player.Info.UserItemList;
        }
        if (missed.Lost != null) missed.Lost.Reward = Shown(missed.Lost.Reward);
        return new CommonResponse { responseList = [lobby, missed.Won ?? (ResponseHeader)missed.Lost!] };

        static ItemResult Shown(ItemResult reward) =>
            new() { RewardList = reward.RewardList, SnackUnlockList = reward.SnackUnlockList };
    }
}
