namespace as3.flash.events;

/// <summary>Calls its listeners for each event, in the order in which they were added.</summary>
public class EventDispatcher : AirObject, IEventDispatcher
{
    private static readonly Event SharedEvent = new();

    // The linked lists of listeners, by event type.
    private readonly Dictionary<string, Listener> _listeners = [];
    private int _added;

    /// <summary>Adds a listener unless it is already there; all dispatchers share one list for enter-frame listeners.</summary>
    public virtual void addEventListener(string type, MethodClosure listener, bool useCapture = false, int priority = 0, bool useWeakReference = false)
    {
        if (type == Event.ENTER_FRAME)
        {
            (FlashCore.enterFrameEventChain ??= new()).add(listener, this);
            return;
        }
        if (!_listeners.TryGetValue(type, out var known))
        {
            _listeners[type] = new(listener, _added++);
            return;
        }
        while (!MethodClosure.equals(known.Function, listener))
        {
            if (known.Next is null)
            {
                known.Next = new(listener, _added++);
                return;
            }
            known = known.Next;
        }
    }

    public virtual void removeEventListener(string type, MethodClosure listener, bool useCapture = false)
    {
        if (type == Event.ENTER_FRAME)
        {
            FlashCore.enterFrameEventChain?.remove(listener, this);
            return;
        }
        Listener? before = null;
        for (var known = _listeners.GetValueOrDefault(type); known is not null; before = known, known = known.Next)
        {
            if (!MethodClosure.equals(known.Function, listener))
                continue;
            if (before is not null)
                before.Next = known.Next;
            else if (known.Next is not null)
                _listeners[type] = known.Next;
            else
                _listeners.Remove(type);
            return;
        }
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
        if (!_listeners.TryGetValue(type, out var listener))
            return;
        e.currentTarget = e.target = this;
        // Listeners that remove and add themselves are called once more, not for ever.
        var (old, end) = (_added, int.MaxValue);
        while (listener is not null && listener.Order < end)
        {
            if (listener.Order >= old && end == int.MaxValue)
                end = _added;
            // What the last one adds waits for the next event.
            var isLast = listener.Next is null;
            listener.Function.call(null, [e]);
            listener = isLast || e.stopFlag ? null : After(listener, type);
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

    private protected bool HasListeners(string type) => _listeners.ContainsKey(type);

    // Searched anew after each call, which may have added and removed any of them.
    private Listener? After(Listener called, string type)
    {
        var listener = _listeners.GetValueOrDefault(type);
        while (listener is not null && listener.Order <= called.Order)
            listener = listener.Next;
        return listener;
    }

    private sealed class Listener(MethodClosure function, int order)
    {
        public readonly MethodClosure Function = function;
        public readonly int Order = order;
        public Listener? Next;
    }
}
