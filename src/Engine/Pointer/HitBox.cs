namespace Engine;

/// <summary>Lets the pointer hit its object in the world: in a box, or in the bounds of its renderer.</summary>
public sealed class HitBox : Component
{
    private static readonly List<HitBox> All = [];
    private static readonly List<(float Distance, HitBox Box)> Hits = [];

    public Vector3 Centre { get; set; }

    /// <summary>In local units; zero uses the renderer's bounds.</summary>
    public Vector3 Size { get; set; }

    private Bounds Box => Size != Vector3.Zero ? new(Centre, Size / 2) : Owner.Get<Renderer>()?.LocalBounds ?? default;

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    /// <summary>Adds all objects under a screen position: by camera, topmost first, and then by distance.</summary>
    internal static void FindAll(Vector2 screen, List<PointerHit> into)
    {
        var cameras = Camera.All;
        for (var index = cameras.Count - 1; index >= 0 && All.Count > 0; index--)
        {
            var camera = cameras[index];
            if (!camera.CatchesPointer || Alive(camera.Target) || !camera.PixelView.Contains(screen))
                continue;
            var ray = camera.ScreenToRay(screen);
            Hits.Clear();
            foreach (var box in All)
                if ((camera.LayerMask >> box.Owner.Layer & 1) != 0 && box.Intersect(ray) is { } distance)
                    Hits.Add((distance, box));
            Hits.Sort(Compare);
            foreach (var (distance, box) in Hits)
                into.Add(new(box.Owner, ray.At(distance), camera));
        }
    }

    // At the same distance, the one that is drawn last is in front.
    private static int Compare((float Distance, HitBox Box) a, (float Distance, HitBox Box) b)
    {
        if (MathF.Abs(a.Distance - b.Distance) > 0.001f)
            return a.Distance.CompareTo(b.Distance);
        return a.Box.Get<Renderer>() is { } first && b.Box.Get<Renderer>() is { } second ? DrawOrder.Compare(second, first) : b.Box.Order.CompareTo(a.Box.Order);
    }

    /// <summary>The distance along a ray at which the box begins, or none when the ray misses it.</summary>
    private float? Intersect(in Ray ray)
    {
        var (start, end) = (Owner.ToLocalPoint(ray.Origin), Owner.ToLocalPoint(ray.At(1)));
        var (box, direction) = (Box, end - start);
        var (near, far) = (0f, float.PositiveInfinity);
        return Clip(start.x, direction.x, box.Min.x, box.Max.x, ref near, ref far) && Clip(start.y, direction.y, box.Min.y, box.Max.y, ref near, ref far)
            && Clip(start.z, direction.z, box.Min.z, box.Max.z, ref near, ref far) ? near : null;
    }

    /// <summary>Clips the ray's range to the part between two opposite sides of the box; false when nothing is left.</summary>
    private static bool Clip(float start, float direction, float min, float max, ref float near, ref float far)
    {
        if (direction == 0)
            return start >= min && start <= max;
        var (first, second) = ((min - start) / direction, (max - start) / direction);
        near = MathF.Max(near, MathF.Min(first, second));
        far = MathF.Min(far, MathF.Max(first, second));
        return near <= far;
    }
}
