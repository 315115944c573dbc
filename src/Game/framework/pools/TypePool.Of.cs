/// <summary>The shared pool of a class with a parameterless constructor.</summary>
public class TypePool<T> : TypePool where T : class, new()
{
    private const int LeakWarningCount = 2000;

    private static TypePool<T>? _instance;

    private readonly Stack<T> _elements = [];
    private int _idCounter;

    private static TypePool<T> Instance => _instance ??= new TypePool<T>();

    public override int Count => _elements.Count;

    public override int TotalCount => _idCounter;

    public static T Get() => Instance.Get2();

    public static void Put(T element) => Instance.Put2(element);

    public override void Clear() => _elements.Clear();

    public T Get2()
    {
        if (_elements.TryPop(out var waiting))
            return waiting;
        if (++_idCounter > LeakWarningCount)
            Log.Error($"list对象池({typeof(T)})分配的{_idCounter}过多，请检查是不是没有put");
        return new T();
    }

    public void Put2(T element) => _elements.Push(element);
}
