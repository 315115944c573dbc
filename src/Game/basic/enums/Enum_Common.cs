/// <summary>Enumerations that several battle areas share.</summary>
public static class Enum_Common
{
    public enum Axis
    {
        x, y, z, rx, ry, rz,
    }

    public enum SnapshotType
    {
        Start, Normal,
    }

    public enum CardPropertyType
    {
        Start = 10,
        Normal = 11,
    }
}
