using System.Collections;

namespace Vantor.Client;

// A battle ends with a won stage, a cleared chapter, or the player's fall.
public sealed partial class Battle2
{
    /// <summary>A defeat that waits until the player's figure has fallen.</summary>
    private LocalResponse.GameOver? _gameOverResponse;
    /// <summary>The fallen boss who waits for the finale.</summary>
    private PlayerInfo? _finale;
    /// <summary>Where the last boss fell, maybe before his guests: there the chapter's treasure lies.</summary>
    private SceneObject? _treasurePlace;

    private IEnumerator ClearStage(LocalResponse.ClearStageIngame e)
    {
        if (PlayerOrNone is { } user) user.State = e.State;
        PutHandAway();
        yield return AwaitFalls(e);

        if (RunOrNone is { } run)
        {
            if (run.ChapterInfo != null) run.ChapterInfo.CurrentStageID = e.NextStageId;
            run.CurHP = Facts.Hero.Hp;
            run.MaxHP = Facts.Hero.MaxHp;
            run.ReceiveRewCard = e.ReceiveRewCard;
            run.ReceiveRewBadge = e.ReceiveRewBadge;
            run.ReceiveRewInstanceBuff = e.ReceiveRewInstanceBuff;
            run.ReceiveRewRemoveCard = e.ReceiveRewRemoveCard;
            run.ReceiveRewEquipmentCard = e.ReceiveRewEquipmentCard;
            run.ReceiveRewMedicalKit = e.ReceiveRewMedicalKit;
            run.StageClearSecs = e.StageClearSecs;
            run.UserInstanceBuffList = e.instanceBuffList;
        }

        ClearField();
        _skillCardScrollView.Object.SetActive(false);
        UIManager.Instance.FindPopup<Battle_PlayerBuff_Popup>()?.Close();
        if (e.isChapterClear) yield break;   // its end is shown by the finale

        foreach (var o in _stageClearInactiveObj) o.SetActive(false);
        UIManager.Instance.FindHud<Hud_Battle>()?.RefreshInstanceBuff(isRemoveEffect: false);
        _myInfo?._skeletonGraphic?.Set("win", loop: true);
        SoundManager.Instance.PlayFx("win.wav");

        yield return ShowReward();
        if (!e.ReceiveRewBadge) NetworkManager.Instance.Request("ingame/reward-badge", new RewardBadge());

        // A routine goes on a frame after what it waits for: the page would be seen before it is filled.
        async Task ShowReward() => (await UIManager.Instance.PushPopupAsync<RewardListPopup>())?.Setup(e);
    }

    /// <summary>Waits until the last monster has left the field.
    /// The boss who ends a chapter leaves it with his finale.</summary>
    private IEnumerator AwaitFalls(LocalResponse.ClearStageIngame e)
    {
        if (e.isCheat) yield break;
        double until = e.isChapterClear ? double.PositiveInfinity : World.Clock.Time + 4;
        while (_enemyList.Count > 0 && World.Clock.Time < until) yield return null;
    }

    /// <summary>It is decided: nothing is left to be played or ended.</summary>
    private void PutHandAway()
    {
        _skillCardScrollView.InitUseSelectSkillCard();
        _ingameRoot.SetAside(true);
        _skillCardScrollView.IsAway = true;
    }

    private void ClearField()
    {
        foreach (var monster in _enemyList) ToPool(monster);
        _enemyList.Clear();
    }

    /// <summary>Keeps a fallen boss on the field when the finale is his: he is the last one, and ends the chapter.</summary>
    /// <returns>whether he stays</returns>
    internal bool TryKeepForFinale(PlayerInfo boss)
    {
        _treasurePlace = boss.Object.Parent;
        if (!Facts.EndsChapter || Facts.Monsters.Exists(monster => monster.IsBoss)) return false;
        _finale = boss;
        return true;
    }

    /// <summary>The last boss falls, spills its treasure, and the chapter is done.</summary>
    private IEnumerator ShowFinale(LocalResponse.ClearChapter e)
    {
        LookFromFar();   // a boss can fall in his own turn, and his treasure needs the whole screen
        if (_finale is { } boss)
        {
            yield return boss._leap;   // his treasure lies where he stood
            Run(BattleEffect.Show(BattleDefine.MonsterDeadBoss, boss.Object));
            _rootAnimation.Play("Battle_Root_boss_die");
            Shake("UIRoot_FullShaking_bossdie");
            yield return util.WaitAnimation(boss._animation, "common_monster_die");
        }
        if (_treasurePlace is { } place)
        {
            ShowLastBadges(e);
            yield return Wait.Seconds(.5);

            var drops = (e.Reward?.RewardList ?? []).FindAll(IsThing);
            if (drops.Count > 0)
            {
                Run(BattleDropItem.Show(util.ClassificationUserItem(drops), place));
                yield return Wait.Seconds(1.8);   // it goes a little later, in the flash
            }
        }

        // The result comes out of the light.
        Shake("UIRoot_FullShaking_chapter_end");
        _rootAnimation.Play("Battle_Root_boss_destroy");
        yield return Wait.Seconds(.2);
        ClearField();
        CloseBattle();
        if (PlayerOrNone is { } user) user.State = e.UserState;

        yield return ShowResult();

        async Task ShowResult() => (await RunResultPopup.Open<DungeonClearPopup>())?.Setup(e);
    }

    /// <summary>Counts the boss's badges, too. The victory's answer names only the points for all of them.</summary>
    private static void ShowLastBadges(LocalResponse.ClearChapter e)
    {
        const int line = (int)Define.ScoreInfoEnum.REMAIN_BADGE;
        int points = e.ScoreInfo[line];
        if (points <= 0) return;

        int badges = ScoreLine.Count(Table.Get<TableScoreInfo>().GetData(line), points);
        UIManager.Instance.FindHud<Hud_Battle>()?.SetBadge(badges, isPlayAni: true);
    }

    /// <summary>Experience can't be picked up.</summary>
    private static bool IsThing(ItemForm item) => item.itemType
        is not Define.ITEM_TYPE.ITEM_TYPE_BATTLE_PASS_EXP
        and not Define.ITEM_TYPE.ITEM_TYPE_USER_EXP
        and not Define.ITEM_TYPE.ITEM_TYPE_SEASON_EXP;

    /// <summary>Ends the near look that the monsters' turn takes.</summary>
    internal void LookFromFar()
    {
        if (_isNoticed) _near.Play("UIRoot_Far");
        _isNoticed = false;
    }

    internal void PlayerDied()
    {
        if (_gameOverResponse is { } answer) _ = GameOver(answer);
        else Log.Error("gameOverResponse is null");
    }

    /// <summary>The run is over: whatever is still shown or waits stops here.</summary>
    public async Task GameOver(LocalResponse.GameOver answer)
    {
        StopRoutines();
        CloseBattle();
        (await RunResultPopup.Open<GameOverPopup>())?.Setup(answer);
        LiftCurtain();   // a race's time can run out before its battle has begun
    }

    private void CloseBattle()
    {
        if (!Facts.IsWon) LookFromFar();
        _skillCardScrollView.Object.SetActive(false);
        _ingameRoot.SetActiveObj(false);
    }
}
