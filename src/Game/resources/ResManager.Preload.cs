using System.Collections;

public partial class ResManager
{
    private List<int>? _preloadList;

    public PreloadHandler? preloadHandler => _preloadHandler;

    public void PreloadInit() => _preloadList!.Clear();

    /// <summary>Adds a record that the battle will use.</summary>
    public void AddPreloadProductID(int id) => _preloadList!.Add(id);

    /// <summary>Starts the walk: one record and all it refers to each frame, while the battle's set-up goes on.</summary>
    public void CreatePreloadList() => ((CoroutineManager)CBus.Instance.GetManager("CoroutineManager", false)!).StartCoroutine(Walk());

    private IEnumerator Walk()
    {
        _preloadHandler!.Prepare();
        for (int index = 0, count = _preloadList!.Count; index < count; index++)
        {
            _preloadHandler.AddId(_preloadList[index]);
            yield return null;
        }
    }
}
