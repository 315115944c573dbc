namespace Engine;

/// <summary>Lets particles fly, in game time.</summary>
public sealed partial class ParticleSystem : Renderer
{
    // Long stretches are worked out in steps that still look right.
    private const float LongestStep = 1 / 30f;

    private Particle[] particles = [];
    private ParticleLots lots;
    private float cycle;
    private float owed;
    private bool isEmitting;
    private bool isPaused;

    public ParticleSettings Settings { get; set; } = new();

    /// <summary>Begins whenever its object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Seconds that have already passed at the start: smoke hangs in the air from the first frame on.</summary>
    public float Head { get; set; }

    /// <summary>Anything but 0 lets every play look the same.</summary>
    public uint Seed { get; set; }

    /// <summary>How many live now.</summary>
    public int Count { get; private set; }

    /// <summary>Whether particles come or still live.</summary>
    public bool IsPlaying => isEmitting || Count > 0;

    /// <summary>No more particles come, and none is left.</summary>
    public bool IsStopped => !IsPlaying;

    public void Play()
    {
        isPaused = false;
        if (!isEmitting)
            Begin();
    }

    public void Pause() => isPaused = true;

    /// <summary>Ends the emission; living particles fly on.</summary>
    public void Stop() => isEmitting = false;

    /// <summary>Takes all particles away.</summary>
    public void Clear() => Count = 0;

    /// <summary>Passes time at once, by default from the beginning, and pauses there until it is played.</summary>
    public void Simulate(float seconds, bool restart = true)
    {
        if (restart)
        {
            Clear();
            Begin();
        }
        Advance(seconds * Settings.SimulationSpeed);
        isPaused = true;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (!PlaysAtOnce)
            return;
        if (Head > 0)
            Simulate(Head);
        Play();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
        Clear();
    }

    protected internal override void OnFrame()
    {
        if (!isPaused && IsPlaying)
            Advance(Clock.Delta * Settings.SimulationSpeed);
    }

    private void Begin()
    {
        isEmitting = true;
        cycle = owed = 0;
        lots = new(Seed != 0 ? Seed : (uint)Random.Shared.Next(1, int.MaxValue));
    }

    private void Advance(float seconds)
    {
        while (seconds > 0)
        {
            var step = Math.Min(seconds, LongestStep);
            seconds -= step;
            Fly(step);
            if (isEmitting)
                Emit(step);
        }
    }

    private void Emit(float seconds)
    {
        var settings = Settings;
        owed += settings.Rate * seconds;
        // Those that came earlier in the step have already flown a little.
        for (; owed >= 1; owed--)
            Add(settings, (owed - 1) / settings.Rate);
        var end = cycle + seconds;
        foreach (var burst in settings.Bursts)
            if (burst.Time < end && burst.Time >= cycle && lots.Next() < burst.Probability)
                for (var left = MathF.Round(lots.From(burst.Count)); left > 0; left--)
                    Add(settings, end - burst.Time);
        cycle = end;
        if (cycle < settings.Duration)
            return;
        cycle = 0;
        isEmitting = settings.IsLoop;
    }

    private void Add(ParticleSettings settings, float age)
    {
        if (Count >= settings.Limit)
            return;
        if (Count == particles.Length)
            Array.Resize(ref particles, Math.Min(Math.Max(16, Count * 2), settings.Limit));
        var offset = lots.Between(settings.AreaSize * -0.5f, settings.AreaSize * 0.5f);
        var angle = (lots.Next() * 2 - 1) * settings.Spread * MathF.PI / 180;
        var direction = settings.Direction.Normalized;
        if (settings.IsRound)
        {
            var (sine, cosine) = MathF.SinCos(lots.Next() * 2 * MathF.PI);
            var distance = MathF.Sqrt(lots.Next()) / 2;
            offset = new(cosine * distance * settings.AreaSize.x, sine * distance * settings.AreaSize.y, offset.z);
            direction = new(cosine, sine, 0);
        }
        var (turnSine, turnCosine) = MathF.SinCos(angle);
        direction = new(direction.x * turnCosine - direction.y * turnSine, direction.x * turnSine + direction.y * turnCosine, direction.z);
        var particle = new Particle
        {
            Position = settings.AreaPosition + offset,
            Velocity = direction * lots.From(settings.StartSpeed),
            Drift = lots.Between(settings.VelocityMin, settings.VelocityMax),
            Life = Math.Max(0.001f, lots.From(settings.Life)),
            Size = lots.From(settings.StartSize),
            Turn = lots.From(settings.StartTurn),
            Spin = lots.From(settings.Spin),
            Phase = lots.Next() * 2 * MathF.PI,
        };
        if (settings.IsWorldSpace)
        {
            ref readonly var world = ref Owner.ToWorld;
            particle.Position = System.Numerics.Vector3.Transform(particle.Position, world);
            particle.Velocity = System.Numerics.Vector3.TransformNormal(particle.Velocity, world);
            particle.Drift = System.Numerics.Vector3.TransformNormal(particle.Drift, world);
        }
        Fly(ref particle, settings, age);
        if (particle.Age < particle.Life)
            particles[Count++] = particle;
    }

    // In order of birth, so that none jumps in front of another.
    private void Fly(float seconds)
    {
        var settings = Settings;
        var kept = 0;
        for (var index = 0; index < Count; index++)
        {
            ref var particle = ref particles[index];
            Fly(ref particle, settings, seconds);
            if (particle.Age >= particle.Life)
                continue;
            if (kept != index)
                particles[kept] = particle;
            kept++;
        }
        Count = kept;
    }

    private static void Fly(ref Particle particle, ParticleSettings settings, float seconds)
    {
        particle.Age += seconds;
        particle.Velocity = (particle.Velocity + settings.Force * seconds) * Math.Max(0, 1 - settings.Drag * seconds);
        var way = particle.Velocity + particle.Drift;
        if (settings.NoiseStrength != 0)
        {
            var angle = particle.Phase + particle.Age * settings.NoiseFrequency * 2 * MathF.PI;
            way += new Vector3(MathF.Sin(angle), MathF.Sin(angle * 0.77f + particle.Phase * 3), MathF.Sin(angle * 1.31f + particle.Phase * 5)) * settings.NoiseStrength;
        }
        if (settings.TrailLife > 0)
            Mark(ref particle, settings.TrailLife, seconds);
        particle.Position += way * seconds;
        particle.Turn += particle.Spin * seconds;
    }

    private static void Mark(ref Particle particle, float life, float seconds)
    {
        particle.TrailAge += seconds;
        if (particle.TrailLength > 0 && particle.TrailAge < life / Particle.TrailMarks.Count)
            return;
        particle.TrailAge = 0;
        for (var mark = Particle.TrailMarks.Count - 1; mark > 0; mark--)
            particle.Trail[mark] = particle.Trail[mark - 1];
        particle.Trail[0] = particle.Position;
        particle.TrailLength = Math.Min(particle.TrailLength + 1, Particle.TrailMarks.Count);
    }
}
