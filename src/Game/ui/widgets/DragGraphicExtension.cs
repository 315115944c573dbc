namespace Plume;

/// <summary>An invisible area that reports drags; while the pointer is over no object, it reports only their end.</summary>
public class DragGraphicExtension : Graphic, IPointerTarget
{
    private const string Text = "test";

    internal Action<string, Vector3>? _beginDrag;
    internal Action<string, Vector3>? _endDrag;
    internal Action<string, Vector3>? _onDrag;

    public bool Takes(PointerKind kind) => kind is PointerKind.BeginDrag or PointerKind.Drag or PointerKind.EndDrag;

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        var callback = kind switch { PointerKind.BeginDrag => _beginDrag, PointerKind.Drag => _onDrag, _ => _endDrag };
        if (kind == PointerKind.EndDrag || pointer.Hit is not null)
            callback?.Invoke(Text, pointer.Position);
    }

    protected override void Paint(CanvasPen pen) { }
}
