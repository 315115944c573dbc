using System.Collections;

namespace Plume;

/// <summary>A panel: loads its Lua scripts, binds its widgets to them, and calls them at each step of its life cycle.</summary>
public partial class LuaBehaviour : BetterBehaviour, IResGCKey, IWaitable
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();
    private static CoroutineManager? Routines => Partner.ManagerOrNone<CoroutineManager>();
    private static UIManager? UI => Partner.ManagerOrNone<UIManager>();

    /// <summary>False for a panel without scripts.</summary>
    public bool IsHaveLua = true;

    /// <summary>The scripts' name; "UI" and the object's name when empty.</summary>
    public string? _luaScript;

    /// <summary>The template that the panel was made from.</summary>
    public string url = "";

    public bool applySafeArea = true;
    public bool isCloseOtherPanel = true;
    public bool isGoBack = true;
    public bool isTip;
    public bool isInQueue;
    public bool isGuidePanel;
    public bool isChild;
    public bool isSpecial;
    public bool isAtBottom;
    public bool IsDisableUIOrder;
    public int CurrOrder;
    public bool IsGuide;
    public List<string>? children;
    public List<SceneObject> initScaleTrans = [];
    public Action? callbackConfirm;
    public Action? callbackCancel;

    private ScriptTable? _view;
    private ScriptTable? _luaBehaviour;
    private ScriptTable? _viewFunction;
    private Action? _luaStart, _luaUpdate, _luaOnDestroy, _luaEnable, _luaDisEnable, _refresh;
    private Func<string>? _serialize;
    private Action<string?>? _deserialize;
    private CBus? _cbus;

    private CanvasGroup? _canvasGroup;
    private Canvas? _canvas;
    private readonly List<UIBtn> _buttons = [];
    private Dictionary<string, List<UIBase>>? _widgetsByCallback;
    private Dictionary<UITemplate, ScriptTable>? _tablesByTemplate;

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _cbus = CBus.Instance;
        _canvasGroup = Owner.Get<CanvasGroup>();
        _animator = Owner.Get<Animator>();
        _canvas = Owner.Get<Canvas>();
        _widgetsByCallback = [];
        _tablesByTemplate = [];
        children ??= [];
        if (IsHaveLua)
            LoadScripts(_cbus.luaEnv!);
    }

    public override void Clear()
    {
        base.Clear();
        if (CachedTransform is not null || Alive(Owner))
            WidgetPrefixes.Walk(Owner, WidgetUse.Clear, static widget => widget.Clear());
        _view = _luaBehaviour = _viewFunction = null;
        _luaStart = _luaUpdate = _luaOnDestroy = _luaEnable = _luaDisEnable = _refresh = null;
        _serialize = null;
        _deserialize = null;
        _luaScript = null;
        (_isAwaited, _left) = (false, null);
        callbackConfirm = callbackCancel = _overtaken = _animatorCompleteCallBack = _animatorSelectCompleteCallBack = null;
        _canvasGroup = null;
        _startsFade = false;
        children = null;
        _buttons.Clear();
        _tablesByTemplate = null;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _widgetsByCallback = null;
        Routines?.UnReg(this);
    }

    /// <summary>Starts a routine that stops when the panel is destroyed.</summary>
    public Routine? StartC(IEnumerator enumerator) => Routines?.Reg(this, enumerator);

    public void StopC(Routine? routine) => Routines?.Stop(this, routine);

    /// <summary>Adds a panel that closes with this one.</summary>
    public void RegChildPanel(string resUrl)
    {
        children ??= [];
        if (!children.Contains(resUrl))
            children.Add(resUrl);
    }

    public void UnregChildPanel(string resUrl) => children?.Remove(resUrl);
}
