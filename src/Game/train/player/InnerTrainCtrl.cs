namespace Plume;

/// <summary>The player's train.</summary>
public partial class InnerTrainCtrl : TrainBaseCtrl
{
    private SceneObject? _gunTarget;

    public InnerTrainCtrl(InternalTrainManager owner) : base(owner)
    {
        StateCtrl = new(this);
        StrikeStateCtrl = new(this);
    }

    /// <summary>A factor on the acceleration and braking of all states.</summary>
    public float AccelerationRatio { get; set; } = 1;

    public float RushSpeed { get; set; }

    public InnerStateCtrl StateCtrl { get; }

    /// <summary>The ram.</summary>
    public StrikeStateCtrl StrikeStateCtrl { get; }

    public override string GoName => "InnerTrain";

    public override float DecelerationDistance => BrakingDistance(CurrSpeed, Owner.SpeedReduce);

    /// <summary>-1 when there is no road ahead.</summary>
    public override float RemainDistance
    {
        get
        {
            var paths = Owner.PathInfos;
            var place = FirstTrain?.PathIndex ?? Owner.InnerPathIndex;
            if (place < 0 || place >= paths.Count)
                return -1;
            var sum = paths[place].Remaining(FirstTrain?.Position ?? 0);
            for (var index = place + 1; index < paths.Count; index++)
                sum += paths[index].length;
            return sum;
        }
    }

    public override void Init()
    {
        StateCtrl.Init();
        StrikeStateCtrl.Init();
    }

    /// <summary>Updates the states, and starts to brake for the last station in time.</summary>
    public override void OnUpdate()
    {
        StateCtrl.OnUpdate();
        StrikeStateCtrl.OnUpdate();
        if (StateCtrl.CurrTrainState is TrainState.None or TrainState.Stop or TrainState.Arrive)
            return;
        // A train that went farther would be set back.
        var tolerance = MathF.Max((float)Owner.TrainCA!.trainTolerance, TrainArrive.Left);
        if (MathF.Max(DecelerationDistance, tolerance) < RemainDistance || FirstTrain is null || FirstTrain.PathIndex != LastTrain!.PathIndex)
            return;
        TargetSpeed = 0;
        StateCtrl.ChangeState(RemainDistance <= tolerance ? TrainState.Arrive : TrainState.Arriving, false);
    }

    public override void Dispose()
    {
        base.Dispose();
        StateCtrl.Dispose();
        StrikeStateCtrl.Dispose();
    }

    public override void SetTrainInfo(int pathIndex, float remainingDistance)
    {
        base.SetTrainInfo(pathIndex, remainingDistance);
        ControlTrainPosition();
    }

    public void ControlTrainPosition() => KeepOnPath();

    /// <summary>A train with the same number of coaches is kept.</summary>
    public override void LoadTrainsBasic(int[] skinIds, float remainingDistance, int pathIndex)
    {
        if (Trains?.Length == skinIds.Length)
            return;
        ReplaceRow(skinIds.Length);
        base.LoadTrainsBasic(skinIds, remainingDistance, pathIndex);
        ControlTrainPosition();
    }

    public override Train GenerateTrain() => Generate<InnerTrain>();

    /// <summary>Turns the coaches' guns to the object "Aim" of a model on the rails; null stops them.</summary>
    internal void Aim(SceneObject? model)
    {
        if (model == _gunTarget)
            return;
        _gunTarget = model;
        var target = model?.Find("Aim");
        foreach (var train in Trains ?? [])
            train.Skin?.SetTarget(target);
    }

    public void KillRushTween() => Owner.LuaManager?.TrainRush?.Invoke(0, 0);

    public void LoadStrikeBasic(int strikeId, string uid)
    {
        if (FirstTrain is not null)
            (FirstTrain.StrikeId, FirstTrain.StrikeUid) = (strikeId, uid);
    }

    /// <summary>The distance that a train needs to stop.</summary>
    internal static float BrakingDistance(float speed, float deceleration) => deceleration > 0 ? speed * speed / (2 * deceleration) : 0;
}
