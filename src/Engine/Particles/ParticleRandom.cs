namespace Engine;

/// <summary>A small and fast random number generator; the same seed gives the same particles.</summary>
internal struct ParticleRandom(uint seed)
{
    private uint _state = seed == 0 ? 0x9e3779b9 : seed;

    /// <summary>From 0 up to 1.</summary>
    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / 16777216f;
    }

    public float From(FloatRange range) => range.At(Next());

    public Vector3 Between(Vector3 min, Vector3 max) => new(min.x + (max.x - min.x) * Next(), min.y + (max.y - min.y) * Next(), min.z + (max.z - min.z) * Next());
}
