namespace Engine;

/// <summary>Emits and animates particles, in game time.</summary>
public sealed partial class ParticleSystem : Renderer
{
    // Longer times are simulated in several steps, for accuracy.
    private const float LongestStep = 1 / 30f;

    private Particle[] _particles = [];
    private ParticleRandom _random;
    private float _cycle;
    private float _pending;
    private bool _isEmitting;
    private bool _isPaused;

    public ParticleSettings Settings { get; set; } = new();

    /// <summary>Begins whenever its object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Seconds that are simulated in advance, so that smoke fills the air from the first frame on.</summary>
    public float Head { get; set; }

    /// <summary>The random seed; with 0, every play looks different.</summary>
    public uint Seed { get; set; }

    /// <summary>The number of living particles.</summary>
    public int Count { get; private set; }

    /// <summary>Whether particles are being emitted or still alive.</summary>
    public bool IsPlaying => _isEmitting || Count > 0;

    /// <summary>Whether the emission has ended and no particle is left.</summary>
    public bool IsStopped => !IsPlaying;

    public void Play()
    {
        _isPaused = false;
        if (!_isEmitting)
            Begin();
    }

    /// <summary>Ends the emission; living particles fly on.</summary>
    public void Stop() => _isEmitting = false;

    /// <summary>Removes all particles.</summary>
    public void Clear() => Count = 0;

    /// <summary>Simulates a time immediately, by default from the beginning, and then pauses.</summary>
    public void Simulate(float seconds, bool restart = true)
    {
        if (restart)
        {
            Clear();
            Begin();
        }
        Advance(seconds * Settings.SimulationSpeed);
        _isPaused = true;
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
        if (!_isPaused && IsPlaying)
            Advance(Clock.Delta * Settings.SimulationSpeed);
    }

    private void Begin()
    {
        _isEmitting = true;
        _cycle = _pending = 0;
        _random = new(Seed != 0 ? Seed : (uint)Random.Shared.Next(1, int.MaxValue));
    }

    private void Advance(float seconds)
    {
        while (seconds > 0)
        {
            var step = Math.Min(seconds, LongestStep);
            seconds -= step;
            Move(step);
            if (_isEmitting)
                Emit(step);
        }
    }

    private void Emit(float seconds)
    {
        var settings = Settings;
        _pending += settings.Rate * seconds;
        // Particles that were emitted earlier in the step have already moved.
        for (; _pending >= 1; _pending--)
            Add(settings, (_pending - 1) / settings.Rate);
        var end = _cycle + seconds;
        foreach (var burst in settings.Bursts)
            if (burst.Time < end && burst.Time >= _cycle && _random.Next() < burst.Probability)
                for (var left = MathF.Round(_random.From(burst.Count)); left > 0; left--)
                    Add(settings, end - burst.Time);
        _cycle = end;
        if (_cycle < settings.Duration)
            return;
        _cycle = 0;
        _isEmitting = settings.IsLoop;
    }

    private void Add(ParticleSettings settings, float age)
    {
        if (Count >= settings.Limit)
            return;
        if (Count == _particles.Length)
            Array.Resize(ref _particles, Math.Min(Math.Max(16, Count * 2), settings.Limit));
        var offset = _random.Between(settings.AreaSize * -0.5f, settings.AreaSize * 0.5f);
        var angle = (_random.Next() * 2 - 1) * settings.Spread * MathF.PI / 180;
        var direction = settings.Direction.Normalized;
        if (settings.IsRound)
        {
            var (sine, cosine) = MathF.SinCos(_random.Next() * 2 * MathF.PI);
            var distance = MathF.Sqrt(_random.Next()) / 2;
            offset = new(cosine * distance * settings.AreaSize.x, sine * distance * settings.AreaSize.y, offset.z);
            direction = new(cosine, sine, 0);
        }
        var (turnSine, turnCosine) = MathF.SinCos(angle);
        direction = new(direction.x * turnCosine - direction.y * turnSine, direction.x * turnSine + direction.y * turnCosine, direction.z);
        var particle = new Particle
        {
            Position = settings.AreaPosition + offset,
            Velocity = direction * _random.From(settings.StartSpeed),
            Drift = _random.Between(settings.VelocityMin, settings.VelocityMax),
            Life = Math.Max(0.001f, _random.From(settings.Life)),
            Size = _random.From(settings.StartSize),
            Turn = _random.From(settings.StartTurn),
            Spin = _random.From(settings.Spin),
            Phase = _random.Next() * 2 * MathF.PI,
        };
        if (settings.IsWorldSpace)
        {
            ref readonly var world = ref Owner.ToWorld;
            particle.Position = System.Numerics.Vector3.Transform(particle.Position, world);
            particle.Velocity = System.Numerics.Vector3.TransformNormal(particle.Velocity, world);
            particle.Drift = System.Numerics.Vector3.TransformNormal(particle.Drift, world);
        }
        Move(ref particle, settings, age);
        if (particle.Age < particle.Life)
            _particles[Count++] = particle;
    }

    // Keeps the order of their birth, so that no particle jumps in front of another.
    private void Move(float seconds)
    {
        var settings = Settings;
        var kept = 0;
        for (var index = 0; index < Count; index++)
        {
            ref var particle = ref _particles[index];
            Move(ref particle, settings, seconds);
            if (particle.Age >= particle.Life)
                continue;
            if (kept != index)
                _particles[kept] = particle;
            kept++;
        }
        Count = kept;
    }

    private static void Move(ref Particle particle, ParticleSettings settings, float seconds)
    {
        particle.Age += seconds;
        particle.Velocity = (particle.Velocity + settings.Force * seconds) * Math.Max(0, 1 - settings.Drag * seconds);
        var velocity = particle.Velocity + particle.Drift;
        if (settings.NoiseStrength != 0)
        {
            var angle = particle.Phase + particle.Age * settings.NoiseFrequency * 2 * MathF.PI;
            velocity += new Vector3(MathF.Sin(angle), MathF.Sin(angle * 0.77f + particle.Phase * 3), MathF.Sin(angle * 1.31f + particle.Phase * 5)) * settings.NoiseStrength;
        }
        particle.Position += velocity * seconds;
        particle.Turn += particle.Spin * seconds;
    }
}
