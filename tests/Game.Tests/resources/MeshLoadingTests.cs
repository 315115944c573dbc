using LODGroupIJob;

namespace Game.Tests.resources;

/// <summary>Meshes that come and go while the game runs, from a bundle of their own.</summary>
public sealed class MeshLoadingTests : GameTest
{
    private readonly ResManager resources;
    private readonly KXMSimpleMesh mesh;

    public MeshLoadingTests()
    {
        BundleFile.Write($"{Home}/Patch/Asset/road.asset", [("board", "mesh", "", "plate -1 0 2 3"u8.ToArray()), ("wood.mat", "material", "wood", "_Emission 1"u8.ToArray())]);
        BundleFile.Write($"{Home}/Patch/Asset/Asset", [("manifest", "text", "", "{}"u8.ToArray())]);
        GameSetting.Instance.isDownloadingFinish = true;
        resources = new();
        CBus.Instance.RegManager(nameof(ResManager), resources, Enum_System.OperationType.None);
        var loader = new SceneObject("board").Add<KXMeshLoader>();
        (loader.meshPath, loader.matPath) = ("road/board", ["road/wood"]);
        mesh = loader.Owner.Add<KXMSimpleMesh>();
        mesh.gcKey = "test";
    }

    private bool IsBundleThere
    {
        get
        {
            resources.resloader!.GCImmediate();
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
        mesh.LoadAsync(0);
        mesh.Unload();
        Assert.Equal(LoadState.UnLoading, mesh.state);
        Run();
        Assert.Equal((LoadState.UnLoaded, null, false), (mesh.state, mesh.Renderer, IsBundleThere));
    }

    [Fact]
    public void A_mesh_that_is_wanted_again_during_that_shows_once()
    {
        var levels = new List<int>();
        mesh.callback = levels.Add;
        mesh.LoadAsync(0);
        mesh.Unload();
        mesh.LoadAsync(1);
        Run();
        Assert.Equal([1], levels);
        Assert.Equal((LoadState.Loaded, 3, 1), (mesh.state, mesh.Renderer!.Mesh!.Bounds.Size.y, mesh.Renderer.Materials.Count));
        mesh.Unload();
        Assert.Equal((LoadState.UnLoaded, false), (mesh.state, IsBundleThere));
    }
}
