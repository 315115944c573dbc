namespace Plume;

/// <summary>A short list ("StaticGrid"): all its children are cells, and as many show as there are items.</summary>
public class UIStaticGrid : UIBase, IGridWidget
{
    /// <summary>The cell that scripts are generated for.</summary>
    public UIBase? Cell;

    public GridLayout? LayoutGroup;
    public int DataCount;

    internal CallParamWithTableAndInt? _setElement;
    private List<ScriptTable>? _elements;
    private int _shownCount;
    private bool _hasCount;

    public string CallBackName => StringUtility.GetCurrTransformCallBackName(Owner, "SetGrid");

    Component IGridWidget.Grid => this;
    SceneObject IGridWidget.CellParent => Owner;
    bool IGridWidget.IsRecycling => false;

    void IGridWidget.TakeElements(List<ScriptTable> elements) => SetLuaElements(elements);

    public void SetLuaGrid(CallParamWithTableAndInt? fill) => _setElement = Guarded(fill);

    public void SetLuaElements(List<ScriptTable> elements) => _elements = elements;

    /// <summary>Shows the given number of cells; the template must have that many.</summary>
    public void SetDataCount(int count)
    {
        if (Owner.ChildCount < count)
        {
            Log.Write("这种行为是非常奇怪和诡异的，不符合静态grid的设计思想，如果要改，直接从prefab上面改", CallBackName, LogType.Error);
            return;
        }
        _hasCount = true;
        for (var index = 0; index < Owner.ChildCount; index++)
            Owner.Children[index].SetActive(index < count);
        _shownCount = count;
    }

    /// <summary>Fills the visible cells. If no number was set, the template's own number counts, and 0 stands for all.</summary>
    public void RefreshAllElement()
    {
        if (!_hasCount || _shownCount == 0)
            _shownCount = DataCount;
        var count = _elements?.Count ?? 0;
        if (_shownCount > 0)
            count = Math.Min(count, _shownCount);
        for (var index = 0; index < count; index++)
            _setElement?.Invoke(_elements![index], index + 1);
    }

    public SceneObject? GetChildByIndex(int index) => Owner.Child(index);

    /// <summary>Sets the same text as "ParentParam" in the view tables of all cells.</summary>
    public void SetParentParam(string text)
    {
        foreach (var element in _elements ?? [])
            element.Set("ParentParam", text);
    }
}
