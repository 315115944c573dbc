using Engine;

/// <summary>Helpers for positions on the ground. The game doesn't use this.</summary>
public static class GTools
{
    public static float DistanceIgnoreY(Vector3 a, Vector3 b) => Util.XZMagnitude(a, b);

    public static Vector3 PosOnGround(Vector3 a, float groundHeight) => new(a.x, groundHeight, a.z);

    /// <summary>Resets an object's local position, rotation and scale.</summary>
    public static void NormalizeTransform(SceneObject go)
    {
        go.LocalPosition = Vector3.Zero;
        go.LocalRotation = Quaternion.Identity;
        go.LocalScale = Vector3.One;
    }
}
