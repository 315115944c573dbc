/// <summary>A post-processing effect of the battle's camera.</summary>
public abstract class PostEffectBase : EffectBase
{
    protected PostProcessBase? postEffect;

    /// <summary>The progress of the effect.</summary>
    protected float _currentTime;

    protected PostEffectBase(EffectCA ca) : base(ca) { }

    /// <summary>The type of post-processing that the effect controls.</summary>
    protected abstract Enum_PostProcess.EffectType Type { get; }

    public override void Init()
    {
        base.Init();
        postEffect = Partner.Manager<CameraManager>().GetPostProcessEffect(Type);
        if (postEffect is { Initialized: false })
            postEffect.Init();
    }

    public override void RecyclePrivate()
    {
        if (Alive(postEffect))
            postEffect.Enable(false);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        base.Destroy();
        postEffect = null;
    }
}
