namespace Engine;

/// <summary>A component that handles pointer events. An event goes to the first component that accepts its kind, from the object under the pointer upwards.</summary>
public interface IPointerTarget
{
    bool Takes(PointerKind kind);

    void OnPointer(PointerKind kind, PointerState pointer);
}
