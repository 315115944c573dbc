namespace tarn.home;

/// <summary>One path search.</summary>
public class Pathfinder(HomeCharacter? src, HomeMapVO vo, TileVO start, TileVO target, Pathfinder.PathfindingJobComplete? callback = null)
{
    private readonly FindPath _fp = new();

    public HomeMapVO mapBase = vo;
    public HomeCharacter? master = src;
    public TileVO startPosition = start, endPosition = target;
    public volatile bool jobDone;
    public PathfindingJobComplete? completeCallback = callback;
    public List<TileVO>? foundPath;

    public delegate void PathfindingJobComplete(List<TileVO>? path);

    public void FindPath()
    {
        foundPath = _fp.GetPath(master, mapBase, startPosition, endPosition, 0);
        jobDone = true;
    }

    public void NotifyComplete() => completeCallback?.Invoke(foundPath);
}
