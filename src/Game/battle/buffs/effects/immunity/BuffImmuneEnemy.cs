/// <summary>Enemies don't choose its holder as a target.</summary>
public class BuffImmuneEnemy(BuffImmuneEnemyCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isImmuneEnemy;

    protected override bool IsBorn(UnitCA record) => record.isImmuneEnemy;
}
