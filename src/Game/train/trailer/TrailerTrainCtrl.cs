namespace Plume;

/// <summary>A train that comes from behind and stops when it has closed up with the player's.</summary>
public class TrailerTrainCtrl : TrainBaseCtrl
{
    /// <summary>Whether it brakes for the player's train, and not for a script.</summary>
    private bool _isClosingUp;

    public TrailerTrainCtrl(InternalTrainManager owner) : base(owner) => StateCtrl = new(this);

    public float SpeedAdd { get; set; }

    public float SpeedDec { get; set; }

    public TrailerStateCtrl StateCtrl { get; }

    public override string GoName => "TrailerTrain";

    public override float DecelerationDistance => InnerTrainCtrl.BrakingDistance(CurrSpeed, SpeedDec) + Buffers;

    /// <summary>The distance between the centres of the last coach ahead and the first one here when they touch.</summary>
    private float Buffers => (LengthOf(Owner.InnerTrainCtrl.LastTrain!) + LengthOf(FirstTrain!)) / 2;

    public override void Init() => StateCtrl.Init();

    public override Train GenerateTrain() => Generate<TrailerTrain>();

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
        if (FirstTrain is not null && Owner.InnerTrainCtrl.LastTrain is not null)
        {
            var gap = MathF.Abs(RemainDistance - Owner.InnerTrainCtrl.LastTrainRemainDistance);
            if (Owner.TrainCA!.trainTolerance + Buffers > gap)
                StateCtrl.ChangeState(TrailerTrainState.Stop, false);
            else if (DecelerationDistance > gap)
            {
                _isClosingUp = true;
                StateCtrl.ChangeState(TrailerTrainState.Stopping, false);
            }
            else if (_isClosingUp && StateCtrl.CurrTrainState == TrailerTrainState.Stopping && CurrSpeed <= 0)
            {
                // The train ahead has moved on since.
                _isClosingUp = false;
                StateCtrl.ChangeState(TrailerTrainState.AddSpeed, false);
            }
        }
        StateCtrl.OnUpdate();
    }
}
