namespace Adv;

/// <summary>A stored map. Its cells lie column by column, and both sides count from 0 to their last index.</summary>
public struct MapData
{
    public int mapx;
    public int mapy;
    public TileData[]? data;
}
