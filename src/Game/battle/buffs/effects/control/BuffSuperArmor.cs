/// <summary>Nothing interrupts its holder.</summary>
public class BuffSuperArmor(BuffSuperArmorCA ca) : BuffSustain(ca, "SuperArmor")
{
    public new BuffSuperArmorCA ca = ca;

    private UnitViewSkel? Figure => ca.enableOutline ? (target as Unit)?.view as UnitViewSkel : null;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Figure?.SetOutlineColor(ca.lineColorRNormalized, ca.lineColorGNormalized, ca.lineColorBNormalized, (float)ca.lineColorA, (float)ca.outlineWidth);
        return 0;
    }

    public override void RecyclePrivate()
    {
        if (IsStart)
            Figure?.SetOutlineColor(0, 0, 0, 0, 0);
        base.RecyclePrivate();
    }
}
