using Simple.BehaviorTree;

namespace tarn.home;

/// <summary>Shows and arranges the rooms in the coaches.</summary>
public partial class HomeManager : ManagerBase
{
    private static DataManager Data => Partner.Manager<DataManager>();
    private static UIManager UI => Partner.Manager<UIManager>();
    private static HomeCreatureManager Creatures => Partner.Manager<HomeCreatureManager>();
    private HomeCharacterManager Characters => Partner.Manager<HomeCharacterManager>();
    private ResManager Resources => Partner.Manager<ResManager>();

    private readonly Holders _moves = new();
    private HomeConfigCA? _config;

    public LuaManager luaManager = null!;
    public BehaviorTreeMgr? behaviorTreeMgr;
    public HomeMode homeMode;

    /// <summary>Whether a tween is moving the camera. All callers that set this flag count as one.</summary>
    public bool isTween { get => _moves.Any; set => _moves.Set(this, value); }

    /// <summary>The size of a cell: along the train, up the wall, away from it.</summary>
    public float CellX, CellY, CellZ;
    public float TileAngleX;

    /// <summary>How far up the pointer moves while a character or a piece of furniture moves back by one row.</summary>
    public float YChangeZ, yChangeZFurniture;

    /// <summary>How far the grids lie before the wall and above the floor.</summary>
    public float wallTileOffset, floorTileOffset;

    /// <summary>The local height of a standing character.</summary>
    public float characterDefaultHeight;

    /// <summary>The gap between two rooms.</summary>
    public float cabinConnectWidth;
    public int _farClipPlane, fishTankRespondRadius;
    public int CabinConnectWidthCell;

    public RoomVO[]? rooms = [];

    /// <summary>The room that the camera shows.</summary>
    public int camRoom;

    /// <summary>The room that is being arranged; −1 for none.</summary>
    public int lockRoomIndex = -1;
    public HomeCamera? cam;

    /// <summary>The parent of all rooms and characters.</summary>
    public SceneObject? homeTran;
    public WeatherParticle? weather;

    private HomeConfigCA Config => _config ??= Partner.Manager<DataManager>().homeConfig!.ca;

    public override void InitParams()
    {
        base.InitParams();
        behaviorTreeMgr = BehaviorTreeMgr.instance;
        luaManager = Partner.Manager<LuaManager>();
        _focusTweens = null;
    }

    /// <summary>Loads the home's dimensions from the config; may run again.</summary>
    public void Start()
    {
        _config = Data.homeConfig!.ca;
        (CellX, CellY, CellZ) = ((float)_config.CellX, (float)_config.CellY, (float)_config.CellZ);
        (TileAngleX, YChangeZ, yChangeZFurniture) = ((float)_config.tileAngleX, (float)_config.yChangeZ, (float)_config.yChangeZFurniture);
        (wallTileOffset, floorTileOffset) = ((float)_config.wallTileOffset, (float)_config.floorTileOffset);
        (_farClipPlane, fishTankRespondRadius) = (_config.farClipPlane, _config.fishTankRespondRadius);
        cabinConnectWidth = _config.CabinConnectWidthCell * CellX;
        characterDefaultHeight = (float)_config.characterDefaultHeight;
        lastCameraType = "";
        if (!Alive(homeTran))
            homeTran = World.Find("HomeMain/Home");
        effectPath = _config.eatEffect;
    }

    public override void Clear()
    {
        base.Clear();
        _selectFurniture = null;
        BackFloorGridSta(false);
        BackWallGridSta(false);
        foreach (var room in rooms ?? [])
            room?.Destroy();
        _tempRoom?.Destroy();
        rooms = null;
        lockRoomIndex = -1;
        _moveFurniture = null;
        _moveCharacter = null;
        homeTran = null;
        _tempCamera = null;
        _tempRoom = null;
        _renderTexture = null;
        cam = null;
        _config = null;
        _focusTweens?.Kill();
        _focusTweens = null;
        focusFurniture = curFocusViewFurniture = null;
        if (BehaviorTreeMgr.IsExist)
            behaviorTreeMgr?.Clear();
        BehaviorTreeMgr.ReleaseInstance();
    }

    public override void Destroy()
    {
        Partner.Manager<ResManager>().ReleaseGCKey(this);
        base.Destroy();
    }
}
