namespace Engine;

/// <summary>A key of a <see cref="Curve"/>, with the slopes of the curve before and after it.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope, float OutSlope);
