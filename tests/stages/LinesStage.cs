namespace Stages;

/// <summary>The map of the line: lines with bends and changing widths, dashes that run, and bands behind moving things.</summary>
public sealed class LinesStage : Stage
{
    private const uint Ink = 0x2b2440ff, Gold = 0xf2932aff, River = 0x7fa6b8ff;

    private static readonly (string Name, float X, float Y, bool IsLit)[] Stops =
        [("Saltlamp", 330, 760, true), ("Ferrow", 640, 760, true), ("the Glass Flats", 860, 540, true), ("Pinewatch", 1180, 540, false), ("Deepcut", 1380, 340, false), ("who knows", 1640, 340, false)];

    private readonly List<SceneObject> motes = [];
    private LineRenderer dashes = null!;
    private SceneObject train = null!;

    protected override void OnCreated()
    {
        AddFlatCamera().Background = Color.FromBits(0x171d42ff);
        var sheet = AddPicture("ui/panel_paper", 960, 540, -10);
        (sheet.IsSliced, sheet.Size) = (true, new(17.6f, 9.6f));
        AddLine("River", 0.1f, 0.9f, River, River - 255, -5, [.. Enumerable.Range(0, 70).Select(step => At(500 + step * 8 + 90 * MathF.Sin(step * 0.12f), 130 + step * 12.2f))]);
        var lit = Places(0, 3);
        AddLine("Bed", 0.26f, 0.26f, Ink, Ink, 0, lit);
        AddLine("Line", 0.14f, 0.14f, Gold, Gold, 1, lit);
        dashes = AddLine("Dashes", 0.1f, 0.1f, 0x2b244090, 0x2b244040, 0, Places(2, 4));
        dashes.Texture = new(8, 1, [.. Enumerable.Repeat((byte)255, 20), .. new byte[12]]) { Repeats = true, IsNearest = true };
        dashes.TextureLength = 0.32f;
        for (var index = 0; index < Stops.Length; index++)
            AddStop(Stops[index], index is 0 or 1 or 3 ? 46 : -46);
        train = AddPicture("icons/journey", 0, 0, 20, 0.9f).Owner;
        AddTrail(train, 0.5f, 1.4f, 0xffb93eff, 0xffdd8500);
        for (var index = 0; index < 4; index++)
        {
            motes.Add(AddPicture("effects/little_mote", 0, 0, 21, 0.9f).Owner);
            AddTrail(motes[index], 0.16f, 0.7f, 0x4a5676c0, 0x4a567600);
        }
    }

    protected override void OnFrame()
    {
        var time = (float)Clock.Now;
        var way = MathF.Abs((time * 0.22f + 0.25f) % 2 - 1) * 2;
        var (from, to) = (Stops[(int)MathF.Min(way, 1)], Stops[(int)MathF.Min(way, 1) + 1]);
        var share = way - (int)MathF.Min(way, 1);
        train.LocalPosition = At(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share - 46);
        for (var index = 0; index < motes.Count; index++)
        {
            var angle = time * (1.3f + index * 0.2f) + index * 1.7f;
            motes[index].LocalPosition = At(1510 + MathF.Cos(angle) * (120 + index * 26), 620 + MathF.Sin(angle * 1.4f) * 110);
        }
    }

    private static Vector3[] Places(int first, int count) => [.. Stops.Skip(first).Take(count).Select(stop => At(stop.X, stop.Y))];

    private static LineRenderer AddLine(string name, float startWidth, float endWidth, uint startColor, uint endColor, int order, Vector3[] points)
    {
        var line = new SceneObject(name).Add<LineRenderer>();
        (line.StartWidth, line.EndWidth, line.SortingOrder) = (startWidth, endWidth, order);
        (line.StartColor, line.EndColor) = (Color.FromBits(startColor), Color.FromBits(endColor));
        line.Points.AddRange(points);
        return line;
    }

    private static void AddStop((string Name, float X, float Y, bool IsLit) stop, float below)
    {
        AddPicture(stop.IsLit ? "ui/wave_mark_lit" : "ui/wave_mark", stop.X, stop.Y, 5, 1.5f);
        var name = new SceneObject(stop.Name) { LocalPosition = At(stop.X, stop.Y + below) }.Add<TextRenderer>();
        (name.Text, name.Size, name.IsBold, name.SortingOrder) = (stop.Name, 0.28f, stop.IsLit, 6);
        name.Color = Color.FromBits(stop.IsLit ? Ink : 0x5c4636c0);
    }

    private static void AddTrail(SceneObject thing, float width, float duration, uint startColor, uint endColor)
    {
        var trail = thing.Add<TrailRenderer>();
        (trail.StartWidth, trail.Duration, trail.SortingOrder) = (width, duration, 15);
        (trail.StartColor, trail.EndColor) = (Color.FromBits(startColor), Color.FromBits(endColor));
    }
}
