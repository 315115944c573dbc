using Plume;

/// <summary>Shows one item at a time: after a drag the nearest page comes to rest, and the others stand smaller and paler beside it.</summary>
public partial class PageController : GridController
{
    private const float SnapReverseSpeed = 600;

    /// <summary>Blocks the pointer while the pages come to rest.</summary>
    public CanvasGroup? CanvasGroup;

    public bool isSnap;

    /// <summary>The present page, from 0.</summary>
    public int Index;

    /// <summary>A page's size by its distance from the middle, in windows.</summary>
    public Curve scaleCurve = new(new CurveKey(0, 1, 0, 0), new CurveKey(1, 0.8f, 0, 0));

    /// <summary>How much of a page shows, by its place before or behind the present one.</summary>
    public Curve alphaCurve = new(new CurveKey(-1, 0.5f, 0, 0), new CurveKey(0, 1, 0, 0), new CurveKey(1, 0, 0, 0));

    protected SnapState _snapState;
    private Action<float>? _pageDragEvent;
    private Action<float>? _pageDragBeginEvent;
    private Action<int>? _pageDragCompleteEvent;
    private bool _isScroll;

    /// <summary>How far the content goes to the last page.</summary>
    private float _downMaxValue;

    private float _snapTarget;

    /// <summary>From one page to the next.</summary>
    private float Step => IsVertical ? CellSize.y + Spacing.y : CellSize.x + Spacing.x;

    private bool IsVertical => ScrollDirect == ScrollDirect.Vertical;

    /// <summary>How far the content has gone from its start.</summary>
    private float Way => IsVertical ? RectTransform.AnchoredPosition.y : -RectTransform.AnchoredPosition.x;

    public void SetPageDragEvent(Action<float>? func) => _pageDragEvent = func;

    public void SetPageDragBeginEvent(Action<float>? func) => _pageDragBeginEvent = func;

    public void SetPageDragCompleteEvent(Action<int>? func) => _pageDragCompleteEvent = func;

    /// <summary>Says how many pages there are; a refresh then fills them.</summary>
    public override void SetDataCount(int dataCount)
    {
        ThisFrameFlag.SetDataCount = true;
        if (dataCount == DataCount)
            return;
        DataCount = dataCount;
        SetContentWidthOrHeight();
        _downMaxValue = MathF.Max(0, Step * (dataCount - 1) + (IsVertical ? 0 : 2 * Padding.left));
        // The last page, too, can come to the window's start.
        if (IsVertical)
            RectTransform.Height += ViewportRect.Height - Step;
        else if (ScrollDirect == ScrollDirect.Horizontal)
            RectTransform.Width += ViewportRect.Width - Step + Spacing.x;
        UpdateScale();
    }

    /// <summary>Goes softly to a page.</summary>
    public void LocatElement(int idx)
    {
        if (!ThisFrameFlag.LocateElement && IsPage(idx))
            Approach(PlaceAt(Step * idx));
    }

    /// <summary>Jumps to a page and tells the script that it has come.</summary>
    public void LocatElementImmediate(int idx)
    {
        if (!IsPage(idx))
            return;
        Index = idx;
        JumpTo(Step * idx);
        UpdateScale();
        _pageDragCompleteEvent?.Invoke(idx);
    }

    public override void HandleScrollEvent(Vector2 value)
    {
        base.HandleScrollEvent(value);
        UpdateScale();
    }

    /// <summary>Gives every page the size and strength that its distance asks for.</summary>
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
            // Ahead is positive across and negative down, as the two axes count.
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
        // Between two pages is no place to stop at.
        if (isSnap)
            view.WheelStep = 0;
    }

    /// <summary>Moves what lies inside a page with its distance.</summary>
    protected virtual void MoveLayers(SceneObject page, float distance) { }

    private bool IsPage(int index)
    {
        if (index >= 0 && index < DataCount)
            return true;
        Log.Warning($"'{root?.Name}' asks '{Name}' for page {index} of {DataCount}.");
        return false;
    }
}
