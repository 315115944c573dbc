namespace Engine;

/// <summary>What has a place in the drawing order: renderers, and the groups that hold them together.</summary>
internal interface ISorted
{
    int SortingOrder { get; }
    SortingGroup? Group { get; }

    /// <summary>How many groups lie around it.</summary>
    int Depth { get; }

    /// <summary>Grows from each component made to the next.</summary>
    long Order { get; }
}
