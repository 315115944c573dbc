/// <summary>Replaces the effects of another buff on the same holder.</summary>
public class BuffChangeSustainEffect(BuffChangeSustainEffectCA ca) : BuffSustain(ca, "ChangeSustainEffect")
{
    public new BuffChangeSustainEffectCA ca => (BuffChangeSustainEffectCA)base.ca;

    private BuffSustain? Other => target?.buffSystem.GetSpecifiedBuff(ca.buffId.id) is { IsEnd: false } other ? other : null;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (Other is { } other && other.IsExistLastingEffect())
            other.ChangeSustainEffect();
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (!isRecycled)
            Other?.ChangeSustainEffect();
    }
}

/// <summary>The record of a buff that replaces another one's effects.</summary>
public class BuffChangeSustainEffectCA : BuffSustainCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buffId = new();
    [Reference<EffectFactory>("出现特效")] public FactoryOrder appearEffectId = new();
    [Choice<Enum_Buff.EffectPoint>("出现特效位置")] public string appearEffectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("出现X偏移")] public double appearOffsetX;
    [Property("出现Y偏移")] public double appearOffsetY;
    [Reference<EffectFactory>("持续特效")] public FactoryOrder sustainEffectId = new();
    [Choice<Enum_Buff.EffectPoint>("持续特效位置")] public string sustainEffectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("持续X偏移")] public double sustainOffsetX;
    [Property("持续Y偏移")] public double sustainOffsetY;
    [Reference<EffectFactory>("消失特效")] public FactoryOrder disappearEffectId = new();
    [Choice<Enum_Buff.EffectPoint>("消失特效位置")] public string disappearEffectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("消失X偏移")] public double disappearOffsetX;
    [Property("消失Y偏移")] public double disappearOffsetY;
}
