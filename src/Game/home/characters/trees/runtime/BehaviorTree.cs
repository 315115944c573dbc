namespace Simple.BehaviorTree;

/// <summary>Plays one behaviour for its owner, with a few ticks per second.</summary>
public partial class BehaviorTree : Component, IBehaviorTree
{
    public string m_playFile = "";
    public string m_playBehavior = "";
    public bool m_playOnEnable = true;
    public enReset m_resetType;

    /// <summary>Ticks per second.</summary>
    public float m_intervalSecond = 10;
    public bool m_runtimeUpdateCancel;

    private readonly ValueMgr _valueMgr = new();
    private readonly List<Node> _nodes = [];

    private object? _owner;
    private bool _isFirstPlay = true;
    private bool _isApplicationQuit;
    private float _lastUpdateTime;

    /// <summary>Raised after a behaviour has been built or cleared.</summary>
    public event Action? onChangeTree;

    /// <summary>The tree only runs while this returns true.</summary>
    public event Func<bool>? onCanUpdateTree;

    public bool isUpdating { get; private set; }

    public BehaviorTreeCfg? Cfg { get; private set; }

    public string BehaviorName => Cfg?.BehaviorName ?? "";

    public bool IsPlaying { get; private set; }

    public bool IsTreeAcitve => Cfg is not null;

    public Node? Root => _nodes.Count > 0 ? _nodes[0] : null;

    /// <summary>How often the behaviour has restarted; 0 in its first pass.</summary>
    public int RunCounter { get; private set; } = -1;

    public ValueMgr ValueMgr => _valueMgr;

    public void SetOwner(object? owner)
    {
        if (owner is null)
            Engine.Log.Error("逻辑错误，不能用SetOwner设置一个空的持有者，请用ClearOwner()");
        else
            _owner = owner;
    }

    public void ClearOwner() => _owner = null;

    public T? GetOwner<T>() where T : class => _owner as T;

    public ShareValueBase<T>? GetValue<T>(string name) => _valueMgr.GetValue<T>(name);

    public Node GetNode(int idx) => _nodes[idx];

    protected override void OnEnabled()
    {
        m_runtimeUpdateCancel = false;
        _lastUpdateTime = 0;
        if (!m_playOnEnable)
            return;
        if (IsTreeAcitve)
            RePlay(m_resetType == enReset.resetOnEnable);
        else
            PlayAuto();
    }

    protected override void OnDisabled()
    {
        isUpdating = false;
        if (_isApplicationQuit || !IsTreeAcitve)
            return;
        if (m_resetType == enReset.clearOnDisable)
            End();
        else if (IsPlaying)
            Rest();
    }

    protected override void OnDestroyed()
    {
        if (!_isApplicationQuit && IsTreeAcitve)
            End();
    }

    protected override void OnQuit() => _isApplicationQuit = true;

    protected override void OnFrame()
    {
        if (onCanUpdateTree is { } gate && !gate() || m_runtimeUpdateCancel || m_intervalSecond <= 0)
            return;
        var now = (float)Clock.Now;
        if (now - _lastUpdateTime <= 1 / m_intervalSecond)
            return;
        _lastUpdateTime = now;
        CallUpdate();
    }

    private bool IsIdle(string wish)
    {
        if (isUpdating)
            Engine.Log.Error($"行为树逻辑错误，更新中不能{wish}:{NameForLog}");
        return !isUpdating;
    }

    private string NameForLog => Cfg?.File?.File + Cfg?.name;
}
