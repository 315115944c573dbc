namespace QV.Core.Settings.Protocol;

/// <summary>How the density of fog grows with distance.</summary>
public enum FogMode
{
    Linear = 1,
    Exponential = 2,
    ExponentialSquared = 3,
}
