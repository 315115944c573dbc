/// <summary>
/// Draws coloured shapes for developers over the picture of its object's camera. Shapes last for one frame: callers draw them again
/// whenever <see cref="Drawing"/> is raised.
/// </summary>
public partial class DrawGL : Renderer
{
    // Just behind the near clipping plane.
    private const float Ahead = 0.00001f;

    private Camera _camera = null!;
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
        if (!Platform.HasTools || Camera.Drawing != _camera)
            return;
        _open = list;
        list.Use(null);
        Guard.Run(Drawing);
        _open = null;
    }

    /// <summary>A square around a position on the screen, in pixels.</summary>
    public void DrawPoint2D(Color color, float size, Vector2 point)
    {
        Begin(color);
        Vector3 At(float x, float y) => _camera.ScreenToWorld(new(point.x + x, point.y + y, _camera.Near + Ahead));
        Rectangle(At(-size, -size), At(-size, size), At(size, size), At(size, -size));
    }

    /// <summary>A line over the screen. This converts the points in the list from pixels to fractions of the screen.</summary>
    public void DrawLine2D(Color color, float lineWidth, List<Vector2> points)
    {
        for (var index = 0; index < points.Count; index++)
            points[index] = new(points[index].x / Screen.Width, points[index].y / Screen.Height);
        Begin(color);
        Vector3 At(Vector2 share) => _camera.ScreenToWorld(new(share.x * Screen.Width, share.y * Screen.Height, _camera.Near + Ahead));
        for (var index = 1; index < points.Count; index++)
        {
            var (from, to) = (points[index - 1], points[index]);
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

    public void DrawLine(Color color, Vector3 start, Vector3 forward, float length)
    {
        Begin(color);
        Line(start, start + forward.Normalized * length);
    }

    public void DrawLine(Color color, List<Vector3> points)
    {
        Begin(color);
        for (var index = 1; index < points.Count; index++)
            Line(points[index - 1], points[index]);
    }

    public void DrawQuad(Color color, Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4)
    {
        Begin(color);
        Rectangle(p1, p2, p3, p4);
    }

    protected override void OnCreated()
    {
        _camera = Get<Camera>() ?? throw new InvalidOperationException($"'{Name}' has no camera to draw over.");
        SortingOrder = int.MaxValue;
    }

    private void Begin(Color color) => Begin(color, Vector3.Zero, Vector3.One, Quaternion.Identity);

    private void Begin(Color color, Vector3 place, Vector3 scale, Quaternion rotation) => (_color, _centre, _size, _turn) = (Vertex.Pack(color), place, scale, rotation);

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
        var (a, b) = (_camera.WorldToScreen(from), _camera.WorldToScreen(to));
        if (a.z <= 0 || b.z <= 0)
            return;
        var half = new Vector3(b.y - a.y, a.x - b.x, 0).Normalized * 0.5f;
        Rectangle(_camera.ScreenToWorld(a - half), _camera.ScreenToWorld(a + half), _camera.ScreenToWorld(b + half), _camera.ScreenToWorld(b - half));
    }
}
