namespace as3.flash.events;

/// <summary>An object that raises events for listeners.</summary>
public interface IEventDispatcher
{
    void addEventListener(string type, MethodClosure listener, bool useCapture = false, int priority = 0, bool useWeakReference = false);
    bool dispatchEvent(Event e);
    bool hasEventListener(string type);
    void removeEventListener(string type, MethodClosure listener, bool useCapture = false);
    bool willTrigger(string type);
}
