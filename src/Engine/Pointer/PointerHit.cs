namespace Engine;

/// <summary>The result of a hit test at a screen position.</summary>
/// <param name="Point">The position in the world that was hit.</param>
/// <param name="Camera">The camera that shows it; none for a canvas on the screen.</param>
public readonly record struct PointerHit(SceneObject Thing, Vector3 Point, Camera? Camera);
