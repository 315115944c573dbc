/// <summary>Creates the unit that owns the buffs of a side or of the weather.</summary>
internal static class SystemUnit
{
    /// <summary>Null when the battle's configuration has no record for it.</summary>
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
