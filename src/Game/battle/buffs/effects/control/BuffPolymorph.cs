/// <summary>Gives its holder another form for a while.</summary>
public class BuffPolymorph(BuffPolymorphCA ca) : BuffSustain(ca, "Polymorph")
{
    public new BuffPolymorphCA ca = ca;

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
