using static EffectFactory;

/// <summary>An effect with a skeletal animation, which is played once or in a loop.</summary>
public partial class SkelEffect(SkelEffectCA ca) : EffectViewBase(ca)
{
    private static readonly Material Additive = new("") { IsAdditive = true };

    protected SkeletonRenderer _render = null!;

    private float _frameScale = 1;
    private int _currentFrame;
    private int _totalFrame;

    public new SkelEffectCA ca => (SkelEffectCA)base.ca;

    private int LastFrame => ca.isLoop ? ca.loopFrame : _totalFrame;

    public override void Init()
    {
        base.Init();
        _render = _view.Add<SkeletonRenderer>();
        _render.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
        if (ca.useAdditive)
            _render.Material = Additive;
    }

    public override void InitParams()
    {
        base.InitParams();
        _render.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
        SetScale(1f, 1f, 1f);
        _frameScale = 1;
        _totalFrame = ca.totalFrame;
        SetColor(Color.White);
        ForgetTweens();
        ca.Style(this);
        _currentFrame = Math.Min(_totalFrame, Math.Max(0, ca.startFrame));
        _render.Skeleton?.Advance(GameSetting.Instance.frameTime / _frameScale * _currentFrame);
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }

    public override void UpdatePrivate()
    {
        if (_currentFrame > 0)
            _render.Skeleton?.Advance((IsBulletTime ? _battleControlManager!.bulletTimeTweenTime : GameSetting.Instance.frameTime) / _frameScale);
        if (IsBetweenFrames)
            return;
        StepTweens();
        _currentFrame++;
        if ((!ca.isLoop || ca.loopFrame > 0) && _currentFrame > LastFrame)
            OnEnd();
    }

    /// <summary>Stretches the whole effect to a duration in frames. Below 1 it is unchanged.</summary>
    public void SetScaleFrame(int scaleFrame)
    {
        if (scaleFrame < 1)
            return;
        _totalFrame = scaleFrame;
        _frameScale = (float)scaleFrame / Math.Max(1, ca.totalFrame);
        StretchTweens();
    }

    /// <summary>Sets the duration in frames, without changing the animation's speed.</summary>
    public void SetTotalFrame(int totalFrame)
    {
        if (totalFrame > 0)
            _totalFrame = totalFrame;
    }

    public void SetColor(int r, int g, int b, int a) => SetColor(new Color(r / 255f, g / 255f, b / 255f, a / 255f));

    public void SetColor(Color color) => _render.Color = color;

    public override void SetScale(float x, float y, float z) => base.SetScale(ca.isTurn ? -x : x, y, z);

    public override void SetSortOrder(int order) => _render.SortingOrder = order;
}

/// <summary>The record of an effect with a skeletal animation, in the world or on a canvas.</summary>
public class SkelEffectCA : StyledEffectCA
{
    [Property("水平翻转", For = Figures, After = nameof(sortOrder))] public bool isTurn;

    /// <summary>Draws with additive blending.</summary>
    [Property("线性减淡", For = Skel)] public bool useAdditive;

    [Path("素材路径", For = Figures)]
    [Path("素材路径", For = Ring, After = nameof(customSortOrder))]
    public string resUrl = "";

    [Choice("动画名称", "")] public string aniName = "";

    [WithoutField("刷新时间", "refreshButton", Enum_System.PropertyType.SysButton)]
    [Obsolete("use totalFrame"), Property("动画时长", For = Figures)] public long aniTime_SN;

    /// <summary>The duration in frames when it doesn't loop.</summary>
    [Property("帧数")] public int totalFrame = 1;

    [Property("起始帧数", For = Figures)]
    [WithoutField("改过动画帧数", "frameChanged", Enum_System.PropertyType.Bool, After = nameof(scaleFrame))]
    public int startFrame;
}
