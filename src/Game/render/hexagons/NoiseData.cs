namespace GenWorld;

/// <summary>Noise: a value for each position, which changes smoothly.</summary>
public class NoiseData
{
    public enum NoiseType { Simple, Rigid }

    /// <summary>Fractal noise: octaves of Perlin noise, each finer than the one before.</summary>
    public class SimpleNoise
    {
        public int seed;
        public float offset;
        public float strenght = 1;
        public float scale = 1;
        public int octaves = 1;

        /// <summary>The amplitude and the frequency of each octave, relative to the one before.</summary>
        public float LOD = 0.5f;

        public float lacunarity = 2;
        public bool randomSeed;

        internal float At(Vector2 place)
        {
            var (sum, height, density) = (0f, 1f, 1f);
            for (var octave = 0; octave < octaves; octave++, height *= LOD, density *= lacunarity)
                sum += height * (2 * PerlinNoise.At(density * (place.x - 256) / scale + seed, density * (place.y - 256) / scale + seed) - 1);
            return (sum + offset) * strenght;
        }
    }

    public NoiseType noiseType;
    public SimpleNoise[] noise = [];

    /// <summary>How much each layer of ridges depends on the one before.</summary>
    public float weightMultiplier = 0.8f;

    public void Initialize(Random? random = null)
    {
        random ??= Random.Shared;
        foreach (var layer in noise)
            if (layer.randomSeed)
                layer.seed = random.Next(-10000, 10000);
    }

    public float Sample(Vector2 position)
    {
        var (result, weight) = (1f, 1f);
        foreach (var layer in noise)
        {
            if (noiseType == NoiseType.Simple)
            {
                result *= layer.At(position);
                continue;
            }
            var ridge = 1 - MathF.Abs(result * layer.At(position));
            result = weight * ridge * ridge;
            weight = Math.Clamp(result * weightMultiplier, 0, 1);
        }
        return result;
    }
}
