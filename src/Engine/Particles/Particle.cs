using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One of many small pictures in flight.</summary>
internal struct Particle
{
    public Vector3 Position;

    /// <summary>Begins with the start speed; force and drag change it.</summary>
    public Vector3 Velocity;

    /// <summary>A second velocity, which never changes.</summary>
    public Vector3 Drift;

    public float Age, Life, Size, Turn, Spin, Phase, TrailAge;
    public int TrailLength;
    public TrailMarks Trail;

    /// <summary>Where it was, the latest first.</summary>
    [InlineArray(Count)]
    public struct TrailMarks
    {
        public const int Count = 8;

        private Vector3 first;
    }
}
