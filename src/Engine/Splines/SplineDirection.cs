namespace Engine;

/// <summary>The direction of movement along a spline.</summary>
public enum SplineDirection
{
    /// <summary>From its start to its end.</summary>
    Forward = 0,

    Backward = 1,
}
