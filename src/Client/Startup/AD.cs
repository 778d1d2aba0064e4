namespace Vantor.Client;

/// <summary>Films that are watched for a reward. A desktop has none: every offer pays at once.</summary>
public static class AD
{
    public static void Load() { }

    /// <summary>Shows the film of an offer; the reward follows when it was watched to its end.</summary>
    /// <param name="value">the spot offer that the film is for</param>
    public static void Show(AdData? ad, Action<LocalResponse.AdReward>? reward, bool isIngame, Action? close = null, Action? fail = null, string? value = null)
    {
        if (ad == null) { Log.Info("no ad data"); return; }
        _ = Claim();

        async Task Claim()
        {
            try
            {
                var network = NetworkManager.Instance;
                if (await network.RequestPromise<LocalResponse.StartAd>("ad/start/" + ad.Id, new StartAd()) is { ResultCode: ProtocolEnum.ResultCode.Success }
                    && await network.RequestPromise<LocalResponse.AdReward>("ad/reward/" + ad.Id, new AdReward { Value = value }) is { ResultCode: ProtocolEnum.ResultCode.Success } given)
                    reward?.Invoke(given);
                else fail?.Invoke();
            }
            catch (RequestFailedException e)
            {
                Log.Error($"ad {ad.Id}: {e.Message}");
                fail?.Invoke();
            }
        }
    }
}
