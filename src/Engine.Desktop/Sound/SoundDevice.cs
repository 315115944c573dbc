using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Lets the loudspeakers ask the engine for sound. Without a device the game runs silently and says so once.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private const int BufferFrames = 2048;

    private readonly AudioStream stream;
    private readonly bool isOpen;

    public SoundDevice()
    {
        SilenceSystem();
        Raylib.InitAudioDevice();
        isOpen = Raylib.IsAudioDeviceReady();
        if (!isOpen)
        {
            Log.Warning("There is no sound device: the game is silent.");
            return;
        }
        Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        stream = Raylib.LoadAudioStream(AudioOutput.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        AudioOutput.HasDevice = true;
        Raylib.PlayAudioStream(stream);
    }

    public void Dispose()
    {
        if (!isOpen)
            return;
        AudioOutput.HasDevice = false;
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    // Linux's sound library writes a page of its own troubles when there is no device; we say it in one line.
    private static void SilenceSystem()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library) || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint frames)
    {
        try
        {
            AudioOutput.Mix(new Span<float>(buffer, (int)frames * 2));
        }
        catch (Exception failure)
        {
            // An exception must not reach the native caller.
            Log.Exception(failure);
        }
    }
}
