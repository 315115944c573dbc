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

    internal List<SpriteRenderer> Copies { get; } = [];

    protected override void OnCreated()
    {
        if (Sprite is not { IsUsable: true })
            return;
        var width = Sprite.Size.x / Renderer.PixelsPerUnit;
        // The copies overlap by a pixel: the background would show between edges that only touch. Lamp materials would light that pixel twice.
        var overlap = Material is null ? 1 + 1 / Sprite.Size.x : 1;
        for (var place = First; place < First + Count; place++)
        {
            var copy = new SceneObject(Sprite.Name, Owner) { Layer = Owner.Layer, LocalPosition = new(place * width, 0, 0), LocalScale = new(overlap, 1, 1) }.Add<SpriteRenderer>();
            copy.Sprite = Sprite;
            copy.Material = Material;
            copy.Color = Color;
            copy.SortingOrder = SortingOrder;
            copy.FlipX = IsMirrored && place % 2 != 0;
            Copies.Add(copy);
        }
    }
}
