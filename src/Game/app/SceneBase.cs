/// <summary>The root of every scene: it registers the scene's managers, sets everything up in a fixed order and opens the first panel.</summary>
public class SceneBase : Component
{
    private static WeakReference? _blockedScene;

    public string sceneName = "Default";

    /// <summary>The template of the panel that opens when the scene is ready.</summary>
    public string _defaultPanel = "";

    public CBus? _cbus;
    public UIManager? _uIManager;
    public GuideManager _guideManager = null!;

    /// <summary>The root whose set-up a patch has postponed, or none once it is destroyed.</summary>
    public static SceneBase? bdBlockedScene
    {
        get => _blockedScene?.Target is SceneBase scene && Alive(scene) ? scene : null;
        set => _blockedScene = value is null ? null : new WeakReference(value);
    }

    protected override void OnCreated()
    {
        RUZUManager.InitInstance();
        if (RUZUManager.BDBreak(GetType().Name, "beforeAwake", this, (Action)Awake_inner))
            bdBlockedScene = this;
        else
            Awake_inner();
    }

    protected override void OnStarted() => StartScene();

    protected override void OnDestroyed()
    {
        Destory();
        _cbus = null;
    }

    /// <summary>Sets up the scene; a battle that restarts in place runs this again.</summary>
    public virtual void Awake_inner()
    {
        var type = GetType().Name;
        SceneAwake();
        _cbus = CBus.Instance;
        RUZUManager.BDBreak(type, "beforeReg", this, this);
        Reg();
        RUZUManager.BDBreak(type, "beforeInitParams", this, this);
        _cbus.InitParams();
        RUZUManager.BDBreak(type, "beforeInit", this, this);
        Init();
        // Its panels may need a player who has signed out.
        if (!_cbus.IsPassingThrough && !GuideDecides())
            OpenFirstPanel(type);
        if (_uIManager is not null)
            _uIManager._homePage = _defaultPanel;
        CBus.Instance.currentScene = sceneName;
        if (Platform.HasTools)
            GMTool.Begin();
        RUZUManager.BDBreak(type, "afterAwake", this, this);
    }

    /// <summary>Sets the scene's name.</summary>
    public virtual void SceneAwake() { }

    /// <summary>Sets up the scene itself; all managers and factories are ready.</summary>
    public virtual void Init() { }

    public virtual void Destory() { }

    /// <summary>Registers the scene's managers and factories.</summary>
    public virtual void Reg() { }

    /// <summary>Runs once, after everything in the scene was created.</summary>
    public virtual void StartScene() { }

    // In the main scene a running guide decides what the player sees.
    private bool GuideDecides()
    {
        _uIManager = Partner.ManagerOrNone<UIManager>();
        if (this is not MainEntrance)
            return false;
        _guideManager = Partner.Manager<GuideManager>();
        return _guideManager.ExcuteGuideInMainScene();
    }

    private void OpenFirstPanel(string type)
    {
        RUZUManager.BDBreak(type, "beforeOpenDefaultPanel", this, this);
        var lua = Partner.ManagerOrNone<LuaManager>();
        if (_cbus!.callbackChangeSence is { } instead)
        {
            instead();
            if (sceneName == "Main")
                lua?.PlayMainBGM?.Invoke();
            return;
        }
        try
        {
            if (_defaultPanel == "Entrance")
                lua!.OpenLoadingCB!(() => CBus.Instance.ChangeScene("Login"));
            else if (_defaultPanel != "")
                _uIManager!.Open(_defaultPanel);
        }
        catch (Exception failure)
        {
            Log.Error($"{this}无法打开默认面板：{_defaultPanel}可能是素材加载问题!\n{failure.GetType().Name}\n{failure.StackTrace}");
            throw;
        }
        _cbus.callbackChangeSenceDefaultPanel?.Invoke();
    }
}
