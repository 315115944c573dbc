namespace R.MapEvent;

/// <summary>Names a pin.</summary>
public class MapNeedleInfo
{
    public FactoryOrder id = new();
}
