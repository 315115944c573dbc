namespace Engine;

/// <summary>Something that lies under a place on the screen.</summary>
/// <param name="Point">Where in the world the ray through that place meets it.</param>
/// <param name="Camera">The camera that shows it; none for a canvas on the screen.</param>
public readonly record struct PointerHit(SceneObject Thing, Vector3 Point, Camera? Camera);
