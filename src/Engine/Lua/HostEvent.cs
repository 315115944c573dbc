using System.Reflection;

namespace Engine;

/// <summary>An event of an object, to which scripts can add and remove functions.</summary>
public sealed class HostEvent
{
    private readonly object? _target;
    private readonly EventInfo _happening;

    internal HostEvent(object? target, EventInfo happening)
    {
        _target = target;
        _happening = happening;
    }

    public void Add(ScriptFunction function) => _happening.AddEventHandler(_target, function.Shared.To(_happening.EventHandlerType!));

    public void Remove(ScriptFunction function) => _happening.RemoveEventHandler(_target, function.Shared.To(_happening.EventHandlerType!));
}
