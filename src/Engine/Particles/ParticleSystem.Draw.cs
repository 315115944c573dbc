namespace Engine;

public sealed partial class ParticleSystem
{
    private static readonly Material Additive = new("") { IsAdditive = true };

    public override void Draw(DrawList list)
    {
        var settings = Settings;
        var picture = settings.Picture;
        if (Count == 0 || picture is { IsUsable: false })
            return;
        var material = Material ?? (settings.IsAdditive ? Additive : null);
        var scale = settings.IsWorldSpace ? 1 : Math.Abs(Owner.LossyScale.x);
        if (settings.TrailLife > 0)
        {
            list.Use(null, material, OwnValues);
            for (var index = 0; index < Count; index++)
                DrawTrail(list, in particles[index], settings, scale);
        }
        list.Use(picture?.Texture, material, OwnValues);
        for (var index = 0; index < Count; index++)
            DrawPicture(list, in particles[index], settings, scale);
    }

    private void DrawPicture(DrawList list, in Particle particle, ParticleSettings settings, float scale)
    {
        var share = particle.Age / particle.Life;
        var color = ColorAt(settings, share);
        var size = SizeAt(particle, settings, share) * scale / 2;
        if (color.a <= 0 || size == 0)
            return;
        var (sine, cosine) = MathF.SinCos(particle.Turn * MathF.PI / 180);
        var up = new Vector3(-sine, cosine, 0) * size;
        var across = new Vector3(cosine, sine, 0) * size;
        if (settings.Stretch > 0 && Place(particle.Velocity + particle.Drift, settings, isWay: true) is var way && way.x * way.x + way.y * way.y > 1e-8f)
        {
            var speed = MathF.Sqrt(way.x * way.x + way.y * way.y);
            up = new Vector3(way.x, way.y, 0) * (size * Math.Max(1, settings.Stretch * speed) / speed);
            across = new Vector3(way.y, -way.x, 0) * (size / speed);
        }
        var centre = Place(particle.Position, settings);
        var area = FrameAt(settings, share);
        var packed = Vertex.Pack(color);
        var corners = list.AddQuad();
        corners[0] = new(centre - across - up, area.x, area.y, packed);
        corners[1] = new(centre - across + up, area.x, area.Top, packed);
        corners[2] = new(centre + across + up, area.Right, area.Top, packed);
        corners[3] = new(centre + across - up, area.Right, area.y, packed);
    }

    // A band that narrows and fades towards where the particle was.
    private void DrawTrail(DrawList list, in Particle particle, ParticleSettings settings, float scale)
    {
        var share = particle.Age / particle.Life;
        var color = ColorAt(settings, share);
        var width = SizeAt(particle, settings, share) * scale * settings.TrailWidth / 2;
        if (color.a <= 0 || width == 0)
            return;
        var near = Place(particle.Position, settings);
        var (nearLeft, nearRight, nearColor) = (near, near, Vertex.Pack(color));
        for (var mark = 0; mark < particle.TrailLength; mark++)
        {
            var far = Place(particle.Trail[mark], settings);
            var way = far - near;
            var length = MathF.Sqrt(way.x * way.x + way.y * way.y);
            if (length < 1e-4f)
                continue;
            var left = 1 - (mark + 1f) / (Particle.TrailMarks.Count + 1);
            var side = new Vector3(-way.y, way.x, 0) * (width / length);
            if (nearLeft == nearRight)
                (nearLeft, nearRight) = (near + side, near - side);
            var (farLeft, farRight, farColor) = (far + side * left, far - side * left, Vertex.Pack(color.WithAlpha(color.a * left)));
            var corners = list.AddQuad();
            corners[0] = new(nearLeft, 0, 0, nearColor);
            corners[1] = new(farLeft, 0, 1, farColor);
            corners[2] = new(farRight, 1, 1, farColor);
            corners[3] = new(nearRight, 1, 0, nearColor);
            (near, nearLeft, nearRight, nearColor) = (far, farLeft, farRight, farColor);
        }
    }

    private static Color ColorAt(ParticleSettings settings, float share) => settings.ColorOverLife is { } colors ? settings.StartColor * colors.At(share) : settings.StartColor;

    private static float SizeAt(in Particle particle, ParticleSettings settings, float share) => settings.SizeOverLife is { } sizes ? particle.Size * sizes.At(share) : particle.Size;

    // Frames run from the upper left, row by row.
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

    private Vector3 Place(Vector3 point, ParticleSettings settings, bool isWay = false)
    {
        if (settings.IsWorldSpace)
            return point;
        return isWay ? System.Numerics.Vector3.TransformNormal(point, Owner.ToWorld) : System.Numerics.Vector3.Transform(point, Owner.ToWorld);
    }
}
