using System.Collections;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// Shows the server's events: one at a time, each with the pause that lets the player follow.
// An event first changes what is known; then it is shown on the card and the fighters that it names.
public sealed partial class Battle2
{
    /// <summary>How long the enemies' banner stands before the first of them acts.</summary>
    private const float BannerSeconds = .45f;
    /// <summary>The breath after each of them. The player's turn may begin while the last number still fades.</summary>
    private const float AfterMonster = .45f, AfterLastMonster = .15f;

    [NotCloned] public readonly Queue<ResponseHeader> _receiveQueue = [];
    /// <summary>The last event of the queue has been shown to its end.</summary>
    private bool _isIdle;
    /// <summary>Nothing waits to be answered or shown.</summary>
    public bool IsQuiet => _isIdle && _receiveQueue.Count == 0 && Facts.IsSettled;
    /// <summary>The enemies' banner was shown in this turn.</summary>
    private bool _isNoticed;
    /// <summary>The player's turn has begun, and its hand is still on the way.</summary>
    private bool _isDealing;
    /// <summary>The player's turn has begun, and its lesson is still to come.</summary>
    private bool _isLessonDue;
    /// <summary>Each hit of the last card looked for its own target.</summary>
    private bool _scatters;

    /// <summary>Takes an event as it arrives. Victory and defeat count at once,
    /// since blows that were struck before are still to be shown.</summary>
    public void Receive(ResponseHeader answer)
    {
        if (answer is Answer.ClearStageIngame won) Facts.Take(won);
        if (answer is Answer.GameOver lost) _gameOverResponse = lost;
        else _receiveQueue.Enqueue(answer);
    }

    private void AskForTurn() => NetworkManager.Instance.Request("battle/give-turn", new GiveTurn(), LoseTrack);

    /// <summary>A request failed, and nobody knows what it did.
    /// As soon as the player has read so, the battle is set anew as the server has it.</summary>
    public void LoseTrack()
    {
        if (_isLost || isRelease || IsOver) return;
        _isLost = true;
        Run(SetAnew());

        static IEnumerator SetAnew()
        {
            while (UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null) yield return null;
            _ = UISceneLoader.MoveToBattle();
        }
    }

    private IEnumerator DeferredRun()
    {
        while (true)
        {
            _isIdle = true;
            while (_receiveQueue.Count == 0)
            {
                if (_isDealing) LetEndTurn();
                if (_isLessonDue) Teach();
                yield return null;
                SettlePileCounts();
            }

            _isIdle = false;
            var answer = _receiveQueue.Dequeue();
            if (Facts.IsWon && _enemyList.Count == 0 && IsOfTheFight(answer)) continue;
            // In a routine of its own, so that an event that fails ends itself only.
            var shown = Run(Show(answer), answer.GetType().Name);
            _receiveQueue.TryPeek(out var next);
            if (IsOneWith(answer, next)) continue;
            bool wasQuick = shown.IsDone;
            yield return shown;
            ShowAim();   // what a card would do that is held meanwhile
            yield return Wait.Seconds(PauseAfter(answer, next, wasQuick));
            if (answer is Answer.ChangeHP { targetIndex: 0, isLast: false } hit) Monster(hit.triggerPlayerIndex)?.Thrust();
        }
    }

    /// <summary>What one effect does to several monsters happens at once. It is told from left to right.</summary>
    private bool IsOneWith(ResponseHeader answer, ResponseHeader? next)
    {
        return (answer, next) switch
        {
            (Answer.ChangeHP a, Answer.ChangeHP b) =>
                !_scatters && a.triggerPlayerIndex == b.triggerPlayerIndex && AreNeighbours(a.targetIndex, b.targetIndex),
            (Answer.RefreshBuff a, Answer.RefreshBuff b) => AreNeighbours(a.targetPlayer._Index, b.targetPlayer._Index),
            // A card that marks a monster and strikes it does both while the hero strikes out.
            (Answer.RefreshBuff a, Answer.ChangeHP { triggerPlayerIndex: 0, targetIndex: > 0 } b) =>
                a.targetPlayer._Index == b.targetIndex,
            _ => false,
        };

        static bool AreNeighbours(int left, int right) => left > 0 && left < right;
    }

    private float PauseAfter(ResponseHeader answer, ResponseHeader? next, bool wasQuick)
    {
        if (answer is Answer.UseSkillCard) return .15f;
        // The next hit, and whatever a hit or a buff brings about, must be told apart from it.
        bool isMoreToCome = next is not (null or Answer.GetSkillCondition or Answer.TurnEnd);
        if (answer is Answer.ChangeHP or Answer.RefreshBuff) return wasQuick && isMoreToCome ? .12f : 0;

        bool isMonsterDone = answer is Answer.TurnEnd end && end.triggerPlayerIndex != 0;
        if (!isMonsterDone) return 0;
        return next is Answer.EndEnemyTurn ? AfterLastMonster : AfterMonster;
    }

    /// <summary>It tells of monsters, or of blows against them: once the last one is gone it needn't be shown.</summary>
    private static bool IsOfTheFight(ResponseHeader answer) => answer switch
    {
        Answer.ChangeHP hit => hit.targetIndex != 0,
        Answer.TurnEnd or Answer.EndEnemyTurn or Answer.ReconnectBattle => false,
        Answer.SetMana or Answer.GetSkillCondition or Answer.ChangeBadge or Answer.NoticeInstanceBuffActive => false,
        Answer.ClearStageIngame or Answer.ClearChapter => false,
        _ => true,
    };

    private IEnumerator Show(ResponseHeader answer)
    {
        switch (answer)
        {
            // turns
            case Answer.GiveTurn e: return BeginTurn(e);
            case Answer.TurnEnd e: EndTurn(e); break;
            case Answer.EndEnemyTurn: AskForTurn(); break;
            case Answer.ReconnectBattle e: Resume(e); break;

            // cards
            case Answer.SetMana e: SetMana(e.Mana); break;
            case Answer.GetSkillCondition e: return SetSkillcardCondition(e);
            case Answer.UseSkillCard e: return ShowCard(e);
            case Answer.DrawCard: break;   // the hand follows with the piles
            case Answer.AddCardDeck e:
                Facts.Take(e);
                return ShowNewCards(e.triggerPlayerIndex, e.addCardList, toDeck: true);
            case Answer.AddCardGrave e:
                Facts.Take(e);
                return ShowNewCards(e.triggerPlayerIndex, e.addGraveCardList, toDeck: false);
            case Answer.HandCardChange e: ChangeCards(e.ChangeCards.Select(card => card.skillUserInfo)); break;
            case Answer.DiscardSelectCard e: ProcessDiscardCard(e); break;
            case Answer.EnchantSelectCardCount e: AskForEnchant(e); break;
            case Answer.EnchantSelectCard e:
                _skillCardScrollView.InitUseSelectSkillCard();
                ChangeCards(e.EnchantResultCardIds);
                break;

            // blows, buffs and intentions
            case Answer.ChangeHP e: return ShowHit(e);
            case Answer.NormalAttack e: return ShowAttack(e.triggerPlayerIndex);
            case Answer.RefreshBuff e: return ShowBuffs(e);
            case Answer.NoticeBuffEffect e: return AlertBuff(e);
            case Answer.NoticeEnemyBehaviour e: return ShowIntention(e);
            case Answer.NoticeInstanceBuffActive e:
                Facts.Take(e);
                UIManager.Instance.FindHud<Hud_Battle>()?.NoticeInstanceBuffActive(e.InstanceBuffInfo);
                RefreshCardTexts();
                break;
            case Answer.ChangeBadge e: SetBadge(e.TotalIngameBadge); break;

            // who comes and goes
            case Answer.ReplaceMonster e: return ReplaceMonsters(e);
            case Answer.MusterMonster e: return Enter(e.musterMonster);
            case Answer.RunAwayMonster e: RunAway(e); break;

            // the end
            case Answer.ClearStageIngame e: Run(ClearStage(e)); break;
            case Answer.ClearChapter e: return ShowFinale(e);
            default: Log.Error("Error Protocol : " + answer.Id); break;
        }
        return Enumerable.Empty<object>().GetEnumerator();
    }

    // ---- turns ----

    private IEnumerator BeginTurn(Answer.GiveTurn e)
    {
        Facts.Take(e);
        ShowTurnCount(e.turnCount);
        if (e._index != 0)
        {
            yield return BeginMonster(e);
            yield break;
        }

        SoundManager.Instance.PlayFx("turn.wav");
        // Cards are drawn while "Your Turn" still stands there.
        Run(_battleNotice.SetTurnStart(isPlayer: true, e.turnCount));
        LookFromFar();
        _ingameRoot.SetAside(false);
        ShowMana();
        OpenInput();
    }

    private IEnumerator BeginMonster(Answer.GiveTurn e)
    {
        if (!_isNoticed)
        {
            // The banner and the camera's way to the fighters fill the moment in which the hand is swept off.
            _isNoticed = true;
            Run(_battleNotice.SetTurnStart(isPlayer: false, e.turnCount));
            _near.Play("UIRoot_Near");
            _ingameRoot.SetAside(true);
            yield return Wait.Seconds(BannerSeconds);
        }

        foreach (var other in _enemyList) other.FallSilent();
        if (Monster(e._index) is { } monster)
        {
            bool acts = !monster.Facts.Has(BuffId.Stun);
            monster.Run(monster.CoHideIntentionAni(isShowScript: acts));
            if (acts) monster.PlayFigure("buff");   // whoever attacks leaps out of it
        }
        yield return Wait.Seconds(.1);
    }

    private void OpenInput()
    {
        _skillCardScrollView._endTurnBlock = false;
        _ingameRoot.SetEndTurnBtn(canPlay: true);
        _isDealing = true;
        _isLessonDue = Tutorial_04_Battle.IsDueOn(Facts.Stage.Type);
        if (!_isLessonDue && Facts.Turn == 1) TutorialUsingCard.Offer(_ingameRoot);
    }

    /// <summary>The turn can be ended once its hand lies there.</summary>
    private void LetEndTurn()
    {
        _isDealing = false;
        if (Facts.Phase == BattleState.PLAYER_TURN && !IsOver) _ingameRoot.AllowEndTurn(true);
    }

    /// <summary>A lesson speaks of signs and cards: it waits until they are there and the banner has gone.
    /// Whoever was quicker and plays or reads already is not disturbed.</summary>
    private void Teach()
    {
        bool isChoosing = _skillCardScrollView._mode == CardDragMode.Select;
        bool isPlaying = isChoosing || _skillCardScrollView.SelectCard != null || Fighters.Any(fighter => fighter.HasNumber);
        bool isReading = UIManager.Instance.TopPopup != null;
        if (_battleNotice.IsOpen || !IsQuiet || isPlaying || isReading) return;

        _isLessonDue = false;
        bool canPlay = Facts.Phase == BattleState.PLAYER_TURN && !IsOver && !_skillCardScrollView._endTurnBlock;
        if (canPlay) Tutorial_04_Battle.Offer(_ingameRoot, Facts.Stage.Type);
    }

    private void EndTurn(Answer.TurnEnd e)
    {
        Facts.Take(e);
        if (e.triggerPlayerIndex != 0)
        {
            Monster(e.triggerPlayerIndex)?.SetOffBehaviour();
            return;
        }
        ShowMana();
        _ingameRoot.AllowEndTurn(false);
        foreach (var monster in _enemyList) monster.HasStruck = false;
    }

    private void Resume(Answer.ReconnectBattle e)
    {
        Facts.Take(e);
        if (Data.AdList.Count == 0) NetworkManager.Instance.Request("ad/callback", new GetAdList());
        ShowPileCounts(e.deckCount, e.graveCount, e.vanishCount);
        ShowTurnCount(e.turnCount);
        ShowMana();
        if (Facts.Phase == BattleState.PLAYER_TURN && !e.isClear) OpenInput();
    }

    private void ShowTurnCount(int turn)
    {
        var text = turn > 0 ? StringHelper.GetStringFormat("인게임_전투_턴수", turn) : "";
        if (Facts.Hero.Has(BuffId.Dusk)) text = $"{StringHelper.GetString("버프이름_황혼")} · {text}";
        foreach (var label in _turnCountText) label.Text = text;
    }

    /// <summary>The lamp burns low: night falls over the place, and a sign stands beside the turn.</summary>
    private void ShowDusk()
    {
        bool isDusk = Facts.Hero.Has(BuffId.Dusk);
        _duskSky.SetActive(isDusk);
        _duskSign.SetActive(isDusk);
        ShowTurnCount(Facts.Turn);
    }

    // ---- a played card ----

    private IEnumerator ShowCard(Answer.UseSkillCard e)
    {
        var card = Facts.Take(e);
        _scatters = card is { Scatters: true };
        if (e.isClear)
        {
            _ingameRoot.SetEndTurnBtn(canPlay: true);
            _ingameRoot.AllowEndTurn(false);
            PutHandAway();
            yield return PlayCutIn();
        }

        _myInfo?.ShowCardUse();
        if (card is { IsAttack: true })
        {
            _myInfo?._animation.Play("player_attack");
            // Flames and numbers come later, with each hit.
            var targets = _enemyList.Where(monster => card.HitsAll || card.Target == monster.Facts);
            foreach (var target in targets)
            {
                target.ShowCardUse();
                if (e.typography.Length > 0) target.Run(target.Co_ShowImageText(e.typography));
            }
        }
        else _myInfo?.PlayFigure("buff");

        SetBadge(e.IngameBadge);
        ShowMana();
        foreach (var monster in _enemyList) monster.RefreshBehaviour();
    }

    /// <summary>A shout flies over the screen before the card that wins.</summary>
    private IEnumerator PlayCutIn()
    {
        Darken(.6f, seconds: .2f);
        _cutIn.SetActive(true);
        yield return util.WaitAnimation(_cutIn.Get<ClipPlayer>(), "Cut_In");
        _cutIn.SetActive(false);
    }

    private void SetBadge(long badges)
    {
        if (RunOrNone is not { } run) return;
        run.SetIngameBadge(badges);
        UIManager.Instance.FindHud<Hud_Battle>()?.SetBadge(badges, isPlayAni: true);
    }

    // ---- blows and buffs ----

    private IEnumerator ShowHit(Answer.ChangeHP e)
    {
        if (Fighter(e.targetIndex) is not { _isDead: false } target) yield break;
        Facts.Take(e);

        // Damage is counted below 0, healing above.
        bool isHealed = e.targetIndex == 0 && e.damage > 0;
        bool isHeavy = e.damage <= -10;
        if (isHealed) UIManager.Instance.FindHud<Hud_Battle>()?.SetOnEffHeal();
        if (Facts.IsWon && e.targetIndex != 0) PutHandAway();
        if (isHeavy && !Facts.IsWon && !_isDim) _bgAnimation.Play("Battle_Root_bg_heavy");

        // The victory waits until the last monster has fallen. Those that one card fells fall together.
        var shown = target.Run(target.SetHp(e));
        bool isEnd = target.IsMonster && Facts.IsWon && Facts.Monsters.Count == 0;
        if (isEnd) yield return shown;
    }

    /// <summary>However often its attack hits, a monster strikes out once a turn.</summary>
    private IEnumerator ShowAttack(int index)
    {
        if (Monster(index) is not { HasStruck: false } monster) yield break;
        monster.HasStruck = true;
        monster.Run(monster.MonsterAttackAnimation());
        yield return Wait.Seconds(monster.IsLoneBoss ? .7 : .3);
    }

    /// <summary>Further hits of the monster's attack, or the thorns that answer it, are still to be shown.</summary>
    internal bool IsFighting(int monster) => _receiveQueue.OfType<Answer.ChangeHP>().Any(hit =>
        hit.targetIndex != hit.triggerPlayerIndex && (hit.targetIndex == monster || hit.triggerPlayerIndex == monster));

    private IEnumerator ShowIntention(Answer.NoticeEnemyBehaviour e)
    {
        if (Monster(e.targetIndex) is not { } monster) yield break;
        monster.Facts.Take(e);
        if (e.isSpecial) yield return monster.SetSpecialBehaviour();
        else monster.RefreshBehaviour();
    }

    private IEnumerator AlertBuff(Answer.NoticeBuffEffect e)
    {
        if (Fighter(e.triggerPlayerIndex) is { } holder) yield return holder.AlertBuff(e.BuffInfo);
    }

    private IEnumerator ShowBuffs(Answer.RefreshBuff e)
    {
        // Burrowers do their mischief unseen.
        bool isSeen = Monster(e.triggerPlayerIndex) is { Facts.Row.Group: not "땅굴벌레" };
        if (isSeen && e.targetPlayer._Index == 0) yield return ShowAttack(e.triggerPlayerIndex);

        if (Fighter(e.targetPlayer._Index) is not { _isDead: false } holder) yield break;
        holder.Facts.Take(e);
        yield return holder.RefreshBuffUI(e.buffMap);
        if (holder.IsMonster) yield break;

        ShowDusk();
        foreach (var monster in _enemyList) monster.RefreshBehaviour();
        RefreshCardTexts();
    }

    private void RefreshCardTexts()
    {
        foreach (var card in _handCardList) card.SetDesc();
    }

    // ---- monsters come and go ----

    private IEnumerator ReplaceMonsters(Answer.ReplaceMonster e)
    {
        foreach (var (pivot, monster) in e.MonsterSetMap)
            yield return Enter(monster, old: _enemyList.Find(old => old._pivot == pivot));
    }

    private void RunAway(Answer.RunAwayMonster e)
    {
        if (Monster(e.runAwayIndex) is not { } monster) return;
        Facts.Leave(monster.Facts);
        monster.Run(monster.RunAway());
        BrightenAfterLast();
    }

    /// <summary>As the last monster goes, the dark goes that the winning card has brought.</summary>
    internal void BrightenAfterLast()
    {
        if (Facts is { IsWon: true, Monsters.Count: 0 }) Darken(0, seconds: .4f);
    }

    /// <summary>A monster is gone from the field.</summary>
    public void MonsterDead(int index)
    {
        if (Monster(index) is { } monster) TakeAway(monster);
    }

    /// <summary>What is read about a monster ends with it: its view may be another's in a moment.</summary>
    private void TakeAway(PlayerInfo monster)
    {
        var popup = UIManager.Instance.FindPopup<Battle_Buff_Popup>();
        if (popup?._triggerPlayer == monster) popup.Close();

        _enemyList.Remove(monster);
        ToPool(monster);
    }

    /// <summary>The developer's console has set HP.</summary>
    public void SetUnitHP(Answer.SetUnitHP answer)
    {
        var unit = answer.UnitInfo;
        if (Fighter(unit._Index) is not { _isDead: false } fighter) return;
        Run(ShowHit(new()
        {
            targetIndex = unit._Index,
            damage = unit._CurHP - fighter.Facts.Hp,
            curHP = unit._CurHP,
            maxHP = unit._MaxHP,
            targetTotalDamageinBattle = fighter.Facts.HpLost,
            isLast = true,
        }));
    }

    public void SetUserAttackValue(Answer.SetUserAttackValue answer) => Facts.Hero.Attack = answer.totalAtkValue;
}
