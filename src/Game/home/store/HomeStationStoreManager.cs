/// <summary>A shop on a platform: one room in which the crew sits down, eats and is served.</summary>
public partial class HomeStationStoreManager : ManagerBase
{
    public const string StoreLayer = "Store";
    private const int Settings = 99900048;

    private HomeManager _homeManager = null!;
    private HomeCharacterManager _characterManager = null!;
    private SceneObject? m_root, m_camera;
    private RoomVO? room;
    private HomeCamera? lastCam;
    private RenderLighting renderLighting;
    private Texture? _sceneCube;
    private string modelPath = "Home/Prefabs/HomeLit";

    /// <summary>The shop; −1 for none.</summary>
    public int stationPlaceId = -1;

    private ResManager Resources => Partner.Manager<ResManager>();

    private TrainCameraManager Cameras => Partner.Manager<TrainCameraManager>();

    public override void InitParams()
    {
        base.InitParams();
        _homeManager = Partner.Manager<HomeManager>();
        _characterManager = Partner.Manager<HomeCharacterManager>();
    }

    public override void Clear()
    {
        if (m_root is not null || served?.Table is not null)
            Recycle();
        base.Clear();
    }

    /// <summary>Opens a shop in a coach's measures.</summary>
    public void Create(int cid, int placeId)
    {
        renderLighting = new(RenderSettings.SkyColor, RenderSettings.GroundColor, RenderSettings.EquatorColor, RenderSettings.AmbientIntensity);
        Light(new(Color.Black, Color.Black, Color.Black, 0));
        // The home forgets its camera when it is cleared.
        var camera = _homeManager.cam;
        _homeManager.Clear();
        _homeManager.Start();
        _homeManager.cam = camera;
        Cache();
        _characterManager.RecycleAll();
        Cameras.OpenCamera(enCameraType.Store);
        room = new RoomVO();
        room.SetHomeManager();
        room.Init(0, 0, cid, Vector3.Zero, true);
        room.InitView(null);
        _homeManager.rooms = [room];
        stationPlaceId = placeId;
        SetDefaultCamera();
        room.HideFurnitureCollider(HomeFurniture.ReceptionID);
        (_homeManager.homeMode, _homeManager.camRoom) = (HomeMode.TrainInnerMode, 0);
        (_sceneCube, RenderSettings.Reflection) = (RenderSettings.Reflection, null);
        effectPath = DataManager.Current.homeConfig!.ca.eatEffect;
    }

    /// <summary>Furnishes the shop.</summary>
    public void Load(int id)
    {
        if (room is null)
            return;
        room.modelLayer = StoreLayer;
        room.LoadBuilds(id);
        room.CheckWalFloor();
    }

    public int GetCurStationPlace() => stationPlaceId;

    public void SetDefaultCamera()
    {
        var all = (CityStoreConfigCA)Partner.Factory<ConfigFactory>().GetCA(Settings, false)!;
        var own = Place();
        PlaceCamera(all.stationPlaceCamX, all.stationPlaceCamY, all.stationPlaceCamZ, all.stationPlaceCamRot, all.stationPlaceFieldOfView, isFree: true);
        if (m_camera?.Get<HomeCamera>() is { } view)
            (view._leftx, view._rightx) = ((float)(own?.cameraLeft ?? all.camLeft), (float)(own?.cameraRight ?? all.camRight));
    }

    /// <summary>Looks at the meal; the player can't move the view.</summary>
    public void SetSpecialCamera()
    {
        var all = (CityStoreConfigCA)Partner.Factory<ConfigFactory>().GetCA(Settings, false)!;
        if (Place() is { } own)
            PlaceCamera(own.animationCameraX, own.animationCameraY, own.animationCameraZ, own.animationCameraRot, (int)own.animationFieldOfView, isFree: false);
        else
            PlaceCamera(all.specialCamX, all.specialCamY, all.specialCamZ, all.specialCamRot, all.specialFieldOfView, isFree: false);
    }

    /// <summary>Closes the shop and gives the home back what it had.</summary>
    public void QuitStationStore()
    {
        Light(renderLighting);
        _characterManager.ReShowAll();
        ClearRole();
        Unload();
        _characterManager.RecycleAll();
        Cameras.RemoveCamera(enCameraType.Store);
        var isHome = World.Active.Name == "Home";
        if (isHome)
            _homeManager.cam = lastCam;
        Cameras.OpenCamera(isHome ? enCameraType.CoachInner : enCameraType.Env);
        stationPlaceId = -1;
        (RenderSettings.Reflection, _sceneCube) = (_sceneCube, null);
    }

    public void Recycle()
    {
        ClearRole();
        Unload();
    }

    public void Cache()
    {
        room?.Destroy();
        room = null;
        if (Alive(m_root))
        {
            Unload();
            return;
        }
        m_root = Resources.GetRes<Template>(modelPath, this)?.Instantiate();
        m_camera = m_root?.Child(1);
        lastCam = _homeManager.cam ?? lastCam;
        if (m_camera?.Get<HomeCamera>() is { } view)
            _homeManager.cam = view;
    }

    public void Unload()
    {
        if (room?.model is not null)
            room.CleanRoom();
        if (!Alive(m_root))
            return;
        Resources.UnloadRes(modelPath, true, this);
        m_root.Destroy();
        (m_root, m_camera) = (null, null);
    }

    private HomeStationPlaceCA? Place() =>
        stationPlaceId == -1 ? null : Partner.Factory<HomeStationPlaceFactory>().GetCA(stationPlaceId, false) as HomeStationPlaceCA;

    private void PlaceCamera(double x, double y, double z, double tilt, int view, bool isFree)
    {
        if (m_camera is null)
            return;
        (m_camera.Position, m_camera.EulerAngles) = (new((float)x, (float)y, (float)z), new((float)tilt, 0, 0));
        if (m_camera.Get<Camera>() is { } camera)
            camera.FieldOfView = view;
        if (m_camera.Get<HomeCamera>() is { } own)
            own.Enabled = isFree;
    }

    private static void Light(RenderLighting light) =>
        (RenderSettings.SkyColor, RenderSettings.GroundColor, RenderSettings.EquatorColor, RenderSettings.AmbientIntensity) =
            (light.skyColor, light.groundColor, light.equatorColor, light.ambientLight);
}
