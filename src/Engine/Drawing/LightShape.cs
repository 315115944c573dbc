namespace Engine;

/// <summary>How a light spreads.</summary>
public enum LightShape
{
    Sun,
    Lamp,
    Cone,
}
