/// <summary>The base of pools whose objects get consecutive ids, which all these pools share.</summary>
public abstract class PoolBase : IPool
{
    private static int _idCounter;

    private readonly Stack<IdType> _pool = [];
    private int _counter;

    protected PoolBase() => PoolManager.Register(this);

    public virtual string Name => GetType().ToString();

    public virtual int Count => _pool.Count;

    public virtual int TotalCount => _counter;

    public virtual void Clear() => _pool.Clear();

    public T Get<T>() where T : IdType, new()
    {
        if (!_pool.TryPop(out var waiting))
        {
            waiting = new T { Pool = this };
            _counter++;
        }
        var taken = (T)waiting;
        taken.Id = ++_idCounter;
        taken.IsInPool = false;
        taken.OnInit();
        return taken;
    }

    public void Put2(IdType item)
    {
        if (item.IsInPool)
        {
            Log.Error($"类型对象池,重复放入对象：{item.GetType()}");
            return;
        }
        item.OnClear();
        item.IsInPool = true;
        _pool.Push(item);
    }
}
