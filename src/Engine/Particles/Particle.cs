using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One particle of a <see cref="ParticleSystem"/>.</summary>
internal struct Particle
{
    public Vector3 Position;

    /// <summary>Starts with the start speed, and changes with force and drag.</summary>
    public Vector3 Velocity;

    /// <summary>A second velocity, which never changes.</summary>
    public Vector3 Drift;

    public float Age, Life, Size, Turn, Spin, Phase, TrailAge;
    public int TrailLength;
    public TrailMarks Trail;

    /// <summary>Earlier positions, the latest first.</summary>
    [InlineArray(Count)]
    public struct TrailMarks
    {
        public const int Count = 8;

        private Vector3 _first;
    }
}
