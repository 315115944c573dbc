namespace GenWorld;

/// <summary>Chooses each cell's ground by its biome and height.</summary>
public class World
{
    /// <summary>Seeded anew for each terrain.</summary>
    internal Random RandomNumbers = new();

    /// <summary>The terrain sinks towards its edge.</summary>
    public bool useFalloff;

    public float falloffImmunity = 15;
    public float falloffDistance = 10;
    public bool singleBiome;
    public int biomeIndex;
    public float biomeScale = 1;
    public List<BiomeData> biomeData = [];

    public float CalculateFalloff(float distance) => Math.Clamp(1 - (distance - falloffImmunity) / falloffDistance, 0, 1);

    /// <summary>The strongest biome at a position.</summary>
    public int GenerateBiomeOutput(Vector2 position)
    {
        var (best, most) = (0, float.MinValue);
        for (var i = 0; i < biomeData.Count; i++)
            if (biomeData[i].biomeStrength.Sample(position) is var strength && strength > most)
                (best, most) = (i, strength);
        return best;
    }

    public SceneObject? GenerateTile(Vector2 position, SceneObject parent, float worldSize, float chunkSize, bool generateTemplateInstances = false)
    {
        var (tile, height, _) = Make(position, parent, worldSize, chunkSize, isMap: false);
        if (tile is not null)
            tile.Position = new(0, height, 0);
        return tile;
    }

    public SceneObject? GenerateTile(Vector2 position, SceneObject parent, bool generateTemplateInstances, out TileType type)
    {
        (var tile, var height, type) = Make(position, parent, 1, 1, isMap: true);
        if (tile is not null)
            tile.Position = new(position.x, height, position.y);
        return tile;
    }

    private (SceneObject? Tile, float Height, TileType Type) Make(Vector2 position, SceneObject parent, float worldSize, float chunkSize, bool isMap)
    {
        var place = position / worldSize / chunkSize;
        var biome = biomeData[singleBiome ? biomeIndex : GenerateBiomeOutput(place / biomeScale)];
        var settings = biome.chunkSettings;
        var height = biome.biomeNoise.Sample(place) - settings.mountainPreventionValue;
        if (useFalloff)
            height *= CalculateFalloff((position - new Vector2(parent.Position.x, parent.Position.z)).Length / worldSize / chunkSize);
        height = MathF.Round(height * 10) / 10;
        if (height >= settings.mountainLevel)
            height += settings.mountainPreventionValue;

        Template? ground;
        var type = TileType.None;
        if (height <= settings.waterLevel)
            (ground, type, height) = (Pick(biome.waterTiles), TileType.Water, settings.waterHeight * worldSize);
        else if (height >= settings.mountainLevel && biome.mountainTiles.Length > 0)
            (ground, type) = (Pick(biome.mountainTiles), TileType.Random);
        else if (biome.tiles is not { Length: > 0 } kinds)
            ground = null;
        else
        {
            var kind = isMap ? BiomeData.PickIndex(kinds.Length, RandomNumbers) : Math.Clamp((int)((position.x + 50) / 100 * kinds.Length), 0, kinds.Length - 1);
            (ground, type) = (kinds[kind].GetRandomNoise(random: RandomNumbers), (TileType)(kind + 1));
        }
        var y = height * settings.chunkYMultiplication + (height > 0 ? settings.commonChunkOffset : 0) + (height >= settings.mountainLevel ? settings.mountainDistortion : 0);
        return (ground?.Instantiate(parent), y * worldSize, type);
    }

    private Template? Pick(Template[] templates) => templates.Length == 0 ? null : templates[RandomNumbers.Next(templates.Length)];
}
