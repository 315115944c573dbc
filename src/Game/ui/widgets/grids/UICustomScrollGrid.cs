namespace Plume;

/// <summary>A list ("CustomScrollGrid") whose cells the script places itself whenever it scrolls.</summary>
public class UICustomScrollGrid : UIBase, IGridWidget
{
    /// <summary>The cell that scripts are generated for.</summary>
    public UIBase? Cell;

    public ScrollDirect ScrollDirect = ScrollDirect.Vertical;
    public Vector2 Spacing = new(10, 10);
    public Vector2 CellSize = new(100, 100);

    /// <summary>The window's size along the list, how many cells it needs, and how far the list has scrolled.</summary>
    public float viewportWidth;
    public float viewportHeight;
    public int viewportCount;
    public float currentPosXOrY;

    internal Action? _setElement;
    private ScrollView? _scrollRect;
    private RectLayout? _gridRectTransform;

    public string CallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetGrid");

    public ScrollView? scrollRect { get { Init(); return _scrollRect; } }

    public RectLayout? GridRectTransform { get => _gridRectTransform ??= Owner.Find("Viewport/Grid")?.Rect; set => _gridRectTransform = value; }

    Component IGridWidget.Grid => this;
    SceneObject IGridWidget.CellParent => GridRectTransform?.Owner ?? throw new InvalidDataException($"The list '{Name}' has no object 'Viewport/Grid'.");
    bool IGridWidget.IsRecycling => false;

    void IGridWidget.TakeElements(List<ScriptTable> elements) => SetLuaElements(elements);

    public void SetLuaGrid(Action? callback) => _setElement = Guarded(callback);

    /// <summary>Does nothing: the script itself fills the cells that it places.</summary>
    public void SetLuaElements(List<ScriptTable> elements) { }

    /// <summary>Sets the content's length.</summary>
    public void UpdateGridWidthOrHeight(float value)
    {
        if (ScrollDirect != ScrollDirect.None && GridRectTransform is { } grid)
            grid.SizeDelta = ScrollDirect == ScrollDirect.Vertical ? new(0, value) : new(value, 0);
    }

    public override void Clear()
    {
        base.Clear();
        if (Alive(_scrollRect))
            _scrollRect.Moved -= OnMoved;
        _setElement = null;
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _scrollRect = Owner.Get<ScrollView>();
        if (_scrollRect is not null)
            _scrollRect.Moved += OnMoved;
        if (Owner.Find("Viewport")?.Rect is not { } window)
            return;
        if (ScrollDirect == ScrollDirect.Vertical)
        {
            viewportHeight = window.Height;
            viewportCount = (int)MathF.Floor(viewportHeight / (CellSize.y + Spacing.y)) + 3;
        }
        else if (ScrollDirect == ScrollDirect.Horizontal)
        {
            viewportWidth = window.Width;
            viewportCount = (int)MathF.Floor(viewportWidth / (CellSize.x + Spacing.x)) + 3;
        }
    }

    private void OnMoved(Vector2 place)
    {
        var position = GridRectTransform?.AnchoredPosition ?? default;
        currentPosXOrY = ScrollDirect switch { ScrollDirect.Vertical => position.y, ScrollDirect.Horizontal => position.x, _ => currentPosXOrY };
        _setElement?.Invoke();
    }
}
