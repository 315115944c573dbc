namespace Plume;

/// <summary>Something that waits on a piece of the road.</summary>
public class PathEvent
{
    private const float SamePlace = 0.1f;

    /// <summary>The record of what it is.</summary>
    public int id;

    public int areaId;

    /// <summary>How far before the piece's end, as the train goes.</summary>
    public float distance;

    public int lv;

    public override bool Equals(object? other) => other is PathEvent path && path.id == id && MathF.Abs(path.distance - distance) < SamePlace;

    // Events at nearly the same place are equal, for which no hash code fits: in tables each event counts for itself.
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
