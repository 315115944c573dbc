using as3;

namespace R.MapEvent;

/// <summary>Manages the views of the world map that the player has entered, as a stack.</summary>
public partial class MapSessionManager : ManagerBase
{
    private static MapSessionFactory Sessions => Partner.Factory<MapSessionFactory>();
    private static UIManager UI => Partner.Manager<UIManager>();
    private static TrainCameraManager TrainCameras => Partner.Manager<TrainCameraManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    public const string DefaultCameraSystemPath = "Event_Camera_System";

    private const string MainPanel = "UI/MainUI/MainUI";

    private readonly Dictionary<int, int> _visitCounts = [];

    public MapSessionBase? rootSession;

    /// <summary>The current view; null on the plain map.</summary>
    public MapSessionBase? currentSession;

    public string defaultSessionUIPath = "UI/MapSession/MapSession";

    /// <summary>Flags of scripts until the player is back on the plain map. Those with a "$" in front are variables of logic scripts.</summary>
    public AS3DynamicObject sessionFlagObj { get; private set; } = Flags();

    /// <summary>Flags that scripts set for as long as the game runs.</summary>
    public static AS3DynamicObject? globalFlagObj { get; private set; }

    private static Plume.InternalTrainManager? Journey => Partner.Manager<TrainManager>().InternalTrainManager;

    public override void InitParams()
    {
        base.InitParams();
        MapSessionBase.mapSessionManager = MapEventBase.mapSessionManager = this;
        OEF.Instance.Add(this, onEnterFrame);
        sessionFlagObj = Flags();
        globalFlagObj ??= Flags();
    }

    /// <summary>Clears the visits and the flags for the next player.</summary>
    public void ForgetPlayer()
    {
        _visitCounts.Clear();
        sessionFlagObj = Flags();
        globalFlagObj = Flags();
    }

    public override void Clear()
    {
        MapSessionBase.mapSessionManager = MapEventBase.mapSessionManager = null;
        ClearSessions();
        ClearGlobalNeedles();
        ForgetMove();
        base.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        _mainCamera = null;
    }

    public object? ApplyProduct(int id, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError) =>
        CBus.Instance.GetCA(id) is { } ca ? ApplyProduct(ca, args, onEnd, onCancel, onError) : null;

    /// <summary>Runs a view, an event or a logic script, and counts the visit.</summary>
    public object? ApplyProduct(CABase ca, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        if (currentSession is not null)
            _visitCounts[ca.id] = _visitCounts.GetValueOrDefault(ca.id) + 1;
        return ca.CreateClass().OnApply(this, args, onEnd, onCancel, onError);
    }

    public void PushMapSession(MapSessionBase session)
    {
        for (var place = currentSession; place is not null; place = place.parent)
            if (place == session)
                throw new InvalidOperationException("MapSessionManager::加入会话堆栈的节点已存在于堆栈中，可能事件存在循环引用且没有创建会话副本");
        rootSession ??= session;
        currentSession?.ClearChildNeddles();
        session.parent = currentSession;
        currentSession = session;
        SetGlobalNeddlesVisible(false);
    }

    public void OpenSessionUI()
    {
        // The player may have left while the main panel was closing.
        if (currentSession is not { } session)
            return;
        UI.Open(defaultSessionUIPath, $"{{\"id\":{session.ca.id}}}");
        TrainCameras.OpenCamera(enCameraType.World);
    }

    /// <summary>Opens the panel of the new view; the main panel, if it is open, plays its exit animation first.</summary>
    internal void Show()
    {
        if (UI.GetCurrentPanelURL() == MainPanel && UI.GetPanel(MainPanel) is { } main && main.Get<Animator>()?.Has("Out") == true)
            main.PlayAnim("Out", OpenSessionUI);
        else
            OpenSessionUI();
    }

    /// <summary>Removes a view that couldn't be entered, so that the player isn't stuck in it.</summary>
    internal void Withdraw(MapSessionBase failed)
    {
        if (currentSession == failed)
            currentSession = failed.parent;
        if (rootSession == failed)
            rootSession = null;
        if (currentSession is not null)
            return;
        SetGlobalNeddlesVisible(true);
        EnableFreeCameraInput(true);
    }

    /// <summary>Runs the view's first event, before the camera moves.</summary>
    public object? SessionOnInit()
    {
        var session = currentSession!;
        return session.ca.onInitId.GetCA() is { } first && !(session.ca.singleOnInit && _visitCounts.ContainsKey(first.id))
            ? ApplyProduct(first, session.ca.onInitArgs, null, null, session.OnError)
            : null;
    }

    /// <summary>Runs the view's second event, after the camera has moved; the view's own callbacks are called at its end.</summary>
    public object? SessionOnEnd(object? returnValue)
    {
        var session = currentSession!;
        if (session.ca.onEnterId.GetCA() is { } next && !(session.ca.singleOnEnter && _visitCounts.ContainsKey(next.id)))
            return ApplyProduct(next, session.ca.onEnterArgs, session.OnEnd, session.OnCancel, session.OnError);
        session.OnEnd?.Invoke(session, returnValue);
        return null;
    }

    /// <summary>Handles the back button as the view's record says.</summary>
    public void Goback()
    {
        var leave = currentSession?.ca.onLeaveActon;
        if (leave is null or nameof(MapSessionFactory.Enum_leaveAction.RETURN_TO_WORLD))
            GobackToMainScene();
        else if (leave is nameof(MapSessionFactory.Enum_leaveAction.POP) or nameof(MapSessionFactory.Enum_leaveAction.DIRECT_POP))
            Pop(leave == nameof(MapSessionFactory.Enum_leaveAction.DIRECT_POP));
    }

    public void GobackToMainScene()
    {
        if (currentSession is null)
            return;
        ForgetMove();
        _visitCounts.Clear();
        ClearSessions();
        SetGlobalNeddlesVisible(true);
        EnableSessionCameraInput(false, 0, 0, 0, 0);
        ResetCamera(false, 0);
        EnableFreeCameraInput(true);
        if (GameSetting.Instance.runMode == "default")
            UI.Open(MainPanel);
    }

    /// <summary>Switches directly to a view.</summary>
    public void ExitToSession(int sessionId)
    {
        if (sessionId == -1 || Sessions.GetCA(sessionId, false) is not MapSessionCA ca)
            return;
        currentSession = (MapSessionBase)ca.CreateClass();
        EnableFreeCameraInput(false);
        EnableSessionCameraInput(false, 0, 0, 0, 0);
        Show();
    }

    public void ClearSessions()
    {
        currentSession?.ClearChildNeddles();
        for (var session = currentSession; session is not null;)
        {
            var below = session.parent;
            session.Recycle();
            session = below;
        }
        rootSession = currentSession = null;
        sessionFlagObj = Flags();
    }

    /// <summary>Stores a number, a text or a boolean; "undefined" clears it.</summary>
    public static object? SetGlobalFlag(string? key, object? value)
    {
        if (key is null)
            return null;
        if (value is not (null or Undefined or int or bool or string or double or float or long))
            throw new ArgumentException("MapSessionManager::能保存到前台FLAG中的内容只能是数字或者字符串！");
        (globalFlagObj ??= Flags())[key] = value;
        return value;
    }

    private void Pop(bool isDirect)
    {
        if (currentSession!.parent is not { } below)
        {
            GobackToMainScene();
            return;
        }
        ForgetMove();
        var left = currentSession;
        currentSession = below.parent;
        if (rootSession == below)
            rootSession = null;
        left.Recycle();
        var again = (MapSessionBase)below.ca.CreateClass();
        again.Left = below.Left;
        below.Left = null;
        below.Recycle();
        again.durationFrame = isDirect ? 0 : below.ca.durationFrame;
        again.OnApply(this, null, null, null, null);
    }

    // A flag that was never set is 0.
    private static AS3DynamicObject Flags() => new() { defaultValue = 0 };
}
