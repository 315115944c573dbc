namespace Plume;

// The life cycle of a panel.
public partial class LuaBehaviour
{
    /// <summary>The panel's width at which the objects of <see cref="initScaleTrans"/> have their designed size.</summary>
    private const float ScaledWidth = 2337;

    /// <summary>Runs the Lua garbage collector once a panel is open, to free what the last one has left.</summary>
    private static readonly Action AfterOpening = static () =>
    {
        if (GameSetting.Instance.isReleaseUIRes)
            CBus.Instance.luaEnv?.Collect();
    };

    private static readonly List<SceneObject> Hits = [];

    private string? _lastParameters;
    private bool _hasParameters;
    private bool _isActive;
    private bool _startsFade;

    /// <summary>Whether the panel was closed; it may still be fading out.</summary>
    internal bool IsClosed { get; private set; }

    /// <summary>Whether another panel, such as a question, a film or the loading screen, lies over the middle of the screen, or the developers' tools are open. Hints don't count.</summary>
    public bool IsCovered => IsClosed || !Owner.Active || GMTool.IsOpen || Uppermost() is { } top && top != this;

    bool IWaitable.IsDone => IsClosed;

    /// <summary>Opens the panel: passes the parameters to its script and starts to fade it in.</summary>
    public void Deserialize(string? parameters)
    {
        Prepare();
        _lastParameters = parameters;
        _hasParameters = true;
        _deserialize?.Invoke(parameters);
        // What the script does may close the panel again, and a new fade would show it for good.
        if (!IsClosed)
            BeginFade();
    }

    /// <summary>Reopens a closed panel in its present state: loads its resources again and fades it in.</summary>
    /// <param name="parameters">For a panel that was destroyed since, and starts without a state.</param>
    internal void ComeBack(string? parameters)
    {
        if (!_hasParameters)
            Deserialize(parameters);
        else if (IsClosed)
        {
            Prepare();
            BeginFade();
        }
    }

    /// <summary>Pauses the game until the panel closes, whatever closes it.</summary>
    public void PauseGame(bool isPaused) => OEF.Instance.sysPause.Set(this, isPaused);

    /// <summary>The state that the script gets back when the player returns to this panel.</summary>
    public string SerializeHistory() => _serialize?.Invoke() ?? "";

    public virtual void SetActive(bool value)
    {
        _isActive = value;
        Owner.SetActive(value);
    }

    /// <summary>Closes the panel, with a fade unless told otherwise.</summary>
    public virtual void Close(bool isNotCodeFade)
    {
        StopGuide();
        _isActive = _startsFade = false;
        IsClosed = true;
        LeaveCaller();
        if (isNotCodeFade || _canvasGroup is null || _animator is not null)
        {
            SetActive(false);
            ReleaseRes();
            _luaOnDestroy?.Invoke();
            TellClosed();
            return;
        }
        var setting = GameSetting.Instance;
        // A panel below may pause the game until the player responds, so the fade runs in real time.
        Tweens.Fade(_canvasGroup, setting.uiCloseEndAlpha, setting.uiCloseTweenTime).InRealTime().OnComplete(() =>
        {
            if (!_isActive)
                SetActive(false);
            ReleaseRes();
            TellClosed();
        });
        _luaOnDestroy?.Invoke();
    }

    /// <summary>The script can save its data when the game quits.</summary>
    protected override void OnQuit() => Life<Action>("quit")?.Invoke();

    /// <summary>Closes the panel through the manager, depending on the panel's type.</summary>
    public void CloseUI(bool isInvokeInit = false)
    {
        if (isSpecial)
            UI!.CloseSpecialUI(url);
        else if (isTip)
            UI!.CloseTip(url);
        else
            UI!.ClosePanel(isInvokeInit, url);
    }

    /// <summary>Sets the sorting order of the panel and of its widgets' own canvases.</summary>
    public void SetCanvasOrder(int order)
    {
        if (IsDisableUIOrder || _canvas is null)
            return;
        CurrOrder = order;
        _canvas.OverridesSorting = true;
        _canvas.SortingOrder = order;
        SetSplitTemplateOrder(Owner);
    }

    /// <summary>Applies the panel's sorting order to all widgets below an object.</summary>
    public void SetSplitTemplateOrder(SceneObject? transform)
    {
        foreach (var child in transform?.Children ?? [])
        {
            child.Get<UIBase>()?.SetOrder(CurrOrder);
            SetSplitTemplateOrder(child);
        }
    }

    public void SetAlpha(float alpha)
    {
        if (_canvasGroup is not null)
            _canvasGroup.Alpha = alpha;
    }

    public void SetRaycastBlock(bool isBlock)
    {
        if (_canvasGroup is not null)
            _canvasGroup.CatchesPointer = isBlock;
    }

    public void InitScaleTrans()
    {
        if (initScaleTrans.Count == 0 || Owner.Rect is not { Width: > 0 } rect)
            return;
        var scale = rect.Width / ScaledWidth;
        foreach (var thing in initScaleTrans)
            thing.LocalScale = new(scale, scale, scale);
    }

    protected override void OnStarted()
    {
        _luaStart?.Invoke();
        if (applySafeArea)
            UI?.ApplySafeArea(Owner);
        InitScaleTrans();
    }

    protected override void OnFixedStep()
    {
        _luaUpdate?.Invoke();
        StartFade();
        CheckAnimation();
    }

    protected override void OnFrame()
    {
        if (WayOut.IsPressed && !IsCovered && Life<Action>("escape") is { } escape)
            WayOut.Answer(escape);
        // There are no steps while the clock stands still.
        if (Clock.Scale != 0)
            return;
        StartFade();
        CheckAnimation();
    }

    protected override void OnEnabled() => _luaEnable?.Invoke();

    protected override void OnDisabled() => _luaDisEnable?.Invoke();

    protected override void OnPause(bool paused)
    {
        if (paused)
        {
            Log.Info("OnApplicationPause::暂停");
            return;
        }
        var player = Partner.ManagerOrNone<LuaManager>()?.GetPid;
        Log.Info($"OnApplicationPause::重新刷新界面，luaManager.GetPid()=={(player is null ? "null" : player())}，{TimeTool.UnixTimeStamp()}");
        _refresh?.Invoke();
    }

    private static LuaBehaviour? Uppermost()
    {
        Hits.Clear();
        PointerEvents.FindAll(new(Screen.Width / 2f, Screen.Height / 2f), Hits);
        foreach (var hit in Hits)
            if (hit.GetAbove<LuaBehaviour>() is { IsClosed: false, isGuidePanel: false } panel)
                return panel;
        return null;
    }

    private void Prepare()
    {
        IsClosed = false;
        foreach (var button in _buttons)
            button._interactable = true;
        LoadDefaultRes();
    }

    private void BeginFade()
    {
        if (_animator is not null || _canvasGroup is null)
            return;
        Tweens.Kill(_canvasGroup);
        _startsFade = true;
        _canvasGroup.Alpha = 0;
    }

    private void StartFade()
    {
        if (!_startsFade)
            return;
        _startsFade = false;
        var setting = GameSetting.Instance;
        Tweens.Fade(_canvasGroup!, setting.uiOpenStartAlpha, setting.uiOpenTweenTime).InRealTime().OnComplete(AfterOpening);
    }

    private void TellClosed() => Partner.ManagerOrNone<UIManager>()?.AfterPanelFadeOut(this);
}
