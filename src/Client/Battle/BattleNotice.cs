/*
 * Shows one banner at a time over the battle and plays its animation. SetBattleStart and
 * SetTurnStart switch the banner on, fill in its texts and return the wait for the animation, with
 * Hide handed along to clear the banner.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The banners of a battle: its start, a boss, whose turn it is.</summary>
public sealed class BattleNotice : Component
{
    private ClipPlayer _animation = null!;
    private SceneObject battleStart = null!, turnStart = null!, bossStart = null!;
    private Label TurnCount = null!, _turnOwner = null!, _bossText = null!;
    private Image _bossImg = null!;

    /// <summary>
    /// A caller can wait on this; it stays true until Hide has run.
    /// </summary>
    public bool IsOpen => battleStart.ActiveSelf || turnStart.ActiveSelf || bossStart.ActiveSelf;

    /// <summary>
    /// Not an iterator itself: banner and sound start with the call, and only the returned wait has
    /// to be run. Without a boss it returns early, so the name and picture are touched only when
    /// there is one.
    /// </summary>
    public IEnumerator SetBattleStart(MonsterData? boss)
    {
        Show(boss == null ? battleStart : bossStart);
        SoundManager.Instance.PlayFx(boss == null ? "battle_start.wav" : "boss_start.wav");
        if (boss == null) return util.WaitAnimation(_animation, "Turn_Ready_ani", Hide);

        _bossText.Text = StringHelper.GetString(boss.Name);
        _bossImg.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Monster"))?[boss.Figure];
        return util.WaitAnimation(_animation, "Turn_Ready_Boss_ani", Hide);
    }

    public IEnumerator SetTurnStart(bool isPlayer, int turnCount)
    {
        Show(turnStart);
        TurnCount.Text = StringHelper.GetStringFormat("인게임_전투_턴수", turnCount);
        _turnOwner.Text = StringHelper.GetString(isPlayer ? "인게임_전투_플레이어턴" : "인게임_전투_적턴");
        return util.WaitAnimation(_animation, isPlayer ? "Turn_Count_ani" : "Turn_Count_enemy_ani", Hide);
    }

    /// <summary>
    /// Switching all three on each call keeps two banners from standing together. Null equals none
    /// of them and so hides them all.
    /// </summary>
    private void Show(SceneObject? banner)
    {
        battleStart.SetActive(banner == battleStart);
        turnStart.SetActive(banner == turnStart);
        bossStart.SetActive(banner == bossStart);
    }

    public void Hide() => Show(null);
}
