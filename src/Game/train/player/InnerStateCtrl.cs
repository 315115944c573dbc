namespace Plume;

/// <summary>The state machine of the player's train.</summary>
public class InnerStateCtrl(TrainBaseCtrl owner) : StateBaseCtrl(owner)
{
    public TrainState CurrTrainState => (TrainState)(CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        var train = (InnerTrainCtrl)Owner;
        CurrFsm = new(
        [
            new TrainNone(train), new TrainStop(train), new TrainRunning(train), new TrainArrive(train), new TrainEvent(train),
            new TrainAddSpeed(train), new TrainReduceSpeed(train), new TrainAstern(train), new TrainRush(train), new TrainStopping(train),
            new TrainArriving(train), new TrainEventing(train), new TrainEventFinish(train), new TrainBack(train), new TrainBacking(train),
        ]);
        ChangeState(TrainState.None, false);
    }

    /// <summary>A train that has stopped ignores a request to stop.</summary>
    public void ChangeState(TrainState state, bool force)
    {
        if (state != TrainState.Stopping || CurrTrainState != TrainState.Stop)
            CurrFsm?.ChangeState((sbyte)state, force);
    }

    public override void Dispose() => ChangeState(TrainState.None, false);
}
