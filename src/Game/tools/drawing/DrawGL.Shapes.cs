// Shapes in world space. Their vertices are defined around the origin, and then scaled, rotated and moved.
public partial class DrawGL
{
    private static readonly Vector3 Top = new(0, 0.5f, 0), Bottom = new(0, -0.5f, 0);

    public void DrawBox(Color clr, Vector3 center, Vector3 scale, Quaternion dir)
    {
        Begin(clr, center, scale, dir);
        var (a, b) = (new Vector3(0.5f, 0, 0.5f), new Vector3(0.5f, 0, -0.5f));
        Side(Bottom - a, Bottom + a);
        Side(Bottom + a, Top + b);
        Side(Top + b, Bottom - a);
        Side(Bottom - a, Top - b);
        Side(Top - b, Bottom + a);
        Side(Top - b, Top + b);
    }

    public void DrawSphere(Color clr, Vector3 center, float size) => DrawSphere(clr, center, new(size, size, size), Quaternion.Identity);

    public void DrawSphere(Color clr, Vector3 center, Vector3 scale, Quaternion dir)
    {
        Begin(clr, center, scale, dir);
        var (around, down) = (Step(360), Quaternion.AngleAxis(360f / CIRCLE_COUNT, Vector3.Forward));
        var here = Quaternion.LookRotation(new(-1, 0, 0));
        for (var meridian = 0; meridian < CIRCLE_COUNT; meridian++)
        {
            var (next, upper) = (around * here, Top);
            for (var band = 0; band < CIRCLE_COUNT / 2; band++)
            {
                var lower = down * upper;
                Rectangle(here * upper, around * (here * upper), around * (next * lower), next * lower);
                upper = lower;
            }
            here = next;
        }
    }

    public void DrawCircle(Color clr, Vector3 center, float size) => DrawCircle(clr, center, new(size, size), Quaternion.Identity);

    public void DrawCircle(Color clr, Vector3 center, Vector2 scale, Quaternion dir) => DrawSector(clr, 180, center, scale, dir);

    /// <summary>A sector of a circle; the angle in degrees extends to either side of its front.</summary>
    public void DrawSector(Color clr, float angle, Vector3 center, Vector2 scale, Quaternion dir)
    {
        Begin(clr, center, new(scale.x / 2, 1, scale.y / 2), dir);
        foreach (var (from, to) in Arc(angle))
            Triangle(Vector3.Zero, from, to);
    }

    public void DrawCylinder(Color clr, Vector3 center, Vector3 scale, Quaternion dir) => DrawRound(clr, 180, center, scale, dir, hasWalls: false);

    /// <summary>A sector of a cylinder, closed by two walls.</summary>
    public void DrawSectorCylinder(Color clr, float angle, Vector3 center, Vector3 scale, Quaternion dir) => DrawRound(clr, angle, center, scale, dir, hasWalls: true);

    private void DrawRound(Color clr, float angle, Vector3 center, Vector3 scale, Quaternion dir, bool hasWalls)
    {
        Begin(clr, center, new(scale.x / 2, scale.y, scale.z / 2), dir);
        var (count, last) = (0, CIRCLE_COUNT - 1);
        foreach (var (from, to) in Arc(angle))
        {
            Shade(clr, 0.8f);
            Triangle(Top, from + Top, to + Top);
            Shade(clr, 0.6f);
            Rectangle(from + Top, to + Top, to + Bottom, from + Bottom);
            Shade(clr, 0.5f);
            Triangle(Bottom, from + Bottom, to + Bottom);
            if (hasWalls && count == 0)
                Rectangle(from + Top, Top, Bottom, from + Bottom);
            else if (hasWalls && count == last)
                Rectangle(to + Top, Top, Bottom, to + Bottom);
            count++;
        }
    }

    private Quaternion Step(float angle) => Quaternion.AngleAxis(angle / CIRCLE_COUNT, Vector3.Up);

    /// <summary>The segments along the arc of a sector.</summary>
    private IEnumerable<(Vector3 From, Vector3 To)> Arc(float angle)
    {
        var (step, from) = (Step(2 * angle), Quaternion.AngleAxis(-angle, Vector3.Up) * Vector3.Forward);
        for (var piece = 0; piece < CIRCLE_COUNT; piece++)
        {
            var to = step * from;
            yield return (from, to);
            from = to;
        }
    }

    private void Shade(Color clr, float share) => _color = Vertex.Pack(clr * new Color(share, share, share, share));

    /// <summary>An axis-aligned rectangle between two opposite corners.</summary>
    private void Side(Vector3 p1, Vector3 p2)
    {
        var (c1, c2) = p1.y == p2.y ? (new Vector3(p1.x, p1.y, p2.z), new Vector3(p2.x, p1.y, p1.z))
            : p1.x == p2.x ? (new(p1.x, p1.y, p2.z), new(p1.x, p2.y, p1.z))
            : (new(p1.x, p2.y, p1.z), new(p2.x, p1.y, p1.z));
        Triangle(p1, c1, p2);
        Triangle(p2, c2, p1);
    }
}
