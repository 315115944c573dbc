namespace Plume;

/// <summary>The state machine of the train behind the player's.</summary>
public class TrailerStateCtrl(TrainBaseCtrl owner) : StateBaseCtrl(owner)
{
    public TrailerTrainState CurrTrainState => (TrailerTrainState)(CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        var train = (TrailerTrainCtrl)Owner;
        CurrFsm = new(
        [
            new TrailerTrainNone(train), new TrailerTrainStopping(train), new TrailerTrainStop(train),
            new TrailerTrainRunning(train), new TrailerTrainAddSpeed(train), new TrailerTrainWaiting(train),
        ]);
        ChangeState(TrailerTrainState.None, false);
    }

    public void ChangeState(TrailerTrainState state, bool force) => CurrFsm?.ChangeState((sbyte)state, force);

    public override void Dispose() => ChangeState(TrailerTrainState.None, false);
}
