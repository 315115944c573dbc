namespace Plume;

/// <summary>An event on a piece of the road.</summary>
public class PathEvent
{
    private const float SamePlace = 0.1f;

    /// <summary>The id of its record.</summary>
    public int id;

    public int areaId;

    /// <summary>The distance from the piece's end, in the train's direction.</summary>
    public float distance;

    public int lv;

    public override bool Equals(object? other) => other is PathEvent path && path.id == id && MathF.Abs(path.distance - distance) < SamePlace;

    // Events at nearly the same distance are equal, which no hash code can express, so hash tables tell them apart.
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
