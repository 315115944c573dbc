namespace tarn.home;

/// <summary>Answers path requests synchronously.</summary>
public class PathfindManager : Component
{
    private static PathfindManager? _instance;

    public int MaxJobs = 3;

    public static PathfindManager GetInstance() =>
        Alive(_instance) ? _instance : _instance = new SceneObject(nameof(PathfindManager)).Add<PathfindManager>();

    public void RequestPathfind(HomeCharacter? master, HomeMapVO map, TileVO start, TileVO target, Pathfinder.PathfindingJobComplete? callback)
    {
        var search = new Pathfinder(master, map, start, target, callback);
        search.FindPath();
        search.NotifyComplete();
    }
}
