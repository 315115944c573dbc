namespace tarn.home;

/// <summary>Where a compartment ends, and what stands there.</summary>
public class BayInfo
{
    public int offsetX;
    public FactoryOrder bayFurniture = new();
    public FactoryOrder bayType = new();

    /// <summary>Whether furniture may stand in this compartment.</summary>
    internal bool Takes(HomeFurnitureCA furniture) =>
        furniture.posTypes.Count == 0 || furniture.posTypes.Exists(pos => pos.type.id == bayType.id);
}
