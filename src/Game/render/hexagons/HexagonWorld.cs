using KX.Basic;
using Random = System.Random;

namespace GenWorld;

/// <summary>Generates a terrain of hexagons or squares around a viewer, cell by cell.</summary>
public class HexagonWorld : Component
{
    public enum Grid { Hexagon, Square }

    /// <summary>From the middle of a hexagon to the middle of the next one in its row, and from row to row.</summary>
    public const float chunkSizeX = 1.7320508f;

    public const float chunkSizeZ = 1.5f;
    private const float HalfHexagon = 0.8660254f;

    private float _untilUpdate;

    public bool autoGenerate = true;

    /// <summary>The terrain follows the viewer.</summary>
    public bool infiniteWorld;

    /// <summary>Seconds between two checks of the viewer's position.</summary>
    public float updateTime = 0.2f;

    /// <summary>How far the viewer has to move before the terrain is extended.</summary>
    public int tolerance = 10;

    /// <summary>The terrain's extent in each direction, in cells.</summary>
    public int viewDst = 25;

    public SceneObject? viewer;
    public bool randomSeed = true;
    public int seed;
    public float worldSizeMultiplier = 1;
    public float chunkSize = 1;
    public World world = new();
    public Grid grid;
    public Action? onPreGenerate;
    public Action? onPostGenerate;

    public readonly Dictionary<Vector2, Chunk> chunkDictionary = [];
    public Vector2 lastViewerUpdate { get; private set; }

    public SceneObject CurrentViewer => infiniteWorld && Alive(viewer) ? viewer : Owner;

    public Vector2 ViewerPos => new(CurrentViewer.Position.x, CurrentViewer.Position.z);

    private float CellSize => chunkSize * worldSizeMultiplier;

    /// <summary>The position of a cell when cells have the size 1.</summary>
    public static Vector2 CalculateOffset(float x, float z, Grid grid) =>
        grid == Grid.Square ? new(x, z) : new(x * chunkSizeX + (z % 2 != 0 ? HalfHexagon : 0), z * chunkSizeZ);

    public Vector2 WorldToGrid(Vector2 place)
    {
        var (width, depth) = grid == Grid.Square ? (1f, 1f) : (chunkSizeX, chunkSizeZ);
        return CalculateOffset(MathF.Round(place.x / width / CellSize), MathF.Round(place.y / depth / CellSize), grid) * CellSize;
    }

    /// <summary>Generates a new terrain in place of the old one.</summary>
    public void Generate()
    {
        lastViewerUpdate = ViewerPos;
        SafeGenerate();
        chunkDictionary.Clear();
        UpdateVisibleChunks(lastViewerUpdate);
    }

    /// <summary>Clears the terrain and seeds the next one.</summary>
    public void SafeGenerate()
    {
        SeedRandom();
        ClearChildren();
    }

    public void ClearChildren()
    {
        foreach (var child in Owner.Children.ToArray())
            child.Destroy();
    }

    public int RandomizeSeed(ref int seed) => seed = Random.Shared.Next(-1000000, 1000000);

    public void InitializeNoise()
    {
        foreach (var biome in world.biomeData)
        {
            biome.biomeNoise.Initialize(world.RandomNumbers);
            biome.biomeStrength.Initialize(world.RandomNumbers);
        }
    }

    public void ScheduleUpdate()
    {
        var place = WorldToGrid(ViewerPos);
        if ((place - lastViewerUpdate).LengthSquared < tolerance * tolerance)
            return;
        lastViewerUpdate = place;
        UpdateVisibleChunks(place);
    }

    public void UpdateVisibleChunks(Vector2 around)
    {
        onPreGenerate?.Invoke();
        var made = 0;
        for (var x = -viewDst; x <= viewDst; x++)
            for (var z = -viewDst; z <= viewDst; z++)
            {
                var key = WorldToGrid(around + new Vector2(x, z) * CellSize);
                if (chunkDictionary.TryGetValue(key, out var known))
                {
                    known.UpdateChunk();
                    continue;
                }
                var tile = world.GenerateTile(key, Owner, worldSizeMultiplier, chunkSize);
                if (tile is not null)
                    tile.Name = $"{made++}";
                chunkDictionary[key] = new(key, tile, worldSizeMultiplier, chunkSize, Owner, grid, world.RandomNumbers);
            }
        onPostGenerate?.Invoke();
    }

    /// <summary>Generates a square terrain and the map that describes it.</summary>
    public Map<Vector3, TileData> UpdateVisibleChunks(int width, SceneObject parent, Dictionary<Vector3, SceneObject?> tiles)
    {
        SeedRandom();
        tiles.Clear();
        var map = new Map<Vector3, TileData>();
        for (var x = 0; x <= width; x++)
            for (var z = 0; z <= width; z++)
            {
                var place = WorldToGrid(new(x, z));
                // Two cells may have the same position; the later one replaces the earlier one.
                tiles.GetValueOrDefault(new(place.x, 0, place.y))?.Destroy();
                tiles[new(place.x, 0, place.y)] = world.GenerateTile(place, parent, false, out var type);
                map.Add(new(x, 0, z), new() { tileType = type, posx = x, posy = z });
            }
        return map;
    }

    protected override void OnStarted()
    {
        _untilUpdate = updateTime;
        if (autoGenerate)
            Generate();
    }

    protected override void OnFrame()
    {
        _untilUpdate -= Clock.Delta;
        if (!infiniteWorld || _untilUpdate > 0)
            return;
        _untilUpdate = updateTime;
        ScheduleUpdate();
    }

    private void SeedRandom()
    {
        if (randomSeed)
            RandomizeSeed(ref seed);
        world.RandomNumbers = new Random(seed);
        InitializeNoise();
    }
}
