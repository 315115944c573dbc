using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Desktop;

/// <summary>Plays the engine's sound, if the system has a device. Opening and closing it can take long, so it has a thread of its own.</summary>
public static unsafe class SoundDevice
{
    private const int BufferFrames = 2048;
    private const int BytesOfFrame = 2 * sizeof(float);
    private const int MillisecondsBetweenChecks = 5000;

    /// <summary>Held while SDL's audio system starts or ends, since SDL can't read events at the same time.</summary>
    public static readonly Lock Gate = new();

    private static volatile bool _isAsked;

    /// <summary>Plays until the program ends, which doesn't wait for the device.</summary>
    public static void Start() => new Thread(Run) { IsBackground = true, Name = "Sound device" }.Start();

    private static void Run()
    {
        SilenceSystem();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, BufferFrames.ToString());
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DEVICE_STREAM_NAME, "Sound"u8);
        var stream = Open();
        if (stream is null)
            Log.Warning("There is no sound device: the game is silent.");
        while (true)
        {
            _isAsked = false;
            Thread.Sleep(MillisecondsBetweenChecks);
            // When the system's sound server has ended, SDL either asks for no more samples, or goes on asking without any device.
            if (_isAsked && HasDevices())
                continue;
            Close(stream);
            stream = Open();
        }
    }

    private static SDL_AudioStream* Open()
    {
        lock (Gate)
            if (!SDL3.SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
                return null;
        var form = new SDL_AudioSpec { format = SDL3.SDL_AUDIO_F32, channels = 2, freq = AudioOutput.Rate };
        var stream = SDL3.SDL_OpenAudioDeviceStream(SDL3.SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (stream is null)
            return null;
        // With another driver, SDL would open the sound card itself while the sound server restarts, and keep it from the server.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, SDL3.SDL_GetCurrentAudioDriver());
        AudioOutput.HasDevice = true;
        SDL3.SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }

    private static void Close(SDL_AudioStream* stream)
    {
        // A suspended device closes only when it resumes. Sounds advance without it until then.
        SDL3.SDL_SetAudioStreamGetCallback(stream, null, 0);
        AudioOutput.HasDevice = false;
        SDL3.SDL_DestroyAudioStream(stream);
        lock (Gate)
            SDL3.SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private static bool HasDevices()
    {
        using var devices = SDL3.SDL_GetAudioPlaybackDevices();
        return devices is { Count: > 0 };
    }

    // Without a device, Linux's sound library prints a page of errors, for which the log has one line. It stays loaded, since it leaks memory whenever it is loaded again.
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
        _isAsked = true;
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
