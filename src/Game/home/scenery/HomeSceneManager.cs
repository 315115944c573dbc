namespace tarn.home;

/// <summary>The landscape outside the coach windows, which passes by at the train's speed.</summary>
public class HomeSceneManager : ManagerBase
{
    private static HomeManager Home => Partner.Manager<HomeManager>();
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static TrainManager Train => Partner.Manager<TrainManager>();

    private HomeTrainSceneGroup? _group;
    private float _lastSpeed;
    private string _skyBoxPath = "";

    /// <summary>The root of the landscape.</summary>
    public SceneObject? sceneTran;

    /// <summary>The ends of the train, from the last coach to the first.</summary>
    public float trainLeftX, trainRightX;

    private float TrainSpeed => Train.InternalTrainManager?.InnerTrainCtrl?.CurrSpeed ?? 0;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public void Start()
    {
    }

    public override void Clear()
    {
        _group?.Recycle();
        _group = null;
        UnLoadSkyBox();
        sceneTran = null;
        base.Clear();
    }

    /// <summary>Creates a landscape.</summary>
    public void InitEnvironment(int id, bool isActive)
    {
        if (!Alive(sceneTran))
            return;
        (trainLeftX, trainRightX) = (0, Home.GetTotalRoomSize());
        _group?.Recycle();
        _group = null;
        _group = Partner.Factory<HomeTrainSceneGroupFactory>().Produce(id) as HomeTrainSceneGroup;
        _group?.LoadGroup();
        ActiveEnviroment(isActive);
    }

    public void ActiveEnviroment(bool isActive)
    {
        if (_group is null)
            return;
        if (isActive)
        {
            _lastSpeed = TrainSpeed;
            _group.ResetSpeed(_lastSpeed);
        }
        _group.Active(isActive);
    }

    public void TweenStopScene(float time) => _group?.TweenStopSpeed(time);

    public void ShowOutScene(bool isShow) => sceneTran?.SetActive(isShow);

    /// <summary>Applies the sky and the fog of a section of track; 0 only releases the last sky.</summary>
    public void LoadOutSceneEffect(int id)
    {
        UnLoadSkyBox();
        var roads = Partner.Factory<TrainRoadMsgFactory>();
        if (!roads.HasRecord(id) || roads.GetCA(id, false) is not TrainRoadMsgCA road)
            return;
        _skyBoxPath = road.ShowSky(this);
        road.ShowFog();
    }

    public void UnLoadSkyBox()
    {
        if (_skyBoxPath != "")
            Resources.UnloadRes(_skyBoxPath, false, this);
        _skyBoxPath = "";
    }

    private void Update()
    {
        if (!Alive(sceneTran) || !sceneTran.Active || _group is null)
            return;
        if (TrainSpeed is var speed && speed != _lastSpeed)
        {
            _lastSpeed = speed;
            _group.ChangeSpeed(speed);
        }
        _group.Move();
    }
}
