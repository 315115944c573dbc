/// <summary>Enemies can neither hit its holder nor aim at it.</summary>
public class BuffCantBeHit(BuffCantBeHitCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isCantBeHit;

    protected override bool IsBorn(UnitCA record) => record.isCantBeHit;
}
