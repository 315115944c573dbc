/// <summary>The base of singleton components: the first one found, or a new one that outlives scenes. The game doesn't use this.</summary>
public abstract class AComponentSingleton<T> : Component where T : AComponentSingleton<T>, new()
{
    private static T? _instance;

    protected AComponentSingleton() { }

    public static T Instance
    {
        get
        {
            if (Alive(_instance))
                return _instance;
            _instance = World.FindFirst<T>(includeInactive: true);
            if (Alive(_instance))
                return _instance;
            var thing = World.Find(typeof(T).Name);
            if (thing is null)
            {
                thing = new SceneObject(typeof(T).Name);
                thing.KeepOverScenes();
            }
            return _instance = thing.GetOrAdd<T>();
        }
    }

    public virtual void Init() { }
}
