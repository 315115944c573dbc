using QV.Core.Utils;

/// <summary>
/// The root of the launch scene. It prepares the data, registers everything that lives as long as the game, starts Lua, and then
/// updates all game logic until the program ends.
/// </summary>
public partial class Entrance : SceneBase
{
    private const int StepsOfSecond = 60;

    private GameSetting _gameSetting = null!;
    private int _secondIndex = StepsOfSecond;
    private ErrorDisplay? _errorDisplay;

    // A patch may postpone Awake_inner, which sets the field.
    private bool IsReady => _gameSetting is { isDownloadingFinish: true };

    public override void Awake_inner()
    {
        AddCommands();
        UtilsSAssets.BuiltInResources = new ShippedResources();
        _gameSetting = GameSetting.Instance;
        _gameSetting.isDownloadingFinish = false;
        _gameSetting.screenWidthOrigin = Screen.Width;
        _gameSetting.screenHeightOrigin = Screen.Height;
        _gameSetting.safeAreaOrigin = Screen.SafeArea;
        Layout();
        GameSdkComponentMgr.Instance.StartIOSAuth(() => new UserAgreementComp().Init(this, BringUpToDate));
    }

    public override void SceneAwake()
    {
        _errorDisplay = new ErrorDisplay();
        _errorDisplay.Start();
        sceneName = "Entrance";
    }

    public override void Reg()
    {
        foreach (var (name, make, operation) in Registrations.Managers)
            _cbus!.RegManager(name, name == nameof(CoroutineManager) ? new CoroutineManager(_cbus.mainGO?.Get<Entrance>() ?? this) : make(), operation);
        foreach (var (name, make, operation) in Registrations.Factories)
            _cbus!.RegFactory(name, make(), operation);
    }

    public override void Init()
    {
        if (!Alive(_cbus!.mainGO))
        {
            Owner.Add<AudioListener>();
            Owner.KeepOverScenes();
            _cbus.mainGO = Owner;
        }
        _defaultPanel = "Entrance";
        StartLua(_cbus.luaEnv!);
    }

    public override void StartScene() { }

    public override void Destory()
    {
        _errorDisplay?.Stop();
        _cbus?.Destroy();
    }

    protected override void OnFixedStep()
    {
        if (!IsReady)
            return;
        if (--_secondIndex < 0)
        {
            _secondIndex = StepsOfSecond;
            Partner.ManagerOrNone<EventManager>()?.Broadcast(Enum_Event.OnPerSecond);
            FileTroubles.TellNext();
        }
        // Fights and the wood wait for a player who can't see them. Set in each step, since the start of a scene ends all pauses.
        OEF.Instance.sysPause.Set(this, !Screen.IsSeen && (_cbus is { IsInBattle: true } || EndlessManager.Inst is not null));
        OEF.Instance.Update();
        as3.FlashCore.update();
        _cbus?.luaEnv?.Tick();
    }

    protected override void OnFrame()
    {
        if (IsReady && (Screen.Width != _gameSetting.sceneWidth || Screen.Height != _gameSetting.sceneHeight))
            Layout();
    }

    private void BringUpToDate()
    {
        GameSdkComponentMgr.Instance.InitSdk();
        new HotfixController().InitParams(this, () =>
        {
            _gameSetting.isDownloadingFinish = true;
            base.Awake_inner();
        });
    }

    /// <summary>Calculates how the design resolution is scaled to the window.</summary>
    private void Layout()
    {
        var setting = _gameSetting;
        (setting.sceneWidth, setting.sceneHeight) = (Screen.Width, Screen.Height);
        setting.scaleWidth = (float)Screen.Width / setting.screenWidthDefault;
        setting.scaleHeight = (float)Screen.Height / setting.screenHeightDefault;
        setting.scaleFactor = MathF.Min(setting.scaleWidth, setting.scaleHeight);
        setting.screenWidthRate = MathF.Max(1, setting.scaleWidth / setting.scaleHeight);
        // Also when the window is narrow again: films are as wide as this.
        setting.screenWidthCurrent = (int)(setting.screenWidthRate * setting.screenWidthDefault);
        setting.screenHeightRate = 1;
    }
}
