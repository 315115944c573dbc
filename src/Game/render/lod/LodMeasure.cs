namespace LODGroupIJob;

/// <summary>The data for choosing an object's level of detail, on any thread.</summary>
internal readonly record struct LodMeasure(Bounds Bounds, float[] Heights)
{
    /// <summary>An object keeps its level until its height falls below this share of the level's minimum.</summary>
    private const float Hysteresis = 0.9f;

    /// <summary>The maximum number of levels; further ones are ignored.</summary>
    public const int Most = 8;

    /// <summary>The height of an object of size 1 at distance 1, as a share of the screen's.</summary>
    public static float Scale(bool isOrthographic, float orthographicSize, float fieldOfView, float bias) =>
        0.5f / (isOrthographic ? orthographicSize : MathF.Tan(fieldOfView * MathF.PI / 360)) * bias;

    public JobResult Look(Vector3 camera, float scale, int before)
    {
        var distance = (Bounds.center - camera).Length;
        var height = Bounds.size * scale / distance;
        for (var level = 0; level < Heights.Length; level++)
        {
            // A height of 0 ends the levels, except for the first one.
            if (level > 0 && Heights[level] == 0)
                return new(distance, height, -1);
            if (height > Heights[level] * (level == before ? Hysteresis : 1))
                return new(distance, height, level);
        }
        // An object with the maximum number of levels is never hidden.
        return new(distance, height, Heights.Length is 0 or Most ? 0 : -1);
    }
}
