using System.Collections;

namespace Vantor.Client;

/// <summary>Everything the client knows while a player is signed in.
/// Answer handlers fill it; screens read it and change the player only through requests.</summary>
public sealed partial class ClientGlobalData : SingletonGameObject<ClientGlobalData>
{
    public Define.LobbyState LobbyState => UIManager.InstanceOrNone?.Feature ?? Define.LobbyState.Lobby;
    /// <summary>The player as the server last sent it; none before the game starts.</summary>
    public UserInfo? UserInfo;
    public readonly GameHistoryController HistoryController = new();
    public Dictionary<MissionCategoryType, List<UserMission>> Missions = [];
    /// <summary>The current run; none outside of one.</summary>
    public InGameInfo? InGameInfo;
    public UserAttendance? Attendance { get; private set; }
    public readonly List<UserMail> MailList = [];
    public readonly List<UserShopInfo> ShopBuyCountList = [];
    public readonly List<UserShopCeilingInfo> ShopGachaCeilingCount = [];
    public readonly List<UserAdInfo> AdList = [];
    public List<UserGameEventInfo> GameEventInfos = [];
    public Action? OnChnageGameEventInfos, OnChangeAttendance_Event;
    /// <summary>Missions changed: the lobby shows its marks anew.</summary>
    public event Action? MissionsChanged;
    /// <summary>The pass takes experience again. Told here, since answers replace the player's pass.</summary>
    public event Action? OnChangeDailyLimitEvent;

    public Define.LangType _langType { get => StringHelper.Language; set => StringHelper.Language = value; }
    /// <summary>Moments on the server's clock. No heart-beat is due before the game has started.</summary>
    public DateTime GameStartDate, LastHeartBeatTime = DateTime.MaxValue;
    /// <summary>The access token. It goes into requests and nowhere else.</summary>
    public string? JWT;
    public string FcmToken = "";
    public float CurrentTimeScale = 1;
    /// <summary>Set when the start has loaded what effects need.</summary>
    public bool IntroResourceLoadComplted;
    public bool NeedMissionUpdate = true;
    /// <summary>The player is on the way in: from the game's start until the lobby or a run is reached.</summary>
    public bool isFirstConnect;
    /// <summary>Leaves out the chapters that their table hides. Testers can switch it off.</summary>
    public bool isHideCheat;
    /// <summary>The level from which the player has come to a new one that the lobby has still to celebrate.</summary>
    public int? LevelBefore;
    public bool isLevelUp => LevelBefore != null;
    /// <summary>By kind and place: a slot that a new level opened, which the equipment page has still to celebrate.</summary>
    public readonly bool[,] EquipmentUnlockEffect = new bool[5, 3];
    /// <summary>Which load times of the first battle have still to be reported.</summary>
    public bool isFirstLoad1 = true, isFirstLoad2 = true, isFirstLoad3 = true, isFirstLoad4 = true, isFirstLoad5 = true;

    private readonly Dictionary<string, DateTime> _dailyResetTime = [];

    /// <summary>Whether the player is on a chapter's map or in a battle.</summary>
    public bool IsInRun => UserInfo is { State: not Define.UserState.IsLobby };
    public bool SkipAuth => World.Device.Preferences.Text("FAKE_LOGIN_STRING") == "Local";

    /// <summary>Forgets the player, so that the next one on this machine finds nothing of the last.</summary>
    public void Clear()
    {
        CurrentTimeScale = 1;
        JWT = null;
        FcmToken = "";
        LastHeartBeatTime = DateTime.MaxValue;
        isFirstConnect = false;
        IntroResourceLoadComplted = false;

        UserInfo = null;
        InGameInfo = null;
        Attendance = null;
        LevelBefore = null;
        NeedMissionUpdate = true;
        Missions = [];
        GameEventInfos = [];
        MailList.Clear();
        ShopBuyCountList.Clear();
        ShopGachaCeilingCount.Clear();
        AdList.Clear();
        _dailyResetTime.Clear();
        HistoryController.SetDataList([]);
        Array.Clear(EquipmentUnlockEffect);
        Cookie.UsePublicData();
    }

    protected override void OnEnabled() => Run(RefreshBattlePass());

    /// <summary>The pass counts a day's experience up to a limit, also for a player who stays over midnight.</summary>
    private IEnumerator RefreshBattlePass()
    {
        while (true)
        {
            if (UserInfo?.BattlePass?.RefreshDailyLimit() == true) OnChangeDailyLimitEvent?.Invoke();
            yield return Wait.Seconds(60);
        }
    }

    public void SetAttendance(UserAttendance? attendance)
    {
        Attendance = attendance;
        OnChangeAttendance_Event?.Invoke();
    }

    public long GetLastMailSeq() => MailList.Count == 0 ? 0 : MailList.Max(m => m.Seq);

    // ---- lists that answers merge into ----

    public void UpdateGameEventInfo(UserGameEventInfo info) => GameEventInfos.Merge(info, held => held.GameEventId);

    public void RefreshShopInfo(List<UserShopInfo> infos)
    {
        foreach (var i in infos) ShopBuyCountList.Merge(i, held => held.Id);
    }

    public void RefreshShopCeilingInfo(List<UserShopCeilingInfo>? infos)
    {
        foreach (var i in infos ?? []) ShopGachaCeilingCount.Merge(i, held => held.Id);
    }

    public void RefreshAdList(List<UserAdInfo> infos)
    {
        AdList.Clear();
        AdList.AddRange(infos);
    }

    /// <summary>The first list is taken whole; later ones only change what is known.</summary>
    public void UpdateAdList(List<UserAdInfo> infos)
    {
        bool isFirst = AdList.Count == 0;
        foreach (var info in infos)
        {
            bool isKnown = AdList.Exists(held => held.AdId == info.AdId);
            if (isFirst || isKnown) AdList.Merge(info, held => held.AdId);
        }
    }

    // ---- what is fetched anew each day ----

    /// <summary>Notes that this was fetched just now.</summary>
    public void AddDailyResetTime(string kind) => _dailyResetTime[kind] = Now;

    /// <summary>Whether it was fetched on another day than today.</summary>
    public bool CheckDailyResetTime(string kind) => _dailyResetTime.TryGetValue(kind, out var at) && at.Date != Now.Date;
}

/// <summary>The player's finished runs.</summary>
public sealed class GameHistoryController
{
    public event Action? Changed;
    public List<GameHistoryInfo> dataList { get; private set; } = [];

    public void SetDataList(List<GameHistoryInfo> list)
    {
        dataList = list;
        Changed?.Invoke();
    }

    /// <summary>A result that is told at the next start is in the list already.</summary>
    public void AddData(GameHistoryInfo info)
    {
        dataList.Merge(info, run => run.GameId);
        Changed?.Invoke();
    }
}
