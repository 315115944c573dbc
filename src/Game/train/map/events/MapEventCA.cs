namespace R.MapEvent;

/// <summary>The record of an event on the world map.</summary>
public class MapEventCA : CABase
{
    [Obsolete, Path("插针资源路径")] public string resUrl = "";
}
