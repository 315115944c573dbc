/// <summary>Types of ground.</summary>
public enum TileType { None, Grass, Brick, Snow, Mud, Rock, Water, Random }

/// <summary>A cell of a stored map, and what stands on it.</summary>
public class TileData
{
    public int tileid;
    public int posx;
    public int posy;
    public int rot;
    public TileType tileType;
    public int buildID;
    public int enemeyGroupID;
}
