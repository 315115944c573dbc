using System.Text;

namespace Game.Tests.resources;

public class WorldCellTests : StartedGameTest
{
    private readonly SliceSceneManager _world = new();
    private readonly Camera _camera;

    public WorldCellTests()
    {
        var bus = CBus.Instance;
        bus.RegManager(nameof(SliceSceneManager), _world, Enum_System.OperationType.Clear);
        _world.InitParams();
        // Cells lie in a folder of their own, since all tests share what is installed.
        GameSetting.Instance.abPatchAddress = Home + "/Cells/";
        ((ResLoaderBundle)Partner.Manager<ResManager>().resloader!).isBigPackage = true;
        for (var x = 98; x <= 102; x++)
            for (var y = 98; y <= 102; y++)
                AddCell($"crunk{x}_{y}");
        _camera = new SceneObject("World Camera") { Position = new(100, 0, 100) }.Add<Camera>();
        Partner.Manager<TrainCameraManager>().AddCamera(enCameraType.World, _camera.Owner);
    }

    private void AddCell(string name)
    {
        var text = """<Object><Object name="00_Terrain" /><Object name="Trees"><Object name="Near" position="0 0 3100"><SpriteRenderer /></Object><Object name="Far" position="0 0 5000"><SpriteRenderer /></Object></Object></Object>""";
        BundleFile.Write($"{GameSetting.Instance.abPatchAddress}scenes/{name}.scene.asset", [(name, "scene", $"scenes/{name}.xml", Encoding.UTF8.GetBytes(text))]);
        Partner.Manager<DataManager>().sceneConfig[name] = "scenes/" + name;
    }

    private void Run(double seconds)
    {
        for (var step = 0; step < seconds * 60; step++)
        {
            GameLoop.RunFor(Clock.Step);
            _world.FixedUpdate();
            Partner.Manager<DisplayManager>().FixedUpdate();
        }
    }

    private static string[] Cells() => [.. World.All.Select(scene => scene.Name).Where(name => name.StartsWith("crunk"))];

    [Fact]
    public void Cells_come_by_their_distance_and_go_with_the_view()
    {
        _world.Start();
        Assert.Equal(50, _camera.Far);
        Run(8);
        Assert.Equal((3000f, 19), (_camera.Far, Cells().Length));
        Assert.Equal("crunk100_100", Cells()[0]);
        // An offset at exactly a right angle to the view is not in it.
        Assert.DoesNotContain("crunk102_99", Cells());
        Assert.Contains("crunk102_101", Cells());

        _camera.Owner.Position = new(100, 0, 100 + 6 * 1500);
        Run(3);
        Assert.Empty(Cells());
        _camera.Owner.Position = new(100, 0, 100);
        Run(8);
        Assert.Equal(19, Cells().Length);
        AssertNothingFailed();
    }

    [Fact]
    public void Scenery_beyond_the_view_is_switched_off()
    {
        _world.Start();
        Run(1);
        var trees = World.Get("crunk100_100")!.Roots.First(root => root.Name == "Trees");
        Assert.Equal((true, false), (trees.Find("Near")!.Active, trees.Find("Far")!.Active));
        _camera.Owner.Position = new(100, 0, 1400);
        Run(1);
        Assert.Equal((true, true), (trees.Find("Near")!.Active, trees.Find("Far")!.Active));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Stopping_or_going_away_leaves_no_cell_behind_not_even_one_that_is_loading(bool isStopped)
    {
        // At every stage of a cell's loading.
        for (var steps = 1; steps < 12; steps++)
        {
            _world.Start();
            Run(0.5 + steps * Clock.Step);
            Assert.NotEmpty(Cells());
            var place = _camera.Owner.Position;
            if (isStopped)
                _world.UnloadAll();
            else
            {
                _camera.Owner.Position += new Vector3(0, 0, 30000);
                _world.ThinkBurst();
            }
            Run(3);
            Assert.Empty(Cells());
            _camera.Owner.Position = place;
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Places_ids_and_names_fit_together()
    {
        foreach (var (place, cell) in new[] { (1499f, 0), (1500, 1), (-700, 0), (-800, -1), (-1500, -1), (-2300, -2) })
            Assert.Equal((cell, cell), _world.CellOf(new(place, 0, place)));
        Assert.Equal((-3, 7), SliceSceneManager.Sceneid2Pos(SliceSceneManager.Name2Sceneid("crunk97_107")));
        Assert.Equal(0, SliceSceneManager.Name2Sceneid("crunk99"));
    }
}
