/// <summary>Enemies don't choose its holder as a target.</summary>
public class BuffImmuneEnemy(BuffImmuneEnemyCA ca) : BuffSustain(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            unit.isImmuneEnemy = true;
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (IsStart && target is Unit unit)
            unit.isImmuneEnemy = unit.ca.isImmuneEnemy;
    }
}
