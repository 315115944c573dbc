using LODGroupIJob;

namespace Game.Tests.resources;

/// <summary>Meshes that come and go while the game runs, from a bundle of their own.</summary>
public sealed class MeshLoadingTests : GameTest
{
    private readonly ResManager _resources;
    private readonly KXMSimpleMesh _mesh;

    public MeshLoadingTests()
    {
        BundleFile.Write($"{Home}/Patch/Asset/road.asset", [("board", "mesh", "", "plate -1 0 2 3"u8.ToArray()), ("wood.mat", "material", "wood", "_Emission 1"u8.ToArray()),
            ("cart.fbx", "template", "", Template.Pack("<Object name='cart' />"))]);
        BundleFile.Write($"{Home}/Patch/Asset/Asset", [("manifest", "text", "", "{}"u8.ToArray())]);
        GameSetting.Instance.isDownloadingFinish = true;
        _resources = new();
        CBus.Instance.RegManager(nameof(ResManager), _resources, Enum_System.OperationType.None);
        var loader = new SceneObject("board").Add<KXMeshLoader>();
        (loader.meshPath, loader.matPath) = ("road/board", ["road/wood"]);
        _mesh = loader.Owner.Add<KXMSimpleMesh>();
        _mesh.gcKey = "test";
    }

    private bool IsBundleThere
    {
        get
        {
            _resources.resloader!.GCImmediate();
            return Bundle.Get("road.asset") is not null;
        }
    }

    private static void Run()
    {
        for (var step = 0; step < 10; step++)
        {
            GameLoop.RunFor(Clock.Step);
            OEF.Instance.Update();
        }
    }

    [Fact]
    public void An_unload_during_a_load_is_done_at_its_end()
    {
        _mesh.LoadAsync(0);
        _mesh.Unload();
        Assert.Equal(LoadState.UnLoading, _mesh.state);
        Run();
        Assert.Equal((LoadState.UnLoaded, null, false), (_mesh.state, _mesh.Renderer, IsBundleThere));
    }

    [Fact]
    public void A_missing_material_takes_no_other_mesh_along()
    {
        var other = new SceneObject("board").Add<KXMeshLoader>();
        (other.meshPath, other.matPath) = ("road/board", ["road/none", "road/none"]);
        var mesh = other.Owner.Add<KXMSimpleMesh>();
        mesh.gcKey = _mesh.gcKey;
        mesh.LoadSync(0);
        _mesh.LoadSync(0);
        mesh.Unload();
        Assert.True(IsBundleThere);
        _mesh.Unload();
        Assert.False(IsBundleThere);
    }

    [Fact]
    public void A_model_without_the_mesh_doesnt_keep_its_level_waiting()
    {
        var levels = new List<int>();
        _mesh.callback = levels.Add;
        var loader = _mesh.Owner.Get<KXMeshLoader>()!;
        (loader.meshType, loader.meshPath, loader.objName) = (MeshType.FBX, "road/cart", "wheel");
        _mesh.LoadSync(1);
        Assert.Equal([1], levels);
        Assert.Null(_mesh.Renderer!.Mesh);
        _mesh.Unload();
        Assert.False(IsBundleThere);
    }

    [Fact]
    public void A_mesh_that_is_wanted_again_during_that_shows_once()
    {
        var levels = new List<int>();
        _mesh.callback = levels.Add;
        _mesh.LoadAsync(0);
        _mesh.Unload();
        _mesh.LoadAsync(1);
        Run();
        Assert.Equal([1], levels);
        Assert.Equal((LoadState.Loaded, 3, 1), (_mesh.state, _mesh.Renderer!.Mesh!.Bounds.Size.y, _mesh.Renderer.Materials.Count));
        _mesh.Unload();
        Assert.Equal((LoadState.UnLoaded, false), (_mesh.state, IsBundleThere));
    }
}
