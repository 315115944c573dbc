/// <summary>Shows a random one of several effects at a unit. The choice doesn't affect the battle.</summary>
public class BuffRandomEffect(BuffRandomEffectCA ca) : BuffBase(ca)
{
    public new BuffRandomEffectCA ca => (BuffRandomEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit || ca.randomEffectList.Count == 0)
            return 0;
        var row = ca.randomEffectList[ca.randomEffectList.Count == 1 ? 0 : (int)(SafeMath.RandomUnsafe() * ca.randomEffectList.Count)];
        EffectPlace.Show(owner, unit, row.effectId.id, row.effectPointType, row.offsetX, row.offsetY);
        return 0;
    }
}

/// <summary>The record of a buff that shows one of several effects.</summary>
public class BuffRandomEffectCA : BuffBaseCA
{
    [Property("特效列表", Columns = "effectId")] public List<BuffRandomEffectFVO> randomEffectList = [];
}

/// <summary>One of the effects to choose from.</summary>
public class BuffRandomEffectFVO
{
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Origin);
    [Property("X偏移")] public double offsetX;
    [Property("Y偏移")] public double offsetY;
}
