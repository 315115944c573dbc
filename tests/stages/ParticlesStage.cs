/*
 * Builds a still picture of a train in a landscape and sets five particle systems around it. Each
 * system passes through Add, which places it, runs it ahead and starts it; the burst is also kept
 * in _burst, so that OnFrame can move it to a clicked point and start it again. Sorting orders
 * decide what covers what: steam at 12 lies behind the engine at 13, embers at 14 in front of it,
 * and the vignette at 90 above the snow and the sparks.
 */
namespace Stages;

/// <summary>Steam, embers, snow and moths around the engine; a click lets sparks fly.</summary>
public sealed class ParticlesStage : Stage
{
    private ParticleSystem _burst = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Places.Add("saltlamp");
        AddPicture("train/coach_mail", 500, 610, 12, 0.88f);
        AddPicture("train/gangway", 816, 642, 11, 0.88f);
        AddPicture("train/engine", 1240, 504, 13, 0.88f);
        var glow = AddPicture("scene/glow", 1010, 380, 30, 2.4f);
        (glow.Material, glow.Color) = (new("") { IsAdditive = true }, new(1, 1, 1, 0.45f));
        AddSteam(At(1455, 452));
        AddEmbers(At(1455, 448));
        AddLights(At(1010, 380));
        AddSnow();
        _burst = AddBurst();
        Places.AddVignette(90);
    }

    protected override void OnFrame()
    {
        if (!Input.ButtonPressed())
            return;
        _burst.Owner.Position = (Vector3)(Vector2)Camera.Main!.ScreenToWorld(Input.Pointer);
        // The burst doesn't loop, so each click has to start it anew, with Stop before Play as in
        // AddBurst.
        _burst.Stop();
        _burst.Play();
    }

    /// <summary>
    /// The settings have to be in place before Simulate, which runs for the longest life they
    /// allow: 4.5 seconds for steam, 9 for snow.
    /// </summary>
    private static ParticleSystem Add(string name, Vector3 place, int order, ParticleSettings settings)
    {
        var particles = new SceneObject(name) { LocalPosition = place }.Add<ParticleSystem>();
        (particles.Settings, particles.SortingOrder) = (settings, order);
        // The first frame already shows a steady stream of particles.
        particles.Simulate(settings.Life.Max);
        particles.Play();
        return particles;
    }

    /// <summary>
    /// Alpha starts and ends at zero so that no puff pops in or out. The fade-in takes 12% of a
    /// life, about 0.36 to 0.54 seconds.
    /// </summary>
    private static void AddSteam(Vector3 place) => Add("Steam", place, 12, new()
    {
        Picture = Pictures.Puff,
        Rate = 14,
        Life = new(3, 4.5f),
        StartSpeed = new(0.5f, 0.9f),
        Spread = 14,
        Force = new(-0.55f, 0.1f, 0),
        NoiseStrength = 0.25f,
        StartSize = new(0.5f, 0.8f),
        SizeOverLife = Curve.Parse("0 0.5, 1 3.4"),
        ColorOverLife = Gradient.Parse("0 #fff4d600, 0.12 #fff4d6a0, 0.5 #d8c8d860, 1 #b9c3e200"),
    });

    private static void AddEmbers(Vector3 place) => Add("Embers", place, 14, new()
    {
        Picture = Pictures.Disc,
        Rate = 9,
        Life = new(1.2f, 2.4f),
        StartSpeed = new(1.2f, 2.2f),
        Spread = 20,
        Force = new(-0.7f, -0.3f, 0),
        NoiseStrength = 0.8f,
        NoiseFrequency = 1.2f,
        StartSize = new(0.03f, 0.07f),
        IsAdditive = true,
        ColorOverLife = Gradient.Parse("0 #ffdd85, 0.5 #f2932a, 1 #f0563c00"),
    });

    private static void AddLights(Vector3 place) => Add("Lights", place, 31, new()
    {
        Picture = Pictures.Puff,
        Rate = 7,
        Life = new(3, 5),
        AreaSize = new(3.4f, 2.4f, 0),
        StartSpeed = 0.1f,
        NoiseStrength = 0.5f,
        NoiseFrequency = 0.4f,
        StartSize = new(0.06f, 0.16f),
        IsAdditive = true,
        ColorOverLife = Gradient.Parse("0 #ffd27a00, 0.3 #ffd27a, 0.6 #ffae4590, 1 #ffae4500"),
    });

    private static void AddSnow() => Add("Snow", new(0, 6, 0), 80, new()
    {
        Picture = Pictures.Puff,
        Rate = 46,
        Life = new(7, 9),
        AreaSize = new(24, 0, 0),
        Direction = new(-0.18f, -1, 0),
        StartSpeed = new(1.1f, 2),
        NoiseStrength = 0.25f,
        StartSize = new(0.05f, 0.15f),
        StartColor = Color.FromBits(0xfff4d6d0),
    });

    private static ParticleSystem AddBurst()
    {
        var burst = Add("Burst", At(1010, 380), 85, new()
        {
            Picture = Pictures.Find("text/star"),
            Rate = 0,
            IsLoop = false,
            Duration = 0.2f,
            Life = new(0.7f, 1.3f),
            IsRound = true,
            StartSpeed = new(2, 6),
            Drag = 0.6f,
            Force = new(0, -6, 0),
            StartSize = new(0.2f, 0.42f),
            StartTurn = new(0, 360),
            Spin = new(-240, 240),
            ColorOverLife = Gradient.Parse("0 #ffffff, 0.7 #ffffff, 1 #ffffff00"),
        });
        // With a rate of 0, this entry is the source of the sparks. It is added after Add has run
        // the system ahead, so the forty aren't spent there; Stop and Play then start the system
        // with them.
        burst.Settings.Bursts.Add(new() { Count = 40 });
        burst.Stop();
        burst.Play();
        return burst;
    }
}
