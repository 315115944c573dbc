using Plume;

/// <summary>
/// Opens and closes panels, which are identified by the paths of their templates. Closed panels are cached. The open ones are in a list,
/// those to go back to on a stack. Tips have a list of their own, and queued panels open one after the other.
/// </summary>
public partial class UIManager : ManagerBase
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();
    private static LuaManager? Lua => Partner.ManagerOrNone<LuaManager>();

    public static string LUA_VIEW_PREFIX_SELF = "self";

    /// <summary>For each split panel, the path of the template that is loaded in its place.</summary>
    public Dictionary<string, string>? templateMap;

    /// <summary>The panel that opens when the history is empty.</summary>
    public string _homePage = "";

    private Dictionary<string, LuaBehaviour> _panels = null!;
    private List<OpenPanelVO> _openPanels = null!;
    private Stack<OpenPanelVO> _history = null!;
    private Queue<OpenPanelVO> _panelQueue = null!;
    private List<string> _tips = null!;
    private OpenPanelVO? _currentQueuePanel;
    private OpenPanelVO? _currentPanel;
    private bool _isGoingHome;
    private string? _homeBeforePanelName;

    public string HomePage { set => _homePage = value; }

    public override void Init()
    {
        base.Init();
        _panels = [];
        _openPanels = [];
        _history = [];
        _panelQueue = [];
        _tips = [];
        _closedPanels = [];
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
        foreach (var panel in _panels.Values.ToArray())
            if (Alive(panel))
            {
                panel.Clear();
                Resources?.ReleaseGCKey(panel);
                // The loading canvas stays when the scene goes.
                if (Alive(LoadingCanvas) && panel.Owner.Parent == LoadingCanvas)
                    panel.Owner.Destroy();
            }
        _closedPanels.Clear();
        _panels.Clear();
        _history.Clear();
        _panelQueue.Clear();
        _openPanels.Clear();
        _homeBeforePanelName = null;
        _currentQueuePanel = _currentPanel = null;
        OEF.Instance.Remove(this);
    }

    /// <summary>The panel with the given path, whether it is open or in the cache, or null.</summary>
    public LuaBehaviour? GetPanel(string path) => _panels.GetValueOrDefault(path);

    public bool IsTipOpened(string path) => _tips.Contains(path);

    public bool IsPanelOpened(string path) => GetOpenPanel(path) is not null;

    /// <summary>Whether a panel is open, and neither another one nor a tip above it.</summary>
    public bool IsOnTop(string path) => _tips.Count == 0 && _openPanels.LastOrDefault()?.url == path;

    public string GetCurrentPanelURL() => _currentPanel?.url ?? "";

    /// <summary>Whether a prompt would be seen now, and close no other.</summary>
    internal bool HasRoomForPrompt => !CBus.Instance.IsDestroying && GetPanel("UI/Common/Prompt") is not { Owner.Active: true }
        && Partner.ManagerOrNone<LoadingManager>() is not { isLoading: true };
}
