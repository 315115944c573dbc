/// <summary>An effect that changes the whole picture of the battle's camera.</summary>
public abstract class PostEffectBase : EffectBase
{
    protected PostProcessBase? postEffect;

    /// <summary>How far the effect has come.</summary>
    protected float _currentTime;

    protected PostEffectBase(EffectCA ca) : base(ca) { }

    /// <summary>Which change of the picture the effect drives.</summary>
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
