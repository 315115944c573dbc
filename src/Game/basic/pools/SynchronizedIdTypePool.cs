/// <summary>The pool of a class whose objects carry ids, safe to use from several threads. The game doesn't use this.</summary>
public abstract class SynchronizedIdTypePool<T> : PoolBase where T : IdType, new()
{
    private static readonly object LockObject = new();
    private static IdTypePool<T>? _instance;

    public static T Get()
    {
        lock (LockObject)
            return (_instance ??= new IdTypePool<T>()).Get<T>();
    }

    public static void Put(T item)
    {
        lock (LockObject)
            (_instance ??= new IdTypePool<T>()).Put2(item);
    }
}
