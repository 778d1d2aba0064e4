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

    private Button _btn => Object.Get<Button>()!;
    private static MultiPlayManager Race => MultiPlayManager.Instance;
    private MultiplayGameInfo? Game => Race.MultiplayGameInfo.Find(game => game.SlotIndex == _slotIndex);
    /// <summary>The others still run, whether the player has ended or not.</summary>
    private bool IsOnAir => Game?.InGameInfo is { GameStateType: Define.GameStateType.Playing or Define.GameStateType.Completed } game && Now <= game.EndTime;

    /// <summary>The season is about to end: no race begins any more.</summary>
    private static bool IsLastHour => Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now)?.BeginsRaces(Now) != true;

    public void Init(int slotIndex, ChapterCommonInfoData chapter)
    {
        (_slotIndex, _chapter, _btn.Interactable) = (slotIndex, chapter, true);
        _staminaText.Text = $"{chapter.Stamina}";
        Stop(nameof(Co_waitTime));
        Run(Co_waitTime());
    }

    private IEnumerator Co_waitTime()
    {
        for (string shown = ""; ;)
        {
            bool onAir = IsOnAir;
            var state = onAir ? "경주_문_방송중" : IsLastHour ? "경주_문_닫힘" : "경주_문_준비";
            if (state != shown)
            {
                _doorText.Text = StringHelper.GetString(shown = state);
                _goTime.SetActive(onAir);
                _goStamina.SetActive(!onAir);
                _ani.Play(onAir ? "MultiMode_Door_OnAir" : "MultiMode_Door_Ready");
                _ani.Object.GetOrAdd<Group>().Alpha = onAir || !IsLastHour ? 1 : .45f;
            }
            if (onAir) _remainTimeText.Text = StringHelper.TimeToStrHMS((long)(Game!.InGameInfo!.EndTime - Now).TotalSeconds, "");
            yield return Wait.Seconds(1);
        }
    }

    public void OnClickButtonDoor()
    {
        var player = Player;
        if (IsOnAir) _ = Watch();
        else if (!player.CheckUsingInventorySlot()) MessageBoxConfirm.Notify("OK팝업_인벤토리MAX_게임진입불가", () => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory));
        else if (player.CheckMultiModeStat(StartPlay)) StartPlay();
    }

    private async Task Watch() => (await UIManager.Instance.PushPopupAsync<RaceWatchPopup>())?.Setup(Game!);

    private void StartPlay()
    {
        if (util.GetCurrentStamina() < _chapter.Stamina) MessageBoxConfirm.Notify("공용_스태미너부족", () => UIManager.Instance.FindHud<Hud_Lobby>()?.OnClickAddStamina());
        else if (IsLastHour) MessageBoxConfirm.Notify("OK팝업_시즌초기화_1시간전");
        else if (_btn.Interactable) _ = CoStartMulti();
    }

    private async Task CoStartMulti()
    {
        _btn.Interactable = false;
        try
        {
            _ani.Play("MultiMode_Door_Ready_action");
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart { SlotIndex = _slotIndex }) ?? throw new RequestFailedException("no answer");
            ReceivePacketHandler.TakeReward(answer.Stamina);
            Race.BeginMatching(answer.MultiplayGameInfo);
            // The rank before the race; the result compares with it.
            NetworkManager.Instance.Request("Multi/multiplay-ranking", new MultiplayRanking());
            (await UIManager.Instance.PushAsync<MultiModeWaitingRoom>())?.Setup();
        }
        catch (RequestFailedException e) { Log.Error("no race: " + e.Message); }
        finally { _btn.Interactable = true; }
    }
}
