using System.Collections;

namespace Vantor.Client;

/// <summary>The others come one by one; then the race begins. Who leaves before that has paid all the same.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_WaitingRoom")]
public sealed class MultiModeWaitingRoom : UIBasePage
{
    private const int MostDots = 6;

    private MultiModeCRT[] _multiModeCRT = [];
    private Label _textLoading = null!;
    private SceneObject _countAni = null!;

    public void Setup()
    {
        if (MultiPlayManager.Instance.CurrentMultiGameInfo is not { } game)
        {
            Close();
            return;
        }

        int seconds = Table.Get<TableCommonMultiPlayInfo>().GetData(game.InGameInfo!.SeasonId)?.MatchingTime ?? 3;
        // The last one comes half a second before the end.
        int lastHundredth = Math.Max(1, seconds * 100 - 50);
        foreach (var racer in game.Players) racer.waitTime = Random.Shared.Next(lastHundredth) / 100f;
        game.Players = [.. game.Players.OrderBy(racer => racer.waitTime)];

        foreach (var (i, screen) in _multiModeCRT.Index())
        {
            screen.Object.SetActive(i <= game.Players.Count);   // the first one is the player's
            screen.Init();
        }
        _multiModeCRT[0].Setup(game, MultiPlayManager.GetPlayer(game), waitTime: 0);
        foreach (var (screen, racer) in _multiModeCRT.Skip(1).Zip(game.Players)) screen.Setup(game, racer, racer.waitTime);

        _countAni.SetActive(false);
        Stop(nameof(Co_WaitMatchingTime));
        Run(Co_WaitMatchingTime(seconds));
    }

    private IEnumerator Co_WaitMatchingTime(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            var dots = new string('.', i % (MostDots + 1));
            _textLoading.Text = StringHelper.GetString("인게임_멀티모드_대기룸_스트링4") + dots;
            yield return Wait.Seconds(1);
        }

        _textLoading.Text = StringHelper.GetString("인게임_멀티모드_대기룸_스트링5");
        _countAni.SetActive(true);
        yield return util.WaitAnimation(_countAni.Get<ClipPlayer>(), "MultiMode_Count");
        UIManager.Instance.FindPopup<MessageBoxConfirm>()?.Close();

        // Who has called the race off in time leaves the room with the answer.
        yield return Wait.Until(() => !NetworkManager.Instance.IsBusy);
        if (!WillBeHide) NetworkManager.Instance.Request("outgame/move-chapter", new MoveChapter());
    }

    public override bool OnPreBack()
    {
        AskToLeave(isHome: false);
        return false;
    }

    /// <summary>The race has begun for the server: whoever goes must call it off.</summary>
    public void AskToLeave(bool isHome)
    {
        var request = new MultiplayCancel { isHome = isHome, SlotIndex = MultiPlayManager.Instance.MatchingMultiModeSlotIndex };
        MessageBoxConfirm.Ask("스태미너_소모_경고", () => NetworkManager.Instance.Request("Multi/multiplay-cancel", request));
    }

    public override Define.LobbyState? Feature => Define.LobbyState.MultiModeWaitingRoom;
}
