using System.Reflection;

namespace Engine;

/// <summary>An event of an object as scripts see it: they add and remove functions.</summary>
public sealed class HostEvent
{
    private readonly object? target;
    private readonly EventInfo happening;

    internal HostEvent(object? target, EventInfo happening)
    {
        this.target = target;
        this.happening = happening;
    }

    public void Add(ScriptFunction function) => happening.AddEventHandler(target, function.Shared.To(happening.EventHandlerType!));

    public void Remove(ScriptFunction function) => happening.RemoveEventHandler(target, function.Shared.To(happening.EventHandlerType!));
}
