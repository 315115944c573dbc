namespace Stages;

/// <summary>Lit meshes in fog under a sky: a sun's shadows, a lamp, glass, a glow, and pictures standing between them.</summary>
public sealed class MeshesStage : Stage
{
    private SceneObject carousel = null!;

    protected override void OnCreated()
    {
        var camera = AddCamera(new(0, 4.2f, -11), new(14, 0, 0));
        camera.FieldOfView = 45;
        RenderSettings.Ambient = AmbientSource.ThreeColors;
        RenderSettings.SkyColor = Color.FromBits(0x4a5676ff);
        RenderSettings.EquatorColor = Color.FromBits(0xb89a8cff);
        RenderSettings.GroundColor = Color.FromBits(0x3a3f55ff);
        RenderSettings.HasFog = true;
        RenderSettings.FogCurve = FogCurve.ExponentialSquared;
        RenderSettings.FogColor = Color.FromBits(0xb89a8cff);
        RenderSettings.FogDensity = 0.028f;
        AddLights();
        AddMesh(MeshShapes.Ground(), new(0, 0, 40), new(160, 1, 120), 0x6f8f5aff);
        carousel = new("Carousel");
        Mesh[] shapes = [MeshShapes.Box(), MeshShapes.Ball(), MeshShapes.Cylinder(), MeshShapes.Cone(), MeshShapes.Ball()];
        uint[] colors = [0xffb93eff, 0xe4533cff, 0x4d5d9eff, 0x4fa568ff, 0xfff4d6ff];
        for (var index = 0; index < shapes.Length; index++)
        {
            var angle = index * MathF.Tau / shapes.Length;
            AddMesh(shapes[index], new(MathF.Cos(angle) * 3.2f, 0.8f, MathF.Sin(angle) * 3.2f), new(1.5f, 1.5f, 1.5f), colors[index]).SetParent(carousel);
        }
        for (var row = 0; row < 7; row++)
            for (var side = -1; side <= 1; side += 2)
            {
                AddMesh(MeshShapes.Cylinder(8), new(side * (6 + row * 0.7f), 0.5f, row * 7), new(0.4f, 1, 0.4f), 0x5c4636ff);
                AddMesh(MeshShapes.Cone(10), new(side * (6 + row * 0.7f), 2.8f, row * 7), new(2.4f, 4, 2.4f), 0x35684dff);
            }
        AddGlass();
        var sign = AddPicture("icons/lamp", 0, 0, scale: 1.6f).Owner;
        sign.Position = new(0, 1, 0);
    }

    protected override void OnFrame() => carousel.LocalEulerAngles = new(0, (float)Clock.Now * 20, 0);

    private static void AddLights()
    {
        var sun = new SceneObject("Sun") { EulerAngles = new(38, -50, 0) }.Add<Light>();
        sun.Color = Color.FromBits(0xffe2b0ff);
        sun.Intensity = 0.75f;
        sun.CastsShadows = true;
        var lamp = new SceneObject("Lamp") { Position = new(0, 1.4f, -1) }.Add<Light>();
        lamp.Shape = LightShape.Lamp;
        lamp.Color = Color.FromBits(0xffae45ff);
        lamp.Intensity = 1.6f;
        lamp.Range = 6;
    }

    private static void AddGlass()
    {
        var glass = new Material("");
        glass.Values.Set("_Color", new Color(0.6f, 0.8f, 1, 0.35f));
        var pane = AddMesh(MeshShapes.Box(), new(-4.4f, 1.2f, -3), new(1.8f, 2.4f, 0.1f), 0xffffffff);
        pane.Get<MeshRenderer>()!.Material = glass;
        pane.Get<MeshRenderer>()!.Values.Clear();
        var glow = new Material("") { IsAdditive = true };
        glow.Values.Set("_Color", new Color(1, 0.7f, 0.3f, 0.5f));
        var ball = AddMesh(MeshShapes.Ball(), new(4.4f, 1.2f, -3), new(1.8f, 1.8f, 1.8f), 0xffffffff);
        ball.Get<MeshRenderer>()!.Material = glow;
        ball.Get<MeshRenderer>()!.Values.Clear();
    }

    private static SceneObject AddMesh(Mesh mesh, Vector3 place, Vector3 scale, uint color)
    {
        var thing = new SceneObject(mesh.Name) { Position = place, LocalScale = scale };
        var renderer = thing.Add<MeshRenderer>();
        renderer.Mesh = mesh;
        renderer.Values.Set("_Color", Color.FromBits(color));
        return thing;
    }
}
