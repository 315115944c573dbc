/// <summary>A battle background that is a template; the sprites below its "FRONT" fade out during a fight.</summary>
public class Background(BackgroundCA record) : BackgroundBase(record)
{
    private readonly List<SpriteRenderer> _frontRenderList = [];
    private SceneObject? _bg;

    public override void InitParams()
    {
        base.InitParams();
        if (ca.resStr == "" || Partner.ManagerOrNone<ResManager>()?.GetRes<Template>(ca.resStr) is not { } template)
            return;
        _bg = template.Instantiate();
        _bg.Layer = (int)Enum_System.Layer.Background;
        _bg.LocalRotation = GameSetting.Instance.viewRotation;
        foreach (var child in _bg.Find("FRONT")?.Children ?? [])
            if (child.Get<SpriteRenderer>() is { } front)
                _frontRenderList.Add(front);
        _bg.SetActive(true);
        SetPosition(Vector3.Zero);
    }

    public override void SetPosition(Vector3 position)
    {
        if (Alive(_bg))
            _bg.Position = position;
    }

    public override void FrontFade(float endValue)
    {
        foreach (var front in _frontRenderList)
            Tweens.Value(front.Color.a, endValue, GameSetting.Instance.bgFrontFadeTime, alpha => front.Color = front.Color with { a = alpha }, front);
    }

    public override void RecyclePrivate()
    {
        if (Alive(_bg))
            _bg.SetActive(false);
        _frontRenderList.Clear();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        if (Alive(_bg))
        {
            _bg.Destroy();
            resManager.UnloadRes(ca.resStr, true, (string?)null);
        }
        base.Destroy();
    }
}
