namespace Plume;

/// <summary>Holds widgets together ("Group").</summary>
public class UIGroup : UIBase;
