/// <summary>Gives the pointer's position in the world, and shows an effect where the mouse button is released.</summary>
public class MouseManager : ManagerBase
{
    private static EffectFactory? Effects => Partner.FactoryOrNone<EffectFactory>();
    private static DataManager? Data => Partner.ManagerOrNone<DataManager>();

    private const int UILayer = 5;
    private const int InFront = 9999;

    private (Vector3 Place, Vector3 Normal) _planeGround;
    private (Vector3 Place, Vector3 Normal) _planeCardEffect;
    private Vector3 _rayHitPoint;
    private SceneObject? _canvas;

    public override void Init()
    {
        base.Init();
        _rayHitPoint = Vector3.Zero;
        _planeGround = (Vector3.Zero, Vector3.Up);
        var angle = GameSetting.Instance.viewRotation.EulerAngles.x * MathF.PI / 180;
        _planeCardEffect = (new(0, 0, -9), new Vector3(0, MathF.Tan(angle), -1).Normalized);
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.AddCantPauseLink(this, Update);
        MakeCanvas();
    }

    public override void Clear()
    {
        base.Clear();
        RemoveCanvas();
    }

    /// <summary>In pixels of the window.</summary>
    public Vector3 GetMousePosition() => Input.Pointer;

    /// <summary>Where the ray through the pointer hits the ground; if it misses, the last hit.</summary>
    public Vector3 GetMouseWorldPositionGround() => Meet(_planeGround);

    /// <summary>Where the ray through the pointer hits the plane of the cards' effects; if it misses, the last hit.</summary>
    public Vector3 GetMouseWorldPositionCardEffect() => Meet(_planeCardEffect);

    private Vector3 Meet((Vector3 Place, Vector3 Normal) plane) =>
        _rayHitPoint = Camera.Main?.ScreenToPlane(Input.Pointer, plane.Place, plane.Normal) ?? _rayHitPoint;

    private void Update()
    {
        if (!Input.ButtonReleased() || CBus.Instance.currentScene == "Entrance" || Data?.defaultConfig?.ca.clickEffectId.id is not { } id || id < 1)
            return;
        if (Effects?.Produce(id) is not EffectBase effect)
            return;
        var setting = GameSetting.Instance;
        var scale = MathF.Min(setting.scaleWidth, setting.scaleHeight);
        var place = PointerEvents.Pointer.ReleasePosition;
        effect.SetLocalPosition((place.x - Screen.Width / 2f) / scale, (place.y - Screen.Height / 2f) / scale, 0);
        if (Alive(_canvas))
            effect.SetParent(_canvas);
        effect.Excute();
    }

    private void MakeCanvas()
    {
        RemoveCanvas();
        if (World.Find("Canvas") is not { } parent)
            return;
        _canvas = new SceneObject("ClickEffectCanvas", parent) { Layer = UILayer };
        var canvas = _canvas.Add<Canvas>();
        canvas.OverridesSorting = true;
        canvas.SortingOrder = InFront;
        _canvas.Rect!.Fill();
        Partner.ManagerOrNone<ResManager>()?.GetRes<Template>("UI/Common/Focus")?.Instantiate(_canvas);
    }

    private void RemoveCanvas()
    {
        if (Alive(_canvas))
            _canvas.Destroy();
        _canvas = null;
    }
}
