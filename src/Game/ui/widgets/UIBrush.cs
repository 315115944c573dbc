using Plume;

/// <summary>An area on which the player draws one line; when the line is finished, it clicks a button.</summary>
public class UIBrush : Component, IPointerTarget
{
    private const string BrushTexture = "_BrushTex";

    // A position that no other camera sees.
    private static readonly Vector3 Apart = new(0, -50000, 0);

    public float lineSize = 2;
    public Color color = new(0, 0, 1);

    /// <summary>Sees only the line; one unit is one pixel.</summary>
    public Camera? cam;

    /// <summary>Shows what the camera sees.</summary>
    public RawImage? render;

    /// <summary>The drawing in its material is cleared when the area closes.</summary>
    public Image? img;

    public UIBtn? btn_link;
    public LineRenderer? line;

    /// <summary>The line's width from its start to its end; null for a constant <see cref="lineSize"/>.</summary>
    public Curve? curve;

    /// <summary>Provides the line's material.</summary>
    public Image? mat_src;

    /// <summary>The finished line, in fractions of the screen's size.</summary>
    public readonly List<List<Vector2>> allPoints = [];

    private readonly List<Vector2> _showPoints = [];
    private bool _isEnter;
    private bool _isEnable;

    /// <summary>No step has passed since the area was enabled.</summary>
    private bool _isNew;

    private SceneObject? _easel;

    /// <summary>Stores the line; nothing more can be drawn until the area is enabled again.</summary>
    public void EndDraw()
    {
        _isEnable = false;
        allPoints.Clear();
        allPoints.Add([.. _showPoints]);
        _showPoints.Clear();
    }

    bool IPointerTarget.Takes(PointerKind kind) => kind is PointerKind.Enter or PointerKind.Exit;

    void IPointerTarget.OnPointer(PointerKind kind, PointerState pointer) => _isEnter = kind == PointerKind.Enter;

    protected override void OnEnabled()
    {
        _isEnable = _isNew = true;
        SetUpEasel();
        if (line is not null)
        {
            line.Material = mat_src?.Material;
            line.StartColor = line.EndColor = color;
            line.StartWidth = line.EndWidth = lineSize;
            line.Widths = curve;
            line.Points.Clear();
        }
        if (cam is null)
            return;
        cam.Target = Graphics.GetTemporary(Screen.Width, Screen.Height);
        if (render is not null)
            render.Texture = cam.Target;
    }

    protected override void OnDisabled()
    {
        // Without its target the camera would draw over the screen.
        if (Alive(_easel))
            _easel.SetActive(false);
        if (Alive(cam))
        {
            Graphics.Release(cam.Target);
            cam.Target = null;
        }
        if (Alive(render))
            render.Texture = null;
        allPoints.Clear();
        _showPoints.Clear();
        if (Alive(img))
            img.Material?.Values.Set(BrushTexture, null);
    }

    protected override void OnDestroyed()
    {
        if (Alive(_easel))
            _easel.Destroy();
    }

    protected override void OnFixedStep()
    {
        if (!_isEnable)
            return;
        if (_isEnter && Input.ButtonHeld())
            AddPoint(Input.Pointer);
        // The click that has opened the area doesn't end a line.
        var isNew = _isNew;
        _isNew = false;
        if (isNew || !Input.ButtonReleased())
            return;
        EndDraw();
        btn_link?.BtnClick();
    }

    private void AddPoint(Vector2 place)
    {
        _showPoints.Add(new(place.x / Screen.Width, place.y / Screen.Height));
        line?.Points.Add(new(place.x - Screen.Width / 2, place.y - Screen.Height / 2, 0));
    }

    // Cameras don't render objects below a canvas, so the line and its camera get a root object of their own.
    private void SetUpEasel()
    {
        _easel ??= new SceneObject(Name + " easel") { Position = Apart };
        _easel.SetActive(true);
        if (line is not null)
        {
            line.Owner.SetParent(_easel, keepWorld: false);
            line.Owner.LocalPosition = Vector3.Zero;
            line.IsInWorld = false;
        }
        if (cam is null)
            return;
        cam.Owner.SetParent(_easel, keepWorld: false);
        cam.Owner.LocalPosition = new(0, 0, -10);
        cam.IsOrthographic = true;
        cam.OrthographicSize = Screen.Height / 2f;
        (cam.Clear, cam.Background) = (CameraClear.Color, Color.Clear);
    }
}
