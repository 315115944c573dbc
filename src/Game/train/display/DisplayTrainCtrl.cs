namespace Plume;

/// <summary>A train that runs beside the player's or towards it: scenery that brakes at the road's end.</summary>
public class DisplayTrainCtrl : TrainBaseCtrl
{
    private bool _isTrigger;

    public DisplayTrainCtrl(InternalTrainManager owner) : base(owner) => StateCtrl = new(this);

    public float SpeedAdd { get; set; }

    public float SpeedDec { get; set; }

    public bool IsSameDirection { get; set; }

    /// <summary>This train accelerates once the player's is this near to the end of its road.</summary>
    public float TriggerPos { get; set; }

    public int StopPathIndex { get; set; }

    public float StopPos { get; set; }

    /// <summary>The text above the head coach.</summary>
    public string Title
    {
        get;
        set
        {
            field = value;
            (FirstTrain as DisplayTrain)?.WriteTitle();
        }
    } = "";

    public DisplayStateCtrl StateCtrl { get; }

    public override string GoName => "DisplayTrain";

    public override float DecelerationDistance => InnerTrainCtrl.BrakingDistance(CurrSpeed, SpeedDec);

    /// <summary>The distance to the end of the road that the train runs to.</summary>
    public override float RemainDistance
    {
        get
        {
            var paths = Owner.PathInfos;
            if (FirstTrain is not { } first || first.PathIndex < 0 || first.PathIndex >= paths.Count)
                return 0;
            var path = paths[first.PathIndex];
            var sum = path.isForward == IsSameDirection ? path.length - first.Position : first.Position;
            for (var index = first.PathIndex + IndexStep; index >= 0 && index < paths.Count; index += IndexStep)
                sum += paths[index].length;
            return sum;
        }
    }

    private int IndexStep => IsSameDirection ? 1 : -1;

    internal SplineDirection DirectionOn(PathInfo path) => path.isForward == IsSameDirection ? SplineDirection.Forward : SplineDirection.Backward;

    public override void Init()
    {
        StateCtrl.Init();
        _isTrigger = false;
    }

    public override Train GenerateTrain() => Generate<DisplayTrain>();

    /// <summary>A train with the same number of coaches is kept where it is.</summary>
    public override void LoadTrainsBasic(int[] skinIds, float remainingDistance, int pathIndex)
    {
        if (Trains?.Length == skinIds.Length)
            return;
        ReplaceRow(skinIds.Length);
        base.LoadTrainsBasic(skinIds, remainingDistance, pathIndex);
        ControlTrainPosition();
    }

    public void ControlTrainPosition()
    {
        Length++;
        KeepOnPath();
    }

    public override void OnUpdate()
    {
        StateCtrl.OnUpdate();
        TurnTitle();
        if (_isTrigger || StateCtrl.CurrTrainState is DisplayTrainState.None or DisplayTrainState.Stop || Owner.InnerTrainCtrl.RemainDistance > TriggerPos)
            return;
        _isTrigger = true;
        StateCtrl.ChangeState(DisplayTrainState.AddSpeed, false);
    }

    public void TravelReset()
    {
        _isTrigger = false;
        StateCtrl.ChangeState(DisplayTrainState.None, false);
    }

    public override void Dispose()
    {
        base.Dispose();
        TravelReset();
    }

    /// <summary>Brakes in time for the train's last stop.</summary>
    internal void CheckStop()
    {
        if (FirstTrain is not { } first || first.PathIndex != StopPathIndex)
            return;
        if (first.Direction == SplineDirection.Backward ? first.Position < StopPos + DecelerationDistance : StopPos < first.Position + DecelerationDistance)
            StateCtrl.ChangeState(DisplayTrainState.Stopping, false);
    }

    internal void CheckArrival()
    {
        if (RemainDistance > Owner.TrainCA!.trainTolerance)
            return;
        TargetSpeed = 0;
        StateCtrl.ChangeState(DisplayTrainState.Stop, false);
    }

    private void TurnTitle()
    {
        // If it faced the camera's position instead, it would be slanted near the edges of the screen.
        if (FirstTrain is DisplayTrain { IsHaveSkin: true, UI: { } title } && Alive(title) && Alive(Owner.TranCamera) && Owner.TranCamera.Child(0) is { } camera)
            title.Rotation = camera.Rotation;
    }
}
