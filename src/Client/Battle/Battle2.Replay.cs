/*
 * Plays the server's events to the player in the order of their arrival. Receive puts them into a
 * queue, and the endless routine DeferredRun takes them out one at a time, lets Show choose what
 * each one does, and waits for the routine it returns and for the pause it asked for. The handlers
 * change the fighters, the hand, the mana and the turn flags that the rest of the class reads. A
 * victory is the exception to the order: it is noted on arrival and changes how the events still
 * queued before it are shown.
 */
using System.Collections;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// Shows the server's events: one at a time, each with the pause that lets the player follow.
public sealed partial class Battle2
{
    [NotCloned] public readonly Queue<ResponseHeader> _receiveQueue = [];
    /// <summary>Nothing waits to be answered or shown.</summary>
    public bool IsQuiet => _isIdle && _receiveQueue.Count == 0 && _useSkillList.Count == 0;
    /// <summary>
    /// True only while DeferredRun waits at an empty queue. The queue's count alone would not do
    /// for IsQuiet, because the last event has already left the queue while it is being shown.
    /// </summary>
    private bool _isIdle;
    /// <summary>
    /// Gets the type name of each event just before it is shown, but not of those that DeferredRun
    /// skips.
    /// </summary>
    public static Action<string>? Trace;
    /// <summary>The pause after the event that is being shown.</summary>
    private float deferredRunDelay;
    /// <summary>Monsters whose attack was shown in this turn: however often it hits, each strikes out once.</summary>
    [NotCloned] private readonly HashSet<int> _attacked = [];

    /// <summary>Takes an event as it arrives. A victory counts at once, since blows that were struck before it are still to be shown.</summary>
    public void Receive(ResponseHeader answer)
    {
        // Only the flags are set ahead of time; the event itself still waits its turn. From here
        // on ShowHit waits for a struck monster's whole routine, and DeferredRun may skip events
        // once the field is empty.
        if (answer is Answer.ClearStageIngame won) { _isClear = true; EndsChapter = won.isChapterClear; }
        _receiveQueue.Enqueue(answer);
    }

    /// <summary>
    /// Called when the enemies' turn has ended; the server's GiveTurn then arrives through the
    /// queue like any other event. If the request fails, LoseTrack sets the battle anew.
    /// </summary>
    private void AskForTurn() => NetworkManager.Instance.Request("battle/give-turn", new GiveTurn(), LoseTrack);

    /// <summary>A request failed, and nobody knows what it did. As soon as the player has read so, the battle is set anew as the server has it.</summary>
    public void LoseTrack()
    {
        // Several requests can fail one after another, but only the first failure may start the
        // reload. A battle that is over or released is left alone.
        if (_isLost || isRelease || IsOver) return;
        _isLost = true;
        Run(SetAnew());

        // Looks once a frame whether the message box is still open, and loads the battle only
        // after it has closed.
        static IEnumerator SetAnew()
        {
            while (UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null) yield return null;
            _ = UISceneLoader.MoveToBattle();
        }
    }

    /// <summary>
    /// Must run as a single routine: the order of events and the shared pause rely on one event
    /// being finished before the next is taken.
    /// </summary>
    private IEnumerator DeferredRun()
    {
        while (true)
        {
            // The loop's header does the waiting: as long as the queue is empty, a frame passes
            // and then the pile numbers are settled. If an event waits already, the body is
            // skipped and no frame is lost between two events.
            for (_isIdle = true; _receiveQueue.Count == 0; SettlePileCounts()) yield return null;
            _isIdle = false;
            var answer = _receiveQueue.Dequeue();
            // Skipped events cost neither a frame nor a pause. After the last monster of a won
            // battle is gone, a RefreshBuff is dropped, while ClearStageIngame still gets through.
            if (_isClear && _enemyList.Count == 0 && IsOfTheFight(answer)) continue;
            // In a routine of its own, so that an event that fails ends itself only.
            Trace?.Invoke(answer.GetType().Name);
            yield return Run(Show(answer), answer.GetType().Name);
            // Read only after the event's routine has ended, so a handler may set the pause at any
            // point while it runs. It is reset afterwards, or the next event would inherit it.
            yield return Wait.Seconds(deferredRunDelay);
            deferredRunDelay = 0;
        }
    }

    /// <summary>What has nothing left to be shown on once the last monster is gone.</summary>
    private static bool IsOfTheFight(ResponseHeader answer) => answer switch
    {
        Answer.ChangeHP hit => hit.targetIndex != 0,
        Answer.TurnEnd or Answer.EndEnemyTurn or Answer.SetMana or Answer.GetSkillCondition or Answer.ChangeBadge or Answer.NoticeInstanceBuffActive or Answer.ClearStageIngame or Answer.ClearChapter or Answer.ReconnectBattle => false,
        _ => true,
    };

    /// <summary>
    /// A case that returns a routine holds the queue until that routine is done. A case that breaks
    /// gets the empty routine at the end, so the queue goes on after its pause. What a case starts
    /// with Run goes on beside the events that follow.
    /// </summary>
    private IEnumerator Show(ResponseHeader answer)
    {
        switch (answer)
        {
            case Answer.GiveTurn e: return BeginTurn(e);
            case Answer.TurnEnd e: EndTurn(e); break;
            case Answer.EndEnemyTurn: AskForTurn(); break;
            case Answer.ReconnectBattle e: Resume(e); break;
            case Answer.SetMana e: SetMana(e.Mana); break;
            case Answer.GetSkillCondition e: return SetSkillcardCondition(e);
            case Answer.UseSkillCard e: return ShowCard(e);
            case Answer.DrawCard: break;   // the hand follows with the piles
            case Answer.AddCardDeck e: ShowNewCards(e.triggerPlayerIndex, e.addCardList, toDeck: true); break;
            case Answer.AddCardGrave e: ShowNewCards(e.triggerPlayerIndex, e.addGraveCardList, toDeck: false); break;
            case Answer.HandCardChange e: ChangeCards(e.ChangeCards.Select(card => card.skillUserInfo)); break;
            case Answer.DiscardSelectCard e: ProcessDiscardCard(e); break;
            case Answer.EnchantSelectCardCount e: AskForEnchant(e); break;
            case Answer.EnchantSelectCard e:
                _skillCardScrollView.InitUseSelectSkillCard();
                ChangeCards(e.EnchantResultCardIds);
                break;
            case Answer.ChangeHP e: return ShowHit(e);
            case Answer.NormalAttack e: return ShowAttack(e.triggerPlayerIndex);
            case Answer.RefreshBuff e: return ShowBuffs(e);
            case Answer.NoticeBuffEffect e when Fighter(e.triggerPlayerIndex) is { } holder: return holder.AlertBuff(e.BuffInfo);
            // Reached when the guard above found no fighter. Without this case the event would
            // fall to the default and be logged as an unknown protocol.
            case Answer.NoticeBuffEffect: break;
            case Answer.NoticeEnemyBehaviour e when Monster(e.targetIndex) is { } monster:
                // A special behaviour holds the queue until its routine is done; an ordinary one
                // is just set.
                if (e.isSpecial) return monster.SetSpecialBehaviour(e.EffectList, e.Intention);
                monster.SetBehaviour(e.EffectList, e.Intention, e.Script);
                break;
            // The same for a monster that can't be found: the notice is dropped silently.
            case Answer.NoticeEnemyBehaviour: break;
            case Answer.NoticeInstanceBuffActive e: ShowSnack(e.InstanceBuffInfo); break;
            case Answer.ChangeBadge e: SetBadge(e.TotalIngameBadge); break;
            case Answer.ReplaceMonster e: return ReplaceMonsters(e);
            case Answer.MusterMonster e: return Enter(e.musterMonster);
            case Answer.RunAwayMonster e: if (Monster(e.runAwayIndex) is { } runner) runner.Run(runner.RunAway()); break;
            // Must not hold the queue. At a chapter's end ClearStage waits without limit until the
            // field is empty, and it is the later ClearChapter event whose finale clears it; if
            // the queue waited here, that event would never be taken.
            case Answer.ClearStageIngame e: Run(ClearStage(e)); break;
            case Answer.ClearChapter e: return ShowFinale(e);
            // An unknown event is logged, and the queue goes on with the next one.
            default: Log.Error("Error Protocol : " + answer.Id); break;
        }
        return Enumerable.Empty<object>().GetEnumerator();
    }

    // ---- turns ----

    private IEnumerator BeginTurn(Answer.GiveTurn e)
    {
        SetTurnCount(e.turnCount);
        // Index 0 is the player, any other a monster.
        if (e._index != 0)
        {
            // Still true from the player's turn when the first monster begins, so the banner comes
            // once. With three monsters the first waits .45 + .1 s here, the others .1 s each.
            if (_isMyTurn)
            {
                // The banner and the camera's way to the fighters fill the moment in which the hand is swept off.
                Run(_battleNotice.SetTurnStart(false, e.turnCount));
                _near.Play("UIRoot_Near"); _ingameRoot.StepBack(true);
                yield return Wait.Seconds(BannerSeconds);
            }
            _isMyTurn = false;
            if (Monster(e._index) is { } monster) monster.Run(monster.CoHideIntentionAni(true));
            yield return Wait.Seconds(.1);
            yield break;
        }
        SoundManager.Instance.PlayFx("turn.wav");
        // Cards are drawn while "Your Turn" still stands there.
        Run(_battleNotice.SetTurnStart(true, e.turnCount));
        // In turn 1 the view and the hand stay as they are.
        if (e.turnCount > 1) { _near.Play("UIRoot_Far"); _ingameRoot.StepBack(false); }
        ShowDusk(e.turnCount + Shift);
        (_isMyTurn, _isEnemyTurn, _battleState) = (true, false, BattleState.PLAYER_TURN);
        // Cards still waiting for their answer are forgotten with the new turn; left in the list,
        // they would keep IsQuiet false.
        _useSkillList.Clear();
        SetMana(e.mana);
        OpenInput();
        Tutorial_04_Battle.Offer(_stage.Type, e.turnCount == 1);
    }

    /// <summary>
    /// Moves the turn that ShowDusk sees, not the count that is displayed: with SHIFT=15 dusk falls
    /// in turn 5. It is read once, must be a whole number, and counts as 0 when it is not set.
    /// </summary>
    public static readonly int Shift = int.Parse(Environment.GetEnvironmentVariable("SHIFT") ?? "0");
    private SceneObject _duskSky = null!, _duskSign = null!;
    private void ShowDusk(int turn)
    {
        // Dusk begins with turn 20 and grows by a tenth of _MaxHP each turn: with 80 it is 8 in
        // turn 20, 16 in turn 21, and the full 80 in turn 29. Earlier turns switch the sky and the
        // sign off and pass 0.
        bool isDusk = turn >= 20;
        _duskSky.SetActive(isDusk);
        _duskSign.SetActive(isDusk);
        _myInfo?.ShowDusk(isDusk ? _myInfo._MaxHP * (turn - 19) / 10 : 0);
    }

    /// <summary>
    /// Shared by a new turn and a resumed battle. Lifting _endTurnBlock also lets AskForEnchant ask
    /// again, which it refuses while the block stands.
    /// </summary>
    private void OpenInput()
    {
        _skillCardScrollView._endTurnBlock = false;
        _ingameRoot.SetEndTurn(true);
        _ingameRoot.SetEndTurnBtn(true);
    }

    /// <summary>
    /// For the player's own turn _isMyTurn is left true on purpose of the order: BeginTurn needs it
    /// to recognise the first monster, and clears it there.
    /// </summary>
    private void EndTurn(Answer.TurnEnd e)
    {
        if (e.triggerPlayerIndex != 0) Monster(e.triggerPlayerIndex)?.SetOffBehaviour();
        else
        {
            SetMana(0);
            (_isEnemyTurn, _battleState) = (true, BattleState.ENEMY_TURN);
            _ingameRoot.SetEndTurn(false);
        }
        // Cleared at the end of each turn, so that ShowAttack lets every monster strike out again
        // in its next one.
        _attacked.Clear();
        // No pause after the player's turn, since the enemies' banner brings its own; after a
        // monster .45 s, which DeferredRun waits.
        deferredRunDelay = e.triggerPlayerIndex == 0 ? 0 : AfterMonster;
    }

    /// <summary>How long the enemies' banner stands before the first of them acts, and the breath after each of them.</summary>
    private const float BannerSeconds = .45f, AfterMonster = .45f;
    private ClipPlayer _near = null!;

    private void Resume(Answer.ReconnectBattle e)
    {
        (_isMyTurn, _isReconnectBattle) = (true, true);
        if (Data.AdList.Count == 0) NetworkManager.Instance.Request("ad/callback", new GetAdList());
        (_deckVisibleCount, _graveVisibleCount, _vanishVisibleCount, _skillCardUseCount) = (e.deckCount, e.graveCount, e.vanishCount, e.cardUseCount);
        // Adding 0 writes the numbers taken over above onto the piles, without the sound that a
        // single arriving card makes.
        CountDeck(0); CountGrave(0); CountVanish(0);
        SetTurnCount(e.turnCount);
        SetMana(e.mana);
        // Input opens only if it is the player's turn and the battle is not won; _battleState is
        // taken as it stands, not set here.
        if (_battleState != BattleState.PLAYER_TURN || e.isClear) return;
        OpenInput();
        Tutorial_04_Battle.Offer(_stage.Type, e.turnCount == 1);
    }

    // ---- a played card ----

    private IEnumerator ShowCard(Answer.UseSkillCard e)
    {
        // The card counts as answered now, which IsQuiet waits for.
        _useSkillList.Remove(e.useSkillIndex);
        // Serves twice: ShowEffect gets it below, and DeferredRun waits for it after this routine.
        deferredRunDelay = .15f;
        // The card that wins gets its cut-in first. Figures and effects below start only when that
        // animation has ended and its object is hidden again.
        if (e.isClear)
        {
            _ingameRoot.SetEndTurnBtn(true);
            _ingameRoot.SetEndTurn(false);
            _bgAnimation.Play("Battle_Root_bg_black_cutin_attack_in");
            _cutIn.SetActive(true);
            yield return util.WaitAnimation(_cutIn.Get<ClipPlayer>(), "Cut_In", null);
            _cutIn.SetActive(false);
        }
        _myInfo?.ShowCardUse();
        // Without a known card the comparison is true as well, so the figure plays "buff".
        if (_useSkillcard?._skillData.skillType != SkillType.Attack) _myInfo?.PlayFigure("buff");
        else
        {
            _myInfo?.PlayFigure("attack");
            // An aimed card touches its one target, any other attack all monsters. The array is a
            // copy, so the list may change while the effects are started.
            foreach (var target in _TemporarySelectPlayerInfo is { } aimed ? [aimed] : _enemyList.ToArray())
            {
                target.ShowCardUse();
                target.ShowEffect(e.fxType, deferredRunDelay);
                if (e.typography.Length > 0) target.Run(target.Co_ShowImageText(e.typography));
            }
        }
        // Forgotten after each card, or the next attack without a target would be shown on this
        // one alone.
        _TemporarySelectPlayerInfo = null;
        SetBadge(e.IngameBadge);
        _defenceCardUseCount = e.DefenceCardUseCount;
        SetMana(e.mana);
        foreach (var monster in _enemyList) monster.RefreshBehaviour();
    }

    private void SetBadge(long badges)
    {
        // Outside a run there is nothing to keep the badges in, and the display is left alone,
        // too.
        if (RunOrNone is not { } run) return;
        run.SetIngameBadge(badges);
        UIManager.Instance.FindHud<Hud_Battle>()?.SetBadge(badges, true);
    }

    // ---- blows and buffs ----

    private IEnumerator ShowHit(Answer.ChangeHP e)
    {
        // A target that is gone or dead already gets no blow, and the queue goes on without a
        // pause.
        if (Fighter(e.targetIndex) is not { _isDead: false } target) yield break;
        if (e.targetIndex == 0)
        {
            // Healing comes as a positive number, a loss as a negative one.
            if (e.damage > 0) UIManager.Instance.FindHud<Hud_Battle>()?.SetOnEffHeal();
            target._totalDamageinBattle = e.targetTotalDamageinBattle;
        }
        if (_isClear && e.targetIndex != 0) _skillCardScrollView.Object.SetActive(false);
        // A loss of 10 or more plays the heavy clip, one of 9 does not, whoever is hit. After the
        // victory it is left out.
        if (e.damage <= -10 && !_isClear) _bgAnimation.Play("Battle_Root_bg_heavy");
        var shown = target.Run(target.SetHp(e));
        // The victory waits until the last one has fallen.
        if (_isClear && e.targetIndex != 0) yield return shown;
        // Several hits of one attack must be told apart.
        else if (!e.isLast) yield return Wait.Seconds(.12);
    }

    private IEnumerator ShowAttack(int index)
    {
        // Add returns false for a monster that has struck out already. The monster is looked up
        // first, so an index without one is not noted. EndTurn empties the set.
        if (Monster(index) is not { } monster || !_attacked.Add(index)) yield break;
        // The animation runs on by itself; the queue waits only for the .7 or .3 s below, so that
        // the hits can follow while it plays.
        monster.Run(monster.MonsterAttackAnimation());
        yield return Wait.Seconds(monster.IsBoss ? .7 : .3);
    }

    private IEnumerator ShowBuffs(Answer.RefreshBuff e)
    {
        if (e.targetPlayer._Index != 0)
        {
            // Buffs of a monster that is dead or gone are not shown any more.
            if (Monster(e.targetPlayer._Index) is { _isDead: false } monster) { yield return monster.RefreshBuffUI(e.buffMap); monster._isChangeBuff = false; }
            yield break;
        }
        // Burrowers do their mischief unseen.
        if (Monster(e.triggerPlayerIndex) is { _monster.Group: not "땅굴벌레" }) yield return ShowAttack(e.triggerPlayerIndex);
        if (_myInfo == null) yield break;
        yield return _myInfo.RefreshBuffUI(e.buffMap);
        if (!_myInfo._isChangeBuff) yield break;
        // Taken back before the refresh, so that the next event for the player does this work only
        // if his buffs have changed again. Monsters' behaviours and the cards' texts are both
        // written anew, the cards without a target.
        _myInfo._isChangeBuff = false;
        foreach (var monster in _enemyList) monster.RefreshBehaviour();
        foreach (var card in _handCardList) card.SetDesc(null);
    }

    private void ShowSnack(UserInstanceBuffInfo snack)
    {
        UIManager.Instance.FindHud<Hud_Battle>()?.NoticeInstanceBuffActive(snack);
        // Replaces the player's entry with the same id. If FindIndex gives -1 or there is no list,
        // only the display is told.
        if (_myInfo?._userInstanceBuffList is { } snacks && snacks.FindIndex(held => held.InstanceBuffId == snack.InstanceBuffId) is >= 0 and var at) snacks[at] = snack;
    }

    // ---- monsters come and go ----

    private IEnumerator ReplaceMonsters(Answer.ReplaceMonster e)
    {
        foreach (var (pivot, monster) in e.MonsterSetMap)
        {
            // The old monster leaves before the new one enters at its pivot. A pivot that was
            // empty just gets the new one, and each entrance is awaited before the next begins.
            if (_enemyList.Find(old => old._pivot == pivot) is { } old) { _enemyList.Remove(old); Put(old); }
            yield return Enter(monster);
        }
    }

    /// <summary>A monster is gone from the field.</summary>
    public void MonsterDead(int index)
    {
        if (Monster(index) is not { } monster) return;
        // The popup shows the buffs of the monster that is about to be put away, so it has to
        // close first. A popup about another fighter stays open.
        if (UIManager.Instance.FindPopup<Battle_Buff_Popup>() is { } popup && popup._triggerPlayer == monster) popup.Close();
        _enemyList.Remove(monster);
        Put(monster);
        // Ends the dark that the winning card's cut-in began, once the last monster has left the
        // list.
        if (_isClear && _enemyList.Count == 0) _bgAnimation.Play("Battle_Root_bg_black_cutin_attack_out");
    }

    /// <summary>
    /// These two act at once on the fighter and don't pass through the queue: Show has no case for
    /// them. Without a living fighter, or without the player's figure, they do nothing.
    /// </summary>
    public void SetUnitHP(Answer.SetUnitHP answer) { if (Fighter(answer.UnitInfo._Index) is { _isDead: false } unit) unit.SetUnitHP(answer); }
    public void SetUserAttackValue(Answer.SetUserAttackValue answer) { if (_myInfo != null) _myInfo._AtkValue = answer.totalAtkValue; }
}
