using System.Collections;

namespace Vantor.Client;

/// <summary>A door of the arena: free, or with a race behind it that still goes on.</summary>
public sealed class MultiModeDoor : Component
{
    private Label _doorText = null!, _remainTimeText = null!, _staminaText = null!;
    private SceneObject _goTime = null!, _goStamina = null!;
    private ClipPlayer _ani = null!;
    private int _slotIndex;
    [NotCloned] private ChapterCommonInfoData _chapter = new();

    private static MultiPlayManager Race => MultiPlayManager.Instance;
    private MultiplayGameInfo? Game => Race.MultiplayGameInfo.Find(game => game.SlotIndex == _slotIndex);

    /// <summary>The others still run, whether the player has ended or not.</summary>
    private bool IsOnAir =>
        Game?.InGameInfo is { GameStateType: Define.GameStateType.Playing or Define.GameStateType.Completed } game
        && Now <= game.EndTime;

    private static CommonMultiPlayInfoData? Season => Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now);

    /// <summary>The season is over, or about to end: no race begins any more.</summary>
    private static bool IsLastHour => Season?.BeginsRaces(Now) != true;

    public void Init(int slotIndex, ChapterCommonInfoData chapter)
    {
        _slotIndex = slotIndex;
        _chapter = chapter;
        _staminaText.Text = $"{chapter.Stamina}";
        Stop(nameof(Co_waitTime));
        Run(Co_waitTime());
    }

    private IEnumerator Co_waitTime()
    {
        string shown = "";
        while (true)
        {
            bool isOnAir = IsOnAir;
            bool isClosed = !isOnAir && IsLastHour;

            var state = "경주_문_준비";
            if (isOnAir) state = "경주_문_방송중";
            else if (isClosed) state = "경주_문_닫힘";

            if (state != shown)
            {
                shown = state;
                _doorText.Text = StringHelper.GetString(state);
                _goTime.SetActive(isOnAir);
                _goStamina.SetActive(!isOnAir);
                _ani.Undo();   // it has blazed up if a race was to begin
                _ani.Play(isOnAir ? "MultiMode_Door_OnAir" : "MultiMode_Door_Ready");
                _ani.Object.GetOrAdd<Group>().Alpha = isClosed ? .45f : 1;
            }

            if (isOnAir)
            {
                var left = Game!.InGameInfo!.EndTime - Now;
                _remainTimeText.Text = StringHelper.TimeToStrHMS((long)left.TotalSeconds, "");
            }
            yield return Wait.Seconds(1);
        }
    }

    public void OnClickButtonDoor()
    {
        var player = Player;
        if (IsOnAir) _ = Watch();
        else if (!player.CheckUsingInventorySlot()) MessageBoxConfirm.Notify("OK팝업_인벤토리MAX_게임진입불가", OpenInventory);
        else if (player.CheckMultiModeStat(okEvent: StartPlay)) StartPlay();   // else it asks first, whether to go all the same

        static void OpenInventory() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory);
    }

    private async Task Watch() => (await UIManager.Instance.PushPopupAsync<RaceWatchPopup>())?.Setup(Game!);

    private void StartPlay()
    {
        if (util.GetCurrentStamina() < _chapter.Stamina) MessageBoxConfirm.Notify("공용_스태미너부족", OfferStamina);
        else if (IsLastHour) MessageBoxConfirm.Notify(Season == null ? "OK팝업_시즌초기화_정산시간" : "OK팝업_시즌초기화_1시간전");
        else _ = CoStartMulti();

        static void OfferStamina() => UIManager.Instance.FindHud<Hud_Lobby>()?.OnClickAddStamina();
    }

    private async Task CoStartMulti()
    {
        // The door itself stays on: it would turn grey in the moment that it blazes up.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        try
        {
            const string blaze = "MultiMode_Door_Ready_action";
            _ani.Play(blaze);
            while (_ani.Object.IsActive && _ani.IsPlaying(blaze)) await World.NextFrame();

            var request = new MultiplayStart { SlotIndex = _slotIndex };
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.MultiplayStart>("Multi/multiplay-start", request)
                ?? throw new RequestFailedException("no answer");

            ReceivePacketHandler.TakeReward(answer.Stamina);
            Race.BeginMatching(answer.MultiplayGameInfo);
            // The rank before the race; the result compares with it.
            NetworkManager.Instance.Request("Multi/multiplay-ranking", new MultiplayRanking());
            (await UIManager.Instance.PushAsync<MultiModeWaitingRoom>())?.Setup();
        }
        catch (RequestFailedException e)
        {
            Log.Error("no race: " + e.Message);
            Init(_slotIndex, _chapter);
        }
    }
}
