using System.Numerics;

namespace Vantor.Client;

// Aiming and playing cards.
public sealed partial class Battle2
{
    /// <summary>The card that the player holds over the field.</summary>
    private SkillCardDrag? Held => _skillCardScrollView.SelectCard is { _cardState: CardState.Drag } card ? card : null;
    public bool _isSelectEnemyPhase => Held != null;
    /// <summary>Things explain themselves to a resting pointer, but not while a card is held, nor after the end.</summary>
    public bool ShowsTips => !_isSelectEnemyPhase && !IsOver;

    /// <summary>The monster below a held card that wants a target.</summary>
    public PlayerInfo? _SelectPlayerInfo => Held is { IsAiming: true }
        ? _enemyList.Find(monster => monster is { IsPointedAt: true, _isDead: false })
        : null;

    /// <summary>Whether a card may be played now. The server decides in the end;
    /// here the player learns why not, and which cards shine.</summary>
    /// <param name="isChosen">the choice that the card asks for has been made</param>
    public bool AvaliableUseSkill(SkillCardInfo card, bool isToast, bool isChosen = false)
    {
        var target = card.Drag._cardState == CardState.Use ? card.Facts.Target : _SelectPlayerInfo?.Facts;
        if (Facts.WhyNot(card.Facts, target, isChosen) is not { } reason) return true;
        if (isToast) UIManager.Instance.SetToastMessage("토스트_" + reason);
        return false;
    }

    // ---- aiming ----

    /// <summary>Marks whom the held card would hit, with what it would do:
    /// the monster below it, or all for whom it is meant.</summary>
    public void ShowAim()
    {
        if (Held is not { } held) return;
        var card = held._parent.Facts;
        var target = _SelectPlayerInfo;
        bool isForAll = card is { NeedsTarget: false, HitsAll: true, IsAttack: true };

        foreach (var monster in _enemyList)
        {
            bool isMeant = isForAll || monster == target;
            bool isSpared = card.NeedsTarget && Facts.WhyNot(card, monster.Facts) != null;
            bool willHurt = isMeant && card.IsAttack && !isSpared;
            monster.OnTargetObj(isMeant, willHurt ? Facts.Foretell(card, monster.Facts) : null);
            monster.ShowAsChoice(card.NeedsTarget);
        }
        if (card.NeedsTarget) held._parent.SetDesc(target?.Facts);
    }

    private bool _isDim;

    /// <summary>While a card looks for its target the place steps back, and the fighters stay bright.
    /// At dusk it is dark enough.</summary>
    public void Dim(bool isOn)
    {
        bool isDarkEnough = isOn && _duskSky.ActiveSelf;
        if (_isDim == isOn || isDarkEnough) return;

        _isDim = isOn;
        Darken(isOn ? .46f : 0, seconds: .14f);
    }

    private Tween? _darkening;

    /// <summary>From however dark the place is just now: the winning card is let go while it still brightens up.</summary>
    private void Darken(float depth, float seconds)
    {
        _bgAnimation.Stop();
        _darkening?.Stop();
        _darkening = _dark.FadeTo(depth, seconds);
    }

    /// <summary>No card is held any more: the place is bright again, and nobody is marked.</summary>
    public void SetOffPlayerTargetObj()
    {
        Dim(false);
        foreach (var monster in _enemyList)
        {
            monster.OnTargetObj(false);
            monster.ShowAsChoice(false);
        }
    }

    // ---- playing ----

    /// <summary>Plays a hand card: asks the server, and lets the card fly at once to the pile where it will end.</summary>
    public bool UseSkillCard(int index)
    {
        if (_handCardList.Find(held => held._instanceId == index) is not { } card) return false;
        if (!AvaliableUseSkill(card, isToast: true, isChosen: true) || card._detailInfo == null)
        {
            card.Drag.PointUpAction();
            return false;
        }

        var target = _enemyList.Find(monster => monster.Facts == card.Facts.Target);
        var strikes = WhereItActs(card, target);
        var pile = Facts.Play(card.Facts);
        _handCardList.Remove(card);
        if (_skillCardScrollView.SelectCard == card.Drag) _skillCardScrollView.SelectCard = null;

        ShowMana();
        RefreshGlows();
        SoundManager.Instance.PlayFx("card_play.wav");
        card.Drag.Leave(pile, strikes);
        _ = AskToPlay(card, new() { skillCardIndex = index, targetPivot = target?._pivot ?? 0 });
        return true;
    }

    /// <summary>On its target, in the middle of all monsters, or on the player.</summary>
    private Vector2 WhereItActs(SkillCardInfo card, PlayerInfo? target)
    {
        bool isForAll = target == null && card.Facts.IsAttack && _enemyList.Count > 0;
        List<PlayerInfo> targets = isForAll ? _enemyList : [target ?? _myInfo!];

        var sum = Vector2.Zero;
        foreach (var fighter in targets) sum += _skillCardScrollView.Box.FromWorld(fighter.Box.WorldPoint);

        var feet = sum / targets.Count;
        return feet + new Vector2(0, 90);
    }

    private async Task AskToPlay(SkillCardInfo card, UseSkillCard request)
    {
        LocalResponse.CancelUseSkillCard? refusal;
        try
        {
            var network = NetworkManager.Instance;
            refusal = await network.RequestPromise<LocalResponse.CancelUseSkillCard>("battle/use-skillcard", request);
        }
        catch (RequestFailedException)   // its dialog is shown already
        {
            LoseTrack();
            return;
        }

        if (refusal == null || isRelease || Facts.IsWon) return;   // it may come after the blow that won
        if (Facts.TakeBack(card.Facts, refusal.HandCardList))
        {
            var view = _cardPool.GetCard(card.Facts);
            IntoHand(view);
            ShowInHand(view);
            UIManager.Instance.SetToastMessage("토스트_사용불가상황");
        }
        if (_myInfo?._skeletonGraphic?.Playing == "attack_ready") _myInfo.RestFigure();
        ShowPileCounts(Facts.Deck.Count, Facts.Grave.Count, Facts.Vanished.Count);
        ShowMana();
        RefreshGlows();
        _skillCardScrollView.RefreshCard();
    }

    private void IntoHand(SkillCardInfo card)
    {
        card.Object.SetParent(_skillCardScrollView.Object, keepPlace: card.Object.IsActive);
        _handCardList.Add(card);
    }

    /// <summary>It lies in the hand at once, without a flight.</summary>
    private static void ShowInHand(SkillCardInfo card)
    {
        card.Object.SetActive(true);
        card.Drag.Rest();
    }

    /// <summary>Lights the cards that can be played. When there are none, the end-turn button draws the eye.</summary>
    private void RefreshGlows()
    {
        bool canPlay = false;
        foreach (var card in _handCardList)
        {
            if (card.SetUseEffect()) canPlay = true;
        }
        if (_battleState == BattleState.PLAYER_TURN) _ingameRoot.SetEndTurnBtn(canPlay);
    }
}
