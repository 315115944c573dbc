namespace R.MapEvent;

/// <summary>Things that the player must own before a pin shows.</summary>
public class MapNeedleConditionItemInfo
{
    public FactoryOrder id = new();
    public int num;
}
