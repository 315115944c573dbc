namespace tarn.home;

/// <summary>The surface of a cell.</summary>
public enum TileType
{
    ground = 0,
    wall = 1,
}
