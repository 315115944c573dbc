namespace Plume;

/// <summary>A widget whose cells have view tables of their own.</summary>
internal interface IGridWidget
{
    /// <summary>The component that scripts get as the grid itself.</summary>
    Component Grid { get; }

    /// <summary>The object whose children are the cells.</summary>
    SceneObject CellParent { get; }

    /// <summary>Whether cells are reused for other items, so that each needs an index.</summary>
    bool IsRecycling { get; }

    void TakeElements(List<ScriptTable> elements);
}
