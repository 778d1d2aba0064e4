using System.Collections;

namespace Vantor.Client;

// What a view carries so that its parts sound without any code.

/// <summary>Plays sounds from the events of a clip: &lt;Event at="0.1" call="PlayFX" text="FX_Badge_Get.wav"/&gt;.</summary>
public sealed class play_sound : Component
{
    public bool isPlaySound { get; set; } = true;

    public void Play(string name) => Send("Sound/", name);
    public void PlayByCall(string name) => Send("Sound/", name);
    public void PlayFX(string name) => Send("FX_sound/", name);

    private void Send(string folder, string name)
    {
        if (isPlaySound && name.Length > 0) SoundManager.Instance.Play(new() { soundName = folder + name });
    }
}

/// <summary>One sound of <see cref="AttachSound"/>, and after how many seconds it plays.</summary>
public sealed class AttachSoundData : IOwnedData
{
    public float _delayTime { get; set; }
    public SoundClip? _soundClip { get; set; }
}

/// <summary>Plays its sounds whenever its object is shown, each after its time.</summary>
public sealed class AttachSound : Component
{
    public List<AttachSoundData> _soundDatas { get; set; } = [];

    protected override void OnEnabled()
    {
        foreach (var data in _soundDatas)
        {
            if (data._soundClip != null) Run(PlaySound(data));
        }
    }

    private static IEnumerator PlaySound(AttachSoundData data)
    {
        if (data._delayTime > 0) yield return Wait.Seconds(data._delayTime);
        SoundManager.Instance.PlayFx(data._soundClip!);
    }
}

/// <summary>One sound of <see cref="AnimationAttatchSound"/>, and the clip that it belongs to.</summary>
public sealed class AnimationAttatchSoundData : IOwnedData
{
    public enum STATE { STOP = 0, START = 1, PLAY = 2 }

    internal STATE _state;
    /// <summary>The name of a clip of the same object.</summary>
    public string _animationClip { get; set; } = "";
    public SoundClip? _soundClip { get; set; }
}

/// <summary>Plays a sound each time one of its object's clips begins.</summary>
public sealed class AnimationAttatchSound : Component
{
    public List<AnimationAttatchSoundData> _soundDatas { get; set; } = [];
    private ClipPlayer? _ani;

    protected override void OnEnabled()
    {
        foreach (var data in _soundDatas) data._state = AnimationAttatchSoundData.STATE.STOP;
        _ani = Object.Get<ClipPlayer>();
    }

    protected override void OnFrame()
    {
        foreach (var data in _soundDatas)
        {
            if (_ani?.IsPlaying(data._animationClip) != true)
            {
                data._state = AnimationAttatchSoundData.STATE.STOP;
            }
            else if (data._state == AnimationAttatchSoundData.STATE.STOP)
            {
                data._state = AnimationAttatchSoundData.STATE.START;
                if (data._soundClip != null) SoundManager.Instance.PlayFx(data._soundClip);
            }
            else
            {
                data._state = AnimationAttatchSoundData.STATE.PLAY;
            }
        }
    }
}

/// <summary>A sound of its own for one touchable thing; a button that has one does without the sound of all buttons.</summary>
public sealed class UISoundClick : Component, IPointerDown, IPointerUp, IPointerClick
{
    public enum ClickType { Down = 0, Up = 1, Click = 2, Enable = 3 }

    public ClickType clickType { get; set; }
    public SoundClip? audioClip { get; set; }

    public void OnPointerDown(PointerEvent e) => On(ClickType.Down);
    public void OnPointerUp(PointerEvent e) => On(ClickType.Up);
    public void OnPointerClick(PointerEvent e) => On(ClickType.Click);
    protected override void OnEnabled() => On(ClickType.Enable);

    private void On(ClickType type)
    {
        if (type == clickType) PlayOneShot();
    }

    public void PlayOneShot()
    {
        if (audioClip != null) SoundManager.Instance.PlayFx(audioClip);
    }
}

/// <summary>The sound of a button's state: the clip of that state calls it with an event.</summary>
public sealed class ButtonAction : Component
{
    public SoundInfo _btnSound { get; set; } = new();

    public void OnStateEnter()
    {
        if (_btnSound.audioClip is not { } clip)
        {
            Log.Warning("need sound clip");
            return;
        }
        var name = _btnSound.soundName.Length > 0 ? _btnSound.soundName : clip.Name;
        SoundManager.Instance.Play(_btnSound with { soundName = name, isBGM = false, isNext = false });
    }
}

/// <summary>Sounds for the parts below it, on a source of their own.</summary>
public sealed class UISoundRoot : Component
{
    public SoundClip? defaultClick { get; set; }
    public SoundClip? defaultAwake { get; set; }
    private SoundSource audioSource => field ??= Object.GetOrAdd<SoundSource>();

    public void PlayClick(SoundClip? clip) => audioSource.PlayOneShot(clip ?? defaultClick);
    public void PlayAwake(SoundClip? clip) => audioSource.PlayOneShot(clip ?? defaultAwake);
    public void PlayOneShot(SoundClip clip) => audioSource.PlayOneShot(clip);
    public void PlayLoop(SoundClip clip) => audioSource.Play();
}

/// <summary>Sounds once, when its object is made.</summary>
public sealed class UISoundAwake : Component
{
    public SoundClip? audioClip { get; set; }
    protected override void OnCreated() => Object.GetInParents<UISoundRoot>()?.PlayAwake(audioClip);
}

/// <summary>Sounds for as long as its object is seen.</summary>
public sealed class UIEffSoundLoop : Component
{
    public SoundClip? _sound { get; set; }

    protected override void OnEnabled()
    {
        if (_sound != null) SoundManager.Instance.PlayEffectLoopSound(_sound);
    }

    protected override void OnDisabled()
    {
        if (_sound != null) SoundManager.InstanceOrNone?.StopEffectLoopSound(_sound.Name);
    }
}

/// <summary>The sound that every tap on a button makes.</summary>
public static class ButtonSound
{
    public static void Begin(World world) => world.Service<Taps>().Tapped += button =>
    {
        if (button.Object.Get<UISoundClick>() == null) SoundManager.Instance.PlayEffect("tap");
    };
}
