namespace Engine;

/// <summary>Lets the pointer hit its object in the world: first where it, or an object below it, is seen, and then in all of a box around these.</summary>
public sealed class HitBox : Component
{
    private static readonly List<HitBox> Around = [];

    public Vector3 Centre { get; set; }

    /// <summary>In local units. Without it, the pictures come before all boxes, and their bounds are the box where no picture is seen.</summary>
    public Vector3 Size { get; set; }

    protected internal override void OnEnabled() => NearestAbove<HitBox>.Switched(1);

    protected internal override void OnDisabled() => NearestAbove<HitBox>.Switched(-1);

    /// <summary>Adds the objects under a screen position, topmost first: by camera, and then in the drawing order.</summary>
    /// <param name="enough">The search ends once it has found so many.</param>
    internal static void FindAll(Vector2 screen, List<SceneObject> into, int enough = int.MaxValue)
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
                if (renderers[place] is not { HitBox: { } box, Material: not { IsAdditive: true } } renderer || !camera.Shows(renderer) || !box.IsMet(ray, renderer))
                    continue;
                if (box.Size == Vector3.Zero && Sight.Sees(ray, renderer))
                    AddOnce(into, box.Owner, first);
                else
                    Around.Add(box);
            }
            var isSeen = into.Count > first;
            foreach (var box in Around)
                if (!isSeen || box.Size != Vector3.Zero)
                    AddOnce(into, box.Owner, first);
            Around.Clear();
        }
    }

    // An object can have several renderers.
    private static void AddOnce(List<SceneObject> things, SceneObject thing, int first)
    {
        if (things.IndexOf(thing, first) < 0)
            things.Add(thing);
    }

    private bool IsMet(in Ray ray, Renderer renderer) =>
        Size == Vector3.Zero ? Sight.Meets(ray, renderer.Owner, renderer.LocalBounds) : Sight.Meets(ray, Owner, new(Centre, Size / 2));
}
