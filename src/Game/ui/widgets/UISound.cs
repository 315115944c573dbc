namespace Plume;

/// <summary>Plays a sound made from a template ("Sound").</summary>
public class UISound : UIBase
{
    public string resPath = "";

    private string _currentResPath = "";
    private SceneObject? _soundTemplate;
    private AudioSource? _audioSource;

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _currentResPath = "";
    }

    public override void LoadDefaultRes()
    {
        base.LoadDefaultRes();
        SetSoundTemplate(resPath);
    }

    public override void ReleaseRes()
    {
        SetSoundTemplate("");
        base.ReleaseRes();
    }

    public void SetSoundTemplate(string path)
    {
        if (path == _currentResPath || _resManager is null)
            return;
        if (Alive(_soundTemplate))
            _soundTemplate.Destroy();
        _soundTemplate = LoadWidgetRes<Template>(path)?.Instantiate();
        _soundTemplate?.SetParent(Owner);
        _audioSource = _soundTemplate?.Get<AudioSource>();
        _currentResPath = path;
    }

    public void Play() => _audioSource?.Play();

    public void Stop() => _audioSource?.Stop();
}
