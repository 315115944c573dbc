/// <summary>Shows effects beside the road while the train is near.</summary>
public class TrainEffectManager : ManagerBase, IResGCKey
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private const int CheckSteps = 40;

    private int _effectId;
    private int _stepsUntilCheck;
    private SceneObject? _train;

    public Dictionary<int, TrainEffectData> TrainEffectDataDic = [];

    /// <summary>On the whole map all effects are loaded at once and stay loaded.</summary>
    private static bool IsWholeMap => MainManager.TRAIN_MAP_SCENE_NAME == "TrainMap";

    public override void InitParams()
    {
        base.InitParams();
        // The last scene has destroyed its effects.
        Partner.ManagerOrNone<ResManager>()?.ReleaseGCKey(this);
        TrainEffectDataDic = [];
    }

    public override void Clear()
    {
        _effectId = 0;
        base.Clear();
    }

    public void Start()
    {
        _stepsUntilCheck = 0;
        _train = Partner.Manager<TrainManager>().InternalTrainManager?.InnerTrainCtrl?.FirstTrain?.Controller.Owner;
        OEF.Instance.Add(this, Update);
    }

    public void ShutDown()
    {
        _effectId = 0;
        ClearAll();
        OEF.Instance.Remove(this);
    }

    public void ClearAll()
    {
        foreach (var data in TrainEffectDataDic.Values)
            End(data);
        TrainEffectDataDic.Clear();
    }

    public TrainEffectData AddEffect(string path, string parentName, Vector3 position, float distance, Action<TrainEffectData>? callback)
    {
        // Ids start anew with each scene, and some effects outlive theirs.
        while (TrainEffectDataDic.ContainsKey(_effectId))
            _effectId++;
        var data = new TrainEffectData { id = _effectId++, path = path, position = position, distance = distance, fatherName = parentName, callback = callback };
        TrainEffectDataDic.Add(data.id, data);
        if (IsWholeMap)
            LoadEffect(data);
        return data;
    }

    public void RemoveEffect(int id)
    {
        if (TrainEffectDataDic.TryGetValue(id, out var data))
            RemoveEffect(data);
    }

    public void RemoveEffect(TrainEffectData data)
    {
        End(data);
        if (TrainEffectDataDic.GetValueOrDefault(data.id) == data)
            TrainEffectDataDic.Remove(data.id);
    }

    public void LoadEffect(TrainEffectData data)
    {
        if (Alive(data.go) || Resources.GetRes<Template>(data.path, this) is not { } template)
            return;
        data.go = template.Instantiate();
        data.go.Position = data.position;
        data.callback?.Invoke(data);
    }

    public void UnloadEffect(TrainEffectData data)
    {
        if (!Alive(data.go) || IsWholeMap)
            return;
        data.go.Destroy();
        data.go = null;
        Resources.UnloadRes(data.path, true, this);
    }

    // On the whole map effects are only hidden; the scene destroys them.
    private void End(TrainEffectData data)
    {
        UnloadEffect(data);
        if (Alive(data.go))
            data.go.SetActive(false);
    }

    private void Update()
    {
        if (!Alive(_train) || --_stepsUntilCheck > 0)
            return;
        _stepsUntilCheck = CheckSteps;
        foreach (var data in TrainEffectDataDic.Values)
            if (Util.CheckOutOfDistance2D(_train.Position, data.position, data.distance))
                UnloadEffect(data);
            else
                LoadEffect(data);
    }
}
