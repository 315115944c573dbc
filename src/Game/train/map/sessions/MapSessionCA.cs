namespace R.MapEvent;

/// <summary>A view of the world map: where the camera stands, its pins, and what happens on the way in and out.</summary>
public class MapSessionCA : CABase
{
    public bool singleOnInit;
    public bool singleOnEnter;

    /// <summary>A camera of the map to take the place of.</summary>
    public string cameraPath = "";

    /// <summary>Or the place and the angles: six numbers.</summary>
    public string cameraData = "";

    public int durationFrame;
    public FactoryOrder onInitId = new();
    public string onInitArgs = "";
    public FactoryOrder onEnterId = new();
    public string onEnterArgs = "";
    public FactoryOrder onLeaveId = new();
    public string onLeaveArgs = "";
    public string onLeaveActon = "";
    public FactoryOrder needWinlevel = new();
    public FactoryOrder onLevelWinOpenSession = new();
    public int rotationMinX, rotationMaxX, rotationMinY, rotationMaxY;
    public bool neddleVisible;
    public List<ChildNeddleFVO> neddleList = [];
    public List<MapNeedleInfo> mapNeedleList = [];
    public float cameraPosX, cameraPosY, cameraPosZ;
    public float cameraRotX, cameraRotY, cameraRotZ;

    public override void Init()
    {
        base.Init();
        if (cameraData == "")
            return;
        (cameraPosX, cameraPosY, cameraPosZ) = (Part(0), Part(1), Part(2));
        (cameraRotX, cameraRotY, cameraRotZ) = (Part(3), Part(4), Part(5));
    }

    private float Part(int index) => MapNeedleCA.Number(cameraData, index);
}
