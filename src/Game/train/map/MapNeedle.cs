namespace R.MapEvent;

/// <summary>A pin on the world map.</summary>
public class MapNeedle(MapNeedleCA ca) : Product(ca)
{
    public new MapNeedleCA ca => (MapNeedleCA)base.ca;
}
