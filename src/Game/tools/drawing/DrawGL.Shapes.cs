// Shapes in world space. Their vertices are defined around the origin, and then scaled, rotated and moved.
public partial class DrawGL
{
    private static readonly Vector3 Top = new(0, 0.5f, 0), Bottom = new(0, -0.5f, 0);

    public void DrawBox(Color color, Vector3 center, Vector3 scale, Quaternion rotation)
    {
        Begin(color, center, scale, rotation);
        var (a, b) = (new Vector3(0.5f, 0, 0.5f), new Vector3(0.5f, 0, -0.5f));
        Side(Bottom - a, Bottom + a);
        Side(Bottom + a, Top + b);
        Side(Top + b, Bottom - a);
        Side(Bottom - a, Top - b);
        Side(Top - b, Bottom + a);
        Side(Top - b, Top + b);
    }

    public void DrawSphere(Color color, Vector3 center, float size) => DrawSphere(color, center, new(size, size, size), Quaternion.Identity);

    public void DrawSphere(Color color, Vector3 center, Vector3 scale, Quaternion rotation)
    {
        Begin(color, center, scale, rotation);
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

    public void DrawCircle(Color color, Vector3 center, float size) => DrawCircle(color, center, new(size, size), Quaternion.Identity);

    public void DrawCircle(Color color, Vector3 center, Vector2 scale, Quaternion rotation) => DrawSector(color, 180, center, scale, rotation);

    /// <summary>A sector of a circle; the angle in degrees extends to either side of its front.</summary>
    public void DrawSector(Color color, float angle, Vector3 center, Vector2 scale, Quaternion rotation)
    {
        Begin(color, center, new(scale.x / 2, 1, scale.y / 2), rotation);
        foreach (var (from, to) in Arc(angle))
            Triangle(Vector3.Zero, from, to);
    }

    public void DrawCylinder(Color color, Vector3 center, Vector3 scale, Quaternion rotation) => DrawRound(color, 180, center, scale, rotation, hasWalls: false);

    /// <summary>A sector of a cylinder, closed by two walls.</summary>
    public void DrawSectorCylinder(Color color, float angle, Vector3 center, Vector3 scale, Quaternion rotation) => DrawRound(color, angle, center, scale, rotation, hasWalls: true);

    private void DrawRound(Color color, float angle, Vector3 center, Vector3 scale, Quaternion rotation, bool hasWalls)
    {
        Begin(color, center, new(scale.x / 2, scale.y, scale.z / 2), rotation);
        var (count, last) = (0, CIRCLE_COUNT - 1);
        foreach (var (from, to) in Arc(angle))
        {
            Shade(color, 0.8f);
            Triangle(Top, from + Top, to + Top);
            Shade(color, 0.6f);
            Rectangle(from + Top, to + Top, to + Bottom, from + Bottom);
            Shade(color, 0.5f);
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

    private void Shade(Color color, float share) => _color = Vertex.Pack(color * new Color(share, share, share, share));

    /// <summary>An axis-aligned rectangle between two opposite corners.</summary>
    private void Side(Vector3 corner, Vector3 opposite)
    {
        var (c1, c2) = corner.y == opposite.y ? (new Vector3(corner.x, corner.y, opposite.z), new Vector3(opposite.x, corner.y, corner.z))
            : corner.x == opposite.x ? (new(corner.x, corner.y, opposite.z), new(corner.x, opposite.y, corner.z))
            : (new(corner.x, opposite.y, corner.z), new(opposite.x, corner.y, corner.z));
        Triangle(corner, c1, opposite);
        Triangle(opposite, c2, corner);
    }
}
