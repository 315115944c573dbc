namespace Engine;

/// <summary>Where the pointer is and what it holds.</summary>
public sealed class PointerState
{
    /// <summary>In pixels of the window, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far it went since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Where the last press was released.</summary>
    public Vector2 ReleasePosition { get; internal set; }

    /// <summary>Where on the pointer's way the press became a drag.</summary>
    public Vector2 DragPosition { get; internal set; }

    public float Wheel { get; internal set; }

    /// <summary>The object that lies under it.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>Where in the world the pointer's ray meets a thing there.</summary>
    public Vector3 HitPoint { get; internal set; }

    /// <summary>The object that was met by the press, until the release.</summary>
    public SceneObject? PressedHit { get; internal set; }

    /// <summary>Whether the press has become a drag.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>Whether the release no longer counts as a click.</summary>
    public bool IsClickCancelled { get; set; }

    /// <summary>The camera that shows the object under it; none for a canvas on the screen.</summary>
    public Camera? Camera { get; internal set; }
}
