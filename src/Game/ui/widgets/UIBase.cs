namespace Plume;

/// <summary>The base of every widget, with the functions that scripts can use on all of them.</summary>
public partial class UIBase : BetterBehaviour
{
    /// <summary>The widget belongs to the battle's screens: the scene keeps its resources loaded, not a panel.</summary>
    public bool isBattleUI;

    public RectLayout? Rect;

    /// <summary>During a guide: the name of the callback that the guide waits for.</summary>
    public string CurrFunction = "";

    public bool IsGuide;

    /// <summary>The panel that the widget belongs to, which keeps its resources loaded.</summary>
    public LuaBehaviour? root;

    public ResManager? _resManager;
    public Action? GuideSuccessCallBack;
    public string animatorControllerPath = "";

    private string _currentAnimatorControllerPath = "";
    private Animator? _animator;
    private Canvas? _canvas;
    protected int BaseOrder;
    private Dictionary<string, SceneObject>? _dynamicObjects;
    private Vector3 _localScale;

    /// <summary>The path of the last missing resource, so that it is logged only once.</summary>
    private string _missing = "";

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _localScale = Vector3.Zero;
        // A panel may initialise the widget before the graphic has added a rectangle to its object.
        Rect = Owner.Rect ?? Owner.Get<Graphic>()?.Rect;
        _canvas = Owner.Get<Canvas>();
        _resManager = Partner.ManagerOrNone<ResManager>();
        _animator = Owner.Get<Animator>();
        if (_canvas is not null)
            BaseOrder = _canvas.SortingOrder;
        _currentAnimatorControllerPath = "";
    }

    public override void Clear()
    {
        base.Clear();
        foreach (var thing in _dynamicObjects?.Values ?? Enumerable.Empty<SceneObject>())
            thing.Destroy();
        Rect = null;
        _dynamicObjects = null;
        _resManager = null;
        GuideSuccessCallBack = null;
        root = null;
        _animator = null;
        _canvas = null;
    }

    /// <summary>Sets the sorting order of the widget's own canvas, relative to the panel's.</summary>
    public virtual void SetOrder(int order)
    {
        if (_canvas is not null)
            _canvas.SortingOrder = order + BaseOrder;
    }

    public virtual void SetActive(bool isActive) => Owner.SetActive(isActive);

    public virtual void SetAlpha(float alpha) => Owner.GetOrAdd<CanvasGroup>().Alpha = alpha;

    /// <summary>What the player reads when the pointer rests on the widget.</summary>
    public void SetTip(string words) => Owner.GetOrAdd<ControlTip>().Words = words;

    /// <summary>Receives the panel's view table.</summary>
    public virtual void InitEnv(ScriptTable? env) { }

    public virtual void SetGuideState(bool isGuide) => IsGuide = isGuide;

    /// <summary>Loads the resources that the template refers to.</summary>
    public virtual void LoadDefaultRes()
    {
        if (animatorControllerPath == "" || animatorControllerPath == _currentAnimatorControllerPath)
            return;
        _resManager ??= Partner.Manager<ResManager>();
        var controller = LoadWidgetRes<TextAsset>(animatorControllerPath);
        _currentAnimatorControllerPath = animatorControllerPath;
        if (_animator is not null)
            _animator.Source = controller;
    }

    /// <summary>Releases what <see cref="LoadDefaultRes"/> has loaded.</summary>
    public virtual void ReleaseRes()
    {
        if (_currentAnimatorControllerPath != "" && _animator is not null)
            _animator.Source = null;
        _currentAnimatorControllerPath = "";
        HideDynamicSceneObject();
    }

    public void SelectPlayAnim(string name)
    {
        if (_animator is null)
            return;
        _animator.IsUnscaled = true;
        _animator.Play(name);
    }

    public void SetEnableAnimator(bool isEnable)
    {
        if (_animator is not null)
            _animator.Enabled = isEnable;
    }

    /// <summary>Shows an instance of a template below the widget. It is created once and then cached.</summary>
    public void SetDynamicSceneObject(string resPath, float offsetX, float offsetY)
    {
        if (string.IsNullOrEmpty(resPath))
            return;
        _dynamicObjects ??= [];
        if (!_dynamicObjects.TryGetValue(resPath, out var thing))
        {
            if (LoadWidgetRes<Template>(resPath) is not { } template)
                return;
            _dynamicObjects[resPath] = thing = template.Instantiate(Owner);
            LoadWidgets(thing);
        }
        thing.SetActive(true);
        if (thing.Rect is { } rect)
            rect.AnchoredPosition = new(offsetX, offsetY);
        else
            thing.LocalPosition = new(offsetX, offsetY, thing.LocalPosition.z);
    }

    public void HideDynamicSceneObject()
    {
        foreach (var thing in _dynamicObjects?.Values ?? Enumerable.Empty<SceneObject>())
            thing.SetActive(false);
    }

    private LuaBehaviour? Panel => root ?? Owner.GetAbove<LuaBehaviour>();

    /// <summary>Wraps a script's callback, so that the rest of the screen keeps working if it fails.</summary>
    protected T? Guarded<T>(T? function) where T : Delegate =>
        function is null ? null : ScriptGuard.Wrap(function, $"The panel '{Panel?.Name}' fails at '{Name}'");

    /// <summary>Initialises the widgets of a new object and loads their resources, which this widget's panel keeps loaded.</summary>
    protected void LoadWidgets(SceneObject thing)
    {
        foreach (var widget in thing.GetAllBelow<UIBase>(includeInactive: true))
        {
            widget.root = root;
            widget.Init();
            widget.LoadDefaultRes();
        }
    }

    /// <summary>Loads a resource, which the panel keeps loaded; null if the path is empty.</summary>
    protected T? LoadWidgetRes<T>(string? path) where T : class
    {
        if (string.IsNullOrEmpty(path) || _resManager is null)
            return null;
        var found = isBattleUI ? _resManager.GetRes<T>(path) : _resManager.GetRes<T>(path, root);
        if (found is null && _missing != path)
            Log.Warning($"The panel '{Panel?.Name}' lacks the {typeof(T).Name} '{_missing = path}' at {StringUtility.GetCurrTransformCallBackName(Owner, GetType().Name)}.");
        return found;
    }
}
