/*
 * Turns the name of a place into an opened screen or popup. ContentsMove first asks CheckMoveType
 * whether the player's level is high enough, then lets Open do the work, and runs the caller's
 * action only if Open answers true. GuideMissionMove takes the same path with a message added at
 * the end. A new place needs a case in Open, and also one in CheckMoveType if a level is to guard
 * it.
 */
namespace Vantor.Client;

// Every way that leads from one feature to another: missions, level-ups and the lobby's buttons all name a place.
public sealed partial class UIManager
{
    /// <summary>The level at which a place opens, and whether the player has it.</summary>
    public static (bool Open, int Level) CheckMoveType(MissionMoveType moveType)
    {
        // A place that is not listed here has no guard: it gets level 0 below and counts as open
        // from the start.
        Define.ContentsUnlockType? guard = moveType switch
        {
            MissionMoveType.Scene_Multi or MissionMoveType.Scene_Ranking => Define.ContentsUnlockType.MultiMode,
            MissionMoveType.Scene_Event => Define.ContentsUnlockType.EventMode,
            MissionMoveType.Scene_Char => Define.ContentsUnlockType.Character,
            MissionMoveType.Scene_WorkShop => Define.ContentsUnlockType.Workshop_Enchant,
            MissionMoveType.Scene_Craft => Define.ContentsUnlockType.Craft,
            MissionMoveType.Scene_Shop => Define.ContentsUnlockType.Shop,
            MissionMoveType.Popup_BattlePass => Define.ContentsUnlockType.BattlePass,
            MissionMoveType.Scene_Inventory => Define.ContentsUnlockType.Inventory,
            MissionMoveType.Scene_Mail => Define.ContentsUnlockType.Mail,
            MissionMoveType.Scene_Mission => Define.ContentsUnlockType.DailyWeeklyMission,
            MissionMoveType.Scene_SpecialMission => Define.ContentsUnlockType.EventMission,
            MissionMoveType.Scene_Attendance => Define.ContentsUnlockType.Attendance,
            MissionMoveType.Scene_PackageShop => Define.ContentsUnlockType.PackageShop,
            _ => null,
        };
        // With an unlock level of 10, a player at 9 gets (false, 10) and one at 10 gets (true,
        // 10). The level goes back in both cases because ContentsMove puts it into its toast.
        int level = guard is { } type ? Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(type) : 0;
        return (level <= Player.GetUserLevel(), level);
    }

    /// <summary>Opens a place; a closed one only says from which level on it is open.</summary>
    /// <param name="OnSuccessEvent">once, when the place has opened</param>
    public async Task ContentsMove(MissionMoveType moveType, Action? OnSuccessEvent = null)
    {
        var (open, level) = CheckMoveType(moveType);
        // Nothing is thrown or returned for a closed place, so a caller learns of success only
        // through the action.
        if (!open) SetToastMessage("토스트_컨텐츠_오픈레벨", level);
        else if (await Open(moveType)) OnSuccessEvent?.Invoke();
    }

    /// <summary>The same for a step of the guide, whose words are said again when the player is there.</summary>
    public Task GuideMissionMove(MissionMoveType type, string msg, Action? OnSuccessEvent) => ContentsMove(type, () =>
    {
        // The caller's action goes first, so whatever it closes or opens is done before the
        // message is laid over the screen.
        OnSuccessEvent?.Invoke();
        PushOverlay<GuideMissionSystemMsg>()?.Setup(msg);
    });

    /// <summary>Goes to a place; false when it could not be opened.</summary>
    private async Task<bool> Open(MissionMoveType place)
    {
        switch (place)
        {
            case MissionMoveType.None:
                // Nothing to open, yet it counts as success, so the caller's action still runs.
                return true;

            case MissionMoveType.Scene_Dictionary:
                return await PushAsync<DictionaryRoot>() != null;

            case MissionMoveType.Scene_Inventory:
                return await PushAsync<EquipmentRoot>() != null;

            case MissionMoveType.Scene_Craft:
                // The root decides by itself whether it can open, and its answer decides whether
                // the caller's action runs.
                return await CraftRoot.Open();

            case MissionMoveType.Scene_WorkShop:
                return await WorkShopRoot.Open();

            case MissionMoveType.Scene_Shop:
                await ShopRoot.Open();
                return true;

            case MissionMoveType.Scene_PackageShop:
                await ShopRoot.Open(packages: true);
                return true;

            case MissionMoveType.Scene_Single:
                await Lobby_Root.OpenChapters();
                return true;

            case MissionMoveType.Scene_Char:
                (await PushAsync<CharacterMain>())?.Setup();
                return true;

            case MissionMoveType.Scene_PlayerInfo:
                (await FindOrPushPopupAsync<LobbyPlayerInfoPopup>())?.Setup();
                return true;

            case MissionMoveType.Scene_History:
                (await FindOrPushPopupAsync<GameHistoryFullPopup>())?.Setup();
                return true;

            case MissionMoveType.Scene_Attendance:
                (await PushPopupAsync<WeeklyAttendancePopup>())?.Setup();
                return true;

            case MissionMoveType.Daily_Gift:
                (await PushPopupAsync<SpecialSurpriseGiftPopup>())?.Setup();
                return true;

            case MissionMoveType.Popup_BattlePass:
                (await FindOrPushPopupAsync<BattlePassPopup>())?.Setup(initScroll: true);
                return true;

            case MissionMoveType.Scene_Mail:
                // The mail has to be fetched before the popup is set up, since Setup is given
                // Data.MailList. The lock covers just the request: it is released when this
                // statement ends, also when the request throws.
                using (ScreenLocks.Instance.Hold(ScreenLock.Packet, this)) await NetworkRequestHelper.RequestMailPromise();
                (await FindOrPushPopupAsync<MailPopup>())?.Setup(Data.MailList);
                return true;

            case MissionMoveType.Scene_Mission:
                // A mission screen that is already open is left as it is, without a new request or
                // Setup.
                if (FindPopup<MissionMain>() != null) return true;
                // Awaited before the popup is pushed, so that its Setup runs after the request has
                // ended.
                await FetchMissions();
                (await PushPopupAsync<MissionMain>())?.Setup(isCompleteMission: false);
                return true;

            case MissionMoveType.Scene_SpecialMission:
                await FetchMissions();
                (await PushPopupAsync<SpecialMissionPopup>())?.Setup();
                return true;

            case MissionMoveType.Scene_Event:
                // The event mode has a second condition besides the level: the chapter table must
                // allow it at this moment. The false keeps the caller's action from running.
                if (!Table.Get<TableChapterCommon>().CheckUsingEventMode(Data.isHideCheat, Now))
                {
                    SetToastMessage("토스트_이벤트모드_준비중");
                    return false;
                }
                (await PushAsync<EventModeRoot>())?.Setup();
                return true;

            // The answer opens the league.
            case MissionMoveType.Scene_Ranking when HasLeague:
                // This case must stand before the next one, which also matches Scene_Ranking. A
                // player with Group 0 and no unrewarded previous season fails HasLeague and is led
                // to the multi mode instead. True is returned as soon as the question is sent, so
                // the caller's action does not wait for the league to appear.
                RankingFullPopup.Ask();
                return true;

            case MissionMoveType.Scene_Ranking or MissionMoveType.Scene_Multi:
                return await MultiModeRoot.Open();

            default:
                // A place without a case fails loudly here, after CheckMoveType has let it pass at
                // level 0. The exception ends up in the task, so a caller that discards the task
                // will not see it.
                throw new ArgumentOutOfRangeException(nameof(place), place, null);
        }
    }

    /// <summary>A league begins with the first race of a season; the last season may still have a prize there.</summary>
    private static bool HasLeague =>
        MultiPlayManager.Instance is { userSeasonInfo.Group: > 0 } or { userPrevSeasonInfo.Rewarded: false };

    /// <summary>Missions of a new day, or new ones of the table.</summary>
    private static async Task FetchMissions()
    {
        // Either reason is enough for a request; with neither, the missions already held are used.
        if (!Data.NeedMissionUpdate && !Data.IsMissionExpire()) return;
        try
        {
            await NetworkManager.Instance.RequestPromise<LocalResponse.Missions>("mission/get", new GetMission());
        }
        catch (RequestFailedException e)
        {
            // A failed request is only logged, so the mission screens still open, with whatever
            // missions Data holds.
            Log.Error("missions: " + e.Message);
        }
    }
}
