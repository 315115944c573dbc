using Engine;

public static partial class Util
{
    public static float XZSqrMagnitude(Vector3 a, Vector3 b) => (b.x - a.x) * (b.x - a.x) + (b.z - a.z) * (b.z - a.z);

    public static float XZMagnitude(Vector3 a, Vector3 b) => MathF.Sqrt(XZSqrMagnitude(a, b));

    public static float SqrMagnitude(Vector3 a, Vector3 b) => (b.y - a.y) * (b.y - a.y) + XZSqrMagnitude(a, b);

    /// <summary>Whether two places are further apart on the ground.</summary>
    public static bool CheckOutOfDistance2D(Vector3 pos1, Vector3 pos2, float distance) => XZSqrMagnitude(pos1, pos2) > distance * distance;

    /// <summary>Projects a vector onto another; zero if that has no length.</summary>
    public static Vector3 Project(Vector3 vector, Vector3 onNormal) =>
        onNormal.LengthSquared < 1e-10f ? Vector3.Zero : onNormal * Vector3.Dot(vector, onNormal) / onNormal.LengthSquared;
}
