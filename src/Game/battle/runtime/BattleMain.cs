using System.Collections;

/// <summary>The root of the battle scene: it brings the battle's managers and starts the battle that the record describes.</summary>
public class BattleMain : SceneBase
{
    private const Enum_System.OperationType Leaving = Enum_System.OperationType.Destroy;

    private BattleControlManager? _battleControlManager;
    private LevelManager? _levelManager;
    private ReplayManager? _replayManager;
    private UIManager? _uiManager;
    private LoadingManager? _loadingManager;
    private bool _isLoadingOver;
    private Routine? _preload;

    public override void SceneAwake()
    {
        base.SceneAwake();
        sceneName = "BattleMain";
    }

    public override void Reg() => RegPartners(CBus.Instance);

    /// <summary>Registers the managers and factories that a battle needs.</summary>
    internal static void RegPartners(CBus bus)
    {
        bus.RegManager(nameof(UnitManager), new UnitManager(), Leaving);
        bus.RegManager(nameof(LevelManager), new LevelManager(), Leaving);
        bus.RegManager(nameof(BattleControlManager), new BattleControlManager(), Leaving);
        bus.RegManager(nameof(HitTestManager), new HitTestManager(), Leaving);
        bus.RegManager(nameof(BattleInfoManager), new BattleInfoManager(), Leaving);
        bus.RegManager(nameof(CameraManager), new CameraManager(), Leaving);
        bus.RegManager(nameof(BattleUIManager), new BattleUIManager(), Leaving);
        bus.RegManager(nameof(ShakeManager), new ShakeManager(), Leaving);
        bus.RegManager(nameof(LayerManager), new LayerManager(), Leaving);
        bus.RegManager(nameof(GhostEffectManager), new GhostEffectManager(), Leaving);
        bus.RegManager(nameof(PostEffectManager), new PostEffectManager(), Leaving);
        bus.RegManager(nameof(BattleTestManager), new BattleTestManager(), Leaving);
        bus.RegManager(nameof(WeatherManager), new WeatherManager(), Leaving);
        bus.RegFactory(nameof(BattleOperationFactory), new BattleOperationFactory(), Leaving);
    }

    public override void Init()
    {
        base.Init();
        _battleControlManager = Partner.Manager<BattleControlManager>();
        _levelManager = Partner.Manager<LevelManager>();
        _replayManager = Partner.Manager<ReplayManager>();
        _uiManager = Partner.Manager<UIManager>();
        _loadingManager = Partner.Manager<LoadingManager>();
        Partner.Manager<BattleUIManager>().InitUI();
    }

    public override void StartScene()
    {
        base.StartScene();
        GameStart();
    }

    /// <summary>Starts the battle that the record describes; it stands still until its place has been loaded.</summary>
    public void GameStart()
    {
        _battleControlManager!.SetUp();
        BattleUIConfig.instance.CountCardPosition(DataManager.Current.battleConfig!.ca.handCardNumMaxFinal);
        _battleControlManager.Pause(true);
        _isLoadingOver = false;
        if (_loadingManager!.isLoading)
            _uiManager!.SetLoadingPercent(0);
        _preload?.Stop();
        _preload = StartRoutine(Preload(_replayManager!.replay));
    }

    /// <summary>Loads everything that the fight will show and play, so that no effect has to load in the middle of it.</summary>
    private static IEnumerator Preload(Replay replay)
    {
        var resources = Partner.Manager<ResManager>();
        resources.PreloadInit();
        foreach (var unit in replay.unitInfoListTeam1.Concat(replay.unitInfoListTeam2))
            resources.AddPreloadProductID(unit.id);
        resources.AddPreloadProductID(replay.levelId);
        resources.AddPreloadProductID(DataManager.Current.battleConfig!.ca.id);
        yield return resources.CreatePreloadList();
        yield return resources.LoadPreloadList();
    }

    public override void Destory()
    {
        _battleControlManager = null;
        _levelManager = null;
        _replayManager = null;
        _uiManager = null;
        _loadingManager = null;
        base.Destory();
    }

    protected override void OnFrame()
    {
        if (_isLoadingOver)
        {
            if (_loadingManager is { isLoading: false })
                _levelManager?.currentLevel?.StartBattle();
            return;
        }
        if (_levelManager?.bg is not { isLoaded: true } || _preload is { IsDone: false })
            return;
        _battleControlManager!.Pause(false);
        _isLoadingOver = true;
        if (_loadingManager!.isLoading)
            _uiManager!.SetLoadingPercent(1);
    }
}
