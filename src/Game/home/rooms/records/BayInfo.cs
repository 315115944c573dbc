namespace tarn.home;

/// <summary>Where a compartment ends, and what stands there.</summary>
public class BayInfo
{
    [Property("偏移X")] public int offsetX;
    [Reference<HomeFurnitureFactory>("隔间家具")] public FactoryOrder bayFurniture = new();
    [Reference<TagFactory>("隔间类型")] public FactoryOrder bayType = new();

    /// <summary>Whether furniture may stand in this compartment.</summary>
    internal bool Takes(HomeFurnitureCA furniture) =>
        furniture.posTypes.Count == 0 || furniture.posTypes.Exists(pos => pos.type.id == bayType.id);
}
