using SDL;
using static SDL.SDL3;

namespace LadleLane.Desktop;

/// <summary>Keeps the sound device a little ahead with what the game mixes.</summary>
public sealed unsafe class SoundCard
{
    private const int Ahead = Sounds.Rate / 10;

    private readonly SDL_AudioStream* stream;
    private readonly float[] part = new float[2048];

    private SoundCard(SDL_AudioStream* stream) => this.stream = stream;

    /// <summary>None without a sound device: then the game is silent.</summary>
    public static SoundCard? Open()
    {
        QuietAlsa.Hush();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Sounds.Rate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream is null) return null;
        SDL_ResumeAudioStreamDevice(stream);
        Sounds.HasCard = true;
        return new SoundCard(stream);
    }

    public void Feed()
    {
        for (var waiting = SDL_GetAudioStreamQueued(stream) / 8; waiting < Ahead; waiting += part.Length / 2)
        {
            Sounds.Mix(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }

    public void Close() => SDL_DestroyAudioStream(stream);
}
