namespace Plume;

/// <summary>An area ("Drag") that tells the panel's script where it is dragged.</summary>
public class UIDrag : UIBase
{
    private DragGraphicExtension? _drag;

    public string OnBeginDrag => StringUtility.GetCurrTransformCallBackName(Owner, "BeginDrag");
    public string OnEndDrag => StringUtility.GetCurrTransformCallBackName(Owner, "EndDrag");
    public string OnDrag => StringUtility.GetCurrTransformCallBackName(Owner, "OnDrag");

    public void SetDragEvent(Action<string, Vector3>? beginDrag, Action<string, Vector3>? endDrag, Action<string, Vector3>? onDrag)
    {
        Init();
        if (_drag is not null)
            (_drag._beginDrag, _drag._endDrag, _drag._onDrag) = (Guarded(beginDrag), Guarded(endDrag), Guarded(onDrag));
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _drag = Owner.Get<DragGraphicExtension>();
    }

    public override void Clear()
    {
        base.Clear();
        _drag = null;
    }
}
