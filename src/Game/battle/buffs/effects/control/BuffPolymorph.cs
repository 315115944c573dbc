/// <summary>Gives its holder another form for a while.</summary>
public class BuffPolymorph(BuffPolymorphCA ca) : BuffSustain(ca, "Polymorph")
{
    public new BuffPolymorphCA ca => (BuffPolymorphCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit)
            return 0;
        unit.Polymorph(this);
        EffectPlace.Show(owner, unit, ca.changeEffectId.id, ca.effectPointType, ca.offsetX, ca.offsetY);
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd && target is Unit unit)
            unit.DispelPolymorph(this);
        base.OnEnd();
    }

    public void PlayDispelPolymorphEffect(Unit target) =>
        EffectPlace.Show(owner, target, ca.dispelPolymorphEffectId.id, ca.dispelEffectPointType, ca.dispelOffsetX, ca.dispelOffsetY);
}

/// <summary>The record of other forms.</summary>
public class BuffPolymorphCA : BuffSustainCA
{
    public FactoryOrder changeEffectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
    public List<BuffPolymorphFVO> list = [];
    public FactoryOrder dispelPolymorphEffectId = new();
    public string dispelEffectPointType = "";
    public double dispelOffsetX;
    public double dispelOffsetY;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(changeEffectId);
        handler.AddId(dispelPolymorphEffectId);
        foreach (var row in list)
        {
            handler.AddId(row.targetCreatureId);
            handler.AddId(row.targetControllerId);
        }
    }
}

/// <summary>A form that a unit can take, and who decides for it then.</summary>
public class BuffPolymorphFVO
{
    public FactoryOrder targetCreatureId = new();
    public FactoryOrder targetControllerId = new();
}
