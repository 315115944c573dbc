/// <summary>The arrow from the pressed card to where the player points.</summary>
public class ArrowUnit
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static CameraManager Cameras => Partner.Manager<CameraManager>();

    private const string ArrowResUrl = "UI/Battle/ArrowUnit";

    // Distances from the camera.
    private const float StartDepth = 10;
    private const float EndDepth = 12;

    /// <summary>How far above the card the arrow begins, in pixels of the design.</summary>
    public int linePosOffsetY = 100;

    private Canvas? _canvas;
    private SceneObject? _arrowUnit;
    private SceneObject _spriteArrow = null!;
    private SpriteRenderer _arrowTopRenderer = null!;
    private LineRenderer _lineRenderer = null!;
    private Vector3 _defaultArrowAngle;
    private FramePictures<Texture> _line = null!;
    private FramePictures<Sprite> _top = null!;
    private Vector3 _startPosition;
    private Vector3 _endPosition;

    public void Init()
    {
        _canvas = Partner.Manager<UIManager>().GetCanvas()?.Get<Canvas>();
        var rules = DataManager.Current.battleConfig!.ca;
        _line = new(Resources, rules.arrowUnitEffectId.GetCA<EffectFrameSequenceCA>());
        _top = new(Resources, rules.effectArrowTopId.GetCA<EffectFrameSequenceCA>());
        if (Resources.GetRes<Template>(ArrowResUrl) is not { } template)
            return;
        _arrowUnit = template.Instantiate();
        _spriteArrow = _arrowUnit.Children[0];
        _arrowTopRenderer = _spriteArrow.Get<SpriteRenderer>()!;
        _lineRenderer = _arrowUnit.Children[1].Get<LineRenderer>()!;
        _defaultArrowAngle = _spriteArrow.EulerAngles;
    }

    public void SetActive(bool isActive) => _arrowUnit?.SetActive(isActive);

    /// <summary>Begins above a card, which lies at a place of the battle's screen.</summary>
    public void SetStartPosition(Vector3 card)
    {
        if (Cameras.MainCamera is not { } camera || _canvas is not { } canvas)
            return;
        var place = canvas.ToScreen(card);
        _startPosition = camera.ScreenToWorld(new(place.x, place.y + linePosOffsetY * canvas.ScaleFactor, StartDepth));
    }

    /// <summary>Points at a place on the screen.</summary>
    public void SetEndPosition(Vector3 pointer)
    {
        if (!Alive(_arrowUnit) || Cameras.MainCamera is not { } camera)
            return;
        ShowPictures();
        _endPosition = camera.ScreenToWorld(new(pointer.x, pointer.y, EndDepth));
        if (_lineRenderer.Points.Count > 0)
            _spriteArrow.Position = _lineRenderer.Points[^1];
        Draw();
        var way = _endPosition - _startPosition;
        var angle = Vector3.Angle(way.Normalized, Vector3.Right);
        _spriteArrow.EulerAngles = _defaultArrowAngle + new Vector3(0, 0, angle - 90);
        _lineRenderer.Owner.EulerAngles = angle is > 50 and < 145 ? new(90, 0, 0) : Vector3.Zero;
    }

    public void Destroy()
    {
        Resources.UnloadRes(ArrowResUrl, true, ArrowResUrl);
        _line.Release(Resources);
        _top.Release(Resources);
        if (Alive(_arrowUnit))
            _arrowUnit.DestroyNow();
        _arrowUnit = null;
    }

    private void ShowPictures()
    {
        if (_line.Next() is { } texture)
            _lineRenderer.Texture = texture;
        if (_top.Next() is { } sprite)
            _arrowTopRenderer.Sprite = sprite;
    }

    // Draws a curve that ends just before the goal, where the arrowhead lies.
    private void Draw()
    {
        var (start, end, points) = (_startPosition, _endPosition, _lineRenderer.Points);
        var top = new Vector3((start.x + end.x) / 2, start.y + end.y, (start.z + end.z) / 2);
        points.Clear();
        points.Add(start);
        for (var index = 1; index < _line.Count; index++)
        {
            var share = (float)index / _line.Count;
            points.Add((1 - share) * (1 - share) * start + 2 * (1 - share) * share * top + share * share * end);
        }
    }
}
