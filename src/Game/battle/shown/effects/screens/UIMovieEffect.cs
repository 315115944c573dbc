using Plume;

/// <summary>A film in its own panel, which fades in and out.</summary>
public class UIMovieEffect(UIMovieEffectCA ca) : EffectViewBase(ca)
{
    private SceneObject? _effect;
    private UIVideo? _videoController;
    private RawImage? _image;
    private Vector3 _videoPosition;
    private float _maxAlpha;
    private Swell _alpha;

    public new UIMovieEffectCA ca => (UIMovieEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _effect = resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view);
        _videoController = _effect?.GetBelow<UIVideo>(includeInactive: true);
        _image = _videoController?.Owner.GetBelow<RawImage>(includeInactive: true);
        _videoPosition = _videoController?.Owner.LocalPosition ?? default;
        _maxAlpha = _image?.Color.a ?? 1;
    }

    public override void InitParams()
    {
        base.InitParams();
        var setting = GameSetting.Instance;
        SetVideoOffSet(setting.screenHeightRate * (float)ca.videoOffsetX, setting.screenWidthRate * (float)ca.videoOffsetY);
        _alpha = new(_maxAlpha, ca.fadeInFrame, ca.duration, ca.fadeOutFrame);
        SetAlpha(_alpha.Value);
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (_videoController is null)
            return;
        var film = new Held<UIMovieEffect>(this);
        _videoController.Play(ca.videoUrl, true, false, true, () => film.Product?.OnEnd(), false, null);
        _videoController.IsPlay = true;
    }

    public override void UpdatePrivate()
    {
        _alpha.Step();
        SetAlpha(_alpha.Value);
        if (_alpha.IsOver)
            OnEnd();
    }

    public override void SetSortOrder(int order)
    {
        if (_effect is { Layer: var layer } && layer != Layers.Number("UI") && _effect.Get<Canvas>() is { } canvas)
            canvas.SortingOrder = order;
    }

    public override void RecyclePrivate()
    {
        SetAlpha(_maxAlpha);
        _videoController?.ReleaseRes();
        SetVideoOffSet(0, 0);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, true, this);
        base.Destroy();
        (_effect, _videoController, _image) = (null, null, null);
    }

    private void SetVideoOffSet(float x, float y)
    {
        if (Alive(_videoController))
            _videoController.Owner.LocalPosition = _videoPosition + new Vector3(x, y, 0);
    }

    private void SetAlpha(float value)
    {
        if (Alive(_image))
            _image.Color = _image.Color.WithAlpha(value);
    }
}

/// <summary>The record of a film over the battle.</summary>
public class UIMovieEffectCA : EffectCA
{
    [ForBattle, Property("素材路径", After = nameof(customSortOrder))] public string resUrl = "";
    [ForBattle, Property("视频路径")] public string videoUrl = "";
    [Property("淡入帧数")] public int fadeInFrame;
    [Property("持续帧数")] public int duration;
    [Property("淡出帧数")] public int fadeOutFrame;
    [Property("视频偏移X轴", After = nameof(sortOrder))] public double videoOffsetX;
    [Property("视频偏移Y轴")] public double videoOffsetY;
}
