/// <summary>
/// Dispatches all logic of a step: a list that is repeated according to the battle's speed, a list that pauses with the
/// game, and a list that never pauses. Each keeps the order of registration.
/// </summary>
public class OEF
{
    private static OEF? _instance;

    private readonly OEFLink _timeScalable = new();
    private readonly OEFLink _pausable = new();
    private readonly OEFLink _unpausable = new();
    private readonly LinkHead<Product> _recycledProducts = new();
    private bool _isCleared;

    /// <summary>Sleeping scripts. They outlive a scene change, which clears the lists.</summary>
    internal ScriptClock Scripts { get; } = new();

    /// <summary>How many steps have been completed.</summary>
    public int currentFrame;

    /// <summary>Held by battle pauses, lessons and screens that freeze the game.</summary>
    public readonly Holders sysPause = new();

    /// <summary>Held by hit-stops and skill videos.</summary>
    public readonly Holders effectPause = new();

    /// <summary>The node whose action runs now or ran last in this step.</summary>
    public LinkNode<Action>? currentNode;

    /// <summary>Counts the passes over the time-scalable list, of which a step may have several.</summary>
    internal int Pass { get; private set; }

    /// <summary>The running action was added in this very pass, by what ran before it.</summary>
    internal bool IsRunningNew { get; private set; }

    /// <summary>The product whose lifecycle method ran last; error reports name it.</summary>
    public Product? debuggingObject;

    internal IEnumerable<object> Owners => [.. _timeScalable.Owners, .. _pausable.Owners, .. _unpausable.Owners];

    public static OEF Instance => _instance ??= new OEF();

    /// <summary>Whether the game is paused. All callers that set this flag count as one holder.</summary>
    public bool isSysPause
    {
        get => sysPause.Any;
        set => sysPause.Set(this, value);
    }

    /// <summary>Whether the game is paused for an effect on the screen. All callers that set this flag count as one holder.</summary>
    public bool isEffectPause
    {
        get => effectPause.Any;
        set => effectPause.Set(this, value);
    }

    public void Add(object target, Action method, bool showWarning = false) => _timeScalable.Add(target, method);

    public void AddUnscalable(object target, Action method) => _pausable.Add(target, method);

    public void AddCantPauseLink(object target, Action method) => _unpausable.Add(target, method);

    /// <summary>Marks the owner's actions for removal at the next step.</summary>
    public void Remove(object target)
    {
        _pausable.Remove(target);
        _timeScalable.Remove(target);
        _unpausable.Remove(target);
    }

    public void DelayCall(int delayFrame, Action callback)
    {
        var unit = new OEFDelayCallUnit(delayFrame, callback);
        Add(unit, unit.methodShell);
    }

    public void AddRecycleList(Product product) => _recycledProducts.AddFirst(product, product.RecycleAction);

    public void RecycleProducts()
    {
        // A failure in a callback may have cleared the list; its nodes then have no head.
        for (var node = _recycledProducts.first; node is { head: not null };)
        {
            var next = node.next;
            node.DropAndRecycle();
            node = next;
        }
    }

    /// <summary>One fixed step.</summary>
    public void Update()
    {
        if (RUZUManager.BDBreak("OEF", "beforeUpdate", this, this))
            return;
        // Only a step that was running when the lists were cleared ends early.
        _isCleared = false;
        RunTimeScalable();
        if (!isSysPause && !isEffectPause)
            RunPausable();
        RunWhole(_unpausable);
        RecycleProducts();
        currentNode = null;
        debuggingObject = null;
        currentFrame++;
        RUZUManager.BDBreak("OEF", "afterUpdate", this, this);
    }

    /// <summary>Ends all pauses, whatever holds them.</summary>
    public void EndPauses()
    {
        sysPause.Clear();
        effectPause.Clear();
    }

    /// <summary>Drops every action and recycles every queued product; a step that is running ends early.</summary>
    public void Clear()
    {
        _pausable.Clear();
        _timeScalable.Clear();
        _unpausable.Clear();
        _isCleared = true;
        _recycledProducts.Clear();
    }

    public void Destory()
    {
        Clear();
        _instance = null;
    }

    /// <summary>The owner of the running action, or none.</summary>
    public object? GetCurrentTarget() => currentNode is null
        ? null
        : _timeScalable.OwnerOf(currentNode) ?? _pausable.OwnerOf(currentNode) ?? _unpausable.OwnerOf(currentNode);

    /// <summary>The owners of a class in the time-scalable list, in its order.</summary>
    internal IEnumerable<T> Scalable<T>() where T : class
    {
        for (var node = _timeScalable.First; node is not null; node = node.next)
            if (!node.isReadyToDestroy && node.item?.Target is T owner)
                yield return owner;
    }

    // With several passes, skeletons are evaluated only in the last one.
    private void RunTimeScalable()
    {
        SkeletonClock.IsHeld = true;
        try
        {
            for (var pass = 1; pass < GameSetting.Instance.processSpeed; pass++)
                RunTimeScalablePass();
        }
        finally
        {
            SkeletonClock.IsHeld = false;
        }
        if (GameSetting.Instance.processSpeed >= 1)
            RunTimeScalablePass();
    }

    private void RunTimeScalablePass()
    {
        if (isSysPause || isEffectPause)
            return;
        Pass++;
        Scripts.Tick();
        RunWhole(_timeScalable);
    }

    // The next node is read after the action: what the last action appends still runs in this pass.
    private void RunWhole(OEFLink link)
    {
        var (newest, isNew) = (link.Last, false);
        for (var node = link.First; node is not null && !_isCleared;)
        {
            IsRunningNew = isNew;
            isNew |= node == newest;
            if (node.isReadyToDestroy)
            {
                var next = node.next;
                node.DropAndRecycle();
                node = next;
                continue;
            }
            currentNode = node;
            node.item!();
            node = node.next;
        }
        IsRunningNew = false;
    }

    // The next node is read before the action: what the last action appends runs in the next step.
    private void RunPausable()
    {
        for (var node = _pausable.First; node is not null && !_isCleared;)
        {
            var next = node.next;
            if (node.isReadyToDestroy)
                node.DropAndRecycle();
            else
            {
                currentNode = node;
                node.item!();
            }
            node = next;
        }
    }
}
