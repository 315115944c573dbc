namespace Plume;

/// <summary>The base of panels and widgets. Initialised once: when it is created, or by an earlier call of <see cref="Init"/>.</summary>
public class BetterBehaviour : Component
{
    protected bool isStart;

    public SceneObject? CachedTransform { get; private set; }

    public bool isInited { get; private set; }

    public bool IsActive => Owner.Active;

    public virtual void Starting() { }

    public virtual void Init()
    {
        if (!isInited)
            InitPrivate();
    }

    /// <summary>Releases what the component holds; may run more than once.</summary>
    public virtual void Clear() { }

    protected virtual void InitPrivate()
    {
        CachedTransform = Owner;
        isInited = true;
        isStart = false;
    }

    protected override void OnCreated()
    {
        CachedTransform = Owner;
        Init();
    }

    protected override void OnStarted()
    {
        Starting();
        isStart = true;
    }

    protected override void OnDestroyed()
    {
        CachedTransform = null;
        Clear();
        isInited = isStart = false;
    }
}
