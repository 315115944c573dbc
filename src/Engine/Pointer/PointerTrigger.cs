namespace Engine;

/// <summary>Lets other code add handlers for the pointer events of its object.</summary>
public sealed class PointerTrigger : Component, IPointerTarget
{
    private readonly Action<PointerState>?[] _actions = new Action<PointerState>?[Enum.GetValues<PointerKind>().Length];

    public void Add(PointerKind kind, Action<PointerState> action) => _actions[(int)kind] += action;

    public bool Takes(PointerKind kind) => _actions[(int)kind] is not null;

    public void OnPointer(PointerKind kind, PointerState pointer) => Guard.Run(_actions[(int)kind], pointer);
}
