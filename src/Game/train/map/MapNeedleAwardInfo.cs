namespace R.MapEvent;

/// <summary>What a pin gives.</summary>
public class MapNeedleAwardInfo
{
    public FactoryOrder id = new();
    public int num;
}
