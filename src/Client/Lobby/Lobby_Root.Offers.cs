/*
 * Offers the player a spot ad once enough missions are cleared today. SpotMissionProcess starts
 * OfferSpotAd afresh, which waits for a quiet lobby, picks a row of the table and checks the ad's
 * count against the global limit. Only then is the server asked, and its answer decides whether
 * the popup opens.
 */
using System.Collections;
using System.Globalization;

namespace Vantor.Client;

// An offer that comes by itself, for who has done enough today.
public sealed partial class Lobby_Root
{
    /// <summary>The player is back in the lobby, perhaps with one more mission done.</summary>
    public void SpotMissionProcess()
    {
        // Stopped by name first, so repeated calls leave one coroutine and start its wait again.
        Stop(nameof(OfferSpotAd));
        if (userLevel > 0 && Object.IsActive) Run(OfferSpotAd(), nameof(OfferSpotAd));
    }

    private IEnumerator OfferSpotAd()
    {
        yield return Wait.Seconds(1);
        // Whatever the player has tapped meanwhile comes first.
        yield return Wait.Until(() => !NetworkManager.Instance.IsBusy);
        // A room being entered counts as a disturbance, and so does the -1 of a cleared lobby,
        // since only 0 passes.
        bool isUndisturbed = IsInSight
            && _selectLobbyInfoID == 0
            && !CheckTutorial(isPushTutorial: false, userLevel);
        if (!isUndisturbed || !SpotAdPopup.IsAllowed) yield break;

        int cleared = DailyResetData.GetValue("MISSION_CLEAR_COUNT");
        var offer = Table.Get<TableSpotAd>().GetRows()
            .Where(row => row.SpotType == SpotAdType.MissionClearCount)
            .OrderByDescending(row => row.Value, StringComparer.Ordinal)
            .FirstOrDefault(row => IsEarned(row) && !IsTaken(row) && SpotAdPopup.IsFresh(row.Id));
        if (offer == null) yield break;

        long limit = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SPOT_AD_POPUP_COUNT);
        // An ad that has no entry in the list yields null, and null < limit is false, so nothing
        // is asked.
        if (Data.AdList.Find(watched => watched.AdId == offer.AdId)?.Count < limit) _ = Ask(offer.Id);

        // A value that is no whole number is never earned; "3" is earned from the third cleared
        // mission on.
        bool IsEarned(SpotAdData row) => int.TryParse(row.Value, CultureInfo.InvariantCulture, out int needed) && cleared >= needed;
        static bool IsTaken(SpotAdData row) => Player.UserSpotAdRewards.Exists(known => known.Id == row.Id && known.IsReward);

        // Nobody awaits this, so a failed request is caught and logged here. Stopping the
        // coroutine does not call back a request already sent.
        static async Task Ask(int offer)
        {
            try
            {
                var request = new SpotAdSetting { SpotAdId = offer };
                var answer = await NetworkManager.Instance
                    .RequestPromise<LocalResponse.SpotAdSetting>("outgame/spotad-setting", request);
                if (answer is not { ShowPopup: true }) return;

                var popup = await UIManager.Instance.PushPopupAsync<SpotAdPopup>();
                popup?.Setup(answer);
            }
            catch (RequestFailedException e)
            {
                Log.Error("spot offer: " + e.Message);
            }
        }
    }
}
