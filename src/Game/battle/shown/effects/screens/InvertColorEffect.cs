/// <summary>Inverts the colours of the screen for a moment. A newer one replaces the previous one.</summary>
public class InvertColorEffect(EffectShineCA ca) : PostEffectBase(ca)
{
    private static PostEffectManager PostEffects => Partner.Manager<PostEffectManager>();

    private Swell _alpha;

    public new EffectShineCA ca => (EffectShineCA)base.ca;

    protected override Enum_PostProcess.EffectType Type => Enum_PostProcess.EffectType.InvertColor;

    public override void InitParams()
    {
        base.InitParams();
        PostEffects.Reg(this);
        _alpha = ca.Swell();
        Show();
        postEffect?.Enable(true);
    }

    public override void RecyclePrivate()
    {
        PostEffects.Unreg(this);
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
