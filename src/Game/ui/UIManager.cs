using Plume;

/// <summary>
/// Opens and closes the panels, each named by its template's path. A panel is made once and kept; the open ones stand in a list,
/// those to come back to on a stack, tips apart, and of the panels that queue one shows at a time.
/// </summary>
public partial class UIManager : ManagerBase
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();
    private static LuaManager? Lua => Partner.ManagerOrNone<LuaManager>();

    public static string LUA_VIEW_PREFIX_SELF = "self";

    /// <summary>The paths of panels that were split, and what is loaded for each.</summary>
    public Dictionary<string, string>? templateMap;

    /// <summary>The panel that going back ends at.</summary>
    public string _homePage = "";

    private Dictionary<string, LuaBehaviour> _uiDic = null!;
    private List<OpenPanelVO> _openPanelList = null!;
    private Stack<OpenPanelVO> _historyStack = null!;
    private Queue<OpenPanelVO> _panelQueue = null!;
    private List<string> _tipList = null!;
    private OpenPanelVO? _currentQueuePanel;
    private OpenPanelVO? _currentPanel;
    private bool _isGomeHome;
    private string? _homeBeforePanelName;

    public string HomePage { set => _homePage = value; }

    public override void Init()
    {
        base.Init();
        _uiDic = [];
        _openPanelList = [];
        _historyStack = [];
        _panelQueue = [];
        _tipList = [];
        _panelNamesToDispose = [];
        if (GameSetting.Instance.useTemplateMap)
            templateMap = SplitPanels.ToDictionary(path => path, path => $"{path}_splited/{path[(path.LastIndexOf('/') + 1)..]}");
    }

    public override void InitParams()
    {
        base.InitParams();
        InitCanvas();
    }

    public override void Clear()
    {
        base.Clear();
        ForgetCanvas();
        CloseAllOpenPanel(false, "");
        ClearTip();
        foreach (var panel in _uiDic.Values.ToArray())
            if (Alive(panel))
            {
                panel.Clear();
                Resources?.ReleaseGCKey(panel);
            }
        _panelNamesToDispose.Clear();
        _uiDic.Clear();
        _historyStack.Clear();
        _panelQueue.Clear();
        _openPanelList.Clear();
        _homeBeforePanelName = null;
        _currentQueuePanel = _currentPanel = null;
        OEF.Instance.Remove(this);
    }

    /// <summary>The panel of a path, open or not, or none.</summary>
    public LuaBehaviour? GetPanel(string path) => _uiDic.GetValueOrDefault(path);

    public bool IsTipOpened(string path) => _tipList.Contains(path);

    public bool IsPanelOpened(string path) => GetOpenPanel(path) is not null;

    public string GetCurrentPanelURL() => _currentPanel?.url ?? "";
}
