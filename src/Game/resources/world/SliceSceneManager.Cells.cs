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

    /// <summary>A cell's root objects: -1 for those that are always shown, otherwise how far beyond the view distance they stay active.</summary>
    private static readonly Dictionary<string, float> Strategy = new()
    {
        ["Canvas"] = -1,
        ["EventSystem"] = -1,
        ["00_Terrain"] = -1,
        ["Base"] = -1,
        ["03_Mountains"] = 3500,
        ["0000_FARZONE"] = 0,
        ["BigMap"] = -1,
    };

    private readonly List<int> _loadedScene = [];
    private readonly HashSet<int> _loadingScene = [];
    private readonly HashSet<int> _viewScene = [];
    private readonly HashSet<int> _notExistScene = [];
    private readonly HashSet<Scene> _sceneViewDic = [];

    /// <summary>The cells to load, nearest first.</summary>
    private readonly List<(int X, int Y)> _loadMustScene = [];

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
        _loadMustScene.Sort((a, b) => Distance(a, centre).CompareTo(Distance(b, centre)));
        for (var count = Math.Min(LoadsEachLook, _loadMustScene.Count); count > 0; count--)
            LoadNextScene();
        for (var index = _loadedScene.Count - 1; index >= 0; index--)
            if (!_viewScene.Contains(_loadedScene[index]))
            {
                var (x, y) = Sceneid2Pos(_loadedScene[index]);
                UnloadScene(x, y);
                _loadedScene.RemoveAt(index);
            }
    }

    /// <summary>Loads the first cell in the queue that exists.</summary>
    public void LoadNextScene()
    {
        while (_loadMustScene.Count > 0)
        {
            var (x, y) = _loadMustScene[0];
            _loadMustScene.RemoveAt(0);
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
            _notExistScene.Add(id);
            return false;
        }
        // While an earlier scene of this name is still unloading, a new one can't be loaded; the next update tries again.
        if (CBus.Instance.scenePool!.GetSceneInfo(name) is not null)
            return true;
        _loadedScene.Add(id);
        _loadingScene.Add(id);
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

    private void FindView((int X, int Y) centre, Vector3 forward, float far)
    {
        _viewScene.Clear();
        var (columns, rows) = ((int)MathF.Ceiling(far / rowSize), (int)MathF.Ceiling(far / colSize));
        for (var x = -columns; x <= columns; x++)
            for (var y = -rows; y <= rows; y++)
            {
                var cell = (centre.X + x, centre.Y + y);
                var id = Pos2Sceneid(cell.Item1, cell.Item2);
                var isInView = forward.x * x + forward.z * y > 0 || x * x + y * y <= SafeRange * SafeRange;
                if (!isInView || _notExistScene.Contains(id))
                    continue;
                _viewScene.Add(id);
                if (!_loadedScene.Contains(id) && !_loadMustScene.Contains(cell))
                    _loadMustScene.Add(cell);
            }
    }

    /// <summary>Unloads a cell's scene.</summary>
    public void UnloadScene(int x, int y)
    {
        var id = Pos2Sceneid(x, y);
        // A scene that is still loading is unloaded afterwards.
        if (_loadingScene.Contains(id) || World.Get(NameOf(id)) is not { } scene)
            return;
        Displays?.RemoveWatcher(scene.Name);
        _sceneViewDic.Remove(scene);
        World.Unload(scene);
    }

    /// <summary>Sets up a cell's scene that has loaded, or unloads it when the cell is no longer needed.</summary>
    public void AfterLoad(Scene scene, LoadSceneMode mode)
    {
        var id = Name2Sceneid(scene.Name);
        _loadingScene.Remove(id);
        if (!_isRunning || !_loadedScene.Contains(id))
            World.Unload(scene);
        else if (_sceneViewDic.Contains(scene) || WorldCamera is null)
            return;
        else
        {
            SetUp(scene);
            if (_loadingScene.Count > 0)
                return;
        }
        _delayLoadTimer = DelaySteps;
    }

    private void SetUp(Scene scene)
    {
        _sceneViewDic.Add(scene);
        OnCrunkLoad?.Invoke(scene);
        if (Displays is not { } culling)
            return;
        if (!culling.watchers.TryGetValue(scene.Name, out var watcher))
            watcher = culling.AddWatcher(targetCam!, scene.Name);
        foreach (var root in scene.Roots.ToArray())
            TrainScene.StrategyActive(root, Strategy, watcher, debug: false, updateNow: false);
        watcher.startIterationSpeed = Math.Max(1, watcher.watchees.Count / 10);
        watcher.iterationSpeed = Math.Clamp(watcher.watchees.Count / 60, 5, 40);
    }

    private void ForgetCells()
    {
        _loadedScene.Clear();
        _loadingScene.Clear();
        _viewScene.Clear();
        _notExistScene.Clear();
        _sceneViewDic.Clear();
        _loadMustScene.Clear();
    }
}
