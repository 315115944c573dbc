namespace as3.flash.events;

/// <summary>Calls its listeners for each event, in the order in which they were added.</summary>
public class EventDispatcher : AirObject, IEventDispatcher
{
    private static readonly Event SharedEvent = new();

    // Each change replaces a list, so that one that is being read stays as it is.
    private readonly Dictionary<string, Listener[]> _listeners = [];
    private int _added;

    /// <summary>Adds a listener unless it is already there; all dispatchers share one list for enter-frame listeners.</summary>
    public virtual void addEventListener(string type, MethodClosure listener, bool useCapture = false, int priority = 0, bool useWeakReference = false)
    {
        if (type == Event.ENTER_FRAME)
        {
            (FlashCore.enterFrameEventChain ??= new()).add(listener, this);
            return;
        }
        var known = Known(type);
        if (!known.Any(one => MethodClosure.equals(one.Function, listener)))
            _listeners[type] = [.. known, new(listener, _added++)];
    }

    public virtual void removeEventListener(string type, MethodClosure listener, bool useCapture = false)
    {
        if (type == Event.ENTER_FRAME)
        {
            FlashCore.enterFrameEventChain?.remove(listener, this);
            return;
        }
        _listeners[type] = [.. Known(type).Where(one => !MethodClosure.equals(one.Function, listener))];
    }

    public virtual void removeEventListeners(string? type)
    {
        if (string.IsNullOrEmpty(type))
            _listeners.Clear();
        else
            _listeners.Remove(type);
    }

    public void dispatchEvent(Event e)
    {
        // A listener may dispatch the same event object with another type.
        var type = e.type ?? "";
        if (Known(type) is not [var listener, ..])
            return;
        e.currentTarget = e.target = this;
        // Listeners that remove and add themselves are called once more, not for ever.
        var (old, end) = (_added, int.MaxValue);
        while (listener is not null && listener.Order < end)
        {
            if (listener.Order >= old && end == int.MaxValue)
                end = _added;
            // What the last one adds waits for the next event.
            var isLast = Next(type, listener) is null;
            listener.Function.call(null, [e]);
            listener = isLast || e.stopFlag ? null : Next(type, listener);
        }
    }

    public void dispatchEvent(string type)
    {
        SharedEvent.type = type;
        SharedEvent.stopFlag = false;
        dispatchEvent(SharedEvent);
    }

    bool IEventDispatcher.dispatchEvent(Event e) => throw new NotImplementedException();

    public virtual bool hasEventListener(string type) => throw new NotImplementedException();

    public virtual bool willTrigger(string type) => throw new NotImplementedException();

    private protected bool HasListeners(string type) => Known(type).Length > 0;

    private Listener[] Known(string type) => _listeners.GetValueOrDefault(type, []);

    // Searched anew after each call, which may have added and removed any of them.
    private Listener? Next(string type, Listener called) => Known(type).FirstOrDefault(one => one.Order > called.Order);

    private sealed record Listener(MethodClosure Function, int Order);
}
