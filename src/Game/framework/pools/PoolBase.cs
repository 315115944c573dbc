/// <summary>Hands out objects with running ids that all such pools share.</summary>
public abstract class PoolBase : IPool
{
    private static int s_idCounter;

    private readonly Stack<IdType> m_pool = [];
    private int m_counter;

    protected PoolBase() => PoolManager.Register(this);

    public virtual string Name => GetType().ToString();

    public virtual int Count => m_pool.Count;

    public virtual int TotalCount => m_counter;

    public virtual void Clear() => m_pool.Clear();

    public T Get<T>() where T : IdType, new()
    {
        if (!m_pool.TryPop(out var waiting))
        {
            waiting = new T { Pool = this };
            m_counter++;
        }
        var taken = (T)waiting;
        taken.Id = ++s_idCounter;
        taken.IsInPool = false;
        taken.OnInit();
        return taken;
    }

    public void Put2(IdType it)
    {
        if (it.IsInPool)
        {
            Log.Error($"类型对象池,重复放入对象：{it.GetType()}");
            return;
        }
        it.OnClear();
        it.IsInPool = true;
        m_pool.Push(it);
    }
}
