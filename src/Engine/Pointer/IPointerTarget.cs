namespace Engine;

/// <summary>A component that answers the pointer. An event goes to the nearest object, from the one that was met upwards, that takes its kind.</summary>
public interface IPointerTarget
{
    bool Takes(PointerKind kind);

    void OnPointer(PointerKind kind, PointerState pointer);
}
