/// <summary>A battle background that is a template; the sprites below its "FRONT" fade out during a fight.</summary>
public class Background(BackgroundCA record) : BackgroundBase(record)
{
    private readonly List<SpriteRenderer> _frontRenderList = [];
    private SceneObject? _background;

    public override void InitParams()
    {
        base.InitParams();
        if (ca.resStr == "" || Partner.ManagerOrNone<ResManager>()?.GetRes<Template>(ca.resStr) is not { } template)
            return;
        _background = template.Instantiate();
        _background.Layer = (int)Enum_System.Layer.Background;
        _background.LocalRotation = GameSetting.Instance.viewRotation;
        foreach (var child in _background.Find("FRONT")?.Children ?? [])
            if (child.Get<SpriteRenderer>() is { } front)
                _frontRenderList.Add(front);
        _background.SetActive(true);
        SetPosition(Vector3.Zero);
    }

    public override void SetPosition(Vector3 position)
    {
        if (Alive(_background))
            _background.Position = position;
    }

    public override void FrontFade(float endValue)
    {
        foreach (var front in _frontRenderList)
            Tweens.Value(front.Color.a, endValue, GameSetting.Instance.bgFrontFadeTime, alpha => front.Color = front.Color with { a = alpha }, front);
    }

    public override void RecyclePrivate()
    {
        if (Alive(_background))
            _background.SetActive(false);
        _frontRenderList.Clear();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        if (Alive(_background))
        {
            _background.Destroy();
            resManager.UnloadRes(ca.resStr, true, (string?)null);
        }
        base.Destroy();
    }
}
