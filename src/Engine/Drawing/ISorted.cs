namespace Engine;

/// <summary>Something with a position in the drawing order: a renderer, a canvas, or a group that is sorted as one.</summary>
internal interface ISorted
{
    int SortingOrder { get; }
    SortingGroup? Group { get; }

    /// <summary>The number of groups around it.</summary>
    int Depth { get; }

    /// <summary>Increases with each component that is created.</summary>
    long Order { get; }
}
