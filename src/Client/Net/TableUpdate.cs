namespace Vantor.Client;

/// <summary>Keeps this device's tables at the versions that the version record names.</summary>
public static class TableUpdate
{
    /// <summary>
    /// Lets one load at a time in: two would unpack into the same folder. Each world has its own, since a load that is cut
    /// off by the game's end never leaves.
    /// </summary>
    private sealed class Gate
    {
        public readonly SemaphoreSlim OneAtATime = new(1);
    }

    /// <summary>The device's own copy of the tables.</summary>
    public static string Folder => Path.Combine(World.Current.Device.CacheFolder, "tables");

    /// <summary>Unpacks archives into <see cref="Folder"/>.</summary>
    public static TablePatcher Patcher(Action<float>? progress = null)
    {
        var world = World.Current;
        var kept = world.Device.Preferences;
        return new(Exchange.Http, Folder, key => kept.Number(key), KeepVersion) { Progress = progress };

        void KeepVersion(string key, int version)
        {
            // A worker may have unpacked them.
            if (World.CurrentOrNone == world) Keep();
            else world.Post(Keep);

            void Keep()
            {
                kept.Set(key, version);
                kept.Save();
            }
        }
    }

    /// <summary>Fetches all tables when there are newer ones; <see cref="Table.LoadAll"/> then reads them.</summary>
    /// <returns>false after a failure: the player has been told and can only quit</returns>
    public static async Task<bool> DownloadTable(Action<float>? progress = null)
    {
        var patcher = Patcher(progress);
        var folder = Folder;
        var url = ServerDefine.TableUrl;
        int version = ServerDefine.TableVersion;

        var files = await Guarded(() => patcher.DownloadTable(url, version), missions: false);
        if (files == null) return false;
        Table.TABLE_PATH = folder;
        return true;
    }

    /// <summary>Fetches the missions when there are newer ones.</summary>
    /// <param name="isGameRunning">a failure then costs only a log line: the next news of a version tries again</param>
    /// <returns>the files that came; none after a failure</returns>
    public static Task<List<string>?> DownloadMission(Action<float>? progress = null, bool isGameRunning = false)
    {
        var patcher = Patcher(progress);
        var url = ServerDefine.MissionUrl;
        int version = ServerDefine.MissionVersion;
        return Guarded(() => patcher.DownloadMission(url, version), missions: true, isGameRunning);
    }

    private static async Task<List<string>?> Guarded(Func<Task<List<string>>> download, bool missions, bool quietly = false)
    {
        var gate = World.Current.Service<Gate>().OneAtATime;
        await World.Current.Outside(gate.WaitAsync());
        try { return await Repeatedly.Try(() => World.Current.Outside(download())); }
        catch (Exception e)
        {
            Log.Error(e.Message);
            if (quietly) return null;

            util.HideLockPacketPopup();
            var text = TablePatcher.ErrorTitle(StringHelper.Language, missions) + e.Message;
            UIManager.Instance.PushPopup<MessageBoxConfirm_NoSound>()?.Setup(MessageBoxType.Ok, text, util.ApplicationQuit);
            return null;
        }
        finally { gate.Release(); }
    }
}
