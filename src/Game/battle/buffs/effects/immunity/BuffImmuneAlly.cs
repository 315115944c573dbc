/// <summary>Allies don't choose its holder as a target.</summary>
public class BuffImmuneAlly(BuffImmuneAllyCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isImmuneAlly;

    protected override bool IsBorn(UnitCA record) => record.isImmuneAlly;
}
