namespace Engine;

/// <summary>How particles are emitted, move and look. Changes take effect immediately.</summary>
public sealed class ParticleSettings
{
    /// <summary>Seconds of one cycle.</summary>
    public float Duration { get; set; } = 5;

    /// <summary>Whether the cycle repeats; otherwise the emission ends with it.</summary>
    public bool IsLoop { get; set; } = true;

    /// <summary>The playback speed.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Particles emitted per second.</summary>
    public float Rate { get; set; } = 10;

    public List<ParticleBurst> Bursts { get; } = [];

    /// <summary>The maximum number of living particles.</summary>
    public int Limit { get; set; } = 1000;

    /// <summary>The lifetime in seconds.</summary>
    public FloatRange Life { get; set; } = 1;

    /// <summary>The centre of the area in which they are emitted.</summary>
    public Vector3 AreaPosition { get; set; }

    public Vector3 AreaSize { get; set; }

    /// <summary>Whether particles begin in a disc instead of a box, and fly outwards.</summary>
    public bool IsRound { get; set; }

    /// <summary>The direction of flight when the area is not round.</summary>
    public Vector3 Direction { get; set; } = Vector3.Up;

    /// <summary>The maximum deviation from the direction, in degrees.</summary>
    public float Spread { get; set; }

    public FloatRange StartSpeed { get; set; } = 1;

    /// <summary>The range of a constant velocity that each particle gets in addition to its start speed.</summary>
    public Vector3 VelocityMin { get; set; }

    public Vector3 VelocityMax { get; set; }

    /// <summary>The acceleration per second.</summary>
    public Vector3 Force { get; set; }

    /// <summary>The fraction of the velocity that is lost per second; the constant velocity isn't affected.</summary>
    public float Drag { get; set; }

    /// <summary>The speed of a random wandering motion.</summary>
    public float NoiseStrength { get; set; }

    /// <summary>The frequency of the wandering motion, in cycles per second.</summary>
    public float NoiseFrequency { get; set; } = 0.5f;

    public FloatRange StartSize { get; set; } = 1;

    /// <summary>Multiplies the size from birth (0) to death (1).</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>The length per unit of speed, as a multiple of the width, in the direction of flight; 0 doesn't stretch the picture.</summary>
    public float Stretch { get; set; }

    /// <summary>Degrees.</summary>
    public FloatRange StartTurn { get; set; }

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin { get; set; }

    public Color StartColor { get; set; } = Color.White;

    /// <summary>Multiplies the colour from birth (0) to death (1).</summary>
    public Gradient? ColorOverLife { get; set; }

    public Sprite? Picture { get; set; }

    /// <summary>The number of columns and rows of animation frames in the picture.</summary>
    public int FrameColumns { get; set; } = 1;

    public int FrameRows { get; set; } = 1;

    /// <summary>How many times the frames are played in one lifetime.</summary>
    public float FrameRounds { get; set; } = 1;

    /// <summary>Additive blending.</summary>
    public bool IsAdditive { get; set; }

    /// <summary>Whether particles stay behind when their object moves.</summary>
    public bool IsWorldSpace { get; set; }
}
