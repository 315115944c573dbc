namespace R;

/// <summary>The base of everything registered as a manager on the service bus.</summary>
public abstract class ManagerBase : IResGCKey, IShared
{
    /// <summary>The name under which the bus knows the manager.</summary>
    public string alias = "";

    public string? name;

    /// <summary>What a scene change does to the manager.</summary>
    public Enum_System.OperationType changeSceneOperation;

    public CBus? _cbus;

    // Subclasses set up their own state in Init, which runs before their constructor's body.
    protected ManagerBase() => Init();

    public virtual void Init() => _cbus = CBus.Instance;

    /// <summary>Fetches partners; runs after all registrations, and again for every new scene.</summary>
    public virtual void InitParams() { }

    /// <summary>Releases what belongs to the scene that ends.</summary>
    public virtual void Clear() => OEF.Instance.Remove(this);

    public virtual void Destroy()
    {
        Clear();
        _cbus = null;
    }
}
