/// <summary>Registered for: sound.</summary>
public class SoundManager : ManagerBase
{
    /// <summary>Plays the sound of a control: its own one, or the one that all of its kind share.</summary>
    public void PlayUISound(UIBgmConfigCA.UISoundType soundType, int soundId = -1, bool isOriginPack = false, string originPackUrl = "") { }
}
