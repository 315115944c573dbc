/// <summary>Enemies don't see its holder.</summary>
public class BuffInvisibel(BuffInvisibelCA ca) : UnitFlagBuff(ca, "Invisible")
{
    protected override ref bool Flag(Unit unit) => ref unit.isInvisible;

    protected override bool IsBorn(UnitCA record) => false;
}
