/// <summary>Inverts the colours of the screen for a moment. A newer one ends the one before.</summary>
public class InvertColorEffect(EffectShineCA ca) : PostEffectBase(ca)
{
    private PostEffectManager _postEffectManager = null!;
    private Swell _alpha;

    public new EffectShineCA ca => (EffectShineCA)base.ca;

    protected override Enum_PostProcess.EffectType Type => Enum_PostProcess.EffectType.InvertColor;

    public override void Init()
    {
        base.Init();
        _postEffectManager = Partner.Manager<PostEffectManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        _postEffectManager.Reg(this);
        _alpha = ca.Swell();
        Show();
        postEffect?.Enable(true);
    }

    public override void RecyclePrivate()
    {
        _postEffectManager.Unreg(this);
        base.RecyclePrivate();
    }

    public override void UpdatePrivate()
    {
        _alpha.Step();
        Show();
        if (_alpha.IsOver)
            OnEnd();
    }

    private void Show() => postEffect?.SetPropertyColor("_Color", ca.Color.WithAlpha(_alpha.Value));
}
