namespace Engine;

/// <summary>Lets the pointer hit its object in the world: first where it, or an object below it, is seen, and then in all of a box around these.</summary>
public sealed class HitBox : Component
{
    private static readonly List<(HitBox Box, PointerHit Hit)> Around = [];

    public Vector3 Centre { get; set; }

    /// <summary>In local units. Without it, the pictures come before all boxes, and their bounds are the box where no picture is seen.</summary>
    public Vector3 Size { get; set; }

    protected internal override void OnEnabled() => NearestAbove<HitBox>.Switched(1);

    protected internal override void OnDisabled() => NearestAbove<HitBox>.Switched(-1);

    /// <summary>Adds the objects under a screen position, topmost first: by camera, and then in the drawing order.</summary>
    /// <param name="enough">The search ends once it has found so many.</param>
    internal static void FindAll(Vector2 screen, List<PointerHit> into, int enough = int.MaxValue)
    {
        if (NearestAbove<HitBox>.Count == 0)
            return;
        var (cameras, renderers) = (Camera.All, Renderer.Sorted());
        for (var index = cameras.Count - 1; index >= 0 && into.Count < enough; index--)
        {
            var camera = cameras[index];
            if (!camera.CatchesPointer || Alive(camera.Target) || !camera.PixelView.Contains(screen))
                continue;
            var (ray, first) = (camera.ScreenToRay(screen), into.Count);
            for (var place = renderers.Count - 1; place >= 0 && into.Count < enough; place--)
            {
                // Light belongs to nothing that it falls on.
                if (renderers[place] is not { HitBox: { } box, Material: not { IsAdditive: true } } renderer || !camera.Shows(renderer) || box.Find(ray, renderer) is not { } distance)
                    continue;
                var hit = new PointerHit(box.Owner, ray.At(distance), camera);
                if (box.Size == Vector3.Zero && Sight.Sees(ray, renderer))
                    AddOnce(into, hit, first);
                else
                    Around.Add((box, hit));
            }
            var isSeen = into.Count > first;
            foreach (var (box, hit) in Around)
                if (!isSeen || box.Size != Vector3.Zero)
                    AddOnce(into, hit, first);
            Around.Clear();
        }
    }

    // An object can have several renderers.
    private static void AddOnce(List<PointerHit> hits, in PointerHit hit, int first)
    {
        for (var index = first; index < hits.Count; index++)
            if (hits[index].Thing == hit.Thing)
                return;
        hits.Add(hit);
    }

    private float? Find(in Ray ray, Renderer renderer) =>
        Size == Vector3.Zero ? Sight.Find(ray, renderer.Owner, renderer.LocalBounds) : Sight.Find(ray, Owner, new(Centre, Size / 2));
}
