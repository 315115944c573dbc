using KxEffect;

namespace tarn.home;

/// <summary>Gives each stretch of the road its look: the sky, the light, the fog, the weather and the scenery.</summary>
public partial class TrainEnvirParamManager : ManagerBase, IResGCKey
{
    /// <summary>How long a new look takes to come, in seconds.</summary>
    internal const float FadeTime = 1.2f;

    private static ResManager Resources => Partner.Manager<ResManager>();

    private readonly RainbowController _rainbowController = new();
    private readonly TrainEnvirWeatherController _weather = new();
    private string _sceneObjPath = "";
    private string _skyBoxPath = "";
    private string _cubeMapPath = "";
    private string _processPath = "";
    private Spline? _spline;

    /// <summary>The scenery along the current stretch.</summary>
    public SceneObject? go_sceneObj { get; private set; }

    /// <summary>The id of the current stretch; 0 for none.</summary>
    public int lastPathID { get; private set; }

    public TrainRoadMsgCA? curCA { get; private set; }

    /// <summary>The record id of the current weather; 0 for fair weather.</summary>
    public int WeatherId => _weather.Id;

    private static SceneObject? WorldCamera => Partner.Manager<TrainCameraManager>().GetCameraObj(enCameraType.World);

    private static Spline? PlayerSpline => Partner.Manager<TrainManager>().InternalTrainManager?.InnerTrainCtrl?.FirstTrain?.Spline;

    /// <summary>Switches to a stretch of the road.</summary>
    public void SetSpline(int id)
    {
        if (id <= 0 || id == lastPathID && PlayerSpline == _spline)
            return;
        Log.Info("TrainEnvirParamManager::正在加载" + id);
        var roads = Partner.Factory<TrainRoadMsgFactory>();
        if (!roads.HasRecord(id) || roads.GetCA(id, false) is not TrainRoadMsgCA ca)
            throw new KeyNotFoundException($"TrainEnvirParamManager::找不到[车道信息::{id}]，可能部分工厂的XML需要更新");
        SetCA(ca);
        if (WorldCamera is not { } camera)
            return;
        Log.Info("TrainEnvirParamManager/SetSpline::切换路段成功");
        _spline = PlayerSpline;
        Unload();
        lastPathID = id;
        SetProfile(ca, camera);
        SetAmbient(ca);
        SetScenery(ca, camera);
        SetSky(ca);
        ca.ShowFog();
        if (World.Find("MapEffect") is { } effects)
        {
            SetRoadEffects(ca, effects);
            CloseEffects(ca, effects);
        }
        if (World.Find("Base") is { } ground)
            SetWaterColorFar(ca, ground);
        _weather.CreateWeather(ca, camera.Parent);
        GameSetting.Instance.LoadPlayerSetting();
    }

    public void TravelReset() => lastPathID = 0;

    public void SetDistance(int id, float distance) { }

    public void SetLightShadow(int shadow)
    {
        if (Alive(go_sceneObj) && go_sceneObj.GetBelow<Light>(includeInactive: true) is { } light)
            light.CastsShadows = shadow != 0;
    }

    /// <summary>Releases the resources of the current look; the sky, the light and the fog stay until the next one.</summary>
    public void Unload()
    {
        Release(ref _sceneObjPath, true);
        Release(ref _skyBoxPath, false);
        Release(ref _cubeMapPath, false);
        Release(ref _processPath, false);
        go_sceneObj?.Destroy();
        go_sceneObj = null;
        lastPathID = 0;
    }

    public override void Clear()
    {
        base.Clear();
        ClearRoadEffectList();
        _rainbowController.Clear();
        _closedEffectList.Clear();
        _weather.Clear();
        Unload();
        curCA = null;
    }

    private void SetProfile(TrainRoadMsgCA ca, SceneObject camera)
    {
        if (ca.processPath == "" || camera.Get<KXUBer>() is not { } effect)
            return;
        if (Resources.GetRes<Material>(ca.processPath, this) is { } profile)
        {
            // On the way the train is in sight while the mist hides the land.
            effect.FadeTo(profile, FadeTime);
            _processPath = ca.processPath;
        }
        else
            Log.Error("后处理路径不对：" + ca.processPath);
    }

    private static void SetAmbient(TrainRoadMsgCA ca)
    {
        RenderSettings.SkyColor = new(ca.SkyColor_R / 255f, ca.SkyColor_G / 255f, ca.SkyColor_B / 255f);
        RenderSettings.EquatorColor = new(ca.EquatorColor_R / 255f, ca.EquatorColor_G / 255f, ca.EquatorColor_B / 255f);
        RenderSettings.GroundColor = new(ca.GroundColor_R / 255f, ca.GroundColor_G / 255f, ca.GroundColor_B / 255f);
    }

    private void SetSky(TrainRoadMsgCA ca)
    {
        _skyBoxPath = ca.ShowSky(this);
        if (ca.cubeMapPath != "" && Resources.GetRes<Texture>(ca.cubeMapPath, this) is { } mirrored)
            (RenderSettings.Reflection, _cubeMapPath) = (mirrored, ca.cubeMapPath);
        RenderSettings.ReflectionIntensity = (float)ca.intensityMultiplie;
    }

    private void SetScenery(TrainRoadMsgCA ca, SceneObject camera)
    {
        if (ca.sceneObjectPath == "" || Resources.GetRes<Template>(ca.sceneObjectPath, this) is not { } scenery)
            return;
        (go_sceneObj, _sceneObjPath) = (scenery.Instantiate(), ca.sceneObjectPath);
        if (go_sceneObj.GetBelow<HeightFog>(includeInactive: true) is { } fog)
            (fog.Owner.Layer, fog.Eye) = (Layers.Number("OpaqueEffect"), camera.Get<Camera>());
        SetLightShadow(GameSetting.Instance.currentVisualShadow);
    }

    private void Release(ref string path, bool isTemplate)
    {
        if (path != "")
            Resources.UnloadRes(path, isTemplate, this);
        path = "";
    }
}
