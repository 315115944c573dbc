namespace Stages;

/// <summary>Lines with bends and changing widths, a dashed arc, and bands behind moving things.</summary>
public sealed class LinesStage : Stage
{
    private readonly List<TrailRenderer> trails = [];

    protected override void OnCreated()
    {
        AddFlatCamera().Background = Color.FromBits(0x171d42ff);
        AddLine(0.3f, 0.3f, 0xffcf73ff, 0xffcf73ff, [At(160, 200), At(500, 200), At(500, 420), At(840, 420)]);
        AddLine(0.4f, 0, 0xffe9acff, 0xf0563c00, [.. Enumerable.Range(0, 60).Select(step => At(1000 + step * 13, 310 - 100 * MathF.Sin(step * 0.25f)))]);
        var dashes = AddLine(0.12f, 0.12f, 0xfff4d6ff, 0xfff4d6ff, [.. Enumerable.Range(0, 41).Select(step => At(200 + step * 38, 840 - 260 * MathF.Sin(step * MathF.PI / 40)))]);
        dashes.Texture = new(4, 1, [255, 255, 255, 255, 255, 255, 255, 255, 0, 0, 0, 0, 0, 0, 0, 0]) { Repeats = true, IsNearest = true };
        dashes.TextureLength = 0.4f;
        for (var index = 0; index < 3; index++)
        {
            var lamp = AddPicture("text/energy", 0, 0, 5);
            var trail = lamp.Owner.Add<TrailRenderer>();
            trail.StartWidth = 0.3f;
            trail.Duration = 1;
            trail.StartColor = Color.FromBits(0xffb93effu);
            trail.EndColor = Color.FromBits(0xf2932a00);
            trails.Add(trail);
        }
    }

    protected override void OnFrame()
    {
        for (var index = 0; index < trails.Count; index++)
        {
            var angle = (float)Clock.Now * 2.4f + index * MathF.Tau / 3;
            trails[index].Owner.LocalPosition = At(960 + 380 * MathF.Cos(angle), 760 + 170 * MathF.Sin(angle));
        }
    }

    private static LineRenderer AddLine(float startWidth, float endWidth, uint startColor, uint endColor, Vector3[] points)
    {
        var line = new SceneObject("Line").Add<LineRenderer>();
        (line.StartWidth, line.EndWidth) = (startWidth, endWidth);
        (line.StartColor, line.EndColor) = (Color.FromBits(startColor), Color.FromBits(endColor));
        line.Points.AddRange(points);
        return line;
    }
}
