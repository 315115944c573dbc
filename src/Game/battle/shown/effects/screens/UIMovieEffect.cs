using Plume;

/// <summary>A film in a panel of its own, which comes and goes softly.</summary>
public class UIMovieEffect(UIMovieEffectCA ca) : EffectViewBase(ca)
{
    private SceneObject? effect;
    private UIVideo? videoController;
    private RawImage? rawImg;
    private Vector3 videoPos;
    private float maxAlpha;
    private Swell alpha;

    public new UIMovieEffectCA ca => (UIMovieEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        effect = resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view);
        videoController = effect?.GetBelow<UIVideo>(includeInactive: true);
        rawImg = videoController?.Owner.GetBelow<RawImage>(includeInactive: true);
        videoPos = videoController?.Owner.LocalPosition ?? default;
        maxAlpha = rawImg?.Color.a ?? 1;
    }

    public override void InitParams()
    {
        base.InitParams();
        var setting = GameSetting.Instance;
        SetVideoOffSet(setting.screenHeightRate * (float)ca.videoOffsetX, setting.screenWidthRate * (float)ca.videoOffsetY);
        alpha = new(maxAlpha, ca.fadeInFrame, ca.duration, ca.fadeOutFrame);
        SetAlpha(alpha.Value);
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (videoController is null)
            return;
        var film = new Held<UIMovieEffect>(this);
        videoController.Play(ca.videoUrl, true, false, true, () => film.Product?.OnEnd(), false, null);
        videoController.IsPlay = true;
    }

    public override void UpdatePrivate()
    {
        alpha.Step();
        SetAlpha(alpha.Value);
        if (alpha.IsOver)
            OnEnd();
    }

    public override void SetSortOrder(int order)
    {
        if (effect is { Layer: var layer } && layer != Layers.Number("UI") && effect.Get<Canvas>() is { } canvas)
            canvas.SortingOrder = order;
    }

    public override void RecyclePrivate()
    {
        SetAlpha(maxAlpha);
        videoController?.ReleaseRes();
        SetVideoOffSet(0, 0);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, true, this);
        base.Destroy();
        (effect, videoController, rawImg) = (null, null, null);
    }

    private void SetVideoOffSet(float x, float y)
    {
        if (Alive(videoController))
            videoController.Owner.LocalPosition = videoPos + new Vector3(x, y, 0);
    }

    private void SetAlpha(float value)
    {
        if (Alive(rawImg))
            rawImg.Color = rawImg.Color.WithAlpha(value);
    }
}

/// <summary>The record of a film over the battle.</summary>
public class UIMovieEffectCA : EffectCA
{
    [Property("素材路径", After = nameof(customSortOrder))] public string resUrl = "";
    [Property("视频路径")] public string videoUrl = "";
    [Property("淡入帧数")] public int fadeInFrame;
    [Property("持续帧数")] public int duration;
    [Property("淡出帧数")] public int fadeOutFrame;
    [Property("视频偏移X轴", After = nameof(sortOrder))] public double videoOffsetX;
    [Property("视频偏移Y轴")] public double videoOffsetY;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
        handler.AddRes(videoUrl);
    }
}
