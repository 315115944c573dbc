namespace Engine;

/// <summary>What particles look like and how they come, fly and go. Changes show at once.</summary>
public sealed class ParticleSettings
{
    /// <summary>Seconds of one cycle.</summary>
    public float Duration { get; set; } = 5;

    /// <summary>Begins another cycle after the last one; otherwise no more particles come.</summary>
    public bool IsLoop { get; set; } = true;

    /// <summary>Multiplies all time that passes.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;

    public List<ParticleBurst> Bursts { get; } = [];

    /// <summary>No more than this many live at once.</summary>
    public int Limit { get; set; } = 1000;

    /// <summary>Seconds.</summary>
    public FloatRange Life { get; set; } = 1;

    /// <summary>The middle of the space in which they begin.</summary>
    public Vector3 AreaPosition { get; set; }

    public Vector3 AreaSize { get; set; }

    /// <summary>Whether particles begin in a disc instead of a box, and fly outwards.</summary>
    public bool IsRound { get; set; }

    /// <summary>Where they fly when the area is not round.</summary>
    public Vector3 Direction { get; set; } = Vector3.Up;

    /// <summary>Degrees to either side of the direction.</summary>
    public float Spread { get; set; }

    public FloatRange StartSpeed { get; set; } = 1;

    /// <summary>Each keeps a velocity of its own from between these two, beside its start speed.</summary>
    public Vector3 VelocityMin { get; set; }

    public Vector3 VelocityMax { get; set; }

    /// <summary>Grows the velocity every second.</summary>
    public Vector3 Force { get; set; }

    /// <summary>The share of the start speed and of what the force gave that is lost every second.</summary>
    public float Drag { get; set; }

    /// <summary>How fast they wander about.</summary>
    public float NoiseStrength { get; set; }

    /// <summary>Circles a second while wandering.</summary>
    public float NoiseFrequency { get; set; } = 0.5f;

    public FloatRange StartSize { get; set; } = 1;

    /// <summary>Multiplies the size from birth (0) to death (1).</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>How many times as long as wide for each unit of speed, along the way; 0 leaves the picture as it is.</summary>
    public float Stretch { get; set; }

    /// <summary>Degrees.</summary>
    public FloatRange StartTurn { get; set; }

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin { get; set; }

    public Color StartColor { get; set; } = Color.White;

    /// <summary>Multiplies the colour from birth (0) to death (1).</summary>
    public Gradient? ColorOverLife { get; set; }

    public Sprite? Picture { get; set; }

    /// <summary>How many frames stand side by side in the picture, and how many rows of them.</summary>
    public int FrameColumns { get; set; } = 1;

    public int FrameRows { get; set; } = 1;

    /// <summary>How often the frames are shown in one life.</summary>
    public float FrameRounds { get; set; } = 1;

    /// <summary>Seconds that each particle's trail is long; 0 for none.</summary>
    public float TrailLife { get; set; }

    /// <summary>The trail's width as a share of the particle's size.</summary>
    public float TrailWidth { get; set; } = 0.5f;

    /// <summary>Adds light to what lies behind.</summary>
    public bool IsAdditive { get; set; }

    /// <summary>Whether particles stay behind when their object moves.</summary>
    public bool IsWorldSpace { get; set; }
}
