/*
 * Draws a map out of line renderers, pictures and texts, all placed through At from picture
 * coordinates. OnCreated lays down the table, the river, the lit line, the dashes and the stops,
 * and gives the train and the motes their trails. OnFrame then works out the positions of the
 * train and the motes from the clock alone, so no motion is carried from frame to frame. Stops
 * feeds the lines, the lamps, the names and the train's path, so moving a stop moves all of them
 * but its name, which has its own place.
 */
namespace Stages;

/// <summary>The map of the line: lines with bends and changing widths, dashes that run, and bands behind moving things.</summary>
public sealed class LinesStage : Stage
{
    /// <summary>
    /// Colours are written 0xRRGGBBAA.
    /// </summary>
    private const uint Ink = 0x2b2440ff, Gold = 0xf2932aff, River = 0x8fb3c0ff, Sea = 0xa9c4c6ff;

    // Names stand where no line runs.
    private static readonly (string Name, float X, float Y, bool IsLit, float NameX, float NameY)[] Stops =
    [
        ("Saltlamp", 640, 640, true, 640, 674), ("Ferrow", 860, 420, true, 860, 326), ("the Glass Flats", 1060, 640, true, 960, 676),
        ("Pinewatch", 1480, 790, false, 1500, 824), ("Deepcut", 1643, 420, false, 1740, 430),
    ];

    private readonly List<SceneObject> _motes = [];
    private LineRenderer _dashes = null!;
    private SceneObject _train = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        AddPicture("map/table", 960, 540, -11, 2.8f);
        AddPicture("map/paper", 960, 540, -10, 0.8f);
        // 62 points that go from y 215 to 947 in steps of 12 while x drifts from 1010 to about
        // 552, with a sine of 40 to either side for the bends.
        AddLine("River", 0.08f, 0.5f, River, Sea, -5, [.. Enumerable.Range(0, 62).Select(step => At(1010 - step * 7.5f + 40 * MathF.Sin(step * 0.2f), 215 + step * 12))]);
        var lit = Places(0, 3);
        // The dark bed is wider than the gold line and lies one order below it, which leaves a rim
        // of 0.06 on each side.
        AddLine("Bed", 0.26f, 0.26f, Ink, Ink, 0, lit);
        AddLine("Line", 0.14f, 0.14f, Gold, Gold, 1, lit);
        // Starts at stop 2, the last one of the lit line, so the dashes join on to it without a
        // gap.
        _dashes = AddLine("Dashes", 0.1f, 0.1f, 0x2b244090, 0x2b244040, 0, Places(2, 3));
        // Eight texels of four bytes each: 20 bytes of 255 make five solid white ones, and 12 zero
        // bytes make three clear ones. Repeated every 0.32, that gives dashes of 0.2 and gaps of
        // 0.12.
        _dashes.Texture = new(8, 1, [.. Enumerable.Repeat((byte)255, 20), .. new byte[12]]) { Repeats = true, IsNearest = true };
        _dashes.TextureLength = 0.32f;
        for (var index = 0; index < Stops.Length; index++)
            AddStop(Stops[index]);
        _train = AddPicture("icons/journey", 0, 0, 20, 0.9f).Owner;
        // The end colour has an alpha of 00, so the trail fades out; its order of 15 keeps it
        // under the train at 20.
        AddTrail(_train, 0.5f, 1.4f, 0xffb93eff, 0xffdd8500);
        for (var index = 0; index < 4; index++)
        {
            _motes.Add(AddPicture("effects/little_mote", 0, 0, 21, 0.9f).Owner);
            AddTrail(_motes[index], 0.16f, 0.7f, 0x4a5676c0, 0x4a567600);
        }
    }

    protected override void OnFrame()
    {
        var time = (float)Clock.Now;
        // Runs evenly from 2 down to 0 and back in about nine seconds. At time 0 it is |0.25 - 1|
        // * 2 = 1.5, halfway between the second and third stops.
        var way = MathF.Abs((time * 0.22f + 0.25f) % 2 - 1) * 2;
        // The whole part of way picks the stretch. Min holds it at 1, so that a way of exactly 2
        // means the end of the second stretch instead of the start of a third.
        var (from, to) = (Stops[(int)MathF.Min(way, 1)], Stops[(int)MathF.Min(way, 1) + 1]);
        var share = way - (int)MathF.Min(way, 1);
        _train.LocalPosition = At(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share - 30);
        for (var index = 0; index < _motes.Count; index++)
        {
            // Each mote has its own speed and starting angle, so they do not move as one; the
            // factor of 1.4 on y bends the circle into a wandering loop.
            var angle = time * (1.3f + index * 0.2f) + index * 1.7f;
            _motes[index].LocalPosition = At(1690 + MathF.Cos(angle) * (110 + index * 24), 660 + MathF.Sin(angle * 1.4f) * 100);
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

    private static void AddStop((string Name, float X, float Y, bool IsLit, float NameX, float NameY) stop)
    {
        AddPicture(stop.IsLit ? "map/lamp_lit" : "map/lamp_out", stop.X, stop.Y - 26, 5, 0.5f);
        var name = new SceneObject(stop.Name) { LocalPosition = At(stop.NameX, stop.NameY) }.Add<TextRenderer>();
        (name.Text, name.Size, name.IsBold, name.SortingOrder) = (stop.Name, 0.28f, stop.IsLit, 6);
        name.Color = Color.FromBits(stop.IsLit ? Ink : 0x5c4636ff);
    }

    private static void AddTrail(SceneObject thing, float width, float duration, uint startColor, uint endColor)
    {
        var trail = thing.Add<TrailRenderer>();
        (trail.StartWidth, trail.Duration, trail.SortingOrder) = (width, duration, 15);
        (trail.StartColor, trail.EndColor) = (Color.FromBits(startColor), Color.FromBits(endColor));
    }
}
