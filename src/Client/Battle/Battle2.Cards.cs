using System.Collections;
using System.Numerics;

namespace Vantor.Client;

// Which cards may be played, and what happens when one is.
public sealed partial class Battle2
{
    /// <summary>Cards that were played and whose event is still to be shown, with the mana paid for them. The server's hand may name them once more.</summary>
    private readonly Dictionary<int, int> _useSkillList = [];

    /// <summary>Whether a card may be played now. The server decides in the end; here the player learns why not, and which cards shine.</summary>
    /// <param name="discards">how many others the card makes the player choose</param>
    public bool AvaliableUseSkill(SkillCardInfo card, bool isToast, (int Min, int Max)? discards = null)
    {
        if (WhyNot(card, discards) is not { } reason) return true;
        if (isToast) UIManager.Instance.SetToastMessage("토스트_" + reason);
        return false;
    }

    /// <summary>The last part of the refusal's text key; none when the card may be played.</summary>
    private string? WhyNot(SkillCardInfo card, (int Min, int Max)? discards)
    {
        if (_myInfo is not { } player) return "사용불가";
        string Word<T>(T value) where T : struct, Enum => EnumUtil.GetDescription(value)!;
        bool Has(BuffId buff) => player._BuffMap.ContainsKey(buff);
        var kind = card._skillData.skillType;
        var run = StringHelper.GetIngameInfo();

        foreach (var held in _handCardList)
            if (held._detailInfo?.Effects.Find(effect => effect.EffectType == EffectType.RuleCompliance) is { } rule && _skillCardUseCount >= CardAttacks.Argument(rule, 0)) return Word(EffectType.RuleCompliance);
        if (Has(BuffId.ParalysisShot) && kind == SkillType.Attack) return Word(BuffId.ParalysisShot);
        if (Has(BuffId.NoDefence) && kind == SkillType.Defense) return Word(BuffId.NoDefence);
        if (Has(BuffId.FocusTarget) && player._BuffMap[BuffId.FocusTarget].TurnCount == 0) return Word(BuffId.FocusTarget);
        if (card._Cost < 0) return "사용불가";
        if (card._Cost != AllMana && _CurrentMana < card._Cost) return "마나부족";
        if (_SelectPlayerInfo is { } target && (target._BuffMap.ContainsKey(BuffId.DontTouch) || _isSupriseCheck && target._BuffMap.ContainsKey(BuffId.Suprise))) return Word(BuffId.DontTouch);
        if (!card._isAvailableUse) return "사용불가";

        if (card._detailInfo is { } detail)
        {
            if (detail.Conditions.Find(condition => condition.ConditionType == ConditionType.HandCardCount) is { Conditions: [var count, ..] } && _handCardList.Count < BattleAmounts.Number(count)) return "사용불가";
            foreach (var effect in detail.Effects)
                if (run.IngameBadge < effect.EffectType switch { EffectType.SpendBadge => CardAttacks.Argument(effect, 0), EffectType.Corruption => CardAttacks.Argument(effect, 1), _ => 0 }) return "뱃지부족";
        }
        if (kind is SkillType.Abnormal or SkillType.Curse && run.IngameBadge < player.GetInstanceBuffValue(InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD)) return "뱃지부족";
        return discards is { Min: > 0 and var min } && _handCardList.Count < min + 1 ? "선택불가" : null;
    }

    /// <summary>The last look at the moment a card is dropped.</summary>
    public bool AvaliableDragSkill(SkillCardInfo card) => AvaliableUseSkill(card, true);

    // ---- aiming ----

    /// <summary>A card that hits all monsters shows at each of them what it will do.</summary>
    public void AimAtAll(SkillCardInfo card)
    {
        _myInfo!.ExpressAttackValue(PlayerInfo.ShowDamageToolTip(card, null, out _));
        foreach (var monster in _enemyList)
        {
            var told = PlayerInfo.ShowDamageToolTip(card, monster, out int damage);
            monster.OnTargetObj(true, damage, _myInfo.IsUncertain, told);
        }
    }

    private bool _isDim;
    /// <summary>While a card looks for its target the place steps back, and the fighters stay bright.</summary>
    public void Dim(bool isOn)
    {
        if (_isDim == isOn || isOn && _duskSky.ActiveSelf) return;   // at dusk it is dark enough
        _isDim = isOn;
        _bgAnimation.Play(isOn ? "Battle_Root_bg_aim" : "Battle_Root_bg_aimed");
    }

    public void SetOffPlayerTargetObj()
    {
        Dim(false);
        foreach (var monster in _enemyList) { monster.OnTargetObj(false); monster.ShowAsChoice(false); }
        _myInfo?.InitAttackValue();
        _isSelectEnemyPhase = false;
    }

    // ---- playing ----

    /// <summary>Plays a hand card: asks the server, and lets the card fly at once to the pile where it will end.</summary>
    public bool UseSkillCard(int index)
    {
        var target = _TemporarySelectPlayerInfo;
        if (_handCardList.Find(held => held._instanceId == index) is not { } card) return false;
        if (!AvaliableUseSkill(card, true) || card._detailInfo is not { } detail)
        {
            card.Drag.PointUpAction();
            return false;
        }
        if (target != null && target._BuffMap.TryGetValue(BuffId.Suprise, out var surprise))
        {
            PlayerInfo.ShowDamageToolTip(card, target, out int total);
            _isSupriseCheck |= total >= surprise.TurnCount;
        }
        _useSkillcard = card;
        _skillCardUseCount++;
        _useSkillList[index] = card._Cost == AllMana ? _CurrentMana : card._Cost;
        SetMana(_mana);
        _handCardList.Remove(card);
        if (_skillCardScrollView.SelectCard == card.Drag) _skillCardScrollView.SelectCard = null;
        (_SelectPlayerInfo, _isSelectEnemyPhase) = (null, false);
        RefreshGlows();
        SoundManager.Instance.PlayFx("card_play.wav");

        var strikes = WhereItActs(card, target);
        var pile = CardPaths.AfterUse(card._userInfo, detail, card._skillData.skillType, _myInfo!.AsCombatant, Numbers);
        var flight = pile switch
        {
            CardPile.Vanish => card.Drag.MoveVanish(strikes),
            CardPile.Nowhere => card.Drag.MovePermanentVanish(),
            _ => card.Drag.MoveGrave(strikes),
        };
        (pile == CardPile.Vanish ? _vanishCardList : pile == CardPile.Grave ? _graveCardList : []).Add(card._userInfo);
        _ = Ask(card, new() { skillCardIndex = index, targetPivot = card.Drag.TargetCard && target != null ? target._pivot : 0 });
        return true;
    }

    /// <summary>On its target, in the middle of all monsters, or on the player.</summary>
    private Vector2 WhereItActs(SkillCardInfo card, PlayerInfo? target)
    {
        List<PlayerInfo> met = target != null ? [target] : card._skillData.skillType == SkillType.Attack && _enemyList.Count > 0 ? _enemyList : [_myInfo!];
        var sum = met.Aggregate(Vector2.Zero, (sum, fighter) => sum + _skillCardScrollView.Box.FromWorld(fighter.Box.WorldPoint));
        return sum / met.Count + new Vector2(0, 90);
    }

    private async Task Ask(SkillCardInfo card, UseSkillCard request)
    {
        try
        {
            if (await NetworkManager.Instance.RequestPromise<LocalResponse.UseSkillCard>("battle/use-skillcard", request) != null) return;
        }
        catch (RequestFailedException)   // its dialog is shown already
        {
            LoseTrack();
            return;
        }
        // Refused: the card is the player's again.
        if (isRelease || _isClear || !_useSkillList.Remove(card._instanceId)) return;
        _skillCardUseCount--;
        TakeBack([card._userInfo]);
    }

    /// <summary>The server refused a card and tells what the hand holds.</summary>
    public void AddCancelUseSkillCard(LocalResponse.CancelUseSkillCard response)
    {
        if (_isClear) return;   // it came after the blow that won
        foreach (var card in response.HandCardList) if (_useSkillList.Remove(card.InstanceId)) _skillCardUseCount--;
        TakeBack(response.HandCardList);
        UIManager.Instance.SetToastMessage("토스트_사용불가상황");
    }

    private void TakeBack(List<Skill_UserInfo> cards)
    {
        foreach (var info in cards.Where(info => !_handCardList.Exists(held => held._instanceId == info.InstanceId)))
        {
            _graveCardList.RemoveAll(card => card.InstanceId == info.InstanceId);
            _vanishCardList.RemoveAll(card => card.InstanceId == info.InstanceId);
            var view = _cardPool.GetCard(info);
            IntoHand(view);
            view._isAvailableUse = true;
            view.Object.SetActive(true);
            view.Drag.Rest();
        }
        ShowPileCounts();
        SetMana(_mana);
        RefreshGlows();
        _skillCardScrollView.RefreshCard();
    }

    private void IntoHand(SkillCardInfo card)
    {
        card.Object.SetParent(_skillCardScrollView.Object, keepPlace: card.Object.IsActive);
        _handCardList.Add(card);
    }

    /// <summary>Lights what can be played; without anything left to play the end-turn button calls.</summary>
    private void RefreshGlows()
    {
        bool any = false;
        foreach (var card in _handCardList) any |= card.SetUseEffect();
        if (_battleState == BattleState.PLAYER_TURN) _ingameRoot.SetEndTurnBtn(any);
    }
}
