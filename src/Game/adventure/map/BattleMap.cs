using KX.Basic;

/// <summary>A map of cells.</summary>
public class BattleMap(int xWidth = 18, int yWidth = 18)
{
    public static List<TileType> brushTileType =
        [TileType.None, TileType.Grass, TileType.Brick, TileType.Mud, TileType.Rock, TileType.Snow, TileType.Water, TileType.Random];

    public int xWidth = xWidth;
    public int yWidth = yWidth;
    public List<int> mapobjs = [];
    public Map<Vector3, TileData> mapData = new();

    /// <summary>The cell that was asked for last.</summary>
    public Vector3 IndexPos;

    public static string MapConfigPath => Folders.Installed + "/Data/Map/mapconfig.txt";

    public int _ToIndex(int x, int y) => x + y * xWidth;

    public TileData? Get(int x, int y, int z) => mapData.TryGetValue(IndexPos = new(x, y, z), out var tile) ? tile : null;

    public void Set(int x, int y, int z) => mapData[IndexPos = new(x, y, z)] = new() { rot = y };
}
