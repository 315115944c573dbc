/// <summary>Repeats a sprite sideways, every second copy mirrored, so that the scenery has no seams.</summary>
public class SceneryRow : Component
{
    public Sprite? Sprite { get; set; }

    public Material? Material { get; set; }

    public Color Color { get; set; } = Color.White;

    public int SortingOrder { get; set; }

    /// <summary>The index of the first copy; 0 is at the object's own position.</summary>
    public int First { get; set; } = -2;

    public int Count { get; set; } = 8;

    /// <summary>Off for a sprite whose left and right edges match.</summary>
    public bool IsMirrored { get; set; } = true;

    /// <summary>Tall windows see more than the sprite: it goes on above as its own mirror image, stretched by this factor. 0 leaves that out.</summary>
    public float Above { get; set; }

    /// <summary>The same below the sprite.</summary>
    public float Below { get; set; }

    /// <summary>What turns on each copy, such as the sails of its mills.</summary>
    public Sprite? Sails { get; set; }

    /// <summary>The template whose children turn them, at their places on the sprite.</summary>
    public Template? Hubs { get; set; }

    internal List<SpriteRenderer> Copies { get; } = [];

    protected override void OnCreated()
    {
        if (Sprite is not { IsUsable: true })
            return;
        for (var place = First; place < First + Count; place++)
        {
            AddCopy(Sprite, place, 0, 1);
            if (Above > 0)
                AddCopy(Sprite, place, (1 + Above) / 2, -Above);
            if (Below > 0)
                AddCopy(Sprite, place, -(1 + Below) / 2, -Below);
            if (Hubs is not null)
                AddSails(Hubs, place);
        }
    }

    /// <param name="place">The copy's index in the row.</param>
    /// <param name="rise">How far above the row its middle is, in heights of the sprite.</param>
    /// <param name="stretch">Its height, in the same unit; negative for a mirror image.</param>
    private void AddCopy(Sprite sprite, int place, float rise, float stretch)
    {
        var size = sprite.Size / Renderer.PixelsPerUnit;
        // The copies overlap by a pixel: the background would show between edges that only touch. Lamp materials would light that pixel twice.
        var overlap = Material is null ? 1 + 1 / sprite.Size.x : 1;
        var copy = new SceneObject(sprite.Name, Owner) { LocalPosition = new(place * size.x, rise * size.y, 0), LocalScale = new(overlap, stretch, 1) };
        Show(sprite, copy, SortingOrder).FlipX = IsMirroredAt(place);
    }

    // On mirrored copies they stand at mirrored places, but turn the same way.
    private void AddSails(Template hubs, int place)
    {
        var copy = hubs.Instantiate(Owner);
        copy.LocalPosition = new(place * Sprite!.Size.x / Renderer.PixelsPerUnit, 0, 0);
        foreach (var hub in copy.Children)
        {
            if (IsMirroredAt(place))
                hub.LocalPosition = hub.LocalPosition with { x = -hub.LocalPosition.x };
            Show(Sails, hub, SortingOrder + 1);
        }
    }

    private bool IsMirroredAt(int place) => IsMirrored && place % 2 != 0;

    private SpriteRenderer Show(Sprite? sprite, SceneObject on, int order)
    {
        on.Layer = Owner.Layer;
        var copy = on.Add<SpriteRenderer>();
        (copy.Sprite, copy.Material, copy.Color, copy.SortingOrder) = (sprite, Material, Color, order);
        Copies.Add(copy);
        return copy;
    }
}
