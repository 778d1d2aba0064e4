using System.Collections;

namespace Vantor.Client;

// Clips and tweens that views play, rewind and listen to without code of the screen.

/// <summary>Plays a list of the object's clips whenever it is shown: one after the other, or a single one at random.</summary>
public sealed class PlayAnimations : Component
{
    public bool _isRandomPlay { get; set; }
    public List<string> _animationNames { get; set; } = [];

    protected override void OnEnabled() => Run(CoSetAndPlayAnimations());

    public IEnumerator CoSetAndPlayAnimations()
    {
        if (Object.Get<ClipPlayer>() is not { } player) yield break;
        foreach (var name in _animationNames)
        {
            if (!player.Has(name)) Log.Error("애니메이션 컴포넌트에 해당 애니메이션 없음 이름 확인 바람 - " + name);
        }

        while (player.IsPlaying()) yield return null;

        var order = _animationNames.ToArray();
        if (_isRandomPlay && order.Length > 0) order = [order[Random.Shared.Next(order.Length)]];
        foreach (var name in order)
        {
            yield return util.WaitAnimation(player, name, null);
            yield return Wait.EndOfFrame;
        }
    }
}

/// <summary>Puts the object's tweens back to their beginning when it is hidden,
/// so that they play again when it returns.</summary>
public sealed class AutoResetTween : Component
{
    private Tweener[] Tweeners => Object.Components.OfType<Tweener>().ToArray();

    protected override void OnDisabled() => ResetTwenners();

    public void ResetTwenners()
    {
        foreach (var tweener in Tweeners)
        {
            tweener.Rewind();
            tweener.Enabled = true;
        }
    }

    public void PlayTweeners()
    {
        foreach (var tweener in Tweeners) tweener.PlayForward();
    }
}

/// <summary>Hands the events of the object's clips to whoever set <see cref="OnAnimEvent"/>.</summary>
public class AnimationNotify : Component
{
    [NotCloned] public Action<string>? OnAnimEvent;
    public virtual void OnAnimationNotify(string value) => OnAnimEvent?.Invoke(value);
}

/// <summary>Shows and hides things at the moments that a clip names "On" and "Off".</summary>
public sealed class AnimationOnOffObj : AnimationNotify
{
    public List<SceneObject> _onOffObjects { get; set; } = [];
    public List<SceneObject> _onObjects { get; set; } = [];
    public List<SceneObject> _offObjects { get; set; } = [];

    public override void OnAnimationNotify(string value)
    {
        base.OnAnimationNotify(value);
        if (value == "On") Set(_onObjects, isOn: true);
        if (value == "Off") Set(_offObjects, isOn: false);
    }

    private void Set(List<SceneObject> meant, bool isOn)
    {
        foreach (var o in _onOffObjects) o.SetActive(isOn);
        foreach (var o in meant) o.SetActive(isOn);
    }
}

/// <summary>Plays a clip at the pace of the wall clock, also while the game's time runs slower or stands still.</summary>
public sealed class RealTimeAnimationPlay : Component
{
    public string clipName { get; set; } = "";

    protected override void OnCreated()
    {
        if (Object.Get<ClipPlayer>() is not { } player) return;
        player.PlaysByItself = false;
        player.RealTime = true;
    }

    protected override void OnEnabled() => Object.Get<ClipPlayer>()?.Play(clipName);
    protected override void OnDisabled() => Object.Get<ClipPlayer>()?.Stop();
}

/// <summary>Lets the events of a clip move the figure that stands in the same object.</summary>
public sealed class SpineAnimationEvent : Component
{
    private Puppet? Figure => Object.GetInChildren<Puppet>();

    public void PlaySpineAnimation(string animation, string idleMotion)
    {
        Figure?.Set(animation);
        AddSpineAnimation(idleMotion, loop: true);
    }

    public void AddSpineAnimation(string animation, bool loop) => Figure?.Add(animation, loop);
    public void PlaySpineAnimationLooping(string animation) => Figure?.Set(animation, loop: true);
}
