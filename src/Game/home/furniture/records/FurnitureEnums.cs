namespace tarn.home;

/// <summary>Where furniture can be placed.</summary>
public enum HomePlaceType
{
    Floor, Wall,
}

/// <summary>How rare furniture is.</summary>
public enum HomeRarityType
{
    White, Blue, Purple, Golden,
}

/// <summary>The layers of furniture: only pieces on the same one block each other.</summary>
public enum HomeSortingLayerType
{
    Default, Wallpaper, Sticker, Decorate, Floor, Carpet, WallGrid, FloorGrid, FloorFurniture,
}

/// <summary>A kind of compartment.</summary>
public class PosType
{
    [Reference<TagFactory>("隔间类型")] public FactoryOrder type = new();
}
