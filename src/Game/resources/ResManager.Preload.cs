using System.Collections;

// Preloading: what a battle's records name is loaded before the battle begins.
public partial class ResManager
{
    private const string PreloadKey = "#preload";

    private readonly List<int> _preloadList = [];

    public PreloadHandler preloadHandler { get; } = new();

    public void PreloadInit() => _preloadList.Clear();

    /// <summary>Adds a record that the battle will use.</summary>
    public void AddPreloadProductID(int id) => _preloadList.Add(id);

    /// <summary>Starts the traversal, in place of a running one: one record and all it refers to each frame.</summary>
    public Routine? CreatePreloadList()
    {
        var routines = Partner.Manager<CoroutineManager>();
        routines.UnReg(this);
        return routines.Reg(this, Walk());
    }

    /// <summary>Loads the collected resources; they are released at the end of the scene.</summary>
    public IEnumerator LoadPreloadList()
    {
        var loads = new List<AssetLoading>();
        foreach (var path in preloadHandler.GetResList().Distinct())
            loads.AddRange(_loader?.LoadAhead(path, PreloadKey) ?? []);
        foreach (var load in loads)
            yield return load;
    }

    private IEnumerator Walk()
    {
        preloadHandler.Prepare();
        for (int index = 0, count = _preloadList.Count; index < count; index++)
        {
            preloadHandler.AddId(_preloadList[index]);
            yield return null;
        }
    }
}
