namespace tarn.home;

/// <summary>The inside of one coach: its floor and wall, with all furniture.</summary>
public partial class RoomVO
{
    private static HomeManager Home => Partner.Manager<HomeManager>();
    private static HomeFurnitureFactory Furniture => Partner.Factory<HomeFurnitureFactory>();
    private static HomeTemplateFactory HomeTemplates => Partner.Factory<HomeTemplateFactory>();

    private HomeConfigCA? _config;

    public int index;

    /// <summary>Counted from the train's end.</summary>
    public int viewIndex;
    public CoachCA ca = null!;
    public HomeMap floorMap = null!, wallMap = null!;

    /// <summary>The cells through which people come and go.</summary>
    public List<(int x, int y)> leftPos = [], rightPos = [];

    public SceneObject? model;
    public int templateID;
    public int coachLen;
    public SceneObject? go_roomLinkbg;
    public SceneObject? defaultParent;
    public string? modelLayer;
    public int layer;

    public RoomVO() { }

    public RoomVO(int id) => templateID = id;

    public void SetHomeManager()
    {
        defaultParent = Home.homeTran;
    }

    public void SetDefaultParent(SceneObject? parent) => defaultParent = parent;

    public void Init(int roomIdx, int view, int coachId, Vector3 roomPos, bool isInit)
    {
        (index, viewIndex) = (roomIdx, view);
        _config = Partner.Manager<DataManager>().homeConfig!.ca;
        ca = (CoachCA)Partner.Factory<HomeCoachFactory>().GetCA(coachId, false)!;
        model = new SceneObject("Room", defaultParent) { LocalPosition = roomPos };
        if (!isInit)
            return;
        InitFloor(index, view, ca.CoachX, ca.CoachZ);
        InitWall(index, view, ca.CoachX, ca.CoachY);
        (_furniturePos, leftPos, rightPos) = ([], [], []);
        foreach (var row in _config.passagewayList)
            foreach (var z in row.Values)
            {
                leftPos.Add((0, (int)z!));
                rightPos.Add((ca.CoachX - 1, (int)z));
            }
        InitBay();
        if (view != 0)
            ShowLeftDoor(false);
    }

    public void InitFloor(int index, int view, int x, int y) => (floorMap = new HomeMap(this)).Init(index, view, x, y, MapType.floor);

    public void InitWall(int index, int view, int x, int y) => (wallMap = new HomeMap(this)).Init(index, view, x, y, MapType.wall);

    public void InitView(SceneObject? parent)
    {
        if (GameSetting.Instance.useDynamicGrid)
            return;
        floorMap.InitView(parent);
        wallMap.InitView(parent);
    }

    public void InitLayer(int layer) => this.layer = layer;

    public void SetLocalPosition(Vector3 position) => model!.LocalPosition = position;

    /// <summary>The room's length in the world.</summary>
    public float GetSize() => ca.CoachX * (float)_config!.CellX;

    public void Destroy()
    {
        foreach (var furniture in floorFurniture.Concat(wallFurniture).Concat(lstDoorAndBay))
            furniture.Recycle();
        floorFurniture.Clear();
        wallFurniture.Clear();
        lstDoorAndBay.Clear();
        (wallFur, floorFur) = (null, null);
        model?.Destroy();
        go_roomLinkbg?.Destroy();
        (model, go_roomLinkbg) = (null, null);
        floorMap?.ClearView();
        wallMap?.ClearView();
        tagsDic.Clear();
    }

    private HomeMap MapOf(HomeFurniture furniture) => furniture.ca.IsOnFloor ? floorMap : wallMap;

    private List<HomeFurniture> ListOf(HomeFurniture furniture) => furniture.ca.IsOnFloor ? floorFurniture : wallFurniture;
}
