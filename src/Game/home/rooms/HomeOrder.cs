namespace tarn.home;

/// <summary>The sorting orders in a room. Its sprites stand upright, and only these numbers sort them by depth.</summary>
public static class HomeOrder
{
    public const int Wallpaper = 20;
    public const int WallPart = 21;
    public const int WallGridBack = 22;
    public const int WallGrid = 23;
    public const int OnWall = 30;
    public const int Floor = 60;
    public const int Carpet = 61;
    public const int FloorGridBack = 62;
    public const int FloorGrid = 63;
    public const int Standing = 100;

    /// <summary>The side of the coach through which the camera looks.</summary>
    public const int Front = 900;

    /// <summary>The difference between two rows of the floor.</summary>
    public const int Row = 20;

    /// <summary>A character on a cell: in front of what stands further back.</summary>
    public static int Of(TileVO tile) => Standing + (tile.y + 1) * Row + Row / 2;

    public static int Of(HomeFurniture furniture)
    {
        var kind = furniture.ca;
        // What takes no cells is a part of the coach itself: of its wall, or of the side in front.
        if (kind.type.id == HomeFurniture.DoorID || kind.x == 0)
            return kind.IsOnFloor ? Front : WallPart;
        if (!kind.IsOnFloor)
            return kind.type.id == HomeFurniture.WallPaperID ? Wallpaper : OnWall + Layer(kind);
        if (kind.type.id == HomeFurniture.FloorID)
            return Floor;
        return kind.sortingLayer == nameof(HomeSortingLayerType.Carpet) ? Carpet : Standing + (furniture.PosY + kind.z) * Row + Math.Min(furniture.PosZ, Row / 2 - 1);
    }

    private static int Layer(HomeFurnitureCA kind) => Enum.TryParse<HomeSortingLayerType>(kind.sortingLayer, out var layer) ? (int)layer : 0;
}
