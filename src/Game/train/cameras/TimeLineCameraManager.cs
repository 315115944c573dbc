using KxEffect;

/// <summary>The camera of cutscenes, which have ambient light of their own.</summary>
public class TimeLineCameraManager : ManagerBase, IResGCKey
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static TrainCameraManager TrainCameras => Partner.Manager<TrainCameraManager>();

    private SceneObject? _gameObject;

    private string _resPath = "";
    private string _profileLocalPath = "";
    private string _cubeMapLocalPath = "";

    /// <summary>False while the map's camera is disabled for a cutscene.</summary>
    private bool _isWorldCameraActive = true;

    private (Color Sky, Color Equator, Color Ground, Texture? Reflection, AmbientSource Source)? _saved;

    public override void InitParams()
    {
        base.InitParams();
        _isWorldCameraActive = true;
    }

    public override void Clear()
    {
        // The camera outlives the scene, and would cover the next one. The light belongs to the scene.
        _gameObject?.SetActive(false);
        _saved = null;
        Release(ref _resPath, true);
        Release(ref _profileLocalPath, false);
        Release(ref _cubeMapLocalPath, false);
        base.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        _gameObject?.Destroy();
    }

    public void SetActive(
        bool isActive, string profilePath, float posX, float posY, float posZ, float rotationX, float fieldOfView,
        string skyColorStr, string equatorColorStr, string groundColorStr, string path, string cubeMapPath, bool isUseTrilight)
    {
        if (!Alive(_gameObject))
            _gameObject = Resources.GetRes<Template>(_resPath = path, this)!.Instantiate(CBus.Instance.mainGO);
        if (isActive)
        {
            SetProfile(profilePath);
            _gameObject.Get<Camera>()!.FieldOfView = fieldOfView;
            (_gameObject.Position, _gameObject.Rotation) = (new(posX, posY, posZ), Quaternion.Euler(rotationX, 0, 0));
            _saved = (RenderSettings.SkyColor, RenderSettings.EquatorColor, RenderSettings.GroundColor, RenderSettings.Reflection, RenderSettings.Ambient);
            RenderSettings.SkyColor = Read(skyColorStr, RenderSettings.SkyColor);
            RenderSettings.EquatorColor = Read(equatorColorStr, RenderSettings.EquatorColor);
            RenderSettings.GroundColor = Read(groundColorStr, RenderSettings.GroundColor);
            SetCubeMap(cubeMapPath);
            RenderSettings.Ambient = isUseTrilight ? AmbientSource.ThreeColors : AmbientSource.Flat;
        }
        else if (_saved is { } saved)
            (RenderSettings.SkyColor, RenderSettings.EquatorColor, RenderSettings.GroundColor, RenderSettings.Reflection, RenderSettings.Ambient) = saved;
        HideWorld(isActive);
        _gameObject.SetActive(isActive);
    }

    private void SetProfile(string path)
    {
        Release(ref _profileLocalPath, false);
        if (_gameObject!.Get<KXUBer>() is { } effect)
            effect.profile = Resources.GetRes<Material>(_profileLocalPath = path, this);
    }

    private void SetCubeMap(string path)
    {
        if (path == "")
            return;
        Release(ref _cubeMapLocalPath, false);
        RenderSettings.Reflection = Resources.GetRes<Texture>(_cubeMapLocalPath = path, this);
    }

    private void HideWorld(bool isHidden)
    {
        if (TrainCameras.GetCameraObj(enCameraType.World) is not { } world)
            return;
        if (isHidden && world.Active)
        {
            _isWorldCameraActive = false;
            world.SetActive(false);
        }
        else if (!isHidden && !_isWorldCameraActive)
        {
            _isWorldCameraActive = true;
            // Another view may have been opened meanwhile.
            world.SetActive(TrainCameras.curCameraType == enCameraType.World);
        }
    }

    private void Release(ref string path, bool isTemplate)
    {
        if (path != "")
            Resources.UnloadRes(path, isTemplate, this);
        path = "";
    }

    private static Color Read(string text, Color otherwise) =>
        text == "" ? otherwise : text.Split(',') is [var r, var g, var b] ? new(int.Parse(r) / 255f, int.Parse(g) / 255f, int.Parse(b) / 255f) : throw new FormatException($"'{text}' isn't a colour.");
}
