namespace tarn.home;

/// <summary>A piece of furniture in a room.</summary>
public partial class HomeFurniture(HomeFurnitureCA ca) : Product(ca)
{
    private static HomeCreatureFactory CreatureRecords => Partner.Factory<HomeCreatureFactory>();
    private static HomeFurnitureSkinFactory FurnitureSkins => Partner.Factory<HomeFurnitureSkinFactory>();
    private static HomeManager HomeManager => Partner.Manager<HomeManager>();
    private static HomeCreatureManager Creatures => Partner.Manager<HomeCreatureManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static ResManager Resources => Partner.Manager<ResManager>();

    public const string FloorTag = "Floor";
    public const string WallTag = "Wall";
    public const string WallDecorateSortingLayerTag = "Decorate";
    public const string WallStickerSortingLayerTag = "Sticker";
    public const string ReceptionTag = "Reception";
    public const int ReceptionID = 12600175;
    public const int FloorID = 12600176;
    public const int WallPaperID = 12600182;
    public const int DoorID = 12600204;

    private SceneObject? _grid;
    private SortingGroup? _order;
    private int _skinId;

    /// <summary>The unique id of a piece that the player owns.</summary>
    public string ufid = "";

    public HomeFurnitureSkinCA? skinCA;

    /// <summary>The object in the room, and the view in it, which is raised while the piece is stacked on others.</summary>
    public SceneObject? container, view;

    /// <summary>The first cell; −1 and −1 when the piece isn't in a room.</summary>
    public int PosX, PosY;

    /// <summary>How many pieces it stands on.</summary>
    public int PosZ;
    public bool isRight = true;
    public int roomIdx;

    /// <summary>Whether other pieces block it.</summary>
    public bool isBlock;
    public HomeFurnitureViewPart viewPart = null!;

    public new HomeFurnitureCA ca => (HomeFurnitureCA)base.ca;

    public HomeFurnitureSkinCA? SkinCA => skinCA;

    public bool IsFloor => ca.type.id == FloorID;

    /// <summary>The look that the player has chosen; the default one for 0 and for looks that no longer exist.</summary>
    public int SkinId
    {
        get => _skinId;
        set
        {
            var id = FurnitureSkins.HasRecord(value) ? value : ca.defaultSkin.id;
            if (id == _skinId)
                return;
            _skinId = id;
            skinCA = FurnitureSkins.GetCA(id, false) as HomeFurnitureSkinCA;
            InitHoleInfo();
            if (viewPart.IsLoaded && skinCA is not null)
                viewPart.ChangeSkin(skinCA);
        }
    }

    /// <summary>Whether the type is a floor, a wallpaper or a door, which cover no cells.</summary>
    internal static bool IsCovering(int typeId) => typeId is FloorID or WallPaperID or DoorID;

    public override void Init()
    {
        base.Init();
        skinCA = ca.defaultSkin.GetCA<HomeFurnitureSkinCA>();
        container = new SceneObject(ca.name);
        _order = container.Add<SortingGroup>();
        InitHoleInfo();
        view = new SceneObject("View", container);
        _grid = new SceneObject("Grid", container);
        viewPart = new HomeFurnitureViewPart();
        viewPart.Init(this);
        OEF.Instance.Add(this, Update);
    }

    /// <summary>Its size in world units.</summary>
    public Vector3 GetSize() => new(ca.x * HomeManager.CellX, ca.y * HomeManager.CellY, ca.z * HomeManager.CellZ);

    public float GetXRange() => ca.x * HomeManager.CellX;

    public SceneObject? GetTran() => container;

    public TileType GetTileType() => ca.IsOnFloor ? TileType.ground : TileType.wall;

    public bool isOnGround() => PosX != -1 || PosY != -1;

    public bool IsBayFurniture() => false;

    public bool IsNormalFurniture() => true;

    public bool IsGeneralFurniture() => false;

    public void SetLayer(int layer) { }

    /// <summary>Whether the home's camera sees it.</summary>
    public bool CheckInSafeArea() => !Alive(HomeManager.cam) || HomeCreatureManager.IsFurInCamera(HomeManager.cam.homeCamera, this);

    public override void RecyclePrivate()
    {
        if (lstSpawnCreaturesData.Count > 0)
            Creatures.RemoveFurniture(this);
        lstSpawnCreaturesData.Clear();
        HomeManager.Forget(this);
        ClearFurGroup();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        viewPart.Destroy();
        Resources.ReleaseGCKey(this);
        view?.DestroyNow();
        container?.DestroyNow();
        (view, container) = (null, null);
        if (Alive(ClickButton))
            ClickButton.Owner.DestroyNow();
        base.Destroy();
    }

    public override string ToString() => $"{ca.name} {ufid}";

    private void Update()
    {
        if (!CheckInSafeArea())
        {
            // The light of a lamp reaches into a close look beside it.
            if (HomeManager.homeMode != HomeMode.FocusMode)
                viewPart.UnloadRes();
            return;
        }
        if (skinCA is not null)
            viewPart.Load(skinCA);
        if (timelinePath != "" && viewPart.SetFurnitureTL(timelinePath))
            timelinePath = "";
        if (changeEffectFlag && viewPart.SetFurnitureEffectVisible(isEffectShow))
            changeEffectFlag = false;
        viewPart.Update();
    }
}

/// <summary>A kind of furniture: how much room it takes, where it may stand and who may use it.</summary>
public class HomeFurnitureCA : CABase
{
    [Translated("家具名")] public string name = "";
    [Unexported, TranslatedText("家具描述")] public string describe = "";
    [Unexported, Picture("家具图标", "1:1")] public string iconPath = "";
    [Obsolete, Choice<HomeRarityType>("品质")] public string rarity = nameof(HomeRarityType.White);

    /// <summary>Comes with the coach and isn't the player's.</summary>
    [Unexported, Property("是否默认家具(仅用在墙纸和地板)")] public bool isDefault;

    /// <summary>The compartments it may stand in; none means all.</summary>
    [Unexported, Property("摆放隔间类型")] public List<PosType> posTypes = [];

    [Unexported, Property("可捡起")] public bool pickAble;
    [Unexported, Property("有碰撞")] public bool hasCollision = true;
    [Unexported, Property("自动添加包围盒")] public bool autoAddCollider = true;

    /// <summary>"Floor", or anything else for the wall.</summary>
    [Unexported]
    [Heading("")]
    [Choice<HomePlaceType>("摆放位置")] public string place = nameof(HomePlaceType.Floor);

    [Reference<TagFactory>("家具类型", "家具类型")] public FactoryOrder type = new();
    [Choice<HomeSortingLayerType>("显示层级")] public string sortingLayer = nameof(HomeSortingLayerType.Default);

    /// <summary>Cells along the coach.</summary>
    [Unexported, Property("X轴格数")] public int x;

    /// <summary>Cells away from the wall.</summary>
    [Unexported, Property("Z轴格数")] public int z;

    /// <summary>Cells up the wall.</summary>
    [Unexported, Property("Y轴格数")] public int y;

    /// <summary>Needs the cells around it free.</summary>
    [Unexported, Property("拥有安全区域")] public bool safeArea;

    /// <summary>What it may be put onto.</summary>
    [Unexported, Property("堆叠列表|此家具可堆叠到对应家具")] public List<PileUpFurniture> pileUpList = [];

    [Unexported, Property("列车长专用")] public bool captainUse;
    [Unexported, Property("家具指定交互对象列表")] public List<LockInterativeFurniture> lockInterativeList = [];

    /// <summary>Only for characters that were sent to it.</summary>
    [Unexported, Property("限制自动交互")] public bool lockAutoInterative;

    [Unexported, Property("最大可堆叠层数")] public int maxPileUpCount;
    [Reference<HomeFurnitureSkinFactory>("默认皮肤")] public FactoryOrder defaultSkin = new();
    [Unexported, Property("聚焦状态下相机X轴旋转")] public double checkCameraRotationX;
    [Obsolete, Unexported, Property("聚焦状态下相机是否处理拖拽计算")] public bool focusCamMove;

    /// <summary>Whether clearing a room moves it into the store.</summary>
    [RegisteredByScripts] public bool beStored;

    [Counted] public int rarityInt;
    [Counted] public int placeInt;
    [Counted] public int sortingLayerInt;

    internal bool IsOnFloor => place == HomeFurniture.FloorTag;

    /// <summary>How many rows of its own grid it takes.</summary>
    internal int Rows => IsOnFloor ? z : y;

    /// <summary>How many rows of the other grid it covers.</summary>
    internal int RowsOnOther => IsOnFloor ? y : z;
}
