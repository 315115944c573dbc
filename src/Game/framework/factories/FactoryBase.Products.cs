namespace R;

public partial class FactoryBase
{
    /// <summary>Set by tests: half of the reusable products are created anew, so that nothing can depend on which object is reused.</summary>
    internal static Random? ReuseLot;

    /// <summary>How many recycled products of one record are pooled.</summary>
    protected int _memoryPoolCapacityEach;

    /// <summary>How many are pooled in total; 0 disables pooling.</summary>
    protected int _memoryPoolCapacityTotal;

    private readonly Dictionary<int, LinkHead<Product>> _memoryPool = [];
    private int _memoryPoolCount;
    private readonly LinkHead<Product> _productList = new();
    private bool _isCleared;

    /// <summary>The products that are in use.</summary>
    internal IEnumerable<Product> Products
    {
        get
        {
            for (var node = _productList.first; node is not null; node = node.next)
                yield return node.item!;
        }
    }

    /// <summary>What the factory's products cause in the current step.</summary>
    internal CauseChain Causes { get; } = new();

    /// <summary>Creates a new product of a record, or none.</summary>
    public virtual Product? CreateClass(int id)
    {
        if (GetCA(id, false) is { } ca)
            return ca.CreateClass();
        Log.Info($"{alias}中找不到产品：{id}");
        return null;
    }

    /// <summary>A product by its record's name, or none.</summary>
    public virtual Product? Produce(string idCN) =>
        GetFactoryData().idCN2IdDic.TryGetValue(idCN, out var id) ? Produce(id) : null;

    /// <summary>A product of a record: a pooled one when there is one.</summary>
    public virtual Product? Produce(int id)
    {
        if (RUZUManager.HasBDID(alias) && RUZUManager.BDBreak(alias, "beforeProduct", this, id))
            return (Product?)RUZUManager.Instance!.saveRt.Target;
        try
        {
            LoadData();
            var product = Reuse(id) ?? CreateClass(id) ?? throw new InvalidOperationException($"{alias}中找不到产品：{id}");
            OEF.Instance.debuggingObject = product;
            product.node = _productList.AddFirst(product);
            var bus = CBus.Instance;
            product.produceFrame = bus.currentFrame;
            product.produceIndex = bus.produceIndex++;
            if (RUZUManager.HasBDID(alias))
                RUZUManager.BDBreak(alias, "afterProduct", this, product);
            return product;
        }
        catch (Exception failure)
        {
            Log.Info($"当前错误ID:{id}, 当前错误工厂:{nameCN}, 当前报错日志:{failure.Message}, 当前错误堆栈：{failure.StackTrace}");
            throw;
        }
    }

    /// <summary>Takes a product back: keeps it in its record's pool, or destroys it.</summary>
    public void Recycle(Product product)
    {
        // A product held since before the last clearing is on no list, and its partners no longer exist.
        var isListed = product.node is not null;
        if (product.node is { } node)
        {
            product.node = null;
            node.Drop();
        }
        if (_isCleared || !isListed || _memoryPoolCapacityTotal <= 0)
        {
            product.Destroy();
            return;
        }
        var pool = _memoryPool.GetNewIfNo(product.ca.id);
        if (pool.count >= _memoryPoolCapacityEach)
        {
            product.Destroy();
            return;
        }
        if (_memoryPoolCount > _memoryPoolCapacityTotal)
            ShrinkPools();
        pool.AddLast(product);
        _memoryPoolCount++;
    }

    /// <summary>Destroys all pooled products.</summary>
    public virtual void ClearMemoryPool()
    {
        foreach (var pool in _memoryPool.Values)
            while (pool.first is { item: { } product } first)
            {
                first.Drop();
                product.Destroy();
            }
        _memoryPool.Clear();
        _memoryPoolCount = 0;
    }

    protected Product? Reuse(int id)
    {
        if (ReuseLot?.Next(2) == 0 || !_memoryPool.TryGetValue(id, out var pool) || pool.first is not { item: { } product } first)
            return null;
        first.Drop();
        _memoryPoolCount--;
        product.Reuse();
        return product;
    }

    private void ShrinkPools()
    {
        foreach (var pool in _memoryPool.Values)
        {
            if (pool.last is not { item: { } product } last)
                continue;
            last.Drop();
            _memoryPoolCount--;
            product.Destroy();
        }
    }

    // One product's recycling may recycle others, the next one in the list included: always take the first.
    private void RecycleAll()
    {
        while (_productList.first is { item: { } product } node)
        {
            product.Recycle();
            if (product.node != node)
                continue;
            product.node = null;
            node.Drop();
        }
    }
}
