using System.Globalization;

// Determines which cells are in view, and loads and unloads them.
public partial class SliceSceneManager
{
    private const string NamePrefix = "crunk";

    /// <summary>Cells within this distance of the camera's own are always in view.</summary>
    private const int SafeRange = 2;

    /// <summary>The number of cells that each update starts to load.</summary>
    private const int LoadsEachLook = 1;

    /// <summary>The size of a cell along X and along Z.</summary>
    public float rowSize = 1500;
    public float colSize = 1500;

    private readonly List<int> _loadedCells = [];
    private readonly HashSet<int> _loadingCells = [];
    private readonly HashSet<int> _cellsInView = [];
    private readonly HashSet<int> _missingCells = [];
    private readonly HashSet<Scene> _setUpScenes = [];

    /// <summary>The cells to load, nearest first.</summary>
    private readonly List<(int X, int Y)> _loadQueue = [];

    public static int Pos2Sceneid(int x, int y) => y + SCENE_SAFE_ID + SCENE_ID_NUM * (x + SCENE_SAFE_ID);

    public static (int X, int Y) Sceneid2Pos(int id) => (id / SCENE_ID_NUM - SCENE_SAFE_ID, id % SCENE_ID_NUM - SCENE_SAFE_ID);

    /// <summary>The id of the cell whose scene has a name such as "crunk100_100"; 0 for others.</summary>
    public static int Name2Sceneid(string name) =>
        name.Replace(NamePrefix, "").Split('_') is [var x, var y]
            ? Pos2Sceneid(int.Parse(x, CultureInfo.InvariantCulture) - SCENE_SAFE_ID, int.Parse(y, CultureInfo.InvariantCulture) - SCENE_SAFE_ID)
            : 0;

    /// <summary>Updates the cells in view: loads the nearest missing cell, and unloads cells that are out of view.</summary>
    public void ThinkBurst()
    {
        if (!Alive(targetCam))
            return;
        var centre = CellOf(targetCam.Owner.Position);
        FindView(centre, targetCam.Owner.Forward, GameSetting.Instance.currentVisualFarNum);
        _loadQueue.Sort((a, b) => Distance(a, centre).CompareTo(Distance(b, centre)));
        for (var count = Math.Min(LoadsEachLook, _loadQueue.Count); count > 0; count--)
            LoadNextScene();
        for (var index = _loadedCells.Count - 1; index >= 0; index--)
            if (!_cellsInView.Contains(_loadedCells[index]))
            {
                var (x, y) = Sceneid2Pos(_loadedCells[index]);
                UnloadScene(x, y);
                _loadedCells.RemoveAt(index);
            }
    }

    /// <summary>Loads the first cell in the queue that exists.</summary>
    public void LoadNextScene()
    {
        while (_loadQueue.Count > 0)
        {
            var (x, y) = _loadQueue[0];
            _loadQueue.RemoveAt(0);
            if (LoadScene(x, y))
                return;
        }
    }

    /// <summary>Requests a cell's scene; false when there is none.</summary>
    public bool LoadScene(int x, int y)
    {
        var id = Pos2Sceneid(x, y);
        var name = NameOf(id);
        if (!DataManager.Current.sceneConfig.ContainsKey(name))
        {
            _missingCells.Add(id);
            return false;
        }
        // While an earlier scene of this name is still unloading, a new one can't be loaded; the next update tries again.
        if (CBus.Instance.scenePool!.GetSceneInfo(name) is not null)
            return true;
        _loadedCells.Add(id);
        _loadingCells.Add(id);
        CBus.Instance.AddScene(name, isAsync: true, AfterLoad, isSetActiveScene: false, isKept: true);
        return true;
    }

    /// <summary>The cell of a position. For negative coordinates the cells are shifted by half a cell.</summary>
    internal (int X, int Y) CellOf(Vector3 place) => (Along(place.x, rowSize), Along(place.z, colSize));

    private static int Along(float place, float size)
    {
        var cell = (int)(place / size);
        return place < 0 && (size * cell - place) / size > 0.5f ? cell - 1 : cell;
    }

    private static int Distance((int X, int Y) a, (int X, int Y) b) => Math.Abs(a.X - b.X) + Math.Abs(a.Y - b.Y);

    private static string NameOf(int id) => $"{NamePrefix}{id / SCENE_ID_NUM}_{id % SCENE_ID_NUM}";

    private void FindView((int X, int Y) centre, Vector3 forward, float viewDistance)
    {
        _cellsInView.Clear();
        var (columns, rows) = ((int)MathF.Ceiling(viewDistance / rowSize), (int)MathF.Ceiling(viewDistance / colSize));
        for (var x = -columns; x <= columns; x++)
            for (var y = -rows; y <= rows; y++)
            {
                var cell = (centre.X + x, centre.Y + y);
                var id = Pos2Sceneid(cell.Item1, cell.Item2);
                var isInView = forward.x * x + forward.z * y > 0 || x * x + y * y <= SafeRange * SafeRange;
                if (!isInView || _missingCells.Contains(id))
                    continue;
                _cellsInView.Add(id);
                if (!_loadedCells.Contains(id) && !_loadQueue.Contains(cell))
                    _loadQueue.Add(cell);
            }
    }

    /// <summary>Unloads a cell's scene.</summary>
    public void UnloadScene(int x, int y)
    {
        var id = Pos2Sceneid(x, y);
        // A scene that is still loading is unloaded afterwards.
        if (_loadingCells.Contains(id) || World.Get(NameOf(id)) is not { } scene)
            return;
        Displays?.RemoveWatcher(scene.Name);
        _setUpScenes.Remove(scene);
        World.Unload(scene);
    }

    /// <summary>Sets up a cell's scene that has loaded, or unloads it when the cell is no longer needed.</summary>
    public void AfterLoad(Scene scene, LoadSceneMode mode)
    {
        var id = Name2Sceneid(scene.Name);
        _loadingCells.Remove(id);
        if (!_isRunning || !_loadedCells.Contains(id))
            World.Unload(scene);
        else if (_setUpScenes.Contains(scene) || WorldCamera is null)
            return;
        else
        {
            SetUp(scene);
            if (_loadingCells.Count > 0)
                return;
        }
        _delayLoadTimer = DelaySteps;
    }

    private void SetUp(Scene scene)
    {
        _setUpScenes.Add(scene);
        OnCrunkLoad?.Invoke(scene);
        if (Displays is not { } culling)
            return;
        if (!culling.watchers.TryGetValue(scene.Name, out var watcher))
            watcher = culling.AddWatcher(targetCam!, scene.Name);
        foreach (var root in scene.Roots.ToArray())
            TrainScene.StrategyActive(root, TrainScene.Strategy, watcher, debug: false, updateNow: false);
        watcher.startIterationSpeed = Math.Max(1, watcher.watchees.Count / 10);
        watcher.iterationSpeed = Math.Clamp(watcher.watchees.Count / 60, 5, 40);
    }

    private void ForgetCells()
    {
        _loadedCells.Clear();
        _loadingCells.Clear();
        _cellsInView.Clear();
        _missingCells.Clear();
        _setUpScenes.Clear();
        _loadQueue.Clear();
    }
}
