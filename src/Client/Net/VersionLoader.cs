using System.Text.Json;

namespace Vantor.Client;

/// <summary>
/// Asks the version service what must be known before anybody signs in: the time, where everything is, whether the game
/// is open.
/// </summary>
public sealed class VersionLoader
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>
    /// While the game runs, a record that can't be fetched leaves the old one and a log line. At the start it ends the
    /// program.
    /// </summary>
    public bool IsGameRunning { get; init; }

    public async Task<bool> GetVersionTime()
    {
        var time = await Load<VersionTimeInfo>(ServerDefine.VersionServerTimeUrl, error => Say(
            "버전 시간 정보 확인에 실패했습니다. ",
            "VersionTime情報チェックに失敗しました。 ",
            "版本时间信息检查失败。 ",
            "版本時間信息檢查失敗。 ",
            "VersionTime Info Check Failed. ") + "\n" + error);
        if (time == null) return false;

        ServerDefine.VersionTimeInfo = time;
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(time.serverTime));   // the title tells times, too
        return true;
    }

    /// <returns>false also when the stores hold a newer build: the player has been told</returns>
    public async Task<bool> GetVersion()
    {
        var versions = await Load<VersionData>(ServerDefine.VersionServerUrl, error => Say(
            "버전 정보 확인에 실패했습니다. ",
            "バージョン情報の確認に失敗しました。 ",
            "版本信息检查失败。 ",
            "版本信息檢查失敗。 ",
            "Version Info Check Failed. ") + $"\n({error})");
        if (versions == null) return false;

        Log.Info($"Live version info. {versions.live}");
        Log.Info($"Review version info. {versions.review}");
        ServerDefine.VersionData = versions;
        if (!ServerDefine.IsOutdated) return true;

        bool isKorean = StringHelper.Language == Define.LangType.KR;
        var news = isKorean ? "새로운 업데이트 버젼이 존재합니다." : "A new update version exists.";
        Tell(news, () => _ = OpenStore(BuildSetting.Instance.StorePage));
        return false;
    }

    private static async Task OpenStore(string store)
    {
        if (await World.Current.Device.OpenBrowser(store)) util.ApplicationQuit();
        else Tell(store, util.ApplicationQuit);
    }

    public async Task<bool> GetMaintenance()
    {
        var maintenance = await Load<MaintenanceInfo>(ServerDefine.MaintenanceUrl, error => Say(
            "점검 정보 확인에 실패했습니다. ",
            "メンテナンス情報のチェックに失敗しました。 ",
            "维护信息检查失败。 ",
            "維護信息檢查失敗。 ",
            "Maintenance Info Check Failed. ") + "\n" + error);
        if (maintenance == null) return false;

        var messages = string.Join(" / ", maintenance.messages.Select(message => message.content));
        var time = $"startTime : {maintenance.startTime:u}, endTime : {maintenance.endTime:u}";
        Log.Info($"Maintenance. {time}, messages : {messages}");
        ServerDefine.MaintenanceInfo = maintenance;
        return true;
    }

    /// <summary>What an address answers; none after a failure, which is logged.</summary>
    public async Task<string?> DownloadString(string url)
    {
        using var patience = new CancellationTokenSource(Patience);
        try { return await World.Current.Outside(Exchange.Http.GetStringAsync(url, patience.Token)); }
        catch (Exception e) when (e
            is HttpRequestException
            or OperationCanceledException
            or InvalidOperationException
            or UriFormatException)
        {
            Log.Error($"{url}: {e.Message}");
            return null;
        }
    }

    /// <summary>The record at an address; none after a failure, of which the player has been told.</summary>
    private async Task<T?> Load<T>(string url, Func<string, string> describe) where T : class
    {
        try { return await Repeatedly.Try(Read); }
        catch (Exception e)
        {
            Log.Error(e.Message);
            if (!IsGameRunning) Tell(describe(e.Message), util.ApplicationQuit);
            return null;
        }

        async Task<T> Read()
        {
            var text = await DownloadString(url);
            var record = string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<T>(text, MessageJson.Options);
            return record ?? throw new InvalidDataException(typeof(T).Name + " Null");
        }
    }

    // There may be no texts yet to look these up in.
    private static string Say(string kr, string jp, string cs, string ct, string other) => StringHelper.Language switch
    {
        Define.LangType.KR => kr,
        Define.LangType.JP => jp,
        Define.LangType.CS => cs,
        Define.LangType.CT => ct,
        _ => other,
    };

    private static void Tell(string text, Action ok) =>
        UIManager.Instance.PushPopup<MessageBoxConfirm_NoSound>()?.Setup(MessageBoxType.Ok, text, ok);
}
