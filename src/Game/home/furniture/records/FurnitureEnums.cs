namespace tarn.home;

/// <summary>Where furniture goes.</summary>
public enum HomePlaceType
{
    Floor, Wall,
}

/// <summary>How rare furniture is.</summary>
public enum HomeRarityType
{
    White, Blue, Purple, Golden,
}

/// <summary>What furniture lies among: only things of one kind are in each other's way.</summary>
public enum HomeSortingLayerType
{
    Default, Wallpaper, Sticker, Decorate, Floor, Carpet, WallGrid, FloorGrid, FloorFurniture,
}

/// <summary>A kind of compartment.</summary>
public class PosType
{
    [Reference<TagFactory>("隔间类型")] public FactoryOrder type = new();
}
