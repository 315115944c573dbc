namespace as3.flash.events;

/// <summary>Calls its listeners for each event, in the order in which they were added.</summary>
public class EventDispatcher : AirObject, IEventDispatcher
{
    private static readonly Event SharedEvent = new();

    // The linked lists of listeners, by event type.
    private readonly Dictionary<string, Listener> _listeners = [];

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
            _listeners[type] = new(listener);
            return;
        }
        while (!MethodClosure.equals(known.Function, listener))
        {
            if (known.Next is null)
            {
                known.Next = new(listener);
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
            known.Removed = true;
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
        string[] types = string.IsNullOrEmpty(type) ? [.. _listeners.Keys] : [type];
        foreach (var each in types)
            for (_listeners.Remove(each, out var known); known is not null; known = known.Next)
                known.Removed = true;
    }

    public void dispatchEvent(Event e)
    {
        if (!_listeners.TryGetValue(e.type!, out var listener))
            return;
        e.currentTarget = e.target = this;
        while (listener is not null)
        {
            // Read before the call. Listeners that are removed meanwhile are skipped; they still refer to the next one.
            var next = listener.Next;
            listener.Function.call(null, [e]);
            if (e.stopFlag)
                return;
            while (next is { Removed: true })
                next = next.Next;
            listener = next;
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

    private sealed class Listener(MethodClosure function)
    {
        public readonly MethodClosure Function = function;
        public Listener? Next;
        public bool Removed;
    }
}
