/// <summary>The player's train from outside: one coach after the other, coupled together.</summary>
public partial class HomeTrainManager : ManagerBase
{
    private static HomeCoachSkinFactory CoachSkins => Partner.Factory<HomeCoachSkinFactory>();

    /// <summary>The tag of coaches without rooms.</summary>
    public const int GoodsCoachTypeId = 12600247;

    private SceneObject? _lastParent;
    private float _trainHeight;

    /// <summary>The train's root object.</summary>
    public SceneObject? trainTran;

    /// <summary>The coaches, the last one first.</summary>
    public List<HomeCoachSkin> trains = [];

    public float trainLeftX, trainRightX;

    /// <summary>Whether another scene has borrowed the train.</summary>
    public bool isOtherUse;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    /// <summary>Runs when the main scene has set the train's root.</summary>
    public void Start()
    {
        _lastParent = trainTran;
        if (Alive(trainTran))
            trainTran.LocalPosition = Vector3.Zero;
    }

    public override void Clear()
    {
        ClearTrain();
        (trainTran, isOtherUse) = (null, false);
        (_moveStartCallBack, _moveEndCallBack) = (null, null);
        base.Clear();
    }

    /// <summary>Creates the coaches from the ids of their skins, of which the head coach's comes first.</summary>
    public void LoadTrains(int[] skinIds, float trainHeight)
    {
        _trainHeight = trainHeight;
        ClearTrain();
        for (var index = skinIds.Length - 1; index >= 0; index--)
        {
            var coach = (HomeCoachSkin)CoachSkins.Produce(skinIds[index])!;
            coach.Index = index;
            coach.InitView(true);
            coach.SetRightDir();
            if (Layers.Number("BGTrain") is >= 0 and var layer)
                coach.SetLayer(layer);
            trains.Add(coach);
        }
        var inner = 0;
        for (var place = trains.Count - 1; place >= 0; place--)
            trains[place].InnerIndex = (trains[place].ca.GetValue("coachType") as FactoryOrder)?.id == GoodsCoachTypeId ? -1 : inner++;
        ResetCoachPos();
    }

    public void ReloadTrains()
    {
        foreach (var coach in trains)
        {
            coach.ReloadView();
            coach.SetRightDir();
        }
        ResetCoachPos();
    }

    public void ClearTrain()
    {
        trains.ForEach(coach => coach.Recycle());
        trains.Clear();
        // A row that is replaced on the move would stay where it had come to.
        if ((_resetsPositionNextFrame || _maxSpeed != Vector3.Zero) && !isOtherUse && Alive(trainTran))
            trainTran.LocalPosition = Vector3.Zero;
        StopMove();
        _resetsPositionNextFrame = false;
    }

    public void SetTarget(SceneObject? target) => trains.ForEach(coach => coach.SetTarget(target));

    public void AllTrainBreakDown() => trains.ForEach(coach => coach.BreakDown());

    public void AllTrainRevert() => trains.ForEach(coach => coach.Revert());

    public void AllTrainShowLight(bool isShow) => trains.ForEach(coach => coach.ShowLight(isShow));

    /// <summary>The last coach's degree of dirt.</summary>
    public int GetCoachSkinState() => trains.Count == 0 ? 0 : trains[0].state;

    /// <summary>Moves the coaches to another root object.</summary>
    public void SetTrainParent(SceneObject? parent)
    {
        if (parent == trainTran)
            return;
        (_lastParent, trainTran, isOtherUse) = (trainTran, parent, true);
        foreach (var coach in trains)
        {
            var scale = coach.view!.LocalScale;
            coach.SetParent(parent);
            coach.view.LocalScale = scale;
        }
        ResetCoachPos();
    }

    public void ResetParent()
    {
        if (!isOtherUse)
            return;
        SetTrainParent(_lastParent);
        isOtherUse = false;
    }

    /// <summary>The world x of a coach; 0 for one that isn't there.</summary>
    public float CentreOf(int index) =>
        index < trains.Count && trains.Find(coach => coach.Index == index) is { } coach ? trainTran!.Position.x + coach.GetPosition().x : 0;

    /// <summary>Places the coaches one behind the other; the head coach is at 0.</summary>
    private void ResetCoachPos()
    {
        var x = 0f;
        for (var place = trains.Count - 1; place >= 0; place--)
        {
            if (place != trains.Count - 1)
                x -= trains[place].RightConnectX;
            trains[place].SetPosition(new(x, _trainHeight, 0));
            x -= trains[place].leftConnectX;
        }
        (trainLeftX, trainRightX) = (x, trains.Count == 0 ? 0 : (float)trains[0].ca.skinSize / 2);
    }
}
