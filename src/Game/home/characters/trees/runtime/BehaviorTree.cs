namespace Simple.BehaviorTree;

/// <summary>Plays one behaviour for its owner, a few steps each second.</summary>
public partial class BehaviorTree : Component, IBehaviorTree
{
    public string m_playFile = "";
    public string m_playBehavior = "";
    public bool m_playOnEnable = true;
    public enReset m_resetType;

    /// <summary>How often a second the tree decides.</summary>
    public float m_intervalSecond = 10;
    public bool m_runtimeUpdateCancel;

    private readonly ValueMgr m_valueMgr = new();
    private readonly List<Node> m_nodes = [];

    private BehaviorTreeCfg? m_cfg;
    private object? m_owner;
    private bool m_isPlaying;
    private bool m_isUpdating;
    private bool m_isFirstPlay = true;
    private bool m_isApplicationQuit;
    private int m_runCounter = -1;
    private float m_lastUpdateTime;

    /// <summary>After a behaviour was built or taken down.</summary>
    public event Action? onChangeTree;

    /// <summary>Whether the tree may decide now.</summary>
    public event Func<bool>? onCanUpdateTree;

    public bool isUpdating => m_isUpdating;

    public BehaviorTreeCfg? Cfg => m_cfg;

    public string BehaviorName => m_cfg?.BehaviorName ?? "";

    public bool IsPlaying => m_isPlaying;

    public bool IsTreeAcitve => m_cfg is not null;

    public Node? Root => m_nodes.Count > 0 ? m_nodes[0] : null;

    /// <summary>How often the behaviour has begun again; 0 in its first pass.</summary>
    public int RunCounter => m_runCounter;

    public ValueMgr ValueMgr => m_valueMgr;

    public void SetOwner(object? owner)
    {
        if (owner is null)
            Engine.Log.Error("逻辑错误，不能用SetOwner设置一个空的持有者，请用ClearOwner()");
        else
            m_owner = owner;
    }

    public void ClearOwner() => m_owner = null;

    public T? GetOwner<T>() where T : class => m_owner as T;

    public ShareValueBase<T>? GetValue<T>(string name) => m_valueMgr.GetValue<T>(name);

    public Node GetNode(int idx) => m_nodes[idx];

    protected override void OnEnabled()
    {
        m_runtimeUpdateCancel = false;
        m_lastUpdateTime = 0;
        if (!m_playOnEnable)
            return;
        if (IsTreeAcitve)
            RePlay(m_resetType == enReset.resetOnEnable);
        else
            PlayAuto();
    }

    protected override void OnDisabled()
    {
        m_isUpdating = false;
        if (m_isApplicationQuit || !IsTreeAcitve)
            return;
        if (m_resetType == enReset.clearOnDisable)
            End();
        else if (m_isPlaying)
            Rest();
    }

    protected override void OnDestroyed()
    {
        if (!m_isApplicationQuit && IsTreeAcitve)
            End();
    }

    protected override void OnQuit() => m_isApplicationQuit = true;

    protected override void OnFrame()
    {
        if (onCanUpdateTree is { } gate && !gate() || m_runtimeUpdateCancel || m_intervalSecond <= 0)
            return;
        var now = (float)Clock.Now;
        if (now - m_lastUpdateTime <= 1 / m_intervalSecond)
            return;
        m_lastUpdateTime = now;
        CallUpdate();
    }

    private bool IsIdle(string wish)
    {
        if (m_isUpdating)
            Engine.Log.Error($"行为树逻辑错误，更新中不能{wish}:{NameForLog}");
        return !m_isUpdating;
    }

    private string NameForLog => m_cfg?.File?.File + m_cfg?.name;
}
