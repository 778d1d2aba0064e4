using System.Collections;
using System.Globalization;

namespace Vantor.Client;

// An offer that comes by itself, for who has done enough today.
public sealed partial class Lobby_Root
{
    /// <summary>The player is back in the lobby, perhaps with one more mission done.</summary>
    public void SpotMissionProcess()
    {
        Stop(nameof(OfferSpotAd));
        if (userLevel > 0 && Object.IsActive) Run(OfferSpotAd(), nameof(OfferSpotAd));
    }

    private IEnumerator OfferSpotAd()
    {
        yield return Wait.Seconds(1);
        if (UIManager.Instance.GetPopupCount() > 0 || Data.LobbyState != Define.LobbyState.Lobby || CheckTutorial(false, userLevel) || !SpotAdPopup.IsAllowed) yield break;
        int cleared = DailyResetData.GetValue("MISSION_CLEAR_COUNT");
        var offer = Table.Get<TableSpotAd>().GetRows().OrderByDescending(row => row.Value, StringComparer.Ordinal).FirstOrDefault(row =>
            row.SpotType == SpotAdType.MissionClearCount && int.TryParse(row.Value, CultureInfo.InvariantCulture, out int needed) && cleared >= needed
            && !Player.UserSpotAdRewards.Exists(known => known.Id == row.Id && known.IsReward) && SpotAdPopup.IsFresh(row.Id));
        if (offer != null && Data.AdList.Find(watched => watched.AdId == offer.AdId)?.Count < Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SPOT_AD_POPUP_COUNT))
            _ = Ask(offer.Id);

        static async Task Ask(int offer)
        {
            try
            {
                var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.SpotAdSetting>("outgame/spotad-setting", new SpotAdSetting { SpotAdId = offer });
                if (answer is { ShowPopup: true }) (await UIManager.Instance.PushPopupAsync<SpotAdPopup>())?.Setup(answer);
            }
            catch (RequestFailedException e) { Log.Error("spot offer: " + e.Message); }
        }
    }
}
