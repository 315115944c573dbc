/*
 * Sets up an endless HexagonWorld around a rig that the player moves, and builds all its tiles and
 * trees from simple shapes in code. OnCreated makes light, rig, camera and land, then fills the
 * land's biome through MakeHills. Ground, MakeTile and MakeFir describe shapes as a Model, and
 * Make turns each into a mesh in _meshes and a Template that refers to it by key.
 */
using GenWorld;

namespace Stages;

/// <summary>A land of hexagons that grows wherever the camera goes: W, A, S and D move it, the wheel brings it nearer, the right button turns it.</summary>
public sealed class HexagonsStage : Stage
{
    /// <summary>
    /// Meshes by the key that the templates' markup names; Make's lookup throws if a key is
    /// missing.
    /// </summary>
    private readonly Dictionary<string, Mesh> _meshes = [];

    protected override void OnCreated()
    {
        AddLight();
        var rig = new SceneObject("Rig") { Position = new(0, 1, 0) };
        rig.Add<CameraController>().rotationSmoothTime = 0.2f;
        var camera = AddCamera(new(0, 13, -17), new(36, 0, 0));
        camera.FieldOfView = 40;
        // keepWorld holds the camera at (0, 13, -17) although the rig stands at height 1, so its
        // place within the rig becomes (0, 12, -17). From then on it follows the rig's moves and
        // turns.
        camera.Owner.SetParent(rig, keepWorld: true);
        // The viewer is the rig and not the camera, so the land is measured from the point that
        // the player moves rather than from 17 units behind it.
        var land = new SceneObject("Land").Add<HexagonWorld>();
        (land.infiniteWorld, land.viewer, land.viewDst, land.tolerance) = (true, rig, 32, 3);
        (land.randomSeed, land.seed) = (false, 12);
        land.world.biomeData = [MakeHills()];
        AddPanel("""
            <Object name="Plate" rect="center bottom 0 32 620 56">
              <Image sprite="ui/panel_plain" kind="Sliced" />
              <Object name="Text" rect="fill 0 8 0 0"><Label text="W, A, S, D　　wheel　　right button" size="22" align="Middle" color="#fff4d6" /></Object>
            </Object>
            """);
    }

    private static void AddLight()
    {
        RenderSettings.Ambient = AmbientSource.ThreeColors;
        RenderSettings.SkyColor = Color.FromBits(0x6f7db4ff);
        RenderSettings.EquatorColor = Color.FromBits(0x8a93b6ff);
        RenderSettings.GroundColor = Color.FromBits(0x323f78ff);
        (RenderSettings.HasFog, RenderSettings.FogColor, RenderSettings.FogDensity) = (true, Color.FromBits(0x7681a0ff), 0.022f);
        var sun = new SceneObject("Sun") { EulerAngles = new(38, 50, 0) }.Add<Light>();
        (sun.Color, sun.Intensity, sun.CastsShadows) = (Color.FromBits(0xffd9a0ff), 0.75f, true);
    }

    private BiomeData MakeHills()
    {
        // One layer object is shared by both kinds of ground, so a change to it affects the firs
        // on each.
        var firs = new FoliageLayer { templates = [MakeFir()], threshold = 0.08f, layerNoise = Waves(2, 5) };
        return new()
        {
            biomeNoise = Waves(2.6f, 11),
            tiles = [Ground(firs, 0x6f9468, 0x7da06e, 0x6f9468), Ground(firs, 0x88a86a, 0x94b070, 0x88a86a)],
            mountainTiles = [MakeTile("Rock", 0x8a93a6), MakeTile("Snow", 0xe4e9f4)],
            waterTiles = [MakeTile("Water", 0x3f7fb8)],
            chunkSettings = new() { waterLevel = -0.5f, waterHeight = -0.6f, mountainLevel = 0.9f, mountainDistortion = 0.4f },
        };
    }

    private static NoiseData Waves(float height, float width) =>
        new() { noise = [new() { octaves = 3, strenght = height, scale = width, randomSeed = true }] };

    /// <summary>
    /// Makes one template per colour. The callers repeat their first colour, so two of the three
    /// templates look the same.
    /// </summary>
    private TileDiversityData Ground(FoliageLayer firs, params uint[] colors) => new()
    {
        template = [.. colors.Select(color =>
        {
            var tile = MakeTile("Meadow", color);
            // MakeTile adds no Tile component, so only ground made here is given the fir layer;
            // rock, snow and water get none.
            tile.Root.Add<Tile>().foliageLayersSupported = [firs];
            return tile;
        })],
    };

    /// <summary>A column of the land with its upper side at the height that it is given.</summary>
    private Template MakeTile(string name, uint color) =>
        Make(name, new Model().Add(MeshShapes.Cylinder(6), new(0, -2, 0), new(1.96f, 4, 1.96f), color, new(0, 30, 0)));

    private Template MakeFir()
    {
        var fir = new Model().Add(Model.Cylinder, new(0, 0.2f, 0), new(0.2f, 0.4f, 0.2f), 0x5c4636);
        // Stacks three cones that narrow and brighten upwards: centres at 0.75, 1.2 and 1.65,
        // widths 1.1, 0.85 and 0.6. The colour step stays within each channel, so the top one is
        // 0x4b915c.
        for (var level = 0; level < 3; level++)
            fir.Add(Model.Cone, new(0, 0.75f + level * 0.45f, 0), new(1.1f - level * 0.25f, 0.8f, 1.1f - level * 0.25f), 0x33694c + (uint)level * 0x0c1408);
        return Make("Fir", fir);
    }

    private Template Make(string name, Model model)
    {
        var shown = model.Show(name);
        // The count before adding makes the key unique even for equal names: the fir is made first
        // as "Fir0", and the first meadow is "Meadow1".
        var key = $"{name}{_meshes.Count}";
        _meshes[key] = shown.Mesh!;
        // The scene object served only to build the mesh, which lives on in _meshes for the
        // template.
        shown.Owner.Destroy();
        return Template.Read($"<Object name='{name}'><Object name='Shape'><MeshRenderer mesh='{key}' /></Object></Object>", key, (path, _) => _meshes[path]);
    }
}
