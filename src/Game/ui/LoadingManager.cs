using Plume;
using Pool.Control;
using Scenes.Data;
using Scenes.Protocol;

/// <summary>Shows the loading screen during scene changes, and the progress of all scenes.</summary>
public partial class LoadingManager : ManagerBase
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    /// <summary>The entry for progress that is reported without a scene.</summary>
    public static ISceneInfo DEFUALT_SCENE_INFO = null!;

    /// <summary>The bundles that the loading screen itself needs; they stay loaded while all others are unloaded.</summary>
    public static List<string> GCWhiteAry =
    [
        "shader/skel.asset", "ui/font.asset", "ui/font/originpack.asset", "ui/loading/loading.asset", "originpack/ui/loading.asset",
        "originpack/ui/loading/ui_jiazai.asset", "originpack/ui/loading/ui_jiazai_shuzi.asset", "sound/ui/loading.asset", "ui/loading.asset",
        "ui/loading/black_tip.asset", "ui/loading/blacktip.asset", "ui/loading/loading.asset", "ui/dialog/back.asset", "ui/dialog/cg.asset",
        "ui/uieffect/ui_jiazai.asset", "ui/uieffect/ui_jiazai_shuzi.asset",
    ];

    public bool isShowPercentBar;

    /// <summary>The text that the screen was opened with.</summary>
    public string? loadingText;

    /// <summary>Whether the screen closes by itself once everything is loaded; otherwise the caller closes it.</summary>
    public bool autoCloseLoading;

    private SceneObject? _loadingCanvas;
    private Camera? _loadingCamera;
    private LuaBehaviour? _screen;
    private Dictionary<string, LuaBehaviour> _screensByPath = null!;
    private Action? _onOpened;
    private Action? _onClosed;
    private bool _isOpened;

    public bool isLoading { get; private set; }

    /// <summary>Whether the opening animation has ended, so that the screen covers everything.</summary>
    public bool isLoadingInitAniFinish => _isOpened;

    public override void Init()
    {
        base.Init();
        DEFUALT_SCENE_INFO = EntitiesPool<SceneInfo>.Pop(info =>
            info.SetLoadInfo("Lua默认", LoadSceneMode.Single, false, false, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects, LocalPhysicsMode.None));
        _screensByPath = [];
        _progressByScene = [];
    }

    /// <summary>Opens the loading screen and pauses the game. The callback runs once the screen covers everything.</summary>
    /// <param name="loadingPath">The screen's template; the default one when empty.</param>
    public void OpenLoading(string? loadingPath = "", string? parameters = "", Action? onOpened = null, string? text = "")
    {
        if (GetOrMake(string.IsNullOrEmpty(loadingPath) ? GameSetting.Instance.loadingPath : loadingPath) is not { } screen)
        {
            // The callback also runs if there is no such screen.
            onOpened?.Invoke();
            return;
        }
        // Only one shows at a time; the closing animation of another one would end by closing this one.
        if (screen != _screen && Alive(_screen))
            Hide(_screen);
        TellClosed();
        _screen = screen;
        var loader = Resources.resloader!;
        loader.ClearWhiteList();
        loader.SetWhiteList([.. GCWhiteAry]);
        loadingPercent = 0;
        isShowPercentBar = false;
        loadingText = text;
        _loadingCamera?.Owner.SetActive(true);
        _screen.Owner.SetAsLastSibling();
        _screen.SetActive(true);
        _screen.Deserialize(parameters);
        Pause(true);
        _isOpened = false;
        isLoading = true;
        _onOpened = onOpened;
        _progressByScene.Clear();
        autoCloseLoading = true;
        Play("Init", LoadingOpenCallBack);
    }

    public void LoadingOpenCallBack()
    {
        _isOpened = true;
        var callback = _onOpened;
        _onOpened = null;
        try
        {
            callback?.Invoke();
        }
        // No scene change has begun whose end would close the screen.
        catch when (!CBus.Instance.IsChangingScene)
        {
            CloseLoading();
            throw;
        }
    }

    /// <summary>Closes the loading screen; the game resumes immediately. Does nothing if the screen isn't open.</summary>
    public void CloseLoading(Action? callback = null)
    {
        if (!isLoading)
            return;
        // Collects the garbage of loading now, and not during play. The present frame is long already, so the collection runs in the next one.
        MainThread.Post(static () => GC.Collect(1));
        _progressByScene.Clear();
        isLoading = false;
        _onClosed = callback;
        Pause(false);
        Play("complete", LoadingCloseCallBack);
        Partner.Manager<EventManager>().Broadcast(Enum_Event.CloseLoading);
    }

    /// <summary>Closes a loading screen that is still opening, without running its callback.</summary>
    internal void GiveUp()
    {
        if (_onOpened is null)
            return;
        _onOpened = null;
        CloseLoading();
    }

    public void LoadingCloseCallBack()
    {
        _loadingCamera?.Owner.SetActive(false);
        _progressByScene.Clear();
        Hide(_screen!);
        TellClosed();
        // The callback may have opened the next screen, which needs its bundles.
        if (!isLoading)
            Resources.resloader!.ClearWhiteList();
    }

    /// <summary>Ends a scene, which will neither report progress again nor close the loading screen itself.</summary>
    public override void Clear()
    {
        base.Clear();
        _progressByScene.Clear();
        autoCloseLoading = true;
    }

    public void Pause(bool isPause) => OEF.Instance.sysPause.Set(this, isPause);

    public override void Destroy()
    {
        if (Alive(_screen))
            _screen.Clear();
        _screen = null;
        _onOpened = _onClosed = null;
        _loadingCamera = null;
        _screensByPath.Clear();
        base.Destroy();
    }

    // The next loading screen may interrupt the closing animation.
    private void TellClosed()
    {
        var callback = _onClosed;
        _onClosed = null;
        callback?.Invoke();
    }

    private static void Hide(LuaBehaviour screen)
    {
        screen.SetActive(false);
        screen.ReleaseRes();
    }

    // Without an animator there is no animation whose end would run the callback.
    private void Play(string animation, Action done)
    {
        if (_screen!.Owner.Get<Animator>() is not { } animator)
        {
            done();
            return;
        }
        // The next scene may stop the clock while the screen still closes.
        animator.IsUnscaled = true;
        _screen.PlayAnim(animation, done, 1);
    }

    private LuaBehaviour? GetOrMake(string path)
    {
        if (_screensByPath.TryGetValue(path, out var panel) && Alive(panel))
            return panel;
        if (Partner.Manager<UIManager>().InstantiateNewUI(path, true) is not { } made)
            return null;
        if (!Alive(_loadingCanvas))
        {
            _loadingCanvas = CBus.Instance.mainGO?.Find("loadingCanvas");
            _loadingCamera = _loadingCanvas?.GetBelow<Camera>(includeInactive: true);
        }
        made.Owner.SetParent(_loadingCanvas, keepWorld: false);
        made.Owner.LocalScale = Vector3.One;
        UIManager.Stretch(made.Owner);
        return _screensByPath[path] = made;
    }
}
