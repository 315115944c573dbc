using Plume;
using Pool.Control;
using Scenes.Data;
using Scenes.Protocol;

/// <summary>Shows the loading screen while scenes come and go, and how far all of them are.</summary>
public partial class LoadingManager : ManagerBase
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    /// <summary>What counts when no scene is named.</summary>
    public static ISceneInfo DEFUALT_SCENE_INFO = null!;

    /// <summary>The bundles that the screen itself needs: they stay while everything else is unloaded.</summary>
    public static List<string> GCWhiteAry =
    [
        "shader/skel.asset", "ui/font.asset", "ui/font/originpack.asset", "ui/loading/loading.asset", "originpack/ui/loading.asset",
        "originpack/ui/loading/ui_jiazai.asset", "originpack/ui/loading/ui_jiazai_shuzi.asset", "sound/ui/loading.asset", "ui/loading.asset",
        "ui/loading/black_tip.asset", "ui/loading/blacktip.asset", "ui/loading/loading.asset", "ui/dialog/back.asset", "ui/dialog/cg.asset",
        "ui/uieffect/ui_jiazai.asset", "ui/uieffect/ui_jiazai_shuzi.asset",
    ];

    public bool isShowPercentBar;

    /// <summary>The words that the screen was opened with.</summary>
    public string? loadingText;

    /// <summary>Whether the screen closes by itself when everything is loaded; off when the caller closes it.</summary>
    public bool autoCloseLoading;

    private SceneObject? _loadingCanvas;
    private Camera? _loadingCamera;
    private LuaBehaviour? _loading;
    private Dictionary<string, LuaBehaviour> _loadingCacheDic = null!;
    private Action? _loadingInitAniCompleteFunc;
    private Action? _loadingCloseCallBack;
    private bool _isLoadingInitAniFinish;
    private bool _isLoading;

    public bool isLoading => _isLoading;

    /// <summary>Whether the screen covers everything by now.</summary>
    public bool isLoadingInitAniFinish => _isLoadingInitAniFinish;

    public override void Init()
    {
        base.Init();
        DEFUALT_SCENE_INFO = EntitiesPool<SceneInfo>.Pop(info =>
            info.SetLoadInfo("Lua默认", LoadSceneMode.Single, false, false, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects, LocalPhysicsMode.None));
        _loadingCacheDic = [];
        _loadingInfoDic = [];
    }

    /// <summary>Covers the screen, pauses the game, and then calls back.</summary>
    /// <param name="loadingPath">The screen's template; the usual one when empty.</param>
    public void OpenLoading(string? loadingPath = "", string? initParams = "", Action? loadingInitAniCallBack = null, string? text = "")
    {
        var loader = Resources.resloader!;
        loader.ClearWhiteList();
        loader.SetWhiteList([.. GCWhiteAry]);
        loadingPercent = 0;
        isShowPercentBar = false;
        loadingText = text;
        _loading = GetOrMake(string.IsNullOrEmpty(loadingPath) ? GameSetting.Instance.loadingPath : loadingPath);
        if (_loading is null)
        {
            // Without the screen the caller still goes on.
            loader.ClearWhiteList();
            loadingInitAniCallBack?.Invoke();
            return;
        }
        _loadingCamera?.Owner.SetActive(true);
        _loading.Owner.SetAsLastSibling();
        _loading.SetActive(true);
        _loading.Deserialize(initParams);
        Pause(true);
        _isLoadingInitAniFinish = false;
        _isLoading = true;
        _loadingInitAniCompleteFunc = loadingInitAniCallBack;
        _loadingInfoDic.Clear();
        autoCloseLoading = true;
        Play("Init", LoadingOpenCallBack);
    }

    public void LoadingOpenCallBack()
    {
        _isLoadingInitAniFinish = true;
        var callback = _loadingInitAniCompleteFunc;
        _loadingInitAniCompleteFunc = null;
        callback?.Invoke();
    }

    /// <summary>Uncovers the screen; the game goes on at once. Nothing happens when it isn't covered.</summary>
    public void CloseLoading(Action? callback = null)
    {
        if (!_isLoading)
            return;
        // What loading has left behind would else be collected in the first seconds of play. The present frame has enough to do.
        MainThread.Post(static () => GC.Collect(1));
        _loadingInfoDic.Clear();
        _isLoading = false;
        _loadingCloseCallBack = callback;
        Pause(false);
        Play("complete", LoadingCloseCallBack);
        Partner.Manager<EventManager>().Broadcast(Enum_Event.CloseLoading);
    }

    public void LoadingCloseCallBack()
    {
        _loadingCamera?.Owner.SetActive(false);
        _loadingInfoDic.Clear();
        _loading!.SetActive(false);
        _loading.ReleaseRes();
        _loadingCloseCallBack?.Invoke();
        Resources.resloader!.ClearWhiteList();
    }

    public void Pause(bool isPause) => OEF.Instance.sysPause.Set(this, isPause);

    public override void Destroy()
    {
        if (Alive(_loading))
            _loading.Clear();
        _loading = null;
        _loadingInitAniCompleteFunc = _loadingCloseCallBack = null;
        _loadingCamera = null;
        _loadingCacheDic.Clear();
        base.Destroy();
    }

    // A screen that can't move must not hold the game up.
    private void Play(string animation, Action done)
    {
        if (_loading!.Owner.Get<Animator>() is null)
            done();
        else
            _loading.PlayAnim(animation, done, 1);
    }

    private LuaBehaviour? GetOrMake(string path)
    {
        if (_loadingCacheDic.TryGetValue(path, out var panel) && Alive(panel))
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
        return _loadingCacheDic[path] = made;
    }
}
