using System.Collections;

namespace Vantor.Client;

// HP changes, death, and whatever else moves the figure.
public sealed partial class PlayerInfo
{
    /// <summary>What was just done to it can still be read.</summary>
    public bool HasNumber => _damagePivot.Children.Count > 0;
    /// <summary>It has struck out in this turn.</summary>
    public bool HasStruck;
    /// <summary>Its way to the hero and home again.</summary>
    public Routine? _leap;

    /// <summary>What one attacker's quick hits have taken so far, and the attacker's index.</summary>
    private int _overlapDamage, _overlapBy;
    private Routine? _coOverlapDamageText, _drain;

    /// <summary>Shows one HP change: numbers, effects, bars, the figure's reaction and, at 0 HP, its end.</summary>
    public IEnumerator SetHp(LocalResponse.ChangeHP e)
    {
        if (e.damage <= 0 && !_isDead && _goIntention is { IsActive: true }) Run(ShakeIntention());
        bool isAllBlocked = e.damage == 0 && e.defenceDamage != 0;
        if (!isAllBlocked)
        {
            ShowImpact(e);
            ShowNumbers(e);
        }
        if (e.defenceDamage > 0)
        {
            SoundManager.Instance.PlayFx("block.wav");
            var effect = e.damage < 0 ? BattleDefine.ShieldBreakEffect : BattleDefine.ShieldHitEffect;
            Run(BattleEffect.Show(effect, _goEffectPivot));
            DamageText.Show(_damagePivot)?.Setup(e.defenceDamage, isDefence: true);
            ShowShield(Shield + e.defenceDamage, Shield);
        }
        ShowEffect(e.fxType);

        ShowHp();
        _drain?.Stop();
        _drain = Run(Co_SliderAni());
        if (_isDead) yield return Die();
        else if (e.fxType.Length > 0) Run(Co_PlayerDamageAni(e));
    }

    private void ShowImpact(LocalResponse.ChangeHP e)
    {
        if (e.damage < 0)
        {
            Run(BattleEffect.Show(BattleDefine.DamageEffect, _goEffectPivot));
            Run(Feel(e));
        }
        if (e.damage > 0) SoundManager.Instance.PlayFx("heal.wav");
        else SoundManager.Instance.PlayFx(e.damage < -10 ? "hit_heavy.wav" : "hit.wav");
    }

    /// <summary>Shows the damage. Hits of one attacker that come faster than their numbers fade are added up, too.</summary>
    private void ShowNumbers(LocalResponse.ChangeHP e)
    {
        bool isAnother = _overlapBy != e.triggerPlayerIndex;
        if (isAnother)
        {
            _overlapBy = e.triggerPlayerIndex;
            _overlapDamage = 0;
        }
        bool follows = _overlapDamage != 0 && e.damage < 0;
        if (e.damage < 0) _overlapDamage -= e.damage;

        // It would lie on the number of what another has just done.
        float below = isAnother && HasNumber ? 40 : 0;
        var number = DamageText.Show(_damagePivot, below);
        number?.Setup(e.damage, isDefence: false);
        if (follows) DamageText.Show(_overlapDamagePivot)?.Setup_Overlap(_overlapDamage, e.isLast);
        _coOverlapDamageText?.Stop();
        _coOverlapDamageText = Run(CoSetOverlapSwitch(number?.AniLength ?? 0));
    }

    /// <summary>The blow has weight: who is hit lights up, and for a moment both stand still.</summary>
    private IEnumerator Feel(LocalResponse.ChangeHP e)
    {
        var attacker = Battle.Fighter(e.triggerPlayerIndex);
        try
        {
            Freeze(attacker?._skeletonGraphic, isOn: true);
            Freeze(_skeletonGraphic, isOn: true);
            if (_skeletonGraphic != null) _skeletonGraphic.Look = Looks.White;
            yield return Wait.Seconds(e.damage < -10 ? .08 : .05);
        }
        finally
        {
            Freeze(attacker?._skeletonGraphic, isOn: false);
            Freeze(_skeletonGraphic, isOn: false);
            if (_skeletonGraphic != null) _skeletonGraphic.Look = null;
        }

        static void Freeze(Puppet? figure, bool isOn)
        {
            if (figure != null) figure.TimeScale = isOn ? 0 : 1;
        }
    }

    /// <summary>The blow that wins is seen at half the speed.</summary>
    private IEnumerator CoSetTimeScale(float seconds)
    {
        try
        {
            World.Clock.Scale = Data.CurrentTimeScale * .5f;
            yield return Wait.Seconds(seconds);
        }
        finally { World.Clock.Scale = Data.CurrentTimeScale; }
    }

    /// <summary>When the last number has faded, the next hit begins a new sum.</summary>
    private IEnumerator CoSetOverlapSwitch(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _overlapDamage = 0;
    }

    /// <summary>The pale rest of the bar follows the loss, faster and faster; a gain it takes at once.</summary>
    private IEnumerator Co_SliderAni()
    {
        float left = ShareOf(_CurHP);   // the bar itself may show what a held card would leave
        if (_sliderAfter.Fill > left) yield return Wait.Seconds(.3);

        float speed = 0;
        while (_sliderAfter.Fill > left)
        {
            _sliderAfter.Fill = Math.Max(left, _sliderAfter.Fill - speed * World.Clock.Delta);
            yield return null;
            speed += 2 * World.Clock.Delta;
        }

        _sliderAfter.Fill = left;
        _goGuage.SetActive(left > 0);
        _goBuffPivot.SetActive(left > 0);
    }

    /// <summary>How the figure takes a loss of HP that doesn't end it.</summary>
    private IEnumerator Co_PlayerDamageAni(LocalResponse.ChangeHP e)
    {
        if (isPlaySepecialAnim || e.damage >= 0) yield break;
        if (IsMonster)
        {
            yield return util.WaitAnimation(_animation, "common_monster_damage");
            ComeToRest();
        }
        else if (e.triggerPlayerIndex != 0) _animation.Play("player_knockback");
        else
        {
            // A price that he pays with his own HP. Poison and dusk show what they are.
            if (e.fxType == BattleDefine.PlainHit) Run(BattleEffect.Show(BattleDefine.SelfInjuryEffect, _goEffectPivot));
            _animation.Play("player_damage_0");
        }
    }

    private string FallEffect => Size switch
    {
        MonsterPivot.Large => BattleDefine.MonsterDeadLarge,
        MonsterPivot.Medium => BattleDefine.MonsterDeadMiddle,
        _ => BattleDefine.MonsterDeadSmall,
    };

    /// <summary>Something bad came over the fighter that costs no HP.</summary>
    private IEnumerator Flinch()
    {
        yield return util.WaitAnimation(_animation, IsMonster ? "common_monster_buff" : "player_damage_0");
        ComeToRest();
    }

    /// <summary>After a monster's clip. Another one may have taken its place, such as the blow of whom poison has just hurt.</summary>
    private void ComeToRest()
    {
        if (IsMonster && !_isDead && !_animation.IsPlaying()) _animation.Play("monster_idle_0");
    }

    private IEnumerator Die()
    {
        Battle.Shake("UIRoot_FullShaking_die");
        SoundManager.Instance.PlayFx("monster_fall.wav");
        Run(CoHideIntentionAni(isShowScript: false));
        if (!IsMonster)
        {
            // He falls backwards, which would be out of a near picture.
            Battle.LookFromFar();
            yield return util.WaitAnimation(_animation, "player_die");
            Battle.PlayerDied();
            yield break;
        }

        if (Battle.Facts is { IsWon: true, Monsters.Count: 0 }) Run(CoSetTimeScale(.25f));
        Battle.BrightenAfterLast();
        _goGuage.SetActive(false);
        _goBuffPivot.SetActive(false);
        defenseObject.SetActive(false);
        FallSilent();
        if (IsBoss && Battle.TryKeepForFinale(this)) yield break;

        _leap?.Stop();   // it falls where it is
        // On its place: the view goes before the last spark.
        Run(BattleEffect.Show(FallEffect, Object.Parent!, _prefabPivot.Box.Position));
        yield return Leave();
    }

    /// <summary>Falls or runs, and is gone.</summary>
    private IEnumerator Leave()
    {
        yield return util.WaitAnimation(_animation, "common_monster_die");
        _prefabPivot.SetActive(false);
        Battle.MonsterDead(_index);
    }

    public IEnumerator RunAway()
    {
        SoundManager.Instance.PlayFx("FX_Shelter_Out.wav");
        Run(CoHideIntentionAni(isShowScript: false));
        return Leave();
    }

    private string Entrance => IsMonster ? "monster_appear" : "player_appear";

    /// <summary>Stands there at once. A view from the pool may still lie as the fighter fell who had it before.</summary>
    private void Stand() => _animation.Show(Entrance, _animation.Clip(Entrance)?.Length ?? 0);

    public IEnumerator PlayApearAni(float delay = 0)
    {
        _animation.Show(Entrance, 0);
        if (delay > 0) yield return Wait.Seconds(delay);
        yield return util.WaitAnimation(_animation, Entrance);
        ComeToRest();
    }

    /// <summary>Leaps before the hero, strikes there, and goes home.</summary>
    private IEnumerator RunUp()
    {
        if (Battle._myInfo is not { } hero) yield break;
        var place = Object.Parent!;
        float apart = place.Box.LocalPosition.X - hero.Object.Parent!.Box.LocalPosition.X;
        float way = apart - 165 - FigureWidth / 2;
        Object.MoveToLast();
        place.MoveToLast();
        if (IsLoneBoss) yield return Wait.Seconds(.42);   // he draws back first

        var there = Object.Tween(.22f, t => Leap(t, height: 70), Eases.InQuad);
        while (!there.IsDone) yield return null;
        while (Battle.IsFighting(_index)) yield return null;
        yield return Wait.Seconds(.2);

        var home = Object.Tween(.28f, t => Leap(1 - t, height: 40), Eases.OutQuad);
        while (!home.IsDone) yield return null;

        void Leap(float t, float height)
        {
            _prefabPivot.Box.Position = new(-way * t, height * MathF.Sin(t * MathF.PI));
            PlaceAnchors();
        }
    }

    /// <summary>The monster's blow. A lone boss draws back first.</summary>
    public IEnumerator MonsterAttackAnimation()
    {
        if (!IsMonster) yield break;
        _leap = Run(RunUp());
        yield return util.WaitAnimation(_animation, IsLoneBoss ? "boss_attack" : "common_monster_attack");
        ComeToRest();
    }

    /// <summary>Strikes again, where it stands before the hero.</summary>
    public void Thrust() => _animation.Play("monster_thrust");

    /// <summary>The picture of a word, such as a card's shout, over the fighter.</summary>
    public IEnumerator Co_ShowImageText(string typography) => Typography.Show(typography, _goTypography);
}
