using System.Collections;

namespace Plume;

/// <summary>
/// Shows a long list with a few cells: those that leave the viewport are reused for the items that enter it. The cells are the children of
/// "Viewport/Grid"; there must be enough for the lines that fit completely, and for two more.
/// </summary>
public abstract partial class RecyclingGrid : UIBase
{
    /// <summary>The number of lines in the viewport, and its length in the scroll direction.</summary>
    public struct ViewPortInfo
    {
        public int RowNum;
        public int ColumnNum;
        public float WidthOrHeight;
    }

    /// <summary>The length of the content, and by how much it exceeds the viewport.</summary>
    public struct ContentInfo
    {
        public float WidthOrHeight;
        public float OffsetWidthOrHeight;
    }

    /// <summary>Which methods were called since the last fixed step.</summary>
    public sealed class OneFrameFlag
    {
        public bool RefreshElement;
        public bool LocateElement;
        public bool SetDataCount;
    }

    /// <summary>The cell that scripts are generated for.</summary>
    public UIBase? Cell;

    public GridPivot StartCorner = GridPivot.Left;
    public Vector2 Spacing;
    public Vector2 CellSize;
    public GridPadding Padding = new();
    public ScrollDirect ScrollDirect = ScrollDirect.Vertical;
    public List<SceneObject>? Cells;
    public int DataCount;

    /// <summary>Whether a refresh shows the cells one after another.</summary>
    public bool IsSort;

    public OneFrameFlag ThisFrameFlag = new();
    public bool isDreg = true;

    private static readonly Wait NextAppears = Wait.For(0.2f);

    internal List<ScriptTable>? _elements;
    internal CallParamWithTableAndInt? _setElement;

    protected readonly List<UIGridItemIndex> _itemList = [];
    protected readonly Queue<UIGridItemIndex> _unUsedQueue = new();
    protected UIGridItemIndex[] _items = [];
    protected ViewPortInfo _viewPortInfo;
    protected ContentInfo contentInfo;
    protected int ViewFirstRowOrColumn;
    protected float CurrWidthOrHeight;

    private RectLayout? _rectTransform;
    private RectLayout? _viewportRect;
    private SceneObject? _viewportTransform;
    private SceneObject? _gridTransform;
    private ScrollView? _scrollRect;
    private Routine? _appearing;
    private Routine? _locating;
    private bool _lacksCells;

    /// <summary>How often the cells were assigned to items.</summary>
    private int _placements;

    /// <summary>The content's rectangle.</summary>
    public RectLayout RectTransform => _rectTransform ??= GridTransform!.Rect!;

    public SceneObject? GridTransform { get => _gridTransform ??= ViewportTransform?.Find("Grid"); set => _gridTransform = value; }

    public SceneObject? ViewportTransform { get => _viewportTransform ??= Owner.Find("Viewport"); set => _viewportTransform = value; }

    public ScrollView? ScrollRect { get => _scrollRect ??= Owner.Get<ScrollView>(); set => _scrollRect = value; }

    protected RectLayout ViewportRect => _viewportRect ??= ViewportTransform!.Rect!;

    /// <summary>Scrolls from right to left.</summary>
    protected virtual bool IsReversed => false;

    public void SetElement(CallParamWithTableAndInt? fill) => _setElement = Guarded(fill);

    public void SetLuaElements(List<ScriptTable> elements) => _elements = elements;

    public void SetStartCorner(GridPivot type) => StartCorner = type;

    /// <summary>Enlarges one item from the next layout on; −1 for none.</summary>
    public void SetSacleIndex(int index, float scaleRatio) => (_scaleIndex, _scaleRatio) = (index, scaleRatio);

    /// <summary>The cell that shows an item, or null.</summary>
    public SceneObject? GetChildByIndex(int index)
    {
        foreach (var item in _items)
            if (item.Index == index)
                return item.Owner;
        return null;
    }

    /// <summary>Assigns and fills all cells again.</summary>
    public void RefreshAllElement()
    {
        ThisFrameFlag.RefreshElement = true;
        _placements++;
        MoveCellPosition();
        _appearing?.Stop();
        _appearing = null;
        var first = ViewFirstRowOrColumn * Across;
        if (IsSort && IsActiveAndEnabled)
        {
            SortOut();
            _appearing = StartRoutine(Countdown(first));
        }
        else
            _RefreshAllShowElement(first);
    }

    /// <summary>Assigns cells to the items that are visible now.</summary>
    public abstract void CellPositionMove();

    public virtual void FixedUpdate()
    {
        ThisFrameFlag.RefreshElement = false;
        ThisFrameFlag.LocateElement = false;
        ThisFrameFlag.SetDataCount = false;
    }

    public virtual void OnDisable()
    {
        if (!IsSort)
            return;
        foreach (var item in _items)
            item.Owner.SetActive(false);
        StopAllRoutines();
    }

    protected abstract void _RefreshAllShowElement(int first);

    protected override void OnFixedStep() => FixedUpdate();

    protected override void OnDisabled() => OnDisable();

    protected override void OnDestroyed()
    {
        _setElement = null;
        Cells?.Clear();
        Cells = null;
    }

    protected void TakeCells()
    {
        Cells = [.. GridTransform?.Children ?? throw new InvalidDataException($"The grid '{Name}' has no object 'Viewport/Grid'.")];
        _items = new UIGridItemIndex[Cells.Count];
        for (var index = 0; index < _items.Length; index++)
        {
            _items[index] = Cells[index].GetOrAdd<UIGridItemIndex>();
            _items[index].Index = index;
        }
        _itemList.AddRange(_items);
    }

    /// <summary>Fills a cell for each item that isn't shown yet, until the script changes the list: then all cells have been assigned again.</summary>
    protected void CreateItems(int first, int end, ReadOnlySpan<bool> isShown = default)
    {
        var placement = ++_placements;
        // A grid that isn't measured yet has no place for a cell.
        if (Across == 0)
            return;
        for (var index = first; index < end && placement == _placements; index++)
            if (isShown.IsEmpty || !isShown[index - first])
                CreateItem(index);
    }

    /// <summary>Fills the cell that has been unused longest for an item.</summary>
    private void CreateItem(int index)
    {
        if (!_unUsedQueue.TryDequeue(out var item))
        {
            if (!_lacksCells)
                Log.Error($"The grid '{StringUtility.GetCurrTransformCallBackName(Owner, "")}' has {_items.Length} cells, too few to fill its window.");
            _lacksCells = true;
            return;
        }
        item.Index = index;
        item.Owner.LocalPosition = CalDataPos(index / Across, index % Across);
        item.Owner.SetActive(true);
        _itemList.Add(item);
        _setElement?.Invoke(item.element, index + 1);
    }

    protected void Recycle(int place)
    {
        var item = _itemList[place];
        _itemList.RemoveAt(place);
        _unUsedQueue.Enqueue(item);
        item.Index = -1;
        item.Owner.SetActive(false);
    }

    // Brings the list of used cells and the queue of unused ones up to date with the cells' indices.
    protected void SortOut()
    {
        for (var place = _itemList.Count - 1; place >= 0; place--)
            if (_itemList[place].Index >= DataCount)
                Recycle(place);
        for (var count = _unUsedQueue.Count; count > 0; count--)
        {
            var item = _unUsedQueue.Dequeue();
            if (item.Index >= 0 && item.Index < DataCount)
                _itemList.Add(item);
            else
                _unUsedQueue.Enqueue(item);
        }
    }

    protected ScriptTable? TableOf(int place) => _elements is not null && place < _elements.Count ? _elements[place] : _items[place].element;

    private IEnumerator Countdown(int first)
    {
        foreach (var item in _items)
            item.Owner.SetActive(false);
        for (var index = first; index < first + _items.Length && index < DataCount; index++)
        {
            var place = index % _items.Length;
            // The list may have been scrolled meanwhile.
            if (_items[place].Index != index)
                continue;
            _items[place].Owner.SetActive(true);
            _setElement?.Invoke(TableOf(place), index + 1);
            if (IsSort)
                yield return NextAppears;
        }
    }
}
