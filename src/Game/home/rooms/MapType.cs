namespace tarn.home;

/// <summary>The two grids of a room.</summary>
public enum MapType
{
    floor = 0,
    wall = 1,
}
