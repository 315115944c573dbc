/// <summary>Something that happens on the world map.</summary>
public class MapEventBase;
