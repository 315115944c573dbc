namespace tarn.home;

/// <summary>What furniture lies among: only things of one kind are in each other's way.</summary>
public enum HomeSortingLayerType
{
    Default, Wallpaper, Sticker, Decorate, Floor, Carpet, WallGrid, FloorGrid, FloorFurniture,
}
