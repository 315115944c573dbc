using System.Collections;

/// <summary>The battle scene: registers the battle's managers and starts the battle that the replay data describes.</summary>
public class BattleMain : SceneBase
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static ReplayManager Replays => Partner.Manager<ReplayManager>();
    private static UIManager UI => Partner.Manager<UIManager>();
    private static LoadingManager? Loading => Partner.ManagerOrNone<LoadingManager>();

    private const Enum_System.OperationType Leaving = Enum_System.OperationType.Destroy;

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
        Partner.Manager<BattleUIManager>().InitUI();
    }

    public override void StartScene()
    {
        base.StartScene();
        GameStart();
    }

    /// <summary>Starts the battle that the replay data describes; it is paused until its background has been loaded.</summary>
    public void GameStart()
    {
        Battle.SetUp();
        BattleUIConfig.instance.CountCardPosition(DataManager.Current.battleConfig!.ca.handCardNumMaxFinal);
        Battle.Pause(true);
        _isLoadingOver = false;
        if (Loading!.isLoading)
            UI.SetLoadingPercent(0);
        _preload?.Stop();
        _preload = StartRoutine(Preload(Replays.replay));
    }

    /// <summary>Preloads all content of the battle, so that nothing is loaded while it runs.</summary>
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

    protected override void OnFrame()
    {
        // The managers are removed one frame before the scene.
        if (CBus.Instance.IsDestroying)
            return;
        if (_isLoadingOver)
        {
            if (Loading is { isLoading: false })
                Levels.currentLevel?.StartBattle();
            return;
        }
        if (Levels.bg is not { isLoaded: true } || _preload is { IsDone: false })
            return;
        Battle.Pause(false);
        _isLoadingOver = true;
        if (Loading!.isLoading)
            UI.SetLoadingPercent(1);
    }
}
