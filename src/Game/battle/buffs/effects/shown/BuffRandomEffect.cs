/// <summary>Shows one of several things at a unit. The battle doesn't depend on which.</summary>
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

/// <summary>The record of several things to see.</summary>
public class BuffRandomEffectCA : BuffBaseCA
{
    public List<BuffRandomEffectFVO> randomEffectList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in randomEffectList)
            handler.AddId(row.effectId);
    }
}

/// <summary>One thing to see.</summary>
public class BuffRandomEffectFVO
{
    public FactoryOrder effectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
}
