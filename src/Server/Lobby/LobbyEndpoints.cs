using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using Vantor.Server.Shop;

namespace Vantor.Server.Lobby;

/// <summary>The way into the game, and what the lobby asks by itself.</summary>
internal static class LobbyEndpoints
{
    public static void Register(GameApi api, PlayerStore players)
    {
        api.On<GameStart>("outgame/start", Start);
        // False would make the client ask again at once, and so on.
        api.On<LoginStatus>("outgame/login-status", (_, _) => new LocalResponse.LoginStatus { Status = true });
        api.On<CheckDaily>("outgame/check-daily", CheckDaily);
        api.On<MoveLobby>("outgame/move-lobby", MoveLobby);
        api.On<TutorialClear>("outgame/tutorial-clear", ClearTutorial);

        var names = new Nicknames(players);
        api.On<NicknameValidation>("outgame/nickname-validation", names.Validate);
        api.On<NicknameUpdate>("outgame/nickname-update", names.Change);
    }

    private static ResponseHeader Start(Player player, GameStart request)
    {
        TurnTime(player);
        MissionRules.Count(player, StatisticType.Login);
        if (player.Result is { } result) result.IsMissed = true;
        foreach (var hero in player.Info.CharacterList) MendLook(hero);
        return new LocalResponse.GameStart { UserInfo = player.Info, serverTime = player.Now };
    }

    /// <summary>A hero whose look has left the tables wears the first one.</summary>
    private static void MendLook(UserCharacter hero)
    {
        var looks = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(hero.Id) ?? [];
        bool isLost = looks.Count > 0 && !looks.Exists(look => look.Id == hero.CurrentSkinId);
        if (isLost) hero.CurrentSkinId = looks[0].Id;
    }

    /// <summary>
    /// A new day opens the next shares of deliveries. A new month puts the old seasons away; what was not collected lies in
    /// the letters then.
    /// </summary>
    private static void TurnTime(Player player)
    {
        MonthlyPackages.Refresh(player);
        BattlePassRules.Current(player);
        Seasons.PutOutOldLanterns(player);
    }

    /// <summary>All that a new day changes. The client asks again every minute until missions and attendance have brought it.</summary>
    private static ResponseHeader CheckDaily(Player player, CheckDaily request)
    {
        TurnTime(player);
        MissionRules.Count(player, StatisticType.Login);
        return new CommonResponse
        {
            responseList =
            [
                new LocalResponse.CheckDaily(),
                new LocalResponse.Missions { Data = player.Missions },
                new LocalResponse.GetAttendance { Attendance = Attendance.Current(player) },
                new LocalResponse.BattlePassRefresh { BattlePass = player.Info.BattlePass },
                new LocalResponse.UserMailList { MailList = player.Mail },
                new LocalResponse.ShopMonthlyInfo { ShopMonthlyInfos = player.Info.UserMonthlyInfo },
            ],
        };
    }

    private static ResponseHeader MoveLobby(Player player, MoveLobby request)
    {
        // A player in the middle of a run stays there: the client opens the place that the state names.
        if (player.Run == null) player.Info.State = Define.UserState.IsLobby;
        TurnTime(player);
        return RunResult.Tell(player, new LocalResponse.MoveLobby { UserInfo = player.Info });
    }

    private static ResponseHeader ClearTutorial(Player player, TutorialClear request)
    {
        bool isNumber = int.TryParse(request.TutorialId, out var number) && request.TutorialId == $"{number}";
        Refusal.Unless(isNumber && number is > 0 and < 100, ResultCode.BadRequest);
        player.FinishTutorial(request.TutorialId);
        return new LocalResponse.TutorialClear { TutorialId = request.TutorialId };
    }
}
