using Common.Display;
using LODGroupIJob.JobSystem;
using LODGroupIJob.Streaming;

/// <summary>The root of the world map: it provides the train's camera and effects, and culls distant objects.</summary>
public partial class TrainScene : Component
{
    private static DisplayManager? Displays => Partner.ManagerOrNone<DisplayManager>();
    private static SliceSceneManager? SceneSlices => Partner.ManagerOrNone<SliceSceneManager>();

    public static string MAINCAMERA = "Main_Camera";

    private readonly List<ManagerBase> _sceneAddManager = [];

    public SceneObject? go_brakeEffect;
    public SceneObject? go_speedEffect;

    /// <summary>Hidden while the speed effect is shown.</summary>
    public SceneObject? go_speedEffectHide;

    /// <summary>The rig with the map's camera.</summary>
    public SceneObject? tran_camera;

    public SceneObject? go_car;
    public SceneObject? go_lightingEffect;

    private static Plume.InternalTrainManager? Journey => Partner.ManagerOrNone<TrainManager>()?.InternalTrainManager;

    private static AudioListener? Listener => Alive(CBus.Instance.mainGO) ? CBus.Instance.mainGO.Get<AudioListener>() : null;

    protected override void OnCreated()
    {
        ManagerReg();
        AwakeImmediately();
        AwakeInit();
    }

    protected override void OnStarted()
    {
        SceneSlices?.StartCull();
    }

    protected override void OnFixedStep()
    {
        Displays?.FixedUpdate();
        SceneSlices?.FixedUpdate();
    }

    protected override void OnDestroyed()
    {
        if (!CBus.Exists)
            return;
        LODGroupManager.Instance.Clean();
        foreach (var manager in _sceneAddManager)
            manager.Clear();
        if (Journey is { } journey)
        {
            journey.IsInTrainMap = false;
            journey.ClearAllSkin();
        }
        // The train has taken these objects out of the scene.
        foreach (var lent in new[] { go_brakeEffect, go_speedEffect, go_speedEffectHide, tran_camera, go_lightingEffect })
            if (Alive(lent))
                lent.Destroy();
        if (GameSetting.Instance.runMode == "trainSceneDebug")
        {
            CBus.Instance.Destroy();
            return;
        }
        if (Listener is { } listener)
            listener.Enabled = true;
        GameSetting.Instance.LoadPlayerConfig();
    }

    /// <summary>Registers the managers that live as long as the map.</summary>
    public void ManagerReg()
    {
        AddManagerReg(typeof(SliceSceneManager));
        AddManagerReg(typeof(TrainEnvirParamManager));
        foreach (var manager in _sceneAddManager)
            manager.InitParams();
    }

    public void AddManagerReg(Type type)
    {
        var manager = (ManagerBase)Activator.CreateInstance(type)!;
        CBus.Instance.RegManager(type.FullName!, manager, Enum_System.OperationType.Clear);
        _sceneAddManager.Add(manager);
    }

    public void AwakeImmediately() => OEF.Instance.EndPauses();

    public void AwakeInit()
    {
        if (Displays is not null)
            RegStaticSceneObjectsToDisplayManager();
        // The loading screen waits for streamed meshes; when there are none, it closes at once.
        Partner.ManagerOrNone<LodAssetLoadManager>()?.StartLoading();
        if (GameSetting.Instance.runMode == "trainSceneDebug" || Journey is not { } journey || tran_camera is null)
            return;
        journey.InitBase(go_brakeEffect, go_speedEffect, go_speedEffectHide, tran_camera, go_car, go_lightingEffect);
        journey.IsInTrainMap = true;
        if (Listener is { } listener)
            listener.Enabled = false;
        tran_camera.GetOrAdd<AudioListener>().Enabled = true;
        journey.InitAllSkin();
    }

    public void InitSceneMap() { }

    public void RefreshSceneMap(Vector3 position) { }
}
