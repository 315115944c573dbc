/// <summary>Puts another buff in the place of one that its holder is about to get.</summary>
public class BuffChangeBuff(BuffChangeBuffCA ca) : BuffSustain(ca, "ExchangeBuff")
{
    public new BuffChangeBuffCA ca = ca;

    /// <summary>The other buff. It acts for this one's owner, but comes from where the replaced one came from.</summary>
    internal BuffBase? Replace(IBuffSystem holder, PointSN positionSN, int from, int fromUnitSID) =>
        _buffFactory.Produce(ca.changeBuffId.id, owner, snapshot, action, holder, positionSN, isSkill, from, fromUnitSID);
}
