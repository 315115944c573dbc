namespace tarn.home;

/// <summary>What passes by outside the coach windows, as fast as the train goes.</summary>
public class HomeSceneManager : ManagerBase
{
    private HomeManager? homeManager;
    private ResManager? resManager;
    private TrainManager? trainManager;
    private HomeTrainSceneGroup? group;
    private float recordSpeed;
    private string skyBoxPath = "";

    /// <summary>The root of the landscape.</summary>
    public SceneObject? sceneTran;

    /// <summary>From the last coach to the first.</summary>
    public float trainLeftX, trainRightX;

    private float TrainSpeed => trainManager?.InternalTrainManager?.InnerTrainCtrl?.CurrSpeed ?? 0;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public void Start()
    {
        homeManager = Partner.Manager<HomeManager>();
        trainManager = Partner.Manager<TrainManager>();
        resManager = Partner.Manager<ResManager>();
    }

    public override void Clear()
    {
        group?.Recycle();
        group = null;
        UnLoadSkyBox();
        trainManager = null;
        homeManager = null;
        resManager = null;
        sceneTran = null;
        base.Clear();
    }

    /// <summary>Puts up a landscape.</summary>
    public void InitEnvironment(int id, bool isActive)
    {
        if (!Alive(sceneTran))
            return;
        (trainLeftX, trainRightX) = (0, homeManager!.GetTotalRoomSize());
        group?.Recycle();
        group = Partner.Factory<HomeTrainSceneGroupFactory>().Produce(id) as HomeTrainSceneGroup;
        group?.LoadGroup();
        ActiveEnviroment(isActive);
    }

    public void ActiveEnviroment(bool isActive)
    {
        if (group is null)
            return;
        if (isActive)
        {
            recordSpeed = TrainSpeed;
            group.ResetSpeed(recordSpeed);
        }
        group.Active(isActive);
    }

    public void TweenStopScene(float time) => group?.TweenStopSpeed(time);

    public void ShowOutScene(bool isShow) => sceneTran?.SetActive(isShow);

    /// <summary>Takes over the sky and the fog of a stretch of road; 0 only lets the last sky go.</summary>
    public void LoadOutSceneEffect(int id)
    {
        UnLoadSkyBox();
        var roads = Partner.Factory<TrainRoadMsgFactory>();
        if (!roads.HasRecord(id) || roads.GetCA(id, false) is not TrainRoadMsgCA road)
            return;
        skyBoxPath = road.ShowSky(this);
        road.ShowFog();
    }

    public void UnLoadSkyBox()
    {
        if (skyBoxPath != "")
            resManager?.UnloadRes(skyBoxPath, false, this);
        skyBoxPath = "";
    }

    private void Update()
    {
        if (!Alive(sceneTran) || !sceneTran.Active || group is null)
            return;
        if (TrainSpeed is var speed && speed != recordSpeed)
        {
            recordSpeed = speed;
            group.ChangeSpeed(speed);
        }
        group.Move();
    }
}
