/// <summary>
/// Draws coloured shapes for developers over the picture of its object's camera. Shapes last for one frame: callers draw them again
/// whenever <see cref="Drawing"/> is raised.
/// </summary>
public partial class DrawGL : Renderer
{
    // Just behind the near clipping plane.
    private const float Ahead = 0.00001f;

    private Camera _cam = null!;
    private DrawList? _open;
    private uint _color;
    private Vector3 _centre;
    private Quaternion _turn;
    private Vector3 _size;

    /// <summary>The number of segments in a circle.</summary>
    public int CIRCLE_COUNT = 30;

    /// <summary>Raised after the camera has drawn everything else. Shapes can only be drawn during this event.</summary>
    public event Action? Drawing;

    public override void Draw(DrawList list)
    {
        if (!Platform.HasTools || Camera.Drawing != _cam)
            return;
        _open = list;
        list.Use(null);
        Guard.Run(Drawing);
        _open = null;
    }

    /// <summary>A square around a position on the screen, in pixels.</summary>
    public void DrawPoint2D(Color clr, float size, Vector2 pt)
    {
        Begin(clr);
        Vector3 At(float x, float y) => _cam.ScreenToWorld(new(pt.x + x, pt.y + y, _cam.Near + Ahead));
        Rectangle(At(-size, -size), At(-size, size), At(size, size), At(size, -size));
    }

    /// <summary>A line over the screen. This converts the points in the list from pixels to fractions of the screen.</summary>
    public void DrawLine2D(Color clr, float lineWidth, List<Vector2> posList)
    {
        for (var index = 0; index < posList.Count; index++)
            posList[index] = new(posList[index].x / Screen.Width, posList[index].y / Screen.Height);
        Begin(clr);
        Vector3 At(Vector2 share) => _cam.ScreenToWorld(new(share.x * Screen.Width, share.y * Screen.Height, _cam.Near + Ahead));
        for (var index = 1; index < posList.Count; index++)
        {
            var (from, to) = (posList[index - 1], posList[index]);
            if (lineWidth == 1)
            {
                Line(At(from), At(to));
                continue;
            }
            var beside = new Vector3(to.y - from.y, from.x - to.x, 0).Normalized * (lineWidth * 0.5f / Screen.Width);
            var half = new Vector2(beside.x, beside.y);
            Rectangle(At(from - half), At(from + half), At(to + half), At(to - half));
        }
    }

    public void DrawLine(Color clr, Vector3 pos, Vector3 forward, float size)
    {
        Begin(clr);
        Line(pos, pos + forward.Normalized * size);
    }

    public void DrawLine(Color clr, List<Vector3> posList)
    {
        Begin(clr);
        for (var index = 1; index < posList.Count; index++)
            Line(posList[index - 1], posList[index]);
    }

    public void DrawQuad(Color clr, Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4)
    {
        Begin(clr);
        Rectangle(p1, p2, p3, p4);
    }

    protected override void OnCreated()
    {
        _cam = Get<Camera>() ?? throw new InvalidOperationException($"'{Name}' has no camera to draw over.");
        SortingOrder = int.MaxValue;
    }

    private void Begin(Color clr) => Begin(clr, Vector3.Zero, Vector3.One, Quaternion.Identity);

    private void Begin(Color clr, Vector3 place, Vector3 scale, Quaternion dir) => (_color, _centre, _size, _turn) = (Vertex.Pack(clr), place, scale, dir);

    private void Triangle(Vector3 a, Vector3 b, Vector3 c)
    {
        if (_open is null)
            return;
        var corners = _open.AddVertices(3, out var first);
        (corners[0], corners[1], corners[2]) = (Corner(a), Corner(b), Corner(c));
        var order = _open.AddIndices(3);
        (order[0], order[1], order[2]) = (first, first + 1, first + 2);
    }

    private Vertex Corner(Vector3 point) => new(_centre + _turn * (_size * point), 0, 0, _color);

    private void Rectangle(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4)
    {
        Triangle(p1, p2, p3);
        Triangle(p3, p4, p1);
    }

    /// <summary>One pixel wide at any distance.</summary>
    private void Line(Vector3 from, Vector3 to)
    {
        var (a, b) = (_cam.WorldToScreen(from), _cam.WorldToScreen(to));
        if (a.z <= 0 || b.z <= 0)
            return;
        var half = new Vector3(b.y - a.y, a.x - b.x, 0).Normalized * 0.5f;
        Rectangle(_cam.ScreenToWorld(a - half), _cam.ScreenToWorld(a + half), _cam.ScreenToWorld(b + half), _cam.ScreenToWorld(b - half));
    }
}
