/// <summary>The one pool of a class with a constructor without arguments.</summary>
public class TypePool<T> : TypePool where T : class, new()
{
    private const int Check_Leak_Count = 2000;

    private static TypePool<T>? s_instance;

    private readonly Stack<T> m_ListPool = [];
    private int m_idCounter;

    private static TypePool<T> Instance => s_instance ??= new TypePool<T>();

    public override int Count => m_ListPool.Count;

    public override int TotalCount => m_idCounter;

    public static T Get() => Instance.Get2();

    public static void Put(T element) => Instance.Put2(element);

    public override void Clear() => m_ListPool.Clear();

    public T Get2()
    {
        if (m_ListPool.TryPop(out var waiting))
            return waiting;
        if (++m_idCounter > Check_Leak_Count)
            Log.Error($"list对象池({typeof(T)})分配的{m_idCounter}过多，请检查是不是没有put");
        return new T();
    }

    public void Put2(T element) => m_ListPool.Push(element);
}
