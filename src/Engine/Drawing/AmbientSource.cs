namespace Engine;

/// <summary>Where the light comes from that reaches every side of a mesh.</summary>
public enum AmbientSource
{
    Sky = 0,
    ThreeColors = 1,
    Flat = 3,
}
