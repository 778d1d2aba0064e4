using System.Collections;
using System.Numerics;

namespace Vantor.Client;

// How a card flies between the hand and the piles.
public sealed partial class SkillCardDrag
{
    private SceneObject _trail = null!, _vanishEffTrashObj = null!, _foreverVanishEffObj = null!;
    private Routine? _flight;

    /// <summary>Takes the card along an arc.</summary>
    /// <param name="turns">whether it leans towards where it flies</param>
    private IEnumerator Fly(Vector2 to, float height, float seconds, float endScale, Ease ease, bool turns = true)
    {
        var from = Place;
        var middle = (from.Position + to) / 2 + new Vector2(0, height);
        var ahead = to - from.Position;
        float endAngle = turns ? MathF.Atan2(ahead.X, MathF.Max(1, MathF.Abs(ahead.Y))) * -40 : 0;

        yield return Ended(Object.Tween(seconds, MoveTo, ease));

        void MoveTo(float t)
        {
            var position = util.CalculateQuadraticBezierPoint(t, from.Position, middle, to);
            Place = new(position, float.Lerp(from.Angle, endAngle, t), float.Lerp(from.Scale, endScale, t));
        }
    }

    /// <summary>Waits for it. It ends with the flight, since a card that is taken back lies in the hand by then.</summary>
    private static IEnumerator Ended(Tween tween)
    {
        try
        {
            while (!tween.IsDone) yield return null;
        }
        finally { tween.Stop(); }
    }

    /// <summary>Sends the card on its way, on which nobody can touch it.</summary>
    private Routine Start(IEnumerator flight)
    {
        _flight?.Stop();
        _cardState = CardState.Move;
        _parent._canvasGroup.TakesTouches = false;
        _parent.ClearGlow();
        _trail.SetActive(true);
        return _flight = Battle!.Run(flight, "card");
    }

    /// <summary>Drawn from a pile into the hand, face up, over the others.</summary>
    public Routine MoveAddCard(SceneObject pile)
    {
        Object.SetParent(Hand.Object);   // it may have come to its pile only now
        Object.SetActive(true);
        Place = new(Hand.Box.FromWorld(pile.Box.WorldPoint), Angle: 0, Scale: .4f);
        SoundManager.Instance.PlayFx("card_draw.wav");
        return Start(Way());

        IEnumerator Way()
        {
            var rest = Hand.RestOf(_parent);
            yield return Fly(rest.Position, height: 80, seconds: .32f, rest.Scale, Eases.OutCubic, turns: false);
            Rest();
        }
    }

    /// <summary>Out of the hand, to its pile.</summary>
    /// <param name="strikes">the point over which a played card acts on its way</param>
    public Routine Leave(CardPile pile, Vector2? strikes = null) => pile switch
    {
        CardPile.Vanish => MoveVanish(strikes),
        CardPile.Nowhere => MovePermanentVanish(),
        _ => MoveGrave(strikes),
    };

    /// <summary>A played card bursts into light where it acts, so that it hides nobody;
    /// what is left of it flies to the used ones.</summary>
    private IEnumerator Strike(Vector2 target)
    {
        yield return Fly(target, height: 30, seconds: .18f, endScale: .36f, Eases.InCubic);
        yield return Ended(Object.Tween(.08f, t => Look(alpha: 1 - t, scale: .36f + .3f * t)));
        Look(alpha: .8f, scale: .01f);

        void Look(float alpha, float scale)
        {
            _parent._canvasGroup.Alpha = alpha;
            Box.Scale = new(scale);
        }
    }

    private Routine MoveGrave(Vector2? strikes)
    {
        return Start(Way());

        IEnumerator Way()
        {
            if (strikes is { } target) yield return Strike(target);
            var pile = Hand.Box.FromWorld(Battle!._goGravep2.Box.WorldPoint);
            yield return Fly(pile, height: 120, seconds: .3f, endScale: .14f, Eases.InQuad);
            Battle!.CountGrave(1);
            End();
        }
    }

    /// <summary>Burns up; its ashes go to the vanished cards.</summary>
    private Routine MoveVanish(Vector2? strikes)
    {
        return Start(Way());

        IEnumerator Way()
        {
            if (strikes is { } target) yield return Fly(target, height: 30, seconds: .18f, endScale: .6f, Eases.InCubic);
            _vanishEffTrashObj.SetActive(true);
            yield return util.WaitAnimation(_parent._animation, "skillcard_trash");
            var pile = Hand.Box.FromWorld(Battle!._goVanishp2.Box.WorldPoint);
            yield return Fly(pile, height: 160, seconds: .3f, endScale: .1f, Eases.InQuad);
            SoundManager.Instance.PlayFx("card_vanish.wav");
            Battle!.CountVanish(1);
            End();
        }
    }

    /// <summary>Burns up, and nothing is left of it in this battle.</summary>
    private Routine MovePermanentVanish()
    {
        return Start(Way());

        IEnumerator Way()
        {
            _foreverVanishEffObj.SetActive(true);
            yield return util.WaitAnimation(_parent._animation, "skillcard_trash");
            End();
        }
    }

    /// <summary>Small and quick, with many others.</summary>
    public Routine MoveGraveToDeck()
    {
        Object.SetActive(true);
        Place = new(Hand.Box.FromWorld(Battle!._goGravep2.Box.WorldPoint), Angle: 0, Scale: .2f);
        return Start(Way());

        IEnumerator Way()
        {
            var pile = Hand.Box.FromWorld(Battle!._goDeckp2.Box.WorldPoint);
            yield return Fly(pile, height: 240, seconds: .42f, endScale: .2f, Eases.InOutSine);
            End();
        }
    }

    /// <summary>A new card is shown for a moment where it comes from, then goes to its pile.</summary>
    public Routine MoveFrom(Vector2 from, Vector2 show, SceneObject pile, float holds, Action landed)
    {
        Object.SetActive(true);
        _parent._animation.Play("skillcard_reset");
        Place = new(from, Angle: 0, Scale: .05f);
        return Start(Way());

        IEnumerator Way()
        {
            yield return Fly(show, height: 20, seconds: .2f, endScale: .72f, Eases.OutBack, turns: false);
            yield return Wait.Seconds(holds);
            yield return Fly(Hand.Box.FromWorld(pile.Box.WorldPoint), height: 120, seconds: .3f, endScale: .1f, Eases.InQuad);
            landed();
            End();
        }
    }

    /// <summary>The card lies in its pile, and its view is ready for the next time.</summary>
    private void End()
    {
        _cardState = CardState.None;
        LookWhole();
        Battle?._cardPool.ReturnCard(_parent);
    }

    /// <summary>It no longer burns or fades, also when its flight was broken off.</summary>
    private void LookWhole()
    {
        _parent._canvasGroup.Alpha = 1;
        _vanishEffTrashObj.SetActive(false);
        _foreverVanishEffObj.SetActive(false);
        _parent._animation.Play("skillcard_reset");
    }
}
