/// <summary>The root of the main scene, which shows the player's train from outside. An object may cross it at random intervals.</summary>
public partial class MainEntrance : SceneBase
{
    private static MainManager Stage => Partner.Manager<MainManager>();

    private float _monsterIntervalTime;
    private float _monsterDurationTime = 1;
    private float _timeRecord;

    /// <summary>The train as the scene has it.</summary>
    public SceneObject? train;

    /// <summary>The object that crosses the scene, with its start and its end.</summary>
    public SceneObject? monster;

    public Vector3 monsterStartPos, monsterTargetPos;

    /// <summary>Seconds between two crossings.</summary>
    public float monsterIntervalRandomTime1 = 3, monsterIntervalRandomTime2 = 30;

    /// <summary>Seconds of one crossing.</summary>
    public float monsterDurationRandomTime1 = 5, monsterDurationRandomTime2 = 10;

    public override void SceneAwake()
    {
        base.SceneAwake();
        sceneName = "Main";
    }

    public override void Init()
    {
        base.Init();
        _defaultPanel = "UI/MainUI/MainUI";
        // The arena is entered from this scene, so a missing manager is reported here.
        _ = Partner.Manager<AdvManager>();
        var home = Partner.Manager<HomeTrainManager>();
        home.trainTran = train;
        home.Start();
        Stage.Start();
        StartGyro(Partner.Manager<DataManager>().homeConfig!.ca);
    }

    public override void Destory()
    {
        Gyroscope.Enabled = false;
        base.Destory();
    }

    protected override void OnEnabled()
    {
        if (Alive(train))
            train.LocalPosition = Vector3.Zero;
    }

    protected override void OnFrame()
    {
        if (Stage is not { cameraTween: false })
            return;
        if (Alive(monster))
            Wander(monster);
        if (Gyroscope.Enabled)
            UpdateGyro();
    }

    private void Wander(SceneObject monster)
    {
        _timeRecord += Clock.Delta;
        if (monster.Active)
            Cross(monster);
        else
            Wait(monster);
    }

    private void Wait(SceneObject monster)
    {
        if (_timeRecord <= _monsterIntervalTime)
            return;
        _timeRecord = 0;
        _monsterIntervalTime = KX.Basic.Random.Range(monsterIntervalRandomTime1, monsterIntervalRandomTime2);
        _monsterDurationTime = KX.Basic.Random.Range(monsterDurationRandomTime1, monsterDurationRandomTime2);
        monster.LocalPosition = monsterStartPos;
        monster.SetActive(true);
    }

    private void Cross(SceneObject monster)
    {
        monster.LocalPosition = Vector3.Lerp(monsterStartPos, monsterTargetPos, _timeRecord / _monsterDurationTime);
        if (_timeRecord <= _monsterDurationTime)
            return;
        _timeRecord = 0;
        monster.SetActive(false);
    }
}
