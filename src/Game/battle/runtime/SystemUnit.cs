/// <summary>Makes the units that stand for a side or for the weather wherever somebody must be the sender of a buff.</summary>
internal static class SystemUnit
{
    /// <summary>None when the rules of battle name no record for it.</summary>
    public static Unit? Make(Enum_Unit.Side side)
    {
        var id = DataManager.Current.battleConfig!.ca.sysUnit.id;
        if (id < 1 || Partner.Factory<UnitFactory>().Produce(id) is not Unit unit)
            return null;
        unit.SetCoordinate(-999, 0, 0, Enum_Unit.Direction.right);
        unit.Side = side;
        return unit;
    }
}
