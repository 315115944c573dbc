namespace R.MapEvent;

/// <summary>A view of the world map that the player has entered.</summary>
public class WorldMapSession(MapSessionCA ca) : MapSessionBase(ca);
