using System.Numerics;

namespace Vantor.Client;

public enum CardState
{
    /// <summary>In a pile.</summary>
    None,
    /// <summary>Pressed, and enlarged for reading.</summary>
    Detail,
    /// <summary>On its way between hand and piles.</summary>
    Move,
    /// <summary>At rest in the hand.</summary>
    Hand,
    /// <summary>Held over the field.</summary>
    Drag,
    /// <summary>Played.</summary>
    Use,
}

/// <summary>Where a card is, or wants to be, in the hand's own space.</summary>
public readonly record struct CardPlace(Vector2 Position, float Angle, float Scale);

/// <summary>A card under the player's finger: a press shows it large, a drag lifts it over the field,
/// and letting go there plays it. The hand says where it rests.</summary>
public sealed partial class SkillCardDrag : Component,
    IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>How quickly a card glides to its place.</summary>
    private const float Sharpness = 18;

    public SkillCardInfo _parent { get; private set; } = null!;
    public CardState _cardState { get; private set; }
    /// <summary>Where a press shows the card.</summary>
    private CardPlace _detailView;
    /// <summary>The release of the press that opened the detail view is still to come.</summary>
    private bool _firstDetail;
    /// <summary>How far a held card leans, in degrees: it trails behind the finger.</summary>
    private float _tilt;

    private static Battle2? Battle => Battle2._Instance;
    private static SkillCardScrollView Hand => Battle2._Instance!._skillCardScrollView;

    /// <summary>It must be dropped on a monster; others are played anywhere over the field.</summary>
    public bool TargetCard => _parent.Facts.NeedsTarget;
    /// <summary>It is held, and looks for its monster.</summary>
    public bool IsAiming => _cardState == CardState.Drag && TargetCard;

    public void SetInfo(SkillCardInfo parent)
    {
        _parent = parent;
        _cardState = CardState.None;
        _vanishEffTrashObj.SetActive(false);
        _foreverVanishEffObj.SetActive(false);
        _trail.SetActive(false);
    }

    // ---- at rest and in the hand of the player ----

    public CardPlace Place
    {
        get => new(Box.Position, Box.Angle, Box.Scale.X);
        set
        {
            Box.Position = value.Position;
            Box.Angle = value.Angle;
            Box.Scale = new(value.Scale);
        }
    }

    /// <summary>Glides to where the card wants to be; the same at any frame rate, and from wherever it is.</summary>
    public void Glide(CardPlace rest, float delta)
    {
        var now = Place;
        var want = _cardState == CardState.Detail ? _detailView : rest;
        if (_cardState == CardState.Drag)
        {
            want = Hand.Held(this, World.Input.Point);
            float lean = Math.Clamp((now.Position.X - want.Position.X) * .12f, -24, 24);
            _tilt = _tilt.Towards(lean, 12, delta);
            want = want with { Angle = _tilt };
        }

        Place = new(
            now.Position.Towards(want.Position, Sharpness, delta),
            now.Angle.Towards(want.Angle, Sharpness, delta),
            now.Scale.Towards(want.Scale, Sharpness, delta));
    }

    /// <summary>The card belongs to the hand from now on; a flight that it was on ends.</summary>
    public void Rest()
    {
        _flight?.Stop();
        _flight = null;
        if (Battle != null && Hand.SelectCard == this) Hand.SelectCard = null;
        _cardState = CardState.Hand;
        _parent.ShowKind(false);
        _tilt = 0;
        _parent._canvasGroup.TakesTouches = true;
        LookWhole();
        _trail.SetActive(false);
    }

    /// <summary>The first cards of all lie there before the turn begins, for a lesson.</summary>
    private static bool MayTouch =>
        Battle is { _battleState: Battle2.BattleState.PLAYER_TURN, IsOver: false } && !Hand._endTurnBlock;

    public void OnPointerEnter(PointerEvent e)
    {
        if (_cardState != CardState.Hand || Battle == null) return;
        Hand.Hovered = this;
        Hand.RefreshCard();
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (Battle == null || Hand.Hovered != this) return;
        Hand.Hovered = null;
        Hand.RefreshCard();
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (_cardState != CardState.Hand || !MayTouch) return;
        if (Hand.SelectCard is { _cardState: CardState.Detail }) return;   // this press puts that one back

        SoundManager.Instance.PlayFx("card_raise.wav");
        if (Hand._mode == CardDragMode.Select)
        {
            Hand.Pick(this);
            return;
        }

        _detailView = Hand.DetailOf(this);
        _cardState = CardState.Detail;
        _firstDetail = true;
        _parent.ShowKind(true);
        Hand.Hovered = null;
        Hand.SelectCard = this;
        Hand.RefreshCard();
        Object.MoveToLast();
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (e.IsGivenUp && _cardState == CardState.Detail) PointUpAction();
    }

    /// <summary>The press has done it all; a double click is one tap.</summary>
    public void OnPointerClick(PointerEvent e) { }

    /// <summary>After a tap the card stays large until the next tap anywhere.</summary>
    protected override void OnFrame()
    {
        if (_cardState != CardState.Detail || !World.Input.WasReleased) return;
        if (_firstDetail) _firstDetail = false;
        else PointUpAction();
    }

    public void OnBeginDrag(PointerEvent e)
    {
        if (_cardState != CardState.Detail || !MayTouch) return;
        if (!Battle!.AvaliableUseSkill(_parent, isToast: true)) PointUpAction();
        else if (_parent.Facts.IsAttack) Battle._myInfo?._skeletonGraphic?.Set("attack_ready", loop: true);
    }

    public void OnDrag(PointerEvent e)
    {
        if (Battle is not { } battle || !MayTouch || _cardState is not (CardState.Detail or CardState.Drag)) return;

        bool over = Hand.IsOverField(e.Point);
        if (over && _cardState == CardState.Detail)
        {
            _cardState = CardState.Drag;
            _parent.ShowKind(false);
            _parent.SetActivateEffect(true);
            battle.Dim(true);
            // The monster below has to feel the pointer.
            if (TargetCard) _parent._canvasGroup.TakesTouches = false;
            battle.ShowAim();
        }
        else if (!over && _cardState == CardState.Drag) PointUpAction();
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (Battle is not { } battle || _cardState is not (CardState.Drag or CardState.Detail)) return;

        var target = battle._SelectPlayerInfo;
        bool isDropped = _cardState == CardState.Drag && !e.IsGivenUp && MayTouch;
        bool hasTarget = !TargetCard || target != null;
        if (!isDropped || !hasTarget)
        {
            PointUpAction();
            return;
        }

        _parent.Facts.Target = target?.Facts;
        _cardState = CardState.Use;
        if (TargetCard) TutorialUsingCard.CountDrag();
        battle.SetOffPlayerTargetObj();
        if (_parent.Facts.Choice is { } choice) battle.SelectDiscardCard(_parent, choice);
        else battle.UseSkillCard(_parent._instanceId);
    }

    /// <summary>Puts a card back that was held.</summary>
    public void PointUpAction()
    {
        bool wasHeld = _cardState == CardState.Drag;
        Rest();
        if (Battle is not { } battle) return;

        battle.SetOffPlayerTargetObj();
        bool isHeroReady = battle._myInfo?._skeletonGraphic?.Playing == "attack_ready";
        if (wasHeld || isHeroReady) battle._myInfo?.RestFigure();

        _parent.SetDesc();
        _parent.SetUseEffect();
        Hand.RefreshCard();
    }
}
