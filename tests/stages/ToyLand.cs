namespace Stages;

/// <summary>A station in a foggy wood with the toy train running around it: all the land that stages need for meshes.</summary>
public sealed class ToyLand : Component
{
    private readonly Random _random = new(7);

    /// <summary>The layer of the people at the station.</summary>
    public const string CrewLayer = "Unit";

    public ToyTrain Train { get; private set; } = null!;

    protected override void OnCreated()
    {
        RenderSettings.Ambient = AmbientSource.ThreeColors;
        RenderSettings.SkyColor = Color.FromBits(0x39467aff);
        RenderSettings.EquatorColor = Color.FromBits(0x6d7796ff);
        RenderSettings.GroundColor = Color.FromBits(0x232c50ff);
        RenderSettings.AmbientIntensity = 0.8f;
        RenderSettings.HasFog = true;
        RenderSettings.FogColor = Color.FromBits(0x7681a0ff);
        RenderSettings.FogDensity = 0.034f;
        var moon = new SceneObject("Moon") { EulerAngles = new(42, 38, 0) }.Add<Light>();
        (moon.Color, moon.Intensity, moon.CastsShadows) = (Color.FromBits(0xc8d4ffff), 0.55f, true);
        AddLand();
        AddWood();
        AddHouse(new(-1.6f, 0, 0.6f));
        AddCrew();
        Train = new SceneObject("Train").Add<ToyTrain>();
    }

    private static void AddLand()
    {
        var track = new Model().Add(MeshShapes.Ground(), default, new(160, 1, 160), 0x6f9468);
        for (var index = 0; index < 96; index++)
        {
            var angle = index * MathF.Tau / 96;
            var place = new Vector3(MathF.Cos(angle) * 6, 0, MathF.Sin(angle) * 6);
            var turn = new Vector3(0, -angle * 180 / MathF.PI, 0);
            if (index % 2 == 0)
                track.Add(Model.Box, place + new Vector3(0, 0.02f, 0), new(1.1f, 0.05f, 0.2f), 0x6a4a3a, turn);
            foreach (var side in new[] { -0.34f, 0.34f })
                track.Add(Model.Box, place * (1 + side / 6) + new Vector3(0, 0.07f, 0), new(0.06f, 0.06f, 0.42f), 0xb9c3e2, turn);
        }
        track.Show("Land");
    }

    private void AddWood()
    {
        var wood = new Model();
        for (var index = 0; index < 150; index++)
        {
            var (angle, far) = (_random.NextSingle() * MathF.Tau, 8 + _random.NextSingle() * _random.NextSingle() * 34);
            var place = new Vector3(MathF.Sin(angle) * far, 0, MathF.Cos(angle) * far);
            // Nothing stands between the camera and the train.
            if (place.z < -5 && MathF.Abs(place.x) < 11)
                continue;
            AddTree(wood, place, 0.8f + _random.NextSingle() * 0.8f);
        }
        foreach (var place in new Vector3[] { new(2.4f, 0, 2.2f), new(3.4f, 0, 0.4f), new(1.4f, 0, 3.4f), new(-3.4f, 0, 2.4f) })
            AddTree(wood, place, 0.75f);
        wood.Show("Wood");
    }

    private static void AddTree(Model wood, Vector3 place, float size)
    {
        wood.Add(Model.Cylinder, place + new Vector3(0, 0.3f * size, 0), new(0.25f * size, 0.6f * size, 0.25f * size), 0x5c4636);
        uint[] greens = [0x33694c, 0x3f7f58, 0x559b66];
        for (var level = 0; level < 3; level++)
            wood.Add(Model.Cone, place + new Vector3(0, (1 + level * 0.62f) * size, 0), new Vector3(1.7f - level * 0.42f, 1.15f, 1.7f - level * 0.42f) * size, greens[level]);
    }

    private static void AddHouse(Vector3 place)
    {
        new Model()
            .Add(Model.Box, place + new Vector3(0, 0.6f, 0), new(2, 1.2f, 1.5f), 0xead9b8)
            .Add(Model.Roof, place + new Vector3(0, 1.6f, 0), new(3.3f, 0.9f, 2.6f), 0xc4513a, new(0, 45, 0))
            .Add(Model.Box, place + new Vector3(0.55f, 1.85f, 0.2f), new(0.22f, 0.7f, 0.22f), 0x9c6b52)
            .Show("House");
        new Model()
            .Add(Model.Box, place + new Vector3(-0.5f, 0.65f, -0.76f), new(0.42f, 0.45f, 0.02f), 0xffc860)
            .Add(Model.Box, place + new Vector3(0.5f, 0.65f, -0.76f), new(0.42f, 0.45f, 0.02f), 0xffc860)
            .Show("Windows", null, Model.MakeShine());
        var lamp = new SceneObject("Lamp") { Position = place + new Vector3(0, 1.1f, -1.6f) }.Add<Light>();
        (lamp.Shape, lamp.Range, lamp.Intensity, lamp.Color) = (LightShape.Lamp, 6.5f, 1.9f, Color.FromBits(0xffae45ff));
        var sign = new SceneObject("Sign") { Position = place + new Vector3(0, 2.75f, -0.4f) }.Add<TextRenderer>();
        (sign.Text, sign.Size, sign.IsBold, sign.OutlineWidth) = ("Pinewatch　松望", 0.42f, true, 0.05f);
        sign.Color = Color.FromBits(0xffcf73ff);
    }

    private static void AddCrew()
    {
        (string Name, float X, float Facing)[] crew = [("bruno", 0.4f, 1), ("wren", 1.1f, -1), ("tam", 1.75f, -1)];
        foreach (var (name, x, facing) in crew)
        {
            var figure = new SceneObject(name) { Layer = Layers.Number(CrewLayer), Position = new(x, 0, -1.4f), LocalScale = new(0.42f * facing, 0.42f, 0.42f) }.Add<SkeletonRenderer>();
            (figure.Data, figure.StartAnimation, figure.IsAutomatic) = (Pictures.Find<SkeletonData>("skeletons/" + name), "talk", true);
        }
    }
}
