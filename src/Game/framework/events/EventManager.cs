/// <summary>The event bus between parts of the game that don't know each other. Each event has one type of listener.</summary>
public class EventManager : ManagerBase
{
    /// <summary>All listeners of an event, in order of subscription.</summary>
    public Dictionary<Enum_Event, Delegate?> MyEvent = null!;

    public override void Init()
    {
        base.Init();
        MyEvent = [];
    }

    public override void Clear()
    {
        MyEvent.Clear();
        base.Clear();
    }

    /// <summary>Whether the event has listeners.</summary>
    public bool HasListeners(Enum_Event eventType) => MyEvent.ContainsKey(eventType);

    public void AddListener(Enum_Event eventType, Action? action) => Add(eventType, action);

    public void AddListener<T>(Enum_Event eventType, Action<T>? action) => Add(eventType, action);

    public void AddListener<T, W>(Enum_Event eventType, Action<T, W>? action) => Add(eventType, action);

    public void AddListener<T, W, E>(Enum_Event eventType, Action<T, W, E>? action) => Add(eventType, action);

    public void AddListener<T, W, E, Q>(Enum_Event eventType, Action<T, W, E, Q>? action) => Add(eventType, action);

    public void RemoveListener(Enum_Event eventType, Action action) => Remove(eventType, action);

    public void RemoveListener<T>(Enum_Event eventType, Action<T> action) => Remove(eventType, action);

    public void RemoveListener<T, W>(Enum_Event eventType, Action<T, W> action) => Remove(eventType, action);

    public void RemoveListener<T, W, E>(Enum_Event eventType, Action<T, W, E> action) => Remove(eventType, action);

    public void RemoveListener<T, W, E, Q>(Enum_Event eventType, Action<T, W, E, Q> action) => Remove(eventType, action);

    /// <summary>Removes all listeners that are methods of the given object, if there are any. Recycling a product does this for it.</summary>
    internal void RemoveListenersOf(object owner)
    {
        foreach (var (heard, listeners) in MyEvent)
            foreach (var listener in Delegate.EnumerateInvocationList(listeners))
                if (listener.Target == owner)
                    Remove(heard, listener);
    }

    public void Broadcast(Enum_Event eventType)
    {
        foreach (var listener in ListenersTo<Action>(eventType))
            if (IsThere(listener))
                listener();
    }

    public void Broadcast<T>(Enum_Event eventType, T arg)
    {
        if (RUZUManager.HasBDID(alias) && RUZUManager.BDBreak(alias, "beforeBroadcast", this, new object?[] { eventType, arg }))
            return;
        foreach (var listener in ListenersTo<Action<T>>(eventType))
            if (IsThere(listener))
                listener(arg);
    }

    public void Broadcast<T, W>(Enum_Event eventType, T arg, W arg2)
    {
        foreach (var listener in ListenersTo<Action<T, W>>(eventType))
            if (IsThere(listener))
                listener(arg, arg2);
    }

    public void Broadcast<T, W, E>(Enum_Event eventType, T arg, W arg2, E arg3)
    {
        foreach (var listener in ListenersTo<Action<T, W, E>>(eventType))
            if (IsThere(listener))
                listener(arg, arg2, arg3);
    }

    public void Broadcast<T, W, E, Q>(Enum_Event eventType, T arg, W arg2, E arg3, Q arg4)
    {
        foreach (var listener in ListenersTo<Action<T, W, E, Q>>(eventType))
            if (IsThere(listener))
                listener(arg, arg2, arg3, arg4);
    }

    public void AddOnSecondEvent(Action action) => AddListener(Enum_Event.OnPerSecond, action);

    public void RemoveOnSecondEvent(Action action) => RemoveListener(Enum_Event.OnPerSecond, action);

    public void AddOpenPanelEvent(Action<string> action) => AddListener(Enum_Event.OpenPanel, action);

    public void RemoveOpenPanelEvent(Action<string> action) => RemoveListener(Enum_Event.OpenPanel, action);

    /// <summary>Refuses a listener of another type than the event already has.</summary>
    public void OnListenerAdding(Enum_Event eventType, Delegate? action)
    {
        if (!MyEvent.TryGetValue(eventType, out var listeners))
            MyEvent.Add(eventType, null);
        else if (listeners is not null && action is not null && listeners.GetType() != action.GetType())
            throw new InvalidOperationException(
                $"尝试为事件{eventType}添加不同类型的委托，当前事件所对应的委托是{listeners.GetType()}，要添加的委托类型为{action.GetType()}");
    }

    /// <summary>Refuses to remove a listener from an event that has none, or only those of another type.</summary>
    public void OnListenerRemoving(Enum_Event eventType, Delegate action)
    {
        if (!MyEvent.TryGetValue(eventType, out var listeners))
            throw new InvalidOperationException($"移除监听错误：没有事件码{eventType}");
        if (listeners is null)
            throw new InvalidOperationException($"移除监听错误：事件{eventType}没有对应的委托");
        if (listeners.GetType() != action.GetType())
            throw new InvalidOperationException(
                $"移除监听错误：尝试为事件{eventType}移除不同类型的委托，当前委托类型为{listeners.GetType()}，要移除的委托类型为{action.GetType()}");
    }

    private Delegate.InvocationListEnumerator<T> ListenersTo<T>(Enum_Event eventType) where T : Delegate =>
        Delegate.EnumerateInvocationList(MyEvent.TryGetValue(eventType, out var listeners) ? As<T>(eventType, listeners) : null);

    // A listener removed during a broadcast still gets the event, unless it belongs to a product that was recycled meanwhile.
    private static bool IsThere(Delegate listener) => listener.Target is not Product { isRecycled: true };

    // A listener's parameter may be a base class of what is broadcast; value types must match.
    private static T As<T>(Enum_Event eventType, Delegate? listeners) where T : Delegate =>
        listeners as T ?? throw new InvalidOperationException($"广播事件错误：事件{eventType}对应委托具有不同的类型");

    private void Add(Enum_Event eventType, Delegate? action)
    {
        OnListenerAdding(eventType, action);
        MyEvent[eventType] = Delegate.Combine(MyEvent[eventType], action);
        if (action?.Target is Product product)
            product.ListensTo = this;
    }

    private void Remove(Enum_Event eventType, Delegate action)
    {
        OnListenerRemoving(eventType, action);
        MyEvent[eventType] = Delegate.Remove(MyEvent[eventType], action);
        OnListenerRemoved(eventType);
    }

    private void OnListenerRemoved(Enum_Event eventType)
    {
        if (MyEvent[eventType] is null)
            MyEvent.Remove(eventType);
    }
}
