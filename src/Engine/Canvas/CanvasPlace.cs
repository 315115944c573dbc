namespace Engine;

/// <summary>Where a canvas hangs.</summary>
public enum CanvasPlace
{
    /// <summary>Over everything; a point of the world is a pixel of the window.</summary>
    Screen,

    /// <summary>In front of its camera, filling the picture.</summary>
    Camera,

    /// <summary>Where its object stands.</summary>
    World,
}
