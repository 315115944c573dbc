/// <summary>The pool of a class whose objects carry ids, safe to use from several threads. The game doesn't use this.</summary>
public abstract class SynchronizedIdTypePool<T> : PoolBase where T : IdType, new()
{
    private static readonly object s_lockObject = new();
    private static IdTypePool<T>? s_instance;

    public static T Get()
    {
        lock (s_lockObject)
            return (s_instance ??= new IdTypePool<T>()).Get<T>();
    }

    public static void Put(T t)
    {
        lock (s_lockObject)
            (s_instance ??= new IdTypePool<T>()).Put2(t);
    }
}
