using KX.Basic;

/// <summary>A landscape in layers: the farther one is, the slower it passes by.</summary>
public class HomeTrainSceneGroup(HomeTrainSceneGroupCA ca) : Product(ca)
{
    private static HomeManager Home => Partner.Manager<HomeManager>();
    private static HomeSceneManager HomeScenes => Partner.Manager<HomeSceneManager>();
    private static HomeTrainSceneFactory TrainScenes => Partner.Factory<HomeTrainSceneFactory>();

    /// <summary>How far outside the view the first piece begins.</summary>
    private const float Ahead = 10;

    private readonly Map<int, List<HomeTrainScene>> _items = new(cacheKeySeq: true);
    private readonly Map<int, Seq<HomeTrainScene>> _activeQueue = new(cacheKeySeq: true);
    private readonly List<float> _layerSpeed = [], _currentLayerSpeed = [], _layerCamViewWidth = [];

    private bool _isStop;
    private Sequence? _stopTweens;

    public bool isActive = true;

    public new HomeTrainSceneGroupCA ca => (HomeTrainSceneGroupCA)base.ca;

    public void LoadGroup()
    {
        var layers = ca.Layers;
        for (var index = 0; index < layers.Length; index++)
        {
            _layerCamViewWidth.Add(CalcCameraViewWidth(layers[index].Depth));
            _layerSpeed.Add(layers[index].Speed);
            _items[index] = [];
            _activeQueue[index] = [];
            foreach (var piece in layers[index].Pieces)
                LoadItem(piece.id.id, index, layers[index].Depth);
        }
        _currentLayerSpeed.AddRange(_layerSpeed);
        _isStop = false;
        RefreshHomeTrainScene(true);
    }

    public void ChangeSpeed(float speed)
    {
        if (speed > 0)
            ResetSpeed(speed);
        else
            TweenStopSpeed(0);
    }

    public void ResetSpeed(float speed)
    {
        _stopTweens?.Kill();
        _isStop = false;
        for (var index = 0; index < _layerSpeed.Count; index++)
            _currentLayerSpeed[index] = _layerSpeed[index] * speed * 0.01f;
    }

    /// <summary>Stops at once, or gradually over the given time.</summary>
    public void TweenStopSpeed(float time)
    {
        if (_isStop)
            return;
        _isStop = true;
        _stopTweens?.Kill();
        _stopTweens = time > 0 ? Tweens.Sequence() : null;
        for (var index = 0; index < _currentLayerSpeed.Count; index++)
        {
            var layer = index;
            if (_stopTweens is null)
                _currentLayerSpeed[layer] = 0;
            else
                _stopTweens.Insert(0, Tweens.Value(_currentLayerSpeed[layer], 0, time, speed => _currentLayerSpeed[layer] = speed, this));
        }
    }

    public void Active(bool isActive) => this.isActive = isActive;

    public void SetSpeed(int[] speeds) { }

    public void CheckActiveScene() { }

    /// <summary>Moves the pieces by one step.</summary>
    public void Move()
    {
        if (!isActive)
            return;
        RefreshHomeTrainScene(false);
        for (var layer = 0; layer < _currentLayerSpeed.Count; layer++)
        {
            var shown = _activeQueue[layer];
            if (_currentLayerSpeed[layer] == 0 || shown.Count == 0)
                continue;
            var (movement, isOut) = (new Vector3(_currentLayerSpeed[layer] * Clock.Delta, 0, 0), false);
            for (var index = 0; index < shown.Count; index++)
            {
                shown[index].obj!.Position -= movement;
                isOut |= shown[index].CheckOutScene();
            }
            if (!isOut)
                continue;
            var first = shown[0];
            shown.RemoveAt(0);
            TempRecycleScene(first);
        }
    }

    /// <summary>Fills every layer up to the end of the view.</summary>
    public void RefreshHomeTrainScene(bool init)
    {
        for (var layer = 0; layer < _layerCamViewWidth.Count; layer++)
        {
            if (_items[layer].Count == 0)
                continue;
            var idle = _items[layer].FindAll(scene => !scene.obj!.ActiveSelf);
            var (shown, view) = (_activeQueue[layer], _layerCamViewWidth[layer]);
            var x = init || shown.Count == 0 ? HomeScenes.trainLeftX - view - Ahead : shown[shown.Count - 1].GetRightPosX();
            for (var made = 0; x < HomeScenes.trainRightX + view;)
            {
                var scene = idle.Count == 0 ? FillPool(layer, init ? made++ : -1) : idle[init ? 0 : KX.Basic.Random.Range(0, idle.Count)];
                idle.Remove(scene);
                ActiveScene(scene, x, layer, !init);
                // A piece without width would cause an endless loop.
                x = MathF.Max(scene.GetRightPosX(), x + 0.1f);
            }
        }
    }

    public HomeTrainScene FillPool(int index, int randomIdx)
    {
        var known = _items[index];
        var model = known[randomIdx == -1 ? KX.Basic.Random.Range(0, known.Count) : randomIdx % known.Count];
        return LoadItem(model.ca.id, index, model.GetGroupZ());
    }

    public void ActiveScene(HomeTrainScene scene, float posx, int layer, bool isRandom)
    {
        scene.SetStartPos(posx, isRandom);
        _activeQueue[layer].Add(scene);
    }

    public HomeTrainScene LoadItem(int id, int index, float z)
    {
        var scene = (HomeTrainScene)TrainScenes.Produce(id)!;
        scene.LoadParts(index);
        scene.SetGroupZ(z);
        _items[index].Add(scene);
        return scene;
    }

    /// <summary>Half the width of the view at a depth.</summary>
    public float CalcCameraViewWidth(float z) =>
        Home.cam is { } camera ? MathF.Abs(camera.Owner.Position.z - z) * camera.GetTanHalfHorizontalFovValue() : 0;

    public void TempRecycleScene(HomeTrainScene scene) => scene.obj!.SetActive(false);

    public override void RecyclePrivate()
    {
        _stopTweens?.Kill();
        _items.ForEachPairs((_, scenes) => scenes.ForEach(scene => scene.Recycle()));
        _items.Clear();
        _activeQueue.Clear();
        _layerSpeed.Clear();
        _currentLayerSpeed.Clear();
        _layerCamViewWidth.Clear();
        base.RecyclePrivate();
    }
}

/// <summary>A landscape in seven layers; speeds are in percent of the train's.</summary>
public class HomeTrainSceneGroupCA : CABase
{
    [Property("天空组Z")] public double skyGroupZ;
    [Property("天空组速度")] public double skyGroupSpeed = 6;
    [Property("天空组")] public List<HomeTrainSceneGroupFVO> skyGroup = [];

    [Heading("----------------")]
    [Property("远景组Z")] public double farGroupZ;

    [Property("远景组速度")] public double farGroupSpeed = 60;
    [Property("远景组")] public List<HomeTrainSceneGroupFVO> farGroup = [];

    [Heading("----------------")]
    [Property("远景2组Z")] public double far2GroupZ;

    [Property("远景2组速度")] public double far2GroupSpeed = 100;
    [Property("远景2组")] public List<HomeTrainSceneGroupFVO> far2Group = [];

    [Heading("----------------")]
    [Property("中景组Z")] public double midGroupZ;

    [Property("中景组速度")] public double midGroupSpeed = 1200;
    [Property("中景组")] public List<HomeTrainSceneGroupFVO> midGroup = [];

    [Heading("----------------")]
    [Property("中景2组Z")] public double mid2GroupZ;

    [Property("中景2组速度")] public double mid2GroupSpeed = 1500;
    [Property("中景2组")] public List<HomeTrainSceneGroupFVO> mid2Group = [];

    [Heading("----------------")]
    [Property("铁路组Z")] public double roadGroupZ;

    [Property("铁路组速度")] public double roadGroupSpeed = 2000;
    [Property("铁路组")] public List<HomeTrainSceneGroupFVO> roadGroup = [];

    [Heading("----------------")]
    [Property("近景组Z")] public double nearGroupZ;

    [Property("近景组速度")] public double nearGroupSpeed = 3000;
    [Property("近景组")] public List<HomeTrainSceneGroupFVO> nearGroup = [];

    /// <summary>Depth, speed and pieces of each layer, from far to near.</summary>
    internal (float Depth, float Speed, List<HomeTrainSceneGroupFVO> Pieces)[] Layers =>
    [
        ((float)skyGroupZ, (float)skyGroupSpeed, skyGroup), ((float)farGroupZ, (float)farGroupSpeed, farGroup),
        ((float)far2GroupZ, (float)far2GroupSpeed, far2Group), ((float)midGroupZ, (float)midGroupSpeed, midGroup),
        ((float)mid2GroupZ, (float)mid2GroupSpeed, mid2Group), ((float)roadGroupZ, (float)roadGroupSpeed, roadGroup),
        ((float)nearGroupZ, (float)nearGroupSpeed, nearGroup),
    ];
}

/// <summary>A piece of landscape in one of the layers.</summary>
public class HomeTrainSceneGroupFVO
{
    [Reference<HomeTrainSceneFactory>("零件")] public FactoryOrder id = new();
}
