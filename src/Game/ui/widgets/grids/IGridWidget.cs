namespace Plume;

/// <summary>A widget whose cells have view tables of their own.</summary>
internal interface IGridWidget
{
    /// <summary>What scripts hold as the grid itself.</summary>
    Component Grid { get; }

    /// <summary>The object whose children are the cells.</summary>
    SceneObject CellParent { get; }

    /// <summary>Whether a cell knows which item it shows.</summary>
    bool IsRecycling { get; }

    void TakeElements(List<ScriptTable> elements);
}
