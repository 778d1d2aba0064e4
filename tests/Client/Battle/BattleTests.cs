using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public class BattleTests
{
    private static bool IsWon => UIManager.Instance.FindPopup<RewardListPopup>() != null;
    private static bool IsLost => UIManager.Instance.FindPopup<GameOverPopup>() != null;

    [Fact]
    public void A_battle_is_played_with_the_pointer_from_its_start_to_victory()
    {
        using var stage = new BattleStage(BuiltContent.Folder(""));
        Assert.True(stage.UntilReady());
        stage.FightOn(() => IsWon || IsLost);
        Assert.True(IsWon);
        Assert.Empty(stage.Battle._enemyList);
        Assert.DoesNotContain(stage.Errors, error => !error.Contains("Pool") && !error.StartsWith("go is"));
    }

    [Fact]
    public void Who_only_ends_turns_falls_and_the_game_goes_on()
    {
        using var stage = new BattleStage(BuiltContent.Folder(""));
        for (int turn = 0; turn < 60 && !IsLost; turn++)
        {
            if (!stage.Until(() => IsLost || stage.IsReady) || IsLost) break;
            stage.Tap(new(514, -180));
            stage.Step(.2);
        }
        Assert.True(IsLost);
        Assert.Equal(Define.UserState.IsLobby, ClientGlobalData.Instance.UserInfo!.State);
    }
}
