public partial class SoundManager
{
    private const string Mixer = "AudioMixer/MixOut Test01";

    private static readonly GCKeyStruct MixerKey = new("#audioMixer", true);

    private static readonly string[] Sliders = ["Music", "Places", "Effects"];

    /// <summary>The volume that the player has set for "Music", "Places" or "Effects", from 0 to 100.</summary>
    public int GetVolume(string slider) => Preferences.GetInt(slider + "Volume", 100);

    /// <summary>Changes a volume setting and stores it.</summary>
    public void SetVolume(string slider, int value)
    {
        Preferences.Set(slider + "Volume", value);
        GetAudioMixer(Mixer)?.SetFloat(slider + "Volume", value);
    }

    /// <summary>Sets the volume of all sounds except the music, from 0 to 100.</summary>
    public void SetSoundVolumePercent(int value) => SetVolumes(Data?.defaultConfig?.ca.soundList, value);

    public void SetBGMVolumePercent(int value) => SetVolumes(Data?.defaultConfig?.ca.bgmList, value);

    public AudioMixer? GetAudioMixer(string path) => Resources?.GetRes<AudioMixer>(path, MixerKey);

    /// <summary>Indoors, the sound of the weather is muffled.</summary>
    public void SetIndoors(bool isIndoors) => GetAudioMixer(Mixer)?.SetIndoors(isIndoors);

    /// <summary>Sets the sliders of a mixer as the player has left them.</summary>
    internal static void RestoreVolumes(AudioMixer? mixer)
    {
        foreach (var slider in Sliders)
            if (Preferences.Has(slider + "Volume"))
                mixer?.SetFloat(slider + "Volume", Preferences.GetInt(slider + "Volume"));
    }

    private void SetVolumes(List<DefaultConfigAudioMixerFVO>? entries, float value)
    {
        foreach (var entry in entries ?? [])
            if (entry.audioMixerPath != "")
                GetAudioMixer(entry.audioMixerPath)?.SetFloat(entry.param, value);
    }
}
