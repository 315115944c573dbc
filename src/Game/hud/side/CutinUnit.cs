using Plume;

/// <summary>A cut-in with a film, a figure and the name of a skill. It is loaded but not used: the battle's own cut-ins are effects.</summary>
public class CutinUnit
{
    private readonly SceneObject _object;
    private readonly SceneObject _textLayer;
    private readonly UISkel? _figure;
    private readonly UIVideo? _uiVideo;
    private SceneObject? _skillName;

    public CutinUnit(SceneObject sceneObject)
    {
        _object = sceneObject;
        _textLayer = sceneObject.Part("SkillName");
        _figure = sceneObject.Find("Skel_CutinEffect")?.Get<UISkel>();
        _uiVideo = sceneObject.Find("CutinMask/Video_Cutin")?.Get<UIVideo>();
    }

    public void SetActive(bool isActive) => _object.SetActive(isActive);

    public void SetParent(SceneObject parent) => _object.SetParent(parent, keepWorld: false);

    public void SetParams(string videoPath, string effectPath, string skillNamePath)
    {
        _uiVideo?.Play(videoPath, true, false, true);
        _figure?.SetData(effectPath);
        if (Alive(_skillName))
            _skillName.Destroy();
        _skillName = Partner.Manager<ResManager>().GetRes<Template>(skillNamePath)?.Instantiate(_textLayer);
    }

    public void Destroy()
    {
        if (Alive(_object))
            _object.DestroyNow();
    }
}
