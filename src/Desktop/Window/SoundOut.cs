using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Vantor.Desktop;

/// <summary>Plays what the mixer gives. The system asks for samples on a thread of its own, so that a slow frame is not heard.
/// Without a sound device nothing is asked, and the game goes on in silence.</summary>
internal sealed unsafe class SoundOut : IDisposable
{
    private static volatile Mixer? _mixer;
    private static readonly float[] Samples = new float[4096];

    private readonly SDL_AudioStream* _stream;

    public SoundOut()
    {
        // Where no sound card is, ALSA would complain on the console, line after line.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd")) SDL_SetHint("SDL_AUDIO_DRIVER", "pipewire,pulseaudio");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Log.Info($"no sound: {SDL_GetError()}");
            return;
        }

        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (_stream == null) Log.Info($"no sound: {SDL_GetError()}");
        else SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Play(Mixer mixer) => _mixer = mixer;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint _, SDL_AudioStream* stream, int bytes, int total)
    {
        int wanted = bytes / sizeof(float);
        while (wanted > 0 && _mixer is { } mixer)
        {
            int even = wanted + wanted % 2; // one sample for each side
            var part = Samples.AsSpan(0, Math.Min(even, Samples.Length));
            mixer.Render(part);
            fixed (float* first = part) SDL_PutAudioStreamData(stream, (nint)first, part.Length * sizeof(float));
            wanted -= part.Length;
        }
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _mixer = null;
    }
}
