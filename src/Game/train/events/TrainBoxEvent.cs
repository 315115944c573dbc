using Plume;

/// <summary>A box beside the road that the player can take while the train is near.</summary>
public class TrainBoxEvent(TrainBoxEventCA ca) : StreamedEvent(ca)
{
    private const string TooFar = "80601224";

    private PathEvent _info = new();
    private int _targetId;
    private Vector3 _childOffset;

    public new TrainBoxEventCA ca => (TrainBoxEventCA)base.ca;

    /// <summary>The index among the boxes that are left.</summary>
    public int Index { get; set; }

    public float Distance { get; private set; }

    /// <summary>Whether the player has taken it.</summary>
    public bool IsClick { get; set; }

    /// <summary>Places the box beside the road, with a random offset.</summary>
    public void SetInfo(PathEvent box, int targetId, int index, SceneObject parent)
    {
        _info = box;
        _targetId = targetId;
        Index = index;
        Distance = box.distance;
        (ObjState, IsClick) = (ObjState.UnLoad, false);
        var along = (float)ca.modelOffset + KX.Basic.Random.Range((float)ca.vOffsetMin, (float)ca.vOffsetMax);
        var side = KX.Basic.Random.Range((float)ca.hOffsetMin, (float)ca.hOffsetMax);
        _childOffset = new(-(side + (float)_realTrainManager!.TrainCA!.offset), 0, 0);
        View!.Name = $"{index}:{box.distance}:{targetId}";
        RoadPlace.Put(View, parent, _realTrainManager, box.distance, along, (float)ca.modelScale);
    }

    public override void LoadRes()
    {
        if (ObjState == ObjState.Loaded)
            return;
        ObjState = ObjState.Loaded;
        // Chosen once, so that the box looks the same when it is loaded again.
        if (resPath == "" && ca.boxPathList.Count > 0)
            resPath = ca.boxPathList[KX.Basic.Random.Range(0, ca.boxPathList.Count)].path;
        if (resPath == "")
            return;
        _instance = MakeModel(resPath, this);
        (_instance.LocalScale, _instance.LocalPosition, _instance.LocalRotation) = (Vector3.One, _childOffset, Quaternion.Identity);
        Anim = _instance.Get<Animator>();
        Anim?.Enabled = true;
        UI?.SetActive(ca.isShowUI);
        TakeClicks();
        View!.SetActive(true);
    }

    public override void OnUpdate()
    {
        if (ObjState == ObjState.Loaded && ca.isShowUI && _realTrainManager!.IsInTrainMap && HowFar <= ca.disShowUI)
            TurnUI();
    }

    public override void OnClickDown(object? obj)
    {
        if (IsMasked || IsClick)
            return;
        if (HowFar <= ca.getBoxDis)
            _luaManager.TrainBox?.Invoke(_targetId, _info.id, Index);
        else
            _luaManager.OpenTips?.Invoke(TooFar, false);
    }

    /// <summary>The distance from the head of the train, along the road.</summary>
    private float HowFar => MathF.Abs(_realTrainManager!.HeadRemain - Distance);
}

/// <summary>A box beside the road.</summary>
public class TrainBoxEventCA : TrainBaseEventCA
{
    /// <summary>What it may look like.</summary>
    [Property("宝箱显示预制体", Columns = "path", After = nameof(eventDescribe))] public List<BoxPathFVO> boxPathList = [];

    [Obsolete, Property("宝箱内容", Columns = "id#weight", After = "boxRewardMax")] public List<BoxRewardFVO> boxRewardList = [];
}

/// <summary>A template that a box may look like.</summary>
public class BoxPathFVO
{
    [Property("路径")] public string path = "";
}

/// <summary>A list of what a box may hold.</summary>
public class BoxRewardFVO
{
    [Reference<ListFactory>("宝箱奖励列表id")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 1;
}
