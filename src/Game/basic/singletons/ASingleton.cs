/// <summary>The base of singletons that last for the whole run. The game doesn't use this.</summary>
public abstract class ASingleton<T> where T : ASingleton<T>
{
    private static T? _instance;

    protected ASingleton() { }

    public static T Instance => _instance ??= (T)Activator.CreateInstance(typeof(T), nonPublic: true)!;

    public virtual void Init() { }
}
