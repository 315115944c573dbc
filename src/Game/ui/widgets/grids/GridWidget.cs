namespace Plume;

/// <summary>Connects the recycling grid and the scroll view on its object with the panel's script.</summary>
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

    public void SetLuaGrid(CallParamWithTableAndInt? fill) => Controller.SetElement(fill);

    void IGridWidget.TakeElements(List<ScriptTable> elements) => Controller._elements = elements;

    /// <summary>During a guide, only the list that the guide waits for can scroll.</summary>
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

    /// <summary>Disconnects the grid from the scroll view.</summary>
    protected void Detach()
    {
        if (Alive(_scrollRect) && _controller is not null)
            _scrollRect.Moved -= _controller.HandleScrollEvent;
        _scrollRect = null;
        _controller = null;
    }
}
