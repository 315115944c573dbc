namespace Engine;

/// <summary>How fog grows with distance.</summary>
public enum FogCurve
{
    Linear = 1,
    Exponential = 2,
    ExponentialSquared = 3,
}
