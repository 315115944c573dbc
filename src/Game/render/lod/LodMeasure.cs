namespace LODGroupIJob;

/// <summary>What is needed to choose a thing's level; any thread may do that.</summary>
internal readonly record struct LodMeasure(Bounds Bounds, float[] Heights)
{
    /// <summary>A thing keeps its level until it is this much smaller than it had to be to get it.</summary>
    private const float Loyalty = 0.9f;

    /// <summary>The greatest number of levels; further ones are ignored.</summary>
    public const int Most = 8;

    /// <summary>The share of the screen's height that a thing of size 1 has at distance 1.</summary>
    public static float Scale(bool isOrthographic, float orthographicSize, float fieldOfView, float bias) =>
        0.5f / (isOrthographic ? orthographicSize : MathF.Tan(fieldOfView * MathF.PI / 360)) * bias;

    public JobResult Look(Vector3 camera, float scale, int before)
    {
        var distance = (Bounds.center - camera).Length;
        var height = Bounds.size * scale / distance;
        for (var level = 0; level < Heights.Length; level++)
        {
            // A height of 0 ends the levels, unless there is no other.
            if (level > 0 && Heights[level] == 0)
                return new(distance, height, -1);
            if (height > Heights[level] * (level == before ? Loyalty : 1))
                return new(distance, height, level);
        }
        // With all places taken there is no height below which the thing goes away.
        return new(distance, height, Heights.Length is 0 or Most ? 0 : -1);
    }
}
