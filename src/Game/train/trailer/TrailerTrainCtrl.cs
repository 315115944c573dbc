namespace Plume;

/// <summary>A train that comes from behind and stops when it has closed up with the player's.</summary>
public class TrailerTrainCtrl : TrainBaseCtrl
{
    private const string Key = "TrailerTrain";

    public TrailerTrainCtrl(InternalTrainManager owner) : base(owner) => StateCtrl = new(this);

    public float SpeedAdd { get; set; }

    public float SpeedDec { get; set; }

    public TrailerStateCtrl StateCtrl { get; }

    public override string GoName => Key;

    public override float DecelerationDistance => InnerTrainCtrl.BrakingDistance(CurrSpeed, SpeedDec) + Buffers;

    /// <summary>The distance between the centres of the last coach ahead and the first one here when they touch.</summary>
    private float Buffers => (LengthOf(Owner.InnerTrainCtrl.LastTrain!) + LengthOf(FirstTrain!)) / 2;

    public override void Init() => StateCtrl.Init();

    public override Train GenerateTrain() => Generate<TrailerTrain>(Key);

    public override void PushTrain(Train train)
    {
        base.PushTrain(train);
        Owner.PoolCtrl.Push(Key, train.Owner);
    }

    public override void UnloadRes() => ReleaseTemplate(Key);

    /// <summary>Existing coaches are kept.</summary>
    public override void LoadTrainsBasic(int[] skinIds, float remainingDistance, int pathIndex)
    {
        if (Trains is not null && Trains.Length == CarLength)
            return;
        CarLength = skinIds.Length;
        Trains = new Train[CarLength];
        base.LoadTrainsBasic(skinIds, remainingDistance, pathIndex);
    }

    public override void OnUpdate()
    {
        if (StateCtrl.CurrTrainState is TrailerTrainState.None or TrailerTrainState.Stop)
            return;
        if (FirstTrain is { } first && Owner.InnerTrainCtrl.LastTrain is { } ahead)
        {
            var gap = MathF.Abs(ahead.Position - first.Position);
            if (Owner.TrainCA!.trainTolerance + Buffers > gap)
                StateCtrl.ChangeState(TrailerTrainState.Stop, false);
            else if (ahead.Spline == first.Spline && DecelerationDistance > gap)
                StateCtrl.ChangeState(TrailerTrainState.Stopping, false);
        }
        StateCtrl.OnUpdate();
    }
}
