namespace Plume;

/// <summary>Makes the tables through which scripts reach a grid and its cells.</summary>
internal static class GridTables
{
    /// <summary>The widget that represents an object in the view; a grid's widget takes precedence over the grid itself.</summary>
    public static UIBase? WidgetOf(SceneObject thing) => thing.Get<IGridWidget>() as UIBase ?? thing.Get<UIBase>();

    /// <summary>A table with the widget as "self" and "grid": the grid itself as "self", and the cells' view tables from 1.</summary>
    public static ScriptTable Make(LuaEnvironment lua, IGridWidget widget, Func<UIBase, ScriptTable> view)
    {
        var grid = lua.NewTable();
        grid.Set("self", widget.Grid);
        var elements = new List<ScriptTable>(widget.CellParent.ChildCount);
        foreach (var cell in widget.CellParent.Children)
        {
            var shown = cell.Get<UIBase>() ?? throw new InvalidDataException($"The cell '{cell.Name}' of '{((UIBase)widget).Name}' has no widget.");
            var table = view(shown);
            elements.Add(table);
            grid.Set(elements.Count, table);
            if (widget.IsRecycling)
                cell.GetOrAdd<UIGridItemIndex>().element = table;
        }
        widget.TakeElements(elements);
        var outer = lua.NewTable();
        outer.Set("self", (UIBase)widget);
        outer.Set("grid", grid);
        return outer;
    }
}
