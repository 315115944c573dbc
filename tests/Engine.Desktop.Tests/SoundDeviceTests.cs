using SDL;

namespace Engine.Desktop.Tests;

public sealed class SoundDeviceTests
{
    [Fact]
    public void Sound_begins_when_the_system_has_it_at_last()
    {
        var silent = new ManualResetEventSlim();
        Log.Written += (_, _, _) => silent.Set();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "none"u8);
        SoundDevice.Start();
        Assert.True(silent.Wait(TimeSpan.FromSeconds(20)));
        Assert.False(AudioOutput.HasDevice);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        Assert.True(SpinWait.SpinUntil(static () => AudioOutput.HasDevice, TimeSpan.FromSeconds(30)));
    }
}
