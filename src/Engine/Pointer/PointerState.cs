namespace Engine;

/// <summary>The pointer's position, and what it hovers over and holds.</summary>
public sealed class PointerState
{
    /// <summary>In pixels of the window, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>The position of the last release.</summary>
    public Vector2 ReleasePosition { get; internal set; }

    /// <summary>The position at which the press became a drag.</summary>
    public Vector2 DragPosition { get; internal set; }

    /// <summary>The wheel's movement; up and to the right are positive.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>The object under the pointer.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>The object that was pressed, until the release.</summary>
    public SceneObject? PressedHit { get; internal set; }

    /// <summary>Whether the last press was the second of a double click.</summary>
    public bool IsSecondPress { get; internal set; }

    /// <summary>Whether the last press was one more of several quick ones, and something else lies there than the click before it has used.</summary>
    public bool IsMeantForAnother { get; internal set; }

    /// <summary>Whether the press has become a drag.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>Whether the release will not count as a click.</summary>
    public bool IsClickCancelled { get; set; }
}
