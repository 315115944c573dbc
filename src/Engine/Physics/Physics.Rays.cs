using Jitter2.Collision;
using Jitter2.LinearMath;
using Numerics = System.Numerics;

namespace Engine;

public static partial class Physics
{
    private static readonly List<IDynamicTreeProxy> Candidates = [];
    private static readonly List<RayHit> Hits = [];

    /// <summary>The first collider that a ray hits on the layers of a mask, or none.</summary>
    public static RayHit? Cast(in Ray ray, float length = float.PositiveInfinity, int layers = -1)
    {
        CastAll(ray, Hits, length, layers);
        return Hits.Count > 0 ? Hits[0] : null;
    }

    /// <summary>Fills a list with all colliders that a ray hits from outside, nearest first.</summary>
    public static void CastAll(in Ray ray, List<RayHit> into, float length = float.PositiveInfinity, int layers = -1)
    {
        into.Clear();
        if (Colliders.Count == 0)
            return;
        Place();
        Candidates.Clear();
        JVector origin = (Numerics.Vector3)ray.Origin, direction = (Numerics.Vector3)ray.Direction;
        Space.DynamicTree.Query(Candidates, origin, direction);
        foreach (ColliderShape shape in Candidates)
            if ((layers >> shape.Collider.Owner.Layer & 1) != 0 && shape.RayCast(origin, direction, out var normal, out var distance) && distance <= length && normal != JVector.Zero)
                into.Add(new(shape.Collider, ray.At(distance), (Numerics.Vector3)normal, distance));
        into.Sort((a, b) => a.Distance.CompareTo(b.Distance));
    }
}
