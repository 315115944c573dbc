using System.Text;
using R;
using tarn.home;

namespace Stages;

/// <summary>A ride over a world whose cells come ahead of the camera and go behind it.</summary>
public sealed class WorldStage : PanelStage
{
    private const int Length = 40;
    private const float Speed = 420;
    private const float CellSize = 1500;

    private static readonly uint[] Fields = [0x6f8f5aff, 0x7a9860ff, 0x87a06aff];

    private readonly SliceSceneManager _world = new();
    private readonly DisplayManager _scenery = new();
    private readonly Mesh _ground = MeshShapes.Ground();
    private readonly Mesh _trunk = MeshShapes.Cylinder(8);
    private readonly Mesh _crown = MeshShapes.Cone(10);
    private SceneObject _rider = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        var (bus, cameras, data) = (CBus.Instance, new TrainCameraManager(), new DataManager());
        foreach (ManagerBase manager in new ManagerBase[] { cameras, data, _scenery, _world })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.None);
        for (var x = -2; x <= 2; x++)
            for (var y = -2; y <= Length; y++)
                AddCell(data, SliceSceneManager.Pos2Sceneid(x, y));
        _rider = Camera.Main!.Owner;
        _rider.Position = new(CellSize / 2, 260, 0);
        _rider.EulerAngles = new(12, 0, 0);
        (Camera.Main.IsOrthographic, Camera.Main.Clear) = (false, CameraClear.Sky);
        Light();
        cameras.AddCamera(enCameraType.World, _rider);
        _world.InitParams();
        _world.OnCrunkLoad += Fill;
        _world.Start();
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        _world.FixedUpdate();
        _scenery.FixedUpdate();
        _rider.Position += Vector3.Forward * Speed * Clock.Step;
        if (_rider.Position.z > (Length - 3) * CellSize)
            _rider.Position = new(_rider.Position.x, _rider.Position.y, 0);
    }

    private static void AddCell(DataManager data, int id)
    {
        var name = $"crunk{id / SliceSceneManager.SCENE_ID_NUM}_{id % SliceSceneManager.SCENE_ID_NUM}";
        BundleFile.Write($"{GameSetting.Instance.abPatchAddress}world/{name}.scene.asset",
            [(name, "scene", $"world/{name}.xml", Encoding.UTF8.GetBytes("<Object><Object name='00_Terrain' /><Object name='Trees' /></Object>"))]);
        data.sceneConfig[name] = "world/" + name;
    }

    private static void Light()
    {
        RenderSettings.Ambient = AmbientSource.ThreeColors;
        RenderSettings.SkyColor = Color.FromBits(0x4a5676ff);
        RenderSettings.EquatorColor = Color.FromBits(0xb89a8cff);
        RenderSettings.HasFog = true;
        RenderSettings.FogCurve = FogCurve.Linear;
        RenderSettings.FogColor = Color.FromBits(0xb89a8cff);
        (RenderSettings.FogStart, RenderSettings.FogEnd) = (600, 2800);
        var sun = new SceneObject("Sun") { EulerAngles = new(38, -50, 0) }.Add<Light>();
        sun.Color = Color.FromBits(0xffe2b0ff);
        sun.Intensity = 0.75f;
    }

    /// <summary>A field with a wood; the same cell always looks the same.</summary>
    private void Fill(Scene cell)
    {
        var id = SliceSceneManager.Name2Sceneid(cell.Name);
        var (x, y) = SliceSceneManager.Sceneid2Pos(id);
        var random = new Random(id);
        var corner = new Vector3(x * CellSize, 0, y * CellSize);
        Add(cell.Roots[0], _ground, corner + new Vector3(CellSize / 2, 0, CellSize / 2), new(CellSize, 1, CellSize), Fields[random.Next(Fields.Length)]);
        for (var tree = 0; tree < 60; tree++)
        {
            var (place, height) = (corner + new Vector3(random.NextSingle(), 0, random.NextSingle()) * CellSize, 40 + random.NextSingle() * 50);
            var whole = new SceneObject("Tree", cell.Roots[1]) { Position = place };
            Add(whole, _trunk, place + Vector3.Up * height * 0.15f, new(height * 0.1f, height * 0.3f, height * 0.1f), 0x5c4636ff);
            Add(whole, _crown, place + Vector3.Up * height * 0.7f, new(height * 0.55f, height, height * 0.55f), 0x35684dff);
        }
    }

    private static void Add(SceneObject parent, Mesh mesh, Vector3 place, Vector3 scale, uint color)
    {
        var renderer = new SceneObject(mesh.Name, parent) { Position = place, LocalScale = scale }.Add<MeshRenderer>();
        renderer.Mesh = mesh;
        renderer.Values.Set("_Color", Color.FromBits(color));
    }
}
