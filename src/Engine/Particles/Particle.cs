namespace Engine;

/// <summary>One particle of a <see cref="ParticleSystem"/>.</summary>
internal struct Particle
{
    public Vector3 Position;

    /// <summary>Starts with the start speed, and changes with force and drag.</summary>
    public Vector3 Velocity;

    /// <summary>A second velocity, which never changes.</summary>
    public Vector3 Drift;

    public float Age, Life, Size, Turn, Spin, Phase;
}
