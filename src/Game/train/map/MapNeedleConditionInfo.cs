namespace R.MapEvent;

/// <summary>Something that a pin waits for.</summary>
public class MapNeedleConditionInfo
{
    public FactoryOrder id = new();
}
