namespace Stages;

/// <summary>The Marigold as a toy of simple shapes, on a round track.</summary>
public sealed class ToyTrain : Component
{
    private const uint Blue = 0x35448c, Gold = 0xffb93e, Brass = 0xd9a650, Dark = 0x1b2144, Copper = 0xb5593a;
    private const float Gap = 2.3f;

    private readonly Material _shine = Model.MakeShine();
    private readonly List<SceneObject> _cars = [];
    private SceneObject _glow = null!;

    public SceneObject Engine => _cars[0];

    public float Radius { get; set; } = 6;

    /// <summary>Degrees a second.</summary>
    public float Speed { get; set; } = 14;

    protected override void OnCreated()
    {
        _cars.Add(MakeEngine());
        _cars.Add(MakeCoach());
        _cars.Add(MakeCoach());
        OnFrame();
    }

    protected override void OnFrame()
    {
        for (var index = 0; index < _cars.Count; index++)
        {
            var angle = (float)Clock.Now * Speed * MathF.PI / 180 - index * Gap / Radius - 1.9f;
            var (sine, cosine) = MathF.SinCos(angle);
            _cars[index].LocalPosition = new(cosine * Radius, 0, sine * Radius);
            _cars[index].LocalRotation = Quaternion.LookRotation(new(-sine, 0, cosine));
        }
    }

    protected override void OnEnabled() => Camera.BeforeDraw += TurnGlow;

    protected override void OnDisabled() => Camera.BeforeDraw -= TurnGlow;

    private void TurnGlow(Camera camera) => _glow.Rotation = camera.Owner.Rotation;

    private SceneObject MakeEngine()
    {
        var engine = new SceneObject("Engine", Owner);
        var body = new Model()
            .Add(Model.Box, new(0, 0.34f, 0), new(0.8f, 0.16f, 2), Dark)
            .Add(Model.Cylinder, new(0, 0.81f, 0.35f), new(0.72f, 1.25f, 0.72f), Gold, new(90, 0, 0))
            .Add(Model.Cylinder, new(0, 0.81f, 0.98f), new(0.78f, 0.1f, 0.78f), Brass, new(90, 0, 0))
            .Add(Model.Cylinder, new(0, 1.3f, 0.7f), new(0.2f, 0.45f, 0.2f), Dark)
            .Add(Model.Cone, new(0, 1.56f, 0.7f), new(0.42f, 0.3f, 0.42f), Copper, new(180, 0, 0))
            .Add(Model.Ball, new(0, 1.16f, 0.15f), new(0.26f, 0.26f, 0.26f), Brass)
            .Add(Model.Box, new(0, 0.95f, -0.6f), new(0.84f, 1.1f, 0.75f), Gold)
            .Add(Model.Box, new(0, 1.53f, -0.6f), new(0.98f, 0.08f, 0.92f), Blue)
            .Add(Model.Cylinder, new(0, 1.6f, -0.6f), new(0.62f, 0.08f, 0.62f), Brass)
            .Add(Model.Ball, new(0, 2.12f, -0.6f), new(0.62f, 0.5f, 0.62f), Copper)
            .Add(Model.Cone, new(0, 0.22f, 1.12f), new(0.7f, 0.4f, 0.4f), Brass);
        AddWheels(body, [-0.65f, -0.1f, 0.45f, 0.9f]);
        body.Show("Body", engine);
        new Model().Add(Model.Cylinder, new(0, 1.88f, -0.6f), new(0.5f, 0.48f, 0.5f), 0xffd27a).Add(Model.Ball, new(0, 0.8f, 1.06f), new(0.22f, 0.22f, 0.12f), 0xfff0c0).Show("Lamps", engine, _shine);
        AddLight(engine, new(0, 1.9f, -0.6f), LightShape.Lamp, 9, 2);
        AddLight(engine, new(0, 0.9f, 1.1f), LightShape.Cone, 14, 3);
        AddSteam(engine);
        var halo = new SceneObject("Glow", engine) { LocalPosition = new(0, 1.9f, -0.6f) }.Add<SpriteRenderer>();
        (halo.Sprite, halo.Size, halo.Material, halo.Color) = (Pictures.Find("scene/glow"), new(4, 4), new("") { IsAdditive = true }, new(1, 1, 1, 0.6f));
        _glow = halo.Owner;
        return engine;
    }

    private SceneObject MakeCoach()
    {
        var coach = new SceneObject("Coach", Owner);
        var body = new Model()
            .Add(Model.Box, new(0, 0.34f, 0), new(0.8f, 0.16f, 2), Dark)
            .Add(Model.Box, new(0, 0.6f, 0), new(0.86f, 0.4f, 1.96f), Blue)
            .Add(Model.Box, new(0, 1, 0), new(0.84f, 0.5f, 1.94f), Gold)
            .Add(Model.Box, new(0, 1.3f, 0), new(0.96f, 0.1f, 2.06f), Blue);
        AddWheels(body, [-0.7f, -0.35f, 0.35f, 0.7f]);
        body.Show("Body", coach);
        var windows = new Model();
        for (var index = 0; index < 4; index++)
            windows.Add(Model.Box, new(0, 1.02f, -0.69f + index * 0.46f), new(0.88f, 0.28f, 0.3f), 0xffc860);
        windows.Show("Windows", coach, _shine);
        return coach;
    }

    private static void AddWheels(Model body, float[] places)
    {
        foreach (var place in places)
            for (var side = -1; side <= 1; side += 2)
                body.Add(Model.Cylinder, new(side * 0.34f, 0.2f, place), new(0.36f, 0.08f, 0.36f), Copper, new(0, 0, 90));
    }

    private static void AddLight(SceneObject car, Vector3 place, LightShape shape, float range, float intensity)
    {
        var light = new SceneObject("Light", car) { LocalPosition = place, LocalEulerAngles = new(8, 0, 0) }.Add<Light>();
        (light.Shape, light.Range, light.Intensity, light.Angle) = (shape, range, intensity, 70);
        light.Color = Color.FromBits(0xffae45ff);
    }

    private static void AddSteam(SceneObject engine)
    {
        var steam = new SceneObject("Steam", engine) { LocalPosition = new(0, 1.75f, 0.7f) }.Add<ParticleSystem>();
        steam.Settings = new()
        {
            Picture = Pictures.Puff,
            Rate = 12,
            Life = new(1.6f, 2.6f),
            StartSpeed = new(0.5f, 0.8f),
            Spread = 12,
            NoiseStrength = 0.2f,
            IsWorldSpace = true,
            StartSize = new(0.3f, 0.45f),
            SizeOverLife = Curve.Parse("0 0.6, 1 3"),
            ColorOverLife = Gradient.Parse("0 #e8dccb00, 0.15 #e8dccb90, 1 #8a93a600"),
        };
    }
}
