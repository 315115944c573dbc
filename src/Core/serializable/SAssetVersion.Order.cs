/*
 * Compares versions by value: the operators, CompareTo and Equals all rest on Compare, so equality
 * and order can't disagree. The three numbers decide first, from max to min, and the tag only
 * breaks a tie.
 */
namespace QV.Core.Serializable.Data;

public sealed partial class SAssetVersion : IComparable<SAssetVersion>
{
    public static bool operator ==(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) == 0;
    public static bool operator !=(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) != 0;
    public static bool operator <(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) < 0;
    public static bool operator >(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) > 0;
    public static bool operator <=(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) <= 0;
    public static bool operator >=(SAssetVersion? x, SAssetVersion? y) => Compare(x, y) >= 0;

    public int CompareTo(SAssetVersion? other) => Compare(this, other);

    public override bool Equals(object? obj) => obj is SAssetVersion other && this == other;

    /// <summary>
    /// Hashes what Compare looks at, with a null tag as empty, so equal versions have equal hashes.
    /// Don't alter a version while it is a key in a hash table.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(max, mid, min, tag ?? "");

    // Null sorts before any version; a null tag equals an empty one.
    private static int Compare(SAssetVersion? x, SAssetVersion? y)
    {
        if (x is null || y is null)
            return (x is null ? 0 : 1) - (y is null ? 0 : 1);
        // The parts compare as numbers: 1.2.9 comes before 1.10.0, since 2 is less than 10.
        var order = (x.max, x.mid, x.min).CompareTo((y.max, y.mid, y.min));
        return order != 0 ? order : string.CompareOrdinal(x.tag ?? "", y.tag ?? "");
    }
}
