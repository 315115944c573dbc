/// <summary>Plays the sounds of controls.</summary>
public class SoundManager : ManagerBase
{
    private readonly Dictionary<string, AudioSource> _uiSounds = [];

    /// <summary>Plays the sound of a control: one of the program's own by its path, or none.</summary>
    public void PlayUISound(UIBgmConfigCA.UISoundType soundType, int soundId = -1, bool isOriginPack = false, string originPackSoundUrl = "")
    {
        if (!isOriginPack || originPackSoundUrl == "")
            return;
        if (!_uiSounds.TryGetValue(originPackSoundUrl, out var source) || !Alive(source) || !Alive(source.Clip))
        {
            // A scene change drops the sound with everything else that the scene had loaded.
            if (Alive(source))
                source.Owner.Destroy();
            var resources = CBus.Instance.GetManager("ResManager", true) as ResManager;
            if (resources?.GetRes<Template>(originPackSoundUrl)?.Instantiate(CBus.Instance.mainGO).Get<AudioSource>() is not { } made)
                return;
            _uiSounds[originPackSoundUrl] = source = made;
        }
        source.Play();
    }
}
