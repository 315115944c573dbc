/// <summary>A flash over the whole screen.</summary>
public class EffectShine(EffectShineCA ca) : EffectViewBase(ca)
{
    private static CameraManager Cameras => Partner.Manager<CameraManager>();

    private SpriteRenderer _renderer = null!;
    private Texture? _white;
    private Swell _alpha;

    public new EffectShineCA ca => (EffectShineCA)base.ca;

    public override void Init()
    {
        base.Init();
        _renderer = _view.Add<SpriteRenderer>();
        _white = new Texture(1, 1, [255, 255, 255, 255], "White");
        _renderer.Sprite = new Sprite(_white);
    }

    public override void InitParams()
    {
        base.InitParams();
        _alpha = ca.Swell();
        Show();
    }

    public override void Destroy()
    {
        _white?.Unload();
        base.Destroy();
    }

    /// <summary>The scale is fixed, large enough for any screen.</summary>
    public override void SetScale(float x, float y, float z) => _view.LocalScale = new(4000, 4000, 1);

    /// <summary>The place is fixed, just in front of the camera.</summary>
    public override void SetLocalPosition(float x, float y, float z)
    {
        var camera = Cameras.GetPosition();
        _container.Position = new(camera.x, 0, camera.z + 1);
        _view.LocalPosition = new(0, camera.y, 0);
    }

    public override void UpdatePrivate()
    {
        _alpha.Step();
        Show();
        if (_alpha.IsOver)
            OnEnd();
    }

    public override void SetSortOrder(int order) => _renderer.SortingOrder = order;

    private void Show() => _renderer.Color = ca.Color.WithAlpha(_alpha.Value);
}

/// <summary>The record of a flash over the whole screen, or of a moment with inverted colours.</summary>
public class EffectShineCA : EffectCA
{
    [Property("R")] public int r = 255;
    [Property("G")] public int g = 255;
    [Property("B")] public int b = 255;
    [Property("A")] public int a = 255;
    [Property("淡入帧数")] public int fadeInFrame = 1;
    [Property("持续帧数")] public int duration = 1;
    [Property("淡出帧数")] public int fadeOutFrame = 1;

    internal Color Color => new(r / 255f, g / 255f, b / 255f);

    internal Swell Swell() => new(a / 255f, fadeInFrame, duration, fadeOutFrame);
}
