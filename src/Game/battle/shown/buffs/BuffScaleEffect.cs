/// <summary>Shows an effect that grows as long as the buff lasts.</summary>
public class BuffScaleEffect(BuffScaleEffectCA ca) : BuffSustain(ca)
{
    public new BuffScaleEffectCA ca => (BuffScaleEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var (first, last) = ((float)ca.initScale, (float)(ca.scalePreFrame * lastingFrame + ca.initScale));
        if (ca.tag != "" && target is Unit)
            snapshot!.SetAttributeBase((long)(last * SafeMath.safeNumberTime), ca.tag, "Number", true);
        var shown = owner?.GetViewExchangeEffect(ca.effectId.id) ?? ca.effectId.id;
        if (target is not Unit unit || shown < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(shown) is not EffectBase effect)
            return 0;
        SetEffect(effect, unit, 0.2f, ca.effectPointType, ca.offsetX, ca.offsetY);
        var frames = lastingFrame + ca.afterScaleFrame;
        if (effect is SkelEffect figure)
        {
            figure.SetTotalFrame(frames);
            figure.SetScaleTween(0, lastingFrame, first, last, first, last);
        }
        else if (effect is EffectParticleBase particles)
        {
            particles.SetTotalFrame(frames);
            particles.SetScaleTween(0, lastingFrame, first, last);
        }
        return 0;
    }
}

/// <summary>The record of a buff with a growing effect.</summary>
public class BuffScaleEffectCA : BuffSustainCA
{
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("X偏移")] public double offsetX;
    [Property("Y偏移")] public double offsetY;
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Property("初始缩放")] public double initScale;
    [Property("每帧缩放")] public double scalePreFrame;

    /// <summary>The name under which the action stores the effect's final size.</summary>
    [Property("缩放标签")] public string tag = "";

    [Property("缩放后停留帧数")] public int afterScaleFrame;
}
