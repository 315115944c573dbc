using LODGroupIJob;
using LODGroupIJob.Streaming;

namespace Game.Tests.render;

public sealed class LodTests : GameTest
{
    private static readonly float[] Heights = [0.6f, 0.3f, 0.1f];

    // An object of size 1, at the distance at which it has this height on the screen.
    private static int Level(float height, int before, params float[] heights) =>
        new LodMeasure(new(new(0, 0, 1 / height), 1), heights).Look(Vector3.Zero, 1, before).lodLevel;

    [Theory]
    [InlineData(0.58f, 0, 0)]
    [InlineData(0.58f, 1, 1)]
    [InlineData(0.28f, 1, 1)]
    [InlineData(0.26f, 1, 2)]
    [InlineData(0.05f, 2, -1)]
    public void Things_keep_their_level_until_they_are_clearly_smaller(float height, int before, int expected) =>
        Assert.Equal(expected, Level(height, before, Heights));

    [Fact]
    public void A_height_of_nothing_ends_the_levels_unless_it_is_the_only_one() => Assert.Equal((-1, 0), (Level(0.05f, 0, 0.6f, 0), Level(0.05f, 0, 0)));

    [Fact]
    public void A_thing_with_eight_levels_never_goes_away() => Assert.Equal(0, Level(0.01f, 3, 0.9f, 0.8f, 0.7f, 0.6f, 0.5f, 0.4f, 0.3f, 0.2f));

    [Fact]
    public void Loads_wait_for_their_turn_by_priority_and_distance()
    {
        GameSetting.Instance.abLoadingMax = 0;
        var loads = new LodAssetLoadManager();
        foreach (var (priority, distance) in new[] { (1, 5f), (0, 9f), (1, 2f), (2, 1f) })
            loads.Start(loads.LoadAsset(new(0.5f), "a", priority, distance));
        Assert.Equal([(0, 9f), (1, 2f), (1, 5f), (2, 1f)], loads.loadQueue.Select(load => (load.Priority, load.Distance)));
    }

    [Fact]
    public void Loading_needs_the_maps_camera_and_leaves_it_to_the_open_view()
    {
        var (camera, cameras, loads) = (new SceneObject("camera"), new tarn.home.TrainCameraManager(), new LodAssetLoadManager());
        cameras.AddCamera(enCameraType.World, camera);
        CBus.Instance.RegManager("TrainCameraManager", cameras, Enum_System.OperationType.None);
        loads.InitParams();
        camera.SetActive(false);
        foreach (var view in new[] { enCameraType.World, enCameraType.CoachInner })
        {
            var mesh = new SceneObject("tree").Add<KXMSimpleMesh>();
            mesh.id = loads.AddLoadingItem(mesh);
            loads.StartLoading();
            OEF.Instance.Update();
            Assert.True(camera.ActiveSelf);
            cameras.OpenCamera(view);
            // The mesh may be released before it has loaded.
            loads.RemoveLoadingItem(mesh);
            OEF.Instance.Update();
            Assert.Equal((LoadState.Loaded, view == enCameraType.World), (LodAssetLoadManager.state, camera.ActiveSelf));
        }
    }

    [Fact]
    public void A_level_that_changes_lets_the_old_one_go()
    {
        var thing = new SceneObject("tree");
        thing.Add<KXMLoaderGroup>().data = [new() { screenRelativeTransitionHeight = 0.5f }, new() { screenRelativeTransitionHeight = 0.1f }];
        thing.Get<KXMLoaderGroup>()!.Execute(false);
        var group = thing.Get<LODGroup>()!;
        LoadState[] States() => [.. group.GetLODs().Select(lod => lod.CurrentState)];
        group.UpdataState(new(1, 1, 1), default);
        group.UpdataState(new(1, 1, 0), default);
        Assert.Equal([LoadState.Loading, LoadState.UnLoaded], States());
        group.UpdataState(new(1, 1, -1), default);
        Assert.Equal((-1, -1), (group.m_CurrentLOD, group.m_LoadingLOD));
        Assert.Equal([LoadState.UnLoaded, LoadState.UnLoaded], States());
        group.UpdataState(new(1, 1, 1), default);
        var old = group.GetLODs();
        thing.Get<KXMLoaderGroup>()!.Execute(false);
        Assert.Equal((-1, LoadState.UnLoaded), (group.m_CurrentLOD, old[1].CurrentState));
        // The new list lacks the level that is shown.
        group.UpdataState(new(1, 1, 1), default);
        group.SetLODs([old[0]]);
        group.UpdataState(new(1, 1, -1), default);
        Assert.Equal(-1, group.m_CurrentLOD);
    }

    [Fact]
    public void A_thing_that_comes_back_is_looked_at_again()
    {
        LODGroup Plant()
        {
            var loader = new SceneObject("tree").Add<KXMLoaderGroup>();
            loader.data = [new() { screenRelativeTransitionHeight = 0.01f }];
            loader.Execute(false);
            return loader.Owner.Get<LODGroup>()!;
        }
        var camera = new SceneObject("Main_Camera", new("FreeCamera", new("BigMap"))) { Position = new(0, 0, -5) }.Add<Camera>();
        var details = LODGroupIJob.JobSystem.LODGroupManager.Instance;
        var tree = Plant();
        tree.Owner.SetActive(false);
        Plant();
        details.HandleCameraBeforeCull(camera);
        Assert.Equal(-1, tree.m_CurrentLOD);
        tree.Owner.SetActive(true);
        // This pass comes too early, and the camera hasn't moved before the next one.
        details.HandleCameraBeforeCull(camera);
        GameLoop.RunFor(0.2);
        details.HandleCameraBeforeCull(camera);
        details.Clean();
        Assert.Equal(0, tree.m_CurrentLOD);
    }

    [Fact]
    public void Scenery_that_is_active_from_the_start_loads_too()
    {
        var tree = new SceneObject("tree");
        var leaf = new SceneObject("leaf", tree).Add<KXMLoaderGroup>();
        // It may be shown later.
        leaf.Owner.SetActive(false);
        var watcher = new Common.Display.GOCullingWatcher("map", new SceneObject("camera").Add<Camera>());
        watcher.AddGO(tree, 0, updateNow: true);
        Assert.False(leaf.isActived);
        Assert.Equal((1, true, "map"), (watcher.Debug_FullUpdate(true), leaf.isActived, leaf.gcKey));
    }

    [Fact]
    public void Land_without_ground_stays_empty()
    {
        var land = new SceneObject("land").Add<GenWorld.HexagonWorld>();
        (land.viewDst, land.world.biomeData) = (1, [new()]);
        land.Generate();
        Assert.All(land.chunkDictionary.Values, cell => Assert.Null(cell.chunk));
    }
}
