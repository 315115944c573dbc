/// <summary>All buffs.</summary>
public class BuffFactory : FactoryBase
{
    public BuffBase? Produce(
        int buffId, Unit? owner, Snapshot? snapshot, UnitAction? action, IBuffSystem? target, PointSN positionSN, bool isSkill, int from, int fromUnitSID) => null;
}
