using Plume;

/// <summary>A pager: after a drag it snaps to the nearest page; the other pages are smaller and more transparent.</summary>
public partial class PageController : GridController
{
    private const float SnapReverseSpeed = 600;

    /// <summary>Blocks the pointer while the pager snaps to a page.</summary>
    public CanvasGroup? CanvasGroup;

    public bool isSnap;

    /// <summary>The index of the present page, from 0.</summary>
    public int Index;

    /// <summary>A page's scale by its distance from the present page, relative to the viewport's size.</summary>
    public Curve scaleCurve = new(new CurveKey(0, 1, 0, 0), new CurveKey(1, 0.8f, 0, 0));

    /// <summary>A page's alpha by its distance from the present page, in pages.</summary>
    public Curve alphaCurve = new(new CurveKey(-1, 0.5f, 0, 0), new CurveKey(0, 1, 0, 0), new CurveKey(1, 0, 0, 0));

    protected SnapState _snapState;
    private Action<float>? _pageDragEvent;
    private Action<float>? _pageDragBeginEvent;
    private Action<int>? _pageDragCompleteEvent;
    private bool _isScroll;

    /// <summary>The scroll distance of the last page.</summary>
    private float _wayToLast;

    private float _snapTarget;

    /// <summary>The distance from one page to the next.</summary>
    private float Step => IsVertical ? CellSize.y + Spacing.y : CellSize.x + Spacing.x;

    private bool IsVertical => ScrollDirect == ScrollDirect.Vertical;

    /// <summary>The present scroll distance.</summary>
    private float Way => IsVertical ? RectTransform.AnchoredPosition.y : -RectTransform.AnchoredPosition.x;

    public void SetPageDragEvent(Action<float>? callback) => _pageDragEvent = callback;

    public void SetPageDragBeginEvent(Action<float>? callback) => _pageDragBeginEvent = callback;

    public void SetPageDragCompleteEvent(Action<int>? callback) => _pageDragCompleteEvent = callback;

    /// <summary>Sets the number of pages; they are filled by a refresh.</summary>
    public override void SetDataCount(int dataCount)
    {
        ThisFrameFlag.SetDataCount = true;
        if (dataCount == DataCount)
            return;
        DataCount = dataCount;
        SetContentWidthOrHeight();
        _wayToLast = MathF.Max(0, Step * (dataCount - 1) + (IsVertical ? 0 : 2 * Padding.left));
        // The content is extended, so that the last page can also scroll to the viewport's start.
        if (IsVertical)
            RectTransform.Height += ViewportRect.Height - Step;
        else if (ScrollDirect == ScrollDirect.Horizontal)
            RectTransform.Width += ViewportRect.Width - Step + Spacing.x;
        UpdateScale();
    }

    /// <summary>Scrolls smoothly to a page.</summary>
    public void LocatElement(int index)
    {
        if (!ThisFrameFlag.LocateElement && IsPage(index))
            Approach(PlaceAt(Step * index));
    }

    /// <summary>Jumps to a page and runs the script's callback for the end of a drag.</summary>
    public void LocatElementImmediate(int index)
    {
        if (!IsPage(index))
            return;
        Index = index;
        JumpTo(Step * index);
        UpdateScale();
        _pageDragCompleteEvent?.Invoke(index);
    }

    public override void HandleScrollEvent(Vector2 value)
    {
        base.HandleScrollEvent(value);
        UpdateScale();
    }

    /// <summary>Updates the scale and alpha of all pages.</summary>
    public virtual void UpdateScale()
    {
        if (ScrollDirect == ScrollDirect.None)
            return;
        var window = IsVertical ? ViewportRect.Height : ViewportRect.Width;
        var way = MathF.Abs(Way) + (IsVertical ? Padding.top : Padding.left);
        foreach (var item in _items)
        {
            var cell = item.Owner;
            if (!cell.ActiveSelf || cell.ChildCount == 0)
                continue;
            // The distance of a page ahead is positive on the x axis and negative on the y axis.
            var distance = IsVertical ? way + cell.LocalPosition.y : cell.LocalPosition.x - way;
            var page = cell.Children[0];
            var scale = scaleCurve.At(MathF.Abs(distance) / window);
            page.LocalScale = new(scale, scale, 1);
            MoveLayers(page, distance);
            page.GetOrAdd<CanvasGroup>().Alpha = alphaCurve.At(distance / Step);
        }
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        Index = 0;
        if (ScrollRect is not { } view)
            return;
        view.Dragged += OnDragged;
        // The mouse wheel could stop between two pages.
        if (isSnap)
            view.WheelStep = 0;
    }

    /// <summary>Moves the layers of a page according to its distance.</summary>
    protected virtual void MoveLayers(SceneObject page, float distance) { }

    private bool IsPage(int index)
    {
        if (index >= 0 && index < DataCount)
            return true;
        Log.Warning($"'{root?.Name}' asks '{Name}' for page {index} of {DataCount}.");
        return false;
    }
}
