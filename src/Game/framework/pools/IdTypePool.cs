/// <summary>The shared pool of a class whose objects have ids.</summary>
public class IdTypePool<T> : PoolBase where T : IdType, new()
{
    private static IdTypePool<T>? _instance;

    private static IdTypePool<T> Instance => _instance ??= new IdTypePool<T>();

    public static T Get() => Instance.Get<T>();

    public static void Put(T item) => Instance.Put2(item);
}
