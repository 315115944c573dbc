namespace Plume;

/// <summary>The base of widgets in the world map.</summary>
public class MapBase : UIBase;
