namespace Engine;

/// <summary>Many particles at one moment of the cycle.</summary>
public sealed class ParticleBurst
{
    public float Time { get; set; }

    public FloatRange Count { get; set; } = 10;

    /// <summary>The probability that it happens, from 0 to 1.</summary>
    public float Probability { get; set; } = 1;
}
