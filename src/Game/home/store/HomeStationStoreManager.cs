/// <summary>A shop on a platform: one room in which the crew sits down, eats and is served.</summary>
public partial class HomeStationStoreManager : ManagerBase
{
    private static HomeManager Home => Partner.Manager<HomeManager>();
    private static HomeCharacterManager Characters => Partner.Manager<HomeCharacterManager>();
    private ResManager Resources => Partner.Manager<ResManager>();
    private TrainCameraManager TrainCameras => Partner.Manager<TrainCameraManager>();

    public const string StoreLayer = "Store";
    private const int Settings = 99900048;
    private const string ModelPath = "Home/Prefabs/HomeLit";

    private SceneObject? _root, _camera;
    private RoomVO? _room;
    private HomeCamera? _lastCam;
    private RenderLighting? _renderLighting;
    private Texture? _lastReflection;

    /// <summary>The shop; −1 for none.</summary>
    public int stationPlaceId = -1;

    public override void Clear()
    {
        if (_root is not null || _served?.Table is not null)
            Recycle();
        // Not every scene sets its own light.
        RestoreLight();
        stationPlaceId = -1;
        base.Clear();
    }

    /// <summary>Opens a shop with the size of a coach.</summary>
    public void Create(int coachId, int placeId)
    {
        // The last visit may not have been quit.
        RestoreLight();
        _renderLighting = new(RenderSettings.SkyColor, RenderSettings.GroundColor, RenderSettings.EquatorColor, RenderSettings.AmbientIntensity);
        SetLighting(new(Color.Black, Color.Black, Color.Black, 0));
        // The home forgets its camera when it is cleared.
        var camera = Home.cam;
        Home.Clear();
        Home.Start();
        Home.cam = camera;
        Cache();
        Characters.RecycleAll();
        TrainCameras.OpenCamera(enCameraType.Store);
        _room = new RoomVO();
        _room.SetHomeManager();
        _room.Init(0, 0, coachId, Vector3.Zero, true);
        _room.InitView(null);
        Home.rooms = [_room];
        stationPlaceId = placeId;
        SetDefaultCamera();
        _room.HideFurnitureCollider(HomeFurniture.ReceptionID);
        (Home.homeMode, Home.camRoom) = (HomeMode.TrainInnerMode, 0);
        (_lastReflection, RenderSettings.Reflection) = (RenderSettings.Reflection, null);
        _effectPath = DataManager.Current.homeConfig!.ca.eatEffect;
    }

    /// <summary>Furnishes the shop.</summary>
    public void Load(int id)
    {
        if (_room is null)
            return;
        _room.modelLayer = StoreLayer;
        _room.LoadBuilds(id);
        _room.CheckWalFloor();
    }

    public int GetCurStationPlace() => stationPlaceId;

    public void SetDefaultCamera()
    {
        var all = (CityStoreConfigCA)Partner.Factory<ConfigFactory>().GetCA(Settings, false)!;
        var own = Place();
        PlaceCamera(all.stationPlaceCamX, all.stationPlaceCamY, all.stationPlaceCamZ, all.stationPlaceCamRot, all.stationPlaceFieldOfView, isFree: true);
        if (_camera?.Get<HomeCamera>() is { } view)
            (view._leftx, view._rightx) = ((float)(own?.cameraLeft ?? all.camLeft), (float)(own?.cameraRight ?? all.camRight));
    }

    /// <summary>Points the camera at the meal; the player can't move it.</summary>
    public void SetSpecialCamera()
    {
        var all = (CityStoreConfigCA)Partner.Factory<ConfigFactory>().GetCA(Settings, false)!;
        if (Place() is { } own)
            PlaceCamera(own.animationCameraX, own.animationCameraY, own.animationCameraZ, own.animationCameraRot, (int)own.animationFieldOfView, isFree: false);
        else
            PlaceCamera(all.specialCamX, all.specialCamY, all.specialCamZ, all.specialCamRot, all.specialFieldOfView, isFree: false);
    }

    /// <summary>Closes the shop, and restores the home's camera and lighting.</summary>
    public void QuitStationStore()
    {
        RestoreLight();
        Characters.ReShowAll();
        ClearRole();
        Unload();
        Characters.RecycleAll();
        TrainCameras.RemoveCamera(enCameraType.Store);
        var isHome = World.Active.Name == "Home";
        if (isHome)
            Home.cam = _lastCam;
        TrainCameras.OpenCamera(isHome ? enCameraType.CoachInner : enCameraType.Env);
        stationPlaceId = -1;
    }

    public void Recycle()
    {
        ClearRole();
        Unload();
    }

    public void Cache()
    {
        _room?.Destroy();
        _room = null;
        if (Alive(_root))
        {
            Unload();
            return;
        }
        _root = Resources.GetRes<Template>(ModelPath, this)?.Instantiate();
        _camera = _root?.Child(1);
        _lastCam = Home.cam ?? _lastCam;
        if (_camera?.Get<HomeCamera>() is { } view)
            Home.cam = view;
    }

    public void Unload()
    {
        if (_room?.model is not null)
            _room.CleanRoom();
        if (!Alive(_root))
            return;
        Resources.UnloadRes(ModelPath, true, this);
        _root.Destroy();
        (_root, _camera) = (null, null);
    }

    private HomeStationPlaceCA? Place() =>
        stationPlaceId == -1 ? null : Partner.Factory<HomeStationPlaceFactory>().GetCA(stationPlaceId, false) as HomeStationPlaceCA;

    private void PlaceCamera(double x, double y, double z, double tilt, int view, bool isFree)
    {
        if (_camera is null)
            return;
        (_camera.Position, _camera.EulerAngles) = (new((float)x, (float)y, (float)z), new((float)tilt, 0, 0));
        if (_camera.Get<Camera>() is { } camera)
            camera.FieldOfView = view;
        if (_camera.Get<HomeCamera>() is { } own)
            own.Enabled = isFree;
    }

    private void RestoreLight()
    {
        if (_renderLighting is not { } light)
            return;
        SetLighting(light);
        (RenderSettings.Reflection, _lastReflection, _renderLighting) = (_lastReflection, null, null);
    }

    private static void SetLighting(RenderLighting light) =>
        (RenderSettings.SkyColor, RenderSettings.GroundColor, RenderSettings.EquatorColor, RenderSettings.AmbientIntensity) =
            (light.skyColor, light.groundColor, light.equatorColor, light.ambientLight);
}
