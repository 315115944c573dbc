namespace Engine;

/// <summary>A component that answers the pointer. An event goes to the first component that takes its kind, from the object under the pointer upwards.</summary>
public interface IPointerTarget
{
    bool Takes(PointerKind kind);

    void OnPointer(PointerKind kind, PointerState pointer);
}
