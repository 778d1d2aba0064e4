namespace Vantor.Client;

// In the lobby: the first run, and a word about each thing when it opens.

/// <summary>The way into the first run. The lesson ends when that run starts; until then the lobby offers nothing else.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_01")]
public sealed class Tutorial_01 : TutorialBase
{
    public void OnClickSingeMode() => _ = OpenChapter();

    private async Task OpenChapter()
    {
        HideSteps();
        await Lobby_Root.OpenChapters();
        bool isOpen = On<SingleMode_Root>() != null;
        Show(isOpen ? 2 : 1);   // else the same step again
    }

    /// <summary>A refused start leaves the chapter's own button to try again.</summary>
    public void OnClickStart()
    {
        HideSteps();
        On<SingleMode_Root>()?.OnClickStart();
    }
}

/// <summary>Who the player is, and a name of one's own.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_06_NickName")]
public sealed class Tutorial_06_NickName : TutorialBase
{
    public void OnClickPlayerInfo() => _ = GoTo(MissionMoveType.Scene_PlayerInfo, next: 1);

    public void OnClickNickname()
    {
        On<LobbyPlayerInfoPopup>()?.OnClickNickName();
        OnClickClose();
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_07_DailyWeeklyMission")]
public sealed class Tutorial_07_DailyWeeklyMission : TutorialBase
{
    public void OnClickMission()
    {
        if (IsDone("7")) return;   // a late second tap, while the lesson closes
        _ = Screens.ContentsMove(MissionMoveType.Scene_Mission);
        base.OnClickClose();
    }
}

/// <summary>Missions that come on their own and do not stay.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_08_EventMission")]
public sealed class Tutorial_08_EventMission : TutorialBase
{
    public void OnClickMission()
    {
        _ = Screens.ContentsMove(MissionMoveType.Scene_SpecialMission);
        base.OnClickClose();
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_09_BattlePass")]
public sealed class Tutorial_09_BattlePass : TutorialBase
{
    public void OnStep1() => _ = GoTo(MissionMoveType.Popup_BattlePass, next: 1);

    /// <summary>A tap on the levels takes the gift there. Beside them it leads to what opens the lower row.</summary>
    public override void OnClickClose()
    {
        base.OnClickClose();
        if (!IsTapInLight) On<BattlePassPopup>()?.OnClickBuy();
    }
}

/// <summary>A room that has opened: its door, and what can be done behind it. Seen is learnt.</summary>
public abstract class RoomTutorial : TutorialBase
{
    protected abstract MissionMoveType Place { get; }

    public override void Setup()
    {
        base.Setup();
        ClearIfNew();
    }

    public void OnClickRoom() => _ = Enter();
    protected virtual Task Enter() => GoTo(Place, next: 1);
    public override void OnClickClose() => Close();
}

/// <summary>The newest piece is put on together.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_30_Inventory")]
public sealed class Tutorial_30_Inventory : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_Inventory;

    [NotCloned] private UserEquipment? _piece;

    protected override async Task Enter()
    {
        _piece = Player.UserEquipmentList.FindLast(piece =>
            !Player.ContainSameEquipmentUserSlot(piece.Seq)
            && piece.GetEquipmentData() is { UnableEquip: false });

        // Without one the lesson goes straight to its last words.
        if (_piece != null) Light(step: 1, $"{nameof(EquipmentRoot)}/{_piece.EquipmentId}");
        await GoTo(Place, next: _piece != null ? 1 : 2);
    }

    /// <summary>At its best place.</summary>
    public void OnClickEquipmentEquip()
    {
        if (_piece != null && Player.Foretell(_piece) is { } wearing) EquipmentRoot.Wear(_piece, wearing.Index);
        Show(2);
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_21_Character")]
public sealed class Tutorial_21_Character : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_Char;

    /// <summary>The last tap is one on the mission's button, once there is something to take.</summary>
    public override void OnClickClose()
    {
        if (On<CharacterMain>()?.Missions is { IsDone: true } missions) missions.OnClickMissionComplete();
        Close();
    }
}

/// <summary>After the first level of a character: the way home.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_33_CharacterReturn")]
public sealed class Tutorial_33_CharacterReturn : TutorialBase
{
    public override void Setup()
    {
        base.Setup();
        ClearIfNew();
    }

    public override void OnClickClose()
    {
        Screens.FindHud<Hud_Lobby>()?.OnClickHome();
        Close();
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_13_Workshop_Reinforce")]
public sealed class Tutorial_13_Workshop_Reinforce : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_WorkShop;
}

[UIResourceKey("Prefab/Tutorial/Tutorial_10_Shop")]
public sealed class Tutorial_10_Shop : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_Shop;
}

[UIResourceKey("Prefab/Tutorial/Tutorial_11_Craft")]
public sealed class Tutorial_11_Craft : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_Craft;
}

/// <summary>Another trade of the workshop: the room, the trade's tab, and what it does.</summary>
public abstract class TradeTutorial : RoomTutorial
{
    protected override MissionMoveType Place => MissionMoveType.Scene_WorkShop;
    protected abstract LeftTabState Tab { get; }

    public void OnClickTab()
    {
        On<WorkShopRoot>()?.Setup(Tab);
        Show(2);
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_14_Workshop_Transcendence")]
public sealed class Tutorial_14_Workshop_Transcendence : TradeTutorial
{
    protected override LeftTabState Tab => LeftTabState.Transcendence;
}

[UIResourceKey("Prefab/Tutorial/Tutorial_15_Workshop_Decomposition")]
public sealed class Tutorial_15_Workshop_Decomposition : TradeTutorial
{
    protected override LeftTabState Tab => LeftTabState.Recycle;
}

/// <summary>The arena opens, and everybody who looks in gets the season's lantern.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_12_Multi_Guide")]
public sealed class Tutorial_12_Multi_Guide : TutorialBase
{
    public void OnClickRoom() => _ = GoTo(MissionMoveType.Scene_Multi, next: 1);

    /// <summary>However the lesson ends: the arena waited for it with the lantern.</summary>
    public override void OnPop()
    {
        base.OnPop();
        if (On<MultiModeRoot>() != null) MultiPlayManager.Instance.AskForLantern();
    }
}

/// <summary>After the first race there is a league to look at, and what it is worth.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_32_Ranking")]
public sealed class Tutorial_32_Ranking : TutorialBase
{
    public void OnClickRanking() => _ = OpenLeague();

    private async Task OpenLeague()
    {
        HideSteps();
        await Screens.ContentsMove(MissionMoveType.Scene_Ranking);
        // The welcome to the league has the first word.
        while (On<RankingFullPopup>() == null || MultiPlayManager.Instance.IsFirstChangeTier) await World.NextFrame();

        Show(1);
    }

    public void OnClickRankingReward()
    {
        On<RankingFullPopup>()?.OnClickInfo();
        Show(2);
    }

    /// <summary>Back to the doors: the next race is the way up.</summary>
    public override void OnClickClose()
    {
        base.OnClickClose();
        On<RankingInfoPopup>()?.Close();
        if (On<RankingFullPopup>() is { } league) league.OnClickMultiMode();
        else _ = Screens.ContentsMove(MissionMoveType.Scene_Multi);
    }
}
