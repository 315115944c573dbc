/// <summary>What a pin on the world map waits for. The map reads its record alone.</summary>
public class MapNeddleCondition(MapNeddleConditionCA ca) : Product(ca)
{
    public new MapNeddleConditionCA ca = ca;
}
