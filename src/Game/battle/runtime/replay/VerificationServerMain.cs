/// <summary>
/// Runs replays headlessly. It is set up once, then takes one record after the other:
/// call <see cref="Start"/>, then <see cref="Update"/> until the callback has run.
/// </summary>
public class VerificationServerMain
{
    private const Enum_System.OperationType None = Enum_System.OperationType.None;
    private const Enum_System.OperationType Clear = Enum_System.OperationType.Clear;

    private CBus _cbus = null!;
    private ReplayManager _replayManager = null!;
    private Action? _callBack;
    private bool _isGameOver;

    /// <summary>A battle has been started, and not been cleaned up yet.</summary>
    private bool _isUsed;

    public VerificationServerMain() => Init();

    /// <summary>Sets up the battle of a record.</summary>
    public void Start(string replayInfo, Action? callback)
    {
        _callBack = callback;
        _replayManager.SetReplay(replayInfo, GameOver);
        _isGameOver = false;
        // The last battle may have been abandoned or have failed.
        if (_isUsed)
            Sweep();
        _isUsed = true;
        _cbus.InitParams();
        Partner.Manager<BattleControlManager>().SetUp();
        Partner.Manager<LevelManager>().currentLevel!.StartBattle();
    }

    /// <summary>Runs one step of the battle.</summary>
    public void Update()
    {
        OEF.Instance.Update();
        if (!_isGameOver)
            return;
        _cbus.Clear();
        _isUsed = false;
        _callBack?.Invoke();
    }

    private void Init()
    {
        _cbus = CBus.Instance;
        Reg();
        _cbus.InitParams();
        _cbus.RegFactoryProperties();
        LoadConfig();
        RegBattle();
    }

    private void Reg()
    {
        _replayManager = new ReplayManager();
        _cbus.RegManager(nameof(DataManager), new DataManager(), None);
        _cbus.RegManager(nameof(ReplayManager), _replayManager, None);
        _cbus.RegManager(nameof(EventManager), new EventManager(), None);
        FactoryBase[] factories =
        [
            new UnitFactory(), new UnitViewFactory(), new UnitActionFactory(), new UnitStateFactory(), new ControllerFactory(), new FrameEventFactory(),
            new LevelFactory(), new LevelRoleFactory(), new EnemyWaveFactory(), new ListFactory(), new ChapterFactory(), new BackgroundFactory(), new WeatherFactory(),
            new BuffFactory(), new BuffTypeFactory(), new CardFactory(), new LeaderCardConditionFactory(), new BulletFactory(), new BulletControllerFactory(),
            new SkillFactory(), new SkillListFactory(), new GrowthFactory(), new BreakthroughFactory(), new AwakeFactory(), new TalentFactory(),
            new EquipmentFactory(), new EquipmentSetFactory(), new TagFactory(), new ItemFactory(), new SnapshotFactory(), new BattleOperationFactory(), new GuildanceOrderFactory(),
        ];
        foreach (var factory in factories)
            _cbus.RegFactory(factory.GetType().Name, factory, Clear);
        // The global records are kept from one battle to the next.
        _cbus.RegFactory(nameof(ConfigFactory), new ConfigFactory(), None);
    }

    // All records are loaded beforehand, so that nothing is read during a battle.
    private void LoadConfig()
    {
        var data = Partner.Manager<DataManager>();
        data.Load([.. _cbus.factoryNameList.Where(name => _cbus.FactoryDic[name].HasFile)], false);
        data.SetFactoryData();
        data.CreateDefaultConfig(false);
        data.PrepareAllCA();
    }

    private void RegBattle()
    {
        _cbus.RegManager(nameof(UnitManager), new UnitManager(), Clear);
        _cbus.RegManager(nameof(LevelManager), new LevelManager(), Clear);
        _cbus.RegManager(nameof(BattleControlManager), new BattleControlManager(), Clear);
        _cbus.RegManager(nameof(HitTestManager), new HitTestManager(), Clear);
        _cbus.RegManager(nameof(WeatherManager), new WeatherManager(), Clear);
    }

    // Also removes objects that failed during their creation: no factory holds them, but their callbacks and listeners are registered.
    private void Sweep()
    {
        _cbus.Clear();
        OEF.Instance.Clear();
        Partner.Manager<EventManager>().Clear();
    }

    private void GameOver() => _isGameOver = true;
}
