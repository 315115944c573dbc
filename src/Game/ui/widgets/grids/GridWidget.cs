namespace Plume;

/// <summary>Lets a panel use the recycling grid beside it: it brings the scroll view, the grid and the panel's script together.</summary>
public abstract class GridWidget<T> : UIBase, IGridWidget where T : RecyclingGrid
{
    private ScrollView? _scrollRect;
    private T? _controller;

    /// <summary>The name of the function that fills the cells.</summary>
    internal abstract string FillName { get; }

    protected T Controller
    {
        get
        {
            Init();
            return _controller ?? throw new InvalidDataException($"'{Name}' has no {typeof(T).Name}.");
        }
    }

    Component IGridWidget.Grid => Controller;
    SceneObject IGridWidget.CellParent => Controller.GridTransform!;
    bool IGridWidget.IsRecycling => true;

    public void SetLuaGrid(CallParamWithTableAndInt? func) => Controller.SetElement(Guarded(func));

    void IGridWidget.TakeElements(List<ScriptTable> elements) => Controller._elements = elements;

    /// <summary>While the player is led, only the list that the guide waits for scrolls.</summary>
    public override void SetGuideState(bool isGuide)
    {
        base.SetGuideState(isGuide);
        Controller.SetGuideState(isGuide);
        SetScrolling(!IsGuide || CurrFunction == FillName);
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _scrollRect = Owner.Get<ScrollView>();
        _controller = Owner.Get<T>();
        if (_scrollRect is not null && _controller is not null)
            _scrollRect.Moved += _controller.HandleScrollEvent;
    }

    protected void SetScrolling(bool isOn)
    {
        Init();
        if (Alive(_scrollRect))
            _scrollRect.Enabled = isOn;
    }

    /// <summary>The grid no longer follows the scroll view.</summary>
    protected void Detach()
    {
        if (Alive(_scrollRect) && _controller is not null)
            _scrollRect.Moved -= _controller.HandleScrollEvent;
        _scrollRect = null;
        _controller = null;
    }
}
