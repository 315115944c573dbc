namespace Plume;

/// <summary>The state machine of the train beside the player's.</summary>
public class DisplayStateCtrl(TrainBaseCtrl owner) : StateBaseCtrl(owner)
{
    public DisplayTrainState CurrTrainState => (DisplayTrainState)(CurrFsm?.CurrStateType ?? 0);

    public override void Init()
    {
        var train = (DisplayTrainCtrl)Owner;
        CurrFsm = new(
        [
            new DisplayTrainNone(train), new DisplayTrainStopping(train), new DisplayTrainStop(train),
            new DisplayTrainRunning(train), new DisplayTrainAddSpeed(train), new DisplayTrainWaiting(train),
        ]);
        ChangeState(DisplayTrainState.None, false);
    }

    /// <summary>A train that has stopped ignores a request to stop.</summary>
    public void ChangeState(DisplayTrainState state, bool force)
    {
        if (state != DisplayTrainState.Stopping || CurrTrainState != DisplayTrainState.Stop)
            CurrFsm?.ChangeState((sbyte)state, force);
    }

    public override void Dispose() => ChangeState(DisplayTrainState.None, false);
}
