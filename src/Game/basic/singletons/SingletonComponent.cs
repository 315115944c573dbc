/// <summary>A component of which there is one: found, or made under the root of lasting objects.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>, new()
{
    private static T? s_instance;
    private static bool IsCreate;
    private static bool s_debugDestroy;

    /// <summary>None once the program has begun to quit.</summary>
    public static T? instance
    {
        get
        {
            if (s_debugDestroy)
                return null;
            CreateInstance();
            return Alive(s_instance) ? s_instance : null;
        }
    }

    /// <summary>Whether there is one; never makes one.</summary>
    public static bool IsExist => !s_debugDestroy && Alive(s_instance);

    public static void CreateInstance()
    {
        if (IsCreate)
            return;
        IsCreate = true;
        var found = World.FindAll<T>(includeInactive: true);
        if (found.Count == 1)
        {
            s_instance = found[0];
            s_instance.Owner.Name = typeof(T).Name;
        }
        else
        {
            foreach (var one in found)
                one.Owner.Destroy();
            s_instance = new SceneObject(typeof(T).Name).Add<T>();
        }
        DonDestroyRoot.AddChild(s_instance.Owner);
    }

    public static void ReleaseInstance()
    {
        if (!Alive(s_instance))
            return;
        s_instance.Owner.Destroy();
        s_instance = null;
        IsCreate = false;
    }

    protected override void OnCreated()
    {
        if (Alive(s_instance))
            return;
        s_instance = this as T;
        IsCreate = true;
    }

    protected override void OnDestroyed()
    {
        s_instance = null;
        IsCreate = false;
    }

    protected override void OnQuit()
    {
        s_instance = null;
        IsCreate = false;
        s_debugDestroy = true;
    }
}
