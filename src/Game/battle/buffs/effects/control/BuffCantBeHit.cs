/// <summary>Enemies can neither hit its holder nor aim at it.</summary>
public class BuffCantBeHit(BuffCantBeHitCA ca) : BuffSustain(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            unit.isCantBeHit = true;
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && target is Unit unit)
            unit.isCantBeHit = unit.ca.isCantBeHit;
        base.OnEnd();
    }
}
