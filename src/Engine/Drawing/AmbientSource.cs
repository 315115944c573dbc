namespace Engine;

/// <summary>The source of the ambient light on meshes.</summary>
public enum AmbientSource
{
    Sky = 0,
    ThreeColors = 1,
    Flat = 3,
}
