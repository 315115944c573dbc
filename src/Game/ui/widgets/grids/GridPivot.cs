namespace Plume;

/// <summary>The side from which a grid lays out its cells.</summary>
public enum GridPivot : byte
{
    None = 0,
    Left = 1,

    /// <summary>From the left, but a single short line stands in the middle.</summary>
    Center = 2,
    Right = 3,
}
