/// <summary>Shows something that grows as long as it lasts.</summary>
public class BuffScaleEffect(BuffScaleEffectCA ca) : BuffSustain(ca)
{
    public new BuffScaleEffectCA ca => (BuffScaleEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var (first, last) = ((float)ca.initScale, (float)(ca.scalePreFrame * lastingFrame + ca.initScale));
        if (ca.tag != "" && target is Unit)
            snapshot!.SetAttributeBase((long)(last * SafeMath.safeNumberTime), ca.tag, "Number", true);
        if (target is not Unit unit || Partner.FactoryOrNone<EffectFactory>()?.Produce(owner?.GetViewExchangeEffect(ca.effectId.id) ?? ca.effectId.id) is not EffectBase effect)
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

/// <summary>The record of something that grows.</summary>
public class BuffScaleEffectCA : BuffSustainCA
{
    public double initScale;
    public double scalePreFrame;

    /// <summary>The name under which the action finds the size at the end.</summary>
    public string tag = "";

    public FactoryOrder effectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
    public int afterScaleFrame;
}
