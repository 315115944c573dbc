namespace Plume;

/// <summary>The base of widgets that stand in the world map.</summary>
public class MapBase : UIBase;
