using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>Plays the engine's sound. Without an audio device, the game runs silently and logs that once.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int BufferFrames = 2048;
    private const int BytesOfFrame = 2 * sizeof(float);

    private readonly SDL_AudioStream* _stream;

    public SoundDevice()
    {
        SilenceSystem();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, BufferFrames.ToString());
        var form = new SDL_AudioSpec { format = SDL3.SDL_AUDIO_F32, channels = 2, freq = AudioOutput.Rate };
        if (SDL3.SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            _stream = SDL3.SDL_OpenAudioDeviceStream(SDL3.SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (_stream is null)
        {
            Log.Warning("There is no sound device: the game is silent.");
            return;
        }
        AudioOutput.HasDevice = true;
        SDL3.SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Dispose()
    {
        if (_stream is null)
            return;
        AudioOutput.HasDevice = false;
        SDL3.SDL_DestroyAudioStream(_stream);
    }

    // Without a device, Linux's sound library prints a page of errors, for which the log has one line.
    private static void SilenceSystem()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library) || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* stream, int wanted, int whole)
    {
        try
        {
            var part = stackalloc float[BufferFrames * 2];
            for (var left = wanted / BytesOfFrame; left > 0; left -= BufferFrames)
            {
                var frames = Math.Min(left, BufferFrames);
                AudioOutput.Mix(new Span<float>(part, frames * 2));
                SDL3.SDL_PutAudioStreamData(stream, (nint)part, frames * BytesOfFrame);
            }
        }
        catch (Exception failure)
        {
            // An exception must not reach the native caller.
            Log.Exception(failure);
        }
    }
}
