/// <summary>A bank of fog on the ground: thick at the object's height, and fading out above it. It moves with the camera.</summary>
public class HeightFog : Renderer
{
    private const float Overlap = 1.1f;

    /// <summary>The only camera that draws it; null means all.</summary>
    public Camera? Eye { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>The height above the object at which it ends.</summary>
    public float Height { get; set; } = 3;

    /// <summary>The depth below the object down to which it is as thick as at the object's height.</summary>
    public float Depth { get; set; } = 3;

    public override void Draw(DrawList list)
    {
        if (Camera.Drawing is not { } camera || Alive(Eye) && camera != Eye)
            return;
        var (cameraObject, ahead) = (camera.Owner, camera.Owner.Forward with { y = 0 });
        var distance = Vector3.Dot(Owner.Position - cameraObject.Position, ahead.Normalized);
        if (distance < camera.Near)
            return;
        var across = cameraObject.Right * (camera.HalfHeight(distance) * camera.Aspect * Overlap);
        var middle = cameraObject.Position + ahead.Normalized * distance;
        list.Use(null, Material, OwnValues);
        Add(list, middle, across, Owner.Position.y - Depth, Owner.Position.y, Color, Color);
        Add(list, middle, across, Owner.Position.y, Owner.Position.y + Height, Color, Color with { a = 0 });
    }

    private void Add(DrawList list, Vector3 middle, Vector3 across, float low, float high, Color below, Color above)
    {
        var (lower, dark) = Tint(below);
        var (upper, _) = Tint(above);
        var corners = list.AddQuad();
        corners[0] = new(middle with { y = low } - across, 0, 0, lower, dark);
        corners[1] = new(middle with { y = high } - across, 0, 1, upper, dark);
        corners[2] = new(middle with { y = high } + across, 1, 1, upper, dark);
        corners[3] = new(middle with { y = low } + across, 1, 0, lower, dark);
    }
}
