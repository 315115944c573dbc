namespace Adv;

/// <summary>A button with separate events for press and release.</summary>
public class HoldButton : Component, IPointerTarget
{
    public event Action? PointDown;
    public event Action? PointUp;

    public bool Takes(PointerKind kind) => kind is PointerKind.Down or PointerKind.Up;

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Down)
            OnPointerDown(pointer);
        else if (kind == PointerKind.Up)
            OnPointerUp(pointer);
    }

    public void OnPointerDown(PointerState pointer) => PointDown?.Invoke();

    public void OnPointerUp(PointerState pointer) => PointUp?.Invoke();
}
