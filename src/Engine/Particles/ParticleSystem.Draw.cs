namespace Engine;

public sealed partial class ParticleSystem
{
    private static readonly Material Additive = new("") { IsAdditive = true };

    // The axes of the camera that draws: particles always face it.
    private Vector3 _right = Vector3.Right, _above = Vector3.Up;

    public override void Draw(DrawList list)
    {
        var settings = Settings;
        var picture = settings.Picture;
        if (Count == 0 || picture is { IsUsable: false })
            return;
        var material = Material ?? (settings.IsAdditive ? Additive : null);
        var scale = settings.IsWorldSpace ? 1 : Math.Abs(Owner.LossyScale.x);
        (_right, _above) = Camera.Drawing is { Owner: var eye } ? (eye.Right, eye.Up) : (Vector3.Right, Vector3.Up);
        list.Use(picture?.Texture, material, OwnValues);
        for (var index = 0; index < Count; index++)
            DrawPicture(list, in _particles[index], settings, scale);
    }

    private void DrawPicture(DrawList list, in Particle particle, ParticleSettings settings, float scale)
    {
        var share = particle.Age / particle.Life;
        var color = ColorAt(settings, share);
        var size = SizeAt(particle, settings, share) * scale / 2;
        if (color.a <= 0 || size == 0)
            return;
        var (sine, cosine) = MathF.SinCos(particle.Turn * MathF.PI / 180);
        var up = (_above * cosine - _right * sine) * size;
        var across = (_right * cosine + _above * sine) * size;
        if (settings.Stretch > 0 && ToScreenAxes(Place(particle.Velocity + particle.Drift, settings, isDirection: true)) is { Length: > 1e-4f and var speed } direction)
        {
            up = (_right * direction.x + _above * direction.y) * (size * Math.Max(1, settings.Stretch * speed) / speed);
            across = (_right * direction.y - _above * direction.x) * (size / speed);
        }
        var centre = Place(particle.Position, settings);
        var area = FrameAt(settings, share);
        var (packed, dark) = Tint(color);
        var corners = list.AddQuad();
        corners[0] = new(centre - across - up, area.x, area.y, packed, dark);
        corners[1] = new(centre - across + up, area.x, area.Top, packed, dark);
        corners[2] = new(centre + across + up, area.Right, area.Top, packed, dark);
        corners[3] = new(centre + across - up, area.Right, area.y, packed, dark);
    }

    private static Color ColorAt(ParticleSettings settings, float share) => settings.ColorOverLife is { } colors ? settings.StartColor * colors.At(share) : settings.StartColor;

    private static float SizeAt(in Particle particle, ParticleSettings settings, float share) => settings.SizeOverLife is { } sizes ? particle.Size * sizes.At(share) : particle.Size;

    // Frames are ordered by row, from the upper left.
    private static Rect FrameAt(ParticleSettings settings, float share)
    {
        var area = settings.Picture?.TextureArea ?? new(0, 0, 1, 1);
        var (columns, rows) = (Math.Max(1, settings.FrameColumns), Math.Max(1, settings.FrameRows));
        if (columns * rows == 1)
            return area;
        var frame = (int)(share * settings.FrameRounds * columns * rows) % (columns * rows);
        var (width, height) = (area.width / columns, area.height / rows);
        return new(area.x + frame % columns * width, area.Top - (frame / columns + 1) * height, width, height);
    }

    /// <summary>Projects a vector in world space to the axes of the camera.</summary>
    private Vector2 ToScreenAxes(Vector3 direction) => new(Vector3.Dot(direction, _right), Vector3.Dot(direction, _above));

    private Vector3 Place(Vector3 point, ParticleSettings settings, bool isDirection = false)
    {
        if (settings.IsWorldSpace)
            return point;
        return isDirection ? System.Numerics.Vector3.TransformNormal(point, Owner.ToWorld) : System.Numerics.Vector3.Transform(point, Owner.ToWorld);
    }
}
