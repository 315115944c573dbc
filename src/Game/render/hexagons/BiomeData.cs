namespace GenWorld;

/// <summary>A kind of land: what lies on it, and where it is.</summary>
public class BiomeData
{
    public TileDiversityData[] tiles = [];
    public Template[] mountainTiles = [];
    public Template[] waterTiles = [];

    /// <summary>How high it is.</summary>
    public NoiseData biomeNoise = new();

    /// <summary>How strong it is at a place: the strongest kind gets it.</summary>
    public NoiseData biomeStrength = new();

    public ChunkSettings chunkSettings = new();

    /// <summary>One of so many kinds by chance. The last stays in reserve, unless it is the only one.</summary>
    internal static int PickIndex(int count, Random lots) => lots.Next(Math.Max(1, count - 1));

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

/// <summary>The looks of one sort of ground.</summary>
public class TileDiversityData
{
    public Template[] template = [];

    public Template? GetRandomNoise(Random lots) => template.Length == 0 ? null : template[BiomeData.PickIndex(template.Length, lots)];
}

/// <summary>Plants that grow at the same places.</summary>
public class FoliageLayer
{
    public enum PickingMode { Uniform, Weighted }

    public record struct WeightedTemplate(Template template, float weight = 1);

    public List<Template> templates = [];
    public List<WeightedTemplate> weightedTemplates = [];
    public PickingMode pickingMode;
    public float threshold;
    public NoiseData layerNoise = new();

    public Template? PickTemplate(Random lots)
    {
        if (pickingMode == PickingMode.Uniform)
            return templates.Count == 0 ? null : templates[lots.Next(templates.Count)];
        var left = lots.NextSingle() * weightedTemplates.Sum(entry => entry.weight);
        foreach (var (template, weight) in weightedTemplates)
            if ((left -= weight) < 0)
                return template;
        return null;
    }
}
