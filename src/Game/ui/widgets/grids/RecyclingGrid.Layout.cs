namespace Plume;

// The layout of the cells.
public abstract partial class RecyclingGrid
{
    // Sizes that are calculated from the window's may be slightly too small.
    private const float Tolerance = 0.01f;

    private int _scaleIndex = -1;
    private float _scaleRatio = 1.2f;

    /// <summary>The grid's size as it was last measured, or set by the grid itself.</summary>
    private Vector2 _size;

    /// <summary>The number of cells in a line.</summary>
    protected int Across => ScrollDirect switch { ScrollDirect.Horizontal => _viewPortInfo.RowNum, ScrollDirect.Vertical => _viewPortInfo.ColumnNum, _ => 0 };

    /// <summary>The first line after the visible ones.</summary>
    protected int EndRowOrColumn => ScrollDirect switch
    {
        ScrollDirect.Horizontal => ViewFirstRowOrColumn + _viewPortInfo.ColumnNum + 1,
        ScrollDirect.Vertical => ViewFirstRowOrColumn + _viewPortInfo.RowNum + 1,
        _ => 0,
    };

    /// <summary>Whether <see cref="MoveCellPosition"/> sets positions relative to the anchors, not to the content's pivot.</summary>
    protected virtual bool PlacesByAnchors => StartCorner == GridPivot.Right;

    private bool IsShortLine => StartCorner == GridPivot.Center && DataCount < Across;

    private Vector2 Pitch => CellSize + Spacing;

    /// <summary>Whether something else has changed the grid's size since, such as another shape of the window.</summary>
    private bool IsReshaped => Across > 0 && Rect!.Size != _size;

    protected override void OnAfterFrame()
    {
        if (!IsReshaped)
            return;
        LayOut();
        CellPositionMove();
    }

    protected void CalculateViewPortInfo()
    {
        var window = ViewportRect;
        var rows = WholeCells(window.Height - Padding.top - Padding.bottom, CellSize.y, Pitch.y);
        var columns = WholeCells(window.Width - Padding.left - Padding.right, CellSize.x, Pitch.x);
        _viewPortInfo = ScrollDirect switch
        {
            ScrollDirect.Vertical => new() { RowNum = rows + 1, ColumnNum = columns, WidthOrHeight = window.Height },
            ScrollDirect.Horizontal => new() { RowNum = rows, ColumnNum = columns + 1, WidthOrHeight = window.Width },
            _ => _viewPortInfo,
        };
        _size = Rect!.Size;
        CurrWidthOrHeight = ScrollDirect switch { ScrollDirect.Vertical => _size.y, ScrollDirect.Horizontal => _size.x, _ => CurrWidthOrHeight };
    }

    /// <summary>Adapts the content to the number of items, and to the grid's size if that was changed.</summary>
    protected void LayOut(bool keepsOwn = false)
    {
        if (IsReshaped)
            CalculateViewPortInfo();
        SetContentWidthOrHeight(keepsOwn);
        StayInside();
        InitCorner();
    }

    /// <summary>Adapts the content's length to the number of lines; if the grid is centred, its own length, too.</summary>
    protected void SetContentWidthOrHeight(bool keepsOwn = false)
    {
        if (Across == 0)
            return;
        var lines = (DataCount + Across - 1) / Across;
        var isVertical = ScrollDirect == ScrollDirect.Vertical;
        var length = isVertical
            ? CellSize.y * lines + Spacing.y * (lines - 1) + Padding.top + Padding.bottom
            : CellSize.x * lines + Spacing.x * (lines - 1) + Padding.left + Padding.right;
        contentInfo = new() { WidthOrHeight = length, OffsetWidthOrHeight = length - _viewPortInfo.WidthOrHeight };
        SetLength(RectTransform, length);
        if (StartCorner == GridPivot.Center)
            SetLength(Rect!, length);
        else if (!keepsOwn)
            SetLength(Rect!, CurrWidthOrHeight);
        _size = Rect!.Size;
    }

    protected void InitCorner()
    {
        foreach (var item in _items)
            SetPivot(item);
    }

    /// <summary>Assigns all cells to items, from the first visible line on.</summary>
    protected void MoveCellPosition()
    {
        var first = ViewFirstRowOrColumn * Across;
        for (var index = first; index < first + _items.Length; index++)
        {
            var item = _items[index % _items.Length];
            item.Index = index;
            if (Across == 0)
                continue;
            SetPivot(item);
            var place = CalDataPos(index / Across, index % Across);
            if (PlacesByAnchors)
                item.Owner.Rect!.AnchoredPosition = new(place.x, place.y);
            else if (StartCorner != GridPivot.None)
                item.Owner.LocalPosition = place;
        }
    }

    /// <summary>The position of an item, by its line and its index in the line.</summary>
    protected Vector3 CalDataPos(int dataRow, int dataColumn)
    {
        var pitch = Pitch;
        if (StartCorner == GridPivot.None)
            return default;
        if (IsShortLine)
        {
            var before = (DataCount - 1) / 2 + (DataCount % 2 == 0 ? 0.5f : 0);
            return new(RectTransform.Width / 2 + pitch.x * (dataColumn - before), -Padding.top, 0);
        }
        var isRight = StartCorner == GridPivot.Right;
        var (x, y) = (isRight ? -Padding.right : Padding.left, -Padding.top);
        var grown = Grown(dataRow * Across + dataColumn);
        var inLine = dataColumn > 0 ? grown : default;
        return ScrollDirect switch
        {
            ScrollDirect.Vertical => new(x + (isRight ? -pitch.x : pitch.x) * dataColumn + inLine.x, y - pitch.y * dataRow - grown.y, 0),
            ScrollDirect.Horizontal => new(x + (isRight && IsReversed ? -pitch.x : pitch.x) * dataRow + grown.x, y - pitch.y * dataColumn - inLine.y, 0),
            _ => new(x, y, 0),
        };
    }

    /// <summary>How far the enlarged item displaces another one, or itself.</summary>
    private Vector2 Grown(int index) => _scaleIndex == -1 || index < _scaleIndex
        ? default
        : CellSize * ((_scaleRatio - 1) * (index == _scaleIndex ? 0.5f : 1));

    private void SetPivot(UIGridItemIndex item)
    {
        var rect = item.Owner.Rect!;
        var x = StartCorner switch { GridPivot.None => rect.Pivot.x, GridPivot.Right => 1, _ when IsShortLine => 0.5f, _ => 0 };
        if (MathF.Abs(rect.Pivot.x - x) > (x == 0 ? 0 : 0.01f))
            rect.Pivot = new(x, 1);
    }

    private void SetLength(RectLayout rect, float length)
    {
        if (ScrollDirect == ScrollDirect.Vertical)
            rect.Height = length;
        else
            rect.Width = length;
    }

    private static int WholeCells(float room, float size, float pitch) => pitch <= 0 ? 1 : Math.Max(1, (int)((room - size + Tolerance) / pitch) + 1);
}
