namespace GenWorld;

/// <summary>A biome: its tiles, and where it occurs.</summary>
public class BiomeData
{
    public TileDiversityData[] tiles = [];
    public Template[] mountainTiles = [];
    public Template[] waterTiles = [];

    /// <summary>The height of the terrain.</summary>
    public NoiseData biomeNoise = new();

    /// <summary>The biome's strength at a position: the strongest biome wins.</summary>
    public NoiseData biomeStrength = new();

    public ChunkSettings chunkSettings = new();

    /// <summary>A random index. The last one is never picked, unless it is the only one.</summary>
    internal static int PickIndex(int count, Random random) => random.Next(Math.Max(1, count - 1));

    public class ChunkSettings
    {
        public float waterLevel;
        public float waterHeight;
        public float mountainLevel;
        public float chunkYMultiplication = 1;
        public float commonChunkOffset;
        public float mountainPreventionValue;
        public float mountainDistortion;
    }
}

/// <summary>The variants of one kind of ground.</summary>
public class TileDiversityData
{
    public Template[] template = [];

    public Template? GetRandomNoise(float per = 0, Random? random = null) =>
        template.Length == 0 ? null : template[BiomeData.PickIndex(template.Length, random ?? Random.Shared)];
}

/// <summary>Plants that grow in the same positions.</summary>
public class FoliageLayer
{
    public enum PickingMode { Uniform, Weighted }

    public record struct WeightedTemplate(Template template, float weight = 1);

    public List<Template> templates = [];
    public List<WeightedTemplate> weightedTemplates = [];
    public PickingMode pickingMode;
    public float threshold;
    public NoiseData layerNoise = new();

    public Template? PickTemplate(Random? random = null)
    {
        random ??= Random.Shared;
        if (pickingMode == PickingMode.Uniform)
            return templates.Count == 0 ? null : templates[random.Next(templates.Count)];
        var left = random.NextSingle() * weightedTemplates.Sum(entry => entry.weight);
        foreach (var (template, weight) in weightedTemplates)
            if ((left -= weight) < 0)
                return template;
        return null;
    }
}
