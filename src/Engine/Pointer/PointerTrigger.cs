namespace Engine;

/// <summary>Runs actions that were added from outside when the pointer does something with its object.</summary>
public sealed class PointerTrigger : Component, IPointerTarget
{
    private readonly Action<PointerState>?[] actions = new Action<PointerState>?[Enum.GetValues<PointerKind>().Length];

    public void Add(PointerKind kind, Action<PointerState> action) => actions[(int)kind] += action;

    public void Remove(PointerKind kind, Action<PointerState> action) => actions[(int)kind] -= action;

    public void Clear() => Array.Clear(actions);

    public bool Takes(PointerKind kind) => actions[(int)kind] is not null;

    public void OnPointer(PointerKind kind, PointerState pointer) => Guard.Run(actions[(int)kind], pointer);
}
