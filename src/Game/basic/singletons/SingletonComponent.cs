/// <summary>The base of singleton components, which are found or created on first use and outlive scenes.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>, new()
{
    private static T? _instance;
    private static bool _isCreated;

    /// <summary>None once the program has begun to quit.</summary>
    public static T? instance
    {
        get
        {
            if (GameLoop.IsQuitting)
                return null;
            CreateInstance();
            return Alive(_instance) ? _instance : null;
        }
    }

    /// <summary>Whether there is an instance; never creates one.</summary>
    public static bool IsExist => !GameLoop.IsQuitting && Alive(_instance);

    public static void CreateInstance()
    {
        if (_isCreated)
            return;
        _isCreated = true;
        var found = World.FindAll<T>(includeInactive: true);
        if (found.Count == 1)
        {
            _instance = found[0];
            _instance.Owner.Name = typeof(T).Name;
        }
        else
        {
            foreach (var extra in found)
                extra.Owner.Destroy();
            _instance = new SceneObject(typeof(T).Name).Add<T>();
        }
        DonDestroyRoot.AddChild(_instance.Owner);
    }

    public static void ReleaseInstance()
    {
        if (!Alive(_instance))
            return;
        _instance.Owner.Destroy();
        _instance = null;
        _isCreated = false;
    }

    protected override void OnCreated()
    {
        if (Alive(_instance))
            return;
        _instance = this as T;
        _isCreated = true;
    }

    protected override void OnDestroyed()
    {
        _instance = null;
        _isCreated = false;
    }
}
