namespace tarn.home;

/// <summary>One path search.</summary>
public class Pathfinder(HomeCharacter? walker, HomeMapVO map, TileVO start, TileVO target, Pathfinder.PathfindingJobComplete? callback = null)
{
    private readonly FindPath _search = new();

    public HomeMapVO mapBase = map;
    public HomeCharacter? master = walker;
    public TileVO startPosition = start, endPosition = target;
    public volatile bool jobDone;
    public PathfindingJobComplete? completeCallback = callback;
    public List<TileVO>? foundPath;

    public delegate void PathfindingJobComplete(List<TileVO>? path);

    public void FindPath()
    {
        // Behind furniture only where there is no other way
        foundPath = _search.GetPath(master, mapBase, startPosition, endPosition, -1) ?? _search.GetPath(master, mapBase, startPosition, endPosition, 0);
        jobDone = true;
    }

    public void NotifyComplete() => completeCallback?.Invoke(foundPath);
}
