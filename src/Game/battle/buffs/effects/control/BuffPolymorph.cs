/// <summary>Gives its holder another form while it lasts.</summary>
public class BuffPolymorph(BuffPolymorphCA ca) : BuffSustain(ca, "Polymorph")
{
    public new BuffPolymorphCA ca => (BuffPolymorphCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit)
            return 0;
        unit.Polymorph(this);
        EffectPlace.Show(owner, unit, ca.changeEffectId.id, ca.effectPointType, ca.offsetX, ca.offsetY, Enum_Unit.Direction.right);
        return 0;
    }

    public void PlayDispelPolymorphEffect(Unit target) =>
        EffectPlace.Show(owner, target, ca.dispelPolymorphEffectId.id, ca.dispelEffectPointType, ca.dispelOffsetX, ca.dispelOffsetY, Enum_Unit.Direction.right);

    protected override void Undo()
    {
        // A unit that leaves the battle starts no further action.
        if (target is Unit { isRecycled: false } unit)
            unit.DispelPolymorph(this);
    }
}

/// <summary>The record of other forms.</summary>
public class BuffPolymorphCA : BuffSustainCA
{
    [Reference<EffectFactory>("变形特效")] public FactoryOrder changeEffectId = new();
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Origin);
    [Property("X偏移")] public double offsetX;
    [Property("Y偏移")] public double offsetY;
    [Property("变形列表", Columns = "targetCreatureId")] public List<BuffPolymorphFVO> list = [];
    [Reference<EffectFactory>("解除特效")] public FactoryOrder dispelPolymorphEffectId = new();
    [Choice<Enum_Buff.EffectPoint>("解除特效位置")] public string dispelEffectPointType = nameof(Enum_Buff.EffectPoint.Origin);
    [Property("解除X偏移")] public double dispelOffsetX;
    [Property("解除Y偏移")] public double dispelOffsetY;
}

/// <summary>A form that a unit can take, and the controller that it then has.</summary>
public class BuffPolymorphFVO
{
    [Reference<UnitFactory>("目标单位")] public FactoryOrder targetCreatureId = new();
    [Reference<ControllerFactory>("控制器")] public FactoryOrder targetControllerId = new();
}
