namespace tarn.home;

/// <summary>What a cell lies on.</summary>
public enum TileType
{
    ground = 0,
    wall = 1,
}
