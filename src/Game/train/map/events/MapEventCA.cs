namespace R.MapEvent;

/// <summary>Something that can happen on the world map.</summary>
public class MapEventCA : CABase
{
    public string resUrl = "";
}
