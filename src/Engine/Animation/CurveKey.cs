namespace Engine;

/// <summary>A point of a <see cref="Curve"/> with the slopes at which the curve comes and goes.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope, float OutSlope);
