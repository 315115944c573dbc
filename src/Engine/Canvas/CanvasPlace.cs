namespace Engine;

/// <summary>Where a canvas is drawn.</summary>
public enum CanvasPlace
{
    /// <summary>On top of everything; a unit of the world is a pixel of the window.</summary>
    Screen,

    /// <summary>In front of its camera, filling the view.</summary>
    Camera,

    /// <summary>In the world, at its object's position.</summary>
    World,
}
