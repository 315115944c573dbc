namespace R;

/// <summary>An object that a factory creates from a record: a unit, a buff, a sound. It is recycled, not freed.</summary>
public abstract class Product : IResGCKey
{
    private Action? _recycleAction;
    private int _keepers;
    private bool _isDue;

    public int produceFrame;

    /// <summary>Tells products of one step apart.</summary>
    public int produceIndex;

    /// <summary>The node in the factory's list of products in use.</summary>
    public LinkNode<Product>? node;

    /// <summary>The events that it may have listeners for; set when it adds one.</summary>
    internal EventManager? ListensTo;

    public CBus? _cbus;
    public bool isRecycled;
    public CABase ca;

    protected Product(CABase ca)
    {
        this.ca = ca;
        Init();
        InitParams();
    }

    public string uniqueId => $"{ca.id}{produceFrame}{produceIndex}";

    public ResManager resManager => Partner.Manager<ResManager>();

    /// <summary>Cached, since every recycling needs this delegate.</summary>
    internal Action RecycleAction => _recycleAction ??= RecycleForOEF;

    public override string ToString() => $"{ca.DebugName()}{produceIndex}（{GetType().FullName}）";

    public virtual string GetDebugInfo() => ca.DebugName();

    /// <summary>Sets up what lasts; runs before the constructor's body of subclasses.</summary>
    public virtual void Init()
    {
        OEF.Instance.debuggingObject = this;
        _cbus = CBus.Instance;
    }

    /// <summary>Fetches partners and resets what belongs to one use; runs again on every reuse.</summary>
    public virtual void InitParams() => OEF.Instance.debuggingObject = this;

    public virtual void AddRecycleList() => OEF.Instance.AddRecycleList(this);

    /// <summary>Releases what belongs to one use; by itself, its frame callbacks and event listeners.</summary>
    public virtual void RecyclePrivate()
    {
        OEF.Instance.Remove(this);
        ListensTo?.RemoveListenersOf(this);
        ListensTo = null;
    }

    public virtual void Destroy()
    {
        OEF.Instance.debuggingObject = this;
        _cbus = null;
    }

    public virtual void Reuse()
    {
        isRecycled = false;
        InitParams();
    }

    /// <summary>Runs the product as one step of a larger process and reports through the callbacks.</summary>
    /// <returns>The result, if it is known immediately.</returns>
    public virtual object? OnApply(object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError) =>
        throw new InvalidOperationException("abstract");

    /// <summary>Recycles the product, unless it is kept; its factory takes it back at the end of the step.</summary>
    public void Recycle()
    {
        if (isRecycled)
            return;
        _isDue = _keepers > 0;
        if (_isDue)
            return;
        isRecycled = true;
        OEF.Instance.debuggingObject = this;
        RecyclePrivate();
        if (CBus.Instance.IsDestroying)
            RecycleForOEF();
        else
            AddRecycleList();
    }

    public void RecycleForOEF() => ca.factory!.Recycle(this);

    /// <summary>Postpones the product's recycling until the result is disposed.</summary>
    internal Keeper Keep() => new(this);

    internal readonly ref struct Keeper
    {
        private readonly Product _product;

        public Keeper(Product product)
        {
            _product = product;
            product._keepers++;
        }

        public void Dispose()
        {
            if (--_product._keepers == 0 && _product._isDue)
                _product.Recycle();
        }
    }
}
