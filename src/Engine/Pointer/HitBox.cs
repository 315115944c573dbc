namespace Engine;

/// <summary>Lets the pointer meet its object in the world: in a box, or where the picture beside it is.</summary>
public sealed class HitBox : Component
{
    private static readonly List<HitBox> All = [];
    private static readonly List<(float Distance, HitBox Box)> Met = [];

    public Vector3 Centre { get; set; }

    /// <summary>In the object's own units; zero takes the picture's size.</summary>
    public Vector3 Size { get; set; }

    private Bounds Box => Size != Vector3.Zero ? new(Centre, Size / 2) : Owner.Get<Renderer>()?.LocalBounds ?? default;

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    /// <summary>Adds all that lie under a place on the screen: those of the foremost camera first, and the nearest first.</summary>
    internal static void FindAll(Vector2 screen, List<PointerHit> into)
    {
        var cameras = Camera.All;
        for (var index = cameras.Count - 1; index >= 0 && All.Count > 0; index--)
        {
            var camera = cameras[index];
            if (!camera.CatchesPointer || Alive(camera.Target) || !camera.PixelView.Contains(screen))
                continue;
            var ray = camera.ScreenToRay(screen);
            Met.Clear();
            foreach (var box in All)
                if ((camera.LayerMask >> box.Owner.Layer & 1) != 0 && box.Meets(ray) is { } distance)
                    Met.Add((distance, box));
            Met.Sort(Compare);
            foreach (var (distance, box) in Met)
                into.Add(new(box.Owner, ray.At(distance), camera));
        }
    }

    // Pictures side by side in one plane: the one that is drawn last lies in front.
    private static int Compare((float Distance, HitBox Box) a, (float Distance, HitBox Box) b)
    {
        if (MathF.Abs(a.Distance - b.Distance) > 0.001f)
            return a.Distance.CompareTo(b.Distance);
        return a.Box.Get<Renderer>() is { } first && b.Box.Get<Renderer>() is { } second ? DrawOrder.Compare(second, first) : b.Box.Order.CompareTo(a.Box.Order);
    }

    /// <summary>How far along a ray the box begins, or none when the ray passes it.</summary>
    private float? Meets(in Ray ray)
    {
        var (start, end) = (Owner.ToLocalPoint(ray.Origin), Owner.ToLocalPoint(ray.At(1)));
        var (box, way) = (Box, end - start);
        var (near, far) = (0f, float.PositiveInfinity);
        return Cut(start.x, way.x, box.Min.x, box.Max.x, ref near, ref far) && Cut(start.y, way.y, box.Min.y, box.Max.y, ref near, ref far)
            && Cut(start.z, way.z, box.Min.z, box.Max.z, ref near, ref far) ? near : null;
    }

    /// <summary>Shortens a stretch of the ray to the part between two opposite sides of the box; false when nothing is left.</summary>
    private static bool Cut(float start, float way, float min, float max, ref float near, ref float far)
    {
        if (way == 0)
            return start >= min && start <= max;
        var (first, second) = ((min - start) / way, (max - start) / way);
        near = MathF.Max(near, MathF.Min(first, second));
        far = MathF.Min(far, MathF.Max(first, second));
        return near <= far;
    }
}
