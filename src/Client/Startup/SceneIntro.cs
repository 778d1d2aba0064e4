using System.Collections;

namespace Vantor.Client;

/// <summary>The first scene only opens the next one.</summary>
public sealed class boot : Component
{
    protected override void OnFirstFrame()
    {
        AppTracker.SendEvent(APP_EVENT.AppLaunch);
        World.Scenes.Load("Intro");
    }
}

/// <summary>
/// The way from the first picture to the title page: the language, the versions, the tables, the views of the lobby.
/// Each step starts the next; one that fails tells the player and ends the way.
/// </summary>
public sealed class SceneIntro : Component
{
    private sealed class Process
    {
        public bool IsExcuted;
    }

    private Intro_Root mainIntro = null!;
    /// <summary>The views of the lobby are read while the version service answers and the tables come.</summary>
    private Routine _lobby = null!;
    /// <summary>The page tells about the tables, and not about those views.</summary>
    private bool _tablesCome;

    /// <summary>Opens this scene instead when the program was started in a later one.</summary>
    public static bool ExecuteIfNotInitialize()
    {
        var world = World.Current;
        if (world.Service<Process>().IsExcuted) return false;
        world.Post(() => world.Scenes.Load("Intro"));
        return true;
    }

    protected override void OnCreated()
    {
        World.Service<Process>().IsExcuted = true;
        // A restart has thrown the old one away.
        if (UIManager.InstanceOrNone == null) UIManager.Create(World);
        _ = NotificationManager.Instance;   // takes back the reminders: the player is here
        UIInitGameObject.Begin(World);
    }

    protected override void OnFirstFrame() => Run(Begin());

    private IEnumerator Begin()
    {
        var kept = World.Device.Preferences;
        if (kept.Number("FIRST_CONNECT") == 0) kept.Set("FIRST_CONNECT", 1);
        UIManager.Instance.Clear();
        CheckLanguage();

        // Until the server's tables are here, the texts that came with the program.
        Table.TABLE_PATH = World.Assets.PathOf("tables");
        yield return World.Outside(Table.LoadAll(["String_All.json"]));

        yield return PrefabManager.PreLoading(ViewLists.Intro, () => null);
        mainIntro = UIManager.Instance.Push<Intro_Root>() ?? throw new InvalidOperationException("no title page");
        mainIntro.SetTextInfo("플랫폼 로드중...");
        mainIntro.SetLogo();
        yield return null;   // the page is seen before more is begun

        _lobby = Run(PrefabManager.PreLoading(ViewLists.Lobby, () => _tablesCome ? null : mainIntro));
        Run(Co_CheckVersion());
    }

    /// <summary>The player's choice, or at the first start the nearest to what the device speaks.</summary>
    public void CheckLanguage()
    {
        const string key = "LOCAL_LANGUAGE";
        var kept = World.Device.Preferences;
        if (kept.Number(key, -1) < 0)
        {
            kept.Set(key, (int)Languages.OfDevice(World.Device.Language));
            kept.Save();
        }

        var language = (Define.LangType)kept.Number(key);
        Data._langType = language;
        Fonts.Of(World).Language = Languages.CodeOf(language);
        Log.Info("Current Language : " + language);
    }

    /// <summary>
    /// Asks the version service where everything is and whether the game is open. Whoever develops on this machine alone
    /// asks nobody.
    /// </summary>
    public IEnumerator Co_CheckVersion()
    {
        Log.Info("BuildSetting.buildVersion : " + BuildSetting.buildVersion);
        if (BuildSetting.IsLocal)
        {
            mainIntro.HideTextInfo();
            LoadAssets();
            yield break;
        }

        var loader = new VersionLoader();
        (string Korean, string English, Func<Task<bool>> Load)[] steps =
        [
            ("서버 타임 로드중...", "Server Time Loading...", loader.GetVersionTime),
            ("버전 정보 로드중...", "Version Info Loading...", loader.GetVersion),
            ("점검 정보 로드중...", "Maintenance Info Loading...", loader.GetMaintenance),
        ];
        foreach (var step in steps)
        {
            mainIntro.SetTextInfo(Languages.Say(step.Korean, step.English));
            var answer = step.Load();
            yield return answer;
            if (!answer.Result) yield break;   // the player has been told and can only quit
        }

        mainIntro.HideTextInfo();
        if (ServerDefine.IsClosed) UIManager.Instance.PushPopup<IntroCheckPopup>()?.Setup(this);
        else LoadAssets();
    }

    /// <summary>Also the way past a maintenance that this client may ignore.</summary>
    public void LoadAssets()
    {
        if (BuildSetting.IsLocal)
        {
            Run(CoLoading());
            return;
        }

        var download = new AddressablesHelper(AddressablesHelper.DefaultLabel, Show, () => Run(CoLoading()), TryAgain);
        download.Start();

        void Show(float share) => mainIntro.ShowProgress(Languages.Say("다운로드 중...", "Downloading..."), share);

        void TryAgain(Exception error)
        {
            Log.Error("bundles", error);
            UIManager.Instance.PushPopup<MessageBoxConfirm_NoSound>()
                ?.Setup(MessageBoxType.Ok, Languages.DownloadFailed, LoadAssets);
        }
    }

    private IEnumerator CoLoading()
    {
        AppTracker.SendEvent(APP_EVENT.Init_Load_Start);
        Data.IntroResourceLoadComplted = true;

        // Pictures are decoded by workers while the tables come.
        var atlases = ViewLists.LoadAtlases(World);
        // What writes messages takes longer to get ready than a frame has.
        _ = Task.Run(() => MessageJson.Write(new GameStart()));

        var tables = LoadTables();
        yield return tables;
        if (!tables.Result) yield break;   // the player has been told and can only quit

        yield return _lobby;
        yield return atlases;
        AppTracker.SendEvent(APP_EVENT.Init_Load_Complete);
        mainIntro.LobbyResourcesLoadComplted = true;
    }

    private async Task<bool> LoadTables()
    {
        _tablesCome = true;
        try
        {
            var damaged = await FetchAndReadTables();
            if (damaged?.Count > 0 && !BuildSetting.IsLocal)
            {
                // Damaged on this device: they are fetched once more.
                TableUpdate.Patcher().Distrust();
                damaged = await FetchAndReadTables();
            }
            return damaged != null;
        }
        finally
        {
            _tablesCome = false;
            mainIntro.HideProgress();
        }
    }

    /// <returns>the damaged files; none when the tables could not be fetched and the player has been told</returns>
    private async Task<List<string>?> FetchAndReadTables()
    {
        var fetch = Tell(Languages.Say("다운로드 중...", "Downloading..."));
        if (BuildSetting.IsLocal)
        {
            var unpacking = TableUpdate.Patcher(fetch)
                .DownloadAndExtract(World.Assets.PathOf("tables"), TablePatcher.TableFileName, clearDir: true);
            await World.Outside(unpacking);
            Table.TABLE_PATH = TableUpdate.Folder;
        }
        else
        {
            if (!await TableUpdate.DownloadTable(fetch)) return null;
            if (await TableUpdate.DownloadMission(fetch) == null) return null;
        }

        var read = Tell(Languages.Say("데이터 로드중...", "TableData Loading..."));
        read(0);
        var damaged = await World.Outside(Table.LoadAll(progress: read));
        if (!BuildSetting.IsLocal)
        {
            ServerDefine.LoadedTableVersion = ServerDefine.TableVersion;
            ServerDefine.LoadedMissionVersion = ServerDefine.MissionVersion;
        }
        return damaged;

        // Workers tell how far they are; the page belongs to the game thread.
        Action<float> Tell(string words) => share => World.Post(() => mainIntro.ShowProgress(words, share));
    }
}
